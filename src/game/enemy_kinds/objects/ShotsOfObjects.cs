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
        /// Slow rings that fill the sky: wait for them, and then for the gap.
        [GmBlaType.kTutorial01_00] = s => s
            .Look(kCircle, kPurple)
            .Repeat(3, ring => ring.Ring(By(10, 12, 14, 18, 22), speed: "0.8 + 0.6 * $rank", Aim(9f)).Wait(30f)),

        /// A last word, straight at the ship.
        [GmBlaType.kTutorial01_01] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(5, fan => fan.Fan(3, spread: 50f, speed: "1.3 + $rank").Wait(60f)),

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

        /// A broken clock: two rings with the ship in a gap of both. They come out of the standstill.
        [GmBlaType.kOG02_00] = s => s
            .Look(kMini, kPurple)
            .Ring(By(8, 8, 12, 18, 24), speed: "1.2 + 0.8 * $rank", Aim(By(22.5f, 22.5f, 15f, 10f, 7.5f)))
            .Ring(By(0, 0, 12, 18, 24), speed: "1.7 + 1.1 * $rank", Aim(By(0f, 0f, 15f, 10f, 7.5f))),

        /// Four of them stand together, so each has only a few. They fly away from the ship, which may be just above.
        [GmBlaType.kOG06_00] = s => s
            .Look(kMini, kPurple)
            .Fan(By(3, 4, 5, 7, 9), spread: 220f, speed: "1 + 0.8 * $rank", Aim(180f)),

        /// Single shots from afar, at last in pairs.
        [GmBlaType.kOH01_00] = s => s
            .Look(kEllipse, kMagenta)
            .RepeatForever(shot => shot
                .Wait(By(90f, 80f, 70f, 56f, 42f))
                .Column(By(1, 1, 1, 1, 2), slowest: 2.4f, fastest: By(2.4f, 2.4f, 2.4f, 2.6f, 3.2f))),

        /// A greeting from its circle, which turns with it: a few darts ahead.
        [GmBlaType.kOK02_01] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(2, 2, 3, 4, 5), fan => fan.Fan(3, spread: 36f, speed: "1.5 + 1.1 * $rank").Wait(By(70f, 60f, 50f, 44f, 36f))),

        /// The fan before the clock strikes.
        [GmBlaType.kOK02_00] = s => s
            .Look(kEllipse, kMagenta)
            .Fan(By(3, 4, 5, 7, 9), spread: By(60f, 66f, 72f, 78f, 84f), speed: "1.4 + $rank"),

        /// The long pendulum: it swings over the whole field, and the room is behind it.
        [GmBlaType.kOK02_02] = s => Pendulum_OK02(s, spread: 110f),

        /// The same from the other way round, narrower, since several strike one after another.
        [GmBlaType.kOK02_03] = s => Pendulum_OK02(s, spread: 80f),
    };

    private static void Pendulum_OK02(BulletScript script, float spread) => script
        .Look(kCircle, kPurple)
        .Repeat(By(2, 2, 3, 4, 5), swing => swing
            .Pendulum(By(6, 7, 9, 12, 15), spread, speed: "1.2 + 0.8 * $rank", wait: By(14f, 12f, 9f, 6f, 4f), At(180f))
            .Wait(By(30f, 26f, 20f, 14f, 8f)));
}
