using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_A;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// The champion of the small ones. It settles down and fires three long songs, one after another. Whoever ends it clears
/// the screen.
/// </summary>
internal static class A28
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kA28] = Middle(Look.kA, life: 700, trueLife: 1000).Drops(5, 5).Exists(2400),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A28 = new(
        SetupAppear, GrowIn, SetupNormal, null, SetupDead, A02.UpdateDead);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        Timeline.Of(enemy)
            .Appear(0.1f, 0.25f, 15f).Meanwhile.MoveBy(0f, 200f, 15f, VclActionTimingMode.kEaseInEaseOut)
            .Run();
    }

    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(30f)
        .Fire(GmBlaType.kA28_01, repeat: 3)
        .Wait(By(400f, 400f, 280f, 280f, 280f))
        .Fire(GmBlaType.kA28_00)
        .Wait(By(340f, 340f, 280f, 280f, 280f))
        .Fire(GmBlaType.kA28_02)
        .Wait(1500f)
        .LeaveUp()
        .Run();

    private static void SetupDead(GmEnemy enemy)
    {
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
        StgKit.VanishEnemyBulletAll(isForce: true);
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // It introduces itself with open rings, the last word a burst.
        [GmBlaType.kA28_01] = s => s
            .Look(kCircle, kPurple)
            .Repeat(By(1, 1, 2, 3, 3), ring => ring
                .OpenRing(By(8, 12, 16, 22, 28), gap: By(100f, 80f, 60f, 50f, 42f), speed: "1.3 + 0.8 * $rank").Wait(18f))
            .Look(kEllipse, kMagenta)
            .Burst(By(1, 2, 3, 4, 5), speed: "2 + 1.4 * $rank", wait: 7f)
            .Wait(16f),

        // Its second song: a curtain of spokes, a quarter turn one way and, from normal on, a quarter turn back.
        [GmBlaType.kA28_00] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(1, 2, 2, 2, 2), turn => turn
                .Spiral(By(3, 3, 5, 6, 8), shots: 12, turn: 8f, speed: "1.5 + 0.9 * $rank", wait: By(12f, 11f, 10f, 9f, 8f), Aim())
                .Spiral(By(0, 0, 5, 6, 8), shots: By(0, 0, 12, 12, 14), turn: -8f, speed: "1.5 + 0.9 * $rank", wait: By(0f, 0f, 10f, 9f, 8f), Aim())),

        // The long one: a flower that never closes, with bursts between its leaves.
        [GmBlaType.kA28_02] = s => s
            .Repeat(By(8, 9, 10, 11, 12), verse => verse
                .Look(kCircle, kPurple)
                .Weave(By(2, 2, 3, 4, 5), shots: By(6, 7, 9, 10, 11), turn: 10f, speed: "1.2 + 0.8 * $rank", wait: By(12f, 11f, 9f, 8f, 7f))
                .Look(kEllipse, kBlackRed)
                .Burst(By(1, 2, 3, 4, 6), speed: "2 + 1.5 * $rank", wait: 7f)
                .Wait(By(80f, 60f, 44f, 28f, 18f))),
    };
}
