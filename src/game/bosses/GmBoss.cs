using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// The core of a boss. It fights grade by grade, each with a behaviour of its own, and holds its parts, which are enemies
/// that follow it. A concrete boss lays out the parts and makes the behaviour of the current <see cref="Grade"/> in
/// <see cref="StgObject.CreateBehavior"/>.
/// </summary>
public abstract class GmBoss : GmEnemy
{
    private const int kSpin = 273;
    private const float kRippleSize = 170f;

    /// <summary>Of cores and balls.</summary>
    public static readonly Color4f kBodyColor = new(1f, 1f, 0.8f, 0.8f);

    /// <summary>0 first.</summary>
    public int Grade;

    /// <summary>The play hears of its coming and its end.</summary>
    public bool IsNotifyBoss = true;

    private bool m_is_init;
    private GmEnemy?[] m_parts = [];
    private bool m_is_did_remove_parts;
    private int m_reference_from_parts;
    private GmVfx? m_ripple_vfx;

    /// <summary>Reports that a boss was destroyed. Also for ground objects that count as one.</summary>
    public static void OnDeadProcedure(GmEnemy enemy, bool is_last_grade)
    {
        bool isByBomb = enemy.HasAttr(Attribute.kAttackedByBomb) || GmWorld.Instance.Player.IsBombing();
        GmMain.Instance.NotifyBossDestroy(enemy, isBgmFade: is_last_grade, is_last_grade, isByBomb);
    }

    /// <summary>Colours and protection of a ball that has just been made.</summary>
    public static void DressBall(GmEnemy ball, float scale)
    {
        ball.Color = kBodyColor;
        ball.SubColor = GmEmySpecDef.kGmEmySubColor;
        ball.SpreadColor = Color4f.Red;
        ball.Attr |= Attribute.kInvincible | Attribute.kHarmless | Attribute.kNotOutOfRange;
        ball.Scale = ball.ScaleOrigin = Vec2f.New(scale);
    }

    public virtual int GetPartsCount() => 0;

    public GmEnemy? GetParts(int index) => m_parts[index];

    /// <summary>The boss keeps the part until it is replaced.</summary>
    public void AssignParts(GmEnemy? parts, int index)
    {
        if (IsBelow(m_parts[index])) m_reference_from_parts--;
        if (IsBelow(parts)) m_reference_from_parts++;
        AssignStrongReference(ref m_parts[index], parts);
    }

    public void SetInvincibleAll(bool flag)
    {
        IsInvincible = flag;
        foreach (GmEnemy? parts in m_parts)
        {
            if (parts != null) parts.IsInvincible = flag;
        }
    }

    public void RemoveBltEmitterAllBossAndParts()
    {
        RemoveBltEmitterAll();
        foreach (GmEnemy? parts in m_parts) parts?.RemoveBltEmitterAll();
    }

    /// <summary>All parts hold their fire, and nobody hurts anybody.</summary>
    public void DisarmParts()
    {
        foreach (GmEnemy? parts in m_parts)
        {
            if (parts == null) continue;
            parts.PauseBltEmitter = true;
            parts.IsInvincible = true;
            parts.IsHarmless = true;
        }
    }

    /// <summary>The core comes out; with good graphics the picture ripples around it.</summary>
    public void ShowCoreWithVFX(bool is_vfx, bool is_begin_reverse_blend)
    {
        m_attr &= ~Attribute.kNotDraw;
        if (is_vfx && ApMain.Instance.GraphicsQuality >= ApGraphicsQuality.kHigh)
        {
            m_ripple_vfx?.Suicide();
            GmVfx ripple = GmWorld.Instance.CreateVfx(GmVfxType.kPostEffect_RippleHQ, Vec2f.Zero, this);
            ripple.Scale = Vec2f.New(kRippleSize);
            ripple.IsPrior = true;
            ripple.Attr |= Attribute.kParentSyncMove | Attribute.kParentSyncDead;
            AssignStrongReference(ref m_ripple_vfx, ripple);
        }
        if (is_begin_reverse_blend) GmDemo.Instance.BeginReverseBlend(m_pos.P2f);
    }

    /// <summary>None once the boss has died.</summary>
    public GmVfx? GetRippleVFX() => IsDead || m_ripple_vfx is not { IsRemoving: false } ? null : m_ripple_vfx;

    public override bool Update(float elapsed)
    {
        if (!m_is_init)
        {
            m_is_init = true;
            SetupDefault();
        }
        if (!base.Update(elapsed)) return false;
        UpdateParts(elapsed);
        if (m_ripple_vfx != null && GetRippleVFX() == null) AssignStrongReference(ref m_ripple_vfx, null);
        if (GetBehavior<GmBossBehavior>() is { IsEndGrade: true }) BeginNextGrade();
        return true;
    }

    /// <summary>Ends this grade.</summary>
    public override void Suicide()
    {
        if (IsEnding) return;
        base.Suicide();
        if (!IsNotifyBoss) return;
        GmStats.Instance.NotifyBossSuicide();
        OnDeadProcedure(this, m_rest == 1);
    }

    public override StgObject? Damage(float val)
    {
        bool wasEnding = IsEnding;
        StgObject? damaged = base.Damage(val);
        if (damaged != null && !wasEnding && m_life <= 0f && IsNotifyBoss) OnDeadProcedure(this, m_rest == 1);
        return damaged;
    }

    /// <summary>Boss and parts hold each other. When nobody else holds the boss, it lets them go.</summary>
    public override bool TearDown()
    {
        int own = m_reference_from_parts + (m_ripple_vfx?.ParentObj == this ? 1 : 0);
        if (!m_is_did_remove_parts && ReferenceCount == own + 1)
        {
            m_is_did_remove_parts = true;
            for (int i = 0; i < m_parts.Length; i++) AssignParts(null, i);
            AssignStrongReference(ref m_ripple_vfx, null);
        }
        return base.TearDown();
    }

    /// <summary>Above the play-field, out of harm's way, with all its parts.</summary>
    protected virtual void SetupDefault()
    {
        m_color = m_spread_color = GmEmySpecDef.kGmEmyBaseColor;
        m_sub_color = GmEmySpecDef.kGmEmySubColor;
        m_attr |= Attribute.kInvincible | Attribute.kHarmless | Attribute.kNotOutOfRange;
        m_rotation_vel = kSpin;
        BackGlowAngleVel = -2 * kSpin;
        SetLocalPos2f(StgEnvironment.WorldCenterX, -StgEnvironment.WorldSizeH);
        CalcGlobalPos();
        m_parts = new GmEnemy?[GetPartsCount()];
        SetupParts();
        if (IsNotifyBoss) GmMain.Instance.NotifyBossAppear(this);
    }

    protected virtual void SetupParts()
    {
    }

    /// <summary>Brings the parts into the state of the grade that begins.</summary>
    public virtual void AdaptPartsState()
    {
    }

    protected virtual void UpdateParts(float elapsed)
    {
    }

    /// <summary>Its end was reported already.</summary>
    private bool IsEnding => IsDead || HasAttr(Attribute.kSuicide) || (m_life_max > 0f && m_life <= 0f);

    private bool IsBelow(GmEnemy? parts) => parts != null && (parts.ParentObj == this || parts.RootObj == this);

    private void BeginNextGrade()
    {
        Grade++;
        m_behavior!.TearDown();
        m_behavior = CreateBehavior();
    }
}
