using System.Numerics;
using static Quorvane.Forge.CubeGround.Tone;

namespace Quorvane.Forge;

/// <summary>The town by the water: each stage by its number, and true ones that don't show their sister's place.</summary>
internal static class Chapter1Grounds
{
    public static readonly Dictionary<int, Func<CubeGround>> All = new()
    {
        [21] = Roof,
        [22] = Pond,
        [23] = Wall,
        [24] = Harbour,
        [25] = Deck,
        [26] = Street,
        [28] = Shaft,
        [29] = Crater,
        [30] = Pits,
        [74] = Pier,
    };

    /// <summary>Those that cubes are too coarse for.</summary>
    public static readonly Dictionary<int, Func<SolidGround>> Round = new()
    {
        [27] = Silos,
    };

    /// <summary>One wide roof above low, dark ones.</summary>
    private static CubeGround Roof() => new CubeGround()
        .Field(5, Dark, isHole: static p => MathF.Abs(p.X) < 27 && p.Y is > 27 and < 113)
        .Block(-20, 35, 20, 105, 14, Light)
        .Block(-10, 65, 10, 95, 20, Dark);

    /// <summary>Square ponds, each between four roofs that lie round it like the sails of a mill.</summary>
    private static CubeGround Pond()
    {
        Vector2 near = new(-3, 35), far = new(3, 105);
        return new CubeGround()
            .Field(4.5f, Dark, isHole: p => IsIn(p, near, 24, 24) || IsIn(p, far, 24, 24))
            .Sails(near, isLeftward: false)
            .Sails(far, isLeftward: true);
    }

    private static CubeGround Sails(this CubeGround ground, Vector2 middle, bool isLeftward)
    {
        const float kPond = 12, kOuter = 26, kHigh = 13, kLow = 9;
        float side = isLeftward ? -1 : 1;
        for (int i = 0; i < 4; i++)
        {
            // from one corner of the pond along its side, and out over the next corner
            Vector2 a = Turn(new(-kOuter, kPond)), b = Turn(new(kPond, kOuter));
            ground.Block(MathF.Min(a.X, b.X), MathF.Min(a.Y, b.Y), MathF.Max(a.X, b.X), MathF.Max(a.Y, b.Y), i % 2 == 0 ? kHigh : kLow, Light);

            Vector2 Turn(Vector2 p)
            {
                for (int turn = 0; turn < i; turn++) p = new Vector2(p.Y, -p.X);
                return middle + p with { X = p.X * side };
            }
        }
        return ground;
    }

    /// <summary>One long wall slants across the town and back, with a moat before it.</summary>
    private static CubeGround Wall()
    {
        const float kSwing = 20, kTurn = CubeGround.kLength / 2, kTop = 16, kMoat = 25, kBank = 5.1f;
        Vector2 left = new(-kSwing, 0), right = new(kSwing, kTurn), back = new(-kSwing, CubeGround.kLength), moat = new(kMoat, 0);
        return new CubeGround()
            .Field(5, Dark, isHole: static p => p.X - (kSwing - MathF.Abs(p.Y - kTurn) * 2 * kSwing / kTurn) is > 0 and < kMoat)
            .Bar(left, right, kTop, Light)
            .Bar(right, back, kTop - 0.15f, Light)
            .Bar(left + moat, right + moat, kBank, Dark)
            .Bar(right + moat, back + moat, kBank - 0.15f, Dark);
    }

    /// <summary>Two quays, and a long mole from each of them.</summary>
    private static CubeGround Harbour() => new CubeGround()
        .Block(-34, -5, -24, 135, 12, Dark)
        .Block(24, -5, 34, 135, 12, Dark)
        .Block(-24, -5, -14, 135, 8, Light)
        .Block(14, -5, 24, 135, 8, Light)
        .Block(-14, 30, 7, 40, 7.9f, Light)
        .Block(-7, 100, 14, 110, 7.9f, Light);

    /// <summary>A round landing deck with a raised rim, open where the road crosses it.</summary>
    private static CubeGround Deck()
    {
        const float kDeck = 4.5f, kRim = 12.5f, kGate = 17;
        var middle = new Vector2(0, 70);
        return new CubeGround()
            .Block(-17, 53, 17, 87, kDeck, Dark)
            .Ring(middle, 21, kRim, Light, from: kGate, to: 180 - kGate)
            .Ring(middle, 21, kRim, Light, from: 180 + kGate, to: 360 - kGate)
            .Bar(new(0, 0), new(0, 53), kDeck, Dark)
            .Bar(new(0, 87), new(0, 140), kDeck, Dark);
    }

    /// <summary>A deep, straight street between tall walls. The next one is half a hundred further.</summary>
    private static CubeGround Street() => new CubeGround()
        .Field(14, Light, isHole: static p => MathF.Abs(p.X) is < 15 or (> 35 and < 65) || p.Y is > 65 and < 75);

    /// <summary>One huge round shaft after the other. What narrows in it shows through the glass.</summary>
    private static CubeGround Shaft()
    {
        const float kRadius = 21, kBelow = 12, kHole = 22.5f;
        Vector2 near = new(-4, 35), far = new(4, 105);
        return new CubeGround()
            .Field(4.5f, Dark, isHole: p => Vector2.Distance(p, near) < kHole || Vector2.Distance(p, far) < kHole)
            .Ring(near, kRadius, 13, Light)
            .Ring(far, kRadius, 13, Light)
            .Ring(near, kBelow, -6, Dark)
            .Ring(far, kBelow, -6, Dark);
    }

    /// <summary>Steps down into a crater with four corners.</summary>
    private static CubeGround Crater()
    {
        var middle = new Vector2(0, 70);
        return new CubeGround()
            .Field(5, Dark, isHole: p => MathF.Abs(p.X) + MathF.Abs(p.Y - middle.Y) < 50)
            .Square(middle, 32, 14, Light, degrees: 45)
            .Square(middle, 22, -5, Dark, degrees: 45)
            .Square(middle, 12, -15, Light, degrees: 45);
    }

    /// <summary>Two square pits in one frame. A trench joins them.</summary>
    private static CubeGround Pits()
    {
        const float kTop = 10;
        var ground = new CubeGround().Field(5, Dark, isHole: static p => MathF.Abs(p.X) < 35 && p.Y % 70 is > 15 and < 55);
        foreach (float z in new[] { 35, 105 })
            ground
                .Block(-33, z - 23, 33, z - 13, kTop, Light)
                .Block(-33, z + 13, 33, z + 23, kTop, Light)
                .Block(-33, z - 13, -23, z + 13, kTop, Light)
                .Block(23, z - 13, 33, z + 13, kTop, Light)
                .Block(-5, z - 14, 5, z - 4, kTop - 0.1f, Light)
                .Block(-5, z + 4, 5, z + 14, kTop - 0.1f, Light);
        return ground;
    }

    /// <summary>One pier with the base of a lighthouse. The next ones lie outside the view.</summary>
    private static CubeGround Pier()
    {
        var ground = new CubeGround();
        foreach (float x in new[] { -38.4f, 0, 38.4f })
            ground.Block(x - 9, 0, x + 9, 95, 8, Light).Ring(new(x, 106), 7, 12, Light).Stack(x, 106, 12.1f, Light);
        return ground;
    }

    /// <summary>Three round lids side by side, again and again. One row passes in a bar.</summary>
    private static SolidGround Silos()
    {
        const float kApart = 19.2f, kRow = CubeGround.kLength / 5, kTop = 6, kField = 0.5f, kLid = 0.85f;
        const float kFirst = 25.6f; // so that a row lies where its darts leave it when a bar begins
        const float kSocket = 8.6f, kRadius = 7;
        const int kCorners = 18;
        var ground = new SolidGround(CubeGround.kLength);
        for (float z = kFirst; z < CubeGround.kLength; z += kRow)
            for (int lid = -1; lid <= 1; lid++)
            {
                var middle = new Vector2(lid * kApart, z);
                Vector2 corner = new Vector2(kApart, kRow) / 2;
                ground.Plate(SolidGround.Circle(middle, kRadius, kCorners), kTop - 0.5f, kLid);
                ground.PlateAround(
                    middle, SolidGround.Circle(middle, kSocket, kCorners), middle - corner, middle + corner, kTop, kField);
            }
        return ground;
    }

    private static bool IsIn(Vector2 p, Vector2 middle, float halfWidth, float halfLength) =>
        MathF.Abs(p.X - middle.X) < halfWidth && MathF.Abs(p.Y - middle.Y) < halfLength;
}
