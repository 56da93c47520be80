/*
 * Draws either the explaining window or the mission over the running play, never both.
 * SetupDrawing must come before any step is explained, since it loads the atlas from which the
 * pictures are taken and adds the task that calls DrawTask. ShowMission and ShowGood only set
 * starting values and actions; DrawTask reads the animated values afresh each time. Which mission
 * is open, and whether it is done, comes from the mission state that this class keeps for its
 * updates.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Ui;

namespace Quorvane.Menu;

// The window with its picture, or the mission over the play and what to press for it.
public sealed partial class MnTutorial
{
    private const int kFontCapacity = 128;
    private const float kPictureScale = 0.5f;
    private const float kPictureGap = 10;
    private const float kMissionTextY = 227;
    private const float kHintGap = 34;

    private static readonly Color4f kLineColor = new(0, 0.95f, 1);
    private static readonly Vector2 kMissionPos = new(160, 210);
    private static readonly Vector2 kMissionSize = new(9.454546f, 12);
    private static readonly Vector2 kGoodSize = new(15.757576f, 20);

    private readonly GeFont m_font = CmnResource.Instance.CreateSysFont1(8);
    private readonly GeFontUnicode m_unicode_font = CmnResource.Instance.CreateSysFontUnicode(kFontCapacity);
    private readonly GeCamera m_camera = new(SysScreen.kAppViewSize);
    /// <summary>
    /// These three are moved by the actions below and only read while drawing. The heading, "GOOD!"
    /// included, uses the first, the mission's text the second, the blinking control the third.
    /// </summary>
    private readonly VclActionFloat m_mission_scale = new();
    private readonly VclActionFloat m_mission_str_scale = new();
    private readonly VclActionFloat m_hint_alpha = new();
    private VcgTaskSimple m_draw_task = null!;
    private VcgTextureAtlas m_atlas = null!;
    private VclAction? m_action_mission;
    private VclAction? m_action_hint;
    /// <summary>
    /// Null while the mission needs no control, as with kAutoCollect; both places that draw it
    /// allow for that.
    /// </summary>
    private VcgSubImage? m_control_image;
    private string m_str_mission = "";

    private void SetupDrawing()
    {
        m_font.IsProportional = true;
        m_atlas = new VcgTextureAtlas("Image/Menu/tutorial", mipmap: true);
        m_draw_task = new VcgTaskSimple(SysTaskOrder.kDrawBackdropFront, VcgTaskAttr.kDraw, "MnTutorial::drawTask", DrawTask);
        VcgMain.AddTask(m_draw_task);
    }

    private void TearDownDrawing()
    {
        // The task is marked dead first, because DrawTask uses the window and the atlas that are
        // given up below.
        m_draw_task.State |= VcgTaskState.kDead;
        SysUIDialog.SafeTearDown(ref m_dialog);
        VclAction.SafeClear(ref m_action_mission);
        VclAction.SafeClear(ref m_action_hint);
        m_atlas.Dispose();
    }

    /// <summary>
    /// The picture depends on the mission's type and on the device in hand, so it is out of date
    /// when either changes until this runs again. ShowMission must therefore follow StartMission,
    /// which sets the type.
    /// </summary>
    private void FindControlImage()
    {
        MnControl control = GetControl(m_mission_type);
        m_control_image = control == MnControl.kNone ? null : m_atlas.GetSubImageFromFname(m_hands.GetPicture(control));
    }

    // Movement

    private void ShowMission(string? text)
    {
        m_str_mission = text == null ? "" : CmnLocalization.GetStringTutorial(text);
        FindControlImage();
        m_mission_scale.F = 1.6f;
        m_mission_str_scale.F = 1.25f;
        VclAction.SafeAssign(ref m_action_mission, VclAction.Group(Settle(m_mission_scale), Settle(m_mission_str_scale)));
        m_hint_alpha.F = 0;
        // The control stays invisible for the first 30, then each round takes 4 + 45 + 4 + 15 =
        // 68. Only the first round rises from 0; later ones start from the 0.35 at which the last
        // one ended.
        VclAction.SafeAssign(ref m_action_hint, VclAction.Sequence(VclAction.Wait(30), VclAction.Repeat(Press())));
    }

    private void ShowGood()
    {
        m_mission_scale.F = 1.7f;
        VclAction.SafeAssign(ref m_action_mission, VclAction.ActionToFloat(m_mission_scale, 1, 8));
    }

    /// <summary>
    /// Shrinks a little too far, swells a little too much and then rests at exact size: from 1.6 to
    /// 0.95, 1.05 and 1, in 5 + 1 + 1 = 7.
    /// </summary>
    private static VclAction Settle(VclActionFloat scale)
    {
        VclAction shrink = VclAction.ActionToFloat(scale, 0.95f, 5);
        shrink.TimingMode = VclActionTimingMode.kEaseOut;
        return VclAction.Sequence(shrink, VclAction.ActionToFloat(scale, 1.05f, 1), VclAction.ActionToFloat(scale, 1, 1));
    }

    /// <summary>The control blinks as it should be pressed.</summary>
    private VclAction Press() => VclAction.Sequence(
        VclAction.ActionToFloat(m_hint_alpha, 1, 4), VclAction.Wait(45),
        VclAction.ActionToFloat(m_hint_alpha, 0.35f, 4), VclAction.Wait(15));

    // Drawing

    private void DrawTask()
    {
        m_camera.ApplyCamera();
        VcgDraw.SetViewport(ApScreen.Instance.GetAppViewViewport());
        if (m_dialog != null)
        {
            m_dialog.Draw();
            if (m_sub_image != null) DrawPicture(m_dialog, m_sub_image);
        }
        else if (m_end_type == GmGameEndType.kNone && GmMain.Instance is { } play && !play.IsPaused())
        {
            DrawMission();
        }
    }

    private void DrawPicture(SysUIDialog dialog, VcgSubImage picture)
    {
        Vector2 size = picture.SourceSize * kPictureScale;
        Point3f pos = dialog.GetCenter();
        // Y grows downwards. With a window 200 high and a picture drawn 80 high, the picture's
        // middle lies 100 + 10 + 40 = 150 below that of the window.
        pos.y += dialog.GetWindowSize().Y / 2 + kPictureGap + size.Y / 2;
        picture.Draw(pos, kPictureScale, 0, Color4f.White);
        VcgPrimitive.SetState();
        GeGraphicsUtil.DrawRectLineAs(pos, size, 0, kLineColor);
        // Set only for pictures listed in kControlPos, as an offset from the picture's middle.
        if (m_control_pos is { } control)
            m_control_image?.Draw(new Point3f(pos.P2f + control, 0), kPictureScale, 0, Color4f.White);
    }

    private void DrawMission()
    {
        if (m_mission_state == _MissionState.kTrying) DrawOpenMission();
        else if (IsWaiting()) DrawHeading("GOOD!", kGoodSize);
        // The texts are gathered first and put on the screen here, so this has to stay after all
        // the calls that add some.
        m_font.DrawAndClear(VcgBlendMode.kNormal);
        m_unicode_font.DrawAndClear();
    }

    private void DrawOpenMission()
    {
        const float lineStep = 18;
        const float lineStepJapanese = 16;
        float step = ApMain.Instance.IsJapanese ? lineStepJapanese : lineStep;
        DrawHeading("- MISSION -", kMissionSize);
        // Only the letters follow the scale; the line step passed below stays fixed, so the lines
        // keep their distance. At 1.25 and a step of 18 the letters start 22.5 high.
        m_unicode_font.SetHeight(step * m_mission_str_scale.F, 0);
        m_unicode_font.Color = Color4f.White;
        m_unicode_font.ColorShadow = Color4f.Black;
        m_unicode_font.CatCenterMultiLines(kMissionPos with { Y = kMissionTextY }, m_str_mission, step);
        DrawHint();
    }

    private void DrawHeading(string text, Vector2 size)
    {
        float scale = m_mission_scale.F;
        // The width follows the square of the scale, so the heading stretches sideways as it
        // grows: at 1.6 it is 2.56 times as wide but 1.6 times as high.
        m_font.Size = size * new Vector2(scale * scale, scale);
        CmnAppearance.DrawString(m_font, kMissionPos, text, CmnAppearance.kTermColor, Color4f.Black);
    }

    /// <summary>A special that isn't ready needs patience, not its button.</summary>
    private void DrawHint()
    {
        if (m_control_image is not { } picture || !IsSpReady()) return;
        // Half the drawn height is added so that the upper edge stays at 227 + 34 = 261 for a
        // picture of any size.
        var pos = new Point3f(kMissionPos.X, kMissionTextY + kHintGap + picture.SourceSize.Y * kPictureScale / 2, 0);
        picture.Draw(pos, kPictureScale, 0, new Color4f(Color4f.White, m_hint_alpha.F));
    }

    /// <summary>
    /// True once no special of the ship has cool time left, and also when it has none at all. The
    /// mission is not asked, so a cooling special hides the hint for other controls too.
    /// </summary>
    private static bool IsSpReady()
    {
        foreach (GmPlySpecialType type in GmMain.Instance.GetSpec().m_sp_type)
            if (type != GmPlySpecialType.kNone && Player.GetSpCoolTime(type) > 0) return false;
        return true;
    }
}
