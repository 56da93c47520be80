using Quorvane.Content;
using static Quorvane.Game.GroundObjects;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>A block on a belt. It looks like a piece of a ring (OK00) and does what plain blocks do.</summary>
internal static class OK03
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kOK03] = Scenery(Look.kOK, life: 70, trueLife: 100),
    };

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OK03 = OF00.kEnemyBehavior_OF00;
}
