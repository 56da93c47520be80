/*
 * Checks what CmnSound makes audible: which requests for effects become sound, how loud and at
 * what pitch. Tests that listen open a SoundRoom, ask CmnSound for effects and let the room run
 * frames and measure the mixed output, so a request is judged by what leaves the mixer. CmnSound
 * is static and keeps volumes, timers and running effects between calls, so the order of calls
 * within a test matters.
 */
using Quorvane.Audio;

namespace Quorvane.Tests.Audio;

/// <summary>
/// xUnit does not run the classes of one collection in parallel, which the static sound system and
/// the file folders that SoundRoom redirects depend on.
/// </summary>
[Collection(House.SharedState.kName)]
public class CmnSoundTests
{
    /// <summary>
    /// An effect of SoundRoom swings to 16384 of 32768.
    /// </summary>
    private const float kPeak = 0.5f;

    [Fact]
    public void StepsRiseByThemselvesUntilTheEffectRests()
    {
        using var room = new SoundRoom();
        // Steps 0 to 12 climb a semitone each, from pitch 1 to 2; step 13 must stay at 2.
        for (int step = 0; step < 14; step++)
        {
            CmnSound.PlayTransposeSe(CmnSeType.kEnemyLaser, -1);
            Assert.Equal(Math.Pow(2, Math.Min(step, 12) / 12.0), room.HeardPitch(), 0.02);
            CmnSound.StopSe(CmnSeType.kEnemyLaser);
            CmnSound.UpdateTransposeTimer(30);
            CmnSound.UpdateTransposeTimer(0);
        }
        // With the 30 at the end of the loop this makes 60 without a new play, which ends the run,
        // so the next play starts at step 0.
        CmnSound.UpdateTransposeTimer(30);
        CmnSound.PlayTransposeSe(CmnSeType.kEnemyLaser, -1);
        Assert.Equal(1, room.HeardPitch(), 0.02);
    }

    [Theory]
    [InlineData(3, 1.1892)]
    [InlineData(14, 2)] // scripts go beyond the octave
    public void AStepThatIsNamedIsTaken(int transpose, double pitch)
    {
        using var room = new SoundRoom();
        CmnSound.PlayTransposeSe(CmnSeType.kBombAppear, transpose, 0);
        Assert.Equal(pitch, room.HeardPitch(), 0.02);
    }

    [Fact]
    public void TheVolumeInForceWhenAskedForCounts()
    {
        using var room = new SoundRoom();
        CmnSound.SetAndApplyGlobalVolSe(70);
        CmnSound.SetGameSeVol(50);
        CmnSound.PlaySe(CmnSeType.kSysAlarm);
        // Set before any frame has run, yet the alarm must come out at 0.7 * 0.5 = 0.35 of its
        // peak.
        CmnSound.LocalSeVol = 100;
        Assert.Equal(kPeak * 0.35f, room.Loudness(), 0.01f);
        CmnSound.StopSe(CmnSeType.kSysAlarm);
        room.Frame(2); // the mixer lets it fade for a moment
        CmnSound.PlaySe(CmnSeType.kSysOk);
        Assert.Equal(kPeak * 0.7f, room.Loudness(), 0.01f);
        // The global volume, in contrast, reaches an effect that is already sounding.
        CmnSound.SetAndApplyGlobalVolSe(20);
        room.Frame(3);
        Assert.Equal(kPeak * 0.2f, room.Loudness(), 0.01f);
    }

    [Fact]
    public void ManyHitsOfOneFrameAreOneSoundAsLoudAsTheLoudest()
    {
        using var room = new SoundRoom();
        for (int i = 0; i < 30; i++) CmnSound.PlaySe(CmnSeType.kPlyShotHit, i == 7 ? 1 : 0.2f);
        Assert.Equal(kPeak, room.Loudness(), 0.01f);
        CmnSound.PlaySeWithLimit(CmnSeType.kPlyShotFire, 1);
        CmnSound.EnableSe = false;
        CmnSound.PlaySe(CmnSeType.kSysOk);
        Assert.Equal(kPeak, room.Loudness(), 0.01f); // neither of them came on top
        CmnSound.EnableSe = true;
        CmnSound.PlaySeWithLimit(CmnSeType.kPlyShotFire, 2);
        // The two sines need not be in phase, so the sum is only required to exceed one of them
        // clearly.
        Assert.True(room.Loudness() > kPeak * 1.1f);
    }

    [Fact]
    public void SteadyFireLeavesGapsAndNeverRepeatsItself()
    {
        var fire = new SeThinning(4, 1, 1.1f, 0.9f);
        // Stored because TakePitch remembers earlier frames; going through the query again would
        // give other answers.
        float?[] pitches = [.. Enumerable.Range(7, 12).Select(frame => fire.TakePitch(frame))];
        Assert.Equal([0, 4, 8], Enumerable.Range(0, 12).Where(i => pitches[i] != null));
        Assert.Equal(3, pitches.OfType<float>().Distinct().Count());
        Assert.Equal(fire.TakePitch(30), fire.TakePitch(30)); // many shots of one frame are one sound
    }

    [Fact]
    public void ManyLoudSoundsAreTurnedDownAndDoNotClip()
    {
        using var room = new SoundRoom();
        foreach (CmnSeType type in new[] { CmnSeType.kSysOk, CmnSeType.kPlyDamaged, CmnSeType.kPlyBombUnleash, CmnSeType.kPlyShield })
            CmnSound.PlaySe(type);
        room.Frame(6); // the limiter takes hold
        // Four peaks of 0.5 add up to twice full scale. Cut off plainly, two thirds of such a sine
        // would sit at the limit; a twentieth is allowed.
        int cut = 0;
        foreach (short sample in SoundRoom.Heard) cut += Math.Abs((int)sample) >= short.MaxValue ? 1 : 0;
        Assert.InRange(cut, 0, SoundRoom.Heard.Length / 20);
    }

    [Fact]
    public void AnEffectHasSoManyVoicesAndNoMore()
    {
        using var room = new SoundRoom();
        for (int i = 0; i < 8; i++)
        {
            CmnSound.PlaySe(CmnSeType.kPlyBlade, 0.25f); // two voices
            room.Frame(20); // whole periods apart, so that they add up
        }
        Assert.Equal(2 * 0.25f * kPeak, room.Loudness(), 0.02f);
    }

    [Fact]
    public void NumbersThatNameNoEffectAreSilent()
    {
        using var room = new SoundRoom();
        CmnSound.PlaySe(CmnSeType.kNone);
        CmnSound.PlaySe((CmnSeType)999, VcgSEPlayType.kQuantize, 0);
        CmnSound.PlayTransposeSe((CmnSeType)(-7), -1);
        // kNum is one past the last effect.
        CmnSound.StopSe(CmnSeType.kNum);
        Assert.Equal(0, room.Loudness(), 0.001f);
    }

    [Fact]
    public void MusicGoesByItsNameOrItsFile()
    {
        // These lookups need no SoundRoom.
        Assert.Equal("bgm_04", CmnSound.GetBgmFileName("CHAPTER_02"));
        Assert.Equal("bgm_04", CmnSound.GetBgmFileName("bgm_04"));
        Assert.Equal(100, CmnSound.GetBgmDefaultVolFromFname("unknown"));
    }
}
