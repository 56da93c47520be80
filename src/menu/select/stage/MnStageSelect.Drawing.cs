/*
 * Draws the stage selection, or only the ship window while that is open. DrawTask paints from back
 * to front: picture, title, window frame, page and buttons, with the cursor last. Texts are queued
 * in the fonts and appear when a font is flushed, so the places of the DrawAndClear calls decide
 * what covers what. The picture depends on whether the selected stage is open, new or has a
 * screenshot. Pulse lets it breathe with the frame counter.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

// The frame that all pages share: the picture of the stage, its window, and the buttons around it.
public sealed partial class MnStageSelect
{
    private const float kInfoWinBottom = 483f;
    private const float kStartGlow = 0.175f;
    private const int kPulseAnglePerFrame = 115;

    private static readonly Vector2 kInfoWinCenter = new(192f, 271f);
    private static readonly Vector2 kInfoWinSize = new(230f, 424f);
    private static readonly Vector2 kCaptionSize = new(6.3030305f, 8f);
    private static readonly Vector2 kValueSize = new(7.0909095f, 9f);
    private static readonly Vector2 kModePos = new(10f, 8f);
    private static readonly Color4f kUnknownColor = new(1f, 0.01415092f, 0.2997707f);
    private static readonly Color4f kClosedColor = new(0.3f);
    private static readonly Color4f kScreenShotColor = new(0.3372549f, 0.03921569f, 0.112f);

    private readonly VclString m_str_work = new(32);

    /// <summary>
    /// Swings between -0.1 and 0.1 and is added to the alpha of the picture.
    /// </summary>
    private float Pulse => 0.1f * VclMath.Sin((int)(m_counter * kPulseAnglePerFrame));

    private void DrawTask()
    {
        m_camera.UpdateAndApply();
        MnBackground.Instance.IsDrawLineOnBase = m_ply_select_window == null;
        // An open ship window replaces the whole page, so nothing below is drawn.
        if (m_ply_select_window != null)
        {
            DrawWindow(m_ply_select_window);
            return;
        }
        DrawPreview();
        DrawTitle();
        CmnAppearance.DrawPolyBase(
            new Point3f(kInfoWinCenter, 0f), kInfoWinSize, Color4f.BlackA0, CmnAppearance.kWindow3FrameColor0,
            CmnAppearance.kWindow3FrameColor1, is_bg: false);
        DrawPage();
        // Flushed before the buttons, so that the texts of the page lie under them.
        m_font.DrawAndClear(VcgBlendMode.kNormal);
        m_font_narrow.DrawAndClear(VcgBlendMode.kNormal);
        m_unicode_font.DrawAndClear();
        DrawButtons();
        // The cursor is only of use with a controller connected.
        if (VcgGameController.GetCount() > 0) SysGameControllerUtil.DrawSelected(GetUnderCursor());
    }

    private void DrawWindow(MnPlySelectWindow window)
    {
        window.Draw();
        ApStage stage = ApMain.Instance.StartStage;
        m_str_work.Set(ApDefinition.GetGameModeStringInEnglish(ApDefinition.GetGameModeFromStage(stage)))
            .Append(' ').Append(ApDefinition.GetStageName(stage));
        m_font.Size = kCaptionSize;
        CmnAppearance.DrawStringLeft(m_font, kModePos, m_str_work, CmnAppearance.kFontColor, CmnAppearance.kFontColorShadow);
        // DrawTask returns right after this method, so the font has to be flushed here.
        m_font.DrawAndClear(VcgBlendMode.kNormal);
    }

    private void DrawTitle()
    {
        string key = m_menu_type switch
        {
            _StageSelectType.kTutorial => "TutorialSelect_Title",
            _StageSelectType.kChapterSeries => "StageSelect_Title",
            _StageSelectType.kChallenge => "ChallengeSelect_Title",
            _ => "ExtraSelect_Title",
        };
        m_font.Size = CmnAppearance.kFontTitleSize;
        CmnAppearance.DrawString(
            m_font, CmnAppearance.kTitlePos, CmnLocalization.GetStringMenu(key), CmnAppearance.kFontTitleColor,
            CmnAppearance.kFontTitleColorShadow);
    }

    // The picture behind everything

    private void DrawPreview()
    {
        // In the chapters a stage keeps its picture secret until it is open and no longer new.
        // Elsewhere the screenshot shows at once, or a plain area if there is none.
        if (IsChapterSeries && (Selected.IsNew || !Selected.IsOpen)) DrawUnknown();
        else if (Selected.ScreenShot is { } texture) DrawScreenShot(texture);
        else VcgPrimitive.DrawRectangle2d(new Point3f(kInfoWinCenter, 0f), kInfoWinSize, 0, CmnAppearance.kWindow3BaseColor);
    }

    /// <summary>What was never seen shows a sign, and behind a closed boss stage waits the boss.</summary>
    private void DrawUnknown()
    {
        // Chapters count from 0, so m_chapter 0 asks for boss01. Open stages and kPreChapter have
        // no boss picture and get the sign.
        VcgSubImage? boss = Selected.IsOpen || m_game_mode == ApGameMode.kPreChapter
            ? null
            : CmnAppearance.GetImage($"mn_stage_select_boss0{m_chapter + 1}.png");
        // The sign also stands in for a boss image that can't be found. Without either, nothing is
        // drawn.
        if ((boss ?? CmnAppearance.GetImage("mn_stage_select_unknown.png")) is not { } image) return;
        Color4f color = boss != null ? CmnAppearance.kFontColor : Selected.IsOpen ? kUnknownColor : kClosedColor;
        // With the pulse, the boss moves between 0.8 and 1 and the sign between 0.55 and 0.75.
        float alpha = MathF.Min((boss != null ? 0.9f : 0.65f) + Pulse, 1f);
        float scale = kInfoWinSize.Y / image.SourceSize.Y;
        float width = scale * image.SourceSize.X;
        // The image is scaled to the height of the window, and what is too wide is cut off evenly
        // left and right. This expects an image that is at least as wide in proportion as the
        // window.
        float cut = (width - kInfoWinSize.X) / 2f / width;
        image.Draw(
            kInfoWinCenter, kInfoWinSize / image.SourceSize, 0, new Color4f(color, alpha), new Vector2(cut, 0f),
            new Vector2(1f - cut, 1f));
    }

    private void DrawScreenShot(VcgTexture texture)
    {
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Blend = VcgBlendMode.kNormal;
        VcgDraw.Texture = texture.Index;
        VcgDraw.ForceAppend = false;
        // The corners go into a shared work array, so they have to be used before other code fills
        // it again.
        VcgVertexUtil.CalcRectVertices(kInfoWinCenter, kInfoWinSize, VclVec2fWork.Array4);
        Vector2 cut = GetCut(kInfoWinSize, texture.Size);
        // The cut is a share of the texture, so it serves directly as the texture coordinates of
        // two opposite corners.
        VcgDrawUtil.DrawRectVertex2dRectTex1(
            VclVec2fWork.Array4, 0f, new Color4f(kScreenShotColor, 0.9f + Pulse), cut, Vec2f.One - cut);
    }

    /// <summary>The share of a picture that is cut off at each side, so that it covers the target without being bent.</summary>
    internal static Vector2 GetCut(Vector2 target, Vector2 picture)
    {
        // The larger scale makes the picture cover both sides. For a target of 230 x 424 and a
        // picture of 400 x 400 the scales are 0.575 and 1.06, fitted is 424 x 424, and the cut is
        // 97 / 424, about 0.229, at the sides and 0 above and below.
        Vector2 scale = target / picture;
        Vector2 fitted = picture * MathF.Max(scale.X, scale.Y);
        return (fitted - target) / 2f / fitted;
    }

    // Buttons

    private void DrawButtons()
    {
        // All stage buttons and their labels come first, so that no button covers the mark of a
        // neighbour.
        for (int i = 0; i < m_button_stage.Count; i++) m_button_stage[i].Draw();
        m_unicode_font.DrawAndClear();
        for (int i = 0; i < m_button_stage.Count; i++)
        {
            // Slots and stage buttons belong together by index.
            _StageSlot slot = m_slots[i];
            bool isNews = !IsChapterSeries || slot.Stage == LastStage; // only the boss stage opens by itself
            if (slot.IsOpen && slot.IsNew && isNews) CmnAppearance.DrawNewMarkBesideButton(m_font, m_button_stage[i]);
        }
        m_button_back.Draw();
        // The start button isn't shown at all while it can't be pushed.
        if (m_button_start.EnableEvent)
        {
            CmnAppearance.DrawButtonWithGlow(m_button_start, kStartGlow);
            CmnAppearance.DrawTracePath(
                CmnAppearance.kStartButtonPath, m_button_start.Pos, CmnAppearance.kFontEmphasisColor);
        }
        m_font.DrawAndClear(VcgBlendMode.kNormal);
        m_unicode_font.DrawAndClear();
    }
}
