/*
 * Drives an explosion as a motionless shot whose whole life is one sequence of scalings.
 * SetExplosion has to come before SetupNormal, which turns size and duration into that sequence
 * and, for a bomb, cancels enemy shots once. Each update then sets the attack from the elapsed
 * time, and the blast is over when the sequence ends. The inherited fade, spark and follow-up
 * explosion are switched off by empty or immediate overrides.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A blast that swells and shrinks, and hurts all the while. That of a bomb also sweeps enemy shots away.</summary>
public sealed class GmPlyBltExplosionBehavior : GmPlyBltBehavior
{
    private const float kLongTime = 18f; // of swelling and shrinking
    private const float kShortTime = 9f;

    private Vector2 m_explosion_size;
    private float m_explosion_duration;

    public void SetExplosion(Vector2 size, float duration)
    {
        m_explosion_size = size;
        m_explosion_duration = duration;
    }

    protected override void SetupNormal()
    {
        m_obj.SetVelAndAcc(Vec2f.Zero, Vec2f.Zero);
        m_obj.Rotation = VclRandom.RandAngle();
        Vector2 full = m_explosion_size * m_obj.DrawEntity!.m_size_inv;
        // The fixed steps add up to 18 or 9, and the stay fills the rest. A duration of 30 stays
        // 12, and 12 stays 3. The stay is at least 1, so a duration of 5 still runs for 10.
        bool isLong = m_explosion_duration - kLongTime >= 1f;
        float stay = MathF.Max(m_explosion_duration - (isLong ? kLongTime : kShortTime), 1f);
        RunAction(VclAction.Sequence(
            m_obj.ActionScaleTo(full + Vec2f.New(0.1f), isLong ? 5f : 3f),
            m_obj.ActionScaleTo(full, isLong ? 3f : 1f),
            m_obj.ActionScaleTo(full + Vec2f.New(0.25f), stay),
            m_obj.ActionScaleTo(Vec2f.Zero, isLong ? 10f : 5f)));
        if (!m_is_bomb) return;
        CmnSound.PlaySe(CmnSeType.kEnemyChargeEnd);
        StgKit.VanishEnemyBulletByBomb(
            m_obj.GetGlobalPos2f(), m_explosion_size.X / 2f, (int)GmStatsBulletCancelType.kBomb);
    }

    protected override bool UpdateNormal(float elapsed)
    {
        m_obj.Attack = m_attack_src * elapsed;
        bool isRippling = m_is_bomb && ApMain.Instance.GraphicsQuality > ApGraphicsQuality.kMedium;
        // Comparing whole numbers makes at most one ripple an update: 3.6 to 4.1 makes one, 4.1 to
        // 4.6 none.
        if (isRippling && (int)m_pre_state_time != (int)m_state_time) CreateRipple();
        return IsEndAction();
    }

    protected override void SetupDisappear()
    {
    }

    /// <summary>
    /// Ends at once. The base version would create another explosion here.
    /// </summary>
    protected override bool UpdateDisappear(float elapsed) => true;

    protected override void SetupDead()
    {
    }

    protected override bool UpdateDead(float elapsed) => true;

    private void CreateRipple()
    {
        const float life = 5f;
        // At most 0.4 of the width from the centre, so ripples start inside the blast: up to 40
        // for a radius of 50.
        Vector2 offset = VclMath.CosSin(VclRandom.RandAngle()) * VclRandom.RandfBound(1f, 0.4f * m_explosion_size.X);
        GmVfx ripple = GmWorld.Instance.CreateVfx(
            GmVfxType.kPostEffect_Ripple, m_obj.GetGlobalPos2f() + offset, m_obj);
        ripple.SetLifeTime(life);
        ripple.SetColor(Color4f.White, Color4f.Red, VclRandom.RandfBound(1f, life));
        ripple.Attr |= StgObject.Attribute.kParentSyncDead | StgObject.Attribute.kParentSyncDisappear;
        ripple.Scale = Vec2f.New(VclRandom.RandfBound(20f, 150f));
        ripple.Vel = new Vector2(VclRandom.RandfBound(-2f, 2f), VclRandom.RandfBound(-2f, 2f));
    }
}
