using SkiaSharp;

namespace Quorvane.Forge;

internal sealed partial class Craft
{
    private const float kWindow = 0.72f, kWindowCorner = 0.1f, kSmall = 60, kMiddle = 140, kGlowReach = 0.62f, kDotWhite = 0.16f;
    private const float kFinestDots = 4; // units between dots on screen

    private static readonly SKColor s_plateTop = new(66, 62, 76), s_plateBottom = new(24, 20, 32);
    private static readonly SKColor s_lightPlateTop = new(255, 255, 255), s_lightPlateBottom = new(142, 164, 196), s_seam = new(10, 26, 52, 210);

    private SKColor Tint => Side switch { Side.Air => Ink.Air, Side.Ground => Ink.Ground, _ => Ink.Ship };

    /// <summary>The width of the outline in picture pixels: thin, yet never lost at the craft's usual scale.</summary>
    private float OutlineWidth
    {
        get
        {
            float length = MathF.Max(Width, Height) * Usual;
            return (Side == Side.Player || length < kSmall ? 0.7f : length < kMiddle ? 0.85f : 1) / Usual;
        }
    }

    /// <summary>Whether the dots are painted into the body: the game draws them under a living ship or block, not under an enemy.</summary>
    private bool HasPaintedDots => Side != Side.Player && !Name.StartsWith("kO");

    /// <summary>The body picture: armour with a window over every dot, plates, lines, outline and lamps.</summary>
    public void DrawBody(SKCanvas c)
    {
        float line = OutlineWidth;
        bool player = Side == Side.Player;
        using var windows = HasPaintedDots ? PaintedDots() : Windows();
        c.Fill(Hull.Op(windows, SKPathOp.Difference), Ink.Armour);
        c.Save();
        c.ClipPath(Hull, SKClipOperation.Intersect, true);
        c.Stroke(Hull, line * 6, SKColors.Black.Fade(0.45f), SKBlendMode.SrcOver, line * 1.4f);
        c.Restore();
        if (HasPaintedDots) c.Fill(windows, Ink.Mix(Tint, SKColors.White, kDotWhite));
        foreach (var plate in m_plates)
        {
            var (top, bottom) = player ? (-Height / 2f, Height / 2f) : (plate.Bounds.Top, plate.Bounds.Bottom);
            using var shade = SKShader.CreateLinearGradient(new(0, top), new(0, bottom),
                player ? [s_lightPlateTop, s_lightPlateBottom] : [s_plateTop, s_plateBottom], SKShaderTileMode.Clamp);
            c.Fill(plate, shade);
            if (!player) c.Stroke(plate, line * 0.5f, SKColors.White.Fade(0.5f));
        }
        foreach (var l in m_lines) c.Stroke(l, line * 0.5f, player ? s_seam : SKColors.White.Fade(0.6f));
        c.Stroke(Hull, line * 2, Ink.Mix(Tint, SKColors.White, player ? 0 : 0.7f).Fade(0.25f), SKBlendMode.SrcOver, line);
        c.Stroke(Hull, line, SKColors.White.Fade(0.92f));
        foreach (var (x, y, r) in m_lamps)
        {
            c.Glow(x, y, r * 3, Tint);
            c.Disc(x, y, r, Ink.Mix(Tint, SKColors.White, 0.8f));
            c.Ring(x, y, r * 1.6f, line * 0.5f, SKColors.White.Fade(0.7f));
        }
    }

    /// <summary>The outline alone, for the flash round a craft.</summary>
    public void DrawOutline(SKCanvas c)
    {
        c.Stroke(Hull, OutlineWidth * 2.6f, SKColors.White.Fade(0.3f), SKBlendMode.SrcOver, OutlineWidth);
        c.Stroke(Hull, OutlineWidth * 1.3f, SKColors.White);
    }

    /// <summary>The whole craft as it looks in a play, for pictures that show one: glow, dots, body.</summary>
    public void Draw(SKCanvas c, float x, float y, float turn = 180, float scale = 0, float glow = 1, SKColor? color = null)
    {
        var tint = color ?? Tint;
        c.At(x, y, scale == 0 ? Usual : scale, () =>
        {
            if (glow > 0) c.Glow(0, 0, MathF.Max(Width, Height) * kGlowReach + 8 / Usual, tint.Fade(0.4f * glow), SKBlendMode.Plus);
            if (!HasPaintedDots)
            {
                using var windows = Windows();
                c.Fill(windows, tint.Fade(0.9f), SKBlendMode.Plus);
            }
            DrawBody(c);
        }, turn);
    }

    public void DrawShadow(SKCanvas c, float x, float y, float turn, SKColor color, float blur) =>
        c.At(x, y, Usual, () => c.Fill(Hull, color, SKBlendMode.SrcOver, blur / Usual), turn);

    private SKPath Windows() => Windows(DotLayouts.Grids[Slot].Pitch, DotLayouts.Dots(Slot));

    private static SKPath Windows(float pitch, IEnumerable<SKPoint> dots)
    {
        var windows = new SKPath();
        float r = pitch * kWindow / 2, corner = pitch * kWindowCorner;
        foreach (var p in dots) windows.AddRoundRect(new SKRoundRect(new SKRect(p.X - r, p.Y - r, p.X + r, p.Y + r), corner));
        return windows;
    }

    /// <summary>
    /// Dots that would melt into a mesh at the craft's usual scale are painted four in one, as large squares that end at the
    /// outline. The dots that fly out in a burst begin at their quarters.
    /// </summary>
    private SKPath PaintedDots()
    {
        var layout = DotLayouts.Grids[Slot];
        if (layout.Pitch * Usual >= kFinestDots) return Windows();
        var large = layout.Reduced;
        using var windows = Windows(large.Pitch, large.Cells(Hull, large.IsMostlyOn));
        using var rim = new SKPath();
        using (var p = new SKPaint { IsStroke = true, StrokeWidth = OutlineWidth * 3 }) p.GetFillPath(Hull, rim);
        return windows.Op(Hull, SKPathOp.Intersect).Op(rim, SKPathOp.Difference);
    }
}
