using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>What the small guns on the sides of battleships share, besides what all riding guns do (GG).</summary>
internal static class GmEmySpec_GH
{
    private static readonly Color4f kBaseColor = new(0f, 0.43f, 0.73f, 0.3f);
    private static readonly Color4f kSpreadColor = new(0f, 0.3961249f, 0.6698113f, 1f);

    public static readonly Vector2 kFarMuzzle = new(0f, -53f);

    public static EnemyKind SideGun() => Small(Look.kGH, life: 64, trueLife: 90).Drops(2);

    public static void SetupSmallLook(GmEnemy enemy) => GmEmySpec_GG.SetupLook(enemy, kBaseColor, kSpreadColor, 0.65f);
}
