namespace Quorvane.Framework;

/// <summary>A textured vertex; (<see cref="u1"/>, <see cref="v1"/>) = (0, 0) is the picture's upper left corner.</summary>
public struct VcgVertex2dTex1(float x, float y, float z, uint c, float u1, float v1)
{
    public float x = x;
    public float y = y;
    public float z = z;
    public uint c = c;
    public float u1 = u1;
    public float v1 = v1;
}
