/*
 * Flies a missile along a quadratic curve towards a point chosen once, when it appears.
 * SetupAppear lays out the curve, and UpdateNormal steers along it for 30 frames, then lets the
 * last velocity carry the missile on. The phase ends at the explosion time or when the missile
 * leaves the field after homing. The inherited disappearing phase then makes the explosion, to
 * which a bomb adds shaking, slowed time and flashes.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// A missile: it swings from where it points to where its target was, and goes on from there until it explodes.
/// </summary>
public sealed class GmPlyBltHomingExplosiveBehavior : GmPlyBltBehavior
{
    private const float kHomingTime = 30f;
    private const float kFastestMove = 12f;
    private const float kFreeProgress = 0.25f; // in which it may be faster

    private static readonly Vector2 kNoTargetPos = new(160f, 0f);
    private static readonly Color4f kColor1 = new(0.65f, 0.95f, 1f, 1f);
    private static readonly Color4f kColor2 = new(0f, 1f, 1f, 0.5f);

    private float m_explode_time;
    private Vector2 m_explosion_size;

    // The curve: its start, the point it leans towards, and its end.
    private Vector2 m_bezier_v1;
    private Vector2 m_bezier_v2;
    private Vector2 m_target_pos;

    /// <summary>
    /// The size is read only for the flashes of a bomb, so other missiles can leave it out.
    /// </summary>
    public void SetExplosion(float time, Vector2 size = default)
    {
        m_explode_time = time;
        m_explosion_size = size;
    }

    protected override void SetupAppear()
    {
        m_bezier_v1 = m_obj.GetGlobalPos2f();
        // Where the missile would be after the homing time if it flew straight on. Leaning towards
        // this point makes the curve start in the direction of flight.
        m_bezier_v2 = m_bezier_v1 + m_obj.Vel * kHomingTime;
        // The curve may swing outside the field, so the range check is held off until homing is
        // over.
        m_obj.Attr |= StgObject.Attribute.kNotOutOfRange;
        Target = StgKit.FindNearestEnemy(m_bezier_v1, GmWorld.Instance.Player.HomingFindNearestEnemyCondition);
        // Only the position is kept. A target that moves or dies later doesn't change the curve.
        m_target_pos = m_target?.GetCollisionBasePos() ?? kNoTargetPos;
    }

    protected override void SetupNormal()
    {
    }

    protected override bool UpdateNormal(float elapsed)
    {
        if (m_is_bomb)
        {
            float radius = m_obj.Scale.X * m_obj.DrawEntity!.m_size.X / 2f;
            StgKit.VanishEnemyBulletByBomb(m_obj.GetGlobalPos2f(), radius, (int)GmStatsBulletCancelType.kBomb);
        }
        // Tested before the homing, so a short explosion time can end the flight while still on
        // the curve.
        if (m_state_time >= m_explode_time) return true;
        float progress = m_state_time / kHomingTime;
        if (progress >= 1f)
        {
            m_obj.Attr &= ~StgObject.Attribute.kNotOutOfRange;
            return IsLeaving();
        }
        Steer(progress);
        return false;
    }

    protected override void SetupDisappear()
    {
        base.SetupDisappear();
        if (m_is_bomb) ShakeWorld();
    }

    private void Steer(float progress)
    {
        // The way to the curve's next point becomes the velocity, which would cover it in one
        // frame. After a quarter of the homing it is held to 12; the missile then lags, and later
        // calls aim from where it really is.
        Vector2 way = GeBezier.Quadratic(Ease(progress), m_bezier_v1, m_bezier_v2, m_target_pos) - m_obj.GetLocalPos2f();
        // Keeps the old velocity, so that the missile doesn't stop on the spot.
        if (way.IsZero()) return;
        bool isTooFast = progress > kFreeProgress && way.Length() >= kFastestMove;
        m_obj.Vel = isTooFast ? Vec2f.CalcVector(Vec2f.Zero, way, kFastestMove) : way;
    }

    /// <summary>Hurries off, hangs in the air, and strikes.</summary>
    private static float Ease(float progress)
    {
        float k = 2f * progress - 1f;
        float c = 0.5f - VclMath.Cos((int)(progress * VclMath.kAngle180)) * 0.5f;
        // The mean of a cubic and a squared cosine curve. Progress 0 gives 0, 0.5 gives (0.5 +
        // 0.25) / 2 = 0.375, and 1 gives 1, so the path begins and ends exactly on its end points.
        return (k * k * k * 0.5f + 0.5f + c * c) * 0.5f;
    }

    private bool IsLeaving()
    {
        Vector2 pos = m_obj.GetLocalPos2f();
        Vector2 vel = m_obj.Vel;
        Vector2 size = SysScreen.kGameWorldMainSize;
        // Being outside isn't enough: at X = -5 with a velocity of 3 the missile is coming back
        // and lives on.
        return (pos.X < 0f && vel.X < 0f) || (pos.X > size.X && vel.X > 0f) ||
            (pos.Y < 0f && vel.Y < 0f) || (pos.Y > size.Y && vel.Y > 0f);
    }

    private void ShakeWorld()
    {
        const float shakeTime = 30f;
        // A slowdown that is already running is left as it is.
        if (StgKit.GetTimeRateRemaining() <= 0f) StgKit.SetTimeRate(0.5f, shakeTime, player: true);
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeL, shakeTime, isHudShake: false);
        Vector2 pos = m_obj.GetGlobalPos2f();
        GmVfxHelper.CreateCircleReverseAndDistortion(
            pos, 40f, 30f, 220f, 0f, 220f, attr: 0, withHexMask: false, isPrior: false);
        CreateFlash(GmVfxType.kHexReverse, pos, kColor1, 0.4f);
        CreateFlash(GmVfxType.kFillCircle, pos, kColor2, 0.5f);
    }

    private void CreateFlash(GmVfxType type, Vector2 pos, Color4f color, float size)
    {
        GmVfx vfx = GmWorld.Instance.CreateVfx(type, pos);
        vfx.Color = color;
        vfx.Scale = m_explosion_size * size;
        vfx.SetLifeTime(5f);
    }
}
