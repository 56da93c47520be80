using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>What the grades of several bosses are made of.</summary>
public abstract partial class GmBossBehavior
{
    protected const VclActionTimingMode kSmooth = VclActionTimingMode.kEaseInEaseOut;

    private const int kBallSpin = -307;
    private const int kRumbleEvery = 20;
    private const float kNever1 = 10000f; // the core burns while it breaks up, but it doesn't burst
    private const float kNever2 = 999999f;

    /// <summary>A new ball leaves the core and takes a place among its parts.</summary>
    protected GmEnemy RevivalBall(int index, GmEnemyType enemy_type, Vector2 to_pos, float duration, float scale)
    {
        GmEnemy ball = RevivalBall(index, enemy_type, m_boss.GetGlobalPos2f(), scale, new GmEnemyCreateSpecWork(duration));
        ball.RunAction(ball.ActionMoveTo(to_pos, duration, kSmooth));
        return ball;
    }

    /// <summary>A new ball appears at its own place. Nobody can hit it before <see cref="ActivateParts"/>.</summary>
    protected GmEnemy RevivalBall(
        int index, GmEnemyType enemy_type, Vector2 pos, float scale, GmEnemyCreateSpecWork work = default)
    {
        GmEnemy ball = GmWorld.Instance.CreateEnemy(
            new GMS_ENEMY_CREATE_SPEC { m_type = enemy_type, m_pos = pos, m_work = work });
        m_boss.AssignParts(ball, index);
        GmBoss.DressBall(ball, scale);
        ball.RotationVel = kBallSpin;
        ball.BackGlowAngleVel = -2 * kBallSpin;
        ball.Update(0f);
        return ball;
    }

    /// <summary>It breaks off. A part that is on its way already isn't sent again.</summary>
    protected static void SendAway(GmEnemy parts)
    {
        if (parts.IsDead || parts.IsRemoving || parts.Behavior!.State == StgObjBehaviorStateType.kDisappear) return;
        parts.Behavior.ChangeState(StgObjBehaviorStateType.kDisappear);
    }

    /// <summary>While the boss breaks up it burns, and for so many frames blows come again and again.</summary>
    protected void Rumble(float elapsed, float frames)
    {
        PlayBlows(frames);
        GmEmyBehaviorFunctions.UpdateDeadExplosion(m_boss, elapsed, kNever1, kNever2);
    }

    protected void PlayBlows(float frames)
    {
        if (m_state_time < frames && IsBetweenMultipleTime(kRumbleEvery)) CmnSound.PlaySe(CmnSeType.kEnemyDestroyedM1);
    }

    /// <summary>It hovers up and down; the speed is an angle a frame, and so is where the swing begins.</summary>
    protected void Bob(float elapsed, float height, float speed, int from = 0)
    {
        Vector2 pos = m_boss.GetLocalPos2f();
        pos.Y += height * VclMath.Cos((int)(speed * m_state_time) + from) * elapsed;
        m_boss.SetLocalPos2f(pos);
    }

    /// <summary>
    /// A winding way around the core, which grows out of it: an ellipse at first, whose height swings, faster and faster.
    /// </summary>
    protected static Vector2 WindAround(float time, float growFrames)
    {
        const float width = 120f;
        const float height = 60f;
        const float speed = 1683f;
        float size = MathF.Min(time / growFrames, 1f);
        int angle = (int)(time * speed);
        float swing = VclMath.Sin((int)(angle * 0.0025f));
        int tilt = (int)(swing * angle * 0.23f);
        return new Vector2(
            size * width * VclMath.Cos(angle), size * height * VclMath.Sin(angle) * VclMath.Cos(tilt));
    }

    // Steps of timelines

    protected static void Stop(GmEnemy core) => core.SetVelAndAcc(Vec2f.Zero, Vec2f.Zero);

    protected static void Announce(GmEnemy core) => Announce(GeCameraEffectType.kRandomShakeS, 10f);

    protected static void Announce(GeCameraEffectType shake, float frames)
    {
        Shake(shake, frames);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2_2);
    }

    protected static void Shake(GeCameraEffectType type, float frames) =>
        StgKit.SetCameraEffect(type, frames, isHudShake: false);

    /// <summary>Two circles stay with the core for a moment.</summary>
    protected static void Ring(GmEnemy core)
    {
        AttachVfx(core, GmVfxType.kCircleReverseM);
        AttachVfx(core, GmVfxType.kCircleCloseReverseM);
    }

    protected static void AttachVfx(GmEnemy core, GmVfxType type) =>
        GmWorld.Instance.CreateVfx(type, Vec2f.Zero, core).Attr |= StgObject.Attribute.kParentSyncMove;
}
