/*
 * Builds a menu screen whose buttons open a dialog or lead to another scene. Setup prepares the
 * background, fills m_selectable, then starts the way in and adds the update and draw tasks, which
 * work on that list. A push either puts a dialog into m_dialog, where the tasks find it, or calls
 * Leave. Update stays empty because the tasks do the work of a frame. TearDown drops the dialog
 * and the running action, kills the tasks and notes that the credit button was seen.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>What is not about playing: the backup, hints, credits, licences and privacy.</summary>
public sealed partial class MnOthers : IVcgScene
{
    private const int kCreditScene = 12;
    private const int kUnicodeFontCapacity = 128;
    private const int kFontCapacity = 32;
    private const float kFirstButtonY = 180;
    private const float kToRight = 28; // in y, from one button to the next
    private const float kToLeft = 46;
    private const float kButtonSpread = 64;
    private const float kFadeFrames = 8;

    private readonly GeFontUnicode m_unicode_font = CmnResource.Instance.CreateSysFontUnicode(kUnicodeFontCapacity);
    private readonly GeFont m_font = CmnResource.Instance.CreateSysFont1(kFontCapacity);
    private readonly VcgCamera m_camera = new(Vec2f.Zero, SysScreen.kAppViewSize);
    private readonly List<SysUIButton> m_selectable = [];
    private VcgTaskSimple m_update_task = null!;
    private SysUIButton? m_button_credit; // for those who have seen the end
    private SysUIButton m_button_back = null!;
    private SysUIDialog? m_dialog;
    private VclAction? m_action;
    private _NextScene m_next_scene;
    /// <summary>
    /// Index into m_selectable, from 0 to Count - 1; 0 is the backup button, which is added first.
    /// </summary>
    private int m_select_y;
    /// <summary>
    /// Set by ShowHint; the arrows search onward from here.
    /// </summary>
    private int m_hint_index;

    /// <summary>Places in the list of successors.</summary>
    private enum _NextScene
    {
        /// <summary>
        /// Leave's choice reaches SelectNextScene as a number, so the order counts: kTitle is 0,
        /// kCredit 1, kInfo 2.
        /// </summary>
        kTitle,
        kCredit,
        kInfo, // this screen, for other data
    }

    public void Setup()
    {
        MnBackground background = MnBackground.Instance;
        background.Start(is_front: true);
        background.IsLogo = background.IsDrawLayer1 = true;
        background.IsSimpleDraw = background.IsDrawTitleBase = false;
        background.LogoActionToTop(duration: 0);
        m_font.IsProportional = true;

        // The order of these calls fixes the places on the screen and the way the keys walk.
        // Without the credit button, the later ones move up a place.
        AddButton("Others_Backup", () => m_dialog = new MnBackupDialog(m_unicode_font));
        AddButton("Others_Hint", OpenHints);
        if (ApMain.Instance.IsShowCreditButton()) m_button_credit = AddButton("Others_Credit", () => Leave(_NextScene.kCredit));
        AddButton("Others_License", () => m_dialog = new MnLicenseView(m_unicode_font));
        AddButton("Others_PrivacyPolicy", () => m_dialog = new MnPrivacyPolicy(is_on_boot: false, m_unicode_font));
        m_button_back = CmnAppearance.ButtonForBack(colored: false);
        m_button_back.SetEventPush(_ =>
        {
            CmnSound.PlaySe(CmnSeType.kSysOk);
            Leave(_NextScene.kTitle);
        });
        // Added directly and last, so that it takes no place in the two columns but can still be
        // reached by the keys.
        m_selectable.Add(m_button_back);

        MnSound.Instance.LoadMenuBGMAndPlay();
        // Needs the full list and m_button_back, since MakeSlides goes through both. It must also
        // run before the update task does, because UpdateTransitionIn expects m_action to be set.
        SetTransitionIn();
        // Kept in a field because the later phases swap its method; the draw task keeps the same
        // one throughout.
        m_update_task = new VcgTaskSimple(
            SysTaskOrder.kUpdateScreen, VcgTaskAttr.kUpdate, "MnOthers::updateTask", UpdateTransitionIn);
        VcgMain.AddTask(m_update_task);
        VcgMain.AddTask(new VcgTaskSimple(SysTaskOrder.kDrawScreen, VcgTaskAttr.kDraw, "MnOthers::drawTask", DrawTask));
    }

    public void Update()
    {
    }

    public void TearDown()
    {
        SysUIDialog.SafeTearDown(ref m_dialog);
        VclAction.SafeClear(ref m_action);
        VcgMain.KillTaskAll();
        // The system data are written just when the flag changes: at the end of the first visit
        // that showed the credit button.
        if (m_button_credit == null || ApMain.Instance.IsOthersSaveFlag(ApOthersSaveFlag.kHideNewCredit)) return;
        ApMain.Instance.SetOthersSaveFlag(ApOthersSaveFlag.kHideNewCredit, isOn: true);
        ApMain.Instance.WriteSaveData(SysSaveDataType.kSystem);
    }

    // Buttons

    /// <summary>In two columns, each button a little lower than the one before.</summary>
    private SysUIButton AddButton(string key, Action push)
    {
        var button = new SysUIButton(CmnLocalization.GetStringMenu(key), m_unicode_font) { HitSize = new Vector2(120, 45) };
        button.Size *= new Vector2(0.8f, 1);
        button.TextureBaseScale *= new Vector2(0.85f, 1);
        // Copied after the narrowing above, so that frame and base keep the same scale.
        button.TextureFrameScale = button.TextureBaseScale;
        if (!ApMain.Instance.IsJapanese)
        {
            button.FontSize = CmnAppearance.kButtonFontSize;
            button.SetFont(m_font);
        }
        // Read before the button joins the list, so the count is its own index.
        int index = m_selectable.Count;
        bool isRight = index % 2 != 0;
        // The integer division gives the row, and a row is 28 + 46 = 74 high. Indices 0 to 4 land
        // at 180, 208, 254, 282 and 328; index 3, for one, is 180 + 1 * 74 + 28. Even indices
        // stand 64 left of the middle, odd ones 64 right of it.
        float y = kFirstButtonY + index / 2 * (kToRight + kToLeft) + (isRight ? kToRight : 0);
        float x = CmnAppearance.kBasicButtonX + (isRight ? kButtonSpread : -kButtonSpread);
        button.Pos = new Point3f(x, y, CmnAppearance.kMnZOrder_Button);
        button.SetEventPush(_ =>
        {
            CmnSound.PlaySe(CmnSeType.kSysOk);
            push();
        });
        m_selectable.Add(button);
        return button;
    }

    // Hints

    private void OpenHints()
    {
        const int kLines = 9;
        ApMain app = ApMain.Instance;
        var dialog = new SysUIDialog(m_unicode_font, CmnAppearance.kDialogCenter)
        {
            IsDrawMask = true, IsDrawAndClearFont = true, AlignTop = true, BaseColor = CmnAppearance.kWindowBaseColor,
            FrameColor0 = CmnAppearance.kWindowFrameColor0, FrameColor1 = CmnAppearance.kWindowFrameColor1,
        };
        Vector2 size = CmnAppearance.kDialogSize + new Vector2(0, kLines * dialog.TextFontHeight);
        // This text stays when no hint has been shown yet; otherwise ShowHint replaces it before
        // the dialog opens.
        dialog.SetPageSpec(size, "", CmnLocalization.GetStringMenu("Others_NoHint"));
        // Starting from -1 puts the search before index 0.
        if (app.GetShowedTipsCount() > 0) ShowHint(dialog, app.GetNextShowedTipsIndex(-1));
        // With a single hint there is nothing to turn to, so the arrows are left out.
        if (app.GetShowedTipsCount() > 1)
        {
            // m_hint_index is read at the push, not when the arrows are made, so the search goes
            // on from the hint shown last.
            MnCommon.AddArrows(dialog, by => ShowHint(
                dialog, by > 0 ? app.GetNextShowedTipsIndex(m_hint_index) : app.GetPrevShowedTipsIndex(m_hint_index)));
        }
        dialog.Open(is_se: true);
        m_dialog = dialog;
    }

    private void ShowHint(SysUIDialog dialog, int index)
    {
        m_hint_index = index;
        dialog.SetTitle(MnCommon.GetTipsTitle(index));
        dialog.SetText(MnCommon.GetTipsText(index));
    }
}
