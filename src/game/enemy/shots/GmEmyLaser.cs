/*
 * Straight lasers come from a pool: the static Create takes one from CmnPool, has the inherited
 * Create set its owner, motion, sizes and look, and returns it ready for use. GmWorld and the
 * bullet scripts deal with the result as a BulletObjectLaser.
 */
using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A straight enemy laser.</summary>
public sealed class GmEmyLaser : BulletObjectLaser
{
    public bool m_is_drawing_prio_high;

    public static GmEmyLaser Create(
        StgObject? owner, Point3f pos, float speed, int angle, Vector2 initSize, Vector2 size, Vector2 sizeVel,
        int appearance, GmBlaAttrFlag attr)
    {
        // A pooled laser may have served before, so the values of the new shot must be written
        // before anybody sees it.
        GmEmyLaser laser = CmnPool.EmyLaserPool.GetObj();
        laser.Create(owner, pos, speed, angle, initSize, size, sizeVel, appearance);
        return laser;
    }

    /// <summary>Chooses the colours of the frame. Hides the base's, which the engine calls.</summary>
    public static new void UpdateSystem()
    {
    }

    /// <summary>Leaves items along the laser.</summary>
    public void CreateItem(GmItemType itemType, bool isAutoCollect)
    {
    }

    public static void PrepareDrawing(VclBuffer<GmEmyLaser>[] buffers, bool isDrawBackGlow, bool isDrawLine)
    {
    }

    public static void DrawBackGlow(VclBuffer<GmEmyLaser> buf, int layer)
    {
    }

    public static void DrawCore(VclBuffer<GmEmyLaser> buf, int layer)
    {
    }

    public static void DrawLine(VclBuffer<GmEmyLaser> buf)
    {
    }
}
