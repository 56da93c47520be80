namespace Quorvane.Game;

/// <summary>What the special weapons share.</summary>
public static class GmPlySpecialSystem
{
    // By level
    public static readonly GmPlySpecialType[] kSupportingSpecial =
        [GmPlySpecialType.kBlade, GmPlySpecialType.kDecoy, GmPlySpecialType.kBarrier];
    public static readonly GmPlySpecialType[] kOffensiveSpecial =
        [GmPlySpecialType.kHomingLaser, GmPlySpecialType.kHyper, GmPlySpecialType.kTime];

    public static bool IsPlayReadySE { get; set; } = true;

    public static void Setup() => IsPlayReadySE = true;

    public static void Update(float elapsed)
    {
    }

    public static void TearDown()
    {
    }
}
