/*
 * Gives the numbers behind each upgrade of this ship, one CmnLvUpItemSpecWork per item, built once
 * when the class is first used. Get(level, index) finds a row by its place in the constructor
 * call, so the order of rows matters and the field names at the row ends are only notes. All rows
 * here have 11 columns, for levels 0 to 10. LevelNum looks at the first row alone, so a later row
 * that is too short would throw only once a high level is read.
 */
namespace Quorvane.Game;

/// <summary>The Homing ship. One row a value, the levels from 0 up.</summary>
public static class CmnLvUp_Homing
{
    /// <summary>
    /// Index 0 is m_shot_attack_src2; m_shot_attack_src comes at index 3. Level 2 repeats level 1
    /// in rows 3 and 4 (0.4 and 0.33), so the first three rows alone make it a gain. The last two
    /// rows never change, but without them Get would throw for indices 5 and 6.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Homing_PlyMissileAttack = new(
        [0.03f, 0.04f, 0.045f, 0.05f, 0.055f, 0.06f, 0.07f, 0.08f, 0.095f, 0.1f, 0.11f], // m_shot_attack_src2
        [0.15f, 0.16f, 0.17f, 0.18f, 0.19f, 0.2f, 0.21f, 0.22f, 0.23f, 0.24f, 0.25f], // m_shot_scale2.x
        [0.15f, 0.16f, 0.17f, 0.18f, 0.19f, 0.2f, 0.21f, 0.22f, 0.23f, 0.24f, 0.25f], // m_shot_scale2.y
        [0.35f, 0.4f, 0.4f, 0.45f, 0.5f, 0.55f, 0.6f, 0.65f, 0.7f, 0.75f, 0.8f], // m_shot_attack_src
        [0.3f, 0.33f, 0.33f, 0.35f, 0.4f, 0.45f, 0.5f, 0.55f, 0.6f, 0.65f, 0.7f], // m_shot_attack_dest
        [0.15f, 0.15f, 0.15f, 0.15f, 0.15f, 0.15f, 0.15f, 0.15f, 0.15f, 0.15f, 0.15f], // m_shot_scale.x
        [0.5f, 0.5f, 0.5f, 0.5f, 0.5f, 0.5f, 0.5f, 0.5f, 0.5f, 0.5f, 0.5f]); // m_shot_scale.y

    /// <summary>
    /// Both rows fall as the level rises. The halves need float: cut to int, 7.5 and 7 would make
    /// levels 7 and 8 equal in the first row.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Homing_PlyMissileRapid = new(
        [20, 17, 14, 12, 10, 9, 8, 7.5f, 7, 6.5f, 6], // m_shot_rapid2
        [12, 10, 9, 8, 7, 6.5f, 6, 5.5f, 5, 4.5f, 4]); // m_shot_rapid

    /// <summary>
    /// The value is a time, not a length: 40 + 2 × level, so level 10 gives 60.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Homing_PlyMissileDistance = new(
        [40, 42, 44, 46, 48, 50, 52, 54, 56, 58, 60]); // m_homing_shot_explode_time

    public static readonly CmnLvUpItemSpecWork kWork_Homing_PlyExplosionDuration = new(
        [10, 12, 14, 16, 18, 20, 21, 22, 23, 24, 25]); // m_homing_shot_explosion_duration

    /// <summary>
    /// The first row stays near three quarters of the second, as 48 to 64 at level 10, so change
    /// them together.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Homing_PlyExplosionSize = new(
        [22, 26, 27, 28, 30, 32, 38, 40, 42, 44, 48], // m_homing_shot_explosion_rect
        [30, 35, 37, 38, 40, 42, 50, 53, 56, 59, 64]); // m_homing_shot_explosion_size

    public static readonly CmnLvUpItemSpecWork kWork_Homing_ItemCollectRange = new(
        [30, 36, 42, 48, 54, 60, 66, 72, 80, 90, 100]); // m_item_collect_range

    /// <summary>
    /// The -1 at level 0 lies outside the falling run from 55 to 30 and is no frame number, so
    /// don't interpolate from it.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Homing_ItemAutoCollect = new(
        [-1, 55, 53, 51, 49, 47, 44, 41, 38, 35, 30]); // m_item_auto_collect_begin_frame

    public static readonly CmnLvUpItemSpecWork kWork_Homing_OptMissileAttack = new(
        [0.2f, 0.22f, 0.24f, 0.26f, 0.28f, 0.3f, 0.32f, 0.34f, 0.36f, 0.38f, 0.4f], // m_option_shot_attack
        [0.15f, 0.17f, 0.19f, 0.21f, 0.23f, 0.25f, 0.3f, 0.33f, 0.36f, 0.39f, 0.45f], // m_option_shot_scale.x
        [0.1f, 0.12f, 0.14f, 0.16f, 0.18f, 0.2f, 0.25f, 0.28f, 0.31f, 0.34f, 0.4f]); // m_option_shot_scale.y

    public static readonly CmnLvUpItemSpecWork kWork_Homing_OptMissileRapid = new(
        [130, 123, 116, 112, 108, 105, 102, 99, 96, 93, 90]); // m_option_shot_rapid

    public static readonly CmnLvUpItemSpecWork kWork_Homing_OptExplosionDuration = new(
        [25, 30, 32, 34, 36, 38, 40, 42, 44, 46, 50]); // m_option_homing_shot_explosion_duration

    /// <summary>
    /// Here the first row is about 0.86 of the second, as 110 to 128 at level 10.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Homing_OptExplosionSize = new(
        [55, 69, 71, 75, 78, 82, 86, 90, 95, 102, 110], // m_option_homing_shot_explosion_rect
        [64, 80, 83, 87, 91, 95, 100, 105, 110, 118, 128]); // m_option_homing_shot_explosion_size

    /// <summary>
    /// Equals level × 0.2, so level 0 adds nothing.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Homing_OptMissileAim = new(
        [0, 0.2f, 0.4f, 0.6f, 0.8f, 1, 1.2f, 1.4f, 1.6f, 1.8f, 2]); // m_option_homing_shot_aim_by

    /// <summary>
    /// Only the attack grows; the constant 30 still has to be there for index 1.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Homing_BombAttack = new(
        [0.25f, 0.3f, 0.35f, 0.4f, 0.45f, 0.5f, 0.6f, 0.65f, 0.7f, 0.75f, 0.85f], // m_bomb_attack
        [30, 30, 30, 30, 30, 30, 30, 30, 30, 30, 30]); // m_bomb_homing_explode_time

    public static readonly CmnLvUpItemSpecWork kWork_Homing_BombCancelRange = new(
        [30, 35, 37, 39, 42, 45, 50, 55, 60, 65, 70]); // m_bomb_cancel_range

    public static readonly CmnLvUpItemSpecWork kWork_Homing_BombExplosionDuration = new(
        [15, 17, 18, 19, 20, 22, 24, 25, 26, 28, 30]); // m_bomb_homing_explosion_duration

    /// <summary>
    /// The first row is three quarters of the second, rounded to whole numbers: 225 to 300 at level
    /// 10.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Homing_BombExplosionSize = new(
        [112, 120, 128, 135, 142, 150, 165, 180, 195, 210, 225], // m_bomb_homing_explosion_rect
        [150, 160, 170, 180, 190, 200, 220, 240, 260, 280, 300]); // m_bomb_homing_explosion_size

    public static readonly CmnLvUpItemSpecWork kWork_Homing_BombDuration = new(
        [35, 45, 50, 55, 60, 70, 75, 80, 85, 90, 95]); // m_bomb_duration
}
