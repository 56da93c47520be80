/*
 * Derives what the player has reached, and what that opens, from the play records in memory.
 * Mission counters become a bit mask of achieved missions, the mask becomes points, and the points
 * of a chapter's last stage decide whether the chapter is cleared and the next one opens. No
 * unlock is stored: a call works it out again, which lets SetResult ask before and after it
 * updates a record and compare. Only SetMissionSuccess and SetDispNewInLvUpType write here, and
 * only to memory; WriteSaveData brings the change to disk. Chapter arguments count from 0.
 */
using Quorvane.Game;

namespace Quorvane.App;

// What the player has reached, and what that opens.
public partial class ApMain
{
    private const int kClearedMissionPoint = 999; // more than this is a cleared stage
    private const int kBonusButtonEvery = 4;
    /// <summary>
    /// Counted from 0, so the third chapter has to be cleared.
    /// </summary>
    private const int kRateChapter = 2;

    private static readonly string[] kDifficultyNames = ["NOVICE", "EASY", "NORMAL", "HARD", "HEAVEN"];

    /// <summary>The missions that open levelling items of their own, in the order of the items' numbers.</summary>
    private static readonly (ApStage Stage, int Mission)[] kExtraUnlocks =
    [
        (ApDefinition.ChapterStage(2, 5), 6), (ApDefinition.ChapterStage(2, 9), 4),
        (ApDefinition.ChapterStage(3, 5), 7), (ApDefinition.ChapterStage(3, 9), 6),
        (ApDefinition.ChapterStage(4, 5), 4), (ApDefinition.ChapterStage(4, 9), 6),
    ];

    /// <summary>
    /// The enum's value is the index, so the names must stay in the enum's order; a value outside 0
    /// to 4 throws.
    /// </summary>
    public static string GetDifficultyStr(ApDifficulty difficulty) => kDifficultyNames[(int)difficulty];

    private static ref SYS_SAVE_DATA_PLAY_RAW Records => ref SysSave.PlayData.Raw;

    /// <summary>
    /// Returns a reference into the save data. A caller that changes the record takes it into a ref
    /// local, as SetMissionSuccess does, so that the change lands there. ApDifficulty.kNum is a
    /// valid argument: it selects the record that belongs to no single difficulty.
    /// </summary>
    private static ref SYS_SAVE_DATA_STAGE GetRecord(ApStage stage, ApDifficulty difficulty) =>
        ref Records.GetStage(stage, difficulty);

    // Single stages.

    public SYS_SAVE_DATA_HIGH_SCORE GetHighScore(ApStage stage, ApDifficulty difficulty) =>
        GetRecord(stage, difficulty).m_high_score;

    /// <summary>Over all difficulties.</summary>
    public int GetPlayCount(ApStage stage)
    {
        // Such a stage is counted in the kNum record alone. For the others the loop stops before
        // kNum, so that record does not enter the sum.
        if (!ApDefinition.HasPlayDataOnEachDifficulty(stage)) return GetPlayCount(stage, ApDifficulty.kNum);
        int sum = 0;
        for (ApDifficulty d = 0; d < ApDifficulty.kNum; d++) sum += GetPlayCount(stage, d);
        return sum;
    }

    public int GetPlayCount(ApStage stage, ApDifficulty difficulty) => (int)GetRecord(stage, difficulty).m_play_count;

    /// <summary>
    /// Reads one record and adds nothing up: the caller must know whether the stage counts its
    /// clears under a difficulty or under kNum.
    /// </summary>
    public int GetClearCount(ApStage stage, ApDifficulty difficulty) => (int)GetRecord(stage, difficulty).m_clear_count;

    public ApStagePlayFlag GetStagePlayFlag(ApStage stage, ApDifficulty difficulty) =>
        (ApStagePlayFlag)GetRecord(stage, difficulty).m_play_flag;

    public uint GetTotalPlayCount() => Records.m_total_play_count;

    // Missions. Their counters are kept over all difficulties.

    public int GetMissionSuccessCount(ApStage stage, int index) =>
        (uint)index < CmnMissionSpec.kCmnMissionMax ? GetRecord(stage, ApDifficulty.kNum).m_mission_count[index] : 0;

    /// <summary>Counts every mission whose bit is set.</summary>
    public void SetMissionSuccess(ApStage stage, uint success)
    {
        ref SYS_SAVE_DATA_STAGE record = ref GetRecord(stage, ApDifficulty.kNum);
        for (int i = 0; i < CmnMissionSpec.kCmnMissionMax; i++)
        {
            // Bit i stands for mission i, so 0b101 counts missions 0 and 2. A counter stops at
            // 65535, because a wrap to 0 would make GetAchievedMissions take the mission for one
            // never achieved.
            if ((success >> i & 1) != 0 && record.m_mission_count[i] < ushort.MaxValue) record.m_mission_count[i]++;
        }
    }

    /// <summary>
    /// Goes by which missions were achieved, not how often: a counter of 1 and one of 50 set the
    /// same bit in the mask.
    /// </summary>
    public int GetMissionPoint(ApStage stage) =>
        CmnMissionSpec.GetTotalPoint(CmnMissionSpec.GetLevelSpec((int)stage), GetAchievedMissions(stage));

    public bool IsMissionCompleted(ApStage stage) => GetAchievedMissionNum(stage) == GetMissionNum(stage);

    /// <summary>
    /// The limit itself is not enough: 999 points leave the stage uncleared, 1000 clear it.
    /// </summary>
    public bool IsClearedMissionPoint(ApStage stage) => GetMissionPoint(stage) > kClearedMissionPoint;

    private static int GetMissionNum(ApStage stage) => CmnMissionSpec.GetMissionNum(CmnMissionSpec.GetLevelSpec((int)stage));

    private uint GetAchievedMissions(ApStage stage)
    {
        // Only the missions in the stage's level spec are looked at. With three missions and the
        // counters 2, 0 and 1, the mask is 0b101.
        uint achieved = 0;
        for (int i = GetMissionNum(stage) - 1; i >= 0; i--)
        {
            if (GetMissionSuccessCount(stage, i) > 0) achieved |= 1u << i;
        }
        return achieved;
    }

    private int GetAchievedMissionNum(ApStage stage) => BitOperations.PopCount(GetAchievedMissions(stage));

    // Chapters.

    /// <summary>Without the last stage, which these points open.</summary>
    public int GetMissionPointInChapter(int chapter, ApGameMode mode)
    {
        int sum = 0;
        ApStage last = ApDefinition.GetLastStageInChapter(chapter, mode);
        // Relies on the stages of a chapter having consecutive enum values, as do the two methods
        // below.
        for (ApStage s = ApDefinition.GetFirstStageInChapter(chapter, mode); s < last; s++) sum += GetMissionPoint(s);
        return sum;
    }

    public int GetMissionCountInChapter(int chapter, ApGameMode mode)
    {
        int sum = 0;
        ApStage last = ApDefinition.GetLastStageInChapter(chapter, mode);
        // Here the last stage is included, and stages never played count too, so this is the total
        // that GetMissionClearCountInChapter is measured against.
        for (ApStage s = ApDefinition.GetFirstStageInChapter(chapter, mode); s <= last; s++) sum += GetMissionNum(s);
        return sum;
    }

    public int GetMissionClearCountInChapter(int chapter, ApGameMode mode)
    {
        int sum = 0;
        ApStage last = ApDefinition.GetLastStageInChapter(chapter, mode);
        for (ApStage s = ApDefinition.GetFirstStageInChapter(chapter, mode); s <= last; s++)
        {
            // A stage without a recorded play adds nothing, whatever its mission counters say.
            if (GetPlayCount(s) > 0) sum += GetAchievedMissionNum(s);
        }
        return sum;
    }

    /// <summary>
    /// Decided by the mission points of the last stage, not by its clear count: finishing that
    /// stage with 999 points or fewer does not clear the chapter.
    /// </summary>
    public bool IsClearedChapter(int chapter, ApGameMode mode) =>
        IsClearedMissionPoint(ApDefinition.GetLastStageInChapter(chapter, mode));

    public bool IsUnlockedChapter(int chapter, ApGameMode mode) => chapter == 0 || IsClearedChapter(chapter - 1, mode);

    public bool IsUnlockedChapterStage(ApStage stage)
    {
        ApGameMode mode = ApDefinition.GetGameModeFromStage(stage);
        int chapter = ApDefinition.GetChapterFromStage(stage);
        // Two gates in turn: the chapter must be open, and its last stage also needs more than 999
        // points from the stages before it.
        if (!IsUnlockedChapter(chapter, mode)) return false;
        return stage != ApDefinition.GetLastStageInChapter(chapter, mode)
            || GetMissionPointInChapter(chapter, mode) > kClearedMissionPoint;
    }

    public int GetLatestPlayableChapter(ApGameMode mode)
    {
        // Searches from the last chapter down, so the highest open one wins. If only chapters 0
        // and 1 of five are cleared, 4 and 3 are passed over and 2 is returned. The search ends at
        // 0 without asking, as the first chapter is open from the start.
        int chapter = ApDefinition.GetChapterNum(mode) - 1;
        while (chapter > 0 && !IsUnlockedChapter(chapter, mode)) chapter--;
        return chapter;
    }

    // Modes and screens.

    public bool IsUnlockedTrueChapterMode() => GetClearCount(ApDefinition.GetLastStage(ApGameMode.kChapter), ApDifficulty.kNum) > 0;

    public bool IsShowCreditButton() => IsUnlockedTrueChapterMode();

    public bool IsUnlockedChallengeMode() => false;

    public bool IsUnlockedExtraMode() => false;

    public bool IsUnlockedExtraStage(ApStage stage) => false;

    public bool IsShowGameServiceButtonInTitle() => false;

    /// <summary>Each chapter opens its challenge. -1 when none is open.</summary>
    public int GetLatestPlayableChallenge()
    {
        // Unlike GetLatestPlayableChapter, this asks whether the chapter itself is cleared, so it
        // can run down to -1. SetResult relies on that order: a first open challenge, 0, is
        // greater than -1.
        int challenge = ApDefinition.GetChapterNum(ApGameMode.kChapter) - 1;
        while (challenge >= 0 && !IsClearedChapter(challenge, ApGameMode.kChapter)) challenge--;
        return challenge;
    }

    /// <summary>Open once the last challenge was cleared at whatever difficulty.</summary>
    public bool IsUnlockedChallengeAll()
    {
        ApStage last = ApDefinition.GetLastStage(ApGameMode.kChallenge);
        for (ApDifficulty d = 0; d < ApDifficulty.kNum; d++)
        {
            // One clear is enough. The records of the single difficulties are asked, not the one
            // under kNum.
            if (GetClearCount(last, d) > 0) return true;
        }
        return false;
    }

    /// <summary>A tutorial opens with what it teaches.</summary>
    public bool IsUnlockedTutorialStage(ApStage stage) => GetTutorialNumber(stage) switch
    {
        1 => true,
        2 => IsBombMissionAchieved(),
        3 => CmnLvUp.Instance.IsUnlockedItemAutoCollectAtLeastOne(),
        4 => CmnLvUp.Instance.IsUnlockedPlayerTypeSwitch(),
        >= 5 and <= 10 => CmnLvUp.Instance.IsUnlockedSp(GetTutorialSpType(stage)),
        _ => false,
    };

    private bool IsBombMissionAchieved()
    {
        // The first mission, index 0, of any one of these four stages is enough.
        for (int number = 6; number <= 9; number++)
        {
            if (GetMissionSuccessCount(ApDefinition.ChapterStage(1, number), 0) > 0) return true;
        }
        return false;
    }

    /// <summary>From 1.</summary>
    private static int GetTutorialNumber(ApStage stage) => stage - ApStage.kTutorial_1 + 1;

    /// <summary>
    /// Must cover the same numbers, 5 to 10, that IsUnlockedTutorialStage passes on; a new special
    /// tutorial needs a case in both. Example: kTutorial_1 + 4 has number 5 and gives kHyper.
    /// </summary>
    private static GmPlySpecialType GetTutorialSpType(ApStage stage) => GetTutorialNumber(stage) switch
    {
        5 => GmPlySpecialType.kHyper,
        6 => GmPlySpecialType.kBarrier,
        7 => GmPlySpecialType.kHomingLaser,
        8 => GmPlySpecialType.kBlade,
        9 => GmPlySpecialType.kTime,
        10 => GmPlySpecialType.kDecoy,
        _ => GmPlySpecialType.kNone,
    };

    /// <summary>Whoever came this far is asked to rate the game, where there is a store to do it in.</summary>
    public bool IsShowRate() => kStoreUrl.Length > 0 && Settings.m_is_rated == 0 && IsClearedChapter(kRateChapter, ApGameMode.kChapter);

    /// <summary>
    /// SetResult raises the count first, so the button comes with plays 4, 8, 12 and so on. A count
    /// of 0 also answers true.
    /// </summary>
    public bool IsDispBonusButtonInResult() => GetTotalPlayCount() % kBonusButtonEvery == 0;

    // Levelling.

    /// <summary>Bit i: the i-th mission that opens levelling items was achieved.</summary>
    public uint GetLvUpExUnlockFlag()
    {
        uint flag = 0;
        for (int i = 0; i < kExtraUnlocks.Length; i++)
        {
            // The place in kExtraUnlocks is the bit, so reordering the table changes what each bit
            // opens. If only the third entry was achieved, the result is 1 << 2, which is 4.
            if (GetMissionSuccessCount(kExtraUnlocks[i].Stage, kExtraUnlocks[i].Mission) > 0) flag |= 1u << i;
        }
        return flag;
    }

    /// <summary>
    /// One bit for each type, 32 to a word: type 35 is bit 3 of word 1. The shift binds tighter
    /// than the &amp;, so the mask is built first.
    /// </summary>
    public bool IsDispNewInLvUpType(CmnLvUpType type) =>
        (Settings.m_lv_up_new_flag[(int)type / 32] & 1u << (int)type % 32) != 0;

    /// <summary>
    /// Uses the same word and bit as IsDispNewInLvUpType; the two must change together.
    /// </summary>
    public void SetDispNewInLvUpType(CmnLvUpType type, bool isOn) =>
        SetBits(ref Settings.m_lv_up_new_flag[(int)type / 32], 1u << (int)type % 32, isOn);
}
