using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>What the motherships fire. Some share their scripts: F06 those of F04 and F05, F07 those of F05.</summary>
internal static partial class ShotsOfF
{
    private const float kDown = 180f;
    private const float kLanceFrames = 240f; // until the last has left the field

    private static readonly BulletScriptTable s_scripts = new()
    {
        /// The curtain rises: slow open rings, so that the first thing to do is to find a door.
        [GmBlaType.kF00_00] = s => s
            .Look(kCircle, kPurple)
            .Repeat(By(1, 1, 2, 2, 3), ring => ring
                .OpenRing(By(10, 14, 18, 24, 30), gap: By(90f, 76f, 60f, 50f, 40f), speed: By(1f, 1.1f, 1.3f, 1.5f, 1.9f))
                .Wait(30f)),

        /// Water from a fountain: up, over to both sides, and down as rain. The muzzle wanders, and the rain with it.
        [GmBlaType.kF00_01_3Way] = s => s.Splash(water => Fountain(water, jets: 1).Fire(At(kDown), speed: FallSpeed)),
        [GmBlaType.kF00_01_4Way] = s => s.Splash(water => Fountain(water, jets: 2)),

        /// Drops at the ship, for whoever waits between the streams.
        [GmBlaType.kF00_02] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(2, 3, 4, 5, 7), drop => drop
                .Arrow(By(1, 3, 3, 5, 7), spread: By(0f, 30f, 30f, 44f, 54f), speed: By(1.7f, 1.9f, 2.4f, 2.8f, 3.5f), slowest: By(1.5f, 1.6f, 2f, 2.3f, 2.8f))
                .Wait(By(40f, 28f, 20f, 16f, 12f))),

        /// A net that is always being woven: move with its meshes.
        [GmBlaType.kF01_00] = s => s
            .Look(kCircle, kPurple)
            .Weave(By(1, 2, 3, 4, 5), shots: 24, turn: By(17f, 13f, 11f, 9f, 7.5f), speed: By(1f, 1.1f, 1.25f, 1.4f, 1.8f), wait: By(13f, 14f, 13f, 11f, 8f))
            .Wait(By(60f, 50f, 40f, 30f, 20f)),

        /// Lances from the sides: the thin line tells where, half a second before.
        [GmBlaType.kF01_01] = s => s
            .AtMuzzle(kLanceFrames, muzzle => muzzle
                .Look(kMini, kMagenta)
                .Lances(By(1, 1, 2, 3, 3), spread: 24f, width: 9f, length: 110f, speed: By(4f, 4.5f, 5f, 6f, 7f), warning: By(60f, 55f, 48f, 42f, 40f)))
            .Wait(By(210f, 190f, 160f, 130f, 120f)),

        /// Beads beside the nose, on the way that the lances leave free.
        [GmBlaType.kF01_02] = s => s
            .Look(kCircle2, kPurple)
            .Wait(By(90f, 90f, 90f, 70f, 50f))
            .Sweep(By(3, 3, 5, 7, 9), spread: By(60f, 60f, 70f, 80f, 90f), speed: By(1f, 1.1f, 1.3f, 1.5f, 1.9f), wait: 8f, At(kDown)),

        /// The same lances, two volleys one after the other.
        [GmBlaType.kF01_03] = s => s
            .Repeat(2f, volley => volley
                .AtMuzzle(kLanceFrames, muzzle => muzzle
                    .Look(kMini, kMagenta)
                    .Lances(By(3, 3, 3, 3, 5), spread: By(30f, 30f, 30f, 30f, 56f), width: 9f, length: 120f, speed: By(6f, 6f, 6f, 6.5f, 7.5f), warning: 40f))
                .Wait(60f))
            .Wait(By(90f, 90f, 90f, 80f, 60f)),

        /// While the curtain falls, somebody throws flowers.
        [GmBlaType.kF02_00] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(1, 1, 2, 2, 3), throws => throws
                .Fan(By(1, 1, 3, 3, 5), spread: By(0f, 0f, 30f, 30f, 48f), speed: By(1.5f, 1.7f, 2f, 2.4f, 3f))
                .Wait(By(70f, 60f, 34f, 28f, 22f)))
            .Wait(By(70f, 60f, 60f, 50f, 40f)),

        /// The curtain: its door wanders over the field and back.
        [GmBlaType.kF02_01] = s => s
            .Look(kCircle, kPurple)
            .Curtain(rows: By(4, 4, 6, 10, 11), shots: By(7, 8, 12, 13, 14), gap: By(48f, 43f, 28f, 26f, 24f), doorWidth: By(1, 2, 3, 3, 3),
                speed: By(1.15f, 1.2f, 1.3f, 1.5f, 1.9f), wait: By(69f, 69f, 46f, 28f, 25f), stride: By(3, 3, 3, 2, 2)),

        /// Tassels at both sides of the nose.
        [GmBlaType.kF02_02] = s => s
            .Look(kEllipseThin, kMagenta)
            .Wait(By(110f, 100f, 90f, 70f, 50f))
            .Column(By(1, 2, 3, 4, 5), slowest: By(1.4f, 1.5f, 1.8f, 2.1f, 2.6f), fastest: By(1.4f, 1.8f, 2.4f, 2.9f, 3.6f)),

        /// Finer cloth, whose door goes its way in small steps.
        [GmBlaType.kF02_03] = s => s
            .Look(kCircle, kPurple)
            .Curtain(rows: By(22, 22, 22, 22, 28), shots: By(15, 15, 15, 15, 17), gap: By(23f, 23f, 23f, 23f, 20f), doorWidth: By(4, 4, 4, 4, 3),
                speed: By(1f, 1.1f, 1.3f, 1.5f, 1.9f), wait: By(40f, 36f, 32f, 30f, 22f)),

        [GmBlaType.kF02_04] = s => s
            .Look(kEllipseThin, kMagenta)
            .Wait(By(110f, 100f, 90f, 66f, 46f))
            .Pincer(By(1, 1, 1, 2, 3), gap: 20f, step: 9f, speed: By(1.5f, 1.7f, 2f, 2.6f, 3.2f)),

        /// Large and slow: each bursts half way into a ring. Stand where the last one has burst.
        [GmBlaType.kF03_00] = s => s
            .Look(kBigCircleF, kMagenta)
            .Fire(Aim(), speed: By(1.1f, 1.2f, 1.4f, 1.6f, 1.9f), Shatter(after: By(110f, 105f, 95f, 85f, 72f), By(6, 8, 12, 17, 24), speed: By(0.9f, 1f, 1.2f, 1.4f, 1.8f)))
            .Wait(By(190f, 160f, 130f, 100f, 68f)),

        /// The sides throw theirs down along the edges.
        [GmBlaType.kF03_01] = s => s
            .Look(kBigCircleF, kPurple)
            .Wait(By(100f, 90f, 70f, 60f, 40f))
            .Fire(At(kDown), speed: By(0.8f, 0.9f, 1f, 1.2f, 1.5f), Shatter(after: By(110f, 100f, 90f, 75f, 60f), By(5, 6, 9, 12, 16), speed: By(0.9f, 1f, 1.2f, 1.4f, 1.8f)))
            .Wait(By(160f, 140f, 110f, 90f, 70f)),

        /// Sparks that ask the ship to leave the place it likes.
        [GmBlaType.kF03_02] = s => s
            .Look(kEllipse, kMagenta)
            .Wait(By(130f, 110f, 90f, 70f, 50f))
            .Burst(By(1, 2, 2, 3, 4), speed: By(1.5f, 1.7f, 2.1f, 2.5f, 3.1f), wait: 7f),

        /// Rings without a burst, in the gaps.
        [GmBlaType.kF03_03] = s => s
            .Look(kCircle, kPurple)
            .OpenRing(By(8, 10, 14, 18, 26), gap: By(80f, 70f, 60f, 50f, 40f), speed: By(1f, 1.1f, 1.2f, 1.4f, 1.8f))
            .Wait(By(140f, 130f, 120f, 110f, 80f)),

        /// Two columns of birds beside the nose.
        [GmBlaType.kF04_00] = s => s
            .Look(kTriangle, kMagenta)
            .Repeat(By(1, 2, 2, 3, 3), flock => flock
                .Arrow(By(1, 1, 3, 3, 5), spread: By(0f, 0f, 26f, 26f, 40f), speed: By(1.6f, 1.8f, 2.3f, 2.7f, 3.3f), slowest: By(1.6f, 1.8f, 2f, 2.3f, 2.7f))
                .Wait(By(36f, 30f, 24f, 20f, 16f))),

        /// It greets the brave with a ring.
        [GmBlaType.kF04_01_0] = s => s
            .Look(kCircle, kPurple)
            .OpenRing(By(8, 10, 14, 20, 28), gap: By(90f, 80f, 70f, 60f, 46f), speed: By(1f, 1.1f, 1.3f, 1.5f, 1.9f)),

        [GmBlaType.kF04_01_1] = s => s
            .Look(kCircle, kPurple)
            .Repeat(3f, ring => ring
                .OpenRing(By(8, 10, 14, 18, 26), gap: By(90f, 80f, 70f, 60f, 46f), speed: By(1f, 1.1f, 1.3f, 1.5f, 1.9f))
                .Wait(45f)),

        /// A swarm rises beside the nose, stops, looks for the ship, and darts. Leave your place as it stops.
        [GmBlaType.kF04_02] = s => s
            .Look(kKome, kMagenta)
            .Repeat(By(2, 2, 3, 3, 4), swarm => swarm
                .Fan(By(3, 4, 6, 8, 11), spread: By(160f, 170f, 190f, 200f, 220f), speed: By(2f, 2f, 2.4f, 2.6f, 3f), At(0f), Hovering())
                .Wait(By(100f, 90f, 66f, 56f, 45f))),

        /// A wiper: the laser stands while it warns, sweeps to one side, and later back. It never leaves its half.
        [GmBlaType.kF04_03] = s => Wiper(Wiper(s, from: -18f, turn: 1f), from: 18f, turn: -1f),

        /// The last swarm never ends.
        [GmBlaType.kF04_04] = s => s
            .Look(kKome, kMagenta)
            .Repeat(By(3, 3, 4, 5, 6), swarm => swarm
                .Fan(By(2, 3, 4, 5, 7), spread: By(120f, 140f, 160f, 180f, 200f), speed: By(2f, 2f, 2.4f, 2.6f, 3f), At("12 * ($repeat - 2)"), Hovering())
                .Wait(By(130f, 110f, 90f, 70f, 52f))),

        /// A few ribs: they spread from the spine and close about the ship. Stay in the middle, or be far outside.
        [GmBlaType.kF05_00] = s => s
            .Look(kEllipse, kMagenta)
            .Ribs(By(1, 1, 2, 3, 4), spread: By(70f, 80f, 100f, 120f, 140f), speed: By(1.3f, 1.4f, 1.7f, 2f, 2.5f))
            .Wait(By(88f, 80f, 60f, 46f, 34f)),

        /// The left half of a chest, rib by rib from above; the other half comes from the other side.
        [GmBlaType.kF05_01_0] = s => HalfChest(s, side: 1f),
        [GmBlaType.kF05_01_1] = s => HalfChest(s, side: -1f),

        /// It breathes: ribs out of the heart, wide and slow.
        [GmBlaType.kF05_02] = s => s
            .Look(kCircle, kPurple)
            .Ribs(By(2, 2, 3, 4, 6), spread: By(160f, 170f, 190f, 210f, 230f), speed: By(1.1f, 1.2f, 1.4f, 1.6f, 2f), At(kDown))
            .Wait(By(120f, 96f, 70f, 52f, 36f)),

        /// The sting between the ribs.
        [GmBlaType.kF05_03] = s => s
            .Look(kEllipseThin, kMagenta)
            .Repeat(3f, sting => sting
                .Column(By(1, 1, 2, 3, 4), slowest: By(2f, 2f, 2f, 2.2f, 2.6f), fastest: By(2f, 2f, 2.5f, 2.8f, 3.5f))
                .Wait(70f)),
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

    /// <summary>A large shot becomes a ring of small ones.</summary>
    private static Action<BulletScript> Shatter(float after, int shots, float speed) =>
        shot => Flights.Split(after, shots, speed)(shot.Look(kCircle, kPurple));

    private static Action<BulletScript> Hovering() =>
        Flights.Hover(brake: 46f, hang: By(50f, 44f, 36f, 30f, 24f), speed: By(1.7f, 1.9f, 2.4f, 2.9f, 3.6f));

    private static BulletScript Wiper(BulletScript script, float from, float turn)
    {
        float cycle = By(260f, 230f, 200f, 170f, 150f);
        return script
            .AtMuzzle(cycle, muzzle => muzzle
                .Look(kMini, kPurple)
                .SweepingLasers(1, 0f, width: By(14f, 15f, 17f, 18f, 20f), turn * 36f,
                    warning: By(70f, 64f, 56f, 48f, 42f), life: By(150f, 130f, 110f, 95f, 85f), At(kDown + from)))
            .Wait(cycle - 60f)
            .Look(kEllipse, kMagenta)
            .Burst(By(1, 1, 2, 2, 3), speed: By(1.5f, 1.7f, 2.1f, 2.5f, 3.1f), wait: 10f)
            .Wait(60f - By(1, 1, 2, 2, 3) * 10f);
    }

    private static BulletScript HalfChest(BulletScript script, float side) => script
        .Look(kCircle, kPurple)
        .Repeat(By(3, 4, 6, 7, 9), rib => rib
            .Column(By(1, 2, 2, 3, 4), slowest: By(1.1f, 1.1f, 1.3f, 1.5f, 1.8f), fastest: By(1.1f, 1.3f, 1.6f, 1.9f, 2.4f), At(kDown + 60f * side),
                Flights.Bend(after: By(30f, 28f, 24f, 20f, 16f), -95f * side, frames: By(90f, 84f, 72f, 62f, 50f)))
            .Wait(By(26f, 20f, 13f, 11f, 8f)));
}
