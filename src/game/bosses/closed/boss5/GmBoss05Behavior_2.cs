/*
 * Keeps two balls on opposite sides of the core's position, which serves only as the centre of
 * their orbit. SetupAppear makes, places and shows them, SetupNormal lets them fire 60 apart, and
 * UpdateNormal moves them and watches for their deaths. When both are dead, a ring and a wait of
 * 240 close the grade.
 */
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>Two balls circle an empty place. When one is broken, the other fires for both.</summary>
public sealed class GmBoss05Behavior_2(StgObject obj) : GmBoss05FirstBehavior(obj)
{
    private const float kLifeTime = 1200f;
    private const float kOrbitRadius = 60f;
    private const float kOrbitSpeed = 273f;
    private const float kBallScale = 0.9f;

    private bool m_is_fired_additional;

    protected override void SetupAppear()
    {
        base.SetupAppear();
        EnemyWords.PlaceAt(m_boss, new Vector2(CenterX, 150f));
        MakeBall(kBall00);
        MakeBall(kBall01);
        // The balls are made at zero, so they must be put on the orbit before ShowBall attaches
        // effects to them.
        UpdateBalls();
        ShowBall(kBall00);
        ShowBall(kBall01);
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        ActivateBall(kBall00);
        ActivateBall(kBall01);
        Timeline.Of(m_boss)
            .Wait(60f).FireFrom(GetBall(kBall00), GmBlaType.kBoss05_02_01, kEndless)
            .Wait(60f).FireFrom(GetBall(kBall01), GmBlaType.kBoss05_02_02, kEndless)
            .Run();
    }

    protected override bool UpdateNormal(float elapsed)
    {
        UpdateBalls();
        GmEnemy ball0 = GetBall(kBall00);
        GmEnemy ball1 = GetBall(kBall01);
        if (ball0.IsDead && ball1.IsDead) return true;
        // The flag lets this happen once, for the first loss. If both die before the same update,
        // the return above comes first and nothing more is fired.
        if (!m_is_fired_additional && (ball0.IsDead || ball1.IsDead))
        {
            m_is_fired_additional = true;
            (ball0.IsDead ? ball1 : ball0).RunBltEmitterBLA(GmBlaType.kBoss05_02_00, kEndless);
        }
        if (m_state_time > kLifeTime)
        {
            ball0.Suicide();
            ball1.Suicide();
        }
        return false;
    }

    protected override void SetupDisappear()
    {
        RingMiddle(m_boss.GetGlobalPos2f());
        Timeline.Of(m_boss).Wait(240f).Run();
    }

    protected override bool UpdateDisappear(float elapsed)
    {
        // The grade ends through IsEndGrade, not through the return value, which stays false.
        if (IsEndAction()) IsEndGrade = true;
        return false;
    }

    private void MakeBall(GmBoss05PartsType type) =>
        RevivalParts(type, GmEnemyType.kBoss05Ball02, kBallScale, Vec2f.Zero);

    private void ShowBall(GmBoss05PartsType type)
    {
        // The ball was moved only a moment ago, so its global position is worked out before the
        // effects are attached.
        GetBall(type).CalcGlobalPos();
        AttachVfx(GetBall(type), GmVfxType.kCircleReverseS);
        AttachVfx(GetBall(type), GmVfxType.kCircleCloseReverseS);
    }

    private void UpdateBalls()
    {
        // The angle is taken afresh from TotalTime, with no sum to keep: at 10 it is 2730, and the
        // second ball stands half a turn further, 120 away across the centre.
        int angle = (int)(TotalTime * kOrbitSpeed);
        MoveBall(kBall00, angle);
        MoveBall(kBall01, angle + VclMath.kAngle180);
    }

    private void MoveBall(GmBoss05PartsType type, int angle)
    {
        // The core's position is added by hand, so the orbit follows the core. A dead ball is no
        // longer moved.
        if (!GetBall(type).IsDead)
            GetBall(type).SetLocalPos2f(m_boss.GetGlobalPos2f() + Vec2f.MakeVector(angle, kOrbitRadius));
    }
}
