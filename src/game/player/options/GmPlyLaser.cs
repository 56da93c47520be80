/*
 * Simulates a vertical beam from StartPos up to its head m_hit_pos, with its hit box, damage,
 * width and colors. The caller sets Enable and StartPos, calls ResetOnBegin when the beam starts,
 * and then Update. ContactedWithEnemy pulls the head down to an enemy and sets m_hit_elapsed to 0;
 * while that stays below kContactingElapsed, Update holds the head, and after that Climb raises it
 * again. The beams share s_effect_timer, which UpdateMusicBeat drives and the colors and effects
 * read.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// The beam of an option, straight up to the first enemy that stops it. While it touches nobody its head climbs out of
/// the play-field.
/// </summary>
public sealed partial class GmPlyLaser
{
    private const float kContactingElapsed = 3f; // frames that a contact is felt
    private const float kEffectTimeCycle = 30f;
    /// <summary>
    /// With a normal width of 9 this gives 28 in hyper; the two hitting rates then give boxes 20
    /// and 30 wide, so the beam hits wider than it is drawn.
    /// </summary>
    private const float kWidthHyperRate = 28f / 9f;
    private const float kHittingRate = 20f / 9f;
    private const float kHittingRateHyper = 30f / 28f;
    private const float kWidthOnHit = 4f;
    private const float kWidthOnHitHyper = 10f;
    private const float kHeadSpeed = 50f;
    private const float kHeadTop = -100f;
    private const float kLeastLength = 10f;
    private const float kStartHeadY = 568f;

    private static readonly Color4f kRectColor = GmPlyBlt.kBulletColor;
    private static readonly Color4f kLineColor = Color4f.FromU32(0x70907800);
    private static readonly Color4f kRectColorHit = new(0.95f, 0.05f, 0.1f, 1f);
    private static readonly Color4f kLineColorHit = new(1f, 0f, 0.1f, 1f);
    private static readonly Color4f kVfxColor = new(0f, 1f, 1f, 0.5f);
    private static readonly Vector2 kVfxSize = new(50f, 80f);
    private static readonly Vector2 kParticleSize = new(25f, 40f);
    private static readonly Vector2 kParticleSizeOnHyper = new(35f, 50f);
    private static readonly GmVfxRippleCalcPosAndSizeFunc s_vfx_func = CalcRipplePosAndSize;

    private static float s_effect_timer; // flashes with the music

    private readonly GmPlayer m_owner;
    private readonly GeCollisionData m_hitting_col = new(GeCollisionType.kRect, new GeCollisionRect());
    private Vector2 m_hit_pos = new(0f, kStartHeadY);
    /// <summary>
    /// Starts at the limit, which counts as no contact.
    /// </summary>
    private float m_hit_elapsed = kContactingElapsed;
    private float m_attack_src;
    private float m_width;
    private float m_width_normal;
    private float m_width_hyper;
    private float m_hitting_width_normal;
    private float m_hitting_width_hyper;
    private Color4f m_rect_color = kRectColor;
    private Color4f m_line_color = kLineColor;
    private GmVfx? m_vfx;

    public GmPlyLaser(GmPlayer owner) => m_owner = owner;

    public bool Enable { get; set; }

    public Vector2 StartPos { get; set; }

    /// <summary>The damage of this frame.</summary>
    public float Attack { get; private set; }

    /// <summary>Passes through enemies that let lasers pass.</summary>
    public bool CanPenetrate { get; private set; }

    /// <summary>
    /// Jumps to 30 on a beat and loses 1 per call whatever the elapsed time, so its pace depends on
    /// how often this is called.
    /// </summary>
    public static void UpdateMusicBeat(bool isOnBeat) =>
        s_effect_timer = isOnBeat ? kEffectTimeCycle : MathF.Max(s_effect_timer - 1f, 0f);

    public void ResetOnBegin()
    {
        // Attack, widths and penetration are taken from the parameters only here, so a change to
        // them reaches the beam when it next starts.
        GmPlyParam param = m_owner.PlyParam;
        m_hit_elapsed = kContactingElapsed;
        // Usually below the option, which makes correctHitPos start the beam short: with the
        // option at Y 400 the head goes to 390 and climbs from there.
        m_hit_pos.Y = kStartHeadY;
        m_attack_src = param.m_option_shot_attack_src[(int)m_owner.PlyType];
        m_width = m_width_normal = param.m_option_laser_width;
        m_width_hyper = m_width_normal * kWidthHyperRate;
        m_hitting_width_normal = m_width_normal * kHittingRate;
        m_hitting_width_hyper = m_width_hyper * kHittingRateHyper;
        m_hitting_col.rect!.size.X = m_hitting_width_normal;
        CanPenetrate = param.m_option_laser_penetrate;
    }

    public void Update(float elapsed)
    {
        // Lets go of an effect that is already on its way out; CreateHitVfx makes a new one only
        // while m_vfx is null.
        if (m_vfx is { IsRemoving: true }) StgObject.AssignStrongReference(ref m_vfx, null);
        if (!Enable)
        {
            RemoveVfx();
            return;
        }
        bool isHyper = m_owner.IsSpHyper();
        // Damage per unit of time, so it grows with a longer frame.
        Attack = m_attack_src * elapsed * (isHyper ? GmPlayer.kAttackRateInHyper : 1f);
        // StartPos may have moved above the head since the last frame. Correcting that first keeps
        // the length from turning negative, and keeps the jump out of the movement that Scroll is
        // given.
        correctHitPos();
        float previousHead = m_hit_pos.Y;
        // After a contact at 0, frames of 1 count 1 and 2, still in contact, and then 3, which
        // frees the beam unless another contact has come in between.
        m_hit_elapsed += elapsed;
        if (IsContacting()) UpdateVfx();
        else Climb(elapsed, isHyper);
        m_hit_pos.X = StartPos.X;
        // Set after the head has moved, so the box has this frame's length. The width is the
        // hitting one, not m_width, which is for drawing.
        m_hitting_col.rect!.size =
            new Vector2(isHyper ? m_hitting_width_hyper : m_hitting_width_normal, StartPos.Y - m_hit_pos.Y);
        Scroll(elapsed, previousHead);
    }

    /// <summary>Ends the beam a little inside the enemy.</summary>
    public void ContactedWithEnemy(GmEnemy enemy, Vector2 hitPos)
    {
        bool isHyper = m_owner.IsSpHyper();
        m_hit_elapsed = 0f;
        // Half the distance to the enemy's center, taken upward through Abs: a hit at Y 200 with
        // the center at 160 puts the head at 180. The X stays the option's, as the beam is
        // upright.
        m_hit_pos = new Vector2(StartPos.X, hitPos.Y - 0.5f * MathF.Abs(hitPos.Y - enemy.GetUnhittingCenter().Y));
        correctHitPos();
        // Shortened at once, since the box would otherwise keep its old reach until the next
        // Update.
        m_hitting_col.rect!.size.Y = StartPos.Y - m_hit_pos.Y;
        // In hyper the inner and the line color change places compared with Climb, so a contact
        // shows there too.
        m_rect_color = isHyper ? GmPlyBlt.kBulletBGHyperColor : kRectColorHit;
        m_line_color = isHyper ? GmPlyBlt.kBulletHyperColor : kLineColorHit;
        // Thickens the picture only; the hit box keeps its width.
        m_width = isHyper ? m_width_hyper + kWidthOnHitHyper : m_width_normal + kWidthOnHit;
        CreateHitVfx(isHyper);
        GmMain.Instance.NotifyLaserContactedEnemy(enemy, this);
        CmnSound.PlaySe(isHyper ? CmnSeType.kPlyShotHitHyper : CmnSeType.kPlyShotHit);
    }

    public bool IsContacting() => m_hit_elapsed < kContactingElapsed;

    /// <summary>
    /// Midway between root and head, the same span that gives the hit box its height.
    /// </summary>
    public Vector2 GetCenter() => (StartPos + m_hit_pos) / 2f;

    public GeCollisionData GetHittingCol() => m_hitting_col;

    /// <summary>The head is never behind the option, nor further off than anybody sees.</summary>
    public void correctHitPos() => m_hit_pos.Y =
        m_hit_pos.Y > StartPos.Y ? StartPos.Y - kLeastLength : MathF.Max(m_hit_pos.Y, kHeadTop);

    /// <summary>
    /// Runs while nothing is touched, and undoes the width, colors and ripple that a contact left
    /// behind. At 50 per frame a head at Y 390 needs ten frames to reach -100.
    /// </summary>
    private void Climb(float elapsed, bool isHyper)
    {
        m_hit_pos.Y = MathF.Max(m_hit_pos.Y - kHeadSpeed * elapsed, kHeadTop);
        m_width = isHyper ? m_width_hyper : m_width_normal;
        m_rect_color = isHyper ? GmPlyBlt.kBulletHyperColor : kRectColor;
        m_line_color = isHyper ? GmPlyBlt.kBulletBGHyperColor : kLineColor;
        RemoveVfx();
    }

    private void UpdateVfx()
    {
        // Stays null below the highest quality, where no ripple is made.
        if (m_vfx == null) return;
        m_vfx.SetLocalPos2f(m_hit_pos);
        // True when the two lowest bits are set, so at 27, 23 and so on down to 3: a flicker on
        // every fourth count that rests once the timer is at 0.
        m_vfx.Color = ((int)s_effect_timer & 3) == 3 ? kVfxColor : Color4f.WhiteA0;
    }

    private void RemoveVfx()
    {
        // Asked to go before the reference is dropped, because afterwards nothing here could reach
        // it.
        m_vfx?.RequestRemove();
        StgObject.AssignStrongReference(ref m_vfx, null);
    }

    private void CreateHitVfx(bool isHyper)
    {
        ApGraphicsQuality quality = ApMain.Instance.GraphicsQuality;
        // One ripple is kept and moved by UpdateVfx for as long as the contact lasts, whereas a
        // particle is added on each call.
        if (quality > ApGraphicsQuality.kHigh && m_vfx == null) CreateRipple();
        if (quality > ApGraphicsQuality.kMedium) CreateHitParticle(isHyper);
    }

    private void CreateRipple()
    {
        GmVfx ripple = GmWorld.Instance.CreateVfx(GmVfxType.kPostEffect_Ripple, m_hit_pos);
        ripple.Attr |= StgObject.Attribute.kNotOutOfRange;
        ripple.SetRippleParam(parentSyncRotate: false, s_vfx_func);
        StgObject.AssignStrongReference(ref m_vfx, ripple);
    }

    private void CreateHitParticle(bool isHyper)
    {
        const float spread = 5f;
        const float life = 1.1f; // is seen once
        var offset = new Vector2(VclRandom.RandfBound(-spread, spread), VclRandom.RandfBound(-spread, spread));
        GmParticle particle = GmWorld.Instance.CreateParticleAdd(GmParticleType.kSphere, m_hit_pos + offset);
        particle.Size = isHyper ? kParticleSizeOnHyper : kParticleSize;
        particle.Color = Color4f.FromU32(kHeadColor32Hit);
        particle.LifeTime = life;
        particle.SetAlpha(1f, 1f);
    }

    private static void CalcRipplePosAndSize(GmVfx obj, out Vector2 pos, out Vector2 size)
    {
        // The size is fixed, whatever scale the effect has.
        pos = obj.GetGlobalPos2f();
        size = kVfxSize;
    }
}
