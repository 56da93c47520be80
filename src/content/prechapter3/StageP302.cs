/*
 * Scores the second stage, in which flocks come in from beyond the edges and drones weave down
 * between them. Play runs after the shared settings scripts and places its waves bar by bar; a
 * wave without a bar of its own starts where the score last stood. Flock and Drones each open one
 * wave. TipForward goes over to the Flight look, tips the camera and leaves the score at bar 19
 * for the waves behind it.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>The leader of a flock aims, and its flanks close: half a step aside is enough, a full step is too much.</summary>
internal static class StageP302
{
    private const float kOutside = -170f; // far enough to stay near the edge, where the ship has to go on purpose

    [LevelScript(PreChapter3Levels.kFolder + "stageP302_1")]
    public static void Play(StageScore stage)
    {
        // The stages of this chapter share a settings script that writes Haze, so this one has to
        // put its own look over it.
        PreChapter3Moods.Nest.Write(stage);
        stage.Bar(1).Banner();
        Flock(stage, "the first flock: half a step", 40f);
        stage.Wave("a nest").One(kSentry, x: 200f, y: 70f);
        // Drones sends its streams down at x and lets a row of scouts run from 320 - x to x: here
        // from 210 to 110.
        Drones(stage.Bar(2, beat: 3f), "drones weave home", x: 110f);
        stage.Wave("from the other side").Mirrored(side => side.One(GmEnemyType.kE01, x: kOutside, y: 90f, after: 4f));
        stage.Bar(5).Wave("a nest that fans")
            .One(kSentry, x: 160f, y: 100f)
            .Mirror(side => side.One(GmEnemyType.kE01, x: kOutside, y: 20f, after: 4f));
        Drones(stage.Bar(7), "drones between the wings", x: 210f);
        Flock(stage.Bar(9), "three flocks, each lower: half a step each time", 0f, 60f, 120f);
        stage.Bar(11).Wave("two nests, one high, one low")
            .One(kScout, x: 70f, y: 70f)
            .One(kScout, x: 250f, y: 120f, after: 2f);
        // At 160 both ends of the scouts' row meet, so they come in one column.
        Drones(stage.Bar(12, beat: 3f), "a long line of drones", x: 160f);
        stage.Bar(14).Wave("flocks from both sides, around a nest: the first answers the last")
            .One(kSentry, x: 160f, y: 80f, after: 4f)
            .Mirror(side => side.One(GmEnemyType.kE01, x: kOutside, y: 30f).One(GmEnemyType.kE01, x: kOutside, y: 110f, after: 5f));
        stage.Bar(18).Wave("birds in the distance: breathe, and look ahead")
            .Picture(SkyPictures.Bird, x: 95f, y: 200f)
            .Picture(SkyPictures.Bird, x: 225f, y: 150f, after: 1f)
            .Picture(SkyPictures.Bird, x: 120f, y: 90f, after: 2f);

        TipForward(stage);
        Flock(stage, "seen from behind, the flock is wider", 20f, 100f);
        stage.Wave("nests under its wings").Mirror(side => side.One(kScout, x: 110f, y: 80f));
        Drones(stage.Bar(21), "drones over the edge", x: 100f);
        stage.Bar(22, beat: 3f).Wave("a slow ring that nobody should wait for")
            .One(kRedOne, x: 230f)
            .Mirror(side => side.One(GmEnemyType.kE01, x: kOutside, y: 60f, after: 3f));
        Drones(stage.Bar(25), "drones, and a nest in their middle", x: 220f);
        stage.Wave("it fans").One(kSentry, x: 100f, y: 90f, after: 1f);

        // Flight has been the look since TipForward, so an accent is enough and no Write is
        // needed.
        PreChapter3Moods.Flight.Accent(stage.Bar(28));
        // Flock would send its first from the left only; here all three heights come from both
        // sides, six in all, at beats 0, 3 and 6.
        stage.Wave("the whole flock: small steps, one after another")
            .Mirror(side => side
                .One(GmEnemyType.kE01, x: kOutside, y: 0f)
                .One(GmEnemyType.kE01, x: kOutside, y: 60f, after: 3f)
                .One(GmEnemyType.kE01, x: kOutside, y: 120f, after: 6f));
        Drones(stage.Bar(30), "and the young ones", x: 160f);
        stage.Bar(33).WaitUntilClear(atMost: 4f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(34).End();
    }

    /// <summary>The first from the left, all others from both sides.</summary>
    private static void Flock(StageScore stage, string idea, params float[] heights)
    {
        EnemyWave wave = stage.Wave(idea);
        // Heights 0, 60 and 120 give one from the left at beat 0, then a pair at beat 3 and a pair
        // at beat 6: five in all. A single height gives a single leader.
        for (int i = 0; i < heights.Length; i++)
        {
            float y = heights[i];
            float after = 3f * i;
            wave.One(GmEnemyType.kE01, x: kOutside, y, after);
            if (i > 0) wave.Mirrored(side => side.One(GmEnemyType.kE01, x: kOutside, y, after));
        }
    }

    /// <summary>Two lines that cross. On their way they harm only who flies into them.</summary>
    private static void Drones(StageScore stage, string idea, float x) => stage.Wave(idea)
        .Stream(GmEnemyType.kG00, x, count: By(6, 7, 8, 10, 12), everyBeats: 0.5f, orders: G00.Fly(amplitude: 45f))
        .Stream(GmEnemyType.kG00, x, count: By(6, 7, 8, 10, 12), everyBeats: 0.5f, orders: G00.Fly(amplitude: -45f))
        .Row(kScout, from: (320f - x, 90f), to: (x, 70f), count: By(1, 2, 2, 3, 4), everyBeats: 2f)
        .From(ApDifficulty.kHard, more => more.Mirror(side => side.One(kSentry, x: 70f, y: 60f)));

    /// <summary>
    /// Starts in bar 18, where Play has just put the birds: the look changes during that bar and is
    /// complete for the accent at bar 19. The camera then takes two bars to tip, while the next
    /// flock is already coming.
    /// </summary>
    private static void TipForward(StageScore stage)
    {
        PreChapter3Moods.Flight.Write(stage.Bar(18), over: StageScore.kBar);
        PreChapter3Moods.Flight.Accent(stage.Bar(19));
        stage.Camera(
            GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 44f, -48f), lookAt: new Point3f(0f, 2f, 40f),
            over: (ushort)(2f * StageScore.kBar));
    }
}
