/*
 * Writes a stage in three playable scripts, with a fourth that sets its first light. OuterWall
 * scrolls over the drawn map, Yard brings the ground to a halt for two clock fights, and Keep sets
 * it moving again for two great enemies. Build, Guard and Crowd are groups that the scripts place
 * again and again, and Enter changes the light between sections. They all work on the StageScore
 * they are given, and its current bar stays where the last call left it, so the order of calls is
 * the timetable.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Three rings of a fortress, each with another way in: a wall that is built while it is shot, a yard with clocks of light, and
/// the sky over the keep.
/// </summary>
internal static class Stage409
{
    /// <summary>
    /// Five of these make 320, the full width that Build has to close.
    /// </summary>
    private const float kBlock = 64f;
    private const float kBuildSpeed = 1.5f;
    /// <summary>
    /// Limits the wait for each of the two clocks in Yard, so a clock that is not shot down cannot
    /// hold up the stage.
    /// </summary>
    private const float kClockBars = 11f;
    private const float kLongestFight = 30f * StageScore.kBar;

    [LevelScript(Chapter4Levels.kFolder + "stage409_0")]
    public static void Settings(StageScore stage) => Chapter4Moods.Fortress.Write(stage.Settings());

    [LevelScript(Chapter4Levels.kFolder + "stage409_1")]
    public static void OuterWall(StageScore stage)
    {
        stage.Map(Stage409Ground.kName);
        // The map is 11 pieces of 6 rows, 66 in all. At two chips a bar it lasts 33 bars, just
        // past the end of this script at bar 32. Another speed, or a change in the number of
        // pieces, shifts the walls against the waves written for them.
        stage.ScrollSpeed(Stage409Ground.kScrollSpeed);
        Chapter4Settings.LookDown(stage);
        stage.Bar(1).Banner();
        stage.Wave("sentries on the outer wall")
            .One(kSentry, x: 90f, y: 70f)
            .One(kScout, x: 230f, y: 100f, after: 3f);
        Build(stage.Bar(3), "blocks march in from the left: the wall closes there last");
        Guard(stage, "its guard fires over them", x: 230f);
        Build(stage.Bar(6), "and from the right", isFromRight: true);
        Guard(stage, "the same on the other side", x: 90f);
        // At 160 the sums in Crowd all give 160, so the great ones come down the middle one behind
        // the other. At 110, on bar 23, they come at 110, 135 and, from normal on, 210.
        Crowd(stage.Bar(8), "great ones between the towers: what bursts there, bursts again", x: 160f);
        stage.Bar(10).Wave("a gunship over the ditch, with a bomb").Bearer(kGunship, x: 100f);
        Build(stage.Bar(11), "both sides at once: the last gap is in the middle");
        // Same bar as the row from the left. Each front has 160 to go to the middle and gets there
        // after 160 / 1.5, about 107.
        Build(stage, "both sides", isFromRight: true);
        // It starts far below, in the last of the five columns: 4.5 * 64 = 288.
        stage.Bar(12).Wave("one block goes up while all others come down: it hides something")
            .Bearer(GmEnemyType.kOF00, x: 288f, y: 600f, orders: GoUp());
        Guard(stage.Bar(13), "fans above both", x: 160f);
        stage.Bar(15).Wave("garlands over the ditch: breathe")
            .Mirror(side => side.Garland(x: 110f, count: 8));

        Enter(stage, bar: 17, Chapter4Moods.Evening);
        // Enter has left the score on bar 17, so the cruiser comes on the beat of the accent.
        stage.Wave("the second wall has a cruiser: its moons are worth a bomb").One(GmEnemyType.kD00, x: 160f, y: -100f);
        Build(stage.Bar(19), "blocks before it");
        Guard(stage.Bar(21), "the guard of the gate", x: 240f);
        Crowd(stage.Bar(23), "a crowd in the gateway", x: 110f);
        Build(stage.Bar(25), "the gate is walled up", isFromRight: true);
        stage.Bar(26).Wave("gunships behind it, not at one height")
            .One(kGunship, x: 90f)
            .One(kGunship, x: 230f, y: -90f, after: 3f);
        stage.Bar(29).Wave("a red one over the last tower").One(kRedOne, x: 160f)
            .From(ApDifficulty.kNormal, static more => more.One(GmEnemyType.kB03, x: 250f, y: -60f, after: 2f));
        Guard(stage, "and the last of the guard", x: 60f);
        stage.Bar(32).End();
    }

    [LevelScript(Chapter4Levels.kFolder + "stage409_2")]
    public static void Yard(StageScore stage)
    {
        stage.Bar(1).Wave("the yard is open ground: two gunships hold it")
            .One(kGunship, x: 80f)
            .Bearer(kGunship, x: 240f, y: -80f, after: 4f);
        Crowd(stage.Bar(2), "a crowd between them", x: 160f);
        // The ground needs all of bar 4 to come to rest, so it stands when the first clock opens
        // on bar 5.
        stage.Bar(4).ScrollSpeed(0f, over: StageScore.kBar);
        stage.Bar(5).Wave("the ground stops. Two hands of light: go round with them")
            .One(GmEnemyType.kGC04, x: 160f, y: 150f, orders: GmEmySpec_GC.AtOnce());
        Crowd(stage.Bar(6), "a crowd beside the clock", x: 50f);
        Guard(stage.Bar(8), "guards of the clock", x: 40f);
        Crowd(stage.Bar(9), "a crowd on the other side: made for a bomb, or for stopped time", x: 270f);
        stage.Bar(11).WaitUntilClear(kClockBars * StageScore.kBar);
        stage.CollectItems(); // where the ground stands still, they would lie for ever
        // No Bar before it: the second clock follows as soon as the wait for the first is over.
        stage.Wave("the other clock has rings with a door that wanders")
            .One(GmEnemyType.kGC05, x: 160f, y: 130f, orders: GmEmySpec_GC.AtOnce());
        Crowd(stage.Bar(13), "the doors lead to them", x: 60f);
        Guard(stage.Bar(14), "the guard of the yard", x: 250f);
        Crowd(stage.Bar(16), "the last crowd", x: 260f);
        stage.Bar(18).WaitUntilClear(kClockBars * StageScore.kBar);
        stage.CollectItems();
        stage.End();
    }

    [LevelScript(Chapter4Levels.kFolder + "stage409_3")]
    public static void Keep(StageScore stage)
    {
        // Yard leaves the ground at speed 0, so it has to be set moving again here.
        stage.Shadow(true).ScrollSpeed(3f, over: StageScore.kBar);
        Chapter4Settings.LookLow(stage, over: 2f * StageScore.kBar);
        Enter(stage, bar: 2, Chapter4Moods.Storm);
        stage.Wave("a carrier over the keep, four guns at its sides: take them off one by one")
            .Bearer(GmEnemyType.kM02, x: 160f, y: 130f);
        stage.Wave("its pilots come first").Bows();
        Crowd(stage.Bar(5), "a crowd below its guns", x: 60f);
        stage.Bar(7).Wave("a gunship beside it").One(kGunship, x: 250f, y: -60f);
        Crowd(stage.Bar(10), "and another", x: 260f);
        // The carrier gets at most 30 bars. The wait for the last enemy, on bar 19, is given no
        // such limit.
        stage.Bar(14).WaitUntilClear(kLongestFight);
        stage.CollectItems();
        // Enter goes back to bar 14, where the wait stands. As it is written after the wait, the
        // light changes only when the carrier's fight is over.
        Enter(stage, bar: 15, Chapter4Moods.Fortress);
        stage.Wave("the last one writes into the sky, and all of it starts on one beat: read it first")
            .Bearer(GmEnemyType.kF09, x: 160f, y: -240f);
        Guard(stage, "the last of the guard comes first", x: 60f);
        Guard(stage.Bar(17), "and fans below it", x: 250f);
        stage.Bar(19).WaitUntilClear();
        stage.CollectItems();
        stage.Bar(20).End();
    }

    /// <summary>The light of the next ring, on its first beat.</summary>
    private static void Enter(StageScore stage, int bar, StageLook mood)
    {
        // The light starts one bar early so that it is complete when the accent falls. That is why
        // bar must be at least 2, as in Keep, where the change begins on bar 1. The second call
        // leaves the score on the given bar, and the callers build on that.
        mood.Write(stage.Bar(bar - 1), over: StageScore.kBar);
        mood.Accent(stage.Bar(bar));
    }

    /// <summary>Block after block leaves one side and crosses the way, while the ground carries the whole row down.</summary>
    private static void Build(StageScore stage, string idea, bool isFromRight = false)
    {
        const int blocks = 5;
        EnemyWave wave = stage.Wave(idea);
        if (isFromRight) wave.Mirrored(Lay);
        else Lay(wave);

        // The first block waits half a block outside the corner, at -32, and moves right at 1.5. A
        // new one leaves every 64 / 1.5, about 42.7, just when the one before has gone its own
        // width, so no gap stays between them. About 213 after the first release the five are at
        // 288, 224, 160, 96 and 32 and fill 0 to 320. Change the size or the speed only through
        // the constants, or the row gets gaps or overlaps.
        static void Lay(EnemyWave side) => side.One(
            GmEnemyType.kEmOG00, x: -0.5f * kBlock, y: -0.5f * kBlock,
            orders: Spawners.Release(every: kBlock / kBuildSpeed, blocks, heading: 90f, speed: kBuildSpeed, isOnGround: true));
    }

    /// <summary>
    /// The weaver stands opposite the scouts' first place: x 230 puts it at 90. The scouts' row
    /// runs from there toward the middle, with one or two of them by difficulty.
    /// </summary>
    private static void Guard(StageScore stage, string idea, float x) => stage.Wave(idea)
        .Row(kScout, (x, 60f), (160f, 120f), count: By(1, 1, 2, 2, 2), everyBeats: 2f)
        .One(kWeaver, x: 320f - x, after: 2f)
        .Trickle(count: 3, after: 4f);

    /// <summary>Each splits into four, and those again.</summary>
    private static void Crowd(StageScore stage, string idea, float x) => stage.Wave(idea)
        .One(GmEnemyType.kA12, x)
        .One(GmEnemyType.kA12, x: 0.5f * (x + 160f), after: 3f)
        .From(ApDifficulty.kNormal, more => more.One(GmEnemyType.kA12, x: 320f - x, after: 5f));

    /// <summary>Against the ground, which carries it down at the same time.</summary>
    private static EnemyOrders GoUp() => Blocks.Slide(heading: 0f, speed: 3.5f, after: 0f, frames: 0f);
}
