namespace Quorvane.Core;

/// <summary>
/// Something that happens over a number of frames. Its owner updates it once a frame and releases it when it reports
/// its end. Actions are pooled and counted: who makes one holds one reference of it, and whoever takes it over (an
/// object that runs it, a composition) takes over that reference.
/// </summary>
public abstract partial class VclAction : VclObjectPoolItem
{
    public VclActionTimingMode TimingMode;

    protected float m_duration;
    protected float m_time;
    protected bool m_isEnded;

    private int m_references;
    private int m_ownReferences; // held by the action itself while it calls others

    public float Duration => m_duration;

    public float Time => m_time;

    /// <summary>Whether everybody let go of the action while it was running: it must stop where it is.</summary>
    protected bool IsAbandoned { get; private set; }

    public virtual void Setup(float duration)
    {
        m_duration = duration;
        m_references = 1;
        m_ownReferences = 0;
        TimingMode = VclActionTimingMode.kLinear;
        IsAbandoned = false;
        Rewind();
    }

    /// <summary>Drops one reference and tells whether it was the last.</summary>
    public virtual bool TearDown()
    {
        m_references--;
        if (m_references > 0 && m_references == m_ownReferences) Abandon();
        return m_references == 0;
    }

    public virtual void AddReference() => m_references++;

    /// <summary>Lets frames pass and tells whether the action has ended; also when it ended long ago.</summary>
    public virtual bool Update(float elapsed)
    {
        m_time += elapsed;
        if (!IsEnd()) return false;
        m_isEnded = true;
        m_time = m_duration;
        return true;
    }

    public virtual void Restart() => Rewind();

    public virtual bool IsEnd() => m_isEnded || m_duration <= m_time;

    /// <summary>How much of the way is done, along the timing curve.</summary>
    public double CalcTiming()
    {
        double t = (double)m_time / m_duration;
        return TimingMode switch
        {
            VclActionTimingMode.kEaseIn => t * t,
            VclActionTimingMode.kEaseOut => t * (2 - t),
            VclActionTimingMode.kEaseInEaseOut => t < 0.5 ? 2 * t * t : 1 - 2 * (1 - t) * (1 - t),
            _ => t,
        };
    }

    internal virtual void Abandon() => IsAbandoned = true;

    /// <summary>Whether the next update is the one in which the action starts.</summary>
    protected bool IsStarting => m_time == 0f && !m_isEnded;

    /// <summary>Updates a member and tells what it left of the frames given to it.</summary>
    protected static bool UpdateMember(VclAction member, ref float frames)
    {
        float before = member.m_time;
        if (!member.Update(frames)) return false;
        frames = VclMath.Clamp(before + frames - member.m_duration, 0f, frames);
        return true;
    }

    /// <summary>
    /// Keeps the action alive while it calls code that may release it: a callback can close the very window
    /// whose action it belongs to.
    /// </summary>
    protected void HoldSelf()
    {
        m_references++;
        m_ownReferences++;
    }

    /// <summary>
    /// Ends what <see cref="HoldSelf"/> began. An abandoned action never reports its end, since the variable that
    /// its owner would clear then may already hold the next action.
    /// </summary>
    protected bool ReleaseSelf(bool isEnd)
    {
        bool result = isEnd && !IsAbandoned;
        m_ownReferences--;
        TearDown();
        return result;
    }

    private void Rewind()
    {
        m_time = 0f;
        m_isEnded = false;
    }
}
