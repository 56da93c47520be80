using Quorvane.Stg;

namespace Quorvane.Playtest;

/// <summary>A curved laser with the picture of its appearance.</summary>
public sealed class RangeLaserCurve : BulletObjectLaserCurve
{
    protected override StgDrawEntity CreateDrawEntity() => EnemyShotPictures.Get(m_bullet_appearance);
}
