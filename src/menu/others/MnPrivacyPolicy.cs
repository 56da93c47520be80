/*
 * Leads through a short list of pages and stores the player's answer at the end. The constructor
 * fills m_pages with actions that build a page when called, and SetupPage runs the one at m_page.
 * The first button goes through PushOk, which turns the page or, on the last one, calls Finish.
 * Finish saves the answer and closes the window, or turns it into a notice that quits the game.
 * Between reading and saving, both posted to the main thread, the answer lives in m_is_consent.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Host;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>
/// Tells what becomes of the player's data, a page for each subject, and asks whether videos may be offered where there are
/// any. Nothing is kept before the last page was read.
/// </summary>
public sealed class MnPrivacyPolicy : MnRowWindow
{
    private const string kPrefShowed = "Quorvane.PrivacyPolicyShowed";
    private const float kWidgetY = 370;
    private const float kPageTextHeight = 17;
    private const float kPageTextInset = 15;

    private static readonly Vector2 kCenter = new(160, 254);
    private static readonly Vector2 kSize = new(300, 460);

    private readonly List<Action> m_pages = [];
    /// <summary>
    /// Decides in Finish whether the answer goes straight into the service or may call for a
    /// restart.
    /// </summary>
    private readonly bool m_is_on_boot;
    private bool m_is_consent;
    private int m_page;
    private string m_page_str = "";

    public MnPrivacyPolicy(bool is_on_boot, GeFontUnicode font) : base(font, font: null, kCenter)
    {
        m_is_on_boot = is_on_boot;
        IsDrawMask = IsDrawBackground = true;
        TitleFontColor = CmnAppearance.kFontTitleColor;
        TitleFontColorShadow = CmnAppearance.kFontTitleColorShadow;
        // The stored answer may arrive after the constructor has gone on. The consent row asks for
        // m_is_consent through a delegate and takes no copy of its own.
        GeCoroutine.RunOnMainThread(() => m_is_consent = SysAdsVideo.GetAdEnabledConsent());
        GetButton(0).SetEventPush(_ => PushOk());
        AddBack();
        m_pages.Add(() => SetupText("PrivacyPolicy_Page1", "PrivacyPolicy_Page1_Link", VclAppSpec.GetPrivacyPolicyURL()));
        // Three pages with video ads, two without. The last one keeps its Page3 texts even where
        // it is shown as 2/2.
        if (SysAdsVideo.IsSupported) m_pages.Add(SetupConsent);
        m_pages.Add(() => SetupText("PrivacyPolicy_Page3", "PrivacyPolicy_Page3_Link2", HostAnalytics.OptOutPage));
        SetupPage();
        Open(is_se: true);
    }

    private bool IsLastPage => m_page == m_pages.Count - 1;

    /// <summary>The pages were never read to their end. Main thread.</summary>
    public static bool IsNeedShowOnBoot() => SysPreference.GetInt(kPrefShowed, 0) == 0;

    /// <summary>
    /// A key that was never written reads as 0 in IsNeedShowOnBoot, the same as false here.
    /// </summary>
    internal static void SetShowed(bool isShowed = true) => SysPreference.SetInt(kPrefShowed, isShowed ? 1 : 0);

    protected override void DrawRows()
    {
        base.DrawRows();
        // Empty during the restart notice, which is not one of the counted pages.
        if (m_page_str.Length == 0) return;
        m_unicode_font.SetHeight(kPageTextHeight, 0);
        // The text ends 15 inside the right edge: in a window 300 wide at 160 + 150 - 15 = 295,
        // level with the first button.
        CmnAppearance.Instance.DrawStringRight(
            m_unicode_font, new Vector2(kCenter.X + GetWindowSize().X / 2 - kPageTextInset, GetButton(0).Pos.y), m_page_str);
    }

    /// <summary>
    /// Hides the base class's method of that name, so that the keys in this class are looked up
    /// among the privacy policy texts.
    /// </summary>
    private static new string GetText(string key) => CmnLocalization.GetStringPrivacyPolicy(key);

    // Pages

    private void SetupPage()
    {
        // The link button or choice of the page before would otherwise remain under the new text.
        ClearRows();
        m_page_str = $"{m_page + 1}/{m_pages.Count}";
        GetButton(0).SetLabel(GetText(IsLastPage ? "PrivacyPolicy_Close" : "PrivacyPolicy_Next"));
        m_pages[m_page]();
        UpdateLooks();
    }

    /// <summary>The link is left out where it would lead nowhere.</summary>
    private void SetupText(string key, string linkLabel, string? link)
    {
        SetPageSpec(kSize, GetText(key + "_Title"), GetText(key + "_Text"));
        if (string.IsNullOrEmpty(link)) return;
        AddRow(new MnButtonRow(kWidgetY, MnButtonRow.MakeSmallButton(
            GetText(linkLabel), m_unicode_font, new Vector2(kCenter.X, kWidgetY),
            () => GeCoroutine.RunOnMainThread(() => VclAppSpec.OpenURL(link)))));
    }

    private void SetupConsent()
    {
        // With a null link SetupText returns before it looks up the label, so the empty one is
        // never used.
        SetupText("PrivacyPolicy_Page2", "", link: null);
        AddRow(new MnChoiceRow<bool>(
            new Vector2(kCenter.X, kWidgetY), "", m_unicode_font, () => m_is_consent, isOn => m_is_consent = isOn, default_val: false,
            (GetText("PrivacyPolicy_NotConsent"), false), (GetText("PrivacyPolicy_Consent"), true)));
    }

    /// <summary>The service can't be changed while the game runs.</summary>
    private void SetupRestart()
    {
        ClearRows();
        m_page_str = "";
        MnCommon.SetDialogPage(this, "", GetText("PrivacyPolicy_Reboot_Text"));
        GetButton(0).SetLabel(CmnLocalization.GetStringMenu("Cmn_OK"));
        // Takes the place of PushOk, which would run Finish a second time, as m_page still points
        // to the last page.
        GetButton(0).SetEventPush(_ =>
        {
            CloseWithSE();
            HostLoop.Quit();
        });
        UpdateLooks();
        Reopen();
    }

    private void PushOk()
    {
        CmnSound.PlaySe(CmnSeType.kSysOk);
        if (IsLastPage)
        {
            Finish();
            return;
        }
        // Raised before SetupPage, which reads it for the counter, the label and the page. The
        // test above keeps it below m_pages.Count.
        m_page++;
        SetupPage();
        Reopen();
    }

    private void Finish()
    {
        // Compares the running service with the answer. Without support there was no page to
        // answer on, so it counts as unchanged.
        bool isChanged = SysAdsVideo.IsSupported && SysAdsVideo.EnableVideoAd != m_is_consent;
        // A copy for the posted action, which then saves the answer as it stood at this push.
        bool isConsent = m_is_consent;
        GeCoroutine.RunOnMainThread(() =>
        {
            SetShowed();
            SysAdsVideo.SaveAdEnabledConsent(isConsent);
            // On boot the answer goes into the setup itself, so even a changed one needs no
            // restart.
            if (m_is_on_boot) SysAdsVideo.Setup(isConsent);
        });
        if (isChanged && !m_is_on_boot) SetupRestart();
        else Close();
    }
}
