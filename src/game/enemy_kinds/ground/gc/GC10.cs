using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_GC;

namespace Quorvane.Game;

/// <summary>
/// The last reactor, white and in a ring of sparks. Big slow shots leave it all round, thin ones fly between them at the ship.
/// </summary>
internal static class GC10
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGC10] = Reactor(life: 1500, trueLife: 2200).Drops(5, 12),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GC10 = new(
        SetupAppear, WaitInGround, SetupNormal, UpdateNormal, BreakDown, BurnOut);

    private static readonly Color4f kSparkColor = new(0.98f, 0.4f, 0.75f, 0.75f);

    private static void SetupAppear(GmEnemy enemy)
    {
        Hide(enemy);
        enemy.SetWhiteFade(true);
        enemy.SubColor = new Color4f(0.1f, 0f, 0.1f, 1f);
    }

    private static void SetupNormal(GmEnemy enemy) => ComeOut(enemy)
        .Fire(GmBlaType.kGC10_00, kEndless)
        .FireIf(Difficulty >= ApDifficulty.kHard, GmBlaType.kGC10_01, kEndless)
        .Run();

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        const float safeFrames = 80f;
        Breathe(enemy, elapsed);
        enemy.IsInvincible = enemy.Behavior!.StateTime <= safeFrames;
        CircleParticle(enemy, enemy.Behavior.TotalTime, kSparkColor, 24, 140f, 270f, 60f);
        return false;
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Big slow shots, and thin ones between them at the ship.
        [GmBlaType.kGC10_00] = s => s
            .Repeat(2, half => half
                .Look(kBigCircle, kBlackGreen)
                .Ring(By(5, 6, 7, 9, 10), speed: "0.9 + 0.4 * $rank", Turned("$repeat * 24"))
                .Wait(By(60f, 50f, 40f, 32f, 26f))
                .Look(kEllipseThin, kMagenta)
                .Burst(By(1, 2, 3, 4, 5), speed: "2.1 + 1.5 * $rank", wait: 7f)
                .Wait(By(60f, 50f, 40f, 32f, 26f))),

        // A wheel of small ones that fills their gaps.
        [GmBlaType.kGC10_01] = s => s
            .Look(kCircle, kBlackGreen)
            .Arms(By(0, 0, 0, 3, 5), shots: 30, speed: "1.2 + 0.7 * $rank", wait: 8f),
    };
}
