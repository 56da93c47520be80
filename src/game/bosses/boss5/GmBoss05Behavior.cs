using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Game;

/// <summary>
/// What all grades share, in the first form and in the remix. By itself it is a grade without an attack, which ends at
/// once: so a core with a life too many can't stay for ever.
/// </summary>
public class GmBoss05Behavior(StgObject obj) : GmBossBehavior(obj)
{
    protected const int kEndless = BulletEmitterBLA.kEndless;

    private const int kWildSpin = 1312;
    private const float kRumbleFrames = 240f;

    protected static float CenterX => StgEnvironment.WorldCenterX;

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

    /// <summary>The balls go with the core.</summary>
    protected override void SetupDead()
    {
        base.SetupDead();
        for (int i = 0; i < m_boss.GetPartsCount(); i++)
        {
            if (m_boss.GetParts(i) is not { IsAlive: true } ball) continue;
            if (ball.Behavior!.State == StgObjBehaviorStateType.kDisappear) continue;
            ball.RemoveActionAll();
            SendAway(ball);
        }
    }

    protected override bool UpdateDisappear(float elapsed)
    {
        Rumble(elapsed, kRumbleFrames);
        return base.UpdateDisappear(elapsed);
    }

    // What the grades are made of

    protected static void ForbidSlowDown(GmEnemy core) => StgKit.EnableJamSlow(false);

    protected static void AllowSlowDown(GmEnemy core) => StgKit.EnableJamSlow(true);

    /// <summary>All colours turn round as the fight goes on.</summary>
    protected void SetupNormalEffect(GeCameraEffectType shake)
    {
        Announce(shake, 10f);
        GmDemo.Instance.BeginReverseBlend(m_boss.GetGlobalPos2f());
    }

    /// <summary>
    /// A ball swells with every hit. True once it has been broken for so many frames: another takes its place.
    /// </summary>
    protected static bool WatchBall(
        GmEnemy ball, float scale, float swelling, float comeBackAfter, ref float wait, float elapsed)
    {
        if (!ball.IsDead)
        {
            ball.Scale = Vec2f.New(scale + swelling * (1f - ball.Life / ball.LifeMax));
            return false;
        }
        if (!ball.IsRemoving) ball.Color = ball.SubColor = Color4f.Cyan;
        wait += elapsed;
        return wait >= comeBackAfter;
    }

    /// <summary>Balls that came back some times fire more.</summary>
    protected static GmBlaType ChooseBallScript(int returns) => (returns / By(4, 4, 4, 2, 2)) switch
    {
        0 => GmBlaType.kBoss05_07_16,
        1 => GmBlaType.kBoss05_07_17,
        _ => GmBlaType.kBoss05_07_18,
    };

    /// <summary>At the end of a life the core tumbles down a little, takes all shots with it, and drops a bomb.</summary>
    protected void SetupDisappearCoreCommon()
    {
        TurnAllShotsIntoItems(withFlash: true);
        m_boss.RemoveBltEmitterAllBossAndParts();
        Shake(GeCameraEffectType.kRandomShakeM, 20f);
        m_boss.RotationVel = kWildSpin;
        m_boss.Acc = new Vector2(-0.001f, 0.01f);
        Timeline.Of(m_boss).MoveBy(30f, 30f, 2f).Wait(120f).Do(Recover).Run();
    }

    /// <summary>What is seen when the core has caught itself.</summary>
    protected virtual void ShowRecovery(GmEnemy core) => Ring(core);

    private void Recover(GmEnemy core)
    {
        core.RotationVel = GmBoss05Core.kSpin;
        Stop(core);
        ShowRecovery(core);
        core.CreateBombItem();
    }
}
