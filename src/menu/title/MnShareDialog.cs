/*
 * Shows the title's screenshot in a window with a back button and a share button. The constructor
 * sets the look, opens the window and collects the bonus, whether or not anything is shared later;
 * Draw lays the picture over the window. Sharing hands a text and the file's path to VclShare on
 * the main thread and leaves the window open.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>Shows the picture of a good play, to be passed on to others. Looking at it is enough for the bonus.</summary>
public sealed class MnShareDialog : SysUIDialog
{
    private const float kPictureMargin = 65;
    private const float kPictureHigher = 6;

    /// <summary>
    /// Borrowed: it is drawn here but not freed, and the title goes on using it for its thumbnail.
    /// </summary>
    private readonly VcgTexture m_texture; // the title's

    public MnShareDialog(GeFont font, VcgTexture texture, int ap) : base(uni_font: null, SysScreen.kAppViewCenter)
    {
        m_texture = texture;
        MnTitle.SetAmber(this);
        SetFont(font);
        UseGeFontForTitle = true;
        TitleFontSize = CmnAppearance.kFontTitleSize;
        SetPageSpec(CmnAppearance.kWindowSize, "QUORVANE HIGHLIGHT", "");

        SysUIButton back = GetButton(0);
        back.SetAppearance(CmnAppearance.ButtonForBack(colored: true));
        back.SetLabel("");
        AddButton(MakeShareButton(back.BaseColorTop), kDefaultButtonOffsetPos with { X = 90 });
        Open(is_se: true);
        // With 0 nothing is collected; the title passes 0 from the second opening on.
        if (ap > 0) ApMain.Instance.ObtainShareBonusApOnTitle();
    }

    public override void Draw()
    {
        base.Draw();
        ApplyWindowScissor();
        // At least 1, so that a window narrower than the margin gives no negative width. At 300
        // the picture is 235 wide, and a texture of 100 by 200 makes it 470 high.
        float width = MathF.Max(GetWindowSize().X - kPictureMargin, 1);
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Blend = VcgBlendMode.kNormal;
        VcgDraw.Texture = m_texture.Index;
        VcgDraw.ForceAppend = false;
        VcgVertexUtil.CalcRectVertices(
            GetCenter() - new Vector2(0, kPictureHigher), new Vector2(width, width * m_texture.Size.Y / m_texture.Size.X),
            VclVec2fWork.Array4);
        VcgDrawUtil.DrawRectVertex2dRectTex1(VclVec2fWork.Array4, 0, Color4f.White, Vec2f.Zero, Vec2f.One);
        // After the picture, so that text the font still holds comes out on top.
        GetFont()!.DrawAndClear(VcgBlendMode.kNormal);
        VcgDraw.SetScissor(false);
    }

    private static SysUIButton MakeShareButton(Color4f color)
    {
        var button = new SysUIButton("")
        {
            Size = new Vector2(46), TextureFrame = CmnAppearance.GetImage("ui_button_icon_frame_action.png"),
            TextureBaseScale = new Vector2(0.3f), TextureFrameScale = new Vector2(0.3f), BaseColorTop = color,
            LineColor = Color4f.Red,
        };
        button.TextureBase = button.TextureBasePushing = CmnAppearance.GetImage("ui_button_icon_base.png");
        button.SetEventPush(static _ =>
        {
            CmnSound.PlaySe(CmnSeType.kSysOk);
            GeCoroutine.RunOnMainThread(static () =>
                VclShare.Show(url: null, MnCommon.GetShareText(), MnCommon.GetShareScreenShotFilePath()));
        });
        return button;
    }
}
