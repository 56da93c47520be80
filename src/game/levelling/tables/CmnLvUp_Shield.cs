/*
 * Provides this ship's upgrade values, looked up by level and then by row position through
 * CmnLvUpItemSpecWork. Rows cover levels 0 to 10, except in the last table, which has levels 0 and
 * 1 only, so callers should go by LevelNum and not assume 11. The bomb upgrades here concern
 * cancel ranges, invincibility and the shield; no table sets m_bomb_attack or m_bomb_duration.
 */
namespace Quorvane.Game;

/// <summary>The Shield ship. One row a value, the levels from 0 up.</summary>
public static class CmnLvUp_Shield
{
    /// <summary>
    /// The second row is about 11/15 of the first (0.75 gives 0.55), and scale y is 2.8 times scale
    /// x, rounded: 0.25 gives 0.7.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Shield_ShotAttack = new(
        [0.4f, 0.44f, 0.48f, 0.52f, 0.56f, 0.6f, 0.63f, 0.66f, 0.69f, 0.72f, 0.75f], // m_shot_attack_src
        [0.29f, 0.32f, 0.35f, 0.38f, 0.41f, 0.44f, 0.46f, 0.48f, 0.51f, 0.53f, 0.55f], // m_shot_attack_dest
        [0.1f, 0.13f, 0.14f, 0.15f, 0.16f, 0.17f, 0.2f, 0.21f, 0.22f, 0.23f, 0.25f], // m_shot_scale.x
        [0.28f, 0.36f, 0.39f, 0.42f, 0.45f, 0.48f, 0.56f, 0.59f, 0.62f, 0.64f, 0.7f]); // m_shot_scale.y

    public static readonly CmnLvUpItemSpecWork kWork_Shield_ShotRapid = new(
        [12, 10, 8, 7, 6, 5, 4, 3.5f, 3, 2.5f, 2]); // m_shot_rapid

    /// <summary>
    /// The rate falls at levels 3 and 10 because the number rises there; times number + 1 it goes
    /// on from 1.1 to 1.12 and from 1.3 to 1.4.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Shield_ShotNum = new(
        [0, 0, 0, 1, 1, 1, 1, 1, 1, 1, 2], // m_shot_num
        [1, 1.05f, 1.1f, 0.56f, 0.58f, 0.6f, 0.61f, 0.62f, 0.63f, 0.65f, 0.46666667f]); // m_shot_attack_rate

    public static readonly CmnLvUpItemSpecWork kWork_Shield_ItemCollectRange = new(
        [35, 45, 48, 50, 52, 55, 60, 65, 70, 75, 80]); // m_item_collect_range

    /// <summary>
    /// -1 at level 0 is a marker; the frames begin at level 1 with 35.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Shield_ItemAutoCollect = new(
        [-1, 35, 33, 31, 29, 27, 24, 21, 18, 15, 10]); // m_item_auto_collect_begin_frame

    /// <summary>
    /// The second row is three quarters of the first, so rounding makes levels 8 and 9 both 0.41.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Shield_OptShotAttack = new(
        [0.36f, 0.39f, 0.41f, 0.43f, 0.45f, 0.48f, 0.5f, 0.53f, 0.54f, 0.55f, 0.56f], // m_option_shot_attack_src
        [0.27f, 0.29f, 0.31f, 0.32f, 0.34f, 0.36f, 0.38f, 0.4f, 0.41f, 0.41f, 0.42f], // m_option_shot_attack_dest
        [0.15f, 0.17f, 0.19f, 0.21f, 0.22f, 0.23f, 0.25f, 0.26f, 0.27f, 0.28f, 0.3f], // m_option_shot_scale.x
        [0.33f, 0.37f, 0.41f, 0.46f, 0.48f, 0.5f, 0.54f, 0.56f, 0.59f, 0.61f, 0.65f]); // m_option_shot_scale.y

    public static readonly CmnLvUpItemSpecWork kWork_Shield_OptionShotRapid = new(
        [12, 10, 8, 7, 5, 4, 3, 2.5f, 2.35f, 2.25f, 2]); // m_option_shot_rapid

    /// <summary>
    /// Rate × (number + 1) grows by 0.1 a level, from 1 to 2. At level 5 the number becomes 1 and
    /// the rate drops from 1.4 to 0.75, which gives 1.5.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Shield_OptionShotNum = new(
        [0, 0, 0, 0, 0, 1, 1, 1, 1, 1, 1], // m_option_shot_num
        [1, 1.1f, 1.2f, 1.3f, 1.4f, 0.75f, 0.8f, 0.85f, 0.9f, 0.95f, 1]); // m_option_shot_attack_rate

    public static readonly CmnLvUpItemSpecWork kWork_Shield_BombCancelRange = new(
        [120, 140, 160, 180, 200, 220, 240, 250, 260, 280, 300]); // m_bomb_cancel_range

    public static readonly CmnLvUpItemSpecWork kWork_Shield_BombInvincibleDuration = new(
        [60, 65, 70, 75, 80, 85, 100, 105, 110, 115, 120]); // m_bomb_shield_broken_invincible_frame

    public static readonly CmnLvUpItemSpecWork kWork_Shield_BombCancelRangeAtBroken = new(
        [50, 70, 90, 110, 130, 140, 160, 180, 200, 220, 240]); // m_bomb_shield_broken_cancel_radius

    /// <summary>
    /// A switch kept as a float: 0 before the upgrade, 1 after it. Level 2 would throw.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Shield_BombShieldPlus = new(
        [0, 1]); // m_bomb_shield_plus
}
