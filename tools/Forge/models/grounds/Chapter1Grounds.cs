using System.Numerics;
using static Quorvane.Forge.CubeGround.Tone;

namespace Quorvane.Forge;

/// <summary>The town by the water: each stage by its number, and true ones that don't show their sister's place.</summary>
internal static class Chapter1Grounds
{
    public static readonly Dictionary<int, Func<CubeGround>> All = new()
    {
        [21] = Roof,
        [23] = Wall,
        [24] = Harbour,
        [26] = Street,
        [28] = Shaft,
        [74] = Pier,
    };

    /// <summary>Those that cubes are too coarse for.</summary>
    public static readonly Dictionary<int, Func<SolidGround>> Round = new()
    {
        [22] = Lanterns,
        [25] = LandingDecks,
        [27] = Silos,
        [29] = Raid,
        [30] = Balances,
    };

    /// <summary>One wide roof above low, dark ones.</summary>
    private static CubeGround Roof() => new CubeGround()
        .Field(5, Dark, isHole: static p => MathF.Abs(p.X) < 27 && p.Y is > 27 and < 113)
        .Block(-20, 35, 20, 105, 14, Light)
        .Block(-10, 65, 10, 95, 20, Dark);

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

    /// <summary>Paper lanterns hang over the roofs.</summary>
    private static SolidGround Lanterns() => new SolidGround(CubeGround.kLength)
        .Box(-78, 0, 78, CubeGround.kLength, 5, 0.36f)
        .Lantern(new Vector2(-9, 24), 9)
        .Lantern(new Vector2(9, 71), 9)
        .Lantern(new Vector2(-3, 117), 9);

    /// <summary>Landing decks over open water, with a bridge from each to the next.</summary>
    private static SolidGround LandingDecks()
    {
        const float kDeck = 11.5f, kMark = 13;
        SolidGround ground = new(CubeGround.kLength);
        foreach (float z in new[] { 35, 105 })
            ground.LandingDeck(new Vector2(0, z), kDeck, kMark).Box(-5, z + 25.5f, 5, z + 44.5f, kDeck - 0.2f, 0.5f);
        return ground;
    }

    /// <summary>Bombs in a long row, and the crater of one before them.</summary>
    private static SolidGround Raid()
    {
        const float kField = 5, kBomb = 9;
        return new SolidGround(CubeGround.kLength)
            .Crater(new Vector2(3, 23), 13, 0, CubeGround.kLength, kField)
            .Bomb(new Vector2(-10, 66), kBomb)
            .Bomb(new Vector2(9, 111), kBomb);
    }

    /// <summary>A hole with a torn rim that leans outward.</summary>
    private static SolidGround Crater(this SolidGround ground, Vector2 middle, float radius, float z1, float z2, float field)
    {
        const float kSlope = 5, kRim = 3.5f;
        Vector2[] inner = Torn(middle, radius), outer = Torn(middle, radius + kSlope);
        ground.FieldAround(middle, inner, z1, z2, field, 0.4f);
        for (int a = 0, b = inner.Length - 1; a < inner.Length; b = a++)
            ground.Slope([inner[a], inner[b], outer[b], outer[a]], p => inner.Contains(p) ? field + kRim : field, 0.9f);
        return ground;
    }

    private static Vector2[] Torn(Vector2 middle, float radius)
    {
        float[] reach = [1, 0.84f, 1.1f, 0.9f, 1.06f, 0.82f, 1, 1.12f, 0.86f, 1.04f, 0.88f, 1.1f];
        return [.. reach.Select((part, i) => middle + SolidGround.Polar(i * 360f / reach.Length, radius * part))];
    }

    /// <summary>Two weights on a balance, again and again.</summary>
    private static SolidGround Balances()
    {
        const float kField = 5;
        SolidGround ground = new SolidGround(CubeGround.kLength).Box(-78, 0, 78, CubeGround.kLength, kField, 0.4f);
        return ground.Balance(new Vector2(0, 7), 10).Balance(new Vector2(0, 77), 10);
    }
}
