/*
 * Takes enemy shots out of play. The methods for all shots and for a laser id just let them
 * vanish, while bombs and blades test an area, leave score items and report the number to GmStats.
 * A shot that vanishes stays listed until its list is swept, so each path checks IsAlive and
 * IsDisappearing to keep from ending or counting it twice. Bombs, blades and VanishEnemyBulletAll
 * also leave shots alone that wait to become items.
 */
using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

// Removing enemy shots. Bombs and blades leave items in their place.
public sealed partial class GmWorld
{
    private const float kYoungBulletTime = 5f;
    /// <summary>
    /// Compared with the squared speed, so it stands for a speed of 5.
    /// </summary>
    private const float kSlowBulletSpeed2 = 25f;
    private const float kSlowBulletLead = 15f;
    private const float kFastBulletLead = 7f;

    public void VanishEnemyBulletAll(bool isForce) => VanishEnemyBulletAll(null, isForce);

    /// <summary>
    /// A null owner means the shots of anyone. isForce also takes those marked IsNotVanish.
    /// </summary>
    public void VanishEnemyBulletAll(StgObject? owner, bool isForce)
    {
        VanishAll(m_enemy_bullet_array.Buffer, owner, isForce);
        VanishAll(m_enemy_laser_array.Buffer, owner, isForce);
        VanishAll(m_enemy_laser_c_array.Buffer, owner, isForce);
        VanishAll(m_enemy_beam_array.Buffer, owner, isForce);
    }

    public int VanishEnemyBulletAllByBomb() => 0;

    /// <summary>
    /// A radius of 0 or less has to stop here, because ShotArea would take it for a rectangle.
    /// </summary>
    public int VanishEnemyBulletByBomb(Vector2 center, float radius, int type) =>
        radius <= 0f ? 0 : VanishByBomb(new ShotArea(center, radius), type);

    public int VanishEnemyBulletByBomb(Vector2 center, Vector2 size, int type) =>
        size.X <= 0f || size.Y <= 0f ? 0 : VanishByBomb(new ShotArea(center, size), type);

    /// <summary>The blade cuts bullets only.</summary>
    public void VanishEnemyBulletByBlade(Vector2 center, float radius, bool isAutoCollect)
    {
        if (radius <= 0f) return;
        int num = ChangeBulletsIn(new ShotArea(center, radius), isAutoCollect);
        GmStats.Instance.NotifyBulletCancel(num, GmStatsBulletCancelType.kBlade);
    }

    /// <summary>
    /// Straight and curved lasers are both searched to the end, as several can carry the same id.
    /// </summary>
    public void VanishEnemyLaserWithId(int laserId, bool isForce)
    {
        VclBuffer<GmEmyLaser> lasers = m_enemy_laser_array.Buffer;
        for (int i = 0; i < lasers.Count; i++)
        {
            if (lasers[i].LaserId == laserId) VanishLaser(lasers[i], isForce);
        }
        VclBuffer<GmEmyLaserCurve> curves = m_enemy_laser_c_array.Buffer;
        for (int i = 0; i < curves.Count; i++)
        {
            if (curves[i].LaserId == laserId) VanishLaser(curves[i], isForce);
        }
    }

    private static void VanishLaser(BulletObjectBase laser, bool isForce)
    {
        if ((isForce || !laser.IsNotVanish) && laser.IsAlive && !IsDisappearing(laser)) laser.Vanish();
    }

    private static void VanishAll<T>(VclBuffer<T> shots, StgObject? owner, bool isForce) where T : BulletObjectBase
    {
        for (int i = 0; i < shots.Count; i++)
        {
            T shot = shots[i];
            if ((owner != null && shot.Owner != owner) || (!isForce && shot.IsNotVanish)) continue;
            // The emitter goes even when the shot itself is dead, waiting or already disappearing;
            // only Vanish is kept for the others.
            shot.RemoveEmitter();
            if (shot.IsAlive && !shot.WaitChangeItem && !IsDisappearing(shot)) shot.Vanish();
        }
    }

    /// <summary>
    /// The ship's type decides whether the items come by themselves. Beams aren't touched, and type
    /// is cast as it is, so it must be a value of GmStatsBulletCancelType.
    /// </summary>
    private int VanishByBomb(in ShotArea area, int type)
    {
        bool isAutoCollect = m_player.PlyParam.m_can_item_auto_collect_in_bomb[(int)m_player.PlyType];
        int num = ChangeBulletsIn(area, isAutoCollect) + ChangeLasersIn(m_enemy_laser_array.Buffer, area, isAutoCollect) +
            ChangeLasersIn(m_enemy_laser_c_array.Buffer, area, isAutoCollect);
        GmStats.Instance.NotifyBulletCancel(num, (GmStatsBulletCancelType)type);
        return num;
    }

    private int ChangeBulletsIn(in ShotArea area, bool isAutoCollect)
    {
        int num = 0;
        VclBuffer<GmEmyBlt> bullets = m_enemy_bullet_array.Buffer;
        for (int i = 0; i < bullets.Count; i++)
        {
            GmEmyBlt bullet = bullets[i];
            if (!IsCancellable(bullet) || !area.IsHit(bullet)) continue;
            bullet.Vanish();
            // The position is read after Vanish, so it must still hold in that state.
            LeaveItem(bullet.GetCollisionBasePos() + CalcLead(bullet), isAutoCollect);
            num++;
        }
        return num;
    }

    private static int ChangeLasersIn<T>(VclBuffer<T> lasers, in ShotArea area, bool isAutoCollect)
        where T : BulletObjectBase
    {
        int num = 0;
        for (int i = 0; i < lasers.Count; i++)
        {
            T laser = lasers[i];
            if (!IsCancellable(laser) || !area.IsHit(laser)) continue;
            ChangeLaserIntoItems(laser, isAutoCollect);
            num++;
        }
        return num;
    }

    /// <summary>
    /// The two kinds of laser place their own items, each through its own CreateItem. A shot of any
    /// other type vanishes and leaves nothing.
    /// </summary>
    private static void ChangeLaserIntoItems(BulletObjectBase laser, bool isAutoCollect)
    {
        laser.Vanish();
        if (laser is GmEmyLaser straight) straight.CreateItem(GmItemType.kScore_00, isAutoCollect);
        else if (laser is GmEmyLaserCurve curve) curve.CreateItem(GmItemType.kScore_00, isAutoCollect);
    }

    private void LeaveItem(Vector2 pos, bool isAutoCollect)
    {
        GmItem item = CreateItem(GmItemType.kScore_00, pos, isGround: false);
        // A new item is sent off at once; without this it keeps the state that CreateItem gave it.
        if (isAutoCollect) item.Behavior!.ChangeState(StgObjBehaviorStateType.kAutoCollectStart);
        GmVfxHelper.CreateHitHexVfx(pos);
    }

    /// <summary>Items of a bullet just fired don't all lie on the muzzle.</summary>
    private static Vector2 CalcLead(GmEmyBlt bullet)
    {
        // Past a time of 5 the item lies where the bullet was. Before that it is moved ahead along
        // the velocity: (3, 0) has a squared speed of 9 and gives (45, 0), while (0, 6) has 36 and
        // gives (0, 42).
        if (bullet.Time > kYoungBulletTime) return Vec2f.Zero;
        return bullet.Vel * (bullet.Vel.LengthSquared() < kSlowBulletSpeed2 ? kSlowBulletLead : kFastBulletLead);
    }

    /// <summary>
    /// There is no force here: IsNotVanish and kSuicide hold against every bomb and blade. A
    /// waiting shot is refused because the wave will make its item, and it would otherwise yield
    /// two.
    /// </summary>
    private static bool IsCancellable(BulletObjectBase shot) =>
        shot.IsAlive && !shot.IsNotVanish && !shot.WaitChangeItem && !IsDisappearing(shot) &&
        !shot.HasAttr(StgObject.Attribute.kSuicide);

    /// <summary>A circle, or a rectangle when it has no radius.</summary>
    private readonly struct ShotArea
    {
        private readonly Vector2 m_center;
        private readonly Vector2 m_size;
        /// <summary>
        /// Stays 0 when the area is made from a size, and that is how IsHit tells the two shapes
        /// apart. A circle therefore needs a radius above 0.
        /// </summary>
        private readonly float m_radius;

        public ShotArea(Vector2 center, float radius) => (m_center, m_radius) = (center, radius);

        public ShotArea(Vector2 center, Vector2 size) => (m_center, m_size) = (center, size);

        public bool IsHit(BulletObjectBase shot) =>
            m_radius > 0f ? shot.IsHitCircle(m_center, m_radius) : shot.IsHitRect(m_center, m_size);
    }
}
