/*
 * Each destroyed enemy or stage object arrives here once, through NotifyDestroyEnemy or
 * NotifyDestroyStageObj, with flags for its causes. CountCause raises one counter for each cause
 * that is set, and CountSpark adds the combinations when the spark flag is among them. Causes can
 * overlap, so the counters may add up to more than the number destroyed, and a kill without any of
 * these flags raises none.
 */
namespace Quorvane.Game;

// What destroyed the enemies that count. The spark is the time of the hyper special.
public sealed partial class GmStats
{
    private int m_destroy_count_by_bomb;
    private int m_destroy_count_by_auto_bomb;
    private int m_destroy_count_by_spark;
    private int m_destroy_count_by_spark_and_bomb;
    private int m_destroy_count_by_blade;
    private int m_destroy_count_by_homing_laser;
    private int m_destroy_count_by_time;
    private int m_destroy_count_by_spark_and_hlaser;
    private int m_destroy_count_by_spark_and_blade;
    /// <summary>
    /// A sum over the bomb, laser and blade combinations, not a count of enemies.
    /// </summary>
    private int m_destroy_count_by_spark_and_extra;
    private int m_destroy_count_by_spark_and_time;

    private void CountCause(GmStatsDestroyFlag cause)
    {
        // Either flag makes it a bomb, and both together still count once. Automatic bombs are
        // then counted again by themselves, so that counter is a part of this one.
        bool isByBomb = (cause & (GmStatsDestroyFlag.kBomb | GmStatsDestroyFlag.kAutoBomb)) != 0;
        bool isByHomingLaser = (cause & GmStatsDestroyFlag.kHomingLaser) != 0;
        bool isByBlade = (cause & GmStatsDestroyFlag.kBlade) != 0;
        bool isByTime = (cause & GmStatsDestroyFlag.kTime) != 0;
        if (isByBomb) m_destroy_count_by_bomb++;
        if ((cause & GmStatsDestroyFlag.kAutoBomb) != 0) m_destroy_count_by_auto_bomb++;
        if (isByHomingLaser) m_destroy_count_by_homing_laser++;
        if (isByBlade) m_destroy_count_by_blade++;
        if (isByTime) m_destroy_count_by_time++;
        // Bomb, blade and spark together raise the bomb, blade and spark counts by 1, both spark
        // combinations by 1, and the extra count by 2.
        if ((cause & GmStatsDestroyFlag.kSpark) != 0) CountSpark(isByBomb, isByHomingLaser, isByBlade, isByTime);
    }

    private void CountSpark(bool isByBomb, bool isByHomingLaser, bool isByBlade, bool isByTime)
    {
        m_destroy_count_by_spark++;
        if (isByBomb) CountSparkAndExtra(ref m_destroy_count_by_spark_and_bomb);
        if (isByHomingLaser) CountSparkAndExtra(ref m_destroy_count_by_spark_and_hlaser);
        if (isByBlade) CountSparkAndExtra(ref m_destroy_count_by_spark_and_blade);
        // Time has its own combination but stays out of the extra count, so it doesn't go through
        // CountSparkAndExtra.
        if (isByTime) m_destroy_count_by_spark_and_time++;
    }

    /// <summary>
    /// Takes the combination's counter by reference, so that it and the shared extra count rise
    /// together.
    /// </summary>
    private void CountSparkAndExtra(ref int count)
    {
        count++;
        m_destroy_count_by_spark_and_extra++;
    }

    /// <summary>Automatic bombs too.</summary>
    public int GetDestroyCountByBomb() => m_destroy_count_by_bomb;

    public int GetDestroyCountByAutoBomb() => m_destroy_count_by_auto_bomb;

    public int GetDestroyCountBySpark() => m_destroy_count_by_spark;

    public int GetDestroyCountByBlade() => m_destroy_count_by_blade;

    public int GetDestroyCountByHomingLaser() => m_destroy_count_by_homing_laser;

    public int GetDestroyCountByTime() => m_destroy_count_by_time;

    public int GetDestroyCountBySparkAndBomb() => m_destroy_count_by_spark_and_bomb;

    public int GetDestroyCountBySparkAndHomingLaser() => m_destroy_count_by_spark_and_hlaser;

    public int GetDestroyCountBySparkAndBlade() => m_destroy_count_by_spark_and_blade;

    /// <summary>With a bomb, a homing laser or the blade; two of them count twice.</summary>
    public int GetDestroyCountBySparkAndExtra() => m_destroy_count_by_spark_and_extra;

    public int GetDestroyCountBySparkAndTime() => m_destroy_count_by_spark_and_time;
}
