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
    private const float kFirstButtonY = 310;
    private const float kButtonStep = 50;

    /// <summary>Places in the list of successors.</summary>
    private enum _NextScene
    {
        kChapterSelect,
        kOthers = 2,
    }

    private static readonly (ApGameMode Mode, string Label)[] s_modes =
        [(ApGameMode.kPreChapter, "Title_PreChapter"), (ApGameMode.kChapter, "Title_Chapter")];

    private readonly GeCamera m_camera = new(SysScreen.kAppViewSize);
    private readonly List<SysUIButton> m_buttons = [];
    private GeFontUnicode m_font = null!;
    private bool m_is_leaving;
    private _NextScene m_next_scene;
    private MnSettingsWindow? m_settings;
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
        foreach ((ApGameMode mode, string label) in s_modes) AddButton(label, () => Choose(mode));
        AddButton("Settings_Title", OpenSettings);
        AddButton("Title_Others", () => Leave(_NextScene.kOthers));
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
        VcgSceneMng.SelectNextScene((int)m_next_scene);
        VcgSceneMng.DecideNextScene();
    }

    public void TearDown()
    {
        SysUIDialog.SafeTearDown(ref m_settings);
        VcgMain.KillTaskAll();
    }

    /// <summary>The first stages teach the game, so they are offered first.</summary>
    private static bool IsNewcomer() => !Array.Exists(
        s_modes, mode => ApMain.Instance.GetPlayCount(ApDefinition.GetFirstStageInChapter(0, mode.Mode)) > 0);

    private void AddButton(string label, Action push)
    {
        var button = new SysUIButton(CmnLocalization.GetStringMenu(label), m_font);
        button.Pos = new Point3f(CmnAppearance.kBasicButtonX, kFirstButtonY + m_buttons.Count * kButtonStep, 0);
        button.SetEventPush(_ =>
        {
            CmnSound.PlaySe(CmnSeType.kSysOk);
            push();
        });
        m_buttons.Add(button);
    }

    private void Choose(ApGameMode mode)
    {
        ApMain.Instance.GameMode = mode;
        Leave(_NextScene.kChapterSelect);
    }

    private void Leave(_NextScene next)
    {
        m_next_scene = next;
        SysTransition.Instance.StartFadeOut(Color4f.Black, kFadeFrames);
        m_is_leaving = true;
    }

    private void OpenSettings()
    {
        m_settings = new MnSettingsWindow(is_pause_menu: false, CmnSound.GlobalBgmVol);
        MnBackground.Instance.Start(is_front: false); // else the counter of AP lies over the window
        MnBackground.Instance.IsLogo = false;
    }

    private void UpdateSettings(MnSettingsWindow settings)
    {
        settings.Update(1);
        if (!settings.IsClose) return;
        SysUIDialog.SafeTearDown(ref m_settings);
        MnBackground.Instance.Start(is_front: true);
        MnBackground.Instance.IsLogo = true;
    }

    private void UpdateTask()
    {
        if (m_is_leaving) return;
        if (m_settings != null)
        {
            UpdateSettings(m_settings);
            return;
        }
        if (SysGameControllerUtil.IsKeyUp()) m_select = Math.Max(m_select - 1, 0);
        else if (SysGameControllerUtil.IsKeyDown()) m_select = Math.Min(m_select + 1, m_buttons.Count - 1);
        else if (SysGameControllerUtil.IsKeyDecide()) SysGameControllerUtil.ExecSelected(m_buttons[m_select]);
        foreach (SysUIButton button in m_buttons) button.Update(1);
    }

    private void DrawTask()
    {
        if (m_settings != null)
        {
            m_settings.Draw();
            return;
        }
        m_camera.ApplyCamera();
        for (int i = 0; i < m_buttons.Count; i++)
        {
            CmnAppearance.UpdateMenuButtonAppearance(m_buttons[i], selected: i == m_select);
            m_buttons[i].Draw();
        }
        m_font.DrawAndClear();
        if (VcgGameController.GetCount() > 0) SysGameControllerUtil.DrawSelected(m_buttons[m_select]);
    }
}
