using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>
/// A lesson: a play whose level scripts call for steps. Each step stops the play, explains something, and may set a mission.
/// Scripts and drawing run on the update thread, everything else on the main thread, never at the same time.
/// </summary>
public sealed partial class MnTutorial : IVcgScene, IGmTutorial
{
    private const int kFramesBeforeStart = 3;
    private const int kFramesAfterEnd = 5;
    private const int kMusicFadeFrames = 120;

    private readonly MnHands m_hands = new();
    private _StepInfo[] m_steps = null!;
    private GmGameEndType m_end_type = GmGameEndType.kNone;
    private int m_game_start_wait = kFramesBeforeStart;
    private int m_wait;

    /// <summary>Places in the list of successors.</summary>
    private enum _NextScene
    {
        kTutorial,
        kStageSelect,
        kChapterResult,
    }

    public void Setup()
    {
        m_steps = kStepInfo[ApDefinition.GetTutorialFromStage(ApMain.Instance.StartStage)];
        GmLevelDelegate.Tutorial = this;
        SetupDrawing();
        MnBackground.Instance.Stop();
        if (!VcgSoundMng.IsPlayingBgm()) VcgSoundMng.PlayBgm(isToMusicEngine: false);
    }

    public void Update()
    {
        if (m_hands.Update()) FindControlImage();
        if (m_game_start_wait > 0)
        {
            if (--m_game_start_wait == 0) StartPlay();
        }
        else if (m_wait > 0)
        {
            if (--m_wait == 0) VcgSceneMng.DecideNextScene();
        }
        else if (m_end_type != GmGameEndType.kNone)
        {
            if (SysTransition.Instance.IsEnd()) FinishPlay();
        }
        else
        {
            if (m_dialog != null) UpdateDialog(m_dialog);
            else UpdateLesson();
            EnterEnd();
            if (m_end_type != GmGameEndType.kNone) SysTransition.Instance.CloseHexMask(CmnAppearance.kTransitionBeltColor);
        }
    }

    public void TearDown()
    {
        if (m_end_type == GmGameEndType.kNone && GmMain.Instance != null) EnterEnd(); // the program can end in that very frame
        GmLevelDelegate.Tutorial = null;
        TearDownDrawing();
        GmMain.ReleaseInstance();
        VcgSoundMng.StopAllChannel();
        VcgSoundMng.StopAllSe();
        if (m_end_type is GmGameEndType.kQuit or GmGameEndType.kRestart) ResumeMusic();
        ApMain.Instance.WriteSaveDataInBackground();
    }

    /// <summary>Whatever the player chose for other plays, lessons are the same for everybody.</summary>
    private void StartPlay()
    {
        ApMain app = ApMain.Instance;
        app.Difficulty = ApDifficulty.kNormal;
        app.IsUseAutoBomb = true;
        app.ReplayMode = StgReplayMode.kNone;
        app.ShipsOfNextPlay = (ApPlayerType.kLaser, ApPlayerType.kWide);
        app.PrepareForGame();
        app.ShipsOfNextPlay = null;
        GmMain.Instance.Start();
        StgKit.EnableJamSlow(false);
    }

    private void UpdateLesson()
    {
        if (!GmMain.Instance.IsPaused())
        {
            m_action_hint?.Update(1);
            m_action_mission?.Update(1);
            UpdateMission();
        }
        if (Player.GetBombStock() == 0) RefillBombs(); // nobody is to save them here
    }

    private static void RefillBombs() => Player.BombGauge = Player.GetPlayerSpec().m_bomb_gauge_default;

    /// <summary>Whoever leaves a lesson goes on as if it had ended, but what was left undone stays undone.</summary>
    private void EnterEnd()
    {
        m_end_type = GmMain.Instance.GetGameEndType();
        if (m_end_type is not (GmGameEndType.kNone or GmGameEndType.kRestart)) MnPlayResult.Enter(m_end_type);
    }

    private void FinishPlay()
    {
        if (m_end_type == GmGameEndType.kRestart)
        {
            SelectNext(_NextScene.kTutorial);
            return;
        }
        MnPlayResult.EndPlay();
        SelectNext(_NextScene.kChapterResult);
    }

    private void SelectNext(_NextScene next)
    {
        VcgSceneMng.SelectNextScene((int)next);
        m_wait = kFramesAfterEnd;
    }

    /// <summary>The pause menu silenced it.</summary>
    private static void ResumeMusic()
    {
        if (VcgSoundMng.GetBgm() is not { } music) return;
        float vol = music.GetVol();
        VcgSoundMng.SetVolBgm(0);
        VcgSoundMng.ResumeBgm();
        VcgSoundMng.FadeBgm(kMusicFadeFrames, vol);
    }
}
