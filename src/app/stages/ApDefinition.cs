/*
 * Does the arithmetic between a stage's number and its mode, its chapter and its place there. A
 * mode owns a block of consecutive numbers: GetGameModeFromStage finds the block, GetFirstStage
 * its start, and chapters and indices are counted from there, beginning with 0. GetStageInChapter
 * leads back from chapter and index to the stage. The ranges and counts here repeat the numbers of
 * ApStage, so they have to change together.
 */
namespace Quorvane.App;

/// <summary>How stages, chapters and game modes belong together.</summary>
public static partial class ApDefinition
{
    /// <summary>By difficulty: the score that earns another life, again and again.</summary>
    public static readonly uint[] kExtendScoreEvery = [20000000, 20000000, 20000000, 30000000, 40000000];

    /// <summary>
    /// Shared by the chapters and the true chapters: 5 * 10 = 50 stages each, 21 to 70 and 71 to
    /// 120.
    /// </summary>
    private const int kChapterNum = 5;
    private const int kStageNum = 10;
    private const int kPreChapterNum = 3;
    private const int kPreChapterStageNum = 3;
    private const int kTutorialNum = 10;
    private const int kChallengeNum = 5;

    /// <summary>
    /// Numbers outside the named ranges count as kChapter, even gaps such as 135, so a result says
    /// nothing about whether the stage exists; IsStage does.
    /// </summary>
    public static ApGameMode GetGameModeFromStage(ApStage stage) => (int)stage switch
    {
        0 => ApGameMode.kTestFlight,
        >= 1 and <= 15 => ApGameMode.kTutorial,
        >= 71 and <= 120 => ApGameMode.kTrueChapter,
        >= 121 and <= 129 => ApGameMode.kPreChapter,
        131 or 132 => ApGameMode.kEndless,
        133 or 134 => ApGameMode.kAccel,
        >= 141 and <= 145 or 151 => ApGameMode.kChallenge,
        _ => ApGameMode.kChapter,
    };

    public static ApStage GetFirstStage(ApGameMode mode) => mode switch
    {
        ApGameMode.kTutorial => ApStage.kTutorial_1,
        ApGameMode.kTestFlight => ApStage.kTestFlight,
        ApGameMode.kTrueChapter => ApStage.kFirst_TrueChapter01,
        ApGameMode.kPreChapter => ApStage.kFirst_PreChapter01,
        ApGameMode.kEndless => ApStage.kFirst_Endless,
        ApGameMode.kAccel => ApStage.kFirst_Accel,
        ApGameMode.kChallenge => ApStage.kFirst_Challenge,
        _ => ApStage.kFirst_Chapter01,
    };

    /// <summary>
    /// Covers only the unbroken block: the last challenge is 141 + 5 - 1 = 145, not kAllChallenge.
    /// </summary>
    public static ApStage GetLastStage(ApGameMode mode) => GetFirstStage(mode) + GetStageNum(mode) - 1;

    private static int GetStageNum(ApGameMode mode) => mode switch
    {
        ApGameMode.kTutorial => kTutorialNum,
        ApGameMode.kTestFlight => 1,
        ApGameMode.kPreChapter => kPreChapterNum * kPreChapterStageNum,
        ApGameMode.kEndless or ApGameMode.kAccel => 2,
        ApGameMode.kChallenge => kChallengeNum,
        _ => kChapterNum * kStageNum,
    };

    /// <summary>
    /// The index isn't checked; one that is too large leads out of the mode.
    /// </summary>
    public static ApStage GetStage(ApGameMode mode, int index) => GetFirstStage(mode) + index;

    public static bool IsChapterModeSeries(ApGameMode mode) =>
        mode is ApGameMode.kChapter or ApGameMode.kTrueChapter or ApGameMode.kPreChapter;

    public static bool HasMissions(ApGameMode mode) => mode == ApGameMode.kTutorial || IsChapterModeSeries(mode);

    // Chapters, counted from 0 within their mode. The other modes are one chapter 0.

    public static int GetChapterNum(ApGameMode mode) => mode == ApGameMode.kPreChapter ? kPreChapterNum : kChapterNum;

    /// <summary>
    /// All chapters of a mode are equally long, whatever the chapter. GetChapterFromStage relies on
    /// that when it passes 0.
    /// </summary>
    public static int GetStageNumInChapter(int chapter, ApGameMode mode) =>
        mode == ApGameMode.kPreChapter ? kPreChapterStageNum : kStageNum;

    public static int GetChapterFromStage(ApStage stage)
    {
        ApGameMode mode = GetGameModeFromStage(stage);
        if (!IsChapterModeSeries(mode)) return 0;
        int index = stage - GetFirstStage(mode);
        // Stage 61 gives (61 - 21) / 10 = 4, the fifth chapter. The clamp matters for gaps that
        // count as kChapter: 140 would give 11 and becomes 4.
        return Math.Clamp(index / GetStageNumInChapter(0, mode), 0, GetChapterNum(mode) - 1);
    }

    /// <summary>
    /// Chapter 2 of the true chapters starts at 71 + 2 * 10 = 91. Modes without chapters ignore the
    /// chapter.
    /// </summary>
    public static ApStage GetFirstStageInChapter(int chapter, ApGameMode mode) =>
        IsChapterModeSeries(mode) ? GetFirstStage(mode) + chapter * GetStageNumInChapter(chapter, mode) : GetFirstStage(mode);

    /// <summary>
    /// Chapter 1 of the pre-chapters ends at 124 + 3 - 1 = 126.
    /// </summary>
    public static ApStage GetLastStageInChapter(int chapter, ApGameMode mode) =>
        IsChapterModeSeries(mode)
            ? GetFirstStageInChapter(chapter, mode) + GetStageNumInChapter(chapter, mode) - 1
            : GetLastStage(mode);

    /// <summary>A stage of the chapter mode as the screen counts it: 2, 5 is the fifth stage of the second chapter.</summary>
    public static ApStage ChapterStage(int chapter, int number) =>
        GetStageInChapter(chapter - 1, number - 1, ApGameMode.kChapter);

    /// <summary>
    /// Nothing keeps the index within the chapter: index 10 of chapter 0 is already stage 31.
    /// </summary>
    public static ApStage GetStageInChapter(int chapter, int index, ApGameMode mode) =>
        GetFirstStageInChapter(chapter, mode) + index;

    /// <summary>
    /// The lower bound catches gaps before a block: 16 counts as kChapter and would give 16 - 21 =
    /// -5.
    /// </summary>
    public static int GetStageIndexInChapterFromStage(ApStage stage) =>
        Math.Max(stage - GetFirstStageInChapter(GetChapterFromStage(stage), GetGameModeFromStage(stage)), 0);

    // Single kinds of stages.

    public static int GetTutorialFromStage(ApStage stage) => Math.Clamp(stage - ApStage.kTutorial_1, 0, kTutorialNum - 1);

    /// <summary>0 to 4, or -1 for the run through all challenges.</summary>
    public static int GetChallengeFromStage(ApStage stage) =>
        stage == ApStage.kAllChallenge ? -1 : Math.Clamp(stage - ApStage.kFirst_Challenge, 0, kChallengeNum - 1);

    /// <summary>
    /// Undoes GetChallengeFromStage, with -1 for the run through all.
    /// </summary>
    public static ApStage GetChallengeStage(int index) =>
        index == -1 ? ApStage.kAllChallenge : ApStage.kFirst_Challenge + index;

    /// <summary>
    /// Counts through both extra modes: 131 and 132 give 0 and 1, 133 and 134 give 2 and 3.
    /// </summary>
    public static int GetExtraStageIndexFromStage(ApStage stage) => stage - ApStage.kFirst_Endless;

    public static bool IsExtraStage(ApStage stage) =>
        GetGameModeFromStage(stage) is ApGameMode.kEndless or ApGameMode.kAccel;

    /// <summary>
    /// True for the tenth stage of a chapter, such as 30 or 80. Pre-chapters have none.
    /// </summary>
    public static bool IsIncludeBossBattleInChapterStage(ApStage stage)
    {
        ApGameMode mode = GetGameModeFromStage(stage);
        return mode is ApGameMode.kChapter or ApGameMode.kTrueChapter
            && stage == GetLastStageInChapter(GetChapterFromStage(stage), mode);
    }

    // The stages 6 to 9 of a chapter, true or not.

    public static bool Is206_209(ApStage stage) =>
        IsSixthToNinth(stage, ApStage.kFirst_Chapter02) || IsSixthToNinth(stage, ApStage.kFirst_TrueChapter02);

    public static bool Is506_509(ApStage stage) =>
        IsSixthToNinth(stage, ApStage.kFirst_Chapter05) || IsSixthToNinth(stage, ApStage.kFirst_TrueChapter05);

    /// <summary>
    /// Counted from 0, so 5 to 8; for a chapter that starts at 31 these are 36 to 39. The tenth
    /// stage stays out.
    /// </summary>
    private static bool IsSixthToNinth(ApStage stage, ApStage firstOfChapter) => stage - firstOfChapter is >= 5 and <= 8;

    /// <summary>Challenges keep one record a difficulty, all other stages one for all of them.</summary>
    public static bool HasPlayDataOnEachDifficulty(ApStage stage) => GetGameModeFromStage(stage) == ApGameMode.kChallenge;

    /// <summary>
    /// Leaves out the gaps 11 to 20, 130, 135 to 140 and 146 to 150, which GetGameModeFromStage
    /// would still give a mode.
    /// </summary>
    public static bool IsStage(int stage) =>
        stage is >= 0 and <= 10 or >= 21 and <= 129 or >= 131 and <= 134 or >= 141 and <= 145 or 151;
}
