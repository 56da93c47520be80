using System.Diagnostics;

namespace Quorvane.Forge;

/// <summary>Encodes music with the system's oggenc (package vorbis-tools).</summary>
internal static class OggFile
{
    private const string kQuality = "1.5";

    public static void Save(string path, Clip clip)
    {
        string wave = Path.ChangeExtension(path, ".wav");
        WaveFile.Save(wave, clip);
        try
        {
            // A fixed serial number makes equal music equal files.
            using Process encoder = Process.Start("oggenc", ["-Q", "-q", kQuality, "-s", "1", "-o", path, wave]);
            encoder.WaitForExit();
            if (encoder.ExitCode != 0) throw new IOException($"oggenc could not write {path}.");
        }
        finally
        {
            File.Delete(wave);
        }
    }
}
