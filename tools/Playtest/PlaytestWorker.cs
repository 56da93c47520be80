using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Host;

namespace Quorvane.Playtest;

/// <summary>
/// Plays stages without a picture, one after another in the same window: starting the program takes longer than most plays.
/// Each line of the standard input is one play, in the words of the command line, and is answered by a report in one line.
/// </summary>
public sealed class PlaytestWorker
{
    public const string kName = "worker";

    private readonly HostLoop m_loop = new(new SysMain()) { IsFullSpeed = true, IsFocusIgnored = true, IsHidden = true };
    private PlaySubject? m_subject;
    private ShotDensity m_density = new();

    /// <summary>The exit code of the program.</summary>
    public static int Run()
    {
        string documents = Path.Combine(Path.GetTempPath(), $"quorvane-playtest-{Environment.ProcessId}");
        VclFile.SetupSystem(documents: documents);
        try
        {
            SysMain.LoadAhead();
            HostWindow.Open("Quorvane Playtest");
            new PlaytestWorker().PlayAll();
            HostWindow.Close();
            return 0;
        }
        finally
        {
            Directory.Delete(documents, recursive: true);
        }
    }

    private void PlayAll()
    {
        VcgMain.IsSingleThreaded = true;
        VcgSoundMng.IsSilent = true;
        m_loop.Start();
        m_loop.Step();
        VcgMain.AfterTasksAction.Add(Watch);
        VcgMain.IsBlind = true;
        while (Console.ReadLine() is { } line) Console.WriteLine(Play(PlaytestOptions.Parse(line.Split(' '))).ToJson());
        m_loop.End();
    }

    private PlaytestReport Play(PlaytestOptions options)
    {
        GmRandom.FixedSeed = (int)options.Seed;
        VclRandom.SetSeed(options.Seed);
        HostInput.Source = PlaytestInput.Create(options, static _ => { });
        m_density = new ShotDensity();
        m_subject = new StageSubject((ApStage)int.Parse(options.Argument), options);
        m_subject.Start();
        int frame = 0;
        while (m_subject.End == null && frame < m_subject.DefaultFrames)
        {
            m_loop.Step();
            if (m_subject.IsReady) frame++;
            else Thread.Sleep(1); // leaves the machine to those that load
        }
        PlaytestReport report = PlaytestReport.Of(m_subject, m_density, frame, m_subject.End ?? PlaytestReport.kFrames);
        m_subject = null;
        VcgSceneMng.TearDownSystem();
        return report;
    }

    private void Watch()
    {
        if (m_subject is not { IsReady: true }) return;
        m_subject.Watch();
        m_density.Add(m_subject.Shots);
    }
}
