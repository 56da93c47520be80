using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>What rockets fire in the moment that they have: thin quick shots at the ship.</summary>
internal static class ShotsOfI
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        /// A line as the rocket comes in.
        [GmBlaType.kI00_00] = s => s
            .Look(kEllipseThin, kMagenta)
            .Burst(By(1, 2, 3, 5, 6), speed: "2.4 + 2 * $rank", wait: 3f),

        /// To both sides of a ship that stands still.
        [GmBlaType.kI01_00] = s => s
            .Look(kEllipseThin, kMagenta)
            .Pincer(By(1, 1, 2, 3, 4), gap: By(28f, 26f, 22f, 20f, 16f), step: 9f, speed: "2.2 + 1.8 * $rank"),

        /// It has stopped by then, and throws what it has before it climbs.
        [GmBlaType.kI02_00] = s => s
            .Look(kTriangle, kMagenta)
            .Wait(35f)
            .Shotgun(By(3, 4, 7, 10, 14), spread: By(50f, 50f, 60f, 64f, 70f), slowest: By(1.3f, 1.4f, 1.6f, 1.9f, 2.2f),
                fastest: By(1.9f, 2.1f, 2.7f, 3.5f, 4.2f)),

        [GmBlaType.kI05_00] = s => s
            .Look(kEllipseThin, kMagenta)
            .Column(By(1, 2, 2, 3, 4), slowest: By(2f, 1.9f, 2.2f, 2.6f, 2.8f), fastest: By(2f, 2.3f, 2.7f, 3.6f, 4.2f)),

        /// Flies before it like a warning.
        [GmBlaType.kI06_00] = s => s
            .Look(kEllipseThin, kMagenta)
            .Fire(Ahead(0f), speed: "2.6 + 2 * $rank"),

        [GmBlaType.kI06_01] = s => s
            .Look(kTriangle, kMagenta)
            .Volley(By(1, 1, 1, 2, 3), shots: 2, spread: 24f, slowest: By(2f, 2f, 2.2f, 2.6f, 2.8f), fastest: By(2f, 2f, 2.2f, 3.2f, 4f)),
    };
}
