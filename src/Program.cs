/*
 * Runs the game, with an optional replay file as first argument; a HostException becomes a message
 * and exit code 1, and the window is closed either way.
 */
using Quorvane.App;
using Quorvane.Host;

using var signals = new HostSignals();
try
{
    SysMain.LoadAhead();
    VclFile.LockDocuments();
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
