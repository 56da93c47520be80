/*
 * Launches a bullet at an angle and speed, sized by its draw entity, and leaves it undrawn while
 * WaitChangeItem is set.
 */
namespace Quorvane.Stg;

/// <summary>A plain bullet.</summary>
public class BulletObjectNormal : BulletObjectBase
{
    private BulletObjectNormalBehavior? m_own_behavior; // used again with the bullet

    public void Create(
        StgObject? owner, Point3f pos, float speed, int angle, bool can_destroyed, int appearance)
    {
        Owner = owner;
        IsDestroyable = can_destroyed;
        m_bullet_type = StgBulletType.kNormal;
        m_bullet_appearance = appearance; // the draw entity depends on it
        Create(pos);
        if (!can_destroyed) m_attr |= Attribute.kInvincible;
        // Without a draw entity the size stays as Create(pos) left it.
        if (m_draw_entity != null) m_size = m_draw_entity.m_size;
        m_rotation = angle;
        m_vel = RotationToVec(angle, speed);
    }

    /// <summary>
    /// Replaces the base drawing with nothing, so a plain bullet shows no back glow.
    /// </summary>
    public override void DrawBackGlow()
    {
    }

    public override void Draw()
    {
        if (!WaitChangeItem) base.Draw();
    }

    protected override StgObjBehavior? CreateBehavior() => (m_own_behavior ??= new()).Create(this);
}
