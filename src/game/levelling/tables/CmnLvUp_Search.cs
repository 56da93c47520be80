/*
 * Sets out this ship's values by level, each table covering one upgrade and each row one field.
 * Get takes the level from 0 to 10 and the row's position, and does no clamping, so a level of 11
 * or a missing row throws. Some fields move together within a table, and their rows need to be
 * tuned as a group.
 */
namespace Quorvane.Game;

/// <summary>The Search ship. One row a value, the levels from 0 up.</summary>
public static class CmnLvUp_Search
{
    /// <summary>
    /// The second row is less than a quarter of the first, 0.5 against 2.2 at level 10. The scale
    /// rows are equal, which keeps x and y in proportion.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Search_ShotAttack = new(
        [1.3f, 1.5f, 1.6f, 1.7f, 1.8f, 1.85f, 1.9f, 1.95f, 2, 2.1f, 2.2f], // m_shot_attack_src
        [0.3f, 0.32f, 0.33f, 0.34f, 0.36f, 0.39f, 0.41f, 0.43f, 0.45f, 0.48f, 0.5f], // m_shot_attack_dest
        [0.3f, 0.33f, 0.36f, 0.39f, 0.42f, 0.45f, 0.53f, 0.57f, 0.61f, 0.65f, 0.7f], // m_shot_scale.x
        [0.3f, 0.33f, 0.36f, 0.39f, 0.42f, 0.45f, 0.53f, 0.57f, 0.61f, 0.65f, 0.7f]); // m_shot_scale.y

    public static readonly CmnLvUpItemSpecWork kWork_Search_ShotRapid = new(
        [12, 10, 9, 8, 7, 6, 4.5f, 3.5f, 3, 2.5f, 2]); // m_shot_rapid

    /// <summary>
    /// Rate × (number + 1) rises at each level although the rate itself drops at levels 3 and 10:
    /// 0.56 × 2 = 1.12 follows 1.1, and 0.46666667 × 3 = 1.4 follows 1.3.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Search_ShotNum = new(
        [0, 0, 0, 1, 1, 1, 1, 1, 1, 1, 2], // m_shot_num
        [1, 1.05f, 1.1f, 0.56f, 0.58f, 0.6f, 0.61f, 0.62f, 0.63f, 0.65f, 0.46666667f]); // m_shot_attack_rate

    public static readonly CmnLvUpItemSpecWork kWork_Search_ItemCollectRange = new(
        [35, 45, 48, 50, 52, 55, 60, 65, 70, 75, 80]); // m_item_collect_range

    /// <summary>
    /// The leading -1 is a marker and not an early frame, so a plain "smaller is sooner" comparison
    /// would misread level 0.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Search_ItemAutoCollect = new(
        [-1, 42, 39, 36, 33, 30, 25, 23, 21, 18, 15]); // m_item_auto_collect_begin_frame

    /// <summary>
    /// The second row is 0.8 of the first, rounded (0.54 gives 0.43), and scale y is about 3.75
    /// times scale x.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Search_OptionShotAttack = new(
        [0.4f, 0.45f, 0.5f, 0.54f, 0.58f, 0.62f, 0.65f, 0.68f, 0.7f, 0.72f, 0.75f], // m_option_shot_attack_src
        [0.32f, 0.36f, 0.4f, 0.43f, 0.46f, 0.5f, 0.52f, 0.54f, 0.56f, 0.58f, 0.6f], // m_option_shot_attack_dest
        [0.2f, 0.22f, 0.24f, 0.26f, 0.28f, 0.3f, 0.32f, 0.34f, 0.36f, 0.38f, 0.4f], // m_option_shot_scale.x
        [0.75f, 0.82f, 0.9f, 0.97f, 1.05f, 1.12f, 1.2f, 1.27f, 1.35f, 1.43f, 1.5f]); // m_option_shot_scale.y

    public static readonly CmnLvUpItemSpecWork kWork_Search_OptionShotRapid = new(
        [11, 9, 8, 7, 6, 5, 4, 3.5f, 3, 2.5f, 2]); // m_option_shot_rapid

    /// <summary>
    /// Equals 15 + 3 × level, which triples the speed by level 10.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Search_OptionShotSpeed = new(
        [15, 18, 21, 24, 27, 30, 33, 36, 39, 42, 45]); // m_option_search_shot_speed

    public static readonly CmnLvUpItemSpecWork kWork_Search_Search = new(
        [0.06f, 0.08f, 0.1f, 0.11f, 0.12f, 0.13f, 0.15f, 0.16f, 0.17f, 0.18f, 0.2f]); // m_option_search_rate

    /// <summary>
    /// Grows 36-fold, far beyond the other ships' m_bomb_attack rows, which end at 1.5 or less, so
    /// don't copy values between them.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Search_BombAttack = new(
        [1, 2, 3, 6, 9, 12, 18, 22, 26, 30, 36]); // m_bomb_attack

    public static readonly CmnLvUpItemSpecWork kWork_Search_BombCancelRange = new(
        [60, 64, 68, 72, 75, 80, 85, 90, 95, 100, 110]); // m_bomb_cancel_range

    public static readonly CmnLvUpItemSpecWork kWork_Search_BombDuration = new(
        [20, 30, 35, 40, 45, 50, 60, 70, 80, 90, 100]); // m_bomb_duration
}
