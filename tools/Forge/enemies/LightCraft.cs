/*
 * Defines the small air enemies as Craft values. Fighter, Dart, Rocket and Wheel start a new Craft
 * with the shapes that a family shares, and the arrays finish each variant with its own plates,
 * wings and lamps; the drone and the two bombs are written out whole. All joins them for Enemies
 * to draw. Static fields are set from top to bottom, so the arrays must stay above the fields that
 * index or spread them.
 */
namespace Quorvane.Forge;

/// <summary>The small and middle craft of the air: edges at 0, 30, 60 and 90 degrees, pointed noses, one to three lamps.</summary>
internal static class LightCraft
{
    private static readonly Craft[] s_fighters =
    [
        Fighter("kA", 0.3f).Lamp(0, 10, 7),
        Fighter("kA01", 0.24f).Part(35, -48, 42, -48, 42, -15, 35, -19).Keel(0, -46, 6, -32, 6, -6, 0, -3).Lamp(0, 12, 7),
        Fighter("kA26", 0.24f).Keel(0, -52, 10, -32, 10, 4, 0, 10).Plate(27, -14, 50, -1, 50, 10, 27, -3).Lamp(0, 22, 5),
    ];

    private static readonly Craft[] s_darts =
    [
        Dart("kC", 0.5f).Keel(0, -38, 6, -28, 6, 8, 0, 11).Lamp(0, 41, 5),
        Dart("kC09", 0.75f).Keel(0, -46, 8, -30, 8, -4, 0, 0).Line(24, 6, 24, 36).Lamp(0, 12, 3.5f).Lamp(0, 41, 6),
    ];

    /// <summary>
    /// Its arc spans 96 of the 120 degrees that Around(3) gives each copy, leaving gaps of 24.
    /// </summary>
    private static readonly Craft s_drone = new Craft("kG", 80, 80, 21, 0.45f, Side.Air).Arc(6, 25, 38, -48, 48).Around(3).Gon(6, 19).Lamp(0, 0, 7);

    private static readonly Craft[] s_rockets =
    [
        Rocket("kI", 0.35f).Part(18, -38, 52, -18, 52, 26, 18, 6).Part(25, 18, 38, 26, 38, 82, 31, 94, 25, 82).Lamp(0, 20, 5),
        Rocket("kI04", 0.25f).Part(18, -30, 50, -12, 50, 26, 18, 8).Part(25, 18, 38, 26, 38, 82, 31, 94, 25, 82).Lamp(0, 20, 6),
    ];

    private static readonly Craft[] s_bombs =
    [
        new Craft("kK", 80, 100, 25, 0.45f, Side.Air)
            .Body(0, -48, 14, -40, 22, -26, 22, 4, 14, 18, 0, 26).Part(4, 29, 18, 21, 35, 31, 35, 47, 4, 47).LineGon(12, 13, 0, -12).Lamp(0, -12, 6),
        new Craft("kN", 80, 100, 28, 0.45f, Side.Air)
            .Body(0, -48, 14, -40, 14, 12, 0, 20).Part(18, -24, 38, -12, 38, 18, 18, 6).Part(4, 23, 14, 17, 30, 26, 30, 47, 4, 38).Keel(0, -40, 6, -36, 6, -22, 0, -19).Lamp(0, -4, 5),
    ];

    /// <summary>
    /// Wheel has already called Around(3), so shapes added here are not repeated. That is why kL03
    /// gets one crossbar and not three.
    /// </summary>
    private static readonly Craft[] s_wheels =
    [
        Wheel("kL").PlateGon(6, 16).Lamp(0, 0, 6),
        Wheel("kL03").Keel(0, -9, 66, -9, 66, 9, 0, 9).PlateGon(6, 16).Lamp(0, 0, 6).Lamp(56, 0, 4),
    ];

    /// <summary>
    /// Two of these are taken by position: reordering s_fighters or s_darts would quietly change
    /// which craft they name.
    /// </summary>
    public static readonly Craft Drone = s_drone, SmallFighter = s_fighters[0], GreatDart = s_darts[0];

    public static readonly Craft[] All = [.. s_fighters, .. s_darts, s_drone, .. s_rockets, .. s_bombs, .. s_wheels];

    private static Craft Fighter(string name, float usual) => new Craft(name, 120, 120, 15, usual, Side.Air)
        .Body(0, -58, 14, -34, 14, 30, 0, 38).Part(21, -24, 56, -4, 56, 50, 21, 30);

    private static Craft Dart(string name, float usual) => new Craft(name, 100, 120, 17, usual, Side.Air)
        .Body(0, -58, 13, -36, 13, 18, 0, 25).Part(18, -20, 30, 1, 30, 28, 46, 56, 18, 40).Body(0, 32, 13, 25, 13, 50, 0, 57);

    private static Craft Rocket(string name, float usual) => new Craft(name, 120, 200, 23, usual, Side.Air)
        .Body(0, -98, 14, -74, 14, 50, 0, 58).Keel(0, -78, 5, -70, 5, -40, 0, -37);

    /// <summary>
    /// The arc from 16 to 104 leaves 32 of each 120 degrees open, centred on the barrel, so the
    /// three barrels stand in the gaps of the rim.
    /// </summary>
    private static Craft Wheel(string name) => new Craft(name, 150, 150, 26, 0.5f, Side.Air)
        .Arc(12, 40, 58, 16, 104).Body(0, -73, 9, -73, 9, -32, 0, -27).Keel(0, -68, 4, -68, 4, -42, 0, -42).Around(3).Gon(6, 25);
}
