using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>A core, six balls, and lines of light between them. The third boss is built from the same parts.</summary>
internal static class Boss1
{
    private const float kReach = 88;

    public static readonly Craft Core = new Craft("kBoss01Core", 70, 70, 35, 1.25f, Side.Air).Arc(12, 27, 34, 8, 82).Around(4).Gon(12, 22).PlateGon(6, 14).Lamp(0, 0, 6);
    public static readonly Craft Ball = new Craft("kBoss01Ball", 48, 48, 36, 1, Side.Air).Gon(12, 23).PlateGon(6, 10).Lamp(0, 0, 3.5f);
    public static readonly Craft[] All = [Core, Ball];

    /// <summary>The line between two parts: a white thread in a soft red band.</summary>
    public static void DrawLine(SKCanvas c)
    {
        c.Shade(-8, -64, 16, 128, [Ink.Air.Fade(0), Ink.Air.Fade(0.8f), Ink.Air.Fade(0.8f), Ink.Air.Fade(0)], [0, 0.25f, 0.75f, 1], true);
        c.Box(-1.3f, -64, 2.6f, 128, Ink.White);
    }

    public static void Draw(SKCanvas c, int balls = 6)
    {
        var places = Enumerable.Range(0, balls).Select(i => new SKPoint(kReach * MathF.Sin(i * MathF.Tau / balls), -kReach * MathF.Cos(i * MathF.Tau / balls))).ToArray();
        foreach (var p in places)
        {
            c.Line(0, 0, p.X, p.Y, 5, Ink.Air.Fade(0.35f), Ink.Air.Fade(0.35f), SKBlendMode.Plus);
            c.Line(0, 0, p.X, p.Y, 1, Ink.White.Fade(0.8f));
        }
        foreach (var p in places) Ball.Draw(c, p.X, p.Y, 0);
        Core.Draw(c, 0, 0, 0);
    }
}
