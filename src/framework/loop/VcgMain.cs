using Quorvane.Host;

namespace Quorvane.Framework;

/// <summary>
/// The frame loop. The main thread prepares a frame (buffers, sound, input, scene), hands it to the update thread,
/// which runs the tasks, and meanwhile draws what the frame before recorded.
/// </summary>
public static class VcgMain
{
    private static readonly VcgTaskList s_tasks = new();
    private static readonly HostInputState s_input = new();
    private static VcgUpdateThread? s_thread;

    /// <summary>Main thread, after the drawing buffers changed places: double buffers flip, sound requests are applied.</summary>
    public static readonly GeActionList FrameBeginAction = new();

    /// <summary>Update thread, after all tasks: the sound manager moves its fades here.</summary>
    public static readonly GeActionList AfterTasksAction = new();

    /// <summary>What the screen is cleared to; scenes bring their own.</summary>
    public static Color4f ClearColor = Color4f.Black;

    /// <summary>Runs no tasks that draw. For tools.</summary>
    public static bool IsBlind
    {
        get => s_tasks.Skipped != 0;
        set => s_tasks.Skipped = value ? VcgTaskAttr.kDraw : 0;
    }

    /// <summary>Records what is drawn and doesn't show it. For tools.</summary>
    public static bool IsUnseen;

    /// <summary>Runs the tasks on the main thread, where a busy machine can't delay the hand-over. For tools.</summary>
    public static bool IsSingleThreaded;

    /// <summary>Number of the frame being prepared or run, from 1.</summary>
    public static long FrameCount { get; private set; }

    /// <summary>Makes the drawing buffers and starts the update thread. The window must be open.</summary>
    public static void SetupSystem(int framesPerSecond, int lines, int prims, int textured, int rects, int commands)
    {
        if (s_thread != null) throw new InvalidOperationException("The frame loop is set up already.");
        HostPacer.StepsPerSecond = framesPerSecond;
        FrameCount = 0;
        VcgDraw.SetupSystem(lines, prims, textured, rects, commands);
        s_thread = new VcgUpdateThread(RunTasks);
    }

    /// <summary>Stops the update thread first, then frees what it used. The scene must be torn down before.</summary>
    public static void TearDownSystem()
    {
        if (s_thread == null) return;
        s_thread.Stop();
        s_thread = null;

        GeCoroutine.TearDownSystem();
        s_tasks.Clear();
        FrameBeginAction.Clear();
        AfterTasksAction.Clear();
        VcgEvent.Clear();
        VcgGameController.Clear();
        VcgDraw.TearDownSystem();
    }

    /// <summary>Size of the picture in pixels; it never changes while the program runs.</summary>
    public static Vector2 GetScreenSize() => HostWindow.RenderSize;

    /// <summary>The frame-buffer slot of the screen.</summary>
    public static uint GetDefaultFrameBuffer() => 0;

    public static void AddTask(VcgTask task) => s_tasks.Add(task);

    /// <summary>Ends every task that does not belong to the system.</summary>
    public static void KillTaskAll() => s_tasks.KillAll();

    /// <summary>
    /// Waits until the tasks of the last frame are done; only then may the main thread touch what they use.
    /// An exception that one of them threw comes out here.
    /// </summary>
    public static void WaitForUpdate() => s_thread?.Wait();

    /// <summary>One frame. The caller has waited for the update thread.</summary>
    public static void MainLoop()
    {
        FrameCount++;
        VcgDraw.Flip();
        FrameBeginAction.Run();
        HostInput.Read(s_input);
        VcgEvent.Update(s_input);
        VcgGameController.Update(s_input);
        VcgSceneMng.Update();

        if (IsSingleThreaded) RunTasks();
        else s_thread!.Release();
        VcgDraw.Replay(isShown: !IsUnseen);
    }

    internal static void RunTasks()
    {
        s_tasks.Run();
        AfterTasksAction.Run();
    }
}
