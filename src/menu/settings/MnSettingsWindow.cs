/*
 * Builds the main settings page and is the parent of the control and screen windows. Each row gets
 * its present value, its default and a callback that writes straight to CmnSound or ApMain, so
 * there is no step to confirm. The constructor sets the look first, then title, exits and rows,
 * and opens the window last. The two links open a window in front that takes this one as its
 * appearance, and OnWindowClosed brings this page back. TearDown saves, except in the pause menu.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>
/// The settings: volumes, how much is drawn, and the ways to the controls and the screen. Every change holds at once and is
/// written when the window closes; the one of the pause menu leaves writing to the end of the play.
/// </summary>
public sealed class MnSettingsWindow : MnRowWindow
{
    private const int kUnicodeFontCapacity = 64;
    private const int kFontCapacity = 32;
    private const int kTextCapacity = 32;
    private const float kFirstRowY = 100;
    private const float kRowStep = 44;
    private const float kControlButtonY = 336;
    private const float kScreenButtonY = 398;
    private const int kVolMax = 100;

    private static readonly Vector2 kPlayTimePos = new(20, 534);
    private static readonly int[] kVolMarks = [50, 70];

    /// <summary>
    /// Text keys in the order of ApGraphicsQuality, whose number is the slider's value; five keys
    /// give a slider from 0 to 4. They are looked up when the value is formatted.
    /// </summary>
    private static readonly string[] kGraphicsQualityLabel =
        ["Settings_GQ_Lowest", "Settings_GQ_Low", "Settings_GQ_Medium", "Settings_GQ_High", "Settings_GQ_Highest"];

    private readonly VcgCamera m_camera = new(Vec2f.Zero, SysScreen.kAppViewSize);
    private readonly VclString m_str_work = new(kTextCapacity);
    /// <summary>
    /// Reused for the play time in each DrawRows, so that no new string object is needed per frame.
    /// </summary>
    private readonly bool m_is_pause_menu;

    public MnSettingsWindow(bool is_pause_menu, int bgm_vol) : base(
        CmnResource.Instance.CreateSysFontUnicode(kUnicodeFontCapacity), CmnResource.Instance.CreateSysFont1(kFontCapacity),
        SysScreen.kAppViewCenter)
    {
        m_is_pause_menu = is_pause_menu;
        SetLook();
        SetPageSpec(CmnAppearance.kWindowSize, GetText("Settings_Title"), "");
        // Restores the rows of this page alone; the screen window has a reset of its own for what
        // it sets.
        AddExits(RestoreRows);

        // The music volume is handed in by the caller, whereas the effect volume below is read
        // from CmnSound.
        AddSlider(0, "Settings_BgmVol", kVolMax, bgm_vol, Defaults.m_bgm_vol, CmnSound.SetAndApplyGlobalVolBgm, kVolMarks, AddPercent);
        // The sound waits for touch up, so a drag across many values plays it once, at the volume
        // finally chosen.
        AddSlider(1, "Settings_SeVol", kVolMax, CmnSound.GlobalSeVol, Defaults.m_se_vol, CmnSound.SetAndApplyGlobalVolSe, kVolMarks, AddPercent)
            .Slider.SetEventTouchUp(_ => CmnSound.PlaySe(CmnSeType.kSysExtend)); // how loud that is
        AddInfo(AddSlider(
            2, "Settings_GraphicsQuality", kGraphicsQualityLabel.Length - 1, (int)ApMain.Instance.GraphicsQuality,
            Defaults.m_graphics_quality, value => ApMain.Instance.GraphicsQuality = (ApGraphicsQuality)value, [1, 2, 3],
            static (text, value) => text.Append(GetText(kGraphicsQualityLabel[value]))), "Settings_GraphicsQuality");
        AddSwitch(3, "Settings_DispTouch", static () => ApMain.Instance.IsDispTouch, static isOn => ApMain.Instance.IsDispTouch = isOn);
        MnRow battery = AddSwitch(4, "Settings_ConserveBattery", static () => ApMain.Instance.IsConserveBattery, ConserveBattery);
        battery.IsLocked = is_pause_menu; // the play was made for one of both
        AddInfo(battery, "Settings_ConserveBattery");
        // Both links pass the pause flag on, because the screen window locks its resolution and
        // picks its preview by it.
        AddLink("Settings_ControlSettings", kControlButtonY, () => OpenWindow(new MnControlSettingsWindow(this, is_pause_menu)));
        AddLink("Settings_ScreenSettings", kScreenButtonY, () => OpenWindow(new MnScreenSettingsWindow(this, is_pause_menu)));
        UpdateLooks();
        Open(is_se: true);
    }

    public override void Draw()
    {
        // The camera has to be applied before the base class draws, or the page would be drawn
        // with whatever view was set last.
        m_camera.UpdateAndApply();
        base.Draw();
    }

    public override void TearDown()
    {
        base.TearDown();
        // Covers what the windows in front have changed in ApMain as well, since they do not save
        // on their own.
        if (!m_is_pause_menu) ApMain.Instance.WriteSaveData();
    }

    protected override void OnWindowClosed() => Reopen();

    protected override void DrawRows()
    {
        base.DrawRows();
        // Sets the height anew after the rows, which share this font and may have left another
        // one.
        m_unicode_font.SetHeight(16, 0);
        GeNumericUtil.GetFrameToHourStrWithSymbol(ApMain.Instance.PlayTime, m_str_work);
        CmnAppearance.Instance.DrawStringLeft(m_unicode_font, kPlayTimePos, m_str_work);
    }

    private static void AddPercent(VclString text, int value) => text.Append(value).Append('%');

    private static void ConserveBattery(bool isOn)
    {
        // The flag is stored before the background is told, which is handed no value of its own.
        ApMain.Instance.IsConserveBattery = isOn;
        MnBackground.Instance.ApplyConserveBattery();
    }

    private void SetLook()
    {
        // Never null here, as the constructor passes a second font to the base class.
        m_font!.IsProportional = true;
        UseGeFontForTitle = !ApMain.Instance.IsJapanese;
        TitleFontHeight = CmnAppearance.kFontUnicodeTitleHeight;
        TitleFontSize = CmnAppearance.kFontTitleSize;
        TitleFontColor = CmnAppearance.kFontTitleColor;
        TitleFontColorShadow = CmnAppearance.kFontTitleColorShadow;
        BaseColor = CmnAppearance.kWindowBaseColor;
        FrameColor0 = CmnAppearance.kWindowFrameColor0;
        FrameColor1 = CmnAppearance.kWindowFrameColor1;
    }

    /// <summary>
    /// Rows stand 44 apart from 100 on, so row 4 lies at 100 + 4 * 44 = 276, above the first link
    /// at 336. A sixth row at 320 would come very close to that link.
    /// </summary>
    private MnSliderRow AddSlider(
        int row, string key, int max, int value, int default_val, Action<int> set, int[] marks, Action<VclString, int> format) =>
        AddRow(new MnSliderRow(
            new Vector2(kSliderX, kFirstRowY + row * kRowStep), GetText(key), kSliderWidth, (0, max, 1), value, default_val, set)
        {
            Marks = marks, Format = format,
        });

    /// <summary>
    /// The default is off for both switches, so RestoreRows turns them off whatever they were.
    /// </summary>
    private MnRow AddSwitch(int row, string key, Func<bool> get, Action<bool> set) => AddRow(new MnChoiceRow<bool>(
        new Vector2(kSliderX, kFirstRowY + row * kRowStep), GetText(key), m_unicode_font, get, set, default_val: false,
        ("OFF", false), ("ON", true)));

    private void AddLink(string key, float y, Action open)
    {
        var pos = new Vector2(SysScreen.kAppViewCenter.X, y);
        AddRow(new MnButtonRow(y, MnButtonRow.MakeButton(GetText(key), m_unicode_font, pos, open)));
    }
}
