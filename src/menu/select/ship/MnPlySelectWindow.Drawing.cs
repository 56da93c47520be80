/*
 * Draws the ship selection window from back to front: base, labels, rows of choices, ways out,
 * texts, cursor, and the notice on top. The look of the choice buttons is worked out anew in each
 * frame from the m_selected_ fields, so a handler only has to change a field. While m_info_dialog
 * is set, Dim turns colours into their background shade, and the ways out and the cursor are left
 * out.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

// Chosen buttons lie over the others. Behind a notice everything is dimmed.
public sealed partial class MnPlySelectWindow
{
    /// <summary>
    /// Bit 5 of m_counter changes every 32 counts: a hint shows during 0 to 31, is off during 32 to
    /// 63, and so on.
    /// </summary>
    private const uint kBlinkBit = 1 << 5;
    private const float kTextureScale = 0.45f;
    /// <summary>
    /// Multiplied by the button's width, so that the texture grows with it; a width of 60 gives
    /// 0.45, the same as kTextureScale.
    /// </summary>
    private const float kTextureScalePerWidth = 0.0075f;
    private const float kTextureScaleChosenY = 0.48f;
    private const float kShipIconScale = 0.5f;
    private const float kSpIconScale = 0.35f;
    private const float kNameBelow = 27f; // between the rows of buttons
    /// <summary>
    /// Width of a letter for a height of 1; the fixed sizes below keep the same ratio, as 7 *
    /// 0.7878788 = 5.515.
    /// </summary>
    private const float kFontAspect = 0.7878788f;
    private const float kStartGlow = 0.175f;

    private static readonly Point3f kWindowCenter = new(SysScreen.kAppViewCenter, 0f);
    private static readonly Vector2 kTermFontSize = new(7.0909095f, 9f);
    private static readonly Vector2 kOrderFontSize = new(5.5151515f, 7f);
    private static readonly Color4f kKeyColor = new(0.1f, 1f, 0.7492918f);
    private static readonly string[] kOrderLabel = ["(1)", "(2)"];

    /// <summary>
    /// One object serves all shadows; GetDrawInfo fills it afresh before each use, so nothing may
    /// be kept in it between icons.
    /// </summary>
    private readonly VcgSubImageDrawInfo m_icon_shadow = new();
    private readonly VclString m_str_work = new(32);

    public void Draw()
    {
        CmnAppearance.DrawPolyBase(
            kWindowCenter, m_window_size.V, CmnAppearance.kWindow2BaseColor, CmnAppearance.kWindow2FrameColor0,
            CmnAppearance.kWindow2FrameColor1, m_info_dialog != null);
        Vector2 corner = kWindowCenter - m_window_size.V / 2f;
        // The rows have fixed places while the window's size can differ from frame to frame, so
        // whatever lies outside its present size is cut off.
        SysScreen.SetScissorAppViewRect(Rect4f.MakeFromCenter(kWindowCenter, m_window_size.V));
        DrawLabels(corner.Y);
        DrawShips();
        DrawSpecials();
        DrawAutoBomb();
        // All looks are set before the first button is drawn, because DrawChosenLast only draws
        // here; ships and specials set theirs in DrawChoice.
        foreach (SysUIButton button in m_button_difficulty) LookChosen(button, IsChosen(button));
        DrawChosenLast(m_button_difficulty, IsChosen, static button => button.Draw());
        DrawRank();
        if (m_info_dialog == null) DrawWaysOut(corner.Y + m_window_size.Y);
        // The texts gathered so far go out while the scissor still holds, and before the cursor
        // and the notice, which have to lie over them.
        m_font.DrawAndClear(VcgBlendMode.kNormal);
        m_unicode_font.DrawAndClear();
        if (m_info_dialog == null && VcgGameController.GetCount() > 0) SysGameControllerUtil.DrawSelected(GetSelected());
        // Lifted before the notice, which would otherwise be cut to the window too.
        VcgDraw.SetScissor(false);
        m_info_dialog?.Draw();
        m_unicode_font.DrawAndClear();
    }

    private Color4f Dim(Color4f color) => MnCommon.CalcBackgroundColor(m_info_dialog != null, color);

    /// <summary>
    /// Ends for good once the flag is set, which StopHint does when the player has used that row.
    /// </summary>
    private bool IsHintOn(ApOthersSaveFlag found) =>
        (m_counter & kBlinkBit) == 0 && !ApMain.Instance.IsOthersSaveFlag(found);

    // Texts

    private void DrawLabels(float top)
    {
        DrawText(
            "PlySelect_Title", top + 20f, 18f, CmnAppearance.kFontTitleSize, CmnAppearance.kFontTitleColor,
            CmnAppearance.kFontTitleColorShadow);
        // This label hangs on the laser ship's button and moves with it; the others below use the
        // fixed heights of their rows.
        DrawTerm("PlySelect_PlyType", m_button_ply_type[(int)ApPlayerType.kLaser].Pos.y - 40f);
        DrawTerm("PlySelect_SpType", kSpecialsY - 35f);
        DrawTerm("PlySelect_AutoBomb", kAutoBombY - 30f);
        // The slider's presence decides what the last row is: without one it offers difficulties,
        // with one the initial rank. DrawRank makes the same test.
        if (m_slider_rank == null) DrawTerm("PlySelect_Difficulty", kDifficultyY - 30f);
        else DrawTerm("PlySelect_InitialRank", kDifficultyY - 22f);
    }

    private void DrawTerm(string key, float y) =>
        DrawText(key, y, 16f, kTermFontSize, CmnAppearance.kTermColor, CmnAppearance.kTermColorShadow);

    /// <summary>
    /// Takes both a height for the Unicode font and a size for the system font, since DrawName
    /// picks one of the two by language.
    /// </summary>
    private void DrawText(string key, float y, float unicodeHeight, Vector2 size, Color4f color, Color4f shadow) => DrawName(
        CmnLocalization.GetStringMenu(key), new Vector2(kWindowCenter.x, y), unicodeHeight, size, color, shadow);

    /// <summary>Only Japanese needs the large font.</summary>
    private void DrawName(string text, Vector2 pos, float unicodeHeight, Vector2 size, Color4f color, Color4f shadow)
    {
        if (ApMain.Instance.IsJapanese)
        {
            m_unicode_font.SetHeight(unicodeHeight, 0);
            CmnAppearance.DrawString(m_unicode_font, pos, text, Dim(color), Dim(shadow));
        }
        else
        {
            m_font.Size = size;
            CmnAppearance.DrawString(m_font, pos, text, Dim(color), Dim(shadow));
        }
    }

    private void DrawOrder(SysUIButton[] buttons, MnSlotPair chosen, Vector2 offset)
    {
        m_font.Size = kOrderFontSize;
        for (int slot = 0; slot < kOrderLabel.Length; slot++)
        {
            // The chosen number is also the index of its button, so the buttons must stand in the
            // order of their enum values, and an empty slot must be skipped before it is used as
            // an index.
            if (chosen[slot] == MnSlotPair.kEmpty) continue;
            CmnAppearance.DrawStringLeft(
                m_font, buttons[chosen[slot]].Pos + offset, kOrderLabel[slot], Dim(kKeyColor), Color4f.Black);
        }
    }

    // Rows

    private static void DrawChosenLast(SysUIButton[] buttons, Func<SysUIButton, bool> isChosen, Action<SysUIButton> draw)
    {
        // Two passes instead of sorting: the chosen buttons end up on top where neighbours
        // overlap, and the order within each group stays that of the array.
        foreach (SysUIButton button in buttons) if (!isChosen(button)) draw(button);
        foreach (SysUIButton button in buttons) if (isChosen(button)) draw(button);
    }

    private void DrawShips()
    {
        DrawChosenLast(m_button_ply_type, button => m_selected_ply_type.Contains((int)button.UserData), DrawShip);
        DrawOrder(m_button_ply_type, m_selected_ply_type, new Vector2(-26f, -19f));
    }

    private void DrawShip(SysUIButton button)
    {
        var type = (ApPlayerType)button.UserData;
        DrawChoice(
            button, CmnAppearance.GetPlayerTypeIconImage(type, is_white: true), kShipIconScale,
            ApDefinition.GetLocalizedPlayerTypeName(type), m_selected_ply_type.Contains((int)type),
            IsHintOn(ApOthersSaveFlag.kSelectedPlyTypeOnGameSettings));
    }

    private void DrawSpecials()
    {
        DrawChosenLast(m_button_sp_type, button => m_selected_sp_type.Contains((int)button.UserData), DrawSpecial);
        DrawOrder(m_button_sp_type, m_selected_sp_type, new Vector2(-26f, -18f));
    }

    private void DrawSpecial(SysUIButton button)
    {
        var type = (ApSpSelectableType)button.UserData;
        DrawChoice(
            button, CmnAppearance.GetSpTypeIconImage(ApDefinition.GetSpType(type)), kSpIconScale,
            ApDefinition.GetSpSelectableTypeName(type), m_selected_sp_type.Contains((int)type),
            IsHintOn(ApOthersSaveFlag.kSelectedSpTypeOnGameSettings));
    }

    private void DrawChoice(SysUIButton button, VcgSubImage? icon, float scale, string name, bool isChosen, bool isHint)
    {
        // Must come before Draw, which would otherwise show the look of the last frame.
        LookChosen(button, isChosen);
        button.Draw();

        Vector2 pos = button.Pos - new Vector2(0f, 2f);
        if (icon != null)
        {
            if (isChosen) DrawShadow(icon, pos, scale);
            // Being chosen goes before the hint, so blinking touches only the icons that are still
            // free.
            Color4f color = isChosen ? new Color4f(0.5f, 1f, 1f)
                : isHint ? CmnAppearance.kTerm2Color : CmnAppearance.kNotSelectedButtonFontColor;
            icon.Draw(pos, scale, 0, Dim(color));
        }
        // The chosen name is larger: 7.5 high and about 5.9 wide, against 6.5 and about 5.1.
        float height = isChosen ? 7.5f : 6.5f;
        DrawName(
            name, pos + new Vector2(0f, kNameBelow), 11f, new Vector2(height * kFontAspect, height),
            isChosen ? CmnAppearance.kFontEmphasisColor : CmnAppearance.kNotSelectedButtonFontColor,
            isChosen ? CmnAppearance.kFontEmphasisColorShadow : CmnAppearance.kNotSelectedButtonFontColorShadow);
    }

    /// <summary>Falls to the lower right.</summary>
    private void DrawShadow(VcgSubImage icon, Vector2 pos, float scale)
    {
        // Corners 2 and 3 move right by a fifth of the icon's width and corners 0 and 1 by only a
        // twentieth, which slants the shadow; all four move down by a twentieth of the height. For
        // an icon of 100 by 100 that is 20, 5 and 5, before scaling.
        const float kLean = 0.2f;
        icon.GetDrawInfo(m_icon_shadow, Vec2f.Zero, Vec2f.One);
        for (int i = 0; i < m_icon_shadow.Corners.Length; i++)
            m_icon_shadow.Corners[i] += new Vector2(icon.SourceSize.X * kLean * (i >= 2 ? 1f : 0.25f), icon.SourceSize.Y * kLean / 4f);
        icon.Draw(m_icon_shadow, pos, new Vector2(scale), 0, new Color4f(0f, 0.5f));
    }

    private void DrawAutoBomb()
    {
        (SysUIButton chosen, SysUIButton other) = m_selected_auto_bomb
            ? (m_button_auto_bomb_on, m_button_auto_bomb_off)
            : (m_button_auto_bomb_off, m_button_auto_bomb_on);
        // Both buttons blink, since the hint is about the row and not about one of its answers.
        if (IsHintOn(ApOthersSaveFlag.kSelectedAutoBombOnGameSettings))
            chosen.LineColor = other.LineColor = Dim(CmnAppearance.kTerm2Color); // until the next update
        other.Draw();
        chosen.Draw();
    }

    /// <summary>
    /// UserData holds the difficulty as a number, so the enum is cast to compare them.
    /// </summary>
    private bool IsChosen(SysUIButton button) => button.UserData == (uint)m_selected_difficulty;

    /// <summary>
    /// Sets every property in both cases, so a button that loses the choice goes back to its plain
    /// look without a separate reset.
    /// </summary>
    private void LookChosen(SysUIButton button, bool isChosen)
    {
        button.FontSize = new Vector2(0f, isChosen ? 13f : 12f);
        button.TextureBaseScale = button.TextureFrameScale =
            new Vector2(kTextureScalePerWidth * button.Size.X, isChosen ? kTextureScaleChosenY : kTextureScale);
        button.BaseColorTop = Dim(
            isChosen ? new Color4f(CmnAppearance.kButtonBaseColorPushing, 0.25f) : SysUIButton.CmnAppearance.BaseColorTop);
        button.LineColor = Dim(isChosen ? CmnAppearance.kFontEmphasisColor : new Color4f(0.25f));
        button.FontColor = Dim(
            isChosen ? CmnAppearance.kSelectedButtonFontColor : CmnAppearance.kNotSelectedButtonFontColor);
        button.FontColorShadow = Dim(
            isChosen ? CmnAppearance.kSelectedButtonFontColorShadow : CmnAppearance.kNotSelectedButtonFontColorShadow);
    }

    private void DrawRank()
    {
        if (m_slider_rank == null) return;
        // Label and text are left empty because the number is written below in the system font,
        // which this call is not given.
        MnCommon.DrawSlider(m_slider_rank, "", Vec2f.Zero, "", m_info_dialog != null, m_unicode_font);
        m_font.Size = kTermFontSize;
        CmnAppearance.DrawStringRight(
            m_font, new Vector2(260f, kDifficultyY), m_str_work.Set((int)m_slider_rank.Value), Dim(CmnAppearance.kFontColor),
            Dim(CmnAppearance.kFontColorShadow));
    }

    /// <summary>
    /// Placed again in each frame, measured from the bottom edge, so both buttons follow the window
    /// when its height changes; they stay 55 apart.
    /// </summary>
    private void DrawWaysOut(float bottom)
    {
        m_button_back.Pos = new Point3f(kWindowCenter.x, bottom - 30f, 0f);
        m_button_start.Pos = new Point3f(kWindowCenter.x, bottom - 85f, 0f);
        m_button_back.Draw();
        // A start button that can't be pushed is drawn plainly; glow and moving trace are kept for
        // when the game can begin.
        if (!m_button_start.EnableEvent)
        {
            m_button_start.Draw();
            return;
        }
        CmnAppearance.DrawButtonWithGlow(m_button_start, kStartGlow);
        CmnAppearance.DrawTracePath(CmnAppearance.kStartButtonPath, m_button_start.Pos, CmnAppearance.kTerm2Color);
    }
}
