/*
 * Runs the bonus AP offer and the rating question, each started by its button. The offer has its
 * own dialog field: UpdateAdsDialog polls it, pays the reward on closing and starts the counting,
 * whose exit action saves and removes the button. The rating question uses m_dialog and is polled
 * by the common UpdateDialog.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Ui;

namespace Quorvane.Menu;

// More AP for a reward video, and the question how the player likes the game.
public sealed partial class MnChapterResult
{
    /// <summary>The most that a video pays, by chapter; the true chapters pay like the last one.</summary>
    private static readonly int[] kApMax = [200, 300, 500, 650, 800];

    /// <summary>
    /// While this is set, UpdateTask serves only this dialog, and the panel gets no input.
    /// </summary>
    private MnAdsVideoDialog? m_ads_dialog;

    private void PushBonusButtonEvent()
    {
        CmnSound.PlaySe(CmnSeType.kSysOk);
        m_ads_dialog = new MnAdsVideoDialog(
            m_unicode_font, m_font, CalcOffer(), show_no_video: SysAdsVideo.EnableVideoAd, title: null, text: null)
        {
            IsDrawBackground = true,
            BaseColor = MnResultCmn.kBonusDialogBaseColor,
            FrameColor0 = MnResultCmn.kBonusDialogFrameColor0,
            FrameColor1 = MnResultCmn.kBonusDialogFrameColor1,
        };
    }

    private int CalcOffer()
    {
        bool isTrueChapter = m_game_mode == ApGameMode.kTrueChapter;
        int chapter = isTrueChapter ? kApMax.Length - 1 : ApDefinition.GetChapterFromStage(m_stage);
        float rate = isTrueChapter ? 2.5f : chapter < 2 ? 1.5f : 1.875f;
        // The product is cut to an integer and then capped. In chapter index 1, a total of 180 AP
        // offers 270, while 250 would give 375 and is held at 300.
        return Math.Min((int)(rate * CmnMissionSpec.GetTotalAP(m_result.m_mission_spec)), kApMax[chapter]);
    }

    private void UpdateAdsDialog(MnAdsVideoDialog dialog)
    {
        dialog.Update(1);
        if (!dialog.IsClose) return;
        int ap = dialog.RewardAp;
        SysUIDialog.SafeTearDown(ref m_ads_dialog);
        // Closing without a reward changes nothing, and the button stays for another try.
        if (ap <= 0) return;
        CmnLvUp.Instance.AddAp(ap);
        CountAdditionalAp(ap, MakeBonusExit(), UpdateTaskWait2);
    }

    /// <summary>
    /// The button is removed only after it has slid out. It has to exist when the sequence is
    /// built, since its move is created at that moment.
    /// </summary>
    private VclAction MakeBonusExit() => VclAction.Sequence(
        VclAction.ActionBlock(Save), VclAction.Wait(15), m_panel.RightButton!.ActionMoveToX(420, 10),
        VclAction.ActionBlock(m_panel.RemoveRightButton));

    private void PushRateButtonEvent()
    {
        CmnSound.PlaySe(CmnSeType.kSysOk);
        m_dialog = MnCommon.MakeDialog(m_unicode_font, GetText("Result_RatingTitle"), GetText("Result_RatingText"));
        m_dialog.IsDrawBackground = true;
        m_dialog.BaseColor = MnResultCmn.kRateDialogBaseColor;
        m_dialog.FrameColor0 = MnResultCmn.kRateDialogFrameColor0;
        m_dialog.FrameColor1 = MnResultCmn.kRateDialogFrameColor1;
        MnCommon.AddYes(m_dialog, () =>
        {
            CmnSound.PlaySe(CmnSeType.kSysOk);
            m_dialog?.Close();
            GeCoroutine.RunOnMainThread(VclAppSpec.OpenMyAppInAppStore);
        });
        m_dialog.Open(is_se: true);
    }
}
