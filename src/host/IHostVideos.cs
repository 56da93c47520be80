namespace Quorvane.Host;

/// <summary>A service that plays videos for a reward.</summary>
public interface IHostVideos
{
    /// <summary>A video can be shown now.</summary>
    bool IsReady { get; }

    /// <summary>Plays one and tells whether it was seen to its end.</summary>
    void Show(Action<bool> onEnd);
}
