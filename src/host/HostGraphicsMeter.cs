/*
 * Measures a stretch of drawing by an OpenGL query that counts the samples passed and by the
 * processor time of the whole process. The constructor looks up the OpenGL functions and makes one
 * query object, which every Begin and End share, so the pairs follow one another and are not
 * nested.
 */
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Quorvane.Host;

/// <summary>Tells how many pixels some draws wrote, and what they cost the processor. For tools.</summary>
public sealed unsafe class HostGraphicsMeter
{
    private const int kSamplesPassed = 0x8914;
    private const int kQueryResult = 0x8866;

    // The window library loads them but hands none of them on.
    private readonly delegate* unmanaged<int, uint, void> m_begin;
    private readonly delegate* unmanaged<int, void> m_end;
    private readonly delegate* unmanaged<uint, int, uint*, void> m_read;
    private readonly delegate* unmanaged<void> m_finish;
    private readonly uint m_query;
    private TimeSpan m_start;

    /// <summary>The window must be open.</summary>
    public HostGraphicsMeter()
    {
        IntPtr library = NativeLibrary.Load("raylib", typeof(Rlgl).Assembly, null);
        m_begin = (delegate* unmanaged<int, uint, void>)Find("glad_glBeginQuery");
        m_end = (delegate* unmanaged<int, void>)Find("glad_glEndQuery");
        m_read = (delegate* unmanaged<uint, int, uint*, void>)Find("glad_glGetQueryObjectuiv");
        m_finish = (delegate* unmanaged<void>)Find("glad_glFinish");
        uint query;
        ((delegate* unmanaged<int, uint*, void>)Find("glad_glGenQueries"))(1, &query);
        m_query = query;

        // The library exports variables that hold the function pointers, so the address found is
        // read once more to get the function itself.
        void* Find(string name) => *(void**)NativeLibrary.GetExport(library, name);
    }

    public void Begin()
    {
        // Earlier commands are finished first, which keeps their cost out of the measured time.
        m_finish();
        m_start = Environment.CpuUsage.TotalTime;
        m_begin(kSamplesPassed, m_query);
    }

    public (uint Pixels, TimeSpan Time) End()
    {
        m_end(kSamplesPassed);
        // Waits until the card is done, so the time covers the queued draws too.
        m_finish();
        TimeSpan time = Environment.CpuUsage.TotalTime - m_start;
        uint pixels;
        m_read(m_query, kQueryResult, &pixels);
        return (pixels, time);
    }
}
