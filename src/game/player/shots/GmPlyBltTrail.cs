using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>The band behind a missile or a blade's impact. The shot moves and draws it.</summary>
public sealed class GmPlyBltTrail : BulletObjectLaserCurve
{
    private const int kNodes = 40; // of the longest

    public GmPlyBltTrail() => ResizeNodeBuf(kNodes);

    public static GmPlyBltTrail Create(
        StgObject? owner, Point3f pos, float speed, int angle, Vector2 size, int count, CmnPlyBltResourceType look)
    {
        GmPlyBltTrail trail = CmnPool.PlyBltTrailPool.GetObj();
        trail.Create(
            owner, pos, speed, angle, size, count, (int)look, BulletObjectLaserCurveType.kConnection,
            is_smooth_slow_update: false);
        return trail;
    }

    protected override StgDrawEntity CreateDrawEntity() =>
        CmnDrawEntityBuf.GetDrawEntity((CmnPlyBltResourceType)m_bullet_appearance);
}
