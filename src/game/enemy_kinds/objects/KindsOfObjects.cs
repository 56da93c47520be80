using Quorvane.Audio;
using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.GmEnemyType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Practice targets, and what drifts through a stage or lies on its ground.</summary>
internal static class KindsOfObjects
{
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
    };

    /// <summary>OF00 to OF02 slide for a while. The ground shakes so many frames as the slide begins and ends.</summary>
    public static EnemyOrders Slide(float heading, float speed, float after, float frames, float shake = 0f) =>
        EnemyOrders.Heading(heading, speed, after, frames, shake);

    /// <summary>Tutorial00 fires once.</summary>
    public static EnemyOrders ShootOnce() => EnemyOrders.Values(1f);

    private static EnemyKind Drifting(int life, int trueLife) =>
        Small(Look.kOA, life, trueLife).Drops(3).Sounds(CmnSeType.kNone).In(GmEmyDrawingPriority.kLow);

    /// <summary>Nobody is asked to shoot all of it.</summary>
    private static EnemyKind Debris(int life, int trueLife) =>
        Small(Look.kOB, life, trueLife).With(GmEmySpecFlag.kNotCountDestructionRate);

    private static EnemyKind OnGround(Look look, int life, int trueLife) => Small(look, life, trueLife)
        .WithoutGlow().In(GmEmyDrawingPriority.kLowest)
        .With(GmEmySpecFlag.kPlaceItemOnGround | GmEmySpecFlag.kNotCountDestructionRate);
}
