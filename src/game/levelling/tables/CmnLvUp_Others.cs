namespace Quorvane.Game;

/// <summary>Lives, bombs and the automatic bomb. One row a value, the levels from 0 up.</summary>
public static class CmnLvUp_Others
{
    public static readonly CmnLvUpItemSpecWork kWork_Rest = new(
        [1, 2, 3]); // m_rest

    public static readonly CmnLvUpItemSpecWork kWork_BombStock = new(
        [1, 2, 3, 4, 5]); // m_bomb_stock

    public static readonly CmnLvUpItemSpecWork kWork_SwitchPlayerType = new(
        [0, 1]); // m_can_switch_player_type

    public static readonly CmnLvUpItemSpecWork kWork_AutoBomb = new(
        [-1, 5, 4, 3, 2, 1]); // m_bomb_count_in_auto_bomb

    public static readonly CmnLvUpItemSpecWork kWork_AutoBomb_HomingLaser = new(
        [0, 1]); // m_homing_laser_at_auto_bomb

    public static readonly CmnLvUpItemSpecWork kWork_AutoBomb_Blade = new(
        [0, 1]); // m_blade_at_auto_bomb

    public static readonly CmnLvUpItemSpecWork kWork_AutoBomb_Spark = new(
        [0, 1]); // m_spark_at_auto_bomb
}
