/*
 * Draws the rows of a high score record between two fixed edges. The row methods turn a field of
 * the record into text and hand it to DrawRow, which puts a translated caption left and the value
 * right. They share one work string, m_value, so a row has to be drawn before the next one is
 * formatted. The texts are only queued in the two fonts, which the caller flushes; the turning
 * item and the icons are drawn directly.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>Rows of a record: a caption on the left, its value on the right, and the ships and specials of the run.</summary>
public sealed class MnRecordPanel(GeFont font, GeFontUnicode unicode_font)
{
    private const float kLeft = 95f;
    private const float kRight = 293f;
    private const float kUnicodeHeight = 16f;
    private const int kDigits = 12;
    private const int kSpunAnglePerFrame = 35;

    private const float kIconDistance = 24f;
    private const float kShipIconScale = 0.2f;
    private const float kSpIconScale = 0.18f;
    private const int kFirstChosenSp = 2; // the slots before it come with the ship

    private static readonly Vector2 kCaptionSize = new(6.3030305f, 8f);
    private static readonly Vector2 kValueSize = new(7.0909095f, 9f);
    private static readonly Vector2 kIconSize = new(22f, 22f);

    private readonly StgDrawEntity m_item = CmnDrawEntityBuf.GetDrawEntity(CmnItemResourceType.kCore);
    /// <summary>
    /// Overwritten by each formatted row. DrawItems still reads it after DrawRow, to measure the
    /// number.
    /// </summary>
    private readonly VclString m_value = new(32);

    public void DrawScore(float y, in SYS_SAVE_DATA_HIGH_SCORE record) =>
        DrawRow(y, "Cmn_Score", Group(record.m_score), CmnAppearance.kFontColor);

    public void DrawScoreMulti(float y, in SYS_SAVE_DATA_HIGH_SCORE record) => DrawRow(
        y, "Cmn_ScoreMulti", CmnAppearance.GetScoreMultiRateString(record.m_score_multi, m_value), CmnAppearance.kFontColor);

    public void DrawDestruction(float y, in SYS_SAVE_DATA_HIGH_SCORE record) => DrawRow(
        y, "Cmn_Destruction", CmnAppearance.GetDestructionRateString(record.m_dest_rate, m_value), CmnAppearance.kFontColor);

    public void DrawTime(float y, in SYS_SAVE_DATA_HIGH_SCORE record) => DrawRow(
        y, "Cmn_Time", CmnAppearance.GetElapsedGameTimeStringWithMinutes(record.m_time, m_value), CmnAppearance.kFontColor);

    /// <summary>With a turning item before the number.</summary>
    public void DrawItems(float y, in SYS_SAVE_DATA_HIGH_SCORE record, uint counter)
    {
        const float kGap = 6f;
        const float kItemOffset = 15f;
        const float kItemScale = 0.175f;
        // Leaves the number in m_value and the font at kValueSize. The next line needs both.
        DrawRow(y, "Cmn_Item_Left", Group(record.m_item), CmnAppearance.kFontColor);
        // The right edge of the "X": a number 40 wide puts it at 293 - 40 - 6 = 247. It has to be
        // measured before the font gets smaller.
        var pos = new Vector2(kRight - font.CalcSize(m_value).X - kGap, y);
        font.Size = kValueSize * 0.75f;
        CmnAppearance.DrawStringRight(
            font, pos + new Vector2(0f, 1f), "X", CmnAppearance.kFontColor, CmnAppearance.kFontColorShadow);
        // The item doesn't go through a font, so shader, blending and texture have to be set by
        // hand.
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Blend = VcgBlendMode.kNormal;
        VcgDraw.Texture = m_item.m_texture_index;
        VcgDraw.ForceAppend = false;
        // The angle comes from the frame counter alone, so the item turns at the same speed in
        // each row and needs no state here.
        m_item.Draw2dTex1(
            pos - new Vector2(kItemOffset, 0f), 0f, kItemScale, (int)(counter * kSpunAnglePerFrame), CmnAppearance.kFontColor);
    }

    /// <summary>
    /// The caption is a key for the menu texts; the value is drawn as it is.
    /// </summary>
    public void DrawRow(float y, string caption, ReadOnlySpan<char> value, Color4f color)
    {
        string text = CmnLocalization.GetStringMenu(caption);
        var left = new Vector2(kLeft, y);
        // Only the caption changes its font with the language. Values are drawn with the same font
        // in both cases.
        if (ApMain.Instance.IsJapanese)
        {
            unicode_font.SetHeight(kUnicodeHeight, 0);
            CmnAppearance.DrawStringLeft(unicode_font, left, text, CmnAppearance.kFontColor, CmnAppearance.kFontColorShadow);
        }
        else
        {
            font.Size = kCaptionSize;
            CmnAppearance.DrawStringLeft(font, left, text, CmnAppearance.kFontColor, CmnAppearance.kFontColorShadow);
        }
        // The caption may have left the font at kCaptionSize, so the size is set again.
        font.Size = kValueSize;
        CmnAppearance.DrawStringRight(font, new Vector2(kRight, y), value, color, CmnAppearance.kFontColorShadow);
    }

    /// <summary>The ships and the chosen specials of the run, ending at the right edge. Returns where the next icon would go.</summary>
    public float DrawIcons(float y, in SYS_SAVE_DATA_HIGH_SCORE record)
    {
        var pos = new Vector2(kRight - 0.25f, y);
        // A record that isn't valid shows no icons, and the caller gets the untouched start at
        // 292.75.
        if (!record.IsValid()) return pos.X;
        // Drawn from the right edge to the left, so the slots count down. On the screen they read
        // 0, 1, 2, 3: ships first, then the specials.
        for (int slot = 3; slot >= kFirstChosenSp; slot--)
            DrawIcon(ref pos, CmnAppearance.GetSpTypeIconImage((GmPlySpecialType)record.m_sp_type[slot]), kSpIconScale);
        for (int slot = 1; slot >= 0; slot--)
        {
            DrawIcon(
                ref pos, CmnAppearance.GetPlayerTypeIconImage((ApPlayerType)record.m_player_type[slot], is_white: true),
                kShipIconScale);
        }
        // With all four icons this is 292.75 - 4 * 24 = 196.75.
        return pos.X;
    }

    private static void DrawIcon(ref Vector2 pos, VcgSubImage? icon, float scale)
    {
        // A slot without an icon takes no room, so the others close up.
        if (icon == null) return;
        VcgPrimitive.DrawRectangle2d(pos, kIconSize, 0, CmnAppearance.kMissionBaseColor);
        VcgPrimitive.SetState();
        GeGraphicsUtil.DrawRectLineAs(pos, kIconSize, 0, CmnAppearance.kMissionFrameColor);
        icon.Draw(pos + new Vector2(0f, 2f), scale, 0, CmnAppearance.kFontColor);
        pos.X -= kIconDistance;
    }

    /// <summary>
    /// Clears m_value, fills it and returns that same string, so the result holds only until the
    /// next call.
    /// </summary>
    private VclString Group(ulong number) =>
        GeNumericUtil.GetGroupingNumber(number, m_value, isClearStr: true, fillZero: false, kDigits);
}
