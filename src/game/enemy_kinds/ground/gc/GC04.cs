using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_GC;

namespace Quorvane.Game;

/// <summary>
/// A clock. Its long hand is a ray that moves on by quarters; the short one, made of shots, comes the other way.
/// </summary>
internal static class GC04
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGC04] = Reactor(life: 900, trueLife: 1300),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GC04 = new(
        Hide, WaitInGround, SetupNormal, Breathe, BreakDown, UpdateDead);

    private static void SetupNormal(GmEnemy enemy)
    {
        ClearAround(enemy, 10f);
        ComeOut(enemy).Fire(GmBlaType.kGC04_00, kEndless).Fire(GmBlaType.kGC04_01, kEndless).Run();
    }

    private static bool UpdateDead(GmEnemy enemy, float elapsed) => BurnOutAndClear(enemy, elapsed, radius: 120f);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // The long hand of a clock. It waits before each quarter, and leaves a gap right below.
        [GmBlaType.kGC04_00] = s => s
            .Look(kMini, kPurple)
            .LongHand(start: 95f)
            .LongHand(start: 185f),

        // The short one comes the other way, in slow shots that stay behind it.
        [GmBlaType.kGC04_01] = s => s
            .Look(kCircle, kPurple)
            .Point(Turned(270f))
            .Repeat(Ticks, tick => tick
                .Column(By(1, 1, 1, 2, 3), slowest: By(1f, 1.1f, 1.3f, 1f, 1f), fastest: By(1f, 1.1f, 1.3f, 1.6f, 1.9f), Next(-180f / Ticks))
                .Wait(By(30f, 22f, 14f, 10f, 8f))),
    };

    private static int Ticks => By(14, 18, 26, 36, 44);

    private static BulletScript LongHand(this BulletScript script, float start)
    {
        float warning = By(70f, 60f, 56f, 56f, 60f);
        float life = By(200f, 180f, 150f, 130f, 120f);
        return script
            .SweepingLasers(1, 0f, width: 12f, turn: 80f, warning, life, At(start))
            .Wait(warning + life + By(60f, 50f, 40f, 30f, 20f));
    }
}
