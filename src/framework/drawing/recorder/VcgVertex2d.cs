namespace Quorvane.Framework;

/// <summary>A coloured vertex; <see cref="c"/> is packed with red in the lowest byte.</summary>
public struct VcgVertex2d(float x, float y, float z, uint c)
{
    public float x = x;
    public float y = y;
    public float z = z;
    public uint c = c;
}
