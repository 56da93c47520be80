/*
 * Pictures lists the files for menus, windows and banners, made from the drawings of Signs,
 * Lettering, Ships and Title. The two tables at the top tie a file name to a sign, and Icon turns
 * each row into a picture. Mark and Banner draw within a layer of their own, because they erase
 * parts of what they have just drawn. The larger pictures, such as the thanks and the share frame,
 * are put together in methods of their own, from the back to the front.
 */
using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>The other pictures of menus, windows and banners: icons, marks, words, the title.</summary>
internal static class MenuPictures
{
    private const int kIcon = 96;
    /// <summary>
    /// As the scale of a sign it gives 80 of the 96 pixels, which leaves 8 at each edge.
    /// </summary>
    private const float kIconReach = 40;

    /// <summary>
    /// Each row makes two files, one in its colour and one in white with "_w" at the end, so
    /// "laser" gives ui_ply_type_icon_laser.png and ui_ply_type_icon_laser_w.png.
    /// </summary>
    private static readonly (string Name, Action<SKCanvas, SKColor> Sign, SKColor Color)[] s_shipIcons =
    [
        ("laser", Signs.Laser, new(90, 200, 255)), ("wide", Signs.Wide, new(120, 240, 160)), ("shield", Signs.Shield, new(255, 210, 90)),
        ("lockon", Signs.LockOn, new(255, 120, 110)), ("homing", Signs.Homing, new(210, 140, 255)), ("search", Signs.Search, new(110, 240, 240)),
    ];

    private static readonly (string Name, Action<SKCanvas, SKColor> Sign)[] s_specialIcons =
        [("decoy", Signs.Decoy), ("time", Signs.Clock), ("barrier", Signs.Barrier), ("homing_laser", Signs.HomingLaser), ("blade", Signs.Blade), ("spark", Signs.Spark)];

    /// <summary>
    /// In the crossed marks the sign must be drawn before Crossed, which cuts a gap into it for the
    /// bar.
    /// </summary>
    public static IEnumerable<Picture> Pictures =>
    [
        .. s_shipIcons.Select(i => Icon($"ui_ply_type_icon_{i.Name}.png", i.Sign, i.Color)),
        .. s_shipIcons.Select(i => Icon($"ui_ply_type_icon_{i.Name}_w.png", i.Sign, Ink.White)),
        .. s_specialIcons.Select(i => Icon($"ui_sp_icon_{i.Name}.png", i.Sign, Ink.White)),
        Picture.Square("ui_ply_type_icon_lock_w.png", 64, c => c.At(0, 0, 28, () => Signs.Padlock(c, Ink.White))),
        Picture.Square("ui_ply_type_icon_locked_w.png", 130, c => { c.Ring(0, 0, 60, 4, Ink.White); c.At(0, 0, 38, () => Signs.Padlock(c, Ink.White)); }),

        Picture.Square("ui_check_box.png", 48, c => c.Stroke(Pen.Gon(4, 22, 45), 2.4f, Ink.White)),
        Picture.Square("ui_check_mark.png", 48, c => Tick(c, 5.2f)),
        Picture.Square("ui_check_mark_already.png", 48, c => Tick(c, 2.6f)),
        Picture.Square("sys_select.png", 24, Corner),
        new("mn_line.png", 256, 16, c => { c.Shade(-128, -4, 256, 8, [Ink.White.Fade(0), Ink.White.Fade(0.25f), Ink.White.Fade(0)], null, true); c.Shade(-128, -1.3f, 256, 2.6f, [Ink.White.Fade(0), Ink.White, Ink.White, Ink.White.Fade(0)], [0, 0.12f, 0.88f, 1], true); }),
        Hud.Words("mn_cmn_new.png", 190, 60, "NEW", 66, 8),
        Mark("mn_nomiss_icon.png", Signs.Heart), Mark("mn_nobomb_icon.png", (c, ink) => { Signs.Burst(c, ink); Signs.Crossed(c, ink); }),
        Mark("mn_perfect_icon.png", Signs.Star), Mark("mn_nocontinue_icon.png", (c, ink) => { Signs.Retry(c, ink); Signs.Crossed(c, ink); }),
        Picture.Square("mn_link_icon.png", 128, c => c.At(0, 0, 56, () => Signs.Link(c, Ink.White))),
        Picture.Square("mn_title_share_frame.png", 120, ShareFrame),
        new("mn_recommend_app.png", 480, 160, Thanks),
        new("mn_title_logo_horizontal.png", 900, 300, Title.Draw),
        Banner("bg_extend.png", "EXTEND"), Banner("bg_bonus.png", "BONUS"),
    ];

    private static Picture Icon(string name, Action<SKCanvas, SKColor> sign, SKColor ink) => Picture.Square(name, kIcon, c => c.At(0, 0, kIconReach, () => sign(c, ink)));

    private static Picture Mark(string name, Action<SKCanvas, SKColor> sign) => Picture.Square(name, 64, c =>
    {
        // The layer keeps the cut of Crossed to this sign; without it, the canvas beneath would be
        // erased as well.
        c.SaveLayer();
        c.At(0, 0, 29, () => sign(c, Ink.White));
        c.Restore();
    });

    /// <summary>
    /// Both ticks follow the same way and differ in width alone, so they cover each other when
    /// swapped.
    /// </summary>
    private static void Tick(SKCanvas c, float width) => c.Stroke(Pen.Way(-15, 1, -4, 12, 16, -14), width, Ink.White);

    private static void Corner(SKCanvas c)
    {
        var corner = Pen.Way(-9, 10, -9, -9, 10, -9);
        // The wide, blurred line lies under the sharp one as a shine.
        c.Stroke(corner, 6, Ink.White.Fade(0.35f), SKBlendMode.SrcOver, 2);
        c.Stroke(corner, 2.6f, Ink.White);
    }

    private static void ShareFrame(SKCanvas c)
    {
        // A square with its corners at radius 81, turned by 45 degrees, has its sides 57.3 pixels
        // from the middle, just within the picture's 60.
        c.Stroke(Pen.Gon(4, 81, 45), 3, Ink.White);
        // The filled corner is the ground for the black link sign, so it has to be drawn first.
        c.Fill(Pen.Poly(58, 20, 58, 58, 20, 58), Ink.White.Fade(0.92f));
        c.At(43, 43, 10, () => Signs.Link(c, Ink.Black));
    }

    private static void Thanks(SKCanvas c)
    {
        // The plate ends 6 pixels from the edges, which is the room for the frame's line and
        // shine.
        var plate = Buttons.Hexagon(234, 74, 30);
        using (var shade = SKShader.CreateLinearGradient(new(0, -74), new(0, 74), [new(44, 30, 8), new(18, 10, 2)], SKShaderTileMode.Clamp)) c.Fill(plate, shade);
        Buttons.Frame(c, plate, 2.5f, Ink.Amber);
        // The texts are centred at 30 instead of 0, because the ship takes the left end of the
        // plate.
        c.Write("THANK YOU", 30, -20, 44, Ink.Amber, SKTextAlign.Center);
        c.Write("FOR PLAYING", 30, 28, 30, Ink.Letter, SKTextAlign.Center);
        Ships.Laser.Draw(c, -160, 0, 20, 0.5f, 0.6f);
    }

    /// <summary>A wide word between two lines, cut by fine slanted gaps: it flies over the stage.</summary>
    private static Picture Banner(string name, string text) => new(name, 700, 120, c =>
    {
        using var letters = Lettering.Word(text, 96, 22);
        using var word = letters.Moved(-letters.TightBounds.MidX, -letters.TightBounds.MidY);
        c.SaveLayer();
        c.Stroke(word, 5, Ink.White);
        c.Fill(word, Ink.White);
        // DstOut takes away opacity and ignores the colour: black at half strength leaves the gaps
        // half transparent. Each line leans 60 pixels to the right, so the first one, from -400,
        // crosses the middle height at -370, outside the picture's edge at -350.
        for (int x = -400; x < 400; x += 12) c.Line(x, 60, x + 60, -60, 1.6f, Ink.Black.Fade(0.5f), Ink.Black.Fade(0.5f), SKBlendMode.DstOut);
        c.Restore();
        // Drawn after the layer is closed, so the gaps don't cut these lines.
        foreach (int side in new[] { -1, 1 }) c.Line(-345, side * 54, 345, side * 54, 2.5f, Ink.White.Fade(0.8f));
    });
}
