using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// A laser that bends to its enemy and strikes when it arrives. It reserves its damage there, so that others look
/// elsewhere when it will do.
/// </summary>
public sealed partial class GmPlyLaserHoming : BulletObjectLaserCurve
{
    private const float kDefaultSpeed = 12f;
    private const int kNodes = 24;

    private static readonly Vector2 kDefaultSize = new(14f, 10f);
    private static readonly Color4f kLaserColor = new(0.9f, 1f, 1f, 1f);

    private readonly GmPlyLaserHomingBehavior m_homing_behavior = new();
    private GmEnemy? m_target;
    private GmEnemy? m_reserved_enemy; // who takes the target's damage
    private float m_reserved;

    public GmPlyLaserHoming() => ResizeNodeBuf(kNodes);

    public bool IsBomb { get; private set; }

    public static GmPlyLaserHoming Create(
        StgObject? owner, GmEnemy? target, Point3f pos, int angle, bool isBomb, float attack)
    {
        GmPlyLaserHoming laser = CmnPool.PlyHomingLaserPool.GetObj();
        laser.IsBomb = isBomb;
        laser.Create(
            owner, pos, kDefaultSpeed, angle, kDefaultSize, kNodes, (int)CmnPlyBltResourceType.kHomingLaser,
            BulletObjectLaserCurveType.kConnection, is_smooth_slow_update: true);
        laser.Blend = VcgBlendMode.kAdd;
        laser.Attack = attack;
        laser.Color = kLaserColor;
        laser.SetTarget(target);
        return laser;
    }

    /// <summary>Strikes when the laser has arrived. Once a frame, when objects touch.</summary>
    public void ContactProc() => m_homing_behavior.ContactProc();

    public override bool TearDown()
    {
        if (!base.TearDown()) return false;
        SetTarget(null);
        return true;
    }

    protected override StgObjBehavior CreateBehavior() => m_homing_behavior.Create(this);

    protected override StgDrawEntity CreateDrawEntity() =>
        CmnDrawEntityBuf.GetDrawEntity((CmnPlyBltResourceType)m_bullet_appearance);

    /// <summary>Takes back exactly what was reserved before, however strong the laser has grown since.</summary>
    private void SetTarget(GmEnemy? target)
    {
        if (m_reserved_enemy != null) m_reserved_enemy.ReserveDamage -= m_reserved;
        AssignStrongReference(ref m_target, target);
        AssignStrongReference(ref m_reserved_enemy, target?.DamageObject as GmEnemy ?? target);
        m_reserved = m_attack;
        if (m_reserved_enemy != null) m_reserved_enemy.ReserveDamage += m_reserved;
    }
}
