namespace Quorvane.Framework;

public static class GeBezier
{
    /// <summary>The point at <paramref name="t"/> (0 to 1) of the curve from p0 to p2 that leans towards p1.</summary>
    public static Vector2 Quadratic(float t, Vector2 p0, Vector2 p1, Vector2 p2)
    {
        float rest = 1f - t;
        return rest * rest * p0 + 2f * rest * t * p1 + t * t * p2;
    }
}
