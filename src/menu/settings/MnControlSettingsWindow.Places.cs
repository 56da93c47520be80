/*
 * Lets the player move and resize the buttons for switch, bomb and specials. ListButtonPlaces ties
 * each one to its settings in ApMain; OpenPlace makes one of them m_btn_pos and opens a window for
 * X, Y and scale. As that window is updated, OnWindowUpdated writes its values back through
 * m_btn_pos and calls ShowInPlay, which hands them to the HUD of a paused play.
 */
using Quorvane.Game;

namespace Quorvane.Menu;

// Where the buttons stand that lie on the screen during a play.
public sealed partial class MnControlSettingsWindow
{
    private static Vector2 ToVector(InlineArray2<ushort> pos) => new(pos[0], pos[1]);

    /// <summary>By <see cref="_BtnPosType"/>.</summary>
    private _ButtonPlace[] ListButtonPlaces() =>
    [
        new("ControlSettings_SwitchButtonPosTitle", () => m_app.PlayerTypeSwitchButtonPos, pos => m_app.PlayerTypeSwitchButtonPos = pos,
            () => m_app.PlayerTypeSwitchButtonScale, scale => m_app.PlayerTypeSwitchButtonScale = scale,
            ToVector(Defaults.m_switch_button_pos), Defaults.m_switch_button_scale),
        new("ControlSettings_BombButtonPosTitle", () => m_app.BombButtonPos, pos => m_app.BombButtonPos = pos,
            () => m_app.BombButtonScale, scale => m_app.BombButtonScale = scale,
            ToVector(Defaults.m_bomb_button_pos), Defaults.m_bomb_button_scale),
        new("ControlSettings_Sp0ButtonPosTitle", () => m_app.SP0ButtonPos, pos => m_app.SP0ButtonPos = pos,
            () => m_app.SP0ButtonScale, scale => m_app.SP0ButtonScale = scale,
            ToVector(Defaults.m_sp0_button_pos), Defaults.m_sp0_button_scale),
        new("ControlSettings_Sp1ButtonPosTitle", () => m_app.SP1ButtonPos, pos => m_app.SP1ButtonPos = pos,
            () => m_app.SP1ButtonScale, scale => m_app.SP1ButtonScale = scale,
            ToVector(Defaults.m_sp1_button_pos), Defaults.m_sp1_button_scale),
    ];

    private void OpenPlace(_BtnPosType type)
    {
        // Set before the window opens, since OnWindowUpdated writes through it.
        m_btn_pos = m_button_places[(int)type];
        Vector2 pos = m_btn_pos.GetPos();
        // Each value gets its range, the present number and the default. The casts cut off
        // fractions, so a position of 100.7 would start at 100.
        m_btn_pos_window = new MnXYZSettingWindow(
            this, GetText(m_btn_pos.Title), new MnValue(0, kPosMax, (int)pos.X, (int)m_btn_pos.DefaultPos.X),
            new MnValue(0, kPosMax, (int)pos.Y, (int)m_btn_pos.DefaultPos.Y),
            new MnValue(kScaleMin, kScaleMax, m_btn_pos.GetScale(), m_btn_pos.DefaultScale, kScaleMarks))
        {
            // In a pause no mask is drawn. The window draws the buttons itself, because Draw
            // leaves them out while a window is open.
            IsDrawMask = !m_is_pause_menu, ExDraw = MnCommon.DrawVirtualButtons,
            BaseColor = new Color4f(BaseColor, BaseColor.a * kPosWindowAlpha),
        };
        OpenWindow(m_btn_pos_window);
    }

    /// <summary>The buttons of a paused play follow at once.</summary>
    private void ShowInPlay()
    {
        // Outside a pause there is no HUD to change; the settings in ApMain are stored all the
        // same.
        if (!m_is_pause_menu) return;
        // The spec comes from ApMain, so new values have to be stored there before this is called.
        m_app.GetHudSpec(out GmHudSpec spec);
        GmMain.Instance.GetHud().SetHudSpec(spec);
    }

    /// <summary>
    /// The title is a text key, looked up when the window opens. The functions reach the setting
    /// itself, so a place holds no copy of position or scale that could grow stale.
    /// </summary>
    private sealed record _ButtonPlace(
        string Title, Func<Vector2> GetPos, Action<Vector2> SetPos, Func<int> GetScale, Action<int> SetScale,
        Vector2 DefaultPos, int DefaultScale);
}
