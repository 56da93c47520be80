using Quorvane.Stg;

namespace Quorvane.Playtest;

/// <summary>A straight laser with the picture of its appearance.</summary>
public sealed class RangeLaser : BulletObjectLaser
{
    protected override StgDrawEntity CreateDrawEntity() => EnemyShotPictures.Get(m_bullet_appearance);
}
