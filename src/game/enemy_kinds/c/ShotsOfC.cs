using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>What the red darts fire. They come in numbers, so each fires little.</summary>
internal static class ShotsOfC
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        /// One shot at the turning point.
        [GmBlaType.kC05_00] = s => s
            .Look(kEllipse, kMagenta)
            .Wait(24f)
            .Fire(Aim(), speed: "1.8 + 1.6 * $rank"),

        /// Small fans along the curve.
        [GmBlaType.kC05_01] = s => s
            .Look(kEllipse, kMagenta)
            .Wait(16f)
            .Repeat(By(1, 2, 2, 3, 4), fan => fan
                .Fan(By(1, 1, 3, 3, 3), spread: 28f, speed: "1.8 + 1.6 * $rank")
                .Wait(12f)),

        /// Sparks that fall off to both sides of its charge and come to rest: the lane itself stays free.
        [GmBlaType.kC06_00] = s => s
            .Look(kMini, kPurple)
            .Repeat(By(0, 0, 4, 7, 10), spark => spark
                .Wait(By(0f, 0f, 10f, 7f, 5f))
                .Fire(Ahead(90f), speed: "0.6 + 0.6 * $rank")
                .Fire(Ahead(-90f), speed: "0.6 + 0.6 * $rank")),

        /// The same, thrown back, where the ship has just been.
        [GmBlaType.kC08_00] = s => s
            .Look(kMini, kBlackRed)
            .Repeat(By(0, 0, 3, 5, 7), spark => spark
                .Wait(By(0f, 0f, 9f, 7f, 5f))
                .Fan(2, spread: 70f, speed: "0.8 + 0.7 * $rank", Ahead(180f))),

        /// Its head flies on as a narrow fan.
        [GmBlaType.kC08_01] = s => s
            .Look(kEllipse, kPurple)
            .Fan(By(0, 0, 0, 3, 5), spread: By(0f, 0f, 0f, 24f, 40f), speed: "2 + 1.5 * $rank", Turned(0f)),

        /// A turning wheel of spokes. The second copy turns in the gaps of the first.
        [GmBlaType.kC09_00] = s => s
            .Look(kCircle, kMagenta)
            .Spiral(By(2, 3, 4, 5, 6), shots: 12, turn: 11f, speed: "1.2 + 0.8 * $rank", wait: By(16f, 12f, 9f, 8f, 7f))
            .Wait(By(60f, 40f, 24f, 20f, 16f)),

        /// A quick word to the ship itself, so that nobody rests between two spokes.
        [GmBlaType.kC09_01] = s => s
            .Look(kEllipseThin, kMagenta)
            .Wait(70f)
            .Burst(By(0, 0, 0, 3, 5), speed: "2.2 + 1.4 * $rank", wait: 5f),
    };
}
