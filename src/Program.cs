using Quorvane.App;
using Quorvane.Host;

try
{
    HostWindow.Open("Quorvane");
}
catch (HostException e)
{
    Console.Error.WriteLine(e.Message);
    return 1;
}

string? replayFile = args.FirstOrDefault();
new HostLoop(new SysMain()).Run(replayFile);
HostWindow.Close();
return 0;
