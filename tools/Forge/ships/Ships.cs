using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>The player's six ships and their option: needle shapes with lines of 70 to 85 degrees, light plates, dots only in the wings.</summary>
internal static class Ships
{
    private const int kShip = 256, kOptionSize = 88, kOptionPixels = 96;
    private const float kShipScale = 0.175f, kOptionScale = 0.23f;

    public static readonly Craft Laser = Ship("kLaser", 0)
        .Body(0, -124, 9, -88, 13, -20, 13, 84, 0, 96).Part(18, -16, 32, 14, 72, 70, 78, 104, 34, 82, 18, 82)
        .Keel(0, -124, 9, -88, 13, -20, 13, 84, 0, 96).Plate(18, -16, 32, 14, 40, 25, 28, 70, 18, 82).Plate(66, 62, 72, 70, 78, 104, 62, 96).Line(0, -60, 0, 30);

    public static readonly Craft Wide = Ship("kWide", 1)
        .Body(0, -92, 14, -56, 16, 50, 0, 74).Part(22, -34, 40, -4, 108, 28, 118, 62, 60, 50, 22, 62)
        .Keel(0, -92, 14, -56, 16, 50, 0, 74).Plate(22, -34, 40, -4, 108, 28, 110, 36, 36, 14, 22, 30).Line(0, -40, 0, 20);

    public static readonly Craft Shield = Ship("kShield", 2)
        .Body(0, -86, 30, -78, 52, -52, 60, -14, 46, -14, 36, -40, 0, -54).Body(0, -44, 22, -32, 30, 0, 24, 60, 0, 78).Part(36, -4, 60, -4, 66, 30, 52, 78, 32, 62)
        .Keel(0, -86, 30, -78, 52, -52, 60, -14, 46, -14, 36, -40, 0, -54).Keel(0, -36, 14, -28, 20, 0, 16, 48, 0, 62).Line(0, -20, 0, 40);

    public static readonly Craft LockOn = Ship("kLockOn", 3)
        .Part(8, -44, 16, -112, 24, -44, 28, 20, 8, 20).Body(0, -20, 3, 20, 28, 28, 22, 80, 0, 68).Part(34, -6, 62, 32, 84, 88, 50, 70, 34, 76)
        .Plate(8, -44, 16, -112, 24, -44, 28, 20, 8, 20).Plate(34, -6, 62, 32, 68, 46, 40, 40).Keel(0, 32, 16, 36, 14, 64, 0, 58);

    public static readonly Craft Homing = Ship("kHoming", 4)
        .Body(0, -106, 12, -70, 18, 0, 14, 66, 0, 78).Part(24, -4, 62, 44, 62, 72, 24, 52).Part(68, -24, 76, -52, 84, -24, 84, 66, 76, 88, 68, 66)
        .Keel(0, -106, 12, -70, 18, 0, 14, 66, 0, 78).Plate(68, -24, 76, -52, 84, -24, 84, 40, 68, 40).Line(0, -50, 0, 30);

    public static readonly Craft Search = Ship("kSearch", 5)
        .Body(0, -120, 12, -78, 18, -14, 9, 24, 0, 30).Arc(12, 42, 72, 24, 172).Arc(12, 42, 72, 188, 336)
        .Keel(0, -120, 12, -78, 18, -14, 9, 24, 0, 30).Plate(29, -66, 52, -50, 72, -4, 48, -4, 36, -24, 17, -38).Line(0, -70, 0, 0);

    public static readonly Craft Option = new Craft("kOption", kOptionSize, kOptionSize, 6, kOptionScale, Side.Player)
        .Body(0, -40, 10, -14, 10, 18, 0, 28).Part(15, -6, 28, 18, 28, 40, 15, 28).Keel(0, -40, 10, -14, 10, 18, 0, 28);

    public static readonly Craft[] All = [Laser, Wide, Shield, LockOn, Homing, Search, Option];

    private static readonly SKColor s_coreRim = new(40, 0, 50, 220);

    public static IEnumerable<Picture> Pictures =>
    [
        .. All.Where(ship => ship != Option).Select(ship => new Picture(ship.Name, ship.Width, ship.Height, ship.DrawBody)),
        Picture.Square(Option.Name, kOptionPixels, c => c.At(0, 0, kOptionPixels / (float)kOptionSize, () => Option.DrawBody(c))),
        Picture.Square("kCore", 64, c => Core(c, false)),
        Picture.Square("kCoreShield", 64, c => Core(c, true)),
    ];

    /// <summary>
    /// The only part of the ship that can be hit, drawn over everything. The game lays it twice, large in magenta and small in white,
    /// so the dark rim keeps clear of the disc and lets the magenta show.
    /// </summary>
    private static void Core(SKCanvas c, bool isShielded)
    {
        c.Ring(0, 0, 21, 4.5f, s_coreRim, SKBlendMode.SrcOver, 1.6f);
        c.Disc(0, 0, 15, Ink.White);
        if (isShielded) c.Ring(0, 0, 27.5f, 3.5f, Ink.White);
    }

    private static Craft Ship(string name, int slot) => new(name, kShip, kShip, slot, kShipScale, Side.Player);
}
