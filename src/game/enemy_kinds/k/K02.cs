/*
 * Runs a tougher bomb that takes a speed and a heading as orders, hunts the ship and bursts into
 * two rings. SetupAppear turns the orders into Rotation and Vel, UpdateNormal passes the speed on
 * to HuntShip, and the timeline from SetupNormal calls GoOff. The appearance builds on K00, the
 * flight and the burst on GmEmySpec_K.
 */
using Quorvane.App;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_K;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Hunts the ship for three seconds and bursts. Fire holds it up.</summary>
internal static class K02
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kK02] = Small(Look.kK, life: 70, trueLife: 100)
            .Drops(3).With(GmEmySpecFlag.kNotCountDestructionRate).Usually(Hunt()),
    };

    /// <summary>First along a heading; 180 is down.</summary>
    public static EnemyOrders Hunt(float speed = 3f, float heading = 180f) => new([speed, heading], [speed, 360f - heading]);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_K02 = new(
        SetupAppear, GrowInAhead, SetupNormal, UpdateNormal, null, Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        K00.SetupAppear(enemy);
        enemy.SetupLifeInChapter();
        ref GMS_ENEMY_CREATE_SPEC order = ref enemy.m_create_spec;
        // Speed 0 counts as no order: the heading is ignored, Rotation stays as SetupLook left it,
        // and UpdateNormal falls back to 3.
        if (order.m_work0 == 0f) return;
        // Has to follow K00.SetupAppear, which turns the bomb to 180 degrees and would undo the
        // ordered heading.
        enemy.Rotation = VclMath.Deg2Ang(order.m_work1);
        enemy.Vel = StgObject.RotationToVec(enemy.Rotation, order.m_work0);
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        enemy.Attr |= StgObject.Attribute.kNotOutOfRange;
        // HuntShip stops homing at 80 + 200 * Rank, which is 180 at Rank 0.5, the same as this
        // wait. Changing either number changes how much straight flight is left before the burst.
        Timeline.Of(enemy).Wait(180f).Do(GoOff).Run();
    }

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        float ordered = enemy.m_create_spec.m_work0;
        float speed = ordered == 0f ? 3f : ordered;
        // Fire cuts the speed to about a third: 3 becomes 1.05.
        return HuntShip(enemy, elapsed, speed, speedUnderFire: 0.35f * speed, Color4f.Red);
    }

    private static void GoOff(GmEnemy enemy)
    {
        // The fan goes out before BurstInto, because that removes the enemy which fires it.
        if (Difficulty >= ApDifficulty.kHard) enemy.RunBltEmitterBLA(GmBlaType.kK02_01, repeat: 1);
        BurstInto(enemy, GmBlaType.kK02_00);
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A slow ring and a quick one: pass between them.
        [GmBlaType.kK02_00] = s => s
            .Look(kCircle, kPurple)
            .Rings(2, By(6, 8, 12, 15, 20), slowest: By(1f, 1f, 1.1f, 1.2f, 1.3f), fastest: By(1.8f, 2f, 2.4f, 2.8f, 3.2f)),

        // Out of the middle of both, at the ship.
        [GmBlaType.kK02_01] = s => s
            .Look(kTriangle, kMagenta)
            .Fan(By(3, 3, 3, 5, 7), spread: By(40f, 40f, 40f, 50f, 56f), speed: "2.4 + 1.6 * $rank"),
    };
}
