namespace Quorvane.Game;

/// <summary>Tells how to create one enemy.</summary>
public struct GMS_ENEMY_CREATE_SPEC
{
    public GmEnemyType m_type;

    /// <summary>In the frame of the parent, when there is one.</summary>
    public Vector2 m_pos;
    public GmEmyCreateSpecFlag m_flag;

    /// <summary>Enemies that belong together share one.</summary>
    public int m_id;
    public GmEnemyCreateSpecWork m_work;

    public void Clear() => this = default;
}
