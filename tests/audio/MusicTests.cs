/*
 * Checks that Music derives bars, beats and units from the position of the playing music, and that
 * quantized effects start on them. Each test loads the metronome through SoundRoom, starts it with
 * VcgSoundMng and reads the Safe properties of Music after a frame, or searches the output for the
 * first loud sample. At 168 beats a minute a bar has 63000 samples, a beat 15750 and a unit, a
 * quarter of a beat, 3937.5.
 */
using Quorvane.Audio;

namespace Quorvane.Tests.Audio;

[Collection(House.SharedState.kName)]
public class MusicTests
{
    private const double kBeat = 60 / 168.0;
    /// <summary>
    /// The loop part of SoundRoom.kLoop, 126000 samples or two bars.
    /// </summary>
    private const double kLoopSeconds = 8 * kBeat;

    [Fact]
    public void TheBeatsKeepTimeWithoutASoundDeviceAndAcrossTheLoop()
    {
        using var room = new SoundRoom("song");
        room.Load("song");
        VcgSoundMng.PlayBgm(true);

        int nearChanges = 0, justChanges = 0, wraps = 0;
        float last = -1;
        // Frame 0 shows the start itself, so 601 frames end at 10 s.
        for (int frame = 0; frame <= 600; frame++)
        {
            room.Frame();
            nearChanges += Music.IsNearChangedSafe ? 1 : 0;
            justChanges += Music.IsJustChangedSafe ? 1 : 0;
            wraps += Music.MusicalTimeSafe < last ? 1 : 0;
            last = Music.MusicalTimeSafe;
        }

        Assert.Equal("song", Music.MusicNameSafe);
        // 441000 samples less two loops of 126000 leave 189000, the very end of the loop part. The
        // third wrap is still to come, hence two wraps and the last unit of bar 2.
        Assert.Equal(10 - 2 * kLoopSeconds, VcgSoundMng.GetBgm()!.GetCurSeconds(), 0.002);
        Assert.Equal(2, wraps);
        Assert.InRange(nearChanges, 112, 113); // 112 units in 10 s, and the start
        Assert.InRange(justChanges, 112, 113);
        Assert.Equal(new Timing(2, 3, 3), Music.JustSafe);
    }

    [Theory]
    [InlineData(1.44, 1, 0, 0, 1, 0, 0)] // 16.1 units
    [InlineData(1.38, 0, 3, 3, 0, 3, 3)] // 15.46
    [InlineData(1.39, 0, 3, 3, 1, 0, 0)] // 15.57: the pulse comes half a unit early
    public void APlaceIsCountedInBarsBeatsAndUnits(
        double seconds, int justBar, int justBeat, int justUnit, int nearBar, int nearBeat, int nearUnit)
    {
        using var room = new SoundRoom("song");
        room.Load("song");
        VcgSoundMng.SetTimeBgm(seconds);
        VcgSoundMng.PlayBgm(true);
        // One frame must show the start time unmoved: a sixtieth of a second is 0.19 units and
        // would turn 15.46 into 15.64, which rounds to the next bar.
        room.Frame();
        Assert.Equal(new Timing(justBar, justBeat, justUnit), Music.JustSafe);
        Assert.Equal(new Timing(nearBar, nearBeat, nearUnit), Music.NearSafe);
    }

    [Fact]
    public void AnEffectWaitsForTheUnitToTheSample()
    {
        using var room = new SoundRoom("song");
        room.Load("song");
        VcgSoundMng.PlayBgm(true);
        int beat = SamplesUntilSound(room);
        room.Frame(7); // unit 1.5
        CmnSound.PlaySe(CmnSeType.kEnemyDestroyedM2, VcgSEPlayType.kQuantize, 0);
        // Both counts need the same origin. Finding the beat took two frames, because sound comes
        // a frame after its request, and seven more followed. The bound of 3 samples is far finer
        // than a frame of 735.
        int unit = SamplesUntilSound(room) + 9 * SoundRoom.kFramesPerStep;
        Assert.InRange(unit - beat, 2 * 3937.5 - 3, 2 * 3937.5 + 3);
    }

    [Fact]
    public void AnEffectWaitsOverTheLoopAndAPause()
    {
        using var room = new SoundRoom("song");
        room.Load("song");
        // Mutes the metronome, so that only the effect can be heard.
        CmnSound.SetAndApplyGlobalVolBgm(0);
        VcgSoundMng.SetTimeBgm(4.25); // the loop part ends at 4.286
        VcgSoundMng.PlayBgm(true);
        room.Frame();
        CmnSound.PlaySe(CmnSeType.kEnemyDestroyedL, VcgSEPlayType.kOnBeatQuantize, 1); // a beat after the end
        room.Frame(3);
        VcgSoundMng.PauseBgm(true);
        // 61 frames are longer than the beat still to wait, so an effect that ignored the pause
        // would sound here.
        Assert.Equal(0, room.Loudness(60), 0.001f);
        VcgSoundMng.ResumeBgm();
        int waited = SamplesUntilSound(room);
        // Three frames lead from 4.25 s to 0.014 s past the loop's end, which leaves about 0.343 s
        // of the beat.
        Assert.InRange(waited / (double)SoundRoom.kRate, kBeat - 0.06, kBeat + 0.02);
    }

    [Fact]
    public void WithoutMusicAnEffectDoesNotWait()
    {
        using var room = new SoundRoom();
        CmnSound.PlaySe(CmnSeType.kEnemyDestroyedL, VcgSEPlayType.kQuantize, 3);
        Assert.True(room.Loudness() > 0.4f);
    }

    [Fact]
    public void MusicThatIsNotForTheBeatLeavesItAlone()
    {
        using var room = new SoundRoom("song", "menu");
        room.Load("song");
        VcgSoundMng.PlayBgm(true);
        room.Load("menu");
        // Music loaded last is the target of the calls that follow. Passing false keeps it from
        // taking over the beat, which stays with "song".
        VcgSoundMng.PlayBgm(false);
        room.Frame(10);
        Assert.Equal("song", Music.MusicNameSafe);
        Assert.True(Music.IsPlayingSafe);

        VcgSoundMng.SetTargetBgm("song");
        VcgSoundMng.PauseBgm(false);
        room.Frame();
        Assert.False(Music.IsPlayingSafe || Music.IsNearChangedSafe);
        VcgSoundMng.ReleaseBgm();
        room.Frame();
        Assert.Equal("", Music.MusicNameSafe);
        // The beat length remains usable after the release.
        Assert.Equal(kBeat, Music.SecPerBeat, 6);
    }

    private static int SamplesUntilSound(SoundRoom room)
    {
        // Counts from the first frame run here, not from the start of the music, and reads the
        // left channel only. The threshold lies above the mixer's noise; after 200 frames, 3.3 s,
        // it gives up.
        for (int frame = 0; frame < 200; frame++)
        {
            room.Frame();
            for (int i = 0; i < SoundRoom.kFramesPerStep; i++)
                if (Math.Abs((int)SoundRoom.Heard[2 * i]) > 1000) return frame * SoundRoom.kFramesPerStep + i;
        }
        throw new InvalidOperationException("Nothing was heard.");
    }
}
