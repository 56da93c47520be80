/*
 * Runs a fight around a ring of balls whose radius is animated. MakeRing fills m_ball near the end
 * of the appear timeline, and from then on UpdateBall places each remaining ball by m_ball_angle
 * and m_radius. The fight timeline alternates volleys with breaths, which tween m_radius and make
 * the balls harmless on the way. UpdateNormal looks beside it for the moment when the last ball is
 * gone, and ends the core when the time is up. SetupAppear must have run MakeRing before
 * SetupNormal, which expects a ball in each slot.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBlaType;

namespace Quorvane.Game;

/// <summary>
/// The breathing ring: balls circle the core in the middle of the field, faster and faster. The ring closes in and opens
/// again, and each breath ends with all shots gone. Break all balls, and the core fights on alone.
/// </summary>
public sealed class GmBoss05ReBehavior_1 : GmBoss05ReBehavior
{
    private const float kLifeTime = 1980f;
    private const float kRadiusMax = 190f;
    private const float kRadiusFirst = 50f;
    private const float kLeastDistance = 80f; // a ball that passes the ship holds its fire

    /// <summary>
    /// The timeline tweens this value and UpdateBall reads it each update, so a breath moves the
    /// ring without touching a ball's position itself.
    /// </summary>
    private readonly VclActionFloat m_radius = new(kRadiusFirst);
    private readonly float m_radius_min = GmBoss05Re.IsPlainChapter ? 140f : 120f;
    /// <summary>
    /// The slots are null until MakeRing runs. Each one holds a strong reference, which TearDown
    /// gives back.
    /// </summary>
    private readonly GmEnemy?[] m_ball = new GmEnemy?[CountBalls()];
    private int m_ball_angle;
    private bool m_added_bla; // once all balls are broken

    public GmBoss05ReBehavior_1(StgObject obj) : base(obj)
    {
    }

    /// <summary>
    /// The angle between neighbours, a fifth of a turn with 5 balls. CountBalls gives at least 4,
    /// so the division can't fail.
    /// </summary>
    private int BallStep => VclMath.kAngle360 / m_ball.Length;

    private static bool IsHard => Difficulty >= ApDifficulty.kHard;

    public override void TearDown()
    {
        base.TearDown();
        for (int i = 0; i < m_ball.Length; i++) StgObject.AssignStrongReference(ref m_ball[i], null);
    }

    /// <summary>
    /// Jam slow is switched off here and on again in SetupDisappear; keep the two together. The
    /// ring is made at the small first radius once the core has arrived, and opens to 190 within 90
    /// frames.
    /// </summary>
    protected override void SetupAppear()
    {
        base.SetupAppear();
        StgKit.EnableJamSlow(false);
        m_boss.ShowCoreWithVFX(is_vfx: false, is_begin_reverse_blend: false);
        Timeline.Of(m_boss)
            .MoveTo(SysScreen.kGameWorldMainCenter.X, SysScreen.kGameWorldMainCenter.Y, 240f, kSmooth)
            .Do(MakeRing)
            .Then(VclAction.ActionToFloat(m_radius, kRadiusMax, 90f))
            .Run();
    }

    protected override bool UpdateAppear(float elapsed)
    {
        ReleaseSparks();
        UpdateBall(elapsed);
        return base.UpdateAppear(elapsed);
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        SetupNormalEffect();
        Quake(GeCameraEffectType.kRandomShakeL, 30f);
        JoinBattle();
        // A null slot would throw here: the appear timeline must have reached MakeRing. This also
        // ends the harmlessness the balls were created with.
        foreach (GmEnemy? ball in m_ball) ball!.IsHarmless = false;
        TurnScenery();
        // Each volley lasts 230 frames plus its tail. Added up, FireInwardLong comes about 1515
        // frames into the fight, which leaves some 465 before kLifeTime. Whoever lengthens a step
        // has to check this sum. The third breath closes 20 further than the first, to 120 or 100.
        Timeline fight = Timeline.OfMany(m_boss)
            .Wait(60f).Then(Volley(FireOutward, tail: 10f)).Then(Breathe(m_radius_min, 120f))
            .Wait(30f).Then(Volley(FireInward, tail: 10f)).Then(Breathe(kRadiusMax, 100f))
            .Wait(10f).Then(Volley(FireOutward, tail: 10f)).Then(Breathe(m_radius_min - 20f, 80f))
            .Wait(30f).Then(Volley(FireInward, tail: 25f))
            .MoveBy(0f, -100f, 100f, kSmooth).Do(Impact)
            .Wait(10f).Do(FireInwardLong);
        // The builder appends in place, so these calls extend the same timeline and must stand
        // before Run.
        if (IsHard) fight.Fire(kBoss05Re_01_02, 5).Fire(kBoss05Re_01_03, 2);
        fight.Run();
    }

    /// <summary>
    /// The ring moves first, then the balls are checked. The return value stays false: when the
    /// time is up, the core's own death ends the fight.
    /// </summary>
    protected override bool UpdateNormal(float elapsed)
    {
        UpdateBall(elapsed);
        if (!m_added_bla && !IsAnyBallAlive()) FightAlone();
        if (m_state_time > kLifeTime) m_boss.Suicide();
        return false;
    }

    protected override void SetupDisappear()
    {
        StgKit.EnableJamSlow(true);
        base.SetupDisappear();
        foreach (GmEnemy? ball in m_ball)
        {
            if (ball is { IsAlive: true }) SendAway(ball);
        }
        Core.SetParticle(false);
        SetupDisappearCoreCommon();
    }

    /// <summary>
    /// Called from a field initialiser, so it must be static. The lowest grades get 4 balls in each
    /// mode; above them a plain chapter has 5 and the rest 8.
    /// </summary>
    private static int CountBalls()
    {
        if (Difficulty <= ApDifficulty.kEasy) return 4;
        return GmBoss05Re.IsPlainChapter ? 5 : 8;
    }

    /// <summary>Rings stand where the ground was. Their faces show the fight from here on, while they turn slowly.</summary>
    private static void TurnScenery()
    {
        GmMain.Instance.EnableTempColor = false;
        GmWorld.Instance.Stage.SetDrawType(GmStageDrawTypeFlag.kHexRing3D, wait: 0f);
        Scenery.SetCameraRoll(GmStage3dDrawType.kHexRingArt, 3645f, 36000f);
        Scenery.SetCubeArtFadeCube(0f, 180f);
        Scenery.ChangeCubeArtTexture(isWorld: true);
        if (!GmBoss05Re.IsChapter) return;
        Scenery.SetLightColor(GmStage3dDrawType.kHexRingArt, new Color4f(0.5f, 1f, 1f, 1f), 180f);
        Scenery.SetCubeArtSurfaceColor(Color4f.FromBytes(16, 64, 64, 192), 180f);
    }

    // The ring

    private void MakeRing(GmEnemy core)
    {
        Core.SetParticle(true);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear);
        for (int i = 0; i < m_ball.Length; i++)
        {
            // This place holds only until the next UpdateBall, which sets it anew from
            // m_ball_angle.
            int angle = i * BallStep;
            Vector2 pos = core.GetGlobalPos2f() + StgObject.RotationToVec(angle, m_radius.F);
            GmEnemy ball = GmWorld.Instance.CreateEnemy(GmEnemyType.kBoss05ReBall01, pos);
            ball.Rotation = angle;
            ball.IsHarmless = true; // the ring opens over the ship
            ball.Update(0f);
            StgObject.AssignStrongReference(ref m_ball[i], ball);
        }
    }

    /// <summary>
    /// Called while appearing and while fighting, so the speed grows over TotalTime and doesn't
    /// start again with the fight. With a top speed of 250, TotalTime 900 gives 60 + 190 * 0.5 =
    /// 155. From 1800 on it stays at the top.
    /// </summary>
    private void UpdateBall(float elapsed)
    {
        const float slowest = 60f;
        const float speedUpFrames = 1800f;
        float fastest = By(200f, 200f, 250f, 600f, 600f);
        float speed = VclMath.Lerp(slowest, fastest, MathF.Min(TotalTime / speedUpFrames, 1f));
        m_ball_angle = VclMath.AngleNormalize(m_ball_angle + (int)(speed * elapsed));
        for (int i = 0; i < m_ball.Length; i++)
        {
            // Skips dead balls and also empty slots, since the first updates come before MakeRing.
            // The others keep their index, so a broken ball leaves a gap in the ring.
            if (m_ball[i] is not { IsDead: false } ball) continue;
            int angle = m_ball_angle + i * BallStep;
            ball.SetLocalPos2f(m_boss.GetGlobalPos2f() + StgObject.RotationToVec(angle, m_radius.F));
            ball.Rotation = angle;
            ball.PauseBltEmitter = EnemyWords.IsShipWithin(ball, kLeastDistance);
        }
    }

    private bool IsAnyBallAlive()
    {
        foreach (GmEnemy? ball in m_ball)
        {
            if (ball is { IsAlive: true }) return true;
        }
        return false;
    }

    /// <summary>
    /// m_added_bla lets this happen once, though UpdateNormal asks on each update. The fight
    /// timeline keeps running: its ball volleys then find nobody to fire, and Exhale no longer
    /// clears shots when the core is alone.
    /// </summary>
    private void FightAlone()
    {
        m_added_bla = true;
        m_boss.RunBltEmitterBLA(kBoss05Re_01_04, 1);
        GmWorld.Instance.NotifyBonus(isCreateBombCarrier: true);
        VanishShots(m_boss);
    }

    // Breaths

    private Timeline Volley(VclActionBlockType<GmEnemy> fire, float tail) =>
        Timeline.Of(m_boss).Do(fire).Wait(180f).Do(Sign).Wait(50f).Do(Exhale).Wait(tail);

    /// <summary>On its way the ring passes over the ship like a ghost: nobody could slip through.</summary>
    private Timeline Breathe(float radius, float frames)
    {
        // Each call makes a tween of its own on the shared m_radius. The balls are solid again
        // only when it has ended, and Impact follows at once.
        VclAction tween = VclAction.ActionToFloat(m_radius, radius, frames);
        tween.TimingMode = kSmooth;
        return Timeline.Of(m_boss).Do(_ => ShowSolid(false)).Then(tween).Do(_ => ShowSolid(true)).Do(Impact);
    }

    private void ShowSolid(bool isSolid)
    {
        foreach (GmEnemy? ball in m_ball)
        {
            // Broken balls are left out, so a breath can't change their alpha or make them
            // harmful.
            if (ball is not { IsAlive: true }) continue;
            ball.IsHarmless = !isSolid;
            ball.Alpha = ball.SubAlpha = isSolid ? 1f : 0.5f;
        }
    }

    /// <summary>
    /// From kHard on the core joins in with two scripts. FireInward adds one script, and on
    /// kVeryHard alone.
    /// </summary>
    private void FireOutward(GmEnemy core)
    {
        FireBalls(kBoss05Re_01_00);
        if (!IsHard) return;
        core.RunBltEmitterBLA(kBoss05Re_01_02, 3);
        core.RunBltEmitterBLA(kBoss05Re_01_03, 1);
    }

    private void FireInward(GmEnemy core)
    {
        FireBalls(kBoss05Re_01_01);
        if (Difficulty == ApDifficulty.kVeryHard) core.RunBltEmitterBLA(kBoss05Re_01_02, 3);
    }

    private void FireInwardLong(GmEnemy core) => FireBalls(kBoss05Re_01_01_L);

    private void FireBalls(GmBlaType script)
    {
        foreach (GmEnemy? ball in m_ball)
        {
            if (ball is { IsAlive: true }) ball.RunBltEmitterBLA(script, 1);
        }
    }

    /// <summary>
    /// Comes 50 frames before Exhale, as a closing circle that announces it.
    /// </summary>
    private static void Sign(GmEnemy core)
    {
        CmnSound.PlaySe(CmnSeType.kEnemyAppear);
        ShowCircle(core.GetGlobalPos2f(), 70f, 250f, 5f, 220f, 5f);
    }

    /// <summary>As long as a ball lives.</summary>
    private static void Exhale(GmEnemy core)
    {
        // The core counts as one, so 2 means that something else is still alive.
        if (StgKit.GetAliveEnemyNum() >= 2) VanishShots(core);
    }

    private static void Impact(GmEnemy core)
    {
        CmnSound.PlaySe(CmnSeType.kEnemyImpact);
        Shake(GeCameraEffectType.kRandomShakeM, 10f);
        ShowCircle(core.GetGlobalPos2f(), 60f, 50f, 120f, 1f, 120f);
        Exhale(core);
    }
}
