/*
 * Decodes Ogg Vorbis through NVorbis into pairs of 16-bit samples, and refuses files of more than
 * two channels when they are opened.
 */
using NVorbis;

namespace Quorvane.Host;

/// <summary>Reads Ogg Vorbis.</summary>
internal sealed class OggReader : IAudioReader
{
    private readonly VorbisReader m_reader;
    private float[] m_samples = [];

    public OggReader(string path)
    {
        try
        {
            m_reader = new VorbisReader(path);
        }
        catch (ArgumentException e) // what the decoder throws for anything that isn't Vorbis
        {
            throw new InvalidDataException(e.Message, e);
        }
        if (m_reader.Channels > 2) throw new InvalidDataException("Only mono and stereo can be played.");
    }

    public int Rate => m_reader.SampleRate;
    /// <summary>
    /// A total beyond the range of int throws here instead of wrapping to a false length.
    /// </summary>
    public int Frames => checked((int)m_reader.TotalSamples);

    public int Read(Span<short> stereo)
    {
        int channels = m_reader.Channels;
        // The decoder counts single samples, not frames: a span of 8 asks for 4 samples of mono or
        // 8 of stereo.
        int wanted = stereo.Length / 2 * channels;
        if (m_samples.Length < wanted) m_samples = new float[wanted];
        int frames = m_reader.ReadSamples(m_samples, 0, wanted) / channels;
        for (int i = 0; i < frames; i++)
        {
            stereo[2 * i] = ToShort(m_samples[i * channels]);
            // The frame's last sample: for mono the same one as on the left, for stereo the
            // second.
            stereo[2 * i + 1] = ToShort(m_samples[(i + 1) * channels - 1]);
        }
        return frames;
    }

    public void Dispose() => m_reader.Dispose();

    private static short ToShort(float sample) =>
        (short)Math.Clamp(MathF.Round(sample * short.MaxValue), short.MinValue, short.MaxValue);
}
