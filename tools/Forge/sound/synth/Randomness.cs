namespace Quorvane.Forge;

/// <summary>Numbers by chance that come out the same on every run and every machine.</summary>
internal struct Randomness(int seed)
{
    private uint m_state = (uint)seed * 2654435761u ^ 0x9E3779B9u | 1u;

    /// <summary>From -1 to 1.</summary>
    public double NextSigned()
    {
        m_state ^= m_state << 13;
        m_state ^= m_state >> 17;
        m_state ^= m_state << 5;
        return m_state * (2.0 / uint.MaxValue) - 1;
    }

    /// <summary>From 0 to 1.</summary>
    public double Next() => NextSigned() * 0.5 + 0.5;
}
