/*
 * Checks the recorded commands without replaying them, so no window is needed and plain facts will
 * do. The Flip in the constructor starts each test with an empty recording, and the one in Dispose
 * moves its commands out of the way of the next test.
 */
using Quorvane.Framework;

namespace Quorvane.Tests.Drawing;

/// <summary>Which draws become one command, and with which state.</summary>
[Collection(Canvas.kName)]
public class RecorderTests : IDisposable
{
    public RecorderTests() => VcgDraw.Flip();

    public void Dispose() => VcgDraw.Flip();

    [Fact]
    public void ForcedDrawsKeepTheFirstTexture()
    {
        VcgDraw.Texture = 5;
        Shapes.TexturedQuad(0f, 0f, 1f, 1f);
        VcgDraw.ForceAppend = true;
        VcgDraw.Texture = 9;
        Shapes.TexturedQuad(0f, 0f, 1f, 1f);
        VcgDrawCommand command = Assert.Single(Commands());
        // Two quads of 6 vertices each make 12.
        Assert.Equal((5u, 12), (command.Texture, command.Count));
    }

    [Fact]
    public void AnythingInBetweenEndsTheRun()
    {
        VcgDraw.Texture = 5;
        Shapes.TexturedQuad(0f, 0f, 1f, 1f);
        VcgDraw.ForceAppend = true;
        VcgDraw.Texture = 9;
        VcgDraw.SetViewport(0f, 0f, 1f, 1f);
        Shapes.TexturedQuad(0f, 0f, 1f, 1f);
        VcgDraw.Draw2dLine([default, default], 2);
        // The viewport is a command of its own with texture 0, and the line can't join the
        // triangles even though appending is forced.
        Assert.Equal([5u, 0u, 9u, 9u], Commands().Select(c => c.Texture));
    }

    [Fact]
    public void RepeatedParametersDontSplitDraws()
    {
        for (int i = 0; i < 3; i++)
        {
            VcgShaderHelper.SetMono(0.5f);
            Shapes.TexturedQuad(0f, 0f, 1f, 1f);
        }
        VcgShaderHelper.SetMono(0.6f);
        Shapes.TexturedQuad(0f, 0f, 1f, 1f);
        // The three equal settings let their quads merge into one draw; only 0.6 starts another.
        Assert.Equal(4, Commands().Length);
    }

    [Fact]
    public void EmptyDrawsLeaveNoTrace()
    {
        VcgDraw.Draw2dLine(0);
        VcgDraw.Draw2dRectTexture(0);
        VcgDraw.Draw2dPolygon([], 0, [], 0);
        VcgDraw.ClearBuffer(false, false);
        Assert.Empty(Commands());
    }

    /// <summary>
    /// The array may be longer than what is recorded, so it is cut to Count.
    /// </summary>
    private static VcgDrawCommand[] Commands() =>
        VcgDraw.Recording.Commands.Array[..VcgDraw.Recording.Commands.Count];
}
