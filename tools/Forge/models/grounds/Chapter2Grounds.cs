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
        [37] = Plinths,
        [40] = DryDock,
    };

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
