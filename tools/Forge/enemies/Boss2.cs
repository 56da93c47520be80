/*
 * Builds the winged boss from Craft values, each a chain of shape calls in pixels about its own
 * centre. All hands them to Enemies, which makes a body and an outline picture of each, while Draw
 * lays the hull and then sets the guns and rockets of s_seats over it. s_escort has no seat, so it
 * appears through All alone. Outlines are written for x of 0 or more: Body runs from the centre
 * line and back to it, Part stays to its right. Static fields are set in the order they stand, so
 * the crafts must come before All and s_seats.
 */
using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>A winged machine that carries guns along its front edge and rockets under its tail. Its remix brings small ships of its own.</summary>
internal static class Boss2
{
    /// <summary>
    /// The origin is the middle of the picture, so a width of 740 gives 370 pixels to each side,
    /// and the wing tip at x = 368 leaves 2 of them. The plate at (128, 14) lies under the seat of
    /// s_sideGun, so move both together.
    /// </summary>
    private static readonly Craft s_body = new Craft("kBoss02Body", 740, 640, 37, 0.5f, Side.Air)
        .Body(0, -262, 30, -210, 62, -192, 62, -84, 0, -48).Body(0, -34, 62, -70, 62, 118, 0, 154).Body(0, 168, 62, 132, 62, 236, 36, 281, 0, 260)
        .Part(72, -186, 172, -128, 172, 14, 72, -44).Part(72, -30, 172, 28, 172, 170, 72, 112).Part(72, 127, 172, 185, 172, 296, 146, 311, 72, 268)
        .Part(184, -121, 272, -70, 272, 72, 184, 21).Part(184, 35, 272, 86, 272, 226, 184, 175).Part(184, 190, 272, 241, 310, 219, 310, 262, 248, 298, 184, 261)
        .Part(284, -63, 344, -28, 368, 14, 368, 110, 284, 62).Part(284, 76, 368, 125, 340, 173, 284, 141)
        .Keel(0, -222, 12, -201, 12, -120, 0, -113).PlateGon(12, 42, 0, 30).LineGon(12, 54, 0, 30).LineGon(12, 30, 0, 30).Keel(0, 176, 14, 168, 14, 226, 0, 234)
        .Plate(92, -150, 152, -115, 152, -94, 92, -129).Plate(204, -85, 252, -57, 252, -38, 204, -66).Plate(302, -32, 336, -12, 336, 8, 302, -12)
        .PlateGon(12, 34, 128, 14).LineGon(12, 24, 128, 14).Line(122, 60, 122, 130).Line(228, 70, 228, 172)
        .Lamp(0, 30, 17).Lamp(122, 222, 8).Lamp(228, 118, 7).Lamp(326, 44, 6);

    private static readonly Craft s_bowGun = new Craft("kBoss02BatteryTop", 120, 300, 38, 0.5f, Side.Air)
        .Part(4, -147, 17, -147, 17, -42, 4, -42).Body(0, -36, 22, -36, 42, -24, 42, 66, 0, 90).Part(47, -2, 58, -9, 58, 96, 47, 103).Body(0, 97, 40, 74, 40, 122, 22, 147, 0, 147)
        .Plate(8, -142, 13, -142, 13, -48, 8, -48).LineGon(12, 28, 0, 22).PlateGon(12, 20, 0, 22).Lamp(0, 22, 8).Lamp(0, 118, 6);

    private static readonly Craft s_middleGun = new Craft("kBoss02BatteryCenter", 160, 240, 39, 0.5f, Side.Air)
        .Body(0, -118, 17, -118, 17, -52, 0, -52).Part(23, -92, 42, -81, 42, -38, 23, -49).Body(0, -46, 24, -32, 46, -20, 46, 56, 0, 82).Part(52, -42, 78, -27, 78, 62, 52, 77).Part(4, 88, 46, 64, 46, 100, 26, 117, 4, 117)
        .Keel(0, -113, 8, -113, 8, -58, 0, -58).PlateGon(12, 28, 0, 16).LineGon(6, 18, 0, 16).Line(65, -24, 65, 58).Lamp(0, 16, 10);

    /// <summary>
    /// The four arcs leave gaps of 12, 8 and 12 degrees, and from 336 round to 24 a wider one of 48
    /// degrees at the front for the barrel.
    /// </summary>
    private static readonly Craft s_sideGun = new Craft("kBoss02BatterySide", 120, 120, 40, 0.5f, Side.Air)
        .Part(5, -58, 14, -58, 14, -28, 5, -28).Arc(12, 34, 56, 24, 84).Arc(12, 34, 56, 96, 176).Arc(12, 34, 56, 184, 264).Arc(12, 34, 56, 276, 336).Gon(12, 28).PlateGon(12, 18).Lamp(0, 0, 7);

    private static readonly Craft s_smallGun = new Craft("kBoss02BatterySmall", 88, 124, 41, 0.5f, Side.Air)
        .Body(0, -60, 6, -60, 6, -30, 0, -30).Body(0, -26, 20, -14, 20, 38, 0, 50).Part(25, -20, 42, -10, 42, 40, 25, 50).PlateGon(6, 13, 0, 10).Lamp(0, 10, 5);

    private static readonly Craft s_rocket = new Craft("kBoss02Rocket", 120, 120, 42, 0.5f, Side.Air)
        .Body(0, -58, 15, -49, 23, -35, 23, 26, 0, 39).Part(28, -20, 52, -6, 52, 44, 28, 30).Part(5, 42, 22, 32, 22, 56, 5, 56).Keel(0, -46, 8, -41, 8, -20, 0, -15).Lamp(0, 6, 7);

    private static readonly Craft s_escort = new Craft("kBoss02ReMini", 280, 280, 55, 0.45f, Side.Air)
        .Body(0, -136, 21, -100, 21, 48, 0, 60).Part(28, -86, 42, -62, 82, 8, 82, 60, 28, 29).Part(49, -70, 60, -70, 60, -46, 49, -62).Part(89, 20, 134, 98, 134, 116, 89, 90).Part(4, 68, 28, 54, 82, 85, 82, 112, 58, 126, 4, 95)
        .Keel(0, -98, 8, -84, 8, -22, 0, -18).PlateGon(6, 14, 55, 20).Line(32, 76, 70, 98).Lamp(0, 20, 10).Lamp(55, 20, 5);

    public static readonly Craft[] All = [s_body, s_bowGun, s_middleGun, s_sideGun, s_smallGun, s_rocket, s_escort];

    /// <summary>
    /// One entry off the centre line stands for a pair, so these eight, two of them at x = 0, give
    /// 2 + 6 × 2 = 14 parts. The bow gun reaches to y = -300 - 147 = -447, far ahead of the hull's
    /// front at -262.
    /// </summary>
    private static readonly (Craft Part, float X, float Y)[] s_seats =
    [
        (s_bowGun, 0, -300), (s_middleGun, 0, -50), (s_sideGun, 128, 14), (s_smallGun, 120, -160), (s_smallGun, 220, -85), (s_smallGun, 320, -15), (s_rocket, 128, 262), (s_rocket, 271, 205),
    ];

    /// <summary>The whole machine with its parts in their seats, in picture pixels.</summary>
    public static void Draw(SKCanvas c)
    {
        s_body.Draw(c, 0, 0, 0, 1);
        foreach (var (part, x, y) in s_seats)
        {
            part.Draw(c, x, y, 0, 1, 0.3f);
            // The twin differs in x alone, so it is shifted across and not turned. At x = 0 it
            // would land on the first copy and thicken its soft edges.
            if (x != 0) part.Draw(c, -x, y, 0, 1, 0.3f);
        }
    }
}
