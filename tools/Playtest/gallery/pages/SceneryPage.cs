/*
 * Runs a GmStage as a moving background and draws two widening rings of enemy shots over it. Setup
 * prepares the game pools, creates the stage, lets the arrange delegate dress it and runs it
 * ahead. Draw then advances it by one step per call, and TearDown releases the stage before the
 * pools.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Playtest;

/// <summary>A background in motion, with enemy shots over it: they must be the first thing to see.</summary>
public sealed class SceneryPage(string title, ApStage stage, Action<GmStage> arrange) : GalleryPage
{
    private const float kScrollSpeed = 4f;
    private const int kShots = 18;
    private const int kFramesBefore = 200; // particles have spread by then

    private GmStage m_stage = null!;

    public override string Title => title;

    public override void Setup()
    {
        CmnPool.SetupGame();
        m_stage = new GmStage(stage, isMenu: false) { ScrollSpeed = kScrollSpeed };
        // Arranged before the steps below, so that they already run with the chosen scenery.
        arrange(m_stage);
        for (int i = 0; i < kFramesBefore; i++) m_stage.Update(1f);
    }

    public override void Draw(GalleryLabels labels, int frame)
    {
        m_stage.Update(1f);
        // Only depth is cleared; the colours already on the page stay.
        VcgDraw.ClearBuffer(isColor: false, isDepth: true);
        m_stage.Draw(isSimple: false);
        m_stage.DrawFront();
        DrawShots(frame);
    }

    public override void TearDown()
    {
        m_stage.TearDown();
        CmnPool.TearDownGame();
    }

    private static void DrawShots(int frame)
    {
        GmEmyBltAppearanceType[] shapes = [GmEmyBltAppearanceType.kCircle, GmEmyBltAppearanceType.kEllipse];
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Blend = VcgBlendMode.kNormal;
        VcgDraw.ForceAppend = false;
        for (int ring = 0; ring < shapes.Length; ring++)
            for (int i = 0; i < kShots; i++)
            {
                int color = ring; // magenta circles, cyan ellipses
                // The shift binds before the OR, so the shape fills the low bits and the colour
                // starts at bit 16.
                StgDrawEntity shot = EnemyShotPictures.Get((int)shapes[ring] | color << 16);
                // Multiplying before the integer division keeps the 18 steps even, 20 degrees
                // apart.
                int angle = i * VclMath.kAngle360 / kShots;
                VcgDraw.Texture = shot.m_texture_index;
                Vector2 pos = new Vector2(160f, 250f) + Vec2f.MakeVector(angle, 70f + ring * 60f + frame * 0.5f);
                shot.Draw(pos, 0f, 1f, angle + VclMath.kAngle90, Color4f.White);
            }
    }
}
