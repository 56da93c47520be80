/*
 * Scripts a stage built on turning arms, in two parts: one script sets the light and stops the
 * scroll, the other plays the waves. Play runs straight down a timeline of rising bar numbers, and
 * a wave written without a bar belongs to the last one named. Axle and Mill turn a place on the
 * field into enemies and hand the wave back, so that they chain with the shared waves. The axle
 * moves from the middle to the left and the right, splits in two, and ends in the middle with six
 * arms.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.Chapter3Waves;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Everything turns, but about a point where nobody is. The ship belongs there, in the axle, and the axle wanders.
/// </summary>
internal static class StageT301
{
    private const float kMillFall = 250f; // by which a mill comes in
    /// <summary>
    /// Axle takes its height from here, and three of the mills are placed by it, so a change moves
    /// them together. The two mills of bar 29 have fixed heights and would stay behind.
    /// </summary>
    private const float kHub = 180f; // as high as the first axle stands

    [LevelScript(TrueChapter3Levels.kFolder + "stageT301_0")]
    public static void StandStill(StageScore stage)
    {
        TrueChapter3Settings.Light(stage, TrueChapter3Moods.BeforeLight);
        // The belt rests until Play brings it to 0.7 in bar 2; bar 20 then takes it to 1.
        stage.ScrollSpeed(0f);
    }

    [LevelScript(TrueChapter3Levels.kFolder + "stageT301_1")]
    public static void Play(StageScore stage)
    {
        stage.Bar(1).Banner();
        stage.Wave("two hearts beat before the belt wakes")
            .Mirror(static side => side.One(kHeart, x: 90f));
        TrueChapter3Moods.Silver.Write(stage.Bar(2), over: StageScore.kBar);
        stage.ScrollSpeed(0.7f, over: StageScore.kBar);
        stage.Wave("two arms about an empty place: be in it").Axle(x: 160f, arms: 2);
        stage.Wave("and somebody who walks past them").Walkers(x: 60f, after: 2f);
        // The heights are 120 and 220, which is 60 above and 40 below the hub at 180, so the
        // middle itself stays free of both mills.
        stage.Bar(5).Wave("a mill on each side: their arms pass above and below the middle")
            .Mill(x: 60f, y: kHub - 60f)
            .Until(ApDifficulty.kNovice, static more => more.Mill(x: 260f, y: kHub + 40f, after: 8f));
        Sparks(stage.Bar(7), "sparks fall through the axle", x: 140f);
        stage.Wave("walkers at the wall").Walkers(x: 280f, after: 3f);
        stage.Bar(9).Wave("a ring of hearts: the middle is the only place that they all leave out")
            .Mirror(static side => side.One(kHeart, x: 50f)).LightHearts(x: 100f, after: 3f);

        // By picks one of five values by difficulty, the easiest first: three arms start 120
        // degrees apart, two arms 180.
        stage.Bar(11).Wave("the axle goes left").Axle(x: 100f, arms: By(3, 3, 3, 2, 2));
        stage.Wave("a wheel of light drives it on").One(kLightWheel, x: 330f, y: -50f, after: 1f);
        Sparks(stage.Bar(13), "sparks on the far side", x: 60f);
        stage.Bar(14).Wave("and right").Axle(x: 220f, arms: 2);
        stage.Wave("the wheel comes back").One(kLightWheel, x: -10f, y: -60f, after: 1f)
            .Until(ApDifficulty.kHard, static more => more.Walkers(x: 40f, after: 3f));
        stage.Bar(17).Wave("garlands wind about the last axle: breathe")
            .Mirror(static side => side.Garland(x: 110f, count: 10, width: 36f));

        Turn(stage, bar: 20, TrueChapter3Moods.Brass, Chapter3Views.Along);
        // The drift begins in bar 20 and takes eight bars, so it is done by bar 28, where the
        // silver look returns.
        stage.Cubes(static cubes => cubes.Offset(-9f, 0f).Over(8f * StageScore.kBar)); // the axle wanders
        stage.ScrollSpeed(1f, over: StageScore.kBar);
        // Mirrored about the middle of a field 320 wide, the axles stand at 85 and 235, which
        // leaves 160 for the mill of bar 22.
        stage.Wave("the axle splits: one for each hand").Mirror(static side => side.Axle(x: 85f, arms: 2));
        stage.Bar(22).Wave("a mill between both").Mill(x: 160f, y: kHub - 60f);
        stage.Wave("choose a side before it does").LightHearts(x: 40f, after: 2f);
        Sparks(stage.Bar(24), "sparks over both", x: 60f);
        stage.Bar(26).Wave("walkers take one of them away").Walkers(x: 50f)
            .Until(ApDifficulty.kNormal, static more => more.One(kWeaver, x: 230f, after: 2f));

        TrueChapter3Moods.Silver.Write(stage.Bar(28), over: StageScore.kBar);
        TrueChapter3Moods.Silver.Accent(stage.Bar(29));
        stage.Wave("the whole works turn: mills at both walls").LightHearts(x: 100f)
            .Mill(x: 56f, y: 130f, after: 2f)
            .Until(ApDifficulty.kNovice, static more => more.Mill(x: 264f, y: 90f, after: 6f));
        stage.Bar(31).Wave("two wheels of light pass each other over the axle")
            .One(kLightWheel, x: -10f, y: -60f)
            .Until(ApDifficulty.kNormal, static more => more.One(kLightWheel, x: 330f, y: -30f, after: 4f));
        Sparks(stage.Bar(33), "a swarm: worth a bomb", x: 60f);
        stage.Bar(35).Wave("the axle is all that is left, and everything turns about you").Axle(x: 160f, arms: 6);
        // The wait has a limit, so an enemy that is never shot cannot hold up the end. Items are
        // collected after it, to take in what the last kills drop.
        stage.Bar(38).WaitUntilClear(atMost: 7f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(39).End();
    }

    /// <summary>Arms that turn about a point on the belt, evenly spread. The ship fits between them.</summary>
    private static EnemyWave Axle(this EnemyWave wave, float x, int arms)
    {
        const float reach = 100f;
        // All arms share one centre and differ only in their starting angle: three arms give 90,
        // 210 and 330 degrees, six give one every 60. The float 360 keeps the division exact
        // enough for counts that do not divide it. One adds to the wave in place, so its result
        // can be dropped here.
        for (int i = 0; i < arms; i++)
            wave.One(GmEnemyType.kOK02, x, kHub, orders: OK02.Circle(90f + 360f * i / arms, reach));
        return wave;
    }

    /// <summary>
    /// Callers name the height at which the mill is to stand, and it enters 250 higher: for y 120
    /// it starts at -130, out of sight above the field.
    /// </summary>
    private static EnemyWave Mill(this EnemyWave wave, float x, float y, float after = 0f) =>
        wave.One(kMill, x, y - kMillFall, after);
}
