/*
 * Picks the picture of a bullet by its side, since the same appearance number means another
 * picture for the ship than for an enemy.
 */
using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Playtest;

/// <summary>A bullet with the picture of its appearance.</summary>
public sealed class RangeBullet(bool isPlayers) : BulletObjectNormal
{
    private static readonly Vector2 s_playerScale = new(0.3f, 0.6f);

    protected override StgDrawEntity CreateDrawEntity()
    {
        // Bullets of enemies keep the scale they have.
        if (isPlayers) m_scale = s_playerScale;
        return isPlayers
            ? CmnDrawEntityBuf.GetDrawEntity((CmnPlyBltResourceType)m_bullet_appearance)
            : EnemyShotPictures.Get(m_bullet_appearance);
    }
}
