namespace Quorvane.Host;

/// <summary>Runs the program in the window: steps, focus, pause, files handed over, and the end.</summary>
public sealed class HostLoop(IHostComponent component)
{
    private static volatile bool s_isQuitAsked;

    private bool m_isFocused = true;
    private bool m_isPaused;

    /// <summary>Called after drawing and before the picture is shown. For tools.</summary>
    public Action? BeforeShow;

    /// <summary>As many steps as the machine can do. For tools.</summary>
    public bool IsFullSpeed;

    /// <summary>Keeps what was drawn to itself. For tools.</summary>
    public bool IsHidden;

    /// <summary>Goes on undisturbed while other windows come to the front. For tools.</summary>
    public bool IsFocusIgnored;

    /// <summary>Ends the program after the current step, or after the first one. Any thread.</summary>
    public static void Quit() => s_isQuitAsked = true;

    /// <summary>The whole life of the program. The window must be open.</summary>
    public void Run(string? file = null)
    {
        try
        {
            Start(file);
            while (Step())
            {
            }
        }
        finally
        {
            End();
        }
    }

    public void Start(string? file = null)
    {
        component.OnCreate();
        component.OnStart();
        if (file != null) component.OnOpenURL(file);
        HostPacer.Restart();
    }

    /// <summary>One step; false when the program should end.</summary>
    public bool Step()
    {
        if (!IsFocusIgnored) ReportChanges();
        component.OnRender();
        BeforeShow?.Invoke();
        if (IsFullSpeed) ShowAtOnce();
        else HostPacer.ShowAndWait();
        return !HostWindow.IsCloseAsked && !s_isQuitAsked;
    }

    public void End() => component.OnDestroy();

    private void ShowAtOnce()
    {
        if (!IsHidden) HostWindow.Swap();
        HostInput.Poll();
    }

    private void ReportChanges()
    {
        if (m_isPaused != HostWindow.IsMinimized)
        {
            m_isPaused = !m_isPaused;
            component.OnPause(m_isPaused);
        }
        if (m_isFocused != HostWindow.IsFocused)
        {
            m_isFocused = !m_isFocused;
            if (m_isFocused && !IsFullSpeed) HostPacer.Restart(); // it may have been moved to another display
            component.OnFocus(m_isFocused);
        }
        foreach (string file in HostWindow.TakeDroppedFiles()) component.OnOpenURL(file);
    }
}
