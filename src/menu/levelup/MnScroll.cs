using Quorvane.App;
using Quorvane.Framework;

namespace Quorvane.Menu;

/// <summary>How far a list has been moved. It follows the finger, runs on after a flick, and springs back at its ends.</summary>
internal sealed class MnScroll
{
    private const float kBeyondEnd = 200;
    private const float kFriction = 0.95f;
    private const float kSlowest = 0.5f;
    private const float kSpring = 0.1f;
    private const float kFlickFrames = 5; // for which a finger may rest before it lets go

    private float m_move_y;
    private float m_move_y_old;
    private float m_touch_time;

    /// <summary>0 at the beginning of the list, below 0 further on.</summary>
    public float Offset { get; private set; }

    public void MoveTo(float offset) => (Offset, m_move_y) = (offset, 0);

    /// <param name="lowest">Where the end of the list is reached.</param>
    /// <param name="isHeld">The finger pushes something, so that the list stands still.</param>
    public void Update(float elapsed, float lowest, bool isHeld)
    {
        if (isHeld)
        {
            m_move_y_old = m_touch_time = 0;
        }
        else if (VcgEvent.IsTouchMove(VcgEventMouse.kLeft))
        {
            m_move_y = m_move_y_old = SysScreen.ScreenToAppViewVec(VcgEvent.GetMove(VcgEventMouse.kLeft)).Y;
            m_touch_time = 0;
            Move(m_move_y, lowest);
        }
        else if (VcgEvent.IsTouch(VcgEventMouse.kLeft))
        {
            m_touch_time += elapsed;
            m_move_y = m_touch_time < kFlickFrames ? m_move_y_old : 0;
        }
        else
        {
            RunOn(lowest);
        }
    }

    private void RunOn(float lowest)
    {
        m_move_y_old = m_touch_time = 0;
        Move(m_move_y, lowest);
        m_move_y *= kFriction;
        if (MathF.Abs(m_move_y) < kSlowest) m_move_y = 0;

        float end = Math.Clamp(Offset, lowest, 0);
        if (Offset == end) return;
        m_move_y = 0;
        Offset = MathF.Abs(Offset - end) > kSlowest ? Offset + (end - Offset) * kSpring : end;
    }

    private void Move(float by, float lowest) => Offset = Math.Clamp(Offset + by, lowest - kBeyondEnd, kBeyondEnd);
}
