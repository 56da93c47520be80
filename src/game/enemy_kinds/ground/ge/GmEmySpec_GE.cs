using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;

namespace Quorvane.Game;

/// <summary>
/// Tanks. They hold their fire while the ship presses against them and when they are low on the screen.
/// </summary>
public static class GmEmySpec_GE
{
    private const float kOfShape = -1f;
    private const int kAimStep = 96;

    private static readonly Vector2 kMuzzle = new(0f, -20f);
    private static readonly Vector2 kLongMuzzle = new(0f, -35f);

    private static void SetupLook(GmEnemy enemy, float scale = 0.65f)
    {
        enemy.Color = CmnAppearance.kGameObjectBaseColorGround;
        enemy.SubColor = CmnAppearance.kGameObjectSubColorGround;
        enemy.SpreadColor = CmnAppearance.kGameObjectSpreadColorGround;
        enemy.BackGlowAlpha = 0.5f;
        enemy.Scale = enemy.ScaleOrigin = Vec2f.New(scale);
        ScalePolySprite(enemy, scale);
    }

    // GE00 and GE01 stand and look down. The first fires a few times, the other again and again.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GE00 = new(
        SetupAppear_GE00, null,
        enemy => Timeline.Of(enemy).Fire(GmBlaType.kGE00, By(1, 1, 2, 3, 3), kMuzzle).Run(), UpdateNormal_GE00,
        update_dead: Burst);

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GE01 = new(
        SetupAppear_GE00, null,
        enemy => Timeline.Of(enemy).Fire(GmBlaType.kGE01, BulletEmitterBLA.kEndless, kMuzzle).Run(), UpdateNormal_GE00,
        update_dead: Burst);

    private static void SetupAppear_GE00(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.Rotation = VclMath.kAngle180;
        Timeline.Of(enemy).Wait(20f).Run();
    }

    private static bool UpdateNormal_GE00(GmEnemy enemy, float elapsed)
    {
        const float lowestToFire = 280f;
        HoldFire(enemy, isForGood: enemy.GetGlobalPos2f().Y > lowestToFire);
        return false;
    }

    // GE02 turns to the ship. Its order can let it drive: heading, speed, and frames (below 0: without end).

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GE02 = new(
        SetupAppear_GE02, null, SetupNormal_GE02, UpdateNormal_GE02, update_dead: Burst);

    private static void SetupAppear_GE02(GmEnemy enemy)
    {
        ref GMS_ENEMY_CREATE_SPEC order = ref enemy.m_create_spec;
        SetupLook(enemy);
        enemy.BackGlowAlpha = 1f;
        enemy.Attr |= StgObject.Attribute.kNotOutOfRange;
        bool isDriving = order.m_work1 != 0f && order.m_work2 != 0f;
        if (isDriving) Drive(enemy);
        if (!isDriving || order.m_work2 < 0f) FaceShip(enemy);
    }

    private static void SetupNormal_GE02(GmEnemy enemy)
    {
        float drive = enemy.m_create_spec.m_work2;
        Timeline.Of(enemy)
            .Wait(drive > 0f ? drive + 40f : 20f)
            .Fire(GmBlaType.kGE02, BulletEmitterBLA.kEndless, kMuzzle)
            .Run();
    }

    private static bool UpdateNormal_GE02(GmEnemy enemy, float elapsed)
    {
        const float longestWayIn = 180f;
        StopAtEndOfDrive(enemy);
        if (enemy.Time > longestWayIn) enemy.Attr &= ~StgObject.Attribute.kNotOutOfRange;
        enemy.Rotation = RotateToPlayer(enemy, elapsed, kAimStep);
        HoldFire(enemy, isForGood: enemy.GetGlobalPos2f().Y >= 380f - 300f * (1f - Rank));
        return false;
    }

    // GE03 drives to its place and then fires bursts with long breaks. Its order chooses between two scripts.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GE03 = new(
        SetupAppear_GE03, null, SetupNormal_GE03, UpdateNormal_GE03, null,
        (enemy, elapsed) => UpdateDeadExplosionSmall(enemy, elapsed, 25f, 45f));

    private static readonly GmEmyBehaviorUpdateFunc kUpdateNormal_GE03 = UpdateNormal_GE03;
    private static readonly GmEmyBehaviorUpdateFunc kUpdateNormal_GE03_Wait = UpdateWait_GE03;
    private static readonly GmEmyBehaviorUpdateFunc kUpdateNormal_GE03_Par = UpdateTrail_GE03;

    private static void SetupAppear_GE03(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.BackGlowAlpha = 1f;
        enemy.Color = new Color4f(0f, 0.5f, 0f, 1f);
        SetSize(enemy, 0.8f);
        if (enemy.m_create_spec.m_work1 != 0f && enemy.m_create_spec.m_work2 > 0f) Drive(enemy);
        else FaceShip(enemy);
    }

    /// <summary>Also begins each further burst.</summary>
    private static void SetupNormal_GE03(GmEnemy enemy)
    {
        BreakLeft_GE03(enemy) = 190f - 100f * Rank;
        Timeline.Of(enemy).Wait(enemy.m_create_spec.m_work2 + 20f).Do(Fire_GE03).Wait(90f).Run();
    }

    private static void Fire_GE03(GmEnemy enemy)
    {
        if (IsSealBullet(enemy, kOfShape)) return;
        GmBlaType script = enemy.m_create_spec.m_work3 == 0f ? GmBlaType.kGE03_0 : GmBlaType.kGE03_1;
        enemy.RunBltEmitterBLA(script, 1, kLongMuzzle);
    }

    private static bool UpdateNormal_GE03(GmEnemy enemy, float elapsed)
    {
        UpdateTrail_GE03(enemy, elapsed);
        if (enemy.GetGlobalPos2f().Y >= 380f - 140f * (1f - Rank))
        {
            GoOnWith(enemy, kUpdateNormal_GE03_Par);
            enemy.Behavior!.RemoveAction();
            return false;
        }
        StopAtEndOfDrive(enemy);
        if (enemy.Vel.IsZero()) enemy.Rotation = RotateToPlayer(enemy, elapsed, kAimStep);
        if (enemy.Behavior!.IsEndAction()) GoOnWith(enemy, kUpdateNormal_GE03_Wait);
        return false;
    }

    private static bool UpdateWait_GE03(GmEnemy enemy, float elapsed)
    {
        UpdateTrail_GE03(enemy, elapsed);
        if (!enemy.IsFinishedBulletEmitter()) return false;
        BreakLeft_GE03(enemy) -= elapsed;
        if (BreakLeft_GE03(enemy) > 0f) return false;
        GoOnWith(enemy, kUpdateNormal_GE03);
        SetupNormal_GE03(enemy);
        return false;
    }

    private static bool UpdateTrail_GE03(GmEnemy enemy, float elapsed)
    {
        ParticleForBombEnemy(enemy, Vec2f.New(120f), false);
        return false;
    }

    private static void GoOnWith(GmEnemy enemy, GmEmyBehaviorUpdateFunc update) =>
        ((GmEmyBehaviorSimple)enemy.Behavior!).SetUpdateFunction(update);

    private static ref float BreakLeft_GE03(GmEnemy enemy) => ref enemy.GetWork().m_data_f32_0;

    // What several of them do

    private static void FaceShip(GmEnemy enemy) =>
        enemy.Rotation = StgKit.CalcToEnemyTargetAngle(enemy.GetGlobalPos2f());

    private static void Drive(GmEnemy enemy)
    {
        enemy.Rotation = VclMath.Deg2Ang(enemy.m_create_spec.m_work0);
        enemy.Vel = StgObject.RotationToVec(enemy.Rotation, enemy.m_create_spec.m_work1);
    }

    private static void StopAtEndOfDrive(GmEnemy enemy)
    {
        float frames = enemy.m_create_spec.m_work2;
        if (frames > 0f && enemy.Time >= frames) enemy.Vel = Vec2f.Zero;
    }

    private static void HoldFire(GmEnemy enemy, bool isForGood)
    {
        if (isForGood) enemy.RemoveBltEmitterAll();
        else enemy.PauseBltEmitter = IsSealBullet(enemy, kOfShape);
    }
}
