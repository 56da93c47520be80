/*
 * Runs the core grade: SetupAppear moves the core to its place and sends out the balls, and
 * SetupNormal opens it to damage and starts its own fire later. UpdateNormal bobs the core, brings
 * broken balls back through UpdateRespawn, and destroys the core when time is up. It returns false
 * throughout, so this grade ends by the core's death, whether by time or by the player, and
 * SetupDead then clears the parts away.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBlaType;
using static Quorvane.Game.GmBoss02PartsType;

namespace Quorvane.Game;

/// <summary>The core, bare and spinning, behind three balls. A broken one comes back: the sooner, the better the player.</summary>
public sealed class GmBoss02Behavior_4(StgObject obj) : GmBoss02Behavior(obj)
{
    private const float kLifeTime = 2700f;
    private const int kBallNum = 3;
    private const int kCoreSpin = 819;
    private const float kFlightFrames = 120f;
    private const float kLongestWait = 500f;
    private const float kWaitSavedByRank = 300f;

    /// <summary>
    /// Counts only while the ball is dead; Respawn clears it for the next loss.
    /// </summary>
    private readonly float[] m_ball_wait_respawn = new float[kBallNum];
    private readonly Vector2[] m_ball_respawn_pos = new Vector2[kBallNum];

    protected override void SetupAppear()
    {
        base.SetupAppear();
        m_boss.RotationVel = kCoreSpin;
        GmDemo.Instance.BeginReverseBlend(m_boss.GetGlobalPos2f());
        Announce(GeCameraEffectType.kRandomShakeS, 10f);
        var home = new Vector2(CenterX, 100f);
        // Set before the timeline runs, since RespawnAll reads these places 210 frames in, after
        // the wait of 90 and the move of 120.
        m_ball_respawn_pos[0] = home + new Vector2(-100f, 60f);
        m_ball_respawn_pos[1] = home + new Vector2(100f, 60f);
        m_ball_respawn_pos[2] = home + new Vector2(0f, 100f);
        Timeline.Of(m_boss)
            .Wait(90f)
            .MoveTo(home.X, home.Y, 120f, kSmooth)
            .Do(static _ => Announce(GeCameraEffectType.kRandomShakeS, 10f))
            .Do(_ => RespawnAll())
            .Wait(120f)
            .Do(static _ => Announce(GeCameraEffectType.kRandomShakeM, 10f))
            .Run();
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        m_boss.IsHarmless = false;
        m_boss.IsInvincible = false;
        m_boss.ResetScoreRankFrame();
        Announce(GeCameraEffectType.kRandomShakeS, 10f);
        // The core holds its own fire for 240 frames, while the balls have been armed since their
        // launch.
        Timeline.Of(m_boss).Wait(240f).Fire(kBoss02_04_02, kEndless).Run();
    }

    protected override bool UpdateNormal(float elapsed)
    {
        Bob(elapsed, 0.25f, 300f);
        for (int i = 0; i < kBallNum; i++) UpdateRespawn(elapsed, i);
        if (m_state_time > kLifeTime) m_boss.Suicide();
        return false;
    }

    protected override void SetupDead()
    {
        // Covers the balls too, as their seats lie below kNum.
        SendAwayAll();
        base.SetupDead();
    }

    private void UpdateRespawn(float elapsed, int index)
    {
        if (!Ship.IsPartsDead(kBall00 + index)) return;
        m_ball_wait_respawn[index] += elapsed;
        // A ball returns after 500 at rank 0, but after 350 at rank 0.5.
        if (m_ball_wait_respawn[index] >= kLongestWait - kWaitSavedByRank * EnemyWords.Rank) Respawn(index);
    }

    private void RespawnAll()
    {
        for (int i = 0; i < kBallNum; i++) Respawn(i);
    }

    private void Respawn(int index)
    {
        GmEnemy ball = RevivalBall(
            (int)kBall00 + index, GmEnemyType.kBoss02Ball, m_ball_respawn_pos[index], kFlightFrames,
            GmBoss02BehaviorBall.kSmallestScale);
        m_ball_wait_respawn[index] = 0f;
        // From hard on each ball fires both patterns. Below that, balls 0 and 1 fire the first and
        // ball 2 the second, and a returning ball keeps the role of its index.
        bool isBoth = Difficulty >= ApDifficulty.kHard;
        bool isLast = index == kBallNum - 1;
        if (isBoth || !isLast) ball.RunBltEmitterBLA(kBoss02_04_00, kEndless);
        if (isBoth || isLast) ball.RunBltEmitterBLA(kBoss02_04_01, kEndless);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear);
    }
}
