/*
 * Settles a finished play. EnterGain notes the progress before, records the missions, works out
 * each part of the pay, notes the progress after and adds the whole sum once. Its steps depend on
 * each other: the old state must be read before SetMissionSuccess changes it, and the rewards for
 * completing something need both states. The returned ApPlayGain holds the single parts as well as
 * the starting values, so a caller can show how the totals grew.
 */
using Quorvane.Game;

namespace Quorvane.App;

// What a play pays: AP for its missions and values, once more of the same as a bonus, and AP for what it completed.
public partial class ApMain
{
    /// <summary>
    /// Comes to 1, so the bonus equals the amount it is based on.
    /// </summary>
    private const double kGainBonusRate = 100 * 0.01;
    private const ApStage kTutorial2 = ApStage.kTutorial_1 + 1;

    /// <summary>By chapter.</summary>
    private static readonly int[] kChapterClearedAp = [1000, 3000, 5000, 10000, 30000];

    /// <summary>Counts the missions and pays all AP of a play, and tells what was there before.</summary>
    private ApPlayGain EnterGain(ApResultData result)
    {
        bool isTutorial = result.m_game_mode == ApGameMode.kTutorial;
        int chapter = ApDefinition.GetChapterFromStage(result.m_stage);
        // Everything in here is the state before the play counts, so it has to be read before the
        // missions, the tutorial flag and the AP are changed below.
        var gain = new ApPlayGain
        {
            m_before = GetProgress(result),
            m_ap_from = CmnLvUp.Instance.GetAp(),
            m_point_from = GetPointsTowardsLastStage(result),
            m_has_points = isTutorial
                ? result.m_stage == ApStage.kTutorial_1
                : result.m_stage != ApDefinition.GetLastStageInChapter(chapter, result.m_game_mode),
            m_is_first_lesson = isTutorial && !IsOthersSaveFlag(ApOthersSaveFlag.kTutorialEnd),
        };
        // Raises the success counts that GrantMissions reads, so it must come first.
        SetMissionSuccess(result.m_stage, result.m_mission_success);
        if (isTutorial) SetOthersSaveFlag(ApOthersSaveFlag.kTutorialEnd, true);
        GrantMissions(result, gain);
        // Tutorials pay for missions only; their term AP keeps its initial values.
        if (!isTutorial) GrantTerms(result, gain.m_term_ap);
        // Taken after both grants, since PlayAp depends on what they filled in.
        gain.m_bonus_ap = CalcGainBonus(gain.PlayAp);

        // The same questions as for m_before, now that the missions are recorded; the two together
        // show what this play completed.
        gain.m_after = GetProgress(result);
        if (result.m_game_mode == ApGameMode.kChapter)
            gain.m_has_new_lvup_items = CmnLvUp.Instance.UpdateItemLock(gain.m_after.PlayableChapter, GetLvUpExUnlockFlag());
        if (gain.IsMissionCompleted) gain.m_missions_completed_ap = CalcMissionCompletedAp(result);
        if (gain.IsChapterCleared) gain.m_chapter_cleared_ap = GetChapterClearedAp(result);
        // The only place here where AP is added, so the amounts above are just figures until this
        // line.
        CmnLvUp.Instance.AddAp(gain.PlayAp + gain.m_bonus_ap + gain.m_missions_completed_ap + gain.m_chapter_cleared_ap);
        return gain;
    }

    private ApStageProgress GetProgress(ApResultData result)
    {
        ApStage stage = result.m_stage;
        ApGameMode mode = result.m_game_mode;
        bool isCompleted = IsMissionCompleted(stage);
        // The chapter values keep their defaults, as a tutorial belongs to no chapter's progress.
        if (mode == ApGameMode.kTutorial)
            return new ApStageProgress { IsMissionCompleted = isCompleted, IsMissionPointPassed = IsClearedMissionPoint(stage) };

        int chapter = ApDefinition.GetChapterFromStage(stage);
        return new ApStageProgress
        {
            IsMissionCompleted = isCompleted,
            IsMissionPointPassed = IsUnlockedChapterStage(ApDefinition.GetLastStageInChapter(chapter, mode)),
            IsChapterCleared = IsClearedChapter(chapter, mode),
            PlayableChapter = GetLatestPlayableChapter(mode),
            IsTutorial2Unlocked = IsUnlockedTutorialStage(kTutorial2),
        };
    }

    /// <summary>
    /// A tutorial counts the points of its own stage, other modes those of the whole chapter.
    /// </summary>
    private int GetPointsTowardsLastStage(ApResultData result) => result.m_game_mode == ApGameMode.kTutorial
        ? GetMissionPoint(result.m_stage)
        : GetMissionPointInChapter(ApDefinition.GetChapterFromStage(result.m_stage), result.m_game_mode);

    /// <summary>The first success pays in full, and only it brings mission points.</summary>
    private void GrantMissions(ApResultData result, ApPlayGain gain)
    {
        // Without a mission spec the count has to be 0, because the body reads the spec without a
        // check.
        for (int i = CmnMissionSpec.GetMissionNum(result.m_mission_spec) - 1; i >= 0; i--)
        {
            // Bit i stands for mission i. With three missions and the value 5, binary 101,
            // missions 2 and 0 are paid and mission 1 is skipped.
            if ((result.m_mission_success >> i & 1) == 0) continue;
            CmnMissionUnitSpec mission = result.m_mission_spec!.m_mission[i];
            // Already includes this play, so 1 means the first success, not 0.
            int count = GetMissionSuccessCount(result.m_stage, i);
            int ap = (int)mission.m_ap;
            // Outside tutorials, repeats can still pay, by a rule that also weighs difficulty and
            // mode. A tutorial mission pays its full AP once and 0 from then on.
            if (result.m_game_mode != ApGameMode.kTutorial)
                ap = CmnMission.GetSuccessAp(ap, count, result.m_difficulty, result.m_game_mode);
            else if (count != 1) ap = 0;
            gain.m_mission_ap[i] = ap;
            // Where m_has_points is false, as in a chapter's last stage, there is nothing left to
            // collect points for.
            if (count == 1 && gain.m_has_points) gain.m_mission_point[i] = (int)mission.m_pt;
        }
    }

    /// <summary>
    /// The position in the array tells which value the AP is for, so readers must use the same
    /// indices. Index 3 is not written here.
    /// </summary>
    private static void GrantTerms(ApResultData result, int[] ap)
    {
        (ApDifficulty difficulty, ApGameMode mode) = (result.m_difficulty, result.m_game_mode);
        ap[0] = CmnMission.CalcApByScore(result.m_score, difficulty, mode);
        ap[1] = CmnMission.CalcApByScoreMulti(result.m_score_multi, difficulty, mode);
        ap[2] = CmnMission.CalcApByDestRate(result.m_destruction_rate, difficulty, mode);
        ap[4] = CmnMission.CalcApByItems((uint)result.m_items, difficulty, mode);
    }

    /// <summary>
    /// The cast drops any fraction, which matters only if the rate stops being a whole number.
    /// </summary>
    private static int CalcGainBonus(int ap) => (int)(kGainBonusRate * ap);

    private static int CalcMissionCompletedAp(ApResultData result)
    {
        const int kLeastInTrueChapter = 1000;
        int total = CmnMissionSpec.GetTotalAP(result.m_mission_spec);
        int ap = result.m_game_mode == ApGameMode.kTrueChapter ? Math.Max(3 * total, kLeastInTrueChapter) : 2 * total;
        // The bonus is added here already, so the caller must not apply it again. A total of 600
        // gives 1200 and, with the bonus, 2400. In a true chapter a total of 300 gives 900, is
        // raised to 1000 and ends at 2000.
        return ap + CalcGainBonus(ap);
    }

    /// <summary>The true chapters are their own reward.</summary>
    private static int GetChapterClearedAp(ApResultData result) => result.m_game_mode switch
    {
        ApGameMode.kChapter => kChapterClearedAp[ApDefinition.GetChapterFromStage(result.m_stage)],
        ApGameMode.kPreChapter => 50,
        _ => 0,
    };
}
