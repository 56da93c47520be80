/*
 * Writes each disc of light into the frame's primitive stream as a solid fan with a fading ring
 * around it. Begin sets the state, additive and without depth, and Draw relies on it, so call
 * Begin once before a run of discs and again after anything else has changed that state. One index
 * list, built once, serves every disc.
 */
using Quorvane.Framework;

namespace Quorvane.Game;

/// <summary>A flat disc of light anywhere in the scene, with a rim that fades.</summary>
internal static class GmStageGlow
{
    private const int kCorners = 18;
    /// <summary>
    /// The middle, then the inner circle at 1 to 18, then the outer one at 19 to 36. The index list
    /// relies on this order.
    /// </summary>
    private const int kVertices = 1 + 2 * kCorners;

    private static readonly int[] s_indices = MakeIndices();

    public static void Begin()
    {
        VcgDraw.SetDepthFunc(VcgGraphicsFuncType.kDisabled);
        VcgDraw.SetDepthWrite(false);
        VcgDraw.Program = VcgShaderProgram.kPrimitive;
        VcgDraw.Blend = VcgBlendMode.kAdd;
        VcgDraw.Texture = 0;
        VcgDraw.ForceAppend = false;
    }

    /// <summary>It lies between two directions of length 1. The rim is all that is outside the inner radius.</summary>
    public static void Draw(Vector3 middle, Vector3 right, Vector3 up, float inner, float outer, Color4f color, float core)
    {
        VcgVertexBuffer.ReservePrim(kVertices);
        int at = VcgVertexBuffer.UseVertices2dPrim;
        Span<Vector3> pos = VcgVertexBuffer.Pos2dPrim.AsSpan(at, kVertices);
        Span<uint> colors = VcgVertexBuffer.Color2dPrim.AsSpan(at, kVertices);
        uint full = color, clear = color with { a = 0f };
        pos[0] = middle;
        // A core of 1 gives an even disc, 0 a ring with a clear middle.
        colors[0] = color with { a = color.a * core };
        for (int i = 0; i < kCorners; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / kCorners);
            Vector3 way = cos * right + sin * up;
            pos[1 + i] = middle + inner * way;
            pos[1 + kCorners + i] = middle + outer * way;
            colors[1 + i] = full;
            colors[1 + kCorners + i] = clear;
        }
        VcgDraw.Draw2dPolygon(kVertices, s_indices, s_indices.Length);
    }

    private static int[] MakeIndices()
    {
        var indices = new List<int>();
        for (int i = 0; i < kCorners; i++)
        {
            // The modulo closes the circle: for i = 17, a is 18 and b is 1 again. Adding kCorners
            // gives the outer corner in the same direction.
            int a = 1 + i, b = 1 + (i + 1) % kCorners;
            indices.AddRange([0, a, b, a, a + kCorners, b + kCorners, b + kCorners, b, a]);
        }
        return [.. indices];
    }
}
