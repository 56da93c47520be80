/*
 * Lets plain buttons stand as a row under the cursor. They are handed in finished, and the row
 * itself remembers only which one is selected. UpdateLook passes the lock on to the buttons, and
 * Draw dims by that flag, so a changed lock shows after the next UpdateLook. MnRowWindow also
 * wraps its exit buttons in such rows, only to give the cursor a target.
 */
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>One button, or several side by side, that open something.</summary>
public sealed class MnButtonRow(float y, params SysUIButton[] buttons) : MnRow(y, "")
{
    private int m_select_x;

    public override object Selected => buttons[m_select_x];

    /// <summary>In the colour of a decision.</summary>
    public static SysUIButton MakeButton(string label, GeFontUnicode font, Vector2 pos, Action push)
    {
        var button = new SysUIButton(label, font)
        {
            Pos = new Point3f(pos, CmnAppearance.kMnZOrder_Button),
            FontColor = CmnAppearance.kDecisionButtonFontColor,
            FontColorShadow = CmnAppearance.kDecisionButtonFontColorShadow,
            LineColor = CmnAppearance.kDecisionButtonLineColor,
            BaseColorTop = CmnAppearance.kDecisionButtonBaseColor,
            FontSize = new Vector2(0, 16),
        };
        button.SetEventPush(_ =>
        {
            CmnSound.PlaySe(CmnSeType.kSysOk);
            push();
        });
        return button;
    }

    /// <summary>The smaller kind, which stands between other rows.</summary>
    public static SysUIButton MakeSmallButton(string label, GeFontUnicode font, Vector2 pos, Action push, float narrower = 1)
    {
        // Event and colours come from MakeButton. A narrower of 0.5 makes the button 70 wide,
        // while its height and font stay.
        SysUIButton button = MakeButton(label, font, pos, push);
        button.Size = new Vector2(140 * narrower, 32);
        button.FontSize = new Vector2(0, 14);
        button.TextureBaseScale = button.TextureFrameScale = new Vector2(0.5f * narrower, 0.4f);
        return button;
    }

    public override void Update(float elapsed)
    {
        foreach (SysUIButton button in buttons) button.Update(elapsed);
    }

    public override void UpdateLook()
    {
        foreach (SysUIButton button in buttons) button.EnableEvent = !IsLocked;
    }

    /// <summary>
    /// Stops at the ends and moves by one button however long the key is held. There must be at
    /// least one button, as Math.Clamp throws for an upper bound of -1.
    /// </summary>
    public override void Step(int direction, int steps) =>
        m_select_x = Math.Clamp(m_select_x + direction, 0, buttons.Length - 1);

    public override void Draw(GeFontUnicode font)
    {
        foreach (SysUIButton button in buttons) DrawActiveOrInActiveButton(button);
    }
}
