using Quorvane.Framework;

namespace Quorvane.Stg;

public sealed partial class PlayerObjectInput
{
    public const VcgGameControllerInput.Button kNoButton = (VcgGameControllerInput.Button)(-1);

    public enum Key
    {
        kNone = -1,
        kShot = 0,
        kBomb = 1,
        kSlow = 2,
        kEx0 = 3,
        kEx1 = 4,
        kEx2 = 5,
        kEx3 = 6,
        kNum = 7,
    }

    /// <summary>How the screen is turned against the play-field.</summary>
    public enum RotateMove
    {
        k0 = 0,
        k90 = 1,
        k270 = 2,
    }

    /// <summary>Settings, which may change at any time.</summary>
    public sealed class InputSpec
    {
        public bool m_is_replay;

        public VcgGameControllerInput.Button m_shot_button = VcgGameControllerInput.Button.kA;
        public VcgGameControllerInput.Button m_bomb_button = VcgGameControllerInput.Button.kB;
        public VcgGameControllerInput.Button m_slow_button = VcgGameControllerInput.Button.kX;
        public VcgGameControllerInput.Button m_ex0_button = kNoButton;
        public VcgGameControllerInput.Button m_ex1_button = kNoButton;
        public VcgGameControllerInput.Button m_ex2_button = kNoButton;
        public VcgGameControllerInput.Button m_ex3_button = kNoButton;

        // What touches and their gestures stand for. Distances are in units of the play-field.
        public Key m_2nd_touch_assign_key = Key.kBomb;
        public Key m_1st_swipe_up_assign_key = Key.kNone;
        public Key m_1st_swipe_down_assign_key = Key.kNone;
        public float m_1st_swipe_sensitivity = 30f;
        public Key m_2nd_swipe_up_assign_key = Key.kNone;
        public Key m_2nd_swipe_down_assign_key = Key.kNone;
        public float m_2nd_swipe_sensitivity = 30f;
        public Key m_tap_assign_key = Key.kNone;
        public int m_tap_count = 2;
        public int m_tap_sensitivity = 20;

        public RotateMove m_rotate_move = RotateMove.k0;

        /// <summary>The longest way in a frame towards where a touch wants the ship.</summary>
        public float m_move_max_by_screen = 10f;

        /// <summary>The speed of the stick at full tilt.</summary>
        public float m_move_max_by_controller = 7.5f;
        public float m_move_rate = 1f;
        public float m_move_slow_rate = 0.5f; // for the stick only
        public Vector2 m_screen_to_world = Vec2f.One;

        public bool m_is_auto_shot_with_touch_screen = true;

        /// <summary>Frames that the ship goes on firing after the last touch; below 0 it never stops.</summary>
        public float m_shot_stop_wait_screen = -1f;

        /// <summary>The same after the shot key; below 0 it stops at once.</summary>
        public float m_shot_stop_wait_controller = 15f;

        /// <summary>Holding the shot key for a while makes the ship slow.</summary>
        public bool m_is_shot_with_slow = true;
        public int m_shot_with_slow_wait = 15;
    }
}
