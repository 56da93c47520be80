/*
 * Runs the last grade, the core with its five balls. SetupAppear releases and arms the balls one
 * after another, SetupNormal opens the core to damage and starts the fire, and UpdateNormal
 * watches for the time limit and for the loss of the last ball. WhirlAlone then replaces the whole
 * attack once. In the true fifth chapter UpdateBall also takes over the balls' places and turns
 * them around the core.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBlaType;
using static Quorvane.Game.GmBoss04RePartsType;

namespace Quorvane.Game;

/// <summary>
/// The core and its five balls. They draw a star, edge by edge. Without them the core whirls alone. In the last light the star
/// turns around the core.
/// </summary>
public sealed class GmBoss04ReBehavior_4(StgObject obj) : GmBoss04Behavior(obj)
{
    private const float kLifeTime = 2100f;
    private const int kCoreSpin = 819;
    private const float kHeldFrames = 60f;
    private const uint kLetGo = 1;

    /// <summary>Along the edges, in the two orders that the shots draw it, and around.</summary>
    private static readonly int[] s_star = [0, 3, 1, 4, 2];
    /// <summary>
    /// The same cycle as s_star, begun one step later: after 3, 1, 4, 2 comes 0 again.
    /// </summary>
    private static readonly int[] s_star_back = [3, 1, 4, 2, 0];
    private static readonly int[] s_round = [1, 2, 3, 4, 0];

    private readonly int[] m_offset_ball_angle = new int[kBallNum];
    private readonly float[] m_ball_radius = new float[kBallNum];
    /// <summary>
    /// Counts the balls released so far, which is also the number of the next one. m_armed does the
    /// same for arming and must not overtake it.
    /// </summary>
    private int m_released;
    private int m_armed;
    private bool m_is_done_add_bla;
    private bool m_is_updating_ball;
    private float m_update_ball_timer;
    private float m_ball_rot_vel;

    private GmBoss04Re Remix => (GmBoss04Re)m_boss;

    /// <summary>Where it is the whole stage, it has room for stars that fall and come back.</summary>
    private bool HasFallingStars => Remix.IsChapter4 && Difficulty == ApDifficulty.kNormal;

    /// <summary>
    /// The falling stars belong to normal alone, so in the fourth chapter the other difficulties
    /// keep kBoss04Re_04_03.
    /// </summary>
    private GmBlaType Sparks => HasFallingStars ? kBoss04Re_04_09 : kBoss04Re_04_03;

    protected override void SetupAppear()
    {
        base.SetupAppear();
        m_boss.RotationVel = kCoreSpin;
        m_boss.SetupLifeInChapter();
        Timeline comeOut = Timeline.Of(m_boss);
        // Without a stern the ship grade has already brought the core to this very point.
        if (!Remix.IsWithoutStern) comeOut = comeOut.MoveTo(CenterX, 170f, 120f, kSmooth);
        comeOut.Do(Flash).Meanwhile.Then(GetBallAction()).Run();
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        // Only now can the core hurt and be hurt; while it appears it is left as it was.
        m_boss.IsHarmless = false;
        m_boss.IsInvincible = false;
        m_boss.ResetScoreRankFrame();
        // The fire timeline takes hold of the balls while it is being built, so the five must have
        // been released before this.
        RunAction(GetFireAction());
    }

    protected override bool UpdateNormal(float elapsed)
    {
        const float circleFrom = 120f;
        Bob(elapsed, 0.2f, 390f, from: -VclMath.kAngle90);
        if (m_state_time > kLifeTime)
        {
            // Time kills the core instead of ending the state by returning true, and the rest of
            // the update is skipped.
            m_boss.Suicide();
            return false;
        }
        // The flag is tested first, so the balls are no longer asked once the core whirls alone.
        if (!m_is_done_add_bla && !IsAnyBallAlive()) WhirlAlone();
        if (Remix.IsTrueChapter5 && m_state_time > circleFrom) UpdateBall(elapsed);
        return false;
    }

    protected override void SetupDead()
    {
        GmStats.Instance.NotifyEndBoss04Re();
        base.SetupDead();
    }

    /// <summary>Every half second a ball leaves the core, and halfway to its place it points along its edge.</summary>
    private VclAction GetBallAction()
    {
        const int flight = 2;
        Timeline balls = Timeline.Of(m_boss).Do(static _ => CmnSound.PlaySe(CmnSeType.kEnemyAppear));
        // Seven rounds for five balls, 30 frames apart. Rounds 0 to 4 release and rounds 2 to 6
        // arm, so ball 0 leaves at 0 and is armed at 60, and ball 4 leaves at 120 and is armed at
        // 180.
        for (int step = 0; step < kBallNum + flight; step++)
        {
            if (step > 0) balls = balls.Wait(30f);
            balls = balls.DoIf(step < kBallNum, ReleaseNextBall).DoIf(step >= flight, ArmNextBall);
        }
        return balls;
    }

    private VclAction GetFireAction()
    {
        bool isNormal = Difficulty >= ApDifficulty.kNormal;
        // The edges run beside the round of sparks below. Their waits come to 80 + 60 + 80 + 20 =
        // 240 frames, against 120 for the sparks.
        Timeline edges = FireBalls(Timeline.Of(m_boss), s_star, kBoss04Re_04_01, 20f);
        edges = FireHeldLasers(edges, isNormal);
        edges = FireBalls(edges, s_star_back, kBoss04Re_04_02, 20f).Wait(20f);

        Timeline fight = Timeline.OfMany(m_boss)
            .Fire(kBoss04Re_04_04).Wait(30f)
            .Then(Timeline.Of(m_boss).Then(FireBalls(Timeline.Of(m_boss), s_round, Sparks, 30f)).Meanwhile.Then(edges))
            .Wait(120f);
        fight = FireHeldLasers(fight, isNormal).Wait(30f)
            .Fire(kBoss04Re_04_05, kEndless).Wait(30f)
            .Fire(kBoss04Re_04_04).Wait(30f);
        fight = FireBalls(fight, s_star_back, kBoss04Re_04_02, 30f, kEndless).Wait(90f);
        fight = FireHeldLasers(fight, isOn: true).Wait(30f);
        fight = FireBalls(fight, s_round, Sparks, 30f, kEndless).Fire(kBoss04Re_04_04, kEndless);
        // From normal on, six more passes of held lasers follow. Each waits 60 + 120 frames, so
        // they span 1080.
        return isNormal ? fight.Wait(30f).Repeat(6, GetLaserAction()) : fight;
    }

    /// <summary>Curved lasers come out, stand, and go on together.</summary>
    private static Timeline FireHeldLasers(Timeline timeline, bool isOn) => timeline
        .FireIf(isOn, kBoss04Re_04_06).Wait(kHeldFrames).DoIf(isOn, LetLasersGo);

    private VclAction GetLaserAction() => Timeline.Of(m_boss)
        .Do(static core => core.RunBltEmitterBLA(kBoss04Re_04_06, 1)).Wait(kHeldFrames).Do(LetLasersGo).Wait(120f);

    /// <summary>
    /// Sets the flag for the enemy bullets as a whole, not just for the lasers of one salvo.
    /// </summary>
    private static void LetLasersGo(GmEnemy core) => GmWorld.Instance.SetAllEnemyBulletWaitFlag(kLetGo);

    private Timeline FireBalls(Timeline timeline, int[] order, GmBlaType script, float wait, int repeat = 1)
    {
        for (int i = 0; i < order.Length; i++)
        {
            // Waits only between shots: five balls 20 frames apart take 80 frames, and a pause
            // after the last is up to the caller.
            if (i > 0) timeline = timeline.Wait(wait);
            timeline = timeline.FireFrom(GetBall(order[i]), script, repeat);
        }
        return timeline;
    }

    private GmEnemy GetBall(int ball) => m_boss.GetParts(kFirstBall + ball)!;

    private bool IsAnyBallAlive()
    {
        for (int i = 0; i < kBallNum; i++)
        {
            if (GetBall(i).IsAlive) return true;
        }
        return false;
    }

    private void ReleaseNextBall(GmEnemy core)
    {
        const float lighter = 250f;
        GmEnemy ball = ReleaseBall(kFirstBall + m_released, m_released, GmEnemyType.kBoss04ReBall);
        ball.SetupLifeInChapter();
        // Comes after SetupLifeInChapter, whose LifeMax it lowers by 250: a ball with 1000 would
        // start with 750.
        if (Remix.IsTrueChapter5) ball.ReviveWithLife(ball.LifeMax - lighter, ball.LifeMax - lighter);
        m_released++;
    }

    private void ArmNextBall(GmEnemy core)
    {
        PointBall(kFirstBall + m_armed, m_armed);
        // The first ball has a script of its own; the other four share one.
        GetBall(m_armed).RunBltEmitterBLA(m_armed == 0 ? kBoss04Re_04_00_0 : kBoss04Re_04_00_1, 1);
        m_armed++;
    }

    private void WhirlAlone()
    {
        m_is_done_add_bla = true;
        // The old emitters must go before the new ones are started, or the new ones would be
        // removed with them.
        m_boss.RemoveBltEmitterAll();
        m_boss.Rotation = 19114;
        m_boss.RotationVel = 196;
        m_boss.RunBltEmitterBLA(kBoss04Re_04_07, kEndless);
        m_boss.RunBltEmitterBLA(kBoss04Re_04_08, 1);
        if (HasFallingStars) m_boss.RunBltEmitterBLA(kBoss04Re_04_09, kEndless);
        GmWorld.Instance.NotifyBonus(isCreateBombCarrier: true);
        // Ends the running timeline, which would otherwise go on starting the old attacks.
        RemoveAction();
    }

    /// <summary>The balls keep their star while it turns faster and faster and breathes. Its edges turn with it.</summary>
    private void UpdateBall(float elapsed)
    {
        const float fastest = 67f;
        const float breath = 30f;
        const float breathRate = 55f;
        Vector2 center = m_boss.GetGlobalPos2f();
        m_update_ball_timer += elapsed;
        // Measured once, at the start. Later places are worked out from these angles and radii and
        // not from the last position, so rounding does not add up.
        if (!m_is_updating_ball) MeasureBalls(center);
        // Grows by 0.5 an update whatever elapsed is, and so reaches 67 after 134 updates.
        m_ball_rot_vel = MathF.Min(m_ball_rot_vel + 0.5f, fastest);
        // Begins at kAngle180, where the sine is 0, so the star starts to breathe from its
        // measured size without a jump. The radius then swings by up to 30 either way.
        float breathing = breath * VclMath.Sin((int)(m_update_ball_timer * breathRate + VclMath.kAngle180));
        int turn = (int)(m_ball_rot_vel * m_update_ball_timer);
        for (int i = 0; i < kBallNum; i++)
        {
            GmEnemy ball = GetBall(i);
            // A dead ball is left where it is; the others keep their angles, so its gap in the
            // star stays open.
            if (ball.IsDead) continue;
            ball.SetLocalPos2f(center + StgObject.RotationToVec(m_offset_ball_angle[i] + turn, breathing + m_ball_radius[i]));
            ball.Rotation = VclMath.Deg2Ang(kBallDegree[i]) + turn;
        }
    }

    private void MeasureBalls(Vector2 center)
    {
        m_is_updating_ball = true;
        for (int i = 0; i < kBallNum; i++)
        {
            Vector2 fromCenter = GetBall(i).GetGlobalPos2f() - center;
            // Angle and distance from the core are kept for each ball by itself, so the star need
            // not be regular when the turning starts.
            m_offset_ball_angle[i] = StgObject.DirToRotation(fromCenter);
            m_ball_radius[i] = fromCenter.Length();
        }
    }
}
