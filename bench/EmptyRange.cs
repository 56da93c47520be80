/*
 * Stands in for the game around an emitter: it answers each question with a constant and creates
 * nothing. A script therefore meets the same conditions in every run, and its shots cost only the
 * emitter's own work. It holds no state, so one instance can serve any number of emitters.
 */
using Quorvane.Stg;

namespace Quorvane.Bench;

/// <summary>Takes every shot and makes none.</summary>
public sealed class EmptyRange : IBulletEmitterDelegate
{
    public float GetRand() => 0.5f;

    /// <summary>
    /// The middle of a scale from 0 to 1: a speed of 1.4 + 0.8 * rank comes to 1.8.
    /// </summary>
    public float GetRank() => 0.5f;

    public void ExecuteSE(uint se, BLA_ACTION_SE_FLAG flag)
    {
    }

    public void ExecuteNotify(BLA_ACTION_NOTIFY_FLAG flag)
    {
    }

    /// <summary>
    /// The position is ignored, so aimed shots all head the same way wherever the emitter is.
    /// </summary>
    public int GetAimDirection(Vector2 pos) => VclMath.kAngle180;

    /// <summary>
    /// Null tells the caller that no object came into being; the actions meant for the bullet are
    /// dropped with it. The other Create methods do the same.
    /// </summary>
    public StgObject? CreateBullet(
        BulletEngine? engine, IBulletEmitterOwner? owner, Vector2 pos, float speed, int angle, bool isDestroyable,
        int appearance, uint attr, BLA_ACTION[]? actions) => null;

    public StgObject? CreateLaser(
        BulletEngine? engine, IBulletEmitterOwner? owner, Vector2 pos, float speed, int angle, Vector2 initSize,
        Vector2 size, Vector2 sizeVel, float delay, float lifeSpan, int appearance, uint attr, BLA_ACTION[]? actions) => null;

    public StgObject? CreateLaserCurve(
        BulletEngine? engine, IBulletEmitterOwner? owner, Vector2 pos, float speed, int angle, Vector2 size,
        int nodeCount, int appearance, uint attr, BLA_ACTION[]? actions) => null;

    public StgObject? CreateBeam(
        BulletEngine? engine, IBulletEmitterOwner? owner, Vector2 pos, int angle, Vector2 initSize, Vector2 size,
        Vector2 sizeVel, float ready, float delay, float lifeSpan, int appearance, uint attr, BLA_ACTION[]? actions) => null;

    public StgObject? CreateEnemy(
        BulletEngine? engine, IBulletEmitterOwner? owner, Vector2 pos, float speed, int angle, int appearance, uint attr,
        BLA_ACTION[]? actions) => null;
}
