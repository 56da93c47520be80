namespace Quorvane.Framework;

/// <summary>Shared scratch vertices, valid until the next drawing call.</summary>
public static class VcgVertexWork
{
    public static readonly VcgVertex2d[] Vertex2dArray4 = new VcgVertex2d[4];
}
