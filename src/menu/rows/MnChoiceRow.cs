/*
 * Offers the values of a setting as buttons without storing the choice: the setting is read
 * through m_get, and the matching button is looked up each time. A push only calls m_set, and the
 * looks follow at the next UpdateLook. m_buttons and m_values share their indices, so their order
 * must stay the same.
 */
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>Buttons side by side of which one holds.</summary>
public sealed class MnChoiceRow<T> : MnRow where T : struct
{
    private readonly SysUIButton[] m_buttons;
    private readonly T[] m_values;
    private readonly Func<T> m_get;
    private readonly Action<T> m_set;
    private readonly T m_default;

    public MnChoiceRow(Vector2 center, string label, GeFontUnicode font, Func<T> get, Action<T> set, T default_val,
        params (string Label, T Value)[] choices) : base(center.Y, label)
    {
        (m_get, m_set, m_default) = (get, set, default_val);
        m_values = [.. choices.Select(choice => choice.Value)];
        m_buttons = [.. choices.Select((choice, i) => MakeButton(choice.Label, font, i))];
        for (int i = 0; i < m_buttons.Length; i++)
        {
            // Centres the line: three buttons lie at -1, 0 and 1 spaces, two at -0.5 and 0.5. The
            // division must be in floats for an even number.
            float x = center.X + (i - (m_buttons.Length - 1) / 2f) * CmnAppearance.kOnOffButtonSpace;
            m_buttons[i].Pos = new Point3f(x, center.Y, CmnAppearance.kMnZOrder_Button);
        }
        UpdateLook();
    }

    /// <summary>
    /// A value that is not among the choices gives -1, which falls back to the first button.
    /// </summary>
    public override object Selected => m_buttons[Math.Max(Array.IndexOf(m_values, m_get()), 0)];

    public override void Update(float elapsed)
    {
        foreach (SysUIButton button in m_buttons) button.Update(elapsed);
        base.Update(elapsed);
    }

    public override void UpdateLook()
    {
        object selected = Selected;
        foreach (SysUIButton button in m_buttons)
        {
            CmnAppearance.UpdateOnOffButtonAppearance(button, button == selected);
            button.EnableEvent = !IsLocked;
        }
    }

    public override void Step(int direction, int steps)
    {
        // Pushes the neighbour, so a key has the same effect and sound as a touch. Beyond either
        // end nothing happens.
        int next = Array.IndexOf(m_buttons, Selected) + direction;
        if (next >= 0 && next < m_buttons.Length) SysGameControllerUtil.ExecSelected(m_buttons[next]);
    }

    public override void Restore()
    {
        // A locked row keeps its value through a reset.
        if (!IsLocked) m_set(m_default);
    }

    /// <summary>The chosen one is larger and lies over its neighbours.</summary>
    public override void Draw(GeFontUnicode font)
    {
        object selected = Selected;
        foreach (SysUIButton button in m_buttons) if (button != selected) DrawActiveOrInActiveButton(button);
        DrawActiveOrInActiveButton((SysUIButton)selected);
        DrawItemLabel(font);
        base.Draw(font);
    }

    private SysUIButton MakeButton(string label, GeFontUnicode font, int index)
    {
        SysUIButton button = CmnAppearance.ButtonForOn(font);
        button.SetLabel(label);
        button.SetEventPush(_ =>
        {
            CmnSound.PlaySe(CmnSeType.kSysOk);
            m_set(m_values[index]);
        });
        return button;
    }
}
