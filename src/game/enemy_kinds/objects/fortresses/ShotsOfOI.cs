using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>What fortresses fire. All but the volley of OI05 and the first sweeps of OI02 go on until they break.</summary>
internal static class ShotsOfOI
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        /// Wide fans, one after another, each in the gaps of the last: weave through the first and you stand in the second.
        [GmBlaType.kOI00_00] = s => s
            .Look(kCircle, kMagenta)
            .Fan(By(5, 5, 7, 9, 13), spread: By(100f, 100f, 110f, 120f, 132f), speed: "1.2 + 0.9 * $rank")
            .Wait(By(46f, 40f, 30f, 24f, 18f))
            .Fan(By(4, 4, 6, 8, 12), spread: By(75f, 75f, 92f, 105f, 121f), speed: "1.2 + 0.9 * $rank")
            .Wait(By(100f, 86f, 64f, 48f, 34f)),

        /// One fan at a time, and a breath.
        [GmBlaType.kOI01_00] = s => s
            .Look(kEllipse, kMagenta)
            .Fan(By(3, 3, 5, 5, 7), spread: By(44f, 44f, 60f, 56f, 66f), speed: "1.4 + 1.1 * $rank")
            .Wait(By(110f, 95f, 72f, 54f, 38f)),

        /// A sweep from left to right, as the ship sees it. Cross behind it.
        [GmBlaType.kOI02_00] = s => Sweep_OI02(s, spread: -120f),

        /// The same from right to left.
        [GmBlaType.kOI02_01] = s => Sweep_OI02(s, spread: 120f),

        /// A beat of small rings; a few in a row are a burst.
        [GmBlaType.kOI02_02] = s => s
            .Look(kCircle, kMagenta)
            .Ring(By(8, 10, 12, 16, 20), speed: "1.2 + 0.8 * $rank", Aim(By(22.5f, 18f, 15f, 11.25f, 9f)))
            .Wait(By(44f, 38f, 30f, 26f, 20f)),

        /// Arms that turn without an end: go round with them.
        [GmBlaType.kOI05_00] = s => s
            .Look(kCircle, kPurple)
            .Spiral(By(3, 3, 4, 5, 6), shots: 8, turn: 360f / 8f / By(3, 3, 4, 5, 6), speed: "1.1 + 0.8 * $rank", wait: By(22f, 19f, 14f, 11f, 9f)),

        /// One strong word at the beginning.
        [GmBlaType.kOI05_01] = s => s
            .Look(kEllipse, kMagenta)
            .Volley(By(0, 0, 3, 4, 5), shots: 5, spread: 50f, slowest: By(1.6f, 1.6f, 1.8f, 2.1f, 2.5f), fastest: By(2f, 2f, 2.6f, 3.1f, 3.8f)),

        /// Rails from the pods: the lane between them is safe, for a while.
        [GmBlaType.kOI06_00] = s => s
            .Look(kEllipse, kPurple)
            .Burst(By(3, 4, 5, 7, 9), speed: "1.6 + $rank", wait: 9f, At(180f))
            .Wait(By(60f, 50f, 40f, 30f, 20f)),

        /// The middle breathes slow open rings into that lane.
        [GmBlaType.kOI06_01] = s => s
            .Look(kCircle, kPurple)
            .OpenRing(By(8, 10, 14, 18, 24), gap: By(90f, 80f, 64f, 52f, 44f), speed: "0.9 + 0.6 * $rank", Aim("40 * $rand - 20"))
            .Wait(By(120f, 105f, 84f, 66f, 50f)),

        /// And a word to the ship itself.
        [GmBlaType.kOI06_02] = s => s
            .Look(kEllipse, kMagenta)
            .Burst(By(1, 1, 2, 3, 4), speed: "1.8 + 1.3 * $rank", wait: 6f)
            .Wait(By(110f, 110f, 90f, 70f, 54f)),

        /// Aimed shots, few, since they stand in chains.
        [GmBlaType.kOI07_00] = s => Aimed_OI07(s),

        /// From hard on a pair beside them.
        [GmBlaType.kOI07_01] = s => Beside_OI07(s),

        [GmBlaType.kOI08_00] = s => Aimed_OI07(s),
        [GmBlaType.kOI08_01] = s => Beside_OI07(s),
    };

    private static void Sweep_OI02(BulletScript script, float spread) => script
        .Look(kEllipse, kPurple)
        .Repeat(By(1, 1, 2, 2, 3), sweep => sweep
            .Sweep(By(10, 12, 14, 18, 22), spread, speed: "1.3 + 0.9 * $rank", wait: By(9f, 8f, 5f, 4f, 2f), At(180f)))
        .Wait(By(100f, 80f, 50f, 36f, 24f));

    private static void Aimed_OI07(BulletScript script) => script
        .Look(kEllipse, kMagenta)
        .Wait(By(40f, 34f, 28f, 22f, 16f))
        .Burst(By(1, 1, 2, 2, 3), speed: "1.5 + 1.2 * $rank", wait: 7f)
        .Wait(By(80f, 66f, 50f, 38f, 28f));

    private static void Beside_OI07(BulletScript script) => script
        .Look(kMini, kPurple)
        .Wait(By(60f, 60f, 60f, 50f, 40f))
        .Pincer(By(1, 1, 1, 1, 2), gap: 50f, step: 12f, speed: "1.2 + 0.9 * $rank")
        .Wait(By(60f, 60f, 60f, 50f, 36f));
}
