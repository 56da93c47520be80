/*
 * Defines the fixed objects of a stage as Craft values: mines, square blocks and one tower. Block
 * gives the plain square, Grooved calls Block and adds joints, and Crate builds the same pattern
 * from separate pieces; the entries of s_blocks add the plates that tell them apart. All joins the
 * three groups for Enemies, which draws a body and an outline of each, and it must stay below them
 * because static fields are set in written order.
 */
namespace Quorvane.Forge;

/// <summary>
/// Mines, blocks, crates and towers that belong to the place. All blocks share one pattern of dots, four corners round a diamond,
/// and differ in their plates; each fills one square of the map.
/// </summary>
internal static class StageObjects
{
    private const int kMineDots = 8, kBlockDots = 10;

    /// <summary>
    /// Shapes to be repeated come before Around. In kOA one spike becomes eight, 45 degrees apart;
    /// its foot at radius 36 lies inside the round body of 43, so no gap shows.
    /// </summary>
    private static readonly Craft[] s_mines =
    [
        new Craft("kOA", 120, 120, kMineDots, 0.8f, Side.Air).Part(0, -58, 6, -46, 10, -36, 0, -36).Around(8).Gon(24, 43).LineGon(12, 30).LineGon(12, 16).Lamp(0, 0, 7),
        new Craft("kOB", 32, 32, 9, 1, Side.Air).Body(0, -15, 9, -4, 9, 6, 0, 14).Line(0, -8, 0, 6),
        new Craft("kOH", 150, 150, 12, 0.5f, Side.Ground)
            .Body(0, -72, 15, -64, 15, -40, 0, -34).Part(19, -66, 30, -57, 30, -36, 19, -40).Around(3).Gon(8, 31, 0, 0, 22.5f).PlateGon(8, 20, 0, 0, 22.5f).Lamp(0, 0, 7),
        new Craft("kOL", 140, 140, 14, 0.5f, Side.Air).Arc(24, 47, 68, 4, 56).Around(6).Gon(24, 41).LineGon(24, 31).LineGon(6, 31).Lamp(0, 0, 12),
        new Craft("kOM", 100, 100, kMineDots, 0.5f, Side.Air).Arc(12, 20, 48, 3, 117).Around(3).Gon(12, 16).LineGon(12, 34).PlateGon(12, 10).Lamp(0, 0, 4),
        new Craft("kOM01", 100, 100, kMineDots, 0.35f, Side.Air).Gon(12, 48).LineGon(12, 34).LineGon(12, 20).Lamp(0, 0, 8),
    ];

    /// <summary>
    /// For entries made by the three helpers, size times usual stays near 64: 128 × 0.5 = 64, 121 ×
    /// 0.53 ≈ 64.1 and 125 × 0.51 ≈ 63.8. Change one with the other to keep blocks equal. kOG06 is
    /// built directly and is smaller, 96 × 0.28 ≈ 27.
    /// </summary>
    private static readonly Craft[] s_blocks =
    [
        Grooved("kOC", 128, 0.5f).Plate(30, -50, 46, -50, 50, -46, 50, -30, 42, -30, 30, -42).Plate(30, 50, 46, 50, 50, 46, 50, 30, 42, 30, 30, 42),
        Block("kOD", 128, 0.5f).Line(8, -60, 18, -38, 10, -24, 30, 0, 22, 26, 34, 40, 28, 60).Line(18, -38, 44, -30, 60, -36).Line(30, 0, 60, 8),
        Block("kOE", 128, 0.5f).PlateGon(8, 20, 0, 0, 22.5f).LineGon(8, 30, 0, 0, 22.5f).Lamp(0, 0, 8),
        Grooved("kOF", 121, 0.53f).Keel(0, -56, 44, -56, 56, -44, 56, -38, 0, -38).Keel(0, 40, 56, 40, 56, 46, 46, 56, 0, 56),
        Grooved("kOF01", 121, 0.53f).Keel(0, -56, 20, -56, 12, -42, 0, -42).Keel(0, 42, 12, 42, 20, 56, 0, 56).Plate(42, -12, 56, -20, 56, 20, 42, 12),
        Crate("kOG", 0.51f).Lamp(0, 0, 5),
        Crate("kOG04", 0.51f).Keel(0, -8, 56, -8, 56, 8, 0, 8),
        Crate("kOG05", 0.51f).Keel(0, -30, 56, -30, 56, -16, 0, -16).Keel(0, 16, 56, 16, 56, 30, 0, 30),
        new Craft("kOG06", 96, 96, 11, 0.28f, Side.Ground).Body(0, -44, 34, -44, 44, -34, 44, 34, 34, 44, 0, 44).Plate(18, -38, 32, -38, 38, -32, 38, -18).Plate(18, 38, 32, 38, 38, 32, 38, 18).LineGon(4, 22).Lamp(0, 0, 6),
        Block("kOJ", 128, 0.5f).LineGon(8, 54, 0, 0, 22.5f).PlateGon(8, 30, 0, 0, 22.5f).LineGon(8, 16, 0, 0, 22.5f).Line(0, -60, 0, -32).Line(0, 60, 0, 32).Line(32, 0, 60, 0),
        Grooved("kOK", 121, 0.53f).Keel(0, -54, 42, -54, 54, -42, 54, -34, 0, -34).Keel(0, 34, 54, 34, 54, 42, 42, 54, 0, 54).Plate(34, -31, 54, -31, 54, 31, 34, 31),
        Block("kOK02", 121, 0.53f).Keel(0, -54, 8, -54, 8, -34, 26, -34, 34, -26, 34, 26, 26, 34, 0, 34).LineGon(8, 54, 0, 0, 22.5f).Lamp(0, 0, 9),
    ];

    /// <summary>
    /// Each arc covers 50 of its 90 degrees, from 20 to 70, so a gap of 40 lies at the front. The
    /// barrel stands there, added after Around(4) so that there is one and not four.
    /// </summary>
    private static readonly Craft s_tower = new Craft("kOI", 250, 250, 13, 0.5f, Side.Ground)
        .Arc(8, 82, 120, 20, 70, 22.5f).Around(4).Gon(8, 76, 0, 0, 22.5f).Body(0, -118, 12, -118, 12, -66, 0, -66)
        .Keel(0, -114, 7, -114, 7, -30, 0, -30).PlateGon(8, 44, 0, 0, 22.5f).LineGon(8, 60, 0, 0, 22.5f).LineGon(8, 28, 0, 0, 22.5f).Lamp(0, 0, 12);

    public static readonly Craft[] All = [.. s_mines, .. s_blocks, s_tower];

    /// <summary>
    /// The outline reaches 59 whatever the size, so the size changes just the margin: 5 pixels at
    /// 128 and 1.5 at 121. A size below 118 would cut the edges.
    /// </summary>
    private static Craft Block(string name, int size, float usual) =>
        new Craft(name, size, size, kBlockDots, usual, Side.Ground).Body(0, -59, 48, -59, 59, -48, 59, 48, 48, 59, 0, 59);

    /// <summary>A block with thin joints where a crate has gaps.</summary>
    private static Craft Grooved(string name, int size, float usual) =>
        Block(name, size, usual).Line(4, -37, 4, -32, 32, -4, 41, -4).Line(4, 37, 4, 32, 32, 4, 41, 4).LineGon(4, 23).Lamp(0, 0, 3);

    /// <summary>
    /// The corner pieces stop 4 pixels from both axes, and their cut runs from (32, -4) to (4, -32)
    /// round the diamond. Grooved draws its joints through the same two points, so change both to
    /// keep the patterns alike.
    /// </summary>
    private static Craft Crate(string name, float usual) => new Craft(name, 125, 125, kBlockDots, usual, Side.Ground)
        .Part(4, -60, 46, -60, 60, -46, 60, -4, 32, -4, 4, -32).Part(4, 60, 46, 60, 60, 46, 60, 4, 32, 4, 4, 32).Body(0, -22, 22, 0, 0, 22)
        .Plate(22, -48, 42, -48, 48, -42, 48, -22).Plate(22, 48, 42, 48, 48, 42, 48, 22);
}
