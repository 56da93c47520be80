using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// What guns that ride on other enemies share, also the small ones (GH). The ship passes over them unharmed, and all but the
/// largest fade away with their carrier. Several fire side by side, so each is simple: the carrier makes the figure.
/// </summary>
internal static class GmEmySpec_GG
{
    public const int kEndless = BulletEmitterBLA.kEndless;

    private static readonly Color4f kBaseColor = new(0.6f, 0f, 0.8f, 0.3f);
    private static readonly Color4f kSpreadColor = new(0.5448113f, 0f, 0.7264151f, 1f);

    public static readonly Vector2 kLargeMuzzle = new(0f, -60f);

    public static EnemyKind Gun(int life, int trueLife) => Gun(Look.kGG, life, trueLife);

    public static EnemyKind Gun(Look look, int life, int trueLife) =>
        Middle(look, life, trueLife).Drops(3, 1).In(GmEmyDrawingPriority.kMiddle);

    public static void SetupLook(GmEnemy enemy) => SetupLook(enemy, kBaseColor, kSpreadColor, 0.8f);

    public static void SetupLook(GmEnemy enemy, Color4f color, Color4f spreadColor, float scale)
    {
        enemy.Color = color;
        enemy.SubColor = Color4f.White;
        enemy.SpreadColor = spreadColor;
        SetSize(enemy, scale);
        enemy.IsHarmless = true;
        enemy.BackGlowAngleVel = -33;
        enemy.BackGlowSize = Vec2f.New(80f);
        enemy.PauseBltEmitter = true;
        enemy.CalcGlobalPos(); // it was made before it was tied to its carrier
    }

    // Fixed: all of a ship fire in one measure of time.

    /// <summary>Frames from one side's volley to the bow's.</summary>
    public static float HalfBroadside => By(64f, 54f, 44f, 35f, 28f);

    public static bool HoldFireLow(GmEnemy enemy, float elapsed)
    {
        const float lowestToFire = 430f;
        enemy.PauseBltEmitter = enemy.GetGlobalPos2f().Y > lowestToFire;
        return false;
    }

    // Turning to the ship

    public static void AimAndFire(GmEnemy enemy, float wait, GmBlaType script, Vector2 muzzle)
    {
        enemy.PauseBltEmitter = false;
        enemy.Rotation = StgKit.CalcToEnemyTargetAngle(enemy.GetGlobalPos2f());
        Timeline.Of(enemy).Wait(wait).Fire(script, kEndless, muzzle).Run();
    }

    public static bool FollowShip(GmEnemy enemy, float elapsed)
    {
        enemy.Rotation = RotateToPlayer(enemy, elapsed, 96);
        return false;
    }

    // Turning with the carrier

    public static bool FollowCarrier(GmEnemy enemy, float elapsed)
    {
        if (enemy.ParentObj is not { } carrier) return false;
        enemy.Scale = enemy.ScaleOrigin * (carrier.Scale / carrier.ScaleOrigin);
        enemy.Rotation = carrier.Rotation;
        return false;
    }

    // Their end

    public static void BreakOff(GmEnemy enemy)
    {
        Tumble(enemy);
        Flash(enemy);
    }

    public static void Tumble(GmEnemy enemy) => FallAside(enemy, 8, 0.005f, 0.007f);

    public static void Flash(GmEnemy enemy)
    {
        GmWorld.Instance.CreateVfx(GmVfxType.kLineCircleCloseS, enemy.GetGlobalPos2f());
        GmWorld.Instance.CreateVfx(GmVfxType.kCircleReverseS, enemy.GetGlobalPos2f());
    }

    public static bool ExplodeSoon(GmEnemy enemy, float elapsed) => UpdateDeadExplosion(enemy, elapsed, 60f, 80f);

    /// <summary>With its carrier.</summary>
    public static void FadeAway(GmEnemy enemy) =>
        GmWorld.Instance.CreateVfx(GmVfxType.kLineCircleS, enemy.GetGlobalPos2f());
}
