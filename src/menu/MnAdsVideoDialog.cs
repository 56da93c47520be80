using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>Offers AP for a reward video. Without a service there is never one, and the window says so.</summary>
public sealed class MnAdsVideoDialog : SysUIDialog
{
    public MnAdsVideoDialog(
        GeFontUnicode uni_font, GeFont font, int ap, int mp, bool show_no_video, string? title, string? text)
        : base(uni_font, CmnAppearance.kDialogCenter)
    {
        IsDrawMask = IsDrawAndClearFont = true;
        SetPageSpec(CmnAppearance.kDialogSize, title, CmnLocalization.GetStringMenu("AdsVideo_Text_Unavailable"));
        Open(is_se: true);
    }

    /// <summary>What was earned, once the window has closed.</summary>
    public int RewardAp => 0;
}
