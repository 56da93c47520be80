/*
 * Gives the wheels a common look, spin and size. A wheel calls SetupLook first while it appears,
 * then sets its own velocity and may replace colour, angle or spin. Fall starts the wreck's fall.
 */
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;

namespace Quorvane.Game;

/// <summary>What the wheels share. They sink evenly and spin, and most answer when they die high on the screen.</summary>
internal static class GmEmySpec_L
{
    public const float kSinkSpeed = 2f;

    private const int kSpin = -147;

    private static readonly Vector2 kGlowSize = new(180f, 180f);
    private static readonly Color4f kBaseColor = new(0f, 1f, 1f, 0.3f);
    private static readonly Color4f kSpreadColor = new(0.01201495f, 0.5f, 0.5f, 1f);

    public static void SetupLook(GmEnemy enemy)
    {
        enemy.Color = kBaseColor;
        enemy.SubColor = GmEmySpecDef.kGmEmySubColor;
        enemy.SpreadColor = kSpreadColor;
        enemy.Rotation = GmRandom.RandiBound(0, VclMath.kAngle360 - 1);
        enemy.RotationVel = kSpin;
        SetSize(enemy, 0.5f);
        enemy.BackGlowAlpha = 0.85f;
        enemy.BackGlowSize = kGlowSize;
    }

    /// <summary>
    /// L01 and L02 call this first in their SetupDead, before they decide about a last shot.
    /// </summary>
    public static void Fall(GmEnemy enemy) => FallAside(enemy, 8, 0.005f, 0.007f);
}
