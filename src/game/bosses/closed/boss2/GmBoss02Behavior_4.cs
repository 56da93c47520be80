/*
 * Drives the core and its balls through one stage. The core gets an endless emitter of its own
 * after 240 frames, while Arm hands each ball its emitters. UpdateNormal keeps the boss bobbing,
 * sees to the respawn, and kills the boss when kLifeTime has passed; it returns false on every
 * path, so its return value never ends the phase.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBlaType;

namespace Quorvane.Game;

/// <summary>The core's last stand: two balls whirl, and the third one aims. From hard on each does both.</summary>
public sealed class GmBoss02Behavior_4(StgObject obj) : GmBoss02BehaviorCore(obj)
{
    protected override GmEnemyType BallKind => GmEnemyType.kBoss02Ball;

    protected override void SetupAppear()
    {
        base.SetupAppear();
        ComeOut(after: 90f, frames: 120f).Do(static _ => Announce(GeCameraEffectType.kRandomShakeM, 10f)).Run();
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        Announce(GeCameraEffectType.kRandomShakeS, 10f);
        Timeline.Of(m_boss).Wait(240f).Fire(kBoss02_04_02, kEndless).Run();
    }

    protected override bool UpdateNormal(float elapsed)
    {
        Bob(elapsed, 0.25f, 300f);
        UpdateRespawn(elapsed);
        if (m_state_time > kLifeTime) m_boss.Suicide();
        return false;
    }

    /// <summary>
    /// Below hard the ball with the last index gets only kBoss02_04_01 and the lower ones only
    /// kBoss02_04_00. From hard on both tests pass for every index.
    /// </summary>
    protected override void Arm(GmEnemy ball, int index)
    {
        bool isBoth = Difficulty >= ApDifficulty.kHard;
        bool isLast = index == kBallNum - 1;
        if (isBoth || !isLast) ball.RunBltEmitterBLA(kBoss02_04_00, kEndless);
        if (isBoth || isLast) ball.RunBltEmitterBLA(kBoss02_04_01, kEndless);
    }
}
