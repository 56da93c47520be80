using System.Collections;

namespace Quorvane.Framework;

/// <summary>
/// Work for the main thread, posted from wherever it comes up: loading, textures, windows of the system.
/// What fails is reported and does not keep the rest from running.
/// </summary>
public static class GeCoroutine
{
    private static readonly Lock s_lock = new();
    private static readonly List<IEnumerator> s_preRoutines = [];
    private static List<Action> s_posted = [];
    private static List<Action> s_running = [];

    /// <summary>Runs before every frame, ahead of the posted work. The game's own double buffers flip here.</summary>
    public static readonly GeActionList PreMainLoopAction = new();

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

    /// <summary>Main thread, while the update thread waits.</summary>
    public static void RunPreMainLoop()
    {
        PreMainLoopAction.Run();
        RunPosted();
        Advance(s_preRoutines);
    }

    /// <summary>Finishes what is still posted and drops the routines.</summary>
    public static void TearDownSystem()
    {
        RunPosted();
        lock (s_lock)
        {
            s_posted.Clear();
            s_preRoutines.Clear();
        }
        PreMainLoopAction.Clear();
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
}
