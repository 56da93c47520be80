/*
 * Counters and flags record how boss fights went: parts, grades destroyed, bosses that left, and
 * special feats. Game code reports events through the Notify methods and reads the totals through
 * the getters. The fight with the fourth boss's remix also keeps its own record of idle time,
 * which NotifyNoControlFrame feeds for as long as NotifyStartBoss04Re has the battle flag set.
 */
namespace Quorvane.Game;

public sealed partial class GmStats
{
    private int m_boss_breakable_parts_created_count;
    private int m_boss_parts_destroyed_count;
    private int m_boss_suicide_count;
    private int m_destroy_boss_count_by_bomb;
    private int m_destroy_boss_count_by_spark_and_bomb;
    private int m_destroy_last_grade_boss_count;

    /// <summary>
    /// These two are flags, not counters: reporting the feat again changes nothing.
    /// </summary>
    private bool m_destroy_boss02re02_no_respawn;
    private bool m_destroy_boss02re_mini_at_the_same_time;
    private int m_defeat_boss02_triangle_attack_count;

    private bool m_is_boss04re_battle;
    private float m_boss04re_no_control_frame_max;
    /// <summary>
    /// The part of the current stretch that is left out, because it lies before the fight.
    /// </summary>
    private float m_boss04re_no_control_frame_begin;

    public void NotifyCreateBossBreakableParts() => m_boss_breakable_parts_created_count++;

    public void NotifyDestroyBossParts() => m_boss_parts_destroyed_count++;

    public int GetCreateBossBreakablePartsCount() => m_boss_breakable_parts_created_count;

    public int GetDestroyBossPartsCount() => m_boss_parts_destroyed_count;

    /// <summary>Once for each grade.</summary>
    public void NotifyDestroyBoss(bool isLastGrade, GmStatsDestroyFlag cause)
    {
        // Counted whatever the cause, hence before the return below.
        if (isLastGrade) m_destroy_last_grade_boss_count++;
        // Only kBomb is tested here, whereas CountCause takes kAutoBomb as a bomb too. A spark
        // without kBomb therefore leaves both bomb counts alone.
        if ((cause & GmStatsDestroyFlag.kBomb) == 0) return;
        m_destroy_boss_count_by_bomb++;
        if ((cause & GmStatsDestroyFlag.kSpark) != 0) m_destroy_boss_count_by_spark_and_bomb++;
    }

    public int GetDestroyBossCountByBomb() => m_destroy_boss_count_by_bomb;

    public int GetDestroyBossCountBySparkAndBomb() => m_destroy_boss_count_by_spark_and_bomb;

    public int GetDestroyLastGradeBossCount() => m_destroy_last_grade_boss_count;

    /// <summary>It left by itself.</summary>
    public void NotifyBossSuicide() => m_boss_suicide_count++;

    public int GetBossSuicideCount() => m_boss_suicide_count;

    // Feats against the second boss's remix

    public void NotifyDestroyBoss02Re02NoRespawn() => m_destroy_boss02re02_no_respawn = true;

    public bool IsDestroyBoss02Re02NoRespawn() => m_destroy_boss02re02_no_respawn;

    public void NotifyDestroyBoss02ReMiniAtTheSameTime() => m_destroy_boss02re_mini_at_the_same_time = true;

    public bool IsDestroyBoss02ReMiniAtTheSameTime() => m_destroy_boss02re_mini_at_the_same_time;

    public void NotifyDefeatBoss02ReTriangleAttack() => m_defeat_boss02_triangle_attack_count++;

    public int GetDefeatBoss02ReTriangleAttack() => m_defeat_boss02_triangle_attack_count;

    // Patience against the fourth boss's remix

    public void NotifyStartBoss04Re()
    {
        m_is_boss04re_battle = true;
        m_boss04re_no_control_frame_max = 0f;
        // Takes the longest stretch reported so far as the base, so a stretch that runs on past it
        // counts only with the frames beyond it.
        m_boss04re_no_control_frame_begin = m_no_control_frame_max;
    }

    /// <summary>
    /// Stops the recording but keeps the maximum, which can still be read until the next start
    /// clears it.
    /// </summary>
    public void NotifyEndBoss04Re() => m_is_boss04re_battle = false;

    /// <summary>The longest stretch without input during the fight, in frames.</summary>
    public float GetNoControlFrameInBoss04Re() => m_boss04re_no_control_frame_max;

    private void NotifyNoControlFrameInBoss04Re(float frames)
    {
        // Reports grow while the player stays idle, so one below the base means input came in
        // between. With a base of 200, a report of 260 counts 60; after input, a report of 90 sets
        // the base to 0 and counts 90.
        if (frames < m_boss04re_no_control_frame_begin) m_boss04re_no_control_frame_begin = 0f; // a new stretch began
        m_boss04re_no_control_frame_max =
            MathF.Max(m_boss04re_no_control_frame_max, frames - m_boss04re_no_control_frame_begin);
    }
}
