namespace Quorvane.Core;

/// <summary>
/// Chance for what only the eye sees. Each thread draws from a generator of its own, so nothing that a replay
/// must repeat may depend on it.
/// </summary>
public static class VclRandom
{
    private const uint kSpareSeed = 0x9E3779B9;
    private const float kFractionUnit = 1f / (1 << 24);

    [ThreadStatic] private static uint s_state; // 0: not seeded yet

    public static void SetSeed(uint seed) => s_state = seed != 0 ? seed : kSpareSeed;

    /// <summary>From 0 up to, but never, 1.</summary>
    public static float Randf() => (Next() >> 8) * kFractionUnit;

    public static float RandfBound(float a, float b) => a + (b - a) * Randf();

    /// <summary>One of the <paramref name="n"/> numbers from 0; 0 when there is none.</summary>
    public static int RandiUniform(int n) => n <= 0 ? 0 : (int)Scale((ulong)n);

    /// <summary>From a to b, both included.</summary>
    public static int RandiBound(int a, int b) => b <= a ? a : (int)(a + (long)Scale((ulong)((long)b - a + 1)));

    public static bool Randb() => (Next() & 0x80000000) != 0;

    public static int RandAngle() => (int)(Next() >> 16);

    private static ulong Scale(ulong range) => (Next() * range) >> 32;

    private static uint Next()
    {
        uint x = s_state;
        if (x == 0) x = MakeSeed();
        x ^= x << 13;
        x ^= x >> 17;
        x ^= x << 5;
        return s_state = x;
    }

    private static uint MakeSeed()
    {
        uint seed = (uint)Environment.TickCount ^ ((uint)Environment.CurrentManagedThreadId * kSpareSeed);
        return seed != 0 ? seed : kSpareSeed;
    }
}
