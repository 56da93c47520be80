using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// What the carriers fire between the shots of their guns. The great ones go through their figures one after another: each
/// has to leave room for the guns.
/// </summary>
internal static class ShotsOfM
{
    private const int kColumns = 11;
    private const float kColumnGap = 31f; // so many columns span the field

    private static readonly BulletScriptTable s_scripts = new()
    {
        /// The nose follows the ship with a stream: move between the rails of the guns, in small steps.
        [GmBlaType.kM00_00] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(2, 3, 3, 4, 4), stream => stream
                .Stream(By(2, 2, 4, 5, 8), speed: "1.7 + 1.5 * $rank", wait: By(16f, 13f, 9f, 7f, 5f))
                .Wait(By(40f, 26f, 20f, 12f, 6f))),

        /// A fan on its way in.
        [GmBlaType.kM01_00] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(1, 1, 2, 2, 3), fan => fan
                .Fan(By(3, 4, 5, 7, 9), spread: By(60f, 60f, 66f, 78f, 90f), speed: "1.6 + 1.2 * $rank")
                .Wait(18f)),

        /// Then a wider one whose middle is free.
        [GmBlaType.kM01_01] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(1, 2, 3, 4, 5), fan => fan
                .Fan(By(4, 4, 6, 8, 10), spread: By(110f, 100f, 110f, 120f, 126f), speed: "1.6 + 1.2 * $rank")
                .Wait(24f)),

        /// Rings that follow each other, each in the gaps of the last.
        [GmBlaType.kM02_00] = s => s
            .Look(kCircle, kPurple)
            .Repeat(By(1, 2, 2, 3, 3), pair => pair
                .Ring(RingShots, speed: "1.1 + 0.7 * $rank", Turned(0f)).Wait(22f)
                .Ring(RingShots, speed: "1.1 + 0.7 * $rank", Turned(180f / RingShots)).Wait(22f)),

        /// Fans at the ship, whose middle is free: whoever stays in the lane lives.
        [GmBlaType.kM02_01] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(1, 2, 2, 3, 4), fan => fan
                .Fan(By(2, 4, 6, 8, 10), spread: By(36f, 80f, 100f, 112f, 126f), speed: "1.6 + 1.1 * $rank")
                .Wait(By(110f, 70f, 60f, 44f, 34f))),

        /// A ring that stops, hangs, and darts at the ship one after another.
        [GmBlaType.kM02_02] = s => s
            .Look(kCircle2, kPurple)
            .Ring(By(5, 6, 8, 11, 14), speed: By(2f, 2.1f, 2.3f, 2.5f, 2.7f), Turned(0f),
                Flights.Hover(brake: 40f, hang: "30 + 40 * $rand", speed: "1.4 + 1.2 * $rank"))
            .Wait(By(99f, 96f, 92f, 88f, 80f)),

        /// Two thin lines that keep the ship in a lane, or out of it.
        [GmBlaType.kM02_03] = s => s
            .Look(kEllipseThin, kPurple)
            .Burst(By(0, 0, 6, 9, 12), speed: "2.2 + 1.6 * $rank", wait: 5f, Turned(0f))
            .Wait(50f),

        /// A curtain whose door wanders from edge to edge.
        [GmBlaType.kM02_04] = s => s
            .Look(kCircle, kPurple)
            .Curtain(rows: By(7, 9, 12, 16, 20), shots: kColumns, gap: kColumnGap, doorWidth: By(5, 4, 3, 3, 2),
                speed: "1.1 + 0.8 * $rank", wait: By(75f, 58f, 44f, 33f, 27f)),

        /// It writes at the ship, line by line.
        [GmBlaType.kM03_00] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(2, 3, 5, 9, 14), line => line
                .Burst(By(2, 3, 4, 5, 6), speed: "1.7 + 1.5 * $rank", wait: By(9f, 8f, 7f, 5f, 4f))
                .Wait(By(50f, 40f, 22f, 12f, 6f))),

        /// Slow rings with a wide door where the ship is.
        [GmBlaType.kM03_01] = s => s
            .Look(kCircle, kPurple)
            .Repeat(By(1, 2, 4, 6, 9), ring => ring
                .OpenRing(By(9, 13, 19, 26, 34), gap: By(100f, 80f, 60f, 46f, 36f), speed: "1.1 + 0.6 * $rank")
                .Wait(By(74f, 70f, 36f, 34f, 24f))),

        /// A handful of everything, once.
        [GmBlaType.kM03_02] = s => s
            .Look(kCircle2, kPurple)
            .Shotgun(By(0, 0, 14, 22, 34), spread: 130f, slowest: 1f, fastest: By(1.5f, 1.5f, 2.2f, 2.7f, 3.2f), At(180f)),

        /// The last seconds: dense rings whose lane turns like the hand of a clock. Go with it.
        [GmBlaType.kM03_03] = s => s
            .Look(kCircle, kPurple)
            .TurnLane(from: 150f, to: 210f)
            .TurnLane(from: 210f, to: 150f),
    };

    private static int RingShots => By(8, 11, 15, 20, 26);

    private static BulletScript TurnLane(this BulletScript script, float from, float to) => script.TurnDoor(
        rings: By(7, 8, 9, 10, 11), shots: By(10, 13, 17, 22, 28), gap: By(90f, 76f, 60f, 50f, 42f),
        speed: "1.2 + 0.6 * $rank", wait: By(44f, 40f, 34f, 30f, 26f), from, to);
}
