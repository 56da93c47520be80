/*
 * Gives the audio tests a sound system whose output can be measured. The constructor fills a
 * temporary folder with generated effects and copies of a metronome, points the file system at it
 * and starts VcgSoundMng and CmnSound without a device. Tests then make requests, advance time
 * with Frame and examine Heard, directly or through Loudness and HeardPitch, which run frames
 * themselves. All of this state is static, so only one room may exist at a time, and Dispose has
 * to put it back.
 */
using Quorvane.Audio;

namespace Quorvane.Tests.Audio;

/// <summary>The sound system on a silent output with a few files of known content, one frame a call.</summary>
public sealed class SoundRoom : IDisposable
{
    public const int kRate = 44100;
    public const int kFramesPerStep = kRate / 60;

    /// <summary>Length of every effect. It is a sine of 441 Hz.</summary>
    public const double kEffectSeconds = 1;

    /// <summary>Bars 1 to 3 of the four that the metronome counts, at 168 beats a minute.</summary>
    public const string kLoop = "loop_start=63000\nloop_end=189000";

    /// <summary>
    /// Samples in one period: 44100 / 100 = 441 Hz.
    /// </summary>
    private const int kPeriod = 100;
    private static readonly byte[] s_effect = MakeEffect();
    private readonly string m_folder = Directory.CreateTempSubdirectory("quorvane-sound").FullName;

    public SoundRoom(params string[] musics)
    {
        // The folder is set and filled before LoadSe reads it, and IsSilent is set before
        // SetupSystem starts the output.
        VclFile.SetupSystem(m_folder, m_folder);
        Directory.CreateDirectory(Path.Combine(m_folder, "Sound", "SE"));
        Directory.CreateDirectory(Path.Combine(m_folder, "Sound", "BGM"));
        // File names are the enum names without their leading k.
        for (int i = 0; i < (int)CmnSeType.kNum; i++) 
            File.WriteAllBytes(Path.Combine(m_folder, "Sound", "SE", ((CmnSeType)i).ToString()[1..] + ".wav"), s_effect);
        // Makes one effect loop over its whole second. That is 441 full periods, so the seam
        // cannot be heard.
        File.WriteAllText(Path.Combine(m_folder, "Sound", "SE", "effects.tsv"), "EnemyBeamLoop\t0\t44100\n");
        foreach (string music in musics) AddMusic(music, "tempo=168\n" + kLoop);

        VcgSoundMng.IsSilent = true;
        VcgSoundMng.SetupSystem();
        CmnSound.CreateInstance();
        CmnSound.SetAndApplyGlobalVolSe(100);
        CmnSound.SetAndApplyGlobalVolBgm(100);
        CmnSound.LoadSe();
    }

    public static ReadOnlySpan<short> Heard => VcgSoundMng.Device!.Heard;

    public void AddMusic(string key, string spec)
    {
        string path = Path.Combine(m_folder, "Sound", "BGM", key);
        // Copy does not overwrite, so adding the same key twice in one room throws.
        File.Copy(Path.Combine(AppContext.BaseDirectory, "audio", "metronome.ogg"), path + ".ogg");
        File.WriteAllText(path + ".spec", spec);
    }

    public void Damage(string key, int intactBytes)
    {
        string path = Path.Combine(m_folder, "Sound", "BGM", key + ".ogg");
        byte[] bytes = File.ReadAllBytes(path);
        // The file keeps its length; only the bytes from intactBytes on are replaced. Call it
        // before the music is loaded.
        bytes.AsSpan(intactBytes).Fill(0x5A);
        File.WriteAllBytes(path, bytes);
    }

    public void Frame(int count = 1)
    {
        for (int i = 0; i < count; i++)
        {
            // Requests are handed over first, so that the update of the same frame already knows
            // them.
            VcgSoundMng.ApplyRequests();
            VcgSoundMng.Update();
        }
    }

    public void Load(string key)
    {
        VcgSoundMng.LoadBgmOnBackground(key);
        WaitForMusic();
    }

    public void WaitForMusic()
    {
        // Music that is already there costs no frame. Otherwise frames run while waiting, so music
        // told to play may be some way in on return.
        for (int i = 0; !VcgSoundMng.IsLoadCompletedBgm(); i++)
        {
            Assert.True(i < 5000, "The music never came.");
            Thread.Sleep(1);
            Frame();
        }
    }

    /// <summary>The loudest sample of the next frames, 1 being full.</summary>
    public float Loudness(int frames = 3)
    {
        float loudest = 0;
        Frame(); // what was asked is mixed in the frame after it was passed on
        for (int i = 0; i < frames; i++)
        {
            Frame();
            // Dividing first also avoids Math.Abs on the short -32768, which throws.
            foreach (short sample in Heard) loudest = Math.Max(loudest, Math.Abs(sample / 32768f));
        }
        return loudest;
    }

    /// <summary>How many times the sine of the effects is raised in the next frames.</summary>
    public double HeardPitch()
    {
        // 20 * 735 = 14700 samples hold 147 periods at pitch 1, so one crossing missed or gained
        // shifts the result by only 0.007.
        const int kFrames = 20;
        const int kClear = 1000; // the mixer adds a little noise
        int crossings = 0;
        bool isLow = false;
        Frame();
        for (int i = 0; i < kFrames; i++)
        {
            Frame();
            for (int at = 0; at < Heard.Length; at += 2)
            {
                // A rise counts only after the signal was clearly below zero. Samples between
                // -1000 and 1000 leave isLow alone, so noise around zero adds no crossings.
                if (isLow && Heard[at] > kClear) crossings++;
                if (Math.Abs((int)Heard[at]) > kClear) isLow = Heard[at] < 0;
            }
        }
        return crossings * (double)kPeriod / (kFrames * kFramesPerStep);
    }

    public void Dispose()
    {
        // The system goes down before its files are deleted, and a new CmnSound replaces the one
        // used with this room.
        VcgSoundMng.TearDownSystem();
        CmnSound.CreateInstance();
        Directory.Delete(m_folder, recursive: true);
        VclFile.SetupSystem(documents: Path.GetTempPath()); // others need the packaged files
    }

    private static byte[] MakeEffect()
    {
        const int kSamples = (int)(kRate * kEffectSeconds);
        using var writer = new BinaryWriter(new MemoryStream());
        // The u8 literals go out as bare bytes; a string would get a length in front and spoil the
        // header.
        writer.Write("RIFF"u8);
        writer.Write(36 + 2 * kSamples);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)1);
        writer.Write(kRate);
        writer.Write(2 * kRate);
        writer.Write((short)2);
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(2 * kSamples);
        // A cosine starts at its peak, so the very first sample is loud and the onset can be
        // located to the sample.
        for (int i = 0; i < kSamples; i++) writer.Write((short)(16384 * Math.Cos(2 * Math.PI * i / kPeriod)));
        return ((MemoryStream)writer.BaseStream).ToArray();
    }
}
