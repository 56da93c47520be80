using System.Runtime.InteropServices;
using Quorvane.Host;

namespace Quorvane.Framework;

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
