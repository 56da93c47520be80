using System.Runtime.CompilerServices;

namespace Quorvane.Core;

/// <summary>
/// Arithmetic on 2D vectors with the same result on every machine. Prefer it to the operations of
/// <see cref="Vector2"/> where they do more than one step (Lerp, Normalize): those may fuse steps on some processors.
/// </summary>
public static class Vec2f
{
    private const float kShortest = 0.00001f;

    public static readonly Vector2 Zero = new(0f, 0f);
    public static readonly Vector2 One = new(1f, 1f);
    public static readonly Vector2 Half = new(0.5f, 0.5f);
    public static readonly Vector2 Up = new(0f, 1f); // on the screen this points down
    public static readonly Vector2 Right = new(1f, 0f);

    public static Vector2 New(float both) => new(both, both);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Vector2 Lerp(Vector2 a, Vector2 b, float rate) => a + (b - a) * rate;

    public static float CalcDist(Vector2 a, Vector2 b) => MathF.Sqrt(CalcDist2(a, b));

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static float CalcDist2(Vector2 a, Vector2 b)
    {
        float dx = b.X - a.X;
        float dy = b.Y - a.Y;
        return dx * dx + dy * dy;
    }

    public static Vector2 Dir(Vector2 from, Vector2 to) => Dir(from, to, out _);

    /// <summary>The unit vector from one point to another; nothing when they (nearly) coincide.</summary>
    public static Vector2 Dir(Vector2 from, Vector2 to, out float dist)
    {
        dist = CalcDist(from, to);
        if (dist > kShortest) return (to - from) / dist;
        dist = 0f;
        return Zero;
    }

    /// <summary>The way from one point to another, shortened to <paramref name="max"/> when it is longer.</summary>
    public static Vector2 CalcVector(Vector2 from, Vector2 to, float max)
    {
        float dist = CalcDist(from, to);
        return dist > max ? (to - from) * (max / dist) : to - from;
    }

    public static void Normalize(ref Vector2 v)
    {
        float length = MathF.Sqrt(v.X * v.X + v.Y * v.Y);
        v = length < kShortest ? Zero : v / length;
    }

    public static Vector2 GetOrthogonal(float x, float y) => new(y, -x);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Vector2 MakeVector(int angle, float length) => VclMath.CosSin(angle) * length;
}
