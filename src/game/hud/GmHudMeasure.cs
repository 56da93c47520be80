namespace Quorvane.Game;

/// <summary>A value with its unit, written anew only when it has changed.</summary>
public sealed class GmHudMeasure
{
    private const int kCapacity = 16;

    private readonly Func<float, VclString, VclString> m_format;

    public GmHudMeasure(Func<float, VclString, VclString> format)
    {
        m_format = format;
        format(0, Text);
    }

    public float Value { get; private set; }

    public VclString Text { get; } = new(kCapacity);

    public void Set(float value)
    {
        if (value == Value) return;
        Value = value;
        m_format(value, Text);
    }
}
