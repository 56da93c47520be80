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

/// <summary>A corner of a line's quad: its own end, the other end and the side.</summary>
[StructLayout(LayoutKind.Sequential)]
internal struct VcgLineVertex
{
    public Vector3 Pos;
    public uint Color;
    public Vector4 OtherEndAndSide;

    public static readonly HostVertexAttribute[] Layout = [new(0, 3, 0), new(3, 4, 12, IsBytes: true), new(4, 4, 16)];

    public const int kPerLine = 6;

    /// <summary>Writes the two triangles of a line.</summary>
    public static void Write(Span<VcgLineVertex> to, Vector3 a, Vector3 b, uint colorA, uint colorB)
    {
        to[0] = new VcgLineVertex { Pos = a, Color = colorA, OtherEndAndSide = new Vector4(b, 1f) };
        to[1] = new VcgLineVertex { Pos = a, Color = colorA, OtherEndAndSide = new Vector4(b, -1f) };
        to[2] = new VcgLineVertex { Pos = b, Color = colorB, OtherEndAndSide = new Vector4(a, 2f) };
        to[3] = to[2];
        to[4] = new VcgLineVertex { Pos = b, Color = colorB, OtherEndAndSide = new Vector4(a, -2f) };
        to[5] = to[0];
    }
}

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
