/*
 * Maps each music key to the method that composes its score, so looking up a key composes nothing
 * until the entry is called.
 */
namespace Quorvane.Forge;

/// <summary>All music of the game by the keys under which the game asks for it.</summary>
internal static class Repertoire
{
    /// <summary>
    /// Advance and Duel write the same keys into their scores, so rename both together; a key
    /// listed twice keeps the later entry without an error.
    /// </summary>
    public static readonly Dictionary<string, Func<Score>> All = new()
    {
        ["bgm_title"] = Wake.Title,
        ["bgm_01"] = Wake.Chapter, ["bgm_01_pre"] = Wake.Training, ["bgm_01_black"] = Wake.True,
        ["bgm_04"] = Remember.Chapter, ["bgm_04_pre"] = Remember.Training, ["bgm_04_black"] = Remember.True,
        ["bgm_03"] = Reality.Chapter, ["bgm_03_pre"] = Reality.Training, ["bgm_03_black"] = Reality.True, ["bgm_boss3_black"] = Reality.Boss,
        ["bgm_02"] = Theory.Chapter, ["bgm_02_black"] = Theory.True,
        ["bgm_00"] = Advance.Chapter, ["bgm_00_true"] = Advance.True, ["bgm_00_black"] = Advance.LastFight,
        ["bgm_boss"] = Duel.Boss, ["bgm_boss_black"] = Duel.TrueBoss,
    };
}
