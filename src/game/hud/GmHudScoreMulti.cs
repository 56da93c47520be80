/*
 * Shows the score multiplier, letting it run up to its real value after an animated gain and pulse
 * when it changes. NotifyAdd and NotifyAnimation leave their mark for the next Update, which works
 * out the figure to show, starts a pulse, stores the text and moves the pulse on. Draw reads that
 * text and scale and changes neither.
 */
using Quorvane.Ui;

namespace Quorvane.Game;

/// <summary>
/// The multiplier. It swells when it grows, and large gains are counted up. A fainter, larger copy shrinks onto it.
/// </summary>
public sealed class GmHudScoreMulti
{
    private const float kScoreMultiMax = 9999.9f;
    private const int kCountFrames = 120;
    private const float kGrownShrinkFrames = 5;
    private const float kFallenShrinkFrames = 60;

    private const float kDecimalSize = 0.75f;
    private const float kPointShift = 4.8f;
    private const float kPointGap = 10;
    private const float kPercentShift = 3;
    private const float kGhostHeight = 1.25f;

    private static readonly Vector2 kFontSize = new(17.5f, 21);
    private static readonly Vector2 kPos = new(160, 45);
    private static readonly Color4f kColor = Color4f.FromU32(0xFF1A94FF);
    private static readonly Color4f kGhostColor = Color4f.FromU32(0x00B2FFFF);

    private readonly GmHudMeasure m_shown = new(CmnAppearance.GetScoreMultiRateString);
    private readonly VclActionVec2f m_scale = new(1, 1);
    private VclAction? m_action;
    private bool m_is_add;

    // A gain that is being counted up.
    private float m_total;
    /// <summary>
    /// Added once per Update, whatever time has passed.
    /// </summary>
    private float m_unit;
    private float m_added;
    private float m_from;

    public VclString Text => m_shown.Text;

    public void TearDown() => VclAction.SafeClear(ref m_action);

    public void NotifyAdd() => m_is_add = true;

    public void NotifyAnimation(float add, float from)
    {
        // What an unfinished gain still lacks is carried over, so the figure does not jump: with 4
        // of 12 counted, a gain of 6 starts a new count of 14.
        if (m_total > m_added) add += m_total - m_added;
        m_is_add = true;
        m_added = 0;
        m_from = from;
        m_total = add;
        m_unit = add / kCountFrames;
    }

    public void Update(float elapsed, float real)
    {
        float target = Count(real);
        // Compared before Set stores the new value. Each rising frame restarts the pulse, so the
        // figure stays swollen until the count ends.
        if (m_shown.Value < target || m_is_add) Pulse(kGrownShrinkFrames);
        else if (target < m_shown.Value) Pulse(kFallenShrinkFrames);
        m_shown.Set(target);
        m_is_add = false;
        if (m_action != null && m_action.Update(elapsed)) VclAction.SafeClear(ref m_action);
    }

    public void Draw(GmHudText text, GmHudLayout layout)
    {
        Vector2 pos = layout.CalcCenterComponentPos(kPos);
        Vector2 size = kFontSize * layout.InsideRate;
        Vector2 scale = m_scale.V;
        if (scale.X != 1)
        {
            // The copy grows clearer as it shrinks: 0.25 at scale 2, 0.4 at 1.2 and 0.55 at 0.9.
            float alpha = VclMath.Clamp(1 - 0.5f * scale.X, 0.25f, 1);
            Vector2 ghost = size * scale * new Vector2(1, kGhostHeight);
            DrawFigures(text, pos, size, ghost, layout.InsideRate.X, new Color4f(kGhostColor, alpha), default);
        }
        // The figure itself swells half as much, to 1.5 at scale 2, and does not follow the dip to
        // 0.9.
        float swell = scale.X > 1 ? (scale.X - 1) * 0.5f + 1 : 1;
        DrawFigures(text, pos, size, size * swell, layout.InsideRate.X, kColor, GmHudText.kBack);
    }

    private float Count(float real)
    {
        if (m_total <= 0) return real;
        if (m_total > m_added) m_added += MathF.Min(m_unit, m_total - m_added);
        else m_total = m_unit = m_added = 0;

        // real is taken to hold the whole gain already, so the uncounted rest is subtracted: 12
        // gained from 100 shows 112 - 11.9 = 100.1 on the first frame. Near the maximum a capped
        // real would make this fall below m_from, so real is shown at once and only the pulse goes
        // on.
        if (m_from + m_total < kScoreMultiMax) return real - (m_total - m_added);
        m_is_add = true;
        return real;
    }

    private void Pulse(float shrinkFrames) => VclAction.SafeAssign(ref m_action, VclAction.Sequence(
        VclAction.ActionToVec2f(m_scale, 2, 2, 1),
        VclAction.ActionToVec2f(m_scale, 0.9f, 0.9f, shrinkFrames),
        VclAction.ActionToVec2f(m_scale, 1, 1, 1)));

    /// <summary>Letter by letter: the decimal is smaller and stands lower, close to its point.</summary>
    private void DrawFigures(
        GmHudText text, Vector2 pos, Vector2 cell, Vector2 size, float rate, Color4f color, Color4f back)
    {
        ReadOnlySpan<char> letters = m_shown.Text.AsSpan();
        // Measured in unswollen cells, so a pulse does not move the letters' places. For 123.4% at
        // rate 1 this is 4 * 17.5 - 14.8 = 55.2.
        float width = (letters.Length - 2) * cell.X - (kPointShift + kPointGap) * rate;
        float decimalDrop = cell.Y * (1 - kDecimalSize) / 2;
        var at = new Vector2(pos.X - width / 2, pos.Y);
        bool isDecimal = false;
        for (int i = 0; i < letters.Length; i++)
        {
            bool isPoint = letters[i] == '.';
            if (isPoint) at.X -= kPointShift * rate;
            if (letters[i] == '%')
            {
                at.X -= kPercentShift * rate;
                isDecimal = false;
            }
            Vector2 place = isDecimal ? at + new Vector2(0, decimalDrop) : at;
            GmHudText.Left(text.Number, letters.Slice(i, 1), place, isDecimal ? size * kDecimalSize : size, color, back);
            at.X += cell.X;
            if (!isPoint) continue;
            at.X -= kPointGap * rate;
            isDecimal = true;
        }
    }
}
