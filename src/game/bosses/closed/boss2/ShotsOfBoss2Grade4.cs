using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>Three whirls and a heart. The balls turn their arms against each other's, and the core beats slow rings through them.</summary>
internal static class ShotsOfBoss2Grade4
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        // A whirl turns with its ball.
        [GmBlaType.kBoss02_04_00] = s => s
            .Look(kTriangle, kBlackRed)
            .Ring(By(2, 2, 3, 3, 4), speed: "1.4 + $rank", Turned(0f))
            .Wait(By(26f, 18f, 14f, 12f, 9f)),

        // One ball looks at the ship.
        [GmBlaType.kBoss02_04_01] = s => s
            .Look(kEllipse, kMagenta)
            .Column(By(1, 2, 3, 2, 3), slowest: 2f, fastest: By(2f, 2.3f, 2.8f, 3f, 3.6f))
            .Wait(By(110f, 90f, 70f, 80f, 60f)),

        // The heart beats twice, then rests.
        [GmBlaType.kBoss02_04_02] = s => s
            .Look(kCircle2, kBlackRed)
            .Repeat(2f, beat => beat
                .Ring(By(8, 11, 16, 22, 28), speed: "1.1 + 0.8 * $rank", Aim(180f / By(8, 11, 16, 22, 28)))
                .Wait(21.5f))
            .Wait(By(150f, 130f, 104f, 86f, 64f)),
    };
}
