using Quorvane.App;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>The settings as a window. The one of the pause menu leaves saving to the end of the play.</summary>
public sealed class MnSettingsWindow : SysUIDialog
{
    private const int kFontCapacity = 64;

    /// <summary>Nothing leads there before there is something to set.</summary>
    public static bool IsBuilt => false;

    private readonly bool m_is_pause_menu;
    private readonly int m_bgm_vol;

    public MnSettingsWindow(bool isPauseMenu, int bgmVol)
        : base(CmnResource.Instance.CreateSysFontUnicode(kFontCapacity), CmnAppearance.kDialogCenter)
    {
        m_is_pause_menu = isPauseMenu;
        m_bgm_vol = bgmVol;
        IsDrawAndClearFont = true;
        SetPageSpec(CmnAppearance.kDialogSize, CmnLocalization.GetStringGame("Paused_Settings"), "");
        Open(is_se: true);
    }
}
