using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Game;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Four towers, whose guards took turns in the evening. At noon nobody has a shadow to wait in, and all of them watch at
/// once. The ship sees them from another side each hour.
/// </summary>
internal static class StageT503
{
    private const float kMiddle = 160f;
    private const float kGuardHeight = 130f;

    /// <summary>The white flower keeps the first watch. The other towers answer it, but only once each time.</summary>
    [LevelScript(TrueChapter5Levels.kFolder + "stageT503_1")]
    public static void FirstWatch(StageScore stage)
    {
        TrueChapter5Moods.Towers.OnTower(Tower.kFarLeft).Write(stage);
        stage.Camera(GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 88f, -18f), lookAt: new Point3f(0f, 0f, 30f));
        stage.Bar(1).Banner();
        stage.Wave("three towers light up: the corners of their crosses are safe").Answer();
        stage.Bar(2).Wave("and whoever breaks below them").Breakers(x: 100f, after: 2f).Breakers(x: 50f, after: 4f)
            .Bearer(x: 250f, after: 4f);
        stage.Bar(4).Wave("and an answer from all of them").Answer().Breakers(x: 60f, y: 140f, after: 2f).Breakers(x: 110f, after: 6f);
        stage.Bar(6).Wave("the white flower: wait before the tip of a petal").One(GmEnemyType.kH05, kMiddle, kGuardHeight);
        for (int bar = 9; bar <= 17; bar += 4)
        {
            stage.Bar(bar).Wave("it opens, the others answer, and small ones break")
                .Answer().Breakers(x: 40f, y: 220f, after: 2f).Help(x: 60f, after: 3f).Steps(from: 280f, to: 40f, after: 5f);
        }
        stage.Bar(18).Wave("a red one takes the last petals").One(kRedOne, x: 70f);
        stage.Bar(20).WaitUntilClear(atMost: 4f * StageScore.kBar);
        Toll(stage, hour: 1, TrueChapter5Moods.Shade.OnTower(Tower.kFarRight), from: new Point3f(24f, 84f, -14f), bar: 21);
    }

    /// <summary>Triangles and curtains from above, swarms from below: by turns, and then not.</summary>
    [LevelScript(TrueChapter5Levels.kFolder + "stageT503_2")]
    public static void SecondWatch(StageScore stage)
    {
        stage.ScrollSpeed(0f);
        stage.Wave("triangles: their sides are slow").One(GmEnemyType.kJ04, kMiddle, y: -70f).Scouts();
        stage.Bar(2).Wave("its escort breaks on the steps").Breakers(x: 50f).Bearer(x: 250f, after: 3f).Breakers(x: 90f, after: 6f);
        stage.Bar(5).Wave("the towers have not forgotten you").Answer().Help(x: 160f, after: 4f)
            .Mirror(static side => side.Steps(from: 30f, to: 140f, after: 2f));
        stage.Bar(9).WaitUntilClear(atMost: 8f * StageScore.kBar);
        stage.Wave("swarms that hang, and start together: be elsewhere by then")
            .One(GmEnemyType.kGC07, kMiddle, kGuardHeight, orders: GmEmySpec_GC.AtOnce())
            .Help(x: 50f, after: 6f);
        stage.Bar(13).WaitUntilClear(atMost: 8f * StageScore.kBar);
        stage.Wave("the last swarms, when the curtain has fallen")
            .Mirror(static side => side.One(GmEnemyType.kJ01, x: -60f, y: 40f, after: 1f)).Help(x: 250f, after: 2f);
        stage.Bar(16).WaitUntilClear(atMost: 10f * StageScore.kBar);
        Toll(stage, hour: 2, TrueChapter5Moods.Towers.OnTower(Tower.kNearRight), from: new Point3f(-24f, 84f, -14f), bar: 17);
    }

    /// <summary>A net is woven, and the white flower opens in it.</summary>
    [LevelScript(TrueChapter5Levels.kFolder + "stageT503_3")]
    public static void ThirdWatch(StageScore stage)
    {
        stage.ScrollSpeed(3f);
        stage.Wave("the spinner comes under a long rumble").One(GmEnemyType.kF01, kMiddle, y: -220f);
        stage.Wave("meanwhile everybody else").Scouts().Breakers(x: 90f, after: 2f).Breakers(x: 40f, after: 8f);
        stage.Bar(6).Wave("a mesh of the net is as wide as a ship: stay in it, and go with it")
            .One(kBud, x: 50f, y: 200f, after: 2f, orders: A14.Hover())
            .Help(x: 250f, after: 2f)
            .Breakers(x: 110f, after: 6f);
        stage.Bar(8, beat: 3f).Wave("lanterns sink through the net").Help(x: 90f).Help(x: 230f, after: 1f);
        stage.Bar(9).WaitUntilClear(atMost: 4f * StageScore.kBar);
        stage.EnemiesLeave();
        stage.Wave("where it was, the white flower opens").One(GmEnemyType.kH05, x: 80f, y: 190f);
        stage.Bar(14).Wave("a bomb for whoever is caught").Help(x: 250f).Help(x: 60f, after: 4f).Breakers(x: 30f, y: 100f, after: 2f);
        stage.Bar(18).WaitUntilClear(atMost: 10f * StageScore.kBar);
        Toll(stage, hour: 3, TrueChapter5Moods.Blood, from: new Point3f(0f, 98f, 14f), bar: 19);
    }

    /// <summary>Each calls one figure, in the order of their hours; then one is left who knows all of them.</summary>
    [LevelScript(TrueChapter5Levels.kFolder + "stageT503_4")]
    public static void AllWatches(StageScore stage)
    {
        stage.ScrollSpeed(6f, over: StageScore.kBar);
        stage.Wave("the first hour: a flower on both sides")
            .Mirror(static side => side
                .One(kBud, x: 60f, y: 120f, orders: A14.Hover())
                .One(kFlower, x: 40f, orders: A03.Glide()));
        stage.Bar(3).Wave("the second: walls that wait").One(GmEnemyType.kJ03, x: 90f, y: -90f).Answer(after: 4f)
            .Breakers(x: 50f, after: 2f);
        stage.Bar(6).Wave("the third: swarms that start together").Mirror(static side => side.One(GmEnemyType.kJ01, x: -60f, y: 30f))
            .Breakers(x: 110f, y: 180f, after: 4f);
        stage.Bar(9).Wave("the fourth: a net from both edges")
            .Mirror(static side => side.One(kMill, x: 60f, y: -120f))
            .Bearer(kMiddle, after: 4f);
        stage.Bar(13).Wave("and the one who has learned from all: stay in the knots, where its threads are slow")
            .One(GmEnemyType.kD06, kMiddle, kGuardHeight);
        for (int bar = 16; bar <= 24; bar += 4)
            stage.Bar(bar).Wave("the towers answer for the last times").Answer().Breakers(x: 40f, y: 200f, after: 3f)
                .Help(x: 80f, after: 6f).Steps(from: 40f, to: 280f, after: 7f);
        stage.Bar(27).WaitUntilClear(atMost: 5f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(28).End();
    }

    /// <summary>Stars light up over the three other towers, hang for a second and burst into crosses.</summary>
    private static EnemyWave Answer(this EnemyWave wave, float after = 0f) => wave
        .One(GmEnemyType.kK01, x: 50f, y: 90f, after)
        .One(GmEnemyType.kK01, x: 270f, y: 90f, after + 1f)
        .One(GmEnemyType.kK01, x: kMiddle, y: 40f, after + 2f)
        .From(ApDifficulty.kHard, more => more.Mirror(side => side.One(GmEnemyType.kK01, x: 100f, y: 180f, after + 3f)));

    /// <summary>A bar of bells. Over the next tower the light is another, and the stairs lie the other way.</summary>
    private static void Toll(StageScore stage, int hour, StageLook look, Point3f from, int bar)
    {
        const float frames = StageScore.kBar;
        look.Write(stage, frames);
        stage.Camera(GmStage3dDrawType.kCubeArt, eye: from, lookAt: new Point3f(0f, 0f, 30f), over: (ushort)(2f * frames));
        stage.Bar(bar).Wave("breathe").Mirror(static side => side.Garland(x: 90f, count: 8));
        for (int i = 0; i < hour; i++) stage.Bar(bar, beat: 1f + i).Sound(CmnSeType.kTone);
        stage.Bar(bar + 1).End();
    }
}
