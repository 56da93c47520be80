/*
 * Keeps the pause button and the four virtual buttons of the play, and answers whether each is
 * pushed. SetHudSpec applies the player's scales and places the pause button, while
 * UpdateVirtualButtons places the other four from the settings in ApMain. Draw calls the latter
 * when the play is paused or absent. Placing and touch tests both go through m_layout, so the
 * layout must have its spec first.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Game;

// The buttons that lie on the screen during a play, and how the player arranged everything.
public sealed partial class GmHud
{
    /// <summary>
    /// Settings store button positions in 512 units along each axis of the front: with a front 640
    /// wide, a stored x of 256 becomes 320.
    /// </summary>
    private const float kButtonPosUnits = 512;

    public static readonly Vector2 kVirtualButtonCollisionSize = new(68, 68);
    public static readonly Vector2 kVirtualButtonScale = new(0.42f, 0.42f);

    private static readonly Vector2 kPauseButtonPos = new(290, 30);

    /// <summary>
    /// Enabled from the start, while the other four get their state through the enabling methods
    /// below.
    /// </summary>
    private readonly GmHudButton m_pause_button = new("hud_pause.png", new Vector2(80), new Vector2(0.25f)) { Enable = true };
    private readonly GmHudButton m_switch_button = MakeVirtualButton("ui_button_icon_switch.png");
    private readonly GmHudButton m_bomb_button = MakeVirtualButton("ui_button_icon_bomb.png");
    private readonly GmHudButton m_sp0_button = MakeVirtualButton("ui_button_icon_sp1.png");
    private readonly GmHudButton m_sp1_button = MakeVirtualButton("ui_button_icon_sp2.png");

    public void SetHudSpec(in GmHudSpec spec)
    {
        // The layout takes the spec first, because the next line already uses its FrontRate.
        m_layout.SetSpec(spec);
        // The offsets are added before scaling, so they are in the same units as kPauseButtonPos.
        m_pause_button.Pos = (kPauseButtonPos + new Vector2(spec.m_pause_offset_x, spec.m_pause_offset_y)) * m_layout.FrontRate;
        m_pause_button.SetScale(spec.m_pause_scale);
        m_switch_button.SetScale(spec.m_switch_scale);
        m_bomb_button.SetScale(spec.m_bomb_scale);
        m_sp0_button.SetScale(spec.m_sp0_scale);
        m_sp1_button.SetScale(spec.m_sp1_scale);
    }

    /// <summary>Also by key. Not while a transition covers the play, and never after its end.</summary>
    public bool IsPushPauseButton() =>
        !GmMain.Instance.IsNotAllowPause() && m_game_over == null &&
        (SysGameControllerUtil.IsKeyPause() || m_pause_button.IsPush(m_layout.TouchMatrix, out _));

    public void SwitchButtonEnable(bool isEnabled) => m_switch_button.Enable = isEnabled;

    public void BombButtonEnable(bool isEnabled) => m_bomb_button.Enable = isEnabled;

    public void SPButtonEnable(bool isEnabled0, bool isEnabled1)
    {
        m_sp0_button.Enable = isEnabled0;
        m_sp1_button.Enable = isEnabled1;
    }

    /// <summary>
    /// This query and the three after it also hand out which touch did the pushing, so the caller
    /// can tell it from other touches.
    /// </summary>
    public bool IsPushSwitchButton(out VcgEventMouse touchIndex) => m_switch_button.IsPush(m_layout.TouchMatrix, out touchIndex);

    public bool IsPushBombButton(out VcgEventMouse touchIndex) => m_bomb_button.IsPush(m_layout.TouchMatrix, out touchIndex);

    public bool IsPushSP0Button(out VcgEventMouse touchIndex) => m_sp0_button.IsPush(m_layout.TouchMatrix, out touchIndex);

    public bool IsPushSP1Button(out VcgEventMouse touchIndex) => m_sp1_button.IsPush(m_layout.TouchMatrix, out touchIndex);

    private static GmHudButton MakeVirtualButton(string picture) => new(picture, kVirtualButtonCollisionSize, kVirtualButtonScale);

    /// <summary>They stand where the settings say at any time.</summary>
    private void UpdateVirtualButtons()
    {
        Place(m_switch_button, ApMain.Instance.PlayerTypeSwitchButtonPos);
        Place(m_bomb_button, ApMain.Instance.BombButtonPos);
        Place(m_sp0_button, ApMain.Instance.SP0ButtonPos);
        Place(m_sp1_button, ApMain.Instance.SP1ButtonPos);
    }

    private void Place(GmHudButton button, Vector2 pos)
    {
        // A disabled button keeps its last position until it is enabled and placed again.
        if (button.Enable) button.Pos = pos * m_layout.FrontSize / kButtonPosUnits;
    }
}
