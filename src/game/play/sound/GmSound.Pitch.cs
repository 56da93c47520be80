using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.Game;

// The music rises by a semitone where a new section begins. A phrase of two bars leads up to it.
public sealed partial class GmSound
{
    private const int kNoBar = -1;
    private const int kPhraseBars = 2;
    private const int kRiseSemitones = 1;
    private const float kFramesPerSecond = 60f;

    /// <summary>Frames from the request until the music rises; 0 when it doesn't. A replay has the same.</summary>
    public float ChangePitchFrame;

    private int m_bgm_change_pitch_bar = kNoBar;

    /// <summary>In playback the recorded time counts, whether or not there is music to hear.</summary>
    public void ReqRaiseBgmPitch()
    {
        GmSpec spec = GmMain.Instance.GetSpec();
        bool isReplay = spec.m_replay_mode == StgReplayMode.kPlaying;
        int compressed = isReplay ? spec.m_replay!.GetRPL().m_stage[spec.m_stage_index].misc.change_pitch_frame : 0;
        if (VcgSoundMng.IsPlayingBgm() && VcgSoundMng.GetBgm() is { } music)
        {
            double rise = ScheduleRise(music);
            if (!isReplay) compressed = ReplayNumber.Compress((float)(rise - music.GetCurSeconds()) * kFramesPerSecond);
        }
        if (!isReplay) GmMain.Instance.NotifyBossChangePitchFrame(compressed);
        ChangePitchFrame = ReplayNumber.Decompress(compressed);
    }

    /// <summary>Returns the time of the music at which it rises, counted on beyond the end of its loop.</summary>
    private double ScheduleRise(VcgSound music)
    {
        VcgMusicSpec spec = VcgSoundMng.GetMusicSpec() ?? VcgMusicSpec.Default;
        GmSoundSections sections = GmSoundSections.Get(music.GetKeyName());
        (m_bgm_change_pitch_bar, int unrolledBar) = sections.FindNext(Music.JustSafe.Bar + kPhraseBars);
        double rise = spec.OffsetSeconds + unrolledBar * spec.SecPerBar;

        VcgSound phrase = CmnSound.GetSound(CmnSeType.kPreTransposePhrase);
        phrase.ApplyPitch(music.Pitch);
        phrase.PlayAtMusicTime(rise - kPhraseBars * spec.SecPerBar); // waits while the music is paused
        return rise;
    }

    private void UpdateBgmPitch()
    {
        if (m_bgm_change_pitch_bar == kNoBar || !Music.IsJustChangedSafe) return;
        if (Music.JustSafe != new Timing(m_bgm_change_pitch_bar, 0, 0)) return;
        VcgSoundMng.GetBgm()?.ApplyPitch(VcgSoundMisc.GetPitch(kRiseSemitones));
        m_bgm_change_pitch_bar = kNoBar;
    }

    private void ResetBgmPitch()
    {
        m_bgm_change_pitch_bar = kNoBar;
        CmnSound.StopSe(CmnSeType.kPreTransposePhrase);
    }
}
