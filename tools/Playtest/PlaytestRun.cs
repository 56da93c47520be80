/*
 * Starts the application, steps it until the subject is ready, then counts and times frames until
 * the subject ends, the loop quits or the frames run out. The thread that called Run steps the
 * loop, while the hooks set by Watch time each update and collect enemies and shots. The loop
 * calls TakeShot before it shows a picture. Numbers shared with the update are reset or read only
 * after waiting for it. Settings and hooks go into static members, so two runs can't share a
 * process at the same time.
 */
using System.Diagnostics;
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Host;

namespace Quorvane.Playtest;

/// <summary>Runs the real application in its real window and threads, plays the input and measures.</summary>
public sealed class PlaytestRun
{
    private const int kWarmUpFrames = 60; // code is compiled and buffers grow
    private const int kFramesBeforeShot = 10;
    private const int kFramesBeforePasses = 5; // the graphics library prepares each kind of draw anew
    private const uint kFirstPriority = 0;

    private static readonly TimeSpan s_longestWait = TimeSpan.FromMinutes(2); // a busy machine loads slowly

    private readonly PlaytestOptions m_options;
    private readonly PlaytestSubject m_subject;
    private readonly PlaytestTimes m_updateTimes = new();
    private readonly PlaytestTimes m_frameTimes = new();
    private readonly ProcessorTimes m_processorTimes = new();
    private readonly HashSet<int> m_shots;
    private readonly PlaytestSheet? m_sheet;
    private readonly HostLoop m_loop;
    /// <summary>
    /// Stays 0 until the subject is ready; the first counted frame is 1.
    /// </summary>
    private int m_frame;
    /// <summary>
    /// Set by the input script and used up by the next call of TakeShot.
    /// </summary>
    private string? m_asked_shot;
    private int m_enemiesMax;
    private readonly ShotDensity m_shotDensity = new();
    private int m_collections; // of garbage

    public PlaytestRun(PlaytestOptions options, PlaytestSubject subject)
    {
        m_options = options;
        m_subject = subject;
        // Pictures asked for replace those of the subject; they aren't added to them.
        m_shots = [.. options.Shots.Length > 0 ? options.Shots : subject.DefaultShots];
        if (options.SheetFile != null) m_sheet = new PlaytestSheet(subject);
        m_loop = new HostLoop(new SysMain())
        {
            IsFullSpeed = options.IsFullSpeed, IsFocusIgnored = true, BeforeShow = TakeShot,
        };
        VcgMain.IsSingleThreaded = options.IsBlind;
        VcgSoundMng.IsSilent = options.IsFullSpeed;
        GmRandom.FixedSeed = (int)options.Seed;
        HostInput.Source = PlaytestInput.Create(options, name => m_asked_shot = name);
    }

    /// <summary>
    /// An exception doesn't leave this method: it is printed and the report ends as an error, with
    /// whatever was measured until then. The loop is ended in a block of its own, so that this
    /// happens after a failure too.
    /// </summary>
    public PlaytestReport Run()
    {
        string end;
        long allocated = 0;
        try
        {
            m_loop.Start();
            m_loop.Step();
            m_processorTimes.TakeStart();
            if (m_options.Quality is { } quality) ApMain.Instance.GraphicsQuality = (ApGraphicsQuality)quality;
            m_subject.Start();
            Watch();
            m_sheet?.Start();
            WaitUntilReady();
            (end, allocated) = RunFrames();
            m_sheet?.Write(m_options.SheetFile!, m_frame);
        }
        catch (Exception e)
        {
            Console.Error.WriteLine(e);
            end = PlaytestReport.kError;
        }
        // The subject is read before the loop ends.
        PlaytestReport report = Report(end, allocated);
        try
        {
            m_loop.End();
        }
        catch (Exception e)
        {
            Console.Error.WriteLine(e);
            // Changes the ending alone and keeps the numbers.
            report = report with { End = PlaytestReport.kError };
        }
        return report;
    }

    private (string End, long Allocated) RunFrames()
    {
        int frames = m_options.Frames ?? m_subject.DefaultFrames;
        // At most half of the run is warm-up: 600 frames leave out 60, 40 leave out 20, and a
        // single frame leaves out none.
        int warmUp = Math.Min(kWarmUpFrames, frames / 2);
        long before = 0;
        string? end = null;
        while (end == null && m_frame < frames)
        {
            if (m_frame == warmUp) before = BeginMeasuring();
            m_frame++;
            // The flag is set before the step, since it decides whether this very frame is drawn.
            if (m_options.IsBlind) m_loop.IsHidden = VcgMain.IsBlind = !IsShotNear();
            // For frame 600 the meter is set at 595. Without the option the comparison with null
            // is false.
            if (m_frame == m_options.Passes - kFramesBeforePasses) VcgReplay.Meter = new VcgPassMeter();
            m_frameTimes.Begin();
            if (!m_loop.Step()) end = PlaytestReport.kQuit;
            m_frameTimes.End();
            m_processorTimes.EndFrame();
            if (m_frame == m_options.Passes) ListPasses();
            // A quit that came first is kept over what the subject says.
            end ??= m_subject.End;
        }
        VcgMain.WaitForUpdate(); // it still plays the last frame, and the report reads what it changes
        long allocated = GC.GetTotalAllocatedBytes(precise: true) - before;
        // The field began as the negative count, so the sum is the difference: -12 + 15 gives 3.
        m_collections += GC.CollectionCount(0);
        m_processorTimes.End(Math.Max(1, m_frame - warmUp));
        // What goes back is the average for a measured frame, not the sum. The lower limit of 1
        // guards the division when the run ends within the warm-up.
        return (end ?? PlaytestReport.kFrames, allocated / Math.Max(1, m_frame - warmUp));
    }

    private static void ListPasses()
    {
        foreach (VcgPassMeter.Pass pass in VcgReplay.Meter!.Passes) Console.WriteLine(pass);
        // Without a meter the following frames aren't metered.
        VcgReplay.Meter = null;
    }

    /// <summary>The bytes allocated so far.</summary>
    private long BeginMeasuring()
    {
        // An update still under way would otherwise write into the times while they are cleared.
        VcgMain.WaitForUpdate();
        m_updateTimes.Clear();
        m_frameTimes.Clear();
        m_collections = -GC.CollectionCount(0);
        m_processorTimes.Begin();
        return GC.GetTotalAllocatedBytes(precise: true);
    }

    /// <summary>
    /// Steps the loop without counting frames. The exception after two minutes is caught in Run and
    /// makes the report an error.
    /// </summary>
    private void WaitUntilReady()
    {
        var clock = Stopwatch.StartNew();
        while (!m_subject.IsReady)
        {
            if (clock.Elapsed > s_longestWait) throw new TimeoutException("The subject never gets ready.");
            m_loop.IsHidden = VcgMain.IsBlind = m_subject.IsHurrying;
            m_loop.Step();
            if (m_options.IsBlind && !m_subject.IsHurrying) Thread.Sleep(1); // leaves the machine to those that load
        }
        // Hurrying may have left drawing off; a blind run turns it off again with its first
        // counted frame.
        m_loop.IsHidden = VcgMain.IsBlind = false;
    }

    /// <summary>The first task and the last hook enclose everything that the update thread does.</summary>
    private void Watch()
    {
        // Seeds the calling thread; the first task does the same for the thread that updates.
        VclRandom.SetSeed(m_options.Seed);
        bool isFirst = true;
        VcgMain.AddTask(new VcgTaskSimple(kFirstPriority, VcgTaskAttr.kSystem, "Playtest::begin", () =>
        {
            if (isFirst) VclRandom.SetSeed(m_options.Seed); // each thread has its own
            isFirst = false;
            m_updateTimes.Begin();
        }));
        VcgMain.AfterTasksAction.Add(() =>
        {
            // The time is taken before the subject is watched, so that watching isn't counted as
            // work of the game.
            m_updateTimes.End();
            m_subject.Watch();
            m_enemiesMax = Math.Max(m_enemiesMax, m_subject.Enemies);
            // Shots met on the way to the beginning stay out of the density.
            if (m_subject.IsReady) m_shotDensity.Add(m_subject.Shots);
        });
    }

    private void TakeShot()
    {
        if (m_frame > 0 && m_sheet?.IsDue(m_frame) == true) m_sheet.Take(m_frame, HostImage.FromScreen());
        // A name from the script goes before the number, so a frame asked for in both ways gives
        // one file, under that name.
        string? name = m_asked_shot ?? (m_shots.Contains(m_frame) ? $"{m_frame}" : null);
        // Cleared before the return, or each later frame would be saved under the same name.
        m_asked_shot = null;
        if (name == null) return;
        Directory.CreateDirectory(m_options.OutFolder);
        byte[] png = HostImage.FromScreen().ToPng(alpha: false) ?? throw new IOException("The picture could not be packed.");
        File.WriteAllBytes(Path.Combine(m_options.OutFolder, name + ".png"), png);
    }

    /// <summary>Some pictures are made from those of the frames before.</summary>
    private bool IsShotNear()
    {
        // Both ends count: for a picture of frame 60, drawing begins with frame 50.
        for (int frame = m_frame; frame <= m_frame + kFramesBeforeShot; frame++)
        {
            if (m_shots.Contains(frame) || frame == m_options.Passes || m_sheet?.IsDue(frame) == true) return true;
        }
        return false;
    }

    /// <summary>
    /// Takes the subject's own results from Of and adds the measured ones to a copy.
    /// </summary>
    private PlaytestReport Report(string end, long allocated) => PlaytestReport.Of(m_subject, m_shotDensity, m_frame, end) with
    {
        EnemiesMax = m_enemiesMax,
        UpdateMsP50 = m_updateTimes.Percentile(0.5),
        UpdateMsP99 = m_updateTimes.Percentile(0.99),
        FrameMsP50 = m_frameTimes.Percentile(0.5),
        FrameMsP99 = m_frameTimes.Percentile(0.99),
        AllocBytesPerFrame = allocated,
        Collections = m_collections,
        StartMs = m_processorTimes.StartMs,
        StartCpuMs = m_processorTimes.StartCpuMs,
        CpuMsPerFrame = m_processorTimes.CpuMsPerFrame,
        CpuMsP50 = m_processorTimes.CpuMsP50,
        CpuMsP99 = m_processorTimes.CpuMsP99,
        MemoryMb = m_processorTimes.MemoryMb,
    };
}
