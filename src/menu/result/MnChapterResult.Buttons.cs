/*
 * Offers the ways on and carries out what is pushed. CreateButtons fills the panel by what kind of
 * play it was, and SetTransitionWait brings it in and leaves the waiting to UpdateTaskWait2. The
 * handlers here play a sound and leave by SetTransitionOut with the scene to come; sharing stays
 * on the screen instead.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Ui;

namespace Quorvane.Menu;

// The ways to go on.
public sealed partial class MnChapterResult
{
    /// <summary>
    /// Set by CreateButtons, which has to run before the panel is moved or drawn.
    /// </summary>
    private MnButtonPanel m_panel = null!;
    /// <summary>
    /// Stays set until Capture has taken the picture.
    /// </summary>
    private bool m_req_share_rt;

    private void CreateButtons()
    {
        m_panel = new MnButtonPanel(PushBackButtonEvent);
        SysUIButton levelUp = m_panel.AddIcon("replay_g", "lvup_w", PushLevelUpButtonEvent);
        SysUIButton retry = m_panel.AddIcon("retry_g", "retry_w", PushRetryButtonEvent);
        m_panel.AddIcon("action_g", "share_w", PushShareButtonEvent);

        bool isPlainEnd = !m_is_tutorial && m_game_mode != ApGameMode.kPreChapter && !m_is_cleared_last_chapter;
        if (isPlainEnd && ApMain.Instance.IsDispBonusButtonInResult() && SysAdsVideo.EnableVideoAd)
            m_panel.AddRightButton("bonus", PushBonusButtonEvent);
        if (isPlainEnd && ApMain.Instance.IsShowRate()) m_panel.AddLeftButton("rate_w", PushRateButtonEvent);

        // After the last chapter sharing and going back remain, and back leads to the credits.
        if (m_is_cleared_last_chapter) m_panel.Disable(levelUp, retry);
        if (m_is_only_lvup) m_panel.LeaveOnly(levelUp);
    }

    private void SetTransitionWait()
    {
        VclAction.SafeAssign(ref m_action, m_panel.MakeEntry());
        m_update_task.SetMethod(UpdateTaskWait2);
    }

    private void PushLevelUpButtonEvent()
    {
        CmnSound.PlaySe(CmnSeType.kSysOk);
        MnLevelUp.IsFromTutorial1First = m_is_only_lvup;
        SetTransitionOut(_NextScene.kLevelUp);
    }

    private void PushRetryButtonEvent()
    {
        CmnSound.PlaySe(CmnSeType.kSysOk);
        SetTransitionOut(m_is_tutorial ? _NextScene.kTutorial : _NextScene.kGame);
    }

    private void PushBackButtonEvent()
    {
        CmnSound.PlaySe(m_is_cleared_last_chapter ? CmnSeType.kTone : CmnSeType.kSysOk);
        SetTransitionOut(m_is_cleared_last_chapter ? _NextScene.kCredit : _NextScene.kStageSelect);
    }

    private void PushTutorialPlayButtonEvent()
    {
        CmnSound.PlaySe(CmnSeType.kSysOk);
        ApMain.Instance.GameMode = ApGameMode.kTutorial;
        MnStageSelect.InitialTutorialStage = kTutorial2;
        SetTransitionOut(_NextScene.kStageSelect);
    }

    private void PushShareButtonEvent()
    {
        CmnSound.PlaySe(CmnSeType.kSysOk);
        // The picture is taken while drawing, not here: DrawTask sees the request as soon as
        // m_share_rt exists, and the wait set below makes Draw leave the panel out.
        m_req_share_rt = true;
        m_share_wait = MnResultCmn.kShareWait;
        VclAction.SafeAssign(ref m_action, VclAction.Wait(1));
        m_update_task.SetMethod(UpdateTaskWait2);
    }
}
