using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Menu;

// The steps that the level scripts call for, and the windows that explain them while the play stands still.
public sealed partial class MnTutorial
{
    private const float kHigherAbovePicture = 70;
    private const float kListInset = 25;

    private SysUIDialog? m_dialog;
    private VcgSubImage? m_sub_image;
    private Vector2? m_control_pos;
    private bool m_is_pause_wanted;

    /// <summary>Open while something is explained.</summary>
    internal SysUIDialog? Dialog => m_dialog;

    public bool IsWaiting() => m_mission_state == _MissionState.kAchieved && m_mission_result_disp_count > 0;

    /// <summary>A script that goes on while a mission is open is sent back: the player tries that part again.</summary>
    public void Notify(int step)
    {
        if ((uint)step >= (uint)m_steps.Length || m_end_type != GmGameEndType.kNone) return;
        if (m_mission_state == _MissionState.kTrying) RepeatPart();
        else Explain(m_steps[step]);
    }

    private void RepeatPart()
    {
        m_mission_state = _MissionState.kNone;
        CmnSound.PlaySe(CmnSeType.kSysNG);
        ChangeLevel(-1);
    }

    /// <summary>With an empty field.</summary>
    private static void ChangeLevel(int by)
    {
        GmWorld.Instance.DisappearEnemyAll();
        StgLevelManager level = GmWorld.Instance.Level;
        level.ChangeLevelForcibly(level.GetCurStageIndex(), Math.Max(level.GetCurLevelIndex() + by, 0));
    }

    private void Explain(_StepInfo step)
    {
        StgKit.VanishEnemyBulletAll(isForce: true); // nobody remembers them after reading
        GmMain.Instance.NotifyPauseOnTutorial(isDisableHudFront: false);
        OpenDialog(step);
        StartMission(step.Mission);
        ShowMission(step.MissionText);
        Player.CancelSpAll();
        Player.ResetInput();
        GmMain.Instance.ReqNotPlayable();
    }

    private void OpenDialog(_StepInfo step)
    {
        Point3f center = CmnAppearance.kDialogCenter;
        m_sub_image = step.Image == null ? null : m_atlas.GetSubImageFromFname(step.Image);
        m_control_pos = step.Image != null && kControlPos.TryGetValue(step.Image, out Vector2 pos) ? pos : null;
        if (m_sub_image != null) center.y += step.Lower - kHigherAbovePicture;

        SysUIDialog.SafeTearDown(ref m_dialog);
        string title = step.Title == null ? "" : CmnLocalization.GetStringTutorial(step.Title);
        string text = m_hands.Explain(CmnLocalization.GetStringTutorial(step.Text));
        m_dialog = MnCommon.MakeDialog(m_unicode_font, title, text, center);
        MnTitle.SetAmber(m_dialog);
        if (step.IsList)
        {
            m_dialog.AlignLeft = true;
            m_dialog.AlignLeftOffsetX = kListInset - m_dialog.GetSize().X / 2;
        }
        m_dialog.GetButton(0).SetEventPush(_ => PushOKButtonEvent());
        m_dialog.Open(is_se: true);
    }

    private void PushOKButtonEvent()
    {
        CmnSound.PlaySe(CmnSeType.kSysOk);
        m_dialog!.Close();
        RefillBombs();
        Player.ResetCoolTimeAll();
    }

    /// <summary>The pause key also closes the window, but then leads on to the menu in which the lesson can be left.</summary>
    private void UpdateDialog(SysUIDialog dialog)
    {
        m_is_pause_wanted |= SysGameControllerUtil.IsKeyPause();
        dialog.Update(1);
        if (!dialog.IsClose) return;
        SysUIDialog.SafeTearDown(ref m_dialog);
        GmMain.Instance.NotifyPauseEndOnTutorial();
        GmMain.Instance.CancelNotPlayable();
        Player.ResetInput();
        if (m_is_pause_wanted) GmMain.Instance.RequestPause();
        m_is_pause_wanted = false;
    }
}
