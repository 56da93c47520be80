/*
 * Writes a wave header by hand, then the samples of left and right in turn, each brought to 16
 * bits by Round. One generator, started from 1, goes through the whole clip by reference, so that
 * its state runs on from sample to sample.
 */
namespace Quorvane.Forge;

/// <summary>Writes clips as stereo wave files of 16 bits.</summary>
internal static class WaveFile
{
    private const int kChannels = 2, kBytesPerFrame = kChannels * sizeof(short), kFormatSize = 16, kHeaderRest = 36;

    public static void Save(string path, Clip clip)
    {
        using var file = new BinaryWriter(File.Create(path));
        int size = clip.Length * kBytesPerFrame;
        file.Write("RIFF"u8);
        // Counts what follows this field: 4 bytes of WAVE, 24 of format, 8 before the samples,
        // then the samples.
        file.Write(kHeaderRest + size);
        file.Write("WAVEfmt "u8);
        file.Write(kFormatSize);
        file.Write((short)1); // uncompressed
        file.Write((short)kChannels);
        file.Write(Clip.kRate);
        file.Write(Clip.kRate * kBytesPerFrame);
        file.Write((short)kBytesPerFrame);
        file.Write((short)(8 * sizeof(short)));
        file.Write("data"u8);
        file.Write(size);

        var chance = new Randomness(1);
        for (int i = 0; i < clip.Length; i++)
        {
            file.Write(Round(clip.Left[i], ref chance));
            file.Write(Round(clip.Right[i], ref chance));
        }
    }

    /// <summary>A little noise below the last bit keeps quiet tails from turning into a buzz; silence stays silent.</summary>
    private static short Round(float value, ref Randomness chance)
    {
        if (value == 0) return 0;
        double dither = (chance.NextSigned() + chance.NextSigned()) / 2;
        // Clamping comes before the cast, which would otherwise wrap: 1.2 gives about 39320 and is
        // held at 32767.
        return (short)Math.Clamp(Math.Round(value * short.MaxValue + dither), short.MinValue, short.MaxValue);
    }
}
