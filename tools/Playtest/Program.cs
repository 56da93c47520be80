using Quorvane.App;
using Quorvane.Host;
using Quorvane.Playtest;

const int kWrongUsage = 2;

PlaytestOptions options;
PlaytestSubject subject;
try
{
    options = PlaytestOptions.Parse(args);
    if (options.Subject == PlaytestBatch.kName) return new PlaytestBatch(options).Run();
    subject = PlaytestSubjects.Create(options);
}
catch (ArgumentException e)
{
    Console.Error.WriteLine(e.Message);
    Console.Error.WriteLine(PlaytestOptions.kUsage);
    return kWrongUsage;
}

// The tester's own progress and settings stay out of it.
string documents = options.SaveFolder ?? Path.Combine(Path.GetTempPath(), $"quorvane-playtest-{Environment.ProcessId}");
VclFile.SetupSystem(documents: documents);
try
{
    SysMain.LoadAhead();
    HostWindow.Open("Quorvane Playtest");
    PlaytestReport report = new PlaytestRun(options, subject).Run();
    HostWindow.Close();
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
