/*
 * Swings two covered balls around the core and turns a broken cover into a blow against it. The
 * state of the swing, an angle and a radius per ball, lives in m_swing; timelines, Sway and
 * SwingOut write to it and Apply then puts the balls in place. The entrance takes control of the
 * balls and lets them clash, SetupNormal prepares hidden covers, and BeginFight makes them
 * breakable and starts the sway. From then on a ball repeats a cycle: SwingOut widens its circle
 * with damage, OnBallBroken sends it into the core, WaitForCover gives it a new cover.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBlaType;

namespace Quorvane.Game;

/// <summary>
/// The crash, always the last grade. Two pendulums, which cross the line of fire in turns. The more a ball is hit, the farther
/// out it swings and the larger it grows. When its cover breaks, it takes a run-up down the middle and slams into the core,
/// takes a part of the core's life and all shots, and wears a new cover some time later. The first cover wears out by itself, so
/// that everybody sees what the balls are good for.
/// </summary>
public sealed class GmBoss01ReBehavior_5 : GmBoss01ReBehavior
{
    private const int kBallCount = (int)GmBoss01PartsType.kNum;
    private const float kLifeTime = 2700f;
    private const float kRespawnFrames = 360f;
    private const float kCrashDamage = 500f;
    private const float kFirstCoverFrames = 200f;

    // A cover without a scratch, and one that is nearly broken
    private const float kRadiusMin = 70f;
    private const float kRadiusMax = 220f;
    private const float kScaleMin = 0.85f;
    private const float kScaleMax = 1.15f;

    // Angles around the core, from the right over below
    private const int kDown = VclMath.kAngle90;
    /// <summary>
    /// A full turn is 65536, so this is about 10.5 degrees to either side: at this angle the balls
    /// meet in the entrance.
    /// </summary>
    private const int kTouch = 1920;
    /// <summary>
    /// Larger than kSway, so the sway alone never takes a ball across the middle: kBall00 stays
    /// 5000 - 3600 = 1400 to 8600 units past kDown, and kBall01 as far before it.
    /// </summary>
    private const int kApart = 5000;
    private const int kInLane = 500;
    private const int kSway = 3600;
    /// <summary>
    /// Per frame; one swing to and fro takes 65536 / 200, about 328 frames.
    /// </summary>
    private const int kSwaySpeed = 200;

    private const float kRunUp = 285f; // down to where most ships are

    private static readonly Vector2 kDefaultPos = new(160f, 130f);

    private readonly BallSwing m_swing;
    private readonly float[] m_ball_wait_respawn = new float[kBallCount];
    /// <summary>
    /// Copied from the first cover by HideCover and handed to each later one by WaitForCover.
    /// </summary>
    private readonly int[] m_ball_rotation_vel = new int[kBallCount];
    private readonly int[] m_ball_bg_rotation_vel = new int[kBallCount];
    private readonly VclActionFloat[] m_ball_lane = [new(), new()]; // 1 for a ball that hangs in the middle, whatever the sway
    private FreeEmitter m_emitter; // of the entrance
    private bool m_is_swaying;
    /// <summary>
    /// Stays true after the first break of either ball, and so ends the wear of the first cover in
    /// Sway.
    /// </summary>
    private bool m_has_crashed;
    private float m_sway_time;

    public GmBoss01ReBehavior_5(StgObject obj) : base(obj) => m_swing = new BallSwing(Core);

    protected override float LifeTime => kLifeTime;

    public override void TearDown()
    {
        m_emitter.Drop();
        base.TearDown();
    }

    protected override void SetupAppear()
    {
        base.SetupAppear();
        EnemyWords.SoftenForBeginners(m_boss);
        if (Difficulty == ApDifficulty.kVeryHard) StgKit.EnableJamSlow(false);
        PlayEntrance(Math.Clamp(FindLeadIn(), 120f, 360f));
    }

    protected override bool UpdateAppear(float elapsed)
    {
        m_swing.Apply();
        return base.UpdateAppear(elapsed);
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        for (GmBoss01PartsType ball = 0; ball < GmBoss01PartsType.kNum; ball++) HideCover(ball);
        Announce(m_boss);
        // The opening moves end exactly where the fight takes over: kRadiusMin is what SwingOut
        // gives a whole cover, and kDown plus and minus kApart is the sway at time 0. Other end
        // values would make the balls jump after BeginFight.
        Timeline.Of(m_boss)
            .FireIf(Difficulty >= ApDifficulty.kHard, kBoss01Re_05_07)
            .Then(m_swing.RadiiTo(kRadiusMin, 120f, kSmooth))
            .Meanwhile.Then(m_swing.AnglesTo(kDown + kApart, kDown - kApart, 120f, kSmooth))
            .Do(BeginFight)
            .Forever(Timeline.Of(m_boss)
                .Do(static core => core.RunBltEmitterBLA(kBoss01Re_05_01, (int)(EnemyWords.Rank * 4f) + 1))
                .Wait(120f).Fire(kBoss01Re_05_03)
                .Wait(180f).Fire(kBoss01Re_05_02, By(2, 2, 3, 4, 4))
                .Wait(600f))
            .Run();
    }

    protected override bool UpdateNormal(float elapsed)
    {
        Bob(elapsed, 0.25f, 300f);
        m_emitter.Update(elapsed);
        if (m_is_swaying) Sway(elapsed);
        for (GmBoss01PartsType ball = 0; ball < GmBoss01PartsType.kNum; ball++)
        {
            SwingOut(ball);
            WaitForCover(ball, elapsed);
        }
        // The result is kept so that Apply still runs in the last frame, with the angles and radii
        // set above.
        bool isEnd = base.UpdateNormal(elapsed);
        m_swing.Apply();
        return isEnd;
    }

    protected override void OnBallBroken(GmBoss01PartsType type)
    {
        GmEnemy ball = Core.GetBall(type);
        m_has_crashed = true;
        CrashIntoCore(type);
        ball.IsInvincible = true;
        Paint(ball, Color4f.Red);
        ball.RunBltEmitterBLA(kBoss01Re_05_04, 1);
    }

    protected override void SetupDead()
    {
        StgKit.EnableJamSlow(true);
        UncoverBall(kBall00);
        UncoverBall(kBall01);
        base.SetupDead();
        StgKit.DisappearEnemyAll();
    }

    // The entrance, which ends on the beat where the music rises

    private static float FindLeadIn()
    {
        const float leadInOfChapters = 294f;
        // The 30 frames of release, 30 of closing in and 6 until Clash that come on top of the
        // lead-in.
        const float clashBeforeRise = 66f;
        if (IsInChapter) return leadInOfChapters;
        GmSound sound = GmMain.Instance.GetGmSound();
        sound.ReqRaiseBgmPitch();
        return sound.ChangePitchFrame - clashBeforeRise;
    }

    private void PlayEntrance(float leadIn)
    {
        const float leastForSwing = 240f;
        const float fallAndClash = 210f;
        const float longestSwing = 180f;
        // A lead-in of 240 or more keeps 210 frames for the approach and gives the rest to the
        // swing. The chapters' 294 gives swing 84 and come 210: wait 90, move 120, release at 210,
        // control at 240, swing until 324, splash at 354, clash at 360, which is 294 + 66. A
        // shorter lead-in has no swing and is all approach.
        float swing = leadIn >= leastForSwing ? MathF.Min(leadIn - fallAndClash, longestSwing) : 0f;
        float come = leadIn - swing;
        Timeline entrance = Timeline.Of(m_boss)
            .Wait(come * 3f / 7f)
            .MoveTo(kDefaultPos.X, kDefaultPos.Y, come * 4f / 7f, kSmooth)
            .Do(ReleaseBalls)
            .Wait(30f).Do(TakeControl);
        if (swing > 0f) entrance = entrance.Then(SwingUp(swing));
        entrance
            .Then(m_swing.AnglesTo(kDown + kTouch, kDown - kTouch, 30f, VclActionTimingMode.kEaseIn))
            .Do(Splash)
            .Wait(6f).Do(Clash)
            .Run();
    }

    private VclAction SwingUp(float frames)
    {
        const float perFrame = 128f;
        const int highest = 13653;
        // Both balls climb above the level of the core, by 128 units a frame: 84 frames give
        // 10752, about 59 degrees. From 107 frames on the height stays at 13653, 75 degrees.
        int up = Math.Min((int)(frames * perFrame), highest);
        return m_swing.AnglesTo(VclMath.kAngle180 + up, -up, frames, VclActionTimingMode.kEaseOut);
    }

    private void ReleaseBalls(GmEnemy core)
    {
        const float way = 130f;
        Announce(core);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear);
        RevivalParts(kBall00, GmEnemyType.kBoss01BallUnbreakable, kDefaultPos - new Vector2(way, 0f), 30f, kScaleMin);
        RevivalParts(kBall01, GmEnemyType.kBoss01BallUnbreakable, kDefaultPos + new Vector2(way, 0f), 30f, kScaleMin);
    }

    private void TakeControl(GmEnemy core)
    {
        Shake(GeCameraEffectType.kRandomShakeM, 10f);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2);
        m_swing.TakeControl();
    }

    private void Splash(GmEnemy core)
    {
        Vector2 pos = BetweenBalls;
        m_emitter.Fire(kBoss01Re_05_00, pos);
        Flash(pos, 40f, 270f, innerFrom: 0f);
    }

    private void Clash(GmEnemy core)
    {
        StgKit.SetCameraSpringShake(GeCameraEffectType.kSpringShakeL, 60f, Vec2f.Up, isHudShake: true);
        GmDemo.Instance.BeginReverseBlend(BetweenBalls);
        StgKit.SetTimeRate(0.125f, 24f, player: true);
        GmWorld.Instance.Player.CancelSpAll();
    }

    // Covers

    /// <summary>They are there already, but only <see cref="BeginFight"/> shows them.</summary>
    private void HideCover(GmBoss01PartsType type)
    {
        GmEnemy ball = Core.GetBall(type);
        ActivateParts((int)type, is_harmless: false, is_reset_score_rank_frame: false);
        GmEnemy cover = CreateBallOnBall(type, GmEnemyType.kBoss01ReCrashBall, 0f);
        // Until BeginFight the cover is neither seen nor hurt, and since SwingOut skips invincible
        // covers, the opening timeline alone sets the radius.
        cover.IsHarmless = true;
        cover.IsInvincible = true;
        cover.Attr |= StgObject.Attribute.kNotDraw;
        m_ball_rotation_vel[(int)type] = cover.RotationVel;
        m_ball_bg_rotation_vel[(int)type] = cover.BackGlowAngleVel;
        ball.Attr &= ~StgObject.Attribute.kNotDraw;
        ball.Rotation = ball.RotationVel = 0;
        ball.BackGlowAngle = ball.BackGlowAngleVel = 0;
    }

    private void BeginFight(GmEnemy core)
    {
        Shake(GeCameraEffectType.kRandomShakeM, 15f);
        CmnSound.PlaySe(CmnSeType.kEnemyImpact);
        ActivateBreakableBall(kBall00);
        ActivateBreakableBall(kBall01);
        m_is_swaying = true;
    }

    private void Sway(float elapsed)
    {
        const float growFrames = 240f;
        m_sway_time += elapsed;
        // The sway grows to its full width over 240 frames, so it starts from rest: after 120
        // frames its width is 1800.
        int sway = (int)(kSway * MathF.Min(m_sway_time / growFrames, 1f) * VclMath.Sin((int)(kSwaySpeed * m_sway_time)));
        PlaceBall(kBall00, kDown + kApart + sway, kDown + kInLane);
        PlaceBall(kBall01, kDown - kApart + sway, kDown - kInLane);
        // Worn by LifeMax / 200 per frame, the cover lasts at most 200 frames, and less when it is
        // also hit.
        if (!m_has_crashed) GetShell(kBall00).Damage(GetShell(kBall00).LifeMax / kFirstCoverFrames * elapsed);
    }

    /// <summary>
    /// Lane 0 follows the sway and 1 ignores it. Halfway, a ball swaying at kDown + 5000 is put at
    /// kDown + 2750.
    /// </summary>
    private void PlaceBall(GmBoss01PartsType type, int swaying, int inLane) =>
        m_swing.SetAngle((int)VclMath.Lerp(swaying, inLane, m_ball_lane[(int)type].F), type);

    private void ActivateBreakableBall(GmBoss01PartsType type)
    {
        GmEnemy ball = Core.GetBall(type);
        ball.Attr |= StgObject.Attribute.kNotDraw;
        ball.IsHarmless = true;
        ball.IsInvincible = true;
        ball.PauseBltEmitter = true;
        // A cover about to break has grown to this scale, so the ball that comes out from under it
        // has the same size.
        ball.Scale = ball.ScaleOrigin = Vec2f.New(kScaleMax);

        GmEnemy cover = GetShell(type);
        cover.Attr &= ~StgObject.Attribute.kNotDraw;
        cover.IsHarmless = false;
        cover.IsInvincible = false;
        cover.PauseBltEmitter = false;
        cover.Scale = cover.ScaleOrigin = Vec2f.New(kScaleMin);
        m_ball_wait_respawn[(int)type] = 0f;
        ShowCover(cover);
    }

    private static void ShowCover(GmEnemy cover)
    {
        const float rippleFrames = 30f;
        const float rippleSize = 300f;
        Vector2 pos = cover.GetGlobalPos2f();
        CmnSound.PlaySe(CmnSeType.kEnemyAppear);
        Shake(GeCameraEffectType.kRandomShakeM, 10f);
        Flash(pos, 45f, 200f);
        if (ApMain.Instance.GraphicsQuality < ApGraphicsQuality.kHigh) return;
        GmVfx ripple = GmWorld.Instance.CreateVfx(GmVfxType.kPostEffect_RippleHQ, pos);
        ripple.SetLifeTime(rippleFrames);
        ripple.SetColor(Color4f.Cyan, new Color4f(Color4f.Cyan, 0f), rippleFrames);
        ripple.Scale = Vec2f.New(rippleSize);
    }

    private void SwingOut(GmBoss01PartsType type)
    {
        GmEnemy cover = GetShell(type);
        if (cover.IsInvincible || cover.IsDead) return;
        // left goes from 1 for a whole cover to 0 for a broken one. At 0.5 the radius is 145 and
        // the scale 1.
        float left = VclTimingUtil.CalcEaseInEaseOutF(VclMath.Clamp(cover.Life, 0f, cover.LifeMax), cover.LifeMax);
        m_swing.SetRadius(VclMath.Lerp(kRadiusMax, kRadiusMin, left), type);
        cover.Scale = Vec2f.New(VclMath.Lerp(kScaleMax, kScaleMin, left));
    }

    private void WaitForCover(GmBoss01PartsType type, float elapsed)
    {
        if (!IsBroken(type)) return;
        ref float time = ref m_ball_wait_respawn[(int)type];
        // Counts only while the cover is broken; ActivateBreakableBall sets it back to 0, so the
        // next break waits the full 360 frames again.
        time += elapsed;
        if (time < kRespawnFrames) return;
        GmEnemy cover = CreateBallOnBall(type, GmEnemyType.kBoss01ReCrashBall, 0f);
        cover.RotationVel = m_ball_rotation_vel[(int)type];
        cover.BackGlowAngleVel = m_ball_bg_rotation_vel[(int)type];
        if (Difficulty >= ApDifficulty.kHard) cover.RunBltEmitterBLA(kBoss01Re_05_06, 1);
        ActivateBreakableBall(type);
    }

    // The crash

    private void CrashIntoCore(GmBoss01PartsType type)
    {
        GmEnemy ball = Core.GetBall(type);
        // The blow comes 45 + 40 + 10 + 1 = 96 frames after the break, and the ball is back in the
        // sway at 186, well before the new cover at 360. It ends at kRadiusMin, which is also the
        // radius of a whole cover.
        ball.RunAction(Timeline.Of(ball)
            .Then(ToLane(type, 1f, 45f)).Then(m_swing.RadiusTo(kRunUp, 40f, VclActionTimingMode.kEaseIn, type))
            .Do(static _ => CmnSound.PlaySe(CmnSeType.kEnemyFireSpecialLight))
            .Then(Timeline.Of(ball)
                .Then(m_swing.RadiusTo(kRadiusMin, 10f, VclActionTimingMode.kEaseIn, type))
                .Wait(1f).Do(_ => Crash(type)).Then(ToLane(type, 0f, 90f)))
            .Meanwhile.Then(Trail(ball, 10f, static ball => Glow(ball, 200f))));
    }

    private VclAction ToLane(GmBoss01PartsType type, float lane, float frames)
    {
        VclAction swing = VclAction.ActionToFloat(m_ball_lane[(int)type], lane, frames);
        swing.TimingMode = kSmooth;
        return swing;
    }

    private void Crash(GmBoss01PartsType type)
    {
        // The core can die during the 96 frames of run-up; then the blow is left out.
        if (m_boss.IsDead) return;
        GmEnemy ball = Core.GetBall(type);
        Vector2 towardCore = VclMath.CosSin(Core.GetBallAngle(type) + VclMath.kAngle180);
        StgKit.SetCameraSpringShake(GeCameraEffectType.kSpringShakeL, 20f, towardCore, isHudShake: true);
        CmnSound.PlaySe(CmnSeType.kEnemyImpact);
        EnemyWords.TurnShotsIntoItems(null, isAll: true, withFlash: true);
        Flash(ball.GetGlobalPos2f(), 15f, 300f);
        ball.RunBltEmitterBLA(kBoss01Re_05_05, 1);
        // Comes last, so that the shots are cleared and the effects shown even when this blow ends
        // the core.
        m_boss.Damage(kCrashDamage);
    }

    private static void Flash(Vector2 pos, float frames, float radius, float innerFrom = 20f) =>
        GmVfxHelper.CreateCircleReverseAndDistortion(
            pos, frames, 60f, radius, innerFrom, radius, 0, withHexMask: false, isPrior: false);
}
