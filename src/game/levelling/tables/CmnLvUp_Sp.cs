/*
 * Holds the numbers the special weapons take on as they level up. A row is read by level: the
 * first entry belongs to level 0, so an eleven-entry row ends at level 10 and a row of 0 and 1
 * ends at level 1. Several weapons borrow the common duration and gauge tables instead of having
 * their own, and the borrowed names refer to the same object.
 */
namespace Quorvane.Game;

/// <summary>The special weapons. One row a value, the levels from 0 up.</summary>
public static class CmnLvUp_Sp
{
    public static readonly CmnLvUpItemSpecWork kWork_Sp_Available = new([0, 1]);

    public static readonly CmnLvUpItemSpecWork kWork_Sp_Duration = new(
        [120, 150, 170, 190, 210, 230, 250, 260, 270, 280, 300]);

    /// <summary>
    /// Climbs by 0.1 a level up to 0.8 at level 6, then by 0.05 to reach 1.0 at level 10.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Sp_RecoveryGauge = new(
        [0.2f, 0.3f, 0.4f, 0.5f, 0.6f, 0.7f, 0.8f, 0.85f, 0.9f, 0.95f, 1.0f]);

    public static readonly CmnLvUpItemSpecWork kWork_Sp_Spark_Attack = new(
        [1.1f, 1.14f, 1.18f, 1.22f, 1.26f, 1.3f, 1.34f, 1.38f, 1.42f, 1.46f, 1.5f]); // m_sp_spark_attack

    public static readonly CmnLvUpItemSpecWork kWork_Sp_Spark_CancelRange = new(
        [80, 100, 120, 140, 160, 180, 200, 220, 240, 260, 280]); // m_sp_spark_cancel_range

    /// <summary>
    /// Static fields are set from top to bottom, so the common tables must stand above the names
    /// that borrow them; below, these would be null.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Sp_Spark_Duration = kWork_Sp_Duration;
    public static readonly CmnLvUpItemSpecWork kWork_Sp_Spark_RecoveryGauge = kWork_Sp_RecoveryGauge;

    public static readonly CmnLvUpItemSpecWork kWork_Sp_Spark_ItemAutoCollect = new(
        [0, 1]); // m_sp_spark_item_auto_collect

    /// <summary>
    /// The two rows are a pair and must keep the same length, with the minimum below the maximum:
    /// level 5 gives 20 to 40, level 6 gives 30 to 45.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Sp_Barrier_CancelRange = new(
        [20, 20, 20, 20, 20, 20, 30, 30, 30, 30, 30], // m_sp_barrier_cancel_range_min
        [30, 32, 34, 36, 38, 40, 45, 50, 55, 60, 70]); // m_sp_barrier_cancel_range_max

    public static readonly CmnLvUpItemSpecWork kWork_Sp_Barrier_Duration = kWork_Sp_Duration;
    public static readonly CmnLvUpItemSpecWork kWork_Sp_Barrier_RecoveryGauge = kWork_Sp_RecoveryGauge;

    public static readonly CmnLvUpItemSpecWork kWork_Sp_HomingLaser_Attack = new(
        [2, 4, 5, 6, 7, 7.5f, 8, 8.5f, 9, 9.5f, 10]); // m_sp_homing_laser_attack

    /// <summary>
    /// Levels 3 and 4 both give 4; at that step only the attack grows, from 6 to 7.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Sp_HomingLaser_LaserNum = new(
        [1, 2, 3, 4, 4, 5, 6, 7, 8, 9, 10]); // m_sp_homing_laser_num

    public static readonly CmnLvUpItemSpecWork kWork_Sp_HomingLaser_RecoveryGauge = kWork_Sp_RecoveryGauge;

    public static readonly CmnLvUpItemSpecWork kWork_Sp_Blade_Attack = new(
        [1, 1.5f, 1.7f, 2, 2.3f, 2.5f, 3, 3.5f, 4, 4.5f, 5], // m_sp_blade_impact_attack
        [1, 1.1f, 1.2f, 1.3f, 1.4f, 1.5f, 1.6f, 1.7f, 1.8f, 1.9f, 2]); // m_sp_blade_attack

    public static readonly CmnLvUpItemSpecWork kWork_Sp_Blade_AttackRange = new(
        [0, 0.3f, 0.6f, 0.8f, 1, 1.2f, 1.4f, 1.6f, 1.8f, 2, 2.2f]); // m_sp_blade_range

    public static readonly CmnLvUpItemSpecWork kWork_Sp_Blade_RecoveryGauge = kWork_Sp_RecoveryGauge;

    public static readonly CmnLvUpItemSpecWork kWork_Sp_Time_CancelRange = new(
        [50, 60, 70, 80, 90, 100, 110, 120, 130, 140, 150]); // m_sp_time_cancel_range

    public static readonly CmnLvUpItemSpecWork kWork_Sp_Time_Duration = kWork_Sp_Duration;
    public static readonly CmnLvUpItemSpecWork kWork_Sp_Time_RecoveryGauge = kWork_Sp_RecoveryGauge;

    /// <summary>
    /// Not the common duration: this row is longer at every level, 150 against 120 at level 0 and
    /// 360 against 300 at level 10.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Sp_Decoy_Duration = new(
        [150, 170, 190, 210, 230, 250, 270, 290, 310, 330, 360]); // m_sp_decoy_duration

    public static readonly CmnLvUpItemSpecWork kWork_Sp_Decoy_RecoveryGauge = kWork_Sp_RecoveryGauge;
}
