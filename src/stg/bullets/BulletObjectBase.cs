namespace Quorvane.Stg;

/// <summary>
/// Every shot of the game: it remembers who fired it and how it may be removed, and it can run the steps of a bullet
/// script on itself, to turn, speed up or fire in flight.
/// </summary>
public abstract class BulletObjectBase : StgObjectBulletEmitterOwner
{
    private static VclObjectPool<BulletEmitterBLA>? s_emitter_bla_pool;

    protected bool m_is_penetration; // passes through what it hits
    protected StgBulletType m_bullet_type;
    protected int m_bullet_appearance;
    protected Color4f m_change_item_color;

    private StgObject? m_owner;
    private BulletEmitterBLA? m_emitter;

    /// <summary>Who fired the shot. Setting it takes a reference.</summary>
    public StgObject? Owner
    {
        get => m_owner;
        set => AssignStrongReference(ref m_owner, value);
    }

    /// <summary>The engine of the shot's own script; none when it has no steps of its own.</summary>
    public BulletEngine? Engine => m_emitter?.Engine;

    public bool IsPenetration => m_is_penetration;

    public StgBulletType BulletType => m_bullet_type;

    /// <summary>The shot stands still until the world makes an item of it.</summary>
    public bool WaitChangeItem { get; set; }

    public bool IsDestroyable { get; set; }

    /// <summary>What removes shots passes this one over.</summary>
    public bool IsNotVanish { get; set; }

    public bool IsNotFireSe { get; set; }

    public Color4f BackGlowColorNotVanish { get; set; }

    public static void SetupSystem(VclObjectPool<BulletEmitterBLA> emitterBlaPool) => s_emitter_bla_pool = emitterBlaPool;

    public static void TearDownSystem() => s_emitter_bla_pool = null;

    public override void ResetFields()
    {
        base.ResetFields();
        m_is_penetration = false;
        WaitChangeItem = false;
        IsDestroyable = false;
        IsNotVanish = false;
        IsNotFireSe = false;
    }

    /// <summary>The shot moves with its owner, in whose frame the position is. Without one it stands for itself.</summary>
    protected void CreateAtOwner(StgObject? owner, Point3f pos)
    {
        Owner = owner;
        if (owner == null)
        {
            Create(pos);
            return;
        }
        CreateAsChild(owner, pos);
        m_attr |= Attribute.kParentSyncMove;
        CalcGlobalPos();
    }

    public override bool TearDown()
    {
        if (!base.TearDown()) return false;
        Owner = null;
        RemoveEmitter();
        return true;
    }

    public override bool Update(float elapsed) => !WaitChangeItem && base.Update(elapsed);

    /// <summary>Runs steps on the shot itself. They know the variables of the script that fired it.</summary>
    public void RunBLAAction(BLA_ACTION[]? actions, BulletEngine ownerEngine, IBulletEmitterDelegate emitterDelegate)
    {
        if (actions is not { Length: > 0 }) return;
        m_emitter = s_emitter_bla_pool!.GetObj();
        m_emitter.Create(this, ownerEngine.Bla!, actions, emitterDelegate);
        m_emitter.ApplyOwnerEngine(ownerEngine);
        m_emitter.Start();
        m_emitter.Appearance = m_bullet_appearance;
        m_emitter.Engine!.SetSpeed(
            GetBltSpeed(), VclMath.Ang2Deg(GetBltDirection()), VclMath.Ang2Deg(m_rotation));
    }

    public void RemoveEmitter()
    {
        m_emitter?.TearDown();
        m_emitter = null;
    }

    /// <summary>Harmless from now on, and gone soon.</summary>
    public void Vanish()
    {
        WaitChangeItem = false;
        m_attr |= Attribute.kSuicide | Attribute.kHarmless;
    }

    public virtual void ToWaitChangeItem()
    {
        IsHarmless = true;
        SetVelAndAcc(Vec2f.Zero, Vec2f.Zero);
        m_color = m_change_item_color;
        WaitChangeItem = true;
    }

    public virtual bool IsHitCircle(Vector2 center, float radius) => IsPointInCircle(m_pos.P2f, center, radius);

    public virtual bool IsHitRect(Vector2 center, Vector2 size) => IsPointInRect(m_pos.P2f, center, size);

    public virtual float GetBltSpeed() => m_vel.Length();

    public virtual int GetBltDirection() => m_rotation;

    protected static bool IsPointInCircle(Vector2 point, Vector2 center, float radius) =>
        Vec2f.CalcDist2(point, center) <= radius * radius;

    protected static bool IsPointInRect(Vector2 point, Vector2 center, Vector2 size) =>
        MathF.Abs(point.X - center.X) <= size.X / 2f && MathF.Abs(point.Y - center.Y) <= size.Y / 2f;

    protected override void PostUpdateActions()
    {
        if (IsDead || Engine is not { } engine) return;
        float direction = engine.Direction;
        float speed = engine.Speed;
        m_emitter!.Update(m_elapsed);
        if (engine.RequestKill) Suicide();
        if (engine.Direction != direction || engine.Speed != speed) Steer(VclMath.Deg2Ang(engine.Direction), engine.Speed);
    }

    private void Steer(int angle, float speed)
    {
        if (HasAttr(Attribute.kRotateDir)) m_rotation = angle;
        m_vel = RotationToVec(angle, speed);
    }
}
