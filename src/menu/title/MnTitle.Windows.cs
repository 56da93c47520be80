/*
 * Opens windows over the title and acts on how they closed. m_window holds the open one, and while
 * it is set UpdateTask hands over to UpdateWindow. A closed window is torn down and its type
 * decides what follows: a restart of the title, another window, a reward or the return of the
 * front. Once the main menu has come in, OpenNotice may open a window by itself.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Host;
using Quorvane.Ui;

namespace Quorvane.Menu;

// What opens over the title. One window at a time; while it is open nothing else reacts.
public sealed partial class MnTitle
{
    private const ApStage kStageWithManyShots = ApStage.kFirst_Chapter01 + 4;

    private SysUIDialog? m_window;

    /// <summary>These take the place of everything that the title draws.</summary>
    private bool IsFullWindow => m_window is MnShareDialog or MnSettingsWindow or MnPrivacyPolicy;

    private void UpdateWindow(SysUIDialog window)
    {
        window.Update(1);
        if (!window.IsClose) return;
        // Must come before the switch, as a case may put the next window into m_window. The closed
        // one is still read through the parameter.
        SysUIDialog.SafeTearDown(ref m_window);
        switch (window)
        {
            // The order counts: a new language restarts the title even while the privacy policy is
            // due.
            case MnLanguageDialog { IsChanged: true }: SetTransitionOut(_NextScene.kTitle); break; // for texts in the new language
            case MnLanguageDialog when m_is_privacy_due: OpenPrivacyPolicy(); break;
            case MnPrivacyPolicy: m_is_privacy_due = false; break;
            // Closing without a reward leaves m_obtain uncalled.
            case MnAdsVideoDialog { RewardAp: > 0 } bonus: m_obtain!(bonus.RewardAp); break;
            case MnSettingsWindow: MnBackground.Instance.BeginFront(is_animation: false); break;
        }
    }

    // On the logo

    private void OpenLanguage() => m_window = new MnLanguageDialog(m_unicode_font, m_font);

    private void OpenPrivacyPolicy() => m_window = new MnPrivacyPolicy(is_on_boot: true, m_unicode_font);

    private void OpenQuit()
    {
        SysUIDialog dialog = MnCommon.MakeDialog(m_unicode_font, "", CmnLocalization.GetStringMenu("Quit_Text"));
        SysUIButton yes = MnCommon.AddYes(dialog, static () => GeCoroutine.RunOnMainThread(HostLoop.Quit));
        yes.SetLabel(CmnLocalization.GetStringMenu("Quit_Yes"));
        dialog.GetButton(0).SetLabel(CmnLocalization.GetStringMenu("Quit_No"));
        // Button 0 is the one for no, so deciding at once doesn't quit.
        dialog.SetSelectedButtonIndex(0);
        OpenWindow(dialog);
    }

    // In the main menu

    private void OpenSettings()
    {
        // UpdateWindow brings the front back with BeginFront when this window has closed.
        m_window = new MnSettingsWindow(is_pause_menu: false, CmnSound.GlobalBgmVol);
        MnBackground.Instance.EndFront(is_animation: false); // else the counter of AP lies over the window
    }

    private void OpenHashtagSearch()
    {
        SysUIDialog dialog = MnCommon.MakeDialog(m_unicode_font, "", CmnLocalization.GetStringMenu("Title_SearchOnSocial"));
        SetAmber(dialog);
        MnCommon.AddYes(dialog, () =>
        {
            CmnSound.PlaySe(CmnSeType.kSysOk);
            GeCoroutine.RunOnMainThread(static () => VclAppSpec.OpenURL(ApLinks.HashtagPage));
            dialog.Close();
        }).SetLabel("GO");
        OpenWindow(dialog);
    }

    private void OpenDeveloper() => m_window = new MnDeveloperDialog(m_unicode_font, m_font);

    /// <summary>
    /// For dialogs from MnCommon.MakeDialog, which still have to be opened; the language and
    /// developer dialogs do it in their constructors.
    /// </summary>
    private void OpenWindow(SysUIDialog dialog)
    {
        dialog.Open(is_se: true);
        m_window = dialog;
    }

    internal static void SetAmber(SysUIDialog dialog)
    {
        dialog.BaseColor = CmnAppearance.kWindowBaseColor;
        dialog.FrameColor0 = CmnAppearance.kWindowFrameColor0;
        dialog.FrameColor1 = CmnAppearance.kWindowFrameColor1;
    }

    /// <summary>Of windows with buttons in columns.</summary>
    internal static void SetLook(SysUIDialog dialog, GeFont font)
    {
        SetAmber(dialog);
        dialog.SetFont(font);
        dialog.IsDrawMask = dialog.IsDrawAndClearFont = true;
        // As with the labels of the modes, Japanese keeps the unicode font.
        dialog.UseGeFontForTitle = !ApMain.Instance.IsJapanese;
        dialog.TitleFontSize = CmnAppearance.kFontTitleSize;
        dialog.TitleFontHeight = CmnAppearance.kFontUnicodeTitleHeight;
        dialog.TitleFontColor = CmnAppearance.kFontTitleColor;
        dialog.TitleFontColorShadow = CmnAppearance.kFontTitleColorShadow;
    }

    // By themselves, whenever the main menu comes up; at most one.

    private void OpenNotice()
    {
        // Also reached after the slide to the logo, where nothing is to open.
        if (m_is_logo || m_window != null) return;
        if (ApMain.Instance.IsUnlockedTrueChapterMode()) OpenInfo(ApInfoDialogType.kTrueChapter);
        // OpenInfo may leave m_window null, and then the next notice gets its turn: the true
        // chapters, the bonus for hours, the frame rate. The alarm belongs to the first alone.
        if (m_window != null) CmnSound.PlaySe(CmnSeType.kSysAlarm);
        else OfferPlayTimeBonus();
        if (m_window == null && ApMain.Instance.GetPlayCount(kStageWithManyShots) > 0) OpenInfo(ApInfoDialogType.kFrameRateDrop);
    }

    /// <summary>Told once, unless the player takes the tick out of its box.</summary>
    private void OpenInfo(ApInfoDialogType type)
    {
        // May be null; m_window then becomes null as well, which OpenNotice relies on.
        MnInfoDialog? dialog = MnInfoDialog.InfoDialogFor(type, m_unicode_font, is_dont_show_again: true);
        if (dialog != null) dialog.IsDrawMask = dialog.IsDrawAndClearFont = true;
        m_window = dialog;
    }
}
