/*
 * Fights with wiping lasers that go on from both sides while flocks and hovering swarms come and
 * go over them. SetupNormal lays all of this on one timeline, whose keys lead to the scripts in
 * s_shots. Hovering and Wiper build the parts that the scripts share. F06 fires kF04_03 and
 * kF04_04 too, so a change to either script, or to these two helpers, also changes that fight.
 */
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

/// <summary>Sweeps lasers beside the ship like wipers, while swarms rise from its nose, hang there, and dart.</summary>
internal static class F04
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kF04] = Mothership(Look.kF, life: 1400, trueLife: 2000),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_F04 = new(
        BeginEntry, GrowIn, SetupNormal, FaceShip, SinkAsWreck, ExplodeLate);

    /// <summary>
    /// The wipers start early and are endless, so whatever is fired later has to leave room beside
    /// them.
    /// </summary>
    private static void SetupNormal(GmEnemy enemy)
    {
        var nose = new Vector2(0f, -150f);
        bool isHard = Difficulty >= ApDifficulty.kHard;
        // The second wiper starts 45 after the first, which keeps the two sides out of step.
        // Counted from the entry, flocks come at 255, 315, 585 and 645, the endless swarm at 765
        // and Escape at 1365.
        Enter(enemy)
            .FireIf(isHard, GmBlaType.kF04_01_0)
            .Wait(30f).Fire(GmBlaType.kF04_02, muzzle: nose).Fire(GmBlaType.kF04_03, kEndless, kSideL)
            .Wait(45f).Fire(GmBlaType.kF04_03, kEndless, kSideR)
            .Wait(180f).Fire(GmBlaType.kF04_00, muzzle: kTopR)
            .Wait(60f).Fire(GmBlaType.kF04_00, muzzle: kTopL)
            .Wait(120f).FireIf(isHard, GmBlaType.kF04_01_1).Fire(GmBlaType.kF04_02, muzzle: nose)
            .Wait(150f).Fire(GmBlaType.kF04_00, muzzle: kTopR)
            .Wait(60f).Fire(GmBlaType.kF04_00, muzzle: kTopL)
            .Wait(120f).Fire(GmBlaType.kF04_04, kEndless, new Vector2(0f, -100f))
            .Wait(600f).Do(Escape)
            .Run();
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Two columns of birds beside the nose.
        [GmBlaType.kF04_00] = s => s
            .Look(kTriangle, kMagenta)
            .Repeat(By(1, 2, 2, 3, 3), flock => flock
                .Arrow(By(1, 1, 3, 3, 5), spread: By(0f, 0f, 26f, 26f, 40f), speed: By(1.6f, 1.8f, 2.3f, 2.7f, 3.3f), slowest: By(1.6f, 1.8f, 2f, 2.3f, 2.7f))
                .Wait(By(36f, 30f, 24f, 20f, 16f))),

        // It greets the brave with a ring.
        [GmBlaType.kF04_01_0] = s => s
            .Look(kCircle, kPurple)
            .OpenRing(By(8, 10, 14, 20, 28), gap: By(90f, 80f, 70f, 60f, 46f), speed: By(1f, 1.1f, 1.3f, 1.5f, 1.9f)),

        [GmBlaType.kF04_01_1] = s => s
            .Look(kCircle, kPurple)
            .Repeat(3f, ring => ring
                .OpenRing(By(8, 10, 14, 18, 26), gap: By(90f, 80f, 70f, 60f, 46f), speed: By(1f, 1.1f, 1.3f, 1.5f, 1.9f))
                .Wait(45f)),

        // A swarm rises beside the nose, stops, looks for the ship, and darts. Leave your place as it stops.
        [GmBlaType.kF04_02] = s => s
            .Look(kKome, kMagenta)
            .Repeat(By(2, 2, 3, 3, 4), swarm => swarm
                .Fan(By(3, 4, 6, 8, 11), spread: By(160f, 170f, 190f, 200f, 220f), speed: By(2f, 2f, 2.4f, 2.6f, 3f), At(0f), Hovering())
                .Wait(By(100f, 90f, 66f, 56f, 45f))),

        // A wiper: the laser stands while it warns, sweeps to one side, and later back. It never leaves its half.
        [GmBlaType.kF04_03] = s => Wiper(Wiper(s, from: -18f, turn: 1f), from: 18f, turn: -1f),

        // The last swarm never ends.
        [GmBlaType.kF04_04] = s => s
            .Look(kKome, kMagenta)
            .Repeat(By(3, 3, 4, 5, 6), swarm => swarm
                .Fan(By(2, 3, 4, 5, 7), spread: By(120f, 140f, 160f, 180f, 200f), speed: By(2f, 2f, 2.4f, 2.6f, 3f), At("12 * ($repeat - 2)"), Hovering())
                .Wait(By(130f, 110f, 90f, 70f, 52f))),
    };

    /// <summary>
    /// Both swarm scripts take their flight from here, so they brake, hang and dart alike, and
    /// differ in their fans and pauses.
    /// </summary>
    private static Action<BulletScript> Hovering() =>
        Flights.Hover(brake: 46f, hang: By(50f, 44f, 36f, 30f, 24f), speed: By(1.7f, 1.9f, 2.4f, 2.9f, 3.6f));

    /// <summary>
    /// Appends one stroke and returns the script, so calls can be nested; the inner call is the
    /// first stroke. It runs from -18 by +36 degrees to 18 off straight down, and the outer one
    /// from 18 by -36 back to -18. Each stroke thus begins where the other ended, and from and turn
    /// must keep opposite signs.
    /// </summary>
    private static BulletScript Wiper(BulletScript script, float from, float turn)
    {
        // One whole stroke, pauses included. It has to outlast the laser: on the highest setting
        // warning 54 and life 85 make 139, within 150.
        float cycle = By(260f, 230f, 200f, 170f, 150f);
        // The burst fits into the last 60 frames of the cycle, and the final wait takes off the 10
        // that each shot uses. On the highest setting that is 90 + 3 * 10 + 30 = 150. Keep the
        // shot counts in Burst and in the last Wait equal, and at six or fewer, or the strokes
        // lose their rhythm.
        return script
            .AtMuzzle(cycle, muzzle => muzzle
                .Look(kMini, kPurple)
                .SweepingLasers(1, 0f, width: By(14f, 15f, 17f, 18f, 20f), turn * 36f,
                    warning: By(70f, 64f, 56f, 54f, 54f), life: By(150f, 130f, 110f, 95f, 85f), At(kDown + from)))
            .Wait(cycle - 60f)
            .Look(kEllipse, kMagenta)
            .Burst(By(1, 1, 2, 2, 3), speed: By(1.5f, 1.7f, 2.1f, 2.5f, 3.1f), wait: 10f)
            .Wait(60f - By(1, 1, 2, 2, 3) * 10f);
    }
}
