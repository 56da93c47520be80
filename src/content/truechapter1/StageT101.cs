/*
 * Scores a stage whose streams come from below the field as well as from above. BeforeSunrise
 * writes the first look; Play then places the waves bar by bar, with Sunrise at bar 12 and
 * PassBeforeSun at bar 21 as its turning points. Small extensions of EnemyWave build the patterns
 * and return a wave, so they chain like One and Stream. Rise and Fall both go through
 * TurningStream and differ only in the height where they start, and Edges calls Edge once for each
 * wall.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Streams rise out of the streets and turn round under the roofs' edge. Where the first streams once came from, high up,
/// is the shelter now, until a gunship takes it away.
/// </summary>
internal static class StageT101
{
    /// <summary>
    /// y grows downward, so 610 lies under the field and -130 over it.
    /// </summary>
    private const float kBelow = 610f;

    private const float kFarAbove = -130f;
    private const float kWall = 14f; // what comes from below keeps to the very edge, where nobody flies by chance
    private const float kInner = 84f; // one that falls here turns round to the middle

    [LevelScript(TrueChapter1Levels.kFolder + "stageT101_0")]
    public static void BeforeSunrise(StageScore stage) => TrueChapter1Settings.Light(stage, TrueChapter1Moods.FirstLight);

    [LevelScript(TrueChapter1Levels.kFolder + "stageT101_1")]
    public static void Play(StageScore stage)
    {
        stage.Bar(1).Banner();
        stage.Wave("a heart over the roofs: its rings leave a door")
            .One(kHeart, x: 160f, after: 1f)
            .HighFlower(after: 3f);
        stage.Bar(2).Wave("one rises at the wall and shows the lane; then the stream, and back a lane further in")
            .Rise(kWall);
        stage.Bar(3, beat: 3f).Wave("the same on the other side: stay high")
            .Mirrored(static side => side.Rise(kWall))
            .One(kHeart, x: 100f, after: 2f);
        stage.Bar(5).Wave("darts rise at one edge, then at the other, and fire at whoever stays low")
            .Edges();
        stage.Bar(7).Wave("the same from above: they turn over your head and leave beside the middle")
            .Fall(kInner)
            .Mirrored(static side => side.Fall(kInner, after: 4f))
            .One(kHeart, x: 220f, after: 2f);
        stage.Bar(9).Wave("two hearts above, and nothing below: the one calm place")
            .Mirror(static side => side.One(kHeart, x: 60f, after: 1f))
            .From(ApDifficulty.kNormal, static more => more.One(kScout, x: 160f, y: 90f));
        stage.Bar(10, beat: 3f).Wave("something dim rises out of the deepest street: a frigate, and the sun will show it")
            .One(GmEnemyType.kJ00, x: 210f, y: -130f);
        stage.Bar(11).Wave("garlands in the last of the night: breathe")
            .Mirror(static side => side.Garland(x: 100f, count: 8));

        // Leaves the score at bar 13, so the wave below starts together with the accent and names
        // no bar.
        Sunrise(stage, 12);
        stage.Wave("its rails stand between streams at both walls")
            .One(kHeart, x: 90f, y: -20f)
            .Mirror(static side => side.Rise(kWall, after: 2f))
            .HighFlower();
        stage.Bar(15, beat: 3f).Wave("a stream turns toward the middle, and the edges wake behind it")
            .Fall(kInner)
            .HighFlower(after: 2f)
            .One(kHeart, x: 250f, after: 1f)
            .Edges(after: 4f);
        // The left stream begins at beat 2 and the right leader at beat 4. With four in a stream
        // the left one has sent its last at 3.5; with eight it goes on to 5.5, so both walls are
        // busy at once.
        stage.Bar(18).Wave("streams from both walls, one after the other, under fans that walk")
            .Rise(kWall)
            .Mirrored(static side => side.Rise(kWall, after: 4f))
            .Row(kScout, from: (100f, 80f), to: (220f, 120f), count: 2, everyBeats: 2f);
        // The gunship wave names no bar either, so it starts where this call leaves the score;
        // look at both before moving one.
        TrueChapter1Moods.PassBeforeSun(stage, 21, TrueChapter1Moods.Sunrise);
        stage.Wave("a gunship takes the top away: down, between the streams")
            .One(kGunship, x: 160f, y: -60f)
            .Mirror(static side => side.Rise(kWall, after: 4f))
            .Mirror(static side => side.HighFlower(y: 60f));
        stage.Bar(23).Wave("its sister hangs to the left, and the edges answer")
            .One(kGunship, x: 64f, y: -70f)
            .Edges(after: 2f)
            .One(kHeart, x: 160f, after: 3f);
        stage.Bar(26).WaitUntilClear(atMost: 4f * StageScore.kBar);
        // No bar is named for the end: it follows the wait, after four bars at the latest.
        stage.End();
    }

    /// <summary>On the beat the sun is over the roofs, and the ship flies faster toward it.</summary>
    private static void Sunrise(StageScore stage, int bar)
    {
        const ushort tipFrames = (ushort)(2f * StageScore.kBar);
        TrueChapter1Moods.Sunrise.Write(stage.Bar(bar), over: StageScore.kBar);
        TrueChapter1Moods.Sunrise.Accent(stage.Bar(bar + 1));
        // For bar 12 the speed settles after one bar, at 14, and the camera after two, at 15; the
        // next wave but one holds back until beat 3 of that bar.
        stage.ScrollSpeed(4f, over: StageScore.kBar);
        stage.Camera(
            GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 52f, -34f), lookAt: new Point3f(0f, 0f, 34f), over: tipFrames);
    }

    /// <summary>The first one comes alone and shows the way.</summary>
    private static EnemyWave Rise(this EnemyWave wave, float x, float after = 0f) => wave.TurningStream(x, kBelow, after);

    private static EnemyWave Fall(this EnemyWave wave, float x, float after = 0f) => wave.TurningStream(x, kFarAbove, after);

    /// <summary>
    /// One leader at after, then the stream two beats later at the same x, so the lane is shown
    /// before it fills. Nothing here steers the turn; only the start is given. With after 4 and a
    /// count of eight, the leader comes at beat 4 and the stream from beat 6 to 9.5.
    /// </summary>
    private static EnemyWave TurningStream(this EnemyWave wave, float x, float y, float after) => wave
        .One(GmEnemyType.kI04, x, y, after)
        .Stream(GmEnemyType.kI04, x, count: By(4, 5, 6, 7, 8), everyBeats: 0.5f, y: y, after: after + 2f);

    /// <summary>Only from one side at a time, so that their shots leave a way out.</summary>
    private static EnemyWave Edges(this EnemyWave wave, float after = 0f) => wave
        .Edge(after)
        .Mirrored(side => side.Edge(after + 4f));

    /// <summary>
    /// Six at half a beat take 2.5 beats, and Edges starts the other wall four beats after the
    /// first, which leaves 1.5 beats between the two.
    /// </summary>
    private static EnemyWave Edge(this EnemyWave wave, float after) => wave.Stream(
        GmEnemyType.kC05, kWall, count: By(3, 3, 4, 5, 6), everyBeats: 0.5f, y: kBelow, after: after);
}
