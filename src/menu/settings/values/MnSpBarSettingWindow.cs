/*
 * Offers a choice of side and two offsets for the bars. Unlike the other small windows it writes
 * each change directly to ApMain, so its opener keeps no reference and only has to refresh the
 * HUD.
 */
using Quorvane.App;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>Sets on which side the bars of the special weapons stand, and how far from their usual place.</summary>
public sealed class MnSpBarSettingWindow : MnValuesWindow
{
    private const float kHeight = 270;
    private const float kSidesX = kCenterX - 16.75f;
    private const int kOffsetXMax = 50;
    private const int kOffsetYMax = 100;

    public MnSpBarSettingWindow(SysUIDialog appearance) : base(appearance, GetText("ScreenSettings_SpBarTitle"), kHeight)
    {
        ApMain app = ApMain.Instance;
        // The choice reads its state through a getter, while the offset sliders below get their
        // value once, when the window is made.
        AddRow(new MnChoiceRow<ApSpBarDispType>(
            new Vector2(kSidesX, GetRowY(0)), "", m_unicode_font, () => app.HudSpBarDispType, side => app.HudSpBarDispType = side,
            (ApSpBarDispType)Defaults.m_hud_sp_bar_type,
            (GetText("ScreenSettings_SpBarLeft"), ApSpBarDispType.kLeftSide),
            (GetText("ScreenSettings_SpBarBoth"), ApSpBarDispType.kBothSides),
            (GetText("ScreenSettings_SpBarRight"), ApSpBarDispType.kRightSide)));
        // No marks are given, so MnValuesWindow marks the middle of the range: (-50 + 50) / 2 = 0,
        // the usual place.
        AddValue(
            1, "X", new MnValue(-kOffsetXMax, kOffsetXMax, app.HudSpBarOffsetX, Defaults.m_hud_sp_bar_offset_x),
            x => app.HudSpBarOffsetX = x);
        AddValue(
            2, "Y", new MnValue(-kOffsetYMax, kOffsetYMax, app.HudSpBarOffsetY, Defaults.m_hud_sp_bar_offset_y),
            y => app.HudSpBarOffsetY = y);
        UpdateLooks();
    }
}
