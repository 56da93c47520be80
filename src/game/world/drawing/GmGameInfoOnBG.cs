/*
 * Keeps and draws two independent things: the time of a section and a sliding banner. The Start
 * and End methods only set state; Update moves it on, and DrawOnBG and DrawLayer0 read it without
 * changing it. The shown time follows the level unless a countdown runs, and goes to GmStats in
 * each update in which it is shown. Slides and fades count updates, and only the countdown uses
 * the elapsed game time.
 */
using Quorvane.App;
using Quorvane.Framework;

namespace Quorvane.Game;

/// <summary>
/// What the play tells as part of the scenery: the time left of a section, running along both edges, and banners that
/// slide across the play-field.
/// </summary>
public sealed class GmGameInfoOnBG(GeFont numberFont)
{
    private const float kTimeDepth = 14000f;
    private const float kTimeY = 240f;
    private const float kTimeLead = 3f; // brings the middle of the turned figures to the middle
    private const float kRepeatTimeBeginning = 30f;
    /// <summary>
    /// Longer than the slide-out of 60, so the figures stand still for the first 30 updates of the
    /// ending.
    /// </summary>
    private const float kRepeatTimeEndingTime = 90f;
    private const float kRepeatTimeSlideOut = 60f;
    private const int kFractionDigits = 4;
    private const float kRepeatTimeAlpha = 0.3f; // scenery: a white ship and the shots over it stay the brightest

    private const float kExtendTime = 90f;
    private const float kExtendFadeTime = 10.714286f;
    private const float kExtendScale = 0.55f;
    private const int kExtendAngle = 10250;
    private const float kExtendShadowAlpha = 0.25f;

    private static readonly Vector2 kRepeatTimeSize = new(90f, 63f);
    private static readonly Color4f kRepeatTimeColor = Color4f.White;
    private static readonly Color4f kCountDownTimeColor = new(1f, 0.8730695f, 0.7877358f, 1f);
    private static readonly Color4f kExtendColorShadow = new(0.84f, 0f, 0.25f, 1f);
    private static readonly Vector2 kExtendDir = VclMath.CosSin(kExtendAngle);
    private static readonly Vector2 kExtendStartPos = kExtendDir * 365f;
    private static readonly Vector2 kExtendStartPosS = kExtendDir * 305f + new Vector2(30f, 10f);

    /// <summary>
    /// Read while the object is made, so CmnResource must have its atlas by then.
    /// </summary>
    private readonly VcgSubImage m_img_extend = GetImage("bg_extend.png");
    private readonly VcgSubImage m_img_bonus = GetImage("bg_bonus.png");

    private bool m_is_draw_repeat_time;
    private bool m_is_force_end;
    private bool m_is_start_count_down;
    private float m_disp_repeat_frame;
    private int m_repeat_time_begin; // updates since it came
    private int m_repeat_time_end; // updates until it is gone
    private Color4f m_timer_color = kRepeatTimeColor;

    private VcgSubImage? m_img_target; // none: no banner
    private float m_extend_time;
    private Vector2 m_extend_pos;
    private Vector2 m_extend_pos_s; // of its shadow
    private float m_extend_alpha;

    public void StartDispRepeatTime(float repeatFrame, bool isCountDown)
    {
        // The counters aren't reset here; UpdateRepeatTime zeroes them while no time is shown. A
        // time started over a visible one therefore doesn't slide in again.
        m_is_draw_repeat_time = true;
        m_is_force_end = false;
        m_disp_repeat_frame = repeatFrame;
        m_timer_color = isCountDown ? kCountDownTimeColor : kRepeatTimeColor;
        GmStats.Instance.NotifyStartRepeatTime(repeatFrame);
    }

    public void EndDispRepeatTime()
    {
        // Starts the ending at its full length and freezes the shown time, even if the level still
        // has time left.
        m_repeat_time_end = (int)kRepeatTimeEndingTime;
        m_is_force_end = true;
    }

    /// <summary>The time runs by itself, whatever the level does.</summary>
    public void StartCountDown() => m_is_start_count_down = true;

    public void StopCountDown() => m_is_start_count_down = false;

    public void StartDispExtend() => StartBanner(m_img_extend);

    public void StartDispBonus() => StartBanner(m_img_bonus);

    public void Update(float elapsedGame)
    {
        UpdateRepeatTime(elapsedGame);
        if (m_img_target != null) UpdateBanner();
    }

    /// <summary>Among the background's layers.</summary>
    public void DrawOnBG()
    {
        if (!m_is_draw_repeat_time) return;
        // Room enough: at most ten digits of an int and four of the fraction.
        Span<char> text = stackalloc char[16];
        text = text[..WriteTime(m_disp_repeat_frame, text)];

        float slide = 0f;
        float alpha = m_timer_color.a;
        if (m_repeat_time_begin < kRepeatTimeBeginning)
        {
            // Coming in, it fades and slides together: at 15 updates alpha and slide are both 0.5.
            alpha = m_repeat_time_begin / kRepeatTimeBeginning;
            slide = 1f - alpha;
        }
        else if (m_repeat_time_end is > 0 and < (int)kRepeatTimeSlideOut)
        {
            slide = 1f - m_repeat_time_end / kRepeatTimeSlideOut;
        }
        // Distance of the text's middle from the edge. The figures are turned, so their height of
        // 63 lies across the screen: at rest it is 31.5, at half a slide 0, and fully out -31.5.
        float inset = kRepeatTimeSize.Y * (0.5f - slide);

        numberFont.Z = kTimeDepth;
        numberFont.Size = kRepeatTimeSize;
        numberFont.Color = new Color4f(m_timer_color, alpha * kRepeatTimeAlpha);
        numberFont.Orientation = GeFontOrientation.kLandscapeRight;
        numberFont.CatCenter(new Vector2(SysScreen.kGameWorldSize.X - inset, kTimeY + kTimeLead), text);
        numberFont.Orientation = GeFontOrientation.kLandscapeLeft;
        numberFont.CatCenter(new Vector2(inset, kTimeY - kTimeLead), text);
        // The font comes from outside, so its orientation is put back for whoever draws with it
        // next.
        numberFont.Orientation = GeFontOrientation.kPortrait;
    }

    /// <summary>Below the objects.</summary>
    public void DrawLayer0()
    {
        if (m_img_target == null) return;
        // In a shadow pass the banner is drawn once in the shadow colour, without its own dark
        // copy.
        if (GmMain.Instance.IsDrawShadow() || GmMain.Instance.IsDrawOnlyShadow())
        {
            DrawBanner(m_extend_pos, new Color4f(kExtendColorShadow, m_extend_alpha));
            return;
        }
        // Drawn first, so that the banner lies over its shadow.
        DrawBanner(m_extend_pos_s, new Color4f(Color4f.Black, m_extend_alpha * kExtendShadowAlpha));
        DrawBanner(m_extend_pos, new Color4f(Color4f.White, m_extend_alpha));
    }

    /// <summary>Seconds and four more digits, without a point. Returns the length.</summary>
    internal static int WriteTime(float frames, Span<char> text)
    {
        // Negative time counts as 0. For 705 frames this is 11.75, and the text becomes 117500.
        float seconds = MathF.Max(frames, 0f) / 60f;
        int whole = (int)seconds;
        whole.TryFormat(text, out int length, "D2");
        float rest = seconds - whole;
        for (int i = 0; i < kFractionDigits; i++)
        {
            rest *= 10f;
            // The rest isn't reduced after a digit; the remainder by 10 picks the new one. For
            // 0.75 the values 7, 75, 750 and 7500 give 7, 5, 0, 0. Further digits are cut off, not
            // rounded.
            text[length++] = (char)('0' + (int)rest % 10);
        }
        return length;
    }

    private static VcgSubImage GetImage(string name) => CmnResource.Instance.GetTextureAtlas().GetSubImageFromFname(name)!;

    private void UpdateRepeatTime(float elapsedGame)
    {
        if (!m_is_draw_repeat_time)
        {
            m_repeat_time_begin = m_repeat_time_end = 0;
            return;
        }
        float remaining = GmWorld.Instance.Level.GetCurContentsRepeatRemaining();
        // Checked first, so both counters stand still during a countdown, and an ending asked for
        // meanwhile goes on only after StopCountDown.
        if (m_is_start_count_down)
        {
            m_disp_repeat_frame = MathF.Max(m_disp_repeat_frame - elapsedGame, 0f);
        }
        else if (remaining > 0f && !m_is_force_end)
        {
            // Refilled in each update with time left, so the ending has its full length whenever
            // the level's time runs out.
            m_repeat_time_end = (int)kRepeatTimeEndingTime;
            m_disp_repeat_frame = remaining;
            m_repeat_time_begin++;
        }
        else if (m_repeat_time_end > 0)
        {
            // An ending that comes by itself shows zero; a forced one keeps the time at which it
            // was stopped.
            if (!m_is_force_end) m_disp_repeat_frame = 0f;
            m_repeat_time_end--;
            if (m_repeat_time_end == 0) m_is_draw_repeat_time = false;
        }
        else
        {
            // The level has no time to tell yet and no ending runs: the figures slide in with the
            // time given at the start.
            m_repeat_time_begin++;
        }
        GmStats.Instance.NotifyRepeatTime(m_disp_repeat_frame);
    }

    private void StartBanner(VcgSubImage image)
    {
        // Everything is set anew, so a banner started during another one replaces it and begins
        // from the start.
        m_img_target = image;
        m_extend_time = 0f;
        m_extend_pos = kExtendStartPos;
        m_extend_pos_s = kExtendStartPosS;
        m_extend_alpha = 0f;
    }

    /// <summary>The banner slows down as it appears and rushes off as it goes; its shadow does the same the other way.</summary>
    private void UpdateBanner()
    {
        const float slow = 0.5f;
        // The update before this one drew alpha down to 0, so nothing visible is cut off here.
        if (m_extend_time >= kExtendTime)
        {
            m_img_target = null;
            return;
        }
        m_extend_time++;
        float speed = slow;
        m_extend_alpha = 1f;
        if (m_extend_time < kExtendFadeTime)
        {
            m_extend_alpha = m_extend_time / kExtendFadeTime;
            // Falls from nearly four times the slow speed to 0.5 as alpha rises to 1.
            speed = slow * ((1f - m_extend_alpha) * 3f + 1f);
        }
        else if (kExtendTime - m_extend_time < kExtendFadeTime)
        {
            m_extend_alpha = (kExtendTime - m_extend_time) / kExtendFadeTime;
            // Grows the other way: one update before the end alpha is about 0.09 and the speed
            // about 18.6, at the end 20.5.
            speed = slow * ((1f - m_extend_alpha) * 40f + 1f);
        }
        m_extend_pos -= kExtendDir * speed;
        m_extend_pos_s += kExtendDir * speed;
    }

    private void DrawBanner(Vector2 pos, Color4f color) =>
        m_img_target!.Draw(new Point3f(pos, 0f), kExtendScale, kExtendAngle, color);
}
