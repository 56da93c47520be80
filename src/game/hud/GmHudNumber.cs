using Quorvane.Framework;

namespace Quorvane.Game;

/// <summary>A number in groups of three digits, written anew only when it has changed.</summary>
public sealed class GmHudNumber
{
    private const int kCapacity = 16;
    private const int kDigits = 12;

    private ulong m_value;

    public VclString Text { get; } = new("0", kCapacity);

    public void Set(ulong value)
    {
        if (value == m_value) return;
        m_value = value;
        GeNumericUtil.GetGroupingNumber(value, Text, isClearStr: true, fillZero: false, kDigits);
    }
}
