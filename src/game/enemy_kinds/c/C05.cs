using Quorvane.App;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_C;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// A red one that shoots in from above or below, brakes, and curves to the middle, firing on the way. Whoever flies high is
/// spared by those that rise.
/// </summary>
internal static class C05
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kC05] = Small(Look.kC, life: 14, trueLife: 20).Drops(2),
    };

    /// <summary>Small fans instead of one shot, from a difficulty on.</summary>
    public static EnemyOrders StrongFrom(ApDifficulty least) => EnemyOrders.Values(least switch
    {
        ApDifficulty.kNovice => 1f,
        <= ApDifficulty.kNormal => 3f,
        _ => 2f,
    });

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_C05 = new(
        SetupAppear, UpdateAppear, SetupNormal, UpdateNormal, update_dead: Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        bool isFromAbove = IsAboveMiddle(enemy);
        SetupRedLook(enemy);
        enemy.Vel = new Vector2(0f, isFromAbove ? 8f : -8f);
        enemy.Rotation = VclMath.kAngle180 - (int)(VclMath.kAngle90 / 2 * Side(enemy)); // down and inward
        if (isFromAbove) OpenFire(enemy);
        Timeline.Of(enemy).FlashIn(0.75f, 0.45f, 25f)
            .DoIf(!isFromAbove, FireAtLowShip) // whoever comes from below is seen beside the ship before it fires
            .Run();
    }

    /// <summary>Fire from below would hit a ship in its back.</summary>
    private static void FireAtLowShip(GmEnemy enemy)
    {
        if (StgKit.GetPlayerPos2f().Y >= StgEnvironment.WorldCenterY) OpenFire(enemy);
    }

    private static void OpenFire(GmEnemy enemy)
    {
        bool isStrong = enemy.m_create_spec.m_work0 switch
        {
            1f => true,
            2f => Difficulty >= ApDifficulty.kVeryHard,
            3f => Difficulty >= ApDifficulty.kNormal,
            _ => false,
        };
        enemy.RunBltEmitterBLA(isStrong ? GmBlaType.kC05_01 : GmBlaType.kC05_00, repeat: 1);
    }

    private static bool UpdateAppear(GmEnemy enemy, float elapsed) => GrowIn(enemy, elapsed) || UpdateNormal(enemy, elapsed);

    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy).Wait(1f).Do(CurveIn).Run();

    private static bool UpdateNormal(GmEnemy enemy, float elapsed) => LookAtTarget(enemy, elapsed, rate: 0.4f);

    private static void CurveIn(GmEnemy enemy) =>
        enemy.Acc = new Vector2(0.3f * Side(enemy), IsAboveMiddle(enemy) ? -0.2f : 0.2f);

    private static bool IsAboveMiddle(GmEnemy enemy) => enemy.GetGlobalPos2f().Y < StgEnvironment.WorldCenterY;

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // One shot at the turning point.
        [GmBlaType.kC05_00] = s => s
            .Look(kEllipse, kMagenta)
            .Wait(24f)
            .Fire(Aim(), speed: "1.8 + 1.6 * $rank"),

        // Small fans along the curve.
        [GmBlaType.kC05_01] = s => s
            .Look(kEllipse, kMagenta)
            .Wait(16f)
            .Repeat(By(1, 2, 2, 3, 4), fan => fan
                .Fan(By(1, 1, 3, 3, 3), spread: 28f, speed: "1.8 + 1.6 * $rank")
                .Wait(12f)),
    };
}
