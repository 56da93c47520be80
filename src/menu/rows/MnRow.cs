using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>One line of a window: a label, the widgets that change a value, and perhaps a button that explains it.</summary>
public abstract class MnRow(float y, string label)
{
    public const float kLabelPosX = 28;
    public const float kInfoButtonPosX = 22;
    public const float kInfoButtonPosY = -15; // from the line

    private const float kLabelHeight = 16;
    private const float kInfoPictureScale = 0.11f; // keeps clear of the label, while the touchable area is as large as ever

    private SysUIButton? m_button_info;

    /// <summary>Rows that stand in for each other share a line.</summary>
    public bool IsShown { get; set; } = true;

    /// <summary>Shown dimmed, and nothing changes it: neither the player nor a reset.</summary>
    public bool IsLocked { get; set; }

    public float LabelX { get; init; } = kLabelPosX;

    /// <summary>The widget under the cursor while it stands on this row.</summary>
    public abstract object Selected { get; }

    protected float Y => y;

    protected string Label => label;

    /// <summary>Opens an explanation.</summary>
    public void AddInfo(Action explain)
    {
        m_button_info = CmnAppearance.ButtonForInfo();
        m_button_info.Pos = new Point3f(kInfoButtonPosX, y + kInfoButtonPosY, CmnAppearance.kMnZOrder_Button);
        m_button_info.TextureBaseScale = m_button_info.TextureFrameScale = new Vector2(kInfoPictureScale);
        m_button_info.SetEventPush(_ => explain());
    }

    /// <summary>Touches.</summary>
    public virtual void Update(float elapsed) => m_button_info?.Update(elapsed);

    /// <summary>The look of the present value.</summary>
    public virtual void UpdateLook()
    {
    }

    /// <summary>A key to the left (-1) or right (1), with as many steps as it was held for.</summary>
    public abstract void Step(int direction, int steps);

    /// <summary>Back to the value of a fresh game.</summary>
    public virtual void Restore()
    {
    }

    public virtual void Draw(GeFontUnicode font) => m_button_info?.Draw();

    protected void DrawItemLabel(GeFontUnicode font)
    {
        font.SetHeight(kLabelHeight, 0);
        CmnAppearance.DrawStringLeft(
            font, new Vector2(LabelX, y), label, Dim(CmnAppearance.kTermColor), Dim(CmnAppearance.kTermColorShadow));
    }

    /// <summary>The button keeps its own colours.</summary>
    protected static void DrawActiveOrInActiveButton(SysUIButton button)
    {
        if (button.EnableEvent)
        {
            button.Draw();
            return;
        }
        (Color4f font, Color4f shadow, Color4f top, Color4f line) =
            (button.FontColor, button.FontColorShadow, button.BaseColorTop, button.LineColor);
        button.FontColor = MnCommon.CalcEnableEventColor(false, font, false);
        button.FontColorShadow = MnCommon.CalcEnableEventColor(false, shadow, false);
        button.BaseColorTop = MnCommon.CalcEnableEventColor(false, top, false);
        button.LineColor = MnCommon.CalcEnableEventColor(false, line, false);
        button.Draw();
        (button.FontColor, button.FontColorShadow, button.BaseColorTop, button.LineColor) = (font, shadow, top, line);
    }

    private Color4f Dim(Color4f color) => MnCommon.CalcEnableEventColor(!IsLocked, color, is_background: false);
}
