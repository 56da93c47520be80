using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_A;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Lets go a ring of twelve escorts (A08), fires a spiral behind them, and floats away.</summary>
internal static class A07
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kA07] = Middle(Look.kA, life: 220, trueLife: 330).Drops(4, 3),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A07 = new(
        SetupAppear, GrowIn, SetupNormal, null, FallApartWithAllShots, UpdateDead);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        Timeline.Of(enemy).FadeIn(1.2f, 0.6f, 60f).Run();
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        ReleaseEscorts(enemy, GmEnemyType.kA08, 12, radius: 60f);
        Timeline.Of(enemy).Wait(15f).Fire(GmBlaType.kA07_00, repeat: By(1, 1, 3, 3, 3)).Wait(220f).Do(FloatUp).Run();
    }

    private static bool UpdateDead(GmEnemy enemy, float elapsed) => UpdateDeadExplosionSmall(enemy, elapsed, 50f, 70f);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Snakes between its escorts: each shot follows the one before it, a gap behind, and the lane between two of them winds too.
        [GmBlaType.kA07_00] = s => s
            .Look(kCircle, kPurple)
            .Spiral(By(3, 3, 4, 5, 6), shots: By(8, 8, 7, 8, 10), turn: 5f, speed: "1.3 + 0.9 * $rank", wait: By(11f, 11f, 10f, 8f, 6f), Aim(), Flights.Snake(120f, 56f))
            .Wait(10f),
    };
}
