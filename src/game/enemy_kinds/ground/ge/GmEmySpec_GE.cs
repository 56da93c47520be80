using Quorvane.Content;
using Quorvane.Stg;
using Quorvane.Ui;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// What tanks share. They come in numbers, so their shots are few and aimed, and they hold them while the ship presses against
/// them and when they are low on the screen.
/// </summary>
internal static class GmEmySpec_GE
{
    public const int kAimStep = 96;

    public static readonly Vector2 kMuzzle = new(0f, -20f);

    public static EnemyKind Tank(int life, int trueLife) => Small(Look.kGE, life, trueLife)
        .Drops(2).In(GmEmyDrawingPriority.kLowest).With(GmEmySpecFlag.kPlaceItemOnGround);

    public static void SetupLook(GmEnemy enemy)
    {
        enemy.Color = CmnAppearance.kGameObjectBaseColorGround;
        enemy.SubColor = CmnAppearance.kGameObjectSubColorGround;
        enemy.SpreadColor = CmnAppearance.kGameObjectSpreadColorGround;
        enemy.BackGlowAlpha = 0.5f;
        SetSize(enemy, 0.65f);
    }

    public static void FaceShip(GmEnemy enemy) =>
        enemy.Rotation = StgKit.CalcToEnemyTargetAngle(enemy.GetGlobalPos2f());

    /// <summary>As its order says.</summary>
    public static void SetOff(GmEnemy enemy)
    {
        enemy.Rotation = VclMath.Deg2Ang(enemy.m_create_spec.m_work0);
        enemy.Vel = StgObject.RotationToVec(enemy.Rotation, enemy.m_create_spec.m_work1);
    }

    public static void StopAtEndOfDrive(GmEnemy enemy)
    {
        float frames = enemy.m_create_spec.m_work2;
        if (frames > 0f && enemy.Time >= frames) enemy.Vel = Vec2f.Zero;
    }

    public static void HoldFire(GmEnemy enemy, bool isForGood)
    {
        if (isForGood) enemy.RemoveBltEmitterAll();
        else enemy.PauseBltEmitter = IsShipOver(enemy);
    }

    public static bool IsShipOver(GmEnemy enemy)
    {
        const float ofShape = -1f;
        return IsSealBullet(enemy, ofShape);
    }
}
