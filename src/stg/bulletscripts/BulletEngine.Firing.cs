/*
 * Works out a fire step and sends the shot to the delegate. Each step names a context that keeps
 * the values of the shot before it, and a step overwrites only the values it brings along. Fire
 * settles the direction first, then speed, look and kind, then the shape that this kind needs, and
 * last stores the direction and creates the shot. Since GetNumber may draw random numbers, moving
 * any of these calls changes what later ones get.
 */
namespace Quorvane.Stg;

public sealed partial class BulletEngine
{
    /// <summary>
    /// Fires one shot. The expressions are worked out in a fixed order, because random numbers must come again in a
    /// replay.
    /// </summary>
    public void Fire(BLA_ACTION_FIRE fire)
    {
        // Taken by reference, so that what is written here is still there for the next shot of
        // this context.
        ref BE_FIRE_CONTEXT context = ref m_fire_context[fire.context];
        // Evaluated before the aim is asked for, and for kAfterSequence too, which uses it only
        // once the shot's direction is fixed.
        float value = GetNumber(fire.direction);
        float direction = fire.type switch
        {
            BLADirType.kSequence => context.m_fire_dir + value,
            BLADirType.kAim => value + Delegate.BLA_GetAimDirection(),
            BLADirType.kAfterSequence => context.m_fire_dir,
            BLADirType.kRelative => value + m_direction,
            BLADirType.kRotation => value + m_rotation,
            _ => value,
        };
        TakeFlight(fire, ref context);
        TakeShape(fire, ref context);
        // With 90 stored and a value of 10, kSequence fires at 100 and stores 100, whereas
        // kAfterSequence fires at 90 and stores 100 for the next shot.
        context.m_fire_dir = fire.type == BLADirType.kAfterSequence ? direction + value : direction;
        // A step with kNOT_FIRE still changes the context, so it can prepare the shots that
        // follow.
        if (!fire.IsFlag(BLA_ACTION_FIRE_FLAG.kNOT_FIRE)) Create(direction, context, fire.actions);
    }

    private void TakeFlight(BLA_ACTION_FIRE fire, ref BE_FIRE_CONTEXT context)
    {
        if (fire.IsFlag(BLA_ACTION_FIRE_FLAG.kON_SPEED)) context.m_speed = GetNumber(fire.speed);
        if (fire.IsFlag(BLA_ACTION_FIRE_FLAG.kON_ATTR)) context.m_attr = fire.attr;
        if (fire.appearance >= 0) context.m_appearance = fire.appearance;
        if (fire.IsFlag(BLA_ACTION_FIRE_FLAG.kON_OFFSET_X)) context.m_offset_pos.X = GetNumber(fire.offset_pos_x);
        if (fire.IsFlag(BLA_ACTION_FIRE_FLAG.kON_OFFSET_Y)) context.m_offset_pos.Y = GetNumber(fire.offset_pos_y);
        // Has to be settled before TakeShape, which chooses by the kind in the context. A negative
        // kind keeps the inherited one.
        if (fire.blt_type >= 0) context.m_blt_type = fire.blt_type;
    }

    /// <summary>Only what the kind of shot has.</summary>
    private void TakeShape(BLA_ACTION_FIRE fire, ref BE_FIRE_CONTEXT context)
    {
        if (context.m_blt_type == BLAActionFireType.kLaserCurve)
        {
            TakeSize(fire, ref context);
            if (fire.IsFlag(BLA_ACTION_FIRE_FLAG.kON_NODE_COUNT)) context.m_node_count = fire.node_count;
            return;
        }
        // Other kinds leave here with their size expressions unevaluated, so these draw no random
        // numbers.
        if (context.m_blt_type is not (BLAActionFireType.kLaser or BLAActionFireType.kBeam)) return;
        if (fire.IsFlag(BLA_ACTION_FIRE_FLAG.kON_INIT_SIZE_W)) context.m_init_size.X = fire.init_size.X;
        if (fire.IsFlag(BLA_ACTION_FIRE_FLAG.kON_INIT_SIZE_H)) context.m_init_size.Y = fire.init_size.Y;
        TakeSize(fire, ref context);
        if (fire.IsFlag(BLA_ACTION_FIRE_FLAG.kON_SIZE_VEL_X)) context.m_size_vel.X = fire.size_vel.X;
        if (fire.IsFlag(BLA_ACTION_FIRE_FLAG.kON_SIZE_VEL_Y)) context.m_size_vel.Y = fire.size_vel.Y;
        if (context.m_blt_type == BLAActionFireType.kBeam && fire.IsFlag(BLA_ACTION_FIRE_FLAG.kON_READY))
            context.m_ready = GetNumber(fire.ready);
        if (fire.IsFlag(BLA_ACTION_FIRE_FLAG.kON_DELAY)) context.m_delay = GetNumber(fire.delay);
        if (fire.IsFlag(BLA_ACTION_FIRE_FLAG.kON_LIFE_SPAN)) context.m_life_span = GetNumber(fire.life_span);
    }

    private void TakeSize(BLA_ACTION_FIRE fire, ref BE_FIRE_CONTEXT context)
    {
        if (fire.IsFlag(BLA_ACTION_FIRE_FLAG.kON_SIZE_W)) context.m_size.X = GetNumber(fire.size_w);
        if (fire.IsFlag(BLA_ACTION_FIRE_FLAG.kON_SIZE_H)) context.m_size.Y = GetNumber(fire.size_h);
    }

    private void Create(float direction, in BE_FIRE_CONTEXT shot, BLA_ACTION[]? actions)
    {
        // A kind without a case creates nothing, though the context has already been updated.
        switch (shot.m_blt_type)
        {
            case BLAActionFireType.kNormal: Delegate.BE_CreateBullet(this, direction, shot, actions); break;
            case BLAActionFireType.kLaser: Delegate.BE_CreateLaser(this, direction, shot, actions); break;
            case BLAActionFireType.kLaserCurve: Delegate.BE_CreateLaserCurve(this, direction, shot, actions); break;
            case BLAActionFireType.kBeam: Delegate.BE_CreateBeam(this, direction, shot, actions); break;
            case BLAActionFireType.kEnemy: Delegate.BE_CreateEnemy(this, direction, shot, actions); break;
        }
    }
}
