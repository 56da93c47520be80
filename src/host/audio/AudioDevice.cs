using System.Diagnostics;
using Silk.NET.OpenAL;

namespace Quorvane.Host;

/// <summary>
/// The sound output. A silent one mixes all the same, one game step at a time, so that a machine without sound,
/// a test and a run at full speed hear the music go on like everybody else.
/// </summary>
public sealed unsafe class AudioDevice : IDisposable
{
    public const int kRate = 44100;
    private const int kStepsPerSecond = 60;
    private const int kFramesPerStep = kRate / kStepsPerSecond;
    private const int kChannels = 2;
    private const double kConnectionCheckSeconds = 1;
    private const double kNanoseconds = 1e9;

    internal readonly AL Al;
    internal readonly AlExtensions Extensions;

    private readonly ALContext m_alc;
    private readonly Device* m_device;
    private readonly Context* m_context;
    private readonly uint m_lowpass;
    private readonly short[] m_heard = new short[kFramesPerStep * kChannels];
    private long m_last_advance = Stopwatch.GetTimestamp();
    private readonly FrameClock m_frame_clock = new();
    private double m_connection_age;
    private Task m_reopening = Task.CompletedTask;

    private AudioDevice(bool isSilent)
    {
        m_alc = AlLibrary.OpenDevices();
        Al = AlLibrary.OpenSources();
        Extensions = new AlExtensions(Al, m_alc);

        m_device = isSilent ? null : m_alc.OpenDevice(null);
        IsSilent = m_device == null;
        if (IsSilent) m_device = Extensions.OpenLoopback(null);
        m_context = CreateContext();
        if (m_context == null || !m_alc.MakeContextCurrent(m_context))
            throw new InvalidOperationException("The sound output can't be used.");

        if (!IsSilent) MeasureBlocks();
        Al.Disable((Capability)AlExtensions.kStopSourcesOnDisconnect);
        uint lowpass;
        Extensions.GenFilters(1, &lowpass);
        Extensions.SetFilterInt(lowpass, AlExtensions.kFilterType, AlExtensions.kFilterLowpass);
        m_lowpass = lowpass;
    }

    /// <summary>Whether the sound goes nowhere but into <see cref="Heard"/>.</summary>
    public bool IsSilent { get; }

    /// <summary>What a silent output mixed in its last step: stereo, left first.</summary>
    public ReadOnlySpan<short> Heard => m_heard;

    /// <summary>
    /// The mixer's clock when the sounds of this frame begin; none when it mixes frame by frame, so that they begin at once.
    /// </summary>
    internal double? FrameStart => IsSilent ? null : m_frame_clock.Start;

    /// <summary>The system's output, else a silent one; none where even the sound library is missing.</summary>
    public static AudioDevice? Open(bool isSilent)
    {
        try
        {
            return new AudioDevice(isSilent);
        }
        catch (Exception e) when (e is DllNotFoundException or FileNotFoundException or EntryPointNotFoundException
                                      or InvalidOperationException)
        {
            Console.Error.WriteLine($"There will be no sound: {e.Message}");
            return null;
        }
    }

    /// <summary>Lets the time of a frame pass and returns its seconds.</summary>
    public double Advance()
    {
        if (IsSilent)
        {
            fixed (short* heard = m_heard) Extensions.RenderSamples(m_device, heard, kFramesPerStep);
            return 1.0 / kStepsPerSecond;
        }

        long now = Stopwatch.GetTimestamp();
        double elapsed = Stopwatch.GetElapsedTime(m_last_advance, now).TotalSeconds;
        m_last_advance = now;
        m_frame_clock.Advance(elapsed, ReadClock());
        KeepConnected(elapsed);
        return elapsed;
    }

    public void SetVolume(float volume) => Al.SetListenerProperty(ListenerFloat.Gain, volume);

    /// <summary>None when the library has no more sources to give.</summary>
    public AudioSource? CreateSource()
    {
        uint id = Al.GenSource();
        return id != 0 ? new AudioSource(this, id) : null;
    }

    /// <summary>The shared filter, which takes this share of the sound above 5 kHz through. Sources keep a copy of it.</summary>
    internal uint GetLowpass(float highShare)
    {
        Extensions.SetFilterFloat(m_lowpass, AlExtensions.kLowpassGainHf, highShare);
        return m_lowpass;
    }

    public void Dispose()
    {
        m_reopening.Wait();
        uint lowpass = m_lowpass;
        Extensions.DeleteFilters(1, &lowpass);
        m_alc.MakeContextCurrent(null);
        m_alc.DestroyContext(m_context);
        m_alc.CloseDevice(m_device);
        Al.Dispose();
        m_alc.Dispose();
    }

    private Context* CreateContext()
    {
        int* silent = stackalloc int[]
        {
            AlExtensions.kFormatChannels, AlExtensions.kStereo, AlExtensions.kFormatType, AlExtensions.kShort,
            AlExtensions.kFrequency, kRate, AlExtensions.kHrtf, 0, AlExtensions.kOutputLimiter, 1, 0,
        };
        int* output = stackalloc int[]
        {
            AlExtensions.kFrequency, kRate, AlExtensions.kHrtf, 0, AlExtensions.kOutputLimiter, 1, 0,
        };
        return m_alc.CreateContext(m_device, IsSilent ? silent : output);
    }

    /// <summary>A headphone that was pulled out takes its output with it: go on with the one that is left.</summary>
    private void KeepConnected(double elapsed)
    {
        m_connection_age += elapsed;
        if (m_connection_age < kConnectionCheckSeconds || !m_reopening.IsCompleted || Extensions.ReopenDevice == null) return;
        m_connection_age = 0;

        int isConnected = 1;
        m_alc.GetContextProperty(m_device, (GetContextInteger)AlExtensions.kConnected, 1, &isConnected);
        if (isConnected == 0) m_reopening = Task.Run(Reopen); // may take longer than a frame has
    }

    private void Reopen()
    {
        Extensions.ReopenDevice(m_device, null, null);
        MeasureBlocks();
    }

    private void MeasureBlocks()
    {
        int blocksPerSecond;
        m_alc.GetContextProperty(m_device, (GetContextInteger)AlExtensions.kRefresh, 1, &blocksPerSecond);
        m_frame_clock.BlockSeconds = 1.0 / Math.Max(blocksPerSecond, 1);
    }

    private double ReadClock()
    {
        long nanoseconds;
        Extensions.GetDeviceLongs(m_device, AlExtensions.kDeviceClock, 1, &nanoseconds);
        return nanoseconds / kNanoseconds;
    }
}
