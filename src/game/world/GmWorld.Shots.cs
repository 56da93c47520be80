using Quorvane.Stg;

namespace Quorvane.Game;

// How enemy shots leave the world: at once, or as items in a wave.
public sealed partial class GmWorld
{
    private readonly GmShotRemover m_shot_remover;
    private readonly GmShotWave m_shot_wave;

    public void VanishEnemyBulletAll(bool isForce) => m_shot_remover.RemoveAll(null, isForce);

    public void VanishEnemyBulletAll(StgObject? owner, bool isForce) => m_shot_remover.RemoveAll(owner, isForce);

    public int VanishEnemyBulletByBomb(Vector2 center, float radius, int type) =>
        m_shot_remover.RemoveByBomb(center, radius, type);

    public int VanishEnemyBulletByBomb(Vector2 center, Vector2 size, int type) =>
        m_shot_remover.RemoveByBomb(center, size, type);

    public void VanishEnemyBulletByBlade(Vector2 center, float radius, bool isAutoCollect) =>
        m_shot_remover.RemoveByBlade(center, radius, isAutoCollect);

    /// <summary>The items are always small ones that come by themselves, whatever is asked for.</summary>
    public void ChangeEnemyBulletIntoItem(
        StgObject? owner, bool isAll, bool isAutoCollect, int itemType, uint userData) =>
        m_shot_wave.Start(owner, isAll, userData);
}
