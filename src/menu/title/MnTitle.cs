using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>
/// The first screen, to which all menus return. It has two faces: the large logo, and the main menu behind it. A new player is
/// led from the logo over the language and the privacy pages into the first tutorial.
/// </summary>
public sealed partial class MnTitle : IVcgScene
{
    private const int kBootScene = 0;
    private const int kCreditScene = 12;
    private const float kLogoFrames = 5;
    private const float kBootFadeFrames = 60;

    private readonly GeFontUnicode m_unicode_font = CmnResource.Instance.CreateSysFontUnicode(128);
    private readonly GeFont m_font = CmnResource.Instance.CreateSysFont1(32);
    private readonly GeFont m_font_narrow = CmnResource.Instance.CreateSysFont1(4, isNarrowSpace: true);
    private readonly VcgCamera m_camera = new(Vec2f.Zero, SysScreen.kAppViewSize);
    private VcgTaskSimple m_update_task = null!;
    private MnWarmUp? m_warm_up;
    private VclAction? m_action;
    private _NextScene m_next_scene;
    private uint m_counter;

    /// <summary>The logo's face is shown.</summary>
    private bool m_is_logo;

    /// <summary>The player never read the privacy pages to their end.</summary>
    private bool m_is_privacy_due;

    /// <summary>Places in the list of successors.</summary>
    private enum _NextScene
    {
        kChapterSelect,
        kStageSelect,
        kInfo,
        kTitle,
        kGame,
        kLvUp,
        kTutorial,
    }

    /// <summary>Newcomers learn to fly before they see any menu.</summary>
    private static bool IsNewcomer => !ApMain.Instance.IsOthersSaveFlag(ApOthersSaveFlag.kTutorialEnd);

    public void Setup()
    {
        int from = VcgSceneMng.GetPreSceneId();
        m_is_privacy_due = MnPrivacyPolicy.IsNeedShowOnBoot();
        m_is_logo = from is kBootScene or kCreditScene || IsNewcomer || m_is_privacy_due;

        CmnResource.Instance.ClearScreenShot();
        m_font.IsProportional = m_font_narrow.IsProportional = true;
        MakeButtons();
        MnCommon.GetDisplayVersion(m_ver_str);
        AddTasks();
        MnSound.Instance.LoadMenuBGMAndPlay();
        StartBackground();
        if (from == kBootScene) Boot();
        else SetTransitionInBack();

        // The title comes back with the language that was chosen, which nobody is asked for twice in a run.
        if (from == kBootScene && IsNewcomer) OpenLanguage();
        else if (m_is_privacy_due) OpenPrivacyPolicy();
    }

    public void Update()
    {
        m_counter++;
        m_warm_up?.Update();
    }

    public void TearDown()
    {
        VclAction.SafeClear(ref m_action);
        SysUIDialog.SafeTearDown(ref m_window);
        VcgMain.KillTaskAll();
        m_ss_texture?.Dispose();
        m_warm_up?.TearDown();
    }

    private void AddTasks()
    {
        m_update_task = new VcgTaskSimple(
            SysTaskOrder.kUpdateScreen, VcgTaskAttr.kUpdate, "MnTitle::updateTask", UpdateTaskTransitionIn);
        VcgMain.AddTask(m_update_task);
        VcgMain.AddTask(new VcgTaskSimple(SysTaskOrder.kDrawScreen, VcgTaskAttr.kDraw, "MnTitle::drawTask", DrawTask));
    }

    private void StartBackground()
    {
        MnBackground background = MnBackground.Instance;
        background.Start(is_front: !m_is_logo);
        background.IsLogo = background.IsDrawLineOnBase = background.IsDrawLayer1 = true;
        background.IsDrawTitleBase = background.IsColoredLineOnBase = background.IsSimpleDraw = false;
        if (m_is_logo)
        {
            background.LogoActionToCenter(0);
            return;
        }
        background.LogoActionToTop(kLogoFrames);
        m_ver_pos.X = CmnAppearance.kMenuOutLeft;
    }

    private void Boot()
    {
        SysTransition.Instance.StartFadeIn(CmnAppearance.kBootClearColor, kBootFadeFrames);
        m_update_task.SetMethod(UpdateTask);
        m_warm_up = new MnWarmUp();
    }
}
