/*
 * Keeps two layers for each ball: the core's own ball, hidden and not yet activated, and a
 * breakable cover in m_ball. CreateBallOnBall lays the cover on; UpdateNormal then checks the
 * covers each frame, and when one dies SwapBallOnDestroyed shows and activates the ball below
 * before OnBallBroken lets the derived grade react. m_is_ball_dead makes sure that this happens
 * once per cover. SetupDisappear takes off the covers that are left and sends the balls away. The
 * rest are steps from which derived grades build their timelines.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// The later grades of the remix. Each ball that nothing breaks wears one that can be broken; what comes out of it fights on
/// and can be touched from then on.
/// </summary>
public abstract class GmBoss01ReBehavior(StgObject obj) : GmBoss01Behavior(obj)
{
    private const int kBallCount = (int)GmBoss01PartsType.kNum;
    /// <summary>
    /// A negative first value makes GmBoss01BehaviorParts skip the condensing. Zero would not do,
    /// as it stands for the usual 120 frames there.
    /// </summary>
    private const float kThereAtOnce = -1f;

    private readonly GmEnemy?[] m_ball = new GmEnemy?[kBallCount]; // the breakable ones, also when they are dead
    private readonly bool[] m_is_ball_dead = new bool[kBallCount];

    /// <summary>
    /// Hides the base property to give access to the joints and NextGrade; the cast fails on any
    /// core other than GmBoss01Re.
    /// </summary>
    protected new GmBoss01Re Core => (GmBoss01Re)m_boss;

    protected static bool IsInChapter =>
        GmMain.Instance.GetSpec().GameMode is ApGameMode.kChapter or ApGameMode.kTrueChapter;

    protected GmEnemy GetShell(GmBoss01PartsType type) => m_ball[(int)type]!;

    protected bool IsBroken(GmBoss01PartsType type) => m_is_ball_dead[(int)type];

    public override void TearDown()
    {
        // The array holds strong references, which keep a dead cover readable for GetShell, so
        // they have to be given back here.
        for (int i = 0; i < kBallCount; i++) StgObject.AssignStrongReference(ref m_ball[i], null);
        base.TearDown();
    }

    protected override void SetupNormal()
    {
        // Only the core is opened to hits here. JoinBattle would activate the balls too, but these
        // wait for SwapBallOnDestroyed.
        base.SetupNormal();
        m_boss.IsHarmless = false;
        m_boss.IsInvincible = false;
    }

    protected override bool UpdateNormal(float elapsed)
    {
        for (GmBoss01PartsType ball = 0; ball < GmBoss01PartsType.kNum; ball++)
        {
            // Both balls need a cover before the first update, since GetShell is read without a
            // null check. Unlike the hanging grades, this loop can answer two breaks in one frame.
            if (IsBroken(ball) || !GetShell(ball).IsDead) continue;
            SwapBallOnDestroyed(ball);
            OnBallBroken(ball);
        }
        return base.UpdateNormal(elapsed);
    }

    /// <summary>
    /// Called right after the swap, so IsBroken is already true for this ball. Asking it about the
    /// other ball tells a first break from a last one; if both covers die in one frame, the call
    /// for the left still sees the right as unbroken.
    /// </summary>
    protected abstract void OnBallBroken(GmBoss01PartsType type);

    /// <summary>Core and balls leave each other, and it drops a bomb.</summary>
    protected override void SetupDisappear()
    {
        base.SetupDisappear();
        m_boss.Acc = new Vector2(0f, 0.01f);
        m_boss.RotationVel = kWildSpin;
        for (GmBoss01PartsType ball = 0; ball < GmBoss01PartsType.kNum; ball++)
        {
            // Uncovering comes first, so that the ball is visible and has its cover's size when it
            // falls off.
            UncoverBall(ball);
            Core.EnableJoint(false, ball);
            SendAway(ball);
        }
        Timeline.Of(m_boss).MoveBy(30f, 60f, 2f).Wait(60f).Do(Rest).Run();
    }

    // Balls

    /// <summary>The core takes its place, throws out one ball after the other, and the lines pull tight.</summary>
    protected void ThrowOutBalls(Vector2 place, float x00, float x01, float scale) => Timeline.Of(m_boss)
        .Wait(60f).MoveTo(place.X, place.Y, 60f, kSmooth)
        .Do(Announce).Do(_ => ThrowOut(kBall00, new Vector2(x00, place.Y), 60f, scale))
        .Wait(30f).Do(_ => ThrowOut(kBall01, new Vector2(x01, place.Y), 60f, scale))
        .Wait(30f).Do(Pull)
        .Wait(30f).Do(Pull)
        .Wait(30f)
        .Run();

    /// <summary>
    /// The duration of 60 fits the waits in ThrowOutBalls: the balls leave at frames 120 and 150
    /// and arrive at 180 and 210, just when the two Pulls run.
    /// </summary>
    protected void ThrowOut(GmBoss01PartsType type, Vector2 to_pos, float duration, float scale)
    {
        CmnSound.PlaySe(CmnSeType.kEnemyAppear);
        RevivalParts(type, GmEnemyType.kBoss01ReBrokenBall, to_pos, duration, scale);
    }

    protected void AnnounceFight()
    {
        Announce(m_boss);
        GmDemo.Instance.BeginReverseBlend(m_boss.GetGlobalPos2f());
    }

    /// <summary>Covers a ball with one that can be broken.</summary>
    protected GmEnemy CreateBallOnBall(GmBoss01PartsType type, GmEnemyType enemy_type, float appearFrames = kThereAtOnce)
    {
        GmEnemy below = Core.GetBall(type);
        GmEnemy ball = EnemyWords.SpawnOn(below, enemy_type, Vec2f.Zero, 0, new GmEnemyCreateSpecWork(appearFrames));
        GmBoss.DressBall(ball, below.Scale.X);
        ball.IsHarmless = false;
        ball.IsInvincible = false;
        ball.RotationVel = below.RotationVel;
        ball.BackGlowAngleVel = below.BackGlowAngleVel;
        StgObject.AssignStrongReference(ref m_ball[(int)type], ball);
        // Clearing the flag lets a grade cover a ball again after an earlier cover was broken;
        // UpdateNormal then watches the new one.
        m_is_ball_dead[(int)type] = false;
        // The colour is set while the ball is hidden and shows only once the cover is gone.
        Paint(below, Color4f.Cyan);
        below.Attr |= StgObject.Attribute.kNotDraw;
        return ball;
    }

    /// <summary>As the core dies, what is left of the covers goes too.</summary>
    protected void UncoverBall(GmBoss01PartsType type)
    {
        GmEnemy? shell = m_ball[(int)type];
        if (shell == null || IsBroken(type) || shell.IsDead || shell.IsRemoving) return;
        GmEnemy ball = Core.GetBall(type);
        ball.Attr &= ~StgObject.Attribute.kNotDraw;
        // The ball takes on the size that the cover has now, which may have changed since
        // CreateBallOnBall, so nothing jumps at the change.
        ball.Scale = ball.ScaleOrigin = shell.Scale;
        shell.RequestRemove();
    }

    protected static void Paint(GmEnemy ball, Color4f color) => ball.Color = ball.SubColor = color;

    private void SwapBallOnDestroyed(GmBoss01PartsType type)
    {
        m_is_ball_dead[(int)type] = true;
        Core.GetBall(type).Attr &= ~StgObject.Attribute.kNotDraw;
        ActivateParts((int)type, is_harmless: false, is_reset_score_rank_frame: false);
        GmEnemy shell = GetShell(type);
        Stop(shell);
        shell.RotationVel = 0;
        StgKit.SetCameraSpringShake(GeCameraEffectType.kSpringShakeL, 30f, Vec2f.Up, isHudShake: false);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2_2);
    }

    private void Rest(GmEnemy core)
    {
        core.RotationVel = 400;
        Stop(core);
        GmVfxHelper.CreateCircleReverseAndDistortion(
            core.GetGlobalPos2f(), 60f, 50f, 150f, 1f, 150f, 0, withHexMask: false, isPrior: false);
        AttachVfx(core, GmVfxType.kCircleCloseReverseM);
        core.CreateBombItem();
        // True when the next grade fought is the last, even if one between is left out: grade 3
        // counts when 4 is skipped. Grade 5 counts as well, because NextGrade goes no further than
        // kLastGrade.
        if (Core.NextGrade == GmBoss01Re.kLastGrade && !IsInChapter) core.CreateSpMaxItem();
    }

    // Steps of timelines

    /// <summary>A blow that clears the place around the ball.</summary>
    protected static void Stamp(GmEnemy ball, float shakeFrames, bool isHudShake)
    {
        const float radius = 100f;
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeM, shakeFrames, isHudShake);
        CmnSound.PlaySe(CmnSeType.kEnemyImpact);
        StgKit.VanishEnemyBulletByBomb(ball.GetGlobalPos2f(), radius, (int)GmStatsBulletCancelType.kOthers);
    }

    /// <summary>Shows how far a blow has cleared.</summary>
    protected static void ShowStamp(GmEnemy ball) => GmVfxHelper.CreateCircleReverseAndDistortion(
        ball.GetGlobalPos2f(), 30f, 100f, 110f, 80f, 110f, 0, withHexMask: false, isPrior: false);

    /// <summary>Every frame for so long.</summary>
    protected static Timeline Trail(GmEnemy enemy, float frames, VclActionBlockType<GmEnemy> glow) =>
        Timeline.Of(enemy).Repeat((int)frames, Timeline.Of(enemy).Do(glow).Wait(1f));

    protected static void Glow(GmEnemy enemy, float size, float life = 10f)
    {
        // Below high graphics quality no particle is made, so nothing in a fight may depend on the
        // glow.
        if (ApMain.Instance.GraphicsQuality < ApGraphicsQuality.kHigh) return;
        GmParticle glow = GmWorld.Instance.CreateParticleAdd(GmParticleType.kSphere, enemy.GetGlobalPos2f());
        glow.Color = Color4f.Cyan;
        glow.LifeTime = life;
        glow.SetAlpha(1f, 0.25f);
        glow.Size = Vec2f.New(size);
    }
}
