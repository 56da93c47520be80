/*
 * Holds four sliders for size and place and passes nothing on, as its rows get no callback. The
 * opener reads Pos and Size, and calls Enable to lock the directions that have no effect at
 * present.
 */
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>Sets a rectangle.</summary>
public sealed class MnRectSettingWindow : MnValuesWindow
{
    private const float kHeight = 320;

    private readonly MnSliderRow m_w;
    private readonly MnSliderRow m_h;
    private readonly MnSliderRow m_x;
    private readonly MnSliderRow m_y;

    public MnRectSettingWindow(SysUIDialog appearance, string title, MnValue x, MnValue y, MnValue w, MnValue h)
        : base(appearance, title, kHeight)
    {
        m_w = AddValue(0, "W", w);
        m_h = AddValue(1, "H", h);
        m_x = AddValue(2, "X", x);
        m_y = AddValue(3, "Y", y);
        UpdateLooks();
    }

    public Vector2 Pos => new(m_x.Value, m_y.Value);

    public Vector2 Size => new(m_w.Value, m_h.Value);

    /// <summary>
    /// Compares with the slider's own maximum, so it follows the limits the opener gave: with 50 to
    /// 100, only 100 counts as widest.
    /// </summary>
    public bool IsWidest => m_w.Slider.Value >= m_w.Slider.MaxValue;

    public bool IsHighest => m_h.Slider.Value >= m_h.Slider.MaxValue;

    /// <summary>The width can always be set.</summary>
    public void Enable(bool x, bool y, bool h) => (m_x.IsLocked, m_y.IsLocked, m_h.IsLocked) = (!x, !y, !h);
}
