using Quorvane.App;

namespace Quorvane.Game;

// What the table says of an item, whoever plays.
public sealed partial class CmnLvUp
{
    public static int GetMaxLv(CmnLvUpType type) => GetSpec(type).MaxLv;

    /// <summary>The AP from a level to the next, or -1 when there is none.</summary>
    public static int GetRequiredAp(CmnLvUpType type, int lv) => lv < GetMaxLv(type) ? GetSpec(type).Ap[lv] : -1;

    /// <summary>Whether the number has no item.</summary>
    public static bool IsDummyItem(CmnLvUpType type) => GetMaxLv(type) == 0;

    public static string GetLabel(CmnLvUpType type) => CmnLocalization.GetStringLvUp(GetSpec(type).Label);

    public static string? GetInfoLabel(CmnLvUpType type) =>
        GetSpec(type).InfoLabel is { } key ? CmnLocalization.GetStringLvUp(key) : null;

    public static float GetParamF32(CmnLvUpType type, int lv, int index) => GetSpec(type).Work!.Get(lv, index);

    /// <summary>Cut off, not rounded.</summary>
    public static int GetParamS32(CmnLvUpType type, int lv, int index) => (int)GetParamF32(type, lv, index);

    private static CmnLvUpItemSpec GetSpec(CmnLvUpType type) => CmnLvUpData.kLvUpItemSpec[(int)type];
}
