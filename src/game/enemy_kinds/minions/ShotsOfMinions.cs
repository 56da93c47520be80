using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>What companions of bosses fire. There are several at a time, and the boss fires as well.</summary>
internal static class ShotsOfMinions
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        /// Bursts along its barrel, which lags behind the ship: keep going and they pass behind.
        [GmBlaType.kBoss04Re_02_06] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(2, 3, 4, 6, 8), shot => shot.Fire(Turned(0f), speed: "1.8 + 1.4 * $rank").Wait(7f))
            .Wait(By(110f, 90f, 70f, 50f, 36f)),

        /// One slow shot now and then. Many balls make a loose net of them.
        [GmBlaType.kBoss05Re_00_01] = s => s
            .Look(kCircle, kMagenta)
            .Fire(Aim(), speed: "1 + 0.8 * $rank")
            .Wait(By(170f, 140f, 110f, 85f, 64f)),

        /// A small ring with the ship in a gap.
        [GmBlaType.kBoss05Re_00_02] = s => s
            .Look(kMini, kPurple)
            .Ring(By(3, 4, 5, 6, 8), speed: "1.2 + 0.8 * $rank", Aim(By(60f, 45f, 36f, 30f, 22.5f))),
    };
}
