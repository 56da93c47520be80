using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A laser that bends toward its target.</summary>
public sealed class GmPlyLaserHoming : BulletObjectLaserCurve
{
    private const float kSpeed = 12f;
    private const int kNodes = 16;

    private static readonly Vector2 s_size = new(14f, 10f);

    public bool IsBomb { get; private set; }

    public static GmPlyLaserHoming Create(
        StgObject? owner, GmEnemy? target, Point3f pos, int angle, bool isBomb, float attack)
    {
        GmPlyLaserHoming laser = CmnPool.PlyHomingLaserPool.GetObj();
        laser.Create(
            owner, pos, kSpeed, angle, s_size, kNodes, 0, BulletObjectLaserCurveType.kConnection,
            is_smooth_slow_update: true);
        laser.Attack = attack;
        laser.IsBomb = isBomb;
        return laser;
    }

    /// <summary>Strikes when the laser has arrived.</summary>
    public void ContactProc()
    {
    }
}
