using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_GG;

namespace Quorvane.Game;

/// <summary>
/// The bow gun of the flagship (GD02). It turns to the ship and fires on both sides of it, so that standing still is safe, for
/// a moment.
/// </summary>
internal static class GG04
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGG04] = Gun(life: 140, trueLife: 200),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GG04 = new(
        SetupLook, null, SetupNormal, FollowShip, BreakOff, ExplodeSoon, FadeAway, UpdateDeadPatternAlpha);

    private static void SetupNormal(GmEnemy enemy) => AimAndFire(enemy, 150f, GmBlaType.kGG04_00, new Vector2(0f, -34f));

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // It has turned to the ship: two rows beside it, later one between them.
        [GmBlaType.kGG04_00] = s => s
            .Look(kEllipse, kMagenta)
            .Pincer(By(1, 1, 2, 2, 3), gap: 24f, step: 9f, speed: "1.5 + 1.1 * $rank", Turned(0f))
            .Wait(24f)
            .Burst(By(0, 1, 1, 2, 3), speed: "1.7 + 1.3 * $rank", wait: 7f, Turned(0f))
            .Wait(By(100f, 84f, 70f, 52f, 42f)),
    };
}
