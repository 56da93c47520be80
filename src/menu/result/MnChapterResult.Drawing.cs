/*
 * Draws the result screen over a picture of the play. CreatePictures fetches the screenshot and
 * makes textures for its copies; DrawTask fills these once, then draws the screen, by way of
 * Capture if a picture to share was asked for. Draw works from back to front: background,
 * contents, text, panel, mask, dialogs. ReleasePictures hands the reduced copy on for writing and
 * frees the textures.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Menu;

// The picture of the play without colours, what it came to over it, and the buttons on top.
public sealed partial class MnChapterResult
{
    public static readonly Color4f kApFontGlowColor = CmnAppearance.kFontGlowColor;
    public static readonly Color4f kApFontGlowColorShadow = CmnAppearance.kFontGlowColorShadow;

    private const float kScreenAspect = 1.775f;

    private static readonly Vector2 kFontLarge = MakeFontSize(13);
    private static readonly Vector2 kFontTitle = MakeFontSize(11);
    private static readonly Vector2 kFontTerm = MakeFontSize(8.5f);
    private static readonly Vector2 kFontSmall = MakeFontSize(9);
    private static readonly Vector2 kFontNarrow = MakeFontSize(7.5f);

    private readonly StgDrawEntity m_draw_entity_item = CmnDrawEntityBuf.GetDrawEntity(CmnItemResourceType.kCore);
    private readonly VclActionFloat m_mask_rate = new();

    private VcgRenderTexture? m_ss_rt; // the catalogue's
    /// <summary>
    /// This, m_save_rt and m_work_rt are made together, and just when there is a screenshot;
    /// RenderScreenShot relies on that.
    /// </summary>
    private VcgRenderTexture? m_ss_mono_rt;
    private VcgRenderTexture? m_save_rt;
    private VcgRenderTexture? m_work_rt;
    private VcgRenderTexture? m_share_rt;
    /// <summary>
    /// Set once the copies are filled. Until then the background is a plain dark area, and nothing
    /// is written on release.
    /// </summary>
    private bool m_is_rendered_ss;
    private bool m_is_draw_mask;
    private bool m_is_draw_mask_bonus;
    private float m_bonus_effect_time;

    /// <summary>Buttons don't belong into a picture for others.</summary>
    private bool IsSharing => m_share_wait > 0;

    private static Vector2 MakeFontSize(float height) => new(height * MnResultCmn.kFontAspect, height);

    private void CreatePictures()
    {
        // No picture was taken in the play; the screen does without.
        if (m_result.m_ss_index < 0) return;
        m_ss_rt = CmnResource.Instance.GetScreenShotRenderTexture(m_result.m_ss_index);
        if (m_ss_rt == null) return;
        m_ss_mono_rt = new VcgRenderTexture(m_ss_rt.Size);
        // Half the world along each side, so a quarter of its area.
        m_save_rt = new VcgRenderTexture(SysScreen.kGameWorldSize / 2);
        m_work_rt = new VcgRenderTexture(SysScreen.kGameWorldSize / 2);
    }

    private void ReleasePictures()
    {
        // Before the textures are disposed of, since it reads from them. m_ss_rt is not disposed
        // of here, as it belongs to the catalogue.
        if (m_is_rendered_ss) MnResultCmn.WriteScreenShot(m_save_rt, m_ss_rt);
        m_ss_mono_rt?.Dispose();
        m_save_rt?.Dispose();
        m_work_rt?.Dispose();
        // Without a share texture nothing was shared, and there is no temporary file to delete.
        if (m_share_rt == null) return;
        m_share_rt.Dispose();
        VclFile.DeleteFile(MnCommon.GetShareScreenShotTempFilePath());
    }

    private void DrawTask()
    {
        m_camera.ApplyCamera();
        // Comes before the drawing, because DrawBackground needs the copy without colours.
        if (m_ss_rt != null && !m_is_rendered_ss) RenderScreenShot(m_ss_rt);
        // A request without a texture waits, and the screen is drawn as usual meanwhile.
        if (m_req_share_rt && m_share_rt != null) Capture(m_share_rt);
        else Draw();
    }

    private void RenderScreenShot(VcgRenderTexture picture)
    {
        m_ss_mono_rt!.SetRenderTarget(isClear: true, Color4f.White);
        // Has to be set before the picture is drawn, as it takes the colours out.
        VcgShaderHelper.SetMono(1);
        DrawWhole(picture, SysScreen.kAppViewSize, Color4f.White);
        MnCommon.DrawSaveRenderTexture(picture, m_save_rt!, m_work_rt!);
        m_is_rendered_ss = true;
    }

    private void Capture(VcgRenderTexture target)
    {
        // Taken back at once, so that one push makes one picture.
        m_req_share_rt = false;
        target.SetRenderTarget(isClear: true, Color4f.Black);
        Draw();
        // Draw went into the texture, so the screen has nothing of this frame yet; it gets the
        // captured picture.
        ApMain.Instance.RestoreRenderTarget();
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        DrawWhole(target, SysScreen.kAppViewSize, Color4f.White);
        VcgDraw.SetViewport(ApScreen.Instance.GetAppViewViewport());
    }

    private static void DrawWhole(VcgRenderTexture picture, Vector2 size, Color4f color)
    {
        // Without blending the picture replaces what lies under it.
        VcgDraw.Blend = VcgBlendMode.kNone;
        VcgDraw.ForceAppend = false;
        picture.DrawAs(SysScreen.kAppViewCenter, size, color);
    }

    private void Draw()
    {
        DrawBackground();
        DrawUpperSide();
        DrawHeadAndFoot();
        DrawMissions();
        DrawIcons();
        DrawMarks();
        // The methods above have put their text into the fonts; here it is drawn in one go, over
        // their shapes but under the panel, the mask and the dialogs.
        m_font.DrawAndClear(VcgBlendMode.kNormal);
        m_font_narrow.DrawAndClear(VcgBlendMode.kNormal);
        m_unicode_font.DrawAndClear();
        if (!IsSharing) m_panel.Draw();
        const float kMaskEnd = 456;
        MnResultCmn.DrawMask(
            m_is_draw_mask_bonus, m_is_draw_mask, m_bonus_effect_time, m_panel.RightButton, m_mask_rate.F, kMaskEnd);
        DrawDialogs();
    }

    private void DrawBackground()
    {
        Vector2 view = SysScreen.kAppViewSize;
        if (!m_is_rendered_ss)
        {
            VcgPrimitive.DrawRectangle2d(SysScreen.kAppViewCenter, view + new Vector2(2), 0, new Color4f(0.1f));
            return;
        }
        Vector2 screen = VcgMain.GetScreenSize();
        float aspect = screen.Y / screen.X;
        // One of the two quotients is at least 1, so the picture is enlarged and not shrunk,
        // whether the screen is taller or wider than it. A screen of 1536 by 2048 has an aspect of
        // 1.333, which gives 1.775 / 1.333, about 1.33.
        float cover = MathF.Max(aspect / kScreenAspect, kScreenAspect / aspect);
        // The whole screen, so that the picture fills the edges beside the app's view as well; set
        // back at the end.
        VcgDraw.SetViewport(Vec2f.Zero, screen);
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        DrawWhole(m_ss_mono_rt!, view * SysScreen.GetAspectScale() * m_ss_scale.F * cover, m_ss_color.C);
        VcgDraw.SetViewport(ApScreen.Instance.GetAppViewViewport());
    }

    private void DrawHeadAndFoot()
    {
        DrawTitle(m_stage_base_pos.V);
        const float kFootY = 558;
        m_font.Size = kFontSmall;
        CmnAppearance.DrawStringLeft(
            m_font, new Vector2(10, kFootY), m_ver_str, CmnAppearance.kFontColor, CmnAppearance.kTerm2ColorShadow);
        CmnAppearance.DrawStringRight(
            m_font, new Vector2(310, kFootY), ApMain.GetDifficultyStr(m_result.m_difficulty), CmnAppearance.kFontColor,
            CmnAppearance.kTerm2ColorShadow);
    }

    /// <summary>The name of the stage stands out between two words, with the same gaps however long it is.</summary>
    private void DrawTitle(Vector2 center)
    {
        const float kGap = 7;
        const string kAfter = "RESULT";
        string before = m_is_tutorial ? "TUTORIAL" : "STAGE";
        float words = CalcWidth(before, kFontTitle) + CalcWidth(m_stage_label, kFontLarge) + CalcWidth(kAfter, kFontTitle);
        // Three words have two gaps, so half of the whole is half the words and one gap: words of
        // 100 begin 57 left of the centre and end 57 right of it.
        Vector2 pos = center - new Vector2(words / 2 + kGap, 0);
        Add(before, kFontTitle, CmnAppearance.kFontColor, CmnAppearance.kTerm2ColorShadow);
        Add(m_stage_label, kFontLarge, CmnAppearance.kTerm2Color, Color4f.BlackA0);
        Add(kAfter, kFontTitle, CmnAppearance.kFontColor, CmnAppearance.kTerm2ColorShadow);

        // Moves pos on for the next word, so the calls have to follow the order of reading.
        void Add(string text, Vector2 size, Color4f color, Color4f shadow)
        {
            m_font.Size = size;
            CmnAppearance.DrawStringLeft(m_font, pos, text, color, shadow);
            pos.X += m_font.CalcSize(text).X + kGap;
        }
    }

    private float CalcWidth(string text, Vector2 size)
    {
        // The font keeps this size afterwards; who draws next has to set its own, as Add does.
        m_font.Size = size;
        return m_font.CalcSize(text).X;
    }

    /// <summary>A new record, the AP, and that a touch leads on.</summary>
    private void DrawMarks()
    {
        const uint kRecordBlink = 0x20;
        const uint kTouchBlink = 0x40;
        const float kApHigherWithoutBar = 15;
        // Blinks by one bit of the timer: off from 0 to 31, on from 32 to 63. It waits for a
        // running action to end, but a shared picture shows it regardless of both.
        bool isRecordShown = IsSharing || (m_action == null && (m_touch_screen_timer & kRecordBlink) != 0);
        if (m_result.m_is_high_score && isRecordShown) CmnAppearance.DrawNewMark(m_font, new Vector2(21, 38), false);

        // Without the bar for points the AP move up by 15.
        Vector2 apPos = m_ap_pos.V - new Vector2(0, Gain.m_has_points ? 0 : kApHigherWithoutBar);
        MnResultCmn.DrawTotalAp(m_font_narrow, apPos, m_ap_from, m_ap_add, m_ap_add_old, m_ap_add_rate.F, Gain.m_bonus_ap);

        // Here the clear bit means "on": shown from 0 to 63, hidden from 64 to 127, and hidden
        // under a dialog.
        if (m_is_disp_touch_screen && (m_touch_screen_timer & kTouchBlink) == 0 && m_dialog == null)
        {
            CmnAppearance.DrawTouchScreen(m_font, m_unicode_font, new Vector2(160, 534));
        }
    }

    /// <summary>The button that opened an offer stays bright above it.</summary>
    private void DrawDialogs()
    {
        // An ordinary dialog goes first: while it is open, the offer is not drawn.
        if (m_dialog != null)
        {
            m_dialog.Draw();
        }
        else if (m_ads_dialog != null)
        {
            m_ads_dialog.Draw();
            CmnAppearance.DrawButtonWithGlow(m_panel.RightButton);
        }
    }
}
