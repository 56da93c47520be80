using System.Runtime.ExceptionServices;

namespace Quorvane.Framework;

/// <summary>
/// The second thread of the frame loop. It works only between <see cref="Release"/> and the end of the frame's work;
/// <see cref="Wait"/> gives everything back to the main thread. This hand-over is the only lock that the two need.
/// </summary>
internal sealed class VcgUpdateThread
{
    private readonly ManualResetEventSlim m_go = new(false);
    private readonly ManualResetEventSlim m_done = new(true);
    private readonly Action m_work;
    private readonly Thread m_thread;
    private volatile bool m_isStopping;
    private ExceptionDispatchInfo? m_failure;

    public VcgUpdateThread(Action work)
    {
        m_work = work;
        m_thread = new Thread(Run)
        {
            Name = "VcgMain::update", Priority = ThreadPriority.Highest, IsBackground = true,
        };
        m_thread.Start();
    }

    /// <summary>Lets the thread do one frame's work.</summary>
    public void Release()
    {
        m_done.Reset();
        m_go.Set();
    }

    /// <summary>Returns once the work is done; an exception that it threw comes out here.</summary>
    public void Wait()
    {
        m_done.Wait();
        ExceptionDispatchInfo? failure = m_failure;
        m_failure = null;
        failure?.Throw();
    }

    /// <summary>Lets a running frame finish and ends the thread.</summary>
    public void Stop()
    {
        m_done.Wait();
        m_isStopping = true;
        m_go.Set();
        m_thread.Join();
    }

    private void Run()
    {
        while (true)
        {
            m_go.Wait();
            m_go.Reset();
            if (m_isStopping) return;
            try
            {
                m_work();
            }
            catch (Exception e)
            {
                m_failure = ExceptionDispatchInfo.Capture(e);
            }
            m_done.Set();
        }
    }
}
