using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_A;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// The smallest fighter and the most frequent. It dives and bends its way to the ship; at high difficulties it fires twice
/// as it comes.
/// </summary>
internal static class A00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kA00] = Small(Look.kA, life: 4, trueLife: 6),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A00 = new(
        SetupAppear, GrowIn, SetupNormal, HomeIn, update_dead: Burst);

    private static void SetupAppear(GmEnemy enemy) => Dive(enemy, 0.24f);

    private static void SetupNormal(GmEnemy enemy)
    {
        if (Difficulty < ApDifficulty.kHard || !IsInWidth(enemy)) return;
        Timeline.Of(enemy).Wait(5f).Do(Fire).Wait(7f).Do(Fire).Run();
    }

    private static void Fire(GmEnemy enemy) =>
        FireAimed(enemy, (2f + 3f * Rank) * By(1f, 1f, 1f, 1.3f, 1.3f), kKome, kMagenta);
}
