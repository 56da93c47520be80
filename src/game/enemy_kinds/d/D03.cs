/*
 * Runs a cruiser that sinks in, lays pairs of straight shot columns and leaves. All of its attack
 * is queued once in SetupNormal; the per-frame callback is null, so it keeps the downward heading
 * that SetupLook gave it.
 */
using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_D;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Quick to come, and it never turns. It lays rails, and the ship is safe between them.</summary>
internal static class D03
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kD03] = Middle(Look.kD, life: 260, trueLife: 380).Drops(4, 3),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_D03 = new(
        SetupAppear, GrowIn, SetupNormal, null, FallWithAllShots, Explode);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        SinkIn(enemy, 0.6f, 60f);
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        Timeline timeline = Timeline.Of(enemy);
        if (Difficulty < ApDifficulty.kNormal) timeline = timeline.Wait(30f);
        // Rail offsets count from the muzzle. From the nose, offsets of 32 leave a lane from -32
        // to 32. From two guns at 35 and -35, offsets of 13 put rails at 22 and 48 on each side,
        // so the middle stays open from -22 to 22.
        timeline = Difficulty >= ApDifficulty.kHard
            ? FireBoth(timeline, GmBlaType.kD03_00, 35f, -22f)
            : timeline.Fire(GmBlaType.kD03_00, muzzle: kNose);
        // The longest run of rails waits 6 * 36 = 216 frames, so it ends before Escape.
        timeline.Wait(240f).Do(Escape).Run();
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Rails: columns that fall straight and stretch. Whoever stays between them can shoot in peace.
        [GmBlaType.kD03_00] = s => s
            .Look(kRectangle2, kPurple)
            .Repeat(By(3, 4, 5, 6, 6), sleeper => sleeper
                .Rail(-By(32f, 32f, 32f, 13f, 8f)).Rail(By(32f, 32f, 32f, 13f, 8f))
                .Wait(By(60f, 50f, 40f, 36f, 32f))),
    };

    /// <summary>
    /// Turned(0f) follows the enemy's heading, so the rails are straight only while it doesn't
    /// turn.
    /// </summary>
    private static BulletScript Rail(this BulletScript script, float x) => script
        .From(x, 0f)
        .Column(By(2, 3, 4, 5, 4), slowest: By(1.4f, 1.5f, 1.7f, 2f, 2.2f), fastest: By(1.8f, 2f, 2.5f, 3f, 3.4f), Turned(0f));
}
