using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_F;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// The fountain. It flies over the ship. Short bursts rise from muzzles that wander along its body and round it, and come
/// down as rain.
/// </summary>
internal static class F00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kF00] = Mothership(Look.kF, life: 1000, trueLife: 1450),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_F00 = new(
        SetupAppear, GrowIn, SetupNormal, FaceShip, SetupDead, ExplodeLate);

    private static void SetupAppear(GmEnemy enemy)
    {
        BeginEntry(enemy);
        enemy.Scale = enemy.ScaleOrigin = Vec2f.New(0.4f);
        enemy.DrawingPriority = GmEmyDrawingPriority.kOverPlayer3;
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        const float scale = 0.8f; // it is smaller than its sisters
        const GmBlaType three = GmBlaType.kF00_01_3Way;
        const GmBlaType four = GmBlaType.kF00_01_4Way;
        bool isNormal = Difficulty >= ApDifficulty.kNormal;

        Timeline timeline = Enter(Timeline.OfMany(enemy), 0.65f, 0.4f, EndEntry).Fire(GmBlaType.kF00_00).Wait(80f);
        timeline = FireAlong(timeline, from: 50f, step: -10f).Wait(80f);
        timeline = FireAlong(timeline, from: -50f, step: 10f)
            .Wait(90f).Fire(three, muzzle: scale * kSideL)
            .Wait(40f).Fire(four, muzzle: scale * kTopR)
            .Wait(80f).FireIf(isNormal, four, muzzle: scale * kTopR).FireIf(isNormal, four, muzzle: scale * kTopL)
            .Wait(40f).Fire(three, muzzle: scale * kSideR).Fire(three, muzzle: scale * kSideL)
            .Wait(40f).Fire(three, muzzle: scale * kSideL)
            .Wait(30f).Fire(four, muzzle: scale * kTopR)
            .Wait(30f).Fire(GmBlaType.kF00_02)
            .Wait(90f).FireIf(Difficulty >= ApDifficulty.kHard, three, muzzle: scale * kSideL)
            .Wait(30f);
        timeline = FireRound(timeline, four, points: 20);
        FireRound(timeline, three, points: 10).Wait(100f).Do(Escape).Run();
    }

    private static Timeline FireAlong(Timeline timeline, float from, float step)
    {
        for (int i = 0; i < 10; i++)
            timeline = timeline.Fire(GmBlaType.kF00_01_3Way, muzzle: new Vector2(from + step * i, 50f)).Wait(7f);
        return timeline;
    }

    private static Timeline FireRound(Timeline timeline, GmBlaType script, int points)
    {
        for (int i = 0; i < points; i++)
            timeline = timeline.Fire(script, muzzle: 50f * VclMath.CosSin(i * VclMath.kAngle360 / points)).Wait(5f);
        return timeline;
    }

    private static void SetupDead(GmEnemy enemy)
    {
        SinkAsWreck(enemy);
        enemy.DrawingPriority = GmEmyDrawingPriority.kMiddle;
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // The curtain rises: slow open rings, so that the first thing to do is to find a door.
        [GmBlaType.kF00_00] = s => s
            .Look(kCircle, kPurple)
            .Repeat(By(1, 1, 2, 2, 3), ring => ring
                .OpenRing(By(10, 14, 18, 24, 30), gap: By(90f, 76f, 60f, 50f, 40f), speed: By(1f, 1.1f, 1.3f, 1.5f, 1.9f))
                .Wait(30f)),

        // Water from a fountain: up, over to both sides, and down as rain. The muzzle wanders, and the rain with it.
        [GmBlaType.kF00_01_3Way] = s => s.Splash(water => Fountain(water, jets: 1).Fire(At(kDown), speed: FallSpeed)),
        [GmBlaType.kF00_01_4Way] = s => s.Splash(water => Fountain(water, jets: 2)),

        // Drops at the ship, for whoever waits between the streams.
        [GmBlaType.kF00_02] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(2, 3, 4, 5, 7), drop => drop
                .Arrow(By(1, 3, 3, 5, 7), spread: By(0f, 30f, 30f, 44f, 54f), speed: By(1.7f, 1.9f, 2.4f, 2.8f, 3.5f), slowest: By(1.5f, 1.6f, 2f, 2.3f, 2.8f))
                .Wait(By(40f, 28f, 20f, 16f, 12f))),
    };

    private static float FallSpeed => By(1.3f, 1.4f, 1.7f, 2f, 2.5f);

    /// <summary>On the lowest difficulties only every second burst has water.</summary>
    private static BulletScript Splash(this BulletScript script, Action<BulletScript> water)
    {
        const string isOn = "g10";
        script.Look(kEllipse, kPurple);
        if (By(true, true, false, false, false)) return script.Set(isOn, $"1 - {isOn}").Repeat(isOn, water);
        water(script);
        return script;
    }

    private static BulletScript Fountain(BulletScript script, int jets)
    {
        const float wayOver = 150f; // of the outer jet
        for (int i = 1; i <= jets; i++)
        {
            float rise = 70f * i / jets;
            float frames = wayOver * i / jets / FallSpeed;
            script
                .Fire(At(rise), FallSpeed, drop => drop.Turn(kDown - rise, frames))
                .Fire(At(-rise), FallSpeed, drop => drop.Turn(rise - kDown, frames));
        }
        return script;
    }
}
