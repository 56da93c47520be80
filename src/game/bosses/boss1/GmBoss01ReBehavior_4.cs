/*
 * Drives a hunt in which the core's timeline hands out orders and each ball carries them out as an
 * action of its own. SetupAppear hangs the balls on their joints; SetupNormal covers them and
 * appends three parts to one timeline: single rushes, joint rushes and an endless alternation. An
 * order only starts a ball, so the waits in the hunt have to match the frames a rush takes,
 * warning included. Rush reads the ship's position when the order runs, not when the timeline is
 * built.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBlaType;

namespace Quorvane.Game;

/// <summary>
/// The pursuit: the balls hang over the edges of the field and take turns to rush at where the ship is when they set out. A
/// ring that closes around a ball says that it is about to.
/// </summary>
public sealed class GmBoss01ReBehavior_4(StgObject obj) : GmBoss01ReBehavior(obj)
{
    private const float kLifeTime = 1800f;

    private static readonly Vector2 kDefaultPos = new(CenterX, 100f);
    private static readonly Vector2 kDefaultPos_Ball0 = new(130f, kDefaultPos.Y + 100f);
    private static readonly Vector2 kDefaultPos_Ball1 = new(StgEnvironment.WorldSizeW - 130f, kDefaultPos.Y + 100f);

    /// <summary>It leaves time to see where a ball is going, below hard even more.</summary>
    private static float Pace => By(1.6f, 1.5f, 1.4f, 1.3f, 1.3f);

    /// <summary>Long enough below hard to get away from one ball before the other sets out.</summary>
    private static float EndlessPause => By(120f, 110f, 100f, 60f, 60f);

    protected override float LifeTime => kLifeTime;

    protected override void SetupAppear()
    {
        base.SetupAppear();
        // The core arrives after 120 frames. Each ball then takes 50 + 40 = 90 frames to hang, the
        // second one 30 later, so both hang at 240 and the timeline ends at 270.
        Timeline.Of(m_boss)
            .Wait(60f).MoveTo(kDefaultPos.X, kDefaultPos.Y, 60f, kSmooth)
            .Do(Announce).Do(static _ => CmnSound.PlaySe(CmnSeType.kEnemyAppear))
            .Then(HangBall(kBall00, 15f, kDefaultPos_Ball0))
            .Meanwhile.Then(Timeline.Of(m_boss)
                .Wait(30f).Then(HangBall(kBall01, StgEnvironment.WorldSizeW - 12f, kDefaultPos_Ball1)))
            .Wait(30f)
            .Run();
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        CreateBallOnBall(kBall00, GmEnemyType.kBoss01ReBall);
        CreateBallOnBall(kBall01, GmEnemyType.kBoss01ReBall);
        AnnounceFight();
        Timeline hunt = Timeline.OfMany(m_boss);
        // The three helpers append to hunt itself and their results are dropped. WithoutEnd has to
        // come last, since nothing after its endless loop would be reached.
        OneByOne(hunt);
        Together(hunt);
        WithoutEnd(hunt);
        hunt.Run();
    }

    protected override bool UpdateNormal(float elapsed)
    {
        Bob(elapsed, 0.25f, 200f);
        return base.UpdateNormal(elapsed);
    }

    protected override void OnBallBroken(GmBoss01PartsType type)
    {
        Core.GetBall(type).RunBltEmitterBLA(kBoss01Re_04_08, 1);
        m_boss.RunBltEmitterBLA(kBoss01Re_04_05, 1);
    }

    /// <summary>
    /// The wait after an order to rush equals warning plus flight, so the shot kBoss01Re_04_04
    /// falls on the landing: 30 + 90 = 120 for MoveToPlayer, 30 + 60 = 90 for MoveToPlayerQuick, 60
    /// for MoveToPlayerNoWait. Both sides are scaled by Pace; at a Pace of 1.4 the 120 become 168
    /// frames.
    /// </summary>
    private void OneByOne(Timeline hunt) => hunt
        .Wait(30f * Pace).Fire(kBoss01Re_04_00).FireBall(kBall00, kBoss01Re_04_03)
        .Then(Order(kBall00, MoveToPlayer)).Wait(120f * Pace).FireBall(kBall00, kBoss01Re_04_04)
        .Wait(60f * Pace).Then(Order(kBall00, MoveToDefault0))
        .Fire(kBoss01Re_04_01_0)
        .Wait(70f * Pace).FireBall(kBall01, kBoss01Re_04_03)
        .Wait(30f * Pace).Then(Order(kBall01, MoveToPlayerQuick)).Wait(90f * Pace).FireBall(kBall01, kBoss01Re_04_04)
        .Wait(60f * Pace).Then(Order(kBall01, MoveToDefault1QuickWithBlt))
        .Wait(30f * Pace).Fire(kBoss01Re_04_01_1)
        .Then(Order(kBall00, MoveToPlayerQuick)).Wait(90f * Pace).FireBall(kBall00, kBoss01Re_04_04)
        .Then(Order(kBall00, MoveToPlayerNoWait)).Wait(60f * Pace).FireBall(kBall00, kBoss01Re_04_04)
        .Wait(30f * Pace).Then(Order(kBall00, MoveToDefault0Quick))
        .Wait(60f * Pace);

    /// <summary>On the way home they change sides.</summary>
    private void Together(Timeline hunt) => hunt
        .Then(RushTogether())
        .Wait(20f * Pace).Then(Order(kBall01, MoveToDefault0Quick)).Then(Order(kBall00, MoveToDefault1Quick))
        .Fire(kBoss01Re_04_01_0)
        .Wait(60f * Pace).Repeat(2, RushTogether())
        .Wait(10f * Pace).FireBall(kBall01, kBoss01Re_04_04)
        .Wait(40f * Pace);

    /// <summary>
    /// The last single shot of kBall01 runs beside the loop, so it does not delay the first pause.
    /// </summary>
    private void WithoutEnd(Timeline hunt) => hunt
        .Then(Order(kBall00, MoveToPlayerQuick2)).Wait(60f * Pace).FireBall(kBall00, kBoss01Re_04_04)
        .Then(Order(kBall01, MoveToPlayerQuick2))
        .Fire(kBoss01Re_04_02, kEndless).Fire(kBoss01Re_04_01_0, 2)
        .Then(Timeline.Of(m_boss).Wait(60f * Pace).FireBall(kBall01, kBoss01Re_04_04))
        .Meanwhile.Forever(Timeline.Of(m_boss)
            .Wait(EndlessPause).Then(Order(kBall00, MoveToPlayerWithoutEnd))
            .Wait(EndlessPause).Then(Order(kBall01, MoveToPlayerWithoutEnd)));

    /// <summary>
    /// Both rushes take 15 + 45 = 60 frames at a Pace of 1 and so land together; the shot of
    /// kBall01 is held back by 10 more.
    /// </summary>
    private Timeline RushTogether() => Timeline.Of(m_boss)
        .Then(Order(kBall00, MoveToPlayerQuick2)).Then(Order(kBall01, MoveToPlayerQuick2NoVfx))
        .Wait(60f * Pace).FireBall(kBall00, kBoss01Re_04_04)
        .Wait(10f * Pace).FireBall(kBall01, kBoss01Re_04_04);

    /// <summary>What a ball is told it does by itself, while this timeline goes on.</summary>
    private VclAction Order(GmBoss01PartsType type, VclActionBlockType<GmEnemy> order) =>
        GmAction.EmyBlock(order, Core.GetBall(type));

    /// <summary>It flies to the edge, where its line gets a joint, and swings down from there.</summary>
    private Timeline HangBall(GmBoss01PartsType type, float x, Vector2 home) => Timeline.Of(m_boss)
        .Do(_ => ThrowOut(type, new Vector2(x, kDefaultPos.Y + 50f), 70f, scale: 1f))
        .Wait(50f).Do(_ =>
        {
            // The throw goes on by itself, so the wait of 50 decides where the ball gets its
            // joint. The position is taken before the ball is sent home.
            GmEnemy ball = Core.GetBall(type);
            Core.EnableJoint(true, type);
            Core.SetJointPos(ball.GetGlobalPos2f(), type);
            ball.RunAction(ball.ActionMoveTo(home, 40f));
        })
        .Wait(40f).Do(core =>
        {
            Pull(core);
            Core.GetBall(type).RunBltEmitterBLA(kBoss01Re_04_07, 1);
        });

    // Orders

    private static void MoveToPlayer(GmEnemy ball) => Rush(ball, 90f, warning: 30f);

    private static void MoveToPlayerQuick(GmEnemy ball) => Rush(ball, 60f, warning: 30f);

    private static void MoveToPlayerQuick2(GmEnemy ball) => Rush(ball, 45f, warning: 15f);

    /// <summary>
    /// It still warns, shakes and stamps; only the ring at the landing is left out, as kBall00
    /// lands at the same time and shows one.
    /// </summary>
    private static void MoveToPlayerQuick2NoVfx(GmEnemy ball) => Rush(ball, 45f, warning: 15f, withEffect: false);

    private static void MoveToPlayerNoWait(GmEnemy ball) => Rush(ball, 60f, warning: 0f);

    /// <summary>
    /// In the loop the ball fires by itself at the landing. Warning and flight fit into
    /// EndlessPause: (20 + 45) * 1.6 = 104 of 120 frames at the lowest difficulty, 45 * 1.3 = 58.5
    /// of 60 at the highest.
    /// </summary>
    private static void MoveToPlayerWithoutEnd(GmEnemy ball) =>
        Rush(ball, 45f, warning: By(20f, 20f, 15f, 0f, 0f), withBullet: true);

    private static void MoveToDefault0(GmEnemy ball) => GoHome(ball, kDefaultPos_Ball0, 90f, withBullet: true);

    private static void MoveToDefault0Quick(GmEnemy ball) => GoHome(ball, kDefaultPos_Ball0, 60f, withBullet: false);

    private static void MoveToDefault1Quick(GmEnemy ball) => GoHome(ball, kDefaultPos_Ball1, 60f, withBullet: false);

    private static void MoveToDefault1QuickWithBlt(GmEnemy ball) => GoHome(ball, kDefaultPos_Ball1, 60f, withBullet: true);

    /// <summary>The place is fixed before the warning.</summary>
    private static void Rush(GmEnemy ball, float duration, float warning, bool withBullet = false, bool withEffect = true)
    {
        Vector2 target = StgKit.GetEnemyTargetUnhittingPos2f();
        Timeline rush = Timeline.Of(ball);
        // With no warning both the ring and the wait fall away, and the ball sets out at once.
        if (warning > 0f) rush = rush.Do(Warn).Wait(warning * Pace);
        // Scaled once here, so that the flight and the trail beside it last equally long.
        duration *= Pace;
        // Flight, landing and shot are nested in one timeline, because the trail has to run beside
        // the flight and not after the landing.
        ball.RunAction(rush
            .Then(Timeline.Of(ball)
                .MoveTo(target.X, target.Y, duration, Difficulty >= ApDifficulty.kHard ? VclActionTimingMode.kEaseIn : kSmooth)
                .Do(withEffect ? Land : LandWithoutRing)
                .FireIf(withBullet, kBoss01Re_04_04))
            .Meanwhile.Then(Trail(ball, duration, GlowOfRush)));
    }

    /// <summary>
    /// Pace does not apply here: the way home takes the bare 60 or 90 frames. withBullet has an
    /// effect only on kVeryHard.
    /// </summary>
    private static void GoHome(GmEnemy ball, Vector2 home, float duration, bool withBullet) => ball.RunAction(Timeline.Of(ball)
        .MoveTo(home.X, home.Y, duration, VclActionTimingMode.kEaseIn)
        .Do(Settle)
        .FireIf(withBullet && Difficulty == ApDifficulty.kVeryHard, kBoss01Re_04_06));

    private static void Warn(GmEnemy ball)
    {
        GmVfxHelper.CreateCircleReverseAndDistortion(
            Vec2f.Zero, ball, 60f, 200f, 0f, 180f, 0f, StgObject.Attribute.kParentSyncMove, withHexMask: false, isPrior: false);
        Shake(GeCameraEffectType.kRandomShakeS, 20f);
        CmnSound.PlaySe(CmnSeType.kEnemyImpact);
    }

    private static void GlowOfRush(GmEnemy ball) => Glow(ball, 150f);

    private static void Land(GmEnemy ball)
    {
        LandWithoutRing(ball);
        ShowStamp(ball);
    }

    private static void LandWithoutRing(GmEnemy ball) => Stamp(ball, shakeFrames: 20f, isHudShake: false);

    private static void Settle(GmEnemy ball)
    {
        Shake(GeCameraEffectType.kRandomShakeM, 10f);
        CmnSound.PlaySe(CmnSeType.kEnemyImpact);
    }
}
