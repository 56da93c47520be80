namespace Quorvane.Host;

/// <summary>There is no analytics service on a desktop: nothing is collected and nothing is sent.</summary>
public static class HostAnalytics
{
    /// <summary>Where the player can object to the collecting; none, since there is nothing to object to.</summary>
    public static string? OptOutPage => null;

    public static void SendEvent(string name, string? parameter = null, string? value = null)
    {
    }
}
