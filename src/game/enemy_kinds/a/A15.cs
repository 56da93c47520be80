using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_A;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Dives and leaves a trail of mines. They wake when it is destroyed.</summary>
internal static class A15
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kA15] = Small(Look.kA, life: 28, trueLife: 42).Drops(3),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A15 = new(
        SetupAppear, GrowIn, SetupNormal, HomeIn, HeldShots.Release, Burst);

    private static void SetupAppear(GmEnemy enemy) => Dive(enemy, 0.4f);

    private static void SetupNormal(GmEnemy enemy) => HeldShots.Fire(enemy, GmBlaType.kA15_00);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A trail of mines. They wake one after another behind whoever shot it.
        [GmBlaType.kA15_00] = s => s
            .Look(kEllipseFat, kBlackRed)
            .Repeat(By(3, 4, 6, 9, 12), mine => mine
                .Fan(2, spread: By(180f, 180f, 150f, 140f, 120f), speed: "1.4", Ahead(180f), HeldShots.Hang(speed: By(1.1f, 1.3f, 1.8f, 2.3f, 3f)))
                .Wait(By(14f, 12f, 9f, 7f, 5f))),
    };
}
