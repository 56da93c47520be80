using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Content;

/// <summary>
/// The belts are so full that no shot reaches what is behind them. Clear one and keep it clear, then move along with its gap.
/// </summary>
internal static class StageT408
{
    // Where the belts lie on the screen while the stage looks across the land
    private const float kFarBelt = 37f;
    private const float kUpperBelt = 130f;
    private const float kLowerBelt = 230f;
    private const float kBlock = 66f; // and hardly a gap behind it
    private const float kReactorBars = 13f;

    [LevelScript(TrueChapter4Levels.kFolder + "stageT408_0")]
    public static void Belts(StageScore stage)
    {
        stage.Settings().ScrollSpeed(1.5f);
        Chapter4Settings.LookAcross(stage, isToLeft: true);
    }

    [LevelScript(TrueChapter4Levels.kFolder + "stageT408_1")]
    public static void Play(StageScore stage)
    {
        stage.Bar(1).Banner();
        stage.Wave("a full belt: open it where you stand, and go with the gap")
            .One(GmEnemyType.kA18, x: 100f, y: 60f)
            .Belt(kLowerBelt, speed: 1.2f, after: 1f)
            .One(GmEnemyType.kA20, x: 220f, after: 2f);
        stage.Bar(4).Wave("flowers behind it")
            .One(GmEnemyType.kA03, x: 100f, orders: A03.Glide())
            .One(GmEnemyType.kA21, x: 240f, after: 2f);
        stage.Bar(7).Wave("a carrier above a second belt, faster than the first")
            .One(GmEnemyType.kM01, x: -240f, y: 30f)
            .Belt(kUpperBelt, speed: 1.6f);
        stage.Bar(10).Wave("drones between the belts").Bows();

        Halt(stage.Bar(13));
        stage.Wave("the ground stands still: breathe").Mirror(static side => side.Garland(x: 70f, count: 6, width: 20f));
        stage.Bar(15).Wave("a reactor behind a full belt: keep one gap open, and go round with it")
            .One(GmEnemyType.kGC06, x: 160f, y: 120f, orders: GmEmySpec_GC.AtOnce())
            .Belt(kLowerBelt, speed: 1.2f, blocks: 24);
        stage.Bar(24).WaitUntilClear(atMost: kReactorBars * StageScore.kBar);

        stage.ScrollSpeed(2f, over: StageScore.kBar);
        stage.Bar(25).Wave("on to the next hall")
            .Mirror(static side => side.One(GmEnemyType.kM01, x: -240f, y: 20f))
            .Belt(kLowerBelt, speed: 1.6f);
        stage.Bar(30).ScrollSpeed(0f, over: StageScore.kBar);
        TrueChapter4Moods.Copper.Write(stage, over: StageScore.kBar);
        TrueChapter4Moods.Copper.Accent(stage.Bar(31));
        stage.Wave("the second reactor, between two belts")
            .One(GmEnemyType.kGC06, x: 160f, y: 150f, orders: GmEmySpec_GC.AtOnce())
            .Belt(kLowerBelt, speed: 1.6f, blocks: 24)
            .Belt(kFarBelt, speed: 1.2f);
        stage.Bar(40).WaitUntilClear(atMost: kReactorBars * StageScore.kBar);

        stage.ScrollSpeed(5f, over: StageScore.kBar);
        stage.Wave("out into the open: carriers in pairs, and nothing to hide behind")
            .Mirror(static side => side.One(GmEnemyType.kM01, x: -240f, y: 20f));
        stage.Bar(44).Wave("the last pair, and a red one between them")
            .Mirror(static side => side.One(GmEnemyType.kM01, x: -240f, y: 50f))
            .One(GmEnemyType.kA10, x: 160f, after: 4f)
            .From(ApDifficulty.kHard, static more => more.One(GmEnemyType.kA20, x: 50f, after: 2f));
        stage.Bar(48).WaitUntilClear(atMost: 6f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(49).End();
    }

    /// <summary>From the right edge to the left one without a gap. The blocks swallow what the ship fires.</summary>
    private static EnemyWave Belt(this EnemyWave wave, float y, float speed, int blocks = 12, float after = 0f) => wave.One(
        GmEnemyType.kEmOF01, x: 360f, y, after,
        Spawners.Release(every: kBlock / speed, count: blocks, heading: 270f, speed: speed));

    /// <summary>On the beat all of it comes to rest, but for what is on its way.</summary>
    private static void Halt(StageScore stage)
    {
        TrueChapter4Moods.Dust.Write(stage, over: StageScore.kBar);
        TrueChapter4Moods.Dust.Accent(stage);
        stage.ScrollSpeed(0f, over: StageScore.kBar);
    }
}
