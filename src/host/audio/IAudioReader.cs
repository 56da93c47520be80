namespace Quorvane.Host;

/// <summary>Decodes a sound file piece by piece.</summary>
internal interface IAudioReader : IDisposable
{
    int Rate { get; }

    /// <summary>Length of the whole, a frame being one sample for each ear.</summary>
    int Frames { get; }

    /// <summary>Fills in pairs of left and right and returns how many frames those are; 0 at the end.</summary>
    int Read(Span<short> stereo);
}
