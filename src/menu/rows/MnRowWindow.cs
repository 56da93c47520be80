using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>
/// A window of rows: widgets below each other, a cursor that goes over them and the buttons at the bottom, and another window
/// or an explanation that may stand before them.
/// </summary>
public abstract class MnRowWindow : SysUIDialog
{
    protected const string kUnknown = "? ? ?"; // what the player doesn't know yet
    protected const float kSliderX = 218;
    protected const float kSliderWidth = 150;

    private const float kResetOffsetY = -80;
    private const uint kRepeatsPerStep = 5;
    private const int kStepsMax = 20;

    protected readonly GeFontUnicode m_unicode_font;
    protected readonly GeFont? m_font; // for titles

    private readonly List<MnRow> m_rows = [];
    private readonly List<MnRow> m_exits = []; // the dialog's own buttons
    private readonly List<MnRow> m_selectable = new(16);
    private int m_select_y;
    private SysUIDialog? m_dialog;
    private SysUIDialog? m_window;

    protected MnRowWindow(GeFontUnicode unicode_font, GeFont? font, Vector2 center) : base(unicode_font, center)
    {
        m_unicode_font = unicode_font;
        m_font = font;
        SetFont(font);
        IsUpdateSelectedButtonAutomatically = false;
        IsIgnoreGameController = true; // the cursor goes over all widgets, not only those of the dialog
    }

    /// <summary>Looks like the window that opened it.</summary>
    protected MnRowWindow(SysUIDialog appearance)
        : this(appearance.GetFontUnicode()!, appearance.GetFont(), SysScreen.kAppViewCenter)
    {
        TitleFontColor = appearance.TitleFontColor;
        TitleFontColorShadow = appearance.TitleFontColorShadow;
        TitleFontHeight = appearance.TitleFontHeight;
        UseGeFontForTitle = appearance.UseGeFontForTitle;
        TitleFontSize = appearance.TitleFontSize;
        BaseColor = appearance.BaseColor;
        FrameColor0 = appearance.FrameColor0;
        FrameColor1 = appearance.FrameColor1;
    }

    /// <summary>The value of every setting in a fresh game.</summary>
    protected static ref readonly SYS_SAVE_DATA_SYSTEM_RAW Defaults => ref SysSave.GetDefaultSystemData().Raw;

    protected bool IsWindowOpen => m_window != null;

    /// <summary>An explanation, as large as its text needs.</summary>
    public static SysUIDialog CreateInfoDialog(string title, string text, GeFontUnicode font)
    {
        SysUIDialog dialog = MnCommon.MakeDialog(font, title, text);
        dialog.BaseColor = CmnAppearance.kWindowBaseColor;
        dialog.FrameColor0 = CmnAppearance.kWindowFrameColor0;
        dialog.FrameColor1 = CmnAppearance.kWindowFrameColor1;
        dialog.Open(is_se: true);
        return dialog;
    }

    /// <summary>Returns whether the window stood open and took no key.</summary>
    public override bool Update(float elapsed)
    {
        if (m_window != null) UpdateWindow(m_window, elapsed);
        else if (m_dialog != null) UpdateDialog(m_dialog, elapsed);
        else if (base.Update(elapsed)) return UpdateOpen(elapsed);
        return false;
    }

    public override void Draw()
    {
        if (m_window != null)
        {
            m_window.Draw();
            return;
        }
        base.Draw();
        ApplyWindowScissor();
        DrawRows();
        FlushAndDrawCursor();
        m_dialog?.Draw();
    }

    public override void TearDown()
    {
        base.TearDown();
        SafeTearDown(ref m_dialog);
        SafeTearDown(ref m_window);
    }

    // Set-up

    protected static string GetText(string key) => CmnLocalization.GetStringMenu(key);

    protected T AddRow<T>(T row) where T : MnRow
    {
        m_rows.Add(row);
        return row;
    }

    /// <summary>For another page of the same window.</summary>
    protected void ClearRows()
    {
        m_rows.Clear();
        m_select_y = 0;
    }

    /// <summary>Explains a row by the texts of its name.</summary>
    protected void AddInfo(MnRow row, string key) =>
        row.AddInfo(() => ShowInfo(GetText(key), GetText(key + "_Info")));

    /// <summary>Turns the dialog's OK button into the way back and puts a reset button above it.</summary>
    protected void AddExits(Action reset)
    {
        SysUIButton back = GetButton(0);
        back.SetAppearance(CmnAppearance.ButtonForBack(colored: true));
        back.SetLabel("");
        SysUIButton button = CmnAppearance.ButtonForReset(m_unicode_font);
        button.SetEventPush(_ =>
        {
            SysUIDelegate.PlayOnSE();
            reset();
        });
        AddButton(button, new Vector2(0, kResetOffsetY));
        m_exits.Add(new MnButtonRow(0, button));
        AddBack();
    }

    protected void AddBack() => m_exits.Add(new MnButtonRow(0, GetButton(0)));

    protected void RestoreRows()
    {
        foreach (MnRow row in m_rows) row.Restore();
    }

    // Other windows

    /// <summary>Takes the place of this one until it is closed.</summary>
    protected void OpenWindow(SysUIDialog window) => m_window = window;

    /// <summary>After every update of the window in front.</summary>
    protected virtual void OnWindowUpdated()
    {
    }

    protected virtual void OnWindowClosed()
    {
    }

    private void ShowInfo(string title, string text)
    {
        SysUIDelegate.PlayOnSE();
        m_dialog = CreateInfoDialog(title, text, m_unicode_font);
    }

    private void UpdateWindow(SysUIDialog window, float elapsed)
    {
        window.Update(elapsed);
        OnWindowUpdated();
        if (!window.IsClose) return;
        SafeTearDown(ref m_window);
        OnWindowClosed();
    }

    private void UpdateDialog(SysUIDialog dialog, float elapsed)
    {
        dialog.Update(elapsed);
        if (dialog.IsClose) SafeTearDown(ref m_dialog);
    }

    // Keys and touches

    /// <summary>Which rows are shown and usable, by the values of others.</summary>
    protected virtual void UpdateRowStates()
    {
    }

    protected void UpdateLooks()
    {
        UpdateRowStates();
        m_selectable.Clear();
        foreach (MnRow row in m_rows)
        {
            row.UpdateLook();
            if (row.IsShown) m_selectable.Add(row);
        }
        m_selectable.AddRange(m_exits);
    }

    protected virtual bool UpdateOpen(float elapsed)
    {
        UpdateLooks();
        if (UpdateKeys()) return false;
        foreach (MnRow row in m_rows) if (row.IsShown) row.Update(elapsed);
        return true;
    }

    private bool UpdateKeys()
    {
        int num = m_selectable.Count;
        MnRow selected = m_selectable[m_select_y];
        if (SysGameControllerUtil.IsKeyUp()) m_select_y = (m_select_y + num - 1) % num;
        else if (SysGameControllerUtil.IsKeyDown()) m_select_y = (m_select_y + 1) % num;
        else if (SysGameControllerUtil.IsKeyLeft()) selected.Step(-1, CalcSteps(SysGameControllerUtil.GetKeyLeftRepeatCount()));
        else if (SysGameControllerUtil.IsKeyRight()) selected.Step(1, CalcSteps(SysGameControllerUtil.GetKeyRightRepeatCount()));
        else if (SysGameControllerUtil.IsKeyDecide()) SysGameControllerUtil.ExecSelected(selected.Selected);
        else if (SysGameControllerUtil.IsKeyCancel() || SysGameControllerUtil.IsKeyPause())
            SysGameControllerUtil.ExecSelected(GetButton(0));
        else return false;
        return true;
    }

    /// <summary>The longer a key is held, the faster a slider moves.</summary>
    private static int CalcSteps(uint repeats) => Math.Clamp((int)(repeats / kRepeatsPerStep), 1, kStepsMax);

    // Drawing

    /// <summary>The sliders layer by layer, so that they need few changes of state.</summary>
    protected virtual void DrawRows()
    {
        foreach (MnRow row in m_rows)
            if (row is MnSliderRow { IsShown: true } slider) MnCommon.DrawSliderLayer0(slider.Slider, is_background: false);
        foreach (MnRow row in m_rows)
            if (row is MnSliderRow { IsShown: true } slider) MnCommon.DrawSliderLayer1(slider.Slider, is_background: false);
        foreach (MnRow row in m_rows)
            if (row is MnSliderRow { IsShown: true } slider) MnCommon.DrawSliderLayer2(slider.Slider, is_background: false);
        foreach (MnRow row in m_rows) if (row.IsShown) row.Draw(m_unicode_font);
    }

    protected void FlushAndDrawCursor()
    {
        m_font?.DrawAndClear(VcgBlendMode.kNormal);
        m_unicode_font.DrawAndClear();
        if (VcgGameController.GetCount() > 0) SysGameControllerUtil.DrawSelected(m_selectable[m_select_y].Selected);
        VcgDraw.SetScissor(false);
    }
}
