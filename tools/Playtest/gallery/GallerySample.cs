/*
 * Paints a test picture into its own render target: four coloured quarters, two shapes in the
 * middle and a grid of lines. Draw switches to the target and its camera, paints, and ends with
 * ReturnToPage, so the page can go on drawing at once. The owner disposes of it to free the
 * target.
 */
using Quorvane.App;
using Quorvane.Framework;

namespace Quorvane.Playtest;

/// <summary>A colourful picture in a render target, for pages that show what happens to pictures.</summary>
public sealed class GallerySample : IDisposable
{
    private const float kSize = 128f;

    private static readonly Vector2 s_view = new(kSize, kSize);

    /// <summary>
    /// Twice as many pixels each way as the 128 units of the view, so one unit covers two pixels.
    /// </summary>
    private readonly VcgRenderTexture m_target = new(new Vector2(256, 256));
    private readonly VcgCamera m_camera = new(Vector2.Zero, s_view);
    private readonly VcgCamera m_pageCamera = new(Vector2.Zero, SysScreen.kAppViewSize);

    public VcgRenderTexture Target => m_target;

    /// <summary>Draws the picture anew, then returns to the page.</summary>
    public void Draw()
    {
        m_target.SetRenderTarget(isClear: true, new Color4f(0.12f, 0.14f, 0.2f));
        m_camera.UpdateAndApply();
        Fill(0, new Color4f(1f, 0.2f, 0.25f));
        Fill(1, new Color4f(0.3f, 0.9f, 0.4f));
        Fill(2, new Color4f(0.25f, 0.5f, 1f));
        Fill(3, new Color4f(1f, 0.8f, 0.2f));
        GeGraphicsUtil.DrawCircleFillAs(6, new Vector2(64, 64), 24f, Color4f.White);
        GeGraphicsUtil.DrawCircleFillAs(3, new Vector2(64, 64), 16f, Color4f.Black, -VclMath.kAngle90);
        for (int i = 1; i < 8; i++)
        {
            VcgDrawUtil.DrawLineVertex2d(i * 16, 0, i * 16, kSize, 0, new Color4f(1f, 0.35f));
            VcgDrawUtil.DrawLineVertex2d(0, i * 16, kSize, i * 16, 0, new Color4f(1f, 0.35f));
        }
        ReturnToPage();
    }

    /// <summary>
    /// Target and camera go back together; with only one of them restored, the page would draw into
    /// the picture or at its 128-unit scale.
    /// </summary>
    public void ReturnToPage()
    {
        ApMain.Instance.RestoreRenderTarget();
        m_pageCamera.UpdateAndApply();
    }

    public void Dispose() => m_target.Dispose();

    private static void Fill(int quarter, Color4f color)
    {
        // Quarter 0 is centred at (32, 32), 1 at (96, 32), 2 at (32, 96) and 3 at (96, 96).
        // Squares of 52 in cells of 64 leave gaps of 12.
        var center = new Vector2(quarter % 2 * 64 + 32, quarter / 2 * 64 + 32);
        VcgPrimitive.DrawRectangle2d(center, new Vector2(52, 52), 0, color);
    }
}
