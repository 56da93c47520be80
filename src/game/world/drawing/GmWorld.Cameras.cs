/*
 * Keeps the world's cameras, the state of the shadow and the rectangle outside which objects can
 * be skipped. Shakes and zooms go to the main, sub and stage cameras together, and UpdateCameras
 * steps these three. ApplyShadow widens the main and sub cameras only, then derives the drawing
 * area from the shadow state it has just stored. Drawing code chooses its view by applying one of
 * the cameras before it draws.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// All cameras see the play-field. While the world casts a shadow, those of the objects see more: as much as the shadow
/// lies apart from what casts it.
/// </summary>
public sealed partial class GmWorld
{
    internal const float kMainAreaHeight = 480f; // all that the lower graphics qualities show

    private readonly GeCamera m_camera_simple = new(StgEnvironment.WorldSize); // never shakes
    private readonly GeCamera m_camera_main = new(StgEnvironment.WorldSize);
    private readonly GeCamera m_camera_sub = new(StgEnvironment.WorldSize);
    /// <summary>
    /// ApplyShadow leaves it alone, so the ground keeps its scale while the view of the objects
    /// grows.
    /// </summary>
    private readonly GeCamera m_camera_stage = new(StgEnvironment.WorldSize);
    private bool m_is_hud_camera_shake;
    private bool m_enable_camera_no_shake = true;

    public bool IsShadow { get; private set; }

    /// <summary>Objects show as shadows alone.</summary>
    public bool OnlyShadow { get; private set; }

    public Vector2 ShadowOffset { get; private set; }

    // What lies outside needn't be drawn.
    public Vector2 DrawingAreaTL { get; private set; }
    public Vector2 DrawingAreaBR { get; private set; } = StgEnvironment.WorldSize;

    public void ResetCamera()
    {
        m_camera_main.Reset();
        m_camera_sub.Reset();
        m_camera_stage.Reset();
        m_is_hud_camera_shake = false;
    }

    public void SetCameraEffect(GeCameraEffectType type, float time, bool isHudShake)
    {
        // The HUD follows only an effect that the main camera reports as set; otherwise the flag
        // of the earlier one stays.
        if (m_camera_main.SetEffect(type, time)) m_is_hud_camera_shake = isHudShake;
        m_camera_sub.SetEffect(type, time);
        m_camera_stage.SetEffect(type, time);
    }

    public void SetCameraSpringShake(GeCameraEffectType type, float time, Vector2 dir, bool isHudShake)
    {
        if (m_camera_main.SetSpringShake(type, time, dir)) m_is_hud_camera_shake = isHudShake;
        m_camera_sub.SetSpringShake(type, time, dir);
        m_camera_stage.SetSpringShake(type, time, dir);
    }

    public void ZoomCamera(Vector2 scale, Vector2 pivot)
    {
        m_camera_main.Zoom(scale, pivot);
        m_camera_sub.Zoom(scale, pivot);
        m_camera_stage.Zoom(scale, pivot);
    }

    public bool IsCameraShaking() => m_camera_main.IsShaking();

    public Vector2 GetHudCameraShakeVal() => m_is_hud_camera_shake ? m_camera_main.GetShakeVal() : Vec2f.Zero;

    public void ApplyCamera() => m_camera_main.ApplyCamera();

    /// <summary>Shots stay readable while the rest shakes. When time stands still the shake is all there is to see.</summary>
    public void ApplyCameraNoShake()
    {
        // At game speed 0 the shaking view is used even if the steady one is enabled.
        if (m_enable_camera_no_shake && Speed.GetGameSpeed() > 0f) m_camera_main.ApplyCameraWithoutShake();
        else m_camera_main.ApplyCamera();
    }

    public void SetEnableCameraNoShake(bool enable) => m_enable_camera_no_shake = enable;

    public void ApplyShadow(bool enable, Vector2 offset)
    {
        // A shadow switched off counts as offset zero, which brings the plain view back through
        // the same steps.
        if (!enable) offset = Vec2f.Zero;
        // Positive offsets widen the view to the left and top, negative ones to the right and
        // bottom: (20, -10) gives origin (-20, 0) and a size larger by (20, 10).
        Vector2 origin = -Vector2.Max(offset, Vec2f.Zero);
        Vector2 size = StgEnvironment.WorldSize + Vector2.Abs(offset);
        m_camera_main.Ortho2D(origin, size, isKeepView: true);
        m_camera_sub.Ortho2D(origin, size, isKeepView: true);
        IsShadow = enable;
        ShadowOffset = offset;
        UpdateDrawingArea();
    }

    public void ApplyOnlyShadow(bool onlyShadow)
    {
        OnlyShadow = onlyShadow;
        // Without a shadow this also recomputes the drawing area; with one, the offset in use is
        // kept.
        if (!IsShadow) ApplyShadow(false, Vec2f.Zero);
    }

    private void UpdateCameras()
    {
        m_camera_main.Update(1f);
        m_camera_sub.Update(1f);
        m_camera_stage.Update(1f);
        // Must follow the updates, so that the 3D stage gets the shake of this step and not of the
        // last.
        m_stage.Stage3D.SetCameraShake(m_camera_main.GetShakeVal());
    }

    private void UpdateDrawingArea()
    {
        Vector2 world = StgEnvironment.WorldSize;
        Vector2 tl = Vec2f.Zero;
        Vector2 br = ApMain.Instance.GraphicsQuality < ApGraphicsQuality.kMedium
            ? new Vector2(world.X, kMainAreaHeight)
            : world;
        // Matches the view set in ApplyShadow: offset (20, -10) moves the left edge to -20 and the
        // bottom edge to the world's height plus 10.
        if (IsShadow)
        {
            if (ShadowOffset.X > 0f) tl.X = -ShadowOffset.X;
            else br.X = world.X - ShadowOffset.X;
            if (ShadowOffset.Y > 0f) tl.Y = -ShadowOffset.Y;
            else br.Y = world.Y - ShadowOffset.Y;
        }
        DrawingAreaTL = tl;
        DrawingAreaBR = br;
    }
}
