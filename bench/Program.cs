using BenchmarkDotNet.Running;
using Quorvane.Bench;
using Quorvane.Framework;
using Quorvane.Playtest;

// dotnet run -c Release --project bench -- --filter '*Drawing*'
// dotnet run -c Release --project bench -- crowd
const string kCrowd = "crowd";

if (args is not [kCrowd, .. var options])
{
    BenchmarkSwitcher.FromAssembly(typeof(Program).Assembly).Run(args);
    return 0;
}

// The whole game step has to stay under 5 milliseconds at the median and 10 at the 99th percentile, without any garbage.
PlaytestOptions crowd = PlaytestOptions.Parse([kCrowd, "", "--quality", "4", "--frames", "3600", .. options]);
VcgMain.IsUnseen = crowd.Shots.Length == 0; // the graphics card has its own measure
return PlaytestWindow.Run(crowd, new CrowdSubject(crowd));
