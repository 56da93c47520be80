using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBlaType;

namespace Quorvane.Game;

/// <summary>
/// The scales: both balls sit on the ends of a rod through the core. The side that is hit harder rises. A broken one
/// drops below the rod and hangs there on a string.
/// </summary>
public sealed class GmBoss01ReBehavior_2(StgObject obj) : GmBoss01ReBehavior(obj)
{
    private const float kLifeTime = 1800f;
    private const float kBallRadius = 130f;
    private const float kBallScale = 0.7f;
    private const float kBallOffsetVelY = 1f;
    private const float kAnglePerDamage = 40f;
    private const float kDamageOfTouch = 2f;

    // Where the left end of the rod points; it never tilts by more than 45 degrees
    private const int kLevel = VclMath.kAngle270;
    private const int kTiltMax = 0x2000;

    private static readonly Vector2 kDefaultPos = new(160f, 130f);

    private readonly float[] m_ball_life = new float[(int)GmBoss01PartsType.kNum]; // in the last frame
    private readonly float[] m_ball_offset_y = new float[(int)GmBoss01PartsType.kNum]; // below the end of the rod
    private float m_ball_offset_y_max;
    private int m_rod_rotation = kLevel;

    protected override float LifeTime => kLifeTime;

    protected override void SetupAppear()
    {
        base.SetupAppear();
        m_ball_offset_y_max = By(40f, 40f, 60f, 90f, 120f);
        ThrowOutBalls(kDefaultPos, kDefaultPos.X - kBallRadius, kDefaultPos.X + kBallRadius, kBallScale);
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        for (GmBoss01PartsType ball = 0; ball < GmBoss01PartsType.kNum; ball++)
            m_ball_life[(int)ball] = CreateBallOnBall(ball, GmEnemyType.kBoss01ReBallScales).Life;
        AnnounceFight();
        Timeline.OfMany(m_boss)
            .Wait(30f).FireAll(kBoss01Re_02_01)
            .Wait(30f).FireBalls(kBoss01Re_02_00)
            .Wait(30f).FireAll(kBoss01Re_02_01)
            .Wait(30f).FireBall(kBall00, kBoss01Re_02_02)
            .Wait(30f).FireBall(kBall01, kBoss01Re_02_02)
            .Wait(10f).FireAll(kBoss01Re_02_03, 3)
            .Wait(120f).FireBall(kBall01, kBoss01Re_02_04, kEndless)
            .Wait(60f).FireBall(kBall00, kBoss01Re_02_04, kEndless)
            .Wait(60f).FireAll(kBoss01Re_02_03)
            .Wait(60f).FireAll(kBoss01Re_02_01, kEndless)
            .Run();
    }

    protected override bool UpdateNormal(float elapsed)
    {
        for (GmBoss01PartsType ball = 0; ball < GmBoss01PartsType.kNum; ball++)
        {
            if (!IsBroken(ball)) continue;
            ref float offset = ref m_ball_offset_y[(int)ball];
            offset = MathF.Min(offset + kBallOffsetVelY * elapsed, m_ball_offset_y_max);
            Place(ball, Core.GetJointPos(ball));
        }
        Weigh();
        return base.UpdateNormal(elapsed);
    }

    protected override void OnBallBroken(GmBoss01PartsType type)
    {
        Core.EnableJoint(true, type);
        Core.SetJointPos(GetShell(type).GetGlobalPos2f(), type);
        GmEnemy ball = Core.GetBall(type);
        ball.RunBltEmitterBLA(kBoss01Re_02_06, 1);
        ball.RunBltEmitterBLA(kBoss01Re_02_08, kEndless);
        if (Difficulty >= ApDifficulty.kNormal) ball.RunBltEmitterBLA(kBoss01Re_02_07, 1);
        if (Difficulty >= ApDifficulty.kHard) ball.RunBltEmitterBLA(kBoss01Re_02_05, kEndless);
    }

    /// <summary>Shots that touch only one side without hurting it tilt the rod a little.</summary>
    private void Weigh()
    {
        float balance = TakeDamage(kBall00) - TakeDamage(kBall01);
        if (balance == 0f)
        {
            balance = (IsTouched(kBall00), IsTouched(kBall01)) switch
            {
                (true, false) => kDamageOfTouch,
                (false, true) => -kDamageOfTouch,
                _ => 0f,
            };
        }
        if (balance != 0f) Tilt((int)(balance * kAnglePerDamage));
    }

    private float TakeDamage(GmBoss01PartsType type)
    {
        float life = GetShell(type).Life;
        float damage = m_ball_life[(int)type] - life;
        m_ball_life[(int)type] = life;
        return damage;
    }

    private bool IsTouched(GmBoss01PartsType type) => Core.GetBall(type).HasAttr(StgObject.Attribute.kAttacked);

    /// <summary>The angle is kept, not measured: the balls are too near to the level to tell small turns.</summary>
    private void Tilt(int leftUp)
    {
        m_rod_rotation = Math.Clamp(m_rod_rotation + leftUp, kLevel - kTiltMax, kLevel + kTiltMax);
        Vector2 rod = StgObject.RotationToVec(m_rod_rotation, kBallRadius);
        Place(kBall00, m_boss.GetGlobalPos2f() + rod);
        Place(kBall01, m_boss.GetGlobalPos2f() - rod);
    }

    /// <param name="end">Of the rod.</param>
    private void Place(GmBoss01PartsType type, Vector2 end)
    {
        if (IsBroken(type)) Core.SetJointPos(end, type);
        Core.GetBall(type).SetLocalPos2f(end + new Vector2(0f, m_ball_offset_y[(int)type]));
    }
}
