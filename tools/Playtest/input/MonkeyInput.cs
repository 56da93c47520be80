/*
 * Makes random input in deeds of 12 frames: a touch or one button, held for the first 5 and let go
 * for the other 7. Play counts the frames and calls Decide when a deed is over. The same seed
 * gives the same deeds.
 */
using Quorvane.Host;

namespace Quorvane.Playtest;

/// <summary>Touches and presses anything, to find what breaks a screen.</summary>
public sealed class MonkeyInput(uint seed)
{
    private const int kFramesPerDeed = 12;
    private const int kHeldFrames = 5;

    private readonly Random m_random = new((int)seed);
    /// <summary>
    /// Starts at the limit, so the first call of Play decides at once.
    /// </summary>
    private int m_age = kFramesPerDeed;
    private Vector2 m_place;
    private uint m_buttons;
    private bool m_isTouching;

    public void Play(HostInputState state)
    {
        PlaytestInput.Idle(state);
        if (++m_age >= kFramesPerDeed) Decide();
        state.Pointer = PlaytestInput.ToPixels(m_place);
        if (m_age >= kHeldFrames) return;
        state.Touches[0] = new HostTouchState(m_isTouching, m_isTouching && m_age == 0, false);
        state.Controllers[0].Buttons = m_buttons;
    }

    private void Decide()
    {
        m_age = 0;
        m_isTouching = m_random.Next(2) == 0;
        m_place = new Vector2(m_random.Next(320), m_random.Next(568));
        // Next excludes its upper bound, hence the 1 added to let kPadDown be drawn too.
        m_buttons = m_isTouching ? 0 : 1u << m_random.Next((int)HostButton.kPadDown + 1);
    }
}
