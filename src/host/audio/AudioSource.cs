using Silk.NET.OpenAL;

namespace Quorvane.Host;

/// <summary>One voice of the mixer. Passes a value on only when it has changed.</summary>
public sealed unsafe class AudioSource : IDisposable
{
    /// <summary>From here on the filter lets everything through.</summary>
    private const float kFilterOffHz = 22000;
    private const float kFilterReferenceHz = 5000;
    private const double kNanoseconds = 1e9;

    private readonly AudioDevice m_device;
    private readonly AL m_al;
    private readonly uint m_id;
    private AudioClip? m_clip;
    private float m_gain = 1;
    private float m_pitch = 1;
    private float m_lowpass = kFilterOffHz;
    private bool m_is_looping;

    internal AudioSource(AudioDevice device, uint id)
    {
        m_device = device;
        m_al = device.Al;
        m_id = id;
        m_al.SetSourceProperty(id, SourceBoolean.SourceRelative, true);
    }

    /// <summary>Another clip stops the source.</summary>
    public AudioClip? Clip
    {
        get => m_clip;
        set
        {
            if (m_clip == value) return;
            m_clip = value;
            m_al.SourceStop(m_id);
            m_al.SetSourceProperty(m_id, SourceInteger.Buffer, value?.Id ?? 0);
        }
    }

    /// <summary>0..1.</summary>
    public float Gain
    {
        set
        {
            if (m_gain == value) return;
            m_gain = value;
            m_al.SetSourceProperty(m_id, SourceFloat.Gain, value);
        }
    }

    /// <summary>A factor; at 0 the sound stands still.</summary>
    public float Pitch
    {
        set
        {
            if (m_pitch == value) return;
            m_pitch = value;
            m_al.SetSourceProperty(m_id, SourceFloat.Pitch, value);
        }
    }

    public bool IsLooping
    {
        get => m_is_looping;
        set
        {
            if (m_is_looping == value) return;
            m_is_looping = value;
            m_al.SetSourceProperty(m_id, SourceBoolean.Looping, value);
        }
    }

    /// <summary>Whether the sound ran out or was stopped.</summary>
    public bool IsStopped
    {
        get
        {
            m_al.GetSourceProperty(m_id, GetSourceInteger.SourceState, out int state);
            return state is not ((int)SourceState.Playing or (int)SourceState.Paused);
        }
    }

    /// <summary>What the mixer will take next. Set while stopped, it holds for the next start.</summary>
    public double Seconds
    {
        get
        {
            m_al.GetSourceProperty(m_id, GetSourceInteger.SampleOffset, out int frame);
            return m_clip?.GetSeconds(frame) ?? 0;
        }
        set => m_al.SetSourceProperty(m_id, SourceInteger.SampleOffset, m_clip?.GetFrame(value) ?? 0);
    }

    /// <summary>What comes out of the loudspeaker now.</summary>
    public double HeardSeconds
    {
        get
        {
            (double seconds, double latency) = GetPair(AlExtensions.kSecOffsetLatency);
            return Math.Max(0, seconds - latency);
        }
    }

    /// <summary>Starts as long after the frame's own moment as every other sound does.</summary>
    public void Start()
    {
        if (m_device.FrameStart is { } clock) PlayAt(clock);
        else m_al.SourcePlay(m_id);
    }

    public void Resume() => m_al.SourcePlay(m_id);
    public void Pause() => m_al.SourcePause(m_id);
    public void Stop() => m_al.SourceStop(m_id);

    /// <summary>Starts, exact to the sample, when the mixer's clock shows this many seconds.</summary>
    public void PlayAt(double clock) => m_device.Extensions.SourcePlayAtTime(m_id, (long)(clock * kNanoseconds));

    /// <summary>The place and the mixer's clock of one and the same moment.</summary>
    public (double Seconds, double Clock) GetSecondsAndClock() => GetPair(AlExtensions.kSecOffsetClock);

    /// <summary>The library's filter knows no cutoff, only how much of 5 kHz is left: the falling edge's share there.</summary>
    public void SetLowpass(float cutoffHz)
    {
        if (m_lowpass == cutoffHz) return;
        m_lowpass = cutoffHz;
        float square = cutoffHz * cutoffHz;
        uint filter = cutoffHz >= kFilterOffHz
            ? 0
            : m_device.GetLowpass(square / (square + kFilterReferenceHz * kFilterReferenceHz));
        m_al.SetSourceProperty(m_id, (SourceInteger)AlExtensions.kDirectFilter, (int)filter);
    }

    public void Dispose() => m_al.DeleteSource(m_id);

    private (double First, double Second) GetPair(int name)
    {
        double* pair = stackalloc double[2];
        m_device.Extensions.GetSourceDoubles(m_id, name, pair);
        return (pair[0], pair[1]);
    }
}
