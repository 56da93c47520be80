using System.Numerics;

namespace Quorvane.Forge;

/// <summary>
/// Builds the ground of one stage from cubes, ten units wide each. They may turn and overlap, so that roofs, kerbs, rings and
/// steps are possible. The glass lies at height 0; what repeats along the way is <see cref="kLength"/> long. To the right is x,
/// forward is z.
/// </summary>
internal sealed class CubeGround
{
    public const float kSize = 10;
    public const float kLength = 140;
    public const float kHalfWidth = 70; // as much as a high camera sees of the distance

    private const float kHair = 0.06f; // between the roofs of cubes that overlap, or their pictures would flicker
    private const float kDeepest = -19; // the glass hides what lies below
    private const float kBehind = 35; // so much of the way is seen below and behind the ship

    private readonly List<string> m_cubes = [];

    public enum Tone { Light, Dark }

    public IEnumerable<string> Lines => m_cubes;

    /// <summary>
    /// A calm field of roofs at one height, made of cubes in rows. It leaves out those whose middle lies in a hole, and builds
    /// the walls of the holes down into the glass.
    /// </summary>
    public CubeGround Field(float top, Tone tone, Func<Vector2, bool>? isHole = null)
    {
        bool IsOpen(float x, float z) => isHole?.Invoke(new Vector2(x, (z + kLength) % kLength)) == true;
        for (float z = 0; z < kLength; z += kSize)
            for (float x = -kHalfWidth; x <= kHalfWidth; x += kSize)
            {
                if (IsOpen(x, z)) continue;
                bool isAtHole = IsOpen(x - kSize, z) || IsOpen(x + kSize, z) || IsOpen(x, z + kSize) || IsOpen(x, z - kSize);
                Stack(x, z, top, tone, isWall: isAtHole);
            }
        return this;
    }

    /// <summary>One cube, and what it stands on where that can be seen.</summary>
    public CubeGround Stack(float x, float z, float top, Tone tone, float degrees = 0, bool isWall = true)
    {
        if (z >= kLength - kBehind) z -= kLength;
        for (float y = top; y == top || isWall && y > kDeepest; y -= kSize)
            m_cubes.Add(FormattableString.Invariant($"{x:0.##}\t{y - kSize / 2:0.##}\t{z:0.##}\t{degrees:0.#}\t{(int)tone}"));
        return this;
    }

    /// <summary>A wall, kerb or dam from one place to another, as wide as a cube.</summary>
    public CubeGround Bar(Vector2 from, Vector2 to, float top, Tone tone)
    {
        float length = Vector2.Distance(from, to);
        int count = Math.Max(1, (int)MathF.Ceiling(length / kSize));
        float degrees = MathF.Atan2(to.X - from.X, to.Y - from.Y) * 180 / MathF.PI;
        for (int i = 0; i < count; i++)
        {
            Vector2 place = Vector2.Lerp(from, to, count == 1 ? 0.5f : (kSize / 2 + i * (length - kSize) / (count - 1)) / length);
            Stack(place.X, place.Y, top - i % 2 * kHair, tone, degrees);
        }
        return this;
    }

    /// <summary>A closed ring, or a part of one between two angles (0 is forward, 90 to the right).</summary>
    public CubeGround Ring(Vector2 middle, float radius, float top, Tone tone, float from = 0, float to = 360)
    {
        int count = (int)MathF.Ceiling((to - from) * MathF.PI / 180 * (radius + kSize / 2) / kSize); // no gaps at the outer edge
        for (int i = 0; i < count; i++)
        {
            float degrees = from + (i + 0.5f) * (to - from) / count, turn = degrees * MathF.PI / 180;
            Stack(middle.X + radius * MathF.Sin(turn), middle.Y + radius * MathF.Cos(turn), top, tone, degrees);
        }
        return this;
    }

    /// <summary>A roof with straight edges, at least as wide as a cube.</summary>
    public CubeGround Block(float x1, float z1, float x2, float z2, float top, Tone tone)
    {
        int columns = CountAcross(x2 - x1), rows = CountAcross(z2 - z1);
        for (int row = 0; row < rows; row++)
            for (int column = 0; column < columns; column++)
            {
                bool isEdge = row == 0 || column == 0 || row == rows - 1 || column == columns - 1;
                Stack(Spread(x1, x2, column, columns), Spread(z1, z2, row, rows), top - (row % 2 * 2 + column % 2) * kHair, tone, isWall: isEdge);
            }
        return this;
    }

    private static int CountAcross(float width) => Math.Max(1, (int)MathF.Ceiling(width / kSize - 0.01f));

    private static float Spread(float from, float to, int index, int count) =>
        count == 1 ? (from + to) / 2 : from + kSize / 2 + index * (to - from - kSize) / (count - 1);
}
