using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>
/// A small window in which a few numbers are set while their effect shows behind it. It only holds the numbers: whoever
/// opened it reads them in every frame.
/// </summary>
public abstract class MnValuesWindow : MnRowWindow
{
    protected const float kCenterX = 170;

    private const float kWidth = 280;
    private const float kFirstRowY = 80; // from the upper edge
    private const float kRowStep = 52;
    private const float kLabelX = 38;
    private const float kValueWidth = 220;
    private const float kMaskAlpha = 0.4f;

    private readonly float m_top;

    protected MnValuesWindow(SysUIDialog appearance, string title, float height) : base(appearance)
    {
        SetPageSpec(new Vector2(kWidth, height), title, "");
        m_top = GetCenter().y - height / 2;
        AddBack();
        Open(is_se: true);
    }

    /// <summary>What the opener shows behind the window.</summary>
    public Action? ExDraw { get; init; }

    public override void Draw()
    {
        bool isMask = IsDrawMask;
        if (isMask) CmnAppearance.DrawMask(kMaskAlpha);
        ExDraw?.Invoke();
        IsDrawMask = false; // it would cover what was just drawn
        base.Draw();
        IsDrawMask = isMask;
    }

    protected float GetRowY(int row) => m_top + kFirstRowY + row * kRowStep;

    protected MnSliderRow AddValue(int row, string label, MnValue value, Action<int>? set = null) => AddRow(new MnSliderRow(
        new Vector2(kCenterX, GetRowY(row)), label, kValueWidth, (value.Min, value.Max, 1), value.Now, value.Default, set)
    {
        LabelX = kLabelX, Marks = value.Marks ?? [(value.Min + value.Max) / 2],
    });
}
