using Quorvane.Content;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>What the awake core does with all its lives: it beats, and everything around it moves on the beat.</summary>
public abstract class GmBoss03AwakeBehavior(StgObject obj) : GmBoss03ReBehavior(obj)
{
    protected const float kBar = StageScore.kBar;
    protected const float kStepFrames = 20f; // in which blocks move on

    private const float kSwell = 0.16f;
    private const float kSecondSwell = 0.09f;
    private const float kEbb = 0.09f; // a frame

    private int m_beats;

    /// <summary>From one beat to the next.</summary>
    protected virtual float BeatFrames => kBar;

    protected override void SetupAppear()
    {
        base.SetupAppear();
        m_boss.Scale = m_boss.ScaleOrigin;
        PlaceCore();
        m_boss.ShowCoreWithVFX(is_vfx: true, is_begin_reverse_blend: false);
        GmWorld.Instance.CreateVfx(GmVfxType.kCircleReverseL, m_boss.GetGlobalPos2f());
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        Announce(GeCameraEffectType.kRandomShakeM, 10f);
        JoinBattle();
    }

    protected override bool UpdateNormal(float elapsed)
    {
        Hover(elapsed);
        Swell();
        if (m_state_time >= m_beats * BeatFrames) OnBeat(m_beats++);
        return base.UpdateNormal(elapsed);
    }

    protected override void SetupDead()
    {
        base.SetupDead();
        m_boss.Scale = m_boss.ScaleOrigin;
        BreakGuards();
        if (m_boss.Rest > 0) m_boss.CreateBombItem();
    }

    /// <param name="beat">0 first.</param>
    protected abstract void OnBeat(int beat);

    /// <param name="value">What the script calls v0.</param>
    protected void Fire(GmBlaType script, float value = 0f) =>
        m_boss.RunBltEmitterBLA(script, repeat: 1)?.Engine!.SetVariable(0, value);

    /// <summary>It lies over the ground, not on it: the ground goes on, and the boss moves it.</summary>
    protected static GmEnemy PlaceLooseGuard(GmEnemyType type, Vector2 pos)
    {
        GmEnemy guard = PlaceGuard(type, pos.X, pos.Y);
        guard.Attr &= ~StgObject.Attribute.kBackGround;
        return guard;
    }

    private static void BreakGuards()
    {
        VclBuffer<GmEnemy> enemies = GmWorld.Instance.Enemies;
        for (int i = 0; i < enemies.Count; i++)
        {
            if (enemies[i].EnemyId == kGuardId && enemies[i].IsAlive) enemies[i].Damage(enemies[i].Life);
        }
    }

    /// <summary>A strong one and a weak one, like a heart.</summary>
    private void Swell()
    {
        float sinceBeat = m_state_time % BeatFrames;
        float swell = kSwell * MathF.Exp(-kEbb * sinceBeat);
        if (sinceBeat >= StageScore.kBeat) swell += kSecondSwell * MathF.Exp(-kEbb * (sinceBeat - StageScore.kBeat));
        m_boss.Scale = m_boss.ScaleOrigin * (1f + swell);
    }
}
