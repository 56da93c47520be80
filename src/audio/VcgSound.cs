using Quorvane.Host;

namespace Quorvane.Audio;

/// <summary>
/// One sound on one clip. What is asked of it is heard from the next frame on; of several orders in one frame the
/// last one counts. A sound without a clip does as it is told and stays silent.
/// </summary>
public class VcgSound
{
    private const float kPitchMax = 4;
    private const double kNone = double.NaN;

    private enum State { kStopped, kPlaying, kPaused }

    private readonly string m_key;
    private AudioClip? m_clip;
    private bool m_is_loop;

    // As asked for.
    private State m_state;
    private bool m_is_starting;
    private bool m_is_paused_with_all;
    private double m_start_seconds = kNone;
    private double m_music_seconds = kNone;
    private float m_pitch = 1;
    private int m_request_count;

    // As it sounds.
    private State m_heard;
    private double m_cur_seconds;

    public VcgSound(string key = "") => m_key = key;

    /// <summary>As of the last frame start.</summary>
    public bool IsPlaying { get; private set; }

    public bool IsPaused => m_state == State.kPaused;

    /// <summary>Whether a start at a time of the music is still to come.</summary>
    public bool IsScheduled => m_state != State.kStopped && !double.IsNaN(m_music_seconds);

    /// <summary>Whether it sounds or was asked to.</summary>
    internal bool IsAlive => m_state == State.kPlaying;

    internal bool IsStopped => m_state == State.kStopped;
    internal bool IsHeard => m_heard == State.kPlaying;
    internal float Pitch => m_pitch;
    internal AudioClip? Clip => m_clip;
    internal AudioSource? Source { get; private set; }

    /// <summary>The volume that is heard, before the master volumes.</summary>
    protected internal float Vol { get; protected set; } = 1;

    /// <summary>Whether the clip is still on its way, so that a start waits for it.</summary>
    internal virtual bool IsLoading => false;

    protected virtual bool IsLoop => m_is_loop;
    protected bool HasStartTime => !double.IsNaN(m_start_seconds);

    public string GetKeyName() => m_key;
    public virtual float GetVol() => Vol;

    /// <summary>The play position at the last frame start.</summary>
    public virtual double GetCurSeconds() => m_cur_seconds;

    /// <summary>A factor up to 4. At 0 the sound stands still and counts as playing.</summary>
    public void ApplyPitch(float factor) => m_pitch = factor > 0 ? Math.Min(factor, kPitchMax) : 0;

    /// <summary>Moves a sound that plays; else the next start begins there, and only that one.</summary>
    public void ApplyTime(double seconds) => m_start_seconds = seconds;

    /// <summary>Starts from the beginning, or from the time applied, at normal pitch.</summary>
    public void Play()
    {
        m_pitch = 1;
        Vol = GetStartVol();
        Start(kNone);
    }

    /// <summary>Starts, exact to the sample, at that time of the music that is followed, at the pitch applied.</summary>
    public void PlayAtMusicTime(double seconds)
    {
        Vol = GetStartVol();
        Start(seconds);
    }

    public void Stop()
    {
        m_state = State.kStopped;
        m_is_starting = false;
        m_music_seconds = kNone;
        m_request_count = 0;
    }

    public void Pause()
    {
        if (m_state != State.kPlaying) return;
        m_state = State.kPaused;
        m_is_paused_with_all = false;
    }

    public void Resume()
    {
        if (m_state == State.kPaused) m_state = State.kPlaying;
    }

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
    public static VcgSound SoundForSeWithSound(VcgSound? sound) => VcgSoundMng.TakeOwnedSound(sound);

    internal void Open(AudioSource? source, AudioClip? clip, bool isLoop)
    {
        Source = source;
        m_clip = clip;
        m_is_loop = isLoop;
    }

    internal void Close()
    {
        Stop();
        m_heard = State.kStopped;
        IsPlaying = false;
        Source?.Dispose();
        Source = null;
        m_clip = null;
    }

    /// <summary>Takes over the clip of another sound, as the free channels do. Heard with the next start.</summary>
    internal void UseClipOf(VcgSound? sound)
    {
        m_clip = sound?.m_clip;
        m_is_loop = sound?.m_is_loop ?? false;
    }

    internal void Play(float vol, float pitch, double musicSeconds)
    {
        ApplyPitch(pitch);
        Vol = vol;
        Start(musicSeconds);
    }

    /// <summary>Whether this very start was already asked for and hasn't been passed on.</summary>
    internal bool IsStartingLike(float pitch, double musicSeconds) =>
        m_state == State.kPlaying && m_pitch == pitch && m_music_seconds.Equals(musicSeconds)
        && (m_is_starting || IsScheduled);

    internal void RaiseVol(float vol) => Vol = Math.Max(Vol, vol);

    internal void PauseWithAll()
    {
        if (m_state != State.kPlaying) return;
        Pause();
        m_is_paused_with_all = true;
    }

    internal void ResumeWithAll()
    {
        if (m_is_paused_with_all) Resume();
    }

    /// <summary>Main thread, at the frame start: makes the mixer do what was asked for and looks how far it has got.</summary>
    internal void Apply(float masterVol)
    {
        if (Source == null || m_clip == null)
        {
            if (!IsLoading) Stop();
        }
        else if (m_state != State.kStopped || m_heard != State.kStopped)
        {
            Source.Gain = Vol * masterVol;
            Source.Pitch = m_pitch;
            if (IsScheduled && m_heard == State.kPlaying && (IsPaused || Music.IsHeld)) Unschedule();
            if (m_is_starting) ApplyStart(Source);
            else ApplyChange(Source);
            ReadBack(Source);
        }
        IsPlaying = m_state == State.kPlaying;
    }

    /// <summary>The volume of a start that names none.</summary>
    protected virtual float GetStartVol() => VcgSoundMng.StartVolSe;

    private void Start(double musicSeconds)
    {
        m_state = State.kPlaying;
        m_is_starting = true;
        m_music_seconds = musicSeconds;
    }

    /// <summary>The mixer would forget the time of a source that is paused while it waits, so it is asked again later.</summary>
    private void Unschedule() => m_is_starting = true;

    private void ApplyStart(AudioSource source)
    {
        if (m_heard != State.kStopped) source.Stop();
        m_heard = State.kStopped;
        if (IsPaused || (IsScheduled && Music.IsHeld)) return;

        source.Clip = m_clip;
        source.IsLooping = IsLoop;
        if (HasStartTime) source.Seconds = m_start_seconds;
        m_start_seconds = kNone;
        if (IsScheduled && Music.GetClock(m_music_seconds) is { } clock)
        {
            source.PlayAt(clock);
        }
        else
        {
            source.Start();
            m_music_seconds = kNone;
        }
        m_is_starting = false;
        m_heard = State.kPlaying;
    }

    private void ApplyChange(AudioSource source)
    {
        if (HasStartTime && m_state != State.kStopped)
        {
            source.Seconds = m_start_seconds;
            m_start_seconds = kNone;
        }
        if (m_heard == m_state) return;
        if (m_state == State.kPlaying) source.Resume();
        else if (m_state == State.kPaused) source.Pause();
        else source.Stop();
        m_heard = m_state;
    }

    private void ReadBack(AudioSource source)
    {
        if (m_heard == State.kStopped) return;
        if (m_heard == State.kPlaying && source.IsStopped)
        {
            m_heard = State.kStopped;
            Stop();
            return;
        }
        m_cur_seconds = source.Seconds;
        if (m_cur_seconds > 0) m_music_seconds = kNone; // it has begun
    }
}
