/*
 * Checks how VcgSoundMng carries out requests for music and effects: loading in the background,
 * fades, loops, pauses, volume and release. Requests take effect as SoundRoom runs frames, so the
 * tests ask first, advance a known number of frames and then compare positions, states or
 * loudness. Calls for music go to one current target, which loading or SetTargetBgm chooses, while
 * effects are reached as VcgSound objects through CmnSound.
 */
using Quorvane.Audio;

namespace Quorvane.Tests.Audio;

[Collection(House.SharedState.kName)]
public class VcgSoundMngTests
{
    [Fact]
    public void MusicAskedForWhileItLoadsStartsByItself()
    {
        using var room = new SoundRoom("song");
        VcgSoundMng.LoadBgmOnBackground("song");
        // Volume, start time and play are all asked for before the music is there and have to be
        // kept until it is.
        VcgSoundMng.SetVolBgm(1);
        VcgSoundMng.SetTimeBgm(2);
        VcgSoundMng.PlayBgm(true);
        Assert.False(VcgSoundMng.IsLoadCompletedBgm());
        room.WaitForMusic();
        Assert.True(VcgSoundMng.IsPlayingBgm());
        room.Frame();
        double start = VcgSoundMng.GetBgm()!.GetCurSeconds();
        Assert.InRange(start, 2, 2.5); // on a busy machine it plays for some frames before anybody looks
        room.Frame(6);
        // Six frames are 0.1 s.
        Assert.Equal(start + 0.1, VcgSoundMng.GetBgm()!.GetCurSeconds(), 0.02);
    }

    [Theory]
    [InlineData(null)] // no such file
    [InlineData("tempo=0")]
    [InlineData("loop_start=0\nloop_end=99999999")]
    public void MusicThatCannotBePlayedIsNoMusic(string? spec)
    {
        using var room = new SoundRoom("song");
        if (spec != null) room.AddMusic("bad", spec);
        VcgSoundMng.LoadBgmOnBackground("bad");
        VcgSoundMng.PlayBgm(true);
        // A failed load must count as completed too, else whoever waits for it would wait for
        // ever.
        room.WaitForMusic();
        room.Frame();
        Assert.False(VcgSoundMng.IsExistBgm("bad"));
        Assert.True(VcgSoundMng.IsEndBgm());
        Assert.Null(VcgSoundMng.GetBgm());
    }

    [Theory]
    [InlineData(0)] // not a sound at all
    [InlineData(5000)] // only its beginning is
    public void ADamagedFileIsNoMusic(int intactBytes)
    {
        using var room = new SoundRoom();
        room.AddMusic("bad", SoundRoom.kLoop);
        room.Damage("bad", intactBytes);
        VcgSoundMng.LoadBgmOnBackground("bad");
        room.WaitForMusic();
        Assert.Null(VcgSoundMng.GetBgm());
    }

    [Fact]
    public void ATitleThatFadesOutCanBePlayedAnew()
    {
        using var room = new SoundRoom("title");
        room.Load("title");
        VcgSoundMng.PlayBgm(false);
        room.Frame();
        VcgSoundMng.StopBgmWithFadeOut(180, isRelease: true);
        room.Frame(60);
        // The title counts as stopped while its fade of 180 frames still has 120 to go.
        Assert.False(VcgSoundMng.IsPlayingBgm());

        VcgSoundMng.LoadBgmOnBackground("title"); // there already
        VcgSoundMng.SetTargetBgm("title");
        VcgSoundMng.PlayBgmWithFadeIn(60, 0.5f);
        // Runs well past the frame in which the old fade would have released the title; the new
        // play must survive that.
        room.Frame(400);
        Assert.True(VcgSoundMng.IsPlayingBgm());
        // 90 frames cover more than a bar of 86, so the loudest beat is among them. The metronome
        // peaks at 0.49, so the fade-in must have come nearly to full volume.
        Assert.True(room.Loudness(90) > 0.4f);
    }

    [Fact]
    public void AFadeOutLeavesTheVolumeAsItWas()
    {
        using var room = new SoundRoom("song");
        room.Load("song");
        VcgSoundMng.SetVolBgm(0.8f);
        VcgSoundMng.PlayBgm(false);
        room.Frame();
        VcgSoundMng.StopBgmWithFadeOut(10, isRelease: false);
        room.Frame(5);
        // Halfway through the fade GetVol still gives 0.8: the fade is kept apart from the volume
        // that was set.
        Assert.Equal(0.8f, VcgSoundMng.GetBgm()!.GetVol());
        room.Frame(15);
        Assert.True(VcgSoundMng.IsEndBgm());
        VcgSoundMng.PlayBgm(false);
        // Expected is about 0.49 * 0.8 = 0.39. Had the fade left its mark, this would be silent.
        Assert.InRange(room.Loudness(), 0.3f, 0.45f); // the metronome peaks at 0.49
    }

    [Fact]
    public void SelectingMusicThatIsNotLoadedSelectsNone()
    {
        using var room = new SoundRoom("song");
        room.Load("song");
        VcgSoundMng.PlayBgm(true);
        // From here on there is no target, so the two stops below hit nothing and "song" plays on.
        // Without a target IsEndBgm answers true.
        VcgSoundMng.SetTargetBgm("other");
        VcgSoundMng.StopBgmWithFadeOut(0, isRelease: true);
        VcgSoundMng.StopBgm();
        room.Frame();
        Assert.True(Music.IsPlayingSafe);
        Assert.True(VcgSoundMng.IsEndBgm());
    }

    [Fact]
    public void ACountedLoopEndsWithTheFile()
    {
        using var room = new SoundRoom("song");
        room.Load("song");
        VcgSoundMng.PlayBgm(2, false);
        // 378000 / 735 gives 514 frames. The 2 therefore means that the loop part is heard twice
        // in all, after which the bar behind it plays to the end of the file.
        const int kFrames = (63000 * 4 + 126000) / SoundRoom.kFramesPerStep; // the file and the loop part once more
        room.Frame(kFrames - 5);
        Assert.True(VcgSoundMng.IsPlayingBgm());
        room.Frame(10);
        Assert.True(VcgSoundMng.IsEndBgm());
    }

    [Fact]
    public void TheLowpassDampsTheMusicOnly()
    {
        using var room = new SoundRoom("song");
        room.Load("song");
        VcgSoundMng.PlayBgm(false);
        float open = room.Loudness();
        VcgSoundMng.SetParameter("LowpassCutoff", 300);
        // Going back to the start makes each measurement hear the same beat, so that only the
        // filter differs.
        VcgSoundMng.SetTimeBgm(0);
        Assert.InRange(room.Loudness(), 0.01f, open * 0.6f);
        VcgSoundMng.SetParameter("LowpassCutoff", 22000);
        VcgSoundMng.SetTimeBgm(0);
        Assert.Equal(open, room.Loudness(), 0.02f);
    }

    [Fact]
    public void WhatWasAskedForBeforeThereWasSoundIsForgotten()
    {
        CmnSound.PlaySe(CmnSeType.kPlyDamaged);
        CmnSound.GetSound(CmnSeType.kEnemyBeamLoop).ReqPlaySe(false);
        using var room = new SoundRoom();
        // Setting up the room must drop both requests; either of them would be heard here.
        Assert.Equal(0, room.Loudness(), 0.001f);
    }

    [Fact]
    public void APauseSparesWhatIsAskedForAfterwards()
    {
        using var room = new SoundRoom();
        VcgSound alone = CmnSound.GetSound(CmnSeType.kEnemyBeamLoop);
        VcgSound running = CmnSound.GetSound(CmnSeType.kSysAlarm);
        alone.ReqPlaySe(false);
        CmnSound.PlaySe(CmnSeType.kSysAlarm);
        room.Frame();
        // Paused on its own, before the common pause. ResumeSeAll may wake only what PauseSeAll
        // stopped, so this one has to stay paused.
        alone.Pause();
        VcgSoundMng.PauseSeAll();
        CmnSound.PlaySe(CmnSeType.kPlyDamaged);
        room.Frame(2);
        Assert.True(running.IsPaused && CmnSound.GetSound(CmnSeType.kPlyDamaged).IsPlaying);

        VcgSoundMng.ResumeSeAll();
        room.Frame();
        Assert.True(running.IsPlaying && alone.IsPaused);
        Assert.Equal(1, CountSteps(running, room), 0.05); // it lost nothing
    }

    [Fact]
    public void TheLastOfSeveralRequestsStopsALoop()
    {
        using var room = new SoundRoom();
        VcgSound beam = CmnSound.GetSound(CmnSeType.kEnemyBeamLoop);
        // Requests are counted: two plays need two stops. After the first stop the beam still
        // sounds, and 90 frames exceed its length of one second, so it must also have looped.
        beam.ReqPlaySe(true);
        beam.ReqPlaySe(true);
        beam.ReqStopSe();
        room.Frame(90);
        Assert.True(beam.IsPlaying);
        beam.ReqStopSe();
        beam.ReqStopSe();
        room.Frame();
        Assert.False(beam.IsPlaying);

        beam.ReqPlaySe(false);
        // Leaves the count at two; with the one play after StopAllSe it would be three if the
        // count were kept.
        beam.ReqPlaySe(false);
        VcgSoundMng.StopAllSe(); // forgets the count, else the next loop would never start
        beam.ReqPlaySe(false);
        room.Frame();
        Assert.True(beam.IsPlaying);
    }

    [Fact]
    public void AtPitchZeroASoundStandsStill()
    {
        using var room = new SoundRoom();
        VcgSound sound = CmnSound.GetSound(CmnSeType.kPlySpTimeEnd);
        CmnSound.PlaySe(CmnSeType.kPlySpTimeEnd);
        // The first frame shows position 0, so 31 frames reach 0.5 s.
        room.Frame(31);
        sound.ApplyPitch(0);
        // Two seconds, four times what was left of the effect; at any normal pitch it would have
        // ended.
        room.Frame(120);
        Assert.True(sound.IsPlaying);
        Assert.Equal(0.5, sound.GetCurSeconds(), 0.02);
        CmnSound.PlaySe(CmnSeType.kPlySpTimeEnd);
        room.Frame(31);
        Assert.Equal(0.5, sound.GetCurSeconds(), 0.02);
    }

    [Fact]
    public void AStartTimeIsUsedOnce()
    {
        using var room = new SoundRoom();
        VcgSound cymbal = CmnSound.GetSound(CmnSeType.kRevCymbal);
        CmnSound.PlaySe(CmnSeType.kRevCymbal);
        // Given after the play request but before the frame that starts it, so it applies to this
        // start. The next play begins at 0 again.
        cymbal.ApplyTime(0.1);
        room.Frame();
        Assert.Equal(0.1, cymbal.GetCurSeconds(), 0.001);
        CmnSound.PlaySe(CmnSeType.kRevCymbal);
        room.Frame();
        Assert.Equal(0, cymbal.GetCurSeconds(), 0.001);
    }

    [Fact]
    public void AnOwnedSoundPlaysBesideTheEffectUntilItIsGivenBack()
    {
        using var room = new SoundRoom();
        // Yields a separate sound with the same content, which StopSe on the effect does not
        // touch. Its owner has to hand it back with ReleaseSeSound.
        VcgSound own = VcgSound.SoundForSeWithSound(CmnSound.GetSound(CmnSeType.kEnemyBeamLoop));
        own.Play();
        CmnSound.StopSe(CmnSeType.kEnemyBeamLoop);
        room.Frame(90);
        Assert.True(own.IsPlaying);
        VcgSoundMng.ReleaseSeSound(own);
        room.Frame(2); // the mixer lets it fade for a moment
        Assert.Equal(0, room.Loudness(), 0.001f);
        // Null is accepted as well, and the sound just given back is not handed out again here.
        Assert.NotSame(own, VcgSound.SoundForSeWithSound(null));
    }

    /// <summary>How much of the effect is played and still to come.</summary>
    private static double CountSteps(VcgSound sound, SoundRoom room)
    {
        // Use it only for a sound that ends by itself; a loop would keep this running for ever.
        double played = sound.GetCurSeconds();
        int frames = 0;
        while (sound.IsPlaying)
        {
            room.Frame();
            frames++;
        }
        return played + frames / 60.0;
    }
}
