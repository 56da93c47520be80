namespace Quorvane.Host;

/// <summary>Reward videos. No service offers them on a desktop, so there is none; screens then don't speak of videos.</summary>
public static class HostVideos
{
    public static IHostVideos? Service { get; set; }
}
