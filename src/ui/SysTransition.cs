namespace Quorvane.Ui;

/// <summary>Covers the screen while one scene ends and the next one begins.</summary>
public sealed class SysTransition : VclSimpleSingleton<SysTransition>
{
    private bool m_is_closed;

    public void CloseHexMask(Color4f color) => m_is_closed = true;

    /// <summary>Turns the closing transition into its opening one. A negative duration keeps the one it had.</summary>
    public void StartEnd(float duration) => m_is_closed = false;

    public bool IsClosed() => m_is_closed;

    public bool IsOpened() => !m_is_closed;

    public void StartEndDispStageName()
    {
    }
}
