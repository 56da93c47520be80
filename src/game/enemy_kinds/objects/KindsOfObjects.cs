/*
 * Gives practice targets, drifting things and ground objects their look, life, drops and drawing
 * depth, and builds the orders that some of them take. The private helpers start from Small or
 * Middle and chain on what a family shares; a row may then chain more, so its kind is the helper
 * plus whatever follows. Slide, ShootOnce, Circle and Plod pack plain numbers into EnemyOrders,
 * and the behaviour reads them back by position, as Tutorial00 does with m_work0. The order of the
 * values therefore has to match on both sides.
 */
using Quorvane.Audio;
using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.GmEnemyType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Practice targets, and what drifts through a stage or lies on its ground.</summary>
internal static class KindsOfObjects
{
    /// <summary>
    /// In each row trueLife is at least life, and the two are equal only for the tutorial targets.
    /// Usually(...) takes an order built from the default arguments: Circle() gives [0, 90, 0] and
    /// its mirror image [360, 90, 1], while Circle(90f) would give [90, 90, 0] and [270, 90, 1].
    /// </summary>
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kTutorial00] = Small(Look.kTutorial, life: 4, trueLife: 4),
        [kTutorial01] = Middle(Look.kTutorial, life: 500, trueLife: 500),
        [kTutorial02] = Small(Look.kTutorial, life: 12, trueLife: 12),

        [kOA00] = Drifting(life: 36, trueLife: 54),
        [kOA01] = Drifting(life: 44, trueLife: 66),
        [kOA02] = Drifting(life: 60, trueLife: 90),
        [kOA03] = Drifting(life: 110, trueLife: 160).Drops(4, 2),
        [kOA04] = Drifting(life: 36, trueLife: 54),
        [kOB00] = Debris(life: 3, trueLife: 4),
        [kOB01] = Debris(life: 5, trueLife: 8),

        [kOC00] = OnGround(Look.kOC, life: 24, trueLife: 36),
        [kOC01] = OnGround(Look.kOC, life: 30, trueLife: 46),
        [x_kOD00] = OnGround(Look.kOD, life: 24, trueLife: 36),
        [kOE00] = OnGround(Look.kOE, life: 40, trueLife: 60),
        [kOF00] = OnGround(Look.kOF, life: 50, trueLife: 76),
        [kOF01] = OnGround(Look.kOF01, life: 50, trueLife: 76),
        [kOF02] = OnGround(Look.kOF01, life: 50, trueLife: 76),

        [kOG00] = OnGround(Look.kOG, life: 110, trueLife: 160),
        [kOG01] = OnGround(Look.kOG, life: 130, trueLife: 190),
        [kOG02] = Strong(Look.kOG, life: 260, trueLife: 380).Drops(4, 2),
        [kOG03] = OnGround(Look.kOG, life: 90, trueLife: 130),
        [kOG04] = Strong(Look.kOG04, life: 150, trueLife: 220).Drops(3, 1),
        [kOG05] = Strong(Look.kOG05, life: 320, trueLife: 460).Drops(4, 2),
        [kOG06] = OnGround(Look.kOG06, life: 60, trueLife: 90),

        [kOH00] = Tower(life: 220, trueLife: 320),
        [kOH01] = Tower(life: 260, trueLife: 380),
        [kOK00] = OnGround(Look.kOK, life: 90, trueLife: 130),
        [kOK02] = Strong(Look.kOK02, life: 300, trueLife: 440).Drops(4, 2).Usually(Circle()),
        [kOK03] = OnGround(Look.kOK, life: 70, trueLife: 100),

        [kOL00] = Small(Look.kOL, life: 90, trueLife: 130).Drops(0, bombs: 1).Sounds(CmnSeType.kNone)
            .With(GmEmySpecFlag.kNotCountDestructionRate),
        [kOM00] = Heavy(Look.kOM, life: 240, trueLife: 350).Drops(4, 2).Usually(Plod()),
        [kOM01] = Heavy(Look.kOM01, life: 110, trueLife: 160).Drops(3).Usually(Plod()),
    };

    /// <summary>OF00 to OF02, OG00, OG03 to OG05 and OK03 slide for a while. The ground shakes so many frames as the slide begins and ends.</summary>
    public static EnemyOrders Slide(float heading, float speed, float after, float frames, float shake = 0f) =>
        EnemyOrders.Heading(heading, speed, after, frames, shake);

    /// <summary>Tutorial00 fires once.</summary>
    public static EnemyOrders ShootOnce() => EnemyOrders.Values(1f);

    /// <summary>OK02 about the place where it appears, beginning so many degrees clockwise from above it.</summary>
    public static EnemyOrders Circle(float degrees = 0f, float radius = 90f, bool isOtherWay = false) => new(
        [degrees, radius, isOtherWay ? 1f : 0f], [360f - degrees, radius, isOtherWay ? 0f : 1f]);

    /// <summary>OM00 and OM01 along a heading (180 is down). OM00 has a speed of its own.</summary>
    public static EnemyOrders Plod(float heading = 180f, float speed = 1.5f) => EnemyOrders.Heading(heading, speed);

    /// <summary>
    /// Mine in GmEmySpec_OA chains the same calls, and kOA00 to kOA02 have the same numbers there,
    /// so change both together. The kind itself is silent because those mines play their sound
    /// through Bang when they die.
    /// </summary>
    private static EnemyKind Drifting(int life, int trueLife) =>
        Small(Look.kOA, life, trueLife).Drops(3).Sounds(CmnSeType.kNone).In(GmEmyDrawingPriority.kLow);

    /// <summary>Nobody is asked to shoot all of it.</summary>
    private static EnemyKind Debris(int life, int trueLife) =>
        Small(Look.kOB, life, trueLife).With(GmEmySpecFlag.kNotCountDestructionRate);

    /// <summary>Worth shooting, so it counts.</summary>
    private static EnemyKind Strong(Look look, int life, int trueLife) =>
        OnGround(look, life, trueLife).Without(GmEmySpecFlag.kNotCountDestructionRate);

    /// <summary>
    /// Same depth and item flag as OnGround, but it starts from Middle, keeps its glow and counts
    /// for the destruction rate without passing through Strong.
    /// </summary>
    private static EnemyKind Tower(int life, int trueLife) =>
        Middle(Look.kOH, life, trueLife).In(GmEmyDrawingPriority.kLowest).With(GmEmySpecFlag.kPlaceItemOnGround);

    /// <summary>
    /// No drops are set here, so each row adds its own. It lies at kLow, not kLowest like the
    /// things fixed to the ground, and it counts.
    /// </summary>
    private static EnemyKind Heavy(Look look, int life, int trueLife) =>
        Small(look, life, trueLife).Sounds(CmnSeType.kNone).In(GmEmyDrawingPriority.kLow);

    /// <summary>
    /// Strong builds on this and takes kNotCountDestructionRate off again, so any other flag added
    /// here reaches both.
    /// </summary>
    private static EnemyKind OnGround(Look look, int life, int trueLife) => Small(look, life, trueLife)
        .WithoutGlow().In(GmEmyDrawingPriority.kLowest)
        .With(GmEmySpecFlag.kPlaceItemOnGround | GmEmySpecFlag.kNotCountDestructionRate);
}
