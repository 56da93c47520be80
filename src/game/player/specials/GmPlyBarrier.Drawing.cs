/*
 * Draws the barrier in three passes and makes its effects. The passes share the centre, radius and
 * angle that the update code moves, and draw nothing while the radius is zero, which covers the
 * time before opening and after closing. Colours change once the state reaches kPreDisappear. The
 * ripple is the one effect kept in a field, so it has to be released through ReleaseVfx; bursts
 * and sparks are created and left to themselves.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

// Three hexagons that turn together, over a glow.
public sealed partial class GmPlyBarrier
{
    private const int kSpin = 119;
    private const int kFastSpin = 546;
    /// <summary>
    /// A twelfth of a turn, 30 degrees. A hexagon looks the same every 60, so this puts corners
    /// midway between those of another.
    /// </summary>
    private const int kHalfCorner = VclMath.kAngle360 / 12;
    private const uint kGlowColor = 0x80F0D333;
    private const uint kLineColorU32 = 0xFF300030;

    private static readonly Color4f kLight = new(0.02f, 0.08f, 0.12f, 1f);
    private static readonly Color4f kLightAtEnd = new(0.2f, 0.12f, 0.04f, 1f);
    /// <summary>
    /// 0, 30 and 15 degrees, so that the corners of the three hexagons don't coincide.
    /// </summary>
    private static readonly int[] kAngles = [0, kHalfCorner, kHalfCorner / 2];

    private readonly StgDrawEntity m_draw_entity0 =
        CmnResource.Instance.GetGameCmnDrawEntity(CmnGameCmnResourceType.kEmyBack1, isFromPool: false);
    private readonly StgDrawEntity m_draw_entity1 =
        CmnResource.Instance.GetGameCmnDrawEntity(CmnGameCmnResourceType.kEmyBack2, isFromPool: false);
    private int m_angle;

    /// <summary>
    /// Relies on the order of the states: kEnd counts as going too.
    /// </summary>
    private bool IsGoing => m_state >= _State.kPreDisappear;

    public void Draw()
    {
        if (m_radius.F <= 0f) return;
        m_draw_entity0.PresetDraw(VcgBlendMode.kAdd);
        uint color = IsGoing ? GmPlyBlt.kBulletBGHyperColor.ToU32() : kGlowColor;
        float size = 2f * m_radius.F;
        // The picture is scaled by its height alone, to the diameter of the field.
        m_draw_entity0.Draw(m_pos, size * m_draw_entity0.m_size_inv.Y, m_angle, color);
        m_draw_entity1.Draw(m_pos, size * m_draw_entity1.m_size_inv.Y, m_angle + kHalfCorner, color);
    }

    public void DrawFront()
    {
        if (m_radius.F <= 0f || GmMain.Instance.IsDrawOnlyShadow()) return;
        GmPlyWeaponVfx.PresetShapes(VcgBlendMode.kAdd);
        float rate = m_time / kPreDisappearTime;
        Color4f color = kLight;
        // Squaring holds the change back: halfway through the warning it is 0.25. The time runs on
        // in kEnd, so the rate is capped at 1.
        if (IsGoing) color = Color4f.Lerp(color, kLightAtEnd, MathF.Min(rate * rate, 1f));
        foreach (int angle in kAngles) GeGraphicsUtil.DrawCircleFillAs(6, m_pos, m_radius.F, color, m_angle + angle);
    }

    public void DrawTopMost()
    {
        if (m_radius.F <= 0f) return;
        GmPlyWeaponVfx.PresetShapes(VcgBlendMode.kNormal);
        foreach (int angle in kAngles) GeGraphicsUtil.DrawCircleLineAs(6, m_pos, m_radius.F, kLineColorU32, m_angle + angle);
    }

    private void CreateBurst()
    {
        GmPlyWeaponVfx.ClosingRing(Pos, 120f, 12f);
        GmPlyWeaponVfx.ClosingRing(Pos, 80f, 10f);
        GmPlyWeaponVfx.FlashHex(Pos, 110f, 50f, 10f);
    }

    /// <summary>The holder keeps it beyond its life.</summary>
    private void CreateRipple(float duration)
    {
        GmVfx ripple = GmWorld.Instance.CreateVfx(GmVfxType.kPostEffect_Ripple, Pos);
        ripple.SetLifeTime(duration);
        // The diameter at full size. CancelShots shrinks it later along with the radius.
        ripple.Scale = Vec2f.New(2f * m_radius_max);
        ripple.IsPrior = true;
        StgObject.AssignStrongReference(ref m_vfx, ripple);
    }

    private void ReleaseVfx()
    {
        // The removal is requested while the reference is still held; with no ripple both steps do
        // nothing.
        m_vfx?.RequestRemove();
        StgObject.AssignStrongReference(ref m_vfx, null);
    }

    /// <summary>All fly off to one side.</summary>
    private void ThrowSparks(int count)
    {
        // Picked once per call, so a single cancellation throws its sparks as one sheaf.
        int angle = VclRandom.RandAngle();
        Vector2 dir = VclMath.CosSin(angle);
        for (int i = 0; i < count; i++)
        {
            GmParticle spark = GmWorld.Instance.CreateParticleAdd(GmParticleType.kSphere, Pos + dir * (m_radius.F * 0.25f));
            spark.Vel = dir * VclRandom.RandfBound(2f, 5f);
            spark.Size = new Vector2(20f, 5f);
            spark.Color = kParticleColor;
            spark.LifeTime = VclRandom.RandfBound(30f, 40f);
            spark.Rotation = angle;
            spark.SetAlpha(0.5f, 0f);
        }
    }
}
