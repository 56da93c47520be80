/*
 * Passes the host's callbacks on to the application. OnCreate builds the parts from the frame
 * systems upwards, OnStart begins the application, OnRender drives one frame, and OnDestroy takes
 * everything down again. Pause and focus changes meet in one method, and replay files reach ApMain
 * either from an opened address or through VclShare on the return to the foreground.
 */
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Host;
using Quorvane.Ui;

namespace Quorvane.App;

/// <summary>The component through which the host runs the program; everything else is reached from here.</summary>
public sealed class SysMain : VclSingletonScriptel<SysMain>, IHostComponent
{
    private const string kReplayExtension = ".rpl";
    /// <summary>
    /// 67,108,864 bytes, the same limit that StgReplay.Load applies; a change to one needs the
    /// other.
    /// </summary>
    private const long kReplaySizeMax = 64 << 20;

    /// <summary>Begins what can be loaded while the window still opens. It needs none of the other parts.</summary>
    public static void LoadAhead()
    {
        CmnResource.LoadAhead();
        GmCallBacks.LoadAhead();
    }

    public void OnCreate()
    {
        ApGameService.CreateInstance();
        // The frame systems come before ApMain, whose Setup builds the screen, scenes and sound on
        // them.
        ApMain.SetupVcg();
        VcgGameController.OnDisconnect = PausePlay;
        ApMain.CreateInstance();
        ApMain.Instance.Setup();
        SysAdsVideo.Setup(SysAdsVideo.GetAdEnabledConsent());
    }

    public void OnStart()
    {
        ApMain.Instance.Start();
        if (VclFile.IsLockedOut) TellOpenAlready();
    }

    public void OnRender()
    {
        // While a video plays, no part of the frame runs, so the game stands still.
        if (SysAdsVideo.IsPlaying) return;
        VcgMain.WaitForUpdate();
        GeCoroutine.RunPreMainLoop();
        VcgMain.MainLoop();
    }

    public void OnPause(bool isPaused) => OnForegroundChanged(!isPaused);

    public void OnFocus(bool isFocused) => OnForegroundChanged(isFocused);

    /// <summary>Takes in replay files; anything else that is handed over is ignored.</summary>
    public void OnOpenURL(string url)
    {
        // A file address becomes a local path; anything else is kept as it came, so a plain path
        // works too.
        string path = Uri.TryCreate(url, UriKind.Absolute, out Uri? address) && address.IsFile ? address.LocalPath : url;
        if (!Path.GetExtension(path).Equals(kReplayExtension, StringComparison.OrdinalIgnoreCase)) return;
        GeCoroutine.RunOnMainThread(() => ImportReplay(path));
    }

    /// <summary>Whatever part fails, those after it are still released, and the progress is written before them.</summary>
    public override void OnDestroy()
    {
        try
        {
            VcgMain.WaitForUpdate();
        }
        finally
        {
            try
            {
                VcgSceneMng.TearDownSystem();
            }
            finally
            {
                Release();
            }
        }
    }

    private void Release()
    {
        try
        {
            GmMain.ReleaseInstance();
            ApMain.ReleaseInstance();
        }
        finally
        {
            // Comes after ApMain's release, because its parts were built on these systems. The
            // finally block makes it run even when a release above throws.
            ApMain.TearDownVcg();
            ApGameService.ReleaseInstance();
            base.OnDestroy();
        }
    }

    private static void TellOpenAlready() => SysUISystemAlert.ShowAlert(
        CmnLocalization.GetStringMenu("Save_InUseTitle"), CmnLocalization.GetStringMenu("Save_InUseText"), HostLoop.Quit);

    /// <summary>
    /// OnPause and OnFocus arrive here with opposite senses. Pending events and controller input
    /// are cleared in both directions. Leaving requests a pause, but returning doesn't end it; it
    /// only looks for a shared replay, which has no path and so passes an empty one.
    /// </summary>
    private static void OnForegroundChanged(bool isForeground) => GeCoroutine.RunOnMainThread(() =>
    {
        VcgEvent.Clear();
        VcgGameController.Clear();
        if (!isForeground) PausePlay();
        else if (VclShare.ImportRPL() is { } replay) ApMain.Instance.ImportReplay(replay, "");
    });

    /// <summary>
    /// Does nothing when no play exists, so a controller may disconnect in a menu.
    /// </summary>
    private static void PausePlay() => GmMain.Instance?.RequestPause();

    private static void ImportReplay(string path)
    {
        var file = new FileInfo(path);
        // Existence is tested first because Length throws for a missing file. A missing or
        // oversized file is passed on as null, not dropped silently.
        bool isReadable = file.Exists && file.Length <= kReplaySizeMax;
        ApMain.Instance.ImportReplay(isReadable ? VclFile.ReadFile(path) : null, path);
    }
}
