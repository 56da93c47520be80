/*
 * Checks the scenery of a stage: its draw types, background colours, layers, floor and memory use.
 * Show opens a play at a given stage with fixed scroll speed and particle rate, and hands the
 * stage to the test. Tests then advance the stage alone through its Update, without stepping the
 * world. What is drawn is checked by one pixel of the render target or by the vertices in the
 * buffers.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class GmStageTests(PlayRoom room)
{
    private const GmStageDrawTypeFlag kA = GmStageDrawTypeFlag.kGrid3D;
    private const GmStageDrawTypeFlag kB = GmStageDrawTypeFlag.kTubeLine3D;
    private const GmStageDrawTypeFlag kRestore = GmStageDrawTypeFlag.kRestore;

    /// <summary>
    /// One earlier type is remembered, and restoring swaps it with the current one. After A and B
    /// the first restore gives A, and the second gives B again. Without any change before it, a
    /// restore leaves nothing.
    /// </summary>
    [DisplayTheory]
    [InlineData(GmStage3dDrawTypeFlag.kNone, kRestore)]
    [InlineData(GmStage3dDrawTypeFlag.kGridArt, kA, kB, kRestore)]
    [InlineData(GmStage3dDrawTypeFlag.kTubeArt, kA, kB, kRestore, kRestore)]
    public void RestoringReturnsToWhatWasBeforeTheLastChange(
        GmStage3dDrawTypeFlag expected, params GmStageDrawTypeFlag[] changes) => Show(stage =>
    {
        foreach (GmStageDrawTypeFlag change in changes) stage.SetDrawType(change, 0f);
        stage.Update(1f);
        Assert.Equal(expected, stage.Stage3D.DrawTypeFlag);
    });

    [DisplayFact]
    public void AChangeAtOnceStopsTheRunningOneAndALaterOneLetsItRun() => Show(stage =>
    {
        stage.ChangeBgColor(Color4f.Red, Color4f.Red, 0f, 100f);
        // This change waits 5 frames, so it leaves the running one alone: after 3 of 100 frames
        // green has gone from 1 to 0.97.
        stage.ChangeBgColor(Color4f.Blue, Color4f.Green, 5f, 0f);
        Step(stage, 3);
        Assert.Equal(0.97f, stage.BgColorTop.g, 0.001f); // on its way from white to red
        stage.ChangeBgColor(Color4f.Black, Color4f.Black, 0f, 0f);
        // Ten frames more pass the moment at which the waiting change was due; the colours stay
        // black, so it was dropped together with the running one.
        Step(stage, 10);
        Assert.Equal((Color4f.Black, Color4f.Black), (stage.BgColorTop, stage.BgColorBottom));
    });

    [DisplayFact]
    public void TheGradientShowsThroughAndAroundLayersButNotBehindAFullOne() => Show(stage =>
    {
        stage.ChangeBgColor(Color4f.Red, Color4f.Red, 0f, 0f);
        GmStageLayer layer = stage.GetLayer(GmStageLayerType.kNormal0)!;
        stage.SetLayerTexture(GmStageLayerType.kNormal0, 1); // plain white
        SetColor(new Color4f(0f, 1f, 0f, 0.5f));
        layer.Enable = true;
        // Half of the green lies over half of the red below it, which gives 0.5 for both.
        AssertMiddle(stage, new Color4f(0.5f, 0.5f, 0f));
        SetColor(Color4f.Green);
        AssertMiddle(stage, Color4f.Green);
        layer.OpenVertically(60f);
        Step(stage, 30); // the wings stand half open
        AssertMiddle(stage, Color4f.Red);

        // Both colours of the layer are set alike, so the pixel's height within the layer makes no
        // difference.
        void SetColor(Color4f color)
        {
            stage.SetLayerColor(GmStageLayerType.kNormal0, color);
            stage.SetLayerColor2(GmStageLayerType.kNormal0, color);
        }
    });

    [DisplayFact]
    public void TheFloorMovesTowardTheViewerAsFarAsWhatStandsOnIt()
    {
        const float way = 1.5f;
        // The floor reaches from 200 to -30, which makes 230.
        const float length = 230f;
        var floor = new GmStageFloor(70f, 200f, -30f, 16)
        {
            Color = Color4f.White, Texture = 1, TextureSize = new Vector2(1f, 2f), GridColor = Color4f.White,
        };
        room.Run(() =>
        {
            // Without this first move the nearest line could wrap round between the two looks, and
            // the difference would not be the way.
            floor.Update(1f, 1f); // the nearest line has room to move
            (float line, float picture) before = Look();
            floor.Update(1f, way);
            (float line, float picture) after = Look();
            // Toward the viewer means a smaller Z, hence the minus.
            Assert.Equal(-way, after.line - before.line, 0.001f);
            // The picture's place at the far edge was that far away before: seen from there it came nearer.
            Assert.Equal(way, (after.picture - before.picture) / floor.TextureSize.Y * length, 0.001f);
        });

        (float, float) Look()
        {
            // Flipping first makes index 0 in the buffers belong to this floor's drawing.
            VcgDraw.Flip();
            floor.DrawSheet(Color4f.BlackA0);
            floor.DrawGrid();
            return (VcgVertexBuffer.Pos2dLine[0].Z, VcgVertexBuffer.UV2dTex1[0].Y);
        }
    }

    [DisplayFact]
    public void RichSceneryMakesNoGarbage() => Show(stage =>
    {
        stage.SetDrawType((GmStageDrawTypeFlag)0xF07, 0f);
        stage.ChangeGridColor(Color4f.White, 0f, 0f, GmStageDrawTypeFlag.kAll);
        const int attempts = 10; // at first buffers grow, some of them when chance wants many particles
        long garbage = long.MaxValue;
        // The loop ends with the first run of 200 frames that allocates nothing. Garbage made in
        // every frame would show in all ten runs and fail the test.
        for (int i = 0; i < attempts && garbage > 0; i++) garbage = Run(200);
        Assert.Equal(0, garbage);

        long Run(int frames)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            for (int i = 0; i < frames; i++)
            {
                stage.Update(1f);
                stage.Draw(isSimple: false);
                VcgDraw.Flip();
            }
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }, (ApStage)61);

    /// <summary>
    /// The stage number goes into both the current and the start stage, so the play begins there.
    /// </summary>
    private void Show(Action<GmStage> test, ApStage number = (ApStage)21) => room.Play(
        world =>
        {
            world.Stage.ScrollSpeed = 4f;
            world.Stage.ParticleEmitRate = 0.5f;
            test(world.Stage);
        },
        spec => spec.m_stage = spec.m_start_stage = number);

    private static void Step(GmStage stage, int frames)
    {
        for (int i = 0; i < frames; i++) stage.Update(1f);
    }

    private static void AssertMiddle(GmStage stage, Color4f expected)
    {
        // No new particles may cover the pixel. The update below also moves the stage on by one
        // frame, which counts for running animations.
        stage.ParticleEmitRate = 0f;
        stage.Update(1f);
        VcgRenderTexture target = GmMain.Instance.GetWorldRenderTexture();
        // The order matters: what was drawn before is flipped away, then the target is set and
        // cleared before the stage draws. The pixel is read after the flip and the replay.
        VcgDraw.Flip();
        target.SetRenderTarget(isClear: true, Color4f.Black);
        GmWorld.Instance.ApplyCamera();
        stage.Draw(isSimple: false);
        VcgDraw.Flip();
        VcgDraw.Replay();
        (byte r, byte g, _, _) = VcgTextureUtil.Read(target)![(int)target.Size.X / 2, (int)target.Size.Y / 2];
        // Red and green are compared, blue is not; 0.02 allows about five of 255 steps.
        Assert.Equal(expected.r, r / 255f, 0.02f);
        Assert.Equal(expected.g, g / 255f, 0.02f);
    }
}
