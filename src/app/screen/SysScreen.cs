using Quorvane.Framework;

namespace Quorvane.App;

/// <summary>
/// Conversions between screen pixels and the views of 320 x 568 units. Positions count y from the top;
/// the forms that end in "Vec" scale distances.
/// </summary>
public static class SysScreen
{
    public static readonly Vector2 kAppViewSize = new(320f, 568f);
    public static readonly Vector2 kAppViewCenter = new(160f, 284f);
    public static readonly Vector2 kGameWorldSize = new(320f, 568f);
    public static readonly Vector2 kGameWorldCenter = new(160f, 284f);

    /// <summary>Where the play takes place; the units below it belong to the player's thumb.</summary>
    public static readonly Vector2 kGameWorldMainSize = new(320f, 480f);
    public static readonly Vector2 kGameWorldMainCenter = new(160f, 240f);

    private static ApScreen Screen => ApScreen.Instance;

    public static Vector2 AppViewToScreenPos(Vector2 pos) => ToScreenPos(pos, Screen.GetAppViewViewport(), kAppViewSize);

    public static Vector2 AppViewToScreenVec(Vector2 vec) => vec * SizeOf(Screen.GetAppViewViewport()) / kAppViewSize;

    public static Vector2 ScreenToAppViewVec(Vector2 vec) => vec * kAppViewSize / SizeOf(Screen.GetAppViewViewport());

    public static Vector2 GameWorldToScreenPos(Vector2 pos) => ToScreenPos(pos, Screen.GetGameWorldViewport(), kGameWorldSize);

    public static Vector2 ScreenToGameWorldVec(Vector2 vec) => vec * kGameWorldSize / SizeOf(Screen.GetGameWorldViewport());

    /// <summary>The whole screen measured as one app view.</summary>
    public static Vector2 ScreenToFullScreenAppViewPos(Vector2 pos) => ScreenToFullScreenAppViewVec(pos);

    public static Vector2 ScreenToFullScreenAppViewVec(Vector2 vec) => vec * kAppViewSize / Screen.ScreenSize;

    /// <summary>A rectangle that counts y from the bottom still does so afterwards.</summary>
    public static Rect4f ScreenToFullScreenAppViewRect(Rect4f rect)
    {
        Vector2 scale = kAppViewSize / Screen.ScreenSize;
        return new Rect4f(rect.x * scale.X, rect.y * scale.Y, rect.w * scale.X, rect.h * scale.Y);
    }

    public static Vector2 GetAspectScale() => Screen.AspectScale;

    /// <summary>Draws only inside a rectangle of the app view, given from its upper left corner; an empty one ends that.</summary>
    public static void SetScissorAppViewRect(Rect4f rect) => VcgDraw.SetScissor(CalcScissor(rect));

    /// <summary>From touches to the units of a camera that fills a viewport.</summary>
    public static Matrix4x4 GetScreenToWorldMatrix(Rect4f viewport, Vector2 cameraSize)
    {
        Vector2 scale = cameraSize / SizeOf(viewport);
        Matrix4x4 matrix = Matrix4x4.Identity;
        matrix.M11 = scale.X;
        matrix.M14 = -viewport.x * scale.X;
        matrix.M22 = scale.Y;
        matrix.M24 = -TopOf(viewport) * scale.Y;
        return matrix;
    }

    /// <summary>Whether the finger is, or was when it left, on a rectangle around a position.</summary>
    public static bool IsTouchPos(Vector2 position, Vector2 size, VcgEventMouse slot, in Matrix4x4 matrix)
    {
        Vector2 touch = VcgEvent.GetPos(slot);
        float x = touch.X * matrix.M11 + matrix.M14;
        float y = touch.Y * matrix.M22 + matrix.M24;
        return MathF.Abs(x - position.X) <= size.X / 2f && MathF.Abs(y - position.Y) <= size.Y / 2f;
    }

    internal static Rect4f CalcScissor(Rect4f rect)
    {
        Rect4f view = Screen.GetAppViewViewport();
        Vector2 scale = SizeOf(view) / kAppViewSize;
        float fromBottom = kAppViewSize.Y - rect.y - rect.h;
        return new Rect4f(view.x + rect.x * scale.X, view.y + fromBottom * scale.Y, rect.w * scale.X, rect.h * scale.Y);
    }

    private static Vector2 ToScreenPos(Vector2 pos, Rect4f viewport, Vector2 viewSize) =>
        new Vector2(viewport.x, TopOf(viewport)) + pos * SizeOf(viewport) / viewSize;

    private static float TopOf(Rect4f viewport) => Screen.ScreenSize.Y - viewport.y - viewport.h;

    private static Vector2 SizeOf(Rect4f viewport) => new(viewport.w, viewport.h);
}
