/*
 * Schedules the attacks of a fight in three phases: both balls whole, one broken, both broken.
 * Each phase method builds one timeline on the core, which gives orders to the core and the balls,
 * and starts it with Run. Difficulty is read while a timeline is built, so a started one keeps its
 * choice. The two methods for a break restart the swing and put the explosion action ahead of
 * their own attacks.
 */
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBlaType;

namespace Quorvane.Game;

/// <summary>The duel: the balls strike from the upper corners, and the core hangs between them.</summary>
public sealed class GmBoss01ReBehavior_1(StgObject obj) : GmBoss01BehaviorHanging(obj)
{
    protected override (float Fall, float SinkFrames) BreakUp => (60f, 60f);

    protected override void Attack()
    {
        Core.GetBall(kBall00).SetupLifeInChapter();
        Core.GetBall(kBall01).SetupLifeInChapter();
        Timeline attack = Timeline.OfMany(m_boss).Wait(20f).Fire(kBoss01Re_01_01_0, 2);
        // Hard and above fill a gap of 60 + 60 + 30 = 150 frames with shots from the balls; below
        // that the gap is 360 empty frames, so the rest of the chain comes 210 frames later.
        attack = IsHardOrHarder
            ? attack
                .Wait(60f).FireBall(kBall00, kBoss01Re_01_06, 2)
                .Wait(60f).FireBall(kBall01, kBoss01Re_01_06, 2)
                .Wait(30f)
            : attack.Wait(360f);
        attack
            .Fire(kBoss01Re_01_07)
            .Wait(30f).FireBalls(kBoss01Re_01_02)
            .Wait(120f).FireIf(IsHardOrHarder, kBoss01Re_01_00, kEndless)
            .Fire(kBoss01Re_01_07).FireBallsIf(IsNormalOrHarder, kBoss01Re_01_06)
            .Wait(60f).Fire(kBoss01Re_01_07, kEndless)
            .Wait(60f).FireIf(IsNormalOrHarder, kBoss01Re_01_08, kEndless)
            .Wait(60f).FireBalls(kBoss01Re_01_02)
            .Wait(60f).FireBall(kBall00, kBoss01Re_01_03, kEndless)
            .Wait(60f).FireBall(kBall01, kBoss01Re_01_03, kEndless)
            .Wait(120f).Fire(kBoss01Re_01_05, kEndless)
            .Run();
    }

    protected override void AttackAfterFirstBreak(GmBoss01PartsType broken)
    {
        RestartSwing();
        // By takes one value per difficulty, lowest first. The two waits add up to 480, 480, 180,
        // 240 and 240 frames before the balls fire.
        Timeline attack = Timeline.OfMany(m_boss)
            .Then(GetFirstBallExplosionAction(broken))
            .Wait(By(120f, 120f, 0f, 0f, 0f)).Fire(kBoss01Re_01_05, kEndless)
            .Wait(By(360f, 360f, 180f, 240f, 240f))
            .FireBall(kBall00, kBoss01Re_01_06, kEndless).FireBall(kBall01, kBoss01Re_01_03, kEndless);
        if (IsNormalOrHarder)
        {
            attack = attack
                .Wait(IsHardOrHarder ? 10f : 240f).FireBalls(kBoss01Re_01_01_0)
                .Wait(IsHardOrHarder ? 120f : 210f).Fire(kBoss01Re_01_07, kEndless);
        }
        if (IsHardOrHarder) attack = attack.Wait(60f).Fire(kBoss01Re_01_08, kEndless);
        attack.Run();
    }

    protected override void AttackAfterLastBreak(GmBoss01PartsType broken)
    {
        RestartSwing();
        // The core fires 45 + 90 + 15 = 150 frames after the explosion action.
        Timeline.Of(m_boss)
            .Then(GetLastBallExplosionAction(broken))
            .Wait(45f).MoveTo(CenterX, 110f, 90f)
            .Wait(15f).Fire(IsHardOrHarder ? kBoss01Re_01_01_2 : kBoss01Re_01_01_1, kEndless)
            .Wait(120f).Fire(kBoss01Re_01_04, kEndless)
            .Run();
    }
}
