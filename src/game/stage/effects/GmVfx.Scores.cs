/*
 * Shows numbers as short-lived text effects. SetupScore and SetupScoreRankRate write the letters
 * into a pooled work object, choose colour and scale, and start the actions that fade, move and
 * end the effect. DrawScore and DrawScoreRankRate then print that text with a font of the world,
 * using the scale and colour the actions have reached. Setup has to come first, since Text is
 * empty without a work object. ReleaseFontWork returns the object to the pool and clears the
 * field, so a second call does nothing.
 */
using System.Globalization;
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

// Figures: the points of items beside the ship, and what an enemy added to the multiplier.
public sealed partial class GmVfx
{
    private const float kScoreAlpha = 0.55f;
    private const float kScoreScale = 0.3f;
    private const float kLargeScoreScale = 0.4f;
    private const uint kLargeScore = 10000;

    private const float kLongerHold = 100f;
    private const float kShipRoom = 30f; // around the point that can be hit
    private const float kFaintAlpha = 0.15f; // over the ship, and where all figures have the colour of enemies

    private static readonly Vector2 kBaseScoreFontSize = new(30f, 45f);
    private static readonly Vector2 kScoreRankFontSize = new(24f, 29f);
    /// <summary>
    /// The alpha of zero lets the figures start unseen; the first alpha action brings them in.
    /// </summary>
    private static readonly Color4f kScoreColor = new(1f, 0.8f, 0.45f, 0f);

    // By what raised the multiplier. The font holds the figures of bombs as letters.
    private static readonly int[] kScoreRankCharOffset = [0, 0, 'a' - '0', 'A' - '0'];
    /// <summary>
    /// Indexed by ScoreRankType like the other arrays here, so their order and length must follow
    /// the enum's values.
    /// </summary>
    private static readonly char[] kScoreRankChar_Dot = ['.', '.', 'k', 'K'];
    private static readonly char[] kScoreRankChar_Percent = ['%', '%', 'l', 'L'];
    private static readonly Color4f kColor_ScoreRank_H = new(1f, 0f, 0.87f, 0f);

    /// <summary>The first that a gain reaches.</summary>
    private static readonly ScoreRankLook[] kScoreRankLooks =
    [
        new(10000, new(0f, 1f, 0.8f, 0f), Scale: 0.95f, Hold: 12f),
        new(1000, new(0f, 1f, 0.8f, 0f), Scale: 0.95f, Hold: 12f),
        new(100, new(0.25f, 0.7f, 1f, 0f), Scale: 0.9f, Hold: 12f),
        new(10, new(0.6f, 1f, 0.3f, 0f), Scale: 0.8f, Hold: 8f),
        new(5, new(0.9f, 0.9f, 0.3f, 0f), Scale: 0.65f, Hold: 4f),
        new(3, new(0.9f, 0.9f, 0.3f, 0f), Scale: 0.55f, Hold: 2f),
        new(0, new(0.1f, 1f, 0.1f, 0f), Scale: 0.4f, Hold: 0f, FirstScale: 0.8f),
    ];

    private _VFX_FONT_WORK? m_font_work;

    /// <summary>What raised the multiplier.</summary>
    public enum ScoreRankType
    {
        kNormal = 0,
        kHyper = 1,
        kBomb = 2,
        kHyperBomb = 3,
    }

    /// <summary>The letters of an effect that is a text.</summary>
    public ReadOnlySpan<char> Text => m_font_work == null ? default : m_font_work.Text;

    /// <summary>The points of items, beside the ship.</summary>
    public void SetupScore(uint score)
    {
        m_score = score;
        TakeFontWork().AddNumber(score);
        m_color = kScoreColor;
        m_scale = Vec2f.New(score < kLargeScore ? kScoreScale : kLargeScoreScale);
        // The steps add up to 30, the same as the rise started below, so the text moves until it
        // is gone.
        RunAction(VclAction.Sequence(
            ActionAlphaTo(kScoreAlpha, 4f), VclAction.Wait(14f), ActionAlphaTo(0f, 12f), ActionSuicide()));
        RunAction(ActionMoveBy(0f, -12f, 30f, VclActionTimingMode.kEaseOut));
    }

    /// <summary>A gain of the multiplier, where the enemy was. Later it leaves to the right, where the multiplier is.</summary>
    public void SetupScoreRankRate(float rate, bool isLonger, ScoreRankType type)
    {
        int whole = (int)rate;
        int offset = kScoreRankCharOffset[(int)type];
        _VFX_FONT_WORK text = TakeFontWork();
        text.AddNumber((uint)whole, offset);
        text.Add(kScoreRankChar_Dot[(int)type]);
        // Cuts to one decimal and doesn't round: 12.37 becomes "12.3%". For kBomb the offset is
        // 49, which turns the same text into "bckdl".
        text.Add((char)('0' + (int)((rate - whole) * 10f) + offset));
        text.Add(kScoreRankChar_Percent[(int)type]);

        ScoreRankLook look = kScoreRankLooks[0];
        // The table runs from the highest threshold down, and the search stops at the first one
        // reached. A gain of 50 fails 10000, 1000 and 100 and takes the row of 10, with scale 0.8
        // and hold 8. New rows must keep this order.
        for (int i = 1; whole < look.Least && i < kScoreRankLooks.Length; i++) look = kScoreRankLooks[i];
        float scale = isLonger ? MathF.Max(look.Scale, 1f) : look.Scale;
        float hold = isLonger ? kLongerHold : look.Hold;
        IsPrior |= isLonger;
        m_color = type switch
        {
            ScoreRankType.kNormal => look.Color,
            ScoreRankType.kHyper => kColor_ScoreRank_H,
            _ => Color4f.White,
        };
        // Gets the final scale as an argument because m_scale is still to be set, and settles the
        // position before the relative moves start from it.
        KeepTextInView(scale);
        RunScoreRankActions(look.FirstScale, scale, hold);
    }

    private void KeepTextInView(float scale)
    {
        GeFont font = GmWorld.Instance.FontLayer1;
        font.Size = kScoreRankFontSize * scale;
        float margin = MathF.Max(40f, MathF.Max(scale * 60f, font.CalcSize(Text).X / 2f));
        // At scale 1 a short text is kept between 60 and 260. From a margin of 160 on, the lower
        // bound would meet or pass the upper one, so the text is centred instead.
        m_local_pos.x = margin < 160f ? VclMath.Clamp(m_local_pos.x, margin, 320f - margin) : 160f;
        m_local_pos.y = VclMath.Clamp(m_local_pos.y, 80f, 460f);
        RiseAboveShip(font.CalcSize(Text) / 2f);
    }

    /// <summary>The pilot needs to see what is around the ship.</summary>
    private void RiseAboveShip(Vector2 half)
    {
        const float above = kShipRoom + 25f;
        // IsAtShip reads m_pos, which doesn't have the clamped position yet.
        m_pos = m_local_pos;
        // With the ship at 300 and a half height of 15 the text moves to 230, so its lower edge is
        // 55 above the ship. The limit of 80 wins when the ship is near the top.
        if (IsAtShip(half)) m_local_pos.y = MathF.Max(StgKit.GetPlayerPos2f().Y - half.Y - above, 80f);
    }

    private void RunScoreRankActions(float firstScale, float scale, float hold)
    {
        m_scale = Vec2f.Half;
        // All three sequences last hold + 30, and this one ends the effect. Change a time in one
        // and the others need the same, or the last stretch to the right is cut short or comes
        // late.
        RunAction(VclAction.Sequence(
            ActionAlphaTo(1f, 4f), VclAction.Wait(hold + 20f), ActionAlphaTo(0f, 6f), ActionSuicide()));
        RunAction(VclAction.Sequence(
            ActionScaleToXY(firstScale, 4f), ActionScaleToXY(scale, 8f), VclAction.Wait(hold + 12f),
            ActionScaleTo(scale + 0.5f, 0f, 6f)));
        RunAction(VclAction.Sequence(
            ActionMoveBy(10f, -10f, hold + 24f, VclActionTimingMode.kEaseInEaseOut), ActionMoveBy(40f, 0f, 6f)));
    }

    private void DrawScore()
    {
        GeFont font = GmWorld.Instance.Font;
        // The font is shared through the world, so angle, colour and size are set anew for each
        // text.
        font.Angle = 0;
        font.Color = m_color;
        font.Size = kBaseScoreFontSize * m_scale;
        font.CatCenter(m_pos.P2f, Text);
    }

    private void DrawScoreRankRate()
    {
        GeFont font = GmWorld.Instance.FontLayer1;
        font.Angle = 0;
        // Must precede IsAtShip, because CalcSize measures the text at the current font size.
        font.Size = kScoreRankFontSize * m_scale;
        bool isFaint = GmMain.Instance.IsDrawOnlyShadow() || IsAtShip(font.CalcSize(Text) / 2f);
        font.Color = isFaint ? new Color4f(m_color, m_color.a * kFaintAlpha) : m_color;
        font.CatCenter(m_pos, Text);
    }

    private bool IsAtShip(Vector2 half)
    {
        // Measures from the edge of the text and not from its centre; values below zero mean an
        // overlap on that axis. A text of half size 40 by 15 that lies 60 across and 40 down from
        // the ship gives 20 and 25, so it counts as at the ship.
        Vector2 distance = Vector2.Abs(StgKit.GetPlayerPos2f() - m_pos.P2f) - half;
        return distance.X < kShipRoom && distance.Y < kShipRoom;
    }

    /// <summary>
    /// An object already held comes back with its letters, so a second setup of the same effect
    /// would append to the text.
    /// </summary>
    private _VFX_FONT_WORK TakeFontWork() => m_font_work ??= CmnPool.VfxFontWorkPool.GetObj();

    private void ReleaseFontWork()
    {
        m_font_work?.ReturnToPool();
        m_font_work = null;
    }

    /// <summary>
    /// FirstScale is what the text swells to before it settles on Scale.
    /// </summary>
    private readonly record struct ScoreRankLook(int Least, Color4f Color, float Scale, float Hold, float FirstScale = 1.3f);

    /// <summary>The letters of an effect that is a text.</summary>
    public sealed class _VFX_FONT_WORK : VclObjectPoolItem
    {
        /// <summary>
        /// The longest text written here has 13 letters: ten figures of a uint, the dot, one
        /// decimal and the percent sign.
        /// </summary>
        private const int kStrSize = 32;

        private readonly char[] m_buf = new char[kStrSize];
        private int m_len;

        /// <summary>
        /// Looks straight into the buffer, so don't keep it after the object has gone back to the
        /// pool.
        /// </summary>
        public ReadOnlySpan<char> Text => m_buf.AsSpan(0, m_len);

        public override void ObjectPoolItemOnGetObj() => m_len = 0;

        public void Add(char letter) => m_buf[m_len++] = letter;

        /// <summary>The font has its figures several times; the offset chooses the set.</summary>
        public void AddNumber(uint number, int offset = 0)
        {
            // Marks where the new figures begin, so that the offset shifts only them and leaves
            // earlier letters alone.
            int first = m_len;
            number.TryFormat(m_buf.AsSpan(first), out int length, provider: CultureInfo.InvariantCulture);
            m_len += length;
            for (int i = first; i < m_len; i++) m_buf[i] += (char)offset;
        }
    }
}
