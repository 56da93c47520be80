/*
 * Defines the large air enemies as Craft values. Gunship, Bomber and Mothership each start a new
 * Craft with the shapes that a family shares, and the arrays at the top finish every variant by
 * adding its own nose, barrels, wings or lamps to that chain; the cruiser, station, frigate and
 * carrier are single chains. All joins them for Enemies, which draws a body and an outline of
 * each. The arrays and single crafts must stand above Gunner, Cruiser and All, which read them
 * while static fields are being set from top to bottom.
 */
namespace Quorvane.Forge;

/// <summary>The large craft of the air: many parts round one heart, barrels that stand free.</summary>
internal static class HeavyCraft
{
    /// <summary>
    /// Side barrels are centred on x = 90, the middle of the pod that Gunship draws from 73 to 107.
    /// They end at y = -65 or -64, short of the pod's top at -60, and this gap makes them stand
    /// free.
    /// </summary>
    private static readonly Craft[] s_gunships =
    [
        Gunship("kB", 0.55f).Part(86, -86, 94, -86, 94, -65, 86, -65).Keel(0, -36, 10, -30, 10, 0, 0, 6).Plate(85, -42, 95, -42, 95, 6, 85, 6).Lamp(90, 24, 6).Lamp(0, 24, 8),
        Gunship("kB01", 0.35f).Part(84, -88, 88, -88, 88, -64, 84, -64).Part(92, -88, 96, -88, 96, -64, 92, -64).Keel(0, -40, 6, -36, 6, 36, 0, 40).Line(90, -44, 90, 40).Lamp(0, 52, 7),
        Gunship("kB07", 0.6f).Body(0, -88, 8, -88, 8, -55, 0, -60).Keel(0, -44, 12, -37, 12, 14, 0, 21).LineGon(12, 16, 0, 42).Line(90, -44, 90, 40).Lamp(0, 42, 9),
    ];

    private static readonly Craft s_cruiser = new Craft("kD", 160, 200, 18, 0.6f, Side.Air)
        .Body(0, -98, 18, -67, 18, -33, 31, -25.5f, 31, 18, 0, 36).Part(36, -34, 46, -51, 59, -51, 69, -34, 69, 4, 36, 23).Part(48, -79, 57, -79, 57, -55, 48, -55)
        .Part(36, 30, 69, 11, 79, 28, 79, 68, 36, 43).Body(0, 43, 31, 25, 31, 74, 17, 98, 0, 88)
        .Keel(0, -68, 6, -58, 6, -24, 0, -20).Line(42, -28, 42, 12).Lamp(0, 6, 6).Lamp(0, 62, 9);

    /// <summary>
    /// Bomber leaves the front open, so a variant must bring its own nose: one spike, or two prongs
    /// in kE04. The nose ends at (31, -12) and (0, 6), 8 pixels above the shared hull, whose edge
    /// runs through (31, -4) and (0, 14).
    /// </summary>
    private static readonly Craft[] s_bombers =
    [
        Bomber("kE").Part(89, -92, 95, -92, 95, -46, 89, -46).Part(84, -38, 92, -43, 98, -39, 98, 1, 84, -7).Body(0, -157, 18, -126, 18, -76, 31, -68, 31, -12, 0, 6).Keel(0, -122, 6, -112, 6, -60, 0, -56).Lamp(0, -26, 5).Lamp(0, 40, 9).Lamp(52, 58, 5),
        Bomber("kE04").Part(3, -140, 10, -157, 18, -140, 18, -76, 3, -68).Body(0, -60, 18, -70, 31, -63, 31, -12, 0, 6).Plate(7, -134, 14, -134, 14, -84, 7, -80).Lamp(0, -30, 6).Lamp(0, 40, 9).Lamp(52, 58, 5),
        Bomber("kE05").Body(0, -157, 18, -126, 18, -76, 31, -68, 31, -12, 0, 6).PlateGon(6, 27, 0, 38).LineGon(6, 19, 0, 38).Keel(0, -122, 6, -112, 6, -30, 0, -26).Lamp(0, 38, 9).Lamp(52, 58, 5),
    ];

    /// <summary>
    /// Mothership has no outer wing, so each variant adds one from x = 143 to 209, a pixel short of
    /// the picture's edge at 210. kF01 splits it in two, with 10 pixels between the slanted edges:
    /// -32 against -22 at x = 143.
    /// </summary>
    private static readonly Craft[] s_motherships =
    [
        Mothership("kF").Part(193, -162, 207, -162, 207, -41, 193, -49).Part(143, -72, 209, -34, 209, 100, 187, 138, 143, 113).Lamp(176, 62, 7),
        Mothership("kF01").Part(193, -162, 207, -162, 207, -73, 193, -81).Part(143, -104, 209, -66, 209, 6, 143, -32).Part(143, -22, 209, 16, 209, 100, 187, 138, 143, 113).Plate(157, -72, 197, -49, 197, -30, 157, -53).Lamp(176, 70, 7),
    ];

    /// <summary>
    /// What stands before Around(3) is one arm, repeated every 120 degrees. Its arc covers 62 of
    /// them, from -31 to 31, and leaves 58 open to the next. The six-sided heart comes after, as it
    /// is needed once.
    /// </summary>
    private static readonly Craft s_station = new Craft("kH", 280, 280, 22, 0.65f, Side.Air)
        .Arc(6, 76, 116, -31, 31).Body(0, -138, 9, -138, 9, -105, 0, -105).Part(30, -136, 46, -127, 46, -94, 30, -103).Body(0, -71, 21, -71, 21, -48, 0, -48)
        .Keel(0, -134, 4, -134, 4, -112, 0, -112).Plate(14, -92, 34, -92, 34, -82, 14, -82).Lamp(0, -86, 6).Around(3)
        .Gon(6, 52, 0, 0, 30).PlateGon(6, 34, 0, 0, 30).LineGon(6, 22, 0, 0, 30).Lamp(0, 0, 12)
        .Turned(30); // where its barrels fire

    private static readonly Craft s_frigate = new Craft("kJ", 180, 440, 24, 0.5f, Side.Air)
        .Body(0, -218, 8, -218, 8, -184, 0, -184).Body(0, -180, 17, -170, 35, -139, 35, -62, 0, -42).Body(0, -34, 35, -54, 35, 62, 0, 82).Body(0, 90, 35, 70, 35, 148, 17, 178, 0, 168)
        .Part(41, -116, 50, -132, 70, -132, 79, -116, 79, -20, 41, 2).Part(55, -166, 65, -166, 65, -138, 55, -138).Part(41, 11, 79, -11, 79, 90, 41, 112).Part(41, 121, 79, 99, 88, 115, 88, 190, 70, 212, 41, 172)
        .Keel(0, -212, 4, -212, 4, -190, 0, -190).Keel(0, -154, 8, -149, 8, -88, 0, -83).PlateGon(12, 25, 0, 14).LineGon(12, 16, 0, 14).Line(60, 10, 60, 84).Line(60, 120, 60, 178)
        .Lamp(0, 14, 9).Lamp(60, -78, 6).Lamp(0, 124, 8);

    /// <summary>
    /// The round part at (55, -30) has a radius of 33, and the frame's inner corners lie 34 to 37
    /// from that centre, so the frame wraps it closely. Both LineGon calls use the same centre.
    /// </summary>
    private static readonly Craft s_carrier = new Craft("kM", 240, 200, 27, 0.65f, Side.Air)
        .Gon(12, 33, 55, -30).Body(0, -94, 17, -64, 17, 34, 0, 44).Part(22, -58, 40, -68, 66, -68, 100, -48, 117, -18, 117, 22, 92, 22, 92, -30, 84, -47, 55, -66, 22, -47)
        .Part(22, 7, 55, 9, 86, -10, 86, 62, 22, 25).Body(0, 51, 17, 41, 30, 49, 30, 84, 17, 94, 0, 94).Part(36, 42, 86, 71, 86, 92, 60, 92, 36, 78)
        .LineGon(12, 24, 55, -30).LineGon(12, 14, 55, -30).Keel(0, -64, 7, -52, 7, -16, 0, -12).Plate(97, -30, 110, -22, 110, 14, 97, 14).Lamp(0, 10, 6).Lamp(0, 70, 8);

    /// <summary>
    /// Gunner is picked by position, so whatever stands first in s_gunships, now kB, becomes the
    /// Gunner.
    /// </summary>
    public static readonly Craft Gunner = s_gunships[0], Cruiser = s_cruiser;

    public static readonly Craft[] All = [.. s_gunships, s_cruiser, .. s_bombers, .. s_motherships, s_station, s_frigate, s_carrier];

    /// <summary>
    /// The caller gives the name and the usual value; size and hull are fixed for the family.
    /// Barrels are left to the variants.
    /// </summary>
    private static Craft Gunship(string name, float usual) => new Craft(name, 240, 180, 16, usual, Side.Air)
        .Body(0, -55, 24, -41, 24, -8, 36, 13, 36, 50, 22, 74, 0, 61).Part(30, -27, 70.5f, -4, 70.5f, 36, 41, 19, 30, 0)
        .Part(73, -44, 82, -60, 98, -60, 107, -44, 107, 42, 98, 58, 82, 58, 73, 42);

    private static Craft Bomber(string name) => new Craft(name, 200, 320, 19, 0.5f, Side.Air)
        .Part(35, -30, 97, 6, 97, 54, 84, 46, 35, 17).Body(0, 14, 31, -4, 31, 72, 0, 90).Part(35, 25, 72, 46, 72, 94, 35, 73).Part(4, 97, 31, 81, 46, 90, 46, 142, 33, 152, 4, 135);

    /// <summary>
    /// The two arcs leave 28 degrees open at the front, from 346 to 14, and as much at the back,
    /// from 166 to 194. The long bow and stern pieces pass through there.
    /// </summary>
    private static Craft Mothership(string name) => new Craft(name, 420, 500, 20, 0.5f, Side.Air)
        .Arc(12, 94, 136, 14, 166).Arc(12, 94, 136, 194, 346).Gon(12, 84).Body(0, -246, 28, -198, 28, -92, 0, -92).Body(0, 92, 28, 92, 28, 190, 14, 214, 0, 206)
        .Part(102, -168, 122, -203, 140, -172, 140, -80, 102, -102).Part(117, -248, 129, -248, 129, -206, 117, -206).Part(58, 144, 96, 122, 132, 184, 132, 232, 58, 189)
        .Keel(0, -200, 9, -184, 9, -118, 0, -113).PlateGon(12, 46).LineGon(6, 30).Keel(0, 112, 9, 117, 9, 170, 0, 175).Lamp(121, -142, 6).Lamp(0, 0, 18);
}
