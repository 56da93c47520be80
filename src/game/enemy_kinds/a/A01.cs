/*
 * Two set-up functions each build a timeline, one for appearing and one for the normal state, and
 * those timelines do the moving and the timing of shots. The order made by Shoot arrives in
 * m_work0 and decides which shots the second timeline holds. The normal state has no update
 * function, so leaving is simply that timeline's last step.
 */
using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_A;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Drops in, fires a shot or two at the ship and leaves upward.</summary>
internal static class A01
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kA01] = Small(Look.kA01, life: 8, trueLife: 12),
    };

    /// <summary>It shoots twice, once, or not at all.</summary>
    public static EnemyOrders Shoot(int times) => EnemyOrders.Values(2f - times);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A01 = new(
        SetupAppear, GrowIn, SetupNormal, update_dead: Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        // Must come before FadeIn, which takes the enemy's present colours as its goal while the
        // timeline is being built.
        SetupLook(enemy);
        Timeline.Of(enemy)
            .FadeIn(0.56f, 0.24f, 40f).Meanwhile.MoveBy(0f, 150f, 40f, VclActionTimingMode.kEaseInEaseOut)
            .Run();
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        // This is 2 minus the shots ordered: 0 allows both, 1 only the first, 2 none.
        float heldBack = enemy.m_create_spec.m_work0;
        // A shot left out adds no step, but the waits around it stay, so the moment of leaving
        // doesn't depend on the order.
        Timeline.Of(enemy)
            .Wait(By(10f, 10f, 2f, 0f, 0f))
            .DoIf(heldBack <= 1f, Fire)
            .Wait(30f)
            .DoIf(heldBack == 0f && Difficulty >= ApDifficulty.kNormal, Fire)
            .Wait(30f)
            .LeaveUp()
            .Run();
    }

    private static void Fire(GmEnemy enemy)
    {
        // At rank 0.5 this gives 3; a true chapter or challenge makes it 4, extra mode 3.5, before
        // the factor for the difficulty.
        float speed = 2f + 2f * Rank;
        if (IsTrueChapterOrChallenge) speed += 1f;
        else if (IsExtraMode) speed += Rank;
        FireAimed(enemy, speed * By(1f, 1f, 1f, 1.15f, 1.15f), kKome, kMagenta);
    }
}
