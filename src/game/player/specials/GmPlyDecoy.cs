/*
 * Shows a copy of the ship's picture with a glow for a set time, then lets it swell and shrink
 * away. Start takes the picture and the duration; Update counts the time, makes the second image
 * flicker and calls End when the time is up, as Cancel does earlier. End zeroes the duration and
 * hands over to m_action, so IsActive rests on one or the other until the vanishing is done. Call
 * Update only while IsActive, because a duration of zero leads straight to End.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A flickering image of the ship that enemies aim at. It borrows the ship's pictures.</summary>
public sealed class GmPlyDecoy(StgDrawEntity[] backGlow)
{
    private const float kWarningFrames = 30f;
    private const float kBackGlowSize = 128f;
    private const int kHalfCorner = VclMath.kAngle360 / 12;
    private const uint kImageColor = 0xA0FFB333;
    private const uint kImageColorInShadow = 0x20FFB333;
    private const uint kFlickerColor = 0x80F0D333;
    private const uint kFlickerColorInShadow = 0x40F0D333;

    private static readonly Vector2 kScaleDefault = new(0.175f, 0.175f);
    private static readonly Color4f kParticleColor = Color4f.FromU32(kImageColor);

    private readonly VclActionFloat m_size_rate = new(1f);
    /// <summary>
    /// Null until Start; Draw touches it only while IsDrawBody, which Start turns on.
    /// </summary>
    private StgDrawEntity m_image = null!;
    private Point3f m_pos;
    private VclAction? m_action; // vanishes
    private float m_time;
    private float m_duration;
    private Vector2 m_draw_pos_offset; // of the second image
    private Vector2 m_draw_scale_multi = Vec2f.One;

    private GmParticleHelper.RepulsionParam m_repulsion_param = new()
    {
        radius = 10f, size = new Vector2(50f, 3f), dir_num = 7, sequence_num = 3, speed_min = 2f, speed_max = 5f,
        life_time_min = 30f, life_time_max = 40f, color = kParticleColor, alpha_from = 0.7f,
    };

    private GmParticleHelper.AttractionParam m_attraction_param = new()
    {
        radius_min = 250f, radius_max = 300f, size = new Vector2(50f, 3f), dir_num = 7, sequence_num = 3,
        life_time_min = 8f, life_time_max = 14f, color = kParticleColor, alpha_from = 0.7f,
    };

    /// <summary>Else only the glow is seen.</summary>
    public bool IsDrawBody { get; set; }

    /// <summary>Also while it vanishes.</summary>
    public bool IsActive => m_duration != 0f || m_action != null;

    public Vector2 Pos => m_pos.P2f;

    private static bool IsHighQuality => ApMain.Instance.GraphicsQuality >= ApGraphicsQuality.kHigh;

    /// <summary>It keeps the look that the ship has now.</summary>
    public void Start(StgDrawEntity ship, Point3f pos, float duration)
    {
        m_image = ship;
        m_pos = pos;
        IsDrawBody = true;
        m_size_rate.F = 1f;
        // A new decoy may start while the last one still vanishes; the old action would go on
        // shrinking the size set above.
        VclAction.SafeClear(ref m_action);
        m_duration = duration;
        m_time = 0f;
        StandStill();
        CmnSound.PlaySe(CmnSeType.kPlyDecoyEnd);
        if (!IsHighQuality) return;
        m_attraction_param.pos = Pos;
        GmParticleHelper.CreateAttraction(m_attraction_param);
    }

    public void Update(float elapsed)
    {
        float before = m_duration - m_time;
        m_time += elapsed;
        // While it vanishes, only the action counts. Clearing it when it has finished is what
        // makes IsActive false.
        if (m_action != null)
        {
            if (m_action.Update(elapsed)) VclAction.SafeClear(ref m_action);
            return;
        }
        if (m_time >= m_duration)
        {
            End();
            return;
        }
        StandStill();
        // StandStill has just undone the last flicker, so each one lasts a single update.
        if (VclRandom.Randf() < 0.25f) Flicker();
        // Both sides of the limit are tested so that the warning comes once: with steps of 1 it
        // comes when 30 frames left become 29. A decoy shorter than 30 frames gives none.
        if (before >= kWarningFrames && m_duration - m_time < kWarningFrames) GmPlyWeaponVfx.WarnOfEnd(Pos);
    }

    public void Cancel()
    {
        // During the vanishing IsActive still holds, but End returns at once, so a second call
        // changes nothing.
        if (IsActive) End();
    }

    public void Draw(int backGlowAngle, bool isShadowOnly)
    {
        if (m_size_rate.F <= 0f) return;
        uint color = isShadowOnly ? kFlickerColorInShadow : kFlickerColor;
        if (IsDrawBody)
        {
            m_image.PresetDraw(VcgBlendMode.kNormal);
            Vector2 scale = kScaleDefault * m_size_rate.F;
            m_image.Draw(m_pos, scale, 0, isShadowOnly ? kImageColorInShadow : kImageColor);
            VcgDraw.ForceAppend = true;
            m_image.Draw(Pos + m_draw_pos_offset, m_pos.z, scale * m_draw_scale_multi, 0, color);
        }
        backGlow[0].PresetDraw(VcgBlendMode.kAdd);
        float size = kBackGlowSize * m_size_rate.F;
        backGlow[0].Draw(m_pos, size * backGlow[0].m_size_inv.Y, backGlowAngle, color);
        VcgDraw.ForceAppend = true;
        backGlow[1].Draw(m_pos, 0.95f * size * backGlow[1].m_size_inv.Y, backGlowAngle + kHalfCorner, color);
    }

    public void TearDown() => VclAction.SafeClear(ref m_action);

    private void StandStill() => (m_draw_pos_offset, m_draw_scale_multi) = (Vec2f.Zero, Vec2f.One);

    /// <summary>Like a bad transmission: the second image jumps, or is torn to a line.</summary>
    private void Flicker()
    {
        if (IsHighQuality) CreateRipple();
        // Of all flickers 30 percent tear the image to 1.5 to 2.5 times its width and a fortieth
        // of its height, and move it as well. Of the other 70, six in ten only move it, 42 in all;
        // the last 28 leave it still.
        if (VclRandom.Randf() < 0.3f) m_draw_scale_multi = new Vector2(VclRandom.RandfBound(1.5f, 2.5f), 0.025f);
        else if (VclRandom.Randf() >= 0.6f) return;
        m_draw_pos_offset = RandomVector(6f);
    }

    private void CreateRipple()
    {
        GmVfx ripple = GmWorld.Instance.CreateVfx(GmVfxType.kPostEffect_Ripple, Pos + RandomVector(5f));
        ripple.SetLifeTime(VclRandom.RandfBound(2f, 4f));
        ripple.Scale = Vec2f.New(60f);
        ripple.Alpha = VclRandom.RandfBound(0.75f, 1f);
    }

    private static Vector2 RandomVector(float range)
    {
        float x = VclRandom.RandfBound(-range, range);
        return new Vector2(x, VclRandom.RandfBound(-range, range));
    }

    private void End()
    {
        if (m_action != null) return;
        m_time = 0f;
        // A blink may have left the body hidden, and the vanishing would then show only the glow.
        IsDrawBody = true;
        m_duration = 0f;
        StandStill();
        CmnSound.PlaySe(CmnSeType.kPlyDecoyEnd);
        CmnSound.PlaySe(CmnSeType.kRevCymbalShort);
        // From 1 the size goes to 1.2 and then to 0, where Draw stops. The wait after that keeps
        // IsActive true for another 30 frames with nothing drawn.
        m_action = VclAction.Sequence(
            VclAction.ActionToFloat(m_size_rate, m_size_rate.F + 0.2f, 2f),
            GmPlyWeaponVfx.Ease(m_size_rate, 0f, 8f, VclActionTimingMode.kEaseIn), VclAction.Wait(30f));
        GmPlyWeaponVfx.ClosingRing(Pos, 140f, 12f);
        GmPlyWeaponVfx.ClosingRing(Pos, 100f, 10f);
        GmPlyWeaponVfx.FlashHex(Pos, 130f, 50f, 10f);
        if (!IsHighQuality) return;
        m_repulsion_param.pos = Pos;
        GmParticleHelper.CreateRepulsion(m_repulsion_param);
    }
}
