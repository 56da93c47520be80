/*
 * Builds the rows for the controls and keeps them in step with the settings in ApMain, which the
 * rows change directly through the functions they are given. UpdateRowStates derives from those
 * settings which rows are shown and which are locked. Some rows lie on the same spot, and the
 * chosen kind of control decides which of them is seen. The place buttons open a second window
 * through OpenPlace, and its values come back in OnWindowUpdated.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>
/// How the mouse steers the ship, switches it, and fires bombs and specials, and where the buttons for that stand on the
/// screen. What the player hasn't found yet is a row of question marks.
/// </summary>
public sealed partial class MnControlSettingsWindow : MnRowWindow
{
    private const float kFirstRowY = 100;
    private const float kRowStep = 45;
    private const float kSpControlX = 201.25f;
    private const float kSp0ButtonX = 92;
    private const float kSp1ButtonX = 228;
    private const float kSpButtonNarrower = 0.95f;
    private const int kPosMax = 512;
    private const int kScaleMin = 25;
    private const int kScaleMax = 200;
    private const float kPosWindowAlpha = 0.75f;
    private const float kSpLabelHeight = 12;
    private const float kSpLabelOffsetY = -24;
    private const float kSpLabelRight = 300;

    private static readonly int[] kScaleMarks = [50, 100, 150];

    /// <summary>By <see cref="ApSpControlType"/>.</summary>
    private static readonly string[] kSpControlLabel =
        ["ControlSettings_SP_2FingerHold", "ControlSettings_SP_Button", "ControlSettings_SP_BombButton"];

    private readonly ApMain m_app = ApMain.Instance;
    private readonly bool m_is_pause_menu;
    /// <summary>
    /// Asked once, like m_is_show_sp, when the window is made. Labels, locks and the resets in the
    /// constructor all rest on these two.
    /// </summary>
    private readonly bool m_is_show_switch = CmnLvUp.Instance.IsShowPlayerTypeSwitch();
    private readonly bool m_is_show_sp = CmnLvUp.Instance.IsUnlockedSelectableSpAtLeastOne();
    private readonly _ButtonPlace[] m_button_places;
    private readonly MnRow m_switch_type;
    private readonly MnRow m_switch_button_pos;
    private readonly MnRow m_dtap_sensitivity;
    private readonly MnRow m_bomb_button_pos;
    private readonly MnRow m_sp_control;
    private readonly MnRow m_sp_button_pos;
    private readonly MnRow m_swipe_sensitivity;
    /// <summary>
    /// Null until a place button is pressed for the first time.
    /// </summary>
    private MnXYZSettingWindow? m_btn_pos_window;
    private _ButtonPlace m_btn_pos = null!; // which the window sets

    public MnControlSettingsWindow(SysUIDialog appearance, bool is_pause_menu) : base(appearance)
    {
        m_is_pause_menu = is_pause_menu;
        // A locked row gives the player no way to change its setting, so what isn't known yet goes
        // back to its default. This comes before the rows are made from the settings.
        if (!m_is_show_switch) m_app.PlayerTypeSwitchType = (ApPlayerTypeSwitchType)Defaults.m_player_type_switch_type;
        if (!m_is_show_sp) m_app.SPControlType = (ApSpControlType)Defaults.m_sp_control_type;
        SetPageSpec(appearance.GetSize(), GetText("ControlSettings_Title"), "");
        // Reset is only handed over here, not run, so it doesn't matter that m_button_places is
        // filled after this.
        AddExits(Reset);
        m_button_places = ListButtonPlaces();

        // The rows go from 0 at the top to 6. Numbers 2 and 6 are used twice, each time by two
        // rows that exclude each other.
        AddTouchSensitivity();
        m_switch_type = AddSwitchType();
        m_dtap_sensitivity = AddDoubleTapSensitivity();
        m_switch_button_pos = AddPlaceButton(
            2, GetText("ControlSettings_SwitchButtonPos", m_is_show_switch), _BtnPosType.kSwitch);
        AddBombControl();
        m_bomb_button_pos = AddPlaceButton(4, GetText("ControlSettings_BombButtonPos"), _BtnPosType.kBomb);
        m_sp_control = AddSpControl();
        m_swipe_sensitivity = AddSwipeSensitivity();
        m_sp_button_pos = AddSpPlaceButtons();
        // UpdateRowStates uses the row fields without a check, so the looks have to wait until all
        // of them are set.
        UpdateLooks();
        Open(is_se: true);
    }

    /// <summary>The buttons that lie on the screen during a play.</summary>
    private enum _BtnPosType
    {
        /// <summary>
        /// These numbers index m_button_places, so a new button has to take the same position here
        /// and in ListButtonPlaces.
        /// </summary>
        kSwitch,
        kBomb,
        kSP0,
        kSP1,
    }

    public override void Draw()
    {
        // The window of a place draws these buttons itself, through its ExDraw.
        if (!IsWindowOpen) MnCommon.DrawVirtualButtons();
        base.Draw();
    }

    protected override void UpdateRowStates()
    {
        bool isSwitchButton = m_app.PlayerTypeSwitchType == ApPlayerTypeSwitchType.kButton;
        bool isSpButton = m_app.SPControlType == ApSpControlType.kButton;
        // With a switch button, its position can be set at row 2; without one, the double tap
        // sensitivity stands there. The specials do the same at row 6 with their two buttons and
        // the swipe.
        m_switch_button_pos.IsShown = isSwitchButton;
        m_dtap_sensitivity.IsShown = !isSwitchButton;
        m_sp_button_pos.IsShown = isSpButton;
        m_swipe_sensitivity.IsShown = !isSpButton;
        // These rows are locked and not hidden, so that their question marks can be seen.
        m_switch_type.IsLocked = m_switch_button_pos.IsLocked = !m_is_show_switch;
        m_sp_control.IsLocked = m_swipe_sensitivity.IsLocked = !m_is_show_sp;
        // The place of the bomb button matters if bombs or specials use that button. Bombs by
        // second tap with specials by kBombButton leave the row free; bombs by second tap with
        // specials by kButton lock it.
        m_bomb_button_pos.IsLocked =
            m_app.BombControlType != ApBombControlType.kButton && m_app.SPControlType != ApSpControlType.kBombButton;
    }

    protected override void OnWindowUpdated()
    {
        // Each update goes straight into the settings, with no step to confirm it. OpenPlace has
        // set both m_btn_pos and the window before this can run.
        m_btn_pos.SetPos(m_btn_pos_window!.XY);
        m_btn_pos.SetScale(m_btn_pos_window.Z);
        ShowInPlay();
    }

    protected override void DrawRows()
    {
        base.DrawRows();
        // The label would give away what the question marks hide.
        if (m_is_show_sp) DrawSpLabel();
    }

    // Rows

    private static string GetText(string key, bool isKnown) => isKnown ? GetText(key) : kUnknown;

    /// <summary>
    /// Row 0 lies at Y 100 and row 6 at 100 + 6 * 45 = 370. Rows that need another X replace it and
    /// keep this Y.
    /// </summary>
    private static Vector2 GetRowPos(int row) => new(kSliderX, kFirstRowY + row * kRowStep);

    /// <summary>
    /// The range is 40 to 200 in steps of 10, and the format adds the sign, so 100 reads 100%.
    /// </summary>
    private void AddTouchSensitivity() => AddInfo(
        AddSlider(
            0, GetText("ControlSettings_TouchSensitivity"), (40, 200, 10), m_app.TouchSensitivity, Defaults.m_touch_sensitivity,
            value => m_app.TouchSensitivity = value, static (text, value) => text.Append(value).Append('%')),
        "ControlSettings_TouchSensitivity");

    /// <summary>
    /// While the switch is unknown, the title and both choices are question marks, and
    /// UpdateRowStates locks the row.
    /// </summary>
    private MnRow AddSwitchType() => AddRow(new MnChoiceRow<ApPlayerTypeSwitchType>(
        GetRowPos(1), GetText("ControlSettings_SwitchType", m_is_show_switch), m_unicode_font,
        () => m_app.PlayerTypeSwitchType, type => m_app.PlayerTypeSwitchType = type, ApPlayerTypeSwitchType.kButton,
        (GetText("ControlSettings_SwitchTypeButton", m_is_show_switch), ApPlayerTypeSwitchType.kButton),
        (GetText("ControlSettings_SwitchTypeDTap", m_is_show_switch), ApPlayerTypeSwitchType.kDTap)));

    private MnRow AddDoubleTapSensitivity()
    {
        MnRow row = AddSlider(
            2, GetText("ControlSettings_D-TapSensitivity"), (4, 60, 1), m_app.LeftTapSensitivity, Defaults.m_left_tap_sensitivity,
            value => m_app.LeftTapSensitivity = value);
        AddInfo(row, "ControlSettings_D-TapSensitivity");
        return row;
    }

    /// <summary>
    /// No field keeps this row, because UpdateRowStates neither hides nor locks it. What is chosen
    /// here does decide whether the place of the bomb button is locked.
    /// </summary>
    private void AddBombControl() => AddRow(new MnChoiceRow<ApBombControlType>(
        GetRowPos(3), GetText("ControlSettings_BombControl"), m_unicode_font,
        () => m_app.BombControlType, type => m_app.BombControlType = type, ApBombControlType.kSecondTap,
        (GetText("ControlSettings_BombControlButton"), ApBombControlType.kButton),
        (GetText("ControlSettings_BombControl2Finger"), ApBombControlType.kSecondTap)));

    /// <summary>
    /// Types A, B and C are kButton, kSecondHold and kBombButton. The letters say little by
    /// themselves, so DrawSpLabel writes the meaning of the chosen one above it.
    /// </summary>
    private MnRow AddSpControl() => AddRow(new MnChoiceRow<ApSpControlType>(
        GetRowPos(5) with { X = kSpControlX }, GetText("ControlSettings_SPControl", m_is_show_sp), m_unicode_font,
        () => m_app.SPControlType, type => m_app.SPControlType = type, ApSpControlType.kSecondHold,
        (GetText("ControlSettings_TypeA", m_is_show_sp), ApSpControlType.kButton),
        (GetText("ControlSettings_TypeB", m_is_show_sp), ApSpControlType.kSecondHold),
        (GetText("ControlSettings_TypeC", m_is_show_sp), ApSpControlType.kBombButton)));

    private MnRow AddSwipeSensitivity()
    {
        // The empty function writes no number at all, while null leaves the format to the slider
        // row.
        Action<VclString, int>? format = m_is_show_sp ? null : static (_, _) => { }; // nothing to tell yet
        MnRow row = AddSlider(
            6, GetText("ControlSettings_SwipeSensitivity", m_is_show_sp), (0, 100, 1), m_app.RightSwipeSensitivity,
            Defaults.m_right_swipe_sensitivity, value => m_app.RightSwipeSensitivity = value, format);
        // The explanation is left out too while the specials are unknown, as it would tell what
        // the label hides.
        if (m_is_show_sp) AddInfo(row, "ControlSettings_SwipeSensitivity");
        return row;
    }

    /// <summary>
    /// Both buttons belong to one row, at X 92 and 228, and are narrowed to 0.95 to stand side by
    /// side. Each opens its own place.
    /// </summary>
    private MnRow AddSpPlaceButtons() => AddRow(new MnButtonRow(
        GetRowPos(6).Y,
        MakePlaceButton(6, kSp0ButtonX, GetText("ControlSettings_SP_ButtonPos0"), _BtnPosType.kSP0, kSpButtonNarrower),
        MakePlaceButton(6, kSp1ButtonX, GetText("ControlSettings_SP_ButtonPos1"), _BtnPosType.kSP1, kSpButtonNarrower)));

    /// <summary>
    /// The value is only where the slider starts; changes go out through set. The default is also
    /// the one mark on the slider.
    /// </summary>
    private MnSliderRow AddSlider(
        int row, string label, (int, int, int) range, int value, int default_val, Action<int> set,
        Action<VclString, int>? format = null) =>
        AddRow(new MnSliderRow(GetRowPos(row), label, kSliderWidth, range, value, default_val, set)
        {
            Marks = [default_val], Format = format,
        });

    private MnRow AddPlaceButton(int row, string label, _BtnPosType type) =>
        AddRow(new MnButtonRow(GetRowPos(row).Y, MakePlaceButton(row, kSliderX, label, type)));

    /// <summary>
    /// The function keeps the type and looks up the place when the button is pressed, so the button
    /// shows the position and scale of that moment.
    /// </summary>
    private SysUIButton MakePlaceButton(int row, float x, string label, _BtnPosType type, float narrower = 1) =>
        MnButtonRow.MakeSmallButton(label, m_unicode_font, GetRowPos(row) with { X = x }, () => OpenPlace(type), narrower);

    /// <summary>What the chosen letter means, above it.</summary>
    private void DrawSpLabel()
    {
        // The table follows the numbers of ApSpControlType and not the letters: its first text is
        // the two-finger hold, which the row calls type B.
        ReadOnlySpan<char> label = GetText(kSpControlLabel[(int)m_app.SPControlType]);
        // The label hangs on the chosen button, 24 above its position, and so moves with the
        // choice.
        Vector2 pos = ((SysUIButton)m_sp_control.Selected).Pos + new Vector2(0, kSpLabelOffsetY);
        m_unicode_font.SetHeight(kSpLabelHeight, 0);
        // The text for type C is aligned by its right end at X 300 instead of at its button, so a
        // longer text grows to the left.
        if (m_app.SPControlType == ApSpControlType.kBombButton)
            CmnAppearance.Instance.DrawStringRight(m_unicode_font, pos with { X = kSpLabelRight }, label);
        else CmnAppearance.Instance.DrawString(m_unicode_font, pos, label);
    }

    private void Reset()
    {
        RestoreRows();
        // The places are kept apart from the rows, so they are put back one by one, including
        // those whose row is hidden or locked at the moment.
        foreach (_ButtonPlace place in m_button_places)
        {
            place.SetPos(place.DefaultPos);
            place.SetScale(place.DefaultScale);
        }
        // Called once at the end, when the defaults are all stored, so the HUD changes in a single
        // step.
        ShowInPlay();
    }
}
