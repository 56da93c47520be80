/*
 * Maps the full key of each script to the method that writes it, and the key of each map to its
 * ground. Scripts are held as delegates, so listing one does not run it, while a map's value is
 * read when the class is initialised.
 */
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>The level scripts of the first chapter, by name.</summary>
internal static class Chapter1Levels
{
    private const string kFolder = "SLV/Chapter/101-110/";

    /// <summary>
    /// A repeated key would silently replace the earlier entry, not throw.
    /// </summary>
    public static readonly Dictionary<string, Action<StageScore>> Scripts = new()
    {
        [kFolder + "_stage101_110_settings_color"] = Chapter1Settings.Color,
        [kFolder + "_stage101_110_settings00"] = Chapter1Settings.Start,
        [kFolder + "stage101_1"] = Stage101.Play,
        [kFolder + "stage102_1"] = Stage102.Play,
        [kFolder + "stage103_1"] = Stage103.Play,
        [kFolder + "stage104_1"] = Stage104.Play,
        [kFolder + "stage105_1"] = Stage105.Approach,
        [kFolder + "stage105_2"] = Stage105.Fight,
    };

    public static readonly Dictionary<string, SMP_HEAD> Maps = new()
    {
        [kFolder + Stage104Ground.kName] = Stage104Ground.Map,
    };
}
