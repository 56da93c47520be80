/*
 * Answers the calls of the bullet scripts: random numbers, rank, aim and sound are passed on to
 * the game's helpers, and each Create method has GmWorld make the object. Shots then go through
 * Run, which hands them their steps, the engine and this same delegate, so that shots fired by a
 * shot come back here. The raw attribute word is cast to GmBlaAttrFlag on the way. CreateEnemy
 * goes without Run and sets velocity and rotation itself.
 */
using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>Makes the shots of enemies' bullet scripts real.</summary>
public sealed class GmBulletEmitterDelegate : VclSimpleSingleton<GmBulletEmitterDelegate>, IBulletEmitterDelegate
{
    /// <summary>
    /// The same mark that GmEmyShotAttr.GetTranspose returns for an automatic transpose.
    /// </summary>
    private const int kAutoTranspose = -1;

    /// <summary>
    /// Any one of these on the firing enemy is enough to have the enemies it fires drawn over the
    /// player.
    /// </summary>
    private const GmEmyCreateSpecFlag kAnyFlag =
        GmEmyCreateSpecFlag.kNotCountDestructionRate | GmEmyCreateSpecFlag.kDrawingPriorityToOverPlayer3 |
        GmEmyCreateSpecFlag.kCreateBombItem;

    public float GetRand() => GmRandom.Randf();

    public float GetRank() => StgKit.GetRank();

    public void ExecuteSE(uint se, BLA_ACTION_SE_FLAG flag)
    {
        // Play wins if both bits are set; with neither, nothing happens.
        if ((flag & BLA_ACTION_SE_FLAG.kPLAY) != 0) CmnSound.PlayTransposeSe((CmnSeType)se, GetTranspose(flag));
        else if ((flag & BLA_ACTION_SE_FLAG.kSTOP) != 0) CmnSound.StopSe((CmnSeType)se);
    }

    public void ExecuteNotify(BLA_ACTION_NOTIFY_FLAG flag)
    {
    }

    public int GetAimDirection(Vector2 pos) => StgKit.CalcToEnemyTargetAngle(pos);

    public StgObject CreateBullet(
        BulletEngine? engine, IBulletEmitterOwner? owner, Vector2 pos, float speed, int angle, bool isDestroyable,
        int appearance, uint attr, BLA_ACTION[]? actions)
    {
        // An owner that is no StgObject is passed as null. Without steps the bullet can be the
        // simple, cheaper kind.
        GmEmyBlt bullet = GmWorld.Instance.CreateEnemyBullet(
            owner as StgObject, pos, speed, angle, canDestroyed: false, appearance, (GmBlaAttrFlag)attr,
            isSimple: actions == null);
        bool isSeen = !bullet.HasAttr(StgObject.Attribute.kHarmless); // unseen ones carry figures
        // The test needs the finished bullet, because its attributes tell whether it is harmless;
        // harmless ones are exempt. A bullet fired by another shot counts as a burst and gets a
        // fixed radius around the ship.
        if (!isSeen || !PointBlank.IsTooSudden(pos, speed, angle, owner is BulletObjectBase)) return Run(bullet, engine, actions);
        // The bullet is still returned, so the script gets an object as usual, but its steps never
        // start.
        bullet.Vanish();
        return bullet;
    }

    public StgObject CreateLaser(
        BulletEngine? engine, IBulletEmitterOwner? owner, Vector2 pos, float speed, int angle, Vector2 initSize,
        Vector2 size, Vector2 sizeVel, float delay, float lifeSpan, int appearance, uint attr, BLA_ACTION[]? actions)
    {
        GmEmyLaser laser = GmWorld.Instance.CreateEmyLaser(
            owner as StgObject, pos, speed, angle, initSize, size, sizeVel, appearance, (GmBlaAttrFlag)attr);
        // Delay and life span are no part of the laser's creation, so they are set before its
        // steps start.
        laser.SetDelay(delay);
        laser.SetLifeSpan(lifeSpan);
        return Run(laser, engine, actions);
    }

    public StgObject CreateLaserCurve(
        BulletEngine? engine, IBulletEmitterOwner? owner, Vector2 pos, float speed, int angle, Vector2 size,
        int nodeCount, int appearance, uint attr, BLA_ACTION[]? actions)
    {
        // One attribute bit chooses between separate beads and a connected line.
        bool isBeads = ((GmBlaAttrFlag)attr & GmBlaAttrFlag.kLaserCurveBeads) != 0;
        GmEmyLaserCurve laser = GmWorld.Instance.CreateEmyLaserCurve(
            owner as StgObject, pos, speed, angle, size, nodeCount, appearance,
            isBeads ? BulletObjectLaserCurveType.kBeads : BulletObjectLaserCurveType.kConnection, (GmBlaAttrFlag)attr);
        return Run(laser, engine, actions);
    }

    public StgObject CreateBeam(
        BulletEngine? engine, IBulletEmitterOwner? owner, Vector2 pos, int angle, Vector2 initSize, Vector2 size,
        Vector2 sizeVel, float ready, float delay, float lifeSpan, int appearance, uint attr, BLA_ACTION[]? actions)
    {
        // A beam has no speed, and takes its ready, delay and life span times at creation.
        GmEmyBeam beam = GmWorld.Instance.CreateEmyBeam(
            owner as StgObject, pos, angle, initSize, size, sizeVel, ready, delay, lifeSpan, appearance,
            (GmBlaAttrFlag)attr);
        return Run(beam, engine, actions);
    }

    /// <summary>The shot is an enemy that flies off like a bullet. It runs no steps: it has a behaviour.</summary>
    public StgObject CreateEnemy(
        BulletEngine? engine, IBulletEmitterOwner? owner, Vector2 pos, float speed, int angle, int appearance, uint attr,
        BLA_ACTION[]? actions)
    {
        // The owner must be a GmEnemy: another type fails in the cast, and null fails on the field
        // access.
        bool isOverPlayer = (((GmEnemy)owner!).m_create_spec.m_flag & kAnyFlag) != 0;
        // For this kind of shot the appearance number is the enemy type.
        GmEnemy enemy = GmWorld.Instance.CreateEnemy(new GMS_ENEMY_CREATE_SPEC
        {
            m_type = (GmEnemyType)appearance,
            m_pos = pos,
            m_flag = isOverPlayer ? GmEmyCreateSpecFlag.kDrawingPriorityToOverPlayer3 : 0,
        });
        enemy.Update(0f); // takes its first state before it is sent off
        enemy.Vel = StgObject.RotationToVec(angle, speed);
        enemy.Rotation = angle;
        return enemy;
    }

    private BulletObjectBase Run(BulletObjectBase shot, BulletEngine? engine, BLA_ACTION[]? actions)
    {
        // Without an engine the shot is returned as created and runs no steps.
        if (engine != null) shot.RunBLAAction(actions, engine, this);
        return shot;
    }

    private static int GetTranspose(BLA_ACTION_SE_FLAG flag)
    {
        BLA_ACTION_SE_FLAG transpose = flag & BLA_ACTION_SE_FLAG.kTRANSPOSE_MASK;
        // The automatic value is a bit pattern of its own and is compared before the shift, or it
        // would be read as a number of steps.
        return transpose == BLA_ACTION_SE_FLAG.kTRANSPOSE_AUTO
            ? kAutoTranspose
            : (int)transpose >> (int)BLA_ACTION_SE_FLAG.kTRANSPOSE_SHIFT;
    }
}
