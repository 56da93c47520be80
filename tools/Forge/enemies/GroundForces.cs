/*
 * Defines the ground enemies as Craft values, built once when the class is first used and gathered
 * in All, from which Enemies takes their body and outline pictures. Shapes are written for x of 0
 * or more, in pixels from the middle of the picture. The frequent 22.5 is half the 45 degree step
 * of an eight-sided shape, so it swaps corners and flat sides.
 */
namespace Quorvane.Forge;

/// <summary>Guns, tanks and ships on the ground: edges at 0, 45 and 90 degrees, flat fronts, cut corners, eight sides.</summary>
internal static class GroundForces
{
    public static readonly Craft WallGun = new Craft("kGA", 120, 120, 29, 0.5f, Side.Ground)
        .Body(0, -58, 10, -58, 10, -32, 0, -32).Part(16, -44, 40, -44, 54, -30, 54, 12, 42, 12, 22, -8, 16, -14).Part(54, 18, 54, 40, 40, 54, 6, 54, 6, 42, 24, 36, 42, 18)
        .Gon(8, 29, 0, 6, 22.5f).PlateGon(8, 21, 0, 6, 22.5f).Keel(0, -54, 5, -54, 5, -8, 0, -8).Lamp(0, 8, 7);

    public static readonly Craft Tank = new Craft("kGE", 70, 70, 32, 0.65f, Side.Ground)
        .Part(19, -30, 28, -30, 33, -25, 33, 27, 28, 32, 19, 32).Body(0, -22, 15, -22, 15, 26, 0, 26).Body(0, -34, 4, -34, 4, -10, 0, -10)
        .PlateGon(8, 13, 0, 0, 22.5f).Keel(0, -34, 4, -34, 4, -12, 0, -12).Lamp(0, 0, 5);

    /// <summary>
    /// The outer vessels sit 60 degrees apart on a circle of radius 150: (130, 75) is √(130² + 75²)
    /// ≈ 150 from the middle. With their own radius of 46 they reach 196 of the 200 pixels
    /// available. Gon, PlateGon and Lamp repeat each centre, so change the three together.
    /// </summary>
    public static readonly Craft Reactor = new Craft("kGC", 400, 400, 30, 0.5f, Side.Ground)
        .Arc(8, 108, 134, 0.1f, 359.9f, 22.5f).Gon(8, 98, 0, 0, 22.5f).Gon(8, 46, 130, 75, 22.5f).Gon(8, 46, 130, -75, 22.5f).Gon(8, 46, 0, 150, 22.5f).Gon(8, 46, 0, -150, 22.5f)
        .PlateGon(8, 30, 130, 75, 22.5f).PlateGon(8, 30, 130, -75, 22.5f).PlateGon(8, 30, 0, 150, 22.5f).PlateGon(8, 30, 0, -150, 22.5f).PlateGon(8, 60, 0, 0, 22.5f).LineGon(8, 40, 0, 0, 22.5f)
        .Lamp(0, 0, 18).Lamp(130, 75, 6).Lamp(130, -75, 6).Lamp(0, 150, 6).Lamp(0, -150, 6);

    /// <summary>
    /// Hull sections are parted by 6 pixels, as from y = -40 to -34 and from 136 to 142. The side
    /// mounts at x = 40 are 63 apart.
    /// </summary>
    private static readonly Craft s_battleship = new Craft("kGD", 140, 400, 31, 0.9f, Side.Ground)
        .Body(0, -197, 12, -197, 42, -167, 42, -52, 30, -40, 0, -40).Body(0, -34, 25, -34, 25, 136, 0, 136).Part(29, -36, 46, -53, 68, -31, 68, 136, 50, 154, 29, 154)
        .Body(0, 142, 25, 142, 25, 160, 42, 160, 42, 178, 24, 196, 0, 196)
        .PlateGon(8, 20, 0, -81, 22.5f).LineGon(8, 27, 0, -81, 22.5f).PlateGon(8, 16, 40, 0, 22.5f).PlateGon(8, 16, 40, 63, 22.5f).PlateGon(8, 16, 40, 126, 22.5f).PlateGon(8, 15, 0, 170, 22.5f)
        .Keel(0, -184, 7, -184, 7, -128, 0, -128).Keel(0, -10, 9, -10, 9, 108, 0, 108).Lamp(0, 50, 7);

    private static readonly Craft s_reactorGun = new Craft("kGG", 90, 120, 33, 0.8f, Side.Ground)
        .Body(0, -48, 9, -48, 9, -24, 0, -24).Gon(8, 32, 0, 10, 22.5f).Keel(0, -44, 5, -44, 5, -6, 0, -6).PlateGon(8, 18, 0, 10, 22.5f).LineGon(8, 25, 0, 10, 22.5f).Lamp(0, 10, 7);

    private static readonly Craft s_deckGun = new Craft("kGH", 90, 120, 34, 0.65f, Side.Ground)
        .Part(6, -58, 15, -58, 15, -16, 6, -16).Body(0, -12, 20, -12, 32, 0, 32, 26, 20, 38, 0, 38).Plate(8.5f, -54, 12.5f, -54, 12.5f, -6, 8.5f, -6)
        .Keel(0, -4, 16, -4, 22, 2, 22, 22, 16, 28, 0, 28).Lamp(0, 12, 6);

    /// <summary>
    /// Must stay below the crafts it lists, since static fields are set in written order.
    /// </summary>
    public static readonly Craft[] All = [WallGun, Tank, Reactor, s_battleship, s_reactorGun, s_deckGun];
}
