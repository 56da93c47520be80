/*
 * Runs the heavy cruiser: it shakes the camera as it sinks in, then fires two rounds of large
 * shots that hatch into rings, with bursts from its guns between them on higher difficulties.
 * SetupNormal queues this once on a timeline, while UpdateNormal releases satellites and turns it
 * slightly each frame. Both rounds build on Eggs, whose shots carry a script of their own.
 */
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

/// <summary>The heavy, violet one: the camera shakes as it comes. Its large shots hatch into rings.</summary>
internal static class D05
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kD05] = Large(Look.kD, life: 860, trueLife: 1250),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_D05 = new(
        SetupAppear, GrowIn, SetupNormal, UpdateNormal, FallWithAllShots, Explode);

    /// <summary>
    /// Farther ahead than the shared kNose, which lies at -35.
    /// </summary>
    private static readonly Vector2 kMuzzle = new(0f, -75f);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupVioletLook(enemy);
        SinkIn(enemy, 0.8f, 120f);
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeM, 60f, isHudShake: false);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2);
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeM, 10f, isHudShake: false);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2_2);
        Timeline timeline = Timeline.Of(enemy).Wait(30f).Fire(GmBlaType.kD05_00, muzzle: kMuzzle).Wait(180f);
        // The guns repeat without end, so they go on firing through the second round of large
        // shots.
        if (Difficulty >= ApDifficulty.kHard)
            timeline = FireBoth(timeline, GmBlaType.kD05_01, 46f, -25f, BulletEmitterBLA.kEndless);
        // Each round fits its time: the first waits at most 4 * 46 = 184 frames of the 240 before
        // the second, and the second at most 4 * 84 = 336 of the 360 before Escape. The endless
        // guns have no such end, hence HoldFire once it leaves.
        timeline.Wait(60f).Fire(GmBlaType.kD05_02, muzzle: kMuzzle).Wait(360f).Do(Escape).HoldFire().Run();
    }

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        ReleaseSatellites(enemy, every: 12, until: 240f);
        // It hardly turns: a tenth of the range of TurnAfterShip, and a step of 48 instead of
        // 1536.
        AimBetween(enemy, elapsed, 48, kFacingDown - 512, kFacingDown + 512, rate: 0.1f);
        return false;
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Large shots. Half way each becomes a ring with a door where the ship is.
        [GmBlaType.kD05_00] = s => s
            .Repeat(By(2, 2, 3, 3, 4), salvo => salvo
                .Eggs(By(1, 1, 1, 2, 3), spread: By(0f, 0f, 0f, 50f, 80f), hatching: 46f)
                .Wait(By(90f, 80f, 60f, 56f, 46f))),

        // Its barrels follow the ship with short bursts.
        [GmBlaType.kD05_01] = s => s
            .Look(kEllipseThin, kMagenta)
            .From(0f, kBarrel)
            .Wait(By(60f, 60f, 50f, 50f, 40f))
            .Burst(By(1, 2, 2, 3, 5), speed: "2.2 + 1.2 * $rank", wait: 7f),

        // Now they leave side by side, and their rings meet.
        [GmBlaType.kD05_02] = s => s
            .Repeat(By(2, 3, 3, 4, 5), salvo => salvo
                .Eggs(By(2, 2, 3, 3, 5), spread: By(70f, 70f, 100f, 100f, 130f), hatching: 40f)
                .Wait(By(130f, 110f, 96f, 84f, 66f))),
    };

    /// <summary>
    /// The flight script runs for each large shot. After the hatching frames it changes the look
    /// first, so that the ring is made of small circles, and vanishes last, so that the ring takes
    /// the shot's place. At rank 0 a shot covers 1.6 * 46 = 73.6 before it hatches in the first
    /// round.
    /// </summary>
    private static BulletScript Eggs(this BulletScript script, int shots, float spread, float hatching) => script
        .Look(kBigCircle, kPurple)
        .Fan(shots, spread, speed: "1.6 + 0.2 * $rank", flight: egg => egg
            .Wait(hatching)
            .Look(kCircle, kPurple)
            .OpenRing(By(8, 11, 16, 20, 24), gap: By(100f, 80f, 64f, 54f, 46f), speed: "1 + 0.7 * $rank")
            .Vanish());
}
