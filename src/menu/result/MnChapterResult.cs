using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>
/// Shows what a play came to, counts up what it paid, tells what it opened, and leads on. One class serves the results of all
/// modes; they differ in the screens that may follow.
/// </summary>
public sealed partial class MnChapterResult : IVcgScene
{
    private readonly ApResultData m_result = ApMain.Instance.GetResult();
    private readonly GeCamera m_camera = new(SysScreen.kAppViewSize);
    private ApStage m_stage;
    private ApGameMode m_game_mode;
    private int m_mission_num;
    private bool m_is_tutorial;
    private bool m_is_tutorial_1;

    /// <summary>The very first tutorial leads nowhere but to the levelling screen.</summary>
    private bool m_is_only_lvup;

    private VcgTaskSimple m_update_task = null!;
    private VclAction? m_action;
    private _NextScene m_next_scene;
    private uint m_counter;

    /// <summary>Places in the list of successors. The interim report, whose list is short, gives the first two other meanings.</summary>
    private enum _NextScene
    {
        kStageSelect,
        kGame,
        kLevelUp,
        kTutorial,
        kCredit,
    }

    public void Setup()
    {
        StartBackground();
        DecideMode();
        AddTasks();

        PreparePlayAp();
        CollectNotices();
        CreateButtons();
        CreatePictures();
        PrepareTexts();
        PlayMusic();
        SetTransitionIn();
        Save();
    }

    public void Update()
    {
        m_counter++;
        if (m_is_disp_touch_screen || m_touch_screen_timer != 0) m_touch_screen_timer++;
        if (m_req_share_rt) m_share_rt ??= new VcgRenderTexture(VcgMain.GetScreenSize());
    }

    public void TearDown()
    {
        VcgMain.KillTaskAll();
        VclAction.SafeClear(ref m_action);
        SysUIDialog.SafeTearDown(ref m_dialog);
        SysUIDialog.SafeTearDown(ref m_ads_dialog);
        m_panel.TearDown();
        MnBackground.Instance.IsDrawLayer1 = true;
        ReleasePictures();
    }

    private static void StartBackground()
    {
        MnBackground background = MnBackground.Instance;
        background.Start(is_front: false);
        background.IsLogo = false;
        background.IsDrawLayer1 = false;
        background.IsSimpleDraw = true;
    }

    private static void Save() => ApMain.Instance.WriteSaveDataInBackground();

    private void DecideMode()
    {
        m_stage = m_result.m_stage;
        m_game_mode = m_result.m_game_mode;
        m_mission_num = CmnMissionSpec.GetMissionNum(m_result.m_mission_spec);
        m_is_tutorial = m_game_mode == ApGameMode.kTutorial;
        m_is_tutorial_1 = m_is_tutorial && m_stage == ApStage.kTutorial_1;
        m_is_only_lvup = m_is_tutorial_1 && Gain.m_is_first_lesson;
    }

    private void AddTasks()
    {
        m_update_task = new VcgTaskSimple(SysTaskOrder.kUpdateScreen, VcgTaskAttr.kUpdate, "MnChapterResult::updateTask", null);
        VcgMain.AddTask(m_update_task);
        VcgMain.AddTask(new VcgTaskSimple(SysTaskOrder.kDrawScreen, VcgTaskAttr.kDraw, "MnChapterResult::drawTask", DrawTask));
    }

    private void PlayMusic()
    {
        if (m_is_tutorial || m_is_cleared_last_chapter) return;
        if (ApDefinition.Is506_509(m_stage) && VcgSoundMng.IsPlayingBgm()) return;
        MnSound.Instance.PlayChapterBGM(m_stage);
    }
}
