/*
 * Builds on the ground box: SetupAppear paints it red and fades it in, and SetupDead plays the
 * effect of OC00 before it decides whether to fire a ring.
 */
using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GroundObjects;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>The red box is loaded: from hard on it bursts into a ring, unless the ship is near.</summary>
internal static class OC01
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kOC01] = Scenery(Look.kOC, life: 30, trueLife: 46),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OC01 = new(
        SetupAppear, GrowIn, setup_dead: SetupDead, update_dead: Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        PaintAsGround(enemy);
        enemy.Color = Color4f.Red;
        enemy.BackGlowAlpha = 1f;
        Timeline.Of(enemy).FadeIn(0.5f, 0.5f, 15f).Run();
    }

    private static void SetupDead(GmEnemy enemy)
    {
        const float lowestToAnswer = 300f;
        OC00.SetupDead(enemy);
        // The effect above is shown even when no ring follows. The circle that silences the box
        // shrinks as Rank rises: 155 at 0.5, 110 at 1.
        if (Difficulty < ApDifficulty.kHard || enemy.GetGlobalPos2f().Y > lowestToAnswer || IsShipWithin(enemy, 200f - 90f * Rank)) return;
        // Each product is cut to a whole number by itself: Rank 0.7 gives 8 + 5 + 3 = 16, not 17.
        int shots = (int)(Rank * 12f) + (int)(Rank * 8f) + 3;
        FireAimedRing(enemy, shots, 0, Rank * 3f + 2f, kCircle2, kPurple);
    }
}
