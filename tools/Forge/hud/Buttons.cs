/*
 * Pictures lists every button picture with its file name, size and drawing action. Small makers
 * cover the families: Pair for a body with its frame, Sign for a lone sign, Icon for hexagons,
 * Touch for round buttons and Caption for words. Shapes are laid out in pixels about the middle of
 * the picture, while the drawings from Signs are about 2 units wide and are scaled up by At. The
 * game gets body and frame as separate files, so their outlines must agree.
 */
using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>Bodies and frames of all buttons, and the signs that stand on them. White where the game tints.</summary>
internal static class Buttons
{
    /// <summary>
    /// These inks are drawn into the pictures themselves, unlike the white that is left for
    /// tinting.
    /// </summary>
    private static readonly SKColor s_blue = new(96, 200, 255), s_green = new(96, 255, 170), s_gold = new(255, 200, 70);

    /// <summary>
    /// The list is built anew at each read. A shape given to Pair is made at that moment and used
    /// by two drawing actions, so neither may dispose it.
    /// </summary>
    public static IEnumerable<Picture> Pictures =>
    [
        .. Pair("large", 280, 76, Hexagon(134, 34, 26), 2.6f),
        .. Pair("reset", 150, 56, Hexagon(71, 24, 14), 1.8f),
        .. Pair("switch", 132, 80, Cut(62, 36, 14), 2),
        .. Pair("small", 80, 80, Cut(36, 36, 14), 1.8f),
        .. Pair("back", 157, 105, Pen.Poly(-72, 0, -38, -46, 74, -46, 56, 46, -38, 46), 2.4f, BackArrow),
        .. Pair("left", 100, 100, Pen.Poly(-44, 0, -14, -42, 38, -42, 26, 42, -14, 42), 2, c => Arrow(c, -1)),
        .. Pair("right", 100, 100, Pen.Poly(44, 0, 14, -42, -38, -42, -26, 42, 14, 42), 2, c => Arrow(c, 1)),
        new("ui_button_start_base.png", 176, 88, c => c.Fill(Hexagon(76, 32, 19), Ink.White)),
        new("ui_button_start_frame.png", 176, 88, c => Start(c, 0.3f)),
        new("ui_button_start_frame_r.png", 176, 88, c => Start(c, 0.6f)),
        Picture.Square("ui_button_info_base_on.png", 168, c => c.Disc(0, 0, 74, Ink.White)),
        Picture.Square("ui_button_info_frame.png", 168, c => { c.Ring(0, 0, 74, 7, Ink.White); c.Fill(Pen.Gon(6, 11, 0, 0, -36), Ink.White); c.Fill(Pen.Poly(-18, -16, 9, -16, 9, 34, 18, 34, 18, 44, -18, 44, -18, 34, -9, 34, -9, -6, -18, -6), Ink.White); }),
        Picture.Square("ui_button_close_base_on.png", 96, c => c.Disc(0, 0, 45, Ink.White)),
        Sign("ui_button_close_frame.png", 160, 62, Signs.Angle),
        Sign("ui_button_open_frame.png", 160, 62, (c, ink) => c.At(0, 0, 1, () => Signs.Angle(c, ink), 180)),
        Sign("ui_button_lang_frame.png", 200, 88, Signs.Globe),
        Sign("ui_button_social_frame.png", 170, 74, Signs.Hash),
        new("ui_button_developer_frame.png", 170, 150, c => c.At(0, 0, 68, () => Signs.Brackets(c, Ink.White))),

        Picture.Square("ui_button_icon_base.png", 160, c => c.Fill(Pen.Gon(6, 74), Ink.White)),
        Icon("replay_b", s_blue, Signs.ArrowUp), Icon("settings_b", s_blue, Signs.Sliders), Icon("others_b", s_blue, Signs.Dots), Icon("gameservice_b", s_blue, Signs.Podium),
        Icon("bonus", s_gold, Signs.Gift), Icon("action", Ink.White, Signs.Share),
        Icon("replay_g", s_green, Signs.ArrowUp), Icon("retry_g", s_green, Signs.Retry), Icon("action_g", s_green, Signs.Share),
        Icon("rate_w", Ink.White, Signs.Star), Icon("play_w", Ink.White, Signs.Play),
        Caption("lvup", "LEVEL UP"), Caption("retry", "RETRY"), Caption("share", "SHARE"),
        new("ui_button_gift_ap_frame.png", 143, 143, c => Gift(c, true)),
        new("ui_button_gift_ap_frame_nv.png", 143, 143, c => Gift(c, false)),

        Picture.Square("ui_button_icon_switch.png", 160, Switch),
        Touch("bomb", c => c.At(0, 0, 48, () => Signs.Burst(c, Ink.White))),
        Touch("sp1", c => Special(c, "1")),
        Touch("sp2", c => Special(c, "2")),
    ];

    /// <summary>A long hexagon with a point at the left and the right.</summary>
    public static SKPath Hexagon(float halfWidth, float halfHeight, float tip) =>
        Pen.Poly(-halfWidth + tip, -halfHeight, halfWidth - tip, -halfHeight, halfWidth, 0, halfWidth - tip, halfHeight, -halfWidth + tip, halfHeight, -halfWidth, 0);

    /// <summary>A frame as all buttons have it: a thin line in a faint shine.</summary>
    public static void Frame(SKCanvas c, SKPath shape, float width, SKColor ink)
    {
        // The blurred line comes first so that the sharp one lies on top. It reaches beyond the
        // shape, for which the picture needs room: for "large", half the shine is 3.12 pixels
        // before the blur, and 4 are free above and below.
        c.Stroke(shape, width * 2.4f, ink.Fade(0.28f), SKBlendMode.SrcOver, width);
        c.Stroke(shape, width, ink);
    }

    /// <summary>A rectangle without its upper left and lower right corner.</summary>
    private static SKPath Cut(float w, float h, float cut) => Pen.Poly(-w + cut, -h, w, -h, w, h - cut, w - cut, h, -w, h, -w, -h + cut);

    /// <summary>
    /// Body and frame use the same path and size, so they match when laid over each other. The
    /// sign, if there is one, goes into the frame picture only.
    /// </summary>
    private static IEnumerable<Picture> Pair(string name, int width, int height, SKPath shape, float line, Action<SKCanvas>? sign = null) =>
    [
        new($"ui_button_{name}_base.png", width, height, c => c.Fill(shape, Ink.White)),
        new($"ui_button_{name}_frame.png", width, height, c => { Frame(c, shape, line, Ink.White); sign?.Invoke(c); }),
    ];

    /// <summary>
    /// The reach is the scale of the sign: 62 turns its -1 to 1 into -62 to 62, which leaves 18
    /// pixels at each edge of a picture of 160. Line widths grow with it.
    /// </summary>
    private static Picture Sign(string name, int size, float reach, Action<SKCanvas, SKColor> draw) => Picture.Square(name, size, c => c.At(0, 0, reach, () => draw(c, Ink.White)));

    /// <summary>
    /// The ending of the name (_b, _g, _w) isn't read here; the colour comes from the ink alone, so
    /// the two must be kept in step.
    /// </summary>
    private static Picture Icon(string name, SKColor ink, Action<SKCanvas, SKColor> sign) => Picture.Square($"ui_button_icon_frame_{name}.png", 160, c =>
    {
        Frame(c, Pen.Gon(6, 74), 4, ink);
        c.At(0, 0, 40, () => sign(c, ink));
    });

    /// <summary>
    /// Words centres the text but doesn't shrink it, so a longer caption needs a look at the width
    /// of 220.
    /// </summary>
    private static Picture Caption(string name, string text) => Hud.Words($"ui_button_icon_label_{name}_w.png", 220, 40, text, 36, 2);

    private static Picture Touch(string name, Action<SKCanvas> sign) => Picture.Square($"ui_button_icon_{name}.png", 160, c =>
    {
        c.Ring(0, 0, 74, 4, Ink.White);
        // Angles count from the top. The arcs run over 30-60, 120-150, 210-240 and 300-330
        // degrees, which leaves gaps at the top, the bottom and both sides.
        for (int i = 0; i < 4; i++) c.Stroke(Pen.Bow(66, i * 90 + 30, i * 90 + 60), 2.5f, Ink.White.Fade(0.6f));
        sign(c);
    });

    /// <summary>It usually stands over the stage's name, for which the ring is open below.</summary>
    private static void Switch(SKCanvas c)
    {
        const float kOpen = 118;
        // The ring covers 236 degrees, so 124 stay open at the bottom.
        c.Stroke(Pen.Bow(74, -kOpen, kOpen), 4, Ink.White);
        // Only the upper two of the arcs that Touch draws; the lower ones would begin at 120
        // degrees, already in the opening.
        foreach (int side in new[] { -1, 1 }) c.Stroke(Pen.Bow(66, side * 45 - 15, side * 45 + 15), 2.5f, Ink.White.Fade(0.6f));
        c.At(0, -12, 42, () => Signs.Switch(c, Ink.White));
    }

    private static void Special(SKCanvas c, string digit)
    {
        c.Stroke(Pen.Star(6, 56, 36), 4, Ink.White);
        c.Write(digit, 0, 0, 50, Ink.White, SKTextAlign.Center);
    }

    private static void BackArrow(SKCanvas c)
    {
        c.Stroke(Pen.Way(-16, -18, -36, 0, -16, 18), 4, Ink.White);
        c.Line(-36, 0, 36, 0, 4, Ink.White);
    }

    /// <summary>
    /// The side mirrors the arrow: 1 puts the tip at x = 12 and the ends at -8, and -1 puts them at
    /// -12 and 8.
    /// </summary>
    private static void Arrow(SKCanvas c, int side) => c.Stroke(Pen.Way(-side * 8, -18, side * 12, 0, -side * 8, 18), 4.5f, Ink.White);

    private static void Start(SKCanvas c, float shine)
    {
        // Must be the same hexagon as in ui_button_start_base.png, or the frame won't fit its
        // body.
        var shape = Hexagon(76, 32, 19);
        c.Stroke(shape, 6, Ink.White.Fade(shine), SKBlendMode.SrcOver, 5);
        c.Stroke(shape, 2, Ink.White);
        c.Write("START", 0, 0, 26, Ink.White, SKTextAlign.Center);
    }

    private static void Gift(SKCanvas c, bool hasVideo)
    {
        Frame(c, Pen.Gon(6, 68), 3, s_gold);
        c.At(0, -12, 32, () => Signs.Gift(c, s_gold));
        // With the play sign the letters move 8 pixels to the left, so that both together stand
        // about the middle.
        c.Write("AP", hasVideo ? -8 : 0, 38, 24, s_gold, SKTextAlign.Center);
        if (hasVideo) c.At(20, 38, 8, () => Signs.Play(c, s_gold));
    }
}
