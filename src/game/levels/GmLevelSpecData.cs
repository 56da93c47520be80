using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>Which level scripts make up a stage. The endless modes have none in this game.</summary>
public static class GmLevelSpecData
{
    private const int kStages = 152;

    private static readonly string[] s_chapters =
        [GmLevelLists.kChapter1, GmLevelLists.kChapter2, GmLevelLists.kChapter3, GmLevelLists.kChapter4, GmLevelLists.kChapter5];

    private static readonly string[] s_pre_chapters =
        [GmLevelLists.kPreChapter1, GmLevelLists.kPreChapter2, GmLevelLists.kPreChapter3];

    private static readonly STG_LEVEL_SPEC kDummyLevelSpec = new();
    private static readonly STG_LEVEL_SPEC[] kLevelSpecTable = MakeTable();

    public static STG_LEVEL_SPEC GetLevelSpec(ApStage stage) => kLevelSpecTable[(int)stage];

    /// <summary>
    /// The first script of the stage that isn't there, if any. Such a stage must not start: it would end at once, as cleared.
    /// </summary>
    public static string? FindMissingScript(ApStage stage)
    {
        foreach (STG_LEVEL_CONTENT level in GetLevelSpec(stage).m_levels)
        {
            string name = StgLevelContents.RootDir + level.m_fname;
            if (StgLevelContents.LoadScript(name) == null) return name;
        }
        return null;
    }

    public static IStgLevelContentsProgramFactory? GetFactory(ApStage stage) => null;

    public static STG_LEVEL_SPEC GetEndlessLevelSpec(int difficulty) => kDummyLevelSpec;

    public static STG_LEVEL_SPEC GetEndlessSettingsLevelSpec(int difficulty) => kDummyLevelSpec;

    public static STG_LEVEL_SPEC GetEndlessBossLevelSpec() => kDummyLevelSpec;

    public static STG_LEVEL_SPEC GetEndlessBonusLevelSpec() => kDummyLevelSpec;

    public static IStgLevelContentsProgramFactory? GetEndlessFactory() => null;

    private static STG_LEVEL_SPEC[] MakeTable()
    {
        var table = new STG_LEVEL_SPEC[kStages];
        Array.Fill(table, kDummyLevelSpec);
        AddStages(table, 0, "TestFlight/", GmLevelLists.kTestFlight);
        AddStages(table, ApDefinition.GetFirstStage(ApGameMode.kTutorial), "Tutorial/", GmLevelLists.kTutorial);
        for (int i = 0; i < s_pre_chapters.Length; i++)
            AddStages(table, GetFirstStage(i, ApGameMode.kPreChapter), GetFolder("PreChapter", i), s_pre_chapters[i]);
        for (int i = 0; i < s_chapters.Length; i++)
        {
            AddStages(table, GetFirstStage(i, ApGameMode.kChapter), GetFolder("Chapter", i), s_chapters[i]);
            ApStage first = GetFirstStage(i, ApGameMode.kTrueChapter);
            AddStages(table, first, GetFolder("TrueChapter", i), ToTrueChapter(first, s_chapters[i]));
        }
        return table;
    }

    private static ApStage GetFirstStage(int chapter, ApGameMode mode) => ApDefinition.GetFirstStageInChapter(chapter, mode);

    private static string GetFolder(string name, int chapter) => $"{name}/{chapter + 1}01-{chapter + 1}10/";

    private static void AddStages(STG_LEVEL_SPEC[] table, ApStage first, string folder, string lines)
    {
        foreach (string line in lines.Split('\n')) table[(int)first++] = MakeSpec(folder, line);
    }

    private static STG_LEVEL_SPEC MakeSpec(string folder, string line) => new(Array.ConvertAll(
        line.Split(' '), name => new STG_LEVEL_CONTENT(name.StartsWith('/') ? name[1..] : folder + name)));

    /// <summary>A T follows the word stage in the names of true chapters.</summary>
    private static string ToTrueChapter(ApStage first, string lines)
    {
        string[] stages = lines.Split('\n');
        for (int i = 0; i < stages.Length; i++)
        {
            stages[i] = GmLevelLists.kTrueChapterExceptions.GetValueOrDefault(first + i)
                ?? string.Join(' ', stages[i].Split(' ').Select(ToTrueName));
        }
        return string.Join('\n', stages);
    }

    private static string ToTrueName(string name) => name.StartsWith('/') ? name : name.Replace("stage", "stageT");
}
