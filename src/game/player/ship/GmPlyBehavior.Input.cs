/*
 * Turns settings, touches and on-screen buttons into the game keys that the weapon code reads. In
 * each normal update ApplySettings first writes the player's choices into the input spec, then the
 * base update runs. UpdateUserInput sets virtual keys for pushed buttons before its base method,
 * and notes afterwards how long the hold key has been down. The m_holding_index fields remember
 * which touch owns which button from frame to frame, and m_sp_hold, set by the weapon code,
 * decides whether swipes choose a special.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;
using InputSpec = Quorvane.Stg.PlayerObjectInput.InputSpec;
using Key = Quorvane.Stg.PlayerObjectInput.Key;

namespace Quorvane.Game;

// What the player's hands mean, by the settings of the moment and the buttons on the screen.
public sealed partial class GmPlyBehavior
{
    private const Key kGameKey_Bomb = Key.kBomb;
    private const Key kGameKey_Switch = Key.kEx0;
    /// <summary>
    /// SP0 and SP1 fire m_sp2 and m_sp3; the specials m_sp0 and m_sp1 come with the change of ship
    /// and have no key.
    /// </summary>
    private const Key kGameKey_SP0 = Key.kEx1;
    private const Key kGameKey_SP1 = Key.kEx2;
    private const Key kGameKey_Hold = Key.kEx3;

    /// <summary>
    /// One past the last touch slot, so it can't be mistaken for a real touch.
    /// </summary>
    private const VcgEventMouse kNotHolding = VcgEventMouse.kNum;
    private const int kBombButton = -1; // beside the specials' buttons 0 and 1

    // The longest way in a frame.
    private const float kMoveMaxByScreen = 30f;
    private const float kMoveMaxByController = 6f;

    private const float kRightSwipeSensitivityMin = 3f;
    private const float kRightSwipeSensitivityMax = 100f;
    private const float kPercent = 0.01f;

    /// <summary>
    /// Copied from the settings in each update, except in a replay, where the value set from
    /// outside stands.
    /// </summary>
    public ApBombControlType BombControlType { get; set; }

    public ApSpControlType SPControlType { get; set; }

    // The touches that hold buttons on the screen.
    private VcgEventMouse m_holding_index_by_bomb_btn = kNotHolding;
    private VcgEventMouse m_holding_index_by_sp0_btn = kNotHolding;
    private VcgEventMouse m_holding_index_by_sp1_btn = kNotHolding;

    protected override bool UpdateNormal(float elapsed)
    {
        // Answers true for a single update, without reading input or moving the ship, and clears
        // the request.
        if (m_wait_disappear)
        {
            m_wait_disappear = false;
            return true;
        }
        if (m_ply_type_switch_wait > 0f) m_ply_type_switch_wait -= elapsed;
        // Before the base update, so that it works with the settings of this frame.
        ApplySettings(m_input.GetSpec());
        base.UpdateNormal(elapsed);
        // After the base update, which could otherwise leave the ship firing while the game isn't
        // playable.
        if (!GmMain.Instance.IsPlayable()) m_input.StopFiring();
        if (m_player.PlyType == ApPlayerType.kLaser && m_player.IsFiring() && IsWholeFrame()) FireLaserAura();
        return false;
    }

    protected override void UpdateUserInput(float elapsed)
    {
        for (VcgEventMouse slot = 0; slot < VcgEventMouse.kNum; slot++)
        {
            // The mark that keeps a button's touch from steering is lifted once the slot is empty,
            // so the next finger there is read afresh.
            if (!VcgEvent.IsTouch(slot)) m_input.SetSkipTouchEvent(slot, false);
        }
        // Virtual keys last one frame. A held button has to set its key again each time, and a key
        // that isn't set counts as let go.
        m_input.ResetVirtualKey();
        if (GmMain.Instance.IsPushSwitchButton(out VcgEventMouse touch)) PressButton(touch, kGameKey_Switch);
        UpdateBombButton();
        if (SPControlType == ApSpControlType.kButton)
        {
            // The other button's holder is passed along, so one special button blocks a new push
            // on the other.
            if (m_sp2 >= 0)
                HoldVirtualButton(ref m_holding_index_by_sp0_btn, m_holding_index_by_sp1_btn, kGameKey_SP0, 0);
            if (m_sp3 >= 0)
                HoldVirtualButton(ref m_holding_index_by_sp1_btn, m_holding_index_by_sp0_btn, kGameKey_SP1, 1);
        }
        base.UpdateUserInput(elapsed);
        // Copied only while the key is down, so in the frame of release the length of the hold is
        // still there for IsBombFired.
        if (m_input.IsGameKeyPress(kGameKey_Hold)) m_hold_key_press_count = m_input.GetGameKeyPressCount(kGameKey_Hold);
    }

    /// <summary>
    /// Starting values. ApplySettings writes most of them anew in each update, but not the two shot
    /// stop waits, which keep their 15.
    /// </summary>
    private static void SetDefaultInput(InputSpec spec)
    {
        const float shotStopWait = 15f;
        spec.m_bomb_button = VcgGameControllerInput.Button.kR1;
        spec.m_ex0_button = VcgGameControllerInput.Button.kL1;
        spec.m_ex1_button = VcgGameControllerInput.Button.kB;
        spec.m_ex2_button = VcgGameControllerInput.Button.kY;
        spec.m_2nd_touch_assign_key = Key.kNone;
        spec.m_move_max_by_screen = kMoveMaxByScreen;
        spec.m_move_max_by_controller = kMoveMaxByController;
        spec.m_shot_stop_wait_screen = shotStopWait;
        spec.m_shot_stop_wait_controller = shotStopWait;
    }

    private void ApplySettings(InputSpec spec)
    {
        ApMain settings = ApMain.Instance;
        // A replay keeps the control types it was given, since the player's present settings could
        // give the same input another meaning.
        if (!spec.m_is_replay)
        {
            BombControlType = settings.BombControlType;
            SPControlType = settings.SPControlType;
        }
        ApplyButtons(spec, settings.KeyConfig);
        // The scale runs backwards: setting 0 gives 100, 50 gives 51.5 and 100 gives 3, so a
        // higher setting means a smaller value.
        spec.m_1st_swipe_sensitivity = spec.m_2nd_swipe_sensitivity = VclMath.Lerpf(
            kRightSwipeSensitivityMax, kRightSwipeSensitivityMin, settings.RightSwipeSensitivity * kPercent);
        spec.m_tap_count = settings.LeftTapCount;
        spec.m_tap_sensitivity = settings.LeftTapSensitivity;
        // With a switch button on the screen a tap has no meaning of its own; otherwise it changes
        // the ship type.
        spec.m_tap_assign_key =
            settings.PlayerTypeSwitchType == ApPlayerTypeSwitchType.kButton ? Key.kNone : kGameKey_Switch;
        spec.m_2nd_touch_assign_key = GetSecondTouchKey();
        ApplySwipes(spec);
        spec.m_move_rate = settings.TouchSensitivity * kPercent;
        spec.m_move_max_by_screen = GetMoveMax(m_player.GetMoveMaxByScreen(), kMoveMaxByScreen);
        spec.m_move_max_by_controller = GetMoveMax(m_player.GetMoveMaxByController(), kMoveMaxByController);
        spec.m_screen_to_world = SysScreen.ScreenToGameWorldVec(Vec2f.One);
        EnableMoveFilter = settings.IsMoveFilter;
    }

    /// <summary>A special that isn't there has no button.</summary>
    private void ApplyButtons(InputSpec spec, ApKeyConfig keys)
    {
        const int none = (int)PlayerObjectInput.kNoButton;
        spec.m_shot_button = (VcgGameControllerInput.Button)keys.m_shot;
        spec.m_bomb_button = (VcgGameControllerInput.Button)keys.m_bomb;
        spec.m_slow_button = (VcgGameControllerInput.Button)keys.m_slow;
        spec.m_ex0_button = (VcgGameControllerInput.Button)keys.m_switch;
        spec.m_ex1_button = (VcgGameControllerInput.Button)(m_sp2 >= 0 ? keys.m_sp0 : none);
        spec.m_ex2_button = (VcgGameControllerInput.Button)(m_sp3 >= 0 ? keys.m_sp1 : none);
        spec.m_is_shot_with_slow = keys.m_shot_with_slow;
        // Overrides the choice made in ApplySettings, so this has to run before the second touch
        // and the swipes are assigned.
        if (m_sp2 < 0 && m_sp3 < 0) SPControlType = ApSpControlType.kNone;
    }

    private Key GetSecondTouchKey()
    {
        // Holding for specials goes before the bomb. If the bomb is set to a second tap as well,
        // IsBombFired tells the two apart by the length of the hold.
        if (SPControlType == ApSpControlType.kSecondHold) return kGameKey_Hold;
        return BombControlType == ApBombControlType.kSecondTap ? kGameKey_Bomb : Key.kNone;
    }

    /// <summary>While the player holds, a swipe of the same finger chooses the special.</summary>
    private void ApplySwipes(InputSpec spec)
    {
        bool isChoosing = m_sp_hold == _HoldType.kGeneral &&
            SPControlType is ApSpControlType.kSecondHold or ApSpControlType.kBombButton;
        // The swipe must come from the finger that holds. That is the first finger when it owns
        // the bomb button; in the other cases the second is taken. Outside a general hold all four
        // swipes are left without a key.
        bool isFirst = isChoosing && m_holding_index_by_bomb_btn == VcgEventMouse.kLeft;
        bool isSecond = isChoosing && !isFirst;
        spec.m_1st_swipe_up_assign_key = isFirst ? kGameKey_SP0 : Key.kNone;
        spec.m_1st_swipe_down_assign_key = isFirst ? kGameKey_SP1 : Key.kNone;
        spec.m_2nd_swipe_up_assign_key = isSecond ? kGameKey_SP0 : Key.kNone;
        spec.m_2nd_swipe_down_assign_key = isSecond ? kGameKey_SP1 : Key.kNone;
    }

    /// <summary>
    /// A negative bomb limit means there is none, and the normal one stays. Zero is a real limit
    /// and stops the ship while it bombs.
    /// </summary>
    private float GetMoveMax(float bombMax, float normal) => m_player.IsBombing() && bombMax >= 0f ? bombMax : normal;

    private void UpdateBombButton()
    {
        // Here the bomb button gives the hold key, not the bomb key. A bomb can still come of it
        // when the button is let go early.
        if (SPControlType == ApSpControlType.kBombButton)
            HoldVirtualButton(ref m_holding_index_by_bomb_btn, kNotHolding, kGameKey_Hold, kBombButton);
        else if (BombControlType == ApBombControlType.kButton &&
            GmMain.Instance.IsPushBombButton(out VcgEventMouse touch))
            PressButton(touch, kGameKey_Bomb);
    }

    private void PressButton(VcgEventMouse touch, Key key)
    {
        // The touch is kept from steering, so a finger on a button doesn't drag the ship along.
        m_input.SetSkipTouchEvent(touch, true);
        m_input.SetVirtualKey(key, true);
    }

    /// <summary>A touch that has pushed a button holds its key until it ends, wherever it goes. One at a time.</summary>
    private void HoldVirtualButton(ref VcgEventMouse holding, VcgEventMouse exclusive, Key key, int sp)
    {
        if (holding != kNotHolding)
        {
            // In the frame the touch ends the key isn't set, which makes it go up. The method then
            // returns, so a new push is seen in the next update at the earliest.
            if (VcgEvent.IsTouch(holding)) m_input.SetVirtualKey(key, true);
            else holding = kNotHolding;
            return;
        }
        if (exclusive != kNotHolding || !IsPushed(sp, out VcgEventMouse touch)) return;
        holding = touch;
        PressButton(touch, key);
    }

    private static bool IsPushed(int sp, out VcgEventMouse touch) => sp == kBombButton
        ? GmMain.Instance.IsPushBombButton(out touch)
        : GmMain.Instance.IsPushSPButton(sp, out touch);
}
