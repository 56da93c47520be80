namespace Quorvane.Game;

/// <summary>
/// The cores of bosses, which have classes of their own. Everybody else comes from the pool of enemies. Stages call the
/// remixes, whose names have a "Re"; the first forms wait in the folder "closed" for the modes that are not open.
/// </summary>
public static class GmBossCores
{
    /// <summary>Add each boss here.</summary>
    internal static readonly Dictionary<GmEnemyType, Func<GmBoss>> Makers = new()
    {
        [GmEnemyType.kBoss01Core] = static () => new GmBoss01(),
        [GmEnemyType.kBoss01ReCoreChapter] = static () => new GmBoss01Re(),
        [GmEnemyType.kBoss01ReCore] = static () => new GmBoss01Re(),
        [GmEnemyType.kBoss02Core] = static () => new GmBoss02(),
        [GmEnemyType.kBoss02ReCore] = static () => new GmBoss02Re(),
        [GmEnemyType.kBoss03Core] = static () => new GmBoss03(),
        [GmEnemyType.kBoss03ReCoreChapter] = static () => new GmBoss03Re(),
        [GmEnemyType.kBoss03ReCore] = static () => new GmBoss03Re(),
        [GmEnemyType.kBoss04Core] = static () => new GmBoss04(),
        [GmEnemyType.kBoss04ReCore] = static () => new GmBoss04Re(),
        [GmEnemyType.kBoss05Core] = static () => new GmBoss05(),
        [GmEnemyType.kBoss05ReCore] = static () => new GmBoss05Re(),
    };

    /// <summary>How many lives the grades of a core use up. With one too many it would never leave the stage.</summary>
    internal static readonly Dictionary<GmEnemyType, int> Rests = new()
    {
        [GmEnemyType.kBoss01Core] = 5,
        [GmEnemyType.kBoss01ReCoreChapter] = 4,
        [GmEnemyType.kBoss01ReCore] = 5,
        [GmEnemyType.kBoss02Core] = 1,
        [GmEnemyType.kBoss02ReCore] = 1,
        [GmEnemyType.kBoss03Core] = 1,
        [GmEnemyType.kBoss03ReCoreChapter] = 3,
        [GmEnemyType.kBoss03ReCore] = 1,
        [GmEnemyType.kBoss04Core] = 1,
        [GmEnemyType.kBoss04ReCore] = 1,
        [GmEnemyType.kBoss05Core] = 5,
        [GmEnemyType.kBoss05ReCore] = 2,
    };

    public static IReadOnlyCollection<GmEnemyType> All => Makers.Keys;

    /// <summary>None for kinds that are no core.</summary>
    public static GmBoss? Make(GmEnemyType type) => Makers.TryGetValue(type, out Func<GmBoss>? make) ? make() : null;
}
