/*
 * Animates and draws the ring for as long as the player's GetSpLvUpTime is above 0. Update works
 * out the pulse, the flash, the radii and the colour once, and the three draw methods only read
 * them, so it has to run before them in a frame. The draws are separate because the ground, the
 * ring and the additive spheres each need their own texture or blend, which SetState sets.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// A ring around the ship while the player holds a special back to raise its level. It pulses, and flashes at each level.
/// All of it lives in the ship's time.
/// </summary>
public sealed class GmHudSpLvMeter
{
    private const float kRadiusIn = 50;
    private const float kRadiusOut = 57;
    private const float kFlashRadius = 5; // more, to both sides
    private const float kFlashSphereScale = 2.5f;
    /// <summary>
    /// The part of the remaining distance that each Update closes after a flash: the inner radius
    /// goes 45, 46, 46.8 and on towards 50.
    /// </summary>
    private const float kSettle = 0.2f;
    private const float kSwingSpeed = 1560.381f;
    /// <summary>
    /// Nearly kSwingSpeed, so a sphere goes round about once for each pulse.
    /// </summary>
    private const int kOrbitSpeed = 1560;
    private const int kSegments = 64;
    private const float kTextureInset = 0.05f; // its soft edges would show as a seam
    private const float kBaseScale = 1.03f;
    private const float kHaloGrowth = 0.2f;
    private const float kOnlyShadowAlpha = 0.2f;

    private static readonly Color4f kMeterColor = new(0.8396226f, 0, 0.2418114f);
    private static readonly Color4f kColorHyper = Color4f.Cyan;
    private static readonly Color4f kBarBaseColor = new(0.1254902f, 0.1790758f, 0.3215686f, 0.4078431f);
    private static readonly Color4f kBarBackColor = new(1, 0, 0.112298f);

    private readonly StgDrawEntity m_base = CmnResource.Instance.GetHudDrawEntity(CmnHudResourceType.kSpLvMeterBase, isFromPool: true);
    private readonly StgDrawEntity m_bar = CmnResource.Instance.GetHudDrawEntity(CmnHudResourceType.kSpLvMeterBar, isFromPool: true);
    private readonly StgDrawEntity m_sphere = CmnDrawEntityBuf.GetDrawEntity(CmnParticleResourceType.kSphere); // shared
    private float m_counter;
    private float m_swing;
    private Color4f m_bar_color;
    private int m_pre_level;
    private float m_radius_in = kRadiusIn;
    private float m_radius_out = kRadiusOut;
    private float m_sphere_scale = 1;
    private float m_flash; // 1 when a level is reached

    private static GmPlayer Player => GmWorld.Instance.Player;

    private static bool IsShown => Player.GetSpLvUpTime() > 0;

    public void TearDown()
    {
        // Only the two entities taken from the pool are torn down; m_sphere does not belong to
        // this object.
        m_base.TearDown();
        m_bar.TearDown();
    }

    public void Update()
    {
        // Cleared while hidden, so that the next hold starts at the bottom of the pulse and
        // reaching level 1 counts as a rise again.
        if (!IsShown)
        {
            m_counter = m_swing = 0;
            m_pre_level = 0;
            m_radius_in = kRadiusIn;
            m_radius_out = kRadiusOut;
            return;
        }
        m_counter += Player.Elapsed;
        // The quarter turn taken off makes the sine start at -1, so the swing starts at 0 and
        // reaches 1 half a turn later.
        m_swing = (VclMath.Sin((int)(m_counter * kSwingSpeed) - VclMath.kAngle90) + 1) / 2;
        UpdateFlash();
        m_bar_color = Player.IsSpHyper()
            ? new Color4f(kColorHyper.r, kColorHyper.g, 0.3f * m_swing + 0.7f)
            : new Color4f(kMeterColor.r, 0.3f * m_swing, kMeterColor.b);
        // The flash brightens green by half as much as blue. Without hyper, at swing 0 and flash
        // 1, green becomes 0.5 and blue 1.24, which is cut to 1.
        m_bar_color.g = VclMath.Clamp(m_bar_color.g + m_flash / 2, 0, 1);
        m_bar_color.b = VclMath.Clamp(m_bar_color.b + m_flash, 0, 1);
    }

    private void UpdateFlash()
    {
        int level = Player.GetSpLevel();
        // Only a rise flashes. A fall just lowers m_pre_level, so that climbing back flashes
        // again.
        if (level > m_pre_level)
        {
            m_radius_in = kRadiusIn - kFlashRadius;
            m_radius_out = kRadiusOut + kFlashRadius;
            m_sphere_scale = kFlashSphereScale;
            m_flash = 1;
        }
        else
        {
            m_radius_in -= kSettle * (m_radius_in - kRadiusIn);
            m_radius_out -= kSettle * (m_radius_out - kRadiusOut);
            m_sphere_scale -= kSettle * (m_sphere_scale - 1);
            m_flash -= kSettle * m_flash;
        }
        m_pre_level = level;
    }

    /// <summary>A halo that shrinks onto the ring's ground.</summary>
    public void DrawBase()
    {
        if (!IsShown) return;
        SetState(m_base, VcgBlendMode.kNormal);
        Vector2 pos = Player.GetGlobalPos2f();
        m_base.Draw2dTex1(pos, 0, kBaseScale, 0, kMeterColor);
        // Size and alpha run against each other: at swing 0 the halo has scale 1.23 and cannot be
        // seen, at 0.5 it has 1.13 and half alpha, and at 1 it lies on the ground at 1.03.
        m_base.Draw2dTex1(pos, 0, (1 - m_swing) * kHaloGrowth + kBaseScale, 0, new Color4f(kMeterColor, m_swing));
    }

    public void DrawMeter()
    {
        if (!IsShown) return;
        SetState(m_bar, VcgBlendMode.kNormal);
        Color4f back = kBarBackColor;
        if (!Player.IsSpHyper()) back.g = 0.2f * m_swing;
        back.a = 0.5f + 0.5f * m_swing;
        // Painted from back to front. At rest the disc reaches 51, the back ring spans 48 to 59
        // and the bar 50 to 57, so the disc's edge is covered and the bar keeps a rim of 2 on both
        // sides.
        DrawRing(0, m_radius_in + 1, kBarBaseColor);
        DrawRing(m_radius_in - 2, m_radius_out + 2, back);
        DrawRing(m_radius_in, m_radius_out, m_bar_color);
        VcgDraw.ForceAppend = false;
    }

    /// <summary>A sphere runs around the ring, and from the first level on another opposite.</summary>
    public void DrawMeterAdd()
    {
        if (!IsShown) return;
        SetState(m_sphere, VcgBlendMode.kAdd);
        int angle = (int)(m_counter * kOrbitSpeed);
        DrawSphere(angle - VclMath.kAngle90);
        if (Player.GetSpLevel() >= 1) DrawSphere(angle + VclMath.kAngle90);
    }

    private static void SetState(StgDrawEntity entity, VcgBlendMode blend)
    {
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Blend = blend;
        VcgDraw.Texture = entity.m_texture_index;
        VcgDraw.ForceAppend = false;
    }

    private void DrawRing(float inner, float outer, Color4f color)
    {
        if (GmMain.Instance.IsDrawOnlyShadow()) color.a *= kOnlyShadowAlpha;
        GeGraphicsUtil.DrawArcTextureAfterForceAppendAs(
            kSegments, Player.GetGlobalPos2f(), inner, outer, color, color, -VclMath.kAngle90, VclMath.kAngle270,
            Vec2f.Lerp(m_bar.m_uv1, m_bar.m_uv2, kTextureInset), Vec2f.Lerp(m_bar.m_uv2, m_bar.m_uv1, kTextureInset));
    }

    private void DrawSphere(int angle)
    {
        // Midway between the radii. A flash moves them apart by equal amounts, so this stays at
        // (45 + 62) / 2 = 53.5, the same as at rest, and only the sphere's size jumps.
        Vector2 offset = VclMath.CosSin(angle) * (m_radius_in + m_radius_out) / 2;
        m_sphere.Draw(Player.GetGlobalPos2f() + offset, 0, m_sphere_scale, 0, m_bar_color);
    }
}
