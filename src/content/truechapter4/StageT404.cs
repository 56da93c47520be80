using Quorvane.Game;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// The three figures of the clear sky as a round: each starts before the last has ended. Their order stays the same from the
/// first bar to the last, and each has its own place: the pulse on one side, the tongs on the other, the clock between them.
/// Who counts knows where the next one comes, and flies straight. At last all three turn as one clock.
/// </summary>
internal static class StageT404
{
    private const float kJaws = 560f; // less than usual, so that whoever goes for the tongs can end them before the next figure

    [LevelScript(TrueChapter4Levels.kFolder + "stageT404_1")]
    public static void Play(StageScore stage)
    {
        TrueChapter4Settings.MoveLand(stage, up: -3f);
        stage.Bar(1).Banner();
        stage.Wave("two scouts count in")
            .One(kScout, x: 100f, y: 80f)
            .One(kScout, x: 220f, y: 80f, after: 2f);
        Round(stage, fromBar: 2, barsApart: 3);
        Round(stage, fromBar: 11, barsApart: 2);

        TrueChapter4Moods.Glare.Write(stage.Bar(18), over: StageScore.kBar);
        TrueChapter4Moods.Glare.Accent(stage);
        stage.Wave("one bar of sky: breathe").Mirror(static side => side.Garland(x: 110f, count: 8)).Bearer(x: 160f);
        Tip(stage);
        Round(stage, fromBar: 20, barsApart: 3, isOtherWay: true);
        Round(stage, fromBar: 29, barsApart: 2);
        stage.Bar(35).Wave("a bomb for who has lost count").Bearer(x: 160f);

        stage.Bar(38).WaitUntilClear(atMost: 3f * StageScore.kBar);
        stage.EnemiesLeave();
        stage.ScrollSpeed(0f, over: StageScore.kBar);
        stage.Bar(39).Wave("the land stands still, and all is one clock: end its hours before they strike").Dial(hours: 5);
        stage.Bar(50).WaitUntilClear(atMost: 4f * StageScore.kBar);
        stage.EnemiesLeave();
        stage.CollectItems();
        stage.Bar(51).End();
    }

    /// <summary>The ship looks straight down for a while.</summary>
    private static void Tip(StageScore stage) => stage.Camera(
        GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 76f, -12f), lookAt: new Point3f(0f, 0f, 8f), roll: 14f,
        over: (ushort)(2f * StageScore.kBar));

    /// <summary>A wide ring of hours turns about a hull. The ship looks through between them, and each strikes in turn.</summary>
    private static EnemyWave Dial(this EnemyWave wave, int hours)
    {
        wave.One(GmEnemyType.kE06, x: 160f, y: 15f);
        for (int i = 0; i < hours; i++)
            wave.One(GmEnemyType.kOK02, x: 160f, y: 130f, after: 2f, OK02.Circle(360f * i / hours, radius: 122f, isOtherWay: true));
        return wave;
    }

    /// <summary>Pulse, tongs, clock. The hulls hang at the edges, so that the clock has room between them.</summary>
    private static void Round(StageScore stage, int fromBar, int barsApart, bool isOtherWay = false)
    {
        Play(fromBar, "one: pulses from this side", static figure => figure
            .One(GmEnemyType.kJ01, x: -176f, y: 50f, orders: J01.KeepAside()));
        Play(fromBar + barsApart, "two: tongs on the other, and room between their jaws", static figure => figure
            .One(GmEnemyType.kE06, x: 276f, y: -10f, orders: E06.Come(life: kJaws)));
        Play(fromBar + 2 * barsApart, "three: the clock comes down between them, and strikes", static figure => figure
            .One(GmEnemyType.kOK02, x: 160f, y: 0f, orders: OK02.Circle(radius: 40f))
            .One(GmEnemyType.kOK02, x: 160f, y: 0f, orders: OK02.Circle(degrees: 180f, radius: 40f)));

        void Play(int bar, string idea, Action<EnemyWave> figure)
        {
            EnemyWave wave = stage.Bar(bar).Wave(idea);
            if (isOtherWay) wave.Mirrored(figure);
            else figure(wave);
        }
    }
}
