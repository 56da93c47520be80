using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>The kinds of enemies of all families.</summary>
public static class EnemyKinds
{
    /// <summary>kDummy: no stage calls it, but it can stand as a target for a while.</summary>
    private static readonly EnemyKind s_nobody = EnemyKind.Unbreakable(GmEmyAppearanceType.kDummy).Exists(180);

    private static readonly Dictionary<GmEnemyType, EnemyKind> s_written = StaticTables.Find<EnemyKindTable>()
        .SelectMany(table => table)
        .ToDictionary(kind => kind.Key, kind => kind.Value);

    /// <summary>By number. Throws when a kind would spoil a play.</summary>
    public static GMS_ENEMY_SPEC_TABLE[] Load()
    {
        var kinds = new GMS_ENEMY_SPEC_TABLE[(int)GmEnemyType.kNum];
        for (GmEnemyType type = 0; type < GmEnemyType.kNum; type++)
        {
            kinds[(int)type] = Find(type).Make();
            if (EnemyChecker.Check(kinds[(int)type]) is [var finding, ..]) throw new FormatException($"{type}: {finding}");
            if (GmBossCores.Rests.TryGetValue(type, out int rests) && kinds[(int)type].m_rest != rests)
                throw new FormatException($"{type}: it has {kinds[(int)type].m_rest} lives, but its grades need {rests}.");
        }
        return kinds;
    }

    internal static bool IsWritten(GmEnemyType type) => s_written.ContainsKey(type);

    internal static EnemyKind Find(GmEnemyType type) => s_written.GetValueOrDefault(type, s_nobody);
}
