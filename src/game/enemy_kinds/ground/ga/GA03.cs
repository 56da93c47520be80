using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_GA;

namespace Quorvane.Game;

/// <summary>The ray gun. Its long ray closes a lane for a while, or sweeps over the field.</summary>
internal static class GA03
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGA03] = Gun(life: 70, trueLife: 100).Drops(3, 1),
    };

    /// <summary>With a ray that sweeps, clockwise from a little before its heading.</summary>
    public static EnemyOrders Sweep(float heading = 180f) => EnemyOrders.Heading(heading, 1f);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GA03 = new(
        StandOnGround, null, Fire, HoldFireLow, TakeShotsAlong, Burst);

    private static readonly Vector2 kLongMuzzle = new(0f, -80f);

    private static void Fire(GmEnemy enemy)
    {
        bool isSweeping = enemy.m_create_spec.m_work1 != 0f;
        enemy.RunBltEmitterBLA(isSweeping ? GmBlaType.kGA03_00_1 : GmBlaType.kGA03_00_0, 1, kLongMuzzle);
    }

    // What it fires

    private const float kRayStart = 30f; // behind the muzzle, so that rays begin in the barrel
    private const float kShotStart = 50f;

    private static readonly BulletScriptTable s_shots = new()
    {
        // A lasting ray ahead closes one lane at a time. From hard on, shots fall to its sides.
        [GmBlaType.kGA03_00_0] = s => s
            .Look(kMini, kPurple)
            .Repeat(By(2, 3, 4, 5, 6), ray => ray
                .From(0f, kRayStart)
                .Wait(By(60f, 50f, 40f, 30f, 20f))
                .Laser(Turned(0f), width: 14f, length: 700f, warning: By(70f, 60f, 50f, 45f, 40f), life: By(30f, 40f, 50f, 60f, 70f))
                .Wait(By(100f, 100f, 100f, 55f, 50f))
                .From(0f, kShotStart)
                .Repeat(By(0, 0, 0, 3, 5), pair => pair.Fan(2, spread: 70f, speed: "1.2 + $rank", Turned(0f)).Wait(12f))),

        // The ray sweeps over the field: it warns where it begins, and turns slowly enough to walk before it.
        [GmBlaType.kGA03_00_1] = s => s
            .Look(kMini, kMagenta)
            .From(0f, kRayStart)
            .Repeat(By(2, 2, 3, 3, 4), ray => ray
                .Wait(By(60f, 50f, 40f, 30f, 20f))
                .SweepingLasers(By(1, 1, 1, 2, 2), spread: 80f, width: 12f, turn: By(15f, 20f, 30f, 30f, 30f),
                    warning: By(70f, 60f, 50f, 45f, 40f), life: 80f, Turned(-15f))
                .Wait(By(160f, 150f, 140f, 130f, 125f))),
    };
}
