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

    protected const int kEndless = BulletEmitterBLA.kEndless;
    protected const int kWildSpin = 1312;

    private const float kRumbleFrames = 240f;

    protected static float CenterX => StgEnvironment.WorldCenterX;

    protected GmBoss01Core Core => (GmBoss01Core)m_boss;

    protected Vector2 BetweenBalls =>
        Vec2f.Lerp(Core.GetBall(kBall00).GetGlobalPos2f(), Core.GetBall(kBall01).GetGlobalPos2f(), 0.5f);

    /// <summary>Frames until the core gives the grade up by itself.</summary>
    protected virtual float LifeTime => 0f;

    protected override void SetupAppear()
    {
        base.SetupAppear();
        Stop(m_boss);
        m_boss.Color = GmBoss.kBodyColor;
        m_boss.SubColor = GmEmySpecDef.kGmEmySubColor;
    }

    protected override bool UpdateNormal(float elapsed)
    {
        if (m_state_time > LifeTime) m_boss.Suicide();
        return false;
    }

    protected override bool UpdateDisappear(float elapsed)
    {
        Rumble(elapsed, kRumbleFrames);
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
        GmEnemy ball = RevivalBall((int)type, enemy_type, to_pos, duration, scale);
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
        ball.RemoveActionAll();
        SendAway(ball);
    }

    /// <summary>A line pulls tight.</summary>
    protected static void Pull(GmEnemy core)
    {
        Shake(GeCameraEffectType.kRandomShakeS, 5f);
        CmnSound.PlaySe(CmnSeType.kEnemyImpact);
    }
}
