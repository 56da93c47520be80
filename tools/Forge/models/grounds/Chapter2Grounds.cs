using System.Numerics;
using static Quorvane.Forge.CubeGround.Tone;

namespace Quorvane.Forge;

/// <summary>The working town: each stage by its number.</summary>
internal static class Chapter2Grounds
{
    public static readonly Dictionary<int, Func<CubeGround>> All = new()
    {
        [36] = Wells,
    };

    /// <summary>Round wells in a calm square.</summary>
    private static CubeGround Wells()
    {
        Vector2 left = new(-18, 35), right = new(18, 105);
        const float kWell = 20, kKerb = 17;
        return new CubeGround()
            .Field(-6, Dark, isHole: p => Vector2.Distance(p, left) < kWell || Vector2.Distance(p, right) < kWell)
            .Ring(left, kKerb, -3, Light)
            .Ring(right, kKerb, -3, Light);
    }
}
