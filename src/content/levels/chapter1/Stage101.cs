using Quorvane.Game;
using static Quorvane.Content.BulletWords;

namespace Quorvane.Content;

/// <summary>The first flight: one thing at a time, with room to breathe after each.</summary>
internal static class Stage101
{
    public static void Play(StageScore stage)
    {
        stage.Bar(1).Banner();
        stage.Bar(3).Wave("two streams: move sideways, not back")
            .Stream(GmEnemyType.kA00, x: 60f, count: By(4, 5, 6, 7, 8), everyBeats: 1f)
            .Stream(GmEnemyType.kA00, x: 260f, count: By(4, 5, 6, 7, 8), everyBeats: 1f, after: 2f);
        stage.Bar(7).Wave("a row that fires once: pass between the shots")
            .Row(GmEnemyType.kA01, from: (60f, -40f), to: (260f, -40f), count: By(3, 3, 4, 5, 5));
        stage.Bar(10).WaitUntilClear(atMost: 2f * StageScore.kBar);

        stage.Bar(11).Wave("they come from both sides and meet in the middle")
            .Mirror(side => side.Row(GmEnemyType.kA10, from: (40f, -40f), to: (130f, -40f), count: 3, everyBeats: 2f));
        stage.Bar(14).Wave("streams under fire")
            .Mirror(side => side.Stream(GmEnemyType.kA00, x: 40f, count: By(3, 4, 5, 6, 8), everyBeats: 1f))
            .Row(GmEnemyType.kA01, from: (120f, -40f), to: (200f, -40f), count: 2, everyBeats: 2f, after: 4f);
        stage.Bar(18).WaitUntilClear();
        stage.Bar(19).End();
    }
}
