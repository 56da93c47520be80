using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_GG;

namespace Quorvane.Game;

/// <summary>A gun that turns with its carrier like GG02, and marks its way with slow round shots.</summary>
internal static class GG03
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGG03] = Gun(life: 60, trueLife: 90),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GG03 = new(
        GG02.SetupAppear, GG02.UpdateAppear, SetupNormal, GG02.UpdateNormal,
        BreakOff, ExplodeSoon, FadeAway, UpdateDeadPatternAlpha);

    private static void SetupNormal(GmEnemy enemy) =>
        Timeline.Of(enemy).Wait(30f).Fire(GmBlaType.kGG03_00, kEndless, new Vector2(0f, -52f)).Run();

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Slow round shots that mark the way on which the carrier came.
        [GmBlaType.kGG03_00] = s => s
            .Look(kCircle2, kPurple)
            .Fan(By(1, 1, 2, 3, 3), spread: By(0f, 0f, 30f, 40f, 40f), speed: "1.1 + 0.7 * $rank", Turned(0f))
            .Wait(By(70f, 55f, 42f, 32f, 25f)),
    };
}
