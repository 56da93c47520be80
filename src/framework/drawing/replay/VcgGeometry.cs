/*
 * Turns the vertex streams of a recorded frame into two arrays, one of triangle corners and one of
 * line quads, and sends each to its own ring of buffers. Upload goes through the commands in
 * order, writes the vertices of each draw behind those before and changes the command to point
 * there. Draw then needs only the command's type and its new range. So Upload has to run once for
 * a recording, before its first Draw.
 */
namespace Quorvane.Framework;

/// <summary>
/// Unrolls a recorded frame into plain triangles, all at once before the first draw, and lets each draw
/// command point at its own.
/// </summary>
internal sealed class VcgGeometry : IDisposable
{
    /// <summary>
    /// Two triangles of three corners, without indices.
    /// </summary>
    private const int kVerticesPerRect = 6;

    private readonly VcgVertexRing<VcgStreamVertex> m_trianglesRing = new(VcgStreamVertex.Layout);
    private readonly VcgVertexRing<VcgLineVertex> m_linesRing = new(VcgLineVertex.Layout);
    private VcgStreamVertex[] m_triangles;
    private VcgLineVertex[] m_lines;

    /// <summary>With room for that many corners of triangles, rects and ends of lines; more make it grow.</summary>
    public VcgGeometry(int corners, int rects, int lineEnds)
    {
        // Indexed triangles and rects go into the same array, so their needs add up.
        m_triangles = new VcgStreamVertex[corners + rects * kVerticesPerRect];
        m_lines = new VcgLineVertex[lineEnds / 2 * VcgLineVertex.kPerLine];
    }

    public void Upload(VcgDrawList list)
    {
        // Room is made before the loop because the writers don't grow the arrays. 300 indices and
        // 10 rects need 360 vertices.
        Reserve(ref m_triangles, list.Indices.Count + list.RectTex1.Count * kVerticesPerRect);
        Reserve(ref m_lines, list.Line.Count / 2 * VcgLineVertex.kPerLine);
        int triangles = 0, lines = 0;
        for (int i = 0; i < list.Commands.Count; i++)
        {
            // By reference, because Point changes the command in the list itself. A second Upload
            // of the same list would take the new ranges for places in the streams.
            ref VcgDrawCommand command = ref list.Commands.Array[i];
            switch (command.Type)
            {
                case VcgDrawCommandType.kLine:
                    // WriteLines is an argument, so it has read the old First and Count before
                    // Point overwrites them.
                    lines = Point(ref command, lines, WriteLines(list.Line, command, lines));
                    break;
                case VcgDrawCommandType.kPrim:
                    triangles = Point(ref command, triangles, WriteIndexed(list.Prim, list.Indices.Array, command, triangles));
                    break;
                case VcgDrawCommandType.kTex1:
                    triangles = Point(ref command, triangles, WriteIndexed(list.Tex1, list.Indices.Array, command, triangles));
                    break;
                case VcgDrawCommandType.kRectTex1:
                    triangles = Point(ref command, triangles, WriteRects(list.RectTex1, command, triangles));
                    break;
            }
        }
        // All vertices go in with a single Add after StartFrame, so they begin at 0 and a place in
        // the array is also the place in the buffer.
        m_trianglesRing.StartFrame();
        m_trianglesRing.Add(m_triangles.AsSpan(0, triangles));
        m_linesRing.StartFrame();
        m_linesRing.Add(m_lines.AsSpan(0, lines));
    }

    public void Draw(in VcgDrawCommand command)
    {
        if (command.Type == VcgDrawCommandType.kLine) m_linesRing.Draw(command.First, command.Count);
        else m_trianglesRing.Draw(command.First, command.Count);
    }

    public void Dispose()
    {
        m_trianglesRing.Dispose();
        m_linesRing.Dispose();
    }

    /// <summary>
    /// Replaces the range in the stream by the one in the triangles or lines: first 12 and end 18
    /// give First 12, Count 6. The end returned is where the next draw starts.
    /// </summary>
    private static int Point(ref VcgDrawCommand command, int first, int end)
    {
        command.First = first;
        command.Count = end - first;
        return end;
    }

    private int WriteLines(VcgVertexStream stream, in VcgDrawCommand command, int to)
    {
        // Two ends make a line, so an odd last one is left out: a Count of 5 draws two lines.
        int end = command.First + command.Count / 2 * 2;
        for (int i = command.First; i < end; i += 2, to += VcgLineVertex.kPerLine)
            VcgLineVertex.Write(
                m_lines.AsSpan(to, VcgLineVertex.kPerLine),
                stream.Pos[i], stream.Pos[i + 1], stream.Color[i], stream.Color[i + 1]);
        return to;
    }

    private int WriteIndexed(VcgVertexStream stream, int[] indices, in VcgDrawCommand command, int to)
    {
        // An untextured stream has an empty UV array, which must not be indexed; its vertices get
        // (0, 0).
        bool isTextured = stream.UV.Length > 0;
        int end = command.First + command.Count;
        for (int i = command.First; i < end; i++, to++)
        {
            int from = indices[i];
            ref VcgStreamVertex vertex = ref m_triangles[to];
            vertex.Pos = stream.Pos[from];
            vertex.Color = stream.Color[from];
            vertex.UV = isTextured ? stream.UV[from] : default;
        }
        return to;
    }

    private int WriteRects(VcgVertexStream stream, in VcgDrawCommand command, int to)
    {
        VcgStreamVertex[] triangles = m_triangles;
        Vector3[] pos = stream.Pos;
        Vector2[] uv = stream.UV;
        int end = command.First + command.Count;
        for (int i = command.First; i < end; i++, to += kVerticesPerRect)
        {
            // Colours count by rect but corners by four: rect 2 has colour 2 and corners 8 to 11.
            // The triangles are corners 0, 1, 2 and 2, 3, 0, so they share the diagonal and turn
            // the same way.
            int corner = i * 4;
            uint color = stream.Color[i];
            triangles[to] = new VcgStreamVertex { Pos = pos[corner], UV = uv[corner], Color = color };
            triangles[to + 1] = new VcgStreamVertex { Pos = pos[corner + 1], UV = uv[corner + 1], Color = color };
            triangles[to + 2] = new VcgStreamVertex { Pos = pos[corner + 2], UV = uv[corner + 2], Color = color };
            triangles[to + 3] = triangles[to + 2];
            triangles[to + 4] = new VcgStreamVertex { Pos = pos[corner + 3], UV = uv[corner + 3], Color = color };
            triangles[to + 5] = triangles[to];
        }
        return to;
    }

    /// <summary>
    /// The old contents are dropped, not copied, since Upload writes everything anew. Rounding up
    /// to a power of two, such as 360 to 512, keeps slowly growing frames from allocating each
    /// time.
    /// </summary>
    private static void Reserve<T>(ref T[] array, int needed)
    {
        if (needed > array.Length) array = new T[BitOperations.RoundUpToPowerOf2((uint)needed)];
    }
}
