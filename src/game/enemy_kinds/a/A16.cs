using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_A;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// Climbs from below, swings to the other side, and lets go four escorts (A17). It fires two arms that cross in front of
/// the ship.
/// </summary>
internal static class A16
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kA16] = Small(Look.kA, life: 60, trueLife: 90).Drops(3, 1),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A16 = new(
        SetupAppear, GrowIn, SetupNormal, update_dead: Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        Timeline swing = Timeline.Of(enemy).Wait(20f).MoveBy(230f * Side(enemy), 0f, 40f, VclActionTimingMode.kEaseInEaseOut);
        Timeline.Of(enemy)
            .Appear(0.8f, 0.28f, 15f)
            .Meanwhile.Then(swing)
            .Meanwhile.MoveBy(0f, -550f, 60f, VclActionTimingMode.kEaseOut)
            .Run();
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        SetSize(enemy, 0.36f);
        ReleaseEscorts(enemy, GmEnemyType.kA17, 4, radius: 40f);
        Timeline.Of(enemy).Wait(20f).Fire(GmBlaType.kA16_00, repeat: By(1, 1, 2, 2, 2)).Wait(220f).Do(FlyOff).Run();
    }

    private static void FlyOff(GmEnemy enemy) =>
        Leave(enemy, enemy.GetGlobalPos2f().X < StgEnvironment.WorldCenterX ? -0.5f : 0.5f, -0.4f);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Two arms against each other: they cross in front of the ship and part again.
        [GmBlaType.kA16_00] = s => s
            .Look(kCircle, kPurple)
            .Weave(By(1, 1, 2, 3, 4), shots: By(6, 8, 9, 11, 13), turn: 15f, speed: "1.3 + 0.9 * $rank", wait: 7f),
    };
}
