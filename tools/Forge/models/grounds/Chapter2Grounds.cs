using System.Numerics;
using static Quorvane.Forge.CubeGround;
using static Quorvane.Forge.CubeGround.Tone;

namespace Quorvane.Forge;

/// <summary>The working town: each stage by its number. Roofs are dark and low, and what a place is known by is light.</summary>
internal static class Chapter2Grounds
{
    private const float kRoof = -6;

    public static readonly Dictionary<int, Func<CubeGround>> All = new()
    {
        [31] = Canal,
        [32] = Crossroads,
        [33] = Dam,
        [34] = Boulevard,
        [35] = Gate,
        [36] = Wells,
        [37] = Plinths,
        [38] = Hall,
        [39] = Furnace,
        [40] = DryDock,
    };

    /// <summary>Dark water between pale quays, and one bridge.</summary>
    private static CubeGround Canal()
    {
        const float kQuay = 20, kBridge = 96;
        return new CubeGround()
            .Field(kRoof, Dark, isHole: p => MathF.Abs(p.X) < kQuay)
            .Bar(new(-kQuay, 0), new(-kQuay, kLength), -2, Light)
            .Bar(new(kQuay, 0), new(kQuay, kLength), -2, Light)
            .Bar(new(-kQuay - 5, kBridge), new(kQuay + 5, kBridge), 3, Light);
    }

    /// <summary>Two streets that cross between pale kerbs.</summary>
    private static CubeGround Crossroads()
    {
        const float kStreet = 15, kKerb = 19, kMiddle = 70;
        var ground = new CubeGround().Field(kRoof, Dark, isHole: p => MathF.Abs(p.X) < kStreet || MathF.Abs(p.Y - kMiddle) < kStreet);
        foreach (int x in new[] { -1, 1 })
            foreach (int z in new[] { -1, 1 })
            {
                Vector2 corner = new(x * kKerb, kMiddle + z * kKerb);
                ground.Bar(corner with { Y = corner.Y - z * kSize / 2 }, corner with { Y = z > 0 ? kLength : 0 }, -2, Light)
                    .Bar(corner with { X = corner.X + x * kSize / 2 }, corner with { X = x * kHalfWidth }, -2, Light);
            }
        return ground;
    }

    /// <summary>Two canals beside one long dam, which widens to a round head.</summary>
    private static CubeGround Dam()
    {
        const float kBank = 29, kHead = 96;
        var ground = new CubeGround()
            .Bar(new(-3, 0), new(-3, kLength), 1, Light)
            .Bar(new(3, 0), new(3, kLength), 1, Light)
            .Ring(new(0, kHead), 8, 3, Light);
        for (float z = 0; z < kLength; z += kSize)
            for (float x = kBank; x <= kHalfWidth; x += kSize)
                ground.Stack(x, z, kRoof, Dark, isWall: x == kBank).Stack(-x, z, kRoof, Dark, isWall: x == kBank);
        return ground;
    }

    /// <summary>A broad road round square islands.</summary>
    private static CubeGround Boulevard()
    {
        const float kKerb = 28, kStep = 8;
        var ground = new CubeGround().Field(kRoof, Dark, isHole: p => MathF.Abs(p.X) < kKerb);
        foreach (float z in new float[] { 35, 105 })
        {
            for (int i = 0; i < 9; i++)
            {
                (int a, int b) = (i % 3 - 1, i / 3 - 1);
                if (i != 4) ground.Stack((a + b) * kStep * 0.7071f, z + (a - b) * kStep * 0.7071f, -3, Light, degrees: 45);
            }
            ground.Stack(0, z, -1, Dark, degrees: 45);
        }
        return ground;
    }

    /// <summary>A thick wall across the way, and the road through a gap in it.</summary>
    private static CubeGround Gate()
    {
        const float kRoad = 5, kWall = 70, kGap = 7, kThickness = 28;
        var ground = new CubeGround().Field(kRoof, Dark, isHole: p => MathF.Abs(p.X) < kRoad);
        foreach (int side in new[] { -1, 1 })
            for (int i = -1; i <= 1; i++)
            {
                float z = kWall + i * (kThickness - kSize) / 2;
                ground.Bar(new(side * kGap, z), new(side * kHalfWidth, z), 5, Light);
            }
        return ground;
    }

    /// <summary>
    /// Three round wells in a calm square. The middle one lies where the stage stops, and the others pass when drones rise.
    /// </summary>
    private static CubeGround Wells()
    {
        (Vector2 Middle, float Kerb)[] wells = [(new(0, 62), 15), (new(-23, 30), 11), (new(23, 30), 11)];
        var ground = new CubeGround().Field(kRoof, Dark, isHole: p => wells.Any(well => Vector2.Distance(p, well.Middle) < well.Kerb));
        foreach ((Vector2 middle, float kerb) in wells) ground.Ring(middle, kerb, -2, Light);
        return ground;
    }

    /// <summary>Two rows of round plinths.</summary>
    private static CubeGround Plinths()
    {
        const float kRow = 15, kPlinths = 3;
        var ground = new CubeGround();
        for (int i = 0; i < kPlinths; i++)
            foreach (int side in new[] { -1, 1 })
            {
                Vector2 middle = new(side * kRow, (i + 0.5f) * kLength / kPlinths);
                ground.Ring(middle, 6, -1, Light).Stack(middle.X, middle.Y, -1, Light);
            }
        return ground;
    }

    /// <summary>One long hall without a roof, between walls without windows.</summary>
    private static CubeGround Hall()
    {
        const float kWall = 20, kFront = 35, kBack = 105, kDoor = 11;
        var ground = new CubeGround();
        for (float z = kFront; z <= kBack; z += kSize)
            for (float x = -10; x <= 10; x += kSize) ground.Stack(x, z, kRoof, Dark);
        foreach (int side in new[] { -1, 1 })
        {
            ground.Bar(new(side * kWall, kFront - 5), new(side * kWall, kBack + 5), 6, Light);
            foreach (float z in new[] { kFront, kBack }) ground.Bar(new(side * kDoor, z), new(side * kWall, z), 6, Light);
        }
        return ground;
    }

    /// <summary>A round pit with steps down to the melt. The stage stops over it.</summary>
    private static CubeGround Furnace()
    {
        Vector2 middle = new(0, 62);
        return new CubeGround()
            .Field(kRoof, Dark, isHole: p => Vector2.Distance(p, middle) < 22)
            .Ring(middle, 22, 0, Light)
            .Ring(middle, 15, -5, Dark);
    }

    /// <summary>A dry dock in the shape of the hull that was built in it.</summary>
    private static CubeGround DryDock()
    {
        // Half of the outline, from the stern to the bow
        Vector2[] side = [new(0, 12), new(14, 15), new(18, 35), new(18, 75), new(12, 103), new(0, 128)];
        var ground = new CubeGround().Field(kRoof, Dark, isHole: p => MathF.Abs(p.X) < GetWidth(side, p.Y));
        for (int i = 1; i < side.Length; i++)
            ground.Bar(side[i - 1], side[i], -1, Light).Bar(side[i - 1] * new Vector2(-1, 1), side[i] * new Vector2(-1, 1), -1, Light);
        return ground;
    }

    private static float GetWidth(Vector2[] side, float z)
    {
        for (int i = 1; i < side.Length; i++)
            if (z >= side[i - 1].Y && z < side[i].Y)
                return float.Lerp(side[i - 1].X, side[i].X, (z - side[i - 1].Y) / (side[i].Y - side[i - 1].Y));
        return 0;
    }
}
