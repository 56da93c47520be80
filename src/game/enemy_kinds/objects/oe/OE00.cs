using Quorvane.Content;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GroundObjects;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>A slab with a lamp that lies on the ground.</summary>
internal static class OE00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kOE00] = Scenery(Look.kOE, life: 40, trueLife: 60),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OE00 = new(OC00.SetupAppear, update_dead: Burst);
}
