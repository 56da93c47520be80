/*
 * Colours and draws the ship, its glow, its core, its shield and the light under it. ApplyDrawing
 * settles the colours of the sprite and then of the options, and DrawAgain relies on what it left
 * there. The glow's base size lives in m_back_glow_size, which one action at a time may animate,
 * and GetBackGlowSize adds the pulse and the invincible swelling on top. PresetDrawBackGlow has to
 * come before DrawBackGlow, which sets up no drawing state itself.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Game;

// The ship itself. The world calls these in its own order.
public sealed partial class GmPlayer
{
    private const float kCoreSize = 64f; // of the picture
    private const float kCoreInnerSize = 11f;
    private const float kCoreOuterSize = 13f;
    private const float kCorePulse = 2f;
    /// <summary>
    /// The second star of each pair is turned by this much against the first.
    /// </summary>
    private const int kHexHalfStep = kHexStep / 2;
    private const float kDarkEdge = 1.18f; // size of the ship's dark edge
    private const float kAlphaAsShadow = 0.5f;
    private const float kFaintestGlow = 0.4f; // beside the shadow

    private static readonly Vector2 kBackGlowSize = new(140f, 140f);
    private static readonly Vector2 kFiringBaseScale = new(3f, 3f);
    private static readonly uint kFiringBaseColor = new Color4f(0.145098f, 0.6359941f, 1f, 0.3686275f).ToU32();
    private static readonly uint kFiringBaseColorInHyper = GmPlyBlt.kBulletHyperColor.ToU32();
    private static readonly uint kFiringBaseBlinkColor = GmPlyBlt.kBulletBGHyperColor.ToU32();
    private static readonly Color4f kColorOnWhite = new(0.1f, 0.16f, 0.4f, 1f);
    private static readonly Color4f kPolySpriteColor_Decoy = new(1f, 0.1f, 0.1f, 0.5f);
    private static readonly uint[] kShieldColor = [0xFF0000FF, 0xFFFFFF00]; // in Hyper the second

    /// <summary>
    /// The size before pulse and swelling; actions change it over time.
    /// </summary>
    private readonly VclActionVec2f m_back_glow_size = new(kBackGlowSize);
    private VclAction? m_back_glow_size_action;

    /// <summary>The Time special turns the dark world white, on which neither a pale ship nor its glow would be seen.</summary>
    private bool IsOnWhite => m_is_sp_time &&
        SysMonochromeController.Instance is { Blend: > 0.5f } mono &&
        mono.IsEnable(SysMonochromeController.LayerType.kPartialWorld);

    public override void ApplyDrawing()
    {
        base.ApplyDrawing();
        m_unhitting_color = 0xFFA000A0;
        if (m_draw_entity!.m_poly_sprite is not { } sprite) return;
        if (m_is_shadow_only)
        {
            sprite.Color.a *= 0.3f;
            sprite.TextureColor.a *= kAlphaAsShadow;
        }
        // Without a glow of its own to show, the sprite keeps the colours it has.
        if (FindGlowColor() is { } glow) sprite.GlowColor = sprite.TextureGlowColor = glow;
        // Whole colours are replaced here, so the order decides: the dark colour for a white world
        // wins over the Hyper colour.
        if (IsSpHyper()) sprite.Color = GmPlyBlt.kBulletBGHyperColor;
        if (IsOnWhite) sprite.Color = sprite.TextureColor = kColorOnWhite;
        // Comes last, because the options copy the glow colours that were just given to the ship.
        foreach (GmPlyOption option in m_options) ApplyOptionDrawing(option, sprite);
    }

    public override void Draw()
    {
        base.Draw();
        if (m_decoy.IsActive) m_decoy.Draw(m_back_glow_angle, m_is_shadow_only);
        if (m_barrier.IsActive) m_barrier.Draw();
    }

    public override bool PresetDrawBackGlow()
    {
        PresetGlow();
        return true;
    }

    /// <summary>Two stars that turn behind the ship.</summary>
    public override void DrawBackGlow()
    {
        if (HasAttr(Attribute.kNotDraw) || IsOnWhite) return;
        bool isBest = ApMain.Instance.GraphicsQuality == ApGraphicsQuality.kHighest;
        Vector2 size = GetBackGlowSize(out float pulse);
        Color4f color = IsSpHyper() ? GmPlyBlt.kBulletBGHyperColor : m_color;
        // The pulse moves the alpha between 0.5625 and 0.75, before m_sub_color.a and the shadow
        // are counted in.
        color.a = (0.25f * pulse + 0.75f) * m_sub_color.a * 0.75f;
        if (m_is_shadow_only) color.a *= kFaintestGlow;
        DrawGlow(isBest ? kBack1L : kBack1, size.Y, m_back_glow_angle, color);
        DrawGlow(isBest ? kBack2L : kBack2, size.Y * 0.95f, m_back_glow_angle + kHexHalfStep, color);
        // The charge stars are an extra for the highest quality; below it a charge shows no sign
        // here.
        if (!IsCharge || !isBest) return;

        // Red rises from 0.75 to 1 while blue falls from 1 to 0.75, so the tint shifts with each
        // breath.
        var charge = new Color4f(0.25f * pulse + 0.75f, 0.5f, 0.25f * (1f - pulse) + 0.75f, color.a);
        // With a size of 152 this runs from 139.4 to 159.4, on a rhythm of its own, so it doesn't
        // swell in step with the stars beneath.
        float width = 0.95f * size.X + 20f * Pulse(529) - 5f;
        // Both charge stars turn faster than the ones beneath, at 1.5 and 2 times the angle.
        DrawGlow(kBack1, width, (int)(m_back_glow_angle * 1.5f), charge);
        DrawGlow(kBack2, width, m_back_glow_angle * 2 + kHexHalfStep, charge);
    }

    /// <summary>The size as it is in this frame. The pulse, 0 to 1, also lets the glow breathe.</summary>
    public Vector2 GetBackGlowSize(out float rate)
    {
        float rest = 1f - m_invincible_alpha;
        // Swells quickly at first and then slower: an alpha of 0.5 already gives 37.5 of the 50,
        // and 1 gives all.
        float frame = m_invincible_alpha > 0f ? 50f * (1f - rest * rest) : 0f;
        rate = Pulse(641);
        // At rest, with a base of 140, the result breathes between 148 and 152.
        return m_back_glow_size.V + Vec2f.New(frame + 4f * rate + 8f);
    }

    /// <summary>Once more above enemies, items and lights, with a dark edge: a pale ship would be lost in them.</summary>
    public void DrawAgain()
    {
        if (HasAttr(Attribute.kNotDraw) || m_draw_entity!.m_poly_sprite is not { } sprite) return;
        (Vector2 scale, Color4f color) = (sprite.TextureScale, sprite.TextureColor);
        // ApplyDrawing halved the alpha of a shadow; dividing by the same constant brings it back,
        // from 0.5 to 1, so the ship is fully seen here.
        Color4f seen = m_is_shadow_only ? new Color4f(color, color.a / kAlphaAsShadow) : color;
        sprite.PresetDrawTexture();
        // The dark picture goes first and 1.18 times as large, so that the real one drawn over it
        // leaves only a rim.
        sprite.TextureScale = scale * kDarkEdge;
        sprite.TextureColor = new Color4f(kColorOnWhite, seen.a);
        sprite.DrawTexture();
        VcgDraw.ForceAppend = true;
        (sprite.TextureScale, sprite.TextureColor) = (scale, seen);
        sprite.DrawTexture();
        // Scale and colour must end as they began, since the sprite is shared with the other draw
        // calls of the frame.
        sprite.TextureColor = color;
    }

    /// <summary>The point that can be hit, above everything else.</summary>
    public override void DrawUnhittingCore()
    {
        // Set before the check below, so the colour is up to date even when no core is drawn.
        // Green falls from 1 to 0.35 as the alpha rises; at 0.5 it is 0.675.
        m_unhitting_core_color = m_invincible_alpha > 0f
            ? new Color4f(1f, 0.65f * (1f - m_invincible_alpha) + 0.35f, 1f, 1f).ToU32()
            : Color4f.White.ToU32();
        if (!HasAttr(PlayerAttr.kDrawUnhitting) || HasAttr(Attribute.kNotDraw)) return;
        StgDrawEntity core = IsShield() ? m_draw_entity_core_shield! : m_draw_entity_core!;
        // The scale goes from 13/64 to 15/64. The inner dot stays at 11/64 and is drawn over it,
        // so a rim of changing width is left.
        float outer = (kCoreOuterSize + kCorePulse * Pulse(2 * kPolySpriteAnim)) / kCoreSize;
        var center = new Point3f(GetUnhittingCenter(), m_pos.z);
        core.PresetDraw(VcgBlendMode.kNormal);
        core.Draw(center, outer, 0, m_unhitting_color);
        VcgDraw.ForceAppend = true;
        core.Draw(center, kCoreInnerSize / kCoreSize, 0, m_unhitting_core_color);
    }

    public void DrawShield()
    {
        if (!IsShield()) return;
        m_draw_entity_shield!.PresetDraw(VcgBlendMode.kAdd);
        m_draw_entity_shield!.Draw(m_draw_pos, 0.64f, (int)(m_time * 65f), kShieldColor[IsSpHyper() ? 1 : 0]);
    }

    /// <summary>A light under a ship that fires.</summary>
    public void DrawFiringBase()
    {
        if (!IsFiring() || m_is_shadow_only) return;
        StgDrawEntity glow = m_draw_entity_firing!;
        glow.PresetDraw(GmPlyBlt.FireBlend);
        bool isBlinking = IsSpHyper() && ApMain.Instance.GraphicsQuality >= ApGraphicsQuality.kHigh &&
            m_behavior!.IsBetweenMultipleTime(5);
        // The blink is a second layer under the steady light, turning at another speed.
        if (isBlinking)
        {
            glow.Draw(m_draw_pos, kFiringBaseScale, (int)(m_time * 83f), kFiringBaseBlinkColor);
            VcgDraw.ForceAppend = true;
        }
        uint color = IsSpHyper() ? kFiringBaseColorInHyper : kFiringBaseColor;
        glow.Draw(m_draw_pos, kFiringBaseScale, (int)(m_time * 51f), color);
    }

    private Color4f? FindGlowColor()
    {
        // A charge comes before the decoy; null means that neither applies and the sprite's glow
        // is left alone.
        if (!IsCharge) return m_decoy.IsActive ? kPolySpriteColor_Decoy : null;
        float time = m_no_control_time - PlyParam.m_item_auto_collect_begin_frame[Ship];
        float pulse = (VclMath.Sin((int)(time * 1332f)) + 1f) * 0.25f + 0.5f;
        // Strength starts at 0.25 and is full after 15 frames; at 5 frames it is 0.5. The pulse
        // then scales it by 0.5 to 1.
        return new Color4f(1f, 0.1f, 0.1f, MathF.Min(time / 20f + 0.25f, 1f) * pulse);
    }

    /// <summary>Options glow as the ship does.</summary>
    private void ApplyOptionDrawing(GmPlyOption option, GePolySprite ship)
    {
        // The option colours itself first, so that what follows can override it.
        option.ApplyDrawing(m_is_shadow_only);
        if (option.DrawEntity!.m_poly_sprite is not { } sprite) return;
        sprite.GlowBlend = ship.GlowBlend;
        sprite.GlowColor = ship.GlowColor;
        sprite.TextureGlowColor = ship.TextureGlowColor;
        if (IsSpHyper()) sprite.Color = sprite.TextureColor = GmPlyBlt.kBulletBGHyperColor;
        if (IsOnWhite) sprite.Color = sprite.TextureColor = kColorOnWhite;
    }

    private void DrawGlow(int index, float size, int angle, Color4f color)
    {
        StgDrawEntity glow = m_draw_entity_back_glow[index];
        // The size is multiplied by the picture's inverse height to get a scale. Callers add and
        // double angles, so the angle is normalized here.
        glow.Draw(m_draw_pos, size * glow.m_size_inv.Y, VclMath.AngleNormalize(angle), color.ToU32());
        VcgDraw.ForceAppend = true;
    }

    /// <summary>Swings from 1 to 0 and back; the speed is an angle a frame.</summary>
    private float Pulse(int speed) => 0.5f + 0.5f * VclMath.Cos((int)(m_time * speed));

    /// <summary>
    /// Measured from the constant and not from the present size, so swelling again and again
    /// doesn't build up.
    /// </summary>
    private VclAction SwellBackGlow(float rate, float duration) =>
        VclAction.ActionToVec2f(m_back_glow_size, kBackGlowSize * rate, duration);

    /// <summary>
    /// Replaces the action that is running, so two never pull at the size together.
    /// </summary>
    private void RunBackGlowAction(VclAction action) => VclAction.SafeAssign(ref m_back_glow_size_action, action);

    private void UpdateBackGlowSize(float elapsed)
    {
        // When Update returns true the action is dropped, and the size stays where it ended.
        if (m_back_glow_size_action != null && m_back_glow_size_action.Update(elapsed))
            VclAction.SafeClear(ref m_back_glow_size_action);
    }

    /// <summary>
    /// One preset, taken from the first glow, serves all the stars that DrawBackGlow draws.
    /// </summary>
    private void PresetGlow() => m_draw_entity_back_glow[kBack1].PresetDraw(VcgBlendMode.kAdd);
}
