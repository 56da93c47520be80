/*
 * Gives the bombs their look, their homing flight and their burst. A kind calls SetupLook as it
 * appears, may use GrowInAhead while it grows, then FollowShip or HuntShip on its updates, and
 * ends with BurstInto. Rotation and Vel carry the heading between these steps: homing sets
 * Rotation from Vel, and HuntShip later builds Vel from that Rotation.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Stg;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;

namespace Quorvane.Game;

/// <summary>What the flying bombs and the hunters (N00) share. They come close, and the bombs burst into shots.</summary>
internal static class GmEmySpec_K
{
    private const int kTurnStep = 512;

    private static readonly Vector2 kGlowSize = new(90f, 120f);
    private static readonly Color4f kBaseColor = new(1f, 0.15f, 0f, 0.9f);
    private static readonly Color4f kSpreadColor = new(1f, 0.07f, 0f, 1f);

    public static void SetupLook(GmEnemy enemy) => SetupLook(enemy, kBaseColor, kSpreadColor, glow: 0.85f);

    /// <summary>
    /// Besides colours and size this plays the charge sound, so call it once per appearance.
    /// </summary>
    public static void SetupLook(GmEnemy enemy, Color4f color, Color4f spreadColor, float glow)
    {
        enemy.Color = color;
        enemy.SubColor = GmEmySpecDef.kGmEmySubColor;
        enemy.SpreadColor = spreadColor;
        enemy.Rotation = VclMath.kAngle180;
        SetSize(enemy, 0.5f);
        enemy.BackGlowAlpha = glow;
        enemy.BackGlowSize = kGlowSize;
        CmnSound.PlaySe(CmnSeType.kEnemyChargeEnd);
    }

    /// <summary>Facing the way that it flies.</summary>
    public static bool GrowInAhead(GmEnemy enemy, float elapsed)
    {
        // When GrowIn reports its end this returns at once, and Rotation keeps the value from the
        // call before.
        if (GrowIn(enemy, elapsed)) return true;
        enemy.Rotation = StgObject.DirToRotation(enemy.Vel);
        return false;
    }

    /// <summary>After the ship, then straight on. Under fire it shakes and is slower.</summary>
    public static bool HuntShip(GmEnemy enemy, float elapsed, float speed, float speedUnderFire, Color4f trail)
    {
        const float shake = 3f;
        DrawTrail(enemy, trail);
        // Cleared on each call, so the shake stops as soon as the attacked flag is gone.
        enemy.OffsetPos = Vec2f.Zero;
        if (enemy.HasAttr(StgObject.Attribute.kAttacked))
        {
            speed = speedUnderFire;
            enemy.OffsetPos = new Vector2(GmRandom.RandfBound(-shake, shake), GmRandom.RandfBound(-shake, shake));
        }
        // Homing lasts longer at a higher Rank: up to 80 at Rank 0, up to 180 at Rank 0.5. After
        // that Rotation is left alone here, so the heading holds while the speed can still drop
        // under fire.
        if (enemy.Behavior!.StateTime > 80f + 200f * Rank) enemy.Vel = StgObject.RotationToVec(enemy.Rotation, speed);
        else FollowShip(enemy, elapsed, speed);
        return false;
    }

    public static void FollowShip(GmEnemy enemy, float elapsed, float speed)
    {
        // Home has to come first, because Rotation is taken from the Vel that it leaves.
        Home(enemy, elapsed, speed, kTurnStep);
        enemy.Rotation = StgObject.DirToRotation(enemy.Vel);
    }

    /// <summary>All its shots leave in one frame, because then the bomb is gone.</summary>
    public static void BurstInto(GmEnemy enemy, GmBlaType shots)
    {
        // Started before Suicide, since the emitter runs on this enemy.
        enemy.RunBltEmitterBLA(shots, repeat: 1);
        enemy.Suicide();
        CmnSound.PlaySe(CmnSeType.kEnemyDestroyedM2);
    }

    private static void DrawTrail(GmEnemy enemy, Color4f color)
    {
        if (ApMain.Instance.GraphicsQuality < ApGraphicsQuality.kHigh || !enemy.Behavior!.IsBetweenMultipleTime(10)) return;
        GmParticle glow = GmWorld.Instance.CreateParticleAdd(GmParticleType.kSphere, enemy.GetGlobalPos2f());
        glow.Color = color;
        glow.LifeTime = 30f;
        glow.SetAlpha(1f, 0f);
        glow.Size = new Vector2(75f);
    }
}
