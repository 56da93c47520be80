using System.Collections.Concurrent;
using System.Runtime.ExceptionServices;
using Quorvane.Framework;
using Quorvane.Host;

namespace Quorvane.Tests.Drawing;

/// <summary>
/// A hidden window whose thread plays both of the frame's threads: it records, replays and reads back.
/// Everything that records or draws shares one set of state, so its tests join this collection.
/// </summary>
[CollectionDefinition(kName)]
public sealed class Canvas : ICollectionFixture<Canvas>, IDisposable
{
    public const string kName = "Drawing";
    public const int kWidth = 320;
    public const int kHeight = 568;

    private readonly BlockingCollection<Action> m_work = [];
    private readonly Thread m_thread;
    private VcgRenderTexture? m_target;

    public Canvas()
    {
        m_thread = new Thread(Work) { IsBackground = true };
        m_thread.Start();
    }

    /// <summary>The frame buffer into which <see cref="Draw"/> records.</summary>
    public uint Target => m_target!.FrameBuffer;

    /// <summary>Runs on the thread that owns the graphics card.</summary>
    public void Run(Action action)
    {
        ExceptionDispatchInfo? failure = null;
        using ManualResetEventSlim done = new();
        m_work.Add(() =>
        {
            try
            {
                if (!HostWindow.IsOpen) Open();
                action();
            }
            catch (Exception e)
            {
                failure = ExceptionDispatchInfo.Capture(e);
            }
            done.Set();
        });
        done.Wait();
        failure?.Throw();
    }

    /// <summary>Records a frame, replays it into a target of 320 x 568 and returns that.</summary>
    public HostImage Draw(Action record, Color4f? background = null)
    {
        HostImage? image = null;
        Run(() =>
        {
            VcgDraw.Flip();
            m_target!.SetRenderTarget(isClear: true, background);
            record();
            VcgDraw.Flip();
            VcgDraw.Replay();
            image = VcgTextureUtil.Read(m_target);
        });
        return image!;
    }

    public void Dispose()
    {
        if (m_thread.IsAlive && m_target != null)
            Run(() =>
            {
                m_target.Dispose();
                VcgDraw.TearDownSystem();
                HostWindow.Close();
            });
        m_work.CompleteAdding();
        m_thread.Join();
        m_work.Dispose();
    }

    private void Work()
    {
        foreach (Action action in m_work.GetConsumingEnumerable()) action();
    }

    private void Open()
    {
        HostWindow.Open("Quorvane tests", new Vector2(kWidth, kHeight), visible: false);
        VcgDraw.SetupSystem(lines: 16, prims: 16, textured: 16, rects: 16, commands: 16);
        m_target = new VcgRenderTexture(kWidth, kHeight, depth: VcgRenderTextureDepth.k24);
    }
}
