using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>What debris shares: it flies over the ship without touching it.</summary>
internal static class GmEmySpec_OB
{
    private static readonly Color4f kBaseColor = new(0.1f, 0.9f, 0.7f, 0.6f);
    private static readonly Color4f kSpreadColor = new(0.01802242f, 0.4245283f, 0.3209092f, 1f);

    /// <summary>Nobody is asked to shoot all of it.</summary>
    public static EnemyKind Debris(int life, int trueLife) =>
        Small(Look.kOB, life, trueLife).With(GmEmySpecFlag.kNotCountDestructionRate);

    public static void Fall(GmEnemy enemy)
    {
        enemy.Color = kBaseColor;
        enemy.SubColor = Color4f.White;
        enemy.SpreadColor = kSpreadColor;
        enemy.RotationVel = GmEmySpec_OA.DrawSpin();
        enemy.IsHarmless = true;
        enemy.BackGlowSize = Vec2f.New(50f);
        enemy.BackGlowAlpha = 0.75f;
    }
}
