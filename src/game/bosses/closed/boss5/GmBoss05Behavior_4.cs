/*
 * Keeps three balls in fixed places below the core and brings each back some time after it breaks.
 * SetupNormal makes them and starts the core's own fire; from then on UpdateNormal watches each
 * ball and calls Respawn when its wait is over. The places and the waits are two arrays with the
 * ball's number as index.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Game;

/// <summary>Three balls below the core swell under fire. Broken ones burst into shots where they fell, and others come.</summary>
public sealed class GmBoss05Behavior_4(StgObject obj) : GmBoss05FirstBehavior(obj)
{
    private const float kLifeTime = 2100f;
    private const float kHeight = 100f;
    private const float kBallScale = 0.65f;

    private static readonly Vector2[] m_ball_respawn_pos =
        [new(CenterX - 100f, kHeight + 120f), new(CenterX + 100f, kHeight + 120f), new(CenterX, kHeight + 90f)];

    /// <summary>
    /// One wait for each place, so balls broken at different times come back at different times.
    /// </summary>
    private readonly float[] m_ball_wait_respawn = new float[m_ball_respawn_pos.Length];

    protected override float LifeTime => kLifeTime;

    protected override void SetupAppear()
    {
        base.SetupAppear();
        Timeline.Of(m_boss).Wait(30f).MoveTo(CenterX, kHeight, 120f, kSmooth).Run();
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        JoinBattle();
        for (GmBoss05PartsType ball = kBall00; ball <= kBall02; ball++) Respawn(ball);
        SetupNormalEffect();
        Timeline.Of(m_boss)
            .Wait(20f).Fire(GmBlaType.kBoss05_04_02, kEndless)
            .Wait(100f).FireIf(Difficulty >= ApDifficulty.kNormal, GmBlaType.kBoss05_04_00, kEndless)
            .Wait(100f)
            .Run();
    }

    protected override bool UpdateNormal(float elapsed)
    {
        Bob(elapsed, 0.25f, 300f);
        // A higher rank brings them back sooner: 600 at rank 0, 450 at 0.5 and 300 at 1.
        float comeBackAfter = 600f - 300f * EnemyWords.Rank;
        for (GmBoss05PartsType ball = kBall00; ball <= kBall02; ball++)
        {
            // By reference, so that WatchBall keeps its count in the array from one update to the
            // next.
            ref float wait = ref m_ball_wait_respawn[(int)ball];
            if (WatchBall(GetBall(ball), kBallScale, kBallScale, comeBackAfter, ref wait, elapsed)) Respawn(ball);
        }
        return base.UpdateNormal(elapsed);
    }

    /// <summary>What is still falling won't burst any more.</summary>
    protected override void SetupDisappear()
    {
        base.SetupDisappear();
        BreakUp();
        for (int i = 0; i < m_boss.GetPartsCount(); i++)
        {
            // A slot can be empty, so each is tested before use.
            if (m_boss.GetParts(i) is { } ball) ball.PauseBltEmitter = true;
        }
    }

    private void Respawn(GmBoss05PartsType type)
    {
        Vector2 pos = m_ball_respawn_pos[(int)type];
        GmEnemy ball = RevivalParts(type, GmEnemyType.kBoss05Ball04, kBallScale, pos);
        // Back to zero, so that the next break of this ball waits its full time again.
        m_ball_wait_respawn[(int)type] = 0f;
        ball.RunBltEmitterBLA(GmBlaType.kBoss05_04_03, kEndless);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear);
        RingSmall(pos);
    }
}
