using System.Runtime.InteropServices;

namespace Quorvane.App;

/// <summary>The settings, the ship that the player chose and the play time, as they lie in the file.</summary>
[StructLayout(LayoutKind.Explicit, Size = kSize)]
public partial struct SYS_SAVE_DATA_SYSTEM_RAW
{
    public const int kSize = 1024;
    private const int kUsedSize = 241;

    /// <summary>Frames, over all runs of the application.</summary>
    [FieldOffset(0)] public ulong m_play_time;

    /// <summary>The play time from which the title offers its video bonus again.</summary>
    [FieldOffset(8)] public ulong m_ads_bonus_time;
    [FieldOffset(16)] public uint m_others_flag;
    [FieldOffset(20)] public uint m_info_dialog_flag;
    [FieldOffset(24)] public InlineArray32<uint> m_lv_up_new_flag;

    // The game's rectangle on the screen, per cent.
    [FieldOffset(152)] public Vector2 m_view_scale;
    [FieldOffset(160)] public Vector2 m_view_offset;

    // The virtual buttons: places in 1/512 of the screen, sizes in per cent.
    [FieldOffset(168)] public InlineArray2<ushort> m_switch_button_pos;
    [FieldOffset(172)] public InlineArray2<ushort> m_bomb_button_pos;
    [FieldOffset(176)] public InlineArray2<ushort> m_sp0_button_pos;
    [FieldOffset(180)] public InlineArray2<ushort> m_sp1_button_pos;
    [FieldOffset(184)] public ushort m_switch_button_scale;
    [FieldOffset(186)] public ushort m_bomb_button_scale;
    [FieldOffset(188)] public ushort m_sp0_button_scale;
    [FieldOffset(190)] public ushort m_sp1_button_scale;

    [FieldOffset(192)] public short m_hud_offset_y;
    [FieldOffset(194)] public short m_hud_sp_bar_offset_x;
    [FieldOffset(196)] public short m_hud_sp_bar_offset_y;
    [FieldOffset(198)] public short m_hud_pause_offset_x;
    [FieldOffset(200)] public short m_hud_pause_offset_y;
    [FieldOffset(202)] public ushort m_hud_pause_scale;
    [FieldOffset(204)] public byte m_aspect_type;
    [FieldOffset(205)] public byte m_resolution_type;
    [FieldOffset(206)] public byte m_hud_is_inside;
    [FieldOffset(207)] public byte m_hud_sp_bar_type;
    [FieldOffset(208)] public byte m_graphics_quality;
    [FieldOffset(209)] public byte m_is_conserve_battery;
    [FieldOffset(210)] public byte m_is_disp_touch;
    [FieldOffset(211)] public byte m_language;

    [FieldOffset(212)] public byte m_touch_sensitivity;
    [FieldOffset(213)] public byte m_left_tap_sensitivity;
    [FieldOffset(214)] public byte m_left_tap_count;
    [FieldOffset(215)] public byte m_right_swipe_sensitivity;
    [FieldOffset(216)] public byte m_player_type_switch_type;
    [FieldOffset(217)] public byte m_bomb_control_type;
    [FieldOffset(218)] public byte m_sp_control_type;
    [FieldOffset(219)] public byte m_is_move_filter;
    [FieldOffset(220)] public byte m_bgm_vol;
    [FieldOffset(221)] public byte m_se_vol;
    [FieldOffset(222)] public byte m_is_rated;
    [FieldOffset(223)] public byte m_play_time_bonus_count;

    /// <summary>Buttons for shot, bomb, both specials, ship switch and slow.</summary>
    [FieldOffset(224)] public InlineArray6<sbyte> m_key_config;
    [FieldOffset(230)] public byte m_key_shot_with_slow;

    [FieldOffset(232)] public InlineArray2<sbyte> m_player_type;
    [FieldOffset(234)] public InlineArray2<sbyte> m_sp_type;
    [FieldOffset(236)] public byte m_is_auto_bomb;
    [FieldOffset(237)] public byte m_chapter_difficulty;
    [FieldOffset(238)] public byte m_challenge_difficulty;
    [FieldOffset(239)] public byte m_initial_rank;
    [FieldOffset(240)] public byte m_level_up_ply_type;

    public readonly bool IsAheadOf(in SYS_SAVE_DATA_SYSTEM_RAW other) => m_play_time > other.m_play_time;
}
