using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// The train. The great gun lays two rails down the plain, and then something long and fast runs between them: step off the
/// track before it comes. All else is what a station has: smoke from the tanks, and whistles that look at the ship.
/// </summary>
internal static class ShotsOfBoss4ReGrade1
{
    private const float kRailFrames = 108f;
    private const float kTrainFrames = 54f;

    private static readonly BulletScriptTable s_scripts = new()
    {
        /// The gun must have come to rest first. The train stays on its rails, however the gun moves then.
        [GmBlaType.kBoss04Re_01_00] = s => s
            .Wait(100f)
            .AtMuzzle(kRailFrames + TrainWait + kTrainFrames, RunTrain)
            .Wait(kRailFrames + TrainWait + kTrainFrames + By(90f, 70f, 40f, 20f, 0f)),

        /// Six drops side by side.
        [GmBlaType.kBoss04Re_01_01] = s => s
            .Look(kCircle, kPurple)
            .Fan(By(1, 1, 1, 2, 2), spread: By(0f, 0f, 0f, 26f, 34f), speed: By(1f, 1.2f, 1.5f, 1.8f, 2.2f), Turned(0f))
            .Wait(By(260f, 220f, 170f, 150f, 110f)),

        /// The whistle.
        [GmBlaType.kBoss04Re_01_02] = s => s
            .Look(kEllipse, kMagenta)
            .Arrow(By(3, 3, 5, 5, 7), spread: By(36f, 36f, 50f, 50f, 60f), speed: By(1.5f, 1.7f, 2.1f, 2.5f, 3f), slowest: By(1.2f, 1.4f, 1.7f, 2f, 2.4f), Turned(0f))
            .Wait(By(190f, 160f, 130f, 105f, 80f)),

        /// Six needles meet where the ship was.
        [GmBlaType.kBoss04Re_01_03] = s => s
            .Look(kEllipseThin, kMagenta)
            .Burst(By(1, 1, 1, 2, 3), speed: By(1.8f, 2f, 2.4f, 2.8f, 3.4f), wait: 6f)
            .Wait(By(240f, 240f, 220f, 180f, 130f)),

        /// Smoke that spreads and hangs.
        [GmBlaType.kBoss04Re_01_04] = s => s
            .Look(kCircle2, kPurple)
            .Fan(By(3, 3, 4, 5, 7), spread: By(60f, 60f, 72f, 84f, 100f), speed: By(2f, 2.2f, 2.5f, 2.8f, 3.2f), Turned(0f), Flights.Settle(By(0.7f, 0.8f, 1f, 1.2f, 1.5f), 50f))
            .Wait(By(330f, 280f, 220f, 180f, 130f)),

        /// Mud from the tires, in winding ruts. They say themselves what it looks like.
        [GmBlaType.kBoss04Re_01_06] = s => s
            .Repeat(By(3, 3, 4, 6, 8), clod => clod
                .Fire(At(180f), speed: By(1f, 1.2f, 1.5f, 1.8f, 2.2f), Flights.Snake(60f, 60f))
                .Wait(10f))
            .Wait(By(180f, 160f, 140f, 110f, 80f)),

        /// Steam under pressure: a hose that swings to both sides of the ship.
        [GmBlaType.kBoss04Re_01_07] = s => s
            .Look(kEllipse, kPurple)
            .Pendulum(By(8, 9, 10, 12, 15), spread: By(90f, 90f, 90f, 90f, 100f), speed: By(1.5f, 1.7f, 2f, 2.4f, 2.9f), wait: By(7f, 7f, 6f, 5f, 4f), Turned(0f))
            .Wait(By(70f, 60f, 44f, 34f, 24f)),
    };

    private static float TrainWait => By(60f, 54f, 44f, 36f, 30f);

    private static void RunTrain(BulletScript script)
    {
        const int sleepers = 12;
        float gauge = By(17f, 18f, 20f, 22f, 24f); // from the middle of the track to a rail
        float speed = By(1.8f, 2f, 2.4f, 2.8f, 3.3f);
        script
            .Look(kRectangle2, kPurple)
            .Repeat(sleepers, sleeper => sleeper
                .From(-gauge, 0f).Fire(At(180f), speed)
                .From(gauge, 0f).Fire(At(180f), speed)
                .Wait(kRailFrames / sleepers))
            .From(0f, 0f)
            .Wait(TrainWait)
            .Look(kBigCircle, kMagenta)
            .Burst(By(4, 5, 6, 8, 10), speed: By(2.6f, 2.9f, 3.5f, 4f, 4.8f), wait: By(9f, 8f, 7f, 6f, 5f), At(180f));
    }
}
