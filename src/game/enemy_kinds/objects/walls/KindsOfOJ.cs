using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.GmEnemyType;

namespace Quorvane.Game;

/// <summary>Hearts of walls. An OJ01 with the id 3 leaves a bomb in the block behind it.</summary>
internal static class KindsOfOJ
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kOJ00] = Heart(life: 200, trueLife: 290).Usually(Wall(BlockWall.kPylon)),
        [kOJ01] = Heart(life: 260, trueLife: 380).Usually(Wall(BlockWall.kRing)),
    };

    /// <summary>Turned by some degrees, and turning on by so many in a frame. A ring of OJ01 sways to one side first.</summary>
    public static EnemyOrders Wall(BlockWall form, float degrees = 0f, float turn = 0f, bool isLeftFirst = false) => new(
        [(float)form, degrees, turn, isLeftFirst ? 1f : 0f], [(float)Mirror(form), 360f - degrees, -turn, isLeftFirst ? 0f : 1f]);

    private static BlockWall Mirror(BlockWall form) => form switch
    {
        BlockWall.kArmoredLeft => BlockWall.kArmoredRight,
        BlockWall.kArmoredRight => BlockWall.kArmoredLeft,
        _ => form,
    };

    private static EnemyKind Heart(int life, int trueLife) => Small(GmEmyAppearanceType.kOJ, life, trueLife)
        .Drops(4, 2).Sounds(Audio.CmnSeType.kNone).In(GmEmyDrawingPriority.kLowest).With(GmEmySpecFlag.kPlaceItemOnGround);
}
