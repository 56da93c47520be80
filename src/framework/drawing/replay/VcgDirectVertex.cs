using System.Runtime.InteropServices;
using Quorvane.Host;

namespace Quorvane.Framework;

/// <summary>A vertex of direct drawing with every attribute that a program knows.</summary>
[StructLayout(LayoutKind.Sequential)]
internal struct VcgDirectVertex
{
    public Vector3 Pos;
    public Vector2 UV;
    public uint Color;
    public Vector4 Tex1;
    public Vector4 Tex2;

    public static readonly HostVertexAttribute[] Layout =
        [new(0, 3, 0), new(1, 2, 12), new(3, 4, 20, IsBytes: true), new(4, 4, 24), new(5, 4, 40)];
}
