using Quorvane.Framework;

namespace Quorvane.Tests.Framework;

/// <summary>Reads back what drawing functions recorded, without a graphics card.</summary>
internal static class Recorded
{
    public static void Clear() => VcgDraw.Flip();

    /// <summary>The middles of the textured rects, in the order of drawing.</summary>
    public static Vector2[] RectCenters() => Rects((pos, _, _) => (Flat(pos[0]) + Flat(pos[2])) / 2f);

    public static float[] RectWidths() => Rects((pos, _, _) => Vector2.Distance(Flat(pos[0]), Flat(pos[1])));

    public static uint[] RectColors() => Rects((_, _, color) => color);

    /// <summary>From the upper left to the lower right texture coordinate, counted from the top.</summary>
    public static Vector4[] RectUvs() => Rects((_, uv, _) => new Vector4(uv[0].X, 1f - uv[0].Y, uv[2].X, 1f - uv[2].Y));

    /// <summary>Radius of the first filled circle; 0 when there is none.</summary>
    public static float FirstCircleRadius() => VcgVertexBuffer.UseVertices2dPrim == 0
        ? 0f
        : Vector3.Distance(VcgVertexBuffer.Pos2dPrim[0], VcgVertexBuffer.Pos2dPrim[1]);

    private static T[] Rects<T>(Func<Vector3[], Vector2[], uint, T> read) =>
        [.. Enumerable.Range(0, VcgVertexBuffer.UseVertices2dRectTex1).Select(i => read(
            VcgVertexBuffer.Pos2dRectTex1[(i * 4)..(i * 4 + 4)],
            VcgVertexBuffer.UV2dRectTex1[(i * 4)..(i * 4 + 4)],
            VcgVertexBuffer.Color2dRectTex1[i]))];

    private static Vector2 Flat(Vector3 v) => new(v.X, v.Y);
}
