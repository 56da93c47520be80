/*
 * Writes the stage as a score. Play sets down the waves from bar 1 to bar 38, and TurnBack, called
 * between bars 17 and 20, changes light, speed and camera for the second half. Both write on the
 * same StageScore: Bar moves it to a bar, and a call without Bar goes on from the one set last, so
 * the order of the lines matters. Offsets called after count in beats, four to a bar.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.Chapter3Waves;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>Mills turn over the belt, and their arms brush its edge: go round with them, never against them.</summary>
internal static class Stage301
{
    /// <summary>
    /// A mill that starts here comes to rest at 140. What a wave adds to the height moves that
    /// place by as much.
    /// </summary>
    private const float kMillHeight = -110f; // it comes down by 250

    [LevelScript(Chapter3Levels.kFolder + "stage301_1")]
    public static void Play(StageScore stage)
    {
        stage.Bar(1).Banner();
        stage.Wave("the millers: two fans, one behind the other")
            .One(kSentry, x: 90f, y: 80f)
            .One(kSentry, x: 230f, y: 110f, after: 2f);
        Sparks(stage, "sparks before the first mill", x: 130f);
        stage.Bar(3).Wave("one mill: go round with its arms")
            .One(kMill, x: 160f, y: kMillHeight);
        Sparks(stage.Bar(5), "sparks fall through the arms: shoot them where the arms have been", x: 60f);
        stage.Bar(7).Wave("a pair steps beside the mill")
            .Mirror(side => side.One(GmEnemyType.kA25, x: 50f, y: 70f))
            .One(kSentry, x: 160f, y: 60f, after: 4f);
        Sparks(stage.Bar(9), "and what is left of the sparks", x: 110f);

        // The second starts 40 lower, so they rest at 140 and 180, and the two beats between them
        // set their arms apart.
        stage.Bar(11).Wave("two mills that mesh: the safe place is where their teeth part")
            .One(kMill, x: 85f, y: kMillHeight)
            .One(kMill, x: 235f, y: kMillHeight + 40f, after: 2f);
        Sparks(stage.Bar(13), "sparks in the gap", x: 150f);
        stage.Wave("and rockets").From(ApDifficulty.kNormal, more => more
            .Row(GmEnemyType.kI00, (140f, -40f), (180f, -40f), count: 2, everyBeats: 2f));
        stage.Bar(15).Wave("one aims from below the teeth")
            .Bearer(kScout, x: 160f, y: 90f);
        stage.Bar(17).Wave("garlands: breathe, the belt begins to turn back")
            .Mirror(side => side.Garland(x: 100f, count: 10, width: 30f));

        TurnBack(stage);
        stage.Bar(20).Wave("a wheel of light that comes and goes")
            .One(kLightWheel, x: 70f, y: -60f)
            .Mirror(side => side.One(GmEnemyType.kA19, x: 110f, after: 4f));
        Sparks(stage.Bar(22), "sparks from both sides", x: 40f);
        stage.Wave("and a gunship past them").From(ApDifficulty.kNormal, more => more.One(kGunship, x: 220f));
        stage.Bar(24).Wave("a pendulum over the turning floor: swing with it")
            .One(GmEnemyType.kD01, x: 100f)
            .Mirrored(side => side.One(kWeaver, x: 70f, after: 5f));
        Sparks(stage.Bar(26), "sparks where the arms are thin", x: 130f);

        Chapter3Moods.Rose.Accent(stage.Bar(29));
        stage.Wave("wheels of light pass each other").One(kLightWheel, x: 110f, y: -60f)
            .Mirrored(side => side.One(kLightWheel, x: 80f, y: -60f, after: 4f));
        stage.Bar(31).Wave("one aims between them").One(kGunship, x: 160f);
        // At the largest count, 12 a side and half a beat apart, the last comes 5.5 beats after
        // the first. The next swarm starts after four, so the two overlap.
        Sparks(stage.Bar(32), "a swarm: worth a bomb", x: 40f);
        Sparks(stage.Bar(33), "and another", x: 120f);
        // Mirrored, the outer mills stand at 50 and 270 and rest at 140. The middle one rests at
        // 230.
        stage.Bar(34).Wave("the whole works: three mills whose arms mesh from wall to wall")
            .Mirror(side => side.One(kMill, x: 50f, y: kMillHeight))
            .One(kMill, x: 160f, y: kMillHeight + 90f, after: 6f);
        stage.Bar(37).WaitUntilClear(atMost: 5f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(38).End();
    }

    /// <summary>The hexagons have followed the mills. Now they turn against them, and the camera sinks to them.</summary>
    private static void TurnBack(StageScore stage)
    {
        // Turn leaves the score at bar 19, where the speed and the camera below start to change.
        Turn(stage, bar: 19, Chapter3Moods.Rose);
        stage.ScrollSpeed(3f, over: StageScore.kBar);
        Chapter3Views.Along.Write(stage, over: 2f * StageScore.kBar);
    }
}
