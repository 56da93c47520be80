/*
 * Runs the ship's frame in two halves that share timers, the gathered gauge and the aim point.
 * Update moves the ship through its base class, then works out what depends on its new position
 * and state: protection, glow, options, dots and the point given to enemies. UpdateAfter has to be
 * called later in the same frame; it pays out the gauge held in m_add_sp_gauge and moves bombs and
 * specials. The private methods are steps of these two, and BackGlowAngle and GetTargetedPos hand
 * results to other code.
 */
using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.Game;

// One frame of the ship: it moves before the enemies, and what belongs to it follows after their shots.
public sealed partial class GmPlayer
{
    private const float kInvincibleLineFadeOutStart = 60f; // frames before the end of its protection
    private const float kInvincibleLineFadeOutEnd = 30f;
    private const float kInvincibleLineSpeed = 0.1f;
    private const float kBombInvincibleShown = 15f;
    private const int kPolySpriteAnim = 561;
    private const int kBackGlowSpin = 35;
    private const int kBackGlowSpinInCharge = 48;
    private const int kBackGlowSpinByScroll = 67;

    private Vector2 m_targeted_pos;
    private int m_back_glow_angle;
    private float m_invincible_alpha;
    private bool m_invincible_in_demo_vfx;
    private bool m_is_shadow_only;

    /// <summary>The point that enemies aim at.</summary>
    public Vector2 GetTargetedPos() => m_targeted_pos;

    public int BackGlowAngle => m_back_glow_angle;

    /// <summary>Enemies this near hold their fire.</summary>
    public float SealBulletRadius => 30f;

    public override bool Update(float elapsed)
    {
        base.Update(elapsed);
        m_is_shadow_only = GmMain.Instance.IsDrawOnlyShadow();
        UpdateLockOn();
        if (m_invincible_sp_timer > 0f) m_invincible_sp_timer -= elapsed;
        // A negative value marks protection by a scene, not a number of frames left. The flag
        // makes its effect start once, not in every frame the scene lasts.
        if (m_invincible_in_demo < 0f && !m_invincible_in_demo_vfx)
        {
            CreateInvincibleVfx();
            m_invincible_in_demo_vfx = true;
        }
        m_invincible_alpha = CalcInvincibleAlpha(elapsed);
        TurnBackGlow(elapsed);
        GmPlyLaser.UpdateMusicBeat(Music.IsOddBeatSafe);
        UpdateOptions(elapsed);
        PulseDots();
        if (DoItemsCome()) StgKit.AutoCollectItemAll();
        UpdateFirstShot();
        // Comes after the base update has moved the ship, so enemies that move later aim at this
        // frame's position. The decoy is updated in UpdateAfter, so its position here is the one
        // left by the last call of that.
        m_targeted_pos = CalcTargetedPos();
        return true;
    }

    /// <summary>Bombs and specials, after enemies and their shots have moved.</summary>
    public void UpdateAfter(float elapsed)
    {
        UpdateBombs(elapsed);
        UpdateBackGlowSize(elapsed);
        if (m_add_sp_gauge > 0f)
        {
            // The gain goes in full to every special and isn't shared out. It is cleared after the
            // loop, or the next frame would pay it again.
            foreach (GmPlySpecial special in m_specials) special.AddGauge(m_add_sp_gauge, affectLvUp: true);
        }
        m_add_sp_gauge = 0f;
        GmPlySpecialSystem.Update(elapsed);
        foreach (GmPlySpecial special in m_specials) special.Update(elapsed);
        m_blade.Update(elapsed, m_draw_pos);
        if (m_decoy.IsActive) m_decoy.Update(elapsed);
        if (m_barrier.IsActive) m_barrier.Update(elapsed);
    }

    /// <summary>How clearly the frame of an invincible ship shows. It goes before the protection does.</summary>
    private float CalcInvincibleAlpha(float elapsed)
    {
        const float span = kInvincibleLineFadeOutStart - kInvincibleLineFadeOutEnd;
        // The first case that fits wins. A scene fades the frame in by 0.1 a frame, and a bomb
        // with 15 or more frames left shows it fully. A countdown of 45 gives (45 - 30) / 30 =
        // 0.5, and 60 or more gives 1. In the last case it fades from its present value, so the
        // end of a bomb doesn't cut it off at once.
        if (m_invincible_in_demo < 0f) return MathF.Min(m_invincible_alpha + kInvincibleLineSpeed * elapsed, 1f);
        if (m_invincible_in_bomb >= kBombInvincibleShown) return 1f;
        if (m_invincible_in_demo >= kInvincibleLineFadeOutEnd && m_rest >= 1 && !StgKit.IsTimeStop())
            return MathF.Min((m_invincible_in_demo - kInvincibleLineFadeOutEnd) / span, 1f);
        return MathF.Max(m_invincible_alpha - kInvincibleLineSpeed * elapsed, 0f);
    }

    private void TurnBackGlow(float elapsed)
    {
        // Each part is cut to a whole angle unit by itself. With elapsed 1 the glow turns by 35,
        // in a charge by 83, and a scroll speed of 3 adds 2 * 67 = 134.
        int turn = (int)(elapsed * kBackGlowSpin);
        if (IsCharge) turn += (int)(elapsed * kBackGlowSpinInCharge);
        float scroll = GmWorld.Instance.Stage.ScrollSpeed;
        if (scroll > 1f) turn += (int)((scroll - 1f) * kBackGlowSpinByScroll * elapsed);
        m_back_glow_angle = VclMath.AngleNormalize(m_back_glow_angle + turn);
    }

    /// <summary>The dots of ship and options breathe.</summary>
    private void PulseDots()
    {
        // Ship and options take the same size, which keeps them in step. A picture without dots is
        // passed over.
        float size = m_poly_sprite_rect_size + VclMath.Sin((int)(m_time * kPolySpriteAnim));
        m_draw_entity!.m_poly_sprite?.SetRectSize(size);
        foreach (GmPlyOption option in m_options) option.DrawEntity!.m_poly_sprite?.SetRectSize(size);
    }

    private bool DoItemsCome() =>
        (IsSpHyper() && PlyParam.m_sp_spark_item_auto_collect) ||
        (m_invincible_in_bomb > 0f && PlyParam.m_can_item_auto_collect_in_bomb[Ship]);

    /// <summary>Rings go out from the ship until the first shot of a burst has left it.</summary>
    private void UpdateFirstShot()
    {
        if (!IsFiring()) GmPlyBltBehavior.IsFirstShot(true);
        else if (GmPlyBltBehavior.IsFiredFirstShot()) GmPlyBltBehavior.IsFirstShot(false);
        else CreateFirstShotVfx();
    }

    private Vector2 CalcTargetedPos()
    {
        // A ship that is disappearing gives its default place as the target, even while a decoy is
        // active.
        if (m_behavior!.State == StgObjBehaviorStateType.kDisappear) return m_spec.m_default_pos;
        return m_decoy.IsActive ? m_decoy.Pos : GetUnhittingCenter();
    }
}
