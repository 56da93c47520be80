/*
 * Lets tests ask a GmWorld for its numbers of enemies, shots and items without knowing its
 * buffers.
 */
using Quorvane.Game;

namespace Quorvane.Tests.Game;

/// <summary>How many there are of what tests wait for.</summary>
internal static class WorldCounts
{
    public static int GetEnemyNum(this GmWorld world) => world.Enemies.Count;

    public static int GetEnemyBulletNum(this GmWorld world) => world.EnemyBullets.Count;

    public static int GetEnemyBeamNum(this GmWorld world) => world.EnemyBeams.Count;

    public static int GetItemNum(this GmWorld world) => world.Items.Count;

    /// <summary>
    /// Only the first Count entries are compared, since the array behind the buffer can be longer.
    /// </summary>
    public static int GetItemNum(this GmWorld world, GmItemType type) =>
        world.Items.Array.Take(world.Items.Count).Count(item => item.ItemType == type);

    /// <summary>
    /// Explosions count as bullets of the player too.
    /// </summary>
    public static int GetPlayerBulletNum(this GmWorld world) => world.PlayerBullets.Count + world.PlayerExplosions.Count;
}
