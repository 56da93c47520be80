using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Quorvane.Core;

/// <summary>
/// Trigonometry from tables and small arithmetic. Angles are integers, 65536 to a turn: 0 points right,
/// 16384 down the screen. The tables keep replays exact, since the sines of different systems differ in their last bit.
/// </summary>
public static class VclMath
{
    public const int kAngle45 = 8192;
    public const int kAngle90 = 16384;
    public const int kAngle180 = 32768;
    public const int kAngle270 = 49152;
    public const int kAngle360 = 65536;

    private const int kAngleMask = kAngle360 - 1;
    private const float kAnglesPerDegree = 182.04445f;
    private const float kDegreesPerAngle = 360f / kAngle360;

    private static readonly float[] s_sine = MakeSineTable();
    private static readonly int[] s_arccosine = MakeArccosineTable();

    /// <summary>Without branches: folds the angle into the table's quarter turn and puts the sign back.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static float Sin(int angle)
    {
        int fromPeak = (angle & (kAngle180 - 1)) - kAngle90;
        int index = kAngle90 - ((fromPeak ^ (fromPeak >> 31)) - (fromPeak >> 31)); // always 0..16384
        float value = Unsafe.Add(ref MemoryMarshal.GetArrayDataReference(s_sine), index);
        int signed = BitConverter.SingleToInt32Bits(value) | ((angle & kAngle180) << 16);
        return BitConverter.Int32BitsToSingle(signed) + 0f; // the sum turns -0 into 0
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static float Cos(int angle) => Sin(angle + kAngle90);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Vector2 CosSin(int angle) => new(Cos(angle), Sin(angle));

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static void CosSin(int angle, out float cos, out float sin)
    {
        cos = Cos(angle);
        sin = Sin(angle);
    }

    /// <summary>The angle, 0 to half a turn, whose cosine is <paramref name="x"/>.</summary>
    public static int Acos(float x) =>
        s_arccosine[Clamp((int)((x + 1f) * kAngle90 + 0.5f), 0, kAngle180)];

    public static int Deg2Ang(float degrees) => (int)(degrees * kAnglesPerDegree);

    public static float Ang2Deg(int angle) => angle * kDegreesPerAngle;

    /// <summary>The same direction within 0..65535.</summary>
    public static int AngleNormalize(int angle) => angle & kAngleMask;

    /// <summary>The same direction within -32767..32768: the shortest way to turn there.</summary>
    public static int AngleToWithin180(int angle)
    {
        int normal = angle & kAngleMask;
        return normal > kAngle180 ? normal - kAngle360 : normal;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static float Lerp(float a, float b, float rate) => a + (b - a) * rate;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static float Lerpf(float a, float b, float rate) => a + (b - a) * rate;

    public static double Lerpd(double a, double b, double rate) => a + (b - a) * rate;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static int Clamp(int value, int min, int max) => value < min ? min : value > max ? max : value;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static float Clamp(float value, float min, float max) => value < min ? min : value > max ? max : value;

    public static void Clamp(ref float value, float min, float max) => value = Clamp(value, min, max);

    public static int Abs(int value) => value < 0 ? -value : value;
    public static float Abs(float value) => MathF.Abs(value);

    /// <summary>Where something is after a time, from its position, velocity and constant acceleration.</summary>
    public static Vector2 CalcPos2f(Vector2 position, Vector2 velocity, Vector2 acceleration, float time) => new(
        position.X + time * (velocity.X + time * acceleration.X / 2f),
        position.Y + time * (velocity.Y + time * acceleration.Y / 2f));

    /// <summary>The smallest power of two that is not below <paramref name="n"/>; 1 for everything below 2.</summary>
    public static int NextPowerOfTwo(int n) => n <= 1 ? 1 : (int)BitOperations.RoundUpToPowerOf2((uint)n);

    private static float[] MakeSineTable()
    {
        var table = new float[kAngle90 + 1];
        for (int i = 0; i < table.Length; i++) table[i] = (float)Math.Sin(Math.PI * i / kAngle180);
        return table;
    }

    private static int[] MakeArccosineTable()
    {
        var table = new int[kAngle180 + 1];
        for (int i = 0; i < table.Length; i++)
            table[i] = (int)(Math.Acos(i / (double)kAngle90 - 1) * kAngle180 / Math.PI + 0.5);
        return table;
    }
}
