/*
 * Scores one stage in four scripts, which TrueChapter1Levels.kStages plays in the order Crater,
 * Yards, Roofs, FirstNight after the shared 3d settings. Each moves its StageScore along with Bar,
 * and a call that names no bar happens where the calls before it left the score, so lines can't be
 * reordered freely. Look and scroll speed carry over between the scripts: Yards only accents a
 * look that Crater has written. Pair and Guns at the end add small groups to a wave, beside the
 * shared ones in TrueChapter1Waves.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// The long raid backward: out of the crater, through the yards and over the roofs into the colours of the first night.
/// What brings points are shots, so let the air fill before you end it.
/// </summary>
internal static class StageT109
{
    /// <summary>
    /// Guns puts its left gun at this x, and the mirrored one lands at 320 - 32 = 288. A row of the
    /// yards' map has five characters, and half of 320 / 5 is 32, so a map of another width needs
    /// another value.
    /// </summary>
    private const float kRoof = 32f; // the middle of the outer chips
    /// <summary>
    /// Caps the waits, so that an enemy nobody breaks can't hold the stage up for good. Yards uses
    /// a shorter cap of its own.
    /// </summary>
    private const int kPatience = 10; // bars

    /// <summary>The reactor is awake already, and the ground stands still over it.</summary>
    [LevelScript(TrueChapter1Levels.kFolder + "stageT109_1")]
    public static void Crater(StageScore stage)
    {
        TrueChapter1Moods.Pit.Write(stage);
        // The shared settings left the ground moving at 2; it stands still from here until Lay
        // gives the yards their speed.
        stage.ScrollSpeed(0f);
        stage.Bar(1).Banner();
        stage.Wave("the crater, and what sleeps in it no more: go round with its arms")
            .One(GmEnemyType.kGC01, x: 160f, y: 170f, after: 1f, orders: GmEmySpec_GC.AtOnce());
        stage.Bar(4).Wave("one that falls to pieces between the arms").One(GmEnemyType.kA12, x: 50f, y: 80f).HighFlower(y: 60f);
        stage.Bar(6, beat: 3f).WaitUntilClear(atMost: kPatience * StageScore.kBar);
        // No bar is named after the wait, so the accent and the second core come as soon as the
        // field is clear, or after ten bars at the latest.
        TrueChapter1Moods.Pit.Accent(stage);
        stage.Wave("there is another one, nearer to the rim: the room is on the right")
            .One(GmEnemyType.kGC01, x: 110f, y: 150f, orders: GmEmySpec_GC.AtOnce())
            .Until(ApDifficulty.kNormal, static more => more.One(kHeart, x: 270f));
        stage.Bar(8).Wave("a red one: wait until the air is full").One(kRedOne, x: 260f);
        // Mirror places a side and its reflection, so a count of 14 makes a flock of 28; Mirrored
        // adds the reflection alone. Four beats are a bar, so the flock follows the first weaver
        // by one bar.
        stage.Bar(10).Wave("weavers at the rim, and a flock that fled from the crater")
            .Weaver(x: 60f)
            .Weaver(x: 250f, after: 3f)
            .Mirror(static side => side.Garland(x: 80f, count: 14, after: 4f));
        stage.Bar(13).WaitUntilClear(atMost: kPatience * StageScore.kBar);
        stage.Wave("garlands: the way home begins").Mirror(static side => side.Garland(x: 110f, count: 14));
        // Yards writes no look of its own. Without this fade it would accent Stores while the
        // colours of Pit still lay over the ground.
        TrueChapter1Moods.Stores.Write(stage, over: StageScore.kBar);
        stage.Bar(14, beat: 3f).End();
    }

    [LevelScript(TrueChapter1Levels.kFolder + "stageT109_2")]
    public static void Yards(StageScore stage)
    {
        // Sets the scroll speed along with the map, which ends the standstill of the crater.
        TrueChapter1Ground.Lay(stage, TrueChapter1Ground.kYards);
        TrueChapter1Moods.Stores.Accent(stage);
        stage.Wave("guns on both stores").Guns(GmEnemyType.kGA01).One(kHeart, x: 160f, after: 1f);
        stage.Bar(3).Wave("split them beside the guns: a crowd hides nobody")
            .Splitters(x: 40f, y: 70f)
            .Guns(GmEnemyType.kGA00, after: 2f);
        stage.Bar(6).Wave("a lamp over the yard")
            .One(GmEnemyType.kB03, x: 160f, y: -180f);
        stage.Bar(9).Wave("pieces on both roofs, and a red one over them")
            .Splitters(x: 60f, y: 110f)
            .One(kRedOne, x: 160f, after: 2f);
        stage.Bar(12).Wave("a flock out of the stores")
            .Mirror(static side => side.Garland(x: 60f, count: 14, width: 30f))
            .HighFlower()
            .Guns(GmEnemyType.kGA04);
        stage.Bar(14).Wave("a gunship between the stores")
            .One(kGunship, x: 160f, y: -60f)
            .Guns(GmEnemyType.kGA00, after: 2f);
        stage.Bar(17).Wave("a flock over the last store, and a bomb for it")
            .Mirror(static side => side.Garland(x: 90f, count: 14))
            .Bearer(x: 160f, after: 2f);
        // At most three bars here, and End follows with no bar named, so the script is over by bar
        // 23 even if something is still alive.
        stage.Bar(20).WaitUntilClear(atMost: 3f * StageScore.kBar);
        stage.End();
    }

    [LevelScript(TrueChapter1Levels.kFolder + "stageT109_3")]
    public static void Roofs(StageScore stage)
    {
        stage.ScrollSpeed(4f, over: StageScore.kBar);
        TrueChapter1Moods.Late.Write(stage, over: StageScore.kBar);
        stage.Wave("a flower opens over the roofs").One(kFlower, x: 160f).One(kHeart, x: 60f, after: 1f);
        // Goes back to bar 3, dims the light and background of Late to 0.3 within 8 frames, then
        // restores and accents them on bar 4. The score stays at bar 4, so the next wave needs no
        // Bar. Pass the look that is showing, because its colours are the ones that return.
        TrueChapter1Moods.PassBeforeSun(stage, 4, TrueChapter1Moods.Late);
        stage.Wave("the lord of the raid: its curtains turn round, and so must you").One(GmEnemyType.kA28, x: 160f);
        stage.Bar(7).Wave("a flower and a garland under the curtain")
            .Mirror(static side => side.Garland(x: 60f, count: 10, width: 30f))
            .HighFlower(y: 60f);
        stage.Bar(9).Wave("a lamp with a bomb, for the lines").Bearer(kLantern, x: 260f);
        stage.Bar(10).Wave("two lines that meet where you were")
            .FromSun(GmEnemyType.kB02, y: 90f)
            .Mirrored(static side => side.FromSun(GmEnemyType.kB02, y: 50f, after: 4f));
        stage.Bar(13).Wave("pieces beside it, and a red one that has seen it all")
            .Pair(x: 40f, y: 110f)
            .One(kRedOne, x: 260f, after: 4f);
        stage.Bar(15).WaitUntilClear(atMost: kPatience * StageScore.kBar);
        stage.CollectItems();
        stage.Wave("garlands: the sun is behind you").Mirror(static side => side.Garland(x: 110f, count: 14));
        stage.Bar(16).End();
    }

    /// <summary>All lights of the first night come on again, one after the other.</summary>
    [LevelScript(TrueChapter1Levels.kFolder + "stageT109_4")]
    public static void FirstNight(StageScore stage)
    {
        // Camera counts in ushort frames. As a constant, a product beyond 65535 would stop the
        // build instead of wrapping round.
        const ushort tipFrames = (ushort)(2f * StageScore.kBar);
        stage.ScrollSpeed(5f, over: StageScore.kBar);
        TrueChapter1Moods.Home.Write(stage, over: StageScore.kBar);
        // Starts from the eye of the 3d settings at (0, 56, -30): over two bars it sinks by 22 and
        // draws back by 16, so that more of the distance comes into view.
        stage.Camera(
            GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 34f, -46f), lookAt: new Point3f(0f, 4f, 30f), over: tipFrames);
        // The argument moves the score to bar 2 before the accent is written, and the wave below
        // starts there too. The later accents in this script work the same way.
        TrueChapter1Moods.Home.Accent(stage.Bar(2));
        // Very hard and above add a bomb carrier, normal and below a heart; a difficulty between
        // them gets neither. Post repeats the x given to One, here and in the next wave, so change
        // both together.
        stage.Wave("the first light: stairs of shots, and a place in their middle")
            .One(GmEnemyType.kB07, x: 90f, orders: B07.Post(90f, 110f))
            .From(ApDifficulty.kVeryHard, static more => more.Bearer(kLantern, x: 250f, after: 2f))
            .Until(ApDifficulty.kNormal, static more => more.One(kHeart, x: 240f));
        TrueChapter1Moods.Home.Accent(stage.Bar(5));
        stage.Wave("two of them, and a flock between")
            .One(GmEnemyType.kB07, x: 250f, orders: B07.Post(250f, 90f))
            .One(GmEnemyType.kB07, x: 60f, after: 4f, orders: B07.Post(60f, 150f))
            .Mirror(static side => side.Garland(x: 120f, count: 14, width: 30f, after: 2f));
        TrueChapter1Moods.Home.Accent(stage.Bar(9));
        stage.Wave("spokes over the first streets, and a flock that flies home through them")
            .One(GmEnemyType.kC09, x: 160f, y: -180f)
            .Mirror(static side => side.Garland(x: 60f, count: 20, width: 30f));
        stage.Bar(11).Wave("pieces between the spokes, and a bomb against them")
            .Pair(x: 50f, y: 100f)
            .Bearer(kLantern, x: 160f, after: 4f);
        // The heart comes seven beats in, one beat before bar 16, and only up to normal.
        stage.Bar(14).Wave("a red one for all of it").One(kRedOne, x: 60f).Weaver(x: 240f, after: 2f).Until(ApDifficulty.kNormal, static more => more.One(kHeart, x: 110f, after: 7f));
        stage.Bar(16, beat: 3f).WaitUntilClear(atMost: kPatience * StageScore.kBar);

        TrueChapter1Moods.Home.Accent(stage.Bar(18));
        stage.Wave("the last lord, where the first streams once came from").One(GmEnemyType.kA28, x: 160f)
            .Mirror(static side => side.One(kHeart, x: 70f))
            .From(ApDifficulty.kVeryHard, static more => more.Bearer(kLantern, x: 270f, after: 6f));
        stage.Bar(21).Wave("its guard")
            .Splitters(x: 50f, y: 80f)
            .Until(ApDifficulty.kNormal, static more => more.Mirror(static side => side.One(kHeart, x: 40f, after: 2f)));
        // The whole chain is mirrored, so this makes two red ones and, two beats later, a flock of
        // 32.
        stage.Bar(24).Wave("red ones at its sides, and a flock for whoever waited: danger pays")
            .Mirror(static side => side.One(kRedOne, x: 50f, y: -60f).Garland(x: 90f, count: 16, width: 30f, after: 2f));
        stage.Bar(27).Wave("the guard again, and a red one and a bomb against it")
            .Splitters(x: 70f, y: 60f)
            .One(kRedOne, x: 240f, y: -60f, after: 3f)
            .Bearer(kLantern, x: 110f, after: 4f);
        stage.Bar(29).Wave("and the last red one, when the air is full")
            .One(kRedOne, x: 160f, y: -40f)
            .Pair(x: 50f, y: 110f, after: 2f);
        stage.Bar(31).WaitUntilClear(atMost: kPatience * StageScore.kBar);
        // Stands after the wait, so that what the last enemies leave behind is collected too
        // before the stage ends.
        stage.CollectItems();
        stage.Bar(32).End();
    }

    /// <summary>Only two that split.</summary>
    private static EnemyWave Pair(this EnemyWave wave, float x, float y, float after = 0f) => wave
        .One(GmEnemyType.kA12, x, y, after)
        .Mirrored(side => side.One(GmEnemyType.kA12, x + 10f, y + 30f, after + 2f));

    /// <summary>
    /// The right gun comes three beats after the left: with after: 2f they arrive on beats 2 and 5,
    /// the second already in the next bar. Inside Mirrored, x is still given for the left side, so
    /// kRoof serves both.
    /// </summary>
    private static EnemyWave Guns(this EnemyWave wave, GmEnemyType kind, float after = 0f) => wave
        .One(kind, kRoof, after: after, orders: GmEmySpec_GA.Face(150f))
        .Mirrored(side => side.One(kind, kRoof, after: after + 3f, orders: GmEmySpec_GA.Face(150f)));
}
