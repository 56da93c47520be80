using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Content;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_D;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// Bursts right into the field, where its stage places it, and weaves green threads. It never leaves: after 20 seconds it
/// destroys itself.
/// </summary>
internal static class D06
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kD06] = Large(Look.kD, life: 1000, trueLife: 1400),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_D06 = new(
        SetupAppear, UpdateAppear, SetupNormal, UpdateNormal, SetupDead, Explode);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupVioletLook(enemy);
        enemy.SetWhiteFade(true);
        WhiteGiants.BurstIn(enemy, CmnSeType.kEnemyAppear);
        Timeline.Of(enemy).FadeIn(1f, 0.8f, 90f).Run();
    }

    private static bool UpdateAppear(GmEnemy enemy, float elapsed)
    {
        WhiteGiants.DrawRing(enemy);
        return GrowIn(enemy, elapsed);
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        WhiteGiants.BurstIn(enemy, CmnSeType.kEnemyAppear2_2);
        Timeline timeline = Timeline.Of(enemy).Fire(GmBlaType.kD06_00, BulletEmitterBLA.kEndless);
        if (Difficulty >= ApDifficulty.kNormal) timeline = timeline.Fire(GmBlaType.kD06_02, BulletEmitterBLA.kEndless);
        timeline.Wait(250f).Fire(GmBlaType.kD06_01, BulletEmitterBLA.kEndless).Wait(950f).Die().Run();
    }

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        WhiteGiants.DrawRing(enemy);
        AimBetween(enemy, elapsed, 1024, kFacingDown - kTurnRange, kFacingDown + kTurnRange, rate: 0.05f);
        return false;
    }

    private static void SetupDead(GmEnemy enemy)
    {
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
        StgKit.VanishEnemyBulletAll(isForce: true);
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeL, 30f, isHudShake: true);
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Green threads that cross in slow diamonds. The knots near it are where they are slowest.
        [GmBlaType.kD06_00] = s => s
            .Look(kCircle, kBlackGreen)
            .Weave(By(2, 2, 3, 4, 5), shots: 40, turn: 9f, speed: "0.9 + 0.6 * $rank", wait: By(30f, 24f, 15f, 11f, 9f)),

        // Now and then a lance goes through them.
        [GmBlaType.kD06_01] = s => s
            .Look(kEllipseThin, kMagenta)
            .Lances(By(1, 1, 1, 3, 3), spread: By(0f, 0f, 0f, 50f, 40f), width: 16f, length: 130f, speed: By(4f, 5f, 6f, 7f, 8f), warning: By(60f, 55f, 50f, 45f, 40f))
            .Wait(By(240f, 200f, 160f, 140f, 110f)),

        // The knots themselves: a few shots that hang together.
        [GmBlaType.kD06_02] = s => s
            .Look(kCircle2, kBlackGreen)
            .Spiral(By(2, 2, 3, 4, 5), shots: 10, turn: 36f, speed: "0.7 + 0.3 * $rank", wait: By(70f, 60f, 50f, 40f, 32f)),
    };
}
