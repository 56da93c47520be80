/*
 * Moves five balls as a snake whose head leads and whose other balls repeat its path a little
 * later. UpdateBallAll runs on each update of the entrance and the fight: it records the head's
 * position, then moves each ball by the current BallMoveType. The timeline in SetupNormal switches
 * that type through ChangeBallMoveType, which either starts the head's return or throws balls out
 * with BreakOut. The position before each move is kept in m_ball_pre_pos, and both the return and
 * the throw depend on it.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Game.GmBlaType;

namespace Quorvane.Game;

/// <summary>
/// A snake of five balls winds around the core. It breaks out and bounces off the edges, and in the end its balls go their
/// own ways. When the head breaks, all break.
/// </summary>
public sealed class GmBoss05Behavior_6 : GmBoss05FirstBehavior
{
    private const float kLifeTime = 2100f;
    private const int kBallNum = (int)GmBoss05PartsType.kNum;
    /// <summary>
    /// Ball i reads entry 3 * i of the head's path, so ball 4 reads entry 12. The path buffer has
    /// to be longer than that.
    /// </summary>
    private const int kBallDelay = 3; // frames from one ball to the next
    private const int kPosBufSize = 32;
    /// <summary>
    /// Any value below zero means that the head has not yet had to come back; FindHeadPos then uses
    /// the way as it is.
    /// </summary>
    private const float kNever = -1f;
    private const float kReturnFrames = 60f;

    private static readonly Vector2 kHome = new(CenterX, 100f);
    private static readonly Color4f kBallColor = new(1f, 0f, 1f, 1f);
    private static readonly Color4f kBall00Color = new(1f, 0.3f, 1f, 1f);

    private readonly Vector2[] m_ball_pre_pos = new Vector2[kBallNum];
    private readonly Vector2[] m_ball_head_pos_buf = new Vector2[kPosBufSize]; // the newest first
    private BallMoveType m_ball_move_type;
    private bool m_is_ball_destroyed;
    private float m_ball_interpolation_time = kNever; // since the head turned back to its way

    public GmBoss05Behavior_6(StgObject obj) : base(obj)
    {
    }

    private enum BallMoveType
    {
        kRotation,

        /// <summary>The head; the others follow it.</summary>
        kBound,
        kBoundAll,
    }

    protected override float LifeTime => kLifeTime;

    protected override void SetupAppear()
    {
        // SetupDisappear turns this on again, so the two calls belong together.
        StgKit.EnableJamSlow(false);
        base.SetupAppear();
        // The followers read entries older than the snake itself, and these must hold a sensible
        // place.
        Array.Fill(m_ball_head_pos_buf, kHome);
        Timeline.Of(m_boss).Wait(30f).MoveTo(kHome.X, kHome.Y, 120f, kSmooth).Do(MakeSnake).Wait(105f).Run();
    }

    protected override bool UpdateAppear(float elapsed)
    {
        UpdateBallAll(elapsed);
        return base.UpdateAppear(elapsed);
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        JoinBattle();
        for (GmBoss05PartsType ball = kBall00; ball <= kBall04; ball++)
        {
            ActivateBall(ball);
            GetBall(ball).Color = GetBall(ball).SubColor = ball == kBall00 ? kBall00Color : kBallColor;
        }
        SetupNormalEffect();
        Timeline fight = Timeline.OfMany(m_boss);
        // A wave takes 40 frames, so the head first breaks out after 20 + 40 + 70 = 130 and is
        // called back after another 115. Later it is loose for 226 and 220 frames. No step follows
        // kBoundAll that would gather the balls again.
        FireWave(fight.Wait(20f), kBoss05_06_00).Wait(70f).Do(_ => ChangeBallMoveType(BallMoveType.kBound))
            .Wait(40f).Fire(kBoss05_06_01, kEndless)
            .Wait(75f).Do(_ => ChangeBallMoveType(BallMoveType.kRotation));
        FireWave(fight.Wait(30f), kBoss05_06_02).Wait(57f).Do(_ => ChangeBallMoveType(BallMoveType.kBound))
            .Wait(50f).Fire(kBoss05_06_03, kEndless)
            .Wait(176f).Do(_ => ChangeBallMoveType(BallMoveType.kRotation))
            .Wait(133f).Do(_ => ChangeBallMoveType(BallMoveType.kBound))
            .Wait(220f).Do(_ => ChangeBallMoveType(BallMoveType.kRotation))
            .Wait(218f).Do(_ => ChangeBallMoveType(BallMoveType.kBoundAll))
            .Wait(200f)
            .Run();
    }

    protected override bool UpdateNormal(float elapsed)
    {
        Bob(elapsed, 0.25f, 300f);
        UpdateBallAll(elapsed);
        // The flag keeps the others from being told to break on each later update, as the head
        // stays dead.
        if (!m_is_ball_destroyed && GetBall(kBall00).IsDead)
        {
            m_is_ball_destroyed = true;
            for (GmBoss05PartsType ball = kBall01; ball <= kBall04; ball++) GetBall(ball).Suicide();
        }
        return base.UpdateNormal(elapsed);
    }

    protected override void SetupDisappear()
    {
        StgKit.EnableJamSlow(true);
        base.SetupDisappear();
        BreakUp();
    }

    /// <summary>The smallest first, so that the head lies on top.</summary>
    private void MakeSnake(GmEnemy core)
    {
        // This is 0.85 to the fourth power, so the scales run 0.522, 0.614, 0.7225, 0.85 and end
        // at 1 for the head. Another shrink or number of balls needs another start.
        const float smallest = 0.5220063f;
        const float shrink = 0.85f;
        const int spin = 2321;
        CmnSound.PlaySe(CmnSeType.kEnemyAppear);
        float scale = smallest;
        for (GmBoss05PartsType type = kBall04; type >= kBall00; type--)
        {
            GmEnemy ball = RevivalParts(type, GmEnemyType.kBoss05Ball06, scale, kHome);
            // UpdateBallAll reads global positions, so they are worked out at once for the new
            // place.
            ball.CalcGlobalPos();
            ball.RotationVel = spin;
            ball.BackGlowAngleVel = -2 * spin;
            scale /= shrink;
        }
    }

    private Timeline FireWave(Timeline fight, GmBlaType script)
    {
        // The last ball is left out of the loop so that no wait trails behind it; the caller's
        // next wait counts from its shot.
        for (GmBoss05PartsType ball = kBall00; ball < kBall04; ball++) fight.FireFrom(GetBall(ball), script).Wait(10f);
        return fight.FireFrom(GetBall(kBall04), script);
    }

    // The snake's ways

    private void UpdateBallAll(float elapsed)
    {
        // Array.Copy handles overlapping ranges, so the path moves back by one entry without
        // overwriting itself. It moves once per call whatever elapsed is, so the followers' delay
        // counts updates.
        Array.Copy(m_ball_head_pos_buf, 0, m_ball_head_pos_buf, 1, kPosBufSize - 1);
        // Recorded before the balls move, so this is where the head stood at the start of the
        // update. If the head is not moving, the newest entry stays and the followers close up on
        // it.
        if (IsMoving(Core.GetBall(kBall00))) m_ball_head_pos_buf[0] = GetBall(kBall00).GetGlobalPos2f();
        if (m_ball_interpolation_time >= 0f) m_ball_interpolation_time += elapsed;
        for (int i = 0; i < kBallNum; i++)
        {
            if (m_boss.GetParts(i) is { } ball && IsMoving(ball)) MoveBall(ball, i);
        }
    }

    /// <summary>Not what breaks or falls, such as the balls of the grade before, which still have their places.</summary>
    private static bool IsMoving(GmEnemy? ball) => ball is { IsAlive: true, IsRemoving: false } &&
        ball.Behavior!.State is StgObjBehaviorStateType.kAppear or StgObjBehaviorStateType.kNormal;

    private void MoveBall(GmEnemy ball, int i)
    {
        // Must be stored before the ball is moved: FindHeadPos starts from it, and BreakOut takes
        // the last step from it.
        m_ball_pre_pos[i] = ball.GetGlobalPos2f();
        bool isFree = m_ball_move_type == BallMoveType.kBoundAll || (i == 0 && m_ball_move_type == BallMoveType.kBound);
        if (isFree) Bounce(ball);
        else ball.SetLocalPos2f(i == 0 ? FindHeadPos(ball) : m_ball_head_pos_buf[kBallDelay * i]);
    }

    /// <summary>After it was away, the head comes nearer to its way from frame to frame.</summary>
    private Vector2 FindHeadPos(GmEnemy head)
    {
        Vector2 way = m_boss.GetGlobalPos2f() + WindAround(head.Behavior!.TotalTime, growFrames: 60f);
        if (m_ball_interpolation_time < 0f) return way;
        // The start is the head's latest position, not the place where it turned back, so each
        // update covers a share of what is left: a tenth at 6 frames, half at 30, all from 60 on.
        return Vec2f.Lerp(m_ball_pre_pos[0], way, MathF.Min(m_ball_interpolation_time / kReturnFrames, 1f));
    }

    private static void Bounce(GmEnemy ball)
    {
        const float half = 25f;
        Vector2 pos = ball.GetGlobalPos2f();
        Vector2 inside = Vector2.Clamp(pos, Vec2f.New(half), SysScreen.kGameWorldMainSize - Vec2f.New(half));
        if (inside != pos)
        {
            Vector2 vel = ball.Vel;
            // The sign is set to point inside instead of being flipped, so a ball already on its
            // way back is not sent out again. At X = 20 the limit is 25, the difference is +5, and
            // a speed of -6 becomes 6.
            if (inside.X != pos.X) vel.X = MathF.CopySign(vel.X, inside.X - pos.X);
            if (inside.Y != pos.Y) vel.Y = MathF.CopySign(vel.Y, inside.Y - pos.Y);
            ball.Vel = vel;
            Shake(GeCameraEffectType.kRandomShakeS, 3f);
            CmnSound.PlaySe(CmnSeType.kEnemyImpact);
        }
        ball.SetLocalPos2f(inside);
    }

    private void ChangeBallMoveType(BallMoveType move_type)
    {
        if (move_type == BallMoveType.kRotation) m_ball_interpolation_time = 0f;
        else BreakOut(move_type);
        m_ball_move_type = move_type;
    }

    /// <summary>They fly on in the direction of their last step.</summary>
    private void BreakOut(BallMoveType move_type)
    {
        const float fasterByPlace = 0.35f;
        (int count, float slowest, float fastest) = move_type == BallMoveType.kBound ? (1, 5f, 8f) : (kBallNum, 1f, 3f);
        CmnSound.PlaySe(CmnSeType.kEnemyChargeEnd);
        for (int i = 0; i < count; i++)
        {
            GmEnemy ball = m_boss.GetParts(i)!;
            if (ball.IsDead) continue;
            // The step is the way covered in the last move, and its length, kept within the
            // limits, becomes the speed. When all fly, ball 0 gets 1 to 3 and ball 4, with 1.4
            // more, gets 2.4 to 4.4, which spreads them out.
            Vector2 way = Vec2f.Dir(m_ball_pre_pos[i], ball.GetLocalPos2f(), out float step);
            float faster = fasterByPlace * i;
            ball.Vel = way * VclMath.Clamp(step, slowest + faster, fastest + faster);
        }
    }
}
