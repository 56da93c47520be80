/*
 * Plays the ninth stage of the fourth true chapter as four level scripts, in the order in which
 * TrueChapter4Levels.kStages names them. Outside sets the light, Walls plays the field, and Clocks
 * and Guards each send two large enemies, parted by a bounded wait. Every method writes its cues
 * on the StageScore it is given. Bar moves a position that stays in that score, so a call that
 * names no bar lands where the last one left it, and moving a line can shift its time. Split and
 * Roll build the rows and blocks that return from wave to wave.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// The fortress opens by itself. Its outer wall rolls over the field, in its yard two clocks run against each other, and what
/// it was built for comes out last.
/// </summary>
internal static class StageT409
{
    /// <summary>
    /// The longest that Clocks waits for either of its clocks. After 14 bars the script goes on
    /// even if the clock still stands, so a player who cannot break it is not held there for good.
    /// </summary>
    private const float kLongestClock = 14f * StageScore.kBar;
    /// <summary>
    /// The same bound for the two waits in Guards, 20 bars in place of 14.
    /// </summary>
    private const float kLongestGuard = 20f * StageScore.kBar;

    /// <summary>As many that split as a good score needs, where there is room for them.</summary>
    private static int Crowd => By(2, 2, 2, 2, 3);

    /// <summary>
    /// Runs between two settings scripts. Low comes first and writes WhiteSky by way of Color, so
    /// Dust would be painted over if it were written any earlier; Start, with the music and the
    /// player, follows. The name has to match its entry in kStages, which leaves out the folder.
    /// </summary>
    [LevelScript(TrueChapter4Levels.kFolder + "stageT409_0")]
    public static void Outside(StageScore stage)
    {
        stage.Settings();
        TrueChapter4Moods.Dust.Write(stage);
    }

    [LevelScript(TrueChapter4Levels.kFolder + "stageT409_1")]
    public static void Walls(StageScore stage)
    {
        TrueChapter4Settings.LookDown(stage);
        stage.Bar(1).Banner();
        // Roll lets six blocks go one after another from a single point, here (60, -40). Split
        // lays its row from (40, 80) to (280, 50): the y it takes is that of the left end, and the
        // right end is 30 higher.
        stage.Wave("the wall comes down to the left: it is heavy, so go round")
            .One(kWeaver, x: 230f)
            .Roll(x: 60f, after: 1f)
            .Outpost(x: 90f, y: 70f, after: 3f)
            .Split(y: 80f, after: 4f, Crowd);
        // Only what stands inside the lambda is flipped. Roll's 60 becomes 260 on a field 320
        // wide, while the weaver at 60 and the row after it stay as written, so the weaver comes
        // down opposite the blocks.
        stage.Bar(4).Wave("and to the right").Mirrored(static side => side.Roll(x: 60f))
            .One(kWeaver, x: 60f, after: 4f)
            .Split(y: 110f, after: 6f, Crowd);
        stage.Bar(8).Wave("what stood on it flies off: split it near the blocks")
            .Split(y: 90f, count: Crowd)
            .From(ApDifficulty.kVeryHard, static more => more.One(kWeaver, x: 250f, after: 1f))
            .Bearer(x: 160f, after: 3f);
        // Mirror sets the blocks on both sides, at 30 and 290, where Mirrored would give the right
        // one alone. The carrier in the middle starts at -160, far above the -40 of the blocks.
        stage.Bar(12).Wave("a carrier over the gap").One(GmEnemyType.kM00, x: 160f, y: -160f)
            .Mirror(static side => side.Roll(x: 30f, after: 4f))
            .One(kWeaver, x: 70f, after: 7f)
            .Split(y: 100f, after: 3f)
            .Split(y: 70f, after: 9f);
        stage.Bar(16).Wave("the garrison: worth a bomb").Swarm(rows: 10)
            .Bearer(x: 90f, after: 2f)
            .Split(y: 120f, after: 5f);
        // The two branches share out the difficulties: up to kHard a row that splits joins the
        // gunship, and from kVeryHard a weaver on each side comes in its stead.
        stage.Bar(19).Wave("a gunship where the gate was")
            .One(kGunship, x: 80f, y: -60f)
            .Bearer(x: 240f, after: 2f)
            .Until(ApDifficulty.kHard, static more => more.Split(y: 110f, after: 6f))
            .From(ApDifficulty.kVeryHard, static more => more.Mirror(static side => side.One(kWeaver, x: 60f, after: 4f)));
        stage.Bar(23).WaitUntilClear(atMost: 5f * StageScore.kBar);
        stage.End();
    }

    [LevelScript(TrueChapter4Levels.kFolder + "stageT409_2")]
    public static void Clocks(StageScore stage)
    {
        TrueChapter4Moods.Copper.Write(stage, over: StageScore.kBar);
        // The accent falls where the fade of one bar ends. Its argument also moves the score to
        // bar 2, so the stop of the scroll and the first wave, which name no bar, begin there too.
        TrueChapter4Moods.Copper.Accent(stage.Bar(2));
        stage.ScrollSpeed(0f, over: StageScore.kBar);
        stage.Wave("the yard, a bar of quiet, and a bomb")
            .Bearer(x: 160f)
            .Mirror(static side => side.Garland(x: 60f, count: 6, width: 25f));
        stage.Bar(3).Wave("a clock with two hands: run before them")
            .One(GmEnemyType.kGC04, x: 160f, y: 110f, orders: GmEmySpec_GC.AtOnce())
            .One(kWeaver, x: 50f, after: 6f)
            .Bearer(x: 270f, after: 6f);
        stage.Bar(7).Wave("pieces between its hands").Split(y: 130f).Split(y: 150f, after: 8f)
            .From(ApDifficulty.kVeryHard, static more => more.One(kWeaver, x: 270f, after: 4f));
        stage.Bar(10).Wave("and between the next strokes")
            .Outpost(x: 44f, y: 230f)
            .From(ApDifficulty.kVeryHard, static more => more.One(kWeaver, x: 250f, after: 2f))
            .Bearer(x: 280f);
        // Keeps the two clocks apart unless the first outlives the bound. The next wave names no
        // bar and so follows right on this wait; written before it, the second clock would come in
        // beside the first.
        stage.Bar(11).WaitUntilClear(kLongestClock);
        stage.Wave("the other clock runs backward: its doors wander")
            .One(GmEnemyType.kGC05, x: 160f, y: 130f, orders: GmEmySpec_GC.AtOnce())
            .Bearer(x: 270f, after: 3f)
            .Split(y: 130f, after: 8f)
            .From(ApDifficulty.kVeryHard, static more => more.One(kWeaver, x: 60f, after: 4f));
        stage.Bar(16).Wave("a bomb between the doors").Bearer(x: 50f);
        stage.Bar(19).WaitUntilClear(kLongestClock);
        stage.CollectItems();
        stage.End();
    }

    [LevelScript(TrueChapter4Levels.kFolder + "stageT409_3")]
    public static void Guards(StageScore stage)
    {
        TrueChapter4Moods.WhiteSky.Write(stage, over: StageScore.kBar);
        TrueChapter4Moods.WhiteSky.Accent(stage.Bar(2));
        stage.ScrollSpeed(5f, over: StageScore.kBar);
        // Written at bar 2 and two bars long, so the view is still on its way when the next two
        // waves begin. The cast drops any fraction of the length.
        stage.Camera(
            GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 40f, -46f), lookAt: new Point3f(0f, 0f, 56f),
            over: (ushort)(2f * StageScore.kBar));
        stage.Wave("a bomb for what is coming").Bearer(x: 160f);
        stage.Wave("open sky, and somebody writes on it: all its lines start on one beat")
            .One(GmEnemyType.kF09, x: 160f, y: -250f)
            .Split(y: 120f, after: 2f);
        stage.Bar(8).Wave("drones among its lines, and a bomb")
            .Bearer(x: 40f)
            .Swarm(rows: 8)
            .From(ApDifficulty.kVeryHard, static more => more.One(kWeaver, x: 250f, after: 3f));
        stage.Bar(12).Wave("drones for a special, and a lantern: let the sky fill first").Swarm(rows: 10)
            .One(kLantern, x: 70f, after: 6f)
            .Bearer(x: 270f, after: 6f);
        stage.Bar(16).WaitUntilClear(kLongestGuard);
        // Takes its time from the wait before it, as the second clock does: a Bar of its own is
        // not needed, and the order of the two lines is what keeps the guards apart.
        stage.Wave("the last one sweeps the middle, and starts anew")
            .One(GmEnemyType.kF06, x: 160f, y: -250f);
        stage.Bar(20).Wave("a lantern against its first stars").Bearer(kLantern, x: 60f);
        stage.Bar(22).Wave("drones before its sweeps, and a bomb")
            .Bearer(x: 40f)
            .Swarm(rows: 8)
            .One(kLantern, x: 250f, after: 6f)
            .Bearer(x: 160f, after: 8f);
        stage.Bar(26).Wave("the last garrison, and the last lanterns")
            .Stream(kLantern, x: 70f, count: 2, everyBeats: 8f, after: 4f)
            .Mirror(static side => side.Garland(x: 60f, count: 18, width: 25f, after: 2f))
            .Swarm(rows: 12).Bearer(x: 270f, after: 2f).Split(y: 150f, after: 6f, Crowd);
        stage.Bar(30).WaitUntilClear(kLongestGuard);
        stage.CollectItems();
        // Leaves one bar between collecting and the end, so that the items have time to come in
        // before the script closes.
        stage.Bar(31).End();
    }

    /// <summary>Each falls into four, and those again.</summary>
    private static EnemyWave Split(this EnemyWave wave, float y, float after = 0f, int count = 2) => wave
        .Row(GmEnemyType.kA12, (40f, y), (280f, y - 30f), count, everyBeats: 1f, after);

    /// <summary>Blocks of the wall, one behind the other, slantwise over the field.</summary>
    private static EnemyWave Roll(this EnemyWave wave, float x, float after = 0f) => wave.One(
        GmEnemyType.kEmOG00, x, y: -40f, after,
        Spawners.Release(every: 60f, count: 6, heading: 160f, speed: 1.3f));
}
