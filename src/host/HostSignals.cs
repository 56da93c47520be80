using System.Runtime.InteropServices;

namespace Quorvane.Host;

/// <summary>
/// Lets a program that the system tells to end do so by itself, so that it saves what was played: at Ctrl+C, when its
/// terminal is closed, and when the session ends.
/// </summary>
public sealed class HostSignals : IDisposable
{
    private readonly ManualResetEventSlim m_isEnded = new();
    private readonly PosixSignalRegistration[] m_registrations;

    public HostSignals() => m_registrations =
    [
        PosixSignalRegistration.Create(PosixSignal.SIGINT, Quit),
        PosixSignalRegistration.Create(PosixSignal.SIGTERM, Quit),
        PosixSignalRegistration.Create(PosixSignal.SIGHUP, Quit),
    ];

    /// <summary>Call it when everything is saved.</summary>
    public void Dispose()
    {
        m_isEnded.Set();
        foreach (PosixSignalRegistration registration in m_registrations) registration.Dispose();
    }

    private void Quit(PosixSignalContext signal)
    {
        signal.Cancel = true;
        HostLoop.Quit();
        if (OperatingSystem.IsWindows()) m_isEnded.Wait(); // it ends the process as soon as this returns
    }
}
