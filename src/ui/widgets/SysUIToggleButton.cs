using Quorvane.Framework;

namespace Quorvane.Ui;

/// <summary>A button that is on or off and has a look and a label for each. Its owner hears of the new state.</summary>
public sealed class SysUIToggleButton : SysUIButton
{
    /// <summary>Every new toggle button begins with this look for being on.</summary>
    public static readonly SysUIButtonAppearance CmnOnAppearance = new();

    private readonly VclString m_on_label;

    public SysUIToggleButton(string off_label, string on_label) : base(off_label)
    {
        m_on_label = new VclString(on_label, on_label.Length);
        SetOnAppearance(CmnOnAppearance);
    }

    public SysUIToggleButton(string label) : this(label, label)
    {
    }

    public SysUIToggleButton(string off_label, string on_label, GeFont font) : base(off_label, font)
    {
        m_on_label = new VclString(on_label, on_label.Length);
        SetOnAppearance(CmnOnAppearance);
    }

    public SysUIToggleButton(string label, GeFont font) : this(label, label, font)
    {
    }

    public bool IsOn { get; set; }

    public SysUIButtonAppearance OnAppearance { get; set; } = new();

    public void SetOnAppearance(SysUIButtonAppearance appearance) => OnAppearance.SetAppearance(appearance);

    public override void ExecPushEvent()
    {
        base.ExecPushEvent();
        IsOn = !IsOn;
    }

    public override void Draw()
    {
        if (IsOn) Draw(OnAppearance, m_on_label);
        else base.Draw();
    }
}
