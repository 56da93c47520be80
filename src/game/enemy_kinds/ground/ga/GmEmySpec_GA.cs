using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;

namespace Quorvane.Game;

/// <summary>
/// Guns on the ground, each with one script. Their order gives the facing in degrees. They are silent low on the screen,
/// and a broken one takes its shots with it.
/// </summary>
public static class GmEmySpec_GA
{
    private const float kLowestToFire = 380f;
    private const float kGlowSize = 110f;

    private static readonly Vector2 kMuzzle = new(0f, -30f);
    private static readonly Vector2 kLongMuzzle = new(0f, -80f);
    private static readonly Color4f kBaseColor = new(0.7f, 0f, 0.25f, 0.5f);
    private static readonly Color4f kSpreadColor = new(0.713f, 0f, 0.119f, 1f);

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GA00 = Gun(
        enemy => enemy.RunBltEmitterBLA(GmBlaType.kGA00_00, BulletEmitterBLA.kEndless, kMuzzle));

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GA01 = Gun(
        enemy => enemy.RunBltEmitterBLA(GmBlaType.kGA01_00, BulletEmitterBLA.kEndless, kMuzzle));

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GA02 = Gun(
        enemy => enemy.RunBltEmitterBLA(GmBlaType.kGA02_00, By(1, 1, 1, 1, 2), kMuzzle));

    /// <summary>Its order chooses between two scripts.</summary>
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GA03 = Gun(enemy => enemy.RunBltEmitterBLA(
        enemy.m_create_spec.m_work1 == 0f ? GmBlaType.kGA03_00_0 : GmBlaType.kGA03_00_1, 1, kLongMuzzle));

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GA04 = Gun(
        enemy => enemy.RunBltEmitterBLA(GmBlaType.kGA04_00, 1, kMuzzle));

    private static GMS_ENEMY_FUNCTIONS Gun(GmEmyBehaviorSetupFunc fire) => new(
        SetupAppear, null, fire, UpdateNormal, enemy => TurnShotsIntoItems(enemy, isAll: false, withFlash: false), Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        enemy.Color = kBaseColor;
        enemy.SubColor = GmEmySpecDef.kGmEmySubColor;
        enemy.SpreadColor = kSpreadColor;
        SetSize(enemy, 0.5f);
        enemy.Rotation = VclMath.Deg2Ang(enemy.m_create_spec.m_work0);
        enemy.BackGlowSize = Vec2f.New(kGlowSize);
        enemy.PauseBltEmitter = true;
        PutOnGround(enemy);
    }

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        enemy.PauseBltEmitter = enemy.GetGlobalPos2f().Y > kLowestToFire;
        ReleaseFromGround(enemy);
        return false;
    }
}
