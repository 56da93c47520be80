/*
 * Composes a still picture of a fight from fixed places, painted from the ground upward. Draw lays
 * down scenery, ground forces, the shadows of aircraft, the player's fire, the craft and then the
 * enemy shots. The ship's core comes last, so that nothing hides it. Flower and Fans ask IsFree
 * before each shot, which keeps room around the ship.
 */
using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>One moment of a play, in units of the play-field.</summary>
internal static class PlayScene
{
    private const float kShipX = 190, kShipY = 412;

    private static readonly SKColor s_shadow = Ink.Black.Fade(0.42f);

    private static readonly (Craft Craft, float X, float Y, float Turn)[] s_ground =
        [(GroundForces.WallGun, 280, 356, 236), (GroundForces.Tank, 34, 322, 118), (GroundForces.Tank, 66, 372, 118)];

    private static readonly (Craft Craft, float X, float Y, float Turn)[] s_air =
    [
        (HeavyCraft.Cruiser, 194, 146, 180), (HeavyCraft.Gunner, 80, 116, 180), (LightCraft.SmallFighter, 276, 204, 196), (LightCraft.SmallFighter, 248, 222, 196),
        (LightCraft.SmallFighter, 284, 246, 196), (LightCraft.Drone, 262, 100, 0), (LightCraft.Drone, 284, 128, 30),
    ];

    public static void Draw(SKCanvas c)
    {
        Scenery.Draw(c);
        foreach (var (craft, x, y, turn) in s_ground)
        {
            craft.DrawShadow(c, x + 2.4f, y + 3.6f, turn, s_shadow, 1.4f);
            craft.Draw(c, x, y, turn, 0, 0.5f);
        }
        // All shadows fall before any aircraft is drawn, or they would darken a neighbour. They
        // lie 2.5 times as far off as those on the ground, in the same direction, which makes
        // these craft look high.
        foreach (var (craft, x, y, turn) in s_air) craft.DrawShadow(c, x + 6, y + 9, turn, s_shadow, 3.5f);
        Fire(c, kShipX, kShipY, 12);
        foreach (var (craft, x, y, turn) in s_air) craft.Draw(c, x, y, turn);
        Ship(c, kShipX, kShipY);
        Flower(c, 194, 152);
        Fans(c, 80, 152);
        Core(c, kShipX, kShipY);
    }

    public static void Ship(SKCanvas c, float x, float y, Craft? ship = null)
    {
        // The options stand 25 to each side, and the outer rays in Fire start from the same
        // distance. Change both together.
        foreach (int side in new[] { -1, 1 }) Ships.Option.Draw(c, x + 25 * side, y + 4, 0, 0, 0.6f);
        (ship ?? Ships.Laser).Draw(c, x, y, 0);
    }

    public static void Core(SKCanvas c, float x, float y)
    {
        // From the largest disc to the smallest, so that each leaves a ring of the one before.
        c.Disc(x, y, 4.1f, new(40, 0, 50, 220));
        c.Disc(x, y, 3.3f, new(200, 0, 200));
        c.Disc(x, y, 2.1f, Ink.White);
    }

    public static void Fire(SKCanvas c, float x, float y, int shots)
    {
        c.Glow(x, y - 22, 26, Ink.Shot.Fade(0.35f), SKBlendMode.Plus);
        for (int i = 0; i < shots; i++)
            foreach (int side in new[] { -1, 1 })
            {
                // Rays of 50 start 18 apart, so two or three overlap and their light adds up to an
                // unbroken beam. The lowest reaches 16 below y; in Draw the ship is painted over
                // that end.
                Ray(c, x + 4 * side, y - 34 - i * 18, 50, 3.2f, 0.6f);
                if (i % 2 == 0) Ray(c, x + 25 * side, y - 20 - i * 18, 40, 2, 0.6f);
            }
    }

    public static void Item(SKCanvas c, float x, float y, float size, float turn, SKColor color)
    {
        c.Glow(x, y, size * 1.5f, color.Fade(0.35f), SKBlendMode.Plus);
        c.Stroke(Pen.Gon(4, size * 0.44f, 45 + turn, x, y), size * 0.17f, color);
        c.Stroke(Pen.Gon(4, size * 0.7f, 76 + turn, x, y), 0.5f, color.Fade(0.5f));
    }

    private static void Ray(SKCanvas c, float x, float y, float length, float width, float strength) =>
        c.At(x, y, 1, () => c.Fill(Pen.Poly(0, 0, width / 2, length * 0.12f, width * 0.2f, length, -width * 0.2f, length, -width / 2, length * 0.12f), Ink.Shot.Fade(0.3f * strength), SKBlendMode.Plus));

    /// <summary>
    /// Shots may stand 8 outside a field 320 wide, so some are cut by its sides. The middle shot of
    /// the fifth fan, at (188, 395), is only 17 from the ship and is left out.
    /// </summary>
    private static bool IsFree(float x, float y) => x is > -8 and < 328 && y is > 84 and < 482 && MathF.Sqrt((x - kShipX) * (x - kShipX) + (y - kShipY) * (y - kShipY)) > 24;

    private static void Flower(SKCanvas c, float centerX, float centerY)
    {
        for (int ring = 0; ring < 7; ring++)
            for (int i = 0; i < 24; i++)
            {
                // Every ring is turned by half a step, 7.5 degrees, so its shots stand in the gaps
                // of the ring before.
                float a = (i + ring * 0.5f) * MathF.Tau / 24, r = 70 + ring * 39, x = centerX + r * MathF.Cos(a), y = centerY + r * MathF.Sin(a);
                if (IsFree(x, y)) EnemyShots.Draw(c, "kCircle", "kMagenta", x, y);
            }
    }

    private static void Fans(SKCanvas c, float centerX, float centerY)
    {
        for (int fan = 0; fan < 6; fan++)
            for (int i = -3; i <= 3; i++)
            {
                // Angles run clockwise from the right, so 66 points down towards the ship. Seven
                // shots spread from 39 to 93 degrees; adding 90 makes the upper end of a shot face
                // the way it flies.
                float angle = 66 + i * 9, r = 86 + fan * 45, t = angle * MathF.PI / 180, x = centerX + r * MathF.Cos(t), y = centerY + r * MathF.Sin(t);
                if (IsFree(x, y)) EnemyShots.Draw(c, "kEllipse", "kCyan", x, y, angle + 90);
            }
    }
}
