using System.Runtime.InteropServices;
using Quorvane.App;
using Quorvane.Host;

// A program that is told to end still saves what was played.
using PosixSignalRegistration terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Quit);
using PosixSignalRegistration interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Quit);

try
{
    SysMain.LoadAhead();
    HostWindow.Open("Quorvane");
    string? replayFile = args.FirstOrDefault();
    new HostLoop(new SysMain()).Run(replayFile);
    return 0;
}
catch (HostException e)
{
    Console.Error.WriteLine(e.Message);
    return 1;
}
finally
{
    HostWindow.Close();
}

static void Quit(PosixSignalContext signal)
{
    signal.Cancel = true;
    HostLoop.Quit();
}
