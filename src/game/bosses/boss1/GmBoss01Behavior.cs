using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// What all grades of the first boss share. By itself it is a grade without an attack, which ends at once: so a core with a
/// life too many can't stay for ever.
/// </summary>
public class GmBoss01Behavior(StgObject obj) : GmBossBehavior(obj)
{
    protected const GmBoss01PartsType kBall00 = GmBoss01PartsType.kBall00;
    protected const GmBoss01PartsType kBall01 = GmBoss01PartsType.kBall01;

    private const int kBallSpin = -307;
    private const float kRumbleFrames = 240f;
    private const int kRumbleEvery = 20;
    private const float kNever1 = 10000f; // the core burns while it breaks up, but it doesn't burst
    private const float kNever2 = 999999f;

    protected static float CenterX => StgEnvironment.WorldCenterX;

    protected GmBoss01 Core => (GmBoss01)m_boss;

    /// <summary>Frames until the core gives the grade up by itself.</summary>
    protected virtual float LifeTime => 0f;

    protected override void SetupAppear()
    {
        base.SetupAppear();
        Stop(m_boss);
        m_boss.Color = GmBoss01.kBodyColor;
        m_boss.SubColor = GmEmySpecDef.kGmEmySubColor;
    }

    protected override bool UpdateNormal(float elapsed)
    {
        if (m_state_time > LifeTime) m_boss.Suicide();
        return false;
    }

    protected override bool UpdateDisappear(float elapsed)
    {
        if (m_state_time < kRumbleFrames && IsBetweenMultipleTime(kRumbleEvery)) CmnSound.PlaySe(CmnSeType.kEnemyDestroyedM1);
        GmEmyBehaviorFunctions.UpdateDeadExplosion(m_boss, elapsed, kNever1, kNever2);
        return base.UpdateDisappear(elapsed);
    }

    protected override void SetupDead()
    {
        if (m_boss.Rest == 1)
        {
            SendAway(kBall00);
            SendAway(kBall01);
        }
        base.SetupDead();
    }

    /// <summary>A new ball leaves the core on its line.</summary>
    protected GmEnemy RevivalParts(
        GmBoss01PartsType type, GmEnemyType enemy_type, Vector2 to_pos, float duration, float scale = 1f)
    {
        GmEnemy ball = GmWorld.Instance.CreateEnemy(new GMS_ENEMY_CREATE_SPEC
        {
            m_type = enemy_type,
            m_pos = m_boss.GetGlobalPos2f(),
            m_work = new GmEnemyCreateSpecWork(duration),
        });
        m_boss.AssignParts(ball, (int)type);
        GmBoss01.DressBall(ball, scale);
        ball.RotationVel = kBallSpin;
        ball.BackGlowAngleVel = -2 * kBallSpin;
        ball.Update(0f);
        ball.RunAction(ball.ActionMoveTo(to_pos, duration, VclActionTimingMode.kEaseInEaseOut));
        Core.SetDrawLine(true, type);
        return ball;
    }

    /// <summary>Core and balls can be hit and hurt from now on.</summary>
    protected void JoinBattle()
    {
        ActivateParts((int)kBall00, is_harmless: false, is_reset_score_rank_frame: true);
        ActivateParts((int)kBall01, is_harmless: false, is_reset_score_rank_frame: true);
        m_boss.IsHarmless = false;
        m_boss.IsInvincible = false;
        Announce(m_boss);
    }

    /// <summary>A living ball falls off. One that is on its way already isn't sent again.</summary>
    protected void SendAway(GmBoss01PartsType type)
    {
        GmEnemy ball = Core.GetBall(type);
        if (ball.IsDead || ball.IsRemoving) return;
        Core.LetGo(type);
        if (ball.Behavior!.State != StgObjBehaviorStateType.kDisappear)
            ball.Behavior.ChangeState(StgObjBehaviorStateType.kDisappear);
    }

    /// <summary>It hovers up and down; the speed is an angle a frame.</summary>
    protected void Bob(float elapsed, float height, float speed)
    {
        Vector2 pos = m_boss.GetLocalPos2f();
        pos.Y += height * VclMath.Cos((int)(speed * m_state_time)) * elapsed;
        m_boss.SetLocalPos2f(pos);
    }

    // Steps of its timelines

    protected static void Stop(GmEnemy core) => core.SetVelAndAcc(Vec2f.Zero, Vec2f.Zero);

    protected static void Announce(GmEnemy core)
    {
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeS, 10f, isHudShake: false);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2_2);
    }

    /// <summary>Two circles stay with the core for a moment.</summary>
    protected static void Ring(GmEnemy core)
    {
        AttachVfx(core, GmVfxType.kCircleReverseM);
        AttachVfx(core, GmVfxType.kCircleCloseReverseM);
    }

    protected static void AttachVfx(GmEnemy core, GmVfxType type) =>
        GmWorld.Instance.CreateVfx(type, Vec2f.Zero, core).Attr |= StgObject.Attribute.kParentSyncMove;
}
