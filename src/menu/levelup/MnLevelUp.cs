/*
 * Holds the state of the levelling screen and its life from Setup to TearDown, together with the
 * window that lists a category's items. Setup chooses the ship, makes the buttons, reopens the
 * window after a test flight and adds the tasks for updating and drawing. UpdateWindow runs while
 * a window is open and reads from it whether to go to a tutorial, to a test flight or back to the
 * buttons. The chosen ship outlives the scene in ApMain, the opened category in a static field.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>
/// The levelling screen: categories of what AP can raise, some of them for one ship at a time. Each opens a window that lists
/// its items, from where a ship can be tried out.
/// </summary>
public sealed partial class MnLevelUp : IVcgScene
{
    private const int kChapterResultScene = 6;
    private const int kResultScene = 7;
    private const int kTestFlightScene = 11;
    private const int kFontCapacity = 64;

    /// <summary>
    /// Static, because the test flight is a scene of its own and a new instance has to reopen the
    /// same window afterwards.
    /// </summary>
    private static CmnLvUpCategory s_open_category;

    private readonly GeFont m_font = CmnResource.Instance.CreateSysFont1(kFontCapacity);
    private readonly GeFontUnicode m_unicode_font = CmnResource.Instance.CreateSysFontUnicode(kFontCapacity);
    private readonly VcgCamera m_camera = new(Vec2f.Zero, SysScreen.kAppViewSize);
    private readonly bool m_is_from_result = VcgSceneMng.GetPreSceneId() is kChapterResultScene or kResultScene;
    /// <summary>
    /// Copied when the scene is made, because Setup clears the static property so that the next
    /// visit doesn't count as the first again.
    /// </summary>
    private readonly bool m_is_from_tutorial1_first = IsFromTutorial1First;

    // What the labels of the categories were made for.
    private readonly bool m_is_unlock_option = CmnLvUp.Instance.CanShowOption();
    private readonly bool m_is_unlock_sp = CmnLvUp.Instance.CanShowSp();

    private VcgTaskSimple m_update_task = null!;
    private VclAction? m_action;
    private MnLevelUpWindow? m_level_up_window;
    private ApPlayerType m_ply_type;
    private _NextScene m_next_scene;
    private uint m_counter;

    /// <summary>Places in the list of successors.</summary>
    private enum _NextScene
    {
        /// <summary>
        /// Passed to SelectNextScene as numbers, so new entries must keep to the order of that
        /// list.
        /// </summary>
        kTitle,
        kStageSelect,
        kLevelUp, // this screen again, with other labels
        kTestFlight,
    }

    /// <summary>The player comes from the very first tutorial and sees the screen for the first time.</summary>
    public static bool IsFromTutorial1First { get; set; }

    /// <summary>
    /// The order matters: MakeButtons and OpenWindow need the ship, SetTransitionIn checks for an
    /// open window and slides the buttons, and UpdateTransitionIn expects m_action to be set when
    /// the task first runs.
    /// </summary>
    public void Setup()
    {
        IsFromTutorial1First = false;
        StartBackground();
        m_font.IsProportional = true;
        m_ply_type = ApMain.Instance.LevelUpPlyType;
        // The stored ship may be locked, and the screen must not start with one that the arrows
        // would skip.
        if (!CmnLvUp.Instance.IsUnlockedPlayerType(m_ply_type)) m_ply_type = ApPlayerType.kLaser;
        MakeButtons();
        // Music that is already playing goes on without a break.
        if (!VcgSoundMng.IsPlayingBgm()) MnSound.Instance.LoadMenuBGMAndPlay();

        if (VcgSceneMng.GetPreSceneId() == kTestFlightScene) OpenWindow(s_open_category, is_directly: true);
        SetTransitionIn();
        m_update_task = new VcgTaskSimple(
            SysTaskOrder.kUpdateScreen, VcgTaskAttr.kUpdate, "MnLevelUp::updateTask", UpdateTransitionIn);
        VcgMain.AddTask(m_update_task);
        VcgMain.AddTask(new VcgTaskSimple(SysTaskOrder.kDrawScreen, VcgTaskAttr.kDraw, "MnLevelUp::drawTask", DrawTask));
    }

    public void Update() => m_counter++;

    /// <summary>
    /// Also closes a window that was still open on the way to a tutorial or a test flight. The ship
    /// is stored before the save data is written, so that the file has the latest choice.
    /// </summary>
    public void TearDown()
    {
        VclAction.SafeClear(ref m_action);
        SysUIDialog.SafeTearDown(ref m_level_up_window);
        VcgMain.KillTaskAll();
        ApMain.Instance.LevelUpPlyType = m_ply_type;
        ApMain.Instance.WriteSaveData();
    }

    private static void StartBackground()
    {
        MnBackground background = MnBackground.Instance;
        background.Start(is_front: true);
        background.IsDrawTitleBase = background.IsDrawLineOnBase = background.IsDrawLayer1 = true;
        background.IsLogo = background.IsSimpleDraw = background.IsColoredLineOnBase = false;
        // SetTransitionOut sends the title base out again.
        background.TitleBaseIn();
    }

    // The window

    private void OpenWindow(CmnLvUpCategory category, bool is_directly)
    {
        // Remembered at every opening, as any window can lead to a test flight.
        s_open_category = category;
        m_level_up_window = new MnLevelUpWindow(GetLabel(category), category, m_ply_type, is_directly);
    }

    private void UpdateWindow(MnLevelUpWindow window)
    {
        window.Update(1);
        // The first request that is set wins, so a window that asks for a stage or a ship isn't
        // closed in the same frame.
        if (window.TutorialStage is { } stage) GoToTutorial(stage);
        else if (window.TestFlight is { } ship) GoToTestFlight(ship);
        else if (window.IsClose) CloseWindow();
    }

    private void CloseWindow()
    {
        // Clears the field as well, which gives input and drawing back to the buttons.
        SysUIDialog.SafeTearDown(ref m_level_up_window);
        // The player may have looked at new items in the window, so the marks are worked out
        // again.
        FindNew();
        bool isChanged =
            CmnLvUp.Instance.CanShowOption() != m_is_unlock_option || CmnLvUp.Instance.CanShowSp() != m_is_unlock_sp;
        // Something bought in the window has unlocked a category that was made with question
        // marks. The scene starts over to make its labels anew, and the ship is kept through
        // TearDown and Setup.
        if (isChanged) SetTransitionOut(_NextScene.kLevelUp);
    }
}
