/*
 * Draws samples of the shape helpers: direct polygons and lines, queued circles and rings, and
 * textured strips, over a growing hexagon wave. Setup creates the sample picture and resets the
 * wave. Draw renders the sample first, since DrawTextured reads its target, then goes through the
 * groups in turn. The helpers share the state of VcgDraw, so UseColors and DrawTextured set
 * program, blend and texture before their shapes.
 */
using Quorvane.Framework;

namespace Quorvane.Playtest;

/// <summary>Lines, outlines, circles, rings, arcs and the hexagon wave.</summary>
public sealed class ShapesPage : GalleryPage
{
    /// <summary>
    /// Scratch space shared by the crossed outline and the scrolling strip. Each use overwrites all
    /// four corners, so they must be drawn before the next calculation.
    /// </summary>
    private static readonly Vector2[] s_corners = new Vector2[4];
    private static readonly Color4f s_cyan = new(0.2f, 0.9f, 1f);
    private static readonly Color4f s_amber = new(1f, 0.73f, 0f);

    /// <summary>
    /// The layer number 1 has to match SetDrawCircleFillLayer in DrawRings; the rings below do the
    /// same with layer 0.
    /// </summary>
    private readonly VcgDrawAction m_circles = _ => GeGraphicsUtilDirect.DrawCircleFillDirectAll(1, VcgBlendMode.kAdd);
    private readonly VcgDrawAction m_rings = _ => GeGraphicsUtilDirect.DrawDonutFillDirectAll(0, VcgBlendMode.kReverse);
    private readonly GeHexMask m_hexagons = new() { IsFill = false, StayTime = 20f, Color = new Color4f(0.2f, 0.9f, 1f, 0.35f), Blend = VcgBlendMode.kNormal };
    private GallerySample m_sample = null!;

    public override string Title => "Shapes";

    public override void Setup()
    {
        m_sample = new GallerySample();
        // The wave lives as long as the page object, so it is reset here to start afresh when the
        // page is set up again.
        m_hexagons.Reset();
    }

    public override void TearDown() => m_sample.Dispose();

    public override void Draw(GalleryLabels labels, int frame)
    {
        m_sample.Draw();
        // The range widens by 4 per frame, so at frame 60 its radius is 240.
        m_hexagons.SetDrawRangeCircle(160f, 470f, frame * 4f);
        m_hexagons.Update(1f);
        m_hexagons.Draw();

        // The sample and the wave draw with settings of their own, so the state for plain colours
        // is set after them.
        UseColors();
        labels.AddCentered(50f, 120f, "polygons");
        GeGraphicsUtil.DrawCircleFillAs(3, new Vector2(30f, 60f), 18f, s_amber, -VclMath.kAngle90);
        GeGraphicsUtil.DrawCircleFillAs(6, new Vector2(70f, 60f), 18f, s_cyan);
        GeGraphicsUtil.DrawCircleFillAs(32, new Vector2(30f, 96f), 14f, s_cyan);
        GeGraphicsUtil.DrawCircleLineAs(5, new Vector2(70f, 96f), 16f, s_amber, frame * 500);

        labels.AddCentered(160f, 120f, "outline, cross");
        GeGraphicsUtil.DrawRectLineAs(new Vector2(130f, 76f), new Vector2(40f, 50f), frame * 200, s_cyan);
        VcgVertexUtil.CalcRectVerticesA(new Vector2(190f, 76f), new Vector2(40f, 50f), 4000, s_corners);
        GeGraphicsUtil.DrawRectLineWithCrossAs(s_corners, s_amber);

        labels.AddCentered(270f, 120f, "lines, two colours");
        // Eight lines fan out from one point, their ends running from y = 52 to 108. Each fades
        // from amber to cyan with no opacity.
        for (int i = 0; i < 8; i++)
            VcgDrawUtil.DrawLineVertex2d(new Vector2(240f, 52f), new Vector2(300f, 52f + i * 8f), 0f, s_amber, new Color4f(s_cyan, 0f));

        DrawRings(labels, frame);
        DrawTextured(labels, frame);
        labels.AddCentered(160f, 550f, "hexagon wave");
    }

    private static void UseColors()
    {
        VcgDraw.Program = VcgShaderProgram.kPrimitive;
        VcgDraw.Blend = VcgBlendMode.kNormal;
        VcgDraw.Texture = 0;
        VcgDraw.ForceAppend = false;
    }

    private void DrawRings(GalleryLabels labels, int frame)
    {
        // Adding and reversing depend on what lies beneath, so this rectangle goes down first to
        // give them something to act on.
        VcgPrimitive.DrawRectangle2d(new Vector2(80f, 190f), new Vector2(140f, 50f), 0, new Color4f(0.2f, 0.3f, 0.5f));
        GeGraphicsUtilDirect.SetDrawCircleFillLayer(1);
        GeGraphicsUtilDirect.DrawCircleFill(24, new Vector2(50f, 190f), 34f, new Color4f(s_amber, 0.6f), 0);
        GeGraphicsUtilDirect.DrawCircleFill(24, new Vector2(70f, 190f), 34f, new Color4f(s_cyan, 0.6f), 0);
        // Both circles are handed over before the action is set, so one action covers the pair.
        VcgDraw.SetAction(m_circles, 0);
        GeGraphicsUtilDirect.SetDrawDonutFillLayer(0);
        // The first radius grows by 0.4 per frame and meets the fixed 34 at frame 85, when the
        // ring has no width left.
        GeGraphicsUtilDirect.DrawDonutFill(24, new Vector2(120f, 190f), frame * 0.4f, 34f, Color4f.White, 0);
        VcgDraw.SetAction(m_rings, 0);
        labels.AddCentered(80f, 240f, "queued: added, reversing ring");
    }

    private void DrawTextured(GalleryLabels labels, int frame)
    {
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Blend = VcgBlendMode.kNormal;
        VcgDraw.Texture = m_sample.Target.Texture;
        VcgDraw.ForceAppend = false;
        GeGraphicsUtil.DrawArcTextureAfterForceAppendAs(
            48, new Vector2(240f, 190f), 20f, 40f, Color4f.White, new Color4f(s_cyan, 0.4f),
            -VclMath.kAngle90, VclMath.kAngle180, Vector2.Zero, Vector2.One);
        labels.AddCentered(240f, 240f, "arc of a picture");

        // Cleared again after the arc, so the strip starts from the same setting.
        VcgDraw.ForceAppend = false;
        VcgVertexUtil.CalcRectVerticesA(new Vector2(160f, 310f), new Vector2(40f, 240f), VclMath.kAngle90 + 600, s_corners);
        // One whole repeat passes in 60 frames. The span stays at 5.5 repeats: at frame 30 it runs
        // from 0.5 to 6. The last two vectors limit it to one quarter of the picture.
        float scroll = frame / 60f;
        GeGraphicsUtil.DrawTextureAltUVScrollAs(
            s_corners, 0f, Color4f.White, new Vector2(0f, scroll), new Vector2(1f, scroll + 5.5f),
            new Vector2(0f, 0f), new Vector2(0.5f, 0.5f));
        labels.AddCentered(160f, 268f, "only the red quarter repeats, and moves");
    }
}
