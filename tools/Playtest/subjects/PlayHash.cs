/*
 * Folds the score, the player and then one list of the world after another into 64 bits, written
 * as 16 hex digits. Each step starts from the hash before it, so order counts: the same enemies in
 * other places of their buffer give another result.
 */
using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Playtest;

/// <summary>The state of a play in one number: equal plays have equal ones, down to the last bit of every place.</summary>
public static class PlayHash
{
    /// <summary>
    /// Basis and prime of 64-bit FNV-1a, but Add takes a whole ulong at once instead of bytes, so
    /// results differ from the standard hash.
    /// </summary>
    private const ulong kBasis = 14695981039346656037;
    private const ulong kPrime = 1099511628211;

    public static string Compute()
    {
        GmWorld world = GmWorld.Instance;
        ulong hash = Add(kBasis, GmStats.Instance.GetScore());
        hash = AddObject(hash, world.Player);
        hash = AddAll(hash, world.Enemies);
        hash = AddAll(hash, world.EnemyBullets);
        hash = AddAll(hash, world.EnemyLasers);
        hash = AddAll(hash, world.EnemyCurvedLasers);
        hash = AddAll(hash, world.EnemyBeams);
        hash = AddAll(hash, world.PlayerBullets);
        return AddAll(hash, world.Items).ToString("x16");
    }

    private static ulong AddAll<T>(ulong hash, VclBuffer<T> objects) where T : StgObject
    {
        // Without the count, an object that moves from the end of one list to the start of the
        // next could leave the hash as it was.
        hash = Add(hash, (ulong)objects.Count);
        for (int i = 0; i < objects.Count; i++) hash = AddObject(hash, objects[i]);
        return hash;
    }

    private static ulong AddObject(ulong hash, StgObject obj)
    {
        Vector2 pos = obj.GetGlobalPos2f();
        hash = Add(hash, BitConverter.SingleToUInt32Bits(pos.X));
        hash = Add(hash, BitConverter.SingleToUInt32Bits(pos.Y));
        hash = Add(hash, BitConverter.SingleToUInt32Bits(obj.Life));
        // No behavior hashes the same as one in state kNone.
        return Add(hash, (ulong)(obj.Behavior?.State ?? StgObjBehaviorStateType.kNone));
    }

    private static ulong Add(ulong hash, ulong value) => (hash ^ value) * kPrime;
}
