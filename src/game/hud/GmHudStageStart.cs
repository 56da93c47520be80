/*
 * Runs the opening title from Begin until m_frame passes the stay time plus kDuration. Update only
 * moves m_frame on; every position, size and alpha is worked out from it again in each Draw.
 * DrawLine sends a line to DrawTyping while its letters are still landing and to DrawWhole
 * afterwards, and both set it letter by letter through DrawLetter with a shared Cursor. The
 * letters wait in the HUD's Latin font, and DrawQueued flushes them line by line so that a mosaic
 * touches only the line it is meant for.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Game;

/// <summary>
/// The name of the stage over its beginning: typed in letter by letter, with a shadow that drifts away, and squashed flat at
/// the end. It stands still while time does.
/// </summary>
public sealed class GmHudStageStart(GmHudText text)
{
    private const float kDuration = 10; // of its end
    private const float kMosaicTime = 10;
    private const float kGlitchStart = 60;
    private const int kLastGlitchFrame = 120;
    private const int kRedInSubtitle = 2;
    private const string kDefeatQuickly = "DEFEAT ENEMIES QUICKLY!!";
    private const string kDefeatQuicklyJapanese = "素早く敵を倒せ！";

    private static readonly string[] kStageLabel = ["STAGE 1", "STAGE 2", "STAGE 3", "STAGE 4", "STAGE 5"];
    private static readonly string[] kStageSubtitle =
    [
        "RESTART YOURSELF INTO SAFE MODE", "REMEMBER YOURSELF", "REALITY GOES ON ...", "REDUNDANT THEORY",
        "ADVANCE TO THE BLACK",
    ];
    private static readonly Color4f kColorShadow = new(0f, 0.5f);

    private string m_title = "";
    private string m_subtitle = "";
    private float m_title_scale = 1;
    private bool m_is_show_defeat_quickly;
    private float m_stay_time;
    private float m_frame;

    public bool IsActive { get; private set; }

    private static bool IsHighQuality => ApMain.Instance.GraphicsQuality >= ApGraphicsQuality.kHigh;

    /// <summary>
    /// The stay time, in the units of Update's elapsed, must be above 0, because the drift and the
    /// shadow divide by it.
    /// </summary>
    public void Begin(ApStage stage, float stay_time)
    {
        m_stay_time = stay_time;
        m_frame = 0;
        IsActive = true;
        m_is_show_defeat_quickly = ApDefinition.Is506_509(stage);
        (m_title, m_subtitle, m_title_scale) = GetTexts(stage);
    }

    public void Update(float elapsed)
    {
        if (!IsActive || StgKit.GetGameSpeed() == 0) return;
        m_frame += elapsed;
        IsActive = m_frame <= m_stay_time + kDuration;
    }

    public void Draw(GmHudLayout layout)
    {
        if (!IsActive) return;
        Vector2 rate = layout.InWorldRate;
        // Taken off both lines, so that they move against the camera's view position.
        Vector2 shake = layout.Camera.ViewPos;
        DrawLine(m_subtitle, layout.CalcInWorldPos(new Vector2(30, -324)) - shake, new Style
        {
            Size = new Vector2(8, 8) * rate, Spacing = 2 * rate.X, SpaceAdvance = 4 * rate.X, ThinAdvance = 7 * rate.X,
            ThinShift = -3 * rate.X, Interval = 0.5f, Direction = -1, IsSubtitle = true,
        });
        DrawLine(m_title, layout.CalcInWorldPos(new Vector2(30, -358)) - shake, new Style
        {
            Size = new Vector2(40, 40) * m_title_scale * rate, Spacing = 5 * rate.X, SpaceAdvance = 10 * rate.X,
            ThinAdvance = 36 * m_title_scale, ThinShift = -8 * m_title_scale, Interval = 2, Direction = 1,
        });
        if (m_is_show_defeat_quickly) DrawDefeatQuickly(layout);
    }

    private static (string Title, string Subtitle, float Scale) GetTexts(ApStage stage)
    {
        const float kSmaller = 0.66f; // clear of the gauges at the right edge
        const float kSmallerWithPrime = 0.62f;
        string name = ApDefinition.GetStageName(stage);
        ApGameMode mode = ApDefinition.GetGameModeFromStage(stage);
        switch (mode)
        {
            case ApGameMode.kChapter or ApGameMode.kTrueChapter or ApGameMode.kPreChapter:
                int chapter = ApDefinition.GetChapterFromStage(stage);
                // The last stage of a chapter shows the chapter's subtitle, so the chapter must
                // then be an index into kStageSubtitle. Other stages get their name with a space
                // in front; as the first two characters of a subtitle are red, that space leaves
                // only the S red.
                bool isLast = mode != ApGameMode.kPreChapter && stage == ApDefinition.GetLastStageInChapter(chapter, mode);
                return (
                    $"CHAPTER {ApDefinition.GetChapterName(chapter, mode)}",
                    isLast ? kStageSubtitle[chapter] : $" STAGE {name}",
                    mode == ApGameMode.kChapter ? kSmaller : kSmallerWithPrime);
            case ApGameMode.kEndless: return ($"ENDLESS {name}", "", kSmaller);
            case ApGameMode.kAccel: return ($"ACCEL {name}", "", 1);
            // A challenge below 0 fails the guard and ends in the default case, whose lines
            // DrawLine skips.
            case ApGameMode.kChallenge when ApDefinition.GetChallengeFromStage(stage) is >= 0 and int challenge:
                return (kStageLabel[challenge], kStageSubtitle[challenge], 1);
            default: return ("", "", 1);
        }
    }

    private void DrawLine(string line, Vector2 pos, Style style)
    {
        float closing = m_frame - m_stay_time;
        if (line.Length == 0 || closing > kDuration) return;
        // Letters are advanced by hand here, so the font must be monospaced; other users of the
        // shared font expect it proportional again.
        text.Latin.IsProportional = false;
        // By this time even the last letter is more than kMosaicTime old and has landed, so the
        // change to DrawWhole does not show. STAGE 1 has 7 letters at 2 frames each and changes at
        // frame 24.
        if (m_frame < line.Length * style.Interval + kMosaicTime) DrawTyping(line, pos, style);
        else DrawWhole(line, pos, style, closing);
        text.Latin.IsProportional = true;
    }

    /// <summary>Letters that have just dropped in still are coarse.</summary>
    private void DrawTyping(string line, Vector2 pos, Style style)
    {
        bool isCoarse = false;
        var cursor = new Cursor(pos, ShadowOffset(style), m_frame / m_stay_time * 6 * style.Direction);
        for (int i = 0; i < line.Length; i++)
        {
            float age = m_frame - i * style.Interval;
            // Each letter is younger than the one before it, so none after this one has appeared
            // either.
            if (age <= 0) break;
            // The first young letter splits the line: the settled ones are flushed sharp, and the
            // rest wait for the mosaic. In a title at frame 20, letter 5 has age 10 and is sharp,
            // while letter 6 has age 8 and is coarse.
            if (!isCoarse && age < kMosaicTime)
            {
                text.Latin.DrawAndClear(VcgBlendMode.kNormal);
                isCoarse = true;
            }
            // A letter lands within 6 frames and is stretched for the first 3. At age 3 it is 10
            // taller, moved by -3.5 and has alpha 0.75; from age 6 on it is in place and opaque.
            float landed = MathF.Min(age, 6) / 6;
            var size = new Vector2(style.Size.X, style.Size.Y + (age <= 3 ? 40 - 10 * age : 0));
            DrawLetter(line, i, ref cursor, style, size, new Vector2(0, 7 * (landed - 1)), 0.5f + 0.5f * landed);
        }
        DrawQueued(isCoarse && IsHighQuality ? (int)m_frame % 20 + 20 : 0);
    }

    private void DrawWhole(string line, Vector2 pos, Style style, float closing)
    {
        int cells = 0;
        float slide = 0;
        Vector2 size = style.Size;
        if (closing >= 0)
        {
            // The height reaches its least value of 1 at closing 8, or at about 5.3 in lower
            // quality, where no mosaic helps to hide the end. Meanwhile the letters slide up to 30
            // away, the title to the right and the subtitle to the left.
            float squash = 1.25f * closing / kDuration * (IsHighQuality ? 1 : 1.5f);
            size.Y = MathF.Max((1 - squash) * size.Y, 1);
            slide = 3 * closing * style.Direction;
            cells = (int)(30 - closing);
        }
        else if (m_frame is >= kGlitchStart and < kLastGlitchFrame && (int)m_frame % 60 is < 10 and int glitch && IsHighQuality)
        {
            // Within the allowed range this happens only in frames 60 to 69. The height sinks from
            // its full value to 0.73 of it and springs back at frame 70.
            size.Y *= (1 - glitch / 10f) * 0.3f + 0.7f;
            cells = (int)m_frame % 20 + 20;
        }
        // Worked out just as in DrawTyping, or the line would jump when one takes over from the
        // other.
        var cursor = new Cursor(pos, ShadowOffset(style), m_frame / m_stay_time * 6 * style.Direction);
        for (int i = 0; i < line.Length; i++) DrawLetter(line, i, ref cursor, style, size, new Vector2(slide, 0), 1);
        DrawQueued(IsHighQuality ? cells : 0);
    }

    /// <summary>
    /// Grows steadily from nothing to (6, -5) at the end of the stay, half of that for a subtitle,
    /// and goes on growing while the line closes.
    /// </summary>
    private Vector2 ShadowOffset(Style style) =>
        new Vector2(6, -5) * (m_frame / m_stay_time) * (style.IsSubtitle ? 0.5f : 1);

    /// <summary>The move counts for the letter but, along the line, not for its shadow.</summary>
    private void DrawLetter(string line, int index, ref Cursor cursor, Style style, Vector2 size, Vector2 move, float alpha)
    {
        char letter = line[index];
        bool isThin = letter is 'I' or '\'';
        // Moves the cursor itself, so the following letters close up too. In a title at scale and
        // rate 1, a thin letter takes -8 + 36 = 28 in all, against 40 + 5 = 45 for a normal one.
        if (isThin) cursor.Pos.X += style.ThinShift;

        // In a title the last word is red, such as the 1 of STAGE 1; a title without a space would
        // be red throughout, as LastIndexOf gives -1.
        bool isRed = style.IsSubtitle ? index < kRedInSubtitle : index > line.LastIndexOf(' ');
        ReadOnlySpan<char> one = line.AsSpan(index, 1);
        Vector2 main = cursor.Pos + new Vector2(cursor.Drift, 0);
        // The shadow is queued first, so that the letter lies above it.
        GmHudText.Left(text.Latin, one, main + cursor.Shadow + new Vector2(0, move.Y), size, kColorShadow, default);
        GmHudText.Left(text.Latin, one, main + move, size, new Color4f(isRed ? Color4f.Red : Color4f.White, alpha), default);
        cursor.Pos.X += isThin ? style.ThinAdvance : letter == ' ' ? style.SpaceAdvance : style.Size.X + style.Spacing;
    }

    /// <summary>
    /// The program and blend must be set before the flush, because DrawAsAndClear takes no blend
    /// and draws with the current state. With 0 cells the text is drawn plainly.
    /// </summary>
    private void DrawQueued(int mosaicCells)
    {
        if (mosaicCells > 0) VcgShaderHelper.SetMosaic(mosaicCells, mosaicCells);
        else VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Blend = VcgBlendMode.kNormal;
        text.Latin.DrawAsAndClear();
    }

    /// <summary>In both languages, whichever is set.</summary>
    private void DrawDefeatQuickly(GmHudLayout layout)
    {
        // Fades in over 8 frames and out over 6: 0.5 at frame 4, and 0.5 again 3 frames after the
        // stay. It is gone before the two lines are.
        float alpha = MathF.Min(m_frame < m_stay_time ? m_frame / 8 : 1 - (m_frame - m_stay_time) / 6, 1);
        if (alpha <= 0) return;
        Vector2 rate = layout.InWorldRate;
        Vector2 pos = layout.CalcInWorldPos(new Vector2(160, -300));
        var color = new Color4f(CmnAppearance.kTermColor, alpha);
        var back = new Color4f(0f, alpha);
        text.SetUnicodeHeight(16, rate);
        CmnAppearance.DrawString(text.Unicode, pos, kDefeatQuicklyJapanese, color, back);
        text.Unicode.DrawAndClear();
        pos.Y += 18 * rate.Y;
        GmHudText.Center(text.Latin, kDefeatQuickly, pos, new Vector2(9.454546f, 12) * rate, color, back);
        text.Latin.DrawAndClear(VcgBlendMode.kNormal);
    }

    /// <summary>How a line is set. The letter I and the apostrophe are thin and would stand apart.</summary>
    private readonly record struct Style
    {
        public Vector2 Size { get; init; }
        public float Spacing { get; init; }
        public float SpaceAdvance { get; init; }
        public float ThinAdvance { get; init; }
        public float ThinShift { get; init; }

        /// <summary>Frames from letter to letter.</summary>
        public float Interval { get; init; }

        /// <summary>Along which the line drifts: 1 to the right.</summary>
        public float Direction { get; init; }
        public bool IsSubtitle { get; init; }
    }

    /// <summary>
    /// Passed by ref, since it is a struct and a copy would lose the advance. Only Pos changes from
    /// letter to letter; shadow and drift hold for the whole line in one frame.
    /// </summary>
    private struct Cursor(Vector2 pos, Vector2 shadow, float drift)
    {
        public Vector2 Pos = pos;
        public readonly Vector2 Shadow = shadow;
        public readonly float Drift = drift;
    }
}
