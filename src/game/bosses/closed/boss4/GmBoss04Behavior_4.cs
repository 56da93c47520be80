/*
 * Drives the core on two timelines that start together in SetupNormal: one releases and arms the
 * balls, the other fires from the core, the air and the balls. They pass no signal to each other,
 * so their waits must agree: a ball has to be released before anything fires from it. Emitters in
 * the air sit in m_emitters, advance only through UpdateNormal, and go back through ClearEmitter,
 * at the latest in TearDown.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBlaType;

namespace Quorvane.Game;

/// <summary>
/// The core alone. Its five balls take the points of a star and draw it, and shots come out of the air below it, from points
/// that belong to nobody.
/// </summary>
public sealed class GmBoss04Behavior_4(StgObject obj) : GmBoss04Behavior(obj)
{
    private const float kLifeTime = 3000f;
    private const int kCoreSpin = 819;
    private const int kFirstBall = (int)GmBoss04PartsType.kBall00;

    /// <summary>
    /// One run of the fire action adds seven at most: four single and three endless, from hard
    /// upwards.
    /// </summary>
    private readonly VclBuffer<BulletEmitterBLA> m_emitters = new(8);
    private int m_released;
    private int m_armed;

    public override void TearDown()
    {
        base.TearDown();
        ClearEmitter();
    }

    protected override void SetupAppear()
    {
        base.SetupAppear();
        m_boss.RotationVel = kCoreSpin;
        Timeline.Of(m_boss).MoveTo(CenterX, 120f, 120f, kSmooth).Do(Flash).Run();
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        m_boss.IsHarmless = false;
        m_boss.IsInvincible = false;
        m_boss.ResetScoreRankFrame();
        Timeline.Of(m_boss).Then(GetBallAction()).Meanwhile.Then(GetFireAction()).Run();
    }

    protected override bool UpdateNormal(float elapsed)
    {
        Bob(elapsed, 0.2f, 390f, from: -VclMath.kAngle90);
        UpdateEmitters(elapsed);
        if (m_state_time > kLifeTime) m_boss.Suicide();
        return false;
    }

    /// <summary>A ball takes up its fire halfway to its place.</summary>
    private VclAction GetBallAction()
    {
        // The repeated action gets no index, so m_released and m_armed count the balls. Releases
        // come 30 apart and arming begins 60 after the first, so ball 2 leaves as ball 0 is armed.
        VclAction release = Timeline.Of(m_boss).Do(ReleaseNextBall).Wait(30f);
        VclAction arm = Timeline.Of(m_boss).Do(ArmNextBall).Wait(30f);
        return Timeline.Of(m_boss)
            .Wait(700f)
            .Do(static _ => CmnSound.PlaySe(CmnSeType.kEnemyAppear))
            .Repeat(kBallNum, release)
            .Meanwhile.Then(Timeline.Of(m_boss).Wait(60f).Repeat(kBallNum, arm));
    }

    private VclAction GetFireAction()
    {
        bool isNormal = Difficulty >= ApDifficulty.kNormal;
        bool isHard = Difficulty >= ApDifficulty.kHard;
        bool isVeryHard = Difficulty == ApDifficulty.kVeryHard;
        Timeline fight = Timeline.OfMany(m_boss).Wait(60f);
        // Going by the waits, the first shot from the air comes at 210 on very hard, at 600 on
        // normal and hard, and at 450 below.
        if (!isVeryHard) fight = fight.Fire(kBoss04_04_01).Wait(60f).Fire(kBoss04_04_00).Wait(isNormal ? 330f : 180f);
        fight = fight
            .Fire(kBoss04_04_01).Wait(150f)
            .Do(_ => FireFromAir(50f)).Wait(15f)
            .Do(_ => FireFromAir(150f)).Wait(15f)
            .DoIf(isNormal, _ => FireFromAir(250f)).Wait(15f)
            .DoIf(isHard, _ => FireFromAir(350f)).Wait(1f)
            .Fire(kBoss04_04_03).Wait(300f)
            .Fire(kBoss04_04_01).Wait(120f)
            .DoIf(!isVeryHard, FireFromBalls).Wait(60f)
            .Do(_ => FireFromAir(75f, kEndless)).Wait(15f)
            .Do(_ => FireFromAir(175f, kEndless)).Wait(15f)
            .DoIf(isHard, _ => FireFromAir(275f, kEndless)).Wait(10f)
            .Fire(kBoss04_04_03, kEndless).Wait(120f)
            .Fire(kBoss04_04_01, kEndless);
        // On very hard the step in the middle would come at 676, before the first ball is released
        // at 700, and GetParts would have none to give. Here it comes at 956, after the fifth
        // release at 820.
        return isVeryHard ? fight.Wait(60f).Do(FireFromBalls) : fight;
    }

    private void ReleaseNextBall(GmEnemy core)
    {
        ReleaseBall(kFirstBall + m_released, m_released, GmEnemyType.kBoss04Ball);
        m_released++;
    }

    private void ArmNextBall(GmEnemy core)
    {
        // Pointed before it fires, because the script gives its ray no angle but Turned(0f). The
        // script also waits 60 first, so the ray starts 120 after the ball's release.
        PointBall(kFirstBall + m_armed, m_armed);
        m_boss.GetParts(kFirstBall + m_armed)!.RunBltEmitterBLA(kBoss04_04_04, kEndless);
        m_armed++;
    }

    private void FireFromBalls(GmEnemy core)
    {
        for (int i = 0; i < kBallNum; i++) m_boss.GetParts(kFirstBall + i)!.RunBltEmitterBLA(kBoss04_04_05, kEndless);
    }

    /// <summary>Below the core, at a height of the field.</summary>
    private void FireFromAir(float y, int repeat = 1)
    {
        BulletEmitterBLA emitter = CmnPool.EmitterBlaPool.GetObj();
        emitter.Create(null, GmBlaCollection.GetBLA(kBoss04_04_02), GmBulletEmitterDelegate.Instance);
        emitter.OffsetPos = new Vector2(CenterX, y);
        emitter.Repeat = repeat;
        emitter.Start();
        m_emitters.Add(emitter);
    }

    /// <summary>Those that end are given back together.</summary>
    private void UpdateEmitters(float elapsed)
    {
        bool isFinished = true;
        // The &= does not short-circuit, so each emitter is updated even after another has
        // reported that it is unfinished. A single endless one keeps them all in the buffer.
        for (int i = 0; i < m_emitters.Count; i++) isFinished &= m_emitters[i].Update(elapsed);
        if (isFinished) ClearEmitter();
    }

    private void ClearEmitter()
    {
        for (int i = 0; i < m_emitters.Count; i++) m_emitters[i].TearDown();
        m_emitters.Clear();
    }
}
