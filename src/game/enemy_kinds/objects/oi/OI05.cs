using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_OI;

namespace Quorvane.Game;

/// <summary>A fortress with a wheel of arms, which says one strong word at the beginning. It holds a bomb.</summary>
internal static class OI05
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kOI05] = Fortress(life: 460, trueLife: 660),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OI05 = new(
        StandOnGround, null, SetupNormal, HoldGround, GoUpWithBomb, Blast);

    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(By(60f, 60f, 0f, 0f, 0f))
        .Fire(GmBlaType.kOI05_00, kEndless)
        .Wait(60f)
        .FireIf(Difficulty >= ApDifficulty.kNormal, GmBlaType.kOI05_01)
        .Run();

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Arms that turn without an end: go round with them.
        [GmBlaType.kOI05_00] = s => s
            .Look(kCircle, kPurple)
            .Spiral(By(3, 3, 4, 5, 6), shots: 8, turn: 360f / 8f / By(3, 3, 4, 5, 6), speed: "1.1 + 0.8 * $rank", wait: By(22f, 19f, 14f, 11f, 9f)),

        // One strong word at the beginning.
        [GmBlaType.kOI05_01] = s => s
            .Look(kEllipse, kMagenta)
            .Volley(By(0, 0, 3, 4, 5), shots: 5, spread: 50f, slowest: By(1.6f, 1.6f, 1.8f, 2.1f, 2.5f), fastest: By(2f, 2f, 2.6f, 3.1f, 3.8f)),
    };
}
