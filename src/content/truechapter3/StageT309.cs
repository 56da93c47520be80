using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.Chapter3Waves;

namespace Quorvane.Content;

/// <summary>
/// Above the flagship: it overtakes from below, its shadow first, and all its guns look up. Ten million points lie in the shots
/// that it fills the sky with.
/// </summary>
internal static class StageT309
{
    [LevelScript(TrueChapter3Levels.kFolder + "stageT309_0")]
    public static void Settings(StageScore stage)
    {
        TrueChapter3Moods.White.Write(stage.Settings());
        Chapter3Views.Beside.Write(stage);
    }

    [LevelScript(TrueChapter3Levels.kFolder + "stageT309_1")]
    public static void Flagship(StageScore stage)
    {
        stage.ScrollSpeed(2f);
        stage.Bar(1).Banner();
        stage.Wave("its pilots").Mirror(static side => side.Heart(x: 70f)).Walkers(x: 50f, after: 3f);
        stage.Bar(3).Wave("the flagship rises under you: leave the middle").One(
            GmEnemyType.kGD02, x: 160f, y: 780f, orders: KindsOfGD.Sail(heading: 0f, speed: 0.2f));
        stage.Bar(5).Wave("boats at its sides").Mirror(static side => side.Drones(x: 50f));
        stage.Bar(7).Wave("walkers over its bow").Walkers(x: 260f).Heart(x: 50f, after: 3f);
        stage.Bar(9).Wave("a red one beside the deck: shots are worth most when the sky is full").One(GmEnemyType.kA10, x: 50f)
            .Walkers(x: 250f, after: 3f);
        stage.Bar(11).Wave("boats again: worth a bomb").Mirror(static side => side.Drones(x: 80f));
        stage.Bar(13).Wave("double rings under the stern").Mirror(static side => side.One(GmEnemyType.kA20, x: 60f));
        stage.Bar(15).Wave("another red one").One(GmEnemyType.kA10, x: 270f).Heart(x: 80f, after: 2f);
        stage.Bar(18).Wave("garlands in its wake: breathe").Mirror(static side => side.Garland(x: 110f, count: 8, width: 30f));
        stage.Bar(20).End();
    }

    [LevelScript(TrueChapter3Levels.kFolder + "stageT309_2")]
    public static void Keel(StageScore stage)
    {
        TrueChapter3Moods.Halo.Write(stage.Bar(1), over: StageScore.kBar);
        stage.ScrollSpeed(0f, over: StageScore.kBar);
        Chapter3Views.Through.Write(stage, over: 2f * StageScore.kBar);
        stage.Wave("the keel is guarded").Mirror(static side => side.Heart(x: 50f));
        TrueChapter3Moods.Halo.Accent(stage.Bar(2));
        stage.Wave("two reactors: their polygons overlap, fly out by a corner")
            .One(GmEnemyType.kGC03, x: 80f, y: 150f, orders: KindsOfGC.AtOnce())
            .From(ApDifficulty.kNormal, static more => more.One(GmEnemyType.kGC03, x: 240f, y: 110f, after: 8f, orders: KindsOfGC.AtOnce()));
        stage.Bar(5).Wave("blocks that hold time: break one when the sky is full")
            .Mirror(static side => side.One(GmEnemyType.kOG02, x: 40f, y: 280f));
        stage.Bar(7).Wave("boats around them").Mirror(static side => side.Drones(x: 40f)).Walkers(x: 150f, after: 2f);
        stage.Bar(9).Wave("red ones between the corners").One(GmEnemyType.kA10, x: 160f);
        stage.Bar(11).Wave("a gunship at the end of the keel").One(GmEnemyType.kB01, x: 60f).Heart(x: 250f, after: 3f);
        stage.Bar(13).WaitUntilClear(atMost: 8f * StageScore.kBar);
        stage.CollectItems();
        stage.ScrollSpeed(3f, over: StageScore.kBar);
        stage.Wave("garlands: breathe").Mirror(static side => side.Garland(x: 110f, count: 8, width: 30f));
        stage.Bar(15).End();
    }

    [LevelScript(TrueChapter3Levels.kFolder + "stageT309_3")]
    public static void Stern(StageScore stage)
    {
        Turn(stage, bar: 2, TrueChapter3Moods.Shade, Chapter3Views.Along);
        stage.Wave("the guard of the stern: lasers close from the outside in").One(GmEnemyType.kF04, x: 160f, y: -230f)
            .Mirror(static side => side.Heart(x: 50f));
        Sparks(stage.Bar(3), "its escort", x: 40f);
        stage.Bar(5).Wave("tongs on both sides of it").Mirror(static side => side.One(GmEnemyType.kE06, x: 40f, y: -60f));
        stage.Bar(8).Wave("boats that flee").Mirror(static side => side.Drones(x: 40f));
        stage.Bar(11).Wave("a red one for whoever still wants points").One(GmEnemyType.kA10, x: 60f);
        stage.Bar(14).WaitUntilClear();
        stage.CollectItems();
        stage.Bar(15).End();
    }
}
