using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>What the small spinning fighters fire.</summary>
internal static class ShotsOfA
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        /// A narrow fan, then a wider one: step aside once, then back into the gap.
        [GmBlaType.kA02_0] = s => s
            .Look(kEllipse, kMagenta)
            .Fan(By(3, 3, 5, 5, 5), spread: 30f, speed: "1.6 + 1.2 * $rank").Wait(24f)
            .Fan(By(0, 4, 6, 6, 6), spread: 45f, speed: "1.6 + 1.2 * $rank"),

        /// A farewell: an open ring whose door is where the ship is.
        [GmBlaType.kA02_1] = s => s
            .Look(kMini, kPurple)
            .OpenRing(By(0, 0, 14, 20, 26), gap: 50f, speed: "1.4 + 0.8 * $rank"),

        /// Fans that chase the ship while it moves, each tighter than the last.
        [GmBlaType.kA02_2] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(0, 0, 0, 4, 6), volley => volley
                .Fan(5, spread: 36f, speed: "2 + 1.2 * $rank").Wait(10f)
                .Fan(4, spread: 27f, speed: "2 + 1.2 * $rank").Wait(16f)),

        /// A flower that opens slowly, one ring in the gaps of the other.
        [GmBlaType.kA03] = s => s
            .Look(kCircle, kPurple)
            .Repeat(By(2, 3, 4, 5, 7), ring => ring
                .Rings(2, By(6, 8, 10, 14, 18), slowest: By(1f, 1.1f, 1.3f, 1.5f, 1.7f), fastest: By(1.3f, 1.4f, 1.7f, 2f, 2.3f), Aim(),
                    Flights.Bend(after: 30f, degrees: 40f, frames: 70f))
                .Wait(By(40f, 36f, 30f, 26f, 22f))),

        /// Short bursts at where the ship was.
        [GmBlaType.kA04] = s => s
            .Look(kKome, kMagenta)
            .Repeat(By(2, 3, 5, 6, 8), burst => burst
                .Burst(By(2, 3, 3, 4, 5), speed: "2 + 1.5 * $rank", wait: 5f)
                .Wait(By(50f, 40f, 24f, 18f, 12f))),

        /// A steady trickle that follows the ship.
        [GmBlaType.kA05] = s => s
            .Look(kMini, kMagenta)
            .Stream(By(2, 2, 3, 3, 4), speed: "1.8 + 1.6 * $rank", wait: 8f)
            .Wait(By(30f, 24f, 20f, 16f, 12f)),

        /// A turning star while it circles.
        [GmBlaType.kA06_00] = s => s
            .Look(kTriangle, kBlackRed)
            .Wait(30f)
            .Repeat(By(6, 8, 12, 16, 20), star => star
                .Ring(By(3, 4, 5, 6, 6), speed: "1.5 + $rank", Turned(0f))
                .Wait(By(40f, 32f, 24f, 20f, 16f))),

        /// A spiral behind its escorts.
        [GmBlaType.kA07_00] = s => s
            .Look(kCircle, kPurple)
            .Spiral(By(2, 2, 3, 4, 4), shots: By(10, 14, 14, 16, 20), turn: 13f, speed: "1.3 + 0.9 * $rank", wait: 4f, Aim())
            .Wait(10f),

        /// Outward, slowly: the ring of twelve draws a flower.
        [GmBlaType.kA08_00] = s => s
            .Look(kMini, kPurple)
            .Wait(By(60f, 50f, 40f, 30f, 25f))
            .Fire(Turned(0f), speed: "1 + $rank"),

        /// At the ship, twelve at a time: the fan closes where it stands.
        [GmBlaType.kA08_01] = s => s
            .Look(kEllipseThin, kMagenta)
            .Repeat(By(0, 1, 1, 2, 3), shot => shot.Fire(Aim(), speed: "1.6 + 1.4 * $rank").Wait(12f)),

        /// Ring after ring, each a little further round: the doors form a lane that turns.
        [GmBlaType.kA10_00] = s => s
            .Look(kCircle, kMagenta)
            .Spiral(By(5, 7, 10, 13, 16), shots: By(4, 5, 8, 11, 14), turn: 7f, speed: "1.1 + 0.9 * $rank", wait: By(48f, 40f, 26f, 19f, 15f), Aim(By(36f, 26f, 0f, 0f, 0f))),

        /// A few drops behind it as it dives.
        [GmBlaType.kA11_00] = s => s
            .Look(kMini, kMagenta)
            .Repeat(By(1, 2, 3, 5, 7), drop => drop
                .Fan(2, spread: 50f, speed: "0.9 + 0.8 * $rank")
                .Wait(By(20f, 18f, 12f, 8f, 6f))),

        /// Sparse, since there may be sixteen of them.
        [GmBlaType.kA12_00] = s => s
            .Look(kMini, kMagenta)
            .Repeat(By(1, 1, 3, 4, 5), shot => shot.Fire(Aim(), speed: "1.4 + 1.1 * $rank").Wait(By(60f, 60f, 50f, 40f, 32f))),

        /// A flower that stands still while its enemy lives, and opens when that dies.
        [GmBlaType.kA14_00] = s => s
            .Look(kEllipse, kPurple)
            .Repeat(By(1, 1, 2, 3, 3), ring => ring
                .Ring(By(5, 6, 8, 10, 14), speed: "2.2 - 0.6 * $repeat", Aim(), Held(speed: By(1f, 1.2f, 1.6f, 2f, 2.6f)))
                .Wait(10f)),

        /// A trail of mines. They wake one after another behind whoever shot it.
        [GmBlaType.kA15_00] = s => s
            .Look(kEllipseFat, kBlackRed)
            .Repeat(By(3, 4, 6, 9, 12), mine => mine
                .Fan(2, spread: By(180f, 180f, 150f, 140f, 120f), speed: "1.4", Ahead(180f), Held(speed: By(1.1f, 1.3f, 1.8f, 2.3f, 3f)))
                .Wait(By(14f, 12f, 9f, 7f, 5f))),

        /// Two arms against each other: they cross in front of the ship and part again.
        [GmBlaType.kA16_00] = s => s
            .Look(kCircle, kPurple)
            .Weave(By(1, 1, 2, 3, 4), shots: By(6, 8, 9, 11, 13), turn: 15f, speed: "1.3 + 0.9 * $rank", wait: 7f),

        /// Outward from the breathing circle, four at a time.
        [GmBlaType.kA17_00] = s => s
            .Look(kMini, kPurple)
            .Repeat(By(1, 2, 4, 5, 7), shot => shot.Fire(Turned(0f), speed: "1.2 + 0.9 * $rank").Wait(By(40f, 30f, 20f, 15f, 11f))),

        /// Fans of three that walk to and fro over the place of the ship.
        [GmBlaType.kA18_00] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(2, 3, 4, 5, 7), fan => fan
                .Fan(By(2, 3, 5, 7, 7), spread: By(30f, 30f, 48f, 60f, 54f), speed: "1.8 + 1.3 * $rank", Aim("20 * $repeat - 30"))
                .Wait(By(44f, 36f, 28f, 24f, 18f))),

        /// Rings that hang back behind their leaders.
        [GmBlaType.kA20_00] = s => s
            .Look(kCircle, kBlackRed)
            .Repeat(By(2, 2, 4, 5, 6), ring => ring
                .Rings(By(1, 2, 2, 2, 3), By(6, 7, 10, 13, 15), slowest: By(1f, 1.1f, 1.3f, 1.5f, 1.8f), fastest: By(1f, 1.4f, 1.7f, 2.1f, 2.6f), Aim())
                .Wait(By(60f, 50f, 36f, 30f, 24f))),

        /// A slow heart beats: two rings, a rest.
        [GmBlaType.kA21_00] = s => s
            .Look(kCircle, kPurple)
            .Repeat(By(2, 3, 4, 5, 6), beat => beat
                .OpenRing(By(6, 8, 11, 15, 20), gap: By(110f, 90f, 70f, 56f, 46f), speed: "1.1 + 0.6 * $rank").Wait(12f)
                .OpenRing(By(0, 0, 11, 15, 20), gap: By(110f, 90f, 90f, 76f, 62f), speed: "1.1 + 0.6 * $rank")
                .Wait(By(70f, 60f, 48f, 38f, 32f))),

        /// One glance and gone: a flock with its leader at the ship.
        [GmBlaType.kA22_00] = s => s
            .Look(kTriangle, kMagenta)
            .Arrow(By(1, 3, 5, 7, 9), spread: By(0f, 24f, 36f, 48f, 60f), speed: By(1.8f, 2f, 2.6f, 3.2f, 4f), slowest: By(1.8f, 1.8f, 2.1f, 2.5f, 3f)),

        [GmBlaType.kA22_01] = s => s
            .Look(kTriangle, kMagenta)
            .Fan(By(1, 1, 3, 5, 7), spread: By(0f, 0f, 28f, 40f, 54f), speed: "1.6 + 1.4 * $rank"),

        /// A handful before it turns back: lines beside the ship first, then one at it.
        [GmBlaType.kA24_00] = s => s
            .Look(kEllipseThin, kMagenta)
            .Pincer(By(1, 1, 2, 3, 3), gap: 22f, step: 8f, speed: "2 + 1.4 * $rank").Wait(10f)
            .Column(By(1, 2, 3, 4, 6), slowest: By(1.6f, 1.7f, 2f, 2.3f, 2.8f), fastest: By(1.6f, 2f, 2.6f, 3.2f, 4f)),

        [GmBlaType.kA24_01] = s => s
            .Look(kEllipseThin, kMagenta)
            .Pincer(By(1, 1, 2, 3, 4), gap: 22f, step: 8f, speed: By(1.6f, 1.7f, 2.2f, 2.6f, 3.2f)),

        /// At every corner of its way a ring that turns aside.
        [GmBlaType.kA25_00] = s => s
            .Look(kCircle2, kPurple)
            .Ring(By(5, 7, 8, 12, 16), speed: "1.1 + 0.8 * $rank", Aim(By(36f, 25.7f, 22.5f, 15f, 11.25f)), Flights.Bend(after: 30f, degrees: 30f, frames: 60f)),

        /// The answer to whoever settles in the gap of the ring.
        [GmBlaType.kA25_01] = s => s
            .Look(kMini, kMagenta)
            .Wait(6f)
            .Burst(By(0, 0, 1, 2, 3), speed: "1.8 + 1.4 * $rank", wait: 4f),

        /// What hits it comes back.
        [GmBlaType.kA26_00] = s => s
            .Look(kKome, kMagenta)
            .Fire(Aim(), speed: "1.5 + 1.5 * $rank"),

        /// Sparks to the sides of its dive.
        [GmBlaType.kA27_00] = s => s
            .Look(kMini, kMagenta)
            .Repeat(By(1, 2, 4, 6, 8), spark => spark
                .Wait(By(24f, 18f, 12f, 9f, 7f))
                .Fan(2, spread: 160f, speed: "0.8 + 0.7 * $rank", Ahead(0f))),

        /// Its second song: a curtain of spokes that changes its mind, three turns one way and three the other.
        [GmBlaType.kA28_00] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(1, 2, 2, 2, 2), turn => turn
                .Spiral(By(3, 3, 5, 6, 8), shots: 12, turn: 8f, speed: "1.5 + 0.9 * $rank", wait: By(12f, 11f, 10f, 9f, 8f), Aim())
                .Spiral(By(0, 0, 5, 6, 8), shots: By(0, 0, 12, 12, 14), turn: -8f, speed: "1.5 + 0.9 * $rank", wait: By(0f, 0f, 10f, 9f, 8f), Aim())),

        /// It introduces itself with open rings, the last word a burst.
        [GmBlaType.kA28_01] = s => s
            .Look(kCircle, kPurple)
            .Repeat(By(1, 1, 2, 3, 3), ring => ring
                .OpenRing(By(8, 12, 16, 22, 28), gap: By(100f, 80f, 60f, 50f, 42f), speed: "1.3 + 0.8 * $rank").Wait(18f))
            .Look(kEllipse, kMagenta)
            .Burst(By(1, 2, 3, 4, 5), speed: "2 + 1.4 * $rank", wait: 4f)
            .Wait(16f),

        /// The long one: a flower that never closes, with bursts between its leaves.
        [GmBlaType.kA28_02] = s => s
            .Repeat(By(8, 9, 10, 11, 12), verse => verse
                .Look(kCircle, kPurple)
                .Weave(By(2, 2, 3, 4, 5), shots: By(6, 7, 9, 10, 11), turn: 10f, speed: "1.2 + 0.8 * $rank", wait: By(12f, 11f, 9f, 8f, 7f))
                .Look(kEllipse, kBlackRed)
                .Burst(By(1, 2, 3, 4, 6), speed: "2 + 1.5 * $rank", wait: 4f)
                .Wait(By(80f, 60f, 44f, 28f, 18f))),
    };

    /// <summary>Slows down, and hangs there until the enemy sets its flag, or nobody cares any more.</summary>
    private static Action<BulletScript> Held(float speed)
    {
        const uint destroyed = 1;
        return shot => shot.Speed(0.1f, 24f).Together(
            held => held.WaitFor(destroyed).Speed(speed, 20f),
            forgotten => forgotten.Wait(400f).Vanish());
    }
}
