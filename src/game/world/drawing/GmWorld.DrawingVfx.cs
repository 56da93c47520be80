/*
 * Draws the world's effects: texts, textures, circles and rings, the shapes in front, and two
 * levels of post effects that bend the picture. For shapes a layer is chosen first, then the
 * objects fill it, and an action handed to VcgDraw draws it in its turn. Post effects go through
 * their list twice, once to prepare and once, back on the world's render target, to change the
 * picture. IsAnyDistortionInView serves both the second level and IsBentWhileDrawn, so the two
 * agree on when the picture is needed.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// Circles and rings queue their shapes by layer; a callback draws the layer at once where its turn comes in the frame.
/// </summary>
public sealed partial class GmWorld
{
    /// <summary>
    /// The actions ignore their argument, so this only fills the place.
    /// </summary>
    private const int kNoParameter = -1;

    // Layers of the queued shapes
    private const int kGlowCircles = 0;
    private const int kReverseCircles = 1;
    private const int kFrontCircles = 2;
    /// <summary>
    /// Rings are queued apart from circles, so their numbers may start at 0 again.
    /// </summary>
    private const int kReverseRings = 0;
    private const int kFrontRings = 1;

    /// <summary>
    /// Needs an entry for each quality number: 0 gives 16 corners, 4 gives 64, and 5 would be out
    /// of range.
    /// </summary>
    private static readonly int[] kCircleVfxDiv = [16, 32, 32, 64, 64]; // corners of a circle, by graphics quality
    private static readonly Color4f kVfxGlowColor = new(1f, 1f, 1f, 0.25f);

    /// <summary>
    /// Kept in static fields so that no delegate is made per frame. Each action names its layer
    /// itself, because another may be selected by the time it runs.
    /// </summary>
    private static readonly VcgDrawAction s_draw_glow_circles =
        static _ => GeGraphicsUtilDirect.DrawCircleFillDirectAll(kGlowCircles, VcgBlendMode.kAdd);

    private static readonly VcgDrawAction s_draw_reverse_circles =
        static _ => GeGraphicsUtilDirect.DrawCircleFillDirectAll(kReverseCircles, VcgBlendMode.kReverse);

    private static readonly VcgDrawAction s_draw_front_circles =
        static _ => GeGraphicsUtilDirect.DrawCircleFillDirectAll(kFrontCircles, VcgBlendMode.kReverse);

    private static readonly VcgDrawAction s_draw_reverse_rings =
        static _ => GeGraphicsUtilDirect.DrawDonutFillDirectAll(kReverseRings, VcgBlendMode.kReverse);

    private static readonly VcgDrawAction s_draw_front_rings =
        static _ => GeGraphicsUtilDirect.DrawDonutFillDirectAll(kFrontRings, VcgBlendMode.kReverse);

    private void DrawVfx()
    {
        Vector2 view = StgEnvironment.WorldSize;
        // Shared by the effects, so it is set before the first of them is drawn.
        GmVfx.SetCommonParam(kVfxGlowColor, kCircleVfxDiv[GraphicsQuality]);
        DrawEach(m_vfx_font_array.Buffer); // into the texts below the objects, which the next frame draws
        DrawTexVfx();
        if (GraphicsQuality > (int)ApGraphicsQuality.kMedium)
        {
            GeGraphicsUtilDirect.SetDrawCircleFillLayer(kGlowCircles);
            // Both lists fill the same layer, and the one action below draws their glow together.
            DrawBackGlow(m_vfx_circle_array.Buffer, Vec2f.Zero, view);
            DrawBackGlow(m_vfx_circle_rev_array.Buffer, Vec2f.Zero, view);
            VcgDraw.SetAction(s_draw_glow_circles, kNoParameter);
        }
        DrawMain(m_vfx_circle_array.Buffer, Vec2f.Zero, view);
        // Nothing more to queue, so the two reverse actions aren't registered either.
        if (m_vfx_circle_rev_array.Count == 0) return;
        // The layers must be chosen before DrawMain, which makes the objects add their shapes.
        GeGraphicsUtilDirect.SetDrawDonutFillLayer(kReverseRings);
        GeGraphicsUtilDirect.SetDrawCircleFillLayer(kReverseCircles);
        DrawMain(m_vfx_circle_rev_array.Buffer, Vec2f.Zero, view);
        // Registered first, so the rings lie below the circles.
        VcgDraw.SetAction(s_draw_reverse_rings, kNoParameter);
        VcgDraw.SetAction(s_draw_reverse_circles, kNoParameter);
    }

    private void DrawTexVfx()
    {
        bool isPrepared = false;
        VclBuffer<GmVfx> effects = m_vfx_tex_array.Buffer;
        for (int i = 0; i < effects.Count; i++)
        {
            GmVfx vfx = effects[i];
            if (vfx.IsRemoving) continue;
            bool isInView = !GmWorldDefinition.IsOutOfWorldRange(StgEnvironment.WorldSize, vfx.Rect);
            // An effect may insist on being drawn although its rectangle is out of range.
            if (!vfx.ForceDrawInOutOfRange && !isInView) continue;
            if (!isPrepared) isPrepared = vfx.PresetDraw();
            vfx.Draw();
        }
    }

    private void DrawFrontVfx()
    {
        VclBuffer<GmVfx> effects = m_vfx_front_array.Buffer;
        if (effects.Count == 0) return;
        // Layers of their own keep these shapes apart from those of DrawVfx, which belong lower in
        // the frame.
        GeGraphicsUtilDirect.SetDrawDonutFillLayer(kFrontRings);
        GeGraphicsUtilDirect.SetDrawCircleFillLayer(kFrontCircles);
        bool isPrepared = false;
        for (int i = 0; i < effects.Count; i++)
        {
            // Only removal is tested here; effects in front are drawn wherever they are.
            if (effects[i].IsRemoving) continue;
            if (!isPrepared) isPrepared = effects[i].PresetDraw();
            effects[i].Draw();
        }
        VcgDraw.SetAction(s_draw_front_rings, kNoParameter);
        VcgDraw.SetAction(s_draw_front_circles, kNoParameter);
    }

    /// <summary>Ripples bend what is drawn so far.</summary>
    private void DrawPostEffectsLevel0()
    {
        VclBuffer<GmVfx> effects = m_vfx_post_effect_lv0_array.Buffer;
        if (effects.Count == 0 || GraphicsQuality <= (int)ApGraphicsQuality.kLow) return; // they would tint the ground too
        GmVfx.BeginPreDrawPostEffectLevel0();
        DrawEach(effects);
        GmVfx.EndPreDrawPostEffectLevel0();
        // The preparing pass may leave another target and view, so both are set again before the
        // ripples are applied to the world.
        m_camera_main.ApplyCamera();
        GmMain.Instance.SetWorldRenderTarget();
        GmVfx.BeginPostDrawPostEffectLevel0();
        DrawPostEffects(effects);
        GmVfx.EndPostDrawPostEffectLevel0();
    }

    private bool IsAnyDistortionInView()
    {
        if (GraphicsQuality <= (int)ApGraphicsQuality.kLow) return false; // some may be left from before the setting changed
        VclBuffer<GmVfx> effects = m_vfx_post_effect_lv1_array.Buffer;
        for (int i = 0; i < effects.Count; i++)
        {
            if (!effects[i].IsRemoving && effects[i].IsDistortionInView()) return true;
        }
        return false;
    }

    /// <summary>Distortions also bend the ship.</summary>
    private void DrawPostEffectsLevel1()
    {
        // One visible distortion is enough to run the whole list; those out of view aren't sorted
        // out here.
        if (!IsAnyDistortionInView()) return;
        VclBuffer<GmVfx> effects = m_vfx_post_effect_lv1_array.Buffer;
        // The first pass prepares, and DrawPostEffects below then works on the world's own target.
        DrawEach(effects);
        GmVfx.PreDrawPostEffectLevel1();
        m_camera_main.ApplyCamera();
        GmMain.Instance.SetWorldRenderTarget();
        DrawPostEffects(effects);
        GmVfx.PostDrawPostEffectLevel1();
    }

    private static void DrawPostEffects(VclBuffer<GmVfx> effects)
    {
        for (int i = 0; i < effects.Count; i++)
        {
            if (!effects[i].IsRemoving) effects[i].DrawPostEffect();
        }
    }
}
