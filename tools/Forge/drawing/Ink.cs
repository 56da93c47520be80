/*
 * Holds the fixed colours of the pictures and the small helpers that fade, build and blend
 * colours.
 */
using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>The palette of the game.</summary>
internal static class Ink
{
    public static readonly SKColor Air = new(247, 38, 13), Ground = new(51, 128, 249), Ship = new(51, 179, 255);
    public static readonly SKColor Letter = new(255, 245, 245), Amber = new(255, 187, 0), Cyan = new(0, 255, 255), Danger = new(255, 36, 82);
    public static readonly SKColor Shot = new(20, 239, 255), Item = new(255, 179, 0), ItemTaken = new(0, 255, 234), Bomb = new(255, 130, 0);
    public static readonly SKColor Armour = new(13, 10, 20, 225);
    public static readonly SKColor White = SKColors.White, Black = SKColors.Black;

    /// <summary>
    /// Scales the alpha that the colour already has instead of replacing it: Armour at 0.5 goes
    /// from 225 to 112. The clamp keeps the cast in range when alpha is above 1.
    /// </summary>
    public static SKColor Fade(this SKColor c, float alpha) => c.WithAlpha((byte)Math.Clamp(c.Alpha * alpha, 0, 255));

    public static SKColor Grey(int value, int alpha = 255) => new((byte)value, (byte)value, (byte)value, (byte)alpha);

    public static SKColor Mix(SKColor a, SKColor b, float t)
    {
        t = Math.Clamp(t, 0, 1);
        // The difference of two bytes is an int, so it may be negative and a channel can fall as
        // well as rise. The fraction is cut off, not rounded.
        byte M(byte x, byte y) => (byte)(x + (y - x) * t);
        return new SKColor(M(a.Red, b.Red), M(a.Green, b.Green), M(a.Blue, b.Blue), M(a.Alpha, b.Alpha));
    }
}
