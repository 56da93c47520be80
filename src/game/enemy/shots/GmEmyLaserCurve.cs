/*
 * Hands out curved lasers from a pool, each set up by the inherited Create with its node count and
 * its type, beads or a connected line.
 */
using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>An enemy laser that follows its head.</summary>
public sealed class GmEmyLaserCurve : BulletObjectLaserCurve
{
    public static GmEmyLaserCurve Create(
        StgObject? owner, Point3f pos, float speed, int angle, Vector2 size, int count, int appearance,
        BulletObjectLaserCurveType type, GmBlaAttrFlag attr)
    {
        GmEmyLaserCurve laser = CmnPool.EmyLaserCurvePool.GetObj();
        // Smooth slow updating is switched on for each laser made here.
        laser.Create(owner, pos, speed, angle, size, count, appearance, type, is_smooth_slow_update: true);
        return laser;
    }

    /// <summary>Leaves items along the laser.</summary>
    public void CreateItem(GmItemType itemType, bool isAutoCollect)
    {
    }
}
