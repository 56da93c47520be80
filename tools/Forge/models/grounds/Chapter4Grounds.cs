using System.Numerics;
using static Quorvane.Forge.SolidGround;

namespace Quorvane.Forge;

/// <summary>The plain: each stage by its number.</summary>
internal static class Chapter4Grounds
{
    private const float kLength = 187.878769f, kHalfWidth = 78;
    private const float kField = 5, kEdge = 7; // the glass swells up to 3.9
    private const float kDim = 0.55f, kPale = 1;

    public static readonly Dictionary<int, Func<SolidGround>> All = new()
    {
        [51] = River,
        [52] = Runway,
        [53] = Fort,
        [54] = Compass,
        [55] = Circuit,
        [56] = Polder,
        [57] = Hills,
        [58] = Belts,
        [59] = Fortress,
        [60] = Tracks,
        [109] = FallenFortress,
    };

    /// <summary>A wide river winds through the plain.</summary>
    private static SolidGround River()
    {
        const int kParts = 24;
        const float kWater = 13, kBank = 3;
        Vector2[] Line(float aside) => [.. Enumerable.Range(0, kParts + 1).Select(i =>
        {
            float turn = i * MathF.Tau / kParts;
            return new Vector2(17 * MathF.Sin(turn) + 5 * MathF.Sin(2 * turn + 1) + aside, i * kLength / kParts);
        })];
        Vector2[] border = [.. Enumerable.Range(0, kParts + 1).Select(i => new Vector2(kHalfWidth, i * kLength / kParts))];
        return new SolidGround(kLength)
            .Band([.. border.Select(p => p with { X = -kHalfWidth })], Line(-kWater - kBank), kField, kDim)
            .Band(Line(-kWater - kBank), Line(-kWater), kEdge, kPale)
            .Band(Line(kWater), Line(kWater + kBank), kEdge, kPale)
            .Band(Line(kWater + kBank), border, kField, kDim);
    }

    /// <summary>One long runway, stripes at both ends, and a gap before the next.</summary>
    private static SolidGround Runway()
    {
        const float kFrom = 14, kTo = 174, kHalf = 19, kStripe = 20;
        SolidGround ground = new SolidGround(kLength)
            .Box(-kHalfWidth, 0, -kHalf - 9, kLength, kField, 0.4f).Box(kHalf + 9, 0, kHalfWidth, kLength, kField, 0.4f)
            .Box(-kHalf, kFrom, kHalf, kTo, kField, kDim);
        foreach (float z in new[] { kFrom + 4, kTo - 4 - kStripe })
            for (int i = -3; i <= 2; i++)
                ground.Box(i * 6 + 1.2f, z, i * 6 + 4.8f, z + kStripe, kField + 0.5f, kPale);
        for (int i = 0; i < 4; i++) ground.Box(-1.5f, 49 + i * 25, 1.5f, 64 + i * 25, kField + 0.5f, kPale);
        return ground;
    }

    /// <summary>A star fort: walls with five points in a moat, and a yard within.</summary>
    private static SolidGround Fort()
    {
        const float kBorder = 106;
        Vector2 fort = new(0, 50), outwork = new(8, 145);
        return new SolidGround(kLength)
            .FieldAround(fort, Star(fort, 37, 21), 0, kBorder, kField, kDim)
            .Rim(Star(fort, 20, 10), Star(fort, 30, 15.5f), kEdge + 3, kPale)
            .FieldAround(outwork, Star(outwork, 26, 15, tips: 4), kBorder, kLength, kField, kDim)
            .Rim(Star(outwork, 12, 6, tips: 4), Star(outwork, 20, 10, tips: 4), kEdge, kPale);
    }

    private static Vector2[] Star(Vector2 middle, float tip, float notch, int tips = 5) =>
        [.. Enumerable.Range(0, 2 * tips).Select(i => middle + Polar(i * 180f / tips, i % 2 == 0 ? tip : notch))];

    /// <summary>A compass rose lies in a round basin, and a small one behind it. Each point has a bright side and a dark one.</summary>
    private static SolidGround Compass()
    {
        const float kBorder = 118;
        SolidGround ground = new(kLength);
        Basin(ground, new Vector2(0, 60), 36, 0, kBorder);
        for (int i = 1; i < 8; i += 2) Point(ground, new Vector2(0, 60), i * 45, 20, kEdge);
        for (int i = 0; i < 8; i += 2) Point(ground, new Vector2(0, 60), i * 45, 30, kEdge + 1);
        Basin(ground, new Vector2(-6, 152), 20, kBorder, kLength);
        for (int i = 0; i < 8; i += 2) Point(ground, new Vector2(-6, 152), i * 45, 16, kEdge);
        return ground;
    }

    private static void Basin(SolidGround ground, Vector2 middle, float radius, float z1, float z2)
    {
        const int kRound = 28;
        const float kRim = 3;
        ground.FieldAround(middle, Circle(middle, radius, kRound), z1, z2, kField, kDim)
            .Rim(Circle(middle, radius - kRim, kRound), Circle(middle, radius, kRound), kEdge, kPale);
    }

    private static void Point(SolidGround ground, Vector2 middle, float degrees, float reach, float top)
    {
        Vector2 tip = middle + Polar(degrees, reach);
        ground.Column([middle, tip, middle + Polar(degrees + 22.5f, reach * 0.3f)], top, kPale);
        ground.Column([middle, middle + Polar(degrees - 22.5f, reach * 0.3f), tip], top, 0.45f);
    }

    private static Vector2[] Circle(Vector2 middle, float radius, int corners) =>
        [.. Enumerable.Range(0, corners).Select(i => middle + Polar(i * 360f / corners, radius))];

    /// <summary>A road that comes back into itself: an eight with a bridge.</summary>
    private static SolidGround Circuit()
    {
        const int kParts = 48;
        const float kRoad = 6, kKerb = 1.8f;
        var middle = new Vector2(0, kLength / 2);
        SolidGround ground = new(kLength);
        Vector2 At(float turn) => middle + new Vector2(20 * MathF.Sin(2 * turn), -74 * MathF.Cos(turn));
        Vector2[] Line(float aside) => [.. Enumerable.Range(0, kParts + 1).Select(i =>
        {
            float turn = i * MathF.Tau / kParts;
            Vector2 along = Vector2.Normalize(At(turn + 0.01f) - At(turn - 0.01f));
            return At(turn) + aside * new Vector2(along.Y, -along.X);
        })];
        float Rise(int i) => kField + 4.5f * MathF.Max(0, 1 - MathF.Pow((i - kParts / 4) / 6f, 2)); // a bridge over itself
        return ground
            .Band(Line(-kRoad), Line(kRoad), Rise, 0.65f)
            .Band(Line(-kRoad - kKerb), Line(-kRoad), i => Rise(i) + 1, kPale)
            .Band(Line(kRoad), Line(kRoad + kKerb), i => Rise(i) + 1, kPale);
    }

    /// <summary>Flooded fields between straight dams.</summary>
    private static SolidGround Polder()
    {
        const float kDam = 1.8f;
        float[] along = [-70, -40, -13, 13, 44, 70];
        float[][] across = [[30, 120], [10, 78, 140], [42, 104, 166], [0, 64, 126], [50, 150]];
        SolidGround ground = new(kLength);
        foreach (float x in along) ground.Box(x - kDam, 0, x + kDam, kLength, kEdge, kPale);
        for (int column = 0; column < across.Length; column++)
        {
            float x1 = along[column] + kDam, x2 = along[column + 1] - kDam;
            foreach (float z in across[column]) ground.Box(x1, z - kDam, x2, z + kDam, kEdge, kPale);
            float[] ends = across[column];
            ground.Box(x1, ends[0] + kDam, x2, ends[1] - kDam, column % 2 == 0 ? kField : -8, kDim); // some are dry
        }
        return ground;
    }

    /// <summary>Round hills in three steps.</summary>
    private static SolidGround Hills()
    {
        SolidGround ground = new SolidGround(kLength).Box(-kHalfWidth, 0, kHalfWidth, kLength, kField, 0.4f);
        (float X, float Z, float Radius)[] hills = [(-12, 45, 25), (16, 135, 28), (-46, 130, 20), (50, 50, 20)];
        foreach ((float x, float z, float radius) in hills)
            for (int step = 0; step < 3; step++)
                ground.Disc(new Vector2(x, z), radius * (1 - step * 0.31f), 20, kField + 3 + step * 3, 0.55f + step * 0.22f, foot: kField - 1);
        return ground;
    }

    /// <summary>
    /// Belts of cross plates between rails. The stage looks at them from the side, so that they run across the view and carry
    /// what rides there. They lie alike to both sides, for one can look from either.
    /// </summary>
    private static SolidGround Belts()
    {
        const int kPlates = 12;
        const float kPlate = kLength / kPlates, kJoint = 1, kWide = 6.2f, kRail = 1.3f;
        SolidGround ground = new(kLength);
        foreach (float x in new[] { -52.5f, -35, -17.5f, 17.5f, 35, 52.5f })
        {
            ground.Box(x - kWide - kRail, 0, x - kWide, kLength, kEdge, kPale).Box(x + kWide, 0, x + kWide + kRail, kLength, kEdge, kPale);
            for (int i = 0; i < kPlates; i++) ground.Box(x - kWide, i * kPlate, x + kWide, (i + 1) * kPlate - kJoint, kField, kDim);
        }
        return ground;
    }

    /// <summary>Three square walls, one within the other, whose doors are never in line.</summary>
    private static SolidGround Fortress()
    {
        SolidGround ground = new(kLength);
        var middle = new Vector2(0, 70);
        SquareWall(ground, middle, 33, 0);
        SquareWall(ground, middle, 21.5f, 2);
        SquareWall(ground, middle, 10, 1);
        Outside(ground, middle);
        return ground;
    }

    private static Vector2[] Square(Vector2 middle, float half) =>
        [middle + new Vector2(-half, half), middle + new Vector2(half, half), middle + new Vector2(half, -half), middle + new Vector2(-half, -half)];

    /// <summary>The door is in front (0), to the right, behind or to the left.</summary>
    private static void SquareWall(SolidGround ground, Vector2 middle, float half, int door)
    {
        const float kThick = 2.5f, kDoor = 5;
        for (int side = 0; side < 4; side++)
        {
            Vector2 outward = Polar(side * 90, 1), along = Polar(side * 90 + 90, 1);
            void Part(float from, float to) => ground.Column(
                [
                    middle + outward * (half - kThick) + along * from, middle + outward * (half - kThick) + along * to,
                    middle + outward * (half + kThick) + along * to, middle + outward * (half + kThick) + along * from,
                ],
                kEdge + 3, kPale);
            if (side != door)
            {
                Part(-half - kThick, half - kThick);
                continue;
            }
            Part(-half - kThick, -kDoor);
            Part(kDoor, half - kThick);
        }
    }

    /// <summary>The outer wall, broken and fallen outward: its towers stand, and each side lies before its own foundation.</summary>
    private static SolidGround FallenFortress()
    {
        const float kHalf = 19, kTower = 4.5f, kHeight = 14, kCrack = 1.2f;
        var middle = new Vector2(0, 70);
        SolidGround ground = new(kLength);
        Outside(ground, middle);
        for (int side = 0; side < 4; side++)
        {
            Vector2 outward = Polar(side * 90, 1), along = Polar(side * 90 + 90, 1);
            Vector2 At(float right, float ahead) => middle + along * right + outward * ahead;
            float crack = side % 2 == 0 ? -4 : 5; // no two break at the same place
            ground
                .Column([At(-kHalf, kHalf - 1), At(kHalf, kHalf - 1), At(kHalf, kHalf + 1), At(-kHalf, kHalf + 1)], kField, kDim)
                .Column([At(-kHalf + 3, kHalf + 3), At(crack - kCrack, kHalf + 4), At(crack - kCrack + 4, kHalf + 4 + kHeight), At(-kHalf + 1, kHalf + 3 + kHeight)], kEdge, kPale)
                .Column([At(crack + kCrack, kHalf + 4), At(kHalf - 3, kHalf + 3), At(kHalf - 1, kHalf + 3 + kHeight), At(crack + kCrack + 4, kHalf + 4 + kHeight)], kEdge, kPale);
            Vector2 tower = At(kHalf, kHalf);
            ground.Box(tower.X - kTower, tower.Y - kTower, tower.X + kTower, tower.Y + kTower, kEdge + 6, kPale);
        }
        return ground;
    }

    /// <summary>The field about the fortress, and a ditch with a bridge behind it.</summary>
    private static void Outside(SolidGround ground, Vector2 middle) => ground
        .FieldAround(middle, Square(middle, 40), 0, 140, kField, kDim)
        .Box(-kHalfWidth, 140, kHalfWidth, 154, kField, kDim)
        .Box(-5, 154, 5, 172, kField, kPale)
        .Box(-kHalfWidth, 172, kHalfWidth, kLength, kField, kDim);

    /// <summary>Two huge tracks pressed into the plain.</summary>
    private static SolidGround Tracks()
    {
        const int kCleats = 12;
        const float kInner = 8, kOuter = 27, kCleat = kLength / kCleats;
        SolidGround ground = new SolidGround(kLength)
            .Box(-kHalfWidth, 0, -kOuter, kLength, kEdge, kDim)
            .Box(-kInner, 0, kInner, kLength, kEdge, kDim)
            .Box(kOuter, 0, kHalfWidth, kLength, kEdge, kDim);
        for (int i = 0; i < kCleats; i++)
            foreach (int side in new[] { -1, 1 })
            {
                const float kThick = 7, kPeak = 5;
                float z = i * kCleat, middle = side * (kInner + kOuter) / 2;
                foreach (float edge in new[] { side * (kInner + 1.2f), side * (kOuter - 1.2f) })
                    ground.Column([new(edge, z), new(middle, z + kPeak), new(middle, z + kPeak + kThick), new(edge, z + kThick)], kField, kPale);
            }
        return ground;
    }
}
