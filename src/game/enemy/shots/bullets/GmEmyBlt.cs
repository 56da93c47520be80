using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// An enemy bullet. It can be hit by nobody and never ages: it flies until it leaves, vanishes or becomes an item. There
/// are thousands, so each is pooled with its behaviour, and hurts in every other frame only.
/// </summary>
public abstract partial class GmEmyBlt : BulletObjectNormal
{
    private const float kFiringVfxSize = 33f;
    private const float kFiringVfxLife = 5f;

    private static StgDrawEntity? s_over_draw_entity;
    private static (StgObject? Owner, float Time, Vector2 Pos) s_last_muzzle;

    public GmEmyBltDrawingPriority m_drawing_prio;

    private readonly GmEmyBltBehavior m_emy_blt_behavior = new();
    private GmEmyBltSpec m_blt_spec = kEnemyBulletSpecTable[0];
    private GmEmyBltColorType m_color_type;

    protected GmEmyBlt() => m_is_calc_rect = false;

    public static void OnStartGame(StgDrawEntity over)
    {
        s_over_draw_entity = over;
        GmEmyBltBehavior.OnStartGame();
    }

    /// <summary>A simple one only flies and spins; it runs no steps.</summary>
    public static GmEmyBlt Create(
        StgObject? owner, Point3f pos, float speed, int angle, bool canDestroyed, int appearance, GmBlaAttrFlag attr,
        bool isSimple)
    {
        GmEmyBlt blt = isSimple ? CmnPool.EmyBltSimplePool.GetObj() : CmnPool.EmyBltPool.GetObj();
        blt.CreateBullet(owner, pos, speed, angle, canDestroyed, appearance, attr);
        return blt;
    }

    public override bool OutOfRangeRemove(Rect4f area)
    {
        if (HasAttr(Attribute.kNotOutOfRange) || m_emy_blt_behavior.State == StgObjBehaviorStateType.kAppear) return false;
        if (!GmWorldDefinition.IsOutOfWorldRange(area, m_pos.P2f)) return false;
        RequestRemove();
        TearDown();
        return true;
    }

    public override void ApplyDrawing()
    {
    }

    protected override StgObjBehavior CreateBehavior() => m_emy_blt_behavior.Create(this);

    protected override StgDrawEntity CreateDrawEntity() =>
        CmnDrawEntityBuf.GetDrawEntity(GetResourceType((GmEmyBltAppearanceType)m_bullet_appearance, m_color_type));

    /// <summary>Time, a wish to end, and the behaviour. False when that is all for this frame.</summary>
    protected bool UpdateLife(float elapsed)
    {
        if (WaitChangeItem || HasAttr(Attribute.kNotUpdate)) return false;
        m_time += elapsed;
        m_elapsed = elapsed;
        if (HasAttr(Attribute.kSuicide))
        {
            m_attr &= ~Attribute.kSuicide;
            if (IsAlive && m_emy_blt_behavior.State != StgObjBehaviorStateType.kDisappear)
            {
                m_state = State.kDeadBySuicide;
                m_emy_blt_behavior.ChangeState(StgObjBehaviorStateType.kDead);
            }
        }
        m_emy_blt_behavior.Update(elapsed);
        if (m_emy_blt_behavior.State != StgObjBehaviorStateType.kWaitRemove) return true;
        RequestRemove();
        return false;
    }

    protected void Fly(float elapsed)
    {
        m_local_pos.x += m_vel.X * elapsed;
        m_local_pos.y += m_vel.Y * elapsed;
        m_pos = m_local_pos;
        float width = m_size.X * m_scale.X;
        float height = m_size.Y * m_scale.Y;
        m_rect = new Rect4f(m_pos.x - width / 2f, m_pos.y - height / 2f, width, height);
    }

    protected void Spin(float elapsed) => m_rotation = VclMath.AngleNormalize(m_rotation + (int)(m_rotation_vel * elapsed));

    private void CreateBullet(
        StgObject? owner, Point3f pos, float speed, int angle, bool canDestroyed, int appearance, GmBlaAttrFlag attr)
    {
        IsNotVanish = (attr & GmBlaAttrFlag.kNotVanish) != 0;
        IsNotFireSe = (attr & GmBlaAttrFlag.kNotFireSe) != 0;
        m_color_type = AppearanceToColorType(appearance);
        GmEmyBltAppearanceType shape = AppearanceToAppearanceType(appearance);
        Create(owner, pos, speed, angle, canDestroyed, (int)shape);

        m_blt_spec = kEnemyBulletSpecTable[(int)shape];
        m_drawing_prio = m_blt_spec.DrawingPrio;
        m_size = m_blt_spec.Size;
        m_rotation_vel = m_blt_spec.Spin;
        m_hitting_col = m_blt_spec.Col;
        if (canDestroyed) m_unhitting_col = m_blt_spec.Col;
        BackGlowColorNotVanish = kEmyBltBackGlowColorNotVanish;
        m_change_item_color = kEmyBltChangeItemColor[(int)m_color_type];
        m_attr |= m_blt_spec.Attr;
        if ((attr & GmBlaAttrFlag.kHarmless) != 0) m_attr |= Attribute.kHarmless;
        if ((attr & GmBlaAttrFlag.kNotOutOfRange) != 0) m_attr |= Attribute.kNotOutOfRange;
        if ((attr & GmBlaAttrFlag.kNotRotateDir) != 0) m_attr &= ~Attribute.kRotateDir;
        m_emy_blt_behavior.IsSkipAction = (attr & GmBlaAttrFlag.kNotStartAnim) != 0;
        m_emy_blt_behavior.IsFlipHitting = !IsHarmless;
        if ((attr & GmBlaAttrFlag.kNotFireVfx) == 0 && StgKit.IsAvailable) CreateFiringVfx(owner);
    }

    /// <summary>
    /// The ring flies along but doesn't hang on the shot: an effect that held it would bring it back to its pool late, and
    /// whoever knows a shot again by its object, as simulated players do, would play differently at another quality.
    /// </summary>
    private void CreateFiringVfx(StgObject? owner)
    {
        ApGraphicsQuality quality = ApMain.Instance.GraphicsQuality;
        if (quality <= ApGraphicsQuality.kLow) return;
        Color4f color = kFiringVfxColor[(int)m_color_type];
        if (quality >= ApGraphicsQuality.kHigh) GmVfxHelper.CreateLineVfx(m_pos.P2f).Color = color;
        if (IsMuzzleLit(owner)) return;
        GmVfx circle = GmWorld.Instance.CreateVfx(GmVfxType.kLineCircle, m_pos.P2f);
        circle.Vel = m_vel;
        circle.SetLifeTime(kFiringVfxLife);
        circle.Scale = Vec2f.New(kFiringVfxSize);
        circle.Color = color;
    }

    /// <summary>Shots that leave one place together share a flash: a dozen of them would hide the enemy.</summary>
    private bool IsMuzzleLit(StgObject? owner)
    {
        if (owner == null) return false;
        (StgObject?, float, Vector2) muzzle = (owner, owner.Time, m_pos.P2f);
        if (muzzle == s_last_muzzle) return true;
        s_last_muzzle = muzzle;
        return false;
    }
}
