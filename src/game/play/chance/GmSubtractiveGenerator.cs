namespace Quorvane.Game;

/// <summary>
/// A subtractive generator of random numbers. It is written out here because a replay holds nothing but its seed: the
/// numbers must be the same on every machine and for ever.
/// </summary>
public sealed class GmSubtractiveGenerator
{
    private const int kModulus = int.MaxValue;
    private const int kSeedConstant = 161803398;
    private const int kTableSize = 55; // entries 1 to 55
    private const int kFirstLag = 21;
    private const int kWarmUps = 4;

    private readonly int[] m_table = new int[kTableSize + 1];
    private int m_next;
    private int m_lag = kFirstLag;

    public GmSubtractiveGenerator(int seed)
    {
        int current = kSeedConstant - (seed == int.MinValue ? int.MaxValue : Math.Abs(seed));
        int following = 1;
        m_table[kTableSize] = current;
        for (int i = 1; i < kTableSize; i++)
        {
            int index = kFirstLag * i % kTableSize;
            m_table[index] = following;
            following = Subtract(current, following);
            current = m_table[index];
        }
        for (int i = 0; i < kWarmUps * kTableSize; i++)
        {
            int index = i % kTableSize + 1;
            m_table[index] = Subtract(m_table[index], m_table[1 + (index + 30) % kTableSize]);
        }
    }

    /// <summary>0 to 2147483646.</summary>
    public int Next()
    {
        m_next = Step(m_next);
        m_lag = Step(m_lag);
        int result = unchecked(m_table[m_next] - m_table[m_lag]);
        if (result == kModulus) result--;
        else if (result < 0) result += kModulus;
        return m_table[m_next] = result;
    }

    /// <summary>At least 0 and below 1.</summary>
    public double NextUnit() => Next() * (1.0 / kModulus);

    /// <summary>From <paramref name="low"/> up to but without <paramref name="high"/>.</summary>
    public int NextInRange(int low, int high)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(low, high);
        long range = (long)high - low;
        if (range <= kModulus) return (int)(NextUnit() * range) + low;
        return (int)((long)(NextWideUnit() * range) + low);
    }

    /// <summary>Two draws, for ranges that one can't fill.</summary>
    private double NextWideUnit()
    {
        int value = Next();
        bool isNegative = Next() % 2 == 0;
        return ((isNegative ? -value : value) + (kModulus - 1.0)) / (2 * (uint)kModulus - 1.0);
    }

    private static int Step(int index) => index == kTableSize ? 1 : index + 1;

    private static int Subtract(int a, int b)
    {
        int difference = unchecked(a - b);
        return difference < 0 ? difference + kModulus : difference;
    }
}
