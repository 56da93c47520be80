using System.Collections;
using Quorvane.Host;

namespace Quorvane.Framework;

/// <summary>
/// Work for the main thread, posted from wherever it comes up: loading, textures, windows of the system.
/// What fails is reported and does not keep the rest from running.
/// </summary>
public static class GeCoroutine
{
    private static readonly Lock s_lock = new();
    private static readonly List<IEnumerator> s_preRoutines = [];
    private static readonly List<IEnumerator> s_postRoutines = [];
    private static List<Action> s_posted = [];
    private static List<Action> s_running = [];
    private static string? s_lastCapture;

    /// <summary>Runs before every frame, ahead of the posted work. The game's own double buffers flip here.</summary>
    public static readonly GeActionList PreMainLoopAction = new();

    /// <summary>Shows text, address and picture to the player's other programs: (url, text, image path).</summary>
    public static Action<string?, string, string>? ShareProc;

    /// <summary>Runs the action on the main thread before the next frame. The same one may be posted many times.</summary>
    public static void RunOnMainThread(Action action)
    {
        lock (s_lock) s_posted.Add(action);
    }

    /// <summary>Advances the routine by one step before every frame until it ends.</summary>
    public static void AddCoroutineForPreMainLoop(IEnumerator routine)
    {
        lock (s_lock) s_preRoutines.Add(routine);
    }

    /// <summary>Advances the routine by one step after every frame was drawn, before it is shown, until it ends.</summary>
    public static void AddCoroutineForPostMainLoop(IEnumerator routine)
    {
        lock (s_lock) s_postRoutines.Add(routine);
    }

    /// <summary>
    /// Captures this frame's picture as a JPEG and shares it in the next frame. The file stays until the next
    /// capture, because the program that receives it reads it when it likes.
    /// </summary>
    public static void ScreenCaptureAndShare(string imageTempPath, string? url, string postText) =>
        AddCoroutineForPostMainLoop(CaptureAndShare(imageTempPath, url, postText));

    /// <summary>Main thread, while the update thread waits.</summary>
    public static void RunPreMainLoop()
    {
        PreMainLoopAction.Run();
        RunPosted();
        Advance(s_preRoutines);
    }

    /// <summary>Main thread, after the frame was drawn and before it is shown.</summary>
    public static void RunPostMainLoop() => Advance(s_postRoutines);

    /// <summary>Finishes what is still posted and drops the routines.</summary>
    public static void TearDownSystem()
    {
        RunPosted();
        lock (s_lock)
        {
            s_posted.Clear();
            s_preRoutines.Clear();
            s_postRoutines.Clear();
        }
        PreMainLoopAction.Clear();
        ShareProc = null;
    }

    private static void RunPosted()
    {
        lock (s_lock) (s_posted, s_running) = (s_running, s_posted); // what they post waits for the next frame
        foreach (Action action in s_running)
        {
            try
            {
                action();
            }
            catch (Exception e)
            {
                Report(e);
            }
        }
        s_running.Clear();
    }

    private static void Advance(List<IEnumerator> routines)
    {
        int count;
        lock (s_lock) count = routines.Count;
        for (int i = 0; i < count; i++)
        {
            IEnumerator routine;
            lock (s_lock) routine = routines[i];
            if (AdvanceOne(routine)) continue;
            lock (s_lock) routines.RemoveAt(i--);
            count--;
        }
    }

    private static bool AdvanceOne(IEnumerator routine)
    {
        try
        {
            return routine.MoveNext();
        }
        catch (Exception e)
        {
            Report(e);
            return false;
        }
    }

    private static void Report(Exception e) => Console.Error.WriteLine($"Work for the main thread failed: {e}");

    private static IEnumerator CaptureAndShare(string path, string? url, string text)
    {
        if (s_lastCapture != null) VclFile.DeleteFile(s_lastCapture);
        s_lastCapture = null;

        string full = Path.GetFullPath(path);
        Directory.CreateDirectory(Path.GetDirectoryName(full)!);
        if (!HostImage.FromScreen().SaveJpeg(full)) yield break;
        s_lastCapture = full;
        yield return null;
        ShareProc?.Invoke(url, text, full);
    }
}
