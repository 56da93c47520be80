using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// The furnace. Two chimneys drop embers that drift apart, and the guns at the stern throw lances. A thin line tells
/// where each will pass: draw the lines to one side, then cross over.
/// </summary>
internal static class ShotsOfBoss4Grade3
{
    private const float kLanceFrames = 260f; // until the slowest has left the field

    private static readonly BulletScriptTable s_scripts = new()
    {
        // Embers.
        [GmBlaType.kBoss04_03_00] = s => s
            .Look(kCircle2, kBlackRed)
            .Fan(By(2, 2, 2, 3, 3), spread: By(40f, 40f, 40f, 56f, 60f), speed: By(0.9f, 1f, 1.2f, 1.4f, 1.7f), Turned(0f))
            .Wait(By(150f, 120f, 90f, 76f, 54f)),

        // A door of the furnace opens for a moment.
        [GmBlaType.kBoss04_03_01] = s => s
            .Look(kCircle, kBlackRed)
            .Sweep(By(5, 7, 10, 13, 17), spread: By(100f, 104f, 110f, 116f, 124f), speed: By(1.3f, 1.5f, 1.8f, 2.1f, 2.6f), wait: By(6f, 5f, 4f, 3f, 2.5f), Turned(0f))
            .Wait(By(260f, 230f, 190f, 165f, 130f)),

        [GmBlaType.kBoss04_03_02] = s => s
            .Look(kEllipseThin, kMagenta)
            .Burst(By(2, 2, 3, 4, 5), speed: By(1.9f, 2.1f, 2.6f, 3.1f, 3.8f), wait: 5f, Turned(0f))
            .Wait(By(140f, 120f, 100f, 84f, 66f)),

        // Lances.
        [GmBlaType.kBoss04_03_03] = s => s
            .AtMuzzle(kLanceFrames, muzzle => muzzle
                .Look(kMini, kMagenta)
                .Lances(By(1, 1, 1, 2, 3), spread: By(0f, 0f, 0f, 16f, 24f), width: By(8f, 9f, 10f, 10f, 11f), length: 140f, speed: By(4f, 4.6f, 5.5f, 6.3f, 7f), warning: By(70f, 64f, 56f, 50f, 44f)))
            .Wait(By(240f, 210f, 180f, 150f, 120f)),

        [GmBlaType.kBoss04_03_04] = s => s
            .Look(kEllipse, kMagenta)
            .Fan(By(3, 3, 4, 5, 6), spread: By(50f, 50f, 54f, 56f, 60f), speed: By(1.4f, 1.6f, 2f, 2.4f, 2.9f))
            .Wait(By(160f, 150f, 130f, 110f, 90f)),

        // Windows: squares that grow, each with open corners.
        [GmBlaType.kBoss04_03_05_0] = s => Windows(s, By(2, 2, 3, 3, 4)).Wait(By(200f, 170f, 130f, 110f, 90f)),
        [GmBlaType.kBoss04_03_05_1] = s => Windows(s, By(1, 1, 2, 2, 3)).Wait(By(130f, 116f, 100f, 90f, 76f)),

        // Alone, the cockpit throws out all it has left.
        [GmBlaType.kBoss04_03_06] = s => s
            .Look(kCircle, kBlackRed)
            .Spiral(3, shots: 12, turn: By(11f, 11f, 11f, 10f, 9f), speed: By(1.2f, 1.4f, 1.7f, 2f, 2.5f), wait: By(12f, 12f, 10f, 8f, 6f), Aim())
            .Wait(By(60f, 50f, 40f, 30f, 24f)),
    };

    private static BulletScript Windows(BulletScript script, int windows) => script
        .Look(kCircle, kBlackRed)
        .Repeat(windows, window => window
            .PolygonSides(4, By(4, 5, 6, 7, 9), speed: By(1f, 1.15f, 1.4f, 1.7f, 2.1f), closed: By(0.6f, 0.64f, 0.7f, 0.74f, 0.78f), Turned(0f))
            .Wait(By(44f, 40f, 34f, 30f, 26f)));
}
