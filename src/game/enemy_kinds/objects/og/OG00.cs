using Quorvane.Content;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.Blocks;
using static Quorvane.Game.GmEmySpec_OG;
using static Quorvane.Game.GroundObjects;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// The crate, a harder block. OG03 is a weaker one in walls; OG04 and OG05 have one bar and two, and last longer.
/// </summary>
internal static class OG00
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [GmEnemyType.kOG00] = Scenery(Look.kOG, life: 110, trueLife: 160),
        [GmEnemyType.kOG03] = Scenery(Look.kOG, life: 90, trueLife: 130),
        [GmEnemyType.kOG04] = Obstacle(Look.kOG04, life: 150, trueLife: 220).Drops(3, 1),
        [GmEnemyType.kOG05] = Obstacle(Look.kOG05, life: 320, trueLife: 460).Drops(4, 2),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OG00 = new(
        SetupCrate, null, SlideAsOrdered, LieOnGround, SetupDead);

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OG03 = kEnemyBehavior_OG00;
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OG04 = kEnemyBehavior_OG00;
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OG05 = kEnemyBehavior_OG00;

    private static void SetupDead(GmEnemy enemy)
    {
        CreateVfxOnGround(enemy, GmVfxType.kCircleReverseS);
        GmVfxHelper.CreateHitHexVfx(enemy.GetGlobalPos2f());
        Timeline.Of(enemy).Wait(kBreakFrames).Run();
    }
}
