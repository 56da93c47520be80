using Quorvane.Host;

namespace Quorvane.Framework;

/// <summary>
/// One touch. However short it was, it shows at least one frame held and one frame of release, and a second tap
/// within the same frame waits for the next.
/// </summary>
internal sealed class VcgTouch
{
    private bool m_isIgnored;
    private bool m_isPressWaiting;

    public bool IsHeld { get; private set; }
    public bool IsDown { get; private set; }
    public bool IsUp { get; private set; }
    public Vector2 Pos { get; private set; }
    public Vector2 StartPos { get; private set; }
    public Vector2 Move { get; private set; }

    public void Clear()
    {
        IsHeld = IsDown = IsUp = m_isPressWaiting = false;
        Move = Vector2.Zero;
        m_isIgnored = true;
    }

    public void Update(HostTouchState touch, Vector2 pointer)
    {
        IsDown = IsUp = false;
        Move = Vector2.Zero;
        if (m_isIgnored && touch is { IsHeld: true, WasPressed: false }) return;
        m_isIgnored = false;

        if (!IsHeld)
        {
            if (touch.IsHeld || touch.WasPressed || m_isPressWaiting) Begin(pointer);
            m_isPressWaiting = false;
        }
        else if (!touch.IsHeld || touch.WasPressed || touch.WasReleased)
        {
            IsHeld = false;
            IsUp = true;
            m_isPressWaiting = touch.WasPressed;
        }
        else
        {
            Move = pointer - Pos;
            Pos = pointer;
        }
    }

    private void Begin(Vector2 pointer)
    {
        IsHeld = IsDown = true;
        Pos = StartPos = pointer;
    }
}
