namespace Quorvane.Stg;

/// <summary>
/// Makes the shots that emitters ask for, and knows what scripts want to know. The engine is the one that fired, none
/// for simple emitters; the actions are the steps that the shot runs itself. Creating returns the shot.
/// </summary>
public interface IBulletEmitterDelegate
{
    /// <summary>0 to 1.</summary>
    float GetRand();

    float GetRank();

    void ExecuteSE(uint se, BLA_ACTION_SE_FLAG flag);

    void ExecuteNotify(BLA_ACTION_NOTIFY_FLAG flag);

    int GetAimDirection(Vector2 pos);

    StgObject? CreateBullet(
        BulletEngine? engine, IBulletEmitterOwner? owner, Vector2 pos, float speed, int angle, bool isDestroyable,
        int appearance, uint attr, BLA_ACTION[]? actions);

    StgObject? CreateLaser(
        BulletEngine? engine, IBulletEmitterOwner? owner, Vector2 pos, float speed, int angle,
        Vector2 initSize, Vector2 size, Vector2 sizeVel, float delay, float lifeSpan,
        int appearance, uint attr, BLA_ACTION[]? actions);

    StgObject? CreateLaserCurve(
        BulletEngine? engine, IBulletEmitterOwner? owner, Vector2 pos, float speed, int angle,
        Vector2 size, int nodeCount, int appearance, uint attr, BLA_ACTION[]? actions);

    StgObject? CreateBeam(
        BulletEngine? engine, IBulletEmitterOwner? owner, Vector2 pos, int angle,
        Vector2 initSize, Vector2 size, Vector2 sizeVel, float ready, float delay, float lifeSpan,
        int appearance, uint attr, BLA_ACTION[]? actions);

    StgObject? CreateEnemy(
        BulletEngine? engine, IBulletEmitterOwner? owner, Vector2 pos, float speed, int angle,
        int appearance, uint attr, BLA_ACTION[]? actions);
}
