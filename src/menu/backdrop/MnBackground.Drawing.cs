/*
 * Draws the backdrop in three layers and moves its logo and title band. Start registers
 * DrawPicture, DrawLayer1 and DrawFront as separate tasks, so a screen's own drawing can come
 * between them. The move methods set up actions; UpdateTask advances these along with
 * m_picture_scroll, and the draw methods read the resulting positions. Where a layer widens the
 * viewport to the whole screen, it puts the app view's back for what is drawn next.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Menu;

// From back to front: the picture, the bands with the logo, then what the screen draws, and at last the particles.
public sealed partial class MnBackground
{
    private const float kPictureDepth = 65000f;
    private const float kPictureScrollSpeed = 0.000125f;
    private const float kFirstPictureScroll = 0.17f;
    private const float kLogoScale = 0.3f;
    private const float kBandFrames = 3f;

    private static readonly Color4f kPictureColor = new(0.7f);
    private static readonly Vector2 kLogoCenterPos = new(160f, 200f);
    private static readonly Vector2 kLogoTopPos = new(160f, 100f);

    private readonly VclActionVec2f m_logo_pos = new(kLogoCenterPos);
    private readonly VclActionVec2f m_title_base_pos = new(CmnAppearance.kTitlePos);
    private VclAction? m_logo_action;
    private VclAction? m_title_base_action;
    private StgDrawEntity? m_picture;
    private float m_picture_scroll = kFirstPictureScroll;

    // The logo

    public void LogoActionToCenter(float duration) => LogoActionToPos(kLogoCenterPos, duration);

    public void LogoActionToTop(float duration) => LogoActionToPos(kLogoTopPos, duration);

    /// <summary>
    /// Leaves to the left at its present height, so it works from the centre and from the top
    /// alike.
    /// </summary>
    public void LogoActionOut(float duration) =>
        LogoActionToPos(new Vector2(CmnAppearance.kMenuOutLeft, m_logo_pos.Y), duration);

    /// <summary>
    /// A running movement is dropped first, so the logo sets out from wherever it stands. A
    /// duration of zero or less sets the position at once; if the logo is there already, no action
    /// is made.
    /// </summary>
    public void LogoActionToPos(Vector2 pos, float duration)
    {
        VclAction.SafeClear(ref m_logo_action);
        if (duration <= 0f) m_logo_pos.V = pos;
        else if (m_logo_pos.V != pos) m_logo_action = VclAction.ActionToVec2f(m_logo_pos, pos, duration);
    }

    // The band of the title

    public void ResetTitleBase()
    {
        VclAction.SafeClear(ref m_title_base_action);
        m_title_base_pos.V = CmnAppearance.kTitlePos;
    }

    public void TitleBaseIn()
    {
        // The band is put outside first, wherever it was, and then slides in over 3 frames.
        m_title_base_pos.X = CmnAppearance.kMenuOutLeft;
        MoveTitleBase(CmnAppearance.kTitlePos.x);
    }

    public void TitleBaseOut() => MoveTitleBase(CmnAppearance.kMenuOutLeft);

    /// <summary>
    /// Moves x alone; SafeAssign puts the new action in place of one still running.
    /// </summary>
    private void MoveTitleBase(float x) => VclAction.SafeAssign(
        ref m_title_base_action, VclAction.ActionToFloat(m_title_base_pos.XObj, x, kBandFrames));

    // Drawing

    /// <summary>The particles alone, for windows that let them shine through.</summary>
    public void DrawStage(bool on_white = false) => m_stage?.DrawParticleOnMenu(on_white);

    private void DrawPicture()
    {
        // m_picture is null until Start has fetched it.
        if (IsSimpleDraw || m_picture == null) return;
        VcgDraw.SetViewport(Vec2f.Zero, VcgMain.GetScreenSize());
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Blend = VcgBlendMode.kNone;
        VcgDraw.Texture = m_picture.m_texture_index;
        VcgDraw.ForceAppend = false;
        VcgVertexUtil.CalcRectVertices(SysScreen.kAppViewCenter, SysScreen.kAppViewSize, VclVec2fWork.Array4);
        // The scroll falls by 0.000125 an update, so drifting by one whole picture takes 8000
        // updates. The remainder keeps its sign, so from.Y stays between -1 and 1, and the range
        // drawn is one picture high in any case.
        var from = new Vector2(0f, m_picture_scroll % 1f);
        VcgDrawUtil.DrawRectVertex2dRectTex1(VclVec2fWork.Array4, kPictureDepth, kPictureColor, from, from + Vec2f.One);
        VcgDraw.SetViewport(ApScreen.Instance.GetAppViewViewport());
    }

    private void DrawLayer1()
    {
        if (!IsDrawLayer1) return;
        // On a screen that isn't tall the bands may reach across the whole screen; on a tall one
        // they stay within the app view.
        if (!ApScreen.Instance.IsTallScreen()) VcgDraw.SetViewport(Vec2f.Zero, VcgMain.GetScreenSize());
        CmnAppearance.DrawMenuBase(
            IsDrawTitleBase, bottom: true, m_title_base_pos.V, IsDrawLineOnBase, IsColoredLineOnBase);
        // Back to the app view before the logo, whose position is meant in its coordinates.
        VcgDraw.SetViewport(ApScreen.Instance.GetAppViewViewport());
        if (IsLogo && !IsSimpleDraw)
            CmnAppearance.GetImage("mn_title_logo_horizontal.png")?.Draw(m_logo_pos.V, kLogoScale, 0, CmnAppearance.kFontColor);
    }

    private void DrawFront()
    {
        // Simple drawing leaves out the particles but not the counter of AP.
        if (!IsSimpleDraw) DrawStage();
        if (IsFrontVisible) DrawAp();
    }
}
