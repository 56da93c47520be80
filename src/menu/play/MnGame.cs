using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>
/// The screen that a play of a stage runs in. It makes the play, waits for its end, enters what was reached, lets the screen
/// close, and leads on. The play has tasks of its own; only <see cref="OnGameEnd"/> is called by them.
/// </summary>
public sealed partial class MnGame : IVcgScene
{
    private const int kFramesBeforeStart = 3;
    private const int kFramesAfterEnd = 5;
    private const float kReportFadeFrames = 30;

    private _State m_state = _State.kWaitGameStart;
    private GmGameEndType m_end_type = GmGameEndType.kNone;
    private _NextScene m_next_scene;
    private int m_wait = kFramesBeforeStart;
    private bool m_is_back_to_menu;
    private bool m_is_506_509;

    private enum _State
    {
        kWaitGameStart,
        kWaitGameEnd,
        kEnded,
        kWaitTransition,
        kLeave,
        kNum,
    }

    /// <summary>Places in the list of successors.</summary>
    private enum _NextScene
    {
        kGame,
        kStageSelect,
        kChapterResult,
        kResult,
        kReport,
        kTitle,
    }

    public void Setup()
    {
        MnBackground.Instance.Stop();
        ApMain app = ApMain.Instance;
        if (app.ReplayMode == StgReplayMode.kPlaying && !app.LoadReplayPlayingFile()) RefuseReplay(app);
        m_is_506_509 = ApDefinition.Is506_509(app.StartStage);
    }

    public void Update()
    {
        switch (m_state)
        {
            case _State.kWaitGameStart:
                WaitForStart();
                break;
            case _State.kEnded:
                EnterEnd();
                ResumeMusicSoftly();
                break;
            case _State.kWaitTransition when SysTransition.Instance.IsEnd():
                FinishPlay();
                break;
            case _State.kLeave when --m_wait == 0:
                SwitchTo(m_next_scene);
                break;
        }
    }

    /// <summary>
    /// The program can end in the very frame in which the play did, or while the screen closes. Who closes it over the words
    /// "game over" has played, too.
    /// </summary>
    public void TearDown()
    {
        if (m_state == _State.kWaitGameEnd && GmMain.Instance.IsLost) (m_end_type, m_state) = (GmGameEndType.kGameOver, _State.kEnded);
        if (m_state == _State.kEnded) EnterEnd();
        if (m_state == _State.kWaitTransition) FinishPlay();
        if (m_is_back_to_menu) ApMain.Instance.ResetReplay();
        GmSpec? spec = GmMain.Instance?.GetSpec();
        GmMain.ReleaseInstance();
        HandOverMusic(spec);
        if (m_end_type == GmGameEndType.kQuit) ApMain.Instance.WriteSaveDataInBackground();
    }

    private void RefuseReplay(ApMain app)
    {
        string text = CmnLocalization.GetStringMenu("Replay_PlaybackErrorText");
        string name = app.GetReplayPlayingFileName();
        if (name.Length > 0) text += $"\n{name}.rpl";
        SysUISystemAlert.ShowAlert(CmnLocalization.GetStringMenu("Replay_PlaybackErrorTitle"), text);
        m_is_back_to_menu = true; // or the next play would be taken for a playback again
        SwitchTo(_NextScene.kTitle);
    }

    private void WaitForStart()
    {
        if (--m_wait > 0) return;
        ApMain.Instance.PrepareForGame();
        GmMain.Instance.OnGameEndProc = OnGameEnd;
        GmMain.Instance.Start();
        m_state = _State.kWaitGameEnd;
    }

    /// <summary>Update thread. The play calls it in every frame from its end on; the first call counts.</summary>
    private void OnGameEnd()
    {
        if (m_state != _State.kWaitGameEnd) return;
        m_end_type = GetEndType();
        if (CmnResource.Instance.GetScreenShotCount() == 0) GmMain.Instance.TakeScreenShot();
        if (SysTransition.Instance.IsEnd()) CloseScreen();
        RememberPausedMusic();
        m_state = _State.kEnded;
    }

    /// <summary>Who watches a replay earns nothing: however it ends, it was only left.</summary>
    private static GmGameEndType GetEndType()
    {
        GmGameEndType type = GmMain.Instance.GetGameEndType();
        bool isPlayback = GmMain.Instance.GetSpec().m_replay_mode == StgReplayMode.kPlaying;
        return isPlayback && type != GmGameEndType.kRestart ? GmGameEndType.kQuit : type;
    }

    private void CloseScreen()
    {
        if (m_end_type == GmGameEndType.kReport) SysTransition.Instance.StartFadeOut(Color4f.Black, kReportFadeFrames);
        else SysTransition.Instance.CloseHexMask(CmnAppearance.kTransitionBeltColor);
    }

    /// <summary>Who quits or begins anew has no result.</summary>
    private void EnterEnd()
    {
        if (m_end_type is GmGameEndType.kClear or GmGameEndType.kGameOver or GmGameEndType.kReport) MnPlayResult.Enter(m_end_type);
        m_state = _State.kWaitTransition;
    }

    private void FinishPlay()
    {
        ApGameMode mode = GmMain.Instance.GetSpec().GameMode;
        m_state = _State.kLeave;
        m_wait = kFramesAfterEnd;
        switch (m_end_type)
        {
            case GmGameEndType.kClear or GmGameEndType.kGameOver:
                MnPlayResult.EndPlay();
                m_next_scene = ApDefinition.IsChapterModeSeries(mode) ? _NextScene.kChapterResult : _NextScene.kResult;
                break;
            case GmGameEndType.kRestart:
                m_next_scene = _NextScene.kGame;
                break;
            case GmGameEndType.kReport:
                MnPlayResult.EndPlay();
                SetInterimReport(ApMain.Instance.GetResult());
                m_next_scene = _NextScene.kReport;
                break;
            default:
                m_is_back_to_menu = true;
                bool isPlayback = GmMain.Instance.GetSpec().m_replay_mode == StgReplayMode.kPlaying;
                m_next_scene = isPlayback ? _NextScene.kTitle : _NextScene.kStageSelect;
                break;
        }
    }

    /// <summary>The next stage of the run goes on with the same ship.</summary>
    private static void SetInterimReport(ApResultData result)
    {
        var player = (GmPlayer)StgKit.GetPlayer();
        int slot = Array.IndexOf(player.PlyParam.m_switch_order, player.PlyType);
        ApMain.Instance.SetInterimReport(result.m_score, player.Rest, player.GetBombStock(), player.IsShield(), slot);
    }

    private void SwitchTo(_NextScene scene)
    {
        VcgSceneMng.SelectNextScene((int)scene);
        VcgSceneMng.DecideNextScene();
        m_state = _State.kNum;
    }
}
