/*
 * Follows one touch through a small state machine and reports a direction once it has gone far
 * enough along the axis that target names. Update belongs in each frame, also without a touch,
 * since it notices the release from isTouching. SwipeResult has to be read before the next Update,
 * which clears it.
 */
namespace Quorvane.Stg;

/// <summary>Notices a touch that is drawn into a direction.</summary>
public sealed class GeSwipeGesture(GeSwipeGesture.SwipeType target)
{
    public enum SwipeType
    {
        kRightLeft = 0,
        kUpDown = 1,
    }

    public enum DirType
    {
        kNone = 0,
        kLeft = 1,
        kRight = 2,
        kUp = 3,
        kDown = 4,
    }

    private enum _State
    {
        kNone = 0,
        kSwiping = 1,
        kWaitTouchUp = 2,
    }

    /// <summary>The distance that counts when the touch ends.</summary>
    public float Sensitivity = 30f;

    /// <summary>The distance that counts at once; 0 for none.</summary>
    public float SensitivityNotTouchUp;

    private Vector2 m_touch_pos_begin;
    private Vector2 m_touch_pos_end;
    private _State m_state;

    /// <summary>What the last update noticed.</summary>
    public DirType SwipeResult { get; private set; }

    /// <summary>
    /// If the finger is still down, the next Update begins a new swipe at its current position.
    /// </summary>
    public void Reset()
    {
        SwipeResult = DirType.kNone;
        m_state = _State.kNone;
    }

    public void Update(bool isTouching, Vector2 pos)
    {
        SwipeResult = DirType.kNone;
        switch (m_state)
        {
            case _State.kNone when isTouching:
                m_touch_pos_begin = m_touch_pos_end = pos;
                m_state = _State.kSwiping;
                break;
            case _State.kSwiping:
                m_touch_pos_end = pos;
                // The position given with the release still counts. From x 100 to 135, a release
                // gives kRight, as 35 reaches the default 30.
                SwipeResult = Judge(isTouching ? SensitivityNotTouchUp : Sensitivity);
                // After a swipe noticed during the touch, the release has to come first, so one
                // touch gives at most one result.
                if (!isTouching) m_state = _State.kNone;
                else if (SwipeResult != DirType.kNone) m_state = _State.kWaitTouchUp;
                break;
            case _State.kWaitTouchUp when !isTouching:
                m_state = _State.kNone;
                break;
        }
    }

    private DirType Judge(float distance)
    {
        // With a distance of 0, a touch that never moved would count as positive below.
        if (distance <= 0f) return DirType.kNone;
        Vector2 way = m_touch_pos_end - m_touch_pos_begin;
        // The other axis is ignored, so a steep drag still counts as left or right when its X part
        // is long enough.
        return target == SwipeType.kRightLeft
            ? Judge(way.X, distance, DirType.kLeft, DirType.kRight)
            : Judge(way.Y, distance, DirType.kUp, DirType.kDown);
    }

    private static DirType Judge(float way, float distance, DirType negative, DirType positive)
    {
        if (way >= distance) return positive;
        return way <= -distance ? negative : DirType.kNone;
    }
}
