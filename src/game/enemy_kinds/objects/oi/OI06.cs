using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_OI;

namespace Quorvane.Game;

/// <summary>
/// A strong fortress with two pods. Their rails leave a lane in the middle, into which it breathes slow open rings. It holds a
/// bomb.
/// </summary>
internal static class OI06
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kOI06] = Fortress(life: 900, trueLife: 1300),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OI06 = new(
        StandOnGround, null, SetupNormal, HoldGround, GoUpWithBomb, BlastWide);

    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(10f)
        .Fire(GmBlaType.kOI06_01, kEndless)
        .Wait(20f)
        .FireIf(Difficulty >= ApDifficulty.kHard, GmBlaType.kOI06_00, kEndless)
        .Fire(GmBlaType.kOI06_00, kEndless, new Vector2(65f, -40f))
        .Fire(GmBlaType.kOI06_00, kEndless, new Vector2(-65f, -40f))
        .Wait(120f)
        .FireIf(Difficulty >= ApDifficulty.kNormal, GmBlaType.kOI06_02, kEndless)
        .Run();

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Rails from the pods: the lane between them is safe, for a while.
        [GmBlaType.kOI06_00] = s => s
            .Look(kEllipse, kPurple)
            .Burst(By(3, 4, 5, 7, 9), speed: "1.6 + $rank", wait: 9f, At(180f))
            .Wait(By(60f, 50f, 40f, 30f, 20f)),

        // The middle breathes slow open rings into that lane.
        [GmBlaType.kOI06_01] = s => s
            .Look(kCircle, kPurple)
            .OpenRing(By(8, 10, 14, 18, 24), gap: By(90f, 80f, 64f, 52f, 44f), speed: "0.9 + 0.6 * $rank", Aim("40 * $rand - 20"))
            .Wait(By(120f, 105f, 84f, 66f, 50f)),

        // And a word to the ship itself.
        [GmBlaType.kOI06_02] = s => s
            .Look(kEllipse, kMagenta)
            .Burst(By(1, 1, 2, 3, 4), speed: "1.8 + 1.3 * $rank", wait: 7f)
            .Wait(By(110f, 110f, 90f, 70f, 54f)),
    };
}
