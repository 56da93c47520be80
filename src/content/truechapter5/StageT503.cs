using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Game;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Four towers, whose guards took turns in the evening. At noon they still do, but nobody has a shadow to wait in, and the
/// sun fires along. Whoever keeps the watch does so over the lit tower.
/// </summary>
internal static class StageT503
{
    private const float kMiddle = 160f;
    private const float kGuardHeight = 130f; // and there lies the roof of the lit tower
    private const float kUsualRoof = 190f; // wide
    private const float kWideRoof = 310f; // for the spinner
    private const float kArrival = 8f; // a speed. The yard comes to rest before its first watchman wakes

    /// <summary>The white flower keeps the first watch, and stars burst over the yard.</summary>
    [LevelScript(TrueChapter5Levels.kFolder + "stageT503_1")]
    public static void FirstWatch(StageScore stage)
    {
        TrueChapter5Moods.Towers.OnTower(Tower.kFarLeft).Write(stage);
        TowerView.LookOver(stage);
        stage.ScrollSpeed(kArrival);
        stage.Bar(1).Banner();
        stage.Wave("stars before the first watch: the corners of their crosses are safe").Stars();
        stage.Bar(2).ScrollSpeed(0f);
        stage.Wave("and whoever breaks below them").Breakers(x: 100f, after: 2f).Breakers(x: 50f, after: 4f)
            .Bearer(x: 250f, after: 4f);
        TowerView.LookAt(stage.Bar(4), Tower.kFarLeft, kGuardHeight, kUsualRoof, over: 2f * StageScore.kBar);
        stage.Wave("and more stars over them").Stars().Breakers(x: 60f, y: 140f, after: 2f).Breakers(x: 110f, after: 6f);
        stage.Bar(6).Wave("the white flower: wait before the tip of a petal").One(GmEnemyType.kH05, kMiddle, kGuardHeight);
        for (int bar = 9; bar <= 17; bar += 4)
        {
            stage.Bar(bar).Wave("it opens, stars burst, and small ones break")
                .Stars().Breakers(x: 40f, y: 220f, after: 2f).Help(x: 60f, after: 3f).Steps(from: 280f, to: 40f, after: 5f);
        }
        stage.Bar(18).Wave("a red one takes the last petals").One(kRedOne, x: 70f);
        stage.Bar(20).WaitUntilClear(atMost: 4f * StageScore.kBar);
        Toll(stage, hour: 1, TrueChapter5Moods.Shade, Tower.kFarRight, bar: 21);
    }

    /// <summary>Triangles and curtains from above, swarms from below: by turns, and then not.</summary>
    [LevelScript(TrueChapter5Levels.kFolder + "stageT503_2")]
    public static void SecondWatch(StageScore stage)
    {
        stage.Wave("triangles: their sides are slow").One(GmEnemyType.kJ04, kMiddle, y: -70f).Scouts();
        stage.Bar(2).Wave("its escort breaks on the steps").Breakers(x: 50f).Bearer(x: 250f, after: 3f).Breakers(x: 90f, after: 6f);
        stage.Bar(5).Wave("the stars have not forgotten you").Stars().Help(x: 160f, after: 4f)
            .Mirror(static side => side.Steps(from: 30f, to: 140f, after: 2f));
        stage.Bar(9).WaitUntilClear(atMost: 8f * StageScore.kBar);
        stage.Wave("swarms that hang, and start together: be elsewhere by then")
            .One(GmEnemyType.kGC07, kMiddle, kGuardHeight, orders: GmEmySpec_GC.AtOnce())
            .Help(x: 50f, after: 6f);
        stage.Bar(13).WaitUntilClear(atMost: 8f * StageScore.kBar);
        stage.Wave("the last swarms, when the curtain has fallen")
            .Mirror(static side => side.One(GmEnemyType.kJ01, x: -60f, y: 40f, after: 1f)).Help(x: 250f, after: 2f);
        stage.Bar(16).WaitUntilClear(atMost: 10f * StageScore.kBar);
        Toll(stage, hour: 2, TrueChapter5Moods.Towers, Tower.kNearRight, bar: 17, kWideRoof);
    }

    /// <summary>A net is woven, and the white flower opens in it.</summary>
    [LevelScript(TrueChapter5Levels.kFolder + "stageT503_3")]
    public static void ThirdWatch(StageScore stage)
    {
        stage.Wave("the spinner comes under a long rumble").One(GmEnemyType.kF01, kMiddle, y: -220f);
        stage.Wave("meanwhile everybody else").Scouts().Help(x: 250f, after: 5f).Breakers(x: 90f, after: 2f).Breakers(x: 40f, after: 8f);
        stage.Bar(6).Wave("a mesh of the net is as wide as a ship: stay in it, and go with it")
            .One(kBud, x: 50f, y: 200f, after: 2f, orders: A14.Hover())
            .Help(x: 250f, after: 2f)
            .Until(ApDifficulty.kHard, static more => more.Breakers(x: 110f, after: 6f));
        stage.Bar(8, beat: 3f).Wave("lanterns sink through the net").Help(x: 90f).Help(x: 230f, after: 1f).Help(kMiddle, after: 2f);
        stage.Bar(9).WaitUntilClear(atMost: 4f * StageScore.kBar);
        stage.EnemiesLeave();
        stage.Wave("where it was, the white flower opens").One(GmEnemyType.kH05, kMiddle, kGuardHeight);
        stage.Bar(14).Wave("a bomb for whoever is caught").Help(x: 250f).Help(x: 60f, after: 4f).Breakers(x: 30f, y: 100f, after: 2f);
        stage.Bar(18).WaitUntilClear(atMost: 10f * StageScore.kBar);
        Toll(stage, hour: 3, TrueChapter5Moods.Blood, Tower.kNearLeft, bar: 19);
    }

    /// <summary>Each calls one figure, in the order of their hours; then one is left who knows all of them.</summary>
    [LevelScript(TrueChapter5Levels.kFolder + "stageT503_4")]
    public static void AllWatches(StageScore stage)
    {
        stage.Wave("the first hour: a flower on both sides")
            .Mirror(static side => side
                .One(kBud, x: 60f, y: 120f, orders: A14.Hover())
                .One(kFlower, x: 40f, orders: A03.Glide()));
        stage.Bar(3).Wave("the second: walls that wait").One(GmEnemyType.kJ03, kMiddle, y: -70f).Stars(after: 4f)
            .Breakers(x: 50f, after: 2f);
        stage.Bar(6).Wave("the third: swarms that start together").Mirror(static side => side.One(GmEnemyType.kJ01, x: -60f, y: 30f))
            .Until(ApDifficulty.kHard, static more => more.Breakers(x: 110f, y: 180f, after: 4f)).Bearer(x: 250f, after: 6f);
        stage.Bar(9).Wave("the fourth: a net from both edges")
            .Mirror(static side => side.One(kMill, x: 60f, y: -120f))
            .Mirror(static side => side.Help(x: 50f, after: 4f)).Bearer(kMiddle, after: 4f);
        stage.Bar(13).Wave("and the one who has learned from all: stay in the knots, where its threads are slow")
            .One(GmEnemyType.kD06, kMiddle, kGuardHeight);
        for (int bar = 16; bar <= 24; bar += 4)
            stage.Bar(bar).Wave("the last stars").Stars().Breakers(x: 40f, y: 200f, after: 3f)
                .Help(x: 80f, after: 6f).Steps(from: 40f, to: 280f, after: 7f);
        stage.Bar(27).WaitUntilClear(atMost: 5f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(28).End();
    }

    /// <summary>The sun strikes stars over the yard. They hang for a second and burst into crosses.</summary>
    private static EnemyWave Stars(this EnemyWave wave, float after = 0f) => wave
        .One(GmEnemyType.kK01, x: 50f, y: 90f, after)
        .One(GmEnemyType.kK01, x: 270f, y: 90f, after + 1f)
        .One(GmEnemyType.kK01, x: kMiddle, y: 40f, after + 2f)
        .From(ApDifficulty.kHard, more => more.Mirror(side => side.One(GmEnemyType.kK01, x: 100f, y: 180f, after + 3f)));

    /// <summary>A bar of bells. From above all four towers can be seen, and the light goes to the next one.</summary>
    private static void Toll(StageScore stage, int hour, StageLook look, Tower next, int bar, float roof = kUsualRoof)
    {
        const float frames = StageScore.kBar;
        look.OnTower(next).Write(stage, frames);
        TowerView.LookOver(stage, over: frames);
        stage.Bar(bar).Wave("breathe").Mirror(static side => side.Garland(x: 90f, count: 8))
            .From(ApDifficulty.kVeryHard, static more => more.Mirror(static side => side.Help(x: 60f, after: 2f)));
        for (int i = 0; i < hour; i++) stage.Bar(bar, beat: 1f + i).Sound(CmnSeType.kTone);
        TowerView.LookAt(stage.Bar(bar + 1), next, kGuardHeight, roof, over: 2f * frames);
        stage.End();
    }
}
