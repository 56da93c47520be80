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

/// <summary>Stays where it appears, fires fans that walk to and fro over the ship, and leaves upward.</summary>
internal static class A18
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kA18] = Small(Look.kA, life: 44, trueLife: 64).Drops(2),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A18 = new(
        SetupAppear, GrowIn, SetupNormal, update_dead: Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        Timeline.Of(enemy).FadeIn(0.8f, 0.32f, 30f).Run();
    }

    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy).Fire(GmBlaType.kA18_00).Wait(182f).LeaveUp().Run();

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Fans that walk to and fro over the place of the ship.
        [GmBlaType.kA18_00] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(2, 3, 4, 5, 7), fan => fan
                .Fan(By(2, 3, 5, 7, 7), spread: By(30f, 30f, 48f, 60f, 54f), speed: "1.8 + 1.3 * $rank", Aim("20 * $repeat - 30"))
                .Wait(By(44f, 36f, 28f, 24f, 18f))),
    };
}
