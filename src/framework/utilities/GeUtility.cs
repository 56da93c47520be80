namespace Quorvane.Framework;

/// <summary>
/// Approaches a goal by a share of the remaining way each frame, however many frames pass at once. Ships are moved by
/// it, so a replay needs the same last bit on every machine.
/// </summary>
public static class GeUtility
{
    private const int kFractionBits = 24; // as many as a float has

    public static float InterpolationRateInFrameFloat(float src, float dest, float rate, float frames) =>
        (src - dest) * Power(1f - rate, frames) + dest;

    public static Vector2 InterpolationRateInFrameVec2f(Vector2 src, Vector2 dest, float rate, float frames) =>
        (src - dest) * Power(1f - rate, frames) + dest;

    /// <summary>
    /// Built from products and square roots, which are exact to the last bit everywhere; the library's power is not.
    /// </summary>
    private static float Power(float number, float exponent)
    {
        if (exponent == 1f) return number; // nearly every call
        if (exponent <= 0f) return 1f;

        int whole = (int)exponent;
        float fraction = exponent - whole;
        double power = 1.0;
        for (double factor = number; whole > 0; whole >>= 1, factor *= factor)
        {
            if ((whole & 1) != 0) power *= factor;
        }

        double root = number;
        for (int bit = 0; bit < kFractionBits && fraction > 0f; bit++)
        {
            root = Math.Sqrt(root);
            fraction *= 2f;
            if (fraction < 1f) continue;
            power *= root;
            fraction -= 1f;
        }
        return (float)power;
    }
}
