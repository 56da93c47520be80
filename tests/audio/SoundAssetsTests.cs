using Quorvane.Audio;
using Quorvane.Host;

namespace Quorvane.Tests.Audio;

/// <summary>The sounds that are shipped keep the times that the game counts on.</summary>
public class SoundAssetsTests
{
    private const int kRate = 44100;

    private static readonly string s_folder = Path.Combine(AppContext.BaseDirectory, "assets", "Sound");

    [Fact]
    public void EveryEffectIsThereAndBreaksOffNowhere()
    {
        const int kSilence = 250; // of 32768
        HashSet<string> loops = [.. File.ReadLines(Path.Combine(s_folder, "SE", "effects.tsv")).Where(line => !line.EndsWith("\t0")).Select(line => line.Split('\t')[0])];
        for (int i = 0; i < (int)CmnSeType.kNum; i++)
        {
            string name = ((CmnSeType)i).ToString()[1..];
            short[] samples = Read(name);
            Assert.True(samples.Any(sample => Math.Abs(sample) > kSilence), $"{name} is silent.");
            Assert.True(Math.Abs(samples[^2]) < kSilence || loops.Contains(name), $"{name} ends with a click.");
        }
    }

    [Theory]
    [InlineData(CmnSeType.kPlyShotFire, 0, 0.08)] // ten a second
    [InlineData(CmnSeType.kPlyShotHit, 0, 0.06)]
    [InlineData(CmnSeType.kItemScore, 0, 0.08)]
    [InlineData(CmnSeType.kSysCountUp, 0, 0.04)]
    [InlineData(CmnSeType.kPlyDecoyEnd, 0, 0.16)]
    [InlineData(CmnSeType.kPlyDamaged, 0.9, 1)] // the world stands still for a second
    [InlineData(CmnSeType.kRevCymbal, 1.09, 1.12)] // a bomb follows a second after its first tenth
    [InlineData(CmnSeType.kPreTransposePhrase, 2.857, 2.858)] // two bars of the music
    public void EffectsLastAsLongAsTheyMay(CmnSeType type, double least, double most) =>
        Assert.InRange(Read(type.ToString()[1..]).Length / 2.0 / kRate, least, most);

    /// <summary>A rise of the pitch is planned across the loop, and after a boss the music comes back inside it.</summary>
    [Theory]
    [InlineData("bgm_01", 17, 177, 80)]
    [InlineData("bgm_02", 17, 145, 167.5)]
    [InlineData("bgm_03", 26, 182, 13)]
    [InlineData("bgm_04", 17, 175, 34.6)]
    [InlineData("bgm_00", 1, 113, 80.4)]
    [InlineData("bgm_00_true", 1, 113, 45.8)]
    [InlineData("bgm_00_black", 1, 113, 0)]
    [InlineData("bgm_01_black", 1, 113, 0.5)]
    [InlineData("bgm_02_black", 1, 113, 26)]
    [InlineData("bgm_03_black", 1, 113, 12.4)]
    [InlineData("bgm_04_black", 1, 113, 0.4)]
    [InlineData("bgm_01_pre", 1, 113, 0)]
    [InlineData("bgm_03_pre", 1, 113, 0)]
    [InlineData("bgm_04_pre", 1, 113, 0)]
    [InlineData("bgm_boss", 1, 113, 0)]
    [InlineData("bgm_boss3_black", 1, 113, 0)]
    [InlineData("bgm_boss_black", 1, 113, 0)]
    public void MusicLoopsOnItsBars(string key, int firstBar, int lastBar, double latestStart)
    {
        const int kBar = 63000; // samples at 168 beats a minute
        string path = Path.Combine(s_folder, "BGM", key);
        VcgMusicSpec spec = VcgMusicSpec.Read(path + ".spec");
        using var music = new OggReader(path + ".ogg");
        Assert.Equal((168, kRate, firstBar * kBar, lastBar * kBar), (spec.Tempo, music.Rate, spec.LoopStart, spec.LoopEnd));
        Assert.InRange(spec.LoopEnd, (int)(latestStart * kRate) + 1, music.Frames);
    }

    private static short[] Read(string name)
    {
        using var reader = new WaveReader(Path.Combine(s_folder, "SE", name + ".wav"));
        var samples = new short[2 * reader.Frames];
        Assert.Equal(reader.Frames, reader.Read(samples));
        return samples;
    }
}
