/*
 * Checks what recorded frames look like once they are replayed. A test passes its drawing to
 * canvas.Draw, which records it, replays it into the canvas's target and returns the pixels,
 * counted from the upper left. Textures and targets that a test needs are made and disposed on the
 * canvas's thread, and those used by a frame normally live until Draw has returned. Where a test
 * binds a target of its own, it must bind canvas.Target again before the final draw, because that
 * is what gets read back.
 */
using Quorvane.Framework;
using Quorvane.Host;

namespace Quorvane.Tests.Drawing;

[Collection(Canvas.kName)]
public class ReplayTests(Canvas canvas)
{
    /// <summary>
    /// Packed as 0xAABBGGRR, with red in the lowest byte.
    /// </summary>
    private const uint kRed = 0xFF0000FF;
    private const uint kGreen = 0xFF00FF00;
    private const uint kBlue = 0xFFFF0000;
    private const uint kWhite = 0xFFFFFFFF;

    [DisplayFact]
    public void PicturesStayUprightThroughATarget()
    {
        VcgTexture? texture = null;
        VcgRenderTexture? between = null;
        canvas.Run(() =>
        {
            // The texels run in rows from the top, red and green above blue and white, so a flip
            // on the way through the target would swap red with blue.
            texture = Shapes.Texture(2, kRed, kGreen, kBlue, kWhite);
            between = new VcgRenderTexture(320, 568);
        });
        HostImage image = canvas.Draw(() =>
        {
            VcgDraw.Program = VcgShaderProgram.kTexture0;
            VcgDraw.BindFrameBuffer(between!.FrameBuffer);
            VcgDraw.Texture = texture!.Index;
            Shapes.TexturedQuad(0f, 0f, 100f, 100f);
            // Both targets measure 320 x 568, so the viewport can stay as it is.
            VcgDraw.BindFrameBuffer(canvas.Target);
            between.DrawAs(new Vector2(160f, 284f), new Vector2(320f, 568f), kWhite);
        });
        Shapes.AssertNear(image[25, 25], 255, 0, 0);
        Shapes.AssertNear(image[75, 25], 0, 255, 0);
        Shapes.AssertNear(image[25, 75], 0, 0, 255);
        Shapes.AssertNear(image[75, 75], 255, 255, 255);
        Shapes.AssertNear(image[200, 200], 0, 0, 0, 0);
        canvas.Run(() => { texture!.Dispose(); between!.Dispose(); });
    }

    /// <summary>A scene goes before the frame that it recorded last has been drawn.</summary>
    [DisplayFact]
    public void DisposedThingsLastUntilTheirLastFrameIsDrawn()
    {
        HostImage image = canvas.Draw(() =>
        {
            VcgTexture old = Shapes.Texture(1, kRed);
            uint slot = old.Index;
            VcgDraw.Program = VcgShaderProgram.kTexture0;
            VcgDraw.Texture = slot;
            Shapes.TexturedQuad(0f, 0f, 100f, 100f);
            // The recorded draw still names this slot, so it must not go to the next texture
            // before the replay; otherwise the quad would turn green.
            old.Dispose();
            VcgTexture next = Shapes.Texture(1, kGreen);
            Assert.NotEqual(slot, next.Index);
            next.Dispose();
        });
        Shapes.AssertNear(image[50, 50], 255, 0, 0);
    }

    /// <summary>A layer written without a test hides what is drawn behind it later.</summary>
    [DisplayFact]
    public void LayersHideWhatLiesBehind()
    {
        HostImage image = canvas.Draw(() =>
        {
            VcgDraw.SetDepthWrite(true);
            // No depth function is set yet, so this quad is drawn unchecked but leaves its depth
            // of 15000 in the left half. There the blue quad at 20000 fails kLEqual, since a
            // larger z lies farther back.
            Shapes.Quad(0f, 0f, 160f, 568f, 15000f, Color4f.Red);
            VcgDraw.SetDepthFunc(VcgGraphicsFuncType.kLEqual);
            Shapes.Quad(0f, 0f, 320f, 568f, 20000f, Color4f.Blue);
        });
        Shapes.AssertNear(image[80, 284], 255, 0, 0);
        Shapes.AssertNear(image[240, 284], 0, 0, 255);
    }

    [DisplayFact]
    public void ClearsReachTheWholeTargetAndOnlyWhatTheyName()
    {
        HostImage image = canvas.Draw(() =>
        {
            VcgDraw.SetDepthFunc(VcgGraphicsFuncType.kLEqual);
            VcgDraw.SetDepthWrite(true);
            Shapes.Quad(0f, 0f, 320f, 568f, 5000f, Color4f.Red);
            VcgDraw.SetDepthWrite(false);
            VcgDraw.SetScissor(new Rect4f(0f, 0f, 10f, 10f));
            VcgDraw.ClearBuffer(isColor: false, isDepth: true);
            VcgDraw.SetScissor(false);
            Shapes.Quad(0f, 0f, 160f, 568f, 9000f, Color4f.Green); // visible: the depth is gone
            VcgDraw.SetDepthWrite(true);
            // Only the depth of this quad matters, because the next clear replaces its colour. It
            // puts 5000 in front of the whole view, so blue at 9000 would show if the colour clear
            // wiped the depth too.
            Shapes.Quad(0f, 0f, 320f, 568f, 5000f, Color4f.BlackA0);
            VcgDraw.ClearBuffer(isColor: true, isDepth: false, Color4f.Yellow);
            Shapes.Quad(0f, 0f, 160f, 568f, 9000f, Color4f.Blue); // hidden: the depth stayed
        });
        Shapes.AssertNear(image[80, 284], 255, 255, 0);
        Shapes.AssertNear(image[240, 100], 255, 255, 0);
    }

    [DisplayFact]
    public void DepthClearKeepsColour()
    {
        HostImage image = canvas.Draw(() =>
        {
            Shapes.Quad(0f, 0f, 320f, 568f, 0f, Color4f.Red);
            // A colour is given, but isColor is false, so it must have no effect.
            VcgDraw.ClearBuffer(isColor: false, isDepth: true, Color4f.Blue);
        });
        Shapes.AssertNear(image[160, 284], 255, 0, 0);
    }

    [DisplayFact]
    public void StreamsGrowWithTheirFrame()
    {
        const int kRects = 20000;
        HostImage image = canvas.Draw(() =>
        {
            // The canvas sets up room for 16 rectangles, so the stream has to grow. An array can't
            // grow in place, which is why pos is fetched only after this call.
            VcgVertexBuffer.ReserveRectTex1(kRects);
            Vector3[] pos = VcgVertexBuffer.Pos2dRectTex1;
            int first = VcgVertexBuffer.UseVertices2dRectTex1;
            for (int i = 0; i < kRects; i++)
            {
                // The grid has 200 columns and 100 rows: the last rectangle, 19999, covers pixel
                // (199, 99), and column 200 stays empty.
                float x = i % 200, y = i / 200;
                pos[(first + i) * 4] = new Vector3(x, y, 0f);
                pos[(first + i) * 4 + 1] = new Vector3(x + 1f, y, 0f);
                pos[(first + i) * 4 + 2] = new Vector3(x + 1f, y + 1f, 0f);
                pos[(first + i) * 4 + 3] = new Vector3(x, y + 1f, 0f);
                VcgVertexBuffer.Color2dRectTex1[first + i] = kGreen;
            }
            VcgDraw.Draw2dRectTexture(kRects);
        });
        Shapes.AssertNear(image[0, 0], 0, 255, 0);
        Shapes.AssertNear(image[199, 99], 0, 255, 0);
        Shapes.AssertNear(image[200, 99], 0, 0, 0, 0);
    }

    [DisplayFact]
    public void TargetsOfLowerResolutionShowOnlyTheirUsedPart()
    {
        VcgRenderTexture? half = null;
        // Only 100 x 50 of the 200 x 100 texels are in use; showing all of them would shrink the
        // picture.
        canvas.Run(() => half = new VcgRenderTexture(200, 100) { ResolutionFactor = 0.5f });
        HostImage image = canvas.Draw(() =>
        {
            half!.SetRenderTarget(isClear: true, Color4f.Blue);
            Shapes.Quad(0f, 0f, 160f, 284f, 0f, Color4f.Red); // the upper left quarter of the view
            VcgDraw.BindFrameBuffer(canvas.Target);
            // The target before had another size, so the viewport is set again for the whole
            // canvas.
            VcgDraw.SetViewport(0f, 0f, Canvas.kWidth, Canvas.kHeight);
            VcgDraw.Program = VcgShaderProgram.kTexture0;
            half.DrawAs(new Vector2(160f, 284f), new Vector2(320f, 568f), kWhite);
        });
        Shapes.AssertNear(image[70, 130], 255, 0, 0);
        Shapes.AssertNear(image[250, 130], 0, 0, 255);
        Shapes.AssertNear(image[70, 440], 0, 0, 255);
        canvas.Run(half!.Dispose);
    }

    /// <summary>The model matrix given last acts first on the vertices.</summary>
    [DisplayFact]
    public void MatricesActFromTheLastToTheFirst()
    {
        HostImage image = canvas.Draw(() =>
        {
            VcgDraw.PushMatrix();
            // The shift stands at the end of the first row, as for column vectors. Vertices are
            // doubled first and then moved, so x from 10 to 20 becomes 20 to 40 and then 120 to
            // 140; the other order would give 220 to 240.
            VcgDraw.MultMatrix(new Matrix4x4(1, 0, 0, 100, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1)); // 100 to the right
            VcgDraw.MultMatrix(new Matrix4x4(2, 0, 0, 0, 0, 2, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1)); // twice as large
            Shapes.Quad(10f, 10f, 10f, 10f, 0f, Color4f.Red);
            VcgDraw.PopMatrix();
            Shapes.Quad(10f, 10f, 10f, 10f, 0f, Color4f.Green);
        });
        Shapes.AssertNear(image[130, 30], 255, 0, 0);
        Shapes.AssertNear(image[115, 30], 0, 0, 0, 0);
        Shapes.AssertNear(image[15, 15], 0, 255, 0);
    }

    [DisplayFact]
    public void StraightLinesAreSharpAndOnePixelWide()
    {
        // Coordinates ending in .5 lie on pixel centres, so the line fills row 20 and touches no
        // neighbour.
        HostImage image = canvas.Draw(() => VcgDraw.Draw2dLine(
            [new(10.5f, 20.5f, 0f, kWhite), new(100.5f, 20.5f, 0f, kWhite)], 2));
        int lit = Enumerable.Range(0, 40).Count(y => image[50, y].R > 0);
        Assert.Equal(1, lit);
        Shapes.AssertNear(image[50, 20], 255, 255, 255);
    }

    /// <summary>Callbacks draw at their place in the frame with the state recorded before them.</summary>
    [DisplayFact]
    public void CallbacksDrawInOrder()
    {
        HostImage image = canvas.Draw(() =>
        {
            Shapes.Quad(0f, 0f, 320f, 568f, 0f, Color4f.Red);
            VcgDraw.Blend = VcgBlendMode.kAdd;
            // Runs during the replay, between the red and the blue quad and still with kAdd,
            // although kNormal is set further down. Its argument is an int, so the colour is cast
            // there and back without a change to its bits.
            VcgDraw.SetAction(color =>
            {
                VcgImmediate.Begin(VcgImmediateMode.kTriangleStrip);
                VcgImmediate.Color((uint)color);
                VcgImmediate.Vertex(0f, 0f, 0f);
                VcgImmediate.Vertex(100f, 0f, 0f);
                VcgImmediate.Vertex(0f, 100f, 0f);
                VcgImmediate.Vertex(100f, 100f, 0f);
                VcgImmediate.End();
                VcgImmediate.Begin(VcgImmediateMode.kLineStrip);
                // Begin has set the colour back to white: the green of the strip, added to red,
                // would give yellow at (50, 200).
                VcgImmediate.Vertex(0f, 200.5f, 0f);
                VcgImmediate.Vertex(100f, 200.5f, 0f);
                // The colour of the end vertex counts for the whole segment; a fade from white to
                // 0 would still lighten x = 200.
                VcgImmediate.Color(0);
                VcgImmediate.Vertex(300f, 200.5f, 0f);
                VcgImmediate.End();
            }, unchecked((int)kGreen));
            VcgDraw.Blend = VcgBlendMode.kNormal;
            Shapes.Quad(0f, 0f, 50f, 50f, 0f, Color4f.Blue);
        });
        Shapes.AssertNear(image[75, 75], 255, 255, 0);
        Shapes.AssertNear(image[25, 25], 0, 0, 255);
        Shapes.AssertNear(image[50, 200], 255, 255, 255);
        Shapes.AssertNear(image[200, 200], 255, 0, 0);
    }
}
