/*
 * Runs one game step in fixed order: frame count, end check, input, world, recording, HUD, timers
 * and report. The end type is settled by GetGameEndType and then stays, so the world learns of it
 * through m_end_type.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Game;

public sealed partial class GmMain
{
    private readonly GmWorldUV m_world_focus_uv = new();

    /// <summary>One sixtieth of a second of the play.</summary>
    private void RunStep()
    {
        StgEngine.UpdateSystem();
        // Counted before input is read or recorded, so both use the same frame number.
        m_stats.NotifyAddFrame();
        SysGraphicsController.Update(1f);
        MarkStageClear();
        if (m_spec.GameMode == ApGameMode.kChallenge) ExtendByScore();
        if (IsPlayingReplay && !FeedReplay()) return;

        // Cleared before the world moves, so a request lasts one step.
        ReqRenderFocusRT = false;
        // UpdateHistories may have changed the difficulty in the step before.
        if (m_spec.m_is_extra) BulletEngine.SetDifficulty(GetDifficultyMask());
        UpdateWorld();
        RecordInput();
        if (ReqRenderFocusRT) m_world_focus_uv.Update(1f);

        CmnSound.SetGameSeVol(100);
        CmnSound.EnableSe = true;
        UpdateHudData();
        m_hud.Update(1f);
        SysGraphicsController.ApplyDrawing();
        UpdateScreenShot();
        CountTimes();
        if (m_spec.m_is_extra) UpdateHistories();
        ReportEnd();
    }

    private void MarkStageClear()
    {
        if (m_is_stage_clear || GetGameEndType() is not (GmGameEndType.kClear or GmGameEndType.kReport)) return;
        m_is_stage_clear = true;
        if (!IsTrueBoss) GmWorld.Instance.Player.StartInvincibleInDemo();
    }

    private void UpdateWorld()
    {
        GmWorld world = GmWorld.Instance;
        world.UpdateSpeed(1f);
        world.Update(1f, isGameEnd: m_end_type != GmGameEndType.kNone);
        if (world.IsBombCarrier) GmBombCarrier.Instance.Update(1f);
    }

    private void CountTimes()
    {
        // Any life resets the wait; at 180, three seconds, ReportEnd sees the game over in this
        // same step.
        m_game_over_wait = GmWorld.Instance.Player.Rest <= 0 ? m_game_over_wait + 1 : 0;
        if (m_broken_shield_effect_time > 0f) m_broken_shield_effect_time--;
    }

    private void ReportEnd()
    {
        // Comes first because it may set the end type itself.
        if (IsPlayingReplay) EndReplay();
        if (GetGameEndType() == GmGameEndType.kNone) return;
        GmWorld.Instance.Speed.SetUpdatingStatsGameTime(false);
        // Also zeroes the steps left, which ends the loop of a fast playback.
        ResetReplaySpeed();
        OnGameEndProc?.Invoke();
    }
}
