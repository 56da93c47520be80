using Quorvane.Stg;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;

namespace Quorvane.Game;

/// <summary>
/// What the cruisers share. They sink into the field, turn a little after the ship while they fire, and leave upward. Some are
/// followed by a necklace of satellites (A09), and all enemy shots end with them.
/// </summary>
internal static class GmEmySpec_D
{
    public const int kFacingDown = VclMath.kAngle180;
    public const int kTurnRange = 5120; // to each side
    public const float kSatelliteTurn = 600f; // angle per frame
    public const float kBarrel = -30f; // from the side muzzles ahead to the ends of the barrels

    private const float kGlow = 0.85f;
    private const int kGlowSpin = 99;
    private const int kTurnStep = 1536;

    public static readonly Vector2 kNose = new(0f, -35f);

    private static readonly Color4f kBaseColor = new(1f, 0.1f, 0.6f, 0.3f);
    private static readonly Color4f kSpreadColor = new(0.7075472f, 0f, 0.4245286f, 1f);
    private static readonly Color4f kViolet = new(1f, 0f, 1f, 1f);
    private static readonly Color4f kVioletSpread = new(0.5754717f, 0f, 0.5754717f, 1f);

    public static void SetupLook(GmEnemy enemy) => SetupLook(enemy, kBaseColor, kSpreadColor);

    public static void SetupVioletLook(GmEnemy enemy) => SetupLook(enemy, kViolet, kVioletSpread);

    public static void SetupLook(GmEnemy enemy, Color4f color, Color4f spreadColor)
    {
        enemy.Color = color;
        enemy.SubColor = GmEmySpecDef.kGmEmySubColor;
        enemy.SpreadColor = spreadColor;
        enemy.Rotation = kFacingDown;
        enemy.BackGlowAlpha = kGlow;
        enemy.BackGlowAngle = 0;
        enemy.BackGlowAngleVel = kGlowSpin;
    }

    public static void SinkIn(GmEnemy enemy, float scale, float frames) => Timeline.Of(enemy)
        .FadeIn(1f, scale, frames).Meanwhile.MoveBy(0f, 200f, frames, VclActionTimingMode.kEaseInEaseOut)
        .Run();

    public static void TurnAfterShip(GmEnemy enemy, float elapsed, int range = kTurnRange) =>
        AimBetween(enemy, elapsed, kTurnStep, kFacingDown - range, kFacingDown + range, rate: 0.1f);

    public static Timeline FireBoth(Timeline timeline, GmBlaType script, float x, float y, int repeat = 1) => timeline
        .Fire(script, repeat, new Vector2(x, y))
        .Fire(script, repeat, new Vector2(-x, y));

    /// <summary>Every frame: two at a time, on opposite sides.</summary>
    public static void ReleaseSatellites(
        GmEnemy enemy, int every, float until, float otherRadius = 90f, float otherTurn = -kSatelliteTurn)
    {
        const float angle = 26624f;
        StgObjBehavior behavior = enemy.Behavior!;
        if (behavior.StateTime >= until || !behavior.IsBetweenMultipleTime(every)) return;
        Vector2 pos = enemy.GetGlobalPos2f();
        Spawn(GmEnemyType.kA09, pos, new GmEnemyCreateSpecWork(60f, angle, kSatelliteTurn));
        Spawn(GmEnemyType.kA09, pos, new GmEnemyCreateSpecWork(otherRadius, angle - VclMath.kAngle180, otherTurn));
    }

    public static void Escape(GmEnemy enemy) => Leave(enemy, 0f, -0.1f);

    public static void FallWithAllShots(GmEnemy enemy)
    {
        enemy.Attr &= ~StgObject.Attribute.kRotateDir; // a wreck spins
        FallAside(enemy, 8, 0.005f, 0.007f);
        TurnShotsIntoItems(enemy, isAll: true, withFlash: false);
    }
}
