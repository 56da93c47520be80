/*
 * Runs one bomb from its throw to its removal and serves as the base for the other kinds. Create
 * picks the kind and ties it to its ship once; each throw then calls OnUse, which wipes the last
 * use and starts the circle. Update follows the ship, cancels shots inside m_radius and, in the
 * frame that passes m_bomb_end_time, calls BeginEndBomb. The circle then shrinks through actions,
 * and only when these are over does the bomb die. Subclasses call the base method first in OnUse,
 * Update and BeginEndBomb.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// A bomb of the ship: a circle around it in which no enemy shot lasts. Kinds add what hurts enemies. The ship owns one
/// of each type, uses it again and again, and moves and draws those that burn.
/// </summary>
public class GmPlyBomb : StgObjectBulletEmitters
{
    protected const int kSpin = 819; // of drawn circles, a frame
    protected const int kSegments = 64;

    private const uint kBombLight = 0xFF48300A; // added: the ship in its middle must stay clear
    protected const uint kBombLineColor = 0xFFFFD866;
    private const float kGrowFrames = 10f;
    private const float kShrinkFrames = 20f;
    private const float kBlockedFrames = 5f; // of the end, in which no other bomb may be thrown

    /// <summary>
    /// Actions ease this value, and the cancelling, the hexagon mask and the drawing all read it,
    /// so what is seen matches what is cleared.
    /// </summary>
    protected readonly VclActionFloat m_radius = new();
    protected float m_bomb_end_time;
    protected int m_cancel_count;

    /// <summary>
    /// Made once for each bomb, so that ending a use needs no new delegate.
    /// </summary>
    private readonly Action m_set_can_fire_bomb_true_func;
    private GmPlayer m_owner = null!;
    private bool m_can_fire_bomb;
    private float m_ss_timing; // frames before the end

    public GmPlyBomb() => m_set_can_fire_bomb_true_func = () => m_can_fire_bomb = true;

    /// <summary>The end sequence has begun.</summary>
    public bool Ending { get; private set; }

    // The ship's longest way in a frame while the bomb burns
    public float moveMaxByScreen { get; protected set; } = 5f;
    public float moveMaxByController { get; protected set; } = 5f;

    public float Radius => m_radius.F;

    protected GmPlayer Ship => m_owner;

    protected GmPlyParam Param => m_owner.PlyParam;

    protected Vector2 Pos => m_pos.P2f;

    /// <summary>
    /// Null makes the bomb end without a sound.
    /// </summary>
    protected virtual CmnSeType? EndSound => CmnSeType.kPlyBombEnd;

    protected bool IsBeforeEnd => m_time < m_bomb_end_time;

    public static GmPlyBomb Create(GmPlayer player, GmPlyBombType type)
    {
        GmPlyBomb bomb = type switch
        {
            GmPlyBombType.kLaser => new GmPlyBombLaser(),
            GmPlyBombType.kWide => new GmPlyBombWide(),
            GmPlyBombType.kShield => new GmPlyBombShield(),
            GmPlyBombType.kLockOn => new GmPlyBombLockOn(),
            GmPlyBombType.kHoming => new GmPlyBombHoming(),
            GmPlyBombType.kSearch => new GmPlyBombSearch(),
            GmPlyBombType.kShieldDamaged => new GmPlyBombShieldDamaged(),
            _ => new GmPlyBomb(),
        };
        // Runs after the constructor, so overrides of CreateWithOwner find the fields of their own
        // class ready.
        bomb.CreateWithOwner(player);
        return bomb;
    }

    public virtual void OnUse()
    {
        // The type flown at the throw picks range and duration; both are read here only and hold
        // for the whole use.
        int ship = (int)m_owner.PlyType;
        float range = Param.m_bomb_cancel_range[ship];
        Setup(new Point3f(m_owner.GetGlobalPos2f(), GmWorldDefinition.kZOrder_PlayerBomb));
        Ending = false;
        m_can_fire_bomb = false;
        m_cancel_count = 0;
        BeginCircle(range, Param.m_bomb_duration[ship]);
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeL, 10f, isHudShake: true);
        CreateBeginVfx(range);
        CmnSound.PlaySe(CmnSeType.kPlyBombUnleash);
        GmDemo.Instance.FireBomb(Pos);
        GmPlyWeaponVfx.ResetHexMask();
        StgKit.SetTimeRate(0.25f, 30f, player: true);
    }

    /// <summary>The next bomb may be thrown before this one is quite out.</summary>
    public virtual bool CanFireBomb() => m_can_fire_bomb;

    /// <summary>
    /// Follows the same flag as the next throw: false from OnUse until kBlockedFrames after the end
    /// has begun.
    /// </summary>
    public virtual bool CanChangePlyType() => m_can_fire_bomb;

    /// <summary>Before the ship throws the bomb of its type.</summary>
    public virtual void OnFireAnotherBomb(ApPlayerType type)
    {
    }

    public override bool Update(float elapsed)
    {
        if (IsRemoving) return false;
        if (IsDead)
        {
            RequestRemove();
            return false;
        }
        // Passing the end time isn't enough: the frame that passes it starts the closing actions
        // further down, and IsEndAction keeps the bomb alive until they are done. Without it the
        // circle would vanish at full size.
        if (m_time >= m_bomb_end_time && IsEndAction())
        {
            Suicide();
            GmWorld.Instance.HexMaskSub.End();
            return base.Update(elapsed);
        }
        SetLocalPos2f(m_owner.GetGlobalPos2f());
        // Taken before the base step moves m_time on, so that HasPassed can compare both sides of
        // this frame.
        float before = m_time;
        if (!base.Update(elapsed)) return false;

        m_cancel_count += StgKit.VanishEnemyBulletByBomb(Pos, m_radius.F, (int)GmStatsBulletCancelType.kBomb);
        GmWorld.Instance.HexMaskSub.SetDrawRangeCircle(Pos, m_radius.F);
        if (m_ss_timing > 0f && HasPassed(before, m_bomb_end_time - m_ss_timing)) TakeScreenShot();
        if (HasPassed(before, m_bomb_end_time)) BeginEndBomb();
        return true;
    }

    public override void Draw()
    {
        if (IsRemoving || m_radius.F <= 0f) return;
        // Fill and outline share one angle, so the corners of their 64 segments meet.
        int angle = CalcSpin();
        GmPlyWeaponVfx.PresetShapes(VcgBlendMode.kAdd);
        GeGraphicsUtil.DrawCircleFillAs(kSegments, m_pos, m_radius.F, kBombLight, angle);
        GmPlyWeaponVfx.PresetShapes(VcgBlendMode.kNormal);
        GeGraphicsUtil.DrawCircleLineAs(kSegments, m_pos, m_radius.F, kBombLineColor, angle);
    }

    /// <summary>Once for the whole play.</summary>
    protected virtual void CreateWithOwner(GmPlayer owner)
    {
        m_owner = owner;
        Create(Point3f.Zero);
        EmitterDelegate = GmPlyBulletEmitterDelegate.Instance;
    }

    /// <summary>The circle closes, and what it left of the world flashes once more.</summary>
    protected virtual void BeginEndBomb()
    {
        // Overrides repeat this test before they call here, because Ending is already true when
        // the call returns.
        if (Ending) return;
        Ending = true;
        CreateEndVfx();
        if (EndSound is { } sound) CmnSound.PlaySe(sound);
        // The flag opens after 5 frames while the circle takes 20 to close, so the next bomb may
        // start with 15 frames of this one left.
        RunAction(VclAction.Sequence(
            VclAction.Wait(kBlockedFrames), VclAction.ActionBlock(m_set_can_fire_bomb_true_func)));
        RunAction(GmPlyWeaponVfx.Ease(m_radius, 0f, kShrinkFrames, VclActionTimingMode.kEaseOut));
        if (CmnResource.Instance.GetScreenShotCount() == 0) GmMain.Instance.ReqScreenShot(isNoWait: true);
        GmPlyWeaponVfx.RushIn(m_owner);
    }

    protected override StgDrawEntity CreateDrawEntity() => CmnDrawEntityBuf.GetDrawEntity();

    protected void BeginCircle(float radius, float duration)
    {
        // The circle starts at a quarter of its size: a radius of 160 begins at 40 and reaches 160
        // in 10 frames.
        m_radius.F = radius * 0.25f;
        // The duration alone can serve as the end time only because m_time starts from zero with
        // each use.
        m_bomb_end_time = duration;
        // Counted back from the end: with a duration of 300 the picture is taken 1 to 299 frames
        // before it.
        m_ss_timing = VclRandom.RandfBound(1f, duration - 1f);
        RunAction(GmPlyWeaponVfx.Ease(m_radius, radius, kGrowFrames, VclActionTimingMode.kEaseIn));
    }

    /// <summary>True every so many frames, from one moment until the end.</summary>
    protected bool IsTick(float elapsed, int interval, float after = 0f) =>
        IsBeforeEnd && m_time > after && (int)(m_time / interval) != (int)((m_time - elapsed) / interval);

    /// <summary>
    /// Worked out from m_time instead of being added up, so the spin slows down with the bomb's own
    /// time; at 10 frames it is 8190.
    /// </summary>
    protected int CalcSpin() => VclMath.AngleNormalize((int)(m_time * kSpin));

    protected static void Shake(GeCameraEffectType type, float frames) =>
        StgKit.SetCameraEffect(type, frames, isHudShake: false);

    /// <summary>Everything of the last use is forgotten; pictures and references stay.</summary>
    private void Setup(Point3f pos)
    {
        // The same bomb can be thrown again while it still closes. An old action left running
        // would go on pulling m_radius to 0, or would set m_can_fire_bomb too early.
        RemoveActionAll();
        RemoveBltEmitterAll();
        (StgDrawEntity? entity, GeCollisionSet? cols) = (m_draw_entity, m_hitting_col_set);
        // The picture and the hit shapes are set up once in CreateWithOwner, so they are carried
        // over the reset by hand.
        ResetFields();
        (m_draw_entity, m_hitting_col_set) = (entity, cols);
        m_local_pos = pos;
        // The rest of OnUse already reads Pos for its effects, so the global position can't wait
        // for the first Update.
        CalcGlobalPos();
    }

    /// <summary>
    /// True in just one frame of a use, whatever the step: for moment 300, going from 299.6 to
    /// 300.6 passes it, and the next frame begins beyond it.
    /// </summary>
    private bool HasPassed(float before, float moment) => before < moment && m_time >= moment;

    private static void TakeScreenShot()
    {
        // With no picture yet, one is requested at once; later moments only add random amounts to
        // the gauge.
        if (CmnResource.Instance.GetScreenShotCount() == 0)
        {
            GmMain.Instance.ReqScreenShot(isNoWait: true);
            return;
        }
        float gauge = VclRandom.RandfBound(5f, 15f);
        GmMain.Instance.AddScreenShotGauge(gauge, VclRandom.RandfBound(0f, 5f));
    }

    private void CreateBeginVfx(float range)
    {
        if (ApMain.Instance.GraphicsQuality >= ApGraphicsQuality.kMedium)
        {
            CreateBeginRing(GmVfxType.kCircleDistortion, range);
            CreateBeginRing(GmVfxType.kCircleReverse, range).Color = Color4f.WhiteA0;
        }
        else
        {
            CreateAttachedVfx(GmVfxType.kCircleCloseReverseS);
        }
        GmPlyWeaponVfx.FlashHex(m_owner, 100f, 10f, 10f);
        GmPlyBombParticles.CreateBurst(m_owner, Pos);
        GmPlyBombParticles.BlurWorld(Pos);
        GmPlyWeaponVfx.RushLines(m_owner, 6, 100f, 600f, 12f, brightFrom: 300f);
    }

    private GmVfx CreateBeginRing(GmVfxType type, float range)
    {
        const float beyond = 70f;
        GmVfx ring = CreateAttachedVfx(type);
        // Outer and inner edge both end at range + 70, so the ring thins to nothing beyond the
        // circle: a range of 160 gives 230.
        ring.SetDonutRadius(50f, range + beyond, 0f, range + beyond, 20f, 20f, 0f, 3f);
        ring.SetLifeTime(23f);
        return ring;
    }

    private void CreateEndVfx()
    {
        const float ringFrames = 150f;
        StgKit.SetTimeRate(0.125f, 8f, player: true);
        Shake(GeCameraEffectType.kRandomShakeL, 10f);
        GmPlyWeaponVfx.Distortion(Pos, 40f, 500f, 0f, 500f, ringFrames);
        GmPlyWeaponVfx.Ring(Pos, 40f, 500f, 0f, 500f, ringFrames);
        GmPlyWeaponVfx.FlashHex(m_owner, 200f, 50f, 10f);
        // What follows is made at the highest quality only; effects meant for all levels belong
        // above.
        if (ApMain.Instance.GraphicsQuality < ApGraphicsQuality.kHighest) return;
        GmVfx ripple = CreateAttachedVfx(GmVfxType.kPostEffect_RippleHQ);
        ripple.IsPrior = true;
        ripple.SetLifeTime(10f);
        ripple.SetScale(500f, 5f, 10f);
    }

    protected GmVfx CreateAttachedVfx(GmVfxType type)
    {
        GmVfx vfx = GmWorld.Instance.CreateVfx(type, Vec2f.Zero, m_owner);
        // The zero offset puts the effect on the ship, and this flag keeps it there as the ship
        // moves.
        vfx.Attr |= Attribute.kParentSyncMove;
        return vfx;
    }
}
