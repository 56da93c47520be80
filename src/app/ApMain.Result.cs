using Quorvane.Framework;
using Quorvane.Host;

namespace Quorvane.App;

// The end of a play.
public partial class ApMain
{
    private const int kThumbnailSize = 128;

    private ApResultData m_result = new();

    /// <summary>What the last play came to.</summary>
    public ApResultData GetResult() => m_result;

    /// <summary>
    /// Enters a finished play, whole and once: records, missions and AP. The result then also tells what was there before, for
    /// the screen that shows what is new. The caller writes the files.
    /// </summary>
    public void SetResult(ApResultData result)
    {
        m_result = result;
        if (result.m_replay_mode == StgReplayMode.kPlaying)
        {
            result.m_mission_success = 0; // watching earns nothing
            return;
        }

        bool wasTrueChapter = IsUnlockedTrueChapterMode();
        int oldChallenge = GetLatestPlayableChallenge();
        bool wasChallengeAll = IsUnlockedChallengeAll();
        Records.m_total_play_count++;
        UpdateRecord(result);
        result.m_is_unlock_true_chapter = !wasTrueChapter && IsUnlockedTrueChapterMode();
        result.m_is_unlock_challenge = GetLatestPlayableChallenge() > oldChallenge;
        result.m_is_unlock_challenge_all = !wasChallengeAll && IsUnlockedChallengeAll();
        OfferShareBonus(result);
        result.m_gain = EnterGain(result);
        HostAnalytics.SendEvent("Progress");
    }

    private void UpdateRecord(ApResultData result)
    {
        ref SYS_SAVE_DATA_STAGE record = ref GetRecord(result.m_is_all ? ApStage.kAllChallenge : result.m_stage, result.m_difficulty);
        bool isRunOver = !result.m_is_all || !result.m_is_clear || result.m_stage == ApDefinition.GetLastStage(ApGameMode.kChallenge);
        if (isRunOver) record.m_play_count++;
        if (isRunOver && result.m_is_clear)
        {
            record.m_clear_count++;
            record.m_play_flag |= (byte)GetReachedPlayFlags(result);
        }
        if (GetContinueCount(result) == 0) UpdateHighScore(ref record.m_high_score, result, isRunOver && result.m_is_clear);
    }

    private int GetContinueCount(ApResultData result) => result.m_continue_count + AllContinueUsedCount;

    private ApStagePlayFlag GetReachedPlayFlags(ApResultData result)
    {
        const ApStagePlayFlag kAll = ApStagePlayFlag.kNoMiss | ApStagePlayFlag.kNoBomb | ApStagePlayFlag.kNoContinue;
        ApStagePlayFlag flags = 0;
        if (result.m_death_count == 0) flags |= ApStagePlayFlag.kNoMiss;
        if (result.m_use_bomb_count == 0) flags |= ApStagePlayFlag.kNoBomb;
        if (GetContinueCount(result) == 0) flags |= ApStagePlayFlag.kNoContinue;
        return flags == kAll ? ApStagePlayFlag.kMask_All : flags;
    }

    private static void UpdateHighScore(ref SYS_SAVE_DATA_HIGH_SCORE best, ApResultData result, bool isCleared)
    {
        result.m_is_high_score = result.m_score > best.m_score;
        if (best.IsValid() && !result.m_is_high_score) return;

        best.m_score = result.m_score;
        best.m_score_multi = result.m_score_multi;
        best.m_dest_rate = result.m_destruction_rate;
        best.m_time = result.m_time;
        best.m_item = (uint)result.m_items;
        best.m_stage = isCleared ? SYS_SAVE_DATA_HIGH_SCORE.kCleared : (short)result.m_stage;
        for (int i = 0; i < result.m_player_type.Length; i++) best.m_player_type[i] = (sbyte)result.m_player_type[i];
        for (int i = 0; i < result.m_sp_type.Length; i++) best.m_sp_type[i] = (sbyte)result.m_sp_type[i];
    }

    /// <summary>A new best clear with a picture is worth showing to others.</summary>
    private void OfferShareBonus(ApResultData result)
    {
        bool isLesson = result.m_game_mode is ApGameMode.kTutorial or ApGameMode.kTestFlight;
        if (result.m_is_clear && result.m_is_high_score && result.m_ss_index >= 0 && !isLesson)
        {
            SetOthersSaveFlag(ApOthersSaveFlag.kDispShareBonusOnTitle, true);
        }
    }

    /// <summary>
    /// Keeps the recording of a challenge once it has ended, with a small picture of the play, if one was taken. A failure only
    /// loses the replay.
    /// </summary>
    public void KeepLatestReplay()
    {
        if (m_result.m_game_mode != ApGameMode.kChallenge || m_result.m_replay_mode != StgReplayMode.kRecording) return;
        int screenShot = m_result.m_ss_index;
        VcgRenderTexture? picture = screenShot >= 0 ? CmnResource.Instance.GetScreenShotRenderTexture(screenShot) : null;
        byte[]? png = picture is not { Texture: not 0 } ? null : VcgTextureUtil.Read(picture).Resize(kThumbnailSize, kThumbnailSize).ToPng(alpha: false);
        VclFile.WriteFile(GetReplayPath(kLatestReplay), m_replay.ToBytes(png));
    }
}
