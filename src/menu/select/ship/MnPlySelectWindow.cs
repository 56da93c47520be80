/*
 * Builds the window and owns its buttons, its dialog and its opening and closing actions. The
 * constructor restores the last choices first, because the difficulty buttons and the rank slider
 * are made from them, then creates the buttons and finally sets up a dialog and the opening
 * action. Ship and special buttons are stored by type value, difficulty buttons by position, and
 * all three carry their value in UserData. Going back only starts the closing action; IsClose
 * turns true once Update has seen it end. The owner polls IsClose and IsStart.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>
/// The last window before a play: which two ships and specials come along, whether a bomb saves the ship by itself, and how
/// hard it gets. Every choice is kept at once, so that the window opens with the last ones.
/// </summary>
public sealed partial class MnPlySelectWindow
{
    private const int kFontCapacity = 64;
    private const float kButtonDepth = 30000f;
    /// <summary>
    /// From centre to centre; the buttons are 60 wide, which leaves 3.5 between them. GetColumn
    /// centres a row on kBasicButtonX: two buttons stand at -31.75 and 31.75 from it, four at
    /// -95.25, -31.75, 31.75 and 95.25.
    /// </summary>
    private const float kColumnWidth = 63.5f;
    private const float kShipsOffsetY = -10f;
    private const float kSpecialsY = 257f;
    private const float kAutoBombY = 335f;
    private const float kDifficultyY = 402f;
    private const float kRankMax = 50f;
    /// <summary>
    /// Steps of 10 up to 50 make five steps. RulerSteps in MakeRankSlider lists the stops 1 to 4
    /// between the ends, so it has to follow a change here.
    /// </summary>
    private const float kRankStep = 10f;

    /// <summary>
    /// None of these lists may be empty: MakeDifficultyButtons falls back to the first entry, which
    /// is the lowest.
    /// </summary>
    private static readonly ApDifficulty[] kChapterDifficulty = [ApDifficulty.kEasy, ApDifficulty.kNormal];
    private static readonly ApDifficulty[] kTrueChapterDifficulty = [ApDifficulty.kVeryHard];
    private static readonly ApDifficulty[] kPreChapterDifficulty = [ApDifficulty.kEasy];
    private static readonly ApDifficulty[] kChallengeDifficulty =
        [ApDifficulty.kEasy, ApDifficulty.kNormal, ApDifficulty.kHard, ApDifficulty.kVeryHard];

    /// <summary>By ship: a slanted block of two rows.</summary>
    private static readonly Vector2[] kPlyIconPos =
        [new(141f, 135f), new(211f, 135f), new(261f, 160f), new(63f, 160f), new(113f, 185f), new(183f, 185f)];

    /// <summary>They stand in two bent rows. The keys go through both at once, always to the side they point to.</summary>
    private static readonly ApPlayerType[] kShipsFromLeft =
        [.. MnCommon.kPlayerTypeDispOrder.OrderBy(static type => kPlyIconPos[(int)type].X)];

    private readonly GeFont m_font = CmnResource.Instance.CreateSysFont1(kFontCapacity);
    private readonly GeFontUnicode m_unicode_font = CmnResource.Instance.CreateSysFontUnicode(kFontCapacity);
    /// <summary>
    /// Read once, when the window is made; it decides which difficulties are offered.
    /// </summary>
    private readonly ApGameMode m_game_mode = ApMain.Instance.GameMode;
    /// <summary>
    /// Indexed by ship type, in the same way as kPlyIconPos. Each place has to be filled, since
    /// Update goes through the whole array.
    /// </summary>
    private readonly SysUIButton[] m_button_ply_type = new SysUIButton[kPlyIconPos.Length];
    /// <summary>
    /// Indexed by special type, not by the place on the screen.
    /// </summary>
    private readonly SysUIButton[] m_button_sp_type = new SysUIButton[(int)ApSpSelectableType.kNum];
    private readonly SysUIButton m_button_auto_bomb_on;
    private readonly SysUIButton m_button_auto_bomb_off;
    /// <summary>
    /// Indexed from left to right, unlike the ships and specials. Empty when the slider is there.
    /// </summary>
    private readonly SysUIButton[] m_button_difficulty;
    private readonly SysUISlider? m_slider_rank; // in place of the difficulties where a play has no end
    private readonly SysUIButton m_button_start;
    private readonly SysUIButton m_button_back;

    private readonly VclActionVec2f m_window_size = new(CmnAppearance.kWindowSize);
    private VclAction? m_action;
    /// <summary>
    /// Tells the closing action from the opening one when m_action ends.
    /// </summary>
    private bool m_is_closing;
    /// <summary>
    /// While it is set, neither keys nor touches reach the window.
    /// </summary>
    private MnInfoDialog? m_info_dialog;
    private uint m_counter;

    public MnPlySelectWindow()
    {
        CmnSound.PlaySe(CmnSeType.kSysDialog);
        MnBackground.Instance.Start(is_front: true);
        MnBackground.Instance.IsLogo = false;
        m_font.IsProportional = true;

        // Has to come before the buttons: MakeDifficultyButtons checks the restored difficulty,
        // and MakeRankSlider starts at the restored rank.
        RestoreChoices();
        foreach (ApPlayerType type in MnCommon.kPlayerTypeDispOrder) m_button_ply_type[(int)type] = MakeShipButton(type);
        // Here i is the column and type the place in the array. The display order has to name each
        // type once, or a place stays null.
        for (int i = 0; i < m_button_sp_type.Length; i++)
        {
            ApSpSelectableType type = MnCommon.kSpSelectableTypeDispOrder[i];
            m_button_sp_type[(int)type] = MakeWideButton("", GetColumn(i, m_button_sp_type.Length), kSpecialsY, PushSpType);
            // The buttons share one push handler, so the value in UserData is what tells them
            // apart.
            m_button_sp_type[(int)type].UserData = (uint)type;
        }
        // Off stands left and on stands right. MoveInRow relies on this when it takes a step to
        // the right as on.
        m_button_auto_bomb_off = Place(CmnAppearance.ButtonForOff(m_unicode_font), 0, _ => PushAutoBomb(false));
        m_button_auto_bomb_on = Place(CmnAppearance.ButtonForOn(m_unicode_font), 1, _ => PushAutoBomb(true));
        bool hasRank = ApDefinition.IsExtraStage(ApMain.Instance.StartStage);
        // An empty array instead of null lets the loops over the difficulties run without a check.
        m_button_difficulty = hasRank ? [] : MakeDifficultyButtons();
        if (hasRank) m_slider_rank = MakeRankSlider();
        m_button_start = MnCommon.ButtonForStart("ui_button_start_frame_r.png", new Vector2(100f, 48f));
        m_button_start.SetEventPush(_ => StartGame());
        m_button_back = CmnAppearance.ButtonForBack(colored: true);
        m_button_back.SetEventPush(_ => Close());

        // Touches the start and auto bomb buttons, so it can't run before they exist.
        UpdateButtonStates();
        // The dialog is set before the window has opened, but Update serves the action first, so
        // the dialog gets its first update only after the opening.
        m_info_dialog = ExplainWhatIsNew();
        m_action = MnCommon.GetWindowOpenAction(m_window_size, is_reopen: false);
    }

    /// <summary>The player went back.</summary>
    public bool IsClose { get; private set; }

    /// <summary>The player wants to play. The window stays open.</summary>
    public bool IsStart { get; private set; }

    /// <summary>
    /// The window can go away in the middle of an action or with a dialog open, so both are
    /// released here.
    /// </summary>
    public void TearDown()
    {
        VclAction.SafeClear(ref m_action);
        SysUIDialog.SafeTearDown(ref m_info_dialog);
    }

    /// <summary>
    /// Only starts the closing. IsClose follows from Update when the action has ended.
    /// </summary>
    private void Close()
    {
        CmnSound.PlaySe(CmnSeType.kSysOk);
        m_is_closing = true;
        VclAction.SafeAssign(ref m_action, MnCommon.GetWindowCloseAction(m_window_size));
    }

    /// <summary>One thing at a time.</summary>
    private MnInfoDialog? ExplainWhatIsNew()
    {
        MnInfoDialog? ships = Explain(ApInfoDialogType.kSwitchPlyType);
        if (ships != null) ApMain.Instance.SetInfoDialogDontShowAgain(ApInfoDialogType.kSelectPlyType); // it says the same
        // The first dialog that is due wins. The calls after it are not made, so those dialogs can
        // still come at a later opening.
        return ships ?? Explain(ApInfoDialogType.kSelectSp) ?? Explain(ApInfoDialogType.kAutoBomb);
    }

    /// <summary>
    /// Null when there is nothing to show for this type, which lets ExplainWhatIsNew go on to the
    /// next one.
    /// </summary>
    private MnInfoDialog? Explain(ApInfoDialogType type)
    {
        MnInfoDialog? dialog = MnInfoDialog.InfoDialogFor(type, m_unicode_font);
        if (dialog == null) return null;
        dialog.FrameColor0 = CmnAppearance.kWindow2FrameColor0;
        dialog.FrameColor1 = CmnAppearance.kWindow2FrameColor1;
        return dialog;
    }

    // Buttons

    private static float GetColumn(int index, int count) =>
        CmnAppearance.kBasicButtonX + (index - (count - 1) / 2f) * kColumnWidth;

    private SysUIButton MakeShipButton(ApPlayerType type)
    {
        // The offset lifts the whole block: the ship with value 0 goes from y 135 to 125.
        Vector2 pos = kPlyIconPos[(int)type] + new Vector2(0f, kShipsOffsetY);
        SysUIButton button = MakeSwitchButton("", new Vector2(48f, 48f), pos, PushPlyType);
        button.UserData = (uint)type;
        return button;
    }

    private SysUIButton MakeWideButton(string label, float x, float y, SysUIButton.SysUIButtonEvent push) =>
        MakeSwitchButton(label, new Vector2(60f, 36f), new Vector2(x, y), push);

    /// <summary>
    /// Base and pushed base use the same image, so a push shows in the colour alone.
    /// </summary>
    private SysUIButton MakeSwitchButton(string label, Vector2 size, Vector2 pos, SysUIButton.SysUIButtonEvent push)
    {
        var button = new SysUIButton(label, m_unicode_font)
        {
            Size = size,
            Pos = new Point3f(pos, kButtonDepth),
            BaseColorPushing = CmnAppearance.kButtonBaseColorPushing,
            TextureBase = CmnAppearance.GetImage("ui_button_switch_base.png"),
            TextureBasePushing = CmnAppearance.GetImage("ui_button_switch_base.png"),
            TextureFrame = CmnAppearance.GetImage("ui_button_switch_frame.png"),
        };
        button.SetEventPush(push);
        return button;
    }

    /// <summary>
    /// For the ready-made on and off buttons, which only lack a place and a handler. The row has
    /// two columns, 0 and 1.
    /// </summary>
    private static SysUIButton Place(SysUIButton button, int column, SysUIButton.SysUIButtonEvent push)
    {
        button.Pos = new Point3f(GetColumn(column, 2), kAutoBombY, kButtonDepth);
        button.SetEventPush(push);
        return button;
    }

    /// <summary>Those that a player can choose, in ascending order.</summary>
    internal static ApDifficulty[] GetDifficulties(ApGameMode mode) => mode switch
    {
        ApGameMode.kChapter => kChapterDifficulty,
        ApGameMode.kTrueChapter => kTrueChapterDifficulty,
        ApGameMode.kPreChapter => kPreChapterDifficulty,
        _ => kChallengeDifficulty,
    };

    private SysUIButton[] MakeDifficultyButtons()
    {
        ApDifficulty[] difficulties = GetDifficulties(m_game_mode);
        // The choice may come from a mode with other difficulties. A kept kHard becomes kEasy in
        // kChapter and kVeryHard in kTrueChapter. This also makes sure that FindDifficultyButton
        // finds a button; without it the index would be -1.
        if (!difficulties.Contains(m_selected_difficulty)) m_selected_difficulty = difficulties[0];
        var buttons = new SysUIButton[difficulties.Length];
        for (int i = 0; i < buttons.Length; i++)
        {
            string label = ApMain.GetDifficultyStr(difficulties[i]);
            buttons[i] = MakeWideButton(label, GetColumn(i, buttons.Length), kDifficultyY, PushDifficulty);
            // FindDifficultyButton compares this value with the chosen difficulty.
            buttons[i].UserData = (uint)difficulties[i];
        }
        return buttons;
    }

    /// <summary>
    /// Takes the place of the difficulty row. The new rank is handled when the finger leaves the
    /// slider, in ReleaseRank.
    /// </summary>
    private SysUISlider MakeRankSlider()
    {
        var slider = new SysUISlider
        {
            Pos = new Point3f(CmnAppearance.kBasicButtonX, kDifficultyY, 0f),
            Size = new Vector2(150f, 3f),
            MaxValue = kRankMax,
            Step = kRankStep,
            RulerSteps = [1, 2, 3, 4],
            Value = m_selected_initial_rank,
        };
        slider.SetEventTouchUp(ReleaseRank);
        slider.Update(0f); // puts the pin on the value
        return slider;
    }
}
