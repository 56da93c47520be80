using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_GA;

namespace Quorvane.Game;

/// <summary>A gun on the ground that fires short bursts along its barrel, without end.</summary>
internal static class GA00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGA00] = Gun(life: 60, trueLife: 90),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GA00 = new(
        StandOnGround, null, Fire, HoldFireLow, TakeShotsAlong, Burst);

    private static void Fire(GmEnemy enemy) =>
        enemy.RunBltEmitterBLA(GmBlaType.kGA00_00, BulletEmitterBLA.kEndless, kMuzzle);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Bursts straight ahead: cross its line between two of them.
        [GmBlaType.kGA00_00] = s => s
            .Look(kRectangle, kPurple)
            .Wait(By(60f, 50f, 40f, 32f, 24f))
            .Burst(By(2, 2, 3, 4, 6), speed: "1.5 + 1.2 * $rank", wait: 7f, Turned(0f)),
    };
}
