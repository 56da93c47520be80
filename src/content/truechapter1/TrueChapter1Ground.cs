using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>Where crates stand in the first chapter's places when the morning comes.</summary>
internal static class TrueChapter1Ground
{
    public const string kHouses = "stageT106_ground";
    public const string kSilos = "stageT107_ground";
    public const string kYards = "stageT109_ground";

    [LevelMap(TrueChapter1Levels.kFolder + kHouses)]
    public static readonly SMP_HEAD Houses = Repeat(34, "", "", "", "", "", "c   c");

    [LevelMap(TrueChapter1Levels.kFolder + kSilos)]
    public static readonly SMP_HEAD Silos = Repeat(34, "", "", " c c ", "", "", "");

    [LevelMap(TrueChapter1Levels.kFolder + kYards)]
    public static readonly SMP_HEAD Yards = Repeat(20, " c c ", "", "", "  c  ", "", "");

    /// <summary>Lays the map out, and passes three of its chips in a bar.</summary>
    public static void Lay(StageScore stage, string name)
    {
        stage.Map(name);
        stage.ScrollSpeed(3f * GmStageMapData.kChipSize / StageScore.kBar);
    }

    private static SMP_HEAD Repeat(int times, params string[] block) =>
        Chapter1Crates.Draw([.. Enumerable.Repeat(block, times).SelectMany(static rows => rows)]);
}
