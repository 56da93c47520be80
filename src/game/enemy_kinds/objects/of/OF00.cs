/*
 * Runs three block kinds through one behaviour table. A block is painted, sized and put on the
 * ground, then SlideAsOrdered and LieOnGround handle its normal state. On death SetupDead takes it
 * off its carrier and tints it, and ShrinkAway fades it until it reports the end.
 */
using Quorvane.Content;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.Blocks;
using static Quorvane.Game.GroundObjects;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// The plain block, which walls and mazes are made of. OF01 and OF02 only look different: they can also be seen turned.
/// </summary>
internal static class OF00
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [GmEnemyType.kOF00] = Scenery(Look.kOF, life: 50, trueLife: 76),
        [GmEnemyType.kOF01] = Scenery(Look.kOF01, life: 50, trueLife: 76),
        [GmEnemyType.kOF02] = Scenery(Look.kOF01, life: 50, trueLife: 76),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OF00 = new(
        SetupAppear, null, SlideAsOrdered, LieOnGround, SetupDead, ShrinkAway);

    /// <summary>
    /// Static fields are set in the order they are written, so these two must stay below
    /// kEnemyBehavior_OF00 or they would copy an unset value.
    /// </summary>
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OF01 = kEnemyBehavior_OF00;
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OF02 = kEnemyBehavior_OF00;

    public static void SetupAppear(GmEnemy enemy)
    {
        PaintAsGround(enemy);
        SetSize(enemy, 0.53f);
        PutOnGround(enemy);
    }

    private static void SetupDead(GmEnemy enemy)
    {
        CreateVfxOnGround(enemy, GmVfxType.kCircleReverseS);
        LeaveCarrier(enemy);
        enemy.Color = new Color4f(0.5f, 1f, 1f, 1f);
    }

    private static bool ShrinkAway(GmEnemy enemy, float elapsed)
    {
        const float frames = 15f;
        float rate = MathF.Min(enemy.Behavior!.StateTime / frames, 1f);
        enemy.Alpha = enemy.SubAlpha = 1f - rate;
        // Scales from ScaleOrigin, not from the current scale, so the shrinking stays even: at
        // StateTime 6 the rate is 0.4 and 60% is left.
        enemy.Scale = enemy.ScaleOrigin * (1f - rate);
        return rate >= 1f;
    }
}
