/*
 * Shows an explanatory text, picked by type, with a box to tick against further showings.
 * InfoDialogFor asks ApMain whether the type is still wanted and otherwise hands back null, so
 * callers must expect no dialog. Once it is closed with the box ticked, Update records that choice
 * and writes the save data.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>Explains something at its first occasions, until the player has read it and ticks its box.</summary>
public sealed class MnInfoDialog : SysUIInfoDialog
{
    /// <summary>
    /// Indexed by the number of ApInfoDialogType, so the order here has to follow that enum.
    /// </summary>
    private static readonly string[] kInfoTextKeys =
    [
        "InfoDialog_FrameRateDrop", "InfoDialog_SelectPlyType", "InfoDialog_SwitchPlyType", "InfoDialog_SelectSp",
        "InfoDialog_Difficulty", "InfoDialog_AutoBomb", "InfoDialog_TrueChapter",
    ];

    private readonly ApInfoDialogType m_type;
    private bool m_is_done;

    private MnInfoDialog(ApInfoDialogType type, GeFontUnicode font, bool is_dont_show_again)
        : base(font, CmnLocalization.GetStringMenu(kInfoTextKeys[(int)type]), is_dont_show_again)
    {
        m_type = type;
        CheckBox.BaseColorTop = CheckBox.OnAppearance.BaseColorTop = CmnAppearance.kFontColor;
        CheckBox.OnAppearance.LineColor = CmnAppearance.kCheckMarkColor;
    }

    /// <summary>None when the player doesn't want to see it any more.</summary>
    public static MnInfoDialog? InfoDialogFor(ApInfoDialogType type, GeFontUnicode font, bool is_dont_show_again = false) =>
        ApMain.Instance.IsInfoDialogShow(type) ? new MnInfoDialog(type, font, is_dont_show_again) : null;

    public override bool Update(float elapsed)
    {
        if (base.Update(elapsed)) return true;
        // Update may be called again after closing; m_is_done keeps the save data from being
        // written a second time.
        if (!IsClose || !IsDontShowAgain || m_is_done) return false;
        m_is_done = true;
        ApMain.Instance.SetInfoDialogDontShowAgain(m_type);
        ApMain.Instance.WriteSaveData();
        return false;
    }
}
