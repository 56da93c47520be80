/*
 * Scrolls and draws three sets of thin lines in the background. GmStage.Update calls UpdateGrids,
 * which advances three offsets, and DrawGrids turns these into lines for the kinds that are
 * switched on. BeginGrid sets the draw state for one grid, whose lines then all end in DrawLine.
 * The two side grids share their offsets and m_side_line_interval, which BeginSideGrid sets while
 * drawing and the next UpdateGrids reads to wrap the columns.
 */
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

// Grids of thin lines: a flat one, and curved ones along the sides.
public sealed partial class GmStage
{
    private const float kOutside = 1f; // lines end just outside the play-field
    private const int kSideRows = 12;
    private const float kSideRowHeight = 50f;
    private const int kBothSideLines = 4;
    private const int kLeftSideLines = 10;

    private float m_offset_y;
    private float m_offset_side_x;
    private float m_offset_side_y;
    private float m_side_line_interval = 25f; // follows the width of the side grid drawn last

    private void UpdateGrids(float elapsed)
    {
        // The floor holds per call and isn't scaled by elapsed: at speed 0 the flat grid still
        // moves by 0.5, the side columns by 0.125 and the side rows by 0.25.
        float way = MathF.Max(ScrollSpeed * elapsed, kGridSpeedMin);
        m_offset_y += way;
        // One spacing less puts each line where its neighbour stood, so the wrap doesn't show, and
        // the remainder is kept: 55.3 becomes 0.3.
        if (m_offset_y > kGridSize) m_offset_y -= kGridSize;
        m_offset_side_x += way * 0.25f;
        if (m_offset_side_x > m_side_line_interval) m_offset_side_x = 0f;
        m_offset_side_y += way * 0.5f;
        if (m_offset_side_y > kSideRowHeight) m_offset_side_y = 0f;
    }

    private void DrawGrids()
    {
        if (IsDrawn(GmStageDrawTypeFlag.kGrid2D) && BeginGrid(GmStageDrawType.kGrid2D, out Color4f color)) DrawFlatGrid(color);
        if (IsDrawn(GmStageDrawTypeFlag.kGridBothSide2D) && BeginGrid(GmStageDrawType.kGridBothSide2D, out color))
            DrawBothSideGrid(color);
        if (IsDrawn(GmStageDrawTypeFlag.kGridLeftSide2D) && BeginGrid(GmStageDrawType.kGridLeftSide2D, out color))
            DrawLeftSideGrid(color);
    }

    private bool BeginGrid(GmStageDrawType type, out Color4f color)
    {
        color = CalcGridColor(GetGridColor(type));
        // An invisible grid is left out before any draw state is touched.
        if (color.a <= 0f) return false;
        bool isLight = GmMain.Instance != null && !GmMain.Instance.IsDrawOnlyShadow();
        VcgDraw.Program = VcgShaderProgram.kPrimitive;
        VcgDraw.Blend = isLight ? VcgBlendMode.kAdd : VcgBlendMode.kNormal;
        VcgDraw.Texture = 0;
        VcgDraw.ForceAppend = false;
        return true;
    }

    private void DrawFlatGrid(Color4f color)
    {
        (float width, float height) = (StgEnvironment.WorldSizeW, StgEnvironment.WorldSizeH);
        int rows = (int)(height / kGridSize + 1f);
        for (int i = 0; i < rows; i++)
        {
            float y = kGridSize * i + m_offset_y;
            // Lines fade in from the top by the square of their height: half way down they have a
            // quarter of the alpha.
            float fade = GridAlphaFlat ? 1f : y * y / (height * height);
            DrawHorizontalLine(y, -kOutside, width + kOutside, Fade(color, fade), Fade(color, fade));
        }
        int columns = (int)(width / kGridSize + 1f);
        // Centres the columns. A width of 320 gives 6 of them, spanning 275, so the first stands
        // at 22.5 and the last at 297.5.
        float left = (width - kGridSize * (columns - 1)) / 2f;
        for (int i = 0; i < columns; i++)
            DrawVerticalLine(left + kGridSize * i, -5f, height + 500f, Fade(color, GridAlphaFlat ? 1f : 0f), color);
    }

    /// <summary>Its width swings as the stage scrolls.</summary>
    private void DrawBothSideGrid(Color4f color)
    {
        float width = BeginSideGrid(100f, 50f, kBothSideLines);
        float left = DrawLeftLines(color, width, kBothSideLines);
        float right = StgEnvironment.WorldSizeW;
        for (int i = kBothSideLines - 1; i >= 0; i--)
        {
            float t = GetSideRate(i, width);
            float way = 1f - t * t;
            right = StgEnvironment.WorldSizeW - width * way;
            DrawSideLine(right, Fade(color, 1f - way));
        }
        for (int i = 0; i < kSideRows; i++)
        {
            float y = m_offset_side_y + kSideRowHeight * i;
            DrawHorizontalLine(y, -kOutside, left, color, Fade(color, 0f));
            DrawHorizontalLine(y, right, StgEnvironment.WorldSizeW, Fade(color, 0f), color);
        }
    }

    private void DrawLeftSideGrid(Color4f color)
    {
        float width = BeginSideGrid(200f, 150f, kLeftSideLines);
        float left = DrawLeftLines(color, width, kLeftSideLines);
        for (int i = 0; i < kSideRows; i++)
            DrawHorizontalLine(m_offset_side_y + kSideRowHeight * i, -kOutside, left, color, Fade(color, 0f));
    }

    /// <summary>
    /// Has to run before GetSideRate, which needs the interval set here. The quarter turn taken off
    /// starts the swing at its narrowest: both grids are 50 wide at scroll position 0, and the left
    /// one can grow to 350.
    /// </summary>
    private float BeginSideGrid(float width, float swing, int lines)
    {
        width += swing * VclMath.Sin((int)(m_scroll_pos * 5f - VclMath.kAngle90));
        m_side_line_interval = width / lines;
        return width;
    }

    /// <summary>The lines crowd together toward the middle. Returns where the last one stands.</summary>
    private float DrawLeftLines(Color4f color, float width, int lines)
    {
        float x = 0f;
        for (int i = 0; i < lines; i++)
        {
            // Equal steps of the rate become shrinking steps of x. For width 100, 4 lines and
            // offset 0 the rates 0, 0.25, 0.5 and 0.75 give x of 0, 43.75, 75 and 93.75, with
            // alpha falling from 1 to 0.0625.
            float rest = 1f - GetSideRate(i, width);
            float way = 1f - rest * rest;
            x = width * way;
            DrawSideLine(x, Fade(color, 1f - way));
        }
        return x;
    }

    /// <summary>
    /// How far across the side grid a line has moved, before the curve is applied. The width must
    /// not be 0; the two callers of BeginSideGrid keep it at 50 or more.
    /// </summary>
    private float GetSideRate(int line, float width) => (m_offset_side_x + m_side_line_interval * line) / width;

    private static void DrawSideLine(float x, uint color) =>
        DrawVerticalLine(x, -kOutside, StgEnvironment.WorldSizeH + kOutside, color, color);

    private static void DrawHorizontalLine(float y, float left, float right, uint leftColor, uint rightColor) =>
        DrawLine(new Vector2(left, y), new Vector2(right, y), leftColor, rightColor);

    private static void DrawVerticalLine(float x, float top, float bottom, uint topColor, uint bottomColor) =>
        DrawLine(new Vector2(x, top), new Vector2(x, bottom), topColor, bottomColor);

    private static void DrawLine(Vector2 from, Vector2 to, uint fromColor, uint toColor)
    {
        VcgDrawUtil.DrawLineVertex2d(from, to, GmStageDefinition.kDepth_Grid, fromColor, toColor);
        VcgDraw.ForceAppend = true; // a grid is one draw
    }

    private static Color4f Fade(Color4f color, float rate) => color with { a = color.a * rate };
}
