using Quorvane.Content;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.Blocks;
using static Quorvane.Game.GmEmySpec_OG;
using static Quorvane.Game.GroundObjects;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>A crate that lets out what it holds (E03), unless that would come out beside the ship.</summary>
internal static class OG01
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kOG01] = Scenery(Look.kOG, life: 130, trueLife: 190),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OG01 = new(
        SetupCrate, update_normal: LieOnGround, setup_dead: SetupDead);

    private static void SetupDead(GmEnemy enemy)
    {
        const float lowestToOpen = 400f;
        CreateVfxOnGround(enemy, GmVfxType.kCircleReverseM);
        Vector2 pos = enemy.GetGlobalPos2f();
        if (pos.Y < lowestToOpen) Spawn(GmEnemyType.kE03, pos, flag: GmEmyCreateSpecFlag.kDrawingPriorityToOverPlayer3);
    }
}
