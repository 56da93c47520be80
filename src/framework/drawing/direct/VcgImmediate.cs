/*
 * Collects vertices between Begin and End and draws them at once, during the replay. Color and
 * TexCoord change a pending vertex, Vertex gives it a position and appends it, and End builds
 * lines or triangles from the list according to the mode. Triangles are drawn with the pass that
 * is current, lines with a program of their own. The pending vertex and the lists are static and
 * shared, so one batch has to end before another begins.
 */
namespace Quorvane.Framework;

/// <summary>
/// Draws single vertices inside callbacks (main thread), through the same matrices as the streams. A vertex
/// takes the last colour and texture coordinates given, which count from the picture's BOTTOM.
/// </summary>
public static class VcgImmediate
{
    private static readonly VcgVertexRing<VcgDirectVertex> s_trianglesRing = new(VcgDirectVertex.Layout);
    /// <summary>
    /// Lines have a vertex layout of their own and so need a second ring.
    /// </summary>
    private static readonly VcgVertexRing<VcgLineVertex> s_linesRing = new(VcgLineVertex.Layout);
    private static readonly VclBuffer<VcgDirectVertex> s_vertices = new(4096);
    private static readonly VclBuffer<VcgDirectVertex> s_triangles = new(1024);
    private static readonly VclBuffer<VcgLineVertex> s_lines = new(1024);

    private static VcgImmediateMode s_mode;
    private static VcgDirectVertex s_next;

    public static void Begin(VcgImmediateMode mode)
    {
        s_mode = mode;
        s_vertices.Clear();
        // Colour and coordinates given before Begin are lost here. Tex1 holds the fade colour
        // until TexCoord replaces it by halves: set 1 changes X and Y and leaves Z and W.
        s_next = new VcgDirectVertex { Color = uint.MaxValue, Tex1 = VcgShader.FadeColor };
    }

    public static void Color(uint color) => s_next.Color = color;

    /// <summary>Set 0 is the picture's place; 1 and 2, 3 and 4 are the two further attributes of the programs.</summary>
    public static void TexCoord(int set, float x, float y)
    {
        switch (set)
        {
            case 0: s_next.UV = new Vector2(x, y); break;
            case 1: (s_next.Tex1.X, s_next.Tex1.Y) = (x, y); break;
            case 2: (s_next.Tex1.Z, s_next.Tex1.W) = (x, y); break;
            case 3: (s_next.Tex2.X, s_next.Tex2.Y) = (x, y); break;
            case 4: (s_next.Tex2.Z, s_next.Tex2.W) = (x, y); break;
            default: throw new ArgumentOutOfRangeException(nameof(set));
        }
    }

    public static void Vertex(float x, float y, float z)
    {
        s_next.Pos = new Vector3(x, y, z);
        s_vertices.Add(s_next);
    }

    public static void End()
    {
        switch (s_mode)
        {
            case VcgImmediateMode.kLines: DrawLines(step: 2); break;
            case VcgImmediateMode.kLineStrip: DrawLines(step: 1); break;
            // Rounds down to whole triangles: of 8 vertices 6 are drawn.
            case VcgImmediateMode.kTriangles: Draw(s_vertices, s_vertices.Count / 3 * 3); break;
            case VcgImmediateMode.kTriangleStrip: DrawStrip(); break;
        }
    }

    /// <summary>Draws prepared triangles with the current pass.</summary>
    internal static void DrawTriangles(VclBuffer<VcgDirectVertex> vertices) => Draw(vertices, vertices.Count);

    internal static void StartFrame()
    {
        s_trianglesRing.StartFrame();
        s_linesRing.StartFrame();
    }

    internal static void TearDownSystem()
    {
        s_trianglesRing.Dispose();
        s_linesRing.Dispose();
    }

    private static void DrawLines(int step)
    {
        s_lines.Clear();
        Span<VcgLineVertex> line = stackalloc VcgLineVertex[VcgLineVertex.kPerLine];
        for (int i = 0; i + 1 < s_vertices.Count; i += step)
        {
            ref readonly VcgDirectVertex a = ref s_vertices.Array[i];
            ref readonly VcgDirectVertex b = ref s_vertices.Array[i + 1];
            // One vertex of colour 0 in the middle of a strip drops the segments on both sides of
            // it, which leaves a gap. Separate lines are not tested.
            if (step == 1 && (a.Color == 0 || b.Color == 0)) continue;
            VcgLineVertex.Write(line, a.Pos, b.Pos, a.Color, b.Color);
            foreach (VcgLineVertex vertex in line) s_lines.Add(vertex);
        }
        // Returns before the program changes, so a batch without lines leaves the current pass
        // alone.
        if (s_lines.Count == 0) return;
        int first = s_linesRing.Add(s_lines.Array.AsSpan(0, s_lines.Count));
        VcgShader.UseLines();
        s_linesRing.Draw(first, s_lines.Count);
        // The line program has replaced the pass of the callback; pass 0 is set again for the
        // draws that follow.
        VcgShader.SetPass(0);
    }

    private static void DrawStrip()
    {
        s_triangles.Clear();
        // Each vertex from the third on closes a triangle with the two before it: 5 vertices give
        // 0-1-2, 1-2-3 and 2-3-4, written out as 9.
        for (int i = 0; i + 2 < s_vertices.Count; i++)
            for (int corner = 0; corner < 3; corner++)
                s_triangles.Add(s_vertices[i + corner]);
        Draw(s_triangles, s_triangles.Count);
    }

    private static void Draw(VclBuffer<VcgDirectVertex> vertices, int count)
    {
        if (count == 0) return;
        VcgShader.SetMatrices(VcgReplay.Mvp, Matrix4x4.Identity); // a mesh drawn in the same pass left its own
        int first = s_trianglesRing.Add(vertices.Array.AsSpan(0, count));
        s_trianglesRing.Draw(first, count);
    }
}
