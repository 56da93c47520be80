/*
 * Stores a rectangle as origin and size, built directly, around a centre or from two corners, and
 * tests whether two of them are apart.
 */
namespace Quorvane.Core;

/// <summary>A rectangle: its origin and its size.</summary>
public record struct Rect4f
{
    public float x;
    public float y;
    public float w;
    public float h;

    public Rect4f(float x, float y, float w, float h)
    {
        this.x = x;
        this.y = y;
        this.w = w;
        this.h = h;
    }

    public static Rect4f MakeFromCenter(Vector2 center, Vector2 size) =>
        MakeFromCenter(center.X, center.Y, size.X, size.Y);

    /// <summary>
    /// Centre (10, 10) with size 4 by 6 gives origin (8, 7); GetCenter leads back to (10, 10).
    /// </summary>
    public static Rect4f MakeFromCenter(float centerX, float centerY, float w, float h) =>
        new(centerX - w / 2f, centerY - h / 2f, w, h);

    /// <summary>
    /// The corners aren't sorted: a min beyond max gives a negative size, which IsApartFrom doesn't
    /// allow for.
    /// </summary>
    public static Rect4f MakeFromCorners(Vector2 min, Vector2 max) => new(min.X, min.Y, max.X - min.X, max.Y - min.Y);

    public readonly Vector2 GetCenter() => new(x + w * 0.5f, y + h * 0.5f);

    /// <summary>Whether two rectangles lie wholly outside each other; touching ones don't.</summary>
    public readonly bool IsApartFrom(Rect4f other) =>
        other.y + other.h < y || y + h < other.y || x + w < other.x || other.x + other.w < x;
}
