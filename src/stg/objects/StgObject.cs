namespace Quorvane.Stg;

/// <summary>
/// Everything that lives in the play-field: the ship, enemies, shots, items, effects. Objects come from pools and are
/// counted: the world's list holds one reference, and so does everybody else who keeps an object. What hangs below a
/// parent can follow it in movement, death and disappearance.
/// </summary>
public abstract partial class StgObject : VclObjectPoolItem, IVclActionCells
{
    private const int kActionCapacity = 4;

    /// <summary>How far the stage moves in a frame, and with it what belongs to the ground.</summary>
    public static Vector2 Scroll;

    protected Attribute m_attr;
    protected State m_state;
    protected StgObjBehavior? m_behavior;
    protected StgDrawEntity? m_draw_entity;
    protected StgObject? m_root_obj; // counted unless it is the object itself or the parent
    protected StgObject? m_parent_obj;
    protected bool m_is_removing;

    /// <summary>Set by the constructors of classes that need it.</summary>
    protected bool m_is_update_damage_state;

    /// <summary>Cleared by classes that find their bounding rectangle themselves.</summary>
    protected bool m_is_calc_rect = true;

    protected float m_elapsed; // as the world gave it, before the object's own speed
    protected float m_speed;
    protected float m_time;
    protected float m_time_max; // not above 0: lives on

    protected float m_life_max; // not above 0: can't die by damage
    protected float m_life;
    protected int m_rest_max;
    protected int m_rest;
    protected float m_attack;
    protected uint m_score;

    private readonly Action m_suicide_action;
    private int m_reference;
    private bool m_tear_down_done;

    protected StgObject()
    {
        m_suicide_action = Suicide;
        SetDefaults();
    }

    public Attribute Attr
    {
        get => m_attr;
        set => m_attr = value;
    }

    public StgObjBehavior? Behavior
    {
        get => m_behavior;
        set => m_behavior = value;
    }

    public bool IsStageObj => HasAttr(Attribute.kStageObj);

    public override void ObjectPoolItemOnGetObj() => ResetFields();

    /// <summary>The pool goes away, and with it the reference of whoever still holds the object.</summary>
    public override void ObjectPoolItemOnDestroy()
    {
        if (m_pool != null) TearDown();
    }

    /// <summary>Everything but links, running actions and what constructors chose.</summary>
    public virtual void ResetFields() => SetDefaults();

    /// <summary>Begins the object's life, with one reference for its creator.</summary>
    public virtual void Create(Point3f pos)
    {
        m_reference = 1;
        m_root_obj = this;
        m_parent_obj = null;
        m_local_pos = pos;
        CalcGlobalPos();
        m_behavior = CreateBehavior();
        m_draw_entity = CreateDrawEntity();
        SetupDrawing(pos);
    }

    public void CreateAsChild(StgObject parent, Point3f pos)
    {
        Create(pos);
        AssignParent(parent);
    }

    /// <summary>
    /// Gives back a reference; true when it was the last and the object went back to its pool. Classes that override it
    /// call this first and then, only when it returned true, release what is theirs.
    /// </summary>
    public virtual bool TearDown()
    {
        if (m_tear_down_done) return false;
        m_reference--;
        if (m_reference > 0) return false;
        StgDrawEntity.SafeTearDown(ref m_draw_entity);
        m_behavior?.TearDown();
        UnassignParentAndRootReference();
        RemoveActionAll();
        m_tear_down_done = true;
        ReturnToPool();
        return true;
    }

    public void AddReference() => m_reference++;

    protected int ReferenceCount => m_reference;

    /// <summary>Lets a variable hold another object. The one it already holds may be given again.</summary>
    public static T? AssignStrongReference<T>(ref T? holder, T? value) where T : StgObject
    {
        value?.AddReference();
        T? held = holder;
        holder = value;
        held?.TearDown();
        return holder;
    }

    public void AssignParent(StgObject parent)
    {
        StgObject root = parent.m_root_obj ?? parent;
        parent.AddReference();
        if (root != parent) root.AddReference();
        UnassignParentAndRootReference();
        m_parent_obj = parent;
        m_root_obj = root;
    }

    public void UnassignParentAndRootReference()
    {
        StgObject? root = m_root_obj;
        StgObject? parent = m_parent_obj;
        m_root_obj = null;
        m_parent_obj = null;
        if (root != this && root != parent) root?.TearDown();
        parent?.TearDown();
    }

    /// <summary>Leaves the parent but stays below the root.</summary>
    public void UnassignParentReference()
    {
        StgObject? parent = m_parent_obj;
        m_parent_obj = null;
        if (parent != m_root_obj) parent?.TearDown();
    }

    /// <summary>Asks the world's list to let the object go after this frame's updates.</summary>
    public virtual void RequestRemove()
    {
        m_behavior?.ChangeState(StgObjBehaviorStateType.kWaitRemove);
        m_is_removing = true;
    }

    /// <summary>
    /// Gives back the list's reference when the object has left the area, and tells so. Children, objects that are
    /// still appearing and those that may stay outside are kept.
    /// </summary>
    public virtual bool OutOfRangeRemove(Rect4f area)
    {
        if (m_parent_obj != null || HasAttr(Attribute.kNotOutOfRange)) return false;
        if (m_behavior == null || m_behavior.State == StgObjBehaviorStateType.kAppear) return false;
        if (!m_rect.IsApartFrom(area)) return false;
        RequestRemove();
        TearDown();
        return true;
    }

    /// <summary>The object's behaviour when it is of that class.</summary>
    public M? GetBehavior<M>() where M : StgObjBehavior => m_behavior as M;

    protected virtual StgObjBehavior? CreateBehavior() => null;

    protected virtual StgDrawEntity? CreateDrawEntity() => null;

    private void SetDefaults()
    {
        m_attr = 0;
        m_state = State.kNormal;
        m_behavior = null;
        m_draw_entity = null;
        m_is_removing = false;
        m_tear_down_done = false;
        m_elapsed = 0f;
        m_speed = 1f;
        m_time = 0f;
        m_time_max = -1f;
        m_life_max = -1f;
        m_life = -1f;
        m_rest_max = 1;
        m_rest = 1;
        m_attack = 1f;
        m_score = 0;
        DamageObject = null;
        m_hitting_col_set = null;
        m_hitting_col = null;
        m_unhitting_col_set = null;
        m_unhitting_col = null;
        SetMotionDefaults();
        SetDrawingDefaults();
    }
}
