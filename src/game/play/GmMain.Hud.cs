/*
 * Copies the state of the play into m_hud_data, which the HUD receives once when it is created and
 * which is then rewritten in place before each update. The virtual buttons are switched on or off
 * by the control settings, the ship's equipment and whether a replay is played. CreateHud needs
 * m_stats and the world's player, so it runs after the world is made.
 */
using Quorvane.App;
using Quorvane.Framework;

namespace Quorvane.Game;

// What the HUD shows, and which of its buttons there are.
public sealed partial class GmMain
{
    private readonly GmHudData m_hud_data = new();
    private GmHud m_hud = null!;

    public bool IsPushSwitchButton(out VcgEventMouse touchIndex) => m_hud.IsPushSwitchButton(out touchIndex);

    public bool IsPushBombButton(out VcgEventMouse touchIndex) => m_hud.IsPushBombButton(out touchIndex);

    public bool IsPushSPButton(int sp, out VcgEventMouse touchIndex)
    {
        // The out value must be set for numbers other than 0 and 1 too, where no button is asked.
        touchIndex = VcgEventMouse.kLeft;
        return sp switch
        {
            0 => m_hud.IsPushSP0Button(out touchIndex),
            1 => m_hud.IsPushSP1Button(out touchIndex),
            _ => false,
        };
    }

    private void CreateHud()
    {
        // Fills the data before the HUD is built on it; this step doesn't touch m_hud, which is
        // still null here.
        UpdateHudData();
        ApMain.Instance.GetHudSpec(out GmHudSpec layout);
        m_hud = new GmHud(m_stage, layout, m_hud_data);
        // Needs m_hud, so it can't move above the constructor.
        UpdateVirtualButtons();
        // Lets the HUD take in the first values without any time passing.
        m_hud.Update(0f);
    }

    private void UpdateHudData()
    {
        GmPlayer player = GmWorld.Instance.Player;
        m_hud_data.m_score = m_stats.GetScore();
        m_hud_data.m_score_multi = m_stats.GetScoreMulti();
        m_hud_data.m_high_score = m_stats.GetHighScore();
        m_hud_data.m_is_new_high_score = m_stats.IsNewHighScore();
        m_hud_data.m_item = m_stats.GetItemCountAll();
        m_hud_data.m_dest_rate = m_stats.GetDestructionRate();
        m_hud_data.m_stage_score = m_stats.GetStageScore();
        m_hud_data.m_next_extend = GetNextExtendScore();
        m_hud_data.m_time_sec = m_stats.GetElapsedGameTime();
        m_hud_data.m_ply_rest = player.Rest;
        m_hud_data.m_bomb_stock = GetBombStock();
        m_hud_data.m_bomb_carrier_rate = GmBombCarrier.Instance.BombCarrierRate;
        // Slot i of the spec fills slot i of the HUD arrays. An empty slot is skipped, so its
        // entries keep what they held.
        for (int i = 0; i < m_spec.m_sp_type.Length; i++)
        {
            GmPlySpecialType type = m_spec.m_sp_type[i];
            if (type == GmPlySpecialType.kNone) continue;
            m_hud_data.m_sp_cool_time[i] = player.GetSpCoolTime(type);
            m_hud_data.m_sp_cool_time_max[i] = player.GetSpCoolTimeMax(type);
            m_hud_data.m_sp_is_weakened[i] = player.IsSpWeakened(type);
        }
    }

    /// <summary>The settings may change while the play is paused. Nobody presses a button in a replay.</summary>
    private void UpdateVirtualButtons()
    {
        UpdatePlayerTypeSwitchButton();
        UpdateBombButton();
        UpdateSPButton();
    }

    /// <summary>
    /// Needs all at once: no empty place among the ship types, a ship that may switch, and the
    /// setting for a button.
    /// </summary>
    private void UpdatePlayerTypeSwitchButton() => m_hud.SwitchButtonEnable(
        !IsPlayingReplay &&
        Array.IndexOf(m_spec.m_player_type, ApPlayerType.kNone) < 0 &&
        GmWorld.Instance.Player.PlyParam.m_can_switch_player_type &&
        ApMain.Instance.PlayerTypeSwitchType == ApPlayerTypeSwitchType.kButton);

    /// <summary>
    /// Either setting is enough, because the bomb button can also serve to fire the special.
    /// </summary>
    private void UpdateBombButton() => m_hud.BombButtonEnable(
        !IsPlayingReplay &&
        (ApMain.Instance.SPControlType == ApSpControlType.kBombButton ||
            ApMain.Instance.BombControlType == ApBombControlType.kButton));

    /// <summary>
    /// Slots 2 and 3 of the spec decide about the two buttons, each on its own, so one can show
    /// without the other.
    /// </summary>
    private void UpdateSPButton()
    {
        bool isButton = !IsPlayingReplay && ApMain.Instance.SPControlType == ApSpControlType.kButton;
        m_hud.SPButtonEnable(
            isButton && m_spec.m_sp_type[2] != GmPlySpecialType.kNone,
            isButton && m_spec.m_sp_type[3] != GmPlySpecialType.kNone);
    }
}
