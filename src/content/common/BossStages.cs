using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>How stages with a boss begin and end, whichever chapter they belong to.</summary>
internal static class BossStages
{
    private const int kFadeFrames = 40;

    /// <summary>
    /// The ship flies in as always; then the music dies, and the alarm is all that is heard. Whoever flies ahead of a boss
    /// doesn't wait for it.
    /// </summary>
    [LevelScript("stage_warning_boss")]
    public static void Warn(StageScore stage)
    {
        stage.StoreBackground();
        stage.Bar(1).Banner();
        stage.Bar(1, beat: 3f).Wave("two scouts on the way: it is near")
            .One(kScout, x: 90f, y: 80f)
            .One(kScout, x: 230f, y: 120f, after: 2f);
        stage.Bar(2).StopMusic(fadeOut: kFadeFrames);
        stage.Bar(2, beat: 3f).BossWarning();
        stage.Bar(3, beat: 3f).Wave("its outriders dive out of the alarm, and a trickle follows you")
            .Mirror(static side => side.Stream(kDiver, x: 50f, count: By(3, 4, 6, 8, 10), everyBeats: 0.5f))
            .Row(GmEnemyType.kA05, from: (70f, 70f), to: (250f, 100f), count: By(1, 1, 2, 2, 2), everyBeats: 2f);
        stage.Bar(5, beat: 4f).End();
    }

    /// <summary>
    /// A long fight needs lanterns with bombs on its way, by turns on the left and right, and perhaps somebody who comes with
    /// each of them, at once: whatever comes later than the lantern misses the boss' end.
    /// </summary>
    public static void HelpUntilClear(
        StageScore stage, int lanterns, float barsPerLantern, float left, Action<EnemyWave>? company = null)
    {
        float right = SysScreen.kGameWorldSize.X - left;
        for (int i = 0; i < lanterns; i++)
        {
            stage.WaitUntilClear(atMost: barsPerLantern * StageScore.kBar);
            EnemyWave help = stage.Wave("a bomb for the next act").BesideBoss().Bearer(kLantern, i % 2 == 0 ? left : right);
            company?.Invoke(help);
        }
        stage.WaitUntilClear();
    }

    /// <summary>The sky from before the fight comes back.</summary>
    [LevelScript("stage_settings_boss")]
    public static void Restore(StageScore stage) => stage.Settings().RestoreBackground(over: StageScore.kBar);

    [LevelScript("TrueChapter/stage_settings_boss")]
    public static void RestoreTrue(StageScore stage) => Restore(stage);

    /// <summary>One bar without a shot, in which all that the boss left flies to the ship.</summary>
    [LevelScript("stage_clear_wait")]
    public static void WaitForClear(StageScore stage)
    {
        stage.WaitUntilClear();
        stage.CollectItems();
        stage.Bar(2).End();
    }
}
