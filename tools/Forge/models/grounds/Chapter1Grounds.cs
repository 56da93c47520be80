using System.Numerics;

namespace Quorvane.Forge;

/// <summary>The town by the water: each stage by its number, and true ones that don't show their sister's place.</summary>
internal static class Chapter1Grounds
{
    private const float kLength = 140;
    private const float kDeep = -30; // where the glass is too clear to hide the foot of a wall
    private const int kSlabs = 14;

    public static readonly Dictionary<int, Func<SolidGround>> All = new()
    {
        [21] = Streams,
        [22] = Lanterns,
        [23] = Wall,
        [24] = Harbour,
        [25] = LandingDecks,
        [26] = Street,
        [27] = Silos,
        [28] = Shaft,
        [29] = Raid,
        [30] = Balances,
        [71] = Roof,
        [74] = Pier,
    };

    /// <summary>One long wall slants across the town and back, with a moat before it.</summary>
    private static SolidGround Wall()
    {
        const float kHalfWidth = 78, kSwing = 20, kTurn = kLength / 4, kHalf = 5.8f, kBank = 19.2f, kKerb = 11.6f, kField = 5, kTop = 16;
        return new SolidGround(kLength) { BandFoot = kDeep, Slabs = kSlabs }
            .Band(Line(-kHalf), Line(kHalf), kTop, 1)
            .Field(Border(-kHalfWidth), Line(-kHalf), kField, 0.5f)
            .Band(Line(kBank), Line(kBank + kKerb), kField, 0.5f)
            .Field(Line(kBank + kKerb), Border(kHalfWidth), kField, 0.5f);

        static Vector2[] Line(float x) => [new(x, 0), new(x - kSwing, kTurn), new(x + kSwing, kLength - kTurn), new(x, kLength)];
        static Vector2[] Border(float x) => [.. Line(0).Select(p => p with { X = x })];
    }

    /// <summary>One huge round shaft after the other. What narrows in it shows through the glass.</summary>
    private static SolidGround Shaft()
    {
        const float kField = 4.5f, kTop = 13, kLedge = -6;
        SolidGround ground = new(kLength) { BandFoot = kDeep, Slabs = kSlabs };
        foreach ((float x, float z) in new[] { (-4f, kLength / 4), (4f, kLength * 3 / 4) })
        {
            Vector2 middle = new(x, z);
            Vector2[] outer = SolidGround.Circle(middle, 26.5f, 17), inner = SolidGround.Circle(middle, 16, 17);
            ground.Rim(inner, outer, kTop, 1)
                .FieldAround(middle, outer, z - kLength / 4, z + kLength / 4, kField, 0.5f)
                .Rim(SolidGround.Circle(middle, 7, 11), SolidGround.Circle(middle, 17, 11), kLedge, 0.5f);
        }
        return ground;
    }

    /// <summary>One wide roof above low, dark ones.</summary>
    private static SolidGround Roof()
    {
        var middle = new Vector2(0, 100);
        return new SolidGround(kLength)
            .FieldAround(middle, [new(-25, 62), new(-25, 138), new(25, 138), new(25, 62)], 0, kLength, 5, 0.4f)
            .Box(-20, 68, 20, 132, 14, 0.85f)
            .Box(-10, 96, 10, 124, 20, 0.5f);
    }

    /// <summary>One pier with the base of a lighthouse. The next ones lie outside the view.</summary>
    private static SolidGround Pier()
    {
        SolidGround ground = new(kLength);
        foreach (float x in new[] { -38.4f, 0, 38.4f })
            ground.Box(x - 9, 45, x + 9, kLength, 8, 1)
                .Box(x - 6, 48, x + 6, kLength - 3, 8.3f, 0.6f, foot: 8)
                .Disc(new Vector2(x, 13), 12, 8, 12, 0.7f, turn: 22.5f)
                .Disc(new Vector2(x, 13), 6, 8, 16, 1, turn: 22.5f);
        return ground;
    }

    /// <summary>A stream that parts round islands, and comes together again.</summary>
    private static SolidGround Streams()
    {
        const int kParts = 20;
        const float kHalfWidth = 78, kWater = 20, kBank = 3.5f, kField = 5, kEdge = 7.5f, kIsland = 8, kHalf = 27;
        Vector2[] Line(float aside) => [.. Enumerable.Range(0, kParts + 1).Select(i => Bend(aside, i * kLength / kParts))];
        Vector2[] Border(float x) => [.. Line(0).Select(p => p with { X = x })];
        SolidGround ground = new SolidGround(kLength)
            .Band(Border(-kHalfWidth), Line(-kWater - kBank), kField, 0.4f)
            .Band(Line(-kWater - kBank), Line(-kWater), kEdge, 1)
            .Band(Line(kWater), Line(kWater + kBank), kEdge, 1)
            .Band(Line(kWater + kBank), Border(kHalfWidth), kField, 0.4f);
        foreach (float z in new[] { 35, 105 })
        {
            Vector2[] shore = Island(z, 1), inland = Island(z, 0.62f);
            ground.Rim(inland, shore, kEdge, 1).Plate(inland, kField, 0.45f);
        }
        return ground;

        static Vector2 Bend(float x, float z) => new(x + 9 * MathF.Sin(z * MathF.Tau / kLength), z);

        // Pointed where the water parts and where it meets
        static Vector2[] Island(float z, float size) => [.. Enumerable.Range(0, 16).Select(i =>
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 16);
            return Bend(size * kIsland * sin * MathF.Abs(sin), z + size * kHalf * cos);
        })];
    }

    /// <summary>An anchor in the water between two quays, and then the next.</summary>
    private static SolidGround Harbour()
    {
        SolidGround ground = new(kLength);
        foreach (int side in new[] { -1, 1 })
            ground.Box(side * 16, 0, side * 25, kLength, 8, 0.8f).Box(side * 25, 0, side * 78, kLength, 10, 0.4f);
        return ground.Anchor(new Vector2(0, 34), 7).Anchor(new Vector2(0, 104), 7);
    }

    /// <summary>A deep, straight street between tall walls, with kerbs and lane marks. The next one is half a hundred further.</summary>
    private static SolidGround Street()
    {
        const float kHalf = 15, kKerb = 3, kRoof = 14, kRoad = 4.6f, kMark = 1.1f, kApart = 50, kCrossing = 65;
        SolidGround ground = new(kLength);
        ground.Box(-78, 0, 78, kLength, kRoad, 0.28f);
        foreach (float x in new[] { -kApart, 0, kApart })
            for (float z = 5; z < kLength; z += 20)
                ground.Plate([new(x - kMark, z), new(x - kMark, z + 10), new(x + kMark, z + 10), new(x + kMark, z)], kRoad + 0.3f, 1);
        foreach (float x in new[] { -kApart, 0 })
            foreach ((float from, float to) in new[] { (0f, kCrossing), (kCrossing + 10, kLength) })
                ground.Box(x + kHalf - kKerb, from, x + kApart - kHalf + kKerb, to, kRoad + 1.5f, 0.6f)
                    .Box(x + kHalf, from, x + kApart - kHalf, to, kRoof, 0.85f);
        return ground;
    }

    /// <summary>Three round lids side by side, again and again. One row passes in a bar.</summary>
    private static SolidGround Silos()
    {
        const float kApart = 19.2f, kRow = kLength / 5, kTop = 6, kField = 0.5f, kLid = 0.85f;
        const float kFirst = 25.6f; // so that a row lies where its darts leave it when a bar begins
        const float kSocket = 8.6f, kRadius = 7;
        const int kCorners = 18;
        var ground = new SolidGround(kLength);
        for (float z = kFirst; z < kLength; z += kRow)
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
    private static SolidGround Lanterns() => new SolidGround(kLength)
        .Box(-78, 0, 78, kLength, 5, 0.36f)
        .Lantern(new Vector2(-9, 24), 9)
        .Lantern(new Vector2(9, 71), 9)
        .Lantern(new Vector2(-3, 117), 9);

    /// <summary>Landing decks over open water, with a bridge from each to the next.</summary>
    private static SolidGround LandingDecks()
    {
        const float kDeck = 11.5f, kMark = 13;
        SolidGround ground = new(kLength);
        foreach (float z in new[] { 35, 105 })
            ground.LandingDeck(new Vector2(0, z), kDeck, kMark).Box(-5, z + 25.5f, 5, z + 44.5f, kDeck - 0.2f, 0.5f);
        return ground;
    }

    /// <summary>Bombs in a long row, and the crater of one before them.</summary>
    private static SolidGround Raid()
    {
        const float kField = 5, kBomb = 9;
        return new SolidGround(kLength)
            .Crater(new Vector2(3, 23), 13, 0, kLength, kField)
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
        SolidGround ground = new SolidGround(kLength).Box(-78, 0, 78, kLength, kField, 0.4f);
        return ground.Balance(new Vector2(0, 7), 10).Balance(new Vector2(0, 77), 10);
    }
}
