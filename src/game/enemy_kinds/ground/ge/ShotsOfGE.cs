using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>What tanks fire: aimed shots, low and slow, because they come in numbers.</summary>
internal static class ShotsOfGE
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        /// One shot. The tank repeats it once or twice at higher difficulties.
        [GmBlaType.kGE00] = s => s
            .Look(kEllipse, kMagenta)
            .Wait(30f)
            .Fire(Aim(), speed: "1.4 + 1.4 * $rank")
            .Wait(By(60f, 50f, 40f, 30f, 24f)),

        /// The same without end; from hard on in pairs that leave as one.
        [GmBlaType.kGE01] = s => s
            .Look(kEllipse, kMagenta)
            .Wait(20f)
            .Column(By(1, 1, 1, 2, 3), slowest: By(1.4f, 1.6f, 2f, 2.1f, 2.4f), fastest: By(1.4f, 1.6f, 2f, 2.5f, 3.2f))
            .Wait(By(110f, 94f, 76f, 60f, 48f)),

        /// One of many.
        [GmBlaType.kGE02] = s => s
            .Look(kEllipse, kMagenta)
            .Fire(Aim(), speed: "1.4 + 1.2 * $rank")
            .Wait(By(130f, 110f, 88f, 72f, 58f)),

        /// A long burst at where the ship was: one step aside, and the lane is shut for a while.
        [GmBlaType.kGE03_0] = s => s
            .Look(kEllipse, kMagenta)
            .Burst(By(4, 6, 9, 12, 16), speed: "1.8 + 1.6 * $rank", wait: By(10f, 8f, 6f, 5f, 4f)),

        /// Fans, each in the gaps of the last.
        [GmBlaType.kGE03_1] = s => s
            .Look(kEllipse, kMagenta)
            .Fan(By(3, 3, 5, 6, 8), spread: By(50f, 44f, 60f, 60f, 70f), speed: "1.6 + 1.3 * $rank").Wait(20f)
            .Fan(By(2, 2, 4, 5, 7), spread: By(25f, 22f, 45f, 48f, 60f), speed: "1.6 + 1.3 * $rank").Wait(20f)
            .Fan(By(0, 3, 5, 6, 8), spread: By(0f, 44f, 60f, 60f, 70f), speed: "1.6 + 1.3 * $rank"),
    };
}
