using BenchmarkDotNet.Attributes;
using Quorvane.Framework;
using Quorvane.Host;

namespace Quorvane.Bench;

/// <summary>
/// A frame of 10,000 textured quads in 50 commands. Recording it is the update thread's share and has to stay
/// under a millisecond without allocating; replaying is the main thread's and includes the graphics card's
/// driver. Needs a display.
/// </summary>
[MemoryDiagnoser]
public class DrawingBenchmarks
{
    private const int kQuads = 10000;
    private const int kCommands = 50;

    [GlobalSetup]
    public void Setup()
    {
        HostWindow.Open("Quorvane bench", new Vector2(640f, 1136f), visible: false);
        VcgDraw.SetupSystem(lines: 10240, prims: 14336, textured: 4096, rects: 9216, commands: 4096);
    }

    [GlobalCleanup]
    public void Cleanup()
    {
        VcgDraw.TearDownSystem();
        HostWindow.Close();
    }

    [Benchmark]
    public void Record()
    {
        VcgDraw.Flip();
        RecordQuads();
    }

    [Benchmark]
    public void RecordAndReplay()
    {
        VcgDraw.Flip();
        RecordQuads();
        VcgDraw.Flip();
        VcgDraw.Replay();
    }

    private static void RecordQuads()
    {
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        Vector2[] corners = VclVec2fWork.Array4;
        for (int i = 0; i < kQuads; i++)
        {
            VcgDraw.Blend = i / (kQuads / kCommands) % 2 == 0 ? VcgBlendMode.kNormal : VcgBlendMode.kAdd;
            VcgVertexUtil.CalcRectVerticesA(new Vector2(i % 320, i % 568), new Vector2(4f, 4f), i * 64, corners);
            VcgDrawUtil.DrawRectVertex2dRectTex1(corners, 0f, uint.MaxValue, Vec2f.Zero, Vec2f.One);
        }
    }
}
