using Quorvane.Game;
using static Quorvane.Content.BulletWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Content;

/// <summary>What the small spinning fighters fire.</summary>
internal static class ShotsOfA
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        /// A narrow fan, then a wider one: step aside once, then back into the gap.
        [GmBlaType.kA02_0] = s => s
            .Look(kEllipse, kMagenta)
            .Fan(By(3, 3, 5, 5, 5), spread: 30f, speed: "1.6 + 1.2 * $rank").Wait(24f)
            .Fan(By(2, 4, 6, 6, 6), spread: 45f, speed: "1.6 + 1.2 * $rank"),

        /// A farewell: an open ring whose door is where the ship is.
        [GmBlaType.kA02_1] = s => s
            .Look(kMini, kCyan)
            .OpenRing(By(0, 0, 14, 20, 26), gap: 50f, speed: "1.4 + 0.8 * $rank"),

        /// Fans that chase the ship while it moves, each tighter than the last.
        [GmBlaType.kA02_2] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(0, 0, 0, 4, 6), volley => volley
                .Fan(5, spread: 36f, speed: "2 + 1.2 * $rank").Wait(10f)
                .Fan(4, spread: 27f, speed: "2 + 1.2 * $rank").Wait(16f)),

        /// A flower that opens slowly, one ring in the gaps of the other.
        [GmBlaType.kA03] = s => s
            .Look(kCircle, kBlackGreen)
            .Repeat(By(2, 3, 4, 5, 7), ring => ring
                .Rings(2, By(6, 8, 10, 14, 18), slowest: By(1f, 1.1f, 1.3f, 1.5f, 1.7f), fastest: By(1.3f, 1.4f, 1.7f, 2f, 2.3f), Aim())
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
            .Look(kEllipseThin, kCyan)
            .Repeat(By(1, 1, 1, 2, 3), shot => shot.Fire(Aim(), speed: "1.6 + 1.4 * $rank").Wait(12f)),
    };
}
