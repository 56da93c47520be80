using Raylib_cs;

namespace Quorvane.Host;

/// <summary>Vertices of one layout on the graphics card, drawn as plain triangles. It grows as needed.</summary>
public sealed class HostVertexBuffer<T>(HostVertexAttribute[] layout) : IDisposable where T : unmanaged
{
    private uint m_array;
    private uint m_buffer;
    private int m_capacity;

    /// <summary>Writes from a vertex on. Growing loses what was written before, so write again or draw first.</summary>
    public unsafe void Write(ReadOnlySpan<T> vertices, int first = 0)
    {
        if (vertices.IsEmpty) return;
        if (first + vertices.Length > m_capacity) Allocate(first + vertices.Length);
        fixed (T* data = vertices)
            Rlgl.UpdateVertexBuffer(m_buffer, data, vertices.Length * sizeof(T), first * sizeof(T));
    }

    public void Draw(int first, int count)
    {
        Rlgl.EnableVertexArray(m_array);
        Rlgl.DrawVertexArray(first, count);
    }

    public void Dispose()
    {
        if (m_buffer == 0) return;
        Rlgl.UnloadVertexArray(m_array);
        Rlgl.UnloadVertexBuffer(m_buffer);
        m_array = m_buffer = 0;
        m_capacity = 0;
    }

    private unsafe void Allocate(int needed)
    {
        Dispose();
        m_capacity = (int)BitOperations.RoundUpToPowerOf2((uint)needed);
        m_array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(m_array);
        m_buffer = Rlgl.LoadVertexBuffer(null, m_capacity * sizeof(T), true);
        foreach (HostVertexAttribute a in layout)
        {
            Rlgl.SetVertexAttribute(
                (uint)a.Location, a.Count, a.IsBytes ? Rlgl.UNSIGNED_BYTE : Rlgl.FLOAT, a.IsBytes, sizeof(T), a.Offset);
            Rlgl.EnableVertexAttribute((uint)a.Location);
        }
        Rlgl.DisableVertexArray();
    }
}
