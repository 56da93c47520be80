using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A look of enemies, with the shapes that go with it.</summary>
public sealed class GMS_ENEMY_APPEARANCE_SPEC
{
    public Vector2 m_size;

    /// <summary>Of the life bar, before scaling.</summary>
    public Vector2 m_life_size;

    /// <summary>Hurts the player; without width it can't.</summary>
    public GeCollisionData m_hitting_col = new();

    /// <summary>Can be hit.</summary>
    public GeCollisionData m_unhitting_col = new();

    public GmEmyAppFlag m_flag;

    /// <summary>At which the shapes fit the picture. An enemy that is shown larger or smaller changes them.</summary>
    public float m_shape_scale = 1f;
}
