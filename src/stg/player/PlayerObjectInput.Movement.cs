using Quorvane.Framework;

namespace Quorvane.Stg;

public sealed partial class PlayerObjectInput
{
    /// <summary>Either way in a frame. A recording that claims more is refused.</summary>
    public const int kMoveMax = 4096;

    private Vector2 m_move;
    private int m_move_compressed_x;
    private int m_move_compressed_y;
    private bool m_is_move_by_screen; // stays until the other way is used
    private bool m_is_stick; // tilted in this frame

    /// <summary>Whether the last movement was a touch's, which the ship follows, or the stick's, which drives it.</summary>
    public bool IsMoveByScreen() => m_is_move_by_screen;

    /// <summary>Of this frame, in the play-field's directions.</summary>
    public Vector2 GetMove() => m_spec.m_rotate_move switch
    {
        RotateMove.k90 => new Vector2(-m_move.Y, m_move.X),
        RotateMove.k270 => new Vector2(m_move.Y, -m_move.X),
        _ => m_move,
    };

    /// <summary>Where the ship comes to in a frame on its way to a place.</summary>
    public Vector2 CalcPos(Vector2 cur, Vector2 goal) =>
        m_is_move_by_screen ? cur + Vec2f.CalcVector(cur, goal, m_spec.m_move_max_by_screen) : goal;

    private static Vector2 SampleStick()
    {
        VcgGameControllerInput controller = VcgGameController.GetPriorInput();
        return new Vector2(controller.GetDirectionAxisX(), -controller.GetDirectionAxisY());
    }

    private void ResetMove()
    {
        m_move = Vec2f.Zero;
        m_move_compressed_x = 0;
        m_move_compressed_y = 0;
        m_is_move_by_screen = false;
        m_is_stick = false;
    }

    private Vector2 CalcStickMove(Vector2 direction, float elapsed)
    {
        float max = m_spec.m_move_max_by_controller;
        Vector2 move = Vec2f.CalcVector(Vec2f.Zero, direction * max, max) * (m_spec.m_move_rate * elapsed);
        return m_is_slow ? move * m_spec.m_move_slow_rate : move;
    }

    private Vector2 CalcTouchMove()
    {
        if (m_skip_touch_event[(int)VcgEventMouse.kLeft]) return Vec2f.Zero;
        Vector2 move = VcgEvent.GetMove(VcgEventMouse.kLeft) * m_spec.m_move_rate * m_spec.m_screen_to_world;
        return Vector2.Clamp(move, new Vector2(-kMoveMax), new Vector2(kMoveMax));
    }

    private void SetMove(Vector2 move) => SetMove(ReplayNumber.Compress(move.X), ReplayNumber.Compress(move.Y));

    private void SetMove(int compressedX, int compressedY)
    {
        m_move_compressed_x = compressedX;
        m_move_compressed_y = compressedY;
        m_move = new Vector2(ReplayNumber.Decompress(compressedX), ReplayNumber.Decompress(compressedY));
        if (m_is_stick) m_is_move_by_screen = false;
        else if (!m_move.IsZero()) m_is_move_by_screen = true;
    }
}
