using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>Finds the level scripts of the game by their names. They are written out when they are asked for.</summary>
public static class LevelScripts
{
    public const string kRootDir = "SLV/";

    private static readonly Dictionary<string, Action<StageScore>> s_scripts = StaticTables
        .FindMethods<LevelScriptAttribute, Action<StageScore>>()
        .ToDictionary(static script => kRootDir + script.Attribute.Name, static script => script.Method);

    public static IEnumerable<string> Names => s_scripts.Keys;

    public static SLV_HEAD? Find(string name) => FindSheet(name)?.ToScript();

    /// <summary>A script that isn't one of the game's.</summary>
    public static SLV_HEAD Write(Action<StageScore> write) => new StageSheet(write).ToScript();

    internal static StageSheet? FindSheet(string name) =>
        s_scripts.TryGetValue(name, out Action<StageScore>? write) ? new StageSheet(write) : null;
}
