using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_GC;

namespace Quorvane.Game;

/// <summary>
/// Large drops leave it slowly and burst on their way. What stands around it breaks as it comes, and as it goes.
/// </summary>
internal static class GC02
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGC02] = Reactor(life: 900, trueLife: 1300),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GC02 = new(
        Hide, WaitInGround, SetupNormal, Breathe, BreakDown, UpdateDead);

    private static void SetupNormal(GmEnemy enemy)
    {
        ClearAround(enemy, 80f);
        ComeOut(enemy)
            .Fire(GmBlaType.kGC02_00, kEndless)
            .Fire(GmBlaType.kGC02_01, kEndless)
            .FireIf(Difficulty >= ApDifficulty.kHard, GmBlaType.kGC02_02)
            .Run();
    }

    private static bool UpdateDead(GmEnemy enemy, float elapsed) => BurnOutAndClear(enemy, elapsed, radius: 120f);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Large shots that burst on their way: stand where the first ones have burst.
        [GmBlaType.kGC02_00] = s => s
            .Look(kBigCircle, kBlackRed)
            .Ring(By(3, 3, 5, 5, 6), speed: By(1.3f, 1.4f, 1.7f, 1.9f, 2.1f), Turned(180f), shot => shot
                .Wait(By(100f, 96f, 85f, 76f, 68f))
                .Look(kCircle, kBlackRed)
                .Ring(By(4, 5, 6, 8, 9), speed: By(0.9f, 1f, 1.2f, 1.4f, 1.6f), Ahead(0f))
                .Vanish())
            .Wait(By(100f, 90f, 74f, 58f, 50f)),

        // One at a time at the ship, between them.
        [GmBlaType.kGC02_01] = s => s
            .Look(kEllipse, kMagenta)
            .Wait(By(130f, 110f, 86f, 66f, 52f))
            .Burst(By(1, 1, 2, 3, 4), speed: "1.7 + 1.4 * $rank", wait: 7f),

        // The first blow.
        [GmBlaType.kGC02_02] = s => s
            .Look(kCircle, kBlackRed)
            .Rings(2, By(0, 0, 0, 18, 24), slowest: 1.4f, fastest: 2.2f, Turned(0f)),
    };
}
