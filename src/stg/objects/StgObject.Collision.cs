/*
 * Holds the shapes with which an object hits and those by which it can be hit, and answers whether
 * either side counts at present. Centres are the base position plus the shape's offset. The two
 * validity checks share IsOutOfCombat and then differ by one attribute, so an object can be
 * harmless and still be hit, or the reverse.
 */
namespace Quorvane.Stg;

public abstract partial class StgObject
{
    protected GeCollisionSet? m_hitting_col_set;
    protected GeCollisionData? m_hitting_col;
    protected GeCollisionSet? m_unhitting_col_set;
    protected GeCollisionData? m_unhitting_col;

    /// <summary>Shapes that attack.</summary>
    public GeCollisionSet? HittingColSet
    {
        get => m_hitting_col_set;
        set => m_hitting_col_set = value;
    }

    public GeCollisionData? HittingCol
    {
        get => m_hitting_col;
        set => m_hitting_col = value;
    }

    /// <summary>Shapes that can be hit.</summary>
    public GeCollisionSet? UnhittingColSet
    {
        get => m_unhitting_col_set;
        set => m_unhitting_col_set = value;
    }

    public GeCollisionData? UnhittingCol
    {
        get => m_unhitting_col;
        set => m_unhitting_col = value;
    }

    public bool IsHarmless
    {
        get => HasAttr(Attribute.kHarmless);
        set => SetAttr(Attribute.kHarmless, value);
    }

    public bool IsInvincible
    {
        get => HasAttr(Attribute.kInvincible);
        set => SetAttr(Attribute.kInvincible, value);
    }

    /// <summary>The point that the shapes are placed from.</summary>
    public virtual Vector2 GetCollisionBasePos() => m_pos.P2f;

    /// <summary>
    /// Needs a hitting shape: without one this throws, so check HittingCol first.
    /// </summary>
    public Vector2 GetHittingCenter() => GetCollisionBasePos() + m_hitting_col!.offset;

    /// <summary>
    /// Needs an unhitting shape in the same way.
    /// </summary>
    public Vector2 GetUnhittingCenter() => GetCollisionBasePos() + m_unhitting_col!.offset;

    /// <summary>Whether the object can't hit anything at present.</summary>
    public bool IsInvalidHit() => IsOutOfCombat || HasAttr(Attribute.kHarmless);

    /// <summary>Whether nothing can hit the object at present.</summary>
    public bool IsInvalidUnhit() => IsOutOfCombat || HasAttr(Attribute.kInvincible);

    /// <summary>
    /// Dead objects and those still appearing neither hit nor are hit; an object without a
    /// behaviour is judged by its death alone.
    /// </summary>
    private bool IsOutOfCombat => IsDead || m_behavior is { State: StgObjBehaviorStateType.kAppear };
}
