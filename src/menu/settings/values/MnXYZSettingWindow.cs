/*
 * Edits three values with one slider each: rows 0 and 1 are read together as the vector XY, row 2
 * as the whole number Z, and a read takes what the sliders hold then.
 */
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>Sets a place and a size.</summary>
public sealed class MnXYZSettingWindow : MnValuesWindow
{
    private const float kHeight = 270;

    private readonly MnSliderRow m_x;
    private readonly MnSliderRow m_y;
    private readonly MnSliderRow m_z;

    public MnXYZSettingWindow(SysUIDialog appearance, string title, MnValue x, MnValue y, MnValue size)
        : base(appearance, title, kHeight)
    {
        m_x = AddValue(0, "X", x);
        m_y = AddValue(1, "Y", y);
        m_z = AddValue(2, "S", size);
        UpdateLooks();
    }

    public Vector2 XY => new(m_x.Value, m_y.Value);

    public int Z => m_z.Value;
}
