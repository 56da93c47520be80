using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// The minute that was lived through once comes again, but now its pauses are the danger and its dense seconds the rest.
/// Then time starts again, and takes the colours with it.
/// </summary>
internal static class StageT505
{
    private const float kMiddle = 160f;
    private const float kMinuteBars = 46f;

    /// <summary>All clocks stand. Only the hours still light up, one after the other.</summary>
    [LevelScript(TrueChapter5Levels.kFolder + "stageT505_1")]
    public static void ClocksStand(StageScore stage)
    {
        stage.ScrollSpeed(0f);
        stage.Bar(1).Banner();
        stage.Wave("twelve hours, a beat each: be where it has just struck").Dial(after: 0f).Bearer(x: 60f, after: 4f);
        stage.Bar(4).Wave("hands that don't move: their rays close the same lanes again and again")
            .Mirror(static side => side.One(GmEnemyType.kGA03, x: 70f, y: 40f, orders: GmEmySpec_GA.Face(190f)))
            .Bearer(x: 160f, after: 2f);
        stage.Bar(6).Wave("drones in step").Steps(from: 30f, to: 290f).Bearer(x: 250f, after: 4f);
        stage.Bar(8).Wave("the middle of the clock: its spokes turn to and fro, for there is no forward")
            .One(kMill, kMiddle, y: -100f)
            .Bearer(x: 60f, after: 5f);
        stage.Bar(11).Wave("the hours strike round it").Dial(after: 0f).Gunners(from: 40f, to: 160f, after: 6f)
            .Company(kWeaver, x: 240f, after: 3f);
        stage.Bar(14).Wave("and once more, backward").Mirrored(static side => side.Dial(after: 0f)).Steps(after: 2f).Company(kGunship, x: 90f, after: 4f);
        stage.Bar(17).WaitUntilClear(atMost: 4f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(18).End();
    }

    /// <summary>It goes through the figures that it had then, and whenever it takes breath others speak.</summary>
    [LevelScript(TrueChapter5Levels.kFolder + "stageT505_2")]
    public static void SecondMinute(StageScore stage)
    {
        stage.RepeatFor(kMinuteBars).ShowRepeatTime(kMinuteBars * StageScore.kBar);
        stage.Wave("the same guns, the same minute").One(GmEnemyType.kM03, kMiddle, y: 130f);
        Breath(stage.Bar(2), "before it speaks");
        Breath(stage.Bar(9), "between two rings");
        stage.Wave("a red one while it turns").Red().Help(x: 250f, after: 6f);
        Breath(stage.Bar(15), "after the rings");
        stage.Wave("a red one, and a bomb for the second half").Red().Bearer(x: 60f, after: 4f);
        TrueChapter5Moods.Blood.Write(stage.Bar(17), over: StageScore.kBar);
        TrueChapter5Moods.Blood.Accent(stage.Bar(18));
        Breath(stage.Bar(21), "while its shots hang");
        stage.Wave("a red one among them: let them all hang first").Red().Help(x: 60f, after: 6f).Bearer(x: 250f, after: 9f);
        Breath(stage.Bar(29), "behind the curtain");
        stage.Wave("the last red one, and the last bomb").Red().Bearer(x: 250f, after: 4f);
        TrueChapter5Moods.Heights.Write(stage.Bar(33), over: StageScore.kBar);
        TrueChapter5Moods.Heights.Accent(stage.Bar(34));
        Breath(stage.Bar(35), "before the end");
        stage.Wave("a red one for the densest seconds, and a bomb").Red().Help(x: 250f, after: 3f).Bearer(x: 60f, after: 7f);
        stage.Bar(39).Wave("the last lights").Help(x: 60f).Help(kMiddle, after: 6f).Help(x: 250f, after: 12f);
        stage.Bar((int)kMinuteBars, beat: 4.96f).End(); // in the last frame, or it would begin anew
    }

    /// <summary>A green cloud clears the place to grey, and what rises out of the grey is white.</summary>
    [LevelScript(TrueChapter5Levels.kFolder + "stageT505_3")]
    public static void TimeStarts(StageScore stage)
    {
        stage.HideRepeatTime().EnemiesLeave().CollectItems();
        stage.Bar(2).Wave("a cloud that winds outward: let its two halves pass on both sides")
            .One(GmEnemyType.kGC09, kMiddle, y: 150f, orders: GmEmySpec_GC.AtOnce());
        stage.Bar(6).Wave("somebody brings a bomb").Bearer(x: 60f).Mirrored(static side => side.Bearer(x: 60f, after: 8f));
        stage.Bar(9).WaitUntilClear(atMost: 14f * StageScore.kBar);
        stage.EnemiesLeave();
        stage.Bar(10).Wave("big slow shots, thin quick ones between them: no colours are left to tell them apart")
            .One(GmEnemyType.kGC10, kMiddle, y: 150f, orders: GmEmySpec_GC.AtOnce());
        stage.Bar(17).WaitUntilClear(atMost: 14f * StageScore.kBar);
        stage.ScrollSpeed(3f, over: StageScore.kBar).CollectItems();
        stage.Bar(18).End();
    }

    /// <summary>Beside the clock, where it can be reached: it takes all shots with it.</summary>
    private static EnemyWave Red(this EnemyWave wave) => wave.One(kRedOne, x: 70f, after: 2f);

    private static void Breath(StageScore stage, string idea) => stage.Wave(idea)
        .One(GmEnemyType.kK02, x: 30f, orders: K02.Hunt(speed: 2.6f))
        .Until(ApDifficulty.kNormal, static more => more
            .One(GmEnemyType.kK02, x: 290f, orders: K02.Hunt(speed: 2.6f))
            .Scouts(after: 1f))
        .Stream(GmEnemyType.kG01, kMiddle, count: By(8, 8, 8, 7, 5), everyBeats: 0.5f, after: 1f, orders: G00.Fly(amplitude: 110f));

    /// <summary>Stars in a circle. Each hangs for a second and bursts into a cross.</summary>
    private static EnemyWave Dial(this EnemyWave wave, float after)
    {
        const int hours = 12;
        const float radius = 115f;
        const float height = 170f;
        for (int hour = 0; hour < hours; hour++)
        {
            float angle = MathF.Tau * hour / hours;
            wave.One(GmEnemyType.kK01, kMiddle + radius * MathF.Sin(angle), height - radius * MathF.Cos(angle), after + hour);
        }
        return wave;
    }
}
