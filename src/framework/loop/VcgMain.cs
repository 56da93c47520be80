using System.Runtime.ExceptionServices;
using Quorvane.Host;

namespace Quorvane.Framework;

/// <summary>
/// The frame loop. The main thread prepares a frame (buffers, sound, input, scene), hands it to the update thread,
/// which runs the tasks, and meanwhile shows what the frame before recorded. The two never touch the same data at
/// the same time: the hand-over is the only lock they need.
/// </summary>
public static class VcgMain
{
    private static readonly VcgTaskList s_tasks = new();
    private static readonly ManualResetEventSlim s_go = new(false);
    private static readonly ManualResetEventSlim s_done = new(true);
    private static readonly HostInputState s_input = new();

    private static Thread? s_thread;
    private static volatile bool s_isStopping;
    private static ExceptionDispatchInfo? s_failure;

    /// <summary>Main thread, after the buffers changed places and before input: sound requests are applied here.</summary>
    public static readonly GeActionList FrameBeginAction = new();

    /// <summary>Update thread, after all tasks: the sound manager moves its fades here.</summary>
    public static readonly GeActionList AfterTasksAction = new();

    /// <summary>What the screen is cleared to; scenes bring their own.</summary>
    public static Color4f ClearColor = Color4f.Black;

    /// <summary>Number of the frame being prepared or run, from 1.</summary>
    public static long FrameCount { get; private set; }

    /// <summary>Makes the drawing buffers and starts the update thread. The window must be open.</summary>
    public static void SetupSystem(int framesPerSecond, int lines, int prims, int textured, int rects, int commands)
    {
        if (s_thread != null) throw new InvalidOperationException("The frame loop is set up already.");
        HostPacer.StepsPerSecond = framesPerSecond;
        FrameCount = 0;
        s_failure = null;
        s_isStopping = false;
        s_go.Reset();
        s_done.Set();
        s_thread = new Thread(RunUpdateThread)
        {
            Name = "VcgMain::update", Priority = ThreadPriority.Highest, IsBackground = true,
        };
        s_thread.Start();
    }

    /// <summary>Stops the update thread first, then frees what it used. The scene must be torn down before.</summary>
    public static void TearDownSystem()
    {
        if (s_thread == null) return;
        s_done.Wait();
        s_isStopping = true;
        s_go.Set();
        s_thread.Join();
        s_thread = null;

        GeCoroutine.TearDownSystem();
        s_tasks.Clear();
        FrameBeginAction.Clear();
        AfterTasksAction.Clear();
        VcgEvent.Clear();
        VcgGameController.Clear();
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
    public static void WaitForUpdate()
    {
        s_done.Wait();
        ExceptionDispatchInfo? failure = s_failure;
        s_failure = null;
        failure?.Throw();
    }

    /// <summary>One frame. The caller has waited for the update thread.</summary>
    public static void MainLoop()
    {
        FrameCount++;
        FrameBeginAction.Run();
        HostInput.Read(s_input);
        VcgEvent.Update(s_input);
        VcgGameController.Update(s_input);
        VcgSceneMng.Update();

        s_done.Reset();
        s_go.Set();
    }

    private static void RunUpdateThread()
    {
        while (true)
        {
            s_go.Wait();
            s_go.Reset();
            if (s_isStopping) return;
            try
            {
                s_tasks.Run();
                AfterTasksAction.Run();
            }
            catch (Exception e)
            {
                s_failure = ExceptionDispatchInfo.Capture(e);
            }
            s_done.Set();
        }
    }
}
