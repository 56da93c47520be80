/*
 * Runs the credits scene, either as a page that the player looks up or as the ending after a game.
 * The constructor decides which of them it is, and Setup starts the matching music, builds the
 * opening action and adds one task for updating and one for drawing. The update task changes its
 * method as the scene goes on: UpdateTransitionIn until the action is over, then UpdateTask for
 * input, then UpdateTransitionOut, which picks the next scene. m_action holds the running action
 * and is shared by both transitions.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>
/// Who made the game and with what, beside what the player has reached. As the ending it begins with a scene of its own: the
/// names pass by, or after the true chapters a line is typed into the dark.
/// </summary>
public sealed partial class MnCredit : IVcgScene
{
    private const int kOthersScene = 9;
    private const int kFontCapacity = 64;
    private const uint kCheerFrame = 60;

    private readonly GeFont m_font = CmnResource.Instance.CreateSysFont1(kFontCapacity);
    private readonly VcgCamera m_camera = new(Vec2f.Zero, SysScreen.kAppViewSize);
    private readonly SysUIButton m_button_back = CmnAppearance.ButtonForBack(colored: false);
    private readonly MnPlayStatistics m_statistics = new();
    private readonly _Ending m_ending;
    private VcgTaskSimple m_update_task = null!;
    private VclAction? m_action;
    private uint m_counter;

    public MnCredit()
    {
        // Coming from any other scene than this one counts as an ending, and the game mode then
        // tells which.
        bool isFirst = VcgSceneMng.GetPreSceneId() != kOthersScene;
        m_ending = !isFirst ? _Ending.kNone
            : ApMain.Instance.GameMode == ApGameMode.kTrueChapter ? _Ending.kTrueChapter : _Ending.kNormal;
    }

    private enum _Ending
    {
        kNone, // the player only looks the page up
        kNormal,
        kTrueChapter,
    }

    /// <summary>Places in the list of successors.</summary>
    private enum _NextScene
    {
        /// <summary>
        /// The values go to SelectNextScene as numbers, so their order has to match that list.
        /// </summary>
        kTitle,
        kInfo,
    }

    public void Setup()
    {
        MnBackground.Instance.Stop();
        m_font.IsProportional = true;
        m_button_back.SetEventPush(_ =>
        {
            SetTransitionOut();
            CmnSound.PlaySe(CmnSeType.kSysOk);
        });
        if (m_ending == _Ending.kTrueChapter) VcgSoundMng.StopBgmAll();
        else MnSound.Instance.LoadCreditBGMAndPlay();
        // Must be set before the task is added, since UpdateTransitionIn uses m_action without a
        // check for null.
        m_action = MakeTransitionIn();
        SysTransition.Instance.StartEnd(-1);

        m_update_task = new VcgTaskSimple(
            SysTaskOrder.kUpdateScreen, VcgTaskAttr.kUpdate, "MnCredit::updateTask", UpdateTransitionIn);
        VcgMain.AddTask(m_update_task);
        VcgMain.AddTask(new VcgTaskSimple(SysTaskOrder.kDrawScreen, VcgTaskAttr.kDraw, "MnCredit::drawTask", DrawTask));
    }

    public void Update()
    {
        m_counter++;
        // The equality makes it sound once per visit, also when the page is just looked up. After
        // the true chapters it would break the silence before the typed line.
        if (m_counter == kCheerFrame && m_ending != _Ending.kTrueChapter) CmnSound.PlaySe(CmnSeType.kCheer);
    }

    public void TearDown()
    {
        VclAction.SafeClear(ref m_action);
        VcgMain.KillTaskAll();
        CmnSound.StopSe(CmnSeType.kCheer);
        // The flag is set when the scene is left after the true ending. If it is already set,
        // nothing is written to the save data again.
        if (m_ending != _Ending.kTrueChapter || ApMain.Instance.IsOthersSaveFlag(ApOthersSaveFlag.kShowedTrueChapterCredit)) return;
        ApMain.Instance.SetOthersSaveFlag(ApOthersSaveFlag.kShowedTrueChapterCredit, isOn: true);
        ApMain.Instance.WriteSaveData(SysSaveDataType.kSystem);
    }

    /// <summary>
    /// The button isn't updated before the action is over, so an ending can't be skipped.
    /// </summary>
    private void UpdateTransitionIn()
    {
        if (!m_action!.Update(1)) return;
        VclAction.SafeClear(ref m_action);
        m_update_task.SetMethod(UpdateTask);
    }

    /// <summary>There is only one button.</summary>
    private void UpdateTask()
    {
        bool isKey = SysGameControllerUtil.IsKeyDecide() || SysGameControllerUtil.IsKeyCancel() || SysGameControllerUtil.IsKeyPause();
        if (isKey) SysGameControllerUtil.ExecSelected(m_button_back);
        else m_button_back.Update(1);
    }

    /// <summary>
    /// Reached from the button's push event. The change of method at the end takes input away, so a
    /// second push can't start the way out again.
    /// </summary>
    private void SetTransitionOut()
    {
        float frames = MathF.Max(SysTransition.Instance.GetDuration(), 1);
        SysTransition.Instance.StartFadeOut(SysTransition.Instance.GetColor(), frames);
        // After the true chapters it is the menu music from MakeTrueEnding that plays by now, and
        // it runs on into the title.
        if (m_ending != _Ending.kTrueChapter) VcgSoundMng.StopBgmWithFadeOut((int)frames, isRelease: false);
        m_action = VclAction.Wait(frames);
        m_update_task.SetMethod(UpdateTransitionOut);
    }

    private void UpdateTransitionOut()
    {
        // The method stays set after the scene has been decided; the cleared action then stops it
        // here, so the next scene isn't decided twice.
        if (m_action == null || !m_action.Update(1)) return;
        VclAction.SafeClear(ref m_action);
        VcgSceneMng.SelectNextScene((int)(m_ending == _Ending.kNone ? _NextScene.kInfo : _NextScene.kTitle));
        VcgSceneMng.DecideNextScene();
    }
}
