using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;

namespace Quorvane.Game;

/// <summary>The frigates. They come in slowly, fire from two side guns and a nose, and speed away.</summary>
public static class GmEmySpec_J
{
    private const int kEndless = BulletEmitterBLA.kEndless;

    private static readonly Color4f J_kBaseColor = new(1f, 0f, 0f, 0.5f);
    private static readonly Color4f J_kSpreadColor = new(0.6509434f, 0f, 0f, 1f);

    private static void SetupLook(GmEnemy enemy)
    {
        enemy.Color = J_kBaseColor;
        enemy.SubColor = GmEmySpecDef.kGmEmySubColor;
        enemy.SpreadColor = J_kSpreadColor;
        enemy.Rotation = VclMath.kAngle180;
        enemy.BackGlowAlpha = 0.85f;
        enemy.BackGlowAngle = VclMath.kAngle360 / 12;
    }

    // J00 comes from far below, small and dim, and grows to its size.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_J00 = new(
        SetupAppear_J00, GrowIn, SetupNormal_J00, null, FallApart, Explode);

    private static void SetupAppear_J00(GmEnemy enemy)
    {
        SetupLook(enemy);
        VclAction rise = GetScaleAndColorActionInAppear(
            enemy, 0.2f, 0.5f, new Color4f(1f, 0f, 0f, 0.3f), enemy.Color, new Color4f(0.5f, 0.5f, 0.5f, 1f), enemy.SubColor, 80f);
        Timeline.Of(enemy)
            .Then(Timeline.Of(enemy).Wait(120f).Then(rise).Wait(10f))
            .Meanwhile.MoveBy(0f, 250f, 120f, VclActionTimingMode.kEaseOut)
            .Run();
    }

    private static void SetupNormal_J00(GmEnemy enemy) => FirePair(Timeline.Of(enemy))
        .Wait(120f)
        .Fire(GmBlaType.kJ00_01, muzzle: new Vector2(-30f, 40f))
        .Fire(GmBlaType.kJ00_02, muzzle: new Vector2(30f, 40f))
        .Wait(180f)
        .Do(LeaveToSide_J00)
        .Run();

    private static void LeaveToSide_J00(GmEnemy enemy) => enemy.Acc = new Vector2(-0.05f * Side(enemy), -0.005f);

    // J01 swoops across the middle, and pulses while it drifts on.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_J01 = new(
        SetupAppear_J01, GrowIn, SetupNormal_J01, null, FallApart, Explode);

    private static void SetupAppear_J01(GmEnemy enemy)
    {
        float side = Side(enemy);
        SetupLook(enemy);
        enemy.Vel = new Vector2(0.1f * side, 0f);
        Timeline.Of(enemy)
            .FlashIn(0.7f, 0.5f, 120f).Meanwhile.MoveBy(220f * side, 70f, 120f, VclActionTimingMode.kEaseInEaseOut)
            .Run();
    }

    private static void SetupNormal_J01(GmEnemy enemy) => FirePair(Timeline.Of(enemy).Wait(30f), repeat: 2)
        .Wait(30f)
        .Fire(GmBlaType.kJ01_00, repeat: 2, new Vector2(0f, -30f))
        .MoveBy(enemy.Vel.X < 0f ? -100f : 100f, 0f, 300f, VclActionTimingMode.kEaseInEaseOut)
        .Do(DriftAway_J01)
        .Run();

    private static void DriftAway_J01(GmEnemy enemy) => enemy.Acc = new Vector2(0.5f * enemy.Vel.X, -0.03f);

    // J02 fires the same twice, but wider the second time.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_J02 = new(
        SetupAppear_J02, GrowIn, SetupNormal_J02, null, FallApartWithAllShots, Explode);

    private static void SetupAppear_J02(GmEnemy enemy)
    {
        SetupLook(enemy);
        SinkIn(enemy).Run();
    }

    private static void SetupNormal_J02(GmEnemy enemy)
    {
        int pairs = By(1, 1, 1, 2, 2);
        int volleys = By(2, 2, 2, 3, 3);
        Timeline timeline = FirePair(Timeline.Of(enemy), pairs)
            .Wait(30f)
            .Fire(GmBlaType.kJ02_00, volleys)
            .Wait(270f);
        FirePair(timeline, pairs)
            .Wait(30f)
            .Fire(GmBlaType.kJ02_01, volleys)
            .Wait(360f)
            .Do(Rise)
            .Run();
    }

    // J03 opens fire from its nose while it still comes down.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_J03 = new(
        SetupAppear_J03, GrowIn, SetupNormal_J03, null, FallApartWithAllShots, Explode);

    private static void SetupAppear_J03(GmEnemy enemy)
    {
        SetupLook(enemy);
        SinkIn(enemy)
            .Meanwhile.Then(Timeline.Of(enemy).Wait(60f).Fire(GmBlaType.kJ03_00, muzzle: new Vector2(0f, -110f)))
            .Run();
    }

    private static void SetupNormal_J03(GmEnemy enemy) => FireWalls(enemy).Wait(480f).Do(Rise).Run();

    // J04 does the same and then stays for long, with two scripts that don't end.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_J04 = new(
        SetupAppear_J03, GrowIn, SetupNormal_J04, null, FallApartWithAllShots, Explode);

    private static void SetupNormal_J04(GmEnemy enemy) => FireWalls(enemy)
        .Wait(180f).Fire(GmBlaType.kJ04_02)
        .Wait(180f).Fire(GmBlaType.kJ04_00, kEndless)
        .Wait(120f).FireIf(Difficulty >= ApDifficulty.kNormal, GmBlaType.kJ04_01, kEndless)
        .Wait(800f).Do(Rise)
        .Run();

    // What several of them do

    private static Timeline SinkIn(GmEnemy enemy) => Timeline.Of(enemy)
        .FadeIn(0.7f, 0.5f, 120f).Meanwhile.MoveBy(0f, 200f, 120f, VclActionTimingMode.kEaseInEaseOut);

    private static Timeline FirePair(Timeline timeline, int repeat = 1) => timeline
        .Fire(GmBlaType.kJ00_00, repeat, new Vector2(-30f, -40f))
        .Fire(GmBlaType.kJ00_00, repeat, new Vector2(30f, -40f));

    private static Timeline FireWalls(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(30f)
        .Fire(GmBlaType.kJ03_01_0, muzzle: new Vector2(-30f, 50f))
        .Fire(GmBlaType.kJ03_01_1, muzzle: new Vector2(30f, 50f));

    private static void Rise(GmEnemy enemy) => enemy.Acc = new Vector2(0f, -0.05f);
}
