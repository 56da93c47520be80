/*
 * Runs one cruiser through the callbacks in kEnemyBehavior_D00: it sinks in, fires while it turns
 * after the ship, then leaves upward or falls and ends all enemy shots. SetupNormal queues the
 * whole attack once on a timeline, and UpdateNormal turns it and releases satellites meanwhile.
 * The timeline names its scripts by key, and s_shots defines them.
 */
using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_D;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>The first of them. It opens with fans that widen, and leaves a necklace of satellites on its way.</summary>
internal static class D00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kD00] = Middle(Look.kD, life: 380, trueLife: 560).Drops(5, 3),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_D00 = new(
        SetupAppear, GrowIn, SetupNormal, UpdateNormal, FallWithAllShots, Explode);

    private static void SetupAppear(GmEnemy enemy)
    {
        // Half the maximum goes into both arguments: a LifeMax of 380 gives 190 twice.
        if (IsPreChapter) enemy.ReviveWithLife(enemy.LifeMax * 0.5f, enemy.LifeMax * 0.5f);
        SetupLook(enemy);
        SinkIn(enemy, 0.6f, 120f);
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        Timeline timeline = Timeline.Of(enemy)
            .Wait(30f)
            .Fire(Difficulty >= ApDifficulty.kNormal ? GmBlaType.kD00_00 : GmBlaType.kD00_02, muzzle: kNose)
            .Wait(90f);
        // The guns at x 35 and -35 join in only from hard on.
        if (Difficulty >= ApDifficulty.kHard) timeline = FireBoth(timeline, GmBlaType.kD00_01, 35f, -15f, repeat: 3);
        timeline.Wait(210f).Do(Escape).Run();
    }

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        // Wider than the shared kTurnRange of 5120. Turning and narrowing must get the same limit.
        const int range = 6656;
        // Both of a pair get radius 60 and the same turn, so they form one ring. By default the
        // second would circle the other way.
        ReleaseSatellites(enemy, every: 12, until: 110f, otherRadius: 60f, otherTurn: kSatelliteTurn);
        TurnAfterShip(enemy, elapsed, range);
        NarrowWhenTurned(enemy, range);
        return false;
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Three fans, each wider than the last: step out early, then slip back in.
        [GmBlaType.kD00_00] = WideningFans,
        [GmBlaType.kD00_02] = WideningFans,

        // Its barrels draw two lines beside the ship's way.
        [GmBlaType.kD00_01] = s => s
            .Look(kEllipseThin, kPurple)
            .From(0f, kBarrel)
            .Burst(By(2, 2, 3, 4, 5), speed: "2 + 1.4 * $rank", wait: 7f, Turned(0f))
            .Wait(By(50f, 50f, 45f, 40f, 35f)),
    };

    /// <summary>
    /// Two keys share this, so a change reaches every difficulty. With the first By values a volley
    /// waits 40 + 40 + 70 = 150 frames, and two take 300, just what the timeline's 90 + 210 leave
    /// before Escape.
    /// </summary>
    private static void WideningFans(BulletScript script) => script
        .Look(kEllipse, kMagenta)
        .Repeat(2, volley => volley
            .Fan(By(3, 4, 5, 7, 9), spread: By(20f, 24f, 24f, 28f, 30f), speed: "1.5 + 1.1 * $rank").Wait(By(40f, 36f, 32f, 30f, 26f))
            .Fan(By(4, 5, 7, 9, 13), spread: By(54f, 60f, 66f, 72f, 84f), speed: "1.5 + 1.1 * $rank").Wait(By(40f, 36f, 32f, 30f, 26f))
            .Fan(By(5, 7, 10, 13, 19), spread: By(90f, 100f, 120f, 130f, 144f), speed: "1.5 + 1.1 * $rank").Wait(By(70f, 70f, 80f, 80f, 80f)));
}
