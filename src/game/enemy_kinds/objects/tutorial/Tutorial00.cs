/*
 * Sets up a still practice target: the table gives its life and look, and the behaviour runs
 * SetupAppear and GrowIn before SetupNormal queues an optional shot and the exit. Tutorial02
 * borrows SetupAppear, kPatience and Leave, so a change to these alters both targets.
 */
using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>A red target to practise on. It stands still, may fire once, and leaves upward after a long wait.</summary>
internal static class Tutorial00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kTutorial00] = Small(Look.kTutorial, life: 4, trueLife: 4),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_Tutorial00 = new(
        SetupAppear, GrowIn, SetupNormal, update_dead: Burst);

    public const float kPatience = 600f;

    public static void SetupAppear(GmEnemy enemy)
    {
        enemy.RotationVel = 801;
        enemy.Color = Color4f.Red;
        enemy.SubColor = Color4f.White;
        enemy.SpreadColor = Color4f.Red;
        enemy.BackGlowAlpha = 1f;
        enemy.BackGlowAngle = VclMath.kAngle360 / 12;
        Timeline.Of(enemy).FadeIn(0.5f, 0.18f, 20f).Run();
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        Timeline timeline = Timeline.Of(enemy);
        // Any value but 0 in the order's m_work0 brings the shot, after 5 frames. The long wait is
        // queued behind it, so a firing target leaves after 605 frames instead of 600.
        if (enemy.m_create_spec.m_work0 != 0f) timeline = timeline.Wait(5f).Do(Fire);
        timeline.Wait(kPatience).Do(Leave).Run();
    }

    /// <summary>
    /// Rank 0 gives speed 2, rank 1 gives 5.
    /// </summary>
    private static void Fire(GmEnemy enemy) => FireAimed(enemy, Rank * 3f + 2f, kKome, kMagenta);

    public static void Leave(GmEnemy enemy)
    {
        enemy.Acc = new Vector2(0f, -0.25f);
        enemy.RemoveBltEmitterAll();
    }
}
