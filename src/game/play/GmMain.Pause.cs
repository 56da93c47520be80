using Quorvane.Audio;
using Quorvane.Ui;

namespace Quorvane.Game;

public sealed partial class GmMain
{
    private readonly Lock m_cond = new();
    private bool m_pause_req;
    private GmPauseMenu? m_pause_menu;

    /// <summary>Opens the pause menu at the next game update. Any thread.</summary>
    public void RequestPause()
    {
        lock (m_cond) m_pause_req = true;
    }

    /// <summary>While a transition covers the play, and once the stage is won.</summary>
    public bool IsNotAllowPause() => !SysTransition.Instance.IsOpened() || m_is_stage_clear;

    public void NotifyPause()
    {
        if (IsPaused()) return;
        SetFlag(SysFlag.kPaused, true);
        VcgSoundMng.PauseSeAll();
        m_pause_menu = new GmPauseMenu();
        VcgSoundMng.PauseBgm(stopAndPlay: true);
    }

    /// <summary>The pause menu has counted down.</summary>
    public void NotifyPauseEnd()
    {
        SetFlag(SysFlag.kPaused, false);
        ClosePauseMenu();
        VcgSoundMng.ResumeBgm();
        VcgSoundMng.ResumeSeAll();
    }

    private void ClosePauseMenu()
    {
        m_pause_menu?.TearDown();
        m_pause_menu = null;
    }

    private bool TakePauseRequest()
    {
        lock (m_cond)
        {
            bool isRequested = m_pause_req;
            m_pause_req = false;
            return isRequested;
        }
    }
}
