/*
 * Lets the player fly one ship as a scene of its own. PlayerType is static and outlives the scene,
 * so a restart flies the same ship. Update passes through its stages one after the other: a few
 * frames of waiting, StartPlay, polling for the end, the closing transition, and a last wait
 * before the scene changes. TearDown releases the play, stops its sounds and clears the ships set
 * for it.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>A short play with a ship that the player looked at in the levelling screen, to which it leads back.</summary>
public sealed class MnTestFlight : IVcgScene
{
    private const int kFramesBeforeStart = 3;
    private const int kFramesAfterEnd = 5;

    private GmGameEndType m_end_type = GmGameEndType.kNone;
    private int m_game_start_wait = kFramesBeforeStart;
    private int m_wait;

    /// <summary>Places in the list of successors.</summary>
    private enum _NextScene
    {
        kLevelUp,
        kRestart,
    }

    /// <summary>The ship to fly.</summary>
    public static ApPlayerType PlayerType { get; set; } = ApPlayerType.kNone;

    public void Setup()
    {
        if (PlayerType == ApPlayerType.kNone) PlayerType = ApPlayerType.kLaser;
        MnBackground.Instance.Stop();
    }

    public void Update()
    {
        // Counts down from 3, so the play starts in the third Update; until then GmMain isn't
        // asked for an end.
        if (m_game_start_wait > 0)
        {
            if (--m_game_start_wait == 0) StartPlay();
        }
        else if (m_wait > 0)
        {
            // This branch stands before the one for m_end_type, which stays set; the other way
            // round SelectNext would start the wait over in each frame.
            if (--m_wait == 0) VcgSceneMng.DecideNextScene();
        }
        else if (m_end_type != GmGameEndType.kNone)
        {
            bool isRestart = m_end_type == GmGameEndType.kRestart;
            if (SysTransition.Instance.IsEnd()) SelectNext(isRestart ? _NextScene.kRestart : _NextScene.kLevelUp);
        }
        else
        {
            m_end_type = GmMain.Instance.GetGameEndType();
            if (m_end_type != GmGameEndType.kNone) SysTransition.Instance.CloseHexMask(CmnAppearance.kTransitionBeltColor);
        }
    }

    public void TearDown()
    {
        GmMain.ReleaseInstance();
        VcgSoundMng.StopAllChannel();
        VcgSoundMng.StopAllSe();
        if (VcgSoundMng.IsPausedBgm()) VcgSoundMng.ResumeBgm(); // the pause menu silenced it
        ApMain.Instance.ShipsOfNextPlay = null;
    }

    private void StartPlay()
    {
        ApMain app = ApMain.Instance;
        ApPlayerType second = app.GetSelectedPlayerType(1);
        // The second ship is the player's own choice, but is dropped when it equals the tested
        // one: kLaser twice gives (kLaser, kNone).
        app.ShipsOfNextPlay = (PlayerType, second == PlayerType ? ApPlayerType.kNone : second);
        app.Difficulty = ApDifficulty.kNormal;
        app.GameMode = ApGameMode.kTestFlight;
        app.StartStage = ApStage.kTestFlight;
        app.ReplayMode = StgReplayMode.kNone;
        app.IsUseAutoBomb = app.IsAutoBombInSave;
        app.PrepareForGame();
        GmMain.Instance.Start();
    }

    private void SelectNext(_NextScene next)
    {
        VcgSceneMng.SelectNextScene((int)next);
        m_wait = kFramesAfterEnd;
    }
}
