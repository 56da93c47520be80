using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>What walls fire over their blocks.</summary>
internal static class ShotsOfOJ
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        /// Three spokes that turn with the wall: stay between two of them.
        [GmBlaType.kOJ01_00] = s => s
            .Look(kCircle, kPurple)
            .Repeat(By(2, 2, 3, 4, 6), spoke => spoke.Ring(3, speed: "1.2 + 0.9 * $rank", Turned(180f)).Wait(9f))
            .Wait(By(60f, 60f, 50f, 36f, 22f)),
    };
}
