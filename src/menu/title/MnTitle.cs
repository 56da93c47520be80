using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>The first screen: the ways into the game.</summary>
public sealed class MnTitle : IVcgScene
{
    private const int kFontCapacity = 16;
    private const float kLogoFrames = 5;
    private const float kFadeFrames = 15;
    private const float kFirstFadeFrames = 60;
    private const int kBootScene = 0;
    private const float kFirstButtonY = 330;
    private const float kButtonStep = 56;

    /// <summary>Places in the list of successors.</summary>
    private enum _NextScene
    {
        kChapterSelect,
    }

    private static readonly (ApGameMode Mode, string Label)[] s_modes =
        [(ApGameMode.kPreChapter, "Title_PreChapter"), (ApGameMode.kChapter, "Title_Chapter")];

    private readonly GeCamera m_camera = new(SysScreen.kAppViewSize);
    private readonly SysUIButton[] m_buttons = new SysUIButton[s_modes.Length];
    private GeFontUnicode m_font = null!;
    private bool m_is_leaving;
    private int m_select;

    public void Setup()
    {
        MnBackground background = MnBackground.Instance;
        background.IsLogo = background.IsDrawLayer1 = true;
        background.IsSimpleDraw = false;
        background.IsDrawTitleBase = false;
        background.Start(is_front: true);
        background.LogoActionToCenter(kLogoFrames);
        m_font = CmnResource.Instance.CreateSysFontUnicode(kFontCapacity);
        for (int i = 0; i < s_modes.Length; i++) m_buttons[i] = MakeButton(i);
        m_select = IsNewcomer() ? 0 : Math.Max(Array.FindIndex(s_modes, mode => mode.Mode == ApMain.Instance.GameMode), 0);

        VcgMain.AddTask(new VcgTaskSimple(SysTaskOrder.kUpdateScreen, VcgTaskAttr.kUpdate, "MnTitle::updateTask", UpdateTask));
        VcgMain.AddTask(new VcgTaskSimple(SysTaskOrder.kDrawScreen, VcgTaskAttr.kDraw, "MnTitle::drawTask", DrawTask));
        MnSound.Instance.LoadMenuBGMAndPlay();
        if (VcgSceneMng.GetPreSceneId() == kBootScene)
            SysTransition.Instance.StartFadeIn(CmnAppearance.kBootClearColor, kFirstFadeFrames);
        else SysTransition.Instance.StartEnd(-1);
    }

    public void Update()
    {
        if (!m_is_leaving || !SysTransition.Instance.IsClosed()) return;
        VcgSceneMng.SelectNextScene((int)_NextScene.kChapterSelect);
        VcgSceneMng.DecideNextScene();
    }

    public void TearDown() => VcgMain.KillTaskAll();

    /// <summary>The first stages teach the game, so they are offered first.</summary>
    private static bool IsNewcomer() => !Array.Exists(
        s_modes, mode => ApMain.Instance.GetPlayCount(ApDefinition.GetFirstStageInChapter(0, mode.Mode)) > 0);

    private SysUIButton MakeButton(int index)
    {
        (ApGameMode mode, string label) = s_modes[index];
        var button = new SysUIButton(CmnLocalization.GetStringMenu(label), m_font);
        button.Pos = new Point3f(CmnAppearance.kBasicButtonX, kFirstButtonY + index * kButtonStep, 0);
        button.SetEventPush(_ => Choose(mode));
        return button;
    }

    private void Choose(ApGameMode mode)
    {
        ApMain.Instance.GameMode = mode;
        CmnSound.PlaySe(CmnSeType.kSysOk);
        SysTransition.Instance.StartFadeOut(Color4f.Black, kFadeFrames);
        m_is_leaving = true;
    }

    private void UpdateTask()
    {
        if (m_is_leaving) return;
        if (SysGameControllerUtil.IsKeyUp()) m_select = Math.Max(m_select - 1, 0);
        else if (SysGameControllerUtil.IsKeyDown()) m_select = Math.Min(m_select + 1, m_buttons.Length - 1);
        else if (SysGameControllerUtil.IsKeyDecide()) SysGameControllerUtil.ExecSelected(m_buttons[m_select]);
        foreach (SysUIButton button in m_buttons) button.Update(1);
    }

    private void DrawTask()
    {
        m_camera.ApplyCamera();
        for (int i = 0; i < m_buttons.Length; i++)
        {
            CmnAppearance.UpdateMenuButtonAppearance(m_buttons[i], selected: i == m_select);
            m_buttons[i].Draw();
        }
        m_font.DrawAndClear();
        if (VcgGameController.GetCount() > 0) SysGameControllerUtil.DrawSelected(m_buttons[m_select]);
    }
}
