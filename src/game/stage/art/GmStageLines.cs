/*
 * Reserves room in the shared line stream, fills it pair by pair and submits it as one draw. The
 * order is Begin, then Add for each line, then End; without End nothing is drawn.
 */
using Quorvane.Framework;

namespace Quorvane.Game;

/// <summary>Writes lines with a depth straight into the frame's stream, as one draw.</summary>
internal ref struct GmStageLines
{
    private readonly Vector3[] m_pos;
    private readonly uint[] m_color;
    private readonly int m_first;
    private int m_next;

    private GmStageLines(int vertices)
    {
        VcgVertexBuffer.ReserveLine(vertices);
        m_pos = VcgVertexBuffer.Pos2dLine;
        m_color = VcgVertexBuffer.Color2dLine;
        m_first = m_next = VcgVertexBuffer.UseVertices2dLine;
    }

    /// <summary>Makes room for this many vertices, two a line.</summary>
    public static GmStageLines Begin(int vertices, VcgBlendMode blend)
    {
        VcgDraw.Program = VcgShaderProgram.kPrimitive;
        VcgDraw.Blend = blend;
        VcgDraw.Texture = 0;
        VcgDraw.ForceAppend = false;
        return new GmStageLines(vertices);
    }

    public void Add(Vector3 from, Vector3 to, uint fromColor, uint toColor)
    {
        (m_pos[m_next], m_color[m_next]) = (from, fromColor);
        (m_pos[m_next + 1], m_color[m_next + 1]) = (to, toColor);
        // Helpers must take the struct by ref: with a copy, their lines would not advance this
        // count and End would leave them out.
        m_next += 2;
    }

    /// <summary>
    /// Counts vertices, not lines, and only those added, so Begin may reserve more than is used.
    /// </summary>
    public readonly void End() => VcgDraw.Draw2dLine(m_next - m_first);
}
