/*
 * Gathers the input of one frame, and answers questions about it until the next Update. Update
 * takes touches, keys and stick from the devices or from the values of SetReplayFrame, and sends
 * both through the same steps. The press histories come first, because control, firing and
 * slowness are worked out from them. Movement comes last, as CalcStickMove needs the new m_is_slow
 * and SetMove the new m_is_stick.
 */
using Quorvane.Framework;

namespace Quorvane.Stg;

/// <summary>
/// What the player wants of the ship in a frame, from touches, keyboard or pad, or from a recorded play. Movement is
/// rounded as it is recorded before the ship uses it, so that a play and its replay move the ship alike.
/// </summary>
public sealed partial class PlayerObjectInput
{
    private const int kTouchNum = (int)VcgEventMouse.kNum;

    private readonly PressHistory m_touches = new(kTouchNum);
    private readonly PressHistory m_game_key = new((int)Key.kNum);
    private readonly bool[] m_skip_touch_event = new bool[kTouchNum];
    private InputSpec m_spec;
    private uint m_game_key_virtual;
    private bool m_is_control;
    private bool m_is_firing_by_screen;
    private bool m_is_firing_by_controller;
    private bool m_is_slow;

    /// <summary>
    /// The caller's spec is kept, not copied, so later changes to it count here too.
    /// </summary>
    public PlayerObjectInput(InputSpec? spec = null)
    {
        m_spec = spec ?? new InputSpec();
        ApplyTapSettings();
        applyLeftSwipeSensitivity();
        applyRightSwipeSensitivity();
    }

    public InputSpec GetSpec() => m_spec;

    /// <summary>
    /// Leaves the spec and the replay values as they are, so a replay stays switched on.
    /// </summary>
    public void Reset()
    {
        m_touches.Reset();
        m_game_key.Reset();
        m_game_key_virtual = 0;
        m_tap_gesture_l.Reset();
        m_swipe_gesture_l.Reset();
        m_swipe_gesture_r.Reset();
        Array.Clear(m_skip_touch_event);
        m_is_control = false;
        m_is_slow = false;
        StopFiring();
        ResetMove();
    }

    public void Update(float elapsed)
    {
        bool isReplay = m_spec.m_is_replay;
        m_touches.Update(isReplay ? m_replay_touches : SampleTouches(), elapsed);
        // Must follow the touches: SampleGameKeys asks IsTouchPress for the second touch and the
        // tap, and would otherwise see the frame before.
        m_game_key.Update(isReplay ? m_replay_game_key : SampleGameKeys(), elapsed);
        Vector2 stick = isReplay ? Vec2f.Zero : SampleStick();
        m_is_stick = isReplay ? m_is_replay_stick : !stick.IsZero();

        m_is_control = m_touches.Held != 0 || m_game_key.Held != 0 || m_is_stick;
        UpdateFiring();
        m_is_slow = IsGameKeyPress(Key.kSlow) ||
            (m_spec.m_is_shot_with_slow && GetGameKeyPressCount(Key.kShot) >= m_spec.m_shot_with_slow_wait);
        // Recorded numbers go in as they are, already compressed; live movement is compressed
        // first and then read back.
        if (isReplay) SetMove(m_replay_move_x, m_replay_move_y);
        else SetMove(m_is_stick ? CalcStickMove(stick, elapsed) : CalcTouchMove());
    }

    public bool IsControl() => m_is_control;

    public bool IsFiring() => m_is_firing_by_screen || m_is_firing_by_controller;

    public bool IsSlow() => m_is_slow;

    /// <summary>
    /// Lasts only until the next Update if a shot key or a touch that fires is still held.
    /// </summary>
    public void StopFiring()
    {
        m_is_firing_by_screen = false;
        m_is_firing_by_controller = false;
    }

    // Touches and keys. Counts are updates, times are frames.

    public bool IsTouchPress(VcgEventMouse slot) => m_touches.IsPress((int)slot);
    public bool IsTouchDown(VcgEventMouse slot) => m_touches.IsDown((int)slot);
    public bool IsTouchUp(VcgEventMouse slot) => m_touches.IsUp((int)slot);
    public int GetTouchPressCount(VcgEventMouse slot) => m_touches.GetPressCount((int)slot);
    public int GetTouchReleaseCount(VcgEventMouse slot) => m_touches.GetReleaseCount((int)slot);
    public float GetTouchReleaseTime(VcgEventMouse slot) => m_touches.GetReleaseTime((int)slot);

    public bool IsGameKeyPress(Key key) => m_game_key.IsPress((int)key);
    public bool IsGameKeyDown(Key key) => m_game_key.IsDown((int)key);
    public bool IsGameKeyUp(Key key) => m_game_key.IsUp((int)key);
    public int GetGameKeyPressCount(Key key) => m_game_key.GetPressCount((int)key);
    public float GetGameKeyReleaseTime(Key key) => m_game_key.GetReleaseTime((int)key);

    private void UpdateFiring()
    {
        float keyWait = m_spec.m_shot_stop_wait_controller;
        if (IsGameKeyPress(Key.kShot))
        {
            // The key takes over from the screen, which ends a touch's endless fire; a touch still
            // held sets the flag again below.
            m_is_firing_by_screen = false;
            m_is_firing_by_controller = true;
        }
        else if (keyWait < 0f || GetGameKeyReleaseTime(Key.kShot) >= keyWait)
        {
            // With a wait of 15, a release time of 14 still fires and 15 stops.
            m_is_firing_by_controller = false;
        }

        if (!m_spec.m_is_auto_shot_with_touch_screen) return;
        float screenWait = m_spec.m_shot_stop_wait_screen;
        // With a wait below 0 the flag outlives the touch, until the shot key or StopFiring clears
        // it.
        if (m_touches.Held != 0) m_is_firing_by_screen = true;
        else if (screenWait >= 0f && GetAllReleaseTime() >= screenWait) m_is_firing_by_screen = false;
    }

    /// <summary>
    /// The smaller time belongs to the touch released last: 40 frames for the left and 5 for the
    /// right give 5.
    /// </summary>
    private float GetAllReleaseTime() =>
        MathF.Min(GetTouchReleaseTime(VcgEventMouse.kLeft), GetTouchReleaseTime(VcgEventMouse.kRight));
}
