/*
 * Drives one escort ship through its entrance, its fight and its fall. SetupAppear lays out the
 * whole entrance as one timeline, from BreakAway through Dive, Launch and GoAbove to Show, while
 * UpdateAppear adds a trail during the flight. SetupNormal then starts FireLeft or FireRight, and
 * UpdateNormal sways and turns the ship until its time runs out. IsLeft mirrors the path and picks
 * the shots; Rest sets the pace. BreakAway and Launch share one set of spark settings, so their
 * order matters.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBlaType;

namespace Quorvane.Game;

/// <summary>
/// One of the two small ships. The battleship carries it in; it breaks away, dives, launches off and comes back from above, the
/// right one five seconds after the left.
/// </summary>
public sealed class GmBoss02ReBehavior_Mini : GmBoss02ReBehaviorParts
{
    /// <summary>By this id the battleship knows them.</summary>
    public const int kId = 1;

    /// <summary>An order: it repeats its figures sooner.</summary>
    public const float kHurried = 1f;

    private const float kLifeTime = 1200f;
    private const VclActionTimingMode kSmooth = VclActionTimingMode.kEaseInEaseOut;

    private static readonly Color4f kBaseColor = new(1f, 0f, 0.7f, 1f);
    private static readonly Color4f kSubColor = new(1f, 0.75f, 0.75f, 1f);

    private static readonly Vector2 kNose = new(0f, -20f);
    private static readonly Vector2 kLeftGun = new(-55f, -10f);
    private static readonly Vector2 kRightGun = new(55f, -10f);

    /// <summary>
    /// Each ship changes its own copy in use: ThrowSparks writes pos before each burst, and Launch
    /// raises the life from 15-20 to 30-35 for good. BreakAway comes earlier and so throws the
    /// shorter-lived sparks.
    /// </summary>
    private GmParticleHelper.RepulsionParam m_repulsion_param = new()
    {
        radius = 20f,
        size = new Vector2(40f, 2f),
        dir_num = 4,
        sequence_num = 3,
        speed_min = 2.2f,
        speed_max = 3.5f,
        life_time_min = 15f,
        life_time_max = 20f,
        color = Color4f.Red,
        alpha_from = 0.7f,
        alpha_to = 0f,
    };

    public GmBoss02ReBehavior_Mini(StgObject obj) : base(obj)
    {
    }

    /// <summary>
    /// The ! only quiets the compiler: a null m_enemy would still throw at the first use of a
    /// member through Ship.
    /// </summary>
    private GmEnemy Ship => m_enemy!;

    /// <summary>
    /// Read while SetupNormal builds the timeline, so an order given later doesn't alter a running
    /// fight. The left ship waits it twice and the right one once: hurrying saves them 100 and 50
    /// frames.
    /// </summary>
    private float Rest => Ship.m_create_spec.m_work0 == kHurried ? 70f : 120f;

    /// <summary>
    /// Any type other than kBoss02ReMini00 is treated as the right ship.
    /// </summary>
    private bool IsLeft => Ship.GetEnemyType() == GmEnemyType.kBoss02ReMini00;

    protected override void SetupAppear()
    {
        const float carriedScale = 0.27f;
        base.SetupAppear();
        Ship.Color = Ship.SpreadColor = kBaseColor;
        Ship.SubColor = kSubColor;
        Ship.Rotation = 0;
        Ship.Scale = Vec2f.New(carriedScale);
        Ship.ScaleOrigin = Vec2f.New(0.45f);
        Ship.BackGlowAlpha = 0f;
        Ship.BackGlowSize = Vec2f.New(290f);
        Ship.BackGlowOffsetPos = new Vector2(0f, 25f);
        GmEmyBehaviorFunctions.ScalePolySprite(Ship, carriedScale);
        // Show comes at 165 + 120 + 90 = 375 frames on the left and at 165 + 130 + 90 + 300 = 685
        // on the right. The two moves after it add 190 - 40 to the height of -70 from GoAbove, so
        // both ships settle at 80.
        Timeline.Of(Ship)
            .Wait(165f).Do(BreakAway)
            .Then(Dive(IsLeft ? 120f : 130f)).Do(Launch)
            .Wait(90f).Do(GoAbove)
            .Wait(IsLeft ? 0f : 300f).Do(Show)
            .MoveBy(0f, 190f, IsLeft ? 90f : 120f, kSmooth)
            .MoveBy(0f, -40f, 90f, kSmooth)
            .Run();
    }

    protected override bool UpdateAppear(float elapsed)
    {
        // The trail needs a velocity: Launch starts one through Acc, and GoAbove clears it, which
        // also ends the trail while the ship waits unseen.
        if (!Ship.Vel.IsZero()) GmParticleHelper.CreateGlow(Ship.GetGlobalPos2f(), Color4f.Red, 100f, 10f, 0.25f);
        return base.UpdateAppear(elapsed);
    }

    protected override void SetupNormal()
    {
        Ship.BackGlowAlpha = 0.85f;
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2_2);
        Shake(GeCameraEffectType.kRandomShakeM, 20f);
        Timeline fight = Timeline.Of(Ship).Wait(By(60f, 60f, 30f, 5f, 5f));
        (IsLeft ? FireLeft(fight) : FireRight(fight)).Run();
    }

    protected override bool UpdateNormal(float elapsed)
    {
        Vector2 pos = Ship.GetLocalPos2f();
        // Scaled by elapsed, so that the sway doesn't depend on the length of a frame.
        pos.Y += 0.15f * VclMath.Cos((int)(200f * m_state_time)) * elapsed;
        Ship.SetLocalPos2f(pos);
        int target = VclMath.AngleNormalize(GmEmyBehaviorFunctions.RotateToPlayer(Ship, elapsed, 256));
        Ship.Rotation = (int)GeUtility.InterpolationRateInFrameFloat(Ship.Rotation, target, 0.1f, elapsed);
        if (m_state_time > kLifeTime) Ship.Suicide();
        return false;
    }

    /// <summary>The wreck drifts outward.</summary>
    protected override void SetupFall()
    {
        // Cleared first, so no earlier speed is carried into the fall.
        Ship.Vel = Vec2f.Zero;
        GmEmyBehaviorFunctions.FallAside(Ship, 24, 0.001f, 0.005f);
        Jolt(100);
    }

    /// <summary>
    /// Counted from the opening wait with Rest at 120: single shots at 0, 60 and 120, then the
    /// endless ones join at 240 (from normal up), 360, 390 and 420. Below normal the fan is left
    /// out, but its wait stays, so the later shots keep their times.
    /// </summary>
    private Timeline FireLeft(Timeline fight) => fight
        .Fire(kBoss02Re_01_00, muzzle: kLeftGun).Fire(kBoss02Re_01_00, muzzle: kRightGun)
        .Wait(60f).Fire(kBoss02Re_01_00, muzzle: kNose)
        .Wait(60f).Fire(kBoss02Re_01_01)
        .Wait(Rest).FireIf(Difficulty >= ApDifficulty.kNormal, kBoss02Re_01_02, BulletEmitterBLA.kEndless)
        .Wait(Rest).Fire(kBoss02Re_01_00, BulletEmitterBLA.kEndless, kNose)
        .Wait(30f)
        .Fire(kBoss02Re_01_00, BulletEmitterBLA.kEndless, kLeftGun)
        .Fire(kBoss02Re_01_00, BulletEmitterBLA.kEndless, kRightGun)
        .Wait(30f).Fire(kBoss02Re_01_01, BulletEmitterBLA.kEndless);

    /// <summary>
    /// With Rest at 120 the endless shots join at 240 from the nose, at 245 from the side guns
    /// (from normal up) and at 305 for the ring. The volley at 240 is for hard and above and isn't
    /// endless.
    /// </summary>
    private Timeline FireRight(Timeline fight)
    {
        bool isBroad = Difficulty >= ApDifficulty.kNormal;
        return fight
            .Fire(kBoss02Re_01_03, muzzle: kLeftGun).Fire(kBoss02Re_01_03, muzzle: kRightGun)
            .Wait(60f).Fire(kBoss02Re_01_03, muzzle: kNose)
            .Wait(60f).Fire(kBoss02Re_01_04)
            .Wait(Rest).FireIf(Difficulty >= ApDifficulty.kHard, kBoss02Re_01_05)
            .Fire(kBoss02Re_01_03, BulletEmitterBLA.kEndless, kNose)
            .Wait(5f)
            .FireIf(isBroad, kBoss02Re_01_03, BulletEmitterBLA.kEndless, kLeftGun)
            .FireIf(isBroad, kBoss02Re_01_03, BulletEmitterBLA.kEndless, kRightGun)
            .Wait(60f).Fire(kBoss02Re_01_04, BulletEmitterBLA.kEndless);
    }

    /// <summary>
    /// Three actions side by side, each lasting the given frames. With 120, the ship backs up 50 in
    /// the first 60, then comes down 100 while it turns, ending 50 lower; the shrinking spans all
    /// 120.
    /// </summary>
    private Timeline Dive(float frames)
    {
        Timeline bow = Timeline.Of(Ship).MoveBy(0f, -50f, frames / 2f, kSmooth).MoveBy(0f, 100f, frames / 2f, kSmooth);
        VclAction turn = Ship.ActionRotateBy(IsLeft ? -9728 : 9728, frames / 2f);
        turn.TimingMode = kSmooth;
        VclAction shrink = Ship.ActionScaleToXY(0.2f, frames);
        shrink.TimingMode = VclActionTimingMode.kEaseIn;
        return Timeline.Of(Ship).Then(shrink).Meanwhile.Then(bow).Meanwhile.Then(Timeline.Of(Ship).Wait(frames / 2f).Then(turn));
    }

    // Steps of its way

    private void BreakAway(GmEnemy ship)
    {
        EnemyWords.LeaveCarrier(ship);
        ship.UnassignParentReference();
        CmnSound.PlaySe(CmnSeType.kEnemyChargeEnd);
        Shake(GeCameraEffectType.kRandomShakeM, 10f);
        Vector2 pos = ship.GetGlobalPos2f();
        GmParticleHelper.CreateGlow(pos, Color4f.Red, 100f, 45f, 0.95f);
        for (int i = 0; i < 10; i++) GmVfxHelper.CreateLineVfx(pos);
        ThrowSparks(pos);
    }

    private void Launch(GmEnemy ship)
    {
        // Must follow the dive, whose turn decides the heading it accelerates along.
        ship.Acc = 0.5f * ship.GetDir();
        CmnSound.PlaySe(CmnSeType.kEnemyFireSpecialLight);
        Shake(GeCameraEffectType.kRandomShakeL, 60f);
        m_repulsion_param.life_time_min = 30f;
        m_repulsion_param.life_time_max = 35f;
        ThrowSparks(ship.GetGlobalPos2f());
        for (int i = 0; i < 10; i++) BlowOut(ship);
    }

    /// <summary>
    /// Resets what the flight left behind while the ship is hidden. Without zeroing Acc it would go
    /// on flying through the wait before Show, and without the scale it would return at the 0.2 of
    /// the dive instead of 0.45.
    /// </summary>
    private void GoAbove(GmEnemy ship)
    {
        const float fromEdge = 80f;
        ship.Attr |= StgObject.Attribute.kNotDraw;
        ship.Rotation = VclMath.kAngle180;
        ship.Scale = ship.ScaleOrigin;
        ship.SetVelAndAcc(Vec2f.Zero, Vec2f.Zero);
        ship.SetLocalPos2f(IsLeft ? fromEdge : StgEnvironment.WorldSizeW - fromEdge, -70f);
    }

    private static void Show(GmEnemy ship)
    {
        ship.SubColor = Color4f.White;
        ship.Attr &= ~StgObject.Attribute.kNotDraw;
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2);
        Shake(GeCameraEffectType.kRandomShakeS, 120f);
    }

    private void ThrowSparks(Vector2 pos)
    {
        m_repulsion_param.pos = pos;
        GmParticleHelper.CreateRepulsion(m_repulsion_param);
    }

    /// <summary>
    /// Each streak takes a random heading relative to the ship's rotation, and its sprite is turned
    /// from that same angle, so flight and picture agree.
    /// </summary>
    private static void BlowOut(GmEnemy ship)
    {
        int angle = VclRandom.RandiBound(ship.Rotation + 19115, ship.Rotation + 46421);
        GmParticle fire = GmParticleHelper.CreateGlow(
            ship.GetGlobalPos2f(), Color4f.Red, 40f, VclRandom.RandfBound(30f, 35f), 0.7f);
        fire.Vel = StgObject.RotationToVec(angle, 3.5f);
        fire.Size = new Vector2(40f, 2f);
        fire.Rotation = angle + VclMath.kAngle90;
    }

    private static void Shake(GeCameraEffectType type, float frames) => StgKit.SetCameraEffect(type, frames, isHudShake: false);
}
