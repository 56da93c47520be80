using System.Numerics;

namespace Quorvane.Forge;

/// <summary>The landscapes of the stages. Each repeats along its depth; a floor of glass lies at height 0.</summary>
internal static class Landscapes
{
    private const float kFoot = -40;
    private const int kCubeRows = 14;

    // Pages of the cubes' atlas that solids wear: the plain plate, well inside its edges, and the whole of it
    private static readonly Vector2 s_plate1 = new(0, 0), s_plate2 = new(0.5f, 1);

    /// <summary>
    /// A valley between blocks, which rise from the floor on both sides: x, y, z, turn and face of each cube. Four cubes share
    /// most roofs. Raised by ten units, the landscape is a town with narrow streets instead.
    /// </summary>
    public static IEnumerable<string> Cubes()
    {
        const int kColumns = 7, kSize = 10;
        const float kDeepest = -19;
        for (int row = 0; row < kCubeRows; row++)
            for (int column = -kColumns; column <= kColumns; column++)
            {
                (float top, int face) = Roof(column, row);
                float lowestSeen = MathF.Min(Roof(column, row - 1).Top, MathF.Min(Roof(column - 1, row).Top, Roof(column + 1, row).Top));
                for (float y = top; y == top || y > MathF.Max(lowestSeen, kDeepest); y -= kSize)
                    yield return FormattableString.Invariant($"{column * kSize}\t{y - kSize / 2f:0.#}\t{row * kSize}\t0\t{face}");
            }
    }

    private static (float Top, int Face) Roof(int column, int row)
    {
        const int kBlock = 2;
        row = (row + kCubeRows) % kCubeRows;
        int blockRow = row / kBlock, shift = blockRow % kBlock, blockColumn = (int)MathF.Floor((column + shift) / (float)kBlock);
        bool isSingle = Tiles.Noise(blockColumn + 60, blockRow) > 0.8f;
        (int a, int b) = isSingle ? (column + 90, row + 90) : (blockColumn, blockRow);
        float bend = MathF.Sin(blockRow * kBlock * MathF.Tau / kCubeRows) * 1.4f;
        float side = MathF.Abs(blockColumn * kBlock - shift + 0.5f + bend) / 5.5f;
        float top = MathF.Round((side - 0.45f) * 24 + (Tiles.Noise(a, b) - 0.5f) * 18, 1);
        return (top, Tiles.Noise(a + 40, b) > 0.6f ? 1 : 0);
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

    /// <summary>A wide plain of long decks side by side, hardly higher than each other, with a trench here and there.</summary>
    public static Solid Plane()
    {
        const float kLength = 187.878769f, kHalfWidth = 78, kJoint = 0.4f;
        const int kDecks = 3;
        float[] widths = [14, 10, 18, 5, 13, 9, 22, 15, 5, 12, 19, 14];
        var plain = new Solid();
        float x = -kHalfWidth;
        for (int column = 0; column < widths.Length; x += widths[column++])
            for (int deck = 0; deck < kDecks; deck++)
            {
                float tone = Tiles.Noise(column + 5, deck + 3), length = kLength / kDecks, z = (deck + Tiles.Noise(column, 1)) * length;
                float top = widths[column] < 8 ? -16 : -7 + 9 * tone;
                plain.Column(Box(x + kJoint, z + kJoint, x + widths[column] - kJoint, z + length - kJoint), top, kFoot, s_plate1, s_plate2, 0.7f + 0.3f * Tiles.Noise(deck, column));
            }
        return plain;
    }

    /// <summary>Long steps that rise on both sides of a narrow way.</summary>
    public static Solid Stairs()
    {
        const float kLength = 200, kWay = 12, kTread = 8, kRise = 6, kJoint = 0.3f;
        const int kSteps = 8, kBlocks = 4, kPlates = 5;
        var stairs = new Solid();
        for (int step = 0; step < kSteps; step++)
            for (int block = 0; block < kBlocks; block++)
                foreach (int side in new[] { -1, 1 })
                {
                    float tone = Tiles.Noise(step * side + 11, block), near = kWay + step * kTread, length = kLength / kBlocks, z = (block + (step + side) * 0.37f) * length;
                    float top = 3 + step * kRise;
                    stairs.Column(Box(side * near, z, side * (near + kTread), z + length - kJoint), top, top - 14, s_plate1, s_plate2, 0.72f + 0.28f * tone);
                }
        for (int i = 0; i < kPlates; i++)
            stairs.Column(Box(-kWay, i * kLength / kPlates, kWay, (i + 1) * kLength / kPlates - 1), -3, -12, s_plate1, s_plate2, 0.5f);
        return stairs;
    }

    private static Vector2[] Box(float x1, float z1, float x2, float z2)
    {
        (x1, x2) = (MathF.Min(x1, x2), MathF.Max(x1, x2));
        return [new(x1, z1), new(x2, z1), new(x2, z2), new(x1, z2)];
    }

    private static Vector2 Polar(float turn, float radius) =>
        new(radius * MathF.Cos(turn * MathF.Tau), radius * MathF.Sin(turn * MathF.Tau));
}
