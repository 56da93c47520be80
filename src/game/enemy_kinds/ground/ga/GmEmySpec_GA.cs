using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// What guns on the ground share: they look one way for ever, are silent low on the screen and beside the ship, and take their
/// shots with them when they break.
/// </summary>
internal static class GmEmySpec_GA
{
    private const float kLowestToFire = 380f;
    private const float kLeastDistance = 100f;
    private const float kGlowSize = 110f;

    private static readonly Color4f kBaseColor = new(0.7f, 0f, 0.25f, 0.5f);
    private static readonly Color4f kSpreadColor = new(0.713f, 0f, 0.119f, 1f);

    public static readonly Vector2 kMuzzle = new(0f, -30f);

    public static EnemyKind Gun(int life, int trueLife) => Small(Look.kGA, life, trueLife)
        .Drops(2).In(GmEmyDrawingPriority.kLowest)
        .With(GmEmySpecFlag.kPlaceItemOnGround).Usually(Face());

    /// <summary>180 is down.</summary>
    public static EnemyOrders Face(float heading = 180f) => EnemyOrders.Heading(heading);

    public static void StandOnGround(GmEnemy enemy)
    {
        enemy.Color = kBaseColor;
        enemy.SubColor = GmEmySpecDef.kGmEmySubColor;
        enemy.SpreadColor = kSpreadColor;
        SetSize(enemy, 0.5f);
        enemy.Rotation = VclMath.Deg2Ang(enemy.m_create_spec.m_work0);
        enemy.BackGlowSize = Vec2f.New(kGlowSize);
        enemy.PauseBltEmitter = true;
        PutOnGround(enemy);
    }

    public static bool HoldFireLow(GmEnemy enemy, float elapsed)
    {
        enemy.PauseBltEmitter = enemy.GetGlobalPos2f().Y > kLowestToFire || IsShipWithin(enemy, kLeastDistance);
        ReleaseFromGround(enemy);
        return false;
    }

    public static void TakeShotsAlong(GmEnemy enemy) => TurnShotsIntoItems(enemy, isAll: false, withFlash: false);
}
