using System.Numerics;

namespace Quorvane.Forge;

/// <summary>The landscapes of the stages. Each repeats along its depth; a floor of glass lies at height 0.</summary>
internal static class Landscapes
{
    private const float kFoot = -40;

    // Pages of the cubes' atlas that solids wear: the plain plate, well inside its edges, and the whole of it
    private static readonly Vector2 s_plate1 = new(0, 0), s_plate2 = new(0.5f, 1);

    /// <summary>A valley between blocks, which rise from the floor on both sides: x, y, z, turn and face of each cube.</summary>
    public static IEnumerable<string> Cubes()
    {
        const int kRows = 14, kColumns = 7, kSize = 10;
        for (int row = 0; row < kRows; row++)
            for (int column = -kColumns; column <= kColumns; column++)
            {
                float bend = MathF.Sin(row * MathF.Tau / kRows) * 1.4f, side = MathF.Abs(column + bend) / 5.5f;
                float top = MathF.Round((side - 0.5f) * 24 + (Tiles.Noise(column, row) - 0.5f) * 15, 1);
                int face = Tiles.Noise(column + 40, row) > 0.9f ? 1 : 0;
                for (float y = top - kSize / 2f; y > -kSize * 1.4f || y == top - kSize / 2f; y -= kSize)
                    yield return FormattableString.Invariant($"{column * kSize}\t{y:0.#}\t{row * kSize}\t0\t{face}");
            }
    }

    /// <summary>A belt of hexagons, bent like a trough; the stage lays it on its side.</summary>
    public static Solid HexBelt()
    {
        const float kLength = 140, kStep = kLength / 8, kRadius = kStep / 1.7320508f;
        var belt = new Solid();
        for (int column = -6; column <= 6; column++)
            for (int row = 0; row < 8; row++)
            {
                float x = column * kRadius * 1.5f, z = (row + (column & 1) * 0.5f) * kStep, tone = Tiles.Noise(column + 9, row);
                float top = 14 + x * x * 0.004f + tone * 9;
                Vector2[] outline = [.. Enumerable.Range(0, 6).Select(i => new Vector2(x, z) + Polar(i / 6f, kRadius * 0.94f))];
                belt.Column(outline, top, top - 16, s_plate1, s_plate2, 0.72f + 0.28f * tone);
            }
        return belt;
    }

    /// <summary>A wide plain of large slabs with deep joints.</summary>
    public static Solid Plane()
    {
        const float kLength = 187.878769f;
        const int kRows = 8, kColumns = 6;
        float length = kLength / kRows, width = 25;
        var plain = new Solid();
        for (int row = 0; row < kRows; row++)
            for (int column = -kColumns / 2; column < kColumns / 2; column++)
            {
                float kind = Tiles.Noise(column + 5, row + 3), x = column * width, z = row * length;
                if (kind < 0.4f) Slab(plain, x, z, width, length, column, row);
                else if (kind < 0.7f)
                {
                    Slab(plain, x, z, width / 2, length, column, row);
                    Slab(plain, x + width / 2, z, width / 2, length, column + 30, row);
                }
                else for (int i = 0; i < 4; i++)
                    Slab(plain, x + i % 2 * width / 2, z + i / 2 * length / 2, width / 2, length / 2, column + 20 * i, row + 9);
            }
        return plain;
    }

    /// <summary>Steps that rise on both sides of a narrow way.</summary>
    public static Solid Stairs()
    {
        const float kLength = 200, kWay = 12, kTread = 6, kRise = 5;
        const int kSteps = 10, kBlocks = 16;
        var stairs = new Solid();
        for (int step = 0; step < kSteps; step++)
            for (int block = 0; block < kBlocks; block++)
                foreach (int side in new[] { -1, 1 })
                {
                    float tone = Tiles.Noise(step * side + 11, block), near = kWay + step * kTread, far = near + kTread;
                    float top = 3 + step * kRise + (tone > 0.8f ? 2 : 0), z = (block + step * 0.37f) * kLength / kBlocks;
                    stairs.Column(Box(side * near, z, side * far, z + kLength / kBlocks - 0.5f), top, top - 12, s_plate1, s_plate2, 0.7f + 0.3f * tone);
                }
        for (int i = 0; i < 20; i++)
            stairs.Column(Box(-kWay, i * 10, kWay, i * 10 + 9), -2 - 2 * (i % 2), -12, s_plate1, s_plate2, 0.5f);
        return stairs;
    }

    private static void Slab(Solid plain, float x, float z, float width, float length, int a, int b)
    {
        const float kJoint = 0.5f;
        float tone = Tiles.Noise(a, b), top = tone > 0.78f ? 3 + 12 * (tone - 0.78f) / 0.22f : -9 + 8 * tone;
        plain.Column(Box(x + kJoint, z + kJoint, x + width - kJoint, z + length - kJoint), top, kFoot, s_plate1, s_plate2, 0.72f + 0.28f * Tiles.Noise(b, a));
    }

    private static Vector2[] Box(float x1, float z1, float x2, float z2)
    {
        (x1, x2) = (MathF.Min(x1, x2), MathF.Max(x1, x2));
        return [new(x1, z1), new(x2, z1), new(x2, z2), new(x1, z2)];
    }

    private static Vector2 Polar(float turn, float radius) =>
        new(radius * MathF.Cos(turn * MathF.Tau), radius * MathF.Sin(turn * MathF.Tau));
}
