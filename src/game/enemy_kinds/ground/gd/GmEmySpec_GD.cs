using Quorvane.Content;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// What battleships share: a harmless hull with a gun on the bow, three on each side and one at the stern. Whoever breaks the
/// hull ends its guns, too; it can be hit only along its spine, so that the guns on all sides can be shot off before it.
/// </summary>
internal static class GmEmySpec_GD
{
    private const float kScale = 0.9f;
    private const StgObject.Attribute kGunBonds =
        StgObject.Attribute.kParentSyncDeadDisappear | StgObject.Attribute.kParentSyncDisappear |
        StgObject.Attribute.kParentSyncRemoveDisappear;

    private static readonly Color4f kBaseColor = new(0.94f, 0.47f, 0.73f, 0.3f);
    private static readonly Color4f kSpreadColor = new(0.657f, 0f, 0.517f, 1f);

    /// <summary>Behind the bow gun, in the order in which they are built: the seat, the side it looks to, its number.</summary>
    private static readonly (Vector2 Seat, int Turn, int Number)[] kSideGuns =
    [
        (new Vector2(40f, 126f), VclMath.kAngle90, 5),
        (new Vector2(40f, 63f), VclMath.kAngle90, 3),
        (new Vector2(40f, 0f), VclMath.kAngle90, 1),
        (new Vector2(-40f, 126f), -VclMath.kAngle90, 4),
        (new Vector2(-40f, 63f), -VclMath.kAngle90, 2),
        (new Vector2(-40f, 0f), -VclMath.kAngle90, 0),
        (new Vector2(0f, 170f), VclMath.kAngle180, 6),
    ];

    private const int kDirections = 16;

    /// <summary>Shapes don't turn with their object, so there is one for each direction of the wind rose.</summary>
    private static readonly GeCollisionData[] s_spines = [.. Enumerable.Range(0, kDirections).Select(MakeSpine)];

    public static EnemyKind Ship(int life, int trueLife) => Large(Look.kGD, life, trueLife).Usually(Sail());

    /// <summary>Along a heading; 180 is down. A ship without speed never leaves.</summary>
    public static EnemyOrders Sail(float heading = 180f, float speed = 0.9f) => EnemyOrders.Heading(heading, speed);

    public static void Launch(GmEnemy enemy, GmEnemyType bowGun, GmEnemyType sideGun)
    {
        enemy.Color = kBaseColor;
        enemy.SubColor = Color4f.White;
        enemy.SpreadColor = kSpreadColor;
        SetSize(enemy, kScale);
        enemy.IsHarmless = true;
        enemy.BackGlowSize = new Vector2(160f, 420f);

        enemy.Rotation = VclMath.Deg2Ang(enemy.m_create_spec.m_work0);
        enemy.Vel = StgObject.RotationToVec(enemy.Rotation, enemy.m_create_spec.m_work1);
        enemy.UnhittingCol = GetSpine(enemy.Rotation);
        SpawnOn(enemy, bowGun, new Vector2(0f, -81f), kGunBonds, rotation: enemy.Rotation);
        foreach ((Vector2 seat, int turn, int number) in kSideGuns)
            SpawnOn(enemy, sideGun, seat, kGunBonds, new GmEnemyCreateSpecWork(number), enemy.Rotation + turn);
    }

    private static GeCollisionData GetSpine(int rotation)
    {
        const int step = VclMath.kAngle360 / kDirections;
        return s_spines[VclMath.AngleNormalize(rotation + step / 2) / step];
    }

    /// <summary>From behind the bow gun to the one at the stern.</summary>
    private static GeCollisionData MakeSpine(int direction)
    {
        const float sternward = 45f;
        int angle = direction * VclMath.kAngle360 / kDirections;
        var shape = new GeCollisionRect(new Vector2(30f, 180f), angle);
        return new GeCollisionData(GeCollisionType.kRect, StgObject.RotationToVec(angle, -sternward), shape);
    }

    public static void BreakUp(GmEnemy enemy)
    {
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeL, 30f, isHudShake: false);
        FallApartWithAllShots(enemy);
    }

    public static bool BurnOut(GmEnemy enemy, float elapsed) => UpdateDeadExplosion(enemy, elapsed, 60f, 74f);
}
