using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;

namespace Quorvane.Game;

/// <summary>
/// Battleships that sail along the heading of their order: a harmless hull with a gun on the bow, three on each side and
/// one at the stern. Whoever breaks the hull ends its guns, too; it can be hit only along its spine, so that the guns on
/// all sides can be shot off before it.
/// </summary>
public static class GmEmySpec_GD
{
    private const float kScale = 0.9f;
    private const StgObject.Attribute kGunBonds =
        StgObject.Attribute.kParentSyncDeadDisappear | StgObject.Attribute.kParentSyncDisappear |
        StgObject.Attribute.kParentSyncRemoveDisappear;

    private static readonly Color4f GD_kBaseColor = new(0.94f, 0.47f, 0.73f, 0.3f);
    private static readonly Color4f GD_kSpreadColor = new(0.657f, 0f, 0.517f, 1f);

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

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GD00 = Ship(
        enemy => Launch(enemy, GmEnemyType.kGG00, GmEnemyType.kGH00));

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GD01 = Ship(
        enemy => Launch(enemy, GmEnemyType.kGG01, GmEnemyType.kGH01));

    /// <summary>The flagship comes in quickly, fires itself, and speeds away in the end.</summary>
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GD02 = Ship(SetupAppear_GD02, SetupNormal_GD02);

    private static GMS_ENEMY_FUNCTIONS Ship(GmEmyBehaviorSetupFunc appear, GmEmyBehaviorSetupFunc? attack = null) => new(
        appear, null, attack, null,
        SetupDead, (enemy, elapsed) => GmEmyBehaviorFunctions.UpdateDeadExplosion(enemy, elapsed, 60f, 74f));

    private static void Launch(GmEnemy enemy, GmEnemyType bowGun, GmEnemyType sideGun)
    {
        enemy.Color = GD_kBaseColor;
        enemy.SubColor = Color4f.White;
        enemy.SpreadColor = GD_kSpreadColor;
        GmEmyBehaviorFunctions.ScalePolySprite(enemy, kScale);
        enemy.Scale = enemy.ScaleOrigin = Vec2f.New(kScale);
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

    private static void SetupAppear_GD02(GmEnemy enemy)
    {
        Launch(enemy, GmEnemyType.kGG04, GmEnemyType.kGH02);
        Vector2 way = StgObject.RotationToVec(enemy.Rotation, 400f);
        Timeline.Of(enemy).MoveBy(way.X, way.Y, 120f, VclActionTimingMode.kEaseOut).Run();
    }

    private static void SetupNormal_GD02(GmEnemy enemy)
    {
        enemy.RunBltEmitterBLA(GmBlaType.kGD02_00, BulletEmitterBLA.kEndless);
        Timeline.Of(enemy)
            .Wait(120f).FireIf(Difficulty >= ApDifficulty.kHard, GmBlaType.kGD02_01, BulletEmitterBLA.kEndless)
            .Wait(480f).Do(SpeedAway_GD02)
            .Run();
    }

    private static void SpeedAway_GD02(GmEnemy enemy) => enemy.Acc = StgObject.RotationToVec(enemy.Rotation, 0.1f);

    private static void SetupDead(GmEnemy enemy)
    {
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeL, 30f, isHudShake: false);
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
        GmEmyBehaviorFunctions.FallAside(enemy, 8, 0.005f, 0.007f);
    }
}
