/*
 * Writes the stage from bar 1 to bar 17 in rising order, since Bar refuses to go back. Each Wave
 * takes the time that the last Bar call set, and its after values count beats from there. A wait
 * for the last enemies closes the script.
 */
using Quorvane.Game;
using static Quorvane.Content.BulletWords;

namespace Quorvane.Content;

/// <summary>The first flight. Small ones come in streams: whoever moves along with them has them all.</summary>
internal static class Stage101
{
    public static void Play(StageScore stage)
    {
        stage.Bar(1).Banner();
        stage.Bar(2, beat: 3f).Wave("a stream: move sideways, not back")
            .Stream(GmEnemyType.kA00, x: 90f, count: By(5, 5, 6, 8, 10), everyBeats: 0.5f);
        stage.Bar(4).Wave("another one on the other side")
            .Stream(GmEnemyType.kA00, x: 230f, count: By(5, 5, 6, 8, 10), everyBeats: 0.5f);

        stage.Bar(5, beat: 3f).Wave("a row that fires once: pass between the shots")
            .Row(GmEnemyType.kA01, from: (50f, -40f), to: (270f, -40f), count: By(4, 5, 6, 7, 8), everyBeats: 0.5f);
        // With the largest counts the row's eighth enemy comes at beat 3.5, so the stream begins
        // half a beat behind it.
        stage.Bar(7, beat: 3f).Wave("the same from the other side, with a stream behind it")
            .Row(GmEnemyType.kA01, from: (270f, -40f), to: (50f, -40f), count: By(4, 5, 6, 7, 8), everyBeats: 0.5f)
            .Stream(GmEnemyType.kA00, x: 60f, count: By(3, 4, 5, 6, 8), everyBeats: 0.5f, after: 4f);

        // The mirrored side keeps heading 180, because 360 - 180 is 180, and only its amplitude
        // turns to -45: the two garlands sway in opposite directions.
        stage.Bar(10).Wave("a garland that harms nobody: breathe, and gather")
            .Mirror(side => side.Stream(
                GmEnemyType.kC03, x: 110f, count: 6, everyBeats: 0.5f,
                orders: EnemyOrders.Weave(180f, speed: 3f, amplitude: 45f, rate: 900f)));

        // Bar moves the score itself, so the scroll change below also begins at bar 12. Both take
        // one bar and are done at bar 13.
        Chapter1Moods.Deep.Write(stage.Bar(12), over: StageScore.kBar);
        stage.ScrollSpeed(3f, over: StageScore.kBar);
        Chapter1Moods.Deep.Accent(stage.Bar(13));
        stage.Wave("all of it together, around a large one")
            .One(GmEnemyType.kA02, x: 160f, y: 110f)
            .Mirror(side => side
                .Stream(GmEnemyType.kA00, x: 40f, count: By(5, 6, 8, 9, 10), everyBeats: 1f, after: 2f)
                .Row(GmEnemyType.kA01, from: (30f, -40f), to: (110f, -40f), count: By(2, 2, 3, 3, 4), everyBeats: 1f, after: 8f));
        // Wait and End share frame 1371; the sort by frame is stable, so the wait stays first.
        stage.Bar(17).WaitUntilClear();
        stage.End();
    }
}
