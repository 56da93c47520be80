/*
 * Draws the changing part of the result screen: a panel of play values, a row per mission with its
 * check mark, a mission point bar and the icons of ships and specials. Positions and rates are
 * only read here, from animated values that are advanced elsewhere, so each frame shows the
 * animation as it stands. Texts that move with a rate are rewritten into shared work strings just
 * before they are drawn. The fonts are shared as well, so a method sets size or height before it
 * draws. DrawUpperSide and DrawMissions fix the order in which their helpers run.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

// The values of the play, and its missions.
public sealed partial class MnChapterResult
{
    internal const float kMissionHeight = 17;

    private const float kJapaneseHeight = 16;
    /// <summary>
    /// The bar is full at this many points. Its width stops growing there, while the number beside
    /// it may go on past it.
    /// </summary>
    private const int kFullPoints = 1000;

    private static readonly Vector2 kSize = new(298, 32);
    private static readonly Color4f kMissionFailedColor = new(0.5f);

    /// <summary>
    /// One buffer per term, indexed like m_term_label. WriteTerms refills them before DrawTerm
    /// reads them in the same frame.
    /// </summary>
    private readonly VclString[] s_string_array_work = [new(32), new(32), new(32), new(32), new(32)];
    /// <summary>
    /// Scratch text with one content at a time: DrawGranted draws whatever was written last, so
    /// fill it right before the call.
    /// </summary>
    private readonly VclString s_str_work = new(32);

    /// <summary>
    /// Fill and frame can be switched off separately by a transparent colour, which lets
    /// DrawMissions draw them in two passes with the same shape.
    /// </summary>
    private static void DrawBase(Vector2 pos, Vector2 size, bool isFilled, bool isFramed) => CmnAppearance.DrawPolyBase(
        pos, size, isFilled ? CmnAppearance.kMissionBaseColor : Color4f.BlackA0,
        isFramed ? CmnAppearance.kMissionFrameColor : Color4f.BlackA0,
        isFramed ? CmnAppearance.kMissionFrameColor : Color4f.BlackA0, false);

    // Values

    private void DrawUpperSide()
    {
        // Offsets from the middle of the panel: the five rows land at -32, -16, 0, 16 and 32, so
        // they stay centred.
        const float kFirstY = -32;
        const float kStep = 16;
        Vector2 pos = m_upper_base_pos.V;
        DrawBase(pos, new Vector2(298, 90), isFilled: true, isFramed: true);
        WriteTerms();
        for (int i = 0; i < kTermNum; i++) DrawTerm(i, pos + new Vector2(0, kFirstY + kStep * i));
    }

    private void WriteTerms()
    {
        const int kDigits = 12;
        float score = m_term_disp_rate[0].F;
        // The rate is applied only while it is below 1, so the final score is shown digit for
        // digit; a double can't hold every integer above 2^53. A score of 1001 at rate 0.5 shows
        // 500, as the cast cuts the fraction.
        ulong shownScore = score < 1 ? (ulong)((double)score * m_result.m_score) : m_result.m_score;
        GeNumericUtil.GetGroupingNumber(shownScore, s_string_array_work[0], isClearStr: true, fillZero: false, kDigits);
        CmnAppearance.GetScoreMultiRateString(m_result.m_score_multi * m_term_disp_rate[1].F, s_string_array_work[1]);
        CmnAppearance.GetDestructionRateString(m_result.m_destruction_rate * m_term_disp_rate[2].F, s_string_array_work[2]);
        CmnAppearance.GetElapsedGameTimeStringWithMinutes(m_result.m_time * m_term_disp_rate[kTimeTerm].F, s_string_array_work[kTimeTerm]);
        ulong items = (ulong)(m_result.m_items * m_term_disp_rate[kItemTerm].F);
        GeNumericUtil.GetGroupingNumber(items, s_string_array_work[kItemTerm], isClearStr: true, fillZero: false, kDigits);
    }

    private void DrawTerm(int index, Vector2 pos)
    {
        const float kLabelX = -130;
        const float kValueX = 102;
        const float kApX = 142;
        DrawTermLabel(pos + new Vector2(kLabelX, 0), m_term_label[index]);
        m_font.Size = kFontTerm;
        CmnAppearance.DrawStringRight(
            m_font, pos + new Vector2(kValueX, 0), s_string_array_work[index], CmnAppearance.kFontColor,
            CmnAppearance.kFontColorShadow);
        if (index == kItemTerm)
        {
            // The number is right-aligned and changes its width while counting, so the icon is
            // placed from the measured width: 20 wide puts it at 102 - 20 - 3 = 79. The measure
            // depends on the font size set above.
            float width = m_font.CalcSize(s_string_array_work[index]).X;
            MnResultCmn.DrawItemIcon(
                m_font, m_draw_entity_item, m_counter, pos + new Vector2(kValueX - width - 3, 0), 14, 0.2f, kFontTerm,
                CmnAppearance.kFontColor, CmnAppearance.kFontColorShadow, 1);
        }
        // Terms that earned no AP leave the column empty. The text has to be written before
        // DrawGranted, which takes it from s_str_work.
        if (Gain.m_term_ap[index] > 0)
        {
            s_str_work.Set('+').Append(Gain.m_term_ap[index]).Append(" AP");
            DrawGranted(pos + new Vector2(kApX, 0), m_term_ap_disp_rate[index].F);
        }
    }

    /// <summary>The letters of the fixed grid are Latin only.</summary>
    private void DrawTermLabel(Vector2 pos, string label)
    {
        if (ApMain.Instance.IsJapanese)
        {
            m_unicode_font.SetHeight(kJapaneseHeight, 0);
            CmnAppearance.DrawStringLeft(m_unicode_font, pos, label, CmnAppearance.kTerm2Color, CmnAppearance.kTerm2ColorShadow);
            return;
        }
        m_font.Size = kFontTerm;
        CmnAppearance.DrawStringLeft(m_font, pos, label, CmnAppearance.kTerm2Color, CmnAppearance.kTerm2ColorShadow);
    }

    /// <summary>What was written to the work text, popping up.</summary>
    private void DrawGranted(Vector2 pos, float rate)
    {
        if (rate <= 0) return;
        m_font_narrow.Size = kFontNarrow with { Y = kFontNarrow.Y * rate };
        // The rate scales only the height of the letters, and 0 hides them. The text glows until
        // the rate is exactly 1, so an animation has to end on 1 itself, not near it, for the
        // normal colours to return.
        bool isStill = rate == 1;
        CmnAppearance.DrawStringRight(
            m_font_narrow, pos, s_str_work, isStill ? CmnAppearance.kTerm2Color : kApFontGlowColor,
            isStill ? CmnAppearance.kTerm2ColorShadow : kApFontGlowColorShadow);
    }

    // Missions

    private void DrawMissions()
    {
        // Each layer is finished for all rows before the next one starts, so where rows meet, the
        // fill of one can't cover the frame or text of another.
        for (int i = 0; i < m_mission_num; i++) DrawBase(m_mission_base_pos[i].V, kSize, isFilled: true, isFramed: false);
        for (int i = 0; i < m_mission_num; i++) DrawBase(m_mission_base_pos[i].V, kSize, isFilled: false, isFramed: true);
        for (int i = 0; i < m_mission_num; i++) DrawMission(i);
        // The collected text is put out here, before the check marks, because they sit at the
        // start of the text and have to lie on top of it.
        m_unicode_font.DrawAndClear();
        for (int i = 0; i < m_mission_num; i++) DrawMissionCheckMark(i);
        if (Gain.m_has_points) DrawMissionPointBar();
    }

    /// <summary>
    /// Each mission has one bit, the lowest for index 0: a value of 5 (binary 101) means that
    /// missions 0 and 2 were achieved in this play. The saved count of successes is a separate
    /// matter, see GetSuccessCount.
    /// </summary>
    private bool IsAchievedNow(int index) => (m_result.m_mission_success >> index & 1) != 0;

    private int GetSuccessCount(int index) => ApMain.Instance.GetMissionSuccessCount(m_stage, index);

    private Vector2 GetMissionTextPos(int index) => m_mission_base_pos[index].V + new Vector2(-135, -8);

    private void DrawMission(int index)
    {
        const float kLineStep = 16;
        const float kRight = 142;
        Vector2 row = m_mission_base_pos[index].V;
        bool isFailed = !IsAchievedNow(index);
        (Color4f color, Color4f shadow) = GetMissionColors(index);

        Vector2 pos = GetMissionTextPos(index);
        m_unicode_font.SetHeight(kMissionHeight, 0);
        CmnAppearance.DrawString(
            m_unicode_font, pos, "■", CmnAppearance.kFontColor, isFailed ? kMissionFailedColor : CmnAppearance.kFontColorShadow);
        // Every prepared line is drawn 16 lower than the one before, and 16 to the right of the
        // square so that wrapped lines align.
        GeFontUnicode.RawString[] lines = m_mission_label[index];
        for (int i = 0; i < lines.Length; i++)
            CmnAppearance.DrawStringLeft(m_unicode_font, pos + new Vector2(16, kLineStep * i), lines[i], color, shadow);

        // Null stands for a mission type that shows no count, see PrepareMission.
        if (m_mission_count_str[index] is { } count)
        {
            m_font_narrow.Size = kFontNarrow;
            CmnAppearance.DrawStringRight(
                m_font_narrow, row + new Vector2(kRight, -8), count, isFailed ? kMissionFailedColor : CmnAppearance.kFontColor,
                CmnAppearance.kTerm2ColorShadow);
        }
        // Without a reward the work text is left alone. Otherwise 50 points and 20 AP give "+50 P
        // +20 AP", and 20 AP alone give "+20 AP".
        if (Gain.m_mission_point[index] == 0 && Gain.m_mission_ap[index] == 0) return;
        s_str_work.Clear();
        if (Gain.m_mission_point[index] > 0) s_str_work.Append('+').Append(Gain.m_mission_point[index]).Append(" P ");
        if (Gain.m_mission_ap[index] > 0) s_str_work.Append('+').Append(Gain.m_mission_ap[index]).Append(" AP");
        DrawGranted(row + new Vector2(kRight, 7), m_mission_num_disp_rate[index].F);
    }

    private (Color4f Color, Color4f Shadow) GetMissionColors(int index)
    {
        // Failing in this play wins over earlier successes. A success with a saved count of 1 is
        // taken as the first one and glows, so the count has to include this play by the time it
        // is drawn.
        if (!IsAchievedNow(index)) return (kMissionFailedColor, CmnAppearance.kTerm2ColorShadow);
        return GetSuccessCount(index) == 1
            ? (CmnAppearance.kFontGlowColor, Color4f.Black)
            : (CmnAppearance.kFontColor, CmnAppearance.kFontColorShadow);
    }

    private void DrawMissionCheckMark(int index)
    {
        const float kScale = 0.5f;
        // The saved count decides whether there is a mark, this play decides its colour. Achieved
        // now with count 1 gives the new mark; achieved now with count 3 the "already" mark in the
        // same colour; failed now with count 2 the "already" mark in grey; count 0 gives none.
        int count = GetSuccessCount(index);
        bool isNow = IsAchievedNow(index);
        if (count == 0) return;
        CmnAppearance.GetImage(isNow && count == 1 ? "ui_check_mark.png" : "ui_check_mark_already.png")?.Draw(
            GetMissionTextPos(index), kScale, 0, isNow ? CmnAppearance.kCheckMarkColor : kMissionFailedColor);
    }

    private void DrawMissionPointBar()
    {
        Vector2 pos = m_mission_point_bar_pos.V;
        float rate = m_mission_point_add_rate.F;
        // Both ends are excluded, so the bar is thin and calm before the counting starts and after
        // it ends.
        bool isCounting = rate is > 0 and < 1;
        // Counts from the old total to the new one, cutting fractions: from 900 with 150 added,
        // rate 0.5 gives 975 and rate 1 gives 1050.
        int points = (int)(Gain.m_point_from + Gain.Points * rate);
        DrawBar(pos, points, isCounting);

        string label = CmnLocalization.GetStringMenu("Result_MissionPoint");
        Vector2 labelPos = pos - new Vector2(0, 12);
        if (ApMain.Instance.IsJapanese)
        {
            m_unicode_font.SetHeight(kJapaneseHeight, 0);
            CmnAppearance.DrawString(m_unicode_font, labelPos, label, CmnAppearance.kTerm2Color, CmnAppearance.kTerm2ColorShadow);
        }
        else
        {
            m_font.Size = kFontSmall;
            CmnAppearance.DrawString(m_font, labelPos, label, CmnAppearance.kTerm2Color, CmnAppearance.kTerm2ColorShadow);
        }

        const float kCountingGrowth = 1.25f;
        // The glow of the counting stays on when the total has reached the full amount.
        bool isGlowing = isCounting || points >= kFullPoints;
        m_font_narrow.Size = isCounting ? kFontSmall with { Y = kFontSmall.Y * kCountingGrowth } : kFontSmall;
        CmnAppearance.DrawStringRight(
            m_font_narrow, pos + new Vector2(87, 8), s_str_work.Set(points).Append(" / ").Append(kFullPoints),
            isGlowing ? kApFontGlowColor : CmnAppearance.kFontColor,
            isGlowing ? kApFontGlowColorShadow : CmnAppearance.kFontColorShadow);
    }

    /// <summary>What was there before, what this play added, and what is missing.</summary>
    private void DrawBar(Vector2 center, int points, bool isCounting)
    {
        const float kWidth = 185;
        const float kAlpha = 0.8f;
        float height = isCounting ? 4.5f : 3;
        // Both ends are clamped to the width. From 900 with 975 reached, the old part ends at
        // 166.5 and the added part at 180.375 of 185.
        float before = MathF.Min(Gain.m_point_from / (float)kFullPoints, 1) * kWidth;
        float now = MathF.Min(points / (float)kFullPoints, 1) * kWidth;
        VcgPrimitive.SetState();
        // The three parts lie side by side and don't overlap, since they are translucent and would
        // mix their colours.
        DrawPart(0, before, new Color4f(CmnAppearance.kTerm2Color, kAlpha));
        DrawPart(before, now, new Color4f(1, 0.9f, 0, kAlpha));
        DrawPart(now, kWidth, new Color4f(0f, kAlpha));
        GeGraphicsUtil.DrawRectLineAs(
            center, new Vector2(kWidth, height), 0, isCounting ? Color4f.White : new Color4f(1f, 0.5f));

        // Takes distances from the left edge and turns them into a middle and a width: 0 to 37 is
        // drawn at (37 - 185) / 2 = -74 from the centre. Empty parts are skipped, such as the
        // missing part of a full bar.
        void DrawPart(float from, float to, Color4f color)
        {
            if (to <= from) return;
            VcgPrimitive.DrawRectangle2dAs(
                center + new Vector2((from + to - kWidth) / 2, 0), new Vector2(to - from, height), 0, color);
        }
    }

    // Ships and specials of the play

    private void DrawIcons()
    {
        const float kStep = 27;
        const float kLower = 2;
        var pos = new Vector2(303, 135);
        // Goes from the last slot to the first while the position moves left, so the row is
        // anchored at its right end and keeps the order of the slots.
        for (int i = kIconNum - 1; i >= 0; i--)
        {
            bool isShip = i < m_result.m_player_type.Length;
            // A negative type is an empty slot. It is skipped before the position moves and so
            // leaves no gap: two filled slots stand at 303 and 276.
            if (isShip ? m_result.m_player_type[i] < 0 : m_result.m_sp_type[i] < 0) continue;
            float rate = m_icon_rate[i].F;
            Vector2 size = new Vector2(25) * rate;
            VcgPrimitive.DrawRectangle2d(pos, size, 0, new Color4f(CmnAppearance.kMissionBaseColor, 0.5f));
            GeGraphicsUtil.DrawRectLineAs(pos, size, 0, CmnAppearance.kMissionFrameColor);
            VcgSubImage? image = isShip
                ? CmnAppearance.GetPlayerTypeIconImage(m_result.m_player_type[i], is_white: true)
                : CmnAppearance.GetSpTypeIconImage(m_result.m_sp_type[i]);
            image?.Draw(pos + new Vector2(0, kLower), (isShip ? 0.22f : 0.2f) * rate, 0, CmnAppearance.kFontColor);
            pos.X -= kStep;
        }
    }
}
