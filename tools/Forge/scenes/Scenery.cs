using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>The place of the first chapter, blocks that rise from a floor of glass, for pictures that show a play. In units of the play-field.</summary>
internal static class Scenery
{
    private const float kWidth = 320, kHeight = 568, kEyeY = 69, kEyeZ = -20, kLens = 491.9f, kHalf = 4.75f, kFog = 0.8f;

    private static readonly SKColor s_top = new(0xff201c52), s_bottom = new(0xff062836), s_lit = new(0xff18526c), s_edge = new(0xff6edcf0), s_haze = new(0xff603cb4);
    private static readonly SKColor s_side = Ink.Mix(s_bottom, s_top, 0.35f), s_glass = Ink.Mix(s_bottom, s_lit, 0.4f).WithAlpha(130);
    private static readonly float s_length = MathF.Sqrt(kEyeY * kEyeY + 50 * 50), s_forwardY = -kEyeY / s_length, s_forwardZ = 50 / s_length;

    public static void Draw(SKCanvas c)
    {
        c.Shade(0, 0, kWidth, kHeight, [s_top, s_bottom]);
        var blocks = (from row in Enumerable.Range(-2, 20)
                      from column in Enumerable.Range(-9, 19)
                      let side = MathF.Abs(column + MathF.Sin(row * 0.45f) * 1.4f) / 5.5f
                      let height = (side - 0.5f) * 24 + (Tiles.Noise(column, row) - 0.5f) * 13
                      where height > -13
                      orderby column * column + (row + 2) * (row + 2) descending
                      select (X: column * 10f, Z: row * 10f, Height: height)).ToList();
        foreach (var b in blocks.Where(b => b.Height <= 0)) Block(c, b.X, b.Z, b.Height, -16);
        c.Fill(Face((-95, 0, -32), (95, 0, -32), (95, 0, 190), (-95, 0, 190)), s_glass);
        for (int i = -9; i <= 10; i++) Joint(c, (i * 10 - 5, 0, -32), (i * 10 - 5, 0, 190));
        for (int i = -2; i <= 18; i++) Joint(c, (-95, 0, i * 10 - 5), (95, 0, i * 10 - 5));
        foreach (var b in blocks.Where(b => b.Height > 0)) Block(c, b.X, b.Z, b.Height, 0);
        Air(c);
    }

    private static SKPoint Project(float x, float y, float z)
    {
        float dy = y - kEyeY, dz = z - kEyeZ, depth = dy * s_forwardY + dz * s_forwardZ, up = dy * s_forwardZ - dz * s_forwardY;
        return new(kWidth / 2 + kLens * x / depth, kHeight / 2 - kLens * up / depth);
    }

    private static SKPath Face(params (float X, float Y, float Z)[] corners) =>
        Pen.Poly([.. corners.Select(p => Project(p.X, p.Y, p.Z)).SelectMany(p => new[] { p.X, p.Y })]);

    private static void Joint(SKCanvas c, (float X, float Y, float Z) from, (float X, float Y, float Z) to)
    {
        SKPoint a = Project(from.X, from.Y, from.Z), b = Project(to.X, to.Y, to.Z);
        c.Line(a.X, a.Y, b.X, b.Y, 0.5f, s_edge.Fade(0.2f), s_edge.Fade(from.X == to.X ? 0.03f : 0.2f), SKBlendMode.Plus);
    }

    private static void Block(SKCanvas c, float x, float z, float height, float foot)
    {
        float fog = Math.Clamp((z + 10) / 180, 0, 1) * kFog, lit = 0.5f + 0.35f * (Tiles.Noise((int)x + 7, (int)z) - 0.5f), near = 1 - fog;
        SKColor Tone(float light) => Ink.Mix(Ink.Mix(s_side, s_lit, light), s_top, fog);
        if (x < -kHalf) Wall(c, Face((x + kHalf, height, z - kHalf), (x + kHalf, height, z + kHalf), (x + kHalf, foot, z + kHalf), (x + kHalf, foot, z - kHalf)), Tone(0));
        if (x > kHalf) Wall(c, Face((x - kHalf, height, z - kHalf), (x - kHalf, height, z + kHalf), (x - kHalf, foot, z + kHalf), (x - kHalf, foot, z - kHalf)), Tone(0.3f));
        Wall(c, Face((x - kHalf, height, z - kHalf), (x + kHalf, height, z - kHalf), (x + kHalf, foot, z - kHalf), (x - kHalf, foot, z - kHalf)), Tone(0.08f));

        var top = Face((x - kHalf, height, z - kHalf), (x + kHalf, height, z - kHalf), (x + kHalf, height, z + kHalf), (x - kHalf, height, z + kHalf));
        using (var shade = SKShader.CreateLinearGradient(new(top.Bounds.Left, top.Bounds.Top), new(top.Bounds.Right, top.Bounds.Bottom), [Tone(lit + 0.22f), Tone(lit - 0.12f)], SKShaderTileMode.Clamp))
            c.Fill(top, shade);
        SKPoint a = Project(x - kHalf, height, z + kHalf), b = Project(x + kHalf, height, z + kHalf), d = Project(x - kHalf, height, z - kHalf);
        c.Line(a.X, a.Y, b.X, b.Y, 0.7f, s_edge.Fade(0.5f * near), s_edge.Fade(0.08f * near));
        c.Line(a.X, a.Y, d.X, d.Y, 0.7f, s_edge.Fade(0.5f * near), s_edge.Fade(0.05f * near));
    }

    private static void Wall(SKCanvas c, SKPath face, SKColor color)
    {
        using var shade = SKShader.CreateLinearGradient(new(0, face.Bounds.Top), new(0, face.Bounds.Bottom), [color, Ink.Mix(color, s_side, 0.9f)], SKShaderTileMode.Clamp);
        c.Fill(face, shade);
    }

    private static void Air(SKCanvas c)
    {
        c.Shade(0, 0, kWidth, 300, [s_top.Fade(0.75f), s_top.Fade(0)]);
        c.Shade(0, 0, kWidth, kHeight, [Ink.Black.Fade(0.55f), Ink.Black.Fade(0), Ink.Black.Fade(0), Ink.Black.Fade(0.5f)], [0, 0.2f, 0.75f, 1]);
        c.Glow(96, 110, 230, s_haze.Fade(0.2f), SKBlendMode.Plus);
        c.Glow(240, 420, 230, s_lit.Fade(0.3f), SKBlendMode.Plus);
        for (int i = 0; i < 26; i++)
            c.Stroke(Pen.Gon(i % 3 + 3 + i % 3 / 2, 2.5f + 3 * Tiles.Noise(i, 3), i * 20, kWidth * Tiles.Noise(i, 1), 480 * Tiles.Noise(i, 2)), 0.5f, s_edge.Fade(0.22f), SKBlendMode.Plus);
    }
}
