using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// The last act, scene by scene: a rose, a tide with a door, a flock that waits, crashes at the edges or a flower that hangs,
/// and at the end a lane that leads to the middle.
/// </summary>
internal static class ShotsOfBoss5ReLastAct
{
    private const float kDown = 180f;
    private const float kTide = 75f; // frames from one side to the other
    private const float kSwingFrames = 240f; // of the lane

    private static readonly BulletScriptTable s_scripts = new()
    {
        // The rose: petals that bend as they open. v0 is their speed, v3 makes them rarer.
        [GmBlaType.kBoss05Re_02_00] = s => s
            .Look(kCircle, kPurple)
            .Spiral(By(6, 8, 13, 13, 19), shots: By(18, 18, 40, 40, 40), turn: 6f, "v0", "6 + v3", At(0f), Flights.Bend(30f, 70f, 90f)),

        // Birds that follow the ship through the petals.
        [GmBlaType.kBoss05Re_02_01] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(4, 4, 5, 5, 6), flock => flock
                .Arrow(By(3, 3, 5, 5, 5), spread: By(36f, 36f, 36f, 44f, 44f), speed: By(1.8f, 1.9f, 2.85f, 2.85f, 3.1f), slowest: By(1.5f, 1.6f, 2.3f, 2.3f, 2.5f))
                .Wait(By(100f, 100f, 84f, 84f, 70f))),

        // The tide: its door wanders from side to side. It comes three times, and v0 times more.
        [GmBlaType.kBoss05Re_02_16] = s => s
            .Look(kCircle2, kBlackRed)
            .Repeat("3 + v0", tide => Tide(Tide(tide, from: -22f, to: 22f), from: 22f, to: -22f)),

        // A flock hangs in a ring, one bird after another starts. The best players meet it between two doors.
        [GmBlaType.kBoss05Re_02_02] = s => s
            .Repeat(By(4, 4, 5, 5, 6), flock => Door(flock)
                .Look(kEllipse, kMagenta)
                .Repeat(Flock, bird => bird
                    .Fire(At(90f + 180f / Flock * (Expression)"$repeat"), speed: 3.2f, Flights.Hover(40f, 30f, By(1.6f, 1.8f, 2.2f, 2.6f, 3.2f)))
                    .Wait(2f))
                .Wait(By(90f, 80f, 58f, 58f, 44f))),

        [GmBlaType.kBoss05Re_02_08] = s => s
            .Look(kCircle, kPurple)
            .Repeat(3, ring => ring.OpenRing(By(12, 14, 24, 24, 30), gap: By(60f, 56f, 40f, 40f, 32f), speed: By(1f, 1.1f, 1.9f, 1.9f, 2.1f)).Wait(50f)),

        // Where the sparks closed in: a ring that begins around the ship. Stay in the middle.
        [GmBlaType.kBoss05Re_02_03_0] = s => s
            .Look(kCircle, kPurple)
            .From(0f, -60f)
            .Ring(By(8, 10, 14, 14, 18), speed: 0.6f, At(0f), Flights.Settle(By(1.2f, 1.4f, 2.2f, 2.2f, 2.4f), 40f)),

        // The same from above the ship: it falls on both sides.
        [GmBlaType.kBoss05Re_02_03_1] = s => s
            .Look(kCircle, kPurple)
            .Repeat(By(2, 2, 4, 4, 5), row => row
                .Pincer(By(2, 2, 2, 3, 4), gap: By(26f, 24f, 17f, 17f, 14f), step: 12f, speed: By(1.5f, 1.7f, 2.55f, 2.55f, 2.8f), At(kDown))
                .Wait(7f)),

        [GmBlaType.kBoss05Re_02_04] = s => s
            .Look(kEllipse, kMagenta)
            .Volley(By(1, 1, 2, 3, 3), shots: By(3, 3, 5, 5, 7), spread: By(40f, 40f, 56f, 56f, 70f), slowest: By(1.4f, 1.5f, 2.2f, 2.2f, 2.4f), fastest: By(1.4f, 1.5f, 3f, 3f, 3.3f)),

        // A crash at an edge: the splash has a door at the ship.
        [GmBlaType.kBoss05Re_02_14] = s => s
            .Look(kCircle2, kPurple)
            .Repeat(By(1, 2, 3, 3, 4), splash => splash
                .OpenRing(By(12, 14, 26, 26, 32), gap: By(80f, 74f, 50f, 50f, 42f), speed: 0.5f, flight: Flights.Settle(By(1.1f, 1.2f, 2f, 2f, 2.2f), 50f))
                .Wait(16f)),

        // A flower opens, hangs, and turns away.
        [GmBlaType.kBoss05Re_02_05] = s => s
            .Look(kCircle2, kBlackRed)
            .Repeat(By(3, 3, 5, 5, 6), petals => petals
                .Ring(By(12, 14, 24, 24, 30), speed: 4f, At("$repeat * 7"), HangAndTurn(By(1f, 1.1f, 1.4f, 1.7f, 2.1f)))
                .Wait(12f)),

        [GmBlaType.kBoss05Re_02_07] = s => s
            .Look(kEllipseThin, kMagenta)
            .Repeat(4, needles => needles.Burst(By(2, 2, 3, 3, 4), speed: By(1.8f, 2f, 3.1f, 3.1f, 3.4f), wait: 7f).Wait(24f)),

        // The balls mow from the sides to the middle.
        [GmBlaType.kBoss05Re_02_06_0] = s => Mow(s, spread: -50f),
        [GmBlaType.kBoss05Re_02_06_1] = s => Mow(s, spread: 50f),

        // The lane: walls on both sides of it swing slowly to and fro. At the highest difficulty rays stand all round the core,
        // and what was the sun is drawn once more, in shots.
        [GmBlaType.kBoss05Re_02_12_1] = s => Lane(s, By(30f, 28f, 21f, 20f, 18f)),

        // Heavy drops in both walls, whenever the lane points straight down.
        [GmBlaType.kBoss05Re_02_15] = s => Drops(s, By(2, 2, 4, 4, 5), By(30f, 28f, 21f, 20f, 18f)),

        // Needles down the lane.
        [GmBlaType.kBoss05Re_02_11_1] = s => Needles(s, By(1, 1, 4, 4, 4)),

        // Outside the chapters

        // From the middle of the field: two stars turn against each other.
        [GmBlaType.kBoss05Re_02_09] = s => s
            .Look(kCircle, kBlackRed)
            .Weave(By(5, 5, 6, 7, 8), shots: By(20, 24, 44, 44, 56), turn: By(9f, 8f, 6.5f, 5.5f, 4.6f), speed: By(0.9f, 1f, 1.65f, 1.65f, 1.8f), wait: By(29f, 24f, 13f, 13f, 10f)),

        [GmBlaType.kBoss05Re_02_10] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(4, 4, 6, 6, 7), flock => flock
                .Arrow(By(5, 5, 9, 9, 11), spread: By(60f, 60f, 70f, 80f, 90f), speed: By(1.7f, 1.9f, 3f, 3f, 3.3f), slowest: By(1.3f, 1.4f, 2.2f, 2.2f, 2.4f))
                .Wait(By(70f, 66f, 46f, 46f, 40f))),

        [GmBlaType.kBoss05Re_02_12] = s => Lane(s, By(26f, 24f, 21f, 18f, 16f)),

        [GmBlaType.kBoss05Re_02_13] = s => Drops(s, By(2, 3, 5, 5, 6), By(26f, 24f, 21f, 18f, 16f)),

        [GmBlaType.kBoss05Re_02_11] = s => Needles(s, By(1, 2, 2, 3, 4)),
    };

    private static BulletScript Door(BulletScript s) => Difficulty == ApDifficulty.kVeryHard
        ? s.Look(kCircle2, kBlackRed).OpenRing(34, gap: 40f, speed: 1.7f).Wait(8f).OpenRing(34, gap: 40f, speed: 1.7f)
        : s;

    private static int Flock => By(5, 7, 16, 16, 24);

    private static BulletScript Tide(BulletScript rings, float from, float to)
    {
        float wait = By(37.5f, 30f, 18.75f, 18.75f, 12.5f);
        return rings.TurnDoor((int)(kTide / wait), By(12, 16, 30, 30, 40), gap: By(60f, 50f, 30f, 30f, 22f), speed: By(1.1f, 1.2f, 2f, 2f, 2.2f), wait, kDown + from, kDown + to);
    }

    private static void Mow(BulletScript s, float spread) => s
        .Look(kEllipse, kMagenta)
        .Repeat(2, swing => swing.Sweep(By(5, 5, 9, 9, 12), spread, speed: By(1.6f, 1.8f, 2.85f, 2.85f, 3.1f), wait: 5f, At(kDown)).Wait(20f));

    /// <param name="width">In degrees.</param>
    private static void Lane(BulletScript s, float width)
    {
        const float swing = 13f;
        float wait = By(20f, 16f, 10f, 10f, 8f);
        float rings = kSwingFrames / wait;
        float turn = 2f * swing / rings;
        s.Look(kCircle2, kBlackRed)
            .Repeat(rings, ring => Walls(ring, kDown - swing + turn * (Expression)"$repeat", width).Wait(wait))
            .Repeat(rings, ring => Walls(ring, kDown + swing - turn * (Expression)"$repeat", width).Wait(wait));
    }

    private static BulletScript Walls(BulletScript ring, Expression lane, float width)
    {
        BothSides(ring, By(2, 3, 7, 7, 8), thickness: By(28f, 36f, 42f, 42f, 40f), lane, width);
        const int rays = 12;
        const float around = 220f; // all that the walls leave
        return Difficulty == ApDifficulty.kVeryHard ? ring.Fan(rays, around, speed: 2.3f, At(lane + 180f)) : ring;
    }

    private static void Drops(BulletScript s, int shots, float width)
    {
        const float afterLane = 60f; // so much later this script begins
        const int times = 7;
        s.Look(kBigCircle, kBlackRed)
            .Wait(kSwingFrames / 2f - afterLane)
            .Repeat(times, drop => BothSides(drop, shots, thickness: 50f, kDown, width + 8f).Wait(kSwingFrames));
    }

    private static BulletScript BothSides(BulletScript s, int shots, float thickness, Expression lane, float width)
    {
        float side = (width + thickness) / 2f;
        float speed = By(1.2f, 1.35f, 1.6f, 1.9f, 2.3f);
        return s.Fan(shots, thickness, speed, At(lane - side)).Fan(shots, thickness, speed, At(lane + side));
    }

    private static void Needles(BulletScript s, int shots) => s
        .Look(kEllipseThin, kMagenta)
        .Burst(shots, speed: By(1.5f, 1.7f, 2.7f, 2.7f, 3f), wait: 7f)
        .Wait(By(130f, 110f, 66f, 66f, 46f));

    private static Action<BulletScript> HangAndTurn(float speed) => petal => petal
        .Speed(0f, 36f)
        .Wait(30f)
        .Turn(70f, 20f)
        .Speed(speed, 40f);
}
