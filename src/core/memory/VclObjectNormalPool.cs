/*
 * Concrete form of the abstract pool, whose whole behaviour is inherited.
 */
namespace Quorvane.Core;

public class VclObjectNormalPool<T>(int size, Func<T>? factory = null) : VclObjectPool<T>(size, factory)
    where T : VclObjectPoolItem;
