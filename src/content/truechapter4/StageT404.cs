using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Content;

/// <summary>
/// The three figures of the clear sky, but each starts before the last has ended. Their order stays the same from the first
/// bar to the last, only the bars between them get fewer: who counts them flies straight.
/// </summary>
internal static class StageT404
{
    [LevelScript(TrueChapter4Levels.kFolder + "stageT404_1")]
    public static void Play(StageScore stage)
    {
        stage.Bar(1).Banner();
        stage.Wave("a scout counts in").One(GmEnemyType.kA18, x: 160f, y: 80f);
        Round(stage, fromBar: 2, barsApart: 4);

        TrueChapter4Moods.Glare.Write(stage.Bar(16), over: StageScore.kBar);
        TrueChapter4Moods.Glare.Accent(stage);
        stage.Wave("one bar of sky: breathe").Mirror(static side => side.Garland(x: 110f, count: 8));
        Tip(stage);
        Round(stage, fromBar: 17, barsApart: 3, isOtherWay: true);
        Round(stage, fromBar: 27, barsApart: 2);
        stage.Bar(34).Wave("red ones close the count: keep them for the fullest bar")
            .Mirror(static side => side.One(GmEnemyType.kA10, x: 60f));
        Round(stage, fromBar: 35, barsApart: 1, isOtherWay: true);
        stage.Bar(44).WaitUntilClear(atMost: 6f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(45).End();
    }

    /// <summary>The ship looks straight down for a while.</summary>
    private static void Tip(StageScore stage) => stage.Camera(
        GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 76f, -12f), lookAt: new Point3f(0f, 0f, 8f), roll: 14f,
        over: (ushort)(2f * StageScore.kBar));

    /// <summary>Pulse, tongs, clock.</summary>
    private static void Round(StageScore stage, int fromBar, int barsApart, bool isOtherWay = false)
    {
        Play(fromBar, "one: a pulse from the side", static figure => figure
            .One(GmEnemyType.kJ01, x: -60f, y: 40f)
            .From(ApDifficulty.kHard, static more => more.Mirrored(static side => side.One(GmEnemyType.kJ01, x: -60f, y: 0f, after: 2f))));
        Play(fromBar + barsApart, "two: tongs far below, and room between their jaws", static figure => figure
            .One(GmEnemyType.kE06, x: 110f, y: -30f));
        Play(fromBar + 2 * barsApart, "three: the clock strikes, and turns", static figure => figure
            .One(GmEnemyType.kOK02, x: 160f, y: 110f, orders: KindsOfObjects.Circle(radius: 110f))
            .One(GmEnemyType.kOK02, x: 160f, y: 110f, orders: KindsOfObjects.Circle(degrees: 180f, radius: 110f)));

        void Play(int bar, string idea, Action<EnemyWave> figure)
        {
            EnemyWave wave = stage.Bar(bar).Wave(idea);
            if (isOtherWay) wave.Mirrored(figure);
            else figure(wave);
        }
    }
}
