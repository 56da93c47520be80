using System.Diagnostics;
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Menu;
using Quorvane.Stg;
using Quorvane.Tests.Drawing;
using Quorvane.Tests.Game;

namespace Quorvane.Tests.Menu;

/// <summary>Once a play has ended, the player keeps all of it, whenever the program ends then and however.</summary>
[Collection(PlayRoom.kName)]
public sealed class PlayEndTests(PlayRoom room)
{
    private const ApStage kBossStage = ApStage.kFirst_Chapter01 + 9; // with it the chapter is cleared, which pays, too
    private const int kChapterAp = 1000;
    private const ulong kScore = 3_000_000;
    private const int kPatienceSeconds = 20;

    [DisplayTheory]
    [InlineData(GmGameEndType.kClear)]
    [InlineData(GmGameEndType.kGameOver)]
    public void AnEndedPlayIsKeptWhole(GmGameEndType end) => room.RunRoad(() =>
    {
        (int ap, int plays) = (CmnLvUp.Instance.GetAp(), ApMain.Instance.GetPlayCount(kBossStage));
        byte[] whole = GetSavedAfter(end, () =>
        {
            ReadOn();
            Assert.Equal(plays + 1, ApMain.Instance.GetPlayCount(kBossStage));
            Assert.Equal(end == GmGameEndType.kClear, CmnLvUp.Instance.GetAp() > ap + kChapterAp);
        });
        foreach (int frames in (int[])[0, 1, 10, 25]) Assert.Equal(whole, GetSavedAfter(end, () => RunFrames(frames)));
        Assert.Equal(whole, GetSavedAfter(end, () => MenuRoad.RunToNextScene()));
        Assert.Equal(whole, GetSavedAfter(end, () => MenuRoad.RunUntil(() => VcgSceneMng.Scene is MnChapterResult)));
        GetSavedAfter(end, () =>
        {
            RunFrames(1); // and killed, it writes nothing more
            Assert.True(SpinWait.SpinUntil(() => whole.SequenceEqual(ReadFiles()), TimeSpan.FromSeconds(kPatienceSeconds)));
        });
    });

    /// <summary>The words "game over" stand there for three seconds, and many a window is closed then.</summary>
    [DisplayFact]
    public void ALostPlayIsKeptBeforeItsScreenCloses() => room.RunRoad(() =>
    {
        MnBackupArchive before = MnBackupArchive.Make();
        int plays = ApMain.Instance.GetPlayCount(kBossStage);
        GmMain play = MenuRoad.Play(kBossStage);
        while (!play.IsLost) GmWorld.Instance.Player.OnDead();
        play.RequestPause(); // as when the window loses the focus: there is nothing left to pause, and to quit
        RunFrames(60);
        Assert.False(play.IsPaused());
        VcgSceneMng.TearDownSystem();
        Assert.Equal(plays + 1, ApMain.Instance.GetPlayCount(kBossStage));
        Assert.True(before.Apply());
    });

    /// <summary>A pipe in the place of a save file holds whoever writes that file for as long as its other end is open.</summary>
    [DisplayFact]
    public void NoFrameWaitsForTheDisk() => room.RunRoad(() =>
    {
        if (OperatingSystem.IsWindows()) return; // its pipes don't lie among the files
        GetSavedAfter(GmGameEndType.kClear, () =>
        {
            string file = Path.Combine(VclFile.GetDocumentPath(), "sysdata2.dat");
            File.Delete(file);
            using (Process pipe = Process.Start("mkfifo", [file])) pipe.WaitForExit();
            TaskCompletionSource held = new(), shown = new();
            Task<bool> disk = Task.Run(() =>
            {
                using var end = new FileStream(file, FileMode.Open, FileAccess.Write, FileShare.ReadWrite);
                held.SetResult();
                return shown.Task.Wait(TimeSpan.FromSeconds(kPatienceSeconds)); // only a frame that waits lets this run out
            });

            RunFrames(1);
            Assert.True(held.Task.Wait(TimeSpan.FromSeconds(kPatienceSeconds)));
            Assert.Equal(SysSaveNotice.kNone, SysSave.TakeNotice()); // as the application asks in every frame
            MenuRoad.RunUntil(() => VcgSceneMng.Scene is MnChapterResult);
            RunFrames(2);
            shown.SetResult();
            Assert.True(disk.Result, "A frame has waited for the disk.");
        });
    });

    /// <summary>Plays, does what is given, ends the program, and returns its files. Then everything is as it was before.</summary>
    private static byte[] GetSavedAfter(GmGameEndType end, Action next)
    {
        MnBackupArchive before = MnBackupArchive.Make();
        VcgSceneMng.SetupSystem(SysSceneDef.kTable, SysSceneDef.kFirstScene);
        try
        {
            PlayToEnd(end);
            next();
            VcgSceneMng.TearDownSystem();
            GmMain.ReleaseInstance();
            ApMain.Instance.WriteSaveData();
            return ReadFiles();
        }
        finally
        {
            Assert.True(before.Apply());
        }
    }

    private static void PlayToEnd(GmGameEndType end)
    {
        const int kShort = 30;
        ushort length = end == GmGameEndType.kClear ? (ushort)kShort : ushort.MaxValue;
        StgLevelContents.LoadScript = _ => new SLV_HEAD { root = [new SLV_OBJECT { time = length }] };
        GmMain play = MenuRoad.Play(kBossStage);
        GmStats.Instance.NotifyAddScore(kScore);
        while (end == GmGameEndType.kGameOver && GmWorld.Instance.Player.Rest > 0) GmWorld.Instance.Player.OnDead();
        MenuRoad.RunUntil(() => play.GetGameEndType() != GmGameEndType.kNone);
        Assert.Equal(end, play.GetGameEndType());
    }

    /// <summary>Through all that the result tells, and on.</summary>
    private static void ReadOn()
    {
        var keys = new MenuKeys();
        MenuRoad.RunUntil(() => VcgSceneMng.Scene is MnChapterResult);
        MenuRoad.RunUntil(() =>
        {
            keys.Press("B");
            return VcgSceneMng.Scene is not MnChapterResult;
        });
    }

    private static void RunFrames(int count)
    {
        for (int i = 0; i < count; i++) MenuRoad.RunFrame();
    }

    private static byte[] ReadFiles() =>
        [.. Directory.GetFiles(VclFile.GetDocumentPath(), "sysdata*.dat").Order(StringComparer.Ordinal).SelectMany(File.ReadAllBytes)];
}
