namespace Quorvane.Game;

/// <summary>A picture of the HUD that moves, grows and fades on its own.</summary>
public sealed class GmHudObj(Vector2 pos, Color4f color, float scale)
{
    private VclAction? m_action;

    public readonly VclActionVec2f m_pos = new(pos);
    public readonly VclActionColor4f m_color = new(color);
    public readonly VclActionVec2f m_scale = new(scale, scale);

    public void TearDown() => VclAction.SafeClear(ref m_action);

    public void RunAction(VclAction action) => VclAction.SafeAssign(ref m_action, action);

    public void Update(float elapsed) => m_action?.Update(elapsed);
}
