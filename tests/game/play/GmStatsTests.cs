/*
 * Checks the counters of a play on a bare GmStats, without a room or a running game. xUnit builds
 * the class anew for each test case, so m_stats starts empty and the tests share nothing. Each
 * test sends notifications in the order a play would and then reads the totals, because several
 * results depend on what was notified before.
 */
using Quorvane.Game;

namespace Quorvane.Tests.Game;

public class GmStatsTests
{
    private const GmStatsDestroyFlag kSparkAndAutoBomb = GmStatsDestroyFlag.kSpark | GmStatsDestroyFlag.kAutoBomb;

    private readonly GmStats m_stats = new();

    [Fact]
    public void TheScoreOfAStageBeginsWithThatOfTheRun()
    {
        m_stats.Setup(initialScore: 1000, highScore: 1100, continueCount: 2);
        m_stats.NotifyAddScore(250);
        Assert.Equal((1250ul, 250ul), (m_stats.GetScore(), m_stats.GetStageScore()));
        // Reading the high score is what compares 1250 with the old 1100 and raises the flag, so
        // the order of these three lines matters.
        Assert.False(m_stats.IsNewHighScore()); // nobody has looked yet
        Assert.Equal(1250ul, m_stats.GetHighScore());
        Assert.True(m_stats.IsNewHighScore());
        // The continue adds one to the two carried over, making 3 for the run but 1 for this
        // stage, and the reset clears the score.
        m_stats.NotifyContinue(isReset: true);
        Assert.Equal((0ul, 3, 1), (m_stats.GetScore(), m_stats.GetContinueCount(), m_stats.GetStageContinueCount()));
    }

    [Fact]
    public void TheMultiplierIsCappedButItsTotalGrowsOn()
    {
        m_stats.NotifyAddScoreMulti(9999f);
        m_stats.NotifyAddScoreMulti(50f);
        // 9999 + 50 = 10049 goes into the total in full, while the multiplier in use stops at
        // about 9999.9.
        Assert.Equal(9999.9f, m_stats.GetScoreMulti(), 0.01f);
        Assert.Equal(10049f, m_stats.GetScoreMultiTotal());
    }

    [Fact]
    public void AKillCountsForEachOfItsCauses()
    {
        m_stats.NotifyCreateEnemy(isGround: true);
        m_stats.NotifyCreateStageObj(isGround: false);
        Assert.Equal(0f, m_stats.GetDestructionRate());
        // Enemies and stage objects share one rate, so one kill out of two gives 0.5. The two
        // flags of this single kill raise all five counters below.
        m_stats.NotifyDestroyEnemy(isGround: true, kSparkAndAutoBomb);
        Assert.Equal(0.5f, m_stats.GetDestructionRate());
        Assert.Equal(1, m_stats.GetDestroyGroundObjCountAll());
        Assert.All(
            new[]
            {
                m_stats.GetDestroyCountByBomb(), m_stats.GetDestroyCountByAutoBomb(), m_stats.GetDestroyCountBySpark(),
                m_stats.GetDestroyCountBySparkAndBomb(), m_stats.GetDestroyCountBySparkAndExtra(),
            },
            count => Assert.Equal(1, count));
        // Spark with time has a counter of its own and leaves the one for spark with extra at 1.
        m_stats.NotifyDestroyStageObj(isGround: false, GmStatsDestroyFlag.kSpark | GmStatsDestroyFlag.kTime);
        Assert.Equal((1, 1), (m_stats.GetDestroyCountBySparkAndTime(), m_stats.GetDestroyCountBySparkAndExtra()));
    }

    [Fact]
    public void LargeItemsCountFiveAndBombsApart()
    {
        m_stats.NotifyGetItem(GmItemType.kScore_01);
        m_stats.NotifyGetItem(GmItemType.kScore_00);
        m_stats.NotifyGetItem(GmItemType.kBomb);
        // 5 for the large item and 1 each for the small one and the bomb make 7; the bomb is also
        // counted by itself.
        Assert.Equal((7, 1), (m_stats.GetItemCountAll(), m_stats.GetBombItemCount()));
    }

    [Fact]
    public void PatienceInTheFightCountsFromItsStart()
    {
        m_stats.NotifyNoControlFrame(100f);
        m_stats.NotifyStartBoss04Re();
        // The argument is the length of the current stretch so far, so the fight is credited with
        // 160 - 100 = 60.
        m_stats.NotifyNoControlFrame(160f); // the same stretch goes on
        Assert.Equal(60f, m_stats.GetNoControlFrameInBoss04Re());
        // A smaller value than before means a new stretch. It began inside the fight, so its 90
        // count in full and beat the 60.
        m_stats.NotifyNoControlFrame(1f);
        m_stats.NotifyNoControlFrame(90f);
        m_stats.NotifyEndBoss04Re();
        m_stats.NotifyNoControlFrame(500f);
        Assert.Equal((90f, 500f), (m_stats.GetNoControlFrameInBoss04Re(), m_stats.GetNoControlFrame()));
    }

    [Fact]
    public void ARepeatedPartRemembersItsFirstMiss()
    {
        m_stats.NotifyStartRepeatTime(600f);
        m_stats.NotifyRepeatTime(480f);
        // The argument of NotifyRepeatTime is the time left: 600 - 480 = 120 frames, or 2 seconds,
        // had passed at the bomb. Later time no longer counts.
        m_stats.NotifyUseBomb();
        m_stats.NotifyRepeatTime(60f);
        Assert.Equal(2f, m_stats.GetRepeatTimeNoMissNoBombSec());
    }
}
