/*
 * Wraps SkiaSharp in short calls: one group extends the canvas and sets up its own paint for each
 * shape drawn, the other builds paths to hand to Fill and Stroke. Poly, Way, Gon and Star all end
 * in Open, which turns a flat list of x and y values into a path, while Moved and Changed give
 * transformed copies. Shape angles are in degrees, zero at the top and growing clockwise, because
 * y grows downward.
 */
using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>Short forms of the few ways in which everything is drawn.</summary>
internal static class Pen
{
    public static void Fill(this SKCanvas c, SKPath path, SKColor color, SKBlendMode blend = SKBlendMode.SrcOver, float blur = 0)
    {
        using var p = new SKPaint { Color = color, IsAntialias = true, BlendMode = blend };
        Soften(p, blur);
        c.DrawPath(path, p);
    }

    public static void Fill(this SKCanvas c, SKPath path, SKShader shader, SKBlendMode blend = SKBlendMode.SrcOver)
    {
        using var p = new SKPaint { Shader = shader, IsAntialias = true, BlendMode = blend };
        c.DrawPath(path, p);
    }

    /// <summary>
    /// The line lies half inside and half outside the path. With a miter limit of 3, corners
    /// sharper than about 39 degrees are cut off flat, while the 60 degree corners of a triangle
    /// stay pointed.
    /// </summary>
    public static void Stroke(this SKCanvas c, SKPath path, float width, SKColor color, SKBlendMode blend = SKBlendMode.SrcOver, float blur = 0)
    {
        using var p = new SKPaint { Color = color, IsAntialias = true, BlendMode = blend, IsStroke = true, StrokeWidth = width, StrokeJoin = SKStrokeJoin.Miter, StrokeMiter = 3 };
        Soften(p, blur);
        c.DrawPath(path, p);
    }

    public static void Line(this SKCanvas c, float x1, float y1, float x2, float y2, float width, SKColor from, SKColor to, SKBlendMode blend = SKBlendMode.SrcOver)
    {
        // The gradient runs between the same two points as the line, so each end gets exactly its
        // own colour.
        using var shader = SKShader.CreateLinearGradient(new(x1, y1), new(x2, y2), [from, to], SKShaderTileMode.Clamp);
        using var p = new SKPaint { Shader = shader, IsAntialias = true, BlendMode = blend, IsStroke = true, StrokeWidth = width };
        c.DrawLine(x1, y1, x2, y2, p);
    }

    public static void Line(this SKCanvas c, float x1, float y1, float x2, float y2, float width, SKColor color) => c.Line(x1, y1, x2, y2, width, color, color);

    public static void Disc(this SKCanvas c, float x, float y, float r, SKColor color, SKBlendMode blend = SKBlendMode.SrcOver, float blur = 0)
    {
        using var p = new SKPaint { Color = color, IsAntialias = true, BlendMode = blend };
        Soften(p, blur);
        c.DrawCircle(x, y, r, p);
    }

    /// <summary>
    /// The radius is that of the middle of the band: r 18 with width 5 covers 15.5 to 20.5.
    /// </summary>
    public static void Ring(this SKCanvas c, float x, float y, float r, float width, SKColor color, SKBlendMode blend = SKBlendMode.SrcOver, float blur = 0)
    {
        using var p = new SKPaint { Color = color, IsAntialias = true, BlendMode = blend, IsStroke = true, StrokeWidth = width };
        Soften(p, blur);
        c.DrawCircle(x, y, r, p);
    }

    /// <summary>Light that falls off from the middle as (1 - r) squared, without an edge.</summary>
    public static void Glow(this SKCanvas c, float x, float y, float r, SKColor color, SKBlendMode blend = SKBlendMode.SrcOver)
    {
        // The stops sample the square curve at quarter steps: at 0.25 it is 0.75 squared, about
        // 0.56. Fade multiplies the given colour's own alpha, so a faint colour keeps the same
        // fall-off.
        using var shader = SKShader.CreateRadialGradient(new(x, y), r,
            [color, color.Fade(0.56f), color.Fade(0.25f), color.Fade(0.06f), color.Fade(0)], [0, 0.25f, 0.5f, 0.75f, 1], SKShaderTileMode.Clamp);
        using var p = new SKPaint { Shader = shader, IsAntialias = true, BlendMode = blend };
        c.DrawCircle(x, y, r, p);
    }

    public static void Box(this SKCanvas c, float x, float y, float w, float h, SKColor color, SKBlendMode blend = SKBlendMode.SrcOver)
    {
        using var p = new SKPaint { Color = color, IsAntialias = true, BlendMode = blend };
        c.DrawRect(x, y, w, h, p);
    }

    /// <summary>Fills a rectangle with a row of colours, top to bottom or left to right.</summary>
    public static void Shade(this SKCanvas c, float x, float y, float w, float h, SKColor[] colors, float[]? places = null, bool sideways = false, SKBlendMode blend = SKBlendMode.SrcOver)
    {
        // Without places the colours are spread evenly. With them, there must be one place from 0
        // to 1 for each colour, in rising order.
        using var shader = SKShader.CreateLinearGradient(new(x, y), sideways ? new(x + w, y) : new(x, y + h), colors, places, SKShaderTileMode.Clamp);
        using var p = new SKPaint { Shader = shader, BlendMode = blend, IsAntialias = true };
        c.DrawRect(x, y, w, h, p);
    }

    /// <summary>Draws with another origin, direction and size.</summary>
    public static void At(this SKCanvas c, float x, float y, float scale, Action draw, float turn = 0)
    {
        c.Save();
        // The order matters: what draw puts down is scaled first, then turned about its own
        // origin, then moved. Scaling before the move would also scale x and y. Line widths inside
        // draw grow with the scale too.
        c.Translate(x, y);
        c.RotateDegrees(turn);
        c.Scale(scale);
        draw();
        c.Restore();
    }

    public static SKPath Poly(params float[] xy) => Open(true, xy);

    /// <summary>
    /// Stays open, so a stroke leaves the last point unjoined to the first.
    /// </summary>
    public static SKPath Way(params float[] xy) => Open(false, xy);

    /// <summary>
    /// The first corner points up when turn is 0. Four corners turned by 45 make an upright square
    /// whose half side is r times 0.707, so r has to be 1.414 times the half side wanted.
    /// </summary>
    public static SKPath Gon(int corners, float r, float turn = 0, float x = 0, float y = 0)
    {
        var xy = new float[corners * 2];
        for (int i = 0; i < corners; i++)
        {
            float a = (i * 360f / corners + turn - 90) * MathF.PI / 180;
            xy[2 * i] = x + r * MathF.Cos(a);
            xy[2 * i + 1] = y + r * MathF.Sin(a);
        }
        return Poly(xy);
    }

    public static SKPath Star(int arms, float outer, float inner, float turn = 0)
    {
        // Each arm takes two points, a tip and a notch, of two values each. Even points lie on the
        // outer radius, so the first tip points up when turn is 0.
        var xy = new float[arms * 4];
        for (int i = 0; i < arms * 2; i++)
        {
            float a = i * MathF.PI / arms + (turn - 90) * MathF.PI / 180, r = i % 2 == 0 ? outer : inner;
            xy[2 * i] = r * MathF.Cos(a);
            xy[2 * i + 1] = r * MathF.Sin(a);
        }
        return Poly(xy);
    }

    /// <summary>
    /// Here w and h are half the width and half the height, measured from the middle.
    /// </summary>
    public static SKPath Oval(float w, float h, float x = 0, float y = 0)
    {
        var path = new SKPath();
        path.AddOval(new SKRect(x - w, y - h, x + w, y + h));
        return path;
    }

    /// <summary>A piece of a circle; angles grow clockwise from the top.</summary>
    public static SKPath Bow(float r, float from, float to, float x = 0, float y = 0)
    {
        var path = new SKPath();
        // Skia counts angles from the right, hence the 90 taken off. The second value is a sweep,
        // not an end angle, and the arc is left open.
        path.AddArc(new SKRect(x - r, y - r, x + r, y + r), from - 90, to - from);
        return path;
    }

    public static SKPath Moved(this SKPath path, float x, float y) => path.Changed(SKMatrix.CreateTranslation(x, y));

    public static SKPath Changed(this SKPath path, SKMatrix matrix)
    {
        // Transform changes a path in place, so it works on a copy and the caller's path can be
        // used again, as for mirror images.
        var copy = new SKPath(path);
        copy.Transform(matrix);
        return copy;
    }

    /// <summary>
    /// Needs at least one point and an even number of values: an empty array fails at MoveTo, an
    /// odd one at the last LineTo.
    /// </summary>
    private static SKPath Open(bool closed, float[] xy)
    {
        var path = new SKPath();
        path.MoveTo(xy[0], xy[1]);
        for (int i = 2; i < xy.Length; i += 2) path.LineTo(xy[i], xy[i + 1]);
        if (closed) path.Close();
        return path;
    }

    private static void Soften(SKPaint paint, float blur)
    {
        // The blur is the sigma of the mask filter, so the softness reaches beyond the shape's
        // edge. At 0 no filter is set and the edge is only antialiased.
        if (blur > 0) paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
    }
}
