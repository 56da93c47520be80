namespace Quorvane.Framework;

/// <summary>
/// Vertices of one kind, recorded in one frame. An entry is a vertex with its colour, or a rect of four
/// corners that share one colour.
/// </summary>
internal sealed class VcgVertexStream
{
    private readonly int m_corners;
    private readonly bool m_isTextured;

    public Vector3[] Pos;
    public uint[] Color;
    public Vector2[] UV;
    public int Count;

    public VcgVertexStream(int capacity, int corners, bool isTextured)
    {
        m_corners = corners;
        m_isTextured = isTextured;
        Pos = new Vector3[capacity * corners];
        Color = new uint[capacity];
        UV = isTextured ? new Vector2[capacity * corners] : [];
    }

    /// <summary>Makes room for more entries. Growing replaces the arrays.</summary>
    public void Reserve(int more)
    {
        if (Count + more > Color.Length) Grow(Count + more);
    }

    private void Grow(int needed)
    {
        int capacity = (int)BitOperations.RoundUpToPowerOf2((uint)needed);
        Array.Resize(ref Pos, capacity * m_corners);
        Array.Resize(ref Color, capacity);
        if (m_isTextured) Array.Resize(ref UV, capacity * m_corners);
    }
}
