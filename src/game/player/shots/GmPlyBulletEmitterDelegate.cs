/*
 * Stands between the bullet script engine and the game world: scripts call it for random numbers,
 * aim, sounds and new shots. World has to be set before a script fires and AimCondition before one
 * aims, as both are static and used without a null check. A new bullet goes through the world's
 * own creation method and then runs its script actions with this same delegate. Lasers, beams and
 * enemies are answered with null.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>Makes the shots of the player's bullet scripts real. They fire bullets only, and know no rank.</summary>
public sealed class GmPlyBulletEmitterDelegate : VclSimpleSingleton<GmPlyBulletEmitterDelegate>, IBulletEmitterDelegate
{
    private const float kRank = 1f;

    // Of the running play

    public static GmWorld? World { get; set; }

    /// <summary>Whom scripts may aim at.</summary>
    public static IStgKitObjectCondition? AimCondition { get; set; }

    public float GetRand() => GmRandom.Randf();

    public float GetRank() => kRank;

    public void ExecuteSE(uint se, BLA_ACTION_SE_FLAG flag)
    {
        // Play wins when both bits are set; with neither, nothing happens.
        if ((flag & BLA_ACTION_SE_FLAG.kPLAY) != 0) CmnSound.PlaySe((CmnSeType)se);
        else if ((flag & BLA_ACTION_SE_FLAG.kSTOP) != 0) CmnSound.StopSe((CmnSeType)se);
    }

    public void ExecuteNotify(BLA_ACTION_NOTIFY_FLAG flag)
    {
    }

    /// <summary>Straight up when there is nobody to aim at.</summary>
    public int GetAimDirection(Vector2 pos) => StgKit.FindNearestEnemy(pos, AimCondition!) is { } enemy
        ? StgObject.DirToRotation(enemy.GetUnhittingCenter() - pos)
        : 0;

    /// <summary>The look is the shot's kind.</summary>
    public StgObject CreateBullet(
        BulletEngine? engine, IBulletEmitterOwner? owner, Vector2 pos, float speed, int angle, bool isDestroyable,
        int appearance, uint attr, BLA_ACTION[]? actions)
    {
        // An owner that isn't a StgObject becomes null. The destroyable flag and the attributes
        // are not passed on.
        GmPlyBlt shot = World!.CreatePlayerBullet(
            owner as StgObject, pos, speed, angle, (GmPlyBltType)appearance, ApPlayerType.kNone);
        // Without an engine the shot just flies. One that is already being removed must not start
        // a script.
        if (engine != null && !shot.IsRemoving) shot.RunBLAAction(actions, engine, this);
        return shot;
    }

    public StgObject? CreateLaser(
        BulletEngine? engine, IBulletEmitterOwner? owner, Vector2 pos, float speed, int angle, Vector2 initSize,
        Vector2 size, Vector2 sizeVel, float delay, float lifeSpan, int appearance, uint attr,
        BLA_ACTION[]? actions) => null;

    public StgObject? CreateLaserCurve(
        BulletEngine? engine, IBulletEmitterOwner? owner, Vector2 pos, float speed, int angle, Vector2 size,
        int nodeCount, int appearance, uint attr, BLA_ACTION[]? actions) => null;

    public StgObject? CreateBeam(
        BulletEngine? engine, IBulletEmitterOwner? owner, Vector2 pos, int angle, Vector2 initSize, Vector2 size,
        Vector2 sizeVel, float ready, float delay, float lifeSpan, int appearance, uint attr,
        BLA_ACTION[]? actions) => null;

    public StgObject? CreateEnemy(
        BulletEngine? engine, IBulletEmitterOwner? owner, Vector2 pos, float speed, int angle, int appearance, uint attr,
        BLA_ACTION[]? actions) => null;

    protected override void TearDownSingleton()
    {
        // Static properties outlive the instance, so they are cleared by hand to let go of the
        // finished play.
        World = null;
        AimCondition = null;
    }
}
