/*
 * Supplies this ship's upgrade values as tables that callers read with Get(level, index), the
 * index being the row's position. Each row runs over levels 0 to 10, and a table's rows must keep
 * equal lengths because LevelNum checks just the first. Switches and counts are stored as floats
 * beside the real fractions.
 */
namespace Quorvane.Game;

/// <summary>The Laser ship. One row a value, the levels from 0 up.</summary>
public static class CmnLvUp_Laser
{
    /// <summary>
    /// The second row is three quarters of the first, rounded to two places: 0.55 gives 0.41 at
    /// level 2.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Laser_ShotAttack = new(
        [0.4f, 0.45f, 0.55f, 0.65f, 0.7f, 0.75f, 0.8f, 0.85f, 0.9f, 0.95f, 1], // m_shot_attack_src
        [0.3f, 0.34f, 0.41f, 0.49f, 0.53f, 0.56f, 0.6f, 0.64f, 0.68f, 0.71f, 0.75f]); // m_shot_attack_dest

    /// <summary>
    /// Falls to 1 without reaching 0. Cut to int, levels 8 to 10 (1.5, 1.25, 1) would all be the
    /// same.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Laser_ShotRapid = new(
        [12, 9, 6, 4.5f, 4, 3, 2.5f, 2, 1.5f, 1.25f, 1]); // m_shot_rapid

    /// <summary>
    /// The rate drops where the number steps up, so that rate × (number + 1) keeps climbing: 1.1 at
    /// level 2, 0.56 × 2 = 1.12 at level 3, 0.35 × 4 = 1.4 at level 10. Change both rows together.
    /// The shot scale sits here, at indices 2 and 3, not with the attack.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Laser_ShotNum = new(
        [0, 0, 0, 1, 1, 1, 2, 2, 2, 2, 3], // m_shot_num
        [1, 1.05f, 1.1f, 0.56f, 0.58f, 0.6f, 0.40666667f, 0.41333333f, 0.42f, 0.4333333f, 0.35f], // m_shot_attack_rate
        [0.2f, 0.22f, 0.24f, 0.3f, 0.32f, 0.34f, 0.4f, 0.42f, 0.44f, 0.46f, 0.52f], // m_shot_scale.x
        [0.43f, 0.48f, 0.52f, 0.65f, 0.69f, 0.74f, 0.87f, 0.91f, 0.95f, 1, 1.13f]); // m_shot_scale.y

    public static readonly CmnLvUpItemSpecWork kWork_Laser_ItemCollectRange = new(
        [15, 25, 28, 30, 32, 35, 40, 45, 50, 55, 60]); // m_item_collect_range

    /// <summary>
    /// Level 0 holds the marker -1; real frames start with 45 at level 1.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Laser_ItemAutoCollect = new(
        [-1, 45, 43, 41, 39, 37, 34, 31, 28, 25, 20]); // m_item_auto_collect_begin_frame

    /// <summary>
    /// The second row is a switch, 0 up to level 5 and 1 from level 6, where the attack also jumps
    /// from 0.15 to 0.18.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Laser_OptionShotAttack = new(
        [0.1f, 0.11f, 0.12f, 0.13f, 0.14f, 0.15f, 0.18f, 0.19f, 0.2f, 0.22f, 0.25f], // m_option_shot_attack_src
        [0, 0, 0, 0, 0, 0, 1, 1, 1, 1, 1]); // m_option_laser_penetrate

    public static readonly CmnLvUpItemSpecWork kWork_Laser_LaserWidth = new(
        [1, 2, 2.5f, 3, 3.5f, 4, 5, 6, 7, 8, 9]); // m_option_laser_width

    public static readonly CmnLvUpItemSpecWork kWork_Laser_BombAttack = new(
        [0.5f, 0.6f, 0.7f, 0.8f, 0.9f, 1, 1.1f, 1.2f, 1.3f, 1.4f, 1.5f]); // m_bomb_attack

    /// <summary>
    /// Named for width, but the row is m_bomb_cancel_range.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Laser_BombWidth = new(
        [25, 35, 40, 45, 50, 55, 70, 76, 82, 90, 100]); // m_bomb_cancel_range

    public static readonly CmnLvUpItemSpecWork kWork_Laser_BombMoveMax = new(
        [0.5f, 0.6f, 0.7f, 0.8f, 0.9f, 1, 1.2f, 1.4f, 1.6f, 1.8f, 2]); // m_bomb_laser_move_max

    public static readonly CmnLvUpItemSpecWork kWork_Laser_BombDuration = new(
        [25, 28, 31, 33, 35, 37, 40, 42, 44, 47, 50]); // m_bomb_duration
}
