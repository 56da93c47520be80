/*
 * Fires enemy lasers that bend, built on the nodes the base class keeps. Create takes one from the
 * pool, stores its colour, lets the base set up the body and then applies the script's flags. Draw
 * shows the body, or beads once the laser waits to become items, for which OnStartGame must have
 * supplied the entity.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>An enemy laser whose body follows its head, as a band or as a row of beads.</summary>
public sealed class GmEmyLaserCurve : BulletObjectLaserCurve
{
    private const uint kItemEvery = 4; // nodes
    private const int kNodes = 100; // made beforehand; scripts seldom ask for more

    private static StgDrawEntity? s_wait_change_item_draw_entity;

    private GmEmyBltColorType m_color_type;

    public GmEmyLaserCurve() => ResizeNodeBuf(kNodes);

    public static void OnStartGame(StgDrawEntity wait_change_item_draw_entity) =>
        s_wait_change_item_draw_entity = wait_change_item_draw_entity;

    public static GmEmyLaserCurve Create(
        StgObject? owner, Point3f pos, float speed, int angle, Vector2 size, int count, int appearance,
        BulletObjectLaserCurveType type, GmBlaAttrFlag attr)
    {
        GmEmyLaserCurve laser = CmnPool.EmyLaserCurvePool.GetObj();
        // Stored before the base's Create, so that CreateDrawEntity finds this colour and not the
        // one left from the object's last use.
        laser.m_color_type = GmEmyBlt.AppearanceToColorType(appearance);
        laser.Create(
            owner, pos, speed, angle, size, count, (int)GmEmyBlt.AppearanceToAppearanceType(appearance), type,
            is_smooth_slow_update: false);
        laser.Apply(attr);
        return laser;
    }

    /// <summary>Leaves items along the laser.</summary>
    public void CreateItem(GmItemType itemType, bool isAutoCollect)
    {
        // Starts at the head of the node list and takes every fourth: 10 nodes leave items at 0, 4
        // and 8, and no nodes leave none.
        for (uint i = 0; i < GetNodeCount(); i += kItemEvery)
            GmCancelledShot.LeaveItem(itemType, GetNodePos(i), isAutoCollect);
    }

    public override void Draw()
    {
        // Keeps the laser's own alpha, since kEmyBltBackGlowColorNotVanish has 0 there.
        if (IsNotVanish) m_color = new Color4f(BackGlowColorNotVanish, m_color.a);
        if (WaitChangeItem) DrawAsBeads(s_wait_change_item_draw_entity!);
        else base.Draw();
    }

    /// <summary>
    /// The appearance holds the shape alone, as Create splits the colour off, so both are needed to
    /// find the picture.
    /// </summary>
    protected override StgDrawEntity CreateDrawEntity() =>
        CmnDrawEntityBuf.GetDrawEntity(GmEmyBlt.GetResourceType((GmEmyBltAppearanceType)m_bullet_appearance, m_color_type));

    private void Apply(GmBlaAttrFlag attr)
    {
        // Assigned even when the flag is missing, because a pooled laser may still carry the last
        // one's values.
        IsNotVanish = attr.Has(GmBlaAttrFlag.kNotVanish);
        IsNotFireSe = attr.Has(GmBlaAttrFlag.kNotFireSe);
        IsHarmless = attr.Has(GmBlaAttrFlag.kHarmless);
        if (attr.Has(GmBlaAttrFlag.kNotOutOfRange)) m_attr |= Attribute.kNotOutOfRange;
        if (attr.Has(GmBlaAttrFlag.kNotRotateDir)) m_attr &= ~Attribute.kRotateDir;
        LaserId = attr.GetLaserId();
        Blend = attr.GetBlend();
        // Reads IsHarmless, so it has to come after that is set.
        GetBehavior<BulletObjectLaserCurveBehavior>()!.IsFlipHitting = !IsHarmless;
        BackGlowColorNotVanish = GmEmyBlt.kEmyBltBackGlowColorNotVanish;
        m_change_item_color = GmCancelledShot.GetColor(m_color_type);
        if (!IsNotFireSe) CmnSound.PlaySe(CmnSeType.kEnemyLaser2);
    }
}
