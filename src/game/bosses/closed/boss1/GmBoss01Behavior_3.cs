/*
 * Lets two balls circle the core in grades 3 and 4, and changes the attack each time one breaks.
 * The entrance ends with TakeControl, which reads where the balls are. From then on actions change
 * the speed and radius in shared holders, and UpdateNormal turns these into places around the
 * core. It also looks for a broken ball, clears the emitters and starts the timeline for the first
 * or the last break. IsFirstGrade chooses between the two grades throughout.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBlaType;

namespace Quorvane.Game;

/// <summary>
/// The third and the fourth grade: both balls circle the core faster and faster. After a break in the fourth, the other
/// ball also swings far out and back.
/// </summary>
public sealed class GmBoss01Behavior_3 : GmBoss01Behavior
{
    private const int kBallCount = (int)GmBoss01PartsType.kNum;
    private const float kLifeTime = 1800f;

    // Angles a frame
    private const int kFastOrbit = 1042;
    /// <summary>
    /// The minus sign means the other way round than kFastOrbit.
    /// </summary>
    private const int kSlowOrbitBack = -274;
    private const int kOrbitAfterBreak = 785;

    private readonly int[] m_ball_angle = new int[kBallCount];
    /// <summary>
    /// Actions write into these holders over many frames, and UpdateNormal reads them. Both lists
    /// of holders need one entry for each ball.
    /// </summary>
    private readonly VclActionInt[] m_ball_angle_vel = [new(), new()];
    private readonly VclActionFloat[] m_ball_radius = [new(), new()];
    private readonly bool[] m_is_ball_dead = new bool[kBallCount];
    /// <summary>
    /// Holds the actions on m_ball_angle_vel, so that SpeedUp can remove the old one. Those on the
    /// radius are not kept.
    /// </summary>
    private readonly VclAction?[] m_action_radius = new VclAction?[kBallCount]; // what speeds the balls up
    private bool m_is_after_breaking_1st_ball;

    public GmBoss01Behavior_3(StgObject obj) : base(obj)
    {
    }

    protected override float LifeTime => kLifeTime;

    /// <summary>
    /// GmBoss01 creates this behavior for grades 3 and 4 only, so false means grade 4, which is
    /// left out below hard.
    /// </summary>
    private bool IsFirstGrade => m_boss.Grade == 3;

    public override void TearDown()
    {
        // Gives back what SpeedUp holds on to.
        for (int i = 0; i < kBallCount; i++) VclAction.SafeClear(ref m_action_radius[i]);
        base.TearDown();
    }

    protected override void SetupAppear()
    {
        base.SetupAppear();
        Vector2 center = new(CenterX, IsFirstGrade ? 130f : 150f);
        // In the third grade the balls stand opposite each other, 120 to the left and right. In
        // the fourth one is 150 above the core and the other below it to the right, about 92 away,
        // so their circles differ.
        Vector2 toBall00 = IsFirstGrade ? new Vector2(-120f, 0f) : new Vector2(0f, -150f);
        Vector2 toBall01 = IsFirstGrade ? new Vector2(120f, 0f) : new Vector2(65f, 65f);
        // The balls are called at frame 210 and taken over at 330. TakeControl must not come
        // sooner, because it reads their places.
        Timeline.Of(m_boss)
            .Wait(90f)
            .MoveTo(center.X, center.Y, 120f, VclActionTimingMode.kEaseInEaseOut)
            .Do(Announce)
            .Do(_ =>
            {
                CmnSound.PlaySe(CmnSeType.kEnemyAppear);
                RevivalParts(kBall00, GmEnemyType.kBoss01Ball, center + toBall00, 120f);
                RevivalParts(kBall01, GmEnemyType.kBoss01Ball, center + toBall01, 120f);
            })
            .Wait(120f).Do(TakeControl)
            .Wait(30f)
            .Run();
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        JoinBattle();
        GmDemo.Instance.BeginReverseBlend(m_boss.GetGlobalPos2f());
        SpeedUp(kBall00, kFastOrbit, 1200f);
        // In the third grade both get the same speed, so they stay opposite each other. In the
        // fourth the second ball goes slowly the other way.
        SpeedUp(kBall01, IsFirstGrade ? kFastOrbit : kSlowOrbitBack, 1200f);
        if (IsFirstGrade) SetupNormal_3();
        else SetupNormal_4();
    }

    protected override bool UpdateNormal(float elapsed)
    {
        Bob(elapsed, 0.25f, 300f);
        for (GmBoss01PartsType ball = 0; ball < GmBoss01PartsType.kNum; ball++)
        {
            int i = (int)ball;
            // The step is cut to a whole number before it is added: a speed of 785 with 0.5
            // elapsed gives 392. Normalizing keeps the angle from growing without end.
            m_ball_angle[i] = VclMath.AngleNormalize(m_ball_angle[i] + (int)(m_ball_angle_vel[i].I * elapsed));
            Core.SetBallAngle(m_ball_angle[i], ball);
            Core.SetBallRadius(m_ball_radius[i].F, ball);
        }
        FindBrokenBall();
        return base.UpdateNormal(elapsed);
    }

    protected override void SetupDisappear()
    {
        base.SetupDisappear();
        m_boss.Acc = new Vector2(0f, 0.01f);
        m_boss.RotationVel = kWildSpin;
        SendAway(kBall00);
        SendAway(kBall01);
        Timeline.Of(m_boss).MoveBy(30f, 60f, 2f).Wait(90f).Do(Rest).Run();
    }

    /// <summary>
    /// The balls start at frames 60 and 240 and the core at 540, or at 60, 120 and 180 with the
    /// last two values of By. Below normal the core does not fire here.
    /// </summary>
    private void SetupNormal_3() => Timeline.Of(m_boss)
        .Wait(60f).FireBall(kBall00, kBoss01_03_00, kEndless).Do(Sing)
        .Wait(By(180f, 180f, 180f, 60f, 60f)).FireBall(kBall01, kBoss01_03_00, kEndless).Do(Sing)
        .Wait(By(300f, 300f, 300f, 60f, 60f))
        .FireIf(Difficulty >= ApDifficulty.kNormal, kBoss01_02_00, kEndless)
        .Run();

    /// <summary>
    /// The first ball gets an endless script at frames 60, 180 and 300, the second one at 900, and
    /// the core joins at 1515.
    /// </summary>
    private void SetupNormal_4() => Timeline.Of(m_boss)
        .Wait(60f).FireBall(kBall00, kBoss01_04_00, kEndless)
        .Wait(120f).FireBall(kBall00, kBoss01_04_01, kEndless)
        .Wait(120f).FireBall(kBall00, kBoss01_04_02, kEndless)
        .Wait(600f).FireBall(kBall01, kBoss01_04_03, kEndless)
        .Wait(615f).Fire(kBoss01_04_03, kEndless)
        .Run();

    /// <summary>At most one in a frame.</summary>
    private void FindBrokenBall()
    {
        for (GmBoss01PartsType ball = 0; ball < GmBoss01PartsType.kNum; ball++)
        {
            // A ball stays dead, so the flag makes its break count once. If both break in the same
            // frame, the second is found in the next update and counts as the last.
            if (m_is_ball_dead[(int)ball] || !Core.GetBall(ball).IsDead) continue;
            m_is_ball_dead[(int)ball] = true;
            Core.LetGo(ball);
            // The endless scripts would go on otherwise; this has to come before the new timeline
            // starts.
            m_boss.RemoveBltEmitterAllBossAndParts();
            if (m_is_after_breaking_1st_ball) SetupAfterBreakingLastBall();
            else SetupAfterBreakingFirstBall();
            // Set after the choice above, or the first break would be taken for the last.
            m_is_after_breaking_1st_ball = true;
            return;
        }
    }

    private void SetupAfterBreakingFirstBall()
    {
        if (IsFirstGrade) SetupAfterBreakingFirstBall_3();
        else SetupAfterBreakingFirstBall_4();
    }

    private void SetupAfterBreakingLastBall()
    {
        if (IsFirstGrade) SetupAfterBreakingLastBall_3();
        else SetupAfterBreakingLastBall_4();
    }

    private void SetupAfterBreakingFirstBall_3() =>
        Timeline.Of(m_boss).FireBalls(kBoss01_03_01, kEndless).Do(Sing).Run();

    private void SetupAfterBreakingFirstBall_4()
    {
        // Both balls are sped up, in opposite ways, without asking which of them is left.
        SpeedUp(kBall00, kOrbitAfterBreak, 200f);
        SpeedUp(kBall01, -kOrbitAfterBreak, 200f);
        Timeline attack = Timeline.Of(m_boss)
            .Wait(30f).FireBalls(kBoss01_04_00, kEndless)
            .Wait(60f).FireBalls(kBoss01_04_04, kEndless)
            .Wait(300f).FireBalls(kBoss01_04_02, kEndless);
        Timeline swing = Timeline.Of(m_boss)
            .Then(RadiusTo(330f, VclActionTimingMode.kEaseIn))
            .Wait(60f)
            .Then(RadiusTo(80f, VclActionTimingMode.kEaseInEaseOut));
        // Attack and swing run side by side, so the shots do not wait for the swing. One swing
        // takes 780 frames: 360 out, 60 at rest, 360 back.
        RunAction(VclAction.Group(attack, VclAction.Repeat(swing)));
    }

    private void SetupAfterBreakingLastBall_3() => Timeline.Of(m_boss)
        .Wait(30f).Fire(kBoss01_03_01, kEndless).Do(Sing)
        .Wait(By(300f, 300f, 300f, 60f, 60f)).Fire(kBoss01_02_04, kEndless)
        .Wait(30f).Fire(kBoss01_02_00, kEndless)
        .Run();

    private void SetupAfterBreakingLastBall_4() => Timeline.Of(m_boss)
        .Wait(20f).Fire(kBoss01_04_05, kEndless)
        .Wait(90f).Fire(kBoss01_04_06, kEndless)
        .Run();

    /// <summary>From here on the balls stay at their places around the core, wherever it goes.</summary>
    private void TakeControl(GmEnemy core)
    {
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeM, 10f, isHudShake: false);
        CmnSound.PlaySe(CmnSeType.kEnemyImpact);
        for (GmBoss01PartsType ball = 0; ball < GmBoss01PartsType.kNum; ball++)
        {
            Core.SetBallControlByAngle(true, ball);
            // Without these starting values UpdateNormal would put both balls at angle 0 and
            // radius 0, right on the core.
            m_ball_angle[(int)ball] = Core.GetBallAngle(ball);
            m_ball_radius[(int)ball].F = Core.GetBallRadius(ball);
        }
    }

    private void SpeedUp(GmBoss01PartsType ball, int angleVel, float frames)
    {
        ref VclAction? action = ref m_action_radius[(int)ball];
        // The old action goes first, or two of them would write to the same speed. The new one
        // starts from the speed reached so far, so a change of direction is gradual.
        if (action != null) m_boss.RemoveAction(action);
        VclAction.SafeAssign(ref action, VclAction.ActionToInt(m_ball_angle_vel[(int)ball], angleVel, frames));
        action!.AddReference();
        m_boss.RunAction(action);
    }

    private VclAction RadiusTo(float radius, VclActionTimingMode timing)
    {
        // Both radii change over the same 360 frames, so the group ends with both at the goal.
        VclAction one = VclAction.ActionToFloat(m_ball_radius[0], radius, 360f);
        VclAction other = VclAction.ActionToFloat(m_ball_radius[1], radius, 360f);
        one.TimingMode = other.TimingMode = timing;
        return VclAction.Group(one, other);
    }

    private static void Sing(GmEnemy core) => CmnSound.PlaySe(CmnSeType.kEnemyFireSpecial);

    /// <summary>
    /// The last step of the retreat, 90 frames after the short push: the wild spin gives way to a
    /// steady one, and the core leaves a bomb item.
    /// </summary>
    private static void Rest(GmEnemy core)
    {
        core.RotationVel = 400;
        Stop(core);
        Ring(core);
        core.CreateBombItem();
    }
}
