/*
 * Writes sample lines with the font that labels provides: first in six heights, then with a colour
 * tag, a quarter turn, right alignment and no shadow. The font is shared, so Draw puts each of
 * those switches back after its line.
 */
using Quorvane.Framework;

namespace Quorvane.Playtest;

/// <summary>The font of both languages in its sizes, colours and turns.</summary>
public sealed class TextPage : GalleryPage
{
    private static readonly float[] s_heights = [9f, 12f, 16f, 24f, 36f, 48f];

    public override string Title => "Unicode font";

    public override void Draw(GalleryLabels labels, int frame)
    {
        GeFontUnicode font = labels.Font;
        float y = 50f;
        foreach (float height in s_heights)
        {
            // Space is added on both sides of the line: height 24 moves y by 14.4 before and 18.4
            // after.
            y += height * 0.6f;
            labels.SetHeight(height);
            font.Cat(new Vector2(10f, y), $"{height} Quorvane 自機");
            y += height * 0.6f + 4f;
        }

        // The six heights leave y at 248, and the lines below are placed from there.
        labels.SetHeight(16f);
        font.EnableColorTag = true;
        font.CatCenter(new Vector2(160f, y + 20f), "3 of <color=0xFFFFB040>12 stages</color> done");
        font.EnableColorTag = false;
        font.Angle = VclMath.kAngle90;
        font.Cat(new Vector2(300f, y + 50f), "a quarter turn");
        font.Angle = 0;
        font.CatRight(new Vector2(280f, y + 50f), "ends at the line");
        font.IsDrawShadow = false;
        font.Cat(new Vector2(10f, y + 80f), "without a shadow");
        font.IsDrawShadow = true;
    }
}
