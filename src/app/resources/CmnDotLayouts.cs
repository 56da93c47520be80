/*
 * Maps an enemy's look to a row of one table and gives that row's file name, grid and dot size.
 * The row's index is the layout number: CmnPictures stores it in a picture's DotLayout, and
 * CmnResource uses it to load the dots and to size the sprite. The class keeps no changing state,
 * so callers say each time whether they want the reduced set.
 */
using Quorvane.Game;
using static Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.App;

/// <summary>
/// The dot layouts: which looks share an outline, and how far apart and how large their dots are. The reduced set
/// has a quarter of the dots and spares the battery.
/// </summary>
internal static class CmnDotLayouts
{
    /// <summary>
    /// Rows below this number are chosen by position, not by look: CmnPictures takes a ship's enum
    /// value, and 6 for the option.
    /// </summary>
    private const int kShips = 7; // the six ships and their option
    /// <summary>
    /// Doubled dots fill the wider grid: in row 7, dots of 9 on a grid of 9 become dots of 18 on a
    /// grid of 18.
    /// </summary>
    private const float kReducedDotScale = 2f;

    /// <summary>
    /// A row's position is its layout number and part of its file name, so a row put in between
    /// would shift the files of all rows after it. Add new ones at the end.
    /// </summary>
    private static readonly Layout[] s_layouts =
    [
        new(3, 3.5f, 5.5f), // kLaser
        new(3, 3.5f, 5.5f), // kWide
        new(3, 3.5f, 5.5f), // kShield
        new(3, 3.5f, 5.5f), // kLockOn
        new(3, 3.5f, 5.5f), // kHoming
        new(3, 3.5f, 5.5f), // kSearch
        new(3, 3, 5), // kOption
        new(9, 9, 18, kTutorial),
        new(7.5f, 7.5f, 15, kOA, kOM, kOM01),
        new(4, 4, 8, kOB),
        new(7.5f, 7.5f, 15, kOC, kOD, kOE, kOF, kOF01, kOG, kOG04, kOG05, kOJ, kOK, kOK02),
        new(8, 8, 16, kOG06),
        new(9.5f, 9.5f, 19, kOH),
        new(12.5f, 12.5f, 25, kOI),
        new(9, 9, 18, kOL),
        new(7.5f, 7.5f, 15, kA, kA01, kA26),
        new(12, 12, 24, kB, kB01, kB07),
        new(7.5f, 7.5f, 15, kC, kC09),
        new(12.5f, 12.5f, 25, kD),
        new(13, 13, 26, kE, kE04, kE05),
        new(20, 20, 40, kF, kF01),
        new(6.5f, 6.5f, 13, kG),
        new(14, 14, 28, kH),
        new(12.5f, 12.5f, 25, kI, kI04),
        new(17.5f, 17.5f, 35, kJ),
        new(8.5f, 8.5f, 17, kK),
        new(9.5f, 9.5f, 19, kL, kL03),
        new(12, 12, 24, kM),
        new(8.5f, 8.5f, 17, kN),
        new(7.5f, 7.5f, 15, kGA),
        new(16, 16, 32, kGC),
        new(16, 16, 32, kGD),
        new(6, 6, 12, kGE),
        new(7.5f, 7.5f, 15, kGG),
        new(7.5f, 7.5f, 15, kGH),
        new(6, 6, 12, kBoss01Core),
        new(6, 6, 12, kBoss01Ball),
        new(20.5f, 20.5f, 41, kBoss02Body),
        new(15, 15, 30, kBoss02BatteryTop),
        new(12, 12, 24, kBoss02BatteryCenter),
        new(7.5f, 7.5f, 15, kBoss02BatterySide),
        new(8, 8, 16, kBoss02BatterySmall),
        new(7.5f, 7.5f, 15, kBoss02Rocket),
        new(25, 25, 50, kBoss04Body),
        new(11, 11, 22, kBoss04BatteryCockpit),
        new(13, 13, 26, kBoss04BatteryMain),
        new(9.5f, 9.5f, 19, kBoss04BatteryRotational),
        new(5, 5, 10, kBoss04BatterySmall),
        new(13, 13, 26, kBoss04Ship),
        new(12.5f, 12.5f, 25, kBoss04ShipBatteryMain),
        new(9, 9, 18, kBoss04ShipBatteryTop),
        new(5.5f, 5.5f, 11, kBoss04ShipBatteryWing),
        new(10, 10, 20, kBoss04TankBack),
        new(9.5f, 9.5f, 19, kBoss04TankFrontSmall),
        new(10.5f, 10.5f, 21, kBoss04TankFrontLarge),
        new(14, 14, 28, kBoss02ReMini),
        new(9, 9, 18, kBoss04ReTire),
        new(9.5f, 9.5f, 19, kBoss04ReShipBit),
        new(7.5f, 7.5f, 15, kBoss05ReCore),
    ];

    public static int Count => s_layouts.Length;

    /// <summary>The layout of an enemy's look; none for those that are never drawn.</summary>
    public static int Find(GmEmyAppearanceType look)
    {
        // Takes the first row that lists the look, so a second mention further down has no effect.
        // The ship rows list no looks and can't be found here. For example, kOM gives 8.
        int layout = Array.FindIndex(s_layouts, l => l.Looks.Contains(look));
        return layout >= 0 ? layout : CmnPicture.kNoDots;
    }

    /// <summary>
    /// Layout 7 gives "Poly/ps_07", and "Poly/ps_07_s" for the reduced set.
    /// </summary>
    public static string GetFileName(int layout, bool isReduced) => $"Poly/ps_{layout:00}{(isReduced ? "_s" : "")}";

    /// <summary>
    /// Callers must rule out kNoDots first, as -1 lies outside the table and would throw.
    /// </summary>
    public static float GetGridSize(int layout, bool isReduced) =>
        isReduced ? s_layouts[layout].ReducedGrid : s_layouts[layout].Grid;

    /// <summary>
    /// Row 0 gives 3.5, or 7 when reduced.
    /// </summary>
    public static float GetDotSize(int layout, bool isReduced) =>
        s_layouts[layout].DotSize * (isReduced ? kReducedDotScale : 1f);

    /// <summary>How quickly dots follow their object; those of the ship stay closer.</summary>
    public static (float Min, float Max) GetFollowRates(int layout) => layout < kShips ? (0.4f, 0.8f) : (0.5f, 1f);

    private sealed record Layout(float Grid, float DotSize, float ReducedGrid, params GmEmyAppearanceType[] Looks);
}
