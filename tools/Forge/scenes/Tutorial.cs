using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>The pictures of the tutorial, without a word of any language. The game draws the player's controls into free places. Drawn in units of the play-field, two pixels each.</summary>
internal static class Tutorial
{
    private const float kPixels = 2;

    private static readonly SKColor s_top = new(26, 24, 62), s_bottom = new(6, 30, 42), s_line = new(110, 220, 240);

    public static IEnumerable<Picture> Pictures =>
    [
        .. Controls.Pictures,
        Large("1_1", CoreOnly), Large("1_4", Bombing), Large("1_5", Harvest), Large("1_6", Screen), Large("2_1", Multiplier), Large("2_3", Doubled), Large("4_1", Change),
        Gauge("5_3", "SPARK", Signs.Spark), Gauge("6_3", "BARRIER", Signs.Barrier), Gauge("7_3", "H.LASER", Signs.HomingLaser),
        Gauge("8_3", "BLADE", Signs.Blade), Gauge("9_3", "TIME", Signs.Clock), Gauge("10_3", "DECOY", Signs.Decoy),
    ];

    private static Picture Large(string name, Action<SKCanvas> draw) => Framed(name, 560, 400, draw);

    private static Picture Framed(string name, int width, int height, Action<SKCanvas> draw) => new($"tutorial_{name}.png", width, height, c => c.At(0, 0, kPixels, () =>
    {
        float w = width / kPixels / 2 - 1, h = height / kPixels / 2 - 1;
        var frame = Pen.Poly(-w + 8, -h, w, -h, w, h - 8, w - 8, h, -w, h, -w, -h + 8);
        c.Save();
        c.ClipPath(frame, SKClipOperation.Intersect, true);
        c.Shade(-w, -h, w * 2, h * 2, [s_top, s_bottom]);
        for (float x = -w; x < w; x += 20) c.Line(x, -h, x, h, 0.5f, s_line.Fade(0.1f));
        for (float y = -h; y < h; y += 20) c.Line(-w, y, w, y, 0.5f, s_line.Fade(0.1f));
        draw(c);
        c.Restore();
        c.Stroke(frame, 0.8f, Ink.Amber.Fade(0.8f));
    }));

    private static void Bullet(SKCanvas c, float x, float y) => EnemyShots.Draw(c, "kCircle", "kMagenta", x, y);

    /// <summary>The ship at three times its size: only the core is marked.</summary>
    private static void CoreOnly(SKCanvas c)
    {
        c.At(0, 14, 3, () => { Ships.Laser.Draw(c, 0, 0, 0); PlayScene.Core(c, 0, 0); });
        c.Ring(0, 14, 24, 1, Ink.Cyan);
        c.Stroke(Pen.Way(17, -3, 44, -30, 104, -30), 1, Ink.Cyan);
        c.At(118, -30, 2.2f, () => PlayScene.Core(c, 0, 0));
        foreach (var (x, y) in new[] { (-36f, 34f), (32, 52), (-12, -52), (-76, -14), (-104, -60), (-50, -74), (90, 40), (58, -70) }) Bullet(c, x, y);
    }

    private static void Bombing(SKCanvas c)
    {
        c.Glow(46, 0, 96, Ink.Bomb.Fade(0.7f), SKBlendMode.Plus);
        c.Ring(46, 0, 74, 1.6f, Ink.Amber);
        c.Ring(46, 0, 84, 0.6f, Ink.White.Fade(0.7f));
        for (int i = 0; i < 24; i++) c.At(46, 0, 1, () => c.Line(0, -26, 0, -66, 1.2f, Ink.White.Fade(0.8f), Ink.Bomb.Fade(0), SKBlendMode.Plus), i * 15);
        Ships.Laser.Draw(c, 46, 0, 0);
        Pointer(c, -62, 0, -38);
    }

    private static void Harvest(SKCanvas c)
    {
        for (int i = 0; i < 14; i++)
        {
            float x = -122 + i % 7 * 16, y = -62 + i / 7 * 20 + i % 3 * 7;
            Bullet(c, x, y);
        }
        Pointer(c, -8, -52, 14);
        for (int i = 0; i < 22; i++)
        {
            float t = i / 21f, x = 34 + 80 * MathF.Sin(t * 2.6f), y = -74 + 136 * t;
            PlayScene.Item(c, x + 10 * (Tiles.Noise(i, 5) - 0.5f), y, t > 0.6f ? 7.5f : 10, i * 33, t > 0.6f ? Ink.ItemTaken : Ink.Item);
        }
        Ships.Laser.Draw(c, 60, 72, 0);
    }

    /// <summary>The whole screen, its parts numbered as the text beside it counts them.</summary>
    private static void Screen(SKCanvas c)
    {
        const float kScale = 0.335f, kLabelX = 92, kLabelStep = 34;
        float left = -160 * kScale, top = -284 * kScale;
        c.Save();
        c.ClipRect(new SKRect(left, top, -left, -top));
        c.At(left, top, kScale, () => { PlayScene.Draw(c); Display(c); });
        c.Restore();
        c.Stroke(Pen.Poly(left, top, -left, top, -left, -top, left, -top), 0.8f, Ink.Letter);
        (float X, float Y)[] parts = [(212, 20), (206, 46), (300, 522), (16, 20), (16, 46), (6, 150)];
        for (int i = 0; i < parts.Length; i++)
        {
            float x = left + parts[i].X * kScale, y = top + parts[i].Y * kScale, labelX = i < 3 ? kLabelX : -kLabelX, labelY = -74 + i % 3 * kLabelStep;
            if (i == 2) labelY = y;
            c.Line(x, y, labelX - MathF.Sign(labelX) * 9, labelY, 0.7f, Ink.Cyan);
            c.Disc(x, y, 1.6f, Ink.Cyan);
            c.Stroke(Pen.Gon(6, 10, 0, labelX, labelY), 0.9f, Ink.Cyan);
            c.Write((i + 1).ToString(), labelX, labelY, 13, Ink.Letter, SKTextAlign.Center);
        }
    }

    private static void Display(SKCanvas c)
    {
        for (int i = 0; i < 3; i++) c.Fill(Pen.Poly(0, -7, 2, -1, 6, 4.5f, 0, 5, -6, 4.5f, -2, -1).Moved(22 + 13 * i, 20), Ink.Letter);
        for (int i = 0; i < 5; i++) c.Fill(Pen.Gon(6, 7, 0, 22 + 13.66f * i, i % 2 == 0 ? 42 : 51), Ink.Bomb.Fade(i < 3 ? 1 : 0.25f));
        c.Write("12 486 350", 160, 20, 13, Ink.White, SKTextAlign.Center);
        c.Write("152.4%", 160, 46, 24, new(255, 148, 26), SKTextAlign.Center);
        c.Box(15, 68, 290, 1.5f, Ink.White);
        c.Box(1, 90, 5, 110, Ink.Bomb);
        Hud.Panel(c);
        foreach (var (x, y, label, value) in new[] { (20f, 496f, "HIGH SCORE", "48 210 900"), (188, 496, "STAGE SCORE", "3 904 120"), (20, 522, "EXTEND", "7 513 650"), (188, 522, "ITEM", "1 284") })
        {
            c.Write(label, x, y, 9, Ink.Amber);
            c.Write(value, x + 112, y + 12, 9, Ink.White, SKTextAlign.Right);
        }
    }

    private static void Multiplier(SKCanvas c)
    {
        string[] steps = ["100%", "125%", "150%"];
        for (int i = 0; i < steps.Length; i++)
        {
            float x = -88 + i * 88, size = 17 + i * 4;
            c.Write(steps[i], x, -38, size, Ink.Mix(Ink.Letter, new(255, 122, 2), i / 2f), SKTextAlign.Center);
            if (i < 2) Pointer(c, x + 32, -38, x + 54);
            for (int k = 0; k <= i * 3 + 1; k++) PlayScene.Item(c, x - 22 + k % 4 * 15, 8 + k / 4 * 15, 9, k * 41, Ink.ItemTaken);
        }
        c.At(0, 68, 1, () => PlayScene.Ship(c, 0, 0));
    }

    private static void Doubled(SKCanvas c)
    {
        foreach (int side in new[] { -1, 1 })
        {
            float x = side * 66;
            if (side > 0)
            {
                c.Glow(x, -34, 56, Ink.Bomb.Fade(0.8f), SKBlendMode.Plus);
                c.Ring(x, -34, 42, 1.4f, Ink.Amber);
            }
            else PlayScene.Fire(c, x, 74, 5);
            HeavyCraft.Cruiser.Draw(c, x, -34, 180, 0.38f);
            c.Write(side > 0 ? "x2" : "x1", x + 44, 24, 34, side > 0 ? Ink.Amber : Ink.Letter, SKTextAlign.Center);
            Ships.Laser.Draw(c, x, 72, 0);
        }
        c.Line(0, -90, 0, 90, 0.6f, Ink.Amber.Fade(0.5f));
    }

    private static void Change(SKCanvas c)
    {
        c.At(-74, -22, 2, () => Ships.Laser.Draw(c, 0, 0, 0));
        c.At(74, -22, 2, () => Ships.Wide.Draw(c, 0, 0, 0));
        c.Glow(0, -22, 40, Ink.Cyan.Fade(0.35f), SKBlendMode.Plus);
        c.At(0, -22, 20, () => Signs.Switch(c, Ink.Cyan));
    }

    private static Picture Gauge(string name, string label, Action<SKCanvas, SKColor> sign) => Framed(name, 480, 240, c =>
    {
        var ready = new SKColor(255, 122, 2);
        var charging = new SKColor(26, 204, 204);
        foreach (var (y, rate) in new[] { (-28f, 0.55f), (18f, 1f) })
        {
            var color = rate < 1 ? charging : ready;
            c.At(-88, y, 14, () => sign(c, color));
            c.Fill(Pen.Poly(-62, y - 5, 82, y - 5, 86, y + 5, -58, y + 5), Ink.Black.Fade(0.7f));
            c.Fill(Pen.Poly(-61, y - 4, -61 + 142 * rate, y - 4, -57.8f + 142 * rate, y + 4, -57.8f, y + 4), color);
            for (float x = -54; x < 82; x += 7.2f) c.Line(x - 1.6f, y - 4, x + 1.6f, y + 4, 0.8f, Ink.Black.Fade(0.55f));
            if (rate < 1) c.Glow(-59 + 142 * rate, y, 10, Ink.White, SKBlendMode.Plus);
            else { c.Glow(102, y, 16, ready.Fade(0.8f), SKBlendMode.Plus); c.Stroke(Pen.Way(95, y, 100, y + 6, 110, y - 7), 2.6f, Ink.Letter); }
        }
        c.Write(label, 0, 44, 13, Ink.Letter, SKTextAlign.Center);
    });

    private static void Pointer(SKCanvas c, float from, float y, float to)
    {
        c.Line(from, y, to, y, 1.4f, Ink.Cyan.Fade(0.2f), Ink.Cyan);
        c.Stroke(Pen.Way(to - 6, y - 6, to, y, to - 6, y + 6), 1.4f, Ink.Cyan);
    }
}
