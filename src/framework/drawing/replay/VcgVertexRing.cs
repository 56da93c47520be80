using Quorvane.Host;

namespace Quorvane.Framework;

/// <summary>
/// Vertices that are new in every frame. Three buffers take turns, so that nothing waits for the graphics
/// card to finish the frames before.
/// </summary>
internal sealed class VcgVertexRing<T>(HostVertexAttribute[] layout) : IDisposable where T : unmanaged
{
    private readonly HostVertexBuffer<T>[] m_buffers = [new(layout), new(layout), new(layout)];
    private int m_current;
    private int m_count;

    public void StartFrame()
    {
        m_current = (m_current + 1) % m_buffers.Length;
        m_count = 0;
    }

    /// <summary>Adds vertices behind those of this frame and returns the first one's place.</summary>
    public int Add(ReadOnlySpan<T> vertices)
    {
        int first = m_count;
        m_buffers[m_current].Write(vertices, first);
        m_count += vertices.Length;
        return first;
    }

    public void Draw(int first, int count) => m_buffers[m_current].Draw(first, count);

    public void Dispose()
    {
        foreach (HostVertexBuffer<T> buffer in m_buffers) buffer.Dispose();
    }
}
