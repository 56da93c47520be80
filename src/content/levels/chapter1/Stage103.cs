/*
 * Writes a stage of fifteen bars that keeps one mood throughout: Dusk is written at frame 0 and
 * only accented at bar 9. The scroll speed is set at once, without a transition. Waves follow each
 * other by Bar calls, and those built with Mirror are described for one side only.
 */
using Quorvane.Game;
using static Quorvane.Content.BulletWords;

namespace Quorvane.Content;

/// <summary>A short, quick one: everything comes from the sides.</summary>
internal static class Stage103
{
    public static void Play(StageScore stage)
    {
        Chapter1Moods.Dusk.Write(stage);
        stage.ScrollSpeed(4f);
        stage.Bar(1).Banner();
        stage.Bar(2).Wave("hooks from the left, low enough to see them turn")
            .Stream(GmEnemyType.kC02, x: -40f, y: 60f, count: By(5, 6, 7, 8, 10), everyBeats: 0.5f);
        stage.Bar(3, beat: 3f).Wave("from the right")
            .Stream(GmEnemyType.kC02, x: 360f, y: 90f, count: By(5, 6, 7, 8, 10), everyBeats: 0.5f);
        // The three come a beat apart, and each goes 30 further in and 40 higher than the one
        // before. GoTo turns the place into a share of the field, so the mirrored side gets 1 - X
        // and the same Y.
        stage.Bar(5).Wave("gliders slip in from both edges, fire and are gone")
            .Mirror(side => side
                .One(GmEnemyType.kA22, x: -30f, y: 60f, orders: EnemyOrders.GoTo(60f, 150f, 40f))
                .One(GmEnemyType.kA22, x: -30f, y: 60f, after: 1f, orders: EnemyOrders.GoTo(90f, 110f, 40f))
                .One(GmEnemyType.kA22, x: -30f, y: 60f, after: 2f, orders: EnemyOrders.GoTo(120f, 70f, 40f)));

        stage.Bar(7).Wave("a flock crosses: follow it, or let it pass")
            .Stream(
                GmEnemyType.kC03, x: -30f, y: 120f, count: 8, everyBeats: 0.5f,
                orders: EnemyOrders.Weave(100f, speed: 4f, amplitude: 30f, rate: 1200f));

        // Leaves the score at bar 9, so the wave below needs no Bar of its own.
        Chapter1Moods.Dusk.Accent(stage.Bar(9));
        stage.Wave("hooks from both sides at once: the middle is open")
            .Mirror(side => side.Stream(GmEnemyType.kC02, x: -40f, y: 60f, count: By(5, 6, 8, 9, 10), everyBeats: 0.5f));
        // Heading 165 is down and a little to the right, and its mirror is 360 - 165 = 195, down
        // and to the left: the two close in on the middle.
        stage.Bar(11).Wave("birds of prey close the middle")
            .Mirror(side => side.One(GmEnemyType.kB05, x: 60f, orders: EnemyOrders.Heading(165f)))
            .Stream(GmEnemyType.kA00, x: 160f, count: By(3, 4, 6, 7, 8), everyBeats: 0.5f, after: 2f);
        stage.Bar(13).Wave("one last pass")
            .Mirror(side => side.Stream(GmEnemyType.kC02, x: -40f, y: 100f, count: By(3, 4, 6, 7, 8), everyBeats: 0.5f));
        stage.Bar(15).WaitUntilClear();
        stage.End();
    }
}
