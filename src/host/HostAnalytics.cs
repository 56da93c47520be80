namespace Quorvane.Host;

/// <summary>There is no analytics service on a desktop: nothing is collected and nothing is sent.</summary>
public static class HostAnalytics
{
    public static void SendEvent(string name, string? parameter = null, string? value = null)
    {
    }
}
