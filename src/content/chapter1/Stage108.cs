/*
 * Writes a level in which carriers climb from below while droppers, darts and aiming enemies press
 * on the place that is left. Play sets look and camera and then places waves by bar, most of them
 * through small helpers that each open one wave where the score stands. Crack is different: it
 * takes a bar number, changes mood and speed around it and leaves the score on that bar, so the
 * wave after it needs no Bar of its own. The camera looks down from the start.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// The floor is clear glass. Carriers climb past the ship from below and open a ring of escorts; the safe place is behind
/// them.
/// </summary>
internal static class Stage108
{
    private const float kBelow = 600f; // from here a carrier climbs to the upper part of the field

    [LevelScript(Chapter1Levels.kFolder + "stage108_1")]
    public static void Play(StageScore stage)
    {
        Chapter1Moods.Glass.Write(stage);
        // The camera looks 72 down and only 10 forward, about 8 degrees off the vertical, so that
        // the floor fills the view.
        stage.Camera(GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 72f, 44f), lookAt: new Point3f(0f, 0f, 54f));
        stage.Bar(1).Banner();
        // Droppers come at x and, two beats later, from the other side at x + 20. Here that is 100
        // and then 320 - 120 = 200, so the two lanes are not quite mirror images.
        Droppers(stage, "droppers: they come where you stand, so stand somewhere else", x: 100f);
        Climb(stage.Bar(2, beat: 3f), "one climbs: go up behind it, and stay there", x: 60f);
        Droppers(stage.Bar(4), "droppers on the other side of it", x: 60f);
        stage.Bar(5).Wave("a red one beside the spiral: it pays to wait").One(kRedOne, x: 250f);
        Climb(stage.Bar(6), "and one from the other side", x: 260f);
        Dashes(stage.Bar(7), "darts take aim at the place that is left");
        Walker(stage, "and fans walk over it", x: 160f);
        // The spiral's place is pressed twice: weavers come down at x, and two beats later a row
        // crosses from the left at y 130 to the right at y 90.
        Trackers(stage.Bar(8), "these aim: leave your place behind the carrier before they do", x: 60f);

        Crack(stage, 10);
        // These two stand on bar 10, where Crack has left the score. The second starts 30 higher
        // but three beats later.
        stage.Wave("two climb at once: their spirals cross, and the way between them turns")
            .One(GmEnemyType.kA16, x: 50f, y: kBelow)
            .One(GmEnemyType.kA16, x: 290f, y: kBelow - 30f, after: 3f);
        Dashes(stage.Bar(12), "darts into the crossing");
        stage.Bar(13).Wave("red ones between both, and everything is yours")
            .Row(kRedOne, from: (130f, 0f), to: (190f, 20f), count: 2, everyBeats: 3f);
        Trackers(stage, "and one who aims between them", x: 160f);
        Droppers(stage.Bar(14), "and more of them", x: 120f);

        Crack(stage, 16);
        stage.Wave("a gunship slides in: now all share the middle")
            .One(GmEnemyType.kB04, x: -240f, y: 110f);
        // The carrier shares the gunship's bar 16 and gets its delay from the argument: four
        // beats, so it starts on bar 17.
        Climb(stage, "under it, a carrier", x: 230f, after: 4f);
        Dashes(stage.Bar(18), "darts at both");
        stage.Bar(19).Wave("the other gunship, higher")
            .One(GmEnemyType.kB04, x: 560f, y: 70f)
            .Row(kRedOne, from: (140f, 20f), to: (180f, 0f), count: 2, everyBeats: 6f, after: 4f);
        Trackers(stage, "and who aims from behind it", x: 250f);
        stage.Bar(21).Wave("the last carrier doesn't leave you: change sides with it, or be quick")
            .One(GmEnemyType.kA16, x: 60f, y: kBelow, orders: A16.Return(times: 2));
        Droppers(stage.Bar(22), "the last droppers", x: 80f);
        // The limit is twice that of the longest waits in the levels before, as the last carrier
        // comes back twice.
        stage.Bar(24).WaitUntilClear(atMost: 8f * StageScore.kBar);
        stage.End();
    }

    private static void Climb(StageScore stage, string idea, float x, float after = 0f) =>
        stage.Wave(idea).One(GmEnemyType.kA16, x, kBelow, after);

    /// <summary>Sharp fans out of a weave, and a trickle that follows, for whoever believes that he is safe.</summary>
    private static void Trackers(StageScore stage, string idea, float x) => stage.Wave(idea)
        .Stream(GmEnemyType.kA19, x, count: By(1, 1, 1, 3, 4), everyBeats: 2f, y: -50f)
        .Row(GmEnemyType.kA05, from: (50f, 130f), to: (270f, 90f), count: By(1, 2, 4, 7, 7), everyBeats: 0.5f, after: 2f);

    /// <summary>
    /// Below normal the wave is opened but stays empty.
    /// </summary>
    private static void Walker(StageScore stage, string idea, float x) => stage.Wave(idea)
        .From(ApDifficulty.kNormal, more => more.One(kScout, x, y: 80f, after: 2f));

    private static void Droppers(StageScore stage, string idea, float x) => stage.Wave(idea)
        .Stream(GmEnemyType.kA11, x, count: By(3, 3, 2, 3, 4), everyBeats: 0.5f)
        .Mirrored(side => side.Stream(GmEnemyType.kA11, x + 20f, count: By(3, 3, 2, 3, 4), everyBeats: 0.5f, after: 2f));

    /// <summary>They shoot to a place, aim, and charge, one after the other.</summary>
    private static void Dashes(StageScore stage, string idea)
    {
        // The loop adds to this one wave and drops what One returns.
        EnemyWave wave = stage.Wave(idea);
        // The count must be at least 2, because x is divided by count - 1. With 1 that would be 0
        // / 0, and x would not be a number.
        int count = By(4, 5, 6, 8, 10);
        for (int i = 0; i < count; i++)
        {
            // The darts spread evenly from x 40 to 280: four stand at 40, 120, 200 and 280. The
            // product with 240f comes first, which keeps the division in floats. i / (count - 1)
            // alone would be 0 for all but the last.
            float x = 40f + 240f * i / (count - 1);
            // Even ones stop at y 90 and odd ones at 150, half a beat apart. Ten of them take 4.5
            // beats, a little more than a bar.
            wave.One(GmEnemyType.kC00, x, after: i * 0.5f, orders: C00.ChargeFrom(x, i % 2 == 0 ? 90f : 150f));
        }
    }

    /// <summary>A light breaks in the floor, and the deep shows through a little more.</summary>
    private static void Crack(StageScore stage, int bar)
    {
        // Bar 10 gets the first look and bar 16 the deepest. A further crack before 16 would
        // repeat the first look and its speed.
        bool isFirst = bar < 16;
        StageLook look = isFirst ? Chapter1Moods.Cracked : Chapter1Moods.Deepest;
        // The blend starts a bar early, so bar has to be 2 or more. The speed is written last,
        // when the accent has moved the score to the bar itself, and so rises only after the light
        // has broken.
        look.Write(stage.Bar(bar - 1), over: StageScore.kBar);
        look.Accent(stage.Bar(bar));
        stage.ScrollSpeed(isFirst ? 3.5f : 5f, over: StageScore.kBar);
    }
}
