/*
 * Maps each stage number to the scripts it plays, through a table built once when the class is
 * initialised. MakeTable first puts one shared default spec in every slot, then writes over the
 * slots of the test flights, the tutorial and the three kinds of chapters, whose level classes
 * each supply a folder and a text with one stage per line. MakeSpec turns such a line into script
 * names. Afterwards a lookup is a plain array access, while the endless getters answer with the
 * shared default spec and the factory getters with null.
 */
using Quorvane.App;
using Quorvane.Content;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>Which level scripts make up a stage. The endless modes have none in this game.</summary>
public static class GmLevelSpecData
{
    /// <summary>
    /// Must exceed the highest stage number in use: a larger one throws while the table is built or
    /// read.
    /// </summary>
    private const int kStages = 152;

    /// <summary>
    /// Has to stay above the table, because static fields are initialised in textual order and
    /// MakeTable reads this one. Below it, the slots without scripts would hold null.
    /// </summary>
    private static readonly STG_LEVEL_SPEC kDummyLevelSpec = new();
    private static readonly STG_LEVEL_SPEC[] kLevelSpecTable = MakeTable();

    public static STG_LEVEL_SPEC GetLevelSpec(ApStage stage) => kLevelSpecTable[(int)stage];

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
        AddStages(0, TestFlightLevels.kFolder, TestFlightLevels.kStages);
        AddStages(ApDefinition.GetFirstStage(ApGameMode.kTutorial), TutorialLevels.kFolder, TutorialLevels.kStages);
        AddChapters(
            ApGameMode.kPreChapter,
            (PreChapter1Levels.kFolder, PreChapter1Levels.kStages),
            (PreChapter2Levels.kFolder, PreChapter2Levels.kStages),
            (PreChapter3Levels.kFolder, PreChapter3Levels.kStages));
        AddChapters(
            ApGameMode.kChapter,
            (Chapter1Levels.kFolder, Chapter1Levels.kStages),
            (Chapter2Levels.kFolder, Chapter2Levels.kStages),
            (Chapter3Levels.kFolder, Chapter3Levels.kStages),
            (Chapter4Levels.kFolder, Chapter4Levels.kStages),
            (Chapter5Levels.kFolder, Chapter5Levels.kStages));
        AddChapters(
            ApGameMode.kTrueChapter,
            (TrueChapter1Levels.kFolder, TrueChapter1Levels.kStages),
            (TrueChapter2Levels.kFolder, TrueChapter2Levels.kStages),
            (TrueChapter3Levels.kFolder, TrueChapter3Levels.kStages),
            (TrueChapter4Levels.kFolder, TrueChapter4Levels.kStages),
            (TrueChapter5Levels.kFolder, TrueChapter5Levels.kStages));
        return table;

        void AddChapters(ApGameMode mode, params (string Folder, string Stages)[] chapters)
        {
            // A chapter's position in the argument list is its zero-based index within the mode,
            // so reordering the arguments moves scripts to other stages.
            for (int i = 0; i < chapters.Length; i++)
                AddStages(ApDefinition.GetFirstStageInChapter(i, mode), chapters[i].Folder, chapters[i].Stages);
        }

        void AddStages(ApStage first, string folder, string stages)
        {
            // Each line takes the next stage number: three lines from stage 10 fill 10, 11 and 12.
            // A line break at the end would count as one more stage and overwrite the slot that
            // follows.
            foreach (string stage in stages.Split('\n')) table[(int)first++] = MakeSpec(folder, stage);
        }
    }

    /// <summary>Names stand in the chapter's folder, those with a slash in front at the top.</summary>
    private static STG_LEVEL_SPEC MakeSpec(string folder, string scripts) => new(Array.ConvertAll(
        scripts.Split(' '), name => new STG_LEVEL_CONTENT(name.StartsWith('/') ? name[1..] : folder + name)));
}
