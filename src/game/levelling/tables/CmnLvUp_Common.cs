namespace Quorvane.Game;

/// <summary>What all ships share. One row a value, the levels from 0 up.</summary>
public static class CmnLvUp_Common
{
    public static readonly CmnLvUpItemSpecWork kWork_OptionNum = new(
        [0, 1, 2, 3, 4, 5]); // m_option_num

    public static readonly CmnLvUpItemSpecWork kWork_ItemAutoCollectInBomb = new(
        [0, 1]); // m_can_item_auto_collect_in_bomb
}
