using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>Four jets. They burn in pulses and lean with the ship: stay between two of them, and change over when one draws breath.</summary>
internal static class ShotsOfBoss2Grade1
{
    private const float kTail = 24f; // behind a rocket's middle

    private static readonly BulletScriptTable s_scripts = new()
    {
        // A jet out of the tail, then a look at the ship.
        [GmBlaType.kBoss02_01_00] = s => s
            .Look(kEllipseFat, kPurple)
            .From(0f, -kTail)
            .Repeat(By(4, 6, 8, 10, 12), jet => jet
                .Fan(By(1, 1, 2, 2, 3), spread: By(0f, 0f, 9f, 10f, 16f), speed: "1.5 + 1.1 * $rank", Turned(180f))
                .Wait(By(11f, 10f, 8f, 7f, 6f)))
            .From(0f, 0f)
            .Wait(By(70f, 50f, 40f, 34f, 26f))
            .Look(kTriangle, kMagenta)
            .Fan(By(1, 1, 1, 3, 3), spread: 36f, speed: "2 + 1.6 * $rank")
            .Wait(By(60f, 40f, 30f, 22f, 16f)),

        // Both bellies answer the first loss, one stream each.
        [GmBlaType.kBoss02_01_01] = s => s
            .Look(kEllipse, kMagenta)
            .Burst(By(2, 3, 4, 5, 7), speed: "2.4 + 1.8 * $rank", wait: 6f)
            .Wait(By(150f, 120f, 96f, 80f, 64f)),

        // And the second one: the middle opens like a flower, its door toward the ship.
        [GmBlaType.kBoss02_01_02] = s => s
            .Look(kCircle, kPurple)
            .OpenRing(By(12, 14, 18, 24, 30), gap: By(60f, 54f, 44f, 36f, 30f), speed: "1.1 + 0.8 * $rank")
            .Wait(By(160f, 140f, 120f, 100f, 80f)),
    };
}
