using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// A chip that warns: a faint glow between two bright edges, and arrows that light up one after another, down the screen and
/// faster than the ground. It takes the colours of the layer behind the chips.
/// </summary>
internal static class GmStageMapLight
{
    private const int kArrows = 2; // in a chip
    private const float kStep = GmStageMapData.kChipSize / kArrows;
    private const float kHalfWidth = 24f;
    private const float kPoint = 14f; // how far an arrow's middle hangs down
    private const float kThickness = 9f;
    private const float kGlow = 0.22f;
    private const float kRest = 0.2f; // of an arrow that the light has passed
    private const float kEdge = 4f;

    private const float kWave = 320f; // from one light to the next
    private const float kSpeed = 3f; // in that of the ground

    /// <summary>The place is the middle of the chip's lower edge.</summary>
    public static void Draw(Vector2 place, float scroll, in GmStageMapTextureInfo info)
    {
        const float size = GmStageMapData.kChipSize;
        Color4f color = info.m_color1.GetLerp(info.m_color2, VclMath.Clamp(place.Y / StgEnvironment.WorldSizeH, 0f, 1f));
        var left = new Vector2(place.X - size / 2f, place.Y - size);
        Vector2 right = left with { X = left.X + size };
        DrawPart(left, right, size, Fade(color, kGlow));
        DrawPart(left, left with { X = left.X + kEdge }, size, color);
        DrawPart(right with { X = right.X - kEdge }, right, size, color);
        for (int i = 0; i < kArrows; i++) DrawArrow(new Vector2(place.X, left.Y + i * kStep), scroll, color);
    }

    private static void DrawArrow(Vector2 middle, float scroll, Color4f color)
    {
        float waves = (scroll * kSpeed - middle.Y) / kWave;
        float passed = waves - MathF.Floor(waves); // 0 where the light is now
        uint light = Fade(color, MathF.Max(kRest, 1f - passed));
        Vector2 point = middle with { Y = middle.Y + kPoint };
        DrawPart(middle with { X = middle.X - kHalfWidth }, point, kThickness, light);
        DrawPart(point, middle with { X = middle.X + kHalfWidth }, kThickness, light);
    }

    /// <summary>Hangs from a line.</summary>
    private static void DrawPart(Vector2 left, Vector2 right, float height, uint color)
    {
        Vector2[] corners = VclVec2fWork.Array4;
        (corners[0], corners[1]) = (left, right);
        (corners[2], corners[3]) = (right with { Y = right.Y + height }, left with { Y = left.Y + height });
        VcgDrawUtil.DrawRectVertex2d(corners, GmStageDefinition.kDepth_MapForeground, color);
        VcgDraw.ForceAppend = true;
    }

    private static Color4f Fade(Color4f color, float rate) => color with { a = color.a * rate };
}
