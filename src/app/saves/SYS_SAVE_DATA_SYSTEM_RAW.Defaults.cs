/*
 * Builds the system settings a player starts with, which also serve as the fallback values when a
 * loaded record is repaired. Fixed values come first, then the keys, then the HUD and button
 * places, which depend on the language and screen shape the device reports. Every default has to
 * lie within the limits that Repair checks.
 */
namespace Quorvane.App;

public partial struct SYS_SAVE_DATA_SYSTEM_RAW
{
    private const float kViewAspect = 568f / 320f;
    private const int kTallPauseOffset = 20;

    public static SYS_SAVE_DATA_SYSTEM_RAW CreateDefault()
    {
        var r = new SYS_SAVE_DATA_SYSTEM_RAW
        {
            m_view_scale = new Vector2(100, 100),
            m_view_offset = new Vector2(50, 50),
            m_aspect_type = (byte)ApAspectType.kOriginal,
            m_resolution_type = (byte)ApResolutionType.kFull,
            m_graphics_quality = (byte)ApGraphicsQuality.kHighest,
            m_language = VclDevice.IsJapaneseLanguage() ? (byte)ApLanguageType.kJapanese : (byte)ApLanguageType.kEnglish,
            m_switch_button_scale = 135,
            m_bomb_button_scale = 100,
            m_sp0_button_scale = 100,
            m_sp1_button_scale = 100,
            m_hud_pause_scale = 100,
            m_touch_sensitivity = 100,
            m_left_tap_sensitivity = 20,
            m_left_tap_count = 2,
            m_right_swipe_sensitivity = 75,
            m_player_type_switch_type = (byte)ApPlayerTypeSwitchType.kButton,
            m_bgm_vol = 70,
            m_se_vol = 70,
            m_is_auto_bomb = 1,
            m_chapter_difficulty = (byte)ApDifficulty.kNormal,
            m_challenge_difficulty = (byte)ApDifficulty.kNormal,
        };
        // Goes through the same packing as keys set later, so the order of the array is written in
        // one place only.
        r.SetKeyConfig(ApKeyConfig.Default);
        r.m_player_type[1] = (sbyte)ApPlayerType.kNone;
        r.m_sp_type[0] = (sbyte)ApSpSelectableType.kNone;
        r.m_sp_type[1] = (sbyte)ApSpSelectableType.kNone;
        r.SetScreenDefaults(VclDevice.GetScreenAspect());
        return r;
    }

    /// <summary>
    /// The index of a key is its place in the save file, so this order and that of GetKeyConfig
    /// must change together.
    /// </summary>
    public void SetKeyConfig(in ApKeyConfig keys)
    {
        m_key_config[0] = (sbyte)keys.m_shot;
        m_key_config[1] = (sbyte)keys.m_bomb;
        m_key_config[2] = (sbyte)keys.m_sp0;
        m_key_config[3] = (sbyte)keys.m_sp1;
        m_key_config[4] = (sbyte)keys.m_switch;
        m_key_config[5] = (sbyte)keys.m_slow;
        m_key_shot_with_slow = (byte)(keys.m_shot_with_slow ? 1 : 0);
    }

    public readonly ApKeyConfig GetKeyConfig() => new()
    {
        m_shot = m_key_config[0],
        m_bomb = m_key_config[1],
        m_sp0 = m_key_config[2],
        m_sp1 = m_key_config[3],
        m_switch = m_key_config[4],
        m_slow = m_key_config[5],
        m_shot_with_slow = m_key_shot_with_slow != 0,
    };

    /// <summary>Fits the HUD and the virtual buttons to the shape of the screen, given as height / width.</summary>
    private void SetScreenDefaults(float aspect)
    {
        // 1.6 gives 0; both 4:3 (1.33) and 16:9 (1.778, just above the limit) give 1.
        m_hud_is_inside = (byte)(aspect is >= 1.55f and <= 1.77f ? 0 : 1);
        m_hud_pause_offset_y = (short)(aspect > 1.85f ? kTallPauseOffset : 0);

        // The HUD's view: 320 by 568 units, stretched along the longer side of the screen.
        bool isTall = aspect - kViewAspect > 0.01f;
        // At 4:3 the view is 426 by 568 units, at an aspect of 2 it is 320 by 640. The margin of
        // 0.01 keeps 16:9 out of the tall case.
        float width = isTall ? 320 : 320 * kViewAspect / aspect;
        float height = isTall ? 568 * aspect / kViewAspect : 568;

        // Distances of the buttons' centres from the lower corners, so that each stands wholly on the screen.
        SetButtonPos(ref m_switch_button_pos, 46 / width, 46 / height);
        SetButtonPos(ref m_bomb_button_pos, 34 / width, 130 / height);
        SetButtonPos(ref m_sp0_button_pos, 1 - 34 / width, 106 / height);
        SetButtonPos(ref m_sp1_button_pos, 1 - 34 / width, 34 / height);
    }

    /// <summary>
    /// Stores shares of the screen in steps of 1/512, cut to whole steps, with y turned to count
    /// from the top. On a 320 by 568 view, 46 units from the left and bottom become 73 and 470.
    /// </summary>
    private static void SetButtonPos(ref InlineArray2<ushort> pos, float x, float fromBottom)
    {
        pos[0] = (ushort)(x * kButtonPosMax);
        pos[1] = (ushort)((1 - fromBottom) * kButtonPosMax);
    }
}
