using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_OA;

namespace Quorvane.Game;

/// <summary>A pink mine that spins fast. Shot high up, it leaves a ring, with the ship between two of its shots.</summary>
internal static class OA01
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kOA01] = Mine(life: 44, trueLife: 66),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OA01 = new(
        SetupAppear, GrowIn, setup_dead: SetupDead, update_dead: Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        Tumble(enemy);
        enemy.Color = new Color4f(1f, 0f, 0.75f, 0.6f);
        enemy.SubColor = new Color4f(1f, 0.1f, 0.1f, 1f);
        enemy.SpreadColor = new Color4f(0.7264151f, 0f, 0.5440992f, 1f);
        enemy.RotationVel *= 2;
        Timeline.Of(enemy).FlashIn(1.25f, 0.75f, 20f).Run();
    }

    private static void SetupDead(GmEnemy enemy)
    {
        const float lowestToAnswer = 330f;
        const float leastDistance = 120f; // else its ring is there before anybody sees it
        Bang(enemy);
        if (enemy.GetGlobalPos2f().Y > lowestToAnswer || IsShipWithin(enemy, leastDistance)) return;
        int shots = Difficulty <= ApDifficulty.kEasy ? 10 : (int)(Rank * 30f + 8f);
        FireAimedRing(enemy, shots, VclMath.kAngle360 / shots / 2, Rank * 4f + 0.5f, kTriangle, kBlackRed);
    }
}
