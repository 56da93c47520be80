/*
 * Checks how a stage written as a StageScore becomes an SLV_HEAD script, and what
 * LevelScriptChecker reports. The sound cases go through Write, which runs the score through a
 * StageSheet and returns the script, whose entries and enemies are then compared with worked
 * numbers. The refused ones hand the sheet straight to the checker and compare the complete list
 * of messages, so an extra complaint fails a test as much as a missing one.
 */
using Quorvane.App;
using Quorvane.Content;
using Quorvane.Game;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Tests.Content;

public class StageScoreTests
{
    private const GmEnemyType kKind = GmEnemyType.kA00;

    [Fact]
    public void EveryScriptOfTheGameIsSound() => Assert.Empty(LevelScriptChecker.CheckAll());

    [Fact]
    public void BarsAndBeatsBecomeFrames()
    {
        // Places round from the start of the script, so errors do not pile up. A beat lasts 150/7
        // frames and a bar has four: bar 2 plus two beats is beat 6, 128.57 or 129 frames, the
        // next enemy comes at 150, and beat 3 of bar 3 is ten beats in, at 214.
        SLV_HEAD script = Write(stage =>
        {
            stage.Bar(2).Wave("").Stream(kKind, x: 60f, count: 2, everyBeats: 1f, after: 2f);
            stage.Bar(3, beat: 3f).End();
            stage.Bar(1001).End(); // further than one entry can reach
        });
        Assert.Equal([129, 150, 214, 85714], TimesOf(script));
    }

    [Fact]
    public void DifficultiesShareWhatTheyHaveInCommonAndKeepItsOrder()
    {
        // A flag has one bit for each difficulty, and 0 stands for all of them. kHard is bit 3,
        // hence 2/8; By gives 3 to the first three (1+2+4=7) and 4 to the last two (8+16=24). What
        // is shared stays a single entry, and the wait still parts the waves.
        SLV_HEAD script = Write(stage =>
        {
            EnemyWave wave = stage.Wave("").One(kKind, 1f);
            if (Difficulty == ApDifficulty.kHard) wave.One(kKind, 2f);
            stage.WaitUntilClear();
            stage.Wave("").One(kKind, By(3f, 3f, 3f, 4f, 4f)).One(kKind, 5f);
        });
        Assert.Equal("1 2/8 wait 4/24 3/7 5", string.Join(' ', script.root.Select(entry =>
            (entry.type == SLVObjectType.kWait ? "wait" : script.enemy[entry.id].pos.X.ToString())
            + (entry.difficulty_flag == 0 ? "" : $"/{entry.difficulty_flag}"))));
    }

    [Fact]
    public void AMirroredWaveComesFromTheOtherSideAndTurnsTheOtherWay()
    {
        // The field is 320 wide, so x becomes 320 - x and a heading of 90 becomes 270. A goal is
        // kept as a share of the field: 80 of 320 is 0.25, mirrored 0.75, while its height stays.
        SLV_HEAD script = Write(stage => stage.Wave("").Mirror(side => side
            .One(kKind, 60f, orders: EnemyOrders.Heading(90f, 7f))
            .One(kKind, 0f, orders: EnemyOrders.GoTo(80f, 120f))));
        Assert.Equal(
            [(60f, 90f, 7f), (0f, 0.25f, 0.25f), (260f, 270f, 7f), (320f, 0.75f, 0.25f)],
            script.root.Select(entry => script.enemy[entry.id]).Select(e => (e.pos.X, e.work0, e.work1)));
    }

    [Fact]
    public void AMapIsDrawnAsItIsSeen()
    {
        // The last line drawn is stored first, so row 1 is the upper one here, and the short line
        // is filled up with blanks.
        SMP_HEAD map = LevelMaps.Draw(_ => GmMapChipType.kDispFillRect_FG, " x", "x");
        Assert.Equal([1, 0, 0, 1], map.chip_types);
        Assert.Equal(1, map.GetType(1, 1));
    }

    /// <summary>
    /// A message opens with the place: the bar, "at the top" before any bar is set, or "the whole",
    /// then the name of the wave. Four repeated bars take 16 beats, 342.86 or 343 frames, so bar 9
    /// is out of reach.
    /// </summary>
    public static TheoryData<string, Action<StageScore>> Impossible => new()
    {
        { "the whole: is empty", _ => { } },
        { "bar 2: stands behind a later bar", stage => stage.Bar(3).Banner().Bar(2).Banner() },
        { "bar 3 \"idea\": there is no enemy 999", stage => stage.Bar(3).Wave("idea").One((GmEnemyType)999, 0f) },
        { "at the top \"\": kA00 appears far outside, at (9000, -40)", stage => stage.Wave("").One(kKind, 9000f) },
        { "at the top \"\": 0 times kA00", stage => stage.End().Wave("").Stream(kKind, 1f, By(0, 1, 1, 1, 1), 1f) },
        { "bar 5: there is no music \"NOISE\"", stage => stage.Bar(5).Music("NOISE") },
        { "bar 5: waits for enemy 7, which never comes", stage => stage.Bar(5).WaitUntilGone(7) },
        { "the whole: there is no map \"moon\"", stage => stage.Map("moon").End() },
        { "the whole: repeats what takes no time", stage => stage.RepeatFor(4f).Banner() },
        { "bar 9: is never reached, the script ends after 343 frames", stage => stage.RepeatFor(4f).Bar(9).Banner() },
        { "the whole: is not the same for all difficulties", stage => stage.RepeatFor(By(1f, 2f, 2f, 2f, 2f)).Bar(1, 2f).End() },
        { "bar 2: settings take no time and have no enemies", stage => stage.Settings().Bar(2).Banner() },
    };

    [Theory]
    [MemberData(nameof(Impossible))]
    public void ImpossibleScriptsAreRefusedWithTheirPlace(string problem, Action<StageScore> write) =>
        Assert.Equal([problem], LevelScriptChecker.FindProblems(new StageSheet(write), "folder/script"));

    [Fact]
    public void AStageNeedsItsScriptsAndSomethingToPlay()
    {
        // The first script does not exist, and the second exists but cannot be the last; both are
        // reported, not just the first problem.
        var spec = new STG_LEVEL_SPEC(new("nowhere"), new("Chapter/101-110/_stage101_110_settings00"));
        Assert.Equal(
            [
                "SLV/nowhere: there is no such script",
                "1-1: ends with SLV/Chapter/101-110/_stage101_110_settings00, which only prepares a script behind it",
            ],
            LevelScriptChecker.CheckStage("1-1", "SLV/", spec));
    }

    private static SLV_HEAD Write(Action<StageScore> write) => new StageSheet(write).ToScript();

    /// <summary>
    /// Delays count from the entry before. One of 65535 only carries the time on, so it is added
    /// but not listed: the last end, 85500 frames after its predecessor, needs one of these and
    /// 19965 more.
    /// </summary>
    private static IEnumerable<int> TimesOf(SLV_HEAD script)
    {
        int time = 0;
        foreach (SLV_OBJECT entry in script.root)
        {
            time += entry.time;
            if (entry.time < ushort.MaxValue) yield return time;
        }
    }
}
