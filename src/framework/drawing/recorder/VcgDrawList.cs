/*
 * Holds one frame as commands plus the vertices, indices, values, matrices and callbacks that they
 * point to by First and Count. VcgReplay walks the commands, and VcgGeometry unrolls the vertex
 * streams.
 */
namespace Quorvane.Framework;

/// <summary>Everything recorded in one frame: the commands in order and what they refer to.</summary>
internal sealed class VcgDrawList(int lines, int prims, int textured, int rects, int commands)
{
    public readonly VcgVertexStream Line = new(lines, corners: 1, isTextured: false);
    public readonly VcgVertexStream Prim = new(prims, corners: 1, isTextured: false);
    public readonly VcgVertexStream Tex1 = new(textured, corners: 1, isTextured: true);
    public readonly VcgVertexStream RectTex1 = new(rects, corners: 4, isTextured: true);

    public readonly VclBuffer<VcgDrawCommand> Commands = new(commands);
    /// <summary>
    /// One list serves both Prim and Tex1, hence the sum of their capacities.
    /// </summary>
    public readonly VclBuffer<int> Indices = new(prims + textured);
    public readonly VclBuffer<Vector4> Values = new(64);
    public readonly VclBuffer<Matrix4x4> Matrices = new(64);
    public readonly VclBuffer<VcgDrawAction> Actions = new(64);

    /// <summary>
    /// The streams only drop their counters and keep their arrays, so room once grown serves later
    /// frames.
    /// </summary>
    public void Clear()
    {
        Line.Count = Prim.Count = Tex1.Count = RectTex1.Count = 0;
        Commands.Clear();
        Indices.Clear();
        Values.Clear();
        Matrices.Clear();
        Actions.Clear();
    }
}
