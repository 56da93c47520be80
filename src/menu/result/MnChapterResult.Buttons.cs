using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Ui;

namespace Quorvane.Menu;

// The panel with the ways to go on, which can be folded away to see what lies behind it, and the buttons below it.
public sealed partial class MnChapterResult
{
    private const int kPanelRow = 0;
    private const int kLowerRow = 1;
    private const float kPanelButtonY = 389;
    private const float kPanelButtonZ = 30000;
    private const float kButtonOutLeft = -160;

    private static readonly Vector2 kIconButtonSize = new(46, 46);
    private static readonly Point3f kButtonBonusPos = new(290, 478, 0);
    private static readonly Point3f kButtonRatePos = new(30, 478, 0);
    private static readonly Point3f kButtonClosePos = new(307, 357, 30000);
    private static readonly Point3f kButtonBasePos = new(160, 394, 0);
    private static readonly Color4f kDisableButtonLineColor = new(0.35f);

    /// <summary>Of the outer buttons from the edges, by the number of buttons.</summary>
    private static readonly float[] kButtonMarginX = [160, 100, 76, 54];

    private readonly VclActionPoint3f m_panel_base_pos = new(kButtonBasePos.x - 340, kButtonBasePos.y, 0);
    private readonly VclActionFloat m_panel_base_rate = new();
    private readonly List<SysUIButton>[] m_selectable = [new(4), new(4)];
    private SysUIButton m_button_level_up = null!;
    private SysUIButton m_button_retry = null!;
    private SysUIButton m_button_share = null!;
    private SysUIButton m_button_back = null!;
    private SysUIButton m_button_close = null!;
    private SysUIButton? m_button_bonus;
    private SysUIButton? m_button_rate;
    private bool m_is_disp_panel = true;
    private bool m_req_share_rt;
    private int m_select_x;
    private int m_select_y;

    private void CreateButtons()
    {
        m_button_level_up = MakeIconButton("replay_g", PushLevelUpButtonEvent);
        m_button_retry = MakeIconButton("retry_g", PushRetryButtonEvent);
        m_button_share = MakeIconButton("action_g", PushShareButtonEvent);
        m_button_back = CmnAppearance.ButtonForBack(colored: false);
        m_button_back.SetEventPush(_ => PushBackButtonEvent());
        m_button_back.Size = kIconButtonSize;
        m_button_back.Pos = m_button_back.Pos with { y = 618 };
        m_button_close = MakeCloseButton();

        bool isPlainEnd = !m_is_tutorial && m_game_mode != ApGameMode.kPreChapter && !m_is_cleared_last_chapter;
        if (isPlainEnd && ApMain.Instance.IsDispBonusButtonInResult() && SysAdsVideo.EnableVideoAd)
        {
            m_button_bonus = MakeIconButton("bonus", PushBonusButtonEvent);
            m_button_bonus.Pos = kButtonBonusPos with { x = 390 };
        }
        if (isPlainEnd && ApMain.Instance.IsShowRate())
        {
            m_button_rate = MakeIconButton("rate_w", PushRateButtonEvent);
            m_button_rate.Pos = kButtonRatePos with { x = -70 };
            m_button_rate.BaseColorTop = new Color4f(0f, 0.5f);
        }

        if (m_is_cleared_last_chapter) Disable(m_button_level_up, m_button_retry);
        if (!MnLevelUp.IsBuilt) Disable(m_button_level_up);
        else if (m_is_only_lvup) LeaveOnlyLevelUp();
        SetupSelectable();
        for (int i = 0; i < m_selectable[kPanelRow].Count; i++)
            m_selectable[kPanelRow][i].Pos = CalcButtonPosOnPanel(i) with { x = kButtonOutLeft };
    }

    private static SysUIButton MakeIconButton(string frame, Action push)
    {
        var button = new SysUIButton("")
        {
            Size = kIconButtonSize,
            TextureFrame = CmnAppearance.GetImage($"ui_button_icon_frame_{frame}.png"),
            TextureBaseScale = new Vector2(0.3f),
            TextureFrameScale = new Vector2(0.3f),
            BaseColorTop = new Color4f(0f, 0.125f),
            LineColor = CmnAppearance.kFontColor,
        };
        button.TextureBase = button.TextureBasePushing = CmnAppearance.GetImage("ui_button_icon_base.png");
        button.SetEventPush(_ => push());
        return button;
    }

    private SysUIButton MakeCloseButton()
    {
        SysUIButton button = MakeIconButton("", PushCloseButtonEvent);
        button.Pos = kButtonClosePos with { x = kButtonOutLeft };
        button.HitSize = new Vector2(38, 38);
        button.TextureBaseScale = button.TextureFrameScale = new Vector2(0.15f);
        button.TextureBase = button.TextureBasePushing = CmnAppearance.GetImage("ui_button_close_base_on.png");
        button.TextureFrame = CmnAppearance.GetImage("ui_button_close_frame.png");
        return button;
    }

    private static void Disable(params ReadOnlySpan<SysUIButton> buttons)
    {
        foreach (SysUIButton button in buttons)
        {
            button.EnableEvent = false;
            button.LineColor = kDisableButtonLineColor;
        }
    }

    private void LeaveOnlyLevelUp()
    {
        Disable(m_button_retry, m_button_back, m_button_share, m_button_close);
        m_button_back.BaseColorTop = Color4f.Black;
        m_button_close.LineColor = m_button_close.BaseColorTop = Color4f.WhiteA0;
    }

    private void SetupSelectable()
    {
        m_selectable[kPanelRow].Clear();
        m_selectable[kPanelRow].AddRange([m_button_level_up, m_button_retry, m_button_share]);
        m_selectable[kLowerRow].Clear();
        if (m_button_rate != null) m_selectable[kLowerRow].Add(m_button_rate);
        m_selectable[kLowerRow].Add(m_button_back);
        if (m_button_bonus != null) m_selectable[kLowerRow].Add(m_button_bonus);
        m_select_y = m_is_disp_panel ? kPanelRow : kLowerRow;
        m_select_x = Math.Max(m_selectable[m_select_y].FindIndex(static button => button.EnableEvent), 0);
    }

    private Point3f CalcButtonPosOnPanel(int index)
    {
        int num = m_selectable[kPanelRow].Count;
        float margin = kButtonMarginX[num - 1];
        float interval = num < 2 ? 0 : (SysScreen.kAppViewSize.X - 2 * margin) / (num - 1);
        return new Point3f(margin + interval * index, kPanelButtonY, kPanelButtonZ);
    }

    // The panel

    private void SetTransitionWait()
    {
        VclAction.SafeAssign(ref m_action, VclAction.Sequence(
            MakeBonusEntry(),
            VclAction.Group(
                VclAction.ActionToPoint3f(m_panel_base_pos, kButtonBasePos, 7),
                VclAction.ActionToFloat(m_panel_base_rate, 1, 7),
                VclAction.Sequence(
                    m_button_back.ActionMoveTo(CmnAppearance.kMnBackButtonPos, 9), PlaySeAction(CmnSeType.kHudResult)),
                MakePanelButtonsMove(9),
                m_button_close.ActionMoveTo(kButtonClosePos, 9),
                MakeRateEntry())));
        m_update_task.SetMethod(UpdateTaskWait2);
    }

    private VclAction? MakeBonusEntry() => m_button_bonus == null ? null : VclAction.Sequence(
        m_button_bonus.ActionMoveTo(kButtonBonusPos, 10),
        PlaySeAction(CmnSeType.kHudResult), PlaySeAction(CmnSeType.kPlyShield), VclAction.Wait(30));

    private VclAction? MakeRateEntry() => m_button_rate == null ? null : VclAction.Sequence(
        VclAction.Wait(5), m_button_rate.ActionMoveTo(kButtonRatePos, 10), PlaySeAction(CmnSeType.kHudResult));

    private VclAction MakePanelButtonsMove(float frames)
    {
        VclBuffer<VclAction> moves = VclAction.GetBuffer();
        for (int i = 0; i < m_selectable[kPanelRow].Count; i++)
            moves.Add(m_selectable[kPanelRow][i].ActionMoveTo(CalcButtonPosOnPanel(i), frames));
        return VclAction.Group(moves);
    }

    private void PushCloseButtonEvent()
    {
        const float kFrames = 5;
        CmnSound.PlaySe(CmnSeType.kHudResult);
        m_is_disp_panel = !m_is_disp_panel;
        m_button_close.TextureFrame =
            CmnAppearance.GetImage(m_is_disp_panel ? "ui_button_close_frame.png" : "ui_button_open_frame.png");
        VclAction.SafeAssign(ref m_action, m_is_disp_panel
            ? VclAction.Group(
                VclAction.ActionToPoint3f(m_panel_base_pos, kButtonBasePos, kFrames),
                m_button_close.ActionMoveTo(kButtonClosePos, kFrames), MakePanelButtonsMove(kFrames))
            : VclAction.Group(
                VclAction.ActionToPoint3f(m_panel_base_pos, 160, 583, 0, kFrames),
                m_button_close.ActionMoveTo(new Vector2(300, 546), kFrames),
                m_button_level_up.ActionMoveToY(588, kFrames), m_button_retry.ActionMoveToY(588, kFrames),
                m_button_share.ActionMoveToY(588, kFrames)));
        if (!m_is_disp_panel && m_select_y == kPanelRow) (m_select_x, m_select_y) = (0, kLowerRow);
        m_update_task.SetMethod(UpdateTaskWait2);
    }

    // The ways to go on

    private void PushLevelUpButtonEvent()
    {
        CmnSound.PlaySe(CmnSeType.kSysOk);
        MnLevelUp.IsFromTutorial1First = m_is_only_lvup;
        SetTransitionOut(_NextScene.kLevelUp);
    }

    private void PushRetryButtonEvent()
    {
        CmnSound.PlaySe(CmnSeType.kSysOk);
        SetTransitionOut(m_is_tutorial ? _NextScene.kTutorial : _NextScene.kGame);
    }

    private void PushBackButtonEvent()
    {
        CmnSound.PlaySe(m_is_cleared_last_chapter ? CmnSeType.kTone : CmnSeType.kSysOk);
        SetTransitionOut(m_is_cleared_last_chapter ? _NextScene.kCredit : _NextScene.kStageSelect);
    }

    private void PushTutorialPlayButtonEvent()
    {
        CmnSound.PlaySe(CmnSeType.kSysOk);
        ApMain.Instance.GameMode = ApGameMode.kTutorial;
        MnStageSelect.InitialTutorialStage = kTutorial2;
        SetTransitionOut(_NextScene.kStageSelect);
    }

    private void PushShareButtonEvent()
    {
        CmnSound.PlaySe(CmnSeType.kSysOk);
        m_req_share_rt = true;
        m_share_wait = MnResultCmn.kShareWait;
        VclAction.SafeAssign(ref m_action, VclAction.Wait(1));
        m_update_task.SetMethod(UpdateTaskWait2);
    }

    // Touches and keys

    private void UpdateButtons()
    {
        if (m_is_disp_panel)
        {
            foreach (SysUIButton button in m_selectable[kPanelRow]) button.Update(1);
        }
        m_button_back.Update(1);
        m_button_bonus?.Update(1);
        m_button_rate?.Update(1);
        m_button_close.Update(1);
    }

    /// <summary>Returns whether a key was taken.</summary>
    private bool UpdateKeys()
    {
        if (SysGameControllerUtil.IsKeyUp()) SelectUp();
        else if (SysGameControllerUtil.IsKeyDown()) SelectDown();
        else if (SysGameControllerUtil.IsKeyLeft()) SelectBeside(-1);
        else if (SysGameControllerUtil.IsKeyRight()) SelectBeside(1);
        else if (SysGameControllerUtil.IsKeyDecide()) SysGameControllerUtil.ExecSelected(m_selectable[m_select_y][m_select_x]);
        else if (SysGameControllerUtil.IsKeyInfo()) SysGameControllerUtil.ExecSelected(m_button_close);
        else if (SysGameControllerUtil.IsKeyCancel() || SysGameControllerUtil.IsKeyPause())
            SysGameControllerUtil.ExecSelected(m_button_back);
        else return false;
        return true;
    }

    private void SelectUp()
    {
        if (!m_is_disp_panel || m_select_y == kPanelRow) return;
        SysUIButton selected = m_selectable[kLowerRow][m_select_x];
        m_select_x = selected == m_button_rate ? 0 : selected == m_button_bonus ? m_selectable[kPanelRow].Count - 1 : 1;
        m_select_y = kPanelRow;
    }

    private void SelectDown()
    {
        SysUIButton below = m_button_back;
        if (m_is_disp_panel && m_select_y == kPanelRow)
        {
            if (m_button_rate != null && m_select_x == 0) below = m_button_rate;
            else if (m_button_bonus != null && m_select_x == m_selectable[kPanelRow].Count - 1) below = m_button_bonus;
        }
        m_select_x = m_selectable[kLowerRow].IndexOf(below);
        m_select_y = kLowerRow;
    }

    /// <summary>Only longer rows lead from one end to the other.</summary>
    private void SelectBeside(int by)
    {
        int num = m_selectable[m_select_y].Count;
        m_select_x = num > 2 ? (m_select_x + by + num) % num : Math.Clamp(m_select_x + by, 0, num - 1);
    }
}
