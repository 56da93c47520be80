namespace Quorvane.Game;

/// <summary>
/// Chance that a replay must repeat: everything that can change a play draws from here, and nothing else does. Each
/// thread has its own sequence. What only looks random uses <see cref="VclRandom"/>.
/// </summary>
public static class GmRandom
{
    private static uint s_reset_count;
    private static int s_seed;

    [ThreadStatic] private static GmSubtractiveGenerator? s_ts_obj;
    [ThreadStatic] private static uint s_ts_reset_count;

    public static GmSubtractiveGenerator Obj
    {
        get
        {
            if (s_ts_reset_count != s_reset_count)
            {
                s_ts_reset_count = s_reset_count;
                s_ts_obj = new GmSubtractiveGenerator(s_seed);
            }
            return s_ts_obj ??= new GmSubtractiveGenerator(GenerateRandomSeed());
        }
    }

    /// <summary>Every thread begins the sequence of this seed with its next draw.</summary>
    public static void Reset(int seed)
    {
        s_reset_count++;
        s_seed = seed;
    }

    /// <summary>Gives every play the same chances. For tools.</summary>
    public static int? FixedSeed;

    public static int GenerateRandomSeed() => FixedSeed ?? Environment.TickCount;

    public static uint Randi() => (uint)Obj.Next();

    /// <summary>Below <paramref name="val"/>.</summary>
    public static uint RandiUniform(uint val) => (uint)Obj.NextInRange(0, (int)val);

    /// <summary>Both bounds included.</summary>
    public static int RandiBound(int a, int b) => Obj.NextInRange(a, unchecked(b + 1));

    public static bool Randb() => Obj.NextInRange(0, 2) == 0;

    public static int RandAngle() => (int)RandiUniform(VclMath.kAngle360);

    /// <summary>0 to 1, rarely 1 itself.</summary>
    public static float Randf() => (float)Obj.NextUnit();

    public static float RandfBound(float a, float b) => (b - a) * Randf() + a;
}
