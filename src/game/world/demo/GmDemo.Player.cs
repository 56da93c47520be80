/*
 * Plays the two scenes of the ship: a death that freezes the world, and a bomb that kicks the
 * camera. Each public method starts its scene through ChangeDemo, and UpdateDemo then calls the
 * matching update until that clears m_is_playing.
 */
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Game;

// The ship's own scenes.
public sealed partial class GmDemo
{
    private const float kPlayerDeadTime = 60f;
    private const float kPlayerDeadTimeQuick = 20f;
    private const float kFireBombBackTime = 6f;
    private const float kFireBombBackDuration = 5f;

    private Vector2 m_bomb_pos;

    /// <summary>Time stands still around the ship, and the world loses its colour.</summary>
    public void PlayerDead()
    {
        float duration = IsQuickOnPlayerDead ? kPlayerDeadTimeQuick : kPlayerDeadTime;
        Vector2 pos = StgKit.GetPlayerPos2f();
        // Must come first: its resets of camera and time rate are meant for the scene cut short,
        // not for the stop that begins below.
        CancelAll();
        ChangeDemo(_GmDemoType.kPlayerDead, isPlayable: false);
        StgKit.StopTime(duration);
        VcgSoundMng.PauseSeAll();
        CmnSound.PlaySe(CmnSeType.kPlyDamaged);
        SysMonoGradationController gradation = SysMonoGradationController.Instance;
        if (gradation.Start(duration, isLock: true)) gradation.Set(pos, maxBlend: 0.9f, radiusRate: 2.5f);
        StartLines(
            SysGraphicsController.FocusLines0, duration, SysFocusLinesController.LayerType.kWorld, 3, pos, 1f, 300f, 100,
            0.8f, VcgBlendMode.kNormal, isLock: true);
    }

    /// <summary>The camera jumps toward the bomb and falls back. Nothing during another scene.</summary>
    public void FireBomb(Vector2 center)
    {
        if (m_is_playing) return;
        ChangeDemo(_GmDemoType.kFireBomb, isPlayable: true);
        m_bomb_pos = center;
        // Zooms within this call. The next Update still sees m_time at 0 and sets 1.225 once more.
        UpdateFireBomb();
    }

    private void UpdatePlayerDead()
    {
        // The stopped time ends the scene, not m_time, so the sounds stay paused exactly as long
        // as the stop lasts.
        if (StgKit.IsTimeStop()) return;
        m_is_playing = false;
        VcgSoundMng.ResumeSeAll();
    }

    private void UpdateFireBomb()
    {
        if (m_time <= 0f) Zoom(1.225f, m_bomb_pos);
        else if (m_time <= 1f) Zoom(1.25f, m_bomb_pos);
        else if (m_time <= 2f) Zoom(1.15f, m_bomb_pos);
        if (m_time < kFireBombBackTime) return;
        // Runs from 0 to 1 between 6 and 11: at 8.5 it is 0.5 and the zoom 1.075, at 11 the zoom
        // is 1 and the scene ends.
        float back = MathF.Min((m_time - kFireBombBackTime) / kFireBombBackDuration, 1f);
        Zoom(1.15f - 0.15f * back, m_bomb_pos);
        if (back >= 1f) m_is_playing = false;
    }
}
