namespace Quorvane.Stg;

/// <summary>Fires shots for an owner.</summary>
public class BulletEmitter : VclObjectPoolItem
{
    public float Wait; // between shots; negative fires them all at once
    public int Times;
    public int Sequence; // angle from shot to shot
    public float Speed;
    public bool IsAim;
    public int Appearance;
    public uint Attr;
    public Vector2 OffsetPos; // of the muzzle, turned with the owner
    public bool IsFinished;
    public int CurAngle;
    public float CurWait;
    public int CurTimes;

    protected IBulletEmitterOwner? m_owner;
    protected IBulletEmitterDelegate? m_delegate;

    public BulletEmitter()
    {
    }

    public BulletEmitter(IBulletEmitterOwner? owner, IBulletEmitterDelegate? emitterDelegate) =>
        Create(owner, emitterDelegate);

    public void Create(IBulletEmitterOwner? owner, IBulletEmitterDelegate? emitterDelegate)
    {
        m_owner = owner;
        m_delegate = emitterDelegate;
        IsAim = false;
        Appearance = 0;
        Attr = 0;
        Wait = 0f;
        Times = 0;
        Sequence = 0;
        Speed = 0f;
        OffsetPos = Vec2f.Zero;
        Reset();
    }

    public virtual void TearDown()
    {
    }

    public virtual void Reset()
    {
        IsFinished = true;
        CurAngle = 0;
        CurWait = 0f;
        CurTimes = 0;
    }

    public virtual Vector2 GetFirePos()
    {
        if (m_owner == null) return OffsetPos;
        return m_owner.GetBulletEmitterPos() + Rotate(OffsetPos, m_owner.GetBulletEmitterRotation());
    }

    public virtual void Start() => IsFinished = false;

    /// <summary>True when the emitter has finished.</summary>
    public virtual bool Update(float elapsed)
    {
        IsFinished = true;
        return true;
    }

    /// <summary>Tells an emitter that runs a script where its owner flies and how it is turned, in degrees.</summary>
    public virtual void SetDirection(float direction, float rotation)
    {
    }

    protected static Vector2 Rotate(Vector2 offset, int angle)
    {
        VclMath.CosSin(angle, out float cos, out float sin);
        return new Vector2(offset.X * cos - offset.Y * sin, offset.Y * cos + offset.X * sin);
    }

    /// <summary>A plain bullet of the emitter's own speed and look.</summary>
    protected void CreateBullet(Vector2 pos, int angle) =>
        m_delegate!.CreateBullet(null, m_owner, pos, Speed, angle, false, Appearance, Attr, null);
}
