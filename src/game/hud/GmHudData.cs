namespace Quorvane.Game;

/// <summary>The values that the HUD shows. The play writes them right before each update of the HUD.</summary>
public sealed class GmHudData
{
    private const int kSpSlotNum = 4;

    public ulong m_score;

    /// <summary>Per cent that points gain.</summary>
    public float m_score_multi;
    public ulong m_high_score;
    public bool m_is_new_high_score;
    public int m_item;
    public ulong m_stage_score;
    public ulong m_next_extend;
    public float m_time_sec;

    /// <summary>0 to 1.</summary>
    public float m_dest_rate;
    public int m_ply_rest;
    public int m_bomb_stock;

    /// <summary>0 to 1: how near the next enemy that carries a bomb is.</summary>
    public float m_bomb_carrier_rate;

    // By special slot, in frames; empty slots keep what they had.
    public readonly float[] m_sp_cool_time = new float[kSpSlotNum];
    public readonly float[] m_sp_cool_time_max = new float[kSpSlotNum];
    public readonly bool[] m_sp_is_weakened = new bool[kSpSlotNum];
}
