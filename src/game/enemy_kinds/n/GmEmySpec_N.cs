/*
 * Builds a hunter from the shared routines of GmEmySpec_K, adding its own colours, a short
 * flash-in and the two speeds of its chase.
 */
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>The hunters: flying bombs (K02) that never burst. Fire holds them up.</summary>
public static class GmEmySpec_N
{
    private static readonly Color4f N_kBaseColor = new(0.5f, 0f, 1f, 1f);
    private static readonly Color4f N_kSpreadColor = new(0.2f, 0f, 0.5f, 1f);

    /// <summary>
    /// The null leaves the normal phase without a setup, and naming update_dead leaves the dead
    /// setup at its default.
    /// </summary>
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_N00 = new(
        SetupAppear_N00, GmEmySpec_K.GrowInAhead, null, UpdateNormal_N00, update_dead: EnemyWords.Burst);

    private static void SetupAppear_N00(GmEnemy enemy)
    {
        GmEmySpec_K.SetupLook(enemy, N_kBaseColor, N_kSpreadColor, glow: 1f);
        Timeline.Of(enemy).FlashIn(0.02f, 0.5f, 15f).Run();
    }

    private static bool UpdateNormal_N00(GmEnemy enemy, float elapsed) =>
        GmEmySpec_K.Hunt(enemy, elapsed, speed: 2.5f, speedUnderFire: 1.25f, Color4f.Blue);
}
