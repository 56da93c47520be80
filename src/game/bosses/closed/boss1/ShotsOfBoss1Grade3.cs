using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// The scythes. Each time a ball swings its blade, a piece of its way flies at the ship: short while the balls are slow, long
/// and thin when they race. Step past the end of a short one, and through a long one.
/// </summary>
internal static class ShotsOfBoss1Grade3
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        [GmBlaType.kBoss01_03_00] = s => s
            .Look(kCircle, kPurple)
            .Burst(By(4, 5, 7, 9, 11), BladeSpeed, wait: By(4f, 3.5f, 3f, 2.5f, 2f))
            .Wait(By(100f, 84f, 60f, 42f, 24f)),

        // Who has lost the other ball, or both, swings wider.
        [GmBlaType.kBoss01_03_01] = s => s
            .Look(kCircle, kPurple)
            .Sweep(By(5, 6, 9, 12, 16), spread: By(70f, 76f, 90f, 100f, 116f), BladeSpeed, wait: By(4f, 3.5f, 3f, 2.5f, 2f))
            .Wait(By(90f, 76f, 52f, 38f, 22f)),
    };

    private static float BladeSpeed => By(1.2f, 1.4f, 1.8f, 2.2f, 2.7f);
}
