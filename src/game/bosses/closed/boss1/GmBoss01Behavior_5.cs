/*
 * Runs the boss's last stage as scripts of timed steps. SetupAppear brings the core in, releases
 * the two balls and ends in a first clash; SetupNormal then builds one timeline from short swings,
 * long swings and the wind-up, whose last step destroys the core. The timelines hand m_swing new
 * angles and line lengths, and both update methods call Apply to carry them out. Steps are built
 * at once but run later, so the order of building decides which touch angle a swing gets.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBlaType;

namespace Quorvane.Game;

/// <summary>
/// The last grade: two balls that nothing breaks swing like pendulums and crash together above and below the core. Each hard
/// crash turns all shots into items. The swings grow faster, until one ball flies off and the other winds itself into the core.
/// </summary>
public sealed class GmBoss01Behavior_5 : GmBoss01Behavior
{
    /// <summary>
    /// The waits, swings and impact pauses written in the fight add up to 2172 before WindIntoCore
    /// (1153 on short lines, 711 on long ones, 308 in WindUp), so steps added there use up the room
    /// under this limit.
    /// </summary>
    private const float kLifeTime = 3600f;
    private const float kLongLine = 300f;
    private const float kLengthenFrames = 180f;
    private const int kDown = VclMath.kAngle90;
    private const int kUp = VclMath.kAngle270;

    // Where the balls touch, beside the vertical
    private const int kTouch = 1920;
    /// <summary>
    /// The same gap takes a smaller angle on a longer line: 1920 * 130 / 300 = 832, where 130 is
    /// the distance at which ReleaseBalls sets the balls. Change it together with kLongLine or that
    /// distance.
    /// </summary>
    private const int kTouchOnLongLines = 832;

    private static readonly Color4f kReachColor = new(0f, 1f, 1f, 0.4f);

    private readonly BallSwing m_swing;
    private bool m_is_after_long_radius; // for the swings that are written from then on

    public GmBoss01Behavior_5(StgObject obj) : base(obj) => m_swing = new BallSwing(Core);

    protected override float LifeTime => kLifeTime;

    protected override void SetupAppear()
    {
        base.SetupAppear();
        Timeline.Of(m_boss)
            .Wait(90f)
            .MoveTo(CenterX, 130f, 120f, VclActionTimingMode.kEaseInEaseOut)
            .Do(Announce)
            .Do(ReleaseBalls)
            .Wait(30f).Do(TakeControl)
            .Then(MoveBallToBelow(30f))
            .Wait(6f).Do(Clash)
            .Run();
    }

    protected override bool UpdateAppear(float elapsed)
    {
        // Runs from the first update, long before the TakeControl step, so Apply has to cope with
        // balls that are not yet under control.
        m_swing.Apply();
        return base.UpdateAppear(elapsed);
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        JoinBattle();
        Core.GetBall(kBall00).Attr |= StgObject.Attribute.kThroughDamage;
        Core.GetBall(kBall01).Attr |= StgObject.Attribute.kThroughDamage;
        Timeline fight = Timeline.OfMany(m_boss);
        SwingOnShortLines(fight);
        // Above and Below read Touch while the timeline is built, not while it runs. Set here, the
        // flag leaves the short swings at 1920 and gives the later ones 832; 832 on short lines
        // would make the balls overlap, 1920 on long ones would stop them apart.
        m_is_after_long_radius = true;
        SwingOnLongLines(fight);
        WindUp(fight);
        fight.Run();
    }

    protected override bool UpdateNormal(float elapsed)
    {
        Bob(elapsed, 0.25f, 300f);
        m_swing.Apply();
        return base.UpdateNormal(elapsed);
    }

    private void SwingOnShortLines(Timeline fight)
    {
        bool isNormal = Difficulty >= ApDifficulty.kNormal;
        bool isHard = Difficulty >= ApDifficulty.kHard;
        // Below normal the first crash throws kBoss01_05_00 alone and the second kBoss01_05_01
        // alone; the third throws both on each difficulty.
        fight
            .Wait(60f).Then(Above(120f, isBigImpact: false))
            .Then(Below(30f)).FireBalls(kBoss01_05_00).FireBallsIf(isNormal, kBoss01_05_01)
            .Wait(180f).Then(Above(120f, isBigImpact: false))
            .Wait(60f).Fire(kBoss01_05_03, 3).Fire(kBoss01_05_02, kEndless).FireIf(isHard, kBoss01_01_01)
            .Wait(60f).Then(Below(30f)).FireBallsIf(isNormal, kBoss01_05_00, 2).FireBalls(kBoss01_05_01)
            .Wait(60f).Then(Above(120f, isBigImpact: false))
            .Wait(60f).Fire(kBoss01_05_03, 6).FireIf(isHard, kBoss01_01_01)
            .Wait(100f).Then(Below(30f)).FireBalls(kBoss01_05_00).FireBalls(kBoss01_05_01)
            .Wait(120f);
    }

    private void SwingOnLongLines(Timeline fight)
    {
        bool isNormal = Difficulty >= ApDifficulty.kNormal;
        bool isHard = Difficulty >= ApDifficulty.kHard;
        fight
            .Do(ShowReach).Then(Lengthen())
            .Wait(100f).Then(Above(120f, isBigImpact: false)).Fire(kBoss01_05_03, 7).FireIf(isHard, kBoss01_01_01)
            .Wait(100f).Then(Below(30f));
        if (isNormal) fight.FireBall(kBall00, kBoss01_05_01).FireBall(kBall01, kBoss01_05_00);
        // These emitters have no end of their own, like kBoss01_05_02 from the short swings;
        // WindUp removes them after its last crash, before the remaining ball winds in.
        fight.Wait(180f).Fire(kBoss01_05_03, kEndless).FireIf(isHard, kBoss01_01_01, kEndless);
    }

    /// <summary>Ever faster, and then the end.</summary>
    private void WindUp(Timeline fight) => fight
        .Wait(60f).Then(Above(30f))
        .Wait(40f).Then(Below(20f))
        .Wait(30f).Then(Above(20f))
        .Wait(10f).Then(Below(20f))
        .Wait(7f).Then(Above(15f)).Then(Below(15f))
        .Wait(3f).Then(Above(10f)).Then(Below(10f))
        .Do(_ => SendAway(kBall00))
        .Wait(10f).Do(static core => ((GmBoss)core).RemoveBltEmitterAllBossAndParts())
        .Then(m_swing.WindIntoCore(kBall01))
        .Wait(1f).Do(Crash);

    // Swings

    private VclAction Below(float duration, bool isBigImpact = true) =>
        Timeline.Of(m_boss).Then(MoveBallToBelow(duration)).Then(ImpactMutualBalls(isBigImpact));

    private VclAction Above(float duration, bool isBigImpact = true) =>
        Timeline.Of(m_boss).Then(MoveBallToAbove(duration)).Then(ImpactMutualBalls(isBigImpact));

    /// <summary>
    /// Ease-in is quickest at the end, so the balls meet at full speed. With t for Touch, the way
    /// up leads from 90° + t to 270° + t and from 90° - t to -90° - t: a half turn each, in
    /// opposite directions, which leaves them on swapped sides of the vertical. The way down undoes
    /// it.
    /// </summary>
    private VclAction MoveBallToBelow(float duration) =>
        m_swing.AnglesTo(kDown + Touch, kDown - Touch, duration, VclActionTimingMode.kEaseIn);

    /// <summary>They pass each other at the top.</summary>
    private VclAction MoveBallToAbove(float duration) =>
        m_swing.AnglesTo(kUp + Touch, kUp - VclMath.kAngle360 - Touch, duration, VclActionTimingMode.kEaseIn);

    private int Touch => m_is_after_long_radius ? kTouchOnLongLines : kTouch;

    /// <summary>
    /// Angle and length change over the same 180 frames, as does the circle of ShowReach, so the
    /// touch angle is right just when the lines reach 300.
    /// </summary>
    private VclAction Lengthen() => VclAction.Group(
        m_swing.AnglesTo(kDown + kTouchOnLongLines, kDown - kTouchOnLongLines, kLengthenFrames, VclActionTimingMode.kEaseInEaseOut),
        m_swing.RadiiTo(kLongLine, kLengthenFrames, VclActionTimingMode.kEaseInEaseOut));

    /// <summary>From now on the balls race through the place of the ship, so a thin circle shows their way until the end.</summary>
    private static void ShowReach(GmEnemy core)
    {
        GmVfx circle = GmWorld.Instance.CreateVfx(GmVfxType.kLineCircle, Vec2f.Zero, core);
        circle.Attr |= StgObject.Attribute.kParentSyncMove | StgObject.Attribute.kParentSyncDead;
        circle.SetScale(0f, kLongLine, kLengthenFrames);
        circle.SetColor(Color4f.WhiteA0, kReachColor, kLengthenFrames);
        circle.SetLifeTime(kLifeTime);
    }

    // What happens when they meet

    private Timeline ImpactMutualBalls(bool is_big_impact) => is_big_impact
        ? Timeline.Of(m_boss).Wait(1f).Do(StrikeHard)
        : Timeline.Of(m_boss).Do(Strike);

    private void Strike(GmEnemy core)
    {
        ShakeSideways(GeCameraEffectType.kSpringShakeM, 20f);
        GmWorld.Instance.CreateVfx(GmVfxType.kCircleReverseM, BetweenBalls);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2_2);
    }

    /// <summary>
    /// The clearing is a step of the swing itself, so FireBalls written after Below starts once the
    /// old shots are items; fired earlier, the splash would be wiped out with them.
    /// </summary>
    private void StrikeHard(GmEnemy core)
    {
        Strike(core);
        EnemyWords.TurnShotsIntoItems(null, isAll: true, withFlash: true);
        SlowDown();
    }

    /// <summary>The first time, while nobody can be hurt.</summary>
    private void Clash(GmEnemy core)
    {
        ShakeSideways(GeCameraEffectType.kSpringShakeL, 60f);
        GmDemo.Instance.BeginReverseBlend(BetweenBalls);
        SlowDown();
        PaintBalls();
    }

    private static void ShakeSideways(GeCameraEffectType type, float frames) =>
        StgKit.SetCameraSpringShake(type, frames, Vec2f.Right, isHudShake: true);

    private static void SlowDown() => StgKit.SetTimeRate(0.125f, 24f, player: true);

    /// <summary>
    /// The balls start level with the core, 130 to each side, so the first swing down is a little
    /// less than a quarter turn for each. PaintBalls comes last because it looks up both balls.
    /// </summary>
    private void ReleaseBalls(GmEnemy core)
    {
        const float way = 130f;
        Release(kBall00, -way);
        Release(kBall01, way);
        PaintBalls();
    }

    private void Release(GmBoss01PartsType type, float x)
    {
        GmEnemy ball = RevivalParts(type, GmEnemyType.kBoss01BallUnbreakable, new Vector2(CenterX + x, 130f), 30f);
        ball.RotationVel = 0;
        ball.BackGlowAngleVel = 0;
    }

    private void PaintBalls()
    {
        for (GmBoss01PartsType ball = 0; ball < GmBoss01PartsType.kNum; ball++)
            Core.GetBall(ball).Color = Core.GetBall(ball).SubColor = Color4f.Cyan;
    }

    private void TakeControl(GmEnemy core)
    {
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeM, 10f, isHudShake: false);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2);
        m_swing.TakeControl();
    }

    private void Crash(GmEnemy core)
    {
        // The core may have been shot down just before this step, so Suicide is kept for a living
        // one. Both balls are let go either way, even the one sent away earlier.
        if (core.IsAlive) core.Suicide();
        Core.LetGo(kBall00);
        Core.LetGo(kBall01);
    }
}
