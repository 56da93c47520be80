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

/// <summary>The larger, red weaver. Its rings come to rest in the air, and it goes down in flames.</summary>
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
        // Two rings, one in the other, come to rest around it. They hang there for a while, then drift apart.
        [GmBlaType.kA20_00] = s => s
            .Look(kCircle, kBlackRed)
            .Repeat(By(1, 2, 3, 3, 4), ring => ring
                .Rings(2, By(5, 6, 9, 13, 20), slowest: 2f, fastest: 3.6f, Aim(), Rest)
                .Wait(By(130f, 110f, 80f, 64f, 50f))),
    };

    private static void Rest(BulletScript shot) => shot
        .Speed(0f, over: 44f)
        .Wait(By(70f, 70f, 64f, 56f, 50f))
        .Speed(By(0.8f, 0.9f, 1.2f, 1.5f, 1.9f), over: 40f);
}
