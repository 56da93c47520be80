/*
 * Plays the attack from one timeline, built and started in SetupNormal, while UpdateNormal hovers
 * the core and moves the balls. Beside that timeline, the update watches for the first lost ball
 * and answers it once with an endless emitter.
 */
using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBlaType;

namespace Quorvane.Game;

/// <summary>The attack: the balls come out and circle, and core and balls fire in turn.</summary>
public sealed class GmBoss03Behavior_1(StgObject obj) : GmBoss03Behavior(obj)
{
    private const float kLifeTime = 3000f;
    private const GmBoss03PartsType kThird = GmBoss03PartsType.kBall02;

    /// <summary>
    /// Set at the first loss and not cleared in this class, so that the endless answer is not
    /// started again on each update.
    /// </summary>
    private bool m_is_fired_after_ball_dead;

    protected override float LifeTime => kLifeTime;

    protected override void SetupNormal()
    {
        base.SetupNormal();
        JoinBattle();
        int bursts = By(5, 5, 5, 7, 7);
        // The difficulty is read while the chain is built, not when a step is reached. Emitters
        // started with kEndless go on beside the later steps, so the fire thickens.
        Timeline.OfMany(m_boss)
            .Fire(kBoss03_01_00)
            .ReleaseBalls()
            .Wait(120f).FireInTurn(kBoss03_01_04, apart: 20f, kEndless)
            .Wait(20f).FireInTurn(kBoss03_01_05, apart: 10f)
            .Wait(60f).FireIf(Difficulty >= ApDifficulty.kNormal, kBoss03_01_01)
            .Wait(300f).Fire(kBoss03_01_02, 2)
            .Wait(50f).FireBallIf(Difficulty >= ApDifficulty.kHard, kThird, kBoss03_01_05)
            .Wait(100f).Fire(kBoss03_01_03, bursts)
            .Wait(300f).Fire(kBoss03_01_02, kEndless)
            .Wait(50f).FireBallIf(Difficulty >= ApDifficulty.kVeryHard, kThird, kBoss03_01_05)
            .Wait(50f).FireIf(Difficulty >= ApDifficulty.kNormal, kBoss03_01_01, kEndless)
            .Wait(200f).Fire(kBoss03_01_03, bursts)
            .Run();
    }

    protected override bool UpdateNormal(float elapsed)
    {
        Hover(elapsed);
        MoveBalls();
        AnswerFirstLoss();
        return base.UpdateNormal(elapsed);
    }

    private void AnswerFirstLoss()
    {
        // With four balls, a count of 4 returns here and a count of 3 goes on. Two balls lost at
        // once still give one answer.
        if (m_is_fired_after_ball_dead || Core.CountLivingBalls() == Core.GetPartsCount()) return;
        m_is_fired_after_ball_dead = true;
        m_boss.RunBltEmitterBLA(kBoss03_01_00, kEndless);
    }
}
