using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_A;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>The larger, red weaver. Its rings come one close behind the other, and it goes down in flames.</summary>
internal static class A20
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kA20] = Middle(Look.kA, life: 170, trueLife: 250).Usually(EnemyOrders.Weave(speed: 1.5f, amplitude: 40f, rate: 700f)),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A20 = new(
        SetupAppear, A19.UpdateAppear, SetupNormal, A19.UpdateNormal, SetupDead, Explode);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupSinMove(enemy);
        SetupLook(enemy);
        enemy.SubColor = Color4f.Red;
        enemy.BackGlowAlpha = 1f;
        SetSize(enemy, 0.36f);
    }

    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy).Wait(30f).Fire(GmBlaType.kA20_00).Run();

    private static void SetupDead(GmEnemy enemy)
    {
        enemy.Acc = new Vector2(0f, 0.01f);
        enemy.RotationVel = 64;
        TurnShotsIntoItems(enemy, isAll: false, withFlash: false);
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        /// Rings that hang back behind their leaders.
        [GmBlaType.kA20_00] = s => s
            .Look(kCircle, kBlackRed)
            .Repeat(By(2, 2, 4, 5, 6), ring => ring
                .Rings(By(1, 2, 2, 2, 3), By(6, 7, 10, 13, 15), slowest: By(1f, 1.1f, 1.3f, 1.5f, 1.8f), fastest: By(1f, 1.4f, 1.7f, 2.1f, 2.6f), Aim())
                .Wait(By(60f, 50f, 36f, 30f, 24f))),
    };
}
