/*
 * Holds the state of the menu and carries it through its life as a scene. The constructor derives
 * from the game mode which of the four menus this is. Setup builds the slots and buttons, restores
 * the selection, and starts one task for input and one for drawing; Update runs beside them and
 * loads textures ahead. TearDown ends the tasks and frees pictures and window, and m_next_scene
 * tells it whether background and music go on.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>
/// The stages of the chosen mode and chapter, with the picture, records and missions of the selected one. The last menu
/// before a play: it opens the window of the ships and leads into the stage.
/// </summary>
public sealed partial class MnStageSelect : IVcgScene
{
    private const int kFontCapacity = 128;

    private readonly GeFont m_font = CmnResource.Instance.CreateSysFont1(kFontCapacity);
    private readonly GeFont m_font_narrow = CmnResource.Instance.CreateSysFont1(16, isNarrowSpace: true);
    private readonly GeFontUnicode m_unicode_font = CmnResource.Instance.CreateSysFontUnicode(kFontCapacity);
    private readonly VcgCamera m_camera = new(Vec2f.Zero, SysScreen.kAppViewSize);
    /// <summary>
    /// A copy from when the menu was made. PushStart may change the mode in ApMain, but the menu
    /// type and MemoryKey stay as they were.
    /// </summary>
    private readonly ApGameMode m_game_mode = ApMain.Instance.GameMode;
    private readonly int m_chapter = ApMain.Instance.Chapter;
    private readonly _StageSelectType m_menu_type;
    private readonly MnRecordPanel m_record;
    private readonly MnMissionList m_missions;
    private VcgTaskSimple m_update_task = null!;
    private SysUIButton m_button_start = null!;
    private SysUIButton m_button_back = null!;
    /// <summary>
    /// Null unless the player is choosing a ship. While it is set, UpdateTask does nothing but
    /// update it.
    /// </summary>
    private MnPlySelectWindow? m_ply_select_window;
    /// <summary>
    /// What was playing at the end of PlayMusic, possibly null. FadeMusic decides what becomes of
    /// it when a play starts.
    /// </summary>
    private VcgSound? m_bgm;
    /// <summary>
    /// The wait of the running transition, in or out; null while input is taken.
    /// </summary>
    private VclAction? m_action;
    /// <summary>
    /// Set by Leave, then read at the change of scene and once more in TearDown.
    /// </summary>
    private _NextScene m_next_scene;
    private uint m_counter;

    public MnStageSelect()
    {
        m_font.IsProportional = m_font_narrow.IsProportional = true;
        m_record = new MnRecordPanel(m_font, m_unicode_font);
        m_missions = new MnMissionList(m_unicode_font, m_font_narrow);
        // Three chapter modes share one menu, and a mode not named here gets the extra stages.
        m_menu_type = m_game_mode switch
        {
            ApGameMode.kTutorial => _StageSelectType.kTutorial,
            ApGameMode.kChapter or ApGameMode.kTrueChapter or ApGameMode.kPreChapter => _StageSelectType.kChapterSeries,
            ApGameMode.kChallenge => _StageSelectType.kChallenge,
            _ => _StageSelectType.kExtra,
        };
    }

    private enum _StageSelectType
    {
        kTutorial,
        kChapterSeries,
        kChallenge,
        kExtra,
    }

    /// <summary>Places in the list of successors.</summary>
    private enum _NextScene
    {
        /// <summary>
        /// UpdateTransitionOut passes these on as plain numbers, so moving an entry would lead to
        /// another scene.
        /// </summary>
        kGame,
        kTitle,
        kChapterSelect,
        kStageSelect,
        kLvUp,
        kTutorial,
    }

    private bool IsChapterSeries => m_menu_type == _StageSelectType.kChapterSeries;

    public void Setup()
    {
        StartBackground();
        ApMain.Instance.ResetAllProgress();
        // The slots come first, since buttons and pictures are made from them.
        MakeSlots();
        MakeStageButtons();
        m_button_start = MnCommon.ButtonForStart("ui_button_start_frame.png", new Vector2(88f, 42f));
        m_button_start.Pos = new Point3f(kInfoWinCenter.X, kInfoWinBottom, 0f);
        m_button_start.SetEventPush(_ => PushStart());
        m_button_back = CmnAppearance.ButtonForBack(colored: false);
        m_button_back.SetEventPush(_ => PushBack());
        LoadScreenShots();
        // Has to follow the steps above: Select needs START and the stage buttons, and
        // FindRemembered searches the slots.
        Select(FindRemembered());

        // Must be set before the task runs, because UpdateTransitionIn uses it without a check. It
        // lasts as long as the transition on the screen.
        m_action = VclAction.Wait(CmnAppearance.kMnSceneTransitionDuration);
        SysTransition.Instance.StartEnd(CmnAppearance.kMnSceneTransitionDuration);
        PlayMusic();
        // The task stays the same for the whole life of the menu; only its method is exchanged
        // from phase to phase.
        m_update_task = new VcgTaskSimple(
            SysTaskOrder.kUpdateScreen, VcgTaskAttr.kUpdate, "MnStageSelect::updateTask", UpdateTransitionIn);
        VcgMain.AddTask(m_update_task);
        VcgMain.AddTask(new VcgTaskSimple(SysTaskOrder.kDrawScreen, VcgTaskAttr.kDraw, "MnStageSelect::drawTask", DrawTask));
    }

    public void Update()
    {
        m_counter++;
        VcgGraphics.LoadPendingTextureAhead(); // or the play would keep the player waiting for them
    }

    public void TearDown()
    {
        VclAction.SafeClear(ref m_action);
        m_ply_select_window?.TearDown();
        // The slots own their pictures. Those that were never loaded are null.
        foreach (_StageSlot slot in m_slots) slot.ScreenShot?.Dispose();
        // The background stops for a play alone; on the way to a tutorial or another menu it keeps
        // running.
        if (m_next_scene == _NextScene.kGame) MnBackground.Instance.Stop();
        VcgMain.KillTaskAll();
        // A play needs the music that was preloaded for it, and on the way to the chapter menu the
        // music is left alone as well.
        if (m_next_scene is _NextScene.kTitle or _NextScene.kTutorial) MnSound.Instance.ReleaseGameBGM(true);
    }

    private static void StartBackground()
    {
        MnBackground background = MnBackground.Instance;
        background.Start(is_front: true);
        // The menus share one background object, so the flags that have to be off are set as well
        // as those that have to be on.
        background.IsDrawTitleBase = background.IsDrawLineOnBase = background.IsColoredLineOnBase = true;
        background.IsDrawLayer1 = true;
        background.IsLogo = background.IsSimpleDraw = false;
        background.ResetTitleBase();
    }

    /// <summary>The music of a chapter plays here already and runs on into its stages.</summary>
    private void PlayMusic()
    {
        // Outside the chapter menus the menu music is loaded only if nothing is playing yet.
        if (IsChapterSeries) MnSound.Instance.PlayChapterBGM();
        else if (VcgSoundMng.IsPlayingBgm()) VcgSoundMng.ReleaseBgmWithoutTarget();
        else MnSound.Instance.LoadMenuBGMAndPlay();
        // Read last, so that it is the outcome of whichever branch ran.
        m_bgm = VcgSoundMng.GetBgm();
    }
}
