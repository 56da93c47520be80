using Quorvane.Content;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GroundObjects;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>A cracked slab that lies on the ground. No stage uses it any more.</summary>
internal static class OD00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.x_kOD00] = Scenery(Look.kOD, life: 24, trueLife: 36),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OD00 = new(PaintAsGround, update_dead: Burst);
}
