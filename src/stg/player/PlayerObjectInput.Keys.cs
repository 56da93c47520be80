/*
 * Turns touches, gestures, the controller and buttons on the screen into bit masks, which Update
 * hands to the press histories when no replay runs. SampleTouches gives one bit for each touch
 * slot, and SampleGameKeys one for each Key. The gestures keep their own progress from call to
 * call, so they have to be fed in every sample. While a gesture has a key, its settings are
 * compared with the spec each time, so that a change there takes hold without a call.
 */
using Quorvane.Framework;

namespace Quorvane.Stg;

// The keys of the game: buttons of keyboard and pad, buttons on the screen, and gestures.
public sealed partial class PlayerObjectInput
{
    private const float kNotTouchUpRate = 3f; // a swipe that is to count before its end must be that much longer

    private readonly GeTapGesture m_tap_gesture_l = new();
    private readonly GeSwipeGesture m_swipe_gesture_l = new(GeSwipeGesture.SwipeType.kUpDown);
    private readonly GeSwipeGesture m_swipe_gesture_r = new(GeSwipeGesture.SwipeType.kUpDown);

    /// <summary>Keeps a touch that belongs to a button on the screen from steering the ship.</summary>
    public void SetSkipTouchEvent(VcgEventMouse slot, bool isSkipped) => m_skip_touch_event[(int)slot] = isSkipped;

    /// <summary>
    /// A virtual key stays held over updates until SetVirtualKey releases it or it is cleared here
    /// or in Reset.
    /// </summary>
    public void ResetVirtualKey() => m_game_key_virtual = 0;

    /// <summary>Holds a key from a button on the screen.</summary>
    public void SetVirtualKey(Key key, bool isHeld) =>
        m_game_key_virtual = isHeld ? m_game_key_virtual | Bit(key) : m_game_key_virtual & ~Bit(key);

    public void applyLeftSwipeSensitivity() => Apply(m_swipe_gesture_l, m_spec.m_1st_swipe_sensitivity);

    public void applyRightSwipeSensitivity() => Apply(m_swipe_gesture_r, m_spec.m_2nd_swipe_sensitivity);

    /// <summary>
    /// The reset drops a swipe that is under way. A sensitivity of 30 asks for 90 while the finger
    /// is still down.
    /// </summary>
    private static void Apply(GeSwipeGesture gesture, float sensitivity)
    {
        gesture.Reset();
        gesture.Sensitivity = sensitivity;
        gesture.SensitivityNotTouchUp = sensitivity * kNotTouchUpRate;
    }

    private void ApplyTapSettings()
    {
        m_tap_gesture_l.Reset();
        m_tap_gesture_l.TapCount = m_spec.m_tap_count;
        m_tap_gesture_l.TapSensitivity = m_spec.m_tap_sensitivity;
    }

    /// <summary>
    /// kNone needs its own case: C# treats a shift by -1 as one by 31, which would set the top bit.
    /// kBomb gives 2.
    /// </summary>
    private static uint Bit(Key key) => key == Key.kNone ? 0u : 1u << (int)key;

    private uint SampleTouches() => SampleTouch(VcgEventMouse.kLeft) | SampleTouch(VcgEventMouse.kRight);

    private uint SampleTouch(VcgEventMouse slot) =>
        !m_skip_touch_event[(int)slot] && VcgEvent.IsTouch(slot) ? 1u << (int)slot : 0u;

    private uint SampleGameKeys()
    {
        // The sources are joined, so a key stays held until the last of them lets go.
        uint keys = m_game_key_virtual | SampleController(VcgGameController.GetPriorInput());
        if (IsTouchPress(VcgEventMouse.kRight)) keys |= Bit(m_spec.m_2nd_touch_assign_key);
        if (m_spec.m_tap_assign_key != Key.kNone && IsTapped()) keys |= Bit(m_spec.m_tap_assign_key);
        keys |= SampleSwipe(
            m_swipe_gesture_l, VcgEventMouse.kLeft, m_spec.m_1st_swipe_sensitivity,
            m_spec.m_1st_swipe_up_assign_key, m_spec.m_1st_swipe_down_assign_key);
        keys |= SampleSwipe(
            m_swipe_gesture_r, VcgEventMouse.kRight, m_spec.m_2nd_swipe_sensitivity,
            m_spec.m_2nd_swipe_up_assign_key, m_spec.m_2nd_swipe_down_assign_key);
        return keys;
    }

    private uint SampleController(VcgGameControllerInput controller)
    {
        return Sample(m_spec.m_shot_button, Key.kShot) | Sample(m_spec.m_bomb_button, Key.kBomb)
            | Sample(m_spec.m_slow_button, Key.kSlow) | Sample(m_spec.m_ex0_button, Key.kEx0)
            | Sample(m_spec.m_ex1_button, Key.kEx1) | Sample(m_spec.m_ex2_button, Key.kEx2)
            | Sample(m_spec.m_ex3_button, Key.kEx3);

        // kNoButton is tested first, so that the controller is not asked about button -1.
        uint Sample(VcgGameControllerInput.Button button, Key key) =>
            button != kNoButton && controller.IsPress(button) ? Bit(key) : 0u;
    }

    private bool IsTapped()
    {
        // Applied only on a difference, because applying resets the gesture and no series of taps
        // could ever be completed.
        if (m_tap_gesture_l.TapCount != m_spec.m_tap_count || m_tap_gesture_l.TapSensitivity != m_spec.m_tap_sensitivity)
            ApplyTapSettings();
        m_tap_gesture_l.Update(IsTouchPress(VcgEventMouse.kLeft));
        return m_tap_gesture_l.IsSuccess;
    }

    private uint SampleSwipe(GeSwipeGesture gesture, VcgEventMouse slot, float sensitivity, Key up, Key down)
    {
        if (up == Key.kNone && down == Key.kNone)
        {
            // Without a key the gesture is kept empty, so that half a swipe does not count once a
            // key is assigned.
            gesture.Reset();
            return 0;
        }
        if (gesture.Sensitivity != sensitivity) Apply(gesture, sensitivity);
        // The position is scaled to play-field units, in which the sensitivity is given.
        gesture.Update(VcgEvent.IsTouch(slot), VcgEvent.GetPos(slot) * m_spec.m_screen_to_world);
        return gesture.SwipeResult switch
        {
            GeSwipeGesture.DirType.kUp => Bit(up),
            GeSwipeGesture.DirType.kDown => Bit(down),
            _ => 0,
        };
    }
}
