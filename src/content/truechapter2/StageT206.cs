/*
 * Scores one level around three fixed wells, taken in the order left, right, middle. For each,
 * StopOver halts the ground and shifts it under the well, FlyHome sends four streams of drones
 * there, and Erupt puts a large enemy on the spot. The three calls have to be given the same
 * vector, or drones, ground and eruption come apart. Walk and DryUp lead from one well to the
 * next, and Noose closes a ring round the ship to make it move.
 */
using Quorvane.Game;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Content;

/// <summary>
/// Drones fly home from all sides into wells that ran dry, and a well that is full breaks open. Stand over the one that has
/// just closed, and leave early when a ring drives you to the next.
/// </summary>
internal static class StageT206
{
    /// <summary>
    /// Left and right lie 76 to either side of the middle one. The ground is shifted by the
    /// distance to s_middle, so moving that one moves the ground for the other two as well.
    /// </summary>
    private static readonly Vector2 s_left = new(84f, 160f);
    private static readonly Vector2 s_right = new(236f, 130f);
    private static readonly Vector2 s_middle = new(160f, 150f);

    [LevelScript(TrueChapter2Levels.kFolder + "stageT206_1")]
    public static void Play(StageScore stage)
    {
        stage.Bar(1).Banner();
        StopOver(stage, s_left);
        stage.Wave("they fly home from all sides: the left well will be full soon").FlyHome(s_left);
        Hearts(stage.Bar(2, beat: 3f), "hearts beat over the square", x: 230f);
        stage.Bar(4).Wave("the left well breaks open: go round with its arms").Erupt(s_left);
        Hearts(stage.Bar(6), "beside it", x: 250f);
        stage.Bar(7).Wave("and a bomb").Bearer(x: 250f);
        // Holds the walk to the next well back until this one is done, but for no more than eight
        // bars.
        stage.Bar(8).WaitUntilClear(atMost: 8f * StageScore.kBar);

        Walk(stage, "a ring drives you to the next well: break it early");
        stage.Bar(10).Wave("home, to the right").FlyHome(s_right);
        Hearts(stage.Bar(12), "hearts over the left", x: 70f);
        stage.Bar(13).Wave("the right well: the left one has closed, so stand there").Erupt(s_right);
        Hearts(stage.Bar(15), "and on", x: 90f);
        stage.Bar(17).WaitUntilClear(atMost: 8f * StageScore.kBar);

        // Sets the ground moving again and halts it over the middle well from bar 18, beat 3,
        // before the drones set out on bar 20.
        DryUp(stage);
        Hearts(stage.Bar(19), "hearts wake in the clay", x: 250f);
        stage.Bar(20).Wave("everybody who is left flies to the middle").FlyHome(s_middle).Bearer(x: 60f, after: 4f);
        stage.Bar(22).Wave("the greatest well, and rings round you").Erupt(s_middle);
        Hearts(stage.Bar(24), "hearts at the edge", x: 60f);
        stage.Bar(25).Wave("leave by the thin side").Noose();
        stage.Bar(27).WaitUntilClear(atMost: 9f * StageScore.kBar);

        stage.ScrollSpeed(2f, over: StageScore.kBar);
        stage.Wave("a star turns over the dry square: between two of its arms").One(GmEnemyType.kC09, x: 160f, y: -120f);
        Hearts(stage.Bar(29), "with hearts", x: 70f);
        stage.Bar(32).WaitUntilClear(atMost: 8f * StageScore.kBar);
        stage.End();
    }

    /// <summary>The ground moves on, and stops over the next well.</summary>
    private static void Walk(StageScore stage, string idea)
    {
        stage.ScrollSpeed(3f, over: StageScore.kBeat);
        stage.Wave(idea).Noose().SlowHeart(x: 160f);
        StopOver(stage.Bar(9, beat: 3f), s_right);
    }

    /// <summary>The ground comes to rest with a well there.</summary>
    private static void StopOver(StageScore stage, Vector2 well)
    {
        const float unitsPerPixel = 0.165f;
        stage.ScrollSpeed(0f, over: StageScore.kBar);
        // Turns pixels into units of the scene: left gives (84 - 160) * 0.165 = -12.54, right
        // 12.54, and the middle 0. Only X counts. The shift lasts as long as the braking above, so
        // both end together.
        stage.Cubes(cubes => cubes.Offset((well.X - s_middle.X) * unitsPerPixel, TrueChapter2Moods.kDrained).Over(StageScore.kBar));
    }

    private static void DryUp(StageScore stage)
    {
        stage.Wave("garlands over dust: breathe").Mirror(static side => side.Garland(x: 100f, count: 6));
        TrueChapter2Moods.Clay.Write(stage, over: StageScore.kBar);
        TrueChapter2Moods.Clay.Accent(stage.Bar(18));
        stage.ScrollSpeed(5f, over: StageScore.kBeat);
        StopOver(stage.Bar(18, beat: 3f), s_middle);
    }

    private static EnemyWave Erupt(this EnemyWave wave, Vector2 well) =>
        wave.One(GmEnemyType.kGC00, well.X, well.Y, orders: GmEmySpec_GC.AtOnce());

    /// <summary>
    /// Two streams start above the screen and two beyond its sides at y 260, so drones come from
    /// four directions. Each has 6 to 10, which makes 24 to 40 for a well.
    /// </summary>
    private static EnemyWave FlyHome(this EnemyWave wave, Vector2 well) => wave
        .FlyTo(well, x: 20f, y: -30f, after: 0f)
        .FlyTo(well, x: 300f, y: -30f, after: 1f)
        .FlyTo(well, x: -30f, y: 260f, after: 3f)
        .FlyTo(well, x: 350f, y: 260f, after: 4f);

    private static EnemyWave FlyTo(this EnemyWave wave, Vector2 well, float x, float y, float after)
    {
        // The heading is worked out from the same x and y at which the stream starts; change them
        // in one place only and the drones miss the well. From (20, -30) to the left well the way
        // is (64, 190).
        float heading = VclMath.Ang2Deg(StgObject.DirToRotation(well - new Vector2(x, y)));
        return wave.Stream(
            GmEnemyType.kG01, x, count: By(6, 7, 8, 9, 10), everyBeats: 0.5f, y, after, G00.Fly(heading, speed: 2.2f));
    }

    /// <summary>
    /// The heart comes at x and the lookout on the opposite side, so x 230 gives a lookout at 90.
    /// </summary>
    private static void Hearts(StageScore stage, string idea, float x) => stage.Wave(idea)
        .SlowHeart(x)
        .RoofLookout(320f - x, after: 3f)
        .ForBeginners(more => more.NoonMoth(x, after: 1f));

    /// <summary>It closes round the ship, dense on one side.</summary>
    private static EnemyWave Noose(this EnemyWave wave)
    {
        // The ring's places are spread over 250 degrees instead of 360, and the rest is the way
        // out. With 8 they stand 31.25 apart, from 0 to 218.75, and leave 141.25 open; with 12 it
        // is 130.83.
        const float dense = 250f;
        int count = By(8, 9, 10, 11, 12);
        // The result of One is dropped, so the loop relies on One adding to this very wave. As
        // dense is a float, i / count does not round down to 0.
        for (int i = 0; i < count; i++)
            wave.One(GmEnemyType.kA23, x: 160f, y: 200f, orders: A23.CloseIn(dense * i / count, radius: 190f, isCounterclockwise: true));
        return wave;
    }
}
