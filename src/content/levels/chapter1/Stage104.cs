/*
 * Writes ground guns and flying enemies on the same bars, with two rows of wrecks as a rest
 * between them. The mood and the scroll speed stand on frame 0, and the first guns count their
 * beats from bar 1. The script ends once the field is clear after bar 17.
 */
using Quorvane.Game;
using static Quorvane.Content.BulletWords;

namespace Quorvane.Content;

/// <summary>Two floors: guns pass by on the ground while others dive. A bomb reaches both.</summary>
internal static class Stage104
{
    public static void Play(StageScore stage)
    {
        Chapter1Moods.Harbour.Write(stage);
        stage.ScrollSpeed(2f);
        stage.Bar(1).Banner();
        // Values gives both sides of a mirrored wave the same numbers, so the opposite angles 135
        // and 225 need two guns written out. They come on beats 2 and 4 after bar 1, frames 43 and
        // 86.
        stage.Wave("guns that fire straight ahead: cross their lines between two bursts")
            .One(GmEnemyType.kGA00, x: 60f, after: 2f, orders: EnemyOrders.Values(135f))
            .One(GmEnemyType.kGA00, x: 260f, after: 4f, orders: EnemyOrders.Values(225f));
        stage.Bar(3).Wave("divers between them")
            .Stream(GmEnemyType.kA00, x: 160f, count: By(4, 5, 6, 8, 10), everyBeats: 0.5f);

        stage.Bar(5).Wave("guns that aim: keep moving the same way")
            .Mirror(side => side.One(GmEnemyType.kGA01, x: 90f, orders: EnemyOrders.Values(180f)))
            .Row(GmEnemyType.kA01, from: (40f, -40f), to: (280f, -40f), count: By(4, 5, 6, 7, 8), everyBeats: 0.5f, after: 3f);
        stage.Bar(8).Wave("a street of wrecks: breathe")
            .Row(GmEnemyType.kOC00, from: (50f, -40f), to: (270f, -40f), count: 5);
        // Spread evenly, these four stand near the middle of the gaps that the five before leave,
        // which are 55 wide.
        stage.Bar(9).Wave("and of more")
            .Row(GmEnemyType.kOC00, from: (80f, -40f), to: (240f, -40f), count: 4);

        Chapter1Moods.Harbour.Accent(stage.Bar(11));
        // The inner streams start two beats behind the outer ones. At the largest counts the last
        // enemy comes at beat 10.5, just before bar 14.
        stage.Wave("a swarm over a battery: worth a bomb")
            .Row(GmEnemyType.kGA02, from: (70f, -40f), to: (250f, -40f), count: 3, orders: EnemyOrders.Values(180f))
            .Mirror(side => side
                .Stream(GmEnemyType.kA00, x: 40f, count: By(6, 7, 8, 10, 12), everyBeats: 0.5f, after: 4f)
                .Stream(GmEnemyType.kA00, x: 110f, count: By(4, 5, 6, 8, 10), everyBeats: 0.5f, after: 6f));
        stage.Bar(14).Wave("a gunship guards the gate")
            .One(GmEnemyType.kB01, x: 160f)
            .Mirror(side => side.One(GmEnemyType.kGA00, x: 40f, orders: EnemyOrders.Values(160f)));
        stage.Bar(17).WaitUntilClear();
        stage.End();
    }
}
