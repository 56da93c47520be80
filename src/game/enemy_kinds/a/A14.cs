using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_A;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// Its flower of shots stands still in the air, and opens when the enemy is destroyed. It dives; or it hovers, hops, and
/// falls out of the field.
/// </summary>
internal static class A14
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kA14] = Small(Look.kA, life: 20, trueLife: 30).Drops(2),
    };

    /// <summary>Instead of diving; perhaps with more rings than usual, which make its flower a star with long rays. Such a star falls after a while.</summary>
    public static EnemyOrders Hover(int moreRings = 0) => EnemyOrders.Values(1f, moreRings);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A14 = new(
        SetupAppear, GrowIn, SetupNormal, UpdateNormal, HeldShots.Release, Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        if (!IsHovering(enemy))
        {
            Dive(enemy, 0.32f);
            return;
        }
        SetupLook(enemy);
        Timeline.Of(enemy).FadeIn(0.8f, 0.32f, 15f).Run();
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        HeldShots.Fire(enemy, GmBlaType.kA14_00)?.SetVariable(0, enemy.m_create_spec.m_work1);
        if (IsHovering(enemy)) Timeline.Of(enemy).Wait(90f).Do(Hop).Run();
    }

    private static bool UpdateNormal(GmEnemy enemy, float elapsed) => !IsHovering(enemy) && HomeIn(enemy, elapsed);

    private static void Hop(GmEnemy enemy) => enemy.SetVelAndAcc(0f, -4f, 0f, 0.3f);

    private static bool IsHovering(GmEnemy enemy) => enemy.m_create_spec.m_work0 != 0f;

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A flower that stands still while its enemy lives, and opens when that dies.
        [GmBlaType.kA14_00] = s => s
            .Look(kEllipse, kPurple)
            .Repeat((Expression)"v0" + By(1, 1, 2, 2, 2), ring => ring
                .Ring(By(5, 6, 9, 9, 12), speed: "2.2 + 0.9 * (v0 - $repeat)", Aim(), HeldShots.Hang(speed: By(1f, 1.2f, 1.6f, 2f, 2.6f), falls: "v0"))
                .Wait(10f)),
    };
}
