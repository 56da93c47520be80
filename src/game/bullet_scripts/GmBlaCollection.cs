using Quorvane.Content;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>The game's bullet scripts. Built at start-up, only read from then on.</summary>
public static class GmBlaCollection
{
    private static BLA_HEAD[] s_bla = [];

    /// <summary>By number.</summary>
    public static IReadOnlyList<BLA_HEAD> Scripts => s_bla;

    public static void OnBoot() => s_bla = BulletScripts.Load();

    public static void OnTerminate() => s_bla = [];

    /// <summary>None for a number that isn't one.</summary>
    public static BLA_HEAD? GetBLA(GmBlaType type) => (uint)type < (uint)s_bla.Length ? s_bla[(int)type] : null;
}
