using Quorvane.App;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_C;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// The plain dart: it takes shape and flies off in a straight line, faster and faster. From normal on it may shoot as it
/// appears.
/// </summary>
internal static class C01
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kC01] = Small(Look.kC, life: 5, trueLife: 8).Usually(Dart()).With(GmEmySpecFlag.kNotCountDestructionRate), // too fast to catch them all
    };

    /// <summary>Along a heading (180 is down) after some frames. It shoots from a difficulty on, or never.</summary>
    public static EnemyOrders Dart(
        float heading = 180f, float after = 0f, float speed = 1f, ApDifficulty shootsFrom = ApDifficulty.kNormal) =>
        EnemyOrders.Heading(heading, after, speed, shootsFrom switch
        {
            <= ApDifficulty.kNormal => 0f,
            ApDifficulty.kHard => 2f,
            _ => 1f,
        });

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_C01 = new(SetupAppear, GrowIn, update_dead: Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        enemy.Rotation = VclMath.Deg2Ang(enemy.m_create_spec.m_work0);
        enemy.Attr |= StgObject.Attribute.kRotateDir;
        SetupLook(enemy);
        Timeline.Of(enemy)
            .Then(Condense(enemy, 0.75f))
            .Meanwhile.Then(Timeline.Of(enemy).Wait(enemy.m_create_spec.m_work1).Do(FlyOff))
            .Run();
        SpareShipBeside(enemy);
        if (MayShoot(enemy)) FireAimed(enemy, 3f + 3f * Rank, kEllipse, kMagenta);
    }

    private static bool MayShoot(GmEnemy enemy)
    {
        const float lowestToFire = 340f; // below it only the hard ones fire
        const float leastDistance = 130f;
        ApDifficulty least = enemy.m_create_spec.m_work3 switch
        {
            0f => ApDifficulty.kNormal,
            2f => ApDifficulty.kHard,
            _ => ApDifficulty.kNum, // never
        };
        Vector2 pos = enemy.GetGlobalPos2f();
        return Difficulty >= least && (Difficulty >= ApDifficulty.kHard || pos.Y < lowestToFire)
            && !IsShipWithin(enemy, leastDistance);
    }

    private static void FlyOff(GmEnemy enemy)
    {
        float factor = enemy.m_create_spec.m_work2;
        Vector2 vel = StgObject.RotationToVec(enemy.Rotation, factor == 0f ? 1f : factor);
        enemy.SetVelAndAcc(vel, vel * 0.25f);
    }
}
