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
        [53] = Siege,
        [54] = Suns,
        [55] = Circuit,
        [56] = Rain,
        [57] = Mills,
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

    /// <summary>Forts with five bastions, each in its moat, and the trenches of those who lie before them.</summary>
    private static SolidGround Siege()
    {
        const float kPart = kLength / 2, kTrench = 74, kDeep = 6, kBank = 3;
        SolidGround ground = new(kLength);
        for (int i = 0; i < 2; i++)
        {
            float z = i * kPart;
            Vector2 fort = new(i * 8 - 4, z + 34);
            ground.FieldAround(fort, Bastions(fort, 1.25f), z, z + 66, kField, kDim)
                .Rim(Bastions(fort, 0.72f), Bastions(fort, 1), kEdge + 3, kPale)
                .Band(Zigzag(z + kTrench), Straight(z + 66), kField, kDim)
                .Band(Zigzag(z + kTrench + kDeep + kBank), Zigzag(z + kTrench + kDeep), kEdge + 2, kPale)
                .Band(Straight(z + kPart), Zigzag(z + kTrench + kDeep + kBank), kField, kDim);
        }
        return ground;
    }

    private static Vector2[] Zigzag(float z) =>
        [.. Enumerable.Range(0, 13).Select(i => new Vector2(-kHalfWidth + i * kHalfWidth / 6, z + i % 2 * 7))];

    private static Vector2[] Straight(float z) => [.. Zigzag(z).Select(p => p with { Y = z })];

    private static Vector2[] Bastions(Vector2 middle, float size)
    {
        (float Turn, float Reach)[] bastion = [(-17, 14), (-16, 20), (0, 27), (16, 20), (17, 14)];
        return [.. Enumerable.Range(0, 5).SelectMany(i => bastion.Select(p => middle + Polar(i * 72 + p.Turn, p.Reach * size)))];
    }

    /// <summary>Nothing but the blue, and the sun in it.</summary>
    private static SolidGround Suns()
    {
        const float kApart = kLength / 3;
        return new SolidGround(kLength)
            .Sun(new Vector2(-8, kApart / 2), kEdge)
            .Sun(new Vector2(9, kApart * 1.5f), kEdge)
            .Sun(new Vector2(0, kApart * 2.5f), kEdge);
    }

    /// <summary>Drops fall into square pools.</summary>
    private static SolidGround Rain()
    {
        const float kDam = 1.8f, kApart = kLength / 3;
        SolidGround ground = new(kLength);
        foreach (float x in new[] { -84, -28, 28, 84 }) ground.Box(x - kDam, 0, x + kDam, kLength, kEdge, kDim);
        for (int i = 0; i < 3; i++)
        {
            float z = (i + 0.5f) * kApart;
            var middle = new Vector2(i * 5 - 5, z);
            ground.Box(-kHalfWidth, i * kApart - kDam, kHalfWidth, i * kApart + kDam, kEdge, kDim)
                .Drop(middle, kEdge - 1);
        }
        return ground;
    }

    /// <summary>Windmills, each with its sails in another place.</summary>
    private static SolidGround Mills()
    {
        const float kApart = kLength / 3;
        return new SolidGround(kLength).Box(-kHalfWidth, 0, kHalfWidth, kLength, kField, 0.4f)
            .Windmill(new Vector2(-9, 35), 35, kEdge + 2)
            .Windmill(new Vector2(10, 35 + kApart), 50, kEdge + 2)
            .Windmill(new Vector2(-1, 35 + 2 * kApart), 22, kEdge + 2);
    }

    private static SolidGround Fortress() => Gates(isFallen: false);

    private static SolidGround FallenFortress() => Gates(isFallen: true);

    /// <summary>One wall behind the other, each with a ditch before it and a gate between two towers. Their doors are never in line.</summary>
    private static SolidGround Gates(bool isFallen)
    {
        const float kPart = kLength / 4, kDitch = 13, kWall = 6, kDoor = 5, kTower = 10;
        float[] gates = [-8, 7, -3, 10];
        SolidGround ground = new(kLength);
        for (int i = 0; i < gates.Length; i++)
        {
            float z = i * kPart + kDitch, gate = gates[i];
            ground.Box(-kHalfWidth, z, kHalfWidth, (i + 1) * kPart, kField, kDim)
                .Box(gate - kDoor + 1, z - kDitch, gate + kDoor - 1, z, kField - 0.2f, 0.8f);
            foreach (int side in new[] { -1, 1 })
            {
                Side(gate + side * kDoor, gate + side * (kDoor + kTower), z - 2, z + kWall + 2, kEdge + 5);
                if (isFallen) Fallen(gate + side * (kDoor + kTower), side, z);
                else Standing(gate + side * (kDoor + kTower), side, z);
            }
        }
        return ground;

        void Side(float x1, float x2, float z1, float z2, float top, float foot = -12) =>
            ground.Box(MathF.Min(x1, x2), z1, MathF.Max(x1, x2), z2, top, kPale, foot);

        void Standing(float x, int side, float z)
        {
            const float kTooth = 4;
            Side(x, side * kHalfWidth, z, z + kWall, kEdge + 2);
            for (int tooth = 0; tooth < 4; tooth++)
            {
                float from = x + side * kTooth * (2 * tooth + 1);
                Side(from, from + side * kTooth, z - 2.8f, z, kEdge + 2, foot: kEdge);
            }
        }

        // Over its own ditch, in two pieces
        void Fallen(float x, int side, float z)
        {
            const float kHeight = 15, kBreak = 26;
            Vector2 At(float outward, float ahead) => new(x + side * outward, z + ahead);
            ground.Column([At(2, -1), At(kBreak, -2), At(kBreak - 3, -kHeight), At(0, -kHeight + 1)], kEdge, kPale)
                .Column([At(kBreak + 2, -2), At(45, -1), At(45, -kHeight), At(kBreak, -kHeight - 1)], kEdge, kPale);
        }
    }
}
