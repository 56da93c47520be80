/*
 * Runs a grade as up to three attacks that follow the state of the two balls. SetupNormal opens
 * the fight and calls Attack; from then on UpdateNormal looks for a newly dead ball each frame,
 * and FindBrokenBall clears the emitters and hands over to AttackAfterFirstBreak or
 * AttackAfterLastBreak. Derived grades fill in these three methods. m_is_ball_dead carries the
 * progress between frames and also sets how the core hovers. SetupDisappear plays out the breaks
 * that are still missing, then lets the core sink and rest.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Game;

/// <summary>
/// The core hangs on both balls; when one breaks, the core is knocked away and swings on the other line, and when both are
/// gone it spins and fights alone.
/// </summary>
public abstract class GmBoss01BehaviorHanging(StgObject obj) : GmBoss01Behavior(obj)
{
    private const float kLifeTime = 1800f;

    /// <summary>
    /// Marks the breaks that have been answered: a dead ball whose flag is still false is work for
    /// FindBrokenBall.
    /// </summary>
    private readonly bool[] m_is_ball_dead = new bool[(int)GmBoss01PartsType.kNum];

    private float m_swing_begin;

    protected override float LifeTime => kLifeTime;

    /// <summary>At the end of the grade: how far a core without balls falls first, and for how long it sinks.</summary>
    protected virtual (float Fall, float SinkFrames) BreakUp => (0f, 90f);

    protected bool IsFirstGrade => m_boss.Grade == 1;

    protected static bool IsNormalOrHarder => Difficulty >= ApDifficulty.kNormal;

    protected static bool IsHardOrHarder => Difficulty >= ApDifficulty.kHard;

    private bool IsAnyBallDead => m_is_ball_dead[0] || m_is_ball_dead[1];

    protected override void SetupNormal()
    {
        base.SetupNormal();
        JoinBattle();
        GmDemo.Instance.BeginReverseBlend(m_boss.GetGlobalPos2f());
        Attack();
    }

    protected abstract void Attack();

    protected abstract void AttackAfterFirstBreak(GmBoss01PartsType broken);

    protected abstract void AttackAfterLastBreak(GmBoss01PartsType broken);

    /// <summary>The hovering begins anew.</summary>
    protected void RestartSwing() => m_swing_begin = m_state_time;

    protected override bool UpdateNormal(float elapsed)
    {
        (float height, float speed) = IsAnyBallDead ? (0.75f, 510f) : (1.5f, 790f);
        // The offset takes back the angle swept before m_swing_begin, so the hovering counts from
        // the latest RestartSwing: begun at frame 100 with speed 790, it is -79000. A break
        // changes the speed from the next frame on, as this runs before FindBrokenBall.
        Bob(elapsed, height, speed, from: -(int)(speed * m_swing_begin));
        FindBrokenBall();
        return base.UpdateNormal(elapsed);
    }

    protected override void SetupDisappear()
    {
        base.SetupDisappear();
        m_boss.RotationVel = 6;
        m_boss.Acc = new Vector2(0f, 0.01f);
        for (GmBoss01PartsType ball = 0; ball < GmBoss01PartsType.kNum; ball++)
        {
            // Read afresh, since a ball may have died after the last FindBrokenBall.
            m_is_ball_dead[(int)ball] = Core.GetBall(ball).IsDead;
            if (m_is_ball_dead[(int)ball]) Core.SetDrawLine(false, ball);
        }
        bool isLeftDead = m_is_ball_dead[(int)kBall00];
        bool isRightDead = m_is_ball_dead[(int)kBall01];
        if (isLeftDead && isRightDead) m_boss.RotationVel = kWildSpin;

        Timeline end = Timeline.Of(m_boss);
        if (isLeftDead && isRightDead && BreakUp.Fall > 0f) end = end.MoveBy(0f, BreakUp.Fall, 2f);
        end = end.Wait(45f);
        // With both balls left, the left one goes as the first break and the right one as the
        // last. A single ball left goes as the last at once. So the core has kWildSpin by the time
        // it sinks, whichever way it comes here.
        if (!isLeftDead) end = end.Then(isRightDead ? GetLastBallExplosionAction(kBall00) : GetFirstBallExplosionAction(kBall00));
        if (!isRightDead) end = end.Then(GetLastBallExplosionAction(kBall01));
        end.Do(Sink).Wait(BreakUp.SinkFrames).Do(Rest).Run();
    }

    /// <summary>At most one in a frame.</summary>
    private void FindBrokenBall()
    {
        for (GmBoss01PartsType ball = 0; ball < GmBoss01PartsType.kNum; ball++)
        {
            if (m_is_ball_dead[(int)ball] || !Core.GetBall(ball).IsDead) continue;
            // Must be read before the flag is set, or the first break would pass for the last.
            bool isFirst = !IsAnyBallDead;
            m_is_ball_dead[(int)ball] = true;
            // Old emitters go before the new attack adds its own, which this call would otherwise
            // remove too.
            m_boss.RemoveBltEmitterAllBossAndParts();
            if (isFirst)
            {
                m_boss.Vel = new Vector2(0f, 0.5f);
                AttackAfterFirstBreak(ball);
            }
            else
            {
                AttackAfterLastBreak(ball);
            }
            // If both balls die in one frame, the left is handled now as the first break and the
            // right in the next update as the last.
            return;
        }
    }

    /// <summary>The core is knocked away from the ball, swings off and comes to a halt.</summary>
    protected Timeline GetFirstBallExplosionAction(GmBoss01PartsType type)
    {
        // The core flies away from the lost ball. When the left one breaks in the first grade, it
        // goes 50 right and 30 down, then speeds up by (0.075, 0.07) for 45 frames until Halt.
        float side = type == kBall00 ? 1f : -1f;
        float fall = IsFirstGrade ? 30f : 60f;
        var swing = new Vector2(0.075f * side, IsFirstGrade ? 0.07f : 0.1f);
        return DropBall(type)
            .MoveBy(50f * side, fall, 2f)
            .Do(core =>
            {
                Core.SetDrawLine(false, type);
                core.Acc = swing;
            })
            .Wait(45f)
            .Do(Halt);
    }

    /// <summary>Nothing holds the core any more: it spins.</summary>
    protected Timeline GetLastBallExplosionAction(GmBoss01PartsType type) => DropBall(type)
        .MoveBy(type == kBall00 ? 80f : -80f, 30f, 2f)
        .Do(core =>
        {
            Core.SetDrawLine(false, kBall00);
            Core.SetDrawLine(false, kBall01);
            core.RotationVel = kWildSpin;
            Stop(core);
        });

    /// <summary>The line stays until the blow has reached the core.</summary>
    private Timeline DropBall(GmBoss01PartsType type) => Timeline.Of(m_boss)
        .DoIf(Core.GetBall(type).IsAlive, _ => Core.GetBall(type).Behavior!.ChangeState(StgObjBehaviorStateType.kDisappear));

    private static void Halt(GmEnemy core)
    {
        Stop(core);
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeL, 20f, isHudShake: false);
        GmEnemy.CreateVfxRandomInRect(core, GmVfxType.kCircleReverseS, 3);
        GmEnemy.CreateVfxRandomInRect(core, GmVfxType.kCircleReverseM, 1);
        GmEnemy.CreateVfxRandomInRect(core, GmVfxType.kLineCircleS, 3);
        GmEnemy.CreateVfxRandomInRect(core, GmVfxType.kLineCircleM, 1);
    }

    private static void Sink(GmEnemy core)
    {
        core.SetVelAndAcc(0f, 0f, 0f, 0.01f);
        Ring(core);
        core.CreateBombItem();
    }

    private static void Rest(GmEnemy core)
    {
        core.RotationVel = 400;
        Stop(core);
        Ring(core);
    }
}
