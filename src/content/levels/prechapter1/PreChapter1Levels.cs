/*
 * Ties the full name of each level script and map of the first pre-chapter to the method that
 * writes it or to its map.
 */
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>The level scripts of the first pre-chapter, by name.</summary>
internal static class PreChapter1Levels
{
    /// <summary>
    /// Scripts and maps share this prefix, so both tables are asked with names like
    /// "SLV/PreChapter/101-110/stageP102_1".
    /// </summary>
    private const string kFolder = "SLV/PreChapter/101-110/";

    public static readonly Dictionary<string, Action<StageScore>> Scripts = new()
    {
        [kFolder + "_stageP101_110_settings_color"] = PreChapter1Settings.Color,
        [kFolder + "_stageP101_110_settings00"] = PreChapter1Settings.Start,
        [kFolder + "stageP101_1"] = StageP101.Play,
        [kFolder + "stageP102_1"] = StageP102.Play,
        [kFolder + "stageP103_1"] = StageP103.Play,
    };

    public static readonly Dictionary<string, SMP_HEAD> Maps = new()
    {
        [kFolder + StageP102Ground.kName] = StageP102Ground.Map,
    };
}
