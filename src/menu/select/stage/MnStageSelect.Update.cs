/*
 * Runs the menu through three phases, with m_update_task holding the current one: waiting for the
 * transition in, taking input, and waiting for the way out. In the middle phase UpdateTask brings
 * keys and touches to the buttons, whose push events are PushStage, PushStart and PushBack.
 * PushStart opens the ship window or, for a tutorial, goes straight to GoToGame. GoToGame and
 * PushBack both end in Leave, which stores the next scene and the wait; UpdateTransitionOut
 * changes the scene when that wait is over.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

// Keys and touches, and the ways out.
public sealed partial class MnStageSelect
{
    private const float kFadeFrames = 8f;
    private const int kMusicFadeFrames = 90;
    private const int kMusicFadeFramesShort = 30;
    private const int kMenuMusicFadeFrames = 180;

    private readonly int[] m_select_y = new int[2]; // the cursor in each column: the stages, and the other buttons
    /// <summary>
    /// 0 is the column of the stages, 1 that of START and the way back.
    /// </summary>
    private int m_select_x;

    private void UpdateTransitionIn()
    {
        // Setup has set this wait, and no input is read until it is over.
        if (!m_action!.Update(1f)) return;
        VclAction.SafeClear(ref m_action);
        m_update_task.SetMethod(UpdateTask);
    }

    private void UpdateTransitionOut()
    {
        // The action is cleared below, so this check stops later calls and the next scene is
        // decided once.
        if (m_action == null || !m_action.Update(1f)) return;
        VclAction.SafeClear(ref m_action);
        VcgSceneMng.SelectNextScene((int)m_next_scene);
        VcgSceneMng.DecideNextScene();
    }

    private void UpdateTask()
    {
        // One branch runs per frame. An open window takes all input, and touches reach the buttons
        // only in a frame without one of these keys.
        if (m_ply_select_window != null) UpdateWindow(m_ply_select_window);
        else if (SysGameControllerUtil.IsKeyUp()) MoveCursor(-1);
        else if (SysGameControllerUtil.IsKeyDown()) MoveCursor(1);
        else if (SysGameControllerUtil.IsKeyLeft()) m_select_x = 0;
        else if (SysGameControllerUtil.IsKeyRight()) m_select_x = 1;
        else if (SysGameControllerUtil.IsKeyDecide()) SysGameControllerUtil.ExecSelected(GetDecided());
        else if (SysGameControllerUtil.IsKeyCancel() || SysGameControllerUtil.IsKeyPause())
            SysGameControllerUtil.ExecSelected(m_button_back);
        else UpdateTouches();
    }

    private void UpdateWindow(MnPlySelectWindow window)
    {
        window.Update(1f);
        if (window.IsStart)
        {
            // The window isn't torn down here but in TearDown of the scene. GoToGame exchanges the
            // task method, so the window gets no further updates.
            GoToGame();
        }
        else if (window.IsClose)
        {
            window.TearDown();
            m_ply_select_window = null;
            // PushStart began to preload music for the chosen stage, and another stage may be
            // chosen next.
            MnSound.Instance.ReleaseGameBGM(false);
        }
    }

    private void UpdateTouches()
    {
        foreach (SysUIButton button in m_button_stage) button.Update(1f);
        m_button_start.Update(1f);
        m_button_back.Update(1f);
    }

    /// <summary>A closed stage shows no START, which leaves the way back alone in its column.</summary>
    private SysUIButton GetUnderCursor()
    {
        if (m_select_x == 0) return m_button_stage[m_select_y[0]];
        return m_select_y[1] == 0 && Selected.IsOpen ? m_button_start : m_button_back;
    }

    /// <summary>The stage under the cursor is selected already, so deciding on it starts it.</summary>
    private SysUIButton GetDecided() => m_select_x == 0 && Selected.IsOpen ? m_button_start : GetUnderCursor();

    /// <summary>Among the stages the cursor selects at once. It passes over those that have nothing to tell.</summary>
    private void MoveCursor(int step)
    {
        // With a closed stage this column has one button left, so there is nowhere to move.
        // Otherwise 0 and 1 change places, and both directions do the same.
        if (m_select_x == 1)
        {
            if (Selected.IsOpen) m_select_y[1] = 1 - m_select_y[1];
            return;
        }
        int num = m_button_stage.Count;
        // Tries one place after another in the direction of the step, round the ends; the last try
        // is the current place itself. The cursor isn't moved here but by Select, through the push
        // event of the button.
        for (int i = 1; i <= num; i++)
        {
            // The square of num keeps the sum from going below zero, where % would give a negative
            // index. With 4 buttons, going up from place 0: (0 - 1 + 16) % 4 = 3.
            int next = (m_select_y[0] + step * i + num * num) % num;
            if (!m_button_stage[next].EnableEvent) continue;
            SysGameControllerUtil.ExecSelected(m_button_stage[next]);
            return;
        }
    }

    private void PushStage(int index)
    {
        CmnSound.PlaySe(CmnSeType.kSysOk);
        Select(index);
    }

    private void PushStart()
    {
        ApMain.Instance.StartStage = Selected.Stage;
        // Loading begins while the player still chooses a ship. FadeMusic later asks whether the
        // present music is part of this preload.
        MnSound.Instance.PreloadGameBGMOnBackGround(is_release_others: false, is_release_playing: true);
        if (m_menu_type == _StageSelectType.kTutorial)
        {
            GoToGame();
            return;
        }
        // The mode follows from the chosen stage here, not from the menu. m_game_mode keeps the
        // value the menu was opened with.
        if (m_menu_type == _StageSelectType.kExtra)
            ApMain.Instance.GameMode = ApDefinition.GetGameModeFromStage(Selected.Stage);
        CmnSound.PlaySe(CmnSeType.kSysOk);
        m_ply_select_window = new MnPlySelectWindow();
    }

    private void PushBack()
    {
        CmnSound.PlaySe(CmnSeType.kSysOk);
        // The fade and the wait in Leave have the same length, so the scene changes when the fade
        // is done.
        SysTransition.Instance.StartFadeOut(CmnAppearance.kFadeColor, kFadeFrames);
        Leave(IsChapterSeries ? _NextScene.kChapterSelect : _NextScene.kTitle, kFadeFrames);
    }

    private void GoToGame()
    {
        CmnSound.PlaySe(CmnSeType.kPlySpReady);
        bool isTutorial = m_menu_type == _StageSelectType.kTutorial;
        // Before a tutorial the music isn't faded here; TearDown releases it.
        if (!isTutorial && m_bgm != null) FadeMusic(m_bgm);
        SysTransition.Instance.CloseHexMask(CmnAppearance.kTransitionBeltColor);
        // The duration is asked for after the mask has begun to close, so that the wait fits this
        // transition.
        Leave(isTutorial ? _NextScene.kTutorial : _NextScene.kGame, SysTransition.Instance.GetDuration());
    }

    /// <summary>Music that the stage needs, too, plays on.</summary>
    private void FadeMusic(VcgSound bgm)
    {
        bool isNeeded = MnSound.Instance.IsContainsPreloadGameBGM(bgm);
        bool isChallenge = m_menu_type == _StageSelectType.kChallenge;
        if (isNeeded && !isChallenge) return;
        // A challenge fades even the music it needs, over 30 frames. Menu music is tested first
        // and takes 180 whether needed or not; other music takes 90.
        int frames = MnSound.IsMenuBGM(bgm) ? kMenuMusicFadeFrames : isNeeded ? kMusicFadeFramesShort : kMusicFadeFrames;
        MnSound.Instance.FadeOutBGM(bgm, frames, is_release: true);
    }

    /// <summary>
    /// Exchanging the task method also ends the reading of input, so no key in a later frame can
    /// change the way out.
    /// </summary>
    private void Leave(_NextScene next, float frames)
    {
        m_next_scene = next;
        m_action = VclAction.Wait(frames);
        m_update_task.SetMethod(UpdateTransitionOut);
    }
}
