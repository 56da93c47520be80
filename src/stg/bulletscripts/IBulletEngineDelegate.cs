namespace Quorvane.Stg;

/// <summary>
/// Does what a script asks for, and answers its expressions. A shot comes with its direction in degrees, the numbers of
/// its context and the steps that it runs itself.
/// </summary>
public interface IBulletEngineDelegate : IBLASpecialValue
{
    void BE_ExecuteSE(uint se, BLA_ACTION_SE_FLAG flag);

    void BE_ExecuteNotify(BLA_ACTION_NOTIFY_FLAG flag);

    void BE_CreateBullet(BulletEngine engine, float direction, in BE_FIRE_CONTEXT shot, BLA_ACTION[]? actions);

    void BE_CreateLaser(BulletEngine engine, float direction, in BE_FIRE_CONTEXT shot, BLA_ACTION[]? actions);

    void BE_CreateLaserCurve(BulletEngine engine, float direction, in BE_FIRE_CONTEXT shot, BLA_ACTION[]? actions);

    void BE_CreateBeam(BulletEngine engine, float direction, in BE_FIRE_CONTEXT shot, BLA_ACTION[]? actions);

    void BE_CreateEnemy(BulletEngine engine, float direction, in BE_FIRE_CONTEXT shot, BLA_ACTION[]? actions);
}
