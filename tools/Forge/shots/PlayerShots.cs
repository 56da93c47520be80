using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>
/// The player's shots: white for the game to tint, pale, long, without core or rim, always weaker than the enemy's fire.
/// They follow each other so closely that their bodies would join into bars, so only the heads are bright.
/// The game stretches most of them to a fraction of their width, so they are drawn wide here.
/// </summary>
internal static class PlayerShots
{
    private const int kSize = 128, kBandWidth = 64, kBandHeight = 256;
    private const float kHead = 0.62f, kTail = 0;

    private static readonly SKColor[] s_profile = [Ink.White.Fade(0.55f), Ink.White.Fade(0.42f), Ink.White.Fade(0.16f), Ink.White.Fade(0.05f), Ink.White.Fade(0)];

    public static IEnumerable<Picture> Pictures =>
    [
        Shot("kLaserPly", c => Ray(c, Pen.Poly(0, -63, 5, -46, 2.5f, 63, -2.5f, 63, -5, -46), 0.42f, 0, 3)),
        Shot("kLaserAura", c => Ray(c, Pen.Poly(0, -60, 40, -30, 26, 60, -26, 60, -40, -30), 0.3f, 0, 12)),
        Shot("kWide", c => Ray(c, Pen.Poly(0, -60, 15, -30, 8, 56, -8, 56, -15, -30))),
        Shot("kLockOnPly", c => { foreach (int x in new[] { -26, 26 }) Ray(c, Pen.Poly(x, -58, x + 9, -26, x + 9, 56, x - 9, 56, x - 9, -26)); }),
        Shot("kLockOnPlyAim", c => Ray(c, Pen.Poly(0, -56, 32, 40, 0, 14, -32, 40))),
        Shot("kLockOnOpt", c => Ray(c, Pen.Poly(0, -62, 14, -30, 5, 62, -5, 62, -14, -30))),
        Shot("kShield", c => Ray(c, Pen.Poly(0, -18, 34, -11, 61, 13, 34, 4, 0, 0, -34, 4, -61, 13, -34, -11), 0.55f, 0.15f, 3)),
        Shot("kHomingPlyHead", c => Missile(c, 1)),
        new("kHomingPlyTrail", kSize, kSize, c => Band(c, kSize, kSize, 0.5f, 0.5f)),
        Shot("kHomingOptHead", c => Missile(c, 0.8f)),
        Shot("kSearchPly", c => Ray(c, Pen.Poly(0, -56, 14, 4, 19, 26, 12, 42, 0, 50, -12, 42, -19, 26, -14, 4))),
        Shot("kSearchOpt", c => Ray(c, Pen.Poly(0, -62, 9, -40, 4, 62, -4, 62, -9, -40))),
        Shot("kBladeInvisible", _ => { }),
        Shot("kBladeImpact", Wave),
        Shot("kLockOnBomb", c => { c.Glow(0, -30, 32, Ink.White.Fade(0.2f)); Ray(c, Pen.Poly(0, -60, 12, -34, 7, 56, -7, 56, -12, -34), 0.5f); }),
        Shot("kHomingBomb", c => { c.Glow(0, 0, 62, Ink.White.Fade(0.4f)); Missile(c, 1.15f); }),
        Shot("kExplosion", c => Burst(c, 0)),
        Shot("kExplosionBomb", c => Burst(c, 12)),
        new("kHomingLaser", kBandWidth, kBandHeight, HomingLaser),
        new("kBladeImpactTrail", kBandWidth, kBandHeight, c => Band(c, kBandWidth, kBandHeight, 0.7f, 0)),
        new("kBladeTrail", kBandWidth, kBandHeight, BladeTrail),
        Shot("kOptLaserHead", c => { c.Glow(0, 0, 62, Ink.White.Fade(0.8f)); c.Disc(0, 0, 20, Ink.White.Fade(0.85f), SKBlendMode.SrcOver, 4); }),
        new("kOptLaserLine", kBandWidth, kBandHeight, c => Pulses(c, 0.34f)),
        new("kOptLaserLineBold", kBandWidth, kBandHeight, c => Pulses(c, 0.6f)),
        Shot("kFiringBase", c => c.Glow(0, 0, 64, Ink.White)),
    ];

    private static Picture Shot(string name, Action<SKCanvas> draw) => Picture.Square(name, kSize, draw);

    /// <summary>A shape that fades soon behind its head, in a soft shine.</summary>
    private static void Ray(SKCanvas c, SKPath path, float head = kHead, float tail = kTail, float shine = 6)
    {
        const float kEdge = 1.2f;
        c.SaveLayer();
        c.Fill(path, Ink.White.Fade(0.4f), SKBlendMode.SrcOver, shine);
        c.Fill(path, Ink.White, SKBlendMode.SrcOver, kEdge);
        SKRect box = path.Bounds;
        SKColor body = Ink.White.Fade(tail + (head - tail) * 0.22f);
        c.Shade(-kSize / 2, box.Top - shine, kSize, box.Height + shine * 2, [Ink.White.Fade(head), Ink.White.Fade(head), body, Ink.White.Fade(tail)], [0, 0.12f, 0.5f, 1], false, SKBlendMode.DstIn);
        c.Restore();
    }

    private static void Missile(SKCanvas c, float scale) =>
        c.At(0, 0, scale, () => Ray(c, Pen.Poly(0, -50, 15, -18, 15, 24, 28, 50, 8, 42, -8, 42, -28, 50, -15, 24, -15, -18), 0.95f, 0.45f));

    private static void Wave(SKCanvas c)
    {
        Ray(c, Pen.Poly(0, -28, 30, -20, 61, 12, 34, -4, 0, -10, -34, -4, -61, 12, -30, -20), 0.95f, 0.4f, 5);
        c.Stroke(Pen.Way(-46, 22, -26, 8, 0, 2, 26, 8, 46, 22), 2, Ink.White.Fade(0.45f), SKBlendMode.SrcOver, 1);
    }

    private static void Burst(SKCanvas c, int rays)
    {
        for (int i = 0; i < rays; i++)
            c.At(0, 0, 1, () => c.Fill(Pen.Poly(0, i % 2 == 0 ? -63 : -52, 3.4f, -14, -3.4f, -14), Ink.White.Fade(0.6f), SKBlendMode.SrcOver, 1), i * 360f / rays);
        c.Glow(0, 0, rays > 0 ? 56 : 62, Ink.White.Fade(0.75f));
        c.Ring(0, 0, 42, 3, Ink.White.Fade(0.7f), SKBlendMode.SrcOver, 1);
        c.Ring(0, 0, 50, 1.5f, Ink.White.Fade(0.4f));
        c.Disc(0, 0, 16, Ink.White.Fade(0.6f), SKBlendMode.SrcOver, 6);
    }

    /// <summary>A band with soft sides, its strength changing from top to bottom.</summary>
    private static void Band(SKCanvas c, float width, float height, float top, float bottom)
    {
        c.SaveLayer();
        c.Shade(-width / 2, -height / 2, width, height, [Ink.White.Fade(0), Ink.White.Fade(0.25f), Ink.White, Ink.White.Fade(0.25f), Ink.White.Fade(0)], [0, 0.3f, 0.5f, 0.7f, 1], true);
        c.Shade(-width / 2, -height / 2, width, height, [Ink.White.Fade(top), Ink.White.Fade(bottom)], null, false, SKBlendMode.DstIn);
        c.Restore();
    }

    private static void BladeTrail(SKCanvas c)
    {
        Band(c, kBandWidth, kBandHeight, 0.8f, 0);
        for (int x = -18; x <= 18; x += 12) c.Shade(x - 0.8f, -128, 1.6f, 250, [Ink.White.Fade(0.5f), Ink.White.Fade(0)]);
    }

    /// <summary>A beam with a round head: the cap has the beam's own profile, so no step shows where they meet.</summary>
    private static void HomingLaser(SKCanvas c)
    {
        const float kHeadAt = -96, kMiddle = 0.3f, kFadeTo = 0.15f;
        c.SaveLayer();
        c.Save();
        c.ClipRect(new SKRect(-32, kHeadAt, 32, 128));
        Beam(c, kMiddle);
        c.Restore();
        c.Save();
        c.ClipRect(new SKRect(-32, -128, 32, kHeadAt));
        using var shade = SKShader.CreateRadialGradient(new(0, kHeadAt), 32, s_profile, Profile(kMiddle), SKShaderTileMode.Clamp);
        using (var p = new SKPaint { Shader = shade }) c.DrawRect(-32, -128, 64, 32, p);
        c.Restore();
        c.Shade(-32, -128, 64, kBandHeight, [Ink.White, Ink.White.Fade(kFadeTo)], null, false, SKBlendMode.DstIn);
        c.Restore();
        c.Glow(0, kHeadAt + 6, 24, Ink.White.Fade(0.8f));
    }

    /// <summary>Where, from the middle to the side, a beam takes the strengths above.</summary>
    private static float[] Profile(float middle) => [0, middle * 0.8f, middle * 1.15f, middle + (1 - middle) * 0.5f, 1];

    /// <summary>A beam that is hardly there between the pulses which run up in it, so that it hides nothing for long.</summary>
    private static void Pulses(SKCanvas c, float middle)
    {
        const int kPulses = 2;
        const float kLength = (float)kBandHeight / kPulses;
        c.SaveLayer();
        Beam(c, middle);
        using var shade = SKShader.CreateLinearGradient(
            new(0, -kBandHeight / 2f), new(0, -kBandHeight / 2f + kLength), [Ink.White.Fade(0.5f), Ink.White, Ink.White.Fade(0.4f), Ink.White.Fade(0.2f), Ink.White.Fade(0.5f)], [0, 0.06f, 0.35f, 0.92f, 1], SKShaderTileMode.Repeat);
        using var p = new SKPaint { Shader = shade, BlendMode = SKBlendMode.DstIn };
        c.DrawRect(-kBandWidth / 2f, -kBandHeight / 2f, kBandWidth, kBandHeight, p);
        c.Restore();
    }

    /// <summary>A straight beam that repeats from top to bottom, with faint streaks that show it run.</summary>
    private static void Beam(SKCanvas c, float middle)
    {
        const float kHalf = kBandHeight / 2f;
        foreach (int side in new[] { -1, 1 })
        {
            using var shade = SKShader.CreateLinearGradient(new(0, 0), new(side * 32, 0), s_profile, Profile(middle), SKShaderTileMode.Clamp);
            using var p = new SKPaint { Shader = shade };
            c.DrawRect(side < 0 ? -32 : 0, -kHalf, 32, kBandHeight, p);
        }
        for (int i = -1; i <= 1; i++)
            foreach (var (x, y, length) in new[] { (-0.5f, 0f, 150f), (0.25f, 70, 180), (0.6f, 160, 130), (-0.1f, 190, 110) })
                c.Fill(Pen.Oval(2.4f, length / 2, x * 32 * middle, i * kBandHeight + y + length / 2 - kHalf), Ink.White.Fade(0.4f), SKBlendMode.SrcOver, 1.2f);
    }
}
