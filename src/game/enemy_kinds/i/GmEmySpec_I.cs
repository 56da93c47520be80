/*
 * Holds the look, entry and aiming that the rocket kinds build on. Dive and FaceShip serve as the
 * appear and normal steps of kinds that point at the ship, while others call SetupLook and then
 * set their own motion.
 */
using Quorvane.Stg;
using static Quorvane.Game.GmEmyBehaviorFunctions;

namespace Quorvane.Game;

/// <summary>What the rockets share. They rush in, fire once or twice and are gone, so they die quickly.</summary>
internal static class GmEmySpec_I
{
    public const int kFacingDown = VclMath.kAngle180;

    private const int kGlowAngle = VclMath.kAngle360 / 12;

    /// <summary>
    /// At rotation 0 a rocket points up, toward negative y, so the nose lies 35 above the centre.
    /// </summary>
    public static readonly Vector2 kNose = new(0f, -35f);

    private static readonly Color4f kBaseColor = new(1f, 0f, 0f, 0.3f);
    private static readonly Color4f kSpreadColor = new(0.4339623f, 0f, 0f, 1f);

    public static void SetupLook(GmEnemy enemy)
    {
        enemy.Color = kBaseColor;
        enemy.SubColor = GmEmySpecDef.kGmEmySubColor;
        enemy.SpreadColor = kSpreadColor;
        enemy.Rotation = kFacingDown;
        enemy.BackGlowAlpha = 1f;
        enemy.BackGlowAngle = kGlowAngle;
    }

    /// <summary>With the nose on the ship.</summary>
    public static void Dive(GmEnemy enemy)
    {
        // SetupLook must come first, since it turns the rocket to face down and would undo the aim
        // below. The aim changes the rotation alone; the velocity stays straight down.
        SetupLook(enemy);
        enemy.Vel = new Vector2(0f, 7f);
        enemy.Rotation = StgKit.CalcToEnemyTargetAngle(enemy.GetGlobalPos2f());
        Timeline.Of(enemy).FlashIn(0.4f, 0.35f, 10f).Run();
    }

    public static bool FaceShip(GmEnemy enemy, float elapsed)
    {
        // The limit is the same to both sides of straight down, so the nose cannot follow a ship
        // that is behind the rocket.
        const int mostAside = 14336;
        AimBetween(enemy, elapsed, 1792, kFacingDown - mostAside, kFacingDown + mostAside, rate: 0.2f);
        return false;
    }

    public static bool ExplodeSoon(GmEnemy enemy, float elapsed) => UpdateDeadExplosionSmall(enemy, elapsed, 40f, 60f);
}
