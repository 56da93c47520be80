/*
 * Draws eight letters as strokes in one row, centred on the canvas origin. Draw takes a path from
 * each letter method, moves it to its place and joins them all into one word. The letters share a
 * box from 0 to kWidth across and from kTop down to kBottom; the tail of the Q alone leaves it.
 * The halo goes down first, then the letters with a cut through them, then a line with a hexagon
 * above and below.
 */
using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>The title lettering: wide letters of one stroke, an open hexagon for the Q, a ship's needle for the V.</summary>
internal static class Title
{
    private const float kTop = -52, kBottom = 52, kStroke = 13, kWidth = 78, kGap = 27, kCut = 16;

    public static void Draw(SKCanvas c)
    {
        SKPath[] letters = [Q(), U(), O(), R(), V(), A(), N(), E()];
        // Eight letters and seven gaps take 8 * 78 + 7 * 27 = 813, so the row runs from -406.5 to
        // 406.5, inside the lines that reach to 430.
        float x = -(letters.Length * kWidth + (letters.Length - 1) * kGap) / 2;
        using var word = new SKPath();
        foreach (var letter in letters)
        {
            word.AddPath(letter.Moved(x, 0));
            x += kWidth + kGap;
        }
        c.Stroke(word, kStroke + 14, Ink.White.Fade(0.16f), SKBlendMode.SrcOver, 10);
        // DstOut erases whatever lies beneath it, so the letters get a layer of their own: the cut
        // parts them and spares the halo and the background.
        c.SaveLayer();
        c.Stroke(word, kStroke, Ink.White);
        c.Line(-430, 14, 430, 14, 3, Ink.Black, Ink.Black, SKBlendMode.DstOut);
        c.Restore();
        foreach (int side in new[] { -1, 1 })
        {
            float y = side * 92;
            c.Line(-430, y, 430, y, 2, Ink.White.Fade(0), Ink.White.Fade(0.8f));
            c.Line(430, y, -430, y, 2, Ink.White.Fade(0), Ink.White.Fade(0.8f));
            c.Fill(Pen.Gon(6, 7, 0, 0, y), Ink.White);
        }
    }

    private static SKPath Q()
    {
        var q = Pen.Poly(kCut, kTop, kWidth - kCut, kTop, kWidth, kTop + kCut, kWidth, kBottom - kCut, kWidth - kCut, kBottom, kCut, kBottom, 0, kBottom - kCut, 0, kTop + kCut);
        q.AddPath(Pen.Way(kWidth * 0.55f, 22, kWidth + 10, kBottom + 16));
        return q;
    }

    private static SKPath U() => Pen.Way(0, kTop, 0, kBottom - kCut, kCut, kBottom, kWidth - kCut, kBottom, kWidth, kBottom - kCut, kWidth, kTop);

    private static SKPath O() => Pen.Poly(kCut, kTop, kWidth - kCut, kTop, kWidth, kTop + kCut, kWidth, kBottom - kCut, kWidth - kCut, kBottom, kCut, kBottom, 0, kBottom - kCut, 0, kTop + kCut);

    private static SKPath R()
    {
        var r = Pen.Way(0, kBottom, 0, kTop, kWidth - kCut, kTop, kWidth, kTop + kCut, kWidth, -12, kWidth - kCut, 4, 22, 4);
        r.AddPath(Pen.Way(kWidth * 0.5f, 4, kWidth, kBottom));
        return r;
    }

    private static SKPath V() => Pen.Way(0, kTop, kWidth / 2, kBottom, kWidth, kTop);

    private static SKPath A() => Pen.Way(0, kBottom, kWidth / 2, kTop, kWidth, kBottom);

    private static SKPath N() => Pen.Way(0, kBottom, 0, kTop, kWidth, kBottom, kWidth, kTop);

    private static SKPath E()
    {
        var e = Pen.Way(kWidth, kTop, kCut, kTop, 0, kTop + kCut, 0, kBottom - kCut, kCut, kBottom, kWidth, kBottom);
        e.AddPath(Pen.Way(0, -4, kWidth - 14, -4));
        return e;
    }
}
