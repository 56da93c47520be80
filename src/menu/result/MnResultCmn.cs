/*
 * Draws the pieces that result screens have in common, and gets their pictures into files and to
 * the share dialog. Progress lives with the callers, who pass in rates, times and the share
 * countdown; the class itself holds only a text buffer. DrawMask shades the screen either behind
 * the bonus button, with ripples on top, or around the band of the AP through DrawMaskAround.
 * UpdateShareWait lowers the caller's countdown and on its way queues first the writing of the
 * picture, then the share that names the same file.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>What result screens draw alike, and how they keep and share pictures.</summary>
public static class MnResultCmn
{
    /// <summary>
    /// Width of a character relative to its height: a height of 8.5 gives a width of about 6.7.
    /// </summary>
    public const float kFontAspect = 0.7878788f;

    /// <summary>Frames until the buttons return after a share.</summary>
    public const float kShareWait = 5;

    public static readonly Color4f kRateDialogBaseColor = new(0.1f, 0.07f, 0, 0.5f);
    public static readonly Color4f kRateDialogFrameColor0 = new(1, 0.9845372f, 0.7028302f);
    public static readonly Color4f kRateDialogFrameColor1 = new(1, 0.9427493f, 0);
    public static readonly Color4f kBonusDialogBaseColor = new(0.1509434f, 0.03346387f, 0.05805262f, 0.5f);
    public static readonly Color4f kBonusDialogFrameColor0 = new(1, 0.4764151f, 0.6418729f);
    public static readonly Color4f kBonusDialogFrameColor1 = new(1, 0.1067407f, 0.06132078f);

    /// <summary>
    /// One buffer for all texts, so each must be handed to its draw call before the next Set
    /// overwrites it. DrawTotalAp uses it twice in this way.
    /// </summary>
    private static readonly VclString s_str_work = new(32);

    /// <summary>Darkens everything but the bonus button, or but the band in which the AP is counted.</summary>
    public static void DrawMask(
        bool is_draw_mask_bonus, bool is_draw_mask, float bonus_effect_time, SysUIButton? bonus_btn, float mask_rate,
        float upper_size_y)
    {
        const float kBonusMask = 0.62f;
        const float kGlow = 0.5f;
        // The bonus mask takes precedence, and the band is not drawn with it. The button is drawn
        // after the mask, or it would be darkened too.
        if (is_draw_mask_bonus)
        {
            CmnAppearance.DrawMask(kBonusMask);
            CmnAppearance.DrawButtonWithGlow(bonus_btn, kGlow);
            if (bonus_btn != null && bonus_effect_time > 0) DrawRipples(bonus_btn, bonus_effect_time);
        }
        else if (is_draw_mask && mask_rate > 0)
        {
            DrawMaskAround(upper_size_y, mask_rate);
        }
    }

    /// <summary>A cross and the item, which turns.</summary>
    public static void DrawItemIcon(
        GeFont font, StgDrawEntity draw_entity_item, uint counter, Vector2 pos, float icon_offset_x, float icon_scale,
        Vector2 font_size_base, Color4f color, Color4f color_shadow, float anim_scale)
    {
        const float kCrossSize = 0.75f;
        const int kTurn = 35;
        // The font keeps this reduced size afterwards, so a caller that goes on writing has to set
        // its own.
        font.Size = font_size_base * kCrossSize;
        CmnAppearance.DrawStringRight(font, pos + new Vector2(0, 1), "X", color, color_shadow);

        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Blend = VcgBlendMode.kNormal;
        VcgDraw.Texture = draw_entity_item.m_texture_index;
        VcgDraw.ForceAppend = false;
        var place = new Vector2(pos.X - icon_offset_x, pos.Y);
        // The angle follows from the counter alone, so the icon needs no state and stands still
        // when the counter does.
        int angle = VclMath.AngleNormalize((int)(counter * kTurn));
        draw_entity_item.Draw(place, 0, icon_scale * anim_scale, angle, color_shadow.ToU32());
        draw_entity_item.Draw(place, 0, icon_scale * anim_scale, angle, color.ToU32());
    }

    public static void DrawTotalAp(
        GeFont font, Vector2 pos, int ap_from, int ap_add, int ap_add_old, float ap_add_rate, int unlock_bonus_ap)
    {
        const float kHeight = 8.5f;
        const float kAddedHeight = 7.5f;
        const float kCountingGrowth = 1.5f;
        CmnAppearance.DrawPolyBase(
            pos, new Vector2(80, 20), CmnAppearance.kMissionBaseColor, CmnAppearance.kMissionFrameColor,
            CmnAppearance.kMissionFrameColor, false);

        font.Size = new Vector2(kHeight * kFontAspect, kHeight);
        CmnAppearance.DrawStringLeft(
            font, pos + new Vector2(19, 0), "AP", CmnAppearance.kTermColor, CmnAppearance.kTermColorShadow);

        // Both ends are excluded, so the enlarged, glowing number is seen only while it changes
        // and not before or after.
        bool isCounting = ap_add_rate is > 0 and < 1;
        // Stretches the height alone, from 8.5 to 12.75. The size is set anew below for the added
        // AP.
        if (isCounting) font.Size.Y *= kCountingGrowth;
        // The cast drops fractions, and the cap applies to the sum. From 120 with 50 to add, a
        // rate of 0.5 shows 145.
        int total = (int)MathF.Min(ap_add * ap_add_rate + ap_from, CmnLvUp.kCmnLvUpApMax);
        CmnAppearance.DrawStringRight(
            font, pos + new Vector2(7, 0), s_str_work.Set(total),
            isCounting ? MnChapterResult.kApFontGlowColor : CmnAppearance.kFontColor,
            isCounting ? MnChapterResult.kApFontGlowColorShadow : CmnAppearance.kFontColorShadow);

        font.Size = new Vector2(kAddedHeight * kFontAspect, kAddedHeight);
        bool hasBonus = unlock_bonus_ap > 0;
        // The bonus is contained in the sum and is taken out to be named apart: 30 new, 20 old and
        // a bonus of 10 give "+40 AP +10".
        s_str_work.Set('+').Append(ap_add + ap_add_old - (hasBonus ? unlock_bonus_ap : 0)).Append(" AP");
        if (hasBonus) s_str_work.Append(" +").Append(unlock_bonus_ap);
        CmnAppearance.DrawStringLeft(
            font, pos + new Vector2(47, 0), s_str_work, CmnAppearance.kTerm2Color, CmnAppearance.kTerm2ColorShadow);
    }

    /// <summary>Keeps the small picture for the stage selection and the large one to be shown to others. Main thread.</summary>
    public static void WriteScreenShot(VcgRenderTexture? save_rt, VcgRenderTexture? ss_rt)
    {
        ApResultData result = ApMain.Instance.GetResult();
        // A tutorial leaves the files of earlier plays as they are.
        if (result.m_game_mode == ApGameMode.kTutorial) return;
        Write(save_rt, MnCommon.GetScreenShotFilePath(result.m_stage));
        Write(ss_rt, MnCommon.GetShareScreenShotFilePath());
    }

    /// <summary>Once a frame; returns whether no share is under way. The screen was drawn into the picture meanwhile.</summary>
    public static bool UpdateShareWait(float elapsed, VcgRenderTexture? share_rt, ref float share_wait)
    {
        const float kWriteAt = 3;
        const float kShareAt = 1;
        // Counts calls. From kShareWait the third call (3 to 2) queues the writing, the fifth (1
        // to 0) the share, and the sixth returns true.
        if (share_wait <= 0) return true;
        float before = share_wait--;
        // Tests for crossing the mark instead of equality, so each step happens once even if the
        // countdown starts at a fraction. The file has to be written before the share, which
        // refers to its path.
        if (before >= kWriteAt && share_wait < kWriteAt)
        {
            GeCoroutine.RunOnMainThread(() => Write(share_rt, MnCommon.GetShareScreenShotTempFilePath()));
        }
        else if (before >= kShareAt && share_wait < kShareAt)
        {
            GeCoroutine.RunOnMainThread(static () =>
                VclShare.Show(null, MnCommon.GetShareText(), MnCommon.GetShareScreenShotTempFilePath()));
        }
        return false;
    }

    private static void Write(VcgRenderTexture? picture, string path)
    {
        if (picture == null) return;
        // The size in real pixels: 100 by 200 at a factor of 2 is written as 200 by 400.
        Vector2 size = picture.Size * picture.ResolutionFactor;
        VcgTextureUtil.WriteRenderTextureToPngFile(picture, new Rect4f(0, 0, size.X, size.Y), size, path, alpha: false);
    }

    /// <summary>One copy of the frame shrinks away while the other grows.</summary>
    private static void DrawRipples(SysUIButton button, float time)
    {
        const float kWait = 10;
        const float kStrength = 0.5f;
        float u = time - kWait;
        // Nothing shows for the first 10 frames, nor for a button without a frame picture.
        if (u < 0 || button.TextureFrame is not { } frame) return;
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Blend = VcgBlendMode.kAdd;
        VcgDraw.Texture = frame.Texture.Index;
        VcgDraw.ForceAppend = false;
        // The shrinking copy brightens until u is 7.5 and has no size left at 16. The growing one
        // holds full strength until 6 and has faded out at 12.
        Draw(0.8f - 0.05f * u, u / 15);
        Draw(0.25f + 0.03f * u, 1 - u / 12);

        void Draw(float scale, float alpha) => frame.DrawAs(
            button.Pos, new Vector2(MathF.Max(scale, 0)), 0, new Color4f(1f, VclMath.Clamp(alpha, 0f, kStrength)));
    }

    /// <summary>Leaves the band clear in which the AP stands.</summary>
    private static void DrawMaskAround(float top, float rate)
    {
        const float kMargin = 10;
        const float kBottom = 518;
        const float kStrength = 160;
        float height = SysScreen.kAppViewSize.Y;
        // The bands have to cover the whole screen, beyond the app view. The app view's viewport
        // is set again below, since later drawing would otherwise be misplaced.
        VcgDraw.SetViewport(Vec2f.Zero, VcgMain.GetScreenSize());
        VcgPrimitive.SetState();
        uint color = ColorU32.MakeColorU32i(4, 4, 8, (int)(rate * kStrength));
        DrawBand(-kMargin, ToFullScreen(top));
        DrawBand(ToFullScreen(kBottom), height + kMargin);
        VcgDraw.SetViewport(ApScreen.Instance.GetAppViewViewport());

        void DrawBand(float from, float to) => VcgPrimitive.DrawRectangle2dAs(
            new Vector2(SysScreen.kAppViewCenter.X, (from + to) / 2),
            new Vector2(SysScreen.kAppViewSize.X + 2 * kMargin, to - from), 0, color);
    }

    /// <summary>
    /// The band's edges are given in app view coordinates but drawn in the full-screen viewport, so
    /// they go through screen coordinates. Only y matters, hence the 0.
    /// </summary>
    private static float ToFullScreen(float y) =>
        SysScreen.ScreenToFullScreenAppViewPos(SysScreen.AppViewToScreenPos(new Vector2(0, y))).Y;
}
