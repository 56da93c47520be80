/*
 * Holds the look, entrance and orbiter release that the H stations share. Their SetupAppear calls
 * SetupLook first, then runs the timeline from ComeDown; H02 also releases orbiters while it
 * descends.
 */
using Quorvane.Audio;
using Quorvane.Stg;
using static Quorvane.Game.EnemyWords;

namespace Quorvane.Game;

/// <summary>
/// What the turning stations share. Their shots leave as they are turned, so the ship has to go round with them. None takes
/// orders.
/// </summary>
internal static class GmEmySpec_H
{
    public const int kFacingDown = VclMath.kAngle180;
    public const int kSpin = 99;
    public const float kGlow = 0.85f;

    private const int kGlowAngle = VclMath.kAngle360 / 12;

    private const StgObject.Attribute kCageBonds = StgObject.Attribute.kParentSyncDead |
        StgObject.Attribute.kParentSyncDisappear | StgObject.Attribute.kParentSyncRemoveDisappear;

    private static readonly Color4f kBaseColor = new(1f, 0.7613379f, 0.2971698f, 0.3f);
    private static readonly Color4f kSpreadColor = new(0.6226415f, 0.4104564f, 0f, 1f);

    public static void SetupLook(GmEnemy enemy)
    {
        enemy.Color = kBaseColor;
        enemy.SubColor = GmEmySpecDef.kGmEmySubColor;
        enemy.SpreadColor = kSpreadColor;
        enemy.Rotation = kFacingDown;
        enemy.RotationVel = kSpin;
        enemy.BackGlowAlpha = kGlow;
        enemy.BackGlowAngle = kGlowAngle;
    }

    /// <summary>
    /// Fade and descent both take 60 frames, side by side. The timeline is returned unstarted so
    /// that callers can append steps, and they must call Run.
    /// </summary>
    public static Timeline ComeDown(GmEnemy enemy, float way) => Timeline.Of(enemy)
        .FadeIn(1.2f, 0.65f, 60f).Meanwhile.MoveBy(0f, way, 60f, VclActionTimingMode.kEaseInEaseOut);

    /// <summary>Evenly along their loops (G03).</summary>
    public static void ReleaseOrbiters(GmEnemy enemy, int count)
    {
        const float loopFrames = 49f;
        CmnSound.PlaySe(CmnSeType.kEnemyAppear);
        for (int i = 0; i < count; i++)
        {
            // The float cast avoids integer division, which would start each orbiter at 0.
            // Dividing by count keeps the last start short of 49: three orbiters get 0, about 16.3
            // and 32.7. A count of 0 only plays the sound.
            var along = new GmEnemyCreateSpecWork((float)i / count * loopFrames);
            SpawnOn(enemy, GmEnemyType.kG03, Vec2f.Zero, kCageBonds, along);
        }
    }
}
