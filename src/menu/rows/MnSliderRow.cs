using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>A whole number on a slider, written above its right end. Two quick taps on the pin restore the default.</summary>
public sealed class MnSliderRow : MnRow
{
    private const int kTextCapacity = 32;

    private readonly VclString m_str_work = new(kTextCapacity);
    private readonly Action<int>? m_set;
    private readonly int m_default;

    public MnSliderRow(Point3f pos, string label, float width, (int Min, int Max, int Step) range, int value,
        int default_val, Action<int>? set) : base(pos.y, label)
    {
        m_set = set;
        m_default = default_val;
        Slider.Size = Slider.Size with { X = width };
        Slider.Pos = pos;
        (Slider.MinValue, Slider.MaxValue, Slider.Step) = range;
        Slider.Value = value;
        Slider.ActivateDoubleTapToDefault(true, default_val);
        Slider.SetEventChangeVal(_ => m_set?.Invoke(Value));
        Slider.Update(0); // places the pin
    }

    public SysUISlider Slider { get; } = new();

    public int Value => (int)Slider.Value;

    public override object Selected => Slider;

    /// <summary>Writes the value; without it the plain number.</summary>
    public Action<VclString, int>? Format { get; init; }

    /// <summary>The values that have a mark.</summary>
    public int[] Marks
    {
        init => Slider.RulerSteps = [.. value.Select(mark => (mark - (int)Slider.MinValue) / (int)Slider.Step)];
    }

    public override void Update(float elapsed)
    {
        Slider.Update(elapsed);
        base.Update(elapsed);
    }

    public override void UpdateLook() => Slider.EnableEvent = !IsLocked;

    public override void Step(int direction, int steps) => Slider.StepValue(direction * steps);

    public override void Restore()
    {
        if (IsLocked) return;
        Slider.Value = m_default;
        m_set?.Invoke(Value);
        Slider.Update(0);
    }

    /// <summary>What lies over the first three layers, which a window draws of all its sliders together.</summary>
    public override void Draw(GeFontUnicode font)
    {
        MnCommon.DrawSliderLayer3(Slider, Label, new Vector2(LabelX, Y), GetText(), is_background: false, font);
        base.Draw(font);
    }

    public void DrawWhole(GeFontUnicode font) =>
        MnCommon.DrawSlider(Slider, Label, new Vector2(LabelX, Y), GetText(), is_background: false, font);

    private VclString GetText()
    {
        m_str_work.Clear();
        if (Format == null) m_str_work.Append(Value);
        else Format(m_str_work, Value);
        return m_str_work;
    }
}
