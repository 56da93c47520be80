using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>What the flagship fires besides its guns.</summary>
internal static class ShotsOfGD
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        /// A slow fan ahead; every second one stands in the gaps of the first.
        [GmBlaType.kGD02_00] = s => s
            .Look(kCircle2, kPurple)
            .Fan(By(4, 5, 7, 9, 11), spread: By(120f, 120f, 130f, 136f, 140f), speed: "1 + 0.6 * $rank", Turned(0f))
            .Wait(By(100f, 86f, 72f, 58f, 46f))
            .Fan(By(3, 4, 6, 8, 10), spread: By(80f, 90f, 108f, 119f, 126f), speed: "1 + 0.6 * $rank", Turned(0f))
            .Wait(By(100f, 86f, 72f, 58f, 46f)),

        /// Two rails beside the bow.
        [GmBlaType.kGD02_01] = s => s
            .Look(kRectangle, kPurple)
            .Repeat(By(0, 0, 0, 5, 8), row => row.From(-30f, 0f).Fire(Turned(0f), 2.6f).From(30f, 0f).Fire(Turned(0f), 2.6f).Wait(8f))
            .Wait(90f),
    };
}
