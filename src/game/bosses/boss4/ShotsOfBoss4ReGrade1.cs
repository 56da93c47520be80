using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// The train. The great gun lays two rails down the plain, which bend to one side, and then something long and fast runs
/// between them: step off the track before it comes, and out of its curve. All else is what a station has: smoke from the tanks, and whistles that look at the ship.
/// </summary>
internal static class ShotsOfBoss4ReGrade1
{
    private const float kRailFrames = 108f;
    private const float kTrainFrames = 54f;

    private static readonly BulletScriptTable s_scripts = new()
    {
        // The gun must have come to rest first. The train stays on its rails, however the gun moves then. The next one goes to
        // the other side.
        [GmBlaType.kBoss04Re_01_00] = s => Train(Train(s, bend: 1f), bend: -1f),

        // Six drops side by side.
        [GmBlaType.kBoss04Re_01_01] = s => s
            .Look(kCircle, kPurple)
            .Fan(By(1, 1, 1, 2, 2), spread: By(0f, 0f, 0f, 26f, 34f), speed: By(1f, 1.2f, 2f, 2f, 2.2f), Turned(0f))
            .Wait(By(260f, 220f, 170f, 150f, 110f)),

        // The whistle.
        [GmBlaType.kBoss04Re_01_02] = s => s
            .Look(kEllipse, kMagenta)
            .Arrow(By(3, 5, 5, 5, 7), spread: By(36f, 44f, 50f, 50f, 60f), speed: By(1.5f, 1.7f, 2.75f, 2.75f, 3f), slowest: By(1.2f, 1.4f, 2.2f, 2.2f, 2.4f), Turned(0f))
            .Wait(By(190f, 130f, 84f, 84f, 80f)),

        // Six needles meet where the ship was. On normal each unfolds half way.
        [GmBlaType.kBoss04Re_01_03] = s => s
            .Look(kEllipseThin, kMagenta)
            .Repeat(By(1, 1, 1, 2, 3), needle => needle
                .Fire(Aim(), speed: By(1.8f, 2f, 3.1f, 3.1f, 3.4f), By(null, null, Flights.Unfold(5, 40f, 3.2f), null, null))
                .Wait(6f))
            .Wait(By(240f, 200f, 76f, 110f, 110f)),

        // Smoke that spreads and hangs.
        [GmBlaType.kBoss04Re_01_04] = s => s
            .Look(kCircle2, kPurple)
            .Fan(By(3, 3, 4, 5, 7), spread: By(60f, 60f, 72f, 84f, 100f), speed: By(2f, 2.2f, 3f, 3f, 3.2f), Turned(0f), Flights.Settle(By(0.7f, 0.8f, 1.35f, 1.35f, 1.5f), 50f))
            .Wait(By(330f, 220f, 170f, 160f, 130f)),

        // Mud from the tires, in winding ruts. They say themselves what it looks like.
        [GmBlaType.kBoss04Re_01_06] = s => s
            .Repeat(By(3, 3, 4, 6, 8), clod => clod
                .Fire(At(180f), speed: By(1f, 1.2f, 2f, 2f, 2.2f), Flights.Snake(60f, 60f))
                .Wait(13f))
            .Wait(By(180f, 160f, 140f, 110f, 80f)),

        // Steam under pressure: a hose that swings to both sides of the ship.
        [GmBlaType.kBoss04Re_01_07] = s => s
            .Look(kEllipse, kPurple)
            .Pendulum(By(8, 9, 10, 12, 15), spread: By(90f, 90f, 90f, 90f, 100f), speed: By(1.5f, 1.7f, 2.65f, 2.65f, 2.9f), wait: By(7f, 7f, 6f, 5f, 4f), Turned(0f))
            .Wait(By(70f, 44f, 26f, 26f, 24f)),
    };

    private static float TrainWait => By(60f, 54f, 44f, 40f, 40f);

    private static BulletScript Train(BulletScript script, float bend) => script
        .Wait(100f)
        .AtMuzzle(kRailFrames + TrainWait + kTrainFrames, track => RunTrain(track, bend))
        .Wait(kRailFrames + TrainWait + kTrainFrames + By(90f, 40f, 10f, 10f, 0f));

    private static void RunTrain(BulletScript script, float bend)
    {
        const int sleepers = 12;
        float gauge = By(17f, 18f, 20f, 22f, 24f); // from the middle of the track to a rail
        float speed = By(1.8f, 2f, 2.4f, 2.8f, 3.3f);
        float trainSpeed = By(2.6f, 2.9f, 3.5f, 3.9f, 4.2f);
        script
            .Look(kRectangle2, kPurple)
            .Repeat(sleepers, sleeper => sleeper
                .From(-gauge, 0f).Fire(At(180f), speed, Curve(speed, bend))
                .From(gauge, 0f).Fire(At(180f), speed, Curve(speed, bend))
                .Wait(kRailFrames / sleepers))
            .From(0f, 0f)
            .Wait(TrainWait)
            .Look(kBigCircle, kMagenta)
            .Repeat(By(4, 5, 6, 8, 10), car => car.Fire(At(180f), trainSpeed, Curve(trainSpeed, bend)).Wait(By(9f, 8f, 7f, 6f, 5f)));
    }

    /// <summary>The same way at any speed: straight on, and then aside.</summary>
    private static Action<BulletScript> Curve(float speed, float bend)
    {
        const float straight = 70f;
        const float curve = 160f;
        float degrees = By(20f, 28f, 34f, 34f, 34f);
        return shot => shot.Wait(straight / speed).Turn(bend * degrees, curve / speed);
    }
}
