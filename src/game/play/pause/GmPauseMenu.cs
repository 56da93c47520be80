/*
 * Builds the pause window and connects it to the game. Two tasks added to VcgMain call UpdateTask
 * and DrawTask until TearDown marks them dead. Resume closes the window, after which the update
 * counts down and tells GmMain that the pause is over. The other buttons fill m_settings or
 * m_dialog, and whichever is set takes over both updating and drawing from the menu.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Menu;
using Quorvane.Ui;

namespace Quorvane.Game;

/// <summary>
/// The window of a paused play: resume, settings, restart and quit. Before the play goes on the player gets a second to
/// find the ship again.
/// </summary>
public sealed partial class GmPauseMenu : SysUIDialog
{
    private const float kResumeWait = 60f;
    private const int kUnicodeFontCapacity = 64;
    private const int kFontCapacity = 32;

    private const float kFirstButtonY = 90f; // from the window's upper edge
    private const float kButtonStep = 62f;

    private static readonly Point3f kCenter = new(160f, 234f, 0f);
    private static readonly Vector2 kSize = new(220f, 330f);

    private readonly GeFont m_font = CmnResource.Instance.CreateSysFont1(kFontCapacity);
    private readonly VcgTaskSimple m_update_task;
    private readonly VcgTaskSimple m_draw_task;
    private readonly SysUIButton m_button_settings;
    private readonly SysUIButton m_button_restart;
    private readonly SysUIButton m_button_quit;
    private readonly SysUIButton[] m_selectable;
    private int m_select_y;
    /// <summary>
    /// Above zero only during the count-down.
    /// </summary>
    private float m_resume_wait;
    /// <summary>
    /// The menu isn't updated while this or m_dialog is set, so its buttons can't open a second
    /// window on top.
    /// </summary>
    private MnSettingsWindow? m_settings;
    private SysUIDialog? m_dialog; // asks whether the player is sure

    public GmPauseMenu() : base(CmnResource.Instance.CreateSysFontUnicode(kUnicodeFontCapacity), kCenter)
    {
        SetLook();
        SetPageSpec(kSize, GetText("Paused_Title"), "");
        GetButton(0).SetLabel(GetText("Paused_Resume"));
        // Closing doesn't end the pause by itself: UpdateTask finds IsClose set and starts the
        // count-down.
        GetButton(0).SetEventPush(_ => CloseWithSE());
        m_button_settings = MakeButton(0, "Paused_Settings", OpenSettings);
        m_button_restart = MakeButton(1, "Paused_Restart", () => Confirm("Paused_Restart", GmMain.Instance.NotifyRestartGame));
        m_button_quit = MakeButton(2, "Paused_Quit", () => Confirm("Paused_Quit", GmMain.Instance.NotifyQuitGame));
        // MoveSelection walks through this array, so it follows the buttons from top to bottom,
        // not the order in which the fields are declared. The dialog's own button, resume, comes
        // last.
        m_selectable = [m_button_settings, m_button_restart, m_button_quit, GetButton(0)];
        m_select_y = m_selectable.Length - 1; // who only took a breath goes on
        Open(is_se: true);

        // The tasks come last because their methods use the buttons and the selection set up
        // above.
        m_update_task = new VcgTaskSimple(
            SysTaskOrder.kUpdateScreen, VcgTaskAttr.kUpdate, "GmPauseMenu::updateTask", UpdateTask);
        m_draw_task = new VcgTaskSimple(SysTaskOrder.kDrawOverScreen, VcgTaskAttr.kDraw, "GmPauseMenu::drawTask", DrawTask);
        VcgMain.AddTask(m_update_task);
        VcgMain.AddTask(m_draw_task);
    }

    public override void TearDown()
    {
        base.TearDown();
        // Both windows belong to the menu, so one that is still open ends with it, such as a
        // confirmed dialog.
        SafeTearDown(ref m_settings);
        SafeTearDown(ref m_dialog);
        // The flag is added to the state, so its other bits are kept.
        m_update_task.State |= VcgTaskState.kDead;
        m_draw_task.State |= VcgTaskState.kDead;
    }

    private static string GetText(string key) => CmnLocalization.GetStringGame(key);

    private void SetLook()
    {
        m_font.IsProportional = true;
        SetFont(m_font);
        UseGeFontForTitle = !ApMain.Instance.IsJapanese;
        TitleFontHeight = 18f;
        TitleFontSize = CmnAppearance.kFontTitleSize;
        TitleFontColor = CmnAppearance.kFontTitleColor;
        TitleFontColorShadow = CmnAppearance.kFontTitleColorShadow;
        BaseColor = CmnAppearance.kWindowBaseColor;
        FrameColor0 = CmnAppearance.kWindowFrameColor0;
        FrameColor1 = CmnAppearance.kWindowFrameColor1;
        // UpdateSelection reads the controller itself and keeps the choice in m_select_y; the base
        // dialog must not answer the same keys as well.
        IsUpdateSelectedButtonAutomatically = false;
        IsIgnoreGameController = true; // the selection goes over all four buttons
    }

    private SysUIButton MakeButton(int index, string label, Action push)
    {
        // The window's upper edge lies at 234 - 165 = 69, which puts the buttons at 159, 221 and
        // 283.
        float y = kCenter.y - kSize.Y / 2f + kFirstButtonY + index * kButtonStep;
        var button = new SysUIButton(GetText(label), GetFontUnicode())
        {
            Pos = new Point3f(kCenter.x, y, kCenter.z),
            FontColor = CmnAppearance.kDecisionButtonFontColor,
            FontColorShadow = CmnAppearance.kDecisionButtonFontColorShadow,
            LineColor = CmnAppearance.kDecisionButtonLineColor,
            BaseColorTop = CmnAppearance.kDecisionButtonBaseColor,
            FontSize = new Vector2(0f, 16f),
            Size = new Vector2(140f, 38f),
            TextureBaseScale = new Vector2(0.5f),
            TextureFrameScale = new Vector2(0.5f),
        };
        button.SetEventPush(_ =>
        {
            CmnSound.PlaySe(CmnSeType.kSysOk);
            push();
        });
        return button;
    }

    /// <summary>
    /// Filling the field is enough: from the next update UpdateSettings runs the window, and once
    /// it closes tears it down and reopens the menu.
    /// </summary>
    private void OpenSettings() => m_settings = new MnSettingsWindow(is_pause_menu: true, CmnSound.GlobalBgmVol);

    /// <summary>Asks first; what isn't the answer yes means no.</summary>
    private void Confirm(string title, Action yes)
    {
        // Each title key needs a second text under the same key with "Message" added, as
        // Paused_Quit does with Paused_QuitMessage.
        SysUIDialog dialog = MnCommon.MakeDialog(GetFontUnicode()!, GetText(title), GetText(title + "Message"));
        dialog.IsDrawMask = false; // the play is dark already
        dialog.BaseColor = BaseColor;
        dialog.FrameColor0 = FrameColor0;
        dialog.FrameColor1 = FrameColor1;
        MnCommon.AddYes(dialog, () =>
        {
            CmnSound.PlaySe(CmnSeType.kSysOk);
            // UpdateDialog looks at IsQuit to tell a confirmed dialog from a refused one, so the
            // dialog is quit before the action runs.
            dialog.Quit();
            yes();
        });
        dialog.SetSelectedButtonIndex(0);
        dialog.Open(is_se: true);
        // From here on UpdateTask and DrawTask serve the dialog instead of the menu, until a
        // refusal removes it.
        m_dialog = dialog;
    }
}
