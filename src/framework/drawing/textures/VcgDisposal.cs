namespace Quorvane.Framework;

/// <summary>
/// Frees what drawing needed. The frame being replayed and the one being recorded may still use it, so it
/// goes only after the replay of the frame in which it was disposed.
/// </summary>
internal static class VcgDisposal
{
    private static readonly Lock s_lock = new();
    private static readonly List<Action> s_disposed = [];
    private static readonly List<Action> s_leaving = [];

    public static void Add(Action free)
    {
        lock (s_lock) s_disposed.Add(free);
    }

    /// <summary>The frame in which these were disposed is about to be replayed.</summary>
    public static void Flip()
    {
        lock (s_lock)
        {
            s_leaving.AddRange(s_disposed);
            s_disposed.Clear();
        }
    }

    public static void Run()
    {
        foreach (Action free in s_leaving) free();
        s_leaving.Clear();
    }
}
