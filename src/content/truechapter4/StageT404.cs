using Quorvane.Game;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// The three figures of the clear sky, but each starts before the last has ended. Their order stays the same from the first
/// bar to the last, only the bars between them get fewer: who counts them flies straight.
/// </summary>
internal static class StageT404
{
    private const float kJaws = 440f; // less than usual, so that whoever goes for the tongs can end them before the next figure

    [LevelScript(TrueChapter4Levels.kFolder + "stageT404_1")]
    public static void Play(StageScore stage)
    {
        TrueChapter4Settings.MoveLand(stage, up: -3f);
        stage.Bar(1).Banner();
        stage.Wave("two scouts count in")
            .One(kScout, x: 100f, y: 80f)
            .One(kScout, x: 220f, y: 80f, after: 2f);
        Round(stage, fromBar: 2, barsApart: 3);
        Round(stage, fromBar: 11, barsApart: 2, isOtherWay: true);

        TrueChapter4Moods.Glare.Write(stage.Bar(18), over: StageScore.kBar);
        TrueChapter4Moods.Glare.Accent(stage);
        stage.Wave("one bar of sky: breathe").Mirror(static side => side.Garland(x: 110f, count: 8)).Bearer(x: 160f);
        Tip(stage);
        Round(stage, fromBar: 19, barsApart: 2);
        Round(stage, fromBar: 25, barsApart: 2, isOtherWay: true);
        stage.Bar(32).Wave("red ones close the count: keep them for the fullest bar")
            .Mirror(static side => side.One(kRedOne, x: 60f)).Bearer(x: 160f);
        Round(stage, fromBar: 33, barsApart: 1);
        Round(stage, fromBar: 39, barsApart: 1, isOtherWay: true);
        stage.Bar(42).Wave("and a bomb for who has lost count").Bearer(x: 60f);
        stage.Bar(45).WaitUntilClear(atMost: 6f * StageScore.kBar);
        stage.EnemiesLeave();
        stage.CollectItems();
        stage.Bar(46).End();
    }

    /// <summary>The ship looks straight down for a while.</summary>
    private static void Tip(StageScore stage) => stage.Camera(
        GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 76f, -12f), lookAt: new Point3f(0f, 0f, 8f), roll: 14f,
        over: (ushort)(2f * StageScore.kBar));

    /// <summary>Pulse, tongs, clock.</summary>
    private static void Round(StageScore stage, int fromBar, int barsApart, bool isOtherWay = false)
    {
        Play(fromBar, "one: pulses from both sides, one high, one low", static figure => figure
            .One(GmEnemyType.kJ01, x: -60f, y: 50f)
            .Mirrored(static side => side.One(GmEnemyType.kJ01, x: -60f, y: -10f, after: 2f)));
        Play(fromBar + barsApart, "two: tongs far below, and room between their jaws", static figure => figure
            .One(GmEnemyType.kE06, x: 160f, y: -30f, orders: E06.Come(life: kJaws)));
        Play(fromBar + 2 * barsApart, "three: the clock strikes, and turns", static figure => figure
            .One(GmEnemyType.kOK02, x: 160f, y: 80f, orders: OK02.Circle(radius: 120f)));

        void Play(int bar, string idea, Action<EnemyWave> figure)
        {
            EnemyWave wave = stage.Bar(bar).Wave(idea);
            if (isOtherWay) wave.Mirrored(figure);
            else figure(wave);
        }
    }
}
