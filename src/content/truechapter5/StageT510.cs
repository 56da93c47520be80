using Quorvane.Audio;
using Quorvane.Game;
using static Quorvane.Content.EnemyNames;
using static Quorvane.Content.StageLooks;

namespace Quorvane.Content;

/// <summary>
/// What hung over the stairs was the sun of all true chapters. Before it goes dark it runs through all their days once more,
/// and somebody from each of them is there. Then shadows vanish for the first time, and the last one comes out of it.
/// </summary>
internal static class StageT510
{
    private const float kMiddle = 160f;
    private const float kBelow = 610f;
    private const int kFirstDay = 2; // bars
    private const int kBarsPerDay = 3;
    private const int kDark = 19;

    private static readonly StageLook s_day = TrueChapters[4] with
    {
        Kinds = GmStageDrawTypeFlag.kHexRing3D,
        Top = Rgb(0xFFF0D8), Bottom = Rgb(0xF0B8A0), Light = Rgb(0xFFF0E0), Floor = Rgb(0xE0B0A8, 0.6f), Lines = Rgb(0xFFFFFF, 0.5f),
    };

    [LevelScript(TrueChapter5Levels.kFolder + "stageT510_1")]
    public static void Begin(StageScore stage)
    {
        Stage510.Arrive(stage, TrueChapters[4]);
        RunThroughDays(stage);
        Stage510.GoDark(stage, kDark);
        stage.Bar(kDark + 6).WaitUntilLeft(1); // the core
        stage.Wave("small ones, until the ring is there").BesideBoss().Breakers(x: 50f, after: 2f)
            .Mirror(static side => side.Bearer(kLantern, x: 100f, after: 4f));
        BossStages.HelpUntilClear(
            stage.Bar(kDark + 8), lanterns: 16, barsPerLantern: 6f, left: 50f, static company => company
                .Bearer(kLantern, kMiddle).Bearer(kLantern, kMiddle, y: -160f).One(kWeaver, x: 110f).One(kGunship, x: 230f));
        LetThemGo(stage);
    }

    /// <summary>Each day is three bars long, and takes everybody along who is still there.</summary>
    private static void RunThroughDays(StageScore stage)
    {
        Dawn(stage, day: 0).Wave("morning over the roofs: streams rise at both edges")
            .Mirror(static side => side.Stream(GmEnemyType.kC05, x: 14f, count: 4, everyBeats: 1f, y: kBelow))
            .Breakers(x: 60f, y: 90f)
            .Scouts(after: 2f);
        Dawn(stage, day: 1).Wave("noon in the town: a ladder, and steps on its rungs")
            .One(GmEnemyType.kD03, x: 130f, y: -120f)
            .One(GmEnemyType.kD03, x: 200f, y: -40f, after: 2f)
            .Mirror(static side => side.One(GmEnemyType.kA25, x: 50f, y: 50f, after: 1f));
        Dawn(stage, day: 2).Wave("the belt: wheels against each other")
            .Mirror(static side => side.One(kMill, x: 70f, y: -120f))
            .Bearer(kMiddle, after: 2f);
        Dawn(stage, day: 3).Wave("the plain: ribbons from both sides")
            .One(GmEnemyType.kE00, x: 60f, y: -60f, orders: E00.Come(heading: 165f))
            .One(GmEnemyType.kE00, x: 260f, y: -60f, after: 4f, orders: E00.Come(heading: 195f));
        Dawn(stage, day: 4).Wave("the stair: walls that wait on each step")
            .One(GmEnemyType.kJ03, kMiddle, y: -60f)
            .Mirror(static side => side.Bearer(x: 60f, after: 2f))
            .One(kRedOne, x: 70f, after: 6f);
        stage.Bar(kDark - 1).WaitUntilClear(atMost: 3f * StageScore.kBar);
        stage.EnemiesLeave().CollectItems().ScrollSpeed(1.5f, over: StageScore.kBar);
    }

    private static StageScore Dawn(StageScore stage, int day)
    {
        stage.Bar(kFirstDay + day * kBarsPerDay);
        Shine(stage, TrueChapters[day], GmStageDrawTypeFlag.kCube3D, over: StageScore.kBeat);
        return stage.EnemiesLeave().ScrollSpeed(3f + 2f * day, over: StageScore.kBar);
    }

    /// <summary>
    /// When its fire has burnt out, the days pass by, and nobody fires any more. Behind the last one it is light.
    /// </summary>
    private static void LetThemGo(StageScore stage)
    {
        stage.CollectItems();
        const int afterFire = kDark + 13;
        stage.Bar(afterFire).Wave("only light").Mirror(static side => side.Garland(x: 70f, count: 10));
        for (int day = 0; day < TrueChapters.Length; day++)
        {
            stage.Bar(afterFire + day / 2, beat: 1f + day % 2 * 2f);
            Shine(stage, TrueChapters[day], GmStageDrawTypeFlag.kHexRing3D, over: 2f * StageScore.kBeat);
        }
        s_day.Write(stage.Bar(afterFire + 3), over: StageScore.kBar);
        stage.CollectItems();
        stage.Bar(afterFire + 5).End();
    }

    private static void Shine(StageScore stage, StageLook look, GmStageDrawTypeFlag kinds, float over)
    {
        (look with { Kinds = kinds, Place = null }).Write(stage, over);
        stage.Sound(CmnSeType.kTone);
    }
}
