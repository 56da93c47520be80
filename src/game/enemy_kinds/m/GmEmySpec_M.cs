/*
 * Dresses, arms and moves the carriers. A middling one calls SetupLook, then MountPair, and turns
 * with AimWithin while it fires. A great one starts with Gather, whose timeline mounts the guns
 * through a callback; UpdateGathering reports when that timeline has ended, Hang sways and aims,
 * and SinkAsWreck clears the shots.
 */
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;

namespace Quorvane.Game;

/// <summary>
/// What the carriers of guns share. The middling ones sweep in, fire and leave; the great ones stand in the field for half a
/// minute and longer, until they destroy themselves. None takes orders.
/// </summary>
internal static class GmEmySpec_M
{
    public const int kFacingDown = VclMath.kAngle180;
    public const int kEndless = BulletEmitterBLA.kEndless;
    public const int kPasses = 3;

    private const StgObject.Attribute kGunBonds =
        StgObject.Attribute.kParentSyncDeadDisappear | StgObject.Attribute.kParentSyncDisappear;

    private static readonly Vector2 kShoulder = new(55f, -30f);

    private static readonly Color4f kBaseColor = new(1f, 0.8f, 0f, 0.3f);
    private static readonly Color4f kSpreadColor = new(0.509434f, 0.4062687f, 0.0264329f, 1f);
    private static readonly Color4f kSparkColor = new(0.8f, 0f, 0.2f, 0.75f);

    public static void SetupLook(GmEnemy enemy)
    {
        enemy.Color = kBaseColor;
        enemy.SubColor = GmEmySpecDef.kGmEmySubColor;
        enemy.SpreadColor = kSpreadColor;
        enemy.Rotation = kFacingDown;
        enemy.BackGlowAlpha = 0.85f;
        enemy.BackGlowAngle = VclMath.kAngle360 / 12;
    }

    /// <summary>
    /// Both guns take the carrier's present rotation, so SetupLook must have run. They sit at (55,
    /// -30) and (-55, -30).
    /// </summary>
    public static void MountPair(GmEnemy enemy, GmEnemyType gun)
    {
        const StgObject.Attribute bonds = kGunBonds | StgObject.Attribute.kParentSyncRemoveDisappear;
        SpawnOn(enemy, gun, kShoulder, bonds, rotation: enemy.Rotation);
        SpawnOn(enemy, gun, kShoulder with { X = -kShoulder.X }, bonds, rotation: enemy.Rotation);
    }

    /// <summary>
    /// The aim stays within turn to either side of straight down. The result is always false, so an
    /// update can return it, as Hang does.
    /// </summary>
    public static bool AimWithin(GmEnemy enemy, float elapsed, int step, int turn, float rate)
    {
        AimBetween(enemy, elapsed, step, kFacingDown - turn, kFacingDown + turn, rate);
        return false;
    }

    // The great ones gather out of a storm of sparks, and their guns slide out of them.

    public static void Gather(GmEnemy enemy, VclActionBlockType<GmEnemy> mountGuns)
    {
        // Comes first, because it sets the same three colours that are replaced below.
        SetupLook(enemy);
        enemy.Color = kSparkColor;
        enemy.SubColor = new Color4f(0f, 0.1f, 0.1f, 1f);
        enemy.SpreadColor = new Color4f(1f, 0f, 0.5f, 1f);
        enemy.Scale = enemy.ScaleOrigin = Vec2f.New(0.6f);
        ScalePolySprite(enemy, 0.6f);
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeS, 180f, isHudShake: false);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear);
        enemy.Alpha = enemy.SubAlpha = 0f;

        VclAction fade = enemy.ActionAllAlphaTo(1f, 120f);
        fade.TimingMode = VclActionTimingMode.kEaseInEaseOut;
        // The guns come after the wait of 60 and the fade of 120, together as long as the shake.
        // The last wait holds UpdateGathering back for 60 more.
        Timeline.Of(enemy)
            .Wait(60f)
            .Then(fade)
            .Do(mountGuns)
            .Wait(60f)
            .Run();
    }

    public static bool UpdateGathering(GmEnemy enemy, float elapsed)
    {
        ThrowSparks(enemy);
        return enemy.Behavior!.IsEndAction();
    }

    /// <summary>They slide out to both sides and begin to fire one after the other.</summary>
    public static void MountLargePair(
        GmEnemy enemy, GmEnemyType gun, float x, float y, float scale, float waitRight = 0f, float waitLeft = 0f)
    {
        // Both start at the carrier's middle; place, scale and wait travel in the work values,
        // with x negated for the second.
        SpawnOn(enemy, gun, Vec2f.Zero, kGunBonds, new GmEnemyCreateSpecWork(x, y, scale, waitRight));
        SpawnOn(enemy, gun, Vec2f.Zero, kGunBonds, new GmEnemyCreateSpecWork(-x, y, scale, waitLeft));
    }

    public static void Arrive()
    {
        ShakeOnce();
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2_2);
    }

    public static bool Hang(GmEnemy enemy, float elapsed)
    {
        // This is a step added to the present position, not a place, so other movement is kept.
        float bob = -0.1f * VclMath.Sin((int)(enemy.Behavior!.StateTime * 500f)) * elapsed;
        enemy.SetLocalPos2f(enemy.GetLocalPos2f() + new Vector2(0f, bob));
        ThrowSparks(enemy);
        return AimWithin(enemy, elapsed, 256, 1024, rate: 0.05f);
    }

    public static void SinkAsWreck(GmEnemy enemy)
    {
        FallAside(enemy, 8, 0.0004f, 0.0005f);
        // Shots become items before the wipe; the other way round none would be left to turn.
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
        StgKit.VanishEnemyBulletAll(isForce: true);
    }

    /// <summary>A cloud that draws together while the carrier appears.</summary>
    private static void ThrowSparks(GmEnemy enemy)
    {
        const float near = 70f;
        StgObjBehavior behavior = enemy.Behavior!;
        if (behavior.StateTime != 0f && !behavior.IsBetweenMultipleTime(1)) return;
        // While the carrier appears, the radius shrinks from 200 at time 0 through 130 at 40 to 70
        // at about 74, and stays there.
        float radius = behavior.State == StgObjBehaviorStateType.kAppear
            ? MathF.Max(near, 200f - 1.75f * behavior.StateTime)
            : near;
        CloudParticle(enemy, radius, kSparkColor);
    }

    public static void ShakeOnce() => StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeM, 15f, isHudShake: false);
}
