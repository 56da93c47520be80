namespace Quorvane.Stg;

/// <summary>
/// Fires what a bullet script says, pass after pass. It gives the script its place in the world: what the engine asks
/// for in degrees leaves here in positions and angles.
/// </summary>
public sealed partial class BulletEmitterBLA : BulletEmitter
{
    public const int kEndless = -1;

    public int Repeat; // passes of the script
    public int CurRepeat; // passes done

    private BulletEngine? m_engine;
    private bool m_done_start;

    /// <summary>None once the emitter was given back.</summary>
    public BulletEngine? Engine => m_engine;

    public void Create(IBulletEmitterOwner? owner, BLA_HEAD? bla, IBulletEmitterDelegate? emitterDelegate)
    {
        Prepare(owner, emitterDelegate).RunBLA(bla);
    }

    /// <summary>For a shot that runs the steps it was fired with.</summary>
    public void Create(
        IBulletEmitterOwner? owner, BLA_HEAD bla, BLA_ACTION[] actions, IBulletEmitterDelegate? emitterDelegate)
    {
        Prepare(owner, emitterDelegate).RunBLAAction(bla, actions);
    }

    public override void TearDown()
    {
        if (m_engine == null) return;
        m_engine.TearDown();
        m_engine = null;
        ReturnToPool();
    }

    public override void Reset()
    {
        base.Reset();
        CurRepeat = 0;
    }

    public override void Start()
    {
        base.Start();
        if (m_done_start) m_engine!.Restart();
        m_done_start = true;
    }

    public override bool Update(float elapsed)
    {
        if (IsFinished) return true;
        if (!m_engine!.Update(elapsed)) return false;
        if (Repeat >= 0 && CurRepeat + 1 >= Repeat)
        {
            IsFinished = true;
            return true;
        }
        CurRepeat++;
        Start(); // the next pass begins in the next update
        return false;
    }

    public override void SetDirection(float direction, float rotation) => m_engine!.SetDirection(direction, rotation);

    /// <summary>Hands down to a shot what the script that fired it knows, and whom that waits for.</summary>
    public void ApplyOwnerEngine(BulletEngine ownerEngine)
    {
        m_engine!.CopyVariablesFrom(ownerEngine);
        m_engine.WaitFlagHolderObj = ownerEngine.WaitFlagHolderObj;
    }

    private BulletEngine Prepare(IBulletEmitterOwner? owner, IBulletEmitterDelegate? emitterDelegate)
    {
        Create(owner, emitterDelegate);
        m_done_start = false;
        Repeat = 1;
        m_engine = BulletEngine.Create(this);
        return m_engine;
    }
}
