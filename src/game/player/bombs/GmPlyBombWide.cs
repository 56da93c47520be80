/*
 * Sends a growing ball up from the ship and turns its position and radius into damage, bullet
 * cancelling and effects. OnUse starts the actions that animate m_bomb_pos and m_bomb_radius;
 * Update copies the current radius into the collision boxes, while GetCollisionBasePos and
 * DrawLayer1 read the same values, so that hits and picture agree. CreateWithOwner hands the boxes
 * to the base class, and BeginEndBomb shrinks the ball again.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A ball that is thrown ahead of the ship, swells and burns whatever it covers.</summary>
public sealed class GmPlyBombWide : GmPlyBomb
{
    private const float kStartAhead = 50f;
    private const float kDist = 150f;
    private const uint kBallLight = 0xFF0A1C40;
    private const uint kBallFlashColor = 0xFF8080FF;

    /// <summary>
    /// SetCircle(0, ...) writes indexes 0 to 2, so it needs three boxes.
    /// </summary>
    private readonly GmPlyBombShapes m_col_set = new(3);
    private readonly VclActionVec2f m_bomb_pos = new();
    private readonly VclActionFloat m_bomb_radius = new();
    private bool m_is_created_central_vfx;

    public override void OnUse()
    {
        base.OnUse();
        // Cleared on each use, or a second use of the same object would get no central ripple.
        m_is_created_central_vfx = false;
        float size = Param.m_bomb_cancel_range[(int)ApPlayerType.kWide];
        // A range of 100 starts the radius at 50 and, after the wait, swells it to 200.
        m_bomb_radius.F = size * 0.5f;
        RunAction(VclAction.Sequence(
            VclAction.Wait(5f), GmPlyWeaponVfx.Ease(m_bomb_radius, 2f * size, 10f, VclActionTimingMode.kEaseIn)));
        Vector2 start = Pos - new Vector2(0f, kStartAhead);
        m_bomb_pos.V = start;
        // The flight stops at Y 0: from a start at Y 100 the goal is 0, not -50.
        VclAction fly = VclAction.ActionToVec2f(m_bomb_pos, start.X, MathF.Max(start.Y - kDist, 0f), 10f);
        fly.TimingMode = VclActionTimingMode.kEaseIn;
        RunAction(fly);
    }

    /// <summary>It hits where the ball is.</summary>
    public override Vector2 GetCollisionBasePos() => m_bomb_pos.V;

    public override bool Update(float elapsed)
    {
        if (!base.Update(elapsed)) return false;
        float radius = m_bomb_radius.F;
        // Scaled by elapsed, so the damage follows time and not the number of updates.
        m_attack = Param.m_bomb_attack[(int)ApPlayerType.kWide] * elapsed;
        // The boxes don't follow the radius by themselves. A radius of 100 gives 150x150, 90x190
        // and 190x90; at radius 0 SetBox still leaves them 1x1.
        m_col_set.SetCircle(0, radius);
        m_cancel_count += StgKit.VanishEnemyBulletByBomb(m_bomb_pos.V, radius, (int)GmStatsBulletCancelType.kBomb);
        if (IsTick(elapsed, 2)) Shake(GeCameraEffectType.kRandomShakeS, 2f);
        if (IsTick(elapsed, 4, after: 10f)) CmnSound.PlaySe(CmnSeType.kPlyHomingLaserHit);
        // BendCenter takes its life time from what is left until m_bomb_end_time, so this must
        // stop once the end is reached.
        if (IsBeforeEnd) Boil(elapsed, radius);
        return true;
    }

    public override void DrawLayer1()
    {
        const int flashInterval = 14;
        const float flashSize = 2.07f;
        if (IsRemoving || m_bomb_radius.F <= 0f) return;
        var pos = new Point3f(m_bomb_pos.V, m_pos.z);
        int angle = CalcSpin();
        GmPlyWeaponVfx.PresetShapes(VcgBlendMode.kAdd);
        GeGraphicsUtil.DrawCircleFillAs(kSegments, pos, m_bomb_radius.F, kBallLight, angle);
        // From high quality on, remainders 0 and 1 go on to the textured flash, two out of every
        // 14; the others, and lower qualities, get the outline and return.
        if (ApMain.Instance.GraphicsQuality < ApGraphicsQuality.kHigh || (int)m_time % flashInterval > 1)
        {
            GmPlyWeaponVfx.PresetShapes(VcgBlendMode.kNormal);
            GeGraphicsUtil.DrawCircleLineAs(kSegments, pos, m_bomb_radius.F, kBombLineColor, angle);
            return;
        }
        PresetTexture(VcgBlendMode.kAdd);
        // 2.07 radii is slightly more than the diameter, so the picture reaches just past the
        // filled circle.
        m_draw_entity!.Draw(pos, Vec2f.New(m_bomb_radius.F * flashSize) * m_draw_entity.m_size_inv, angle, kBallFlashColor);
    }

    protected override void CreateWithOwner(GmPlayer owner)
    {
        base.CreateWithOwner(owner);
        m_hitting_col_set = m_col_set.Set;
    }

    protected override StgDrawEntity CreateDrawEntity() =>
        CmnResource.Instance.GetGameCmnDrawEntity(CmnGameCmnResourceType.kBombShield, isFromPool: true);

    protected override void BeginEndBomb()
    {
        // Without this a repeated call would start a second shrinking action on the same radius.
        if (Ending) return;
        base.BeginEndBomb();
        RunAction(GmPlyWeaponVfx.Ease(m_bomb_radius, 0f, 20f, VclActionTimingMode.kEaseOut));
    }

    private void Boil(float elapsed, float radius)
    {
        ApGraphicsQuality quality = ApMain.Instance.GraphicsQuality;
        // IsEndAction holds the ripple back until flight and growth are over; the flag then stops
        // it from being made again on later frames.
        if (quality == ApGraphicsQuality.kHighest && !m_is_created_central_vfx && IsEndAction()) BendCenter(radius);
        if (!IsTick(elapsed, 1)) return;
        // Quality sits in the loop condition, so a lower setting makes no pass at all: medium gets
        // the circles of the next loop but no ripples.
        for (int i = 0; i < 2 && quality >= ApGraphicsQuality.kHigh; i++) CreateRipple(radius);
        for (int i = 0; i < 2 && quality >= ApGraphicsQuality.kMedium; i++)
            GmVfxHelper.CreateCircleReverseAndDistortion(
                m_bomb_pos.V + RandomWithin(radius), 10f, 5f, 30f, 0f, 30f, 0, withHexMask: false, isPrior: false);
    }

    /// <summary>Once, when the ball has its full size.</summary>
    private void BendCenter(float radius)
    {
        m_is_created_central_vfx = true;
        // Life, color and scale are timed by the rest of the bomb: with 80 left the ripple lives
        // for 80 and SetScale gets 20.
        float rest = m_bomb_end_time - m_time;
        GmVfx ripple = GmWorld.Instance.CreateVfx(GmVfxType.kPostEffect_RippleHQ, m_bomb_pos.V);
        ripple.IsPrior = true;
        ripple.SetLifeTime(rest);
        ripple.SetScale(0.1f * radius, 2f * radius, rest / 4f);
        ripple.SetColor(Color4f.White, GmPlyWeaponVfx.kHeatColor, rest);
    }

    private void CreateRipple(float radius)
    {
        GmVfx ripple = GmWorld.Instance.CreateVfx(GmVfxType.kPostEffect_Ripple, m_bomb_pos.V + RandomWithin(radius), Ship);
        ripple.Attr |= Attribute.kParentSyncDead | Attribute.kParentSyncDisappear;
        ripple.SetLifeTime(12f);
        ripple.SetColor(Color4f.White, GmPlyWeaponVfx.kHeatColor, VclRandom.RandfBound(1f, 12f));
        ripple.Scale = Vec2f.New(VclRandom.RandfBound(20f, 130f));
        float x = VclRandom.RandfBound(-2f, 2f);
        ripple.Vel = new Vector2(x, VclRandom.RandfBound(-2f, 2f));
    }

    private static Vector2 RandomWithin(float radius)
    {
        int angle = VclRandom.RandAngle();
        // At most 0.9 of the radius, so that an effect starts inside the ball.
        return Vec2f.MakeVector(angle, VclRandom.RandfBound(1f, 0.9f * radius));
    }
}
