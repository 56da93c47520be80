/*
 * Shows the grid fonts at several sizes, with fixed cells and with the letters' own widths, then
 * sideways and on a turning circle. Text is first collected in the fonts by Cat and CatCenter, and
 * drawn for all four at the end of Draw. The fonts live in fields and keep their settings between
 * frames, so each change of angle or orientation has to be undone.
 */
using Quorvane.App;
using Quorvane.Framework;

namespace Quorvane.Playtest;

/// <summary>The three fonts of fixed cells.</summary>
public sealed class GridFontsPage : GalleryPage
{
    private const string kPangram = "Sphinx of black quartz, 0123456789 !?";

    private GeFont m_font = null!;
    private GeFont m_font1 = null!;
    private GeFont m_narrow = null!;
    private GeFont m_number = null!;

    public override string Title => "ASCII and number fonts";

    public override void Setup()
    {
        CmnResource resource = CmnResource.Instance;
        m_font = resource.CreateSysFont(32);
        m_font1 = resource.CreateSysFont1(32);
        m_narrow = resource.CreateSysFont1(32, isNarrowSpace: true);
        m_number = resource.CreateSysFontNumber(32);
    }

    public override void Draw(GalleryLabels labels, int frame)
    {
        labels.Add(8f, 40f, "system: cells, own widths");
        Write(m_font, 58f, 7f, kPangram, 10.5f);
        Write(m_font, 76f, 9f, kPangram, 13.5f, isProportional: true);
        Write(m_font, 102f, 20f, "SCORE 12 450", 30f, isProportional: true);

        labels.Add(8f, 130f, "system 1: cells, own widths, narrow");
        Write(m_font1, 148f, 7f, kPangram, 8.9f);
        Write(m_font1, 166f, 10f, kPangram, 12.7f, isProportional: true);
        // Same text and size as the line above, so that only the narrow space differs.
        Write(m_narrow, 184f, 10f, kPangram, 12.7f, isProportional: true);
        Write(m_narrow, 210f, 18f, "CHAPTER 3  STAGE 24", 23f, isProportional: true);

        labels.Add(8f, 236f, "figures: plain, bomb, SPARK");
        // Twelve characters in each of these rows: digits give the plain figures, small letters
        // the bomb ones and capitals the spark ones.
        Write(m_number, 262f, 24f, "0123456789.%", 29f);
        Write(m_number, 296f, 24f, "abcdefghijkl", 29f);
        Write(m_number, 330f, 24f, "ABCDEFGHIJKL", 29f);

        labels.Add(8f, 360f, "sides of the screen, and letters on a circle");
        m_font1.Size = new Vector2(9f, 11f);
        m_font1.IsProportional = true;
        m_font1.Orientation = GeFontOrientation.kLandscapeLeft;
        m_font1.CatCenter(new Vector2(16f, 450f), "LANDSCAPE LEFT");
        m_font1.Orientation = GeFontOrientation.kLandscapeRight;
        m_font1.CatCenter(new Vector2(304f, 450f), "LANDSCAPE RIGHT");
        // Back to upright before the circle; Write sets only size and spacing, so the next frame
        // would otherwise start sideways.
        m_font1.Orientation = GeFontOrientation.kPortrait;
        DrawCircle(new Vector2(160f, 450f), "LETTERS SET ONE BY ONE * ", frame * 100);
        foreach (GeFont font in new[] { m_font, m_font1, m_narrow, m_number }) font.DrawAndClear(VcgBlendMode.kNormal);
    }

    private static void Write(GeFont font, float y, float width, string text, float height, bool isProportional = false)
    {
        // Set on every call, since the same font is used with other sizes and spacing in between.
        font.Size = new Vector2(width, height);
        font.IsProportional = isProportional;
        font.Cat(new Vector2(12f, y), text);
    }

    private void DrawCircle(Vector2 center, string text, int turn)
    {
        for (int i = 0; i < text.Length; i++)
        {
            // Multiplying before dividing keeps the whole-number rounding from adding up around
            // the circle. The 25 characters stand 14.4 degrees apart, and the space at the end of
            // the text parts its end from its start.
            int angle = turn + i * VclMath.kAngle360 / text.Length;
            // Each letter is turned a quarter further than its place, so it follows the circle.
            m_font1.Angle = angle + VclMath.kAngle90;
            m_font1.Cat(center + VclMath.CosSin(angle) * 60f, text[i]);
        }
        m_font1.Angle = 0;
    }
}
