/*
 * Turns a shot taken from the pool into one of a given kind. Setup fixes the kind and the Hyper
 * state, lets the base create the object, chooses collision and colours, and leaves the rest to
 * SetupKind. Each kind then takes size and strength from the ship's parameters and hands the
 * strength to its behavior through SetAttacks. The order matters: the kind selects the spec, the
 * behavior and the picture, and the later steps build on all three.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Stg;
using Trait = Quorvane.Game.GmPlyBltSpec.Trait;

namespace Quorvane.Game;

// How a shot of each kind begins.
public sealed partial class GmPlyBlt
{
    private const float kHyperScale = 1.25f;
    private const float kHyperBombAttack = 1.25f;
    private const float kHyperExplosionSize = 1.1f;
    private const float kExplosionShadowAlpha = 0.05f;
    private const int kBombSpin = 4385;

    private static readonly Vector2 kLockOnHyperScale = new(0.4f, 0.55f);
    private static readonly Color4f kBladeImpactColor = new(0.9f, 0f, 0f, 1f);
    private static readonly Color4f kVfxColor_CreateHomingOpt = new(1f, 0f, 0f, 1f);
    private static readonly Color4f kColor_SetupHomingBomb = new(0.93f, 0.25f, 0.4f, 1f);
    private static readonly Color4f kVfxColor_SetupHomingBomb = Color4f.White;
    private static readonly Color4f kExplosionBombColor = new(0.5943396f, 0f, 0.1701445f, 1f);

    /// <summary>The strength of a shot when it leaves, and a few frames later.</summary>
    private readonly record struct Attacks(float Src, float Dest)
    {
        /// <summary>
        /// Both ends grow alike: (10, 6) times 1.5 is (15, 9).
        /// </summary>
        public static Attacks operator *(Attacks attacks, float rate) => new(attacks.Src * rate, attacks.Dest * rate);
    }

    private void Setup(
        StgObject? owner, Point3f pos, float speed, int angle, GmPlyBltType type, ApPlayerType plyType, GmPlyBltFlag flag)
    {
        // Comes first, since Spec, CreateBehavior and CreateDrawEntity all go by it.
        m_blt_type = type;
        IsBlade = false;
        m_is_penetration = Spec.Is(Trait.kPenetration);
        PlyType = plyType;
        IsContacted = false;
        // Decided once and kept for the whole flight, even when the ship's own Hyper state changes
        // meanwhile.
        IsHyper = IsBornHyper(flag);
        // Has to precede Create, which takes the angle that aiming changes.
        if (type == GmPlyBltType.kLockOnPlyAim && !AimAtLockOnTarget(pos.P2f, ref angle))
        {
            Refuse();
            return;
        }
        Create(owner, pos, speed, angle, can_destroyed: false, (int)type);
        m_hitting_col_set = null;
        // Also replaces the explosion's rectangle, which the pooled object may still hold from an
        // earlier use.
        m_hitting_col = Spec.GetCollision(IsHyper);
        // The colours must be ready before SetupKind, because some kinds pass m_color on to their
        // trail. Kinds with a colour of their own overwrite it there.
        m_color = GetMainColor();
        m_sub_color = IsHyper ? kBulletBGHyperColor : kBulletBGColor;
        if (s_is_shadow_only) m_color.a *= GetShadowAlpha(type);
        SetupKind();
    }

    /// <summary>
    /// The homing bomb and its explosion are never Hyper. Other explosions go by the flag their
    /// creator passes, so they don't depend on the ship's state at that moment; everything else
    /// takes the state of the frame.
    /// </summary>
    private bool IsBornHyper(GmPlyBltFlag flag)
    {
        if (m_blt_type is GmPlyBltType.kHomingBomb or GmPlyBltType.kExplosionBomb) return false;
        return Spec.Is(Trait.kExplosion) ? (flag & GmPlyBltFlag.kHyper) != 0 : s_is_hyper;
    }

    /// <summary>
    /// Without a target it returns false and leaves the angle as it was.
    /// </summary>
    private static bool AimAtLockOnTarget(Vector2 pos, ref int angle)
    {
        if (GmWorld.Instance.Player.GetLockOnOptionTarget() is not { } target) return false;
        angle = DirToRotation(target.GetUnhittingCenter() - pos);
        return true;
    }

    /// <summary>The shot never begins; its list lets it go again in the same frame.</summary>
    private void Refuse()
    {
        AddReference();
        // Create hasn't run for this shot, so it must neither move nor hit anything until the
        // removal is carried out.
        m_attr |= Attribute.kNotUpdate | Attribute.kHarmless;
        RequestRemove();
    }

    /// <summary>
    /// Kinds with kExColor wear the plain colour in Hyper, the very one that other kinds wear
    /// outside it.
    /// </summary>
    private Color4f GetMainColor()
    {
        if (Spec.Is(Trait.kExColor)) return IsHyper ? kBulletColor : kExBulletColor;
        return IsHyper ? kBulletHyperColor : kBulletColor;
    }

    /// <summary>Beside its shadow a shot is hardly seen.</summary>
    private static float GetShadowAlpha(GmPlyBltType type) => type switch
    {
        GmPlyBltType.kLaserPly => 0.03f,
        GmPlyBltType.kWide => 0.075f,
        GmPlyBltType.kLockOnPly or GmPlyBltType.kHomingPlyHead or GmPlyBltType.kHomingPlyTrail
            or GmPlyBltType.kHomingOptHead => 0.1f,
        GmPlyBltType.kLockOnPlyAim or GmPlyBltType.kLockOnOpt or GmPlyBltType.kShield or GmPlyBltType.kSearchPly
            or GmPlyBltType.kSearchOpt => 0.05f,
        _ => 1f,
    };

    /// <summary>
    /// Kinds not named here share SetupShot, even the blade's impact and the option's missile,
    /// which part from the others only at its end.
    /// </summary>
    private void SetupKind()
    {
        switch (m_blt_type)
        {
            case GmPlyBltType.kHomingPlyHead: SetupHomingHead(); break;
            case GmPlyBltType.kLockOnBomb: SetupLockOnBomb(); break;
            case GmPlyBltType.kHomingBomb: SetupHomingBomb(); break;
            case GmPlyBltType.kExplosion: SetupExplosion(); break;
            case GmPlyBltType.kExplosionBomb: SetupExplosionBomb(); break;
            default: SetupShot(); break;
        }
    }

    private void SetupShot()
    {
        // Sets m_scale as well as returning the strength, so the changes of size below must come
        // after it.
        Attacks attacks = SetupStrength();
        if (IsHyper && Spec.Is(Trait.kHyper))
        {
            m_scale *= kHyperScale;
            attacks *= GmPlayer.kAttackRateInHyper;
        }
        // Added after the Hyper factor, so the flicker has the same span with Hyper and without.
        if (m_blt_type == GmPlyBltType.kLaserPly) Flicker();
        // Replaces the size instead of multiplying it; neither the parameter's scale nor the
        // factor above counts for this kind.
        if (m_blt_type == GmPlyBltType.kLockOnPly && IsHyper) m_scale = kLockOnHyperScale;
        SetAttacks(attacks, isBomb: false);
        if (m_blt_type == GmPlyBltType.kBladeImpact)
        {
            // Measured from the final scale, so the trail is 1.3 times as large as the drawn
            // blade.
            CreateTrail(7, m_draw_entity!.m_size * m_scale * 1.3f, kBladeImpactColor);
            m_trail!.FadeRate = 1.25f;
        }
        else if (m_blt_type == GmPlyBltType.kHomingOptHead)
        {
            m_attr |= Attribute.kRotateDir;
            CreateTrail(10, new Vector2(10f, 10f), m_color);
            CreateVfx(kVfxColor_CreateHomingOpt, ripple: 50f, isHighQuality: false, m_draw_entity!.m_size.X * m_scale.X);
            CmnSound.PlaySe(CmnSeType.kPlyMissileFire);
        }
        else
        {
            CmnSound.PlaySeWithLimit(CmnSeType.kPlyShotFire, kSePlayingsLimit);
        }
    }

    /// <summary>Strength and size of the kind before Hyper.</summary>
    private Attacks SetupStrength()
    {
        // Kinds with values of their own return from the switch; for the rest the owner decides
        // between the ship's and the option's set. Where both strengths are equal, the shot has
        // the same one at the start and later.
        GmPlyParam param = Param;
        switch (m_blt_type)
        {
            case GmPlyBltType.kLaserAura:
                m_scale = Vec2f.New(1.5f);
                return new Attacks(param.m_shot_attack_src[Ship], param.m_shot_attack_src[Ship]);
            case GmPlyBltType.kLockOnPlyAim:
                m_scale = param.m_shot_scale2[Ship];
                return new Attacks(param.m_shot_attack_src2[Ship], param.m_shot_attack_dest2[Ship])
                    * param.m_shot_attack_rate2[Ship];
            case GmPlyBltType.kBladeInvisible:
                m_scale = Vec2f.One;
                return new Attacks(param.m_sp_blade_attack, param.m_sp_blade_attack);
            case GmPlyBltType.kBladeImpact:
                m_scale = Vec2f.New(1.25f);
                m_color = kBladeImpactColor;
                return new Attacks(param.m_sp_blade_impact_attack, param.m_sp_blade_impact_attack);
        }
        if (IsOfShip)
        {
            m_scale = param.m_shot_scale[Ship];
            return new Attacks(param.m_shot_attack_src[Ship], param.m_shot_attack_dest[Ship])
                * param.m_shot_attack_rate[Ship];
        }
        m_scale = param.m_option_shot_scale[Ship];
        return new Attacks(param.m_option_shot_attack_src[Ship], param.m_option_shot_attack_dest[Ship])
            * param.m_option_shot_attack_rate[Ship];
    }

    /// <summary>Fired by the ship itself, not by an option.</summary>
    private bool IsOfShip => Owner == GmWorld.Instance.Player;

    /// <summary>No two shots of the ray are equally wide.</summary>
    private void Flicker()
    {
        const float speed = 30003f;
        // The wave runs from -1 to 1 and becomes an addition of 0 to 0.3 on both axes; a wave of 0
        // adds 0.15. Without an owner the time counts as 0, so the addition is the same for every
        // such shot.
        float wave = VclMath.Sin((int)((Owner?.Time ?? 0f) * speed));
        m_scale += Vec2f.New((wave * 0.5f + 0.5f) * 0.3f);
    }

    private void SetupHomingHead()
    {
        GmPlyParam param = Param;
        m_attr |= Attribute.kRotateDir;
        CreateTrail(10, new Vector2(6f, 10f), m_color);
        m_scale = param.m_shot_scale2[Ship];
        SetAttack(param.m_shot_attack_src2[Ship] * param.m_shot_attack_rate2[Ship], isBomb: false);
        // Needs the behavior that CreateBehavior picks for kinds with the trait kHoming. The same
        // holds for the homing bomb, which passes the size of its explosion too.
        GetBehavior<GmPlyBltHomingExplosiveBehavior>()!.SetExplosion(param.m_homing_shot_explode_time);
    }

    private void SetupLockOnBomb()
    {
        GmPlyParam param = Param;
        m_scale = param.m_bomb_lock_on_shot_scale;
        // Here Hyper counts 1.25, not the rate of ordinary shots: an attack of 100 becomes 125.
        SetAttack(param.m_bomb_attack[Ship] * (IsHyper ? kHyperBombAttack : 1f), isBomb: true);
    }

    private void SetupHomingBomb()
    {
        GmPlyParam param = Param;
        Vector2 explosion = param.m_bomb_homing_explosion_size;
        m_rotation_vel = kBombSpin;
        // The picture is fitted to about half the explosion. With an explosion 200 wide and a
        // picture 50 wide, whose inverse is 0.02, the scale is 200 * 0.02 * 0.5 = 2, and the bomb
        // is drawn 100 wide.
        m_scale = explosion * m_draw_entity!.m_size_inv * new Vector2(0.5f, 0.52f);
        m_color = kColor_SetupHomingBomb;
        CreateTrail(40, new Vector2(explosion.X * 0.2f, 10f), m_color);
        SetAttack(param.m_bomb_attack[Ship], isBomb: true);
        GetBehavior<GmPlyBltHomingExplosiveBehavior>()!.SetExplosion(param.m_bomb_homing_explode_time, explosion);
        // Half the drawn width and 20 more: a bomb drawn 100 wide gets 70.
        float circle = m_draw_entity.m_size.X * m_scale.X * 0.5f + 20f;
        CreateVfx(kVfxColor_SetupHomingBomb, explosion.X * 0.75f, isHighQuality: true, circle);
    }

    /// <summary>Ship and options have missiles of their own.</summary>
    private void SetupExplosion()
    {
        GmPlyParam param = Param;
        float attack;
        float duration;
        Vector2 size;
        Vector2 rect;
        // An explosion is told apart only by its owner. The ship's one repeats the attack formula
        // of SetupHomingHead, so missile and explosion start from equal strength.
        if (IsOfShip)
        {
            attack = param.m_shot_attack_src2[Ship] * param.m_shot_attack_rate2[Ship];
            m_scale = param.m_shot_scale2[Ship];
            m_color = IsHyper ? kBulletHyperColor : kBulletColor;
            size = param.m_homing_shot_explosion_size;
            rect = param.m_homing_shot_explosion_rect;
            duration = param.m_homing_shot_explosion_duration;
        }
        else
        {
            attack = param.m_option_shot_attack_src[Ship] * param.m_option_shot_attack_rate[Ship];
            m_scale = param.m_option_shot_scale[Ship];
            m_color = IsHyper ? kBulletColor : kExBulletColor;
            size = param.m_option_homing_shot_explosion_size;
            rect = param.m_option_homing_shot_explosion_rect;
            duration = param.m_option_homing_shot_explosion_duration;
        }
        // Must follow the choice of colour above, which has just replaced the one from Setup.
        // GetShadowAlpha has no entry for this kind and gives 1.
        if (s_is_shadow_only) m_color.a *= kExplosionShadowAlpha;
        if (IsHyper)
        {
            m_scale *= kHyperScale;
            attack *= GmPlayer.kAttackRateInHyper;
            // Picture and hit area grow by the same factor, so what is seen and what hits stay in
            // step: 100 becomes 110 in both.
            size *= kHyperExplosionSize;
            rect *= kHyperExplosionSize;
        }
        SetExplosion(attack, isBomb: false, size, rect, duration);
    }

    private void SetupExplosionBomb()
    {
        GmPlyParam param = Param;
        // The same parameter sizes the bomb in flight. There is no Hyper step, because IsBornHyper
        // refuses it to this kind.
        Vector2 size = param.m_bomb_homing_explosion_size;
        m_rotation_vel = kBombSpin;
        m_scale = size * m_draw_entity!.m_size_inv * new Vector2(0.5f, 0.6f);
        m_color = kExplosionBombColor;
        SetExplosion(
            param.m_bomb_attack[Ship], isBomb: true, size, param.m_bomb_homing_explosion_rect,
            param.m_bomb_homing_explosion_duration);
    }

    private void SetExplosion(float attack, bool isBomb, Vector2 size, Vector2 rect, float duration)
    {
        SetAttack(attack, isBomb);
        GetBehavior<GmPlyBltExplosionBehavior>()!.SetExplosion(size, duration);
        // The rectangle belongs to this shot alone, so resizing it touches no other explosion. It
        // then takes the place of the collision chosen in Setup.
        m_explosion_col.rect!.size = rect;
        m_hitting_col = m_explosion_col;
    }

    private void SetAttack(float attack, bool isBomb) => SetAttacks(new Attacks(attack, attack), isBomb);

    private void SetAttacks(Attacks attacks, bool isBomb)
    {
        // The shot itself holds the starting strength; the behavior gets both ends.
        m_attack = attacks.Src;
        GetBehavior<GmPlyBltBehavior>()!.SetShot(m_blt_type, attacks.Src, attacks.Dest, isBomb);
    }

    private void CreateTrail(int count, Vector2 size, Color4f color)
    {
        // Starts from the shot's position, speed and rotation, so Create must have run before.
        m_trail = GmPlyBltTrail.Create(
            Owner, m_pos, m_vel.Length(), m_rotation, size, count,
            m_blt_type == GmPlyBltType.kBladeImpact
                ? CmnPlyBltResourceType.kBladeImpactTrail
                : CmnPlyBltResourceType.kHomingPlyTrail);
        m_trail.Color = color;
    }

    private void CreateVfx(Color4f color, float ripple, bool isHighQuality, float circle)
    {
        // The circle appears at every quality, at a quarter of full alpha; the ripple only at the
        // highest.
        CreateAttachedVfx(GmVfxType.kFillCircle, new Color4f(color, 0.25f), circle);
        if (ApMain.Instance.GraphicsQuality != ApGraphicsQuality.kHighest) return;
        CreateAttachedVfx(
            isHighQuality ? GmVfxType.kPostEffect_RippleHQ : GmVfxType.kPostEffect_Ripple, color, ripple);
    }

    private void CreateAttachedVfx(GmVfxType type, Color4f color, float scale)
    {
        const float life = 180f;
        GmVfx vfx = GmWorld.Instance.CreateVfx(type, Vec2f.Zero, this);
        vfx.SetLifeTime(life);
        // Ties the effect to the shot, so that it moves along and goes when the shot does, even
        // before its 180 frames are over.
        vfx.Attr |= Attribute.kParentSyncMove | Attribute.kParentSyncDead | Attribute.kParentSyncDisappear
            | Attribute.kParentSyncRemoveDisappear;
        vfx.Scale = Vec2f.New(scale);
        vfx.Color = color;
    }
}
