/*
 * Holds the numbers the Wide ship takes on as it levels up, for its shot, its options, its item
 * collecting and its bomb. Where a table has several rows, one level picks the same column from
 * each, so the rows must stay equally long; here they have eleven entries, for levels 0 to 10.
 */
namespace Quorvane.Game;

/// <summary>The Wide ship. One row a value, the levels from 0 up.</summary>
public static class CmnLvUp_Wide
{
    /// <summary>
    /// Two rows follow from others: dest is 0.6 of src (2.0 gives 1.2, 3.5 gives 2.1) and scale.y
    /// is four times scale.x (0.15 gives 0.6). Change them together to keep the proportions.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Wide_ShotAttack = new(
        [2.0f, 2.2f, 2.4f, 2.6f, 2.8f, 3.0f, 3.1f, 3.2f, 3.3f, 3.4f, 3.5f], // m_shot_attack_src
        [1.2f, 1.32f, 1.44f, 1.56f, 1.68f, 1.8f, 1.86f, 1.92f, 1.98f, 2.04f, 2.1f], // m_shot_attack_dest
        [0.15f, 0.17f, 0.18f, 0.2f, 0.21f, 0.22f, 0.24f, 0.26f, 0.27f, 0.28f, 0.3f], // m_shot_scale.x
        [0.6f, 0.68f, 0.72f, 0.8f, 0.84f, 0.88f, 0.96f, 1.04f, 1.08f, 1.12f, 1.2f]); // m_shot_scale.y

    /// <summary>
    /// Falls as the level rises, unlike the attack rows.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Wide_ShotRapid = new(
        [12, 10, 8, 7, 6, 5, 4, 3.5f, 3, 2.5f, 2]); // m_shot_rapid

    /// <summary>
    /// The rate drops when the number goes up. From level 1 on, rate times (number + 1) still
    /// climbs: 0.6 x 2 = 1.2 at level 5, about 0.407 x 3 = 1.22 at level 6.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Wide_ShotNum = new(
        [0, 0, 0, 1, 1, 1, 2, 2, 2, 2, 3], // m_shot_num
        [0, 1.05f, 1.1f, 0.56f, 0.58f, 0.6f, 0.40666667f, 0.41333333f, 0.42f, 0.4333333f, 0.35f]); // m_shot_attack_rate

    public static readonly CmnLvUpItemSpecWork kWork_Wide_ItemCollectRange = new(
        [15, 25, 28, 30, 32, 35, 40, 45, 50, 55, 60]); // m_item_collect_range

    /// <summary>
    /// Level 0 holds -1, outside the falling series of 45 to 20 that starts at level 1.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Wide_ItemAutoCollect = new(
        [-1, 45, 43, 41, 39, 37, 34, 31, 28, 25, 20]); // m_item_auto_collect_begin_frame

    public static readonly CmnLvUpItemSpecWork kWork_Wide_OptionShotAttack = new(
        [0.2f, 0.23f, 0.26f, 0.29f, 0.32f, 0.35f, 0.38f, 0.41f, 0.44f, 0.47f, 0.5f], // m_option_shot_attack_src
        [0.15f, 0.18f, 0.2f, 0.22f, 0.25f, 0.27f, 0.29f, 0.32f, 0.34f, 0.36f, 0.38f], // m_option_shot_attack_dest
        [0.2f, 0.2f, 0.2f, 0.25f, 0.25f, 0.25f, 0.3f, 0.3f, 0.3f, 0.3f, 0.3f], // m_option_shot_scale.x
        [0.4f, 0.45f, 0.5f, 0.55f, 0.6f, 0.7f, 0.8f, 0.9f, 1.0f, 1.1f, 1.2f]); // m_option_shot_scale.y

    /// <summary>
    /// From level 4 on an entry is about 0.8 of the one before, as 6.1 x 0.8 = 4.88. The fractions
    /// matter: cut to whole numbers, 3.9 and 3.12 would be the same.
    /// </summary>
    public static readonly CmnLvUpItemSpecWork kWork_Wide_OptionShotRapid = new(
        [12, 10, 9, 8.5f, 7.62f, 6.1f, 4.88f, 3.9f, 3.12f, 2.5f, 2]); // m_option_shot_rapid

    public static readonly CmnLvUpItemSpecWork kWork_Wide_OptionShotNum = new(
        [0, 0, 0, 1, 1, 1, 1, 1, 1, 1, 2], // m_option_shot_num
        [1, 1.05f, 1.1f, 1.12f, 1.16f, 1.2f, 1.22f, 1.24f, 1.26f, 1.3f, 0.7f]); // m_option_shot_attack_rate

    public static readonly CmnLvUpItemSpecWork kWork_Wide_BombAttack = new(
        [0.1f, 0.12f, 0.15f, 0.18f, 0.21f, 0.25f, 0.3f, 0.35f, 0.4f, 0.45f, 0.5f]); // m_bomb_attack

    public static readonly CmnLvUpItemSpecWork kWork_Wide_BombSize = new(
        [45, 50, 55, 60, 65, 70, 73, 76, 79, 82, 90]); // m_bomb_cancel_range

    public static readonly CmnLvUpItemSpecWork kWork_Wide_BombDuration = new(
        [25, 28, 31, 33, 35, 37, 40, 42, 44, 47, 50]); // m_bomb_duration
}
