using System.Numerics;
using static Quorvane.Forge.SolidGround;

namespace Quorvane.Forge;

/// <summary>The plain: each stage by its number.</summary>
internal static class Chapter4Grounds
{
    private const float kLength = 187.878769f, kHalfWidth = 78;
    private const float kField = 5, kEdge = 7; // the glass swells up to 3.9
    private const float kDim = 0.55f, kPale = 1, kBelow = -12;

    public static readonly Dictionary<int, Func<SolidGround>> All = new()
    {
        [51] = Airfield,
        [52] = Formation,
        [53] = Siege,
        [54] = Suns,
        [55] = Circuit,
        [56] = Rain,
        [57] = Mills,
        [58] = Belts,
        [59] = Fortress,
        [60] = LandShips,
        [109] = FallenFortress,
    };

    /// <summary>Bombers stand ready on a dark field, one behind the other.</summary>
    private static SolidGround Airfield()
    {
        const float kApart = kLength / 3;
        return new SolidGround(kLength).Box(-kHalfWidth, 0, kHalfWidth, kLength, kField, 0.36f)
            .Bomber(new Vector2(-7, kApart / 2), kEdge + 1)
            .Bomber(new Vector2(8, kApart * 1.5f), kEdge + 1)
            .Bomber(new Vector2(-1, kApart * 2.5f), kEdge + 1);
    }

    /// <summary>Arrows in a wedge, and the next wedge behind them.</summary>
    private static SolidGround Formation()
    {
        const float kApart = kLength / 3;
        SolidGround ground = new SolidGround(kLength).Box(-kHalfWidth, 0, kHalfWidth, kLength, kField, 0.36f);
        for (int i = 0; i < 3; i++) ground.Wedge(new Vector2(i * 5 - 5, i * kApart + 55), kEdge + 1);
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

    /// <summary>Ships on dry land, and on both sides the tracks that such a thing leaves.</summary>
    private static SolidGround LandShips()
    {
        const int kCleats = 20;
        const float kInner = 14, kOuter = 24, kCleat = kLength / kCleats;
        SolidGround ground = new SolidGround(kLength).Box(-kHalfWidth, 0, kHalfWidth, kLength, kField, 0.36f);
        for (int i = 0; i < kCleats; i++)
            foreach (int side in new[] { -1, 1 })
                ground.Plate(
                    [new(side * kInner, i * kCleat), new(side * kInner, i * kCleat + 4), new(side * kOuter, i * kCleat + 4), new(side * kOuter, i * kCleat)],
                    kField + 0.5f, 0.7f);
        return ground.LandShip(new Vector2(0, 45), kEdge + 1).LandShip(new Vector2(0, 45 + kLength / 2), kEdge + 1);
    }

    /// <summary>Forts with five bastions, each in its moat, and the cannons of those who lie before them.</summary>
    private static SolidGround Siege()
    {
        const float kPart = kLength / 2;
        SolidGround ground = new(kLength);
        for (int i = 0; i < 2; i++)
        {
            float z = i * kPart;
            Vector2 fort = new(i * 8 - 4, z + 62);
            ground.FieldAround(fort, Bastions(fort, 1.15f), z, z + kPart, kField, 0.42f)
                .Rim(Bastions(fort, 0.68f), Bastions(fort, 0.95f), kEdge + 3, kPale)
                .Cannon(new Vector2(-14, z + 14), kEdge + 2)
                .Cannon(new Vector2(6, z + 14), kEdge + 2);
        }
        return ground;
    }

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

    private static SolidGround Fortress() => Castles(isFallen: false);

    private static SolidGround FallenFortress() => Castles(isFallen: true);

    /// <summary>Castles in their moats: four walls between round towers, a gate, and a keep in the yard. Their gates are never in line.</summary>
    private static SolidGround Castles(bool isFallen)
    {
        const float kPart = kLength / 2, kWide = 19, kDeep = 29, kThick = 4, kMoat = 9, kDoor = 4.5f, kKeep = 7;
        float[] gates = [-6, 6];
        SolidGround ground = new(kLength);
        for (int i = 0; i < gates.Length; i++)
        {
            var middle = new Vector2(0, (i + 0.5f) * kPart);
            float near = middle.Y - kDeep, far = middle.Y + kDeep, gate = gates[i];
            ground.FieldAround(middle, Rect(middle, kWide + kMoat, kDeep + kMoat), i * kPart, (i + 1) * kPart, kField, 0.42f)
                .Box(-kWide, near, kWide, far, kField, 0.3f)
                .Box(gate - kDoor + 1, near - kMoat, gate + kDoor - 1, near, kField - 0.2f, 0.8f);
            Wall(-kWide, near, -kWide, far, new(-1, 0));
            Wall(kWide, near, kWide, far, new(1, 0));
            Wall(-kWide, far, kWide, far, new(0, 1));
            Wall(-kWide, near, gate - kDoor, near, new(0, -1));
            Wall(gate + kDoor, near, kWide, near, new(0, -1));
            foreach (int side in new[] { -1, 1 })
                foreach (float z in new[] { near, far })
                {
                    ground.Disc(new(side * kWide, z), 6, 10, kEdge + 6, kPale, foot: kBelow)
                        .Disc(new(side * kKeep, middle.Y + (z > near ? kKeep : -kKeep)), 3, 8, kEdge + 8, kPale, foot: kField);
                }
            ground.Box(-kKeep, middle.Y - kKeep, kKeep, middle.Y + kKeep, kEdge + 5, 0.75f, foot: kField);
        }
        return ground;

        // A fallen one lies outside, as wide as it was high.
        void Wall(float x1, float z1, float x2, float z2, Vector2 outward)
        {
            const float kHeight = 11;
            Vector2 along = Vector2.Normalize(new(x2 - x1, z2 - z1)), from = new(x1, z1), to = new(x2, z2);
            if (!isFallen)
            {
                Vector2 half = new Vector2(along.Y, -along.X) * (kThick / 2);
                ground.Column([from - half, from + half, to + half, to - half], kEdge + 3, kPale, kBelow);
                return;
            }
            Vector2 a = from + along * 7, b = to - along * 3, low = outward * 3, high = outward * kHeight;
            if (Vector2.Dot(b - a, along) > 4) ground.Column([a + low, b + low, b + high, a + high + along * 2], kEdge, kPale, kBelow);
        }
    }

    private static Vector2[] Rect(Vector2 middle, float wide, float deep) =>
        [middle + new Vector2(-wide, -deep), middle + new Vector2(-wide, deep), middle + new Vector2(wide, deep), middle + new Vector2(wide, -deep)];
}
