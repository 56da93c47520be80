namespace Quorvane.Framework;

/// <summary>Projections for column vectors: the translation stands in M14, M24, M34.</summary>
public static class VcgProjection
{
    // The range of depths that a 2D view shows; larger is farther.
    private const float kNearest = -1000f;
    private const float kFarthest = 70000f;

    /// <summary>Shows the rectangle from origin to origin + size, y down.</summary>
    public static Matrix4x4 Ortho2D(Vector2 origin, Vector2 size)
    {
        const float kDepth = kFarthest - kNearest;
        return new Matrix4x4(
            2f / size.X, 0f, 0f, -2f * origin.X / size.X - 1f,
            0f, -2f / size.Y, 0f, 2f * origin.Y / size.Y + 1f,
            0f, 0f, 2f / kDepth, -2f * kNearest / kDepth - 1f,
            0f, 0f, 0f, 1f);
    }
}
