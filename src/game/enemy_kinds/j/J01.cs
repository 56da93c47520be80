/*
 * Slides the enemy in sideways, lets its side guns and nose fire, then pushes it away upward.
 * SetupAppear works out the side and stores it in Vel.X; SetupNormal and DriftAway read it back
 * from there. The side guns use kJ00_00 through FirePair, while the nose fires kJ01_00, which is
 * scripted here.
 */
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_J;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Swoops across the middle, and pulses while it drifts on.</summary>
internal static class J01
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kJ01] = Large(Look.kJ, life: 460, trueLife: 680),
    };

    /// <summary>It stays on the side from which it came, and leaves upward: another may hang beside it.</summary>
    public static EnemyOrders KeepAside() => EnemyOrders.Values(1f);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_J01 = new(
        SetupAppear, GrowIn, SetupNormal, null, FallApart, Explode);

    private static void SetupAppear(GmEnemy enemy)
    {
        float side = Side(enemy);
        // A nonzero first order value, as KeepAside gives, means that it stays on its side.
        bool isKeepingAside = enemy.m_create_spec.m_work0 != 0f;
        SetupLook(enemy);
        // Zero here switches off the later sideways moves, since the slide and the push in
        // DriftAway both come out as 0. Otherwise side 1 gives 0.1, then a slide of 100 and a push
        // of 0.05.
        enemy.Vel = new Vector2(isKeepingAside ? 0f : 0.1f * side, 0f);
        Timeline.Of(enemy)
            .FlashIn(0.7f, 0.5f, 120f).Meanwhile.MoveBy(220f * side, 70f, 120f, VclActionTimingMode.kEaseInEaseOut)
            .Run();
    }

    /// <summary>
    /// The sign of Vel.X is read while the timeline is built, not when the slide begins, so Vel
    /// must hold its side before this runs.
    /// </summary>
    private static void SetupNormal(GmEnemy enemy) => FirePair(Timeline.Of(enemy).Wait(30f), repeat: 2)
        .Wait(30f)
        .Fire(GmBlaType.kJ01_00, repeat: 2, new Vector2(0f, -30f))
        .MoveBy(100f * MathF.Sign(enemy.Vel.X), 0f, 300f, VclActionTimingMode.kEaseInEaseOut)
        .Do(DriftAway)
        .Run();

    private static void DriftAway(GmEnemy enemy) => enemy.Acc = new Vector2(0.5f * enemy.Vel.X, -0.03f);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A slow pulse.
        [GmBlaType.kJ01_00] = s => s
            .Look(kCircle, kPurple)
            .Repeat(2f, pulse => pulse
                .Rings(By(1, 1, 2, 2, 3), By(7, 10, 12, 13, 14), slowest: By(0.9f, 1f, 1.1f, 1.2f, 1.5f), fastest: By(0.9f, 1f, 1.4f, 1.6f, 2.1f), Aim(By(25.7f, 18f, 0f, 0f, 0f)))
                .Wait(By(84f, 78f, 66f, 60f, 50f))),
    };
}
