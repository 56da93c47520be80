/*
 * Runs a six-cornered reactor whose streams turn with its body. SetupNormal starts seven endless
 * scripts, one from the middle and one at each corner offset, and Corner gives the six streams
 * their common form. The offsets in SetupNormal and the directions in the script table describe
 * the same corners and must be changed in pairs. Death goes through SetupDead, which stops the
 * turning before BurnOut takes over.
 */
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_GC;

namespace Quorvane.Game;

/// <summary>
/// The hexagon. A stream leaves through each of its corners, and it turns faster than the others: stay in one gap.
/// </summary>
internal static class GC06
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGC06] = Reactor(life: 1200, trueLife: 1700),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GC06 = new(
        Hide, WaitInGround, SetupNormal, Breathe, SetupDead, BurnOut);

    private static void SetupNormal(GmEnemy enemy)
    {
        Show(enemy);
        // Must follow Show, which sets the turning speed to 16 and would overwrite this.
        enemy.RotationVel = By(20, 20, 24, 28, 28);
        // The scripts start after the first blow, 60 ahead of the second. Being endless, they do
        // not hold up the steps behind them.
        Timeline.Of(enemy)
            .Do(BreakGroundWithRing)
            .Fire(GmBlaType.kGC06_00, kEndless)
            .Fire(GmBlaType.kGC06_01, kEndless, new Vector2(0f, -150f))
            .Fire(GmBlaType.kGC06_02, kEndless, new Vector2(0f, 150f))
            .Fire(GmBlaType.kGC06_03, kEndless, new Vector2(130f, -75f))
            .Fire(GmBlaType.kGC06_04, kEndless, new Vector2(130f, 75f))
            .Fire(GmBlaType.kGC06_05, kEndless, new Vector2(-130f, -75f))
            .Fire(GmBlaType.kGC06_06, kEndless, new Vector2(-130f, 75f))
            .Wait(60f)
            .Do(BreakOutWithRing)
            .Run();
    }

    private static void SetupDead(GmEnemy enemy)
    {
        BreakDown(enemy);
        // Must follow BreakDown, which has just set the fast spin of 512.
        enemy.RotationVel = 0;
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A ring from the middle, now and then.
        [GmBlaType.kGC06_00] = s => s
            .Look(kCircle2, kMagenta)
            .Wait(By(150f, 130f, 110f, 90f, 74f))
            .Ring(By(8, 10, 14, 20, 26), speed: "1 + 0.6 * $rank", Turned(0f))
            .Wait(By(100f, 90f, 70f, 60f, 50f)),

        // Six streams leave through the corners: go round with one gap.
        [GmBlaType.kGC06_01] = s => s.Corner(0f),
        [GmBlaType.kGC06_02] = s => s.Corner(180f),
        [GmBlaType.kGC06_03] = s => s.Corner(60f),
        [GmBlaType.kGC06_04] = s => s.Corner(120f),
        [GmBlaType.kGC06_05] = s => s.Corner(-60f),
        [GmBlaType.kGC06_06] = s => s.Corner(-120f),
    };

    /// <summary>
    /// Direction 0 points to negative Y and grows toward positive X. The corner at (130, -75) lies
    /// about 150 from the middle at 60 degrees, which is the direction its script passes in.
    /// </summary>
    private static BulletScript Corner(this BulletScript script, float direction) => script
        .Look(kCircle, kPurple)
        .Burst(By(3, 4, 6, 8, 10), speed: "1.2 + 0.8 * $rank", wait: By(18f, 14f, 10f, 8f, 7f), Turned(direction))
        .Wait(By(50f, 40f, 26f, 18f, 12f));
}
