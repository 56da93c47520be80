namespace Quorvane.Audio;

/// <summary>One sound on one clip. What is asked of it is heard from the next frame on.</summary>
public class VcgSound
{
    private int m_request_count;

    public bool IsPlaying { get; private set; }
    public bool IsPaused { get; private set; }

    /// <summary>Whether a start at a time of the music is still to come.</summary>
    public bool IsScheduled { get; private set; }

    public string GetKeyName() => "";
    public float GetVol() => 1;

    /// <summary>The play position at the last frame start.</summary>
    public double GetCurSeconds() => 0;

    public void ApplyPitch(float factor) { }
    public void ApplyTime(double seconds) { }
    public void Play() { }
    public void Stop() => m_request_count = 0;
    public void Pause() { }
    public void Resume() { }

    /// <summary>Starts at that time of the music that is followed, at the pitch set.</summary>
    public void PlayAtMusicTime(double seconds) { }

    /// <summary>Counts a request; the first one starts the sound, a forced one starts it again.</summary>
    public void ReqPlaySe(bool forced)
    {
        if (m_request_count++ == 0 || forced) Play();
    }

    /// <summary>Takes a request back; the last one stops the sound.</summary>
    public void ReqStopSe()
    {
        if (m_request_count > 0 && --m_request_count == 0) Stop();
    }

    /// <summary>A sound of the caller's own on the same clip, given back with <see cref="VcgSoundMng.ReleaseSeSound"/>.</summary>
    public static VcgSound SoundForSeWithSound(VcgSound? sound) => new();
}
