using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A straight enemy laser. It warns before it hurts, and a cancelled one leaves a row of items.</summary>
public sealed partial class GmEmyLaser : BulletObjectLaser
{
    private const float kLengthMin = 80f; // shorter ones leave one item
    private const float kLengthUnit = 50f; // else one for each of these, and one more
    private const float kFreshFrames = 5f;
    private const float kSlowSpeed = 5f;
    private const float kAheadOfSlow = 15f; // frames of flight
    private const float kAheadOfFast = 7f;

    /// <summary>Drawn above the bullets.</summary>
    public bool m_is_drawing_prio_high;

    private GmEmyBltColorType m_color_type;

    public static GmEmyLaser Create(
        StgObject? owner, Point3f pos, float speed, int angle, Vector2 initSize, Vector2 size, Vector2 sizeVel,
        int appearance, GmBlaAttrFlag attr)
    {
        GmEmyLaser laser = CmnPool.EmyLaserPool.GetObj();
        laser.m_color_type = GmEmyBlt.AppearanceToColorType(appearance);
        laser.Create(
            owner, pos, speed, angle, initSize, size, sizeVel, (int)GmEmyBlt.AppearanceToAppearanceType(appearance));
        laser.Apply(attr);
        return laser;
    }

    /// <summary>Leaves items along the laser and returns how many.</summary>
    public int CreateItem(GmItemType itemType, bool isAutoCollect)
    {
        if (m_size.Y < kLengthMin)
        {
            GmCancelledShot.LeaveItem(itemType, FindSingleItemPos(), isAutoCollect);
            return 1;
        }
        int count = (int)(m_size.Y / kLengthUnit);
        Vector2 step = RotationToVec(m_sync_rotation, m_size.Y / count);
        for (int i = 0; i <= count; i++) GmCancelledShot.LeaveItem(itemType, m_pos.P2f + step * i, isAutoCollect);
        return count + 1;
    }

    protected override StgDrawEntity CreateDrawEntity() =>
        CmnDrawEntityBuf.GetDrawEntity(GmEmyBlt.GetResourceType((GmEmyBltAppearanceType)m_bullet_appearance, m_color_type));

    private void Apply(GmBlaAttrFlag attr)
    {
        IsNotVanish = attr.Has(GmBlaAttrFlag.kNotVanish);
        IsNotFireSe = attr.Has(GmBlaAttrFlag.kNotFireSe);
        IsSyncVanish = attr.Has(GmBlaAttrFlag.kLaserParentSyncVanish);
        IsSyncRemoveExceptDead = attr.Has(GmBlaAttrFlag.kLaserParentSyncRemoveExceptDead);
        IsSyncRotation = attr.Has(GmBlaAttrFlag.kLaserParentSyncRotation);
        IsFixedHit = attr.Has(GmBlaAttrFlag.kLaserFixedHit);
        IsHarmless = attr.Has(GmBlaAttrFlag.kHarmless);
        m_is_drawing_prio_high = attr.Has(GmBlaAttrFlag.kLaserDrawHighPriority);
        if (attr.Has(GmBlaAttrFlag.kNotOutOfRange)) m_attr |= Attribute.kNotOutOfRange;
        if (attr.Has(GmBlaAttrFlag.kNotRotateDir)) m_attr &= ~Attribute.kRotateDir;
        if (attr.Has(GmBlaAttrFlag.kLaserSignBehavior)) SetSignFlag(true);
        LaserId = attr.GetLaserId();
        Blend = attr.GetBlend();
        GetBehavior<BulletObjectLaserBehavior>()!.IsFlipHitting = !IsHarmless;
        m_change_item_color = GmCancelledShot.GetColor(m_color_type);
        if (!IsNotFireSe) CmnSound.PlayTransposeSe(CmnSeType.kEnemyLaser, attr.GetTranspose());
    }

    /// <summary>A laser that has just been fired still sits in its shooter, so its item goes ahead.</summary>
    private Vector2 FindSingleItemPos()
    {
        Vector2 pos = GetCollisionBasePos();
        if (m_time > kFreshFrames) return pos;
        return pos + m_vel * (m_vel.LengthSquared() < kSlowSpeed * kSlowSpeed ? kAheadOfSlow : kAheadOfFast);
    }
}
