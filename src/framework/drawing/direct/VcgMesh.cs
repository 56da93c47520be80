using Quorvane.Host;

namespace Quorvane.Framework;

/// <summary>
/// A solid made of triangles. Set its arrays on either thread; the next draw takes them to the graphics card.
/// Texture coordinates count from the picture's BOTTOM.
/// </summary>
public sealed class VcgMesh : IDisposable
{
    // Callers negate z in their transforms; undone here, solids and streams meet in one space.
    private static readonly Matrix4x4 s_mirror = Matrix4x4.CreateScale(1f, 1f, -1f);

    private static readonly VclBuffer<VcgMeshVertex> s_upload = new(16384); // on its way to the card

    private readonly HostVertexBuffer<VcgMeshVertex> m_buffer = new(VcgMeshVertex.Layout);
    private Vector3[] m_positions = [];
    private uint[]? m_colors;
    private Vector2[]? m_uv;
    private Vector3[]? m_normals;
    private int[] m_indices = [];
    private int m_count;
    private bool m_isChanged;

    public Vector3[] Positions
    {
        get => m_positions;
        set => Change(ref m_positions, value);
    }

    /// <summary>Packed colours; white when absent.</summary>
    public uint[]? Colors
    {
        get => m_colors;
        set => Change(ref m_colors, value);
    }

    public Vector2[]? UV
    {
        get => m_uv;
        set => Change(ref m_uv, value);
    }

    public Vector3[]? Normals
    {
        get => m_normals;
        set => Change(ref m_normals, value);
    }

    /// <summary>Three for each triangle.</summary>
    public int[] Indices
    {
        get => m_indices;
        set => Change(ref m_indices, value);
    }

    /// <summary>Draws with the current pass (main thread, inside callbacks).</summary>
    public void Draw(in Matrix4x4 transform)
    {
        if (m_isChanged) Upload();
        if (m_count == 0) return;
        VcgShader.SetMatrices(VcgReplay.Mvp * s_mirror * transform, transform);
        m_buffer.Draw(0, m_count);
    }

    public void Dispose() => VcgDisposal.Add(m_buffer.Dispose);

    private void Change<T>(ref T field, T value)
    {
        field = value;
        m_isChanged = true;
    }

    private void Upload()
    {
        m_isChanged = false;
        m_count = m_indices.Length;
        s_upload.Clear();
        for (int i = 0; i < m_count; i++)
        {
            int from = m_indices[i];
            s_upload.Add(new VcgMeshVertex
            {
                Pos = m_positions[from],
                UV = m_uv?[from] ?? default,
                Normal = m_normals?[from] ?? Vector3.UnitZ,
                Color = m_colors?[from] ?? uint.MaxValue,
            });
        }
        m_buffer.Write(s_upload.Array.AsSpan(0, m_count));
    }
}
