/*
 * Compares copies of one sample picture in different render targets, then shows the sample through
 * two flat cameras. Draw renders the sample and both copies first, as they are read as textures
 * afterwards. Copy and DrawSample change the active target or camera, so ReturnToPage must run
 * before drawing on the page goes on. Setup creates the three targets anew and TearDown disposes
 * of them, while the cameras last as long as the page.
 */
using Quorvane.Framework;

namespace Quorvane.Playtest;

/// <summary>What render targets keep, and how cameras see one picture.</summary>
public sealed class TargetsPage : GalleryPage
{
    private static readonly Vector2 s_size = new(90f, 90f);

    private readonly GeCamera m_zoomed = new(new Vector2(320f, 568f));
    private readonly GeCamera m_shaking = new(new Vector2(320f, 568f));
    private GallerySample m_sample = null!;
    private VcgRenderTexture m_clear = null!;
    private VcgRenderTexture m_coarse = null!;

    public override string Title => "Render targets and flat cameras";

    public override void Setup()
    {
        m_sample = new GallerySample();
        m_clear = new VcgRenderTexture(new Vector2(128f, 128f));
        m_coarse = new VcgRenderTexture(new Vector2(128f, 128f)) { ResolutionFactor = 0.25f };
    }

    public override void TearDown()
    {
        m_sample.Dispose();
        m_clear.Dispose();
        m_coarse.Dispose();
    }

    public override void Draw(GalleryLabels labels, int frame)
    {
        m_sample.Draw();
        Copy(m_clear, VcgBlendMode.kNormal, new Color4f(1f, 0.5f));
        Copy(m_coarse, VcgBlendMode.kNone, Color4f.White);

        Show(labels, m_sample.Target, new Vector2(55f, 90f), VcgBlendMode.kNone, "as drawn");
        // The copy was blended into a cleared target, so its colours already carry their alpha.
        // Normal blending would apply it a second time and darken the picture.
        Show(labels, m_clear, new Vector2(160f, 90f), VcgBlendMode.kPremultipliedAlpha, "half clear, over paper");
        Show(labels, m_coarse, new Vector2(265f, 90f), VcgBlendMode.kNone, "a quarter of the pixels");
        VcgDraw.Blend = VcgBlendMode.kNone;
        // The last two vectors pick the part of the texture with u from 0.5 to 1 and v from 0 to
        // 0.5.
        m_sample.Target.DrawAs(new Vector2(55f, 210f), s_size, Color4f.White, 0, new Vector2(0.5f, 0f), new Vector2(1f, 0.5f));
        labels.AddCentered(55f, 264f, "green quarter");
        m_sample.Target.DrawAs(new Vector2(160f, 210f), s_size * 0.8f, Color4f.White, frame * 300);
        labels.AddCentered(160f, 264f, "turning");
        m_sample.Target.DrawAs(new Vector2(265f, 210f), s_size, new Color4f(0.4f, 1f, 1f));
        labels.AddCentered(265f, 264f, "tinted");

        // The zoom centre equals the place where the sample is drawn, so it grows without moving:
        // twice the size at frame 60.
        m_zoomed.Zoom(new Vector2(1f + frame / 60f), new Vector2(85f, 400f));
        m_zoomed.ApplyCamera();
        DrawSample(new Vector2(85f, 400f));
        // Starts a new shake once the last has ended, so the picture keeps shaking however long
        // the page is open.
        if (!m_shaking.IsShaking()) m_shaking.SetEffect(GeCameraEffectType.kRandomShakeL, 60f);
        m_shaking.Update(1f);
        m_shaking.ApplyCamera();
        DrawSample(new Vector2(235f, 400f));
        m_sample.ReturnToPage();
        labels.AddCentered(85f, 530f, "zoom about its middle");
        labels.AddCentered(235f, 530f, "shake");
    }

    private void DrawSample(Vector2 at)
    {
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Blend = VcgBlendMode.kNone;
        m_sample.Target.DrawAs(at, new Vector2(60f), Color4f.White);
    }

    private void Copy(VcgRenderTexture target, VcgBlendMode blend, Color4f color)
    {
        target.SetRenderTarget(isClear: true);
        // This camera sees an area of one by one, so the picture drawn at 0.5 with size 1 fills
        // the target whatever its pixel size.
        new VcgCamera(Vector2.Zero, Vector2.One).UpdateAndApply();
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Blend = blend;
        m_sample.Target.DrawAs(new Vector2(0.5f), new Vector2(1f), color);
        m_sample.ReturnToPage();
    }

    private static void Show(GalleryLabels labels, VcgRenderTexture target, Vector2 at, VcgBlendMode blend, string label)
    {
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Blend = blend;
        target.DrawAs(at, s_size, Color4f.White);
        labels.AddCentered(at.X, at.Y + 54f, label);
    }
}
