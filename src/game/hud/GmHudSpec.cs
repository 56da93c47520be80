namespace Quorvane.Game;

/// <summary>How the player arranged the HUD. Offsets in app-view units, scales in per cent.</summary>
public struct GmHudSpec
{
    /// <summary>Drawn within the game's rectangle instead of along the edges of the screen.</summary>
    public bool m_is_inside;
    public short m_offset_y;

    /// <summary>An <see cref="App.ApSpBarDispType"/>.</summary>
    public byte m_sp_bar_type;
    public short m_sp_bar_offset_x;
    public short m_sp_bar_offset_y;
    public short m_pause_offset_x;
    public short m_pause_offset_y;
    public ushort m_pause_scale;
    public ushort m_switch_scale;
    public ushort m_bomb_scale;
    public ushort m_sp0_scale;
    public ushort m_sp1_scale;
}
