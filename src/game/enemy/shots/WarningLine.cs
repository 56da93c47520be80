using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// Before a laser or a beam hurts, a thin line blinks where it will burn. Its white lies in a dark edge, so that it is seen
/// on every ground, and it never goes out.
/// </summary>
internal static class WarningLine
{
    private const int kBlinkFrames = 5;
    private const float kLineHalf = 0.9f;
    private const float kEdgeHalf = 2.2f;
    private const uint kEdgeColor = 0xB0100410;

    public static void Preset()
    {
        VcgDraw.Program = VcgShaderProgram.kPrimitive;
        VcgDraw.Texture = 0;
        VcgDraw.Blend = VcgBlendMode.kNormal;
        VcgDraw.ForceAppend = false;
    }

    public static void Draw(Vector2 from, int rotation, float length, float time, GmEmyBltColorType colorType)
    {
        bool isWhite = (int)time / kBlinkFrames % 2 == 0;
        Color4f color = isWhite ? Color4f.White : Color4f.Lerp(GmEmyBlt.kFiringVfxColor[(int)colorType], Color4f.White, 0.6f);
        DrawStrip(from, rotation, length, kEdgeHalf, kEdgeColor);
        DrawStrip(from, rotation, length, kLineHalf, new Color4f(color, 1f).ToU32());
    }

    private static void DrawStrip(Vector2 from, int rotation, float length, float half, uint color)
    {
        Vector2 side = VclMath.CosSin(rotation) * half;
        Vector2 tip = from + StgObject.RotationToVec(rotation, length);
        Vector2[] corners = VclVec2fWork.Array4;
        corners[0] = tip - side;
        corners[1] = tip + side;
        corners[2] = from + side;
        corners[3] = from - side;
        VcgDrawUtil.DrawRectVertex2d(corners, color);
        VcgDraw.ForceAppend = true;
    }
}
