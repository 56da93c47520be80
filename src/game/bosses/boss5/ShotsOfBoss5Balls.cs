using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// What balls fire that come back each time they are broken. The more often, the harder: a needle, a pair that passes on
/// both sides, and at last both.
/// </summary>
internal static class ShotsOfBoss5Balls
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        [GmBlaType.kBoss05_07_16] = s => s
            .Look(kEllipse, kMagenta)
            .Wait(Rest)
            .Burst(By(1, 1, 3, 3, 4), Speed, wait: 7f),

        [GmBlaType.kBoss05_07_17] = s => s
            .Look(kEllipse, kMagenta)
            .Wait(Rest)
            .Repeat(By(1, 1, 2, 2, 3), row => row.Fan(2, spread: 16f, Speed).Wait(8f)),

        [GmBlaType.kBoss05_07_18] = s => s
            .Look(kEllipse, kMagenta)
            .Wait(Rest)
            .Repeat(By(1, 1, 2, 2, 3), row => row.Fan(3, spread: 20f, Speed).Wait(8f)),
    };

    private static float Rest => By(150f, 130f, 54f, 62f, 54f);

    private static float Speed => By(1.3f, 1.5f, 2.6f, 2.6f, 2.9f);
}
