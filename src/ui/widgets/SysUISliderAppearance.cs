namespace Quorvane.Ui;

/// <summary>The look of a slider: a bar with a pin on it.</summary>
public class SysUISliderAppearance
{
    public Vector2 Size = new(100, 10);
    public Vector2 PinSize = new(8, 18);
    public Color4f BarColorFill = new(0.8f);
    public Color4f BarColorEmpty = new(0.1f, 0.75f);
    public Color4f BarLineColor = Color4f.White;
    public Color4f PinColor = Color4f.Red;
    public Color4f PinLineColor = Color4f.White;
    public Color4f RulerColor = Color4f.White;

    /// <summary>Marks at both ends.</summary>
    public bool SideRuler = true;

    /// <summary>The steps that have a mark. Sliders that look alike share the list.</summary>
    public int[]? RulerSteps;

    public void SetAppearance(SysUISliderAppearance appearance)
    {
        Size = appearance.Size;
        PinSize = appearance.PinSize;
        BarColorFill = appearance.BarColorFill;
        BarColorEmpty = appearance.BarColorEmpty;
        BarLineColor = appearance.BarLineColor;
        PinColor = appearance.PinColor;
        PinLineColor = appearance.PinLineColor;
        RulerColor = appearance.RulerColor;
        SideRuler = appearance.SideRuler;
        RulerSteps = appearance.RulerSteps;
    }
}
