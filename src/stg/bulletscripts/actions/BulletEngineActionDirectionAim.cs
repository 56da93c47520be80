/*
 * Chases the delegate's aim direction plus an offset. Begin works out the offset and the turning
 * limit once per pass, while Run asks for the aim anew in each update, turns the engine and then
 * either counts time or, with the flag set and the target met, ends early.
 */
namespace Quorvane.Stg;

/// <summary>Turns the short way after the target, so many degrees a frame at most.</summary>
public sealed class BulletEngineActionDirectionAim : BulletEngineActionTimed<BulletEngineActionDirectionAim>
{
    private BLAValue? m_to_value;
    private BLAValue? m_aim_by_value;
    private float m_to; // from the direction of the target
    private float m_aim_by;
    private bool m_is_end_at_to;

    public BulletEngineActionDirectionAim Setup(BulletEngine engine, BLA_ACTION_DIR dir)
    {
        Setup(engine, dir.duration);
        m_to_value = dir.direction;
        m_aim_by_value = dir.aim_by;
        m_is_end_at_to = (dir.flag & BLA_ACTION_DIR_FLAG.kAimEndAtTo) != 0;
        return this;
    }

    protected override void Begin()
    {
        m_to = m_engine.GetNumber(m_to_value);
        m_aim_by = m_engine.GetNumber(m_aim_by_value);
    }

    protected override bool Run(float elapsed)
    {
        if (IsEnd()) return true;
        float target = m_to + m_engine.Delegate.BLA_GetAimDirection();
        // The limit scales with the elapsed time, so half a frame turns half as far.
        Turn(target, m_aim_by * elapsed);
        if (!m_is_end_at_to || m_engine.m_direction != target) return base.Run(elapsed);
        m_isEnded = true;
        m_duration = m_time; // the next step gets the whole frame
        return true;
    }

    private void Turn(float target, float max)
    {
        // From 350 to 10 the difference of -340 becomes 20, so a limit of 5 leads to 355.
        float delta = target - m_engine.m_direction;
        if (delta > 180f) delta -= 360f;
        else if (delta < -180f) delta += 360f;
        m_engine.m_direction += VclMath.Clamp(delta, -max, max);
    }
}
