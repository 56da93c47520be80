/*
 * Runs a beam through charging, opening, burning and fading by writing scales, alphas and colours
 * into its GmEmyBeam, which draws them. Charging and opening are both the appear state: it is
 * entered a second time when Ready has run out. The burning state may switch harm on and off, and
 * the dead state fades like the disappearing one. The drawn-in light and the two looping sounds
 * are held by the beam and have to be given back on every way out, so the methods that do so can
 * be called repeatedly.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// A beam draws in light as long as it charges, opens as a thin line, widens, burns with sparks, and fades. All beams
/// share the sounds of charging and burning, which last as long as anybody asks for them.
/// </summary>
public sealed class GmEmyBeamBehavior : StgObjBehavior
{
    private const float kLongDelay = 30f;
    private const float kOpenFrames = 14f;
    private const float kWidenFrames = 16f;
    private const float kWidenPart = kWidenFrames / kLongDelay;
    private const float kLoopSoundFrame = 5f;
    private const StgObject.Attribute kOnBeam =
        StgObject.Attribute.kParentSyncMove | StgObject.Attribute.kParentSyncRemoveDisappear;

    /// <summary>
    /// Shared by the beams; each one that flips begins its turn here when it starts to burn.
    /// </summary>
    private static BulletHitTurns s_hit_turns;

    public bool IsFlipHitting;

    /// <summary>Frames in which it charges.</summary>
    public float Ready;

    /// <summary>Frames in which it opens and widens.</summary>
    public float Delay;

    /// <summary>Frames in which it burns; not above 0: until something ends it.</summary>
    public float LifeSpan;

    public bool DisappearFast;

    private GmEmyBeam m_owner = null!;
    private GmVfx? m_vfx_attract;
    /// <summary>
    /// Whether this beam has an open request for the shared sound. Each request is matched by one
    /// stop, so that a beam can't silence another's sound.
    /// </summary>
    private bool m_is_play_ready_se;
    private bool m_is_play_loop_se;

    public static void OnStartGame() => s_hit_turns = default;

    /// <summary>
    /// Resets what the last use of a pooled beam left behind. The owner must be stored first,
    /// because SetLineScale writes into it. The times are filled in afterwards by GmEmyBeam.Create.
    /// </summary>
    public override StgObjBehavior Create(StgObject obj)
    {
        base.Create(obj);
        m_owner = (GmEmyBeam)obj;
        m_owner.Color = m_owner.BallCoreColor = Color4f.WhiteA0;
        m_owner.BallBaseAlpha = m_owner.LineBaseAlpha = 0f;
        SetLineScale(0f);
        Ready = Delay = LifeSpan = 0f;
        DisappearFast = false;
        return this;
    }

    public override void TearDown()
    {
        base.TearDown();
        RemoveAttract();
        StopReadySe();
        StopLoopSe();
    }

    /// <summary>The light that the beam draws in goes its own way.</summary>
    internal void ReleaseAttract() => StgObject.AssignStrongReference(ref m_vfx_attract, null);

    protected override void SetupAppear()
    {
        // The first entry stops here if the beam charges. The second finds Ready at 0 and goes on
        // to open the beam, with the fire sound, and to remove the light.
        if (Ready > 0f)
        {
            BeginReady();
            return;
        }
        if (Delay > 0f)
        {
            m_owner.Scale = new Vector2(0f, 1f);
            m_owner.Alpha = 0f;
            m_owner.BallBaseAlpha = m_owner.LineBaseAlpha = 1f;
            m_owner.BallCoreColor.a = 1f;
            SetLineScale(0f);
        }
        else
        {
            m_owner.BallBaseAlpha = m_owner.LineBaseAlpha = 1f;
            m_owner.BallCoreColor = Color4f.White;
            SetLineScale(1f);
            BurstOpen();
        }
        if (!m_owner.IsNotFireSe) CmnSound.PlaySe(CmnSeType.kEnemyFireSpecial);
        RemoveAttract();
    }

    protected override bool UpdateAppear(float elapsed)
    {
        TurnAttract();
        if (Ready > 0f)
        {
            if (m_state_time < Ready) return false;
            // Zero marks the charging as done, so that entering the same state again takes the
            // other branch of SetupAppear. The call with 0 shows the first look of opening in this
            // frame; its result is dropped, so burning begins with a later update even if Delay is
            // 0.
            Ready = 0f;
            ChangeState(StgObjBehaviorStateType.kAppear);
            UpdateAppear(0f);
            return false;
        }
        if (Delay > 0f && m_state_time < Delay)
        {
            Open();
            return false;
        }
        SetLineScale(1f);
        m_owner.Scale = Vec2f.One;
        m_owner.Alpha = 1f;
        m_owner.BallCoreColor = Color4f.White;
        return true;
    }

    protected override void SetupNormal()
    {
        if (IsFlipHitting) s_hit_turns.Begin(m_owner);
    }

    protected override bool UpdateNormal(float elapsed)
    {
        // Toggled on each update, so the beam hurts on every second one.
        if (IsFlipHitting) m_owner.IsHarmless = !m_owner.IsHarmless;
        TurnAttract();
        if (ApMain.Instance.GraphicsQuality >= ApGraphicsQuality.kHigh && IsBetweenMultipleTime(10)) ThrowSparks();
        if (IsBetweenTime(kLoopSoundFrame))
        {
            StopReadySe();
            PlayLoopSe();
        }
        return LifeSpan > 0f && m_state_time > LifeSpan;
    }

    protected override void SetupDisappear()
    {
        m_owner.IsHarmless = true;
        // A silent beam has asked for neither looping sound, so there is none to stop here.
        if (m_owner.IsNotFireSe) return;
        CmnSound.PlaySe(CmnSeType.kEnemyBeamEnd);
        StopReadySe();
    }

    protected override bool UpdateDisappear(float elapsed)
    {
        TurnAttract();
        // Read on each update, so a running fade can be hurried: slow it takes 80 + 10 frames,
        // fast 8 + 4. A slow fade at frame 50 that turns fast is past 12 and ends at once.
        float fade = DisappearFast ? 8f : 80f;
        float shrink = DisappearFast ? 4f : 10f;
        // The sound goes before the light does. If the beam turns fast at frame 10, mark 5 is
        // already behind it, and the stop at the end of this method catches that case.
        if (IsBetweenTime(DisappearFast ? 5f : 20f)) StopLoopSe();
        if (m_state_time < fade)
        {
            Fade(m_state_time / fade);
            return false;
        }
        RemoveAttract();
        if (m_state_time < fade + shrink)
        {
            Shrink((m_state_time - fade) / shrink);
            return false;
        }
        StopLoopSe();
        return true;
    }

    /// <summary>
    /// Unlike an ordinary fade, the drawn-in light goes at once.
    /// </summary>
    protected override void SetupDead()
    {
        RemoveAttract();
        SetupDisappear();
    }

    protected override bool UpdateDead(float elapsed) => UpdateDisappear(elapsed);

    private void Open()
    {
        // Up to 30 frames, opening and widening share the delay 14 to 16: a Delay of 15 opens for
        // 7 and widens for 8. Longer delays keep 14 and 16 and wait as a thin line in between.
        bool isLong = Delay > kLongDelay;
        float widen = isLong ? kWidenFrames : Delay * kWidenPart;
        float open = isLong ? kOpenFrames : Delay - widen;
        if (m_state_time < open)
        {
            float rate = m_state_time / open;
            SetLineScale(0.05f + 0.95f * rate);
            SetCoreColor(0.3f * rate);
            return;
        }
        SetLineScale(1f);
        // Counted from the start of widening, and negative while a long beam waits: with a Delay
        // of 60 it opens until 14, waits until 44 and widens until 60. A short delay has no wait,
        // so its loop sound starts only in UpdateNormal.
        float time = m_state_time - (Delay - widen);
        if (time < 0f)
        {
            SetCoreColor(0.3f);
            StopReadySe();
            PlayLoopSe();
            return;
        }
        float ease = VclTimingUtil.CalcEaseOutF(time, widen);
        m_owner.Scale = new Vector2(ease, 1f);
        m_owner.Alpha = 0.75f * ease;
        SetCoreColor(0.85f * ease + 0.15f);
    }

    /// <summary>
    /// The core narrows to a quarter and goes out, while the outer strip only dims to 0.5. Halfway,
    /// the core's width is 0.625 and its alpha 0.15, and the outer alpha is 0.75.
    /// </summary>
    private void Fade(float rate)
    {
        m_owner.Scale = new Vector2(1f - 0.75f * rate, 1f);
        m_owner.Alpha = 0.3f * (1f - rate);
        m_owner.LineBaseAlpha = 1f - 0.5f * rate;
        SetCoreColor(0.3f - 0.3f * rate);
        if (m_vfx_attract != null) m_vfx_attract.Alpha = 1f - rate;
    }

    private void Shrink(float rate)
    {
        m_owner.LineBaseScaleW = m_owner.BallBaseScale = 1f - rate;
        // Starts at 0.5, where Fade has left it, so there is no jump between the two.
        m_owner.LineBaseAlpha = 0.5f * (1f - rate);
        m_owner.Scale = new Vector2(0f, 1f);
        m_owner.Alpha = 0f;
        m_owner.BallCoreColor.a = 0f;
    }

    private void SetLineScale(float scale) =>
        m_owner.LineBaseScaleW = m_owner.BallBaseScale = m_owner.BallCoreScale = scale;

    /// <summary>Between the beam's colour and white.</summary>
    private void SetCoreColor(float white) => m_owner.BallCoreColor = m_owner.BaseColor.GetLerp(Color4f.White, white);

    // Charging

    private void BeginReady()
    {
        GmVfx attract = GmWorld.Instance.CreateVfx(GmVfxType.kAttract, Vec2f.Zero, m_owner);
        // Ties the light's movement and its removal to the beam.
        attract.Attr |= kOnBeam;
        attract.Color = m_owner.BaseColor;
        StgObject.AssignStrongReference(ref m_vfx_attract, attract);
        TurnAttract();
        if (m_owner.IsNotFireSe || m_owner.IsNotReadySe || m_is_play_ready_se) return;
        m_is_play_ready_se = true;
        CmnSound.GetSound(CmnSeType.kEnemyBeamReady).ReqPlaySe(forced: true);
    }

    /// <summary>
    /// The light is turned by hand on each update, with the parent's part included.
    /// </summary>
    private void TurnAttract()
    {
        if (m_vfx_attract != null) m_vfx_attract.Rotation = m_owner.GetActualRotation();
    }

    /// <summary>
    /// Asks for the removal before dropping the reference; without a light it does nothing.
    /// </summary>
    private void RemoveAttract()
    {
        m_vfx_attract?.RequestRemove();
        ReleaseAttract();
    }

    // Sounds

    private void StopReadySe()
    {
        if (m_is_play_ready_se) CmnSound.GetSound(CmnSeType.kEnemyBeamReady).ReqStopSe();
        m_is_play_ready_se = false;
    }

    private void PlayLoopSe()
    {
        if (m_is_play_loop_se || m_owner.IsNotFireSe) return;
        m_is_play_loop_se = true;
        CmnSound.GetSound(CmnSeType.kEnemyBeamLoop).ReqPlaySe(forced: false);
    }

    private void StopLoopSe()
    {
        if (m_is_play_loop_se) CmnSound.GetSound(CmnSeType.kEnemyBeamLoop).ReqStopSe();
        m_is_play_loop_se = false;
    }

    // Light; only to be seen

    /// <summary>A beam that comes without warning bursts out.</summary>
    private void BurstOpen()
    {
        OpenRing(GmVfxType.kCircleDistortion);
        OpenRing(GmVfxType.kCircleReverse).SetColor(GmVfx.kLineCircleFromColor, GmVfx.kLineCircleToColor, 60f);
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeM, 10f, isHudShake: true);
        int quality = (int)ApMain.Instance.GraphicsQuality;
        if (quality <= (int)ApGraphicsQuality.kLow) return;
        // The number grows with the quality setting: a quality of 2 throws 30 splinters. At low
        // quality the rings and the shake are all there is.
        for (int i = 0; i < 15 * quality; i++) ThrowSplinter();
    }

    private GmVfx OpenRing(GmVfxType type)
    {
        GmVfx ring = GmWorld.Instance.CreateVfx(type, m_owner.GetGlobalPos2f());
        ring.SetDonutRadius(40f, 200f, 0f, 200f, 60f, 60f, 0f, 0f);
        ring.SetLifeTime(60f);
        return ring;
    }

    private void ThrowSplinter()
    {
        GmParticleType type = VclRandom.Randb() ? GmParticleType.kRectangle : GmParticleType.kTriangle;
        GmParticle splinter = GmWorld.Instance.CreateParticleAdd(type, m_owner.GetGlobalPos2f());
        // Up to a quarter turn to either side, so the splinters fill the half circle ahead of the
        // muzzle.
        int angle = m_owner.GetActualRotation() + VclRandom.RandiBound(-VclMath.kAngle90, VclMath.kAngle90);
        splinter.Vel = StgObject.RotationToVec(angle, VclRandom.RandfBound(0.25f, 6f));
        splinter.Size = new Vector2(VclRandom.RandfBound(16f, 50f), VclRandom.RandfBound(16f, 50f));
        splinter.Rotation = VclRandom.RandAngle();
        splinter.RotationVel = VclRandom.RandiBound(-4096, 4096);
        splinter.Color = m_owner.BaseColor;
        splinter.LifeTime = VclRandom.RandfBound(30f, 40f);
        splinter.SetAlpha(1f, 0.1f);
    }

    /// <summary>Two from one side of the muzzle, nearly along the beam.</summary>
    private void ThrowSparks()
    {
        int slant = VclRandom.RandiBound(1024, 1536);
        bool isLeft = VclRandom.Randb();
        int rotation = m_owner.GetActualRotation();
        // A beam's angle 0 points to negative Y, so a quarter turn is taken off for MakeVector.
        // The picture, 50 long and 3 thick, is turned by the same angle and lies along its flight.
        int angle = rotation + (isLeft ? -slant : slant) - VclMath.kAngle90;
        Vector2 ahead = StgObject.RotationToVec(rotation, 1f);
        Vector2 side = Vec2f.GetOrthogonal(ahead.X, ahead.Y);
        // At a ball scale of 1 the sparks start 3.75 to 15 beside the beam's axis.
        float distance = 15f * m_owner.BallBaseScale;
        for (int i = 0; i < 2; i++)
        {
            float beside = VclRandom.RandfBound(0.25f * distance, distance);
            GmParticle spark = GmWorld.Instance.CreateParticleAdd(
                GmParticleType.kSphere, m_owner.GetGlobalPos2f() + side * (isLeft ? beside : -beside));
            spark.Vel = Vec2f.MakeVector(angle, VclRandom.RandfBound(4f, 7f));
            spark.Size = new Vector2(50f, 3f);
            spark.Color = m_owner.BaseColor;
            spark.LifeTime = VclRandom.RandfBound(20f, 40f);
            spark.Rotation = angle;
            spark.SetAlpha(0.7f, 0f);
        }
    }
}
