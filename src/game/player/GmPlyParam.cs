namespace Quorvane.Game;

/// <summary>What the levelling of the ship amounts to in a play.</summary>
public sealed class GmPlyParam
{
    /// <summary>By ship type: items made of cancelled shots come by themselves.</summary>
    public readonly bool[] m_can_item_auto_collect_in_bomb = new bool[6];
    public bool m_can_switch_player_type = true;
    public bool m_bomb_shield_plus;
}
