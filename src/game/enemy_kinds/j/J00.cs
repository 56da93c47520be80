using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_J;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// Comes in far below, small and dim, and rises to its size. It lays two rails of shots, and then sweeps the field from both
/// sides.
/// </summary>
internal static class J00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kJ00] = Large(Look.kJ, life: 420, trueLife: 620),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_J00 = new(
        SetupAppear, GrowIn, SetupNormal, null, FallApart, Explode);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        VclAction rise = GetScaleAndColorActionInAppear(
            enemy, 0.2f, 0.5f, new Color4f(1f, 0f, 0f, 0.3f), enemy.Color, new Color4f(0.5f, 0.5f, 0.5f, 1f), enemy.SubColor, 80f);
        Timeline.Of(enemy)
            .Then(Timeline.Of(enemy).Wait(120f).Then(rise).Wait(10f))
            .Meanwhile.MoveBy(0f, 250f, 120f, VclActionTimingMode.kEaseOut)
            .Run();
    }

    private static void SetupNormal(GmEnemy enemy) => FirePair(Timeline.Of(enemy))
        .Wait(120f)
        .Fire(GmBlaType.kJ00_01, muzzle: new Vector2(-30f, 40f))
        .Fire(GmBlaType.kJ00_02, muzzle: new Vector2(30f, 40f))
        .Wait(180f)
        .Do(LeaveToSide)
        .Run();

    private static void LeaveToSide(GmEnemy enemy) => enemy.Acc = new Vector2(-0.05f * Side(enemy), -0.005f);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Two rails straight down. Between them it is quiet, beside them too.
        [GmBlaType.kJ00_00] = s => s
            .Look(kRectangle, kPurple)
            .Burst(By(5, 6, 9, 12, 16), speed: By(1.5f, 1.6f, 2f, 2.4f, 3f), wait: By(12f, 11f, 8f, 6f, 5f), At(kDown))
            .Wait(By(40f, 36f, 30f, 24f, 16f)),

        // Two sweeps from both sides. They cross below the ship: wait outside, then slip through behind them.
        [GmBlaType.kJ00_01] = s => CrossingSweep(s, side: 1f),
        [GmBlaType.kJ00_02] = s => CrossingSweep(s, side: -1f),
    };

    private static BulletScript CrossingSweep(BulletScript script, float side) => script
        .Look(kEllipse, kPurple)
        .Repeat(By(1, 1, 2, 2, 3), sweep => sweep
            .Sweep(By(6, 8, 11, 14, 18), spread: -90f * side, speed: By(1.3f, 1.4f, 1.7f, 2f, 2.5f), wait: By(9f, 8f, 6f, 5f, 3f), At(kDown + 15f * side))
            .Wait(By(30f, 30f, 20f, 16f, 10f)));
}
