/*
 * Holds the colour of one kind of grid and lets timed changes work on it. Changes of colour and of
 * alpha sit in separate lists, so starting one kind doesn't stop the other, though both act on
 * m_color. They advance only through Update.
 */
namespace Quorvane.Game;

/// <summary>The colour of one kind of grid. Grids are invisible until they are given one.</summary>
internal sealed class GmStageGridData
{
    private readonly VclActionColor4f m_color = new(Color4f.WhiteA0);
    private readonly GmStageActions m_color_actions = new(4);
    private readonly GmStageActions m_alpha_actions = new(4);
    private Color4f m_pre_color = Color4f.WhiteA0;

    public Color4f Color => m_color.C;

    public void Update(float elapsed)
    {
        m_color_actions.Update(elapsed);
        m_alpha_actions.Update(elapsed);
    }

    public void ChangeColor(Color4f color, float wait, float duration)
    {
        // An immediate change skips the action and is visible at once; a running change of alpha
        // goes on.
        if (wait <= 0f && duration == 0f)
        {
            m_color_actions.Clear();
            m_color.C = color;
            return;
        }
        m_color_actions.Start(VclAction.ActionToColor4f(m_color, color, duration), wait);
    }

    public void ChangeAlpha(float alpha, float wait, float duration) =>
        m_alpha_actions.Start(VclAction.ActionToFloat(m_color.AObj, alpha, duration), wait);

    /// <summary>
    /// There is one slot, so a second Store overwrites the first.
    /// </summary>
    public void Store() => m_pre_color = m_color.C;

    public void Restore(float wait, float duration)
    {
        // Both lists are emptied first, or an alpha change still running would spoil the restored
        // colour.
        TearDown();
        ChangeColor(m_pre_color, wait, duration);
    }

    public void TearDown()
    {
        m_color_actions.Clear();
        m_alpha_actions.Clear();
    }
}
