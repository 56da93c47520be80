/*
 * Lists what each upgrade level of this ship is worth, for shots, options, item collection and
 * bombs. A reader asks a table for Get(level, index), and the index counts the rows from the top,
 * so inserting or swapping rows changes what existing indices return. Levels run from 0 to 10 in
 * each row. Several rows are tied to a neighbour by a fixed ratio, which has to be kept by hand
 * because nothing computes it.
 */
namespace Quorvane.Game;

/// <summary>The LockOn ship. One row a value, the levels from 0 up.</summary>
public static class CmnLvUp_LockOn
{
    /// <summary>
    /// The second row is half the first, rounded to two places (0.73 gives 0.37), and scale y is
    /// exactly half of scale x.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_LockOn_ShotAttack = new(
        [0.7f, 0.73f, 0.76f, 0.79f, 0.82f, 0.85f, 0.88f, 0.91f, 0.94f, 0.97f, 1], // m_shot_attack_src
        [0.35f, 0.37f, 0.38f, 0.4f, 0.41f, 0.43f, 0.44f, 0.46f, 0.47f, 0.49f, 0.5f], // m_shot_attack_dest
        [0.2f, 0.22f, 0.24f, 0.26f, 0.28f, 0.3f, 0.32f, 0.34f, 0.36f, 0.38f, 0.4f], // m_shot_scale.x
        [0.1f, 0.11f, 0.12f, 0.13f, 0.14f, 0.15f, 0.16f, 0.17f, 0.18f, 0.19f, 0.2f]); // m_shot_scale.y

    public static readonly CmnLvUpItemSpecWork kWork_LockOn_ShotRapid = new(
        [12, 10, 9, 8, 7, 6, 4.5f, 3.5f, 3, 2.5f, 2]); // m_shot_rapid

    /// <summary>
    /// When the number goes from 0 to 1 at level 3, the rate falls from 1.1 to 0.56. With number +
    /// 1 as the factor that is 1.12, so the step is still a small gain.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_LockOn_ShotNum = new(
        [0, 0, 0, 1, 1, 1, 1, 1, 1, 1, 2], // m_shot_num
        [1, 1.05f, 1.1f, 0.56f, 0.58f, 0.6f, 0.61f, 0.62f, 0.63f, 0.65f, 0.7f]); // m_shot_attack_rate

    /// <summary>
    /// The second row is about five sevenths of the first: 0.7 gives 0.5 at level 10. Both scale
    /// rows are equal, so the proportions stay the same.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_LockOn_ExShotAttack = new(
        [0.45f, 0.48f, 0.51f, 0.54f, 0.57f, 0.59f, 0.61f, 0.63f, 0.65f, 0.67f, 0.7f], // m_shot_attack_src2
        [0.32f, 0.34f, 0.36f, 0.39f, 0.41f, 0.42f, 0.44f, 0.45f, 0.46f, 0.48f, 0.5f], // m_shot_attack_dest2
        [0.2f, 0.23f, 0.26f, 0.29f, 0.32f, 0.35f, 0.38f, 0.41f, 0.44f, 0.47f, 0.5f], // m_shot_scale2.x
        [0.2f, 0.23f, 0.26f, 0.29f, 0.32f, 0.35f, 0.38f, 0.41f, 0.44f, 0.47f, 0.5f]); // m_shot_scale2.y

    public static readonly CmnLvUpItemSpecWork kWork_LockOn_ExShotRapid = new(
        [10, 9, 8, 7, 6, 5, 4, 3.5f, 3, 2.5f, 2]); // m_shot_rapid2

    public static readonly CmnLvUpItemSpecWork kWork_LockOn_ItemCollectRange = new(
        [15, 25, 28, 30, 32, 35, 40, 45, 50, 55, 60]); // m_item_collect_range

    /// <summary>
    /// Level 0 has -1 in place of a frame; from level 1 on, the frames fall from 42 to 15.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_LockOn_ItemAutoCollect = new(
        [-1, 42, 39, 36, 33, 30, 25, 23, 21, 18, 15]); // m_item_auto_collect_begin_frame

    /// <summary>
    /// The first two rows are equal at each level, so a change to one needs the same change in the
    /// other. Scale y stays at 2 while x grows fourfold, from 0.05 to 0.2.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_LockOn_OptShotAttack = new(
        [0.35f, 0.38f, 0.41f, 0.44f, 0.47f, 0.5f, 0.52f, 0.54f, 0.56f, 0.58f, 0.6f], // m_option_shot_attack_src
        [0.35f, 0.38f, 0.41f, 0.44f, 0.47f, 0.5f, 0.52f, 0.54f, 0.56f, 0.58f, 0.6f], // m_option_shot_attack_dest
        [0.05f, 0.06f, 0.07f, 0.08f, 0.09f, 0.1f, 0.12f, 0.14f, 0.16f, 0.18f, 0.2f], // m_option_shot_scale.x
        [2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2]); // m_option_shot_scale.y

    public static readonly CmnLvUpItemSpecWork kWork_LockOn_OptionShotRapid = new(
        [12, 10, 8, 7, 6, 5, 4, 3.5f, 3, 2.5f, 2]); // m_option_shot_rapid

    public static readonly CmnLvUpItemSpecWork kWork_LockOn_OptionMoveSpeed = new(
        [0.05f, 0.07f, 0.09f, 0.11f, 0.13f, 0.15f, 0.16f, 0.17f, 0.18f, 0.19f, 0.2f]); // m_option_lock_on_move_rate

    public static readonly CmnLvUpItemSpecWork kWork_LockOn_OptionSearchRange = new(
        [250, 280, 300, 320, 340, 350, 370, 390, 410, 430, 450]); // m_option_lock_on_search_range

    /// <summary>
    /// The attack stands still at levels 1 and 6 (0.3 and 0.5), and there the second row drops
    /// instead, from 5 to 4 and from 4 to 3. Flattening that row would leave those levels with
    /// little or no gain.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_LockOn_BombAttack = new(
        [0.3f, 0.3f, 0.35f, 0.4f, 0.45f, 0.5f, 0.5f, 0.55f, 0.6f, 0.65f, 0.75f], // m_bomb_attack
        [5, 4, 4, 4, 4, 4, 3, 3, 3, 3, 3], // m_bomb_lock_on_shot_rapid
        [0.5f, 0.5f, 0.6f, 0.6f, 0.7f, 0.7f, 0.8f, 0.8f, 0.9f, 0.9f, 1], // m_bomb_lock_on_shot_scale.x
        [0.75f, 0.8f, 0.8f, 0.9f, 0.9f, 1.05f, 1.05f, 1.2f, 1.2f, 1.35f, 1.5f]); // m_bomb_lock_on_shot_scale.y

    /// <summary>
    /// Changes only at levels 3, 6 and 10; the levels between repeat the value before them.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_LockOn_BombShotNum = new(
        [0, 0, 0, 1, 1, 1, 2, 2, 2, 2, 3]); // m_bomb_shot_num

    public static readonly CmnLvUpItemSpecWork kWork_LockOn_BombCancelRange = new(
        [30, 40, 45, 50, 60, 70, 80, 90, 100, 110, 120]); // m_bomb_cancel_range

    public static readonly CmnLvUpItemSpecWork kWork_LockOn_BombDuration = new(
        [25, 30, 35, 40, 45, 50, 55, 60, 65, 70, 80]); // m_bomb_duration
}
