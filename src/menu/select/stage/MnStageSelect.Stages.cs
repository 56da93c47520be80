/*
 * Builds the list of stages for one of four menus and keeps track of the selected one. MakeSlots
 * decides for each place whether it is open and new; MakeStageButtons then turns slots into
 * buttons, and LoadScreenShots adds the pictures. A button has the same index as its slot, so one
 * index serves both lists. Select moves the cursor, remembers the stage in a static dictionary,
 * and refreshes the buttons and the missions. FindRemembered reads that dictionary back when the
 * menu is opened again.
 */
using System.Globalization;
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

// Which stages there are, which are open, and which one is selected.
public sealed partial class MnStageSelect
{
    private const int kChallengeNum = 6; // five, and all in one run
    private const int kExtraNum = 4;
    private const int kTutorialNum = 10;
    private const int kButtonMax = 10;
    private const float kButtonX = 34f;
    private const float kFirstButtonY = 77.5f;
    private const float kFirstButtonYOfTen = 70f;
    private const float kButtonStep = 46f;
    private const string kLocked = "LOCKED";

    /// <summary>The stage selected last in each menu and chapter.</summary>
    private static readonly Dictionary<(ApGameMode Mode, int Chapter), ApStage> s_selected_stage = [];

    private readonly List<_StageSlot> m_slots = [];
    private readonly List<SysUIButton> m_button_stage = [];
    /// <summary>
    /// Index into m_slots and, since the buttons cover the front of that list, into m_button_stage
    /// as well. Select keeps it equal to m_select_y[0].
    /// </summary>
    private int m_selected;

    /// <summary>A tutorial that another screen wants to have selected next.</summary>
    public static ApStage? InitialTutorialStage { get; set; }

    private _StageSlot Selected => m_slots[m_selected];

    /// <summary>
    /// Outside the chapter menus the chapter counts as 0, so such a mode has one remembered stage
    /// whatever chapter was chosen before.
    /// </summary>
    private (ApGameMode Mode, int Chapter) MemoryKey => (m_game_mode, IsChapterSeries ? m_chapter : 0);

    /// <summary>
    /// Select shows the missions of this stage without points.
    /// </summary>
    private ApStage LastStage => ApDefinition.GetLastStageInChapter(m_chapter, m_game_mode);

    /// <summary>
    /// The dictionary is static and outlives the scene, so the choices of all menus stay until this
    /// is called.
    /// </summary>
    public static void ResetSelected() => s_selected_stage.Clear();

    private void MakeSlots()
    {
        int num = m_menu_type switch
        {
            _StageSelectType.kTutorial => kTutorialNum,
            _StageSelectType.kChapterSeries => ApDefinition.GetStageNumInChapter(m_chapter, m_game_mode),
            _StageSelectType.kChallenge => kChallengeNum,
            _ => kExtraNum,
        };
        // Carries whether the places so far were open. Outside the tutorials one closed stage
        // closes all that follow: unlocked, locked, unlocked gives open, closed, closed.
        // MakeStageButtons counts on this when it stops at the first closed slot.
        bool isOpen = true;
        for (int i = 0; i < num; i++)
        {
            ApStage stage = GetStage(i);
            bool isThisOpen = IsUnlocked(stage, i);
            isOpen = isThisOpen && (isOpen || m_menu_type == _StageSelectType.kTutorial); // tutorials open in any order
            bool isNew = m_menu_type == _StageSelectType.kTutorial
                ? ApMain.Instance.GetMissionSuccessCount(stage, 0) == 0
                : ApMain.Instance.GetPlayCount(stage) == 0;
            m_slots.Add(new _StageSlot(stage, isOpen, isNew));
        }
    }

    /// <summary>
    /// The index is a place in the list, from 0. In the challenge menu places 0 to 4 pass their own
    /// index and place 5 passes -1, which asks for the run through all. Extra stages are counted on
    /// from kFirst_Endless, so their enum values must follow one another without gaps.
    /// </summary>
    private ApStage GetStage(int index) => m_menu_type switch
    {
        _StageSelectType.kTutorial => ApDefinition.GetStage(ApGameMode.kTutorial, index),
        _StageSelectType.kChapterSeries => ApDefinition.GetStageInChapter(m_chapter, index, m_game_mode),
        _StageSelectType.kChallenge => ApDefinition.GetChallengeStage(index < kChallengeNum - 1 ? index : -1),
        _ => ApStage.kFirst_Endless + index,
    };

    /// <summary>
    /// The run through all challenges has a condition of its own and is told apart by its stage, so
    /// its arm has to stand before the general one. For the others, a latest playable challenge of
    /// 2 opens places 0, 1 and 2.
    /// </summary>
    private bool IsUnlocked(ApStage stage, int index) => m_menu_type switch
    {
        _StageSelectType.kTutorial => ApMain.Instance.IsUnlockedTutorialStage(stage),
        _StageSelectType.kChapterSeries => ApMain.Instance.IsUnlockedChapterStage(stage),
        _StageSelectType.kChallenge when stage == ApStage.kAllChallenge => ApMain.Instance.IsUnlockedChallengeAll(),
        _StageSelectType.kChallenge => index <= ApMain.Instance.GetLatestPlayableChallenge(),
        _ => ApMain.Instance.IsUnlockedExtraStage(stage),
    };

    // Buttons

    /// <summary>One for each open stage, and one that tells what is closed. Tutorials are all listed, and tell what opens them.</summary>
    private void MakeStageButtons()
    {
        // With three open stages out of six this makes four buttons, the fourth for the closed
        // stage. In a chapter that one shows the mission points and its EnableEvent is left alone;
        // a closed challenge or extra stage takes no events, so MoveCursor passes over it.
        foreach (_StageSlot slot in m_slots)
        {
            if (slot.IsOpen) AddButton(GetLabel(slot.Stage));
            else if (IsChapterSeries) AddButton($"{ApMain.Instance.GetMissionPointInChapter(m_chapter, m_game_mode)}P", 16f);
            else AddButton(kLocked, 9.5f).EnableEvent = m_menu_type == _StageSelectType.kTutorial;
            if (!slot.IsOpen && m_menu_type != _StageSelectType.kTutorial) break;
        }
    }

    /// <summary>
    /// Extra stages are numbered from 1, so kFirst_Endless itself reads 1.
    /// </summary>
    private string GetLabel(ApStage stage) => m_menu_type == _StageSelectType.kExtra
        ? (stage - ApStage.kFirst_Endless + 1).ToString(CultureInfo.InvariantCulture)
        : ApDefinition.GetStageName(stage);

    /// <summary>
    /// Up to three characters are set at height 20; a label of four or more gets 16.
    /// </summary>
    private void AddButton(string label)
    {
        const int kFitting = 3;
        AddButton(label, label.Length <= kFitting ? 20f : 16f);
    }

    private SysUIButton AddButton(string label, float fontHeight)
    {
        // Taken before the button is added, so it is the place the button will have. The push
        // handler captures it and hands it to PushStage.
        int index = m_button_stage.Count;
        // The number of slots counts, not that of the buttons made so far, so the slots must be
        // complete. Ten slots start higher: the tenth button lies at 70 + 9 * 46 = 484 instead of
        // 491.5.
        float firstY = m_slots.Count == kButtonMax ? kFirstButtonYOfTen : kFirstButtonY;
        var button = new SysUIButton(label, m_unicode_font)
        {
            Pos = new Point3f(kButtonX, firstY + index * kButtonStep, CmnAppearance.kMnZOrder_Button),
            Size = new Vector2(40f, 40f),
            FontSize = new Vector2(0f, fontHeight),
            TextureBase = CmnAppearance.GetImage("ui_button_small_base.png"),
            TextureBasePushing = CmnAppearance.GetImage("ui_button_small_base.png"),
            TextureFrame = CmnAppearance.GetImage("ui_button_small_frame.png"),
            TextureBaseScale = new Vector2(0.5f),
            TextureFrameScale = new Vector2(0.5f),
        };
        button.SetEventPush(_ => PushStage(index));
        m_button_stage.Add(button);
        return button;
    }

    /// <summary>
    /// Gives a picture to the open stages that have been played and whose file exists; the other
    /// slots keep null. TearDown disposes of the textures.
    /// </summary>
    private void LoadScreenShots()
    {
        if (m_menu_type == _StageSelectType.kTutorial) return;
        foreach (_StageSlot slot in m_slots)
        {
            if (!slot.IsOpen || slot.IsNew) continue;
            string path = MnCommon.GetScreenShotFilePath(slot.Stage);
            if (!VclFile.FileExistsAtPath(path)) continue;
            slot.ScreenShot = VcgTexture.TextureFromFile(path);
            slot.ScreenShot?.SetFilter(VcgTextureFilter.kLinear);
            slot.ScreenShot?.SetWrap(VcgTextureWrap.kClamp);
        }
    }

    // The selected stage

    private int FindRemembered()
    {
        // A wanted tutorial overwrites the memory, so the lookup below finds it. The wish is
        // dropped in the other menus too, and can't turn up at a later visit.
        if (m_menu_type == _StageSelectType.kTutorial && InitialTutorialStage is { } wanted) s_selected_stage[MemoryKey] = wanted;
        InitialTutorialStage = null;
        if (!s_selected_stage.TryGetValue(MemoryKey, out ApStage stage)) return 0;
        // FindIndex gives -1 if the remembered stage is closed or not in the list. Max turns that
        // into 0, the first stage.
        return Math.Max(m_slots.FindIndex(slot => slot.IsOpen && slot.Stage == stage), 0);
    }

    /// <summary>
    /// The index must belong to a button, and START and the stage buttons have to exist already.
    /// </summary>
    private void Select(int index)
    {
        m_selected = m_select_y[0] = index;
        s_selected_stage[MemoryKey] = Selected.Stage;
        m_button_start.EnableEvent = Selected.IsOpen;
        for (int i = 0; i < m_button_stage.Count; i++) LookSelected(m_button_stage[i], m_slots[i].IsOpen, i == index);
        m_missions.SetStage(Selected.Stage, isWithPoints: IsChapterSeries && Selected.Stage != LastStage);
    }

    /// <summary>
    /// A closed stage swaps two colours when selected: grey text on the common base becomes text in
    /// the common colour on grey. Its shadow and line are derived from the font colour, so that is
    /// set first.
    /// </summary>
    private static void LookSelected(SysUIButton button, bool isOpen, bool isSelected)
    {
        Color4f common = SysUIButton.CmnAppearance.BaseColorTop;
        var grey = new Color4f(0.5f);
        if (isOpen)
        {
            button.BaseColorTop = isSelected ? new Color4f(CmnAppearance.kTerm2Color, 0.9f) : common;
            button.FontColor = isSelected ? CmnAppearance.kFontColorOnWhite : CmnAppearance.kTerm2Color;
            button.FontColorShadow = isSelected ? CmnAppearance.kFontColorShadowOnWhite : CmnAppearance.kTerm2ColorShadow;
            button.LineColor = CmnAppearance.kMissionFrameColor;
        }
        else
        {
            button.BaseColorTop = isSelected ? grey : common;
            button.FontColor = isSelected ? common : grey;
            button.FontColorShadow = new Color4f(button.FontColor, 0.25f);
            button.LineColor = button.FontColor;
        }
    }

    /// <summary>A place in the list.</summary>
    private sealed class _StageSlot(ApStage stage, bool isOpen, bool isNew)
    {
        public readonly ApStage Stage = stage;
        /// <summary>
        /// Outside the tutorials this is also false for a stage that is unlocked itself but comes
        /// after a closed one.
        /// </summary>
        public readonly bool IsOpen = isOpen;

        /// <summary>Never played; a tutorial: never finished.</summary>
        public readonly bool IsNew = isNew;

        /// <summary>The picture of the last play.</summary>
        public VcgTexture? ScreenShot;
    }
}
