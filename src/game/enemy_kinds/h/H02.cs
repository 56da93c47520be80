using Quorvane.Audio;
using Quorvane.Content;
using Quorvane.Stg;
using Quorvane.Ui;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_H;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// Opens a cage of orbiters (G03) and fills it with rings. At last it holds its fire, floats up and ends itself, and its end
/// blurs the world.
/// </summary>
internal static class H02
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kH02] = Large(Look.kH, life: 700, trueLife: 1000),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_H02 = new(
        SetupAppear, GrowIn, SetupNormal, null, SetupDead, Explode);

    private static void SetupAppear(GmEnemy enemy)
    {
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2);
        SetupLook(enemy);
        ComeDown(enemy, 250f).Meanwhile.Then(Timeline.Of(enemy).Wait(30f).Do(OpenCage)).Run();
    }

    private static void OpenCage(GmEnemy enemy)
    {
        ReleaseOrbiters(enemy, By(0, 0, 3, 6, 5));
        enemy.RunBltEmitterBLA(GmBlaType.kH02_01, repeat: By(1, 1, 1, 4, 4));
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2_2);
        Timeline.Of(enemy)
            .Fire(GmBlaType.kH02_00, BulletEmitterBLA.kEndless)
            .Wait(600f)
            .Do(FloatUp)
            .Wait(45f)
            .Die()
            .Run();
    }

    private static void FloatUp(GmEnemy enemy)
    {
        enemy.PauseBltEmitter = true;
        enemy.Acc = new Vector2(0f, -0.01f);
    }

    private static void SetupDead(GmEnemy enemy)
    {
        FallApartWithAllShots(enemy);
        StgKit.VanishEnemyBulletAll(isForce: true);
        if (ScreenBursts.BeginBlur(SysRadialBlurController.LayerType.kWholeWorld, enemy.GetGlobalPos2f(), 1.2f, 0.01f))
            ScreenBursts.RunBlur(ScreenBursts.BlurTo(1.5f, 0.03f, 3f), ScreenBursts.BlurTo(1.05f, 0.002f, 30f));
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Rings that turn and gather speed: near the station, inside its cage, they are slow.
        [GmBlaType.kH02_00] = s => s
            .Look(kCircle, kPurple)
            .Ring(By(8, 10, 14, 18, 20), speed: 0.7f, Turned(0f), Flights.Settle("1.3 + 1.3 * $rank", 110f))
            .Wait(By(74f, 58f, 42f, 34f, 30f)),

        // The lid of the cage.
        [GmBlaType.kH02_01] = s => s
            .Look(kEllipse, kPurple)
            .Ring(By(10, 14, 20, 18, 22), speed: "1.6 + $rank", Turned(0f))
            .Wait(9f),
    };
}
