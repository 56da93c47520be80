using Quorvane.Host;

namespace Quorvane.Audio;

/// <summary>
/// A music: loaded beside the game, with a fade of its own, so that two of them can cross and a fade outlives the
/// scene that began it.
/// </summary>
internal sealed class VcgMusic : VcgSound
{
    private enum Ending { kNone, kStop, kRelease }

    private readonly CancellationTokenSource m_cancel = new();
    private Thread? m_loader;
    private volatile AudioClip? m_loaded;
    private volatile VcgMusicSpec m_spec = VcgMusicSpec.Default;

    private float m_own_vol = 1; // where a fade leads to, or what it was before a fade to the end
    private float m_fade_from;
    private float m_fade_to;
    private int m_fade_frames;
    private int m_fade_left;
    private Ending m_ending;

    private int m_passes_left; // 0 = for ever
    private double m_last_seconds;

    public VcgMusic(string key) : base(key)
    {
    }

    public VcgMusicSpec Spec => m_spec;

    /// <summary>A released music is out of reach; the manager frees it once its loader has ended.</summary>
    public bool IsReleased { get; private set; }

    public bool HasLoader => m_loader is { IsAlive: true };
    public bool IsFailed => Clip == null && m_loaded == null && !IsLoading;
    public bool IsEnding => m_ending != Ending.kNone;
    internal override bool IsLoading => Clip == null && (HasLoader || m_loaded != null);

    protected override bool IsLoop => m_passes_left != 1;

    public override float GetVol() => m_own_vol;
    public override double GetCurSeconds() => Music.IsFollowing(this) ? Music.Seconds : base.GetCurSeconds();
    protected override float GetStartVol() => Vol;

    public void LoadOnBackground(AudioDevice device)
    {
        m_loader = new Thread(() => Load(device))
        {
            Name = $"Music {GetKeyName()}", IsBackground = true, Priority = ThreadPriority.BelowNormal,
        };
        m_loader.Start();
    }

    /// <summary>Main thread: takes the clip over once it has arrived.</summary>
    public void TakeLoadedClip(AudioDevice device)
    {
        if (m_loaded == null || Clip != null) return;
        Open(device.CreateSource(), m_loaded, isLoop: true);
    }

    /// <summary>Goes on from a pause, else begins anew; the loop part sounds <paramref name="loop"/> times, or for ever.</summary>
    public void PlayMusic(int loop)
    {
        if (IsEnding) SetVol(m_own_vol);
        m_passes_left = Math.Max(loop, 0);
        if (IsPaused && !HasStartTime)
        {
            ApplyPitch(1);
            Resume();
            return;
        }
        m_last_seconds = 0;
        Play();
    }

    public void SetVol(float vol)
    {
        m_own_vol = Vol = VclMath.Clamp(vol, 0f, 1f);
        m_fade_left = 0;
        m_ending = Ending.kNone;
    }

    public void FadeIn(int frames, float fromVol)
    {
        if (frames < 1) return;
        Vol = VclMath.Clamp(fromVol, 0f, 1f);
        BeginFade(frames, m_own_vol, Ending.kNone);
    }

    public void Fade(int frames, float destVol)
    {
        m_own_vol = VclMath.Clamp(destVol, 0f, 1f);
        BeginFade(Math.Max(frames, 1), m_own_vol, Ending.kNone);
    }

    public void FadeOut(int frames, bool isRelease)
    {
        BeginFade(frames, 0, isRelease ? Ending.kRelease : Ending.kStop);
        if (frames < 1) End();
    }

    /// <summary>Ends a fade where it stands; one that leads to the end ends the music.</summary>
    public void CancelFade()
    {
        if (IsEnding) End();
        else SetVol(Vol);
    }

    public void StopMusic()
    {
        if (IsEnding) SetVol(m_own_vol);
        Stop();
    }

    public void Release()
    {
        StopMusic();
        IsReleased = true;
        m_cancel.Cancel();
    }

    public void UpdateFade()
    {
        if (m_fade_left == 0) return;
        m_fade_left--;
        Vol = VclMath.Lerp(m_fade_to, m_fade_from, m_fade_left / (float)m_fade_frames);
        if (m_fade_left == 0 && IsEnding) End();
    }

    /// <summary>Main thread, after the sound was read back: lets the last pass run on to the end of the file.</summary>
    public void CountPasses()
    {
        double seconds = base.GetCurSeconds();
        if (seconds < m_last_seconds && m_passes_left > 1 && --m_passes_left == 1) Source!.IsLooping = false;
        m_last_seconds = seconds;
    }

    /// <summary>Waits for the loader, which gives up soon after the release.</summary>
    public void Free()
    {
        m_loader?.Join();
        Close();
        m_loaded?.Dispose();
        m_cancel.Dispose();
    }

    private void BeginFade(int frames, float to, Ending ending)
    {
        m_fade_from = Vol;
        m_fade_to = to;
        m_fade_frames = m_fade_left = frames;
        m_ending = ending;
    }

    private void End()
    {
        bool isRelease = m_ending == Ending.kRelease;
        StopMusic();
        if (isRelease) Release();
    }

    private void Load(AudioDevice device)
    {
        string path = Path.Combine(VclFile.GetPackagedPath(), "Sound", "BGM", GetKeyName());
        try
        {
            VcgMusicSpec spec = VcgMusicSpec.Read(path + ".spec");
            m_spec = spec;
            AudioClip.Load(
                device, path + ".ogg", spec.LoopStart, spec.LoopEnd, m_cancel.Token, onPlayable: clip => m_loaded = clip);
        }
        catch (OperationCanceledException)
        {
            // It was released before it had come.
        }
        catch (Exception e) // whatever a damaged file does to the decoder must not end the game
        {
            Console.Error.WriteLine($"The music {GetKeyName()} can't be played: {e.Message}");
        }
    }
}
