/*
 * Draws the credits page and builds the timed actions that cover and uncover it after an ending.
 * MakeTransitionIn returns the action that the scene's update task advances frame by frame; while
 * it runs, it changes the animated fields for positions, alphas and the letter count. DrawTask
 * reads those fields but doesn't change them: it paints the page, and as long as m_mask_alpha is
 * above 0 it lays a mask and the texts of the ending over it. m_ending decides between passing
 * names and a typed line.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

// The page, and what lies over it during the endings.
public sealed partial class MnCredit
{
    private const float kLogoScale = 0.3f;
    private const string kLogoName = "mn_title_logo_horizontal.png";
    private const string kDeveloper = "THE QUORVANE CREW";
    private const float kPassFrames = 1300;
    private const float kCreditWait = 720; // after the logo
    private const float kFirstRowY = 170;
    private const float kRowStep = 25;
    private const float kFirstLicenseY = 340;
    /// <summary>
    /// Also the gap between the two columns of the licences: names end at x 190, licences begin at
    /// 205.
    /// </summary>
    private const float kLicenseStep = 15;
    private const float kTermX = 165;
    private const float kValueX = 244;
    private const float kLicenseX = 190;
    private const int kCursorFrames = 10;

    /// <summary>Typed letter by letter.</summary>
    private const string kTrueChapterText = "THE DEEPER SKY IS STILL LIT";
    /// <summary>
    /// Shared by the text and its sounds, which run as two separate actions; a different pace in
    /// one of them would pull them apart.
    /// </summary>
    private const float kLetterFrames = 10;

    private static readonly Vector2 kLogoPos = new(160, 100);
    private static readonly Vector2 kDeveloperPos = new(160, 450);
    private static readonly Vector2 kVersionPos = new(10, 558);
    private static readonly Vector2 kTrueChapterTextPos = new(80, 118);
    private static readonly Vector2 kPassFrom = new(160, 818);
    private static readonly Vector2 kPassTo = new(160, -150);
    private static readonly Vector2 kTermSize = new(7.878788f, 8);
    private static readonly Vector2 kValueSize = new(6.3030305f, 8);
    private static readonly Color4f kLogoColor = new(0.3207547f, 0.001512998f, 0.09400357f);
    private static readonly Color4f kFontColor = new(0.1529412f, 0.01176471f, 0.084f);
    private static readonly Color4f kFontColorShadow = new(0f, 0.25f);
    private static readonly Color4f kPerfectColorShadow = new(0.83f, 0, 0);

    private readonly VclString m_ver_str = MnCommon.GetDisplayVersion(new VclString(16));
    private readonly VclActionVec2f m_logo_pos = new(kPassFrom);
    private readonly VclActionVec2f m_text_pos0 = new(kPassFrom);
    /// <summary>
    /// Stays 0 when the page is just looked up, so nothing covers it then.
    /// </summary>
    private readonly VclActionFloat m_mask_alpha = new(0);
    private readonly VclActionFloat m_text_index = new(0);
    private readonly VclActionFloat m_text_alpha = new(1);

    /// <summary>
    /// The normal ending lasts 60 + (720 + 1300) + 60 + 180 = 2320 frames. The group ends with its
    /// longer member, the developer's name, which makes the same way as the logo but sets out 720
    /// frames later.
    /// </summary>
    private VclAction MakeTransitionIn()
    {
        // At least one frame, even if the transition has a duration of 0.
        if (m_ending == _Ending.kNone) return VclAction.Wait(MathF.Max(SysTransition.Instance.GetDuration(), 1));
        // Set here and not by an action, so that the page is already hidden in the first frame
        // that is drawn.
        m_mask_alpha.F = 1;
        return m_ending == _Ending.kTrueChapter ? MakeTrueEnding() : VclAction.Sequence(
            VclAction.Wait(60),
            VclAction.Group(
                VclAction.ActionToVec2f(m_logo_pos, kPassTo, kPassFrames),
                VclAction.Sequence(VclAction.Wait(kCreditWait), VclAction.ActionToVec2f(m_text_pos0, kPassTo, kPassFrames))),
            VclAction.Wait(60),
            Unveil(180));
    }

    private VclAction Unveil(float frames)
    {
        VclAction action = VclAction.ActionToFloat(m_mask_alpha, 0, frames);
        action.TimingMode = VclActionTimingMode.kEaseIn;
        return action;
    }

    /// <summary>
    /// The group waits for MakeTyping, which with 480 frames outlasts the 315 of MakeTypingSound.
    /// So the line has faded away before the menu music starts and the page is uncovered.
    /// </summary>
    private VclAction MakeTrueEnding() => VclAction.Sequence(
        VclAction.Wait(180),
        VclAction.Group(MakeTyping(), MakeTypingSound()),
        VclAction.Wait(30),
        VclAction.ActionBlock(MnSound.Instance.LoadMenuBGMAndPlay),
        Unveil(90));

    /// <summary>
    /// The 27 characters take 270 frames, then come 60 of rest, five flickers of 1 + 2 + 1 + 2 = 6
    /// frames and a fade of 120: 480 in all. m_text_index goes from 0 to the length of the text,
    /// and DrawTypedText cuts the text there.
    /// </summary>
    private VclAction MakeTyping() => VclAction.Sequence(
        VclAction.ActionToFloat(m_text_index, kTrueChapterText.Length, kTrueChapterText.Length * kLetterFrames),
        VclAction.Wait(60),
        VclAction.Repeat(VclAction.Sequence(
            VclAction.ActionToFloat(m_text_alpha, 0, 1), VclAction.Wait(2),
            VclAction.ActionToFloat(m_text_alpha, 1, 1), VclAction.Wait(2)), 5),
        VclAction.ActionToFloat(m_text_alpha, 0, 120));

    private static VclAction MakeTypingSound()
    {
        VclBuffer<VclAction> steps = VclAction.GetBuffer();
        foreach (char letter in kTrueChapterText)
        {
            // A space makes no sound but still costs its 10 frames below, which keeps the sounds
            // at the pace of the letters.
            if (letter != ' ') steps.Add(VclAction.ActionBlock(static () => CmnSound.PlaySe(CmnSeType.kPlyDecoyEnd, 0.5f)));
            steps.Add(VclAction.Wait(kLetterFrames));
        }
        // The closing sound comes at 270 + 45 = 315 frames, 15 before the line starts to flicker.
        steps.Add(VclAction.Wait(45));
        steps.Add(VclAction.ActionBlock(static () => CmnSound.PlaySe(CmnSeType.kPlySpReady)));
        return VclAction.Sequence(steps);
    }

    private void DrawTask()
    {
        m_camera.UpdateAndApply();
        DrawLogo(kLogoPos);
        m_button_back.Draw();
        DrawStatistics();
        DrawLicenses();
        Write(kTermSize, kDeveloperPos, $"DEVELOPED BY {kDeveloper}");
        m_font.Size = kValueSize;
        CmnAppearance.DrawStringLeft(m_font, kVersionPos, m_ver_str, kFontColor, kFontColorShadow);
        // The texts of the page must be out before DrawEnding. Left in m_font, they would come out
        // with its own DrawAndClear and lie over the mask.
        m_font.DrawAndClear(VcgBlendMode.kNormal);
        if (VcgGameController.GetCount() > 0) SysGameControllerUtil.DrawSelected(m_button_back);
        if (m_mask_alpha.F > 0) DrawEnding();
    }

    /// <summary>
    /// Without the image nothing is drawn and the rest of the page still appears.
    /// </summary>
    private static void DrawLogo(Vector2 pos) => CmnAppearance.GetImage(kLogoName)?.Draw(pos, kLogoScale, 0, kLogoColor);

    private void Write(Vector2 size, Vector2 pos, string text)
    {
        m_font.Size = size;
        CmnAppearance.DrawString(m_font, pos, text, kFontColor, kFontColorShadow);
    }

    /// <summary>
    /// Terms end at x 165 and values stand at 244, so the size of the font changes twice per row.
    /// Six rows, the most that MnPlayStatistics makes, reach y = 170 + 5 * 25 = 295; an eighth
    /// would be at 345, among the licences that begin at 340.
    /// </summary>
    private void DrawStatistics()
    {
        for (int i = 0; i < m_statistics.Rows.Length; i++)
        {
            MnPlayStatistics.Row row = m_statistics.Rows[i];
            float y = kFirstRowY + i * kRowStep;
            m_font.Size = kTermSize;
            CmnAppearance.DrawStringRight(m_font, new Vector2(kTermX, y), row.Term, kFontColor, kFontColorShadow);
            m_font.Size = kValueSize;
            CmnAppearance.DrawString(
                m_font, new Vector2(kValueX, y), row.Value, row.IsPerfect ? kLogoColor : kFontColor,
                row.IsPerfect ? kPerfectColorShadow : kFontColorShadow);
        }
    }

    /// <summary>The texts of the licences are on the screen before.</summary>
    private void DrawLicenses()
    {
        m_font.Size = kValueSize;
        for (int i = 0; i < MnLicense.All.Length; i++)
        {
            // The eighth licence would be at 340 + 7 * 15 = 445, right above the developer's line
            // at 450, so a longer list needs other positions.
            float y = kFirstLicenseY + i * kLicenseStep;
            CmnAppearance.DrawStringRight(m_font, new Vector2(kLicenseX, y), MnLicense.All[i].Name, kFontColor, kFontColorShadow);
            CmnAppearance.DrawStringLeft(
                m_font, new Vector2(kLicenseX + kLicenseStep, y), MnLicense.All[i].License, kLogoColor, kFontColorShadow);
        }
    }

    private void DrawEnding()
    {
        // The typed line stands on black; the names pass over the clear colour of the app.
        bool isDark = m_ending == _Ending.kTrueChapter;
        CmnAppearance.DrawMask(new Color4f(isDark ? Color4f.Black : ApMain.Instance.ClearColor, m_mask_alpha.F));
        if (isDark) DrawTypedText();
        else DrawPassingNames();
        // A second flush, because these texts were added after the one in DrawTask and belong
        // above the mask.
        m_font.DrawAndClear(VcgBlendMode.kNormal);
    }

    private void DrawPassingNames()
    {
        const float kLineStep = 20;
        DrawLogo(m_logo_pos.V);
        m_font.Size = CmnAppearance.kButtonFontSize;
        CmnAppearance.DrawString(m_font, m_text_pos0.V, "DEVELOPED BY", kLogoColor, Color4f.Black);
        CmnAppearance.DrawString(m_font, m_text_pos0.V + new Vector2(0, kLineStep), kDeveloper, kLogoColor, Color4f.Black);
    }

    /// <summary>A cursor blinks behind the last letter.</summary>
    private void DrawTypedText()
    {
        // The fraction is cut off: at 13.7 the first 13 characters show. The clamp keeps the range
        // valid, as a slice beyond the text would throw.
        string text = kTrueChapterText[..Math.Clamp((int)m_text_index.F, 0, kTrueChapterText.Length)];
        // The cursor is on for 5 counts and off for 5. It is tied to full alpha, so it vanishes as
        // soon as the line flickers or fades.
        if (m_text_alpha.F == 1 && m_counter % kCursorFrames < kCursorFrames / 2) text += ".";
        m_font.Size = CmnAppearance.kButtonFontSize;
        CmnAppearance.DrawStringLeft(
            m_font, kTrueChapterTextPos, text, new Color4f(CmnAppearance.kFontColor, m_text_alpha.F), Color4f.BlackA0);
    }
}
