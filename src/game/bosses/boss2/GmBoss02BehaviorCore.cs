/*
 * Runs a core fight but leaves the kind of ball and its shots to subclasses, through BallKind and
 * Arm. SetupAppear fills the table of ball places. Nothing here calls ComeOut or UpdateRespawn: a
 * subclass has to run the first, which launches the three balls once the core is in place, and
 * call the second on each update of the fight. It also has to apply kLifeTime itself.
 */
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Game.GmBoss02PartsType;

namespace Quorvane.Game;

/// <summary>The core, bare and spinning, behind three balls. A broken one comes back: the sooner, the better the player.</summary>
public abstract class GmBoss02BehaviorCore(StgObject obj) : GmBoss02Behavior(obj)
{
    protected const float kLifeTime = 2700f;
    protected const int kBallNum = 3;

    private const int kCoreSpin = 819;
    private const float kFlightFrames = 120f;
    private const float kLongestWait = 500f;
    private const float kWaitSavedByRank = 300f;

    private static readonly Vector2 kDefaultPos = new(160f, 100f);
    private static readonly Vector2[] kBallPos =
        [kDefaultPos + new Vector2(-100f, 60f), kDefaultPos + new Vector2(100f, 60f), kDefaultPos + new Vector2(0f, 100f)];

    /// <summary>Where a ball flies to.</summary>
    protected readonly Vector2[] m_ball_respawn_pos = new Vector2[kBallNum];

    /// <summary>
    /// Time each ball has been gone. It grows only while that ball is dead, and Respawn sets it
    /// back to 0.
    /// </summary>
    private readonly float[] m_ball_wait_respawn = new float[kBallNum];

    protected override void SetupAppear()
    {
        base.SetupAppear();
        m_boss.RotationVel = kCoreSpin;
        GmDemo.Instance.BeginReverseBlend(m_boss.GetGlobalPos2f());
        Announce(GeCameraEffectType.kRandomShakeS, 10f);
        // The places must be filled before RespawnAll reads them, or the balls would fly to (0,
        // 0).
        PlaceAroundCore();
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        m_boss.IsHarmless = false;
        m_boss.IsInvincible = false;
        m_boss.ResetScoreRankFrame();
    }

    protected override void SetupDead()
    {
        SendAwayAll();
        base.SetupDead();
    }

    /// <summary>The core takes its place, and the balls leave it.</summary>
    protected Timeline ComeOut(float after, float frames) => Timeline.Of(m_boss)
        .Wait(after)
        .MoveTo(kDefaultPos.X, kDefaultPos.Y, frames, kSmooth)
        .Do(Announce)
        .Do(_ => RespawnAll())
        .Wait(kFlightFrames);

    /// <summary>
    /// Copies the values, so entries can be moved later without touching the shared kBallPos. They
    /// start as (60, 160), (260, 160) and (160, 200).
    /// </summary>
    protected void PlaceAroundCore() => kBallPos.CopyTo(m_ball_respawn_pos, 0);

    protected static GmBoss02PartsType GetBall(int index) => kBall00 + index;

    protected void UpdateRespawn(float elapsed)
    {
        for (int i = 0; i < kBallNum; i++)
        {
            if (!Ship.IsPartsDead(GetBall(i))) continue;
            m_ball_wait_respawn[i] += elapsed;
            // Rank shortens the wait: 500 at rank 0, 350 at 0.5, 200 at 1.
            if (m_ball_wait_respawn[i] >= kLongestWait - kWaitSavedByRank * EnemyWords.Rank) Respawn(i);
        }
    }

    protected void RespawnAll()
    {
        for (int i = 0; i < kBallNum; i++) Respawn(i);
    }

    protected void Respawn(int index)
    {
        GmEnemy ball = RevivalBall(
            (int)GetBall(index), BallKind, m_ball_respawn_pos[index], kFlightFrames, GmBoss02BehaviorBall.kSmallestScale);
        m_ball_wait_respawn[index] = 0f;
        // Runs at each return as well as at the first launch, so a ball that comes back is armed
        // again.
        Arm(ball, index);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear);
    }

    protected abstract GmEnemyType BallKind { get; }

    /// <summary>Gives a ball that flies out what it fires.</summary>
    protected abstract void Arm(GmEnemy ball, int index);
}
