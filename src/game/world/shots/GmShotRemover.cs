/*
 * Ends enemy shots in two ways. RemoveAll only makes them vanish, while bombs and blades go
 * through ChangeBulletsIn and ChangeLasersIn, which take the shots inside a ShotArea, put items in
 * their place and return how many they took. That number goes to GmStats. Shots that already wait
 * to become items are left alone by both ways; GmShotWave turns those into items, using LeaveItem
 * and ChangeLaserIntoItems from here.
 */
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>Removes enemy shots. Bombs and blades leave items in their place.</summary>
public sealed class GmShotRemover(GmWorld world)
{
    private const float kYoungBulletTime = 5f;
    /// <summary>
    /// A squared speed, so the limit is a speed of 5.
    /// </summary>
    private const float kSlowBulletSpeed2 = 25f;
    private const float kSlowBulletLead = 15f;
    private const float kFastBulletLead = 7f;

    /// <summary>
    /// A null owner means the shots of everybody. With isForce, shots marked IsNotVanish go as
    /// well.
    /// </summary>
    public void RemoveAll(StgObject? owner, bool isForce)
    {
        VanishAll(world.EnemyBullets, owner, isForce);
        VanishAll(world.EnemyLasers, owner, isForce);
        VanishAll(world.EnemyCurvedLasers, owner, isForce);
        VanishAll(world.EnemyBeams, owner, isForce);
    }

    /// <summary>
    /// Returns the number of cancelled shots. A radius of 0 must end here, since ShotArea would
    /// take it for a rectangle; GmStats then hears nothing.
    /// </summary>
    public int RemoveByBomb(Vector2 center, float radius, int type) =>
        radius <= 0f ? 0 : VanishByBomb(new ShotArea(center, radius), type);

    public int RemoveByBomb(Vector2 center, Vector2 size, int type) =>
        size.X <= 0f || size.Y <= 0f ? 0 : VanishByBomb(new ShotArea(center, size), type);

    /// <summary>The blade cuts bullets only.</summary>
    public void RemoveByBlade(Vector2 center, float radius, bool isAutoCollect)
    {
        if (radius <= 0f) return;
        int num = ChangeBulletsIn(new ShotArea(center, radius), isAutoCollect);
        GmStats.Instance.NotifyBulletCancel(num, GmStatsBulletCancelType.kBlade);
    }

    /// <summary>
    /// A laser makes its own items, after it has begun to vanish. Types other than the two tested
    /// here vanish without leaving any.
    /// </summary>
    public static void ChangeLaserIntoItems(BulletObjectBase laser, bool isAutoCollect)
    {
        laser.Vanish();
        if (laser is GmEmyLaser straight) straight.CreateItem(GmItemType.kScore_00, isAutoCollect);
        else if (laser is GmEmyLaserCurve curve) curve.CreateItem(GmItemType.kScore_00, isAutoCollect);
    }

    public void LeaveItem(Vector2 pos, bool isAutoCollect)
    {
        GmItem item = world.CreateItem(GmItemType.kScore_00, pos, isGround: false);
        // An item that isn't collected automatically keeps the state it was created in.
        if (isAutoCollect) item.Behavior!.ChangeState(StgObjBehaviorStateType.kAutoCollectStart);
        GmVfxHelper.CreateCancelHexVfx(pos);
    }

    private static void VanishAll<T>(VclBuffer<T> shots, StgObject? owner, bool isForce) where T : BulletObjectBase
    {
        for (int i = 0; i < shots.Count; i++)
        {
            T shot = shots[i];
            if ((owner != null && shot.Owner != owner) || (!isForce && shot.IsNotVanish)) continue;
            // Done before the state is checked, so shots that already wait or disappear lose their
            // emitter too.
            shot.RemoveEmitter();
            if (shot.IsAlive && !shot.WaitChangeItem && !GmWorld.IsDisappearing(shot)) shot.Vanish();
        }
    }

    private int VanishByBomb(in ShotArea area, int type)
    {
        // Looked up by the player's current type, once for the whole bomb, so all of its items
        // behave alike.
        bool isAutoCollect = world.Player.PlyParam.m_can_item_auto_collect_in_bomb[(int)world.Player.PlyType];
        // Beams aren't counted here because bombs don't cancel them; only RemoveAll goes through
        // them.
        int num = ChangeBulletsIn(area, isAutoCollect) + ChangeLasersIn(world.EnemyLasers, area, isAutoCollect) +
            ChangeLasersIn(world.EnemyCurvedLasers, area, isAutoCollect);
        GmStats.Instance.NotifyBulletCancel(num, (GmStatsBulletCancelType)type);
        return num;
    }

    private int ChangeBulletsIn(in ShotArea area, bool isAutoCollect)
    {
        int num = 0;
        VclBuffer<GmEmyBlt> bullets = world.EnemyBullets;
        for (int i = 0; i < bullets.Count; i++)
        {
            GmEmyBlt bullet = bullets[i];
            if (!IsCancellable(bullet) || !area.IsHit(bullet)) continue;
            bullet.Vanish();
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

    /// <summary>Items of a bullet just fired don't all lie on the muzzle.</summary>
    private static Vector2 CalcLead(GmEmyBlt bullet)
    {
        // Older bullets leave the item where they are. Young ones throw it ahead along their
        // velocity: at (3,0) the squared speed 9 is below 25 and the lead is 3 * 15 = 45; at (6,0)
        // it is 36, giving 6 * 7 = 42.
        if (bullet.Time > kYoungBulletTime) return Vec2f.Zero;
        return bullet.Vel * (bullet.Vel.LengthSquared() < kSlowBulletSpeed2 ? kSlowBulletLead : kFastBulletLead);
    }

    /// <summary>
    /// No force option exists here: a shot marked IsNotVanish or kSuicide survives bombs and
    /// blades. Shots already on their way out are refused, so none is counted or paid for twice.
    /// </summary>
    private static bool IsCancellable(BulletObjectBase shot) =>
        shot.IsAlive && !shot.IsNotVanish && !shot.WaitChangeItem && !GmWorld.IsDisappearing(shot) &&
        !shot.HasAttr(StgObject.Attribute.kSuicide);

    /// <summary>A circle, or a rectangle when it has no radius.</summary>
    private readonly struct ShotArea
    {
        private readonly Vector2 m_center;
        private readonly Vector2 m_size;
        private readonly float m_radius;

        /// <summary>
        /// Sets no size, as IsHit goes by the radius when that is above 0.
        /// </summary>
        public ShotArea(Vector2 center, float radius) => (m_center, m_radius) = (center, radius);

        public ShotArea(Vector2 center, Vector2 size) => (m_center, m_size) = (center, size);

        public bool IsHit(BulletObjectBase shot) =>
            m_radius > 0f ? shot.IsHitCircle(m_center, m_radius) : shot.IsHitRect(m_center, m_size);
    }
}
