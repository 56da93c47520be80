/*
 * Writes two scripts, each on a score of its own, so the bars of Fight count from 1 again.
 * Approach repeats streams, hooks and red ones, then changes the mood to Storm over its last two
 * bars. Fight writes no mood, only an accent of Storm. Its waits decide how long the gunship can
 * hold the script.
 */
using Quorvane.Game;
using static Quorvane.Content.BulletWords;

namespace Quorvane.Content;

/// <summary>All lessons once more, quickly, and then what they were for: a gunship.</summary>
internal static class Stage105
{
    public static void Approach(StageScore stage)
    {
        Chapter1Moods.Deep.Write(stage);
        stage.ScrollSpeed(3f);
        stage.Bar(1).Banner();
        stage.Bar(2, beat: 3f).Wave("streams")
            .Mirror(side => side.Stream(GmEnemyType.kA00, x: 70f, count: By(5, 6, 8, 9, 10), everyBeats: 0.5f));
        stage.Bar(4, beat: 3f).Wave("hooks")
            .Mirror(side => side.Stream(GmEnemyType.kC02, x: -40f, y: 70f, count: By(4, 5, 7, 8, 9), everyBeats: 0.5f));
        // The red ones come half a beat behind the row's eighth enemy.
        stage.Bar(6, beat: 3f).Wave("red ones behind a row")
            .Row(GmEnemyType.kA01, from: (50f, -40f), to: (270f, -40f), count: By(4, 5, 6, 7, 8), everyBeats: 0.5f)
            .Mirror(side => side.One(GmEnemyType.kA10, x: 80f, after: 4f));

        stage.Bar(9, beat: 3f).Wave("a carrier and its ring: cut it open or wait until it breaks")
            .One(GmEnemyType.kA07, x: 160f, y: 130f);
        // Holds for 171 frames at most, so a carrier that survives cannot stop the script. The
        // garland stands on the same frame but is written behind the wait, and so comes after it.
        stage.Bar(13).WaitUntilClear(atMost: 2f * StageScore.kBar);
        stage.Wave("a garland: breathe")
            .Mirror(side => side.Stream(
                GmEnemyType.kC03, x: 110f, count: 8, everyBeats: 0.5f,
                orders: EnemyOrders.Weave(180f, speed: 3f, amplitude: 45f, rate: 900f)));
        Chapter1Moods.Storm.Write(stage.Bar(14), over: 2f * StageScore.kBar);
        // Keeps the script running until the two bars of the change to Storm are over.
        stage.Bar(16).End();
    }

    public static void Fight(StageScore stage)
    {
        // Frame 81, about four frames before bar 2. It has to be written first, because Bar
        // refuses an earlier time.
        Chapter1Moods.Storm.Accent(stage.Bar(1, beat: 4.8f));
        stage.Bar(2).ScrollSpeed(5f, over: StageScore.kBar);
        stage.Wave("the gunship: stay between its wings")
            .One(GmEnemyType.kB00, x: 160f, y: -180f);
        stage.Bar(5).Wave("it is not alone")
            .Mirror(side => side.Stream(GmEnemyType.kA00, x: 30f, count: By(3, 4, 6, 8, 10), everyBeats: 1f));
        // After 343 frames the script goes on even if the gunship lives.
        stage.Bar(8).WaitUntilClear(atMost: 4f * StageScore.kBar);

        stage.Bar(9).Wave("two flowers and a last red one: all shots are yours")
            .One(GmEnemyType.kA03, x: 80f, orders: EnemyOrders.Heading(180f, 0f))
            .One(GmEnemyType.kA03, x: 240f, orders: EnemyOrders.Heading(180f, 1f))
            .One(GmEnemyType.kA10, x: 160f, after: 6f);
        // Without a limit: whatever is left, the gunship included, must be gone before the script
        // ends.
        stage.Bar(12).WaitUntilClear();
        stage.End();
    }
}
