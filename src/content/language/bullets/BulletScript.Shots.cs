using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>
/// Shots. Each says all that it is, so none depends on what was fired before, except for directions that count from the
/// last one. A flight is what the shot does itself once it flies; it begins in the direction in which it was fired.
/// </summary>
public sealed partial class BulletScript
{
    private const BLA_ACTION_FIRE_FLAG kCommonFlags =
        BLA_ACTION_FIRE_FLAG.kON_SPEED | BLA_ACTION_FIRE_FLAG.kON_ATTR |
        BLA_ACTION_FIRE_FLAG.kON_OFFSET_X | BLA_ACTION_FIRE_FLAG.kON_OFFSET_Y;

    private const BLA_ACTION_FIRE_FLAG kSizeFlags = BLA_ACTION_FIRE_FLAG.kON_SIZE_W | BLA_ACTION_FIRE_FLAG.kON_SIZE_H;

    private const BLA_ACTION_FIRE_FLAG kRayFlags =
        kSizeFlags | BLA_ACTION_FIRE_FLAG.kON_INIT_SIZE_W | BLA_ACTION_FIRE_FLAG.kON_INIT_SIZE_H |
        BLA_ACTION_FIRE_FLAG.kON_SIZE_VEL_X | BLA_ACTION_FIRE_FLAG.kON_SIZE_VEL_Y |
        BLA_ACTION_FIRE_FLAG.kON_READY | BLA_ACTION_FIRE_FLAG.kON_DELAY | BLA_ACTION_FIRE_FLAG.kON_LIFE_SPAN;

    private const float kAtOnce = 100000f; // a frame; the shot's full size is an expression, its first size is not

    private ShotLook m_shot = ShotLook.Default;

    // From here on, in this part of the script:

    /// <summary>Shots look like this, whatever the enemy gave its script.</summary>
    public BulletScript Look(GmEmyBltAppearanceType shape, GmEmyBltColorType color) =>
        Look((int)shape | (int)color << 16);

    public BulletScript Look(GmPlyBltType kind) => Look((int)kind);

    public BulletScript With(GmBlaAttrFlag attr)
    {
        m_shot = m_shot with { Attr = attr };
        return this;
    }

    /// <summary>Shots leave from beside the muzzle: <paramref name="y"/> is behind it, as the shot sees it.</summary>
    public BulletScript From(Expression x, Expression y)
    {
        m_shot = m_shot with { X = x, Y = y };
        return this;
    }

    /// <summary>Gives <see cref="BulletWords.Next"/> and <see cref="BulletWords.Then"/> a direction to count from.</summary>
    public BulletScript Point(Direction toward) => Add(BLAActionType.kFire, new BLA_ACTION_FIRE
    {
        flag = BLA_ACTION_FIRE_FLAG.kNOT_FIRE,
        context = m_context,
        type = toward.Type,
        direction = Number(toward.Degrees),
    });

    public BulletScript Fire(Direction toward, Expression speed, Action<BulletScript>? flight = null) =>
        Add(BLAActionType.kFire, MakeShot(BLAActionFireType.kNormal, toward, speed, flight));

    /// <summary>
    /// A straight laser on its shooter. It blinks as a warning, then hurts for <paramref name="life"/> frames (0: until its
    /// something ends it). It grows longer by <paramref name="growth"/> a frame, 0: at once, and then flies off at its speed.
    /// </summary>
    public BulletScript Laser(
        Direction toward, Expression width, Expression length, Expression warning, Expression life, float growth = 0f,
        Expression? speed = null, Action<BulletScript>? flight = null)
    {
        BLA_ACTION_FIRE shot = MakeRay(BLAActionFireType.kLaser, toward, width, length, warning, life, growth, flight);
        shot.speed = Number(speed ?? 0f);
        return Add(BLAActionType.kFire, shot);
    }

    /// <summary>A thick ray. It charges for <paramref name="ready"/> frames before it warns.</summary>
    public BulletScript Beam(
        Direction toward, Expression width, Expression length, Expression ready, Expression warning, Expression life,
        float growth = 0f, Action<BulletScript>? flight = null)
    {
        BLA_ACTION_FIRE shot = MakeRay(BLAActionFireType.kBeam, toward, width, length, warning, life, growth, flight);
        shot.ready = Number(ready);
        return Add(BLAActionType.kFire, shot);
    }

    /// <summary>A laser whose body follows the way of its head for so many frames.</summary>
    public BulletScript CurvedLaser(
        Direction toward, Expression speed, Expression width, ushort nodes, Action<BulletScript>? flight = null)
    {
        BLA_ACTION_FIRE shot = MakeShot(BLAActionFireType.kLaserCurve, toward, speed, flight);
        shot.flag |= kSizeFlags | BLA_ACTION_FIRE_FLAG.kON_NODE_COUNT;
        shot.size_w = Number(width);
        shot.size_h = Number(width); // the caps are as long as they are wide
        shot.node_count = nodes;
        return Add(BLAActionType.kFire, shot);
    }

    public BulletScript Enemy(GmEnemyType kind, Direction toward, Expression speed)
    {
        BLA_ACTION_FIRE shot = MakeShot(BLAActionFireType.kEnemy, toward, speed, null);
        shot.appearance = (int)kind;
        return Add(BLAActionType.kFire, shot);
    }

    private BulletScript Look(int appearance)
    {
        m_shot = m_shot with { Appearance = appearance };
        return this;
    }

    private BLA_ACTION_FIRE MakeRay(
        BLAActionFireType kind, Direction toward, Expression width, Expression length, Expression warning,
        Expression life, float growth, Action<BulletScript>? flight)
    {
        BLA_ACTION_FIRE shot = MakeShot(kind, toward, 0f, flight);
        shot.flag |= kRayFlags;
        shot.size_w = Number(width);
        shot.size_h = Number(length);
        shot.delay = Number(warning);
        shot.life_span = Number(life);
        shot.size_vel = new Vector2(kAtOnce, growth > 0f ? growth : kAtOnce);
        return shot;
    }

    private BLA_ACTION_FIRE MakeShot(
        BLAActionFireType kind, Direction toward, Expression speed, Action<BulletScript>? flight) => new()
        {
            blt_type = kind,
            flag = kCommonFlags,
            context = m_context,
            type = toward.Type,
            direction = Number(toward.Degrees),
            speed = Number(speed),
            appearance = m_shot.Appearance,
            attr = (uint)m_shot.Attr,
            offset_pos_x = Number(m_shot.X),
            offset_pos_y = Number(m_shot.Y),
            actions = flight == null ? null : MakeFlight(flight),
        };

    /// <summary>The shot has an engine of its own, with nothing fired yet.</summary>
    private BLA_ACTION[] MakeFlight(Action<BulletScript> write)
    {
        var steps = new BulletScript(m_records, null, 0);
        write(steps);
        return m_records.Share(steps.m_steps);
    }
}
