namespace Quorvane.Core;

/// <summary>
/// How far a movement has come, 0 to 1, at a time of its duration. The forms with a clamp hold the ends;
/// for them a movement without duration is already over.
/// </summary>
public static class VclTimingUtil
{
    public static float CalcEaseInWithClampF(float time, float duration) => EaseIn(Progress(time, duration));
    public static float CalcEaseOutF(float time, float duration) => EaseOut(time / duration);
    public static float CalcEaseInEaseOutF(float time, float duration) => EaseInEaseOut(time / duration);

    private static float Progress(float time, float duration) =>
        duration <= 0 || time >= duration ? 1 : time <= 0 ? 0 : time / duration;

    private static float EaseIn(float t) => t * t;

    private static float EaseOut(float t) => t * (2 - t);

    private static float EaseInEaseOut(float t) => t < 0.5f ? 2 * t * t : 1 - 2 * (1 - t) * (1 - t);
}
