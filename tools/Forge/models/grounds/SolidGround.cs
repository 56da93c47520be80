using System.Numerics;

namespace Quorvane.Forge;

/// <summary>
/// Builds the ground of one stage from flat-topped columns of any outline. The glass lies at height 0; to the right is x,
/// forward is z. A shade of 1 is a pale edge, half of it a dim field.
/// </summary>
internal sealed class SolidGround(float length)
{
    private static readonly Vector2 s_plate1 = new(0.02f, 0.02f), s_plate2 = new(0.48f, 0.98f); // the plain page of the cubes' atlas

    private readonly Solid m_solid = new();

    /// <summary>What repeats along the way.</summary>
    public float Length => length;

    public void Save(string folder, string name) => m_solid.Save(folder, name);

    public SolidGround Column(Vector2[] outline, float top, float shade, float foot = -30)
    {
        m_solid.Column(outline, top, foot, s_plate1, s_plate2, shade);
        return this;
    }

    public SolidGround Box(float x1, float z1, float x2, float z2, float top, float shade, float foot = -30) =>
        Column([new(x1, z1), new(x2, z1), new(x2, z2), new(x1, z2)], top, shade, foot);

    public SolidGround Disc(Vector2 middle, float radius, int corners, float top, float shade, float turn = 0) =>
        Column([.. Enumerable.Range(0, corners).Select(i => middle + Polar(turn + 360f * i / corners, radius))], top, shade);

    /// <summary>A ring of straight parts, or a piece of one between two angles (0 is forward, 90 to the right).</summary>
    public SolidGround Ring(
        Vector2 middle, float inner, float outer, int corners, float top, float shade, float from = 0, float to = 360, float joint = 0)
    {
        float step = (to - from) / corners;
        for (int i = 0; i < corners; i++)
        {
            float a = from + i * step + joint / 2, b = from + (i + 1) * step - joint / 2;
            Column([middle + Polar(a, inner), middle + Polar(b, inner), middle + Polar(b, outer), middle + Polar(a, outer)], top, shade);
        }
        return this;
    }

    public static Vector2 Polar(float degrees, float radius)
    {
        (float sin, float cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return new Vector2(radius * sin, radius * cos);
    }
}
