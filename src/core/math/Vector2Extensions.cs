namespace Quorvane.Core;

public static class Vector2Extensions
{
    /// <summary>The angle in which the vector points, -32768..32768; 0 for no vector at all.</summary>
    public static int CalcAngle(this Vector2 v)
    {
        if (v.IsZero()) return 0;
        Vec2f.Normalize(ref v);
        int angle = VclMath.Acos(v.X);
        return v.Y < 0f ? -angle : angle;
    }

    public static bool IsZero(this Vector2 v) => v.X == 0f && v.Y == 0f;
}
