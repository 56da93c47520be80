using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>
/// The sluice opens, and whole machines drift down the canal in rows from bank to bank. They answer only when they break, so
/// the hole is where the ship makes it. Later the water turns round.
/// </summary>
internal static class StageT201
{
    private const float kCurrent = 1.2f;

    [LevelScript(TrueChapter2Levels.kFolder + "stageT201_1")]
    public static void Play(StageScore stage)
    {
        stage.ScrollSpeed(kCurrent);
        stage.Bar(1).Banner();
        stage.Wave("a dam of machines: choose your hole, and let its ring pass").Dam(GmEnemyType.kOA01);
        stage.Bar(2).Wave("what pushes them turns").Pushers(x: 90f);
        stage.Bar(4).Wave("these answer with a burst").Dam(GmEnemyType.kOA04, leftY: -90f).Mill(x: 230f, after: 3f);
        stage.Bar(6).Wave("a slanted dam: its low end first").Dam(GmEnemyType.kOA01, leftY: -110f).Pushers(x: 240f, after: 2f);
        stage.Bar(9).Wave("a mill wheel before a dam: slip through its sails, and end it before it rolls").Mill(x: 80f).Dam(GmEnemyType.kOA04, after: 2f);
        stage.Bar(11).Wave("a whole load is pushed, and somebody has a bomb for it")
            .Dam(GmEnemyType.kOA01, rightY: -110f).Pushers(x: 80f, after: 2f).Bearer(x: 160f, after: 1f);
        stage.Bar(14).Wave("garlands while the water stands: breathe").Mirror(static side => side.Garland(x: 110f, count: 7));

        TurnWater(stage);
        stage.Wave("a mill wheel comes against the water").Mill(x: 110f);
        stage.Bar(17).Wave("two dams, one behind the other: your hole must be in both")
            .Dam(GmEnemyType.kOA04)
            .Dam(GmEnemyType.kOA01, after: 6f);
        stage.Bar(18).Wave("pushed from both banks").Pushers(x: 60f).Mill(x: 160f, after: 2f);
        stage.Bar(21).Wave("a wedge: break its tip").Mirror(static side => side
            .Row(GmEnemyType.kOA01, from: (50f, -130f), to: (130f, -40f), count: 3))
            .Pushers(x: 220f, after: 3f);
        stage.Bar(23).Wave("a gunship rides on it: two lines that meet").One(GmEnemyType.kB02, x: -240f, y: 40f);
        stage.Bar(25).Wave("the last dam, and all that pushes").Dam(GmEnemyType.kOA01, leftY: -100f).Pushers(x: 100f, after: 1f)
            .Mill(x: 250f, after: 3f);
        stage.Bar(29).WaitUntilClear(atMost: 4f * StageScore.kBar);
        stage.End();
    }

    /// <summary>On the beat the canal flows upward.</summary>
    private static void TurnWater(StageScore stage)
    {
        stage.Bar(14, beat: 3f).ScrollSpeed(0f, over: 2f * StageScore.kBeat);
        TrueChapter2Moods.Upstream.Write(stage.Bar(15), over: StageScore.kBar);
        stage.ScrollSpeed(-3f, over: StageScore.kBar);
        TrueChapter2Moods.Upstream.Accent(stage.Bar(16));
    }

    /// <summary>From bank to bank, straight or slanted.</summary>
    private static EnemyWave Dam(
        this EnemyWave wave, GmEnemyType kind, float leftY = -40f, float rightY = -40f, float after = 0f) =>
        wave.Row(kind, from: (36f, leftY), to: (284f, rightY), count: 5, after: after);

    private static EnemyWave Pushers(this EnemyWave wave, float x, float after = 0f) => wave
        .One(GmEnemyType.kOA02, x, after: after)
        .One(GmEnemyType.kOA02, x: 320f - x, after: after + 4f);

    /// <summary>Torn loose from the bank, and the only one that fires before it breaks: never the mines' triangles.</summary>
    private static EnemyWave Mill(this EnemyWave wave, float x, float after = 0f) =>
        wave.One(GmEnemyType.kL02, x, after: after);
}
