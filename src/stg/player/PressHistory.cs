namespace Quorvane.Stg;

/// <summary>Which of some keys or touches are held, and for how long they have been held or released.</summary>
internal sealed class PressHistory(int num)
{
    // Above 0 while held, below while released; 0 only before the first update.
    private readonly int[] m_count = new int[num];
    private readonly float[] m_time = new float[num];
    private uint m_pre_held;

    /// <summary>A bit for each.</summary>
    public uint Held { get; private set; }

    public void Reset()
    {
        Held = m_pre_held = 0;
        Array.Clear(m_count);
        Array.Clear(m_time);
    }

    public void Update(uint held, float elapsed)
    {
        m_pre_held = Held;
        Held = held;
        for (int i = 0; i < m_count.Length; i++)
        {
            int sign = IsPress(i) ? 1 : -1;
            if (m_count[i] * sign < 0)
            {
                m_count[i] = 0;
                m_time[i] = 0f;
            }
            m_count[i] += sign;
            m_time[i] += sign * elapsed;
        }
    }

    public bool IsPress(int index) => (Held & Bit(index)) != 0;

    public bool IsDown(int index) => (Held & ~m_pre_held & Bit(index)) != 0;

    public bool IsUp(int index) => (~Held & m_pre_held & Bit(index)) != 0;

    // Updates and frames of the present press or release; 0 for the other.

    public int GetPressCount(int index) => Math.Max(m_count[index], 0);

    public int GetReleaseCount(int index) => Math.Max(-m_count[index], 0);

    public float GetReleaseTime(int index) => MathF.Max(-m_time[index], 0f);

    private static uint Bit(int index) => 1u << index;
}
