using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_GA;

namespace Quorvane.Game;

/// <summary>A gun that doesn't turn, but whose shots do: they fly at the ship, wherever the barrel looks.</summary>
internal static class GA01
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGA01] = Gun(life: 70, trueLife: 105),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GA01 = new(
        StandOnGround, null, Fire, HoldFireLow, TakeShotsAlong, Burst);

    private static void Fire(GmEnemy enemy) =>
        enemy.RunBltEmitterBLA(GmBlaType.kGA01_00, BulletEmitterBLA.kEndless, kMuzzle);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // At the ship: first single shots, later fans whose middle one aims.
        [GmBlaType.kGA01_00] = s => s
            .Look(kEllipse, kMagenta)
            .Wait(By(90f, 75f, 65f, 52f, 42f))
            .Fan(By(1, 1, 3, 5, 7), spread: By(0f, 0f, 30f, 48f, 60f), speed: "1.5 + 1.2 * $rank"),
    };
}
