/*
 * Sends four balls round the field while the core fires a script of its own. SetupAppear puts one
 * ball in each corner, and SetupNormal gives each an endless round built by RunRound, whose legs
 * end in HitCorner. Broken balls are not replaced here: UpdateNormal counts them and gives the
 * core one more endless emitter when two are gone. SetupDisappear has to stop the rounds before
 * the balls break up.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBlaType;

namespace Quorvane.Game;

/// <summary>Four balls race round the edges of the field, from corner to corner, and each blow at a corner throws shots.</summary>
public sealed class GmBoss05Behavior_5(StgObject obj) : GmBoss05FirstBehavior(obj)
{
    private const float kLifeTime = 2100f;
    private const float kHeight = 100f;
    private const float kBallScale = 0.6f;
    private const float kWidth = 320f;
    private const float kHeightOfField = 480f;
    private const float kCornerMargin = 15f;
    private const float kRight = kWidth - kCornerMargin;
    private const float kBottom = kHeightOfField - kCornerMargin;
    private const int kCorners = 4;

    /// <summary>In the order in which the balls run: down on the left, up on the right.</summary>
    private static readonly Vector2[] kCornerPos =
        [new(kCornerMargin, kCornerMargin), new(kCornerMargin, kBottom), new(kRight, kBottom), new(kRight, kCornerMargin)];

    private static readonly Color4f kPaleGrid = new(1f, 1f, 1f, 160f / 255f);

    /// <summary>
    /// Set once and not taken back, so the extra emitter is started a single time.
    /// </summary>
    private bool m_is_fired_additional;

    protected override float LifeTime => kLifeTime;

    private static bool IsNormal => Difficulty >= ApDifficulty.kNormal;

    private static bool IsHard => Difficulty >= ApDifficulty.kHard;

    /// <summary>
    /// The core is in place after 30 + 120 = 150 frames, and the balls follow 60 apart. With the
    /// last wait the steps take 390 frames.
    /// </summary>
    protected override void SetupAppear()
    {
        base.SetupAppear();
        Stage.ChangeBgColor(kDusk, Color4f.White, 0f, 600f);
        Stage.ChangeGridColor(kPaleGrid, 0f, 600f, GmStageDrawTypeFlag.kAll);
        Timeline.Of(m_boss)
            .Wait(30f).MoveTo(CenterX, kHeight, 120f, kSmooth)
            .Do(_ => MakeBall(kBall00, withSound: true))
            .Wait(60f).Do(_ => MakeBall(kBall01, withSound: false))
            .Wait(60f).Do(_ => MakeBall(kBall02, withSound: true))
            .Wait(60f).Do(_ => MakeBall(kBall03, withSound: false))
            .Wait(60f)
            .Run();
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        JoinBattle();
        for (GmBoss05PartsType ball = kBall00; ball <= kBall03; ball++)
        {
            ActivateBall(ball);
            if (IsHard) GetBall(ball).RunBltEmitterBLA(kBoss05_05_01, 1);
            RunRound(ball);
        }
        if (IsHard) m_boss.RunBltEmitterBLA(kBoss05_05_01, kEndless);
        SetupNormalEffect();
        Timeline fight = Timeline.OfMany(m_boss)
            .Wait(30f).Fire(kBoss05_05_02)
            .Wait(350f).Fire(kBoss05_05_03)
            .Wait(100f).FireIf(IsHard, kBoss05_05_03)
            .Wait(70f).FireIf(IsNormal, kBoss05_05_03)
            .Wait(150f).Fire(kBoss05_05_02);
        // The wait stands outside the condition, so these four turns take 40 frames at any
        // difficulty and the later steps keep their times. On hard the balls begin one after
        // another, 10 frames apart.
        for (GmBoss05PartsType ball = kBall00; ball <= kBall03; ball++)
        {
            if (IsHard) fight.FireFrom(GetBall(ball), kBoss05_05_00, kEndless);
            fight.Wait(10f);
        }
        fight
            .Wait(290f).Fire(kBoss05_05_03)
            .Wait(60f).FireIf(IsHard, kBoss05_05_03)
            .Wait(40f).FireIf(IsNormal, kBoss05_05_03)
            .Wait(70f).Fire(kBoss05_05_02)
            .Wait(330f).Fire(kBoss05_05_03)
            .Wait(60f).FireIf(IsHard, kBoss05_05_03)
            .Wait(40f).FireIf(IsNormal, kBoss05_05_03)
            .Wait(60f).Fire(kBoss05_05_02)
            .Run();
    }

    protected override bool UpdateNormal(float elapsed)
    {
        Bob(elapsed, 0.25f, 300f);
        if (!m_is_fired_additional && CountDeadBalls() >= 2)
        {
            m_is_fired_additional = true;
            // On hard the core has fired kBoss05_05_01 endlessly since SetupNormal, so there the
            // other script is added.
            m_boss.RunBltEmitterBLA(IsHard ? kBoss05_05_00 : kBoss05_05_01, kEndless);
        }
        return base.UpdateNormal(elapsed);
    }

    protected override void SetupDead()
    {
        if (m_boss.Rest == 1) FallNight(wait: 0f, frames: 600f);
        base.SetupDead();
    }

    protected override void SetupDisappear()
    {
        // The rounds repeat without end and would go on driving the balls. They are removed before
        // the two calls below, so that no action started by those is lost; slots may be empty.
        for (int i = 0; i < m_boss.GetPartsCount(); i++) m_boss.GetParts(i)?.RemoveActionAll();
        base.SetupDisappear();
        BreakUp();
    }

    private void MakeBall(GmBoss05PartsType type, bool withSound)
    {
        Vector2 pos = kCornerPos[GetFirstCorner(type)];
        GmEnemy ball = RevivalParts(type, GmEnemyType.kBoss05Ball05, kBallScale, pos);
        // Both turns are reversed from what RevivalParts has left, so these lines must come after
        // it.
        ball.RotationVel = -ball.RotationVel;
        ball.BackGlowAngleVel = -ball.BackGlowAngleVel;
        RingSmall(pos);
        if (withSound) CmnSound.PlaySe(CmnSeType.kEnemyAppear);
    }

    /// <summary>They appear clockwise, but run the other way.</summary>
    private static int GetFirstCorner(GmBoss05PartsType type) => (kCorners - (int)type) % kCorners;

    private void RunRound(GmBoss05PartsType type)
    {
        GmEnemy ball = GetBall(type);
        float speed = By(1.5f, 1.5f, 1.5f, 2.1f, 2.1f);
        Timeline round = Timeline.Of(ball);
        // Four legs lead back to the corner where the ball began, so the round can repeat without
        // a jump. Ball 1 starts at corner 3 and goes to 0, 1, 2 and 3.
        for (int leg = 1; leg <= kCorners; leg++)
        {
            int corner = (GetFirstCorner(type) + leg) % kCorners;
            // The time comes from the full size of the field, not from the way between the corner
            // points. At speed 1.5 a side takes 480 / 1.5 = 320 frames for 450 of way, so the mean
            // speed is about 1.4.
            float way = corner % 2 == 1 ? kHeightOfField : kWidth; // odd ones end an edge at the side
            round.MoveTo(kCornerPos[corner].X, kCornerPos[corner].Y, way / speed, VclActionTimingMode.kEaseIn).Do(HitCorner);
        }
        ball.RunAction(VclAction.Repeat(round));
    }

    private static void HitCorner(GmEnemy ball)
    {
        ball.RunBltEmitterBLA(kBoss05_05_01, 1);
        Shake(GeCameraEffectType.kRandomShakeS, 10f);
        CmnSound.PlaySe(CmnSeType.kEnemyImpact);
    }

    private int CountDeadBalls()
    {
        int num = 0;
        for (GmBoss05PartsType ball = kBall00; ball <= kBall03; ball++)
        {
            if (GetBall(ball).IsDead) num++;
        }
        return num;
    }
}
