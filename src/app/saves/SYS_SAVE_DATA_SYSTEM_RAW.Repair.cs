/*
 * Checks a loaded system record field by field against fixed limits and puts the default in place
 * of what lies outside them. Repair handles the two values that depend on other data itself, then
 * passes the record and the defaults to one helper for each group of settings, and ends with the
 * bytes that belong to no field. The groups don't depend on each other. A limit that is narrower
 * than what the game can store would make a player's choice fall back to the default.
 */
namespace Quorvane.App;

public partial struct SYS_SAVE_DATA_SYSTEM_RAW : ISysSaveRecord<SYS_SAVE_DATA_SYSTEM_RAW>
{
    /// <summary>Frames between two offers of the title's video bonus: 15 minutes.</summary>
    public const int kAdsBonusInterval = 54000;

    /// <summary>
    /// The full width or height of the screen in stored button positions; the defaults are scaled
    /// by it and the repair uses it as upper limit. Changing it would shift the buttons in existing
    /// saves.
    /// </summary>
    private const int kButtonPosMax = 512;
    /// <summary>
    /// One bit for each dialog type below kNum: with three types it would be (1 &lt;&lt; 3) - 1 =
    /// 7.
    /// </summary>
    private const int kInfoDialogMask = (1 << (int)ApInfoDialogType.kNum) - 1;

    static string ISysSaveRecord<SYS_SAVE_DATA_SYSTEM_RAW>.FileName => "sysdata.dat";

    static string ISysSaveRecord<SYS_SAVE_DATA_SYSTEM_RAW>.Signature => "SDSY";

    static void ISysSaveRecord<SYS_SAVE_DATA_SYSTEM_RAW>.Repair(ref SYS_SAVE_DATA_SYSTEM_RAW r, in SYS_SAVE_DATA_SYSTEM_RAW d)
    {
        // The bonus time may lie ahead of the play time by one interval at most. With a play time
        // of 1000, 50000 is kept and 60000 becomes 0. The first comparison ensures that the
        // subtraction can't go below zero.
        if (r.m_ads_bonus_time > r.m_play_time && r.m_ads_bonus_time - r.m_play_time > kAdsBonusInterval) r.m_ads_bonus_time = 0;
        // A bit beyond the known types makes the value exceed the mask; then all bits are dropped,
        // not just the unknown one.
        if (r.m_info_dialog_flag > kInfoDialogMask) r.m_info_dialog_flag = 0;
        RepairScreen(ref r, d);
        RepairButtons(ref r, d);
        RepairHud(ref r, d);
        RepairControls(ref r, d);
        RepairChoices(ref r, d);
        // A gap of one byte, 231, between fields; the second number is where the gap ends. Both
        // must follow any change to the layout.
        SysSaveRepair.Padding(ref r, 231, 232);
        SysSaveRepair.Padding(ref r, kUsedSize, kSize);
    }

    private static void RepairScreen(ref SYS_SAVE_DATA_SYSTEM_RAW r, in SYS_SAVE_DATA_SYSTEM_RAW d)
    {
        SysSaveRepair.Range(ref r.m_view_scale.X, 50, 100, d.m_view_scale.X);
        SysSaveRepair.Range(ref r.m_view_scale.Y, 50, 100, d.m_view_scale.Y);
        SysSaveRepair.Range(ref r.m_view_offset.X, 0, 100, d.m_view_offset.X);
        SysSaveRepair.Range(ref r.m_view_offset.Y, 0, 100, d.m_view_offset.Y);
        // The upper limits here are plain numbers, not taken from the enums: a choice added above
        // one of them would be replaced on loading until the limit is raised too.
        SysSaveRepair.Range(ref r.m_aspect_type, (byte)0, (byte)2, d.m_aspect_type);
        SysSaveRepair.Range(ref r.m_resolution_type, (byte)0, (byte)11, d.m_resolution_type);
        SysSaveRepair.Range(ref r.m_graphics_quality, (byte)0, (byte)4, d.m_graphics_quality);
        SysSaveRepair.Flag(ref r.m_is_conserve_battery, d.m_is_conserve_battery);
        SysSaveRepair.Flag(ref r.m_is_disp_touch, d.m_is_disp_touch);
        // Checked like a flag because there are two languages to choose from; the fallback follows
        // the device's language.
        SysSaveRepair.Flag(ref r.m_language, d.m_language);
    }

    private static void RepairButtons(ref SYS_SAVE_DATA_SYSTEM_RAW r, in SYS_SAVE_DATA_SYSTEM_RAW d)
    {
        // The arrays are passed as spans over the record's own memory, so the repair changes r in
        // place; both coordinates share the same limits.
        SysSaveRepair.Range<ushort>(r.m_switch_button_pos, 0, kButtonPosMax, d.m_switch_button_pos);
        SysSaveRepair.Range<ushort>(r.m_bomb_button_pos, 0, kButtonPosMax, d.m_bomb_button_pos);
        SysSaveRepair.Range<ushort>(r.m_sp0_button_pos, 0, kButtonPosMax, d.m_sp0_button_pos);
        SysSaveRepair.Range<ushort>(r.m_sp1_button_pos, 0, kButtonPosMax, d.m_sp1_button_pos);
        RepairScale(ref r.m_switch_button_scale, d.m_switch_button_scale);
        RepairScale(ref r.m_bomb_button_scale, d.m_bomb_button_scale);
        RepairScale(ref r.m_sp0_button_scale, d.m_sp0_button_scale);
        RepairScale(ref r.m_sp1_button_scale, d.m_sp1_button_scale);
    }

    /// <summary>
    /// One set of limits for the four buttons and the pause button; the default of 135 for the
    /// switch button lies inside it.
    /// </summary>
    private static void RepairScale(ref ushort scale, ushort fallback) =>
        SysSaveRepair.Range(ref scale, (ushort)25, (ushort)200, fallback);

    private static void RepairHud(ref SYS_SAVE_DATA_SYSTEM_RAW r, in SYS_SAVE_DATA_SYSTEM_RAW d)
    {
        SysSaveRepair.Flag(ref r.m_hud_is_inside, d.m_hud_is_inside);
        SysSaveRepair.Range(ref r.m_hud_offset_y, (short)-50, (short)50, d.m_hud_offset_y);
        SysSaveRepair.Range(ref r.m_hud_sp_bar_type, (byte)0, (byte)2, d.m_hud_sp_bar_type);
        SysSaveRepair.Range(ref r.m_hud_sp_bar_offset_x, (short)-50, (short)50, d.m_hud_sp_bar_offset_x);
        SysSaveRepair.Range(ref r.m_hud_sp_bar_offset_y, (short)-100, (short)100, d.m_hud_sp_bar_offset_y);
        // The pause button's limits are lopsided, and mirrored between x and y. The offset of 20
        // that tall screens get by default is within the range for y.
        SysSaveRepair.Range(ref r.m_hud_pause_offset_x, (short)-70, (short)30, d.m_hud_pause_offset_x);
        SysSaveRepair.Range(ref r.m_hud_pause_offset_y, (short)-30, (short)70, d.m_hud_pause_offset_y);
        RepairScale(ref r.m_hud_pause_scale, d.m_hud_pause_scale);
    }

    private static void RepairControls(ref SYS_SAVE_DATA_SYSTEM_RAW r, in SYS_SAVE_DATA_SYSTEM_RAW d)
    {
        SysSaveRepair.Range(ref r.m_touch_sensitivity, (byte)40, (byte)200, d.m_touch_sensitivity);
        SysSaveRepair.Range(ref r.m_left_tap_sensitivity, (byte)4, (byte)60, d.m_left_tap_sensitivity);
        SysSaveRepair.Range(ref r.m_left_tap_count, (byte)1, (byte)4, d.m_left_tap_count);
        SysSaveRepair.Range(ref r.m_right_swipe_sensitivity, (byte)0, (byte)100, d.m_right_swipe_sensitivity);
        SysSaveRepair.Flag(ref r.m_player_type_switch_type, d.m_player_type_switch_type);
        SysSaveRepair.Flag(ref r.m_bomb_control_type, d.m_bomb_control_type);
        SysSaveRepair.Range(ref r.m_sp_control_type, (byte)0, (byte)2, d.m_sp_control_type);
        SysSaveRepair.Flag(ref r.m_is_move_filter, d.m_is_move_filter);
        // The lower limit lets -1 through, so a key set to it survives loading; one range serves
        // all six keys.
        SysSaveRepair.Range<sbyte>(r.m_key_config, -1, 16, d.m_key_config);
        SysSaveRepair.Flag(ref r.m_key_shot_with_slow, d.m_key_shot_with_slow);
        SysSaveRepair.Range(ref r.m_bgm_vol, (byte)0, (byte)100, d.m_bgm_vol);
        SysSaveRepair.Range(ref r.m_se_vol, (byte)0, (byte)100, d.m_se_vol);
    }

    private static void RepairChoices(ref SYS_SAVE_DATA_SYSTEM_RAW r, in SYS_SAVE_DATA_SYSTEM_RAW d)
    {
        SysSaveRepair.Flag(ref r.m_is_rated, d.m_is_rated);
        SysSaveRepair.Range(ref r.m_play_time_bonus_count, (byte)0, (byte)5, d.m_play_time_bonus_count);
        // -1 must pass, since it stands for a missing second ship.
        SysSaveRepair.Range<sbyte>(r.m_player_type, -1, 5, d.m_player_type);
        SysSaveRepair.Range<sbyte>(r.m_sp_type, -1, 3, d.m_sp_type);
        SysSaveRepair.Flag(ref r.m_is_auto_bomb, d.m_is_auto_bomb);
        // 0 is outside both ranges, so a zeroed byte becomes the default, kNormal. Chapters accept
        // only 1 and 2, challenges go up to 4.
        SysSaveRepair.Range(ref r.m_chapter_difficulty, (byte)1, (byte)2, d.m_chapter_difficulty);
        SysSaveRepair.Range(ref r.m_challenge_difficulty, (byte)1, (byte)4, d.m_challenge_difficulty);
        SysSaveRepair.Range(ref r.m_initial_rank, (byte)0, (byte)50, d.m_initial_rank);
        SysSaveRepair.Range(ref r.m_level_up_ply_type, (byte)0, (byte)5, d.m_level_up_ply_type);
    }
}
