using Quorvane.Game;

namespace Quorvane.Playtest;

/// <summary>Something to watch from its first frame to its last.</summary>
/// <param name="Frames">How long to watch it.</param>
/// <param name="Play">What happens in each frame, counted from 0.</param>
public sealed record EffectSample(string Title, int Frames, Action<GmWorld, int> Play)
{
    /// <summary>Everything begins at once.</summary>
    public EffectSample(string title, int frames, Action<GmWorld> begin)
        : this(title, frames, (world, frame) => { if (frame == 0) begin(world); })
    {
    }
}
