using System.Runtime.InteropServices;
using Quorvane.Host;

namespace Quorvane.Framework;

/// <summary>A vertex of the recorded streams as the graphics card takes it.</summary>
[StructLayout(LayoutKind.Sequential)]
internal struct VcgStreamVertex
{
    public Vector3 Pos;
    public Vector2 UV;
    public uint Color;

    public static readonly HostVertexAttribute[] Layout = [new(0, 3, 0), new(1, 2, 12), new(3, 4, 20, IsBytes: true)];
}
