/*
 * Lets the player set resolution, shape, place and HUD layout of the play, writing each change
 * straight into ApScreen or ApMain. The constructor builds the rows, then the preview, then opens
 * the window. Sliders put their row into m_dragged, which keeps the highlight up until Release
 * starts the fade; choices start a longer fade themselves. Buttons open a smaller window in front,
 * whose values OnWindowUpdated carries over and passes to the HUD. Changes to the play's rectangle
 * take effect through ApplyGameWorld, changes to the HUD through ApplyToHud.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>
/// Where the play and what stands around it lie on the screen, and how sharp the play is drawn. A preview behind the window
/// follows every change; for a while after one the window turns see-through.
/// </summary>
public sealed partial class MnScreenSettingsWindow : MnRowWindow
{
    private const float kFirstRowY = 100;
    private const float kRowStep = 45;
    private const float kAspectX = 201.25f;
    private const int kHudOffsetMax = 50;
    private const int kPercentMax = 100;
    private const int kViewScaleMin = 50;

    /// <summary>
    /// Indexed by the number of the ApResolutionType, which is also the slider's value, so order
    /// and count have to match that enum; twelve labels give a slider from 0 to 11.
    /// </summary>
    private static readonly string[] kResolutionLabel =
        ["12.5%", "20%", "25%", "30%", "40%", "50%", "60%", "70%", "75%", "80%", "90%", "100%"];
    /// <summary>
    /// These are slider positions, not percentages, hence the casts from the enum.
    /// </summary>
    private static readonly int[] kResolutionMarks =
        [(int)ApResolutionType.kQuarter, (int)ApResolutionType.kHalf, (int)ApResolutionType.kThreeQuarters];
    private static readonly int[] kPauseScaleMarks = [50, 100, 150];

    private readonly ApMain m_app = ApMain.Instance;
    private readonly bool m_is_pause_menu;
    private readonly bool m_is_show_sp = CmnLvUp.Instance.IsUnlockedSpAtLeastOne();
    private MnRectSettingWindow? m_rect_window;
    private MnXYZSettingWindow? m_xyz_window;
    /// <summary>
    /// Set by the callback of a slider, cleared by Release and Reset. While it is set, Draw shows
    /// just this row and the fade timer stands still.
    /// </summary>
    private MnSliderRow? m_dragged; // until it is released

    public MnScreenSettingsWindow(SysUIDialog appearance, bool is_pause_menu) : base(appearance)
    {
        m_is_pause_menu = is_pause_menu;
        // Has to come before SetupPreview and the first draw, as SetBaseColor replaces BaseColor.
        m_base_color = BaseColor;
        SetPageSpec(appearance.GetSize(), GetText("ScreenSettings_Title"), "");
        AddExits(Reset);
        AddRows();
        SetupPreview();
        UpdateLooks();
        Open(is_se: true);
    }

    public override void TearDown()
    {
        base.TearDown();
        TearDownPreview();
    }

    protected override bool UpdateOpen(float elapsed)
    {
        if (m_dragged == null) m_fade_timer = MathF.Max(m_fade_timer - elapsed, 0);
        return base.UpdateOpen(elapsed);
    }

    protected override void OnWindowUpdated()
    {
        // The rectangle and pause button windows only hold their numbers, so these are copied out
        // here. The window of the bars writes to ApMain itself and needs no more than the
        // ApplyToHud below.
        if (m_rect_window != null) ApplyRect(m_rect_window);
        else if (m_xyz_window != null) ApplyPauseButton(m_xyz_window);
        ApplyToHud();
    }

    protected override void OnWindowClosed()
    {
        // DrawGameScreen also reads these fields to leave out its masks, so a stale one would keep
        // the preview plain after closing.
        m_rect_window = null;
        m_xyz_window = null;
    }

    // Rows

    private static Vector2 GetRowPos(int row) => new(kSliderX, kFirstRowY + row * kRowStep);

    private void AddRows()
    {
        ApScreen screen = ApScreen.Instance;
        MnRow resolution = AddSlider(
            0, "ScreenSettings_Resolution", 0, kResolutionLabel.Length - 1, (int)screen.ResolutionType, Defaults.m_resolution_type,
            ChangeResolution, kResolutionMarks, static (text, value) => text.Append(kResolutionLabel[value]));
        resolution.IsLocked = m_is_pause_menu; // the pictures of the play have their size
        AddInfo(resolution, "ScreenSettings_Resolution");

        AddRow(new MnChoiceRow<ApAspectType>(
            GetRowPos(1) with { X = kAspectX }, GetText("ScreenSettings_Aspect"), m_unicode_font,
            () => screen.GameWorldAspectType, ChangeAspect, (ApAspectType)Defaults.m_aspect_type,
            (GetText("ScreenSettings_AspectOriginal"), ApAspectType.kOriginal),
            (GetText("ScreenSettings_AspectDevice"), ApAspectType.kDevice),
            (GetText("ScreenSettings_AspectFree"), ApAspectType.kFree)));
        AddButton(2, GetText("ScreenSettings_ScreenRect"), OpenRectWindow);

        AddInfo(AddRow(new MnChoiceRow<bool>(
            GetRowPos(3), GetText("ScreenSettings_HudInside"), m_unicode_font, () => m_app.HudIsInside, ChangeHudInside,
            Defaults.m_hud_is_inside != 0, ("ON", true), ("OFF", false))), "ScreenSettings_HudInside");
        AddSlider(
            4, "ScreenSettings_HudOffsetY", -kHudOffsetMax, kHudOffsetMax, m_app.HudOffsetY, Defaults.m_hud_offset_y,
            ChangeHudOffset, [0]);
        AddButton(5, m_is_show_sp ? GetText("ScreenSettings_SpBar") : kUnknown, OpenSpBarWindow).IsLocked = !m_is_show_sp;
        AddButton(6, GetText("ScreenSettings_PausePos"), OpenPausePosWindow);
    }

    private MnSliderRow AddSlider(
        int row, string key, int min, int max, int value, int default_val, Action<int> set, int[] marks,
        Action<VclString, int>? format = null)
    {
        // Declared ahead of its value because the callback captures the variable; the row is read
        // from it when a change arrives.
        MnSliderRow slider = null!;
        slider = AddRow(new MnSliderRow(
            GetRowPos(row), GetText(key), kSliderWidth, (min, max, 1), value, default_val, changed =>
            {
                set(changed);
                // A change, not the touch itself, starts the drag view, so touching a slider
                // without moving it hides nothing.
                m_dragged = slider;
            })
        {
            Marks = marks, Format = format,
        });
        slider.Slider.SetEventTouchUp(_ => Release());
        return slider;
    }

    private MnButtonRow AddButton(int row, string label, Action open) =>
        AddRow(new MnButtonRow(GetRowPos(row).Y, MnButtonRow.MakeSmallButton(label, m_unicode_font, GetRowPos(row), open)));

    private void Release()
    {
        // Touch up also comes without a change before it; then there is nothing to highlight.
        if (m_dragged == null) return;
        m_dragged = null;
        Highlight(kFadeTime);
    }

    // What the rows change

    private void ChangeResolution(int type)
    {
        ApScreen.Instance.ResolutionType = (ApResolutionType)type;
        ApplyResolution();
    }

    private void ChangeAspect(ApAspectType type)
    {
        ApScreen.Instance.GameWorldAspectType = type;
        ApScreen.Instance.ApplyGameWorld();
        // A choice is made in one tap with no drag to hold the highlight, so it gets 120 instead
        // of the 60 after a slider.
        Highlight(kFadeTimeLong);
    }

    private void ChangeHudInside(bool isInside)
    {
        m_app.HudIsInside = isInside;
        // With no special weapon unlocked the button to the bar window is locked, so the player
        // could not take back an old offset by hand.
        if (isInside && !m_is_show_sp) m_app.HudSpBarOffsetX = m_app.HudSpBarOffsetY = 0;
        ApplyToHud();
        Highlight(kFadeTimeLong);
    }

    private void ChangeHudOffset(int offset)
    {
        m_app.HudOffsetY = offset;
        ApplyToHud();
    }

    /// <summary>The virtual buttons belong to the controls and stay.</summary>
    private void Reset()
    {
        RestoreRows();
        ApScreen screen = ApScreen.Instance;
        // The values from here on are set in the windows in front and have no row here, so
        // RestoreRows cannot reach them.
        screen.GameWorldScale = Defaults.m_view_scale;
        screen.GameWorldOffsetPos = Defaults.m_view_offset;
        screen.ApplyGameWorld();
        m_app.HudSpBarDispType = (ApSpBarDispType)Defaults.m_hud_sp_bar_type;
        m_app.HudSpBarOffsetX = Defaults.m_hud_sp_bar_offset_x;
        m_app.HudSpBarOffsetY = Defaults.m_hud_sp_bar_offset_y;
        m_app.HudPauseOffsetX = Defaults.m_hud_pause_offset_x;
        m_app.HudPauseOffsetY = Defaults.m_hud_pause_offset_y;
        m_app.HudPauseScale = Defaults.m_hud_pause_scale;
        ApplyToHud();
        // Comes last because the callbacks of the rows set m_dragged and the timer; after a reset
        // the window is to show whole, without a highlight.
        m_dragged = null;
        m_fade_timer = 0;
    }

    // The windows in front

    private void OpenRectWindow()
    {
        // Goes before the new window is made, as that one takes this window as its appearance and
        // would otherwise get a half-faded colour.
        BeginPreview();
        // The sliders work in whole percent, so a fraction is cut off: 33.5 opens as 33, and
        // ApplyRect then writes 33 back.
        Vector2 pos = ApScreen.Instance.GameWorldOffsetPos;
        Vector2 size = ApScreen.Instance.GameWorldScale;
        m_rect_window = new MnRectSettingWindow(
            this, GetText("ScreenSettings_ScreenRectTitle"),
            new MnValue(0, kPercentMax, (int)pos.X, (int)Defaults.m_view_offset.X),
            new MnValue(0, kPercentMax, (int)pos.Y, (int)Defaults.m_view_offset.Y),
            new MnValue(kViewScaleMin, kPercentMax, (int)size.X, (int)Defaults.m_view_scale.X),
            new MnValue(kViewScaleMin, kPercentMax, (int)size.Y, (int)Defaults.m_view_scale.Y))
        {
            ExDraw = DrawGameScreen, IsDrawMask = !m_is_pause_menu,
        };
        // Sets the locks before the window opens; afterwards ApplyRect keeps them up to date.
        EnableRect(m_rect_window);
        OpenWindow(m_rect_window);
    }

    private void OpenSpBarWindow()
    {
        BeginPreview();
        OpenWindow(new MnSpBarSettingWindow(this) { ExDraw = DrawGameScreen, IsDrawMask = !m_is_pause_menu });
    }

    private void OpenPausePosWindow()
    {
        BeginPreview();
        // Zero is given as the mark because these ranges are lopsided: without it MnValuesWindow
        // would mark the middle, (-70 + 30) / 2 = -20.
        m_xyz_window = new MnXYZSettingWindow(
            this, GetText("ScreenSettings_PausePosTitle"),
            new MnValue(-70, 30, m_app.HudPauseOffsetX, Defaults.m_hud_pause_offset_x, [0]),
            new MnValue(-30, 70, m_app.HudPauseOffsetY, Defaults.m_hud_pause_offset_y, [0]),
            new MnValue(25, 200, m_app.HudPauseScale, Defaults.m_hud_pause_scale, kPauseScaleMarks))
        {
            ExDraw = DrawGameScreen, IsDrawMask = !m_is_pause_menu,
        };
        OpenWindow(m_xyz_window);
    }

    private static void ApplyRect(MnRectSettingWindow window)
    {
        // Size and place come first, ApplyGameWorld then puts them into effect, and EnableRect
        // last, since it judges by the resulting viewport.
        ApScreen.Instance.GameWorldScale = window.Size;
        ApScreen.Instance.GameWorldOffsetPos = window.Pos;
        ApScreen.Instance.ApplyGameWorld();
        EnableRect(window);
    }

    /// <summary>Nothing moves in a direction in which the play fills the screen, and only a free shape has a height of its own.</summary>
    private static void EnableRect(MnRectSettingWindow window)
    {
        ApScreen screen = ApScreen.Instance;
        Rect4f play = screen.GetGameWorldViewport();
        bool isFree = screen.GameWorldAspectType == ApAspectType.kFree;
        bool isFull = screen.GameWorldAspectType == ApAspectType.kDevice && window.IsWidest;
        // The device's shape at full width fills both directions, so both are fixed. A free shape
        // is judged per direction: width 100 and height 80 lock X but leave Y. The last test
        // covers the remaining cases by the viewport itself, such as x = 0 and w = 1920 on a
        // screen 1920 wide.
        bool isFixedX = isFull || (isFree && window.IsWidest) || (play.x <= 0 && play.w >= screen.ScreenSize.X);
        bool isFixedY = isFull || (isFree && window.IsHighest) || (play.y <= 0 && play.h >= screen.ScreenSize.Y);
        window.Enable(x: !isFixedX, y: !isFixedY, h: isFree);
    }

    /// <summary>
    /// Writes to ApMain only; the HUD sees it through the ApplyToHud that follows in
    /// OnWindowUpdated.
    /// </summary>
    private void ApplyPauseButton(MnXYZSettingWindow window)
    {
        m_app.HudPauseOffsetX = (int)window.XY.X;
        m_app.HudPauseOffsetY = (int)window.XY.Y;
        m_app.HudPauseScale = window.Z;
    }
}
