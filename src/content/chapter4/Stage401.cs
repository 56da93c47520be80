/*
 * Writes one stage as a score: Play puts down, bar by bar, which enemies come, where and how late,
 * and Bank tilts the camera from bar 28. Bar moves the place that the stage object holds, and a
 * call without a Bar of its own is written where the last one left it, so statements cannot be
 * reordered freely. Within a wave, after counts beats from the wave's start, four to a bar. The
 * middle of the sky is x 160, and Mirror sets its part down on both sides of it.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>Bombers write long ribbons into the evening. Inside a bend there is room; across it there is none.</summary>
internal static class Stage401
{
    [LevelScript(Chapter4Levels.kFolder + "stage401_1")]
    public static void Play(StageScore stage)
    {
        stage.Bar(1).Banner();
        stage.Wave("sentries, one behind the other: look up")
            .One(kSentry, x: 100f, y: 70f)
            .One(kSentry, x: 220f, y: 110f, after: 3f);
        stage.Bar(3).Wave("a ribbon in an empty sky: fly inside its bend")
            .One(GmEnemyType.kE00, x: 120f);
        stage.Bar(5).Wave("drones follow the bend, and show the way").Bows();
        stage.Bar(8).Wave("the next one from the other side, and a pair that fans below it")
            .One(GmEnemyType.kE00, x: 220f)
            .One(kScout, x: 60f, y: 90f, after: 3f)
            .One(kScout, x: 110f, y: 50f, after: 5f);
        stage.Bar(11).Wave("drones between ribbon and fans").Bows();

        // Bar(12) moves the score before Write gets it, and the garlands below start there too;
        // without this line they would fall among the drones of bar 11.
        Chapter4Moods.Shade.Write(stage.Bar(12), over: StageScore.kBar);
        stage.Wave("a cloud passes over the plain: breathe, and gather")
            .Mirror(side => side.Garland(x: 100f, count: 8, width: 40f));
        // The second ribbon is due four beats in, as bar 14 begins, and the red one at six,
        // halfway through that bar, while the evening is still coming on.
        stage.Bar(13).Wave("two ribbons braid: wait in the eye between them")
            .One(GmEnemyType.kE00, x: 80f)
            .One(GmEnemyType.kE00, x: 240f, y: -80f, after: 4f)
            .One(kRedOne, x: 160f, after: 6f);
        Chapter4Moods.Evening.Write(stage.Bar(14), over: StageScore.kBar);
        Chapter4Moods.Evening.Accent(stage.Bar(15));
        stage.Bar(17).Wave("drones through the eye").Bows();
        stage.Bar(19).Wave("flowers beside a red one: leave it for last")
            .One(kFlower, x: 70f, orders: A03.Glide())
            .One(kFlower, x: 250f, y: -90f, orders: A03.Glide(isOtherWay: true), after: 4f)
            .One(kRedOne, x: 160f, after: 4f);

        stage.Bar(22).Wave("an escort from both sides: its flocks close behind whoever flees")
            .One(GmEnemyType.kE01, x: -90f, y: 40f)
            .One(GmEnemyType.kE01, x: 410f, y: -10f, after: 6f);
        stage.Bar(25).Wave("wheels fall alone: the higher they die, the longer their spiral")
            .One(GmEnemyType.kL01, x: 200f)
            .One(GmEnemyType.kL01, x: 90f, after: 4f)
            .One(GmEnemyType.kL01, x: 250f, after: 8f);
        Bank(stage.Bar(28));
        stage.Wave("the braid again, tighter")
            .Bearer(GmEnemyType.kE00, x: 100f, y: -70f)
            .One(GmEnemyType.kE00, x: 220f, after: 2f)
            .One(kRedOne, x: 160f, after: 6f);
        // From normal on two more wheels fall at 60 and 260, six beats in: bar 32 and a half, just
        // before the drones of bar 33.
        stage.Bar(31).Wave("and a wheel falls through it")
            .One(GmEnemyType.kL01, x: 160f)
            .From(ApDifficulty.kNormal, more => more.Mirror(side => side.One(GmEnemyType.kL01, x: 60f, after: 6f)));
        stage.Bar(33).Wave("the last drones ride both bends").Bows();
        stage.Bar(35).Wave("one more bomber closes the evening: its end is worth all its shots")
            .One(GmEnemyType.kE00, x: 160f)
            .Mirror(side => side.One(kRedOne, x: 50f, after: 4f));
        stage.Bar(38).Wave("and its wheels").Mirror(side => side.One(GmEnemyType.kL01, x: 110f));
        stage.Bar(39).Wave("scouts look for it").Mirror(side => side.One(kScout, x: 60f, y: 80f));
        // Whoever is left holds the stage for five bars at most. Items are collected after that,
        // so what the last enemies leave is gathered too.
        stage.Bar(40).WaitUntilClear(atMost: 5f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(41).End();
    }

    /// <summary>The horizon leans for the first time.</summary>
    private static void Bank(StageScore stage) =>
        stage.Camera(GmStage3dDrawType.kCubeArt, roll: 7f, over: (ushort)(2f * StageScore.kBar));
}
