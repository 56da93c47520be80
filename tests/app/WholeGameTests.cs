/*
 * Starts the playtest tool and the game as separate processes and judges them from outside, by
 * exit code, by the report in the last line of output and by the files they leave. Run starts the
 * tool and collects its output; RunPlay reduces the report to one string, so that a play and its
 * replays can be compared at a glance. The signal test starts the game itself, with a home folder
 * of its own.
 */
using System.Diagnostics;
using System.Text.Json;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.App;

/// <summary>Runs the real program in a process of its own, as the playtest tool does.</summary>
public class WholeGameTests
{
    /// <summary>
    /// This holds for each wait on its own, not for a whole test.
    /// </summary>
    private static readonly TimeSpan s_patience = TimeSpan.FromMinutes(2);

    [DisplayTheory]
    [InlineData("scene 1 --frames 600 --input monkey --seed 5", 0, "frames", 600)]
    [InlineData("scene 999 --frames 60", 1, "error", 0)] // a failure must not look like a success
    public void PlaytestTellsHowTheRunEnded(string arguments, int exitCode, string end, int frames)
    {
        (int code, string output) = Run(arguments);
        using JsonDocument report = JsonDocument.Parse(output.TrimEnd().Split('\n')[^1]);
        Assert.Equal(end, report.RootElement.GetProperty("end").GetString());
        Assert.Equal(frames, report.RootElement.GetProperty("frames").GetInt32());
        Assert.Equal(exitCode, code);
    }

    /// <summary>Neither threads nor drawing, the speed of the playback or other chances for the eye may change a play.</summary>
    [DisplayFact]
    public void ReplayRepeatsThePlay()
    {
        string file = Path.GetTempFileName();
        try
        {
            string played = RunPlay($"stage 21 --input bot --speed blind --difficulty 4 --seed 3 --record {file}");
            // The play has to end in a clear, or equal strings could come from runs that broke off
            // alike.
            Assert.StartsWith("kClear", played);
            string[] replays =
                [$"replay {file} --speed max --replay-speed 6 --quality 4 --seed 7", $"replay {file} --speed blind --quality 0"];
            // Both replays read the same file at the same time. Speed, quality and seed differ
            // from the recorded run, but end, score and state hash must not.
            Assert.All(replays.AsParallel().Select(RunPlay), replayed => Assert.Equal(played, replayed));
        }
        finally
        {
            File.Delete(file);
        }
    }

    /// <summary>By Ctrl+C, by the system, by closing the terminal; here while it still starts.</summary>
    [DisplayTheory]
    [InlineData("INT")]
    [InlineData("TERM")]
    [InlineData("HUP")]
    public void TheGameSavesAndEndsWhenItIsToldTo(string signal)
    {
        if (OperatingSystem.IsWindows()) return; // it has no signals
        string home = Directory.CreateTempSubdirectory("quorvane-home-").FullName;
        string saves = Path.Combine(home, "Quorvane");
        try
        {
            string program = Path.Combine(AppContext.BaseDirectory, "Quorvane.dll");
            // On Linux env replaces itself with dotnet, so the process number of game is still the
            // one to signal.
            ProcessStartInfo start = OperatingSystem.IsLinux()
                ? new("env", ["--default-signal=INT,HUP", "dotnet", program]) // a shell has its background jobs ignore these
                : new("dotnet", [program]);
            // Both variables lead to the temporary folder, so the game's saves land where the test
            // looks for them and not among the user's own.
            start.Environment["XDG_CONFIG_HOME"] = start.Environment["HOME"] = home;
            start.RedirectStandardError = true;
            using Process game = Process.Start(start)!;
            game.ErrorDataReceived += (_, _) => { };
            game.BeginErrorReadLine();
            // The saves folder is the sign that the program has come far enough to be signalled.
            Assert.True(SpinWait.SpinUntil(() => Directory.Exists(saves), s_patience));
            using Process kill = Process.Start("kill", ["-" + signal, $"{game.Id}"]);
            bool isEnded = game.WaitForExit(s_patience);
            // A game that doesn't end is killed before the assertion fails, or it would live on
            // after the test.
            if (!isEnded) game.Kill();
            Assert.True(isEnded);
            // A process that the signal itself had ended would not give 0, so this shows that the
            // game closed in its own way.
            Assert.Equal(0, game.ExitCode);
            Assert.True(File.Exists(Path.Combine(saves, "sysdata.dat")));
        }
        finally
        {
            Directory.Delete(home, recursive: true);
        }
    }

    private static string RunPlay(string arguments)
    {
        (_, string output) = Run(arguments);
        using JsonDocument report = JsonDocument.Parse(output.TrimEnd().Split('\n')[^1]);
        JsonElement root = report.RootElement;
        // The state hash is included because two plays could reach the same end and score by
        // different ways.
        return $"{root.GetProperty("end")} {root.GetProperty("score")} {root.GetProperty("state_hash")}";
    }

    private static (int ExitCode, string Output) Run(string arguments)
    {
        string tool = Path.Combine(AppContext.BaseDirectory, "Playtest.dll");
        using Process process = Process.Start(new ProcessStartInfo("dotnet", $"\"{tool}\" {arguments}")
        {
            RedirectStandardOutput = true, RedirectStandardError = true,
        })!;
        process.ErrorDataReceived += (_, _) => { }; // drained, or the process would wait for us
        process.BeginErrorReadLine();
        // Reading starts before the wait, as a full pipe would stop the tool. The task ends when
        // the output is closed, which killing a stuck tool brings about, too.
        Task<string> output = process.StandardOutput.ReadToEndAsync();
        if (!process.WaitForExit(s_patience)) process.Kill();
        return (process.ExitCode, output.Result);
    }
}
