using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Content;

/// <summary>
/// Streams rise out of the streets and turn round under the roofs' edge. Where the first streams once came from, high up,
/// is the shelter now, until a gunship takes it away.
/// </summary>
internal static class StageT101
{
    private const float kBelow = 610f;
    private const float kWall = 36f; // a stream that rises here comes down a lane further in
    private const float kInner = 104f; // and one that rises here comes down beside the middle

    [LevelScript(TrueChapter1Levels.kFolder + "stageT101_0")]
    public static void BeforeSunrise(StageScore stage) => TrueChapter1Settings.Light(stage, TrueChapter1Moods.FirstLight);

    [LevelScript(TrueChapter1Levels.kFolder + "stageT101_1")]
    public static void Play(StageScore stage)
    {
        stage.Bar(1).Banner();
        stage.Wave("a heart over the roofs: its rings leave a door")
            .One(GmEnemyType.kA21, x: 160f, after: 1f);
        stage.Bar(2).Wave("a stream rises at the wall, and comes back a lane further in")
            .Rise(kWall);
        stage.Bar(3, beat: 3f).Wave("the same on the other side: stay high")
            .Mirrored(static side => side.Rise(kWall))
            .One(GmEnemyType.kA21, x: 100f, after: 2f);
        stage.Bar(5).Wave("darts rise at both edges, and fire at whoever stays low")
            .Mirror(static side => side.Edge(after: 0f))
            .One(GmEnemyType.kA20, x: 200f, after: 1f);
        stage.Bar(7).Wave("streams beside the middle: their way back is the middle itself")
            .Rise(kInner)
            .Mirrored(static side => side.Rise(kInner, after: 4f))
            .One(GmEnemyType.kA21, x: 220f, after: 2f);
        stage.Bar(9).Wave("garlands in the last of the night: breathe")
            .Mirror(static side => side.Garland(x: 100f, count: 8));

        Sunrise(stage);
        stage.Wave("two hearts at different heights, and streams at both walls")
            .One(GmEnemyType.kA21, x: 90f, y: -20f)
            .One(GmEnemyType.kA20, x: 210f, after: 2f)
            .Mirror(static side => side.Rise(kWall, after: 2f));
        stage.Bar(13, beat: 3f).Wave("the edges wake, and the middle fills from below")
            .Mirror(static side => side.Edge(after: 0f))
            .Rise(kInner, after: 3f)
            .One(GmEnemyType.kA21, x: 250f, after: 1f);
        stage.Bar(16).Wave("a gunship takes the top away: down, between the streams")
            .One(GmEnemyType.kB01, x: 160f, y: -60f)
            .Mirror(static side => side.Rise(kWall, after: 4f));
        stage.Bar(18).Wave("its sisters hang lower, and the edges answer")
            .Mirror(static side => side.One(GmEnemyType.kB01, x: 64f, y: -20f).Edge(after: 4f))
            .One(GmEnemyType.kA21, x: 160f, after: 3f);
        stage.Bar(21).WaitUntilClear(atMost: 4f * StageScore.kBar);
        stage.End();
    }

    /// <summary>On the beat the sun is over the roofs, and the ship flies faster toward it.</summary>
    private static void Sunrise(StageScore stage)
    {
        const ushort tipFrames = (ushort)(2f * StageScore.kBar);
        TrueChapter1Moods.Morning.Write(stage.Bar(10), over: StageScore.kBar);
        TrueChapter1Moods.Morning.Accent(stage.Bar(11));
        stage.ScrollSpeed(4f, over: StageScore.kBar);
        stage.Camera(
            GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 52f, -34f), lookAt: new Point3f(0f, 0f, 34f), over: tipFrames);
    }

    private static EnemyWave Rise(this EnemyWave wave, float x, float after = 0f) =>
        wave.Stream(GmEnemyType.kI04, x, count: By(5, 6, 8, 10, 12), everyBeats: 0.5f, y: kBelow, after: after);

    private static EnemyWave Edge(this EnemyWave wave, float after) => wave.Stream(
        GmEnemyType.kC05, x: 24f, count: By(3, 4, 5, 6, 8), everyBeats: 1f, y: kBelow, after: after,
        orders: KindsOfC.StrongFrom(ApDifficulty.kNormal));
}
