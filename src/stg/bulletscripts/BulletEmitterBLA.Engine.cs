/*
 * Stands between a running script and the game. The engine hands over a finished shot with its
 * direction in degrees; the methods here turn that into an angle, a place and an appearance, and
 * pass it to m_delegate, which makes the object. In the other direction they answer what the
 * script's expressions ask for, from the delegate or from the engine's own state. A delegate has
 * to be set, and the values read from m_engine are there only between Create and TearDown.
 */
namespace Quorvane.Stg;

public sealed partial class BulletEmitterBLA : IBulletEngineDelegate
{
    void IBulletEngineDelegate.BE_ExecuteSE(uint se, BLA_ACTION_SE_FLAG flag) => m_delegate!.ExecuteSE(se, flag);

    void IBulletEngineDelegate.BE_ExecuteNotify(BLA_ACTION_NOTIFY_FLAG flag) => m_delegate!.ExecuteNotify(flag);

    void IBulletEngineDelegate.BE_CreateBullet(
        BulletEngine engine, float direction, in BE_FIRE_CONTEXT shot, BLA_ACTION[]? actions)
    {
        int angle = VclMath.Deg2Ang(direction);
        m_delegate!.CreateBullet(
            engine, m_owner, GetMuzzle(shot, angle), shot.m_speed, angle, false, GetAppearance(shot), shot.m_attr,
            actions);
    }

    void IBulletEngineDelegate.BE_CreateLaser(
        BulletEngine engine, float direction, in BE_FIRE_CONTEXT shot, BLA_ACTION[]? actions)
    {
        int angle = VclMath.Deg2Ang(direction);
        m_delegate!.CreateLaser(
            engine, m_owner, GetAttachedMuzzle(shot, angle), shot.m_speed, angle, shot.m_init_size, shot.m_size,
            shot.m_size_vel, shot.m_delay, shot.m_life_span, GetAppearance(shot), shot.m_attr, actions);
    }

    void IBulletEngineDelegate.BE_CreateLaserCurve(
        BulletEngine engine, float direction, in BE_FIRE_CONTEXT shot, BLA_ACTION[]? actions)
    {
        int angle = VclMath.Deg2Ang(direction);
        m_delegate!.CreateLaserCurve(
            engine, m_owner, GetMuzzle(shot, angle), shot.m_speed, angle, shot.m_size, shot.m_node_count,
            GetAppearance(shot), shot.m_attr, actions);
    }

    void IBulletEngineDelegate.BE_CreateBeam(
        BulletEngine engine, float direction, in BE_FIRE_CONTEXT shot, BLA_ACTION[]? actions)
    {
        // A beam is handed no speed, but takes the ready time that a laser does not have.
        int angle = VclMath.Deg2Ang(direction);
        m_delegate!.CreateBeam(
            engine, m_owner, GetAttachedMuzzle(shot, angle), angle, shot.m_init_size, shot.m_size, shot.m_size_vel,
            shot.m_ready, shot.m_delay, shot.m_life_span, GetAppearance(shot), shot.m_attr, actions);
    }

    void IBulletEngineDelegate.BE_CreateEnemy(
        BulletEngine engine, float direction, in BE_FIRE_CONTEXT shot, BLA_ACTION[]? actions)
    {
        int angle = VclMath.Deg2Ang(direction);
        m_delegate!.CreateEnemy(
            engine, m_owner, GetMuzzle(shot, angle), shot.m_speed, angle, GetAppearance(shot), shot.m_attr, actions);
    }

    float IBLASpecialValue.BLA_GetRand() => m_delegate!.GetRand();

    float IBLASpecialValue.BLA_GetRank() => m_delegate!.GetRank();

    float IBLASpecialValue.BLA_GetGlobalVariable(uint id) => BulletEngine.GetGlobalVariable(id);

    float IBLASpecialValue.BLA_GetVariable(uint id) => m_engine!.GetVariable(id);

    float IBLASpecialValue.BLA_GetDirection() => m_engine!.Direction;

    /// <summary>
    /// Aims from the emitter's fire position, before the shot's own offset is added. Shots with
    /// different offsets therefore get the same aim and fly parallel instead of meeting at the
    /// target.
    /// </summary>
    float IBLASpecialValue.BLA_GetAimDirection() => VclMath.Ang2Deg(m_delegate!.GetAimDirection(GetFirePos()));

    float IBLASpecialValue.BLA_GetSpeed() => m_engine!.Speed;

    uint IBLASpecialValue.BLA_GetRepeat() => m_engine!.RepeatCount;

    /// <summary>
    /// Appearance 0 is a real choice of the shot; only a negative one falls back to the emitter's.
    /// </summary>
    private int GetAppearance(in BE_FIRE_CONTEXT shot) => shot.m_appearance < 0 ? Appearance : shot.m_appearance;

    /// <summary>
    /// Two offsets add up: GetFirePos turns the emitter's with the owner, while the shot's turns
    /// with its flight. An offset of (10, 0) fired at 90 degrees lands at (0, 10) from the fire
    /// position.
    /// </summary>
    private Vector2 GetMuzzle(in BE_FIRE_CONTEXT shot, int angle) => GetFirePos() + Rotate(shot.m_offset_pos, angle);

    /// <summary>Lasers and beams hang on their owner, so their place is one in its frame.</summary>
    private Vector2 GetAttachedMuzzle(in BE_FIRE_CONTEXT shot, int angle) => m_owner == null
        ? GetMuzzle(shot, angle)
        : OffsetPos + Rotate(shot.m_offset_pos, angle - m_owner.GetBulletEmitterRotation());
}
