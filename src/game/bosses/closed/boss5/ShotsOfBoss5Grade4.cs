using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>The seed pods: spores float down from the core, and a pod that breaks scatters its seeds where it fell.</summary>
internal static class ShotsOfBoss5Grade4
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        // Spores leave quickly and then float.
        [GmBlaType.kBoss05_04_02] = s => s
            .Look(kCircle2, kBlackRed)
            .Spiral(By(5, 5, 6, 7, 8), shots: 10, turn: By(11f, 10f, 8f, 7f, 6f), speed: 3f, wait: By(22f, 19f, 15f, 12f, 9f), Next(0f), Flights.Settle(By(0.8f, 0.9f, 1.1f, 1.3f, 1.6f), 40f)),

        // A gust.
        [GmBlaType.kBoss05_04_00] = s => s
            .Wait(By(200f, 200f, 170f, 140f, 110f))
            .Look(kCircle, kBlackRed)
            .OpenRing(By(12, 14, 20, 28, 36), gap: By(60f, 60f, 50f, 40f, 32f), speed: By(1.1f, 1.2f, 1.6f, 1.9f, 2.3f)),

        // A thorn.
        [GmBlaType.kBoss05_04_03] = s => s
            .Wait(By(170f, 150f, 120f, 96f, 70f))
            .Look(kEllipse, kMagenta)
            .Burst(By(1, 1, 2, 2, 3), speed: By(1.5f, 1.7f, 2.1f, 2.5f, 3.1f), wait: 6f),

        [GmBlaType.kBoss05_04_01] = s => Scatter(s, rings: 2),
        [GmBlaType.kBoss05_04_01_H] = s => Scatter(s, rings: 3),
    };

    /// <summary>All at once: a wreck has no more than a moment.</summary>
    private static void Scatter(BulletScript s, int rings) => s
        .Look(kCircle, kMagenta)
        .Rings(rings, By(10, 10, 12, 14, 18), slowest: By(0.7f, 0.7f, 0.9f, 1f, 1.2f), fastest: By(1f, 1f, 1.4f, 1.7f, 2.1f));
}
