using Quorvane.App;
using Quorvane.Host;

namespace Quorvane.Playtest;

/// <summary>Opens the window for one run, prints its report and cleans up after it.</summary>
public static class PlaytestWindow
{
    /// <summary>The exit code of the program.</summary>
    public static int Run(PlaytestOptions options, PlaytestSubject subject)
    {
        // The tester's own progress and settings stay out of it.
        string documents = options.SaveFolder ?? Path.Combine(Path.GetTempPath(), $"quorvane-playtest-{Environment.ProcessId}");
        VclFile.SetupSystem(documents: documents);
        try
        {
            SysMain.LoadAhead();
            HostWindow.Open("Quorvane Playtest");
            PlaytestReport report = new PlaytestRun(options, subject).Run();
            HostWindow.Close();
            foreach (ShipHit hit in report.Hits) Console.WriteLine(hit);
            Console.WriteLine(report.ToJson());
            return report.HasFailed ? 1 : 0;
        }
        catch (HostException e)
        {
            Console.Error.WriteLine(e.Message);
            return 1;
        }
        finally
        {
            if (options.SaveFolder == null) Directory.Delete(documents, recursive: true);
        }
    }
}
