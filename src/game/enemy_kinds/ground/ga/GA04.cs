using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_GA;

namespace Quorvane.Game;

/// <summary>A gun that throws flowers of rings while it is far above, and is silent by the time it comes near.</summary>
internal static class GA04
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGA04] = Gun(life: 90, trueLife: 135).Drops(3),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GA04 = new(
        StandOnGround, null, Fire, HoldFireLow, TakeShotsAlong, Burst);

    private static void Fire(GmEnemy enemy) => enemy.RunBltEmitterBLA(GmBlaType.kGA04_00, 1, kMuzzle);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Rings that open like a flower: each begins between the shots of the last. It closes before the gun comes near.
        [GmBlaType.kGA04_00] = s => s
            .Look(kCircle, kPurple)
            .Repeat(By(1, 1, 2, 3, 4), flower => flower
                .Wait(By(90f, 75f, 60f, 45f, 34f))
                .Rings(2, By(6, 8, 12, 18, 22), slowest: By(0.9f, 1f, 1.2f, 1.4f, 1.6f), fastest: By(1.2f, 1.3f, 1.6f, 1.9f, 2.2f), Aim())),
    };
}
