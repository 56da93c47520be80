/*
 * Writes the attacks of grades 1 and 2 as timelines on the boss. Three hooks, for the start of the
 * fight, the first broken ball and the last one, each choose by IsFirstGrade between a method
 * ending in _1 and one ending in _2. No state is kept here: what happens when stands in the waits
 * of the timelines, counted one after another.
 */
using Quorvane.Audio;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBlaType;

namespace Quorvane.Game;

/// <summary>The first and the second grade with an attack.</summary>
public sealed class GmBoss01Behavior_1(StgObject obj) : GmBoss01BehaviorHanging(obj)
{
    /// <summary>In the first grade all hang as they came.</summary>
    protected override void SetupAppear()
    {
        base.SetupAppear();
        // The first grade adds nothing to the base entrance. The second moves the core first, then
        // brings the left ball at frame 210 and the right one at 240, and pulls at 330 and 360.
        if (IsFirstGrade) return;
        Timeline.Of(m_boss)
            .Wait(90f)
            .MoveTo(CenterX, 100f, 120f, VclActionTimingMode.kEaseInEaseOut)
            .Do(Announce)
            .Do(_ => RevivalParts(kBall00, GmEnemyType.kBoss01Ball, new Vector2(CenterX - 160f, 100f), 120f))
            .Do(static _ => CmnSound.PlaySe(CmnSeType.kEnemyAppear))
            .Wait(30f)
            .Do(_ => RevivalParts(kBall01, GmEnemyType.kBoss01Ball, new Vector2(CenterX + 160f, 100f), 120f))
            .Wait(90f).Do(Pull)
            .Wait(30f).Do(Pull)
            .Wait(30f)
            .Run();
    }

    protected override void Attack()
    {
        if (IsFirstGrade) SetupNormal_1();
        else SetupNormal_2();
    }

    /// <summary>
    /// The broken ball is handed on because its explosion is the first step of the new timeline;
    /// the waits after it count from the end of that step.
    /// </summary>
    protected override void AttackAfterFirstBreak(GmBoss01PartsType broken)
    {
        if (IsFirstGrade) SetupAfterBreakingFirstBall_1(broken);
        else SetupAfterBreakingFirstBall_2(broken);
    }

    protected override void AttackAfterLastBreak(GmBoss01PartsType broken)
    {
        if (IsFirstGrade) SetupAfterBreakingLastBall_1(broken);
        else SetupAfterBreakingLastBall_2(broken);
    }

    // The first grade

    private void SetupNormal_1()
    {
        // The first script gets a count of 5 at normal difficulty or harder, and 2 below that.
        Timeline attack = Timeline.Of(m_boss).Wait(20f).Fire(kBoss01_01_00, IsNormalOrHarder ? 5 : 2);
        // The wait belongs to the condition too. With it, the first endless script of the core
        // starts at frame 270, without it at 150.
        if (IsNormalOrHarder) attack = attack.Wait(120f).FireBall(kBall00, kBoss01_01_04).FireBall(kBall01, kBoss01_01_03);
        attack
            .Wait(130f).Fire(kBoss01_01_01, kEndless)
            .Wait(30f).FireBalls(kBoss01_01_02)
            .Wait(20f).Fire(kBoss01_01_05, kEndless)
            .Wait(60f).FireBallsIf(IsNormalOrHarder, kBoss01_01_02)
            .Wait(10f).Fire(kBoss01_01_06, kEndless)
            .Wait(60f).FireBalls(kBoss01_01_02, kEndless)
            .Run();
    }

    /// <summary>
    /// By picks one of five values by difficulty. With the first three, the balls get their endless
    /// scripts 180 frames after the explosion and the core its extra one at 420; with the last two,
    /// at 60 and 70. The ball that is left decides the script: 06 for kBall00, 07 for kBall01.
    /// </summary>
    private void SetupAfterBreakingFirstBall_1(GmBoss01PartsType broken) => Timeline.Of(m_boss)
        .Then(GetFirstBallExplosionAction(broken))
        .Fire(kBoss01_01_05)
        .Wait(By(180f, 180f, 180f, 60f, 60f))
        .FireBall(kBall00, kBoss01_01_06, kEndless).FireBall(kBall01, kBoss01_01_07, kEndless)
        .Wait(By(240f, 240f, 240f, 10f, 10f))
        .FireIf(IsNormalOrHarder, kBoss01_01_06)
        .Run();

    /// <summary>
    /// The core fires again only when it has reached the middle, 240 frames after the explosion.
    /// The endless script follows at 420, or at 300 with the last two values of By.
    /// </summary>
    private void SetupAfterBreakingLastBall_1(GmBoss01PartsType broken) => Timeline.Of(m_boss)
        .Then(GetLastBallExplosionAction(broken))
        .Wait(60f)
        .MoveTo(CenterX, 150f, 180f)
        .Fire(kBoss01_01_05)
        .Wait(By(180f, 180f, 180f, 60f, 60f))
        .Fire(kBoss01_01_00, kEndless)
        .Wait(By(180f, 180f, 180f, 60f, 60f))
        .FireIf(IsNormalOrHarder, kBoss01_01_06)
        .Run();

    // The second grade

    private void SetupNormal_2() => Timeline.OfMany(m_boss)
        .Wait(20f).Fire(kBoss01_02_01)
        .Wait(120f).FireBall(kBall00, kBoss01_02_00, 2)
        .Wait(30f).FireBall(kBall01, kBoss01_02_00, 2)
        .Wait(220f).FireBall(kBall00, kBoss01_02_02, 3)
        .Wait(30f).FireBall(kBall01, kBoss01_02_03, 3)
        .Wait(60f).FireBalls(kBoss01_02_00, 3)
        .Wait(90f).Fire(kBoss01_02_05)
        .Wait(90f).FireBalls(kBoss01_02_04, 3)
        .Wait(180f).Fire(kBoss01_02_05, kEndless)
        .Wait(60f).FireBalls(kBoss01_02_06, kEndless)
        .FireBall(kBall00, kBoss01_02_02, kEndless).FireBall(kBall01, kBoss01_02_03, kEndless)
        .Run();

    /// <summary>
    /// The waits add up to 1200 frames before the last step, or 840 with the last two values of By.
    /// Only that step depends on IsHardOrHarder.
    /// </summary>
    private void SetupAfterBreakingFirstBall_2(GmBoss01PartsType broken) => Timeline.OfMany(m_boss)
        .Then(GetFirstBallExplosionAction(broken))
        .FireBall(kBall00, kBoss01_02_02).FireBall(kBall01, kBoss01_02_03)
        .Fire(kBoss01_02_02).Fire(kBoss01_02_03)
        .Wait(By(180f, 180f, 180f, 60f, 60f)).FireBalls(kBoss01_02_05)
        .Wait(120f).Fire(kBoss01_02_05, kEndless)
        .Wait(120f).FireBalls(kBoss01_02_04, kEndless)
        .Wait(120f).FireBall(kBall00, kBoss01_02_02, 3).FireBall(kBall01, kBoss01_02_03, 3)
        .Wait(By(300f, 300f, 300f, 60f, 60f)).FireBalls(kBoss01_02_00, kEndless)
        .Wait(180f).FireBall(kBall00, kBoss01_02_02, 3).FireBall(kBall01, kBoss01_02_03, 3)
        .Wait(180f).FireBallsIf(IsHardOrHarder, kBoss01_02_01)
        .Run();

    /// <summary>
    /// The three endless scripts start at frames 300, 390 and 420 after the explosion. From 510 on,
    /// the pair 02 and 03 comes every 360 frames. Forever has to stay the last step, since nothing
    /// behind it would be reached.
    /// </summary>
    private void SetupAfterBreakingLastBall_2(GmBoss01PartsType broken) => Timeline.Of(m_boss)
        .Then(GetLastBallExplosionAction(broken))
        .Fire(kBoss01_02_01)
        .Wait(60f)
        .MoveTo(CenterX, 150f, 180f)
        .Fire(kBoss01_02_02).Fire(kBoss01_02_03)
        .Wait(60f).Fire(kBoss01_02_05, kEndless)
        .Wait(90f).Fire(kBoss01_02_00, kEndless)
        .Wait(30f).Fire(kBoss01_02_04, kEndless)
        .Wait(90f)
        .Forever(Timeline.Of(m_boss).Fire(kBoss01_02_02).Fire(kBoss01_02_03).Wait(360f))
        .Run();
}
