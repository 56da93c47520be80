using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// What all grades share, in the first form and in the remix. By itself it is a grade without an attack, which ends at
/// once: so a core with a life too many can't stay for ever.
/// </summary>
public class GmBoss03Behavior(StgObject obj) : GmBossBehavior(obj)
{
    protected const int kEndless = BulletEmitterBLA.kEndless;

    private const float kHeight = 100f;
    private const float kHoverSpeed = 390f;
    private const float kHoverHeight = 0.2f;
    private const float kOrbitGrowFrames = 30f;

    protected GmBoss03Core Core => (GmBoss03Core)m_boss;

    /// <summary>Frames until the core gives the grade up by itself.</summary>
    protected virtual float LifeTime => 0f;

    protected override void SetupAppear()
    {
        base.SetupAppear();
        Stop(m_boss);
        m_boss.RotationVel = GmBoss03Core.kSpin; // the end of a life stops it
        m_boss.IsHarmless = true;
        m_boss.Color = GmBoss.kBodyColor;
        m_boss.SubColor = GmEmySpecDef.kGmEmySubColor;
    }

    protected override bool UpdateNormal(float elapsed)
    {
        if (m_state_time > LifeTime) m_boss.Suicide();
        return false;
    }

    /// <summary>Nobody stays behind, not even a ball that never came out.</summary>
    protected override void SetupDead()
    {
        base.SetupDead();
        if (m_boss.Rest > 0) return;
        GmWorld.Instance.DisappearEnemyAll();
        for (GmBoss03PartsType ball = 0; ball < GmBoss03PartsType.kNum; ball++) GmBoss03Core.Wake(Core.GetBall(ball));
    }

    // What the grades are made of

    protected void PlaceCore() => EnemyWords.PlaceAt(m_boss, new Vector2(StgEnvironment.WorldCenterX, kHeight));

    /// <summary>It comes out of the air between two rings, and takes all shots.</summary>
    protected void ShowCore(bool withReverseBlend)
    {
        PlaceCore();
        GmWorld.Instance.CreateVfx(GmVfxType.kCircleReverseL, m_boss.GetGlobalPos2f());
        GmWorld.Instance.CreateVfx(GmVfxType.kCircleCloseReverseM, m_boss.GetGlobalPos2f());
        m_boss.ShowCoreWithVFX(is_vfx: true, withReverseBlend);
        TurnAllShotsIntoItems(withFlash: false);
    }

    protected void JoinBattle()
    {
        m_boss.IsHarmless = false;
        m_boss.IsInvincible = false;
    }

    protected void Hover(float elapsed) => Bob(elapsed, kHoverHeight, kHoverSpeed, from: -VclMath.kAngle90);

    protected void MoveBalls()
    {
        for (GmBoss03PartsType ball = 0; ball < GmBoss03PartsType.kNum; ball++)
        {
            if (Core.GetBall(ball).IsAlive) MoveBall(Core.GetBall(ball));
        }
    }

    /// <summary>Each has a clock of its own.</summary>
    private void MoveBall(GmEnemy ball)
    {
        Vector2 offset = WindAround(ball.Behavior!.TotalTime, kOrbitGrowFrames);
        ball.Rotation = StgObject.DirToRotation(offset);
        ball.SetLocalPos2f(m_boss.GetGlobalPos2f() + offset);
    }
}
