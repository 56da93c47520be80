using Quorvane.Content;
using Quorvane.Ui;
using static Quorvane.Content.EnemyKind;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>What most things on the ground share, whatever their family: its dim colours, and how they count.</summary>
internal static class GroundObjects
{
    /// <summary>Nobody is asked to shoot all of it.</summary>
    public static EnemyKind Scenery(Look look, int life, int trueLife) =>
        Obstacle(look, life, trueLife).With(GmEmySpecFlag.kNotCountDestructionRate);

    /// <summary>Worth shooting, so it counts.</summary>
    public static EnemyKind Obstacle(Look look, int life, int trueLife) => Small(look, life, trueLife)
        .WithoutGlow().In(GmEmyDrawingPriority.kLowest).With(GmEmySpecFlag.kPlaceItemOnGround);

    public static void PaintAsGround(GmEnemy enemy)
    {
        enemy.Color = CmnAppearance.kGameObjectBaseColorGround;
        enemy.SubColor = CmnAppearance.kGameObjectSubColorGround;
        enemy.SpreadColor = CmnAppearance.kGameObjectSpreadColorGround;
    }
}
