using Silk.NET.OpenAL;

namespace Quorvane.Host;

/// <summary>Decoded sound, kept by the sound library as 16-bit stereo. May be filled on any thread.</summary>
public sealed unsafe class AudioClip : IDisposable
{
    private const int kBytesPerFrame = 2 * sizeof(short);

    /// <summary>Decoding is far faster than playing, but the machine may be busy.</summary>
    private const int kHeadSeconds = 8;

    internal readonly uint Id;
    private readonly AudioDevice m_device;
    private readonly int m_frames;
    private readonly int m_rate;

    private AudioClip(AudioDevice device, int rate, int frames)
    {
        m_device = device;
        m_rate = rate;
        m_frames = frames;
        Id = device.Al.GenBuffer();
        device.Al.BufferData(Id, BufferFormat.Stereo16, null, frames * kBytesPerFrame, rate);
    }

    /// <summary>Where the loop part begins and ends: the whole clip unless points were set.</summary>
    public double LoopStart { get; private set; }
    public double LoopEnd { get; private set; }

    /// <summary>
    /// Reads a wave or Ogg Vorbis file. A loop end of 0 loops the whole. A long one is handed to <paramref name="onPlayable"/>
    /// as soon as it can be played from its beginning; its new owner lets this call end before disposing of it.
    /// Throws <see cref="IOException"/> or <see cref="InvalidDataException"/> for a file that is none.
    /// </summary>
    public static AudioClip Load(
        AudioDevice device, string path, int loopStart, int loopEnd, CancellationToken cancel,
        Action<AudioClip>? onPlayable = null)
    {
        using IAudioReader reader = path.EndsWith(".ogg") ? new OggReader(path) : new WaveReader(path);
        var clip = new AudioClip(device, reader.Rate, reader.Frames);
        bool isHandedOver = false;
        try
        {
            clip.SetLoop(loopStart, loopEnd);
            int head = Math.Min(kHeadSeconds * reader.Rate, clip.m_frames);
            clip.Fill(reader, 0, head, cancel);
            if (onPlayable != null)
            {
                onPlayable(clip);
                isHandedOver = true;
            }
            clip.Fill(reader, head, clip.m_frames, cancel);
            return clip;
        }
        catch
        {
            if (!isHandedOver) clip.Dispose();
            throw;
        }
    }

    /// <summary>The nearest frame that the clip has.</summary>
    internal int GetFrame(double seconds) => (int)Math.Round(Math.Clamp(seconds * m_rate, 0, m_frames - 1));

    internal double GetSeconds(int frame) => frame / (double)m_rate;

    public void Dispose() => m_device.Al.DeleteBuffer(Id);

    private void Fill(IAudioReader reader, int from, int to, CancellationToken cancel)
    {
        const int kChunkFrames = 32768;
        var stereo = new short[Math.Min(kChunkFrames, to - from) * 2];
        for (int at = from; at < to;)
        {
            cancel.ThrowIfCancellationRequested();
            int read = reader.Read(stereo.AsSpan(0, 2 * Math.Min(kChunkFrames, to - at)));
            if (read == 0) throw new InvalidDataException("The sound ends too early.");
            fixed (short* data = stereo)
                m_device.Extensions.BufferSubData(
                    Id, (int)BufferFormat.Stereo16, data, at * kBytesPerFrame, read * kBytesPerFrame);
            at += read;
        }
    }

    private void SetLoop(int start, int end)
    {
        if (end > m_frames || start < 0 || (end > 0 && start >= end))
            throw new InvalidDataException($"The loop {start} to {end} lies outside the sound's {m_frames} samples.");
        if (end == 0) (start, end) = (0, m_frames);

        int* points = stackalloc int[] { start, end };
        m_device.Al.SetBufferProperty(Id, (BufferInteger)AlExtensions.kLoopPoints, points);
        LoopStart = GetSeconds(start);
        LoopEnd = GetSeconds(end);
    }
}
