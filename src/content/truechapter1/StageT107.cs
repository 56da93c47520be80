/*
 * Prepares and plays a stage about lines of darts that fall towards one of three lids, at x 32,
 * 160 and 288. LaySilos sets the opening mood and view; Play lays the ground and writes the waves
 * with no opening mood of its own, so LaySilos has to come first. Home sends one line and works
 * out its heading, Funnel sends three lines to one lid, and Lids puts closed lids at the same
 * three places. Kindle changes the mood for the second half.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>Darts come home. They fall from all sides into their silos: be where they have just been.</summary>
internal static class StageT107
{
    private const float kLeft = 32f;
    private const float kMiddle = 160f;
    /// <summary>
    /// Has to stay 320 - kLeft: the darts aim at this value, while Lids reaches the right lid by
    /// mirroring kLeft.
    /// </summary>
    private const float kRight = 288f;
    private const float kAbove = -90f;

    [LevelScript(TrueChapter1Levels.kFolder + "stageT107_0")]
    public static void LaySilos(StageScore stage)
    {
        TrueChapter1Settings.Start(stage);
        TrueChapter1Moods.Chalk.Write(stage);
        Chapter1Settings.LookDown(stage, roofs: 14f);
    }

    [LevelScript(TrueChapter1Levels.kFolder + "stageT107_1")]
    public static void Play(StageScore stage)
    {
        TrueChapter1Ground.Lay(stage, TrueChapter1Ground.kSilos);
        stage.Bar(1).Banner();
        stage.Wave("a heart over the field, and one line of darts that falls into its lid")
            .One(kHeart, kMiddle, after: 1f)
            .Home(from: kLeft, to: kMiddle, after: 4f);
        // A line is sent in less than 3 beats, so the second, at beat 4, starts when the first is
        // all on its way. Their headings mirror each other, at about 142 and 218 degrees.
        stage.Bar(3).Wave("they come home from both sides: cross behind them")
            .Home(from: kLeft, to: kRight)
            .Home(from: kRight, to: kLeft, after: 4f)
            .Wheel(kMiddle, after: 1f);
        // The outer lids come at beat 0 and the middle one at beat 2. The funnel of bar 7 goes to
        // the middle, 6 beats after that lid is sent; moving either bar changes the time there is
        // to break it.
        stage.Bar(5).Wave("closed lids: break them before the next darts come")
            .Lids()
            .HighFlower()
            .Watch(y: 80f, after: 2f);
        // Funnel sends its lines from the left, from the right and from straight above the lid, at
        // beats 0, 3 and 6. Nine darts at a third of a beat fill 3 beats, so each line is out when
        // the next begins.
        Funnel(stage.Bar(7), "three lines into one lid: it is wide where they begin", kMiddle);
        // Its place, 50 to the right of kLeft, announces the lid that the line of bar 12 falls
        // into; change the two together.
        stage.Bar(9).Wave("a gunship sets its posts over the lid that opens next")
            .One(GmEnemyType.kB06, kLeft + 50f, y: -30f)
            .Lids(after: 4f);
        stage.Bar(12).Wave("into that one").Home(from: kRight, to: kLeft);
        stage.Bar(13).Wave("the watch of the field, and closed lids")
            .Watch(y: 60f)
            .HighFlower(y: 60f)
            .Lids(after: 2f)
            .One(kHeart, x: 260f);
        // With the lid at kRight the second line already begins above it, so two of the three fall
        // straight down and just the first comes aslant.
        Funnel(stage.Bar(15), "into the other one", kRight);
        stage.Bar(17).Wave("a crowd worth a bomb, and somebody who brings one")
            .Watch(y: 90f)
            .Bearer(kMiddle, after: 2f);
        stage.Bar(19).Wave("garlands over the crates: breathe")
            .Mirror(static side => side.Garland(x: 110f, count: 8));

        Kindle(stage, 21);
        stage.Wave("darts from both sides at once, and the lines of the field are their shadows")
            .Home(from: kLeft, to: kMiddle)
            .Home(from: kRight, to: kMiddle)
            .Wheel(x: 90f, after: 1f);
        stage.Bar(23).Wave("closed lids under a heart")
            .Lids()
            .HighFlower()
            .One(kHeart, x: 90f)
            .Until(ApDifficulty.kNormal, static more => more.One(kHeart, x: 230f, y: -10f, after: 3f));
        // The offset of 50 from kRight ties this wheel to the target of the funnel at bar 27.
        stage.Bar(25).Wave("a red wheel on the right: the right lid is the next")
            .Wheel(kRight - 50f);
        Funnel(stage.Bar(27), "and so it is", kRight);
        stage.Bar(29).Wave("lids, and the second watch").Lids().Watch(y: 110f).Wheel(x: 230f);
        Funnel(stage.Bar(31), "home, all of them", kMiddle);

        TrueChapter1Moods.PassBeforeSun(stage, 34, TrueChapter1Moods.Clay);
        stage.Wave("the last gunship: a corridor runs between its posts, and the darts use it too")
            .One(GmEnemyType.kB06, kMiddle, y: -30f);
        stage.Bar(36).Wave("into the corridor").Home(from: kMiddle, to: kMiddle);
        stage.Bar(38).Wave("the last lids").Lids().Mirror(static side => side.One(kHeart, x: 50f, after: 2f));
        Funnel(stage.Bar(40), "the last darts", kLeft);
        // This wave is still at bar 40, together with the funnel. The funnel's last dart is sent
        // as late as beat 8.7, so the wait at bar 42 begins while darts are still coming.
        stage.Wave("and the red light that calls them").One(kRedOne, x: 240f);
        stage.Bar(42).WaitUntilClear(atMost: 4f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(43).End();
    }

    /// <summary>The sun stands in the lids, and the field turns to clay.</summary>
    private static void Kindle(StageScore stage, int bar)
    {
        TrueChapter1Moods.Clay.Write(stage.Bar(bar - 1), over: StageScore.kBar);
        TrueChapter1Moods.Clay.Accent(stage.Bar(bar));
    }

    /// <summary>From the left, from straight above and from the right, a bar apart.</summary>
    private static void Funnel(StageScore stage, string idea, float lid) => stage.Wave(idea)
        .Home(kLeft, lid)
        .Home(kRight, lid, after: 3f)
        .Home(lid, lid, after: 6f);

    /// <summary>A line of darts gathers at the upper edge and falls to a lid in the lower half.</summary>
    private static EnemyWave Home(this EnemyWave wave, float from, float to, float after = 0f)
    {
        // Together with way this fixes the height that the lines aim for: 30 + 330 = 360.
        const float above = 30f;
        const float way = 330f;
        // 180 is straight down, and smaller values lean to the right. From 32 to 160 the shift is
        // 128 over a fall of 330, about 21.2 degrees, so the heading is 158.8; from 288 to 160 it
        // is 201.2. When from equals to, Atan2 gives 0 and the line falls straight.
        float heading = 180f - MathF.Atan2(to - from, way) * 180f / MathF.PI;
        // The arguments behind everyBeats go by position, which C# allows only while the named
        // ones before them stand in their declared places.
        return wave.Stream(
            GmEnemyType.kC01, from, count: By(9, 9, 9, 9, 7), everyBeats: 1f / 3f, above, after,
            C01.Dart(heading, after: 32f, shootsFrom: ApDifficulty.kVeryHard));
    }

    /// <summary>It falls as the darts do. Shot high up, its wreck draws a spiral over the field.</summary>
    private static EnemyWave Wheel(this EnemyWave wave, float x, float after = 0f) => wave.One(GmEnemyType.kL01, x, after: after);

    /// <summary>
    /// The middle lid stays outside the Mirror call, since its mirror place is 160 again and it
    /// would be sent twice.
    /// </summary>
    private static EnemyWave Lids(this EnemyWave wave, float after = 0f) => wave
        .Mirror(side => side.One(GmEnemyType.kGE00, kLeft, kAbove, after))
        .One(GmEnemyType.kGE00, kMiddle, kAbove, after + 2f);

    /// <summary>They take shape one after the other, and their trickle follows the ship.</summary>
    private static EnemyWave Watch(this EnemyWave wave, float y, float after = 0f) => wave.Row(
        GmEnemyType.kA05, from: (60f, y), to: (260f, y + 40f), count: 4, everyBeats: 1f, after: after);
}
