/*
 * Runs the grade in which the balls circle the core and attack. SetupNormal starts one timeline
 * for shots, balls and wings, while UpdateNormal moves core and balls each frame and watches for
 * the loss of the last ball. The base's update never returns true: it ends the grade through
 * Suicide once the state time passes kLifeTime.
 */
using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBlaType;

namespace Quorvane.Game;

/// <summary>The attack of the balls. From normal on two craft close in from the sides, and the balls don't tire.</summary>
public sealed class GmBoss03ReBehavior_1(StgObject obj) : GmBoss03ReBehavior(obj)
{
    private const float kLifeTime = 2100f;

    private bool m_is_fired_after_ball_dead;

    protected override float LifeTime => kLifeTime;

    protected override void SetupNormal()
    {
        base.SetupNormal();
        JoinBattle();
        for (GmBoss03PartsType ball = 0; ball < GmBoss03PartsType.kNum; ball++) Core.GetBall(ball).PauseBltEmitter = false;
        Timeline attack = Timeline.OfMany(m_boss)
            .Fire(kBoss03Re_01_02, kEndless)
            .ReleaseBalls()
            .Wait(120f).FireInTurn(kBoss03Re_01_00, apart: 20f, kEndless)
            .Wait(25f).FireInTurn(kBoss03Re_01_01, apart: 15f);
        if (Difficulty >= ApDifficulty.kNormal) attack = CallWings(attack);
        attack.Run();
    }

    protected override bool UpdateNormal(float elapsed)
    {
        Hover(elapsed);
        MoveBalls();
        AnswerLastLoss();
        return base.UpdateNormal(elapsed);
    }

    protected override bool UpdateDead(float elapsed)
    {
        // One frame before the base lifts the shadows, which it does when no life is left.
        if (Remix.IsChapterForm && IsBetweenTime(DeadExplosionTime2 - 1f))
            GmDemo.Instance.BeginReverseBlend(m_boss.GetGlobalPos2f());
        return base.UpdateDead(elapsed);
    }

    /// <summary>
    /// Appended to the first attack, so its waits count on from there: they add up to 420 frames
    /// before the right craft and 900 before the pair.
    /// </summary>
    private static Timeline CallWings(Timeline attack) => attack
        .Do(ComeFromLeft)
        .Wait(60f).Fire(kBoss03Re_01_03, kEndless)
        .Wait(360f).Do(ComeFromRight)
        .Wait(480f).Do(ComeFromLeft).Do(ComeFromRight)
        .FireInTurn(kBoss03Re_01_01, apart: 15f, kEndless);

    private static void ComeFromLeft(GmEnemy core) => Come(-70f, heading: 130f);

    private static void ComeFromRight(GmEnemy core) => Come(390f, heading: -130f);

    /// <summary>
    /// The two sides mirror about x 160: -70 and 390 each lie 230 away.
    /// </summary>
    private static void Come(float x, float heading) =>
        EnemyWords.Spawn(GmEnemyType.kE07, new Vector2(x, 50f), new GmEnemyCreateSpecWork(heading));

    private void AnswerLastLoss()
    {
        // The flag latches on the first frame without a living ball; otherwise the endless scripts
        // would be started again on each frame.
        if (m_is_fired_after_ball_dead || Core.CountLivingBalls() > 0) return;
        m_is_fired_after_ball_dead = true;
        if (Difficulty >= ApDifficulty.kHard) m_boss.RunBltEmitterBLA(kBoss03Re_00_00, kEndless);
        m_boss.RunBltEmitterBLA(kBoss03Re_01_04, kEndless);
    }
}
