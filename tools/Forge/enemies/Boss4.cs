/*
 * Builds the fortress from Craft values and stacks them in three layers. Draw first lays the front
 * tanks and wheels of s_under, then the hull, then the guns, bridge, rear tanks and ship of
 * s_seats; Seat does the work for both lists and mirrors what stands off the centre line. All
 * gives the same crafts to Enemies for single pictures, and there s_escort appears too, which has
 * no seat. The crafts must stand above All and both seat lists, because static fields are set from
 * top to bottom and a list built earlier would hold unset crafts.
 */
using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>A land fortress on wheels: tanks at its corners, rows of guns, and a ship that leaves from its middle.</summary>
internal static class Boss4
{
    private const Side kSide = Side.Ground;

    /// <summary>
    /// Five plates share their centres with entries of s_seats: (0, -330) for s_turningGun, (92,
    /// -350), (74, -303) and (111, -303) for s_smallGun, and (0, 164) for s_bridge. Move a plate
    /// and its seat together, or the gun slides off its mount.
    /// </summary>
    private static readonly Craft s_body = new Craft("kBoss04Body", 400, 900, 43, 0.5f, kSide)
        .Body(0, -447, 46, -447, 62, -431, 62, -262, 0, -262).Part(68, -420, 104, -384, 152, -384, 152, -262, 68, -262)
        .Part(132, -250, 160, -250, 196, -214, 196, 60, 132, 60).Body(0, -250, 112, -250, 124, -238, 124, -186, 0, -186)
        .Part(132, 72, 196, 72, 196, 190, 160, 226, 132, 226).Body(0, 90, 112, 90, 124, 102, 124, 268, 100, 292, 0, 292)
        .Part(66, 304, 106, 304, 132, 278, 186, 278, 186, 400, 150, 436, 66, 436).Body(0, 304, 58, 304, 58, 420, 34, 444, 0, 444)
        .Part(100, -174, 124, -174, 124, 78, 100, 78)
        .PlateGon(8, 48, 0, -330, 22.5f).LineGon(8, 58, 0, -330, 22.5f).PlateGon(8, 18, 92, -350, 22.5f).PlateGon(8, 17, 74, -303, 22.5f).PlateGon(8, 17, 111, -303, 22.5f)
        .PlateGon(8, 66, 0, 164, 22.5f).PlateGon(8, 30, 50, 232, 22.5f).PlateGon(8, 56, 115, 338, 22.5f).Keel(0, -436, 22, -436, 22, -396, 0, -396)
        .Plate(148, -190, 180, -190, 180, -100, 148, -100).Line(164, -80, 164, 40).Line(164, 84, 164, 180).Keel(0, 330, 26, 330, 26, 400, 0, 400)
        .Lamp(0, -218, 8).Lamp(164, -145, 7).Lamp(0, 365, 9);

    private static readonly Craft s_bridge = new Craft("kBoss04BatteryCockpit", 180, 180, 44, 0.5f, kSide)
        .Body(0, -86, 36, -86, 60, -62, 60, -30, 0, -30).Part(4, -24, 60, -24, 60, 34, 4, 34).Part(66, -54, 87, -33, 87, 44, 66, 65).Body(0, 40, 60, 40, 60, 62, 36, 86, 0, 86)
        .Keel(0, -74, 30, -74, 44, -60, 44, -46, 0, -46).PlateGon(8, 22, 0, 5, 22.5f).Line(16, 52, 16, 78).Lamp(0, 5, 8).Lamp(76, 5, 4);

    private static readonly Craft s_greatGun = new Craft("kBoss04BatteryMain", 120, 260, 45, 0.5f, kSide)
        .Part(4, -127, 19, -127, 19, -6, 4, -6).Part(24, -78, 38, -64, 38, 0, 24, 0).Body(0, 6, 42, 6, 57, 21, 57, 104, 34, 127, 0, 127)
        .Plate(8, -122, 15, -122, 15, -14, 8, -14).PlateGon(8, 32, 0, 66, 22.5f).LineGon(8, 44, 0, 66, 22.5f).Lamp(0, 66, 10);

    private static readonly Craft s_turningGun = new Craft("kBoss04BatteryRotational", 90, 150, 46, 0.5f, kSide)
        .Body(0, -73, 15, -73, 15, -18, 0, -18).Body(0, -12, 28, -12, 42, 2, 42, 50, 22, 70, 0, 70).Keel(0, -68, 7, -68, 7, -6, 0, -6).PlateGon(8, 24, 0, 26, 22.5f).Lamp(0, 26, 8);

    private static readonly Craft s_smallGun = new Craft("kBoss04BatterySmall", 44, 60, 47, 0.5f, kSide)
        .Body(0, -28, 6, -28, 6, -6, 0, -6).Body(0, -3, 12, -3, 19, 4, 19, 20, 11, 28, 0, 28).Lamp(0, 12, 4);

    /// <summary>
    /// The guns of the ship are crafts of their own, seated by fortress coordinates. These equal
    /// the ship's own coordinates because its seat is (0, 0); if the ship moves, the seats of its
    /// three kinds of gun must move by the same amount.
    /// </summary>
    private static readonly Craft s_ship = new Craft("kBoss04Ship", 240, 320, 48, 0.5f, kSide)
        .Body(0, -157, 26, -157, 38, -145, 38, -52, 0, -52).Part(44, -118, 60, -102, 60, -46, 116, 10, 116, 66, 98, 66, 44, 12).Body(0, -46, 38, -46, 38, 72, 0, 72)
        .Part(44, 24, 90, 70, 90, 122, 72, 140, 44, 140).Body(0, 78, 38, 78, 38, 136, 18, 156, 0, 156)
        .PlateGon(8, 32, 0, 0, 22.5f).PlateGon(8, 16, 82, -6, 22.5f).Keel(0, -140, 10, -140, 10, -74, 0, -74).Line(66, 60, 66, 128).Lamp(0, 110, 8).Lamp(102, 44, 5);

    private static readonly Craft s_shipBowGun = new Craft("kBoss04ShipBatteryMain", 80, 200, 49, 0.5f, kSide)
        .Body(0, -97, 14, -97, 14, -8, 0, -8).Part(19, -52, 30, -41, 30, -2, 19, -2).Body(0, 4, 26, 4, 37, 15, 37, 76, 17, 96, 0, 96).Keel(0, -92, 6, -92, 6, -14, 0, -14).PlateGon(8, 20, 0, 48, 22.5f).Lamp(0, 48, 7);

    private static readonly Craft s_shipTurret = new Craft("kBoss04ShipBatteryTop", 120, 140, 50, 0.5f, kSide)
        .Part(6, -67, 16, -67, 16, -26, 6, -26).Part(4, -20, 32, -20, 54, 2, 54, 40, 32, 62, 4, 62).PlateGon(8, 28, 0, 20, 22.5f).LineGon(8, 18, 0, 20, 22.5f).Lamp(0, 20, 8);

    private static readonly Craft s_shipWingGun = new Craft("kBoss04ShipBatteryWing", 44, 64, 51, 0.5f, kSide)
        .Body(0, -30, 6, -30, 6, -10, 0, -10).Body(0, -7, 12, -7, 20, 1, 20, 22, 12, 30, 0, 30).Lamp(0, 11, 4);

    /// <summary>
    /// The three tanks are built alike: a track on the outside, a hull in the middle and a gap
    /// between. Here the hull ends at x = 38 and the track starts at 44, which leaves 6 pixels.
    /// </summary>
    private static readonly Craft s_rearTank = new Craft("kBoss04TankBack", 150, 160, 52, 0.5f, kSide)
        .Part(44, -70, 62, -70, 72, -60, 72, 60, 62, 70, 44, 70).Body(0, -58, 38, -58, 38, 66, 0, 66).Body(0, -78, 7, -78, 7, -44, 0, -44)
        .Keel(0, -74, 4, -74, 4, -20, 0, -20).PlateGon(8, 28, 0, 4, 22.5f).LineGon(8, 18, 0, 4, 22.5f).Lamp(0, 4, 8);

    private static readonly Craft s_smallFrontTank = new Craft("kBoss04TankFrontSmall", 150, 150, 53, 0.5f, kSide)
        .Part(42, -66, 62, -66, 72, -56, 72, 56, 62, 66, 42, 66).Part(8, -72, 17, -72, 17, -34, 8, -34).Body(0, -28, 20, -28, 36, -12, 36, 46, 22, 60, 0, 60).PlateGon(8, 24, 0, 14, 22.5f).Lamp(0, 14, 7);

    private static readonly Craft s_greatFrontTank = new Craft("kBoss04TankFrontLarge", 130, 170, 54, 0.5f, kSide)
        .Part(38, -72, 52, -72, 62, -62, 62, 72, 52, 82, 38, 82).Body(0, -83, 12, -83, 12, -30, 0, -30).Body(0, -24, 20, -24, 33, -11, 33, 62, 20, 75, 0, 75)
        .Keel(0, -78, 6, -78, 6, -10, 0, -10).PlateGon(8, 24, 0, 24, 22.5f).LineGon(8, 15, 0, 24, 22.5f).Lamp(0, 24, 7);

    /// <summary>
    /// The cross lines are the tread, 18 pixels apart from y = -36 to 36. The wheel is 33 pixels to
    /// each side, so at seat x = 214 its inner edge is at 181, under the hull's side, which reaches
    /// 196.
    /// </summary>
    private static readonly Craft s_wheel = new Craft("kBoss04ReTire", 70, 110, 56, 0.5f, kSide)
        .Body(0, -53, 24, -53, 33, -44, 33, 44, 24, 53, 0, 53).Line(0, -36, 33, -36).Line(0, -18, 33, -18).Line(0, 0, 33, 0).Line(0, 18, 33, 18).Line(0, 36, 33, 36).Keel(0, -30, 8, -30, 8, 30, 0, 30);

    private static readonly Craft s_escort = new Craft("kBoss04ReShipBit", 150, 150, 57, 0.4f, kSide)
        .Body(0, -72, 14, -72, 20, -66, 20, 46, 0, 46).Part(25, -38, 38, -25, 38, 0, 70, 32, 70, 60, 52, 60, 25, 33).Body(0, 52, 22, 52, 34, 64, 26, 72, 0, 72).Keel(0, -62, 8, -62, 8, -22, 0, -22).Lamp(0, 14, 8);

    /// <summary>
    /// Enemies makes its pictures from this list, so a craft left out gets neither body nor outline
    /// there, even if it has a seat.
    /// </summary>
    public static readonly Craft[] All =
    [
        s_body, s_bridge, s_greatGun, s_turningGun, s_smallGun, s_ship, s_shipBowGun, s_shipTurret, s_shipWingGun, s_rearTank, s_smallFrontTank, s_greatFrontTank, s_wheel, s_escort,
    ];

    /// <summary>
    /// These parts overlap the hull and need it drawn over them. The small front tank, for one,
    /// ends at y = -465 + 66 = -399, behind the hull's front at -447, so its rear would lie on top
    /// of the bow if it were seated later.
    /// </summary>
    private static readonly (Craft Part, float X, float Y)[] s_under = [(s_smallFrontTank, 85, -465), (s_greatFrontTank, 175, -410), (s_wheel, 214, -277), (s_wheel, 215, 132)];

    /// <summary>
    /// Order matters, as later entries cover earlier ones. The bridge spans y = 78 to 250 and the
    /// ship ends at 156, so they overlap and the ship goes on top; its guns follow it, or it would
    /// hide them. The great gun ends at y = -580 + 127 = -453, just clear of the hull's front at
    /// -447.
    /// </summary>
    private static readonly (Craft Part, float X, float Y)[] s_seats =
    [
        (s_greatGun, 0, -580), (s_turningGun, 0, -330), (s_smallGun, 92, -350), (s_smallGun, 74, -303), (s_smallGun, 111, -303), (s_turningGun, 50, 217), (s_bridge, 0, 164),
        (s_rearTank, 115, 325), (s_ship, 0, 0), (s_shipBowGun, 0, -130), (s_shipTurret, 0, 0), (s_shipWingGun, 82, -34),
    ];

    /// <summary>The whole fortress with its parts in their seats, in picture pixels.</summary>
    public static void Draw(SKCanvas c)
    {
        // The four entries below give 8 parts and the twelve above give 18, six of them being on
        // the centre line, so with the hull 27 drawings make the picture.
        Seat(c, s_under);
        s_body.Draw(c, 0, 0, 0, 1);
        Seat(c, s_seats);
    }

    /// <summary>
    /// Draws the entries in list order, each pair together, so the caller's list decides what
    /// covers what. The positions are measured from the middle of the hull.
    /// </summary>
    private static void Seat(SKCanvas c, (Craft Part, float X, float Y)[] seats)
    {
        foreach (var (part, x, y) in seats)
        {
            part.Draw(c, x, y, 0, 1, 0.3f);
            // A part on the centre line is its own mirror image, and a second copy would fall on
            // the first and thicken its soft edges.
            if (x != 0) part.Draw(c, -x, y, 0, 1, 0.3f);
        }
    }
}
