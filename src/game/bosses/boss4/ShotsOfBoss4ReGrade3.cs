using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// The organ. Two tanks press their keys: rows with a door that wanders from key to key. The bellows blow them to and fro, so
/// that the lane between the tanks closes and opens again. The cockpit turns the roll, a slow wheel with bent spokes, and the
/// guns beside it whistle at the ship.
/// </summary>
internal static class ShotsOfBoss4ReGrade3
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        // The roll.
        [GmBlaType.kBoss04Re_03_00] = s => s
            .Look(kCircle, kBlackRed)
            .Spiral(By(3, 4, 5, 5, 5), shots: By(8, 10, 12, 12, 16), turn: By(11f, 10f, 9f, 8f, 6.5f), speed: By(1.1f, 1.25f, 2f, 2f, 2.2f), wait: By(15f, 13f, 10f, 9f, 7f), Turned(0f), Flights.Bend(30f, 50f, 70f))
            .Wait(By(120f, 70f, 50f, 50f, 36f)),

        // The keys.
        [GmBlaType.kBoss04Re_03_01] = s => s
            .Look(kRectangle, kBlackRed)
            .Curtain(By(3, 4, 5, 6, 6), shots: By(4, 4, 5, 6, 7), gap: 15f, doorWidth: By(2, 2, 2, 2, 2), speed: By(1.1f, 1.25f, 2f, 2f, 2.2f), wait: By(26f, 24f, 17f, 17f, 14f), flight: Flights.Snake(By(40f, 50f, 60f, 60f, 60f), 70f))
            .Wait(By(230f, 170f, 130f, 120f, 96f)),

        // The bellows breathe.
        [GmBlaType.kBoss04Re_03_02] = s => s
            .Look(kCircle2, kBlackRed)
            .Fan(2, spread: By(70f, 70f, 64f, 60f, 56f), speed: By(1f, 1.1f, 1.8f, 1.8f, 2f), Turned(0f))
            .Wait(By(170f, 140f, 110f, 84f, 60f)),

        // Short whistles along the barrels.
        [GmBlaType.kBoss04Re_03_03] = s => s
            .Look(kEllipseThin, kMagenta)
            .Burst(By(2, 3, 4, 4, 5), speed: By(1.8f, 2f, 3.35f, 3.35f, 3.7f), wait: 7f, Turned(0f))
            .Wait(By(170f, 120f, 76f, 76f, 72f)),

        // Long ones that tremble.
        [GmBlaType.kBoss04Re_03_04] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(4, 5, 6, 8, 11), note => note
                .Fire(Turned(0f), speed: By(1.4f, 1.6f, 2.55f, 2.55f, 2.8f), Flights.Snake(50f, 40f))
                .Wait(9f))
            .Wait(By(260f, 230f, 136f, 130f, 120f)),

        // Out of tune: the roll runs both ways at once.
        [GmBlaType.kBoss04Re_03_05] = s => s
            .Look(kCircle, kBlackRed)
            .Weave(By(2, 3, 3, 3, 4), shots: By(8, 9, 10, 12, 16), turn: By(12f, 11f, 10f, 9f, 7f), speed: By(1.1f, 1.3f, 2.1f, 2.1f, 2.3f), wait: By(15f, 13f, 11f, 9f, 7f))
            .Wait(By(110f, 90f, 64f, 48f, 32f)),
    };
}
