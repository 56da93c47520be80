namespace Quorvane.Stg;

/// <summary>Notices taps that follow each other quickly: several at the last touch, a single one at its release.</summary>
public sealed class GeTapGesture
{
    private enum _TapState
    {
        kNone = 0,
        kWaitStart = 1,
        kWaitTouchUp = 2,
        kWaitTouchDown = 3,
    }

    public int TapCount = 1;

    /// <summary>The most updates between a touch and its release, and between that and the next touch.</summary>
    public int TapSensitivity = 10;

    private bool m_button_state;
    private _TapState m_tap_state;
    private int m_tap_interval;
    private int m_pass_cnt; // touches and releases to come

    /// <summary>Only in the update in which the last tap came.</summary>
    public bool IsSuccess { get; private set; }

    public void Reset()
    {
        m_button_state = false;
        m_tap_state = _TapState.kNone;
        m_tap_interval = 0;
        m_pass_cnt = 0;
        IsSuccess = false;
    }

    public void Update(bool isTouching)
    {
        bool isDown = isTouching && !m_button_state;
        bool isUp = !isTouching && m_button_state;
        m_button_state = isTouching;
        IsSuccess = false;
        switch (m_tap_state)
        {
            case _TapState.kNone: Start(); break;
            case _TapState.kWaitStart when isDown: Pass(_TapState.kWaitTouchUp); break;
            case _TapState.kWaitStart: break;
            case _TapState.kWaitTouchUp when isUp: Pass(_TapState.kWaitTouchDown); break;
            case _TapState.kWaitTouchDown when isDown: Pass(_TapState.kWaitTouchUp); break;
            default: m_tap_interval++; break;
        }
        if (m_tap_interval > TapSensitivity) m_tap_state = _TapState.kNone;
        else if (m_pass_cnt == 0) Succeed();
    }

    private void Start()
    {
        m_tap_state = _TapState.kWaitStart;
        m_tap_interval = 0;
        m_pass_cnt = TapCount == 1 ? 2 : 2 * TapCount - 1;
    }

    private void Pass(_TapState next)
    {
        m_tap_state = next;
        m_tap_interval = 0;
        m_pass_cnt--;
    }

    private void Succeed()
    {
        Reset();
        IsSuccess = true;
    }
}
