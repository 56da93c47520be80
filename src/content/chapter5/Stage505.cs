/*
 * Writes three scripts onto a StageScore: Approach leads up to one long fight, Minute holds a
 * single kM03 for a fixed 46 bars, and Silence sends the last waves past afterwards. Each moves
 * along the score with Bar and hangs waves there, and the after values shift single enemies within
 * a wave. The scripts lean on each other: Approach brings the scroll to 0 and Silence raises it
 * again, and the time that Minute shows is hidden by Silence.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>A clock on both edges, a carrier in the middle, and nothing else in the world for one minute.</summary>
internal static class Stage505
{
    /// <summary>
    /// The repeat, the time shown and the bar of End in Minute are all taken from this number, so
    /// they stay in step when it changes. The light change at bar 31 is not, and has to be moved by
    /// hand.
    /// </summary>
    private const int kMinuteBars = 46; // its last attack is over by then

    [LevelScript(Chapter5Levels.kFolder + "stage505_1")]
    public static void Approach(StageScore stage)
    {
        stage.ScrollSpeed(2f);
        stage.Bar(1).Banner();
        stage.Wave("rays like the hands of a clock: go round with them").Hands(x: 60f).Steps(from: 60f, to: 260f, after: 2f);
        stage.Bar(4).Wave("the other hand, and drones between them")
            .Mirrored(static side => side.Hands(x: 60f))
            .Steps(from: 280f, to: 60f).Guards(after: 1f);
        stage.Bar(6).Wave("sentries who count the bars")
            .One(kScout, x: 90f, y: 60f).One(kSentry, x: 230f, y: 90f, after: 2f).Marksmen(from: 280f, to: 180f, after: 4f)
            .Rings(x: 160f)
            .Bursts(x: 110f, after: 3f)
            .From(ApDifficulty.kNormal, static more => more.One(kGunship, x: 160f, y: -90f, after: 5f))
            .From(ApDifficulty.kHard, static more => more.One(GmEnemyType.kJ01, x: -60f, y: 20f, after: 1f));
        // Mirror sets both sides, x and 320 - x: hands at 100 and 220, steps from 30 to 130 and
        // from 290 to 190. Mirrored, as in bar 4, sets the reflected side alone, so that hand
        // stands at 260.
        stage.Bar(8).Wave("both hands meet at the top of the hour")
            .Mirror(static side => side.Hands(x: 100f).Steps(from: 30f, to: 130f, after: 2f))
            .Guards(after: 3f);
        stage.Bar(11).Wave("the last who may still pass")
            .Mirror(static side => side.One(kFlower, x: 60f, orders: A03.Glide()).Steps(from: 30f, to: 130f, after: 2f))
            .Rings(x: 160f, after: 1f)
            .Bursts(x: 90f, after: 4f);
        // The limit keeps an enemy that nobody shoots from holding up the script for more than
        // three bars.
        stage.Bar(14).WaitUntilClear(atMost: 3f * StageScore.kBar);
        stage.CollectItems().ScrollSpeed(0f, over: StageScore.kBar);
        stage.Bar(15).End();
    }

    /// <summary>It stays for its minute, whoever is faster only waits.</summary>
    [LevelScript(Chapter5Levels.kFolder + "stage505_2")]
    public static void Minute(StageScore stage)
    {
        stage.RepeatFor(kMinuteBars).NoExtraEnemies();
        stage.ShowRepeatTime(kMinuteBars * StageScore.kBar);
        Chapter5Moods.Minute.Write(stage, over: 2f * StageScore.kBar);
        stage.Wave("streams, rings, swarms that hang, a curtain, and at last a lane that turns")
            .One(GmEnemyType.kM03, x: 160f, y: 150f);
        Chapter5Moods.Minute.Accent(stage.Bar(4));
        // The change starts at bar 31 and takes eight bars, so the new light is complete at bar
        // 39, well before the end.
        Chapter5Moods.Embers.Write(stage.Bar(31), over: 8f * StageScore.kBar);
        stage.Bar(kMinuteBars, beat: 4.96f).End(); // in its last frame, so that nothing comes twice
    }

    [LevelScript(Chapter5Levels.kFolder + "stage505_3")]
    public static void Silence(StageScore stage)
    {
        stage.HideRepeatTime().CollectItems();
        Chapter5Moods.Night.Write(stage, over: 2f * StageScore.kBar);
        stage.ScrollSpeed(1.5f, over: 2f * StageScore.kBar);
        stage.Wave("turrets fall past, and whatever is in them")
            .Row(GmEnemyType.kOA02, (60f, -40f), (260f, -40f), count: 5, everyBeats: 1f)
            .Mirror(static side => side.One(kSentry, x: 50f, y: 80f));
        stage.Bar(3).Wave("drones look for their carrier").Mirror(static side => side.Steps(from: 30f, to: 140f)).Steps(from: 280f, to: 40f, after: 4f)
            .Rings(x: 220f, after: 2f)
            .From(ApDifficulty.kNormal, static more => more.One(kGunship, x: 90f, y: -60f, after: 1f))
            .Marksmen(from: 40f, to: 140f, after: 6f);
        // The row of bar 1 run backwards, from 260 to 60. Five turrets one beat apart need four
        // beats from first to last.
        stage.Bar(5).Wave("the rest of it").Row(GmEnemyType.kOA02, (260f, -40f), (60f, -40f), count: 5, everyBeats: 1f).Rings(x: 100f, after: 2f)
            .Bursts(x: 70f, after: 1f);
        stage.Bar(7).Wave("and drones that give up")
            .Mirror(static side => side.Steps(from: 30f, to: 140f))
            .Garland(x: 160f, count: 10, after: 2f);
        stage.Bar(11).WaitUntilClear(atMost: 4f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(12).End();
    }

    /// <summary>A post whose ray sweeps.</summary>
    private static EnemyWave Hands(this EnemyWave wave, float x) => wave
        .One(GmEnemyType.kGA03, x, orders: GA03.Sweep(180f))
        .One(GmEnemyType.kGA03, x, y: -110f, after: 2f, orders: GmEmySpec_GA.Face(158f));
}
