/*
 * Draws the background in one of three orders: a simple one without gradient and layers, one for
 * scenes with solid art, and a flat one. Each path sets the depth state before the steps that
 * depend on it, because that state is global and stays until the next SetDepth. Draw switches test
 * and writing off at the end, so what is drawn afterwards starts from a known state. DrawFront is
 * separate and has to be called after the objects.
 */
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// What covers the background writes depth first, so that the gradient, drawn after it, fills only what is left. With solid
/// art or a transparent layer everything is drawn from back to front.
/// </summary>
public sealed partial class GmStage
{
    private const float kBleed = 16f; // the camera shakes

    /// <summary>
    /// Comes to 352 by 600, 16 more on each side than 320 by 568, so that no edge shows when the
    /// picture moves.
    /// </summary>
    private static readonly Vector2 s_background_size = new(320f + 2f * kBleed, 568f + 2f * kBleed);

    /// <summary>The simple form is for moments in which only lines and figures are to be seen.</summary>
    public void Draw(bool isSimple)
    {
        if (isSimple) DrawSimple();
        else if (Stage3D.IsNeedDrawOpaque()) DrawWithSolids();
        else DrawFlat();
        SetDepth(VcgGraphicsFuncType.kDisabled, isWritten: false);
    }

    /// <summary>Over the objects.</summary>
    public void DrawFront() => m_layer[(int)GmStageLayerType.kTop].Draw();

    public void DrawParticleOnMenu(bool onWhite) => m_particle_tex.DrawOnMenu(onWhite);

    private void DrawSimple()
    {
        // Of the solid art only its grid is wanted here.
        if (Stage3D.IsNeedDrawOpaque()) DrawOpaque3D(onlyGrid: true);
        SetDepth(VcgGraphicsFuncType.kDisabled, isWritten: false);
        DrawGrids();
        DrawGameInfo();
        DrawTransparent3D();
        m_particle_tex.Draw();
    }

    private void DrawWithSolids()
    {
        SetDepth(VcgGraphicsFuncType.kDisabled, isWritten: false);
        // A layer that fills the field would hide the gradient completely.
        if (!IsFilled()) DrawGradient();
        DrawLayers();
        DrawOpaque3D(onlyGrid: false);
        // The solid art may leave its own depth state behind, and the grids are meant to lie over
        // it untested.
        SetDepth(VcgGraphicsFuncType.kDisabled, isWritten: false);
        DrawGrids();
        DrawTransparent3D();
        if (Map.IsNeedDraw())
        {
            // The depth of the solid art would otherwise hide parts of the map. Colours stay, so
            // the map is laid over what has been drawn.
            VcgDraw.ClearBuffer(isColor: false, isDepth: true);
            DrawMapOpaque();
            // Only an opaque map has written depth to compare with. Without one, a test would have
            // nothing to go by.
            SetDepth(Map.IsDrawOpaque ? VcgGraphicsFuncType.kLEqual : VcgGraphicsFuncType.kDisabled, isWritten: false);
            DrawGameInfo();
            if (Map.IsDrawOpaque) Map.DrawTransparent();
        }
        else
        {
            DrawGameInfo();
        }
        SetDepth(VcgGraphicsFuncType.kDisabled, isWritten: false);
        m_particle_tex.Draw();
    }

    private void DrawFlat()
    {
        bool hasMap = Map.IsNeedDraw();
        VcgGraphicsFuncType test = hasMap ? VcgGraphicsFuncType.kLEqual : VcgGraphicsFuncType.kDisabled;
        // The map goes first and leaves its depth, so that layers, gradient and grids skip the
        // places it covers.
        if (hasMap) DrawMapOpaque();
        DrawLayersAndGradient(test);
        SetDepth(test, isWritten: false);
        DrawGrids();
        DrawGameInfo();
        DrawTransparent3D();
        // The transparent part of the map is laid over everything before it, so the test has to be
        // off.
        SetDepth(VcgGraphicsFuncType.kDisabled, isWritten: false);
        if (hasMap) Map.DrawTransparent();
        m_particle_tex.Draw();
    }

    private void DrawLayersAndGradient(VcgGraphicsFuncType test)
    {
        GmStageLayer layer0 = m_layer[(int)GmStageLayerType.kNormal0];
        GmStageLayer layer1 = m_layer[(int)GmStageLayerType.kNormal1];
        if (layer0.IsTransparent() || layer1.IsTransparent())
        {
            // Something transparent shows what lies behind it, so the gradient must already be
            // there when the layers are drawn.
            SetDepth(test, isWritten: false);
            DrawGradient();
            DrawLayers();
        }
        else if (IsFilled())
        {
            // The gradient is left out, as one filling layer covers it.
            SetDepth(test, isWritten: false);
            DrawLayers();
        }
        else
        {
            SetDepth(test, isWritten: true);
            DrawLayers();
            // An enabled layer has written depth, so the gradient has to be tested even without a
            // map. With both layers off there is nothing new to test against, and the given test
            // stays.
            SetDepth(layer0.Enable || layer1.Enable ? VcgGraphicsFuncType.kLEqual : test, isWritten: false);
            DrawGradient();
        }
    }

    private bool IsFilled() =>
        m_layer[(int)GmStageLayerType.kNormal0].IsFilling() || m_layer[(int)GmStageLayerType.kNormal1].IsFilling();

    private void DrawLayers()
    {
        m_layer[(int)GmStageLayerType.kNormal0].Draw();
        m_layer[(int)GmStageLayerType.kNormal1].Draw();
    }

    private void DrawGradient()
    {
        VcgDraw.Program = VcgShaderProgram.kPrimitive;
        // Without blending the gradient replaces what was there, so it may only be drawn first or
        // where the depth test holds it back.
        VcgDraw.Blend = VcgBlendMode.kNone;
        VcgDraw.Texture = 0;
        VcgDraw.ForceAppend = false;
        VcgVertexUtil.CalcRectVertices(StgEnvironment.WorldCenter, s_background_size, VclVec2fWork.Array4);
        VcgDrawUtil.DrawRectVertex2dColor2(
            VclVec2fWork.Array4, GmStageDefinition.kDepth_Background, GetPulsingTopColor(), BgColorBottom);
    }

    private void DrawMapOpaque()
    {
        if (!Map.IsDrawOpaque) return;
        // Nothing before the map needs to be compared: its depth is the first in a flat scene and
        // follows a clearing in one with solids.
        SetDepth(VcgGraphicsFuncType.kDisabled, isWritten: true);
        Map.DrawOpaque();
    }

    private void DrawOpaque3D(bool onlyGrid)
    {
        // Stage3D may set a projection of its own; the flat drawing after it needs the former one
        // back.
        VcgDraw.PushProjectionMatrix();
        Stage3D.DrawOpaque(onlyGrid);
        VcgDraw.PopProjectionMatrix();
    }

    private void DrawTransparent3D()
    {
        if (!Stage3D.IsNeedDrawTransparent()) return;
        VcgDraw.PushProjectionMatrix();
        Stage3D.DrawTransparent();
        VcgDraw.PopProjectionMatrix();
    }

    /// <summary>
    /// There may be no world, in which case nothing is drawn.
    /// </summary>
    private static void DrawGameInfo() => GmWorld.Instance?.DrawGameInfoOnBG();

    /// <summary>
    /// Sets test and writing together, so that no caller inherits one of them from an earlier step.
    /// </summary>
    private static void SetDepth(VcgGraphicsFuncType test, bool isWritten)
    {
        VcgDraw.SetDepthFunc(test);
        VcgDraw.SetDepthWrite(isWritten);
    }
}
