/*
 * Runs the play as tasks. The update task starts out polling for the stage, then swaps its own
 * method for the one that pauses or steps the game, and at that moment adds the draw task.
 * KillTasks relies on AddTasks having run before it.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Game;

/// <summary>The play's share of a frame: it waits for its stage, then runs game steps unless it is paused.</summary>
public sealed partial class GmMain
{
    private VcgTaskSimple m_pre_update_task = null!;
    private VcgTaskSimple m_update_task = null!;
    private VcgTaskSimple? m_draw_task; // once the stage has started

    private void AddTasks()
    {
        m_pre_update_task = AddTask(
            SysTaskOrder.kUpdateScreen, VcgTaskAttr.kUpdate, "GmMain::preUpdateTask", PrepareReplaySteps);
        m_update_task = AddTask(SysTaskOrder.kUpdatePlay, VcgTaskAttr.kUpdate, "GmMain::updateTask", WaitForStage);
    }

    private void KillTasks()
    {
        m_pre_update_task.State |= VcgTaskState.kDead;
        m_update_task.State |= VcgTaskState.kDead;
        // Still null if the play ends before its stage has started.
        if (m_draw_task != null) m_draw_task.State |= VcgTaskState.kDead;
    }

    private static VcgTaskSimple AddTask(uint priority, VcgTaskAttr attr, string name, Action method)
    {
        var task = new VcgTaskSimple(priority, attr, name, method);
        VcgMain.AddTask(task);
        return task;
    }

    private void WaitForStage()
    {
        // Start clears kWaitStart; until then, and until the world is ready, each call ends here.
        if (IsFlag(SysFlag.kWaitStart) || !GmWorld.Instance.IsReadyToChangeStage()) return;
        ApMain.Instance.IsClearBuffer = false; // the play covers the screen from now on
        SetFlag(SysFlag.kStart, true);
        SysTransition.Instance.StartEnd(-1f);

        // From its next call the task runs UpdateTask, so the start-up below happens once.
        m_update_task.SetMethod(UpdateTask);
        StartReplay();
        GmWorld.Instance.StartLevel();
        m_draw_task = AddTask(SysTaskOrder.kDrawScreen, VcgTaskAttr.kDraw, "GmMain::drawTask", DrawTask);
        ResetScreenShot();
    }

    private void UpdateTask()
    {
        if (SysTransition.Instance.IsClosed()) return;
        // TakePauseRequest stands first so that && cannot skip it, even when the play has ended or
        // is lost.
        bool isPauseRequested = TakePauseRequest() && m_end_type == GmGameEndType.kNone && !IsLost;
        // Also runs in paused frames, being ahead of the pause check.
        m_sound.PreUpdate();
        if (IsPaused())
        {
            UpdateVirtualButtons();
            return;
        }
        if (IsFlag(SysFlag.kProposalContinue)) return;
        if (isPauseRequested || m_hud.IsPushPauseButton())
        {
            NotifyPause();
            CmnSound.PlaySe(CmnSeType.kSysOk);
            return;
        }

        if (IsPlayingReplay) RunReplaySteps();
        else RunStep();
    }
}
