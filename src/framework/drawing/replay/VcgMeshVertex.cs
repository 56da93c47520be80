using System.Runtime.InteropServices;
using Quorvane.Host;

namespace Quorvane.Framework;

/// <summary>A vertex of a solid that light falls on.</summary>
[StructLayout(LayoutKind.Sequential)]
internal struct VcgMeshVertex
{
    public Vector3 Pos;
    public Vector2 UV;
    public Vector3 Normal;
    public uint Color;

    public static readonly HostVertexAttribute[] Layout =
        [new(0, 3, 0), new(1, 2, 12), new(2, 3, 20), new(3, 4, 32, IsBytes: true)];
}
