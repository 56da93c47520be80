using System.Globalization;
using Quorvane.App;
using Quorvane.Framework;

namespace Quorvane.Game;

// Figures: the points of an item on an arc around the ship, and what an enemy added to the multiplier.
public sealed partial class GmVfx
{
    private const int kScoreAngleStep = 34867; // the next one flies off to nearly the other side

    private static readonly Vector2 kBaseScoreFontSize = new(30f, 45f);
    private static readonly Vector2 kScoreRankFontSize = new(24f, 29f);

    // Five sizes of points, the largest first. The multiplier decides: these raise it by one size each.
    private static readonly float[] kScoreMulti = [1500f, 1000f, 500f, 250f];
    private static readonly int[] kSizeOfBigItem = [0, 1, 2, 3, 4];
    private static readonly int[] kSizeOfSmallItem = [1, 3, 3, 4, 4];
    private static readonly float[] kScale = [0.75f, 0.6f, 0.5f, 0.5f, 0.25f];
    private static readonly float[] kRadius = [65f, 60f, 50f, 40f, 30f];
    private static readonly Color4f[] kColor =
    [
        new(0.8f, 0.5f, 0.6f, 0f), new(1f, 0.75f, 0.25f, 0f), new(1f, 0.75f, 0.25f, 0f), new(0.6f, 0.5f, 0.9f, 0f),
        new(0.5f, 0.5f, 0.75f, 0f),
    ];

    // By what raised the multiplier. The font holds the figures of bombs as letters.
    private static readonly int[] kScoreRankCharOffset = [0, 0, 'a' - '0', 'A' - '0'];
    private static readonly char[] kScoreRankChar_Dot = ['.', '.', 'k', 'K'];
    private static readonly char[] kScoreRankChar_Percent = ['%', '%', 'l', 'L'];
    private static readonly Color4f kColor_ScoreRank_H = new(1f, 0f, 0.87f, 0f);

    /// <summary>The first that a gain reaches.</summary>
    private static readonly ScoreRankLook[] kScoreRankLooks =
    [
        new(10000, new(0f, 1f, 0.8f, 0f), Scale: 1.45f, Hold: 30f),
        new(1000, new(0f, 1f, 0.8f, 0f), Scale: 1.55f, Hold: 30f),
        new(100, new(0.25f, 0.7f, 1f, 0f), Scale: 1.5f, Hold: 30f),
        new(10, new(0.6f, 1f, 0.3f, 0f), Scale: 1.25f, Hold: 60f),
        new(5, new(0.9f, 0.9f, 0.3f, 0f), Scale: 1f, Hold: 8f),
        new(3, new(0.9f, 0.9f, 0.3f, 0f), Scale: 0.7f, Hold: 3f),
        new(0, new(0.1f, 1f, 0.1f, 0f), Scale: 0.4f, Hold: 0f, FirstScale: 1f),
    ];

    private static int s_score_angle;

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

    /// <summary>The points of an item, at the ship.</summary>
    public void SetupScore(uint score, bool isBigScore)
    {
        m_score = score;
        _VFX_FONT_WORK text = TakeFontWork();
        text.AddNumber(score);
        int level = 0;
        while (level < kScoreMulti.Length && s_score_multi < kScoreMulti[level]) level++;
        int size = isBigScore ? kSizeOfBigItem[level] : kSizeOfSmallItem[level];
        float radius = kRadius[size];
        if (size == 0) radius += MathF.Min((s_score_multi - kScoreMulti[0]) / 500f, 1f) * 20f;

        m_color = kColor[size];
        m_rotation = s_score_angle;
        RunAction(VclAction.Sequence(ActionAlphaTo(1f, 8f), VclAction.Wait(30f), ActionAlphaTo(0f, 12f), ActionSuicide()));
        SetScale(0f, kScale[size], 8f);
        RunAction(ActionMoveBy(Vec2f.MakeVector(s_score_angle, radius), 30f, VclActionTimingMode.kEaseInEaseOut));
        s_score_angle = VclMath.AngleNormalize(s_score_angle + kScoreAngleStep);
    }

    /// <summary>A gain of the multiplier, where the enemy was. Later it leaves to the right, where the multiplier is.</summary>
    public void SetupScoreRankRate(float rate, bool isLonger, ScoreRankType type)
    {
        int whole = (int)rate;
        int offset = kScoreRankCharOffset[(int)type];
        _VFX_FONT_WORK text = TakeFontWork();
        text.AddNumber((uint)whole, offset);
        text.Add(kScoreRankChar_Dot[(int)type]);
        text.Add((char)('0' + (int)((rate - whole) * 10f) + offset));
        text.Add(kScoreRankChar_Percent[(int)type]);

        ScoreRankLook look = kScoreRankLooks[0];
        for (int i = 1; whole < look.Least && i < kScoreRankLooks.Length; i++) look = kScoreRankLooks[i];
        float scale = isLonger ? MathF.Max(look.Scale, 1f) : look.Scale;
        float hold = isLonger ? 300f : look.Hold;
        IsPrior |= isLonger;
        m_color = type switch
        {
            ScoreRankType.kNormal => look.Color,
            ScoreRankType.kHyper => kColor_ScoreRank_H,
            _ => Color4f.White,
        };
        KeepTextInView(scale);
        RunScoreRankActions(look.FirstScale, scale, hold);
    }

    private void KeepTextInView(float scale)
    {
        GeFont font = GmWorld.Instance.FontLayer1;
        font.Size = kScoreRankFontSize * scale;
        float margin = MathF.Max(40f, MathF.Max(scale * 60f, font.CalcSize(Text).X / 2f));
        m_local_pos.x = margin < 160f ? VclMath.Clamp(m_local_pos.x, margin, 320f - margin) : 160f;
        m_local_pos.y = VclMath.Clamp(m_local_pos.y, 80f, 460f);
    }

    private void RunScoreRankActions(float firstScale, float scale, float hold)
    {
        m_scale = Vec2f.Half;
        RunAction(VclAction.Sequence(
            ActionAlphaTo(1f, 4f), VclAction.Wait(hold + 20f), ActionAlphaTo(0f, 6f), ActionSuicide()));
        RunAction(VclAction.Sequence(
            ActionScaleToXY(firstScale, 4f), ActionScaleToXY(scale, 8f), VclAction.Wait(hold + 12f),
            ActionScaleTo(scale + 0.5f, 0f, 6f)));
        RunAction(VclAction.Sequence(
            ActionMoveBy(10f, -10f, hold + 24f, VclActionTimingMode.kEaseInEaseOut), ActionMoveBy(40f, 0f, 6f)));
    }

    /// <summary>The larger the score, the wider its arc; it turns, and widens while it fades.</summary>
    private void DrawScore()
    {
        (float distance, int step) = m_score switch
        {
            >= 10000 => (30f, 2560),
            >= 1000 => (20f, 2304),
            >= 500 => (10f, 2048),
            _ => (0f, 2048),
        };
        float fading = 1f - m_color.a;
        float radius = fading * 20f + m_time * 0.5f + distance;
        int angle = (int)(fading * 1536f + m_time * 32f + m_rotation);

        GeFont font = GmWorld.Instance.Font;
        font.Color = m_color;
        font.Size = kBaseScoreFontSize * m_scale;
        foreach (char letter in Text)
        {
            font.Angle = angle + VclMath.kAngle90;
            font.Cat(m_pos.P2f + Vec2f.MakeVector(angle, radius), letter);
            angle += step;
        }
        font.Angle = 0;
    }

    private void DrawScoreRankRate()
    {
        GeFont font = GmWorld.Instance.FontLayer1;
        font.Angle = 0;
        font.Color = m_color;
        font.Size = kScoreRankFontSize * m_scale;
        font.CatCenter(m_pos, Text);
    }

    private _VFX_FONT_WORK TakeFontWork() => m_font_work ??= CmnPool.VfxFontWorkPool.GetObj();

    private void ReleaseFontWork()
    {
        m_font_work?.ReturnToPool();
        m_font_work = null;
    }

    private readonly record struct ScoreRankLook(int Least, Color4f Color, float Scale, float Hold, float FirstScale = 2f);

    /// <summary>The letters of an effect that is a text.</summary>
    public sealed class _VFX_FONT_WORK : VclObjectPoolItem
    {
        private const int kStrSize = 32;

        private readonly char[] m_buf = new char[kStrSize];
        private int m_len;

        public ReadOnlySpan<char> Text => m_buf.AsSpan(0, m_len);

        public override void ObjectPoolItemOnGetObj() => m_len = 0;

        public void Add(char letter) => m_buf[m_len++] = letter;

        /// <summary>The font has its figures several times; the offset chooses the set.</summary>
        public void AddNumber(uint number, int offset = 0)
        {
            int first = m_len;
            number.TryFormat(m_buf.AsSpan(first), out int length, provider: CultureInfo.InvariantCulture);
            m_len += length;
            for (int i = first; i < m_len; i++) m_buf[i] += (char)offset;
        }
    }
}
