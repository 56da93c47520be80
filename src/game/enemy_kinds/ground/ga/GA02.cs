using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_GA;

namespace Quorvane.Game;

/// <summary>The little gun on the blocks of a wall (OJ00). A few slow shots leave it, away from the wall.</summary>
internal static class GA02
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGA02] = Gun(life: 20, trueLife: 30),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GA02 = new(
        StandOnGround, null, Fire, HoldFireLow, TakeShotsAlong, Burst);

    private static void Fire(GmEnemy enemy) => enemy.RunBltEmitterBLA(GmBlaType.kGA02_00, By(1, 1, 1, 1, 2), kMuzzle);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A few shots outward; a whole wall of them is a wheel with wide spokes.
        [GmBlaType.kGA02_00] = s => s
            .Look(kCircle, kBlackRed)
            .Repeat(By(2, 3, 4, 5, 6), shot => shot
                .Wait(By(100f, 85f, 70f, 55f, 45f))
                .Fire(Turned(0f), speed: "1 + $rank")),
    };
}
