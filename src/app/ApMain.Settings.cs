/*
 * Gives typed access to the settings in the system save record, turning its small integers into
 * enums, bools and vectors and back. The setters write straight into the record in memory, and a
 * later WriteSaveData brings it to disk. Most setters only store; GraphicsQuality and
 * SetLanguageAndSystemLanguage also pass the value on to the system that uses it. Yes-or-no flags
 * that share one word go through SetBits, which also serves the levelling flags.
 */
using Quorvane.Game;
using Quorvane.Ui;

namespace Quorvane.App;

// Settings that live in the save record. They take effect at once and are not clamped: only loading repairs them.
public partial class ApMain
{
    /// <summary>
    /// A reference to the one record in memory, so an assignment through it changes the save data
    /// itself and no copy has to be written back.
    /// </summary>
    private static ref SYS_SAVE_DATA_SYSTEM_RAW Settings => ref SysSave.SystemData.Raw;

    /// <summary>Frames, over all runs of the application.</summary>
    public ulong PlayTime
    {
        get => Settings.m_play_time;
        set => Settings.m_play_time = value;
    }

    public ApGraphicsQuality GraphicsQuality
    {
        get => (ApGraphicsQuality)Settings.m_graphics_quality;
        set
        {
            // Stored and applied together, so the record and the running graphics agree. Loading
            // fills the record without this setter, which is why ApplyLoadedSystemData applies the
            // quality itself.
            Settings.m_graphics_quality = (byte)value;
            SysGraphicsController.ApplyGraphicsQuality(value);
        }
    }

    public bool IsConserveBattery
    {
        // Any value but 0 reads as true, while the setter writes only 0 or 1.
        get => Settings.m_is_conserve_battery != 0;
        set => Settings.m_is_conserve_battery = ToByte(value);
    }

    public bool IsDispTouch
    {
        get => Settings.m_is_disp_touch != 0;
        set => Settings.m_is_disp_touch = ToByte(value);
    }

    public ApLanguageType LanguageType
    {
        get => (ApLanguageType)Settings.m_language;
        // Changes the record alone. To tell the device as well, call SetLanguageAndSystemLanguage.
        set => Settings.m_language = (byte)value;
    }

    public bool IsJapanese => LanguageType == ApLanguageType.kJapanese;

    /// <summary>The caller writes the file and loads the texts again.</summary>
    public void SetLanguageAndSystemLanguage(ApLanguageType language)
    {
        LanguageType = language;
        // The device takes the same number that the record holds; ApplyLoadedSystemData passes it
        // on again after a load.
        VclDevice.SetLanguage((int)language);
    }

    // Touch control.

    /// <summary>Per cent.</summary>
    public int TouchSensitivity
    {
        get => Settings.m_touch_sensitivity;
        // The record keeps one byte, so the value must lie in 0 to 255: an unchecked cast keeps
        // only the low 8 bits, and 300 would read back as 44. The same holds for the other byte
        // settings below.
        set => Settings.m_touch_sensitivity = (byte)value;
    }

    /// <summary>Frames within which taps of the left thumb belong together.</summary>
    public int LeftTapSensitivity
    {
        get => Settings.m_left_tap_sensitivity;
        set => Settings.m_left_tap_sensitivity = (byte)value;
    }

    public int LeftTapCount
    {
        get => Settings.m_left_tap_count;
        set => Settings.m_left_tap_count = (byte)value;
    }

    public int RightSwipeSensitivity
    {
        get => Settings.m_right_swipe_sensitivity;
        set => Settings.m_right_swipe_sensitivity = (byte)value;
    }

    public ApPlayerTypeSwitchType PlayerTypeSwitchType
    {
        get => (ApPlayerTypeSwitchType)Settings.m_player_type_switch_type;
        // Stored as the enum's number, so renumbering the enum would change the meaning of files
        // already saved.
        set => Settings.m_player_type_switch_type = (byte)value;
    }

    public ApBombControlType BombControlType
    {
        get => (ApBombControlType)Settings.m_bomb_control_type;
        set => Settings.m_bomb_control_type = (byte)value;
    }

    public ApSpControlType SPControlType
    {
        get => (ApSpControlType)Settings.m_sp_control_type;
        set => Settings.m_sp_control_type = (byte)value;
    }

    // The virtual buttons: places in 1/512 of the screen, sizes in per cent.

    public Vector2 PlayerTypeSwitchButtonPos
    {
        get => ToVector(Settings.m_switch_button_pos);
        // Whole steps only: FromVector drops the fraction, so a place read back can differ a
        // little from the one set. An x of 256 is half the width.
        set => Settings.m_switch_button_pos = FromVector(value);
    }

    public Vector2 BombButtonPos
    {
        get => ToVector(Settings.m_bomb_button_pos);
        set => Settings.m_bomb_button_pos = FromVector(value);
    }

    public Vector2 SP0ButtonPos
    {
        get => ToVector(Settings.m_sp0_button_pos);
        set => Settings.m_sp0_button_pos = FromVector(value);
    }

    public Vector2 SP1ButtonPos
    {
        get => ToVector(Settings.m_sp1_button_pos);
        set => Settings.m_sp1_button_pos = FromVector(value);
    }

    public int PlayerTypeSwitchButtonScale
    {
        get => Settings.m_switch_button_scale;
        // Two bytes, so sizes above 255 per cent fit; the limit is 65535.
        set => Settings.m_switch_button_scale = (ushort)value;
    }

    public int BombButtonScale
    {
        get => Settings.m_bomb_button_scale;
        set => Settings.m_bomb_button_scale = (ushort)value;
    }

    public int SP0ButtonScale
    {
        get => Settings.m_sp0_button_scale;
        set => Settings.m_sp0_button_scale = (ushort)value;
    }

    public int SP1ButtonScale
    {
        get => Settings.m_sp1_button_scale;
        set => Settings.m_sp1_button_scale = (ushort)value;
    }

    // The HUD.

    public bool HudIsInside
    {
        get => Settings.m_hud_is_inside != 0;
        set => Settings.m_hud_is_inside = ToByte(value);
    }

    public int HudOffsetY
    {
        get => Settings.m_hud_offset_y;
        // Signed, unlike the button places, so an offset can be negative; it must lie in -32768 to
        // 32767. The other HUD offsets follow the same rule.
        set => Settings.m_hud_offset_y = (short)value;
    }

    public ApSpBarDispType HudSpBarDispType
    {
        get => (ApSpBarDispType)Settings.m_hud_sp_bar_type;
        set => Settings.m_hud_sp_bar_type = (byte)value;
    }

    public int HudSpBarOffsetX
    {
        get => Settings.m_hud_sp_bar_offset_x;
        set => Settings.m_hud_sp_bar_offset_x = (short)value;
    }

    public int HudSpBarOffsetY
    {
        get => Settings.m_hud_sp_bar_offset_y;
        set => Settings.m_hud_sp_bar_offset_y = (short)value;
    }

    public int HudPauseOffsetX
    {
        get => Settings.m_hud_pause_offset_x;
        set => Settings.m_hud_pause_offset_x = (short)value;
    }

    public int HudPauseOffsetY
    {
        get => Settings.m_hud_pause_offset_y;
        set => Settings.m_hud_pause_offset_y = (short)value;
    }

    /// <summary>Per cent.</summary>
    public int HudPauseScale
    {
        get => Settings.m_hud_pause_scale;
        set => Settings.m_hud_pause_scale = (ushort)value;
    }

    /// <summary>
    /// Builds a new spec from the record at the time of the call, so a setting changed later needs
    /// another call to show. It carries the sizes of the virtual buttons but not their places,
    /// which are read through the position properties.
    /// </summary>
    public void GetHudSpec(out GmHudSpec spec) => spec = new GmHudSpec
    {
        m_is_inside = HudIsInside,
        m_offset_y = Settings.m_hud_offset_y,
        m_sp_bar_type = Settings.m_hud_sp_bar_type,
        m_sp_bar_offset_x = Settings.m_hud_sp_bar_offset_x,
        m_sp_bar_offset_y = Settings.m_hud_sp_bar_offset_y,
        m_pause_offset_x = Settings.m_hud_pause_offset_x,
        m_pause_offset_y = Settings.m_hud_pause_offset_y,
        m_pause_scale = Settings.m_hud_pause_scale,
        m_switch_scale = Settings.m_switch_button_scale,
        m_bomb_scale = Settings.m_bomb_button_scale,
        m_sp0_scale = Settings.m_sp0_button_scale,
        m_sp1_scale = Settings.m_sp1_button_scale,
    };

    // Flags.

    public ApOthersSaveFlag GetOthersSaveFlag() => (ApOthersSaveFlag)Settings.m_others_flag;

    /// <summary>Whether any of the bits is set.</summary>
    public bool IsOthersSaveFlag(ApOthersSaveFlag mask) => (GetOthersSaveFlag() & mask) != 0;

    /// <summary>
    /// Touches only the bits in the mask and leaves the other flags as they are; OfferShareBonus
    /// sets its single flag this way.
    /// </summary>
    public void SetOthersSaveFlag(ApOthersSaveFlag mask, bool isOn) => SetBits(ref Settings.m_others_flag, (uint)mask, isOn);

    /// <summary>
    /// The bit means "do not show", so the test is against 0 and a record with no bits set shows
    /// every dialog. Type 3 is tested with the mask 8.
    /// </summary>
    public bool IsInfoDialogShow(ApInfoDialogType type) => (Settings.m_info_dialog_flag & 1u << (int)type) == 0;

    /// <summary>
    /// Only ever sets the bit. The type must be below 32, because C# takes the shift count modulo
    /// 32 and type 32 would hit the bit of type 0.
    /// </summary>
    public void SetInfoDialogDontShowAgain(ApInfoDialogType type) =>
        SetBits(ref Settings.m_info_dialog_flag, 1u << (int)type, true);

    /// <summary>
    /// Works on the caller's field by reference. With the field 0b0110 and the mask 0b0011, on
    /// gives 0b0111 and off gives 0b0100.
    /// </summary>
    private static void SetBits(ref uint field, uint mask, bool isOn) => field = isOn ? field | mask : field & ~mask;

    private static byte ToByte(bool value) => value ? (byte)1 : (byte)0;

    /// <summary>
    /// Keeps the unit of the record, 1/512 of the screen; turning it into pixels is left to the
    /// caller.
    /// </summary>
    private static Vector2 ToVector(InlineArray2<ushort> pos) => new(pos[0], pos[1]);

    private static InlineArray2<ushort> FromVector(Vector2 pos)
    {
        var result = new InlineArray2<ushort>();
        // The step through int cuts the fraction off, so 255.9 becomes 255, and the second cast
        // keeps the low 16 bits. Coordinates must therefore lie in 0 to 65535; -1 would be stored
        // as 65535.
        result[0] = (ushort)(int)pos.X;
        result[1] = (ushort)(int)pos.Y;
        return result;
    }
}
