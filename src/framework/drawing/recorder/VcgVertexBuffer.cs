namespace Quorvane.Framework;

/// <summary>
/// The vertex streams of the frame being recorded. Who writes them himself reserves first, then reads the
/// arrays, fills them from the counter on and records the draw, which moves the counter.
/// Texture coordinates in here count from the picture's BOTTOM.
/// </summary>
public static class VcgVertexBuffer
{
    private static VcgVertexStream Line => VcgDraw.Recording.Line;
    private static VcgVertexStream Prim => VcgDraw.Recording.Prim;
    private static VcgVertexStream Tex1 => VcgDraw.Recording.Tex1;
    private static VcgVertexStream RectTex1 => VcgDraw.Recording.RectTex1;

    public static Vector3[] Pos2dLine => Line.Pos;
    public static uint[] Color2dLine => Line.Color;
    public static int UseVertices2dLine => Line.Count;

    public static Vector3[] Pos2dPrim => Prim.Pos;
    public static uint[] Color2dPrim => Prim.Color;
    public static int UseVertices2dPrim => Prim.Count;

    public static Vector3[] Pos2dTex1 => Tex1.Pos;
    public static uint[] Color2dTex1 => Tex1.Color;
    public static Vector2[] UV2dTex1 => Tex1.UV;
    public static int UseVertices2dTex1 => Tex1.Count;

    /// <summary>Four corners a rect: upper left, upper right, lower right, lower left.</summary>
    public static Vector3[] Pos2dRectTex1 => RectTex1.Pos;

    /// <summary>One colour a rect.</summary>
    public static uint[] Color2dRectTex1 => RectTex1.Color;

    /// <summary>Four texture coordinates a rect.</summary>
    public static Vector2[] UV2dRectTex1 => RectTex1.UV;

    /// <summary>Counts rects, not vertices.</summary>
    public static int UseVertices2dRectTex1 => RectTex1.Count;

    public static void ReserveLine(int vertices) => Line.Reserve(vertices);

    public static void ReservePrim(int vertices) => Prim.Reserve(vertices);

    public static void ReserveTex1(int vertices) => Tex1.Reserve(vertices);

    public static void ReserveRectTex1(int rects) => RectTex1.Reserve(rects);
}
