using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_OI;

namespace Quorvane.Game;

/// <summary>A fortress that fires wide fans one after another, each in the gaps of the last. It holds a bomb.</summary>
internal static class OI00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kOI00] = Fortress(life: 760, trueLife: 1080),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OI00 = new(
        StandOnGround, null, SetupNormal, HoldGround, GoUpWithBomb, Blast);

    private static void SetupNormal(GmEnemy enemy) =>
        Timeline.Of(enemy).Wait(400f - 350f * Rank).Fire(GmBlaType.kOI00_00, kEndless).Run();

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Weave through the first and you stand in the second.
        [GmBlaType.kOI00_00] = s => s
            .Look(kCircle, kMagenta)
            .Fan(By(5, 5, 7, 9, 13), spread: By(100f, 100f, 110f, 120f, 132f), speed: "1.2 + 0.9 * $rank")
            .Wait(By(46f, 40f, 30f, 24f, 18f))
            .Fan(By(4, 4, 6, 8, 12), spread: By(75f, 75f, 92f, 105f, 121f), speed: "1.2 + 0.9 * $rank")
            .Wait(By(100f, 86f, 64f, 48f, 34f)),
    };
}
