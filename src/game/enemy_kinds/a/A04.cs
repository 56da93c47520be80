/*
 * One timeline brings the enemy in; in the normal state a second one starts the bullet script and
 * times the departure, while UpdateNormal creeps beside it. The script in turn runs beside the
 * timeline, so the waits count from its start and not from its last burst.
 */
using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_A;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Drops in and creeps toward the ship, firing short bursts. Then it leaves upward.</summary>
internal static class A04
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kA04] = Small(Look.kA, life: 16, trueLife: 24).Drops(2),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A04 = new(
        SetupAppear, GrowIn, SetupNormal, UpdateNormal, update_dead: Burst);

    public static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        // Meanwhile joins the drop to the growing, so both fill the same 40 frames; without it the
        // enemy would grow first and drop afterwards.
        Timeline.Of(enemy)
            .Appear(0.8f, 0.32f, 40f).Meanwhile.MoveBy(0f, 200f, 40f, VclActionTimingMode.kEaseInEaseOut)
            .Run();
    }

    /// <summary>
    /// Both waits together make 180 frames at each difficulty, 20 + 160 or 0 + 180, so firing
    /// earlier doesn't mean leaving earlier.
    /// </summary>
    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(By(20f, 20f, 0f, 0f, 0f))
        .Fire(GmBlaType.kA04)
        .Wait(By(160f, 160f, 180f, 180f, 180f))
        .LeaveUp()
        .Run();

    public static bool UpdateNormal(GmEnemy enemy, float elapsed) => Creep(enemy, 0.5f);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Short bursts at where the ship was.
        [GmBlaType.kA04] = s => s
            .Look(kKome, kMagenta)
            .Repeat(By(2, 3, 5, 6, 8), burst => burst
                .Burst(By(2, 3, 3, 3, 3), speed: "2 + 1.5 * $rank", wait: By(10f, 9f, 8f, 9f, 9f))
                .Wait(By(50f, 40f, 24f, 18f, 12f))),
    };
}
