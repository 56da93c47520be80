/*
 * Writes the stage from its opening mood to the wait at bar 18. The mood is written before any Bar
 * call and so stands on frame 0. Later waves lean on the bar set last, and a change of mood at bar
 * 13 leads into the final part.
 */
using Quorvane.Game;
using static Quorvane.Content.BulletWords;

namespace Quorvane.Content;

/// <summary>Red ones fill the air with shots, and whoever ends them has all those shots as items.</summary>
internal static class Stage102
{
    public static void Play(StageScore stage)
    {
        Chapter1Moods.Deep.Write(stage);
        stage.Bar(1).Banner();
        stage.Bar(2, beat: 3f).Wave("one red one: end it, and its shots are yours")
            .One(GmEnemyType.kA10, x: 160f);
        stage.Bar(4).Wave("a few to fly against it")
            .Mirror(side => side.Stream(GmEnemyType.kA00, x: 50f, count: By(3, 4, 5, 6, 7), everyBeats: 0.5f));

        // The second red one comes two beats after the first, and the row two beats after that. At
        // five enemies the row ends on beat 8, a bar before the next wave.
        stage.Bar(6).Wave("two of them: which one first?")
            .One(GmEnemyType.kA10, x: 70f)
            .One(GmEnemyType.kA10, x: 250f, after: 2f)
            .Row(GmEnemyType.kA01, from: (110f, -40f), to: (210f, -40f), count: By(2, 3, 3, 4, 5), everyBeats: 1f, after: 4f);
        stage.Bar(9).Wave("hooks from the sides keep the ship moving")
            .Mirror(side => side.Stream(GmEnemyType.kC02, x: -40f, y: 70f, count: By(3, 4, 5, 6, 7), everyBeats: 0.5f, after: 1f));

        stage.Bar(11).Wave("a garland: breathe")
            .Stream(
                GmEnemyType.kC03, x: 160f, count: 10, everyBeats: 0.5f,
                orders: EnemyOrders.Weave(180f, speed: 3f, amplitude: 90f, rate: 1100f));

        Chapter1Moods.Dusk.Write(stage.Bar(13), over: StageScore.kBar);
        stage.ScrollSpeed(3f, over: StageScore.kBar);
        Chapter1Moods.Dusk.Accent(stage.Bar(14));
        // Each flower heads straight down; the number behind the heading is passed on unchanged,
        // also when mirrored. With nine enemies the streams last until beat 14, so they still run
        // when bar 17 brings the last red one.
        stage.Wave("a flower on each side: wait until they have opened, then take it all")
            .One(GmEnemyType.kA03, x: 90f, orders: EnemyOrders.Heading(180f, 0f))
            .One(GmEnemyType.kA03, x: 230f, after: 4f, orders: EnemyOrders.Heading(180f, 1f))
            .Mirror(side => side.Stream(GmEnemyType.kA00, x: 30f, count: By(3, 4, 6, 7, 9), everyBeats: 1f, after: 6f));
        stage.Bar(17).Wave("the last red one").One(GmEnemyType.kA10, x: 160f);
        // Stands two beats behind the longest stream's last enemy. Enemies written behind a wait
        // would be held back by it.
        stage.Bar(18).WaitUntilClear();
        stage.End();
    }
}
