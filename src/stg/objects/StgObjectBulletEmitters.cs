/*
 * Owns a list of emitters and advances them after the object's own update. RunBltEmitter starts an
 * emitter and adds it; from then on the list tears it down, either when it has finished or when
 * the object loses its last reference. Update asks IsFiring whether they run in this frame, and
 * only a living object advances them. RunBltEmitterBLA needs the shared pool from OnPostLoadCommon
 * and an EmitterDelegate beforehand.
 */
namespace Quorvane.Stg;

/// <summary>An object that runs emitters of its own. They pause while it doesn't fire.</summary>
public abstract class StgObjectBulletEmitters : StgObjectBulletEmitterOwner
{
    private const int kEmitterCapacity = 4;

    private static VclObjectPool<BulletEmitterBLA>? s_emitter_bla_pool;

    /// <summary>Rewritten by each update from <see cref="IsFiring"/>.</summary>
    public bool PauseBltEmitter;

    /// <summary>After a pause every emitter begins anew instead of going on.</summary>
    public bool ResumeWithRestart;

    public IBulletEmitterDelegate? EmitterDelegate;

    private readonly List<BulletEmitter> m_blt_emitters = new(kEmitterCapacity);

    public static void OnPostLoadCommon(VclObjectPool<BulletEmitterBLA> emitterBlaPool) =>
        s_emitter_bla_pool = emitterBlaPool;

    public static void OnTerminate() => s_emitter_bla_pool = null;

    /// <summary>
    /// Leaves the list of emitters alone: the last TearDown has already emptied it.
    /// </summary>
    public override void ResetFields()
    {
        base.ResetFields();
        PauseBltEmitter = false;
        ResumeWithRestart = false;
    }

    public override bool TearDown()
    {
        // While others still hold the object the base returns false, and the emitters stay.
        if (!base.TearDown()) return false;
        RemoveBltEmitterAll();
        EmitterDelegate = null;
        return true;
    }

    public override bool Update(float elapsed)
    {
        if (!base.Update(elapsed)) return false;
        // Read before the next line overwrites it, or the end of a pause would go unnoticed.
        bool wasPaused = PauseBltEmitter;
        PauseBltEmitter = !IsFiring();
        if (PauseBltEmitter) return true;
        if (wasPaused && ResumeWithRestart) RestartBltEmitterAll();
        if (IsAlive) UpdateBltEmitters(elapsed);
        return true;
    }

    /// <summary>
    /// As it stands, this keeps PauseBltEmitter at whatever was set by hand. An override decides
    /// anew in each update.
    /// </summary>
    public virtual bool IsFiring() => !PauseBltEmitter;

    /// <summary>Starts an emitter and takes it over.</summary>
    public void RunBltEmitter(BulletEmitter? emitter)
    {
        if (emitter == null) return;
        emitter.Start();
        m_blt_emitters.Add(emitter);
    }

    /// <summary>Fires a script again and again. None when nobody would make the shots.</summary>
    public BulletEmitterBLA? RunBltEmitterBLA(BLA_HEAD? bla)
    {
        // Tested before the pool is asked, so no emitter is taken out that nobody would give back.
        if (EmitterDelegate == null) return null;
        BulletEmitterBLA emitter = s_emitter_bla_pool!.GetObj();
        emitter.Create(this, bla, EmitterDelegate);
        emitter.Repeat = BulletEmitterBLA.kEndless;
        RunBltEmitter(emitter);
        return emitter;
    }

    public void RestartBltEmitterAll()
    {
        for (int i = 0; i < m_blt_emitters.Count; i++) m_blt_emitters[i].Start();
    }

    public void RemoveBltEmitterAll()
    {
        for (int i = 0; i < m_blt_emitters.Count; i++) m_blt_emitters[i].TearDown();
        m_blt_emitters.Clear();
    }

    public int GetBltEmitterCount() => m_blt_emitters.Count;

    /// <summary>
    /// The cast turns a negative index into a huge number, so -1 fails the same comparison as an
    /// index past the end.
    /// </summary>
    public BulletEmitter? GetBltEmitter(int index) =>
        (uint)index < (uint)m_blt_emitters.Count ? m_blt_emitters[index] : null;

    /// <summary>
    /// Also true when no emitter was ever run.
    /// </summary>
    public bool IsFinishedBulletEmitter() => m_blt_emitters.Count == 0;

    /// <summary>Emitters go with the world's time, not with the object's own speed.</summary>
    private void UpdateBltEmitters(float elapsed)
    {
        if (m_blt_emitters.Count == 0) return;
        float rotation = VclMath.Ang2Deg(m_rotation);
        // The way the object travels, which can differ from where it points. An object at rest has
        // no such direction and uses its rotation.
        float direction = m_vel.IsZero() ? rotation : VclMath.Ang2Deg(DirToRotation(m_vel));
        bool hasFinished = false;
        for (int i = 0; i < m_blt_emitters.Count; i++)
        {
            BulletEmitter emitter = m_blt_emitters[i];
            emitter.SetDirection(direction, rotation);
            hasFinished |= emitter.Update(elapsed);
        }
        // Waits until the loop is over, since removing inside it would shift the next emitter into
        // a place already passed.
        if (hasFinished) RemoveFinishedBltEmitters();
    }

    private void RemoveFinishedBltEmitters()
    {
        // Backwards, because RemoveAt moves later entries down: after removing index 1, the former
        // index 2 sits at 1 and a forward loop would skip it.
        for (int i = m_blt_emitters.Count - 1; i >= 0; i--)
        {
            BulletEmitter emitter = m_blt_emitters[i];
            if (!emitter.IsFinished) continue;
            m_blt_emitters.RemoveAt(i);
            emitter.TearDown();
        }
    }
}
