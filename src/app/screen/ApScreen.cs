using Quorvane.Framework;

namespace Quorvane.App;

/// <summary>
/// Where on the screen the menus (the app view) and the play (the game world) stand. Both are 320 x 568 units.
/// Viewports are in pixels and count y from the bottom. The window never changes its size.
/// </summary>
public sealed class ApScreen : VclSimpleSingleton<ApScreen>
{
    /// <summary>Size of the game world's picture, by <see cref="ApResolutionType"/>.</summary>
    public static readonly float[] kResolutionRate = [0.125f, 0.2f, 0.25f, 0.3f, 0.4f, 0.5f, 0.6f, 0.7f, 0.75f, 0.8f, 0.9f, 1f];

    private const float kViewAspect = 1.775f; // height over width
    private const float kAspectTolerance = 0.01f;
    private const float kPercent = 100f;
    private const float kSmallestTextureSide = 32f;

    private static readonly Vector2 s_fullScale = new(100f, 100f);
    private static readonly Vector2 s_centered = new(50f, 50f);

    private Vector2 m_screenSize;
    private float m_aspect;
    private Rect4f m_appView;
    private Rect4f m_gameWorld;

    public ApScreen() => SetScreenSize(VcgMain.GetScreenSize());

    public ApAspectType GameWorldAspectType { get; set; } = ApAspectType.kOriginal;

    /// <summary>Per cent of the room there is.</summary>
    public Vector2 GameWorldScale { get; set; } = s_fullScale;

    /// <summary>Per cent of the room left over; (0, 0) is the upper left corner.</summary>
    public Vector2 GameWorldOffsetPos { get; set; } = s_centered;

    public ApResolutionType ResolutionType { get; set; } = ApResolutionType.kHalf;

    /// <summary>In pixels.</summary>
    public Vector2 ScreenSize => m_screenSize;

    /// <summary>Multiplies sizes drawn over the whole screen, so that they keep their shape.</summary>
    public Vector2 AspectScale => m_aspect > kViewAspect
        ? new Vector2(1f, kViewAspect / m_aspect)
        : new Vector2(m_aspect / kViewAspect, 1f);

    public Rect4f GetAppViewViewport() => m_appView;

    public Rect4f GetGameWorldViewport() => m_gameWorld;

    /// <summary>Moves the game world to where the settings want it. Call it after changing them.</summary>
    public void ApplyGameWorld() =>
        m_gameWorld = CalcViewport(GameWorldAspectType, GameWorldScale, GameWorldOffsetPos);

    /// <summary>Follows the app view, so that a smaller game area is no coarser.</summary>
    public Vector2 GetGameWorldRenderTextureSize() => GetGameWorldRenderTextureSize(ResolutionType);

    public Vector2 GetGameWorldRenderTextureSize(ApResolutionType type)
    {
        float rate = kResolutionRate[(int)type];
        return new Vector2(
            MathF.Max(m_appView.w * rate, kSmallestTextureSide),
            MathF.Max(m_appView.h * rate, kSmallestTextureSide));
    }

    /// <summary>Whether the screen leaves room above and below a view that fills its width.</summary>
    public bool IsTallScreen(bool isGameWorld = false)
    {
        const float kTallest = 1.85f;
        const float kPhone = 16f / 9f;
        float widest = isGameWorld ? 1.59f : 1.65f;
        bool isNearlyViewShaped = m_aspect >= widest && m_aspect <= kTallest;
        return !isNearlyViewShaped && m_aspect >= kPhone;
    }

    internal void SetScreenSize(Vector2 size)
    {
        m_screenSize = size;
        m_aspect = size.X > 0f ? size.Y / size.X : kViewAspect;
        m_appView = CalcViewport(ApAspectType.kOriginal, s_fullScale, s_centered);
        ApplyGameWorld();
    }

    private Rect4f CalcViewport(ApAspectType type, Vector2 scale, Vector2 offset)
    {
        Vector2 room = m_screenSize;
        if (type == ApAspectType.kOriginal && MathF.Abs(m_aspect - kViewAspect) >= kAspectTolerance)
            room = Vector2.Min(room, new Vector2(room.Y / kViewAspect, room.X * kViewAspect));
        float scaleY = type == ApAspectType.kFree ? scale.Y : scale.X;
        float width = Round(scale.X * room.X / kPercent);
        float height = Round(scaleY * room.Y / kPercent);
        float fromBottom = VclMath.Clamp(kPercent - offset.Y, 0f, kPercent);
        float x = Round(MathF.Max(offset.X * (m_screenSize.X - width) / kPercent, 0f));
        float y = Round(MathF.Max(fromBottom * (m_screenSize.Y - height) / kPercent, 0f));
        return new Rect4f(x, y, width, height);
    }

    private static float Round(float value) => MathF.Truncate(value + 0.5f);
}
