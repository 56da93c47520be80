using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>What practice targets and drifting things fire.</summary>
internal static class ShotsOfObjects
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        /// Three at a time: the first thing to learn is that a small step is enough.
        [GmBlaType.kTutorial01_00] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(3, fan => fan.Fan(3, spread: 50f, speed: "1.3 + $rank").Wait(30f))
            .Wait(30f),

        /// Slow rings: wait for the gap instead of running from it.
        [GmBlaType.kTutorial01_01] = s => s
            .Look(kCircle, kPurple)
            .Repeat(10, ring => ring.Ring(By(10, 12, 14, 18, 22), speed: "0.9 + 0.8 * $rank", Aim(9f)).Wait(70f)),

        /// One shot, and time to look where it goes.
        [GmBlaType.kTutorial02_00] = s => s
            .Look(kKome, kMagenta)
            .Fire(Aim(), speed: "1.4 + 1.5 * $rank")
            .Wait(80f),

        /// Stars that turn as it tumbles. They must be faster than its fall, or they would hide before it.
        [GmBlaType.kOA02] = s => s
            .Look(kTriangle, kBlackRed)
            .Repeat(By(2, 3, 5, 7, 10), star => star
                .Ring(By(5, 6, 8, 10, 12), speed: "2 + 0.8 * $rank", Turned(0f))
                .Wait(By(80f, 65f, 50f, 38f, 28f))),
    };
}
