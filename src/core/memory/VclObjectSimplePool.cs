/*
 * Inherits all its behaviour; without a factory, items need a parameterless constructor.
 */
namespace Quorvane.Core;

public class VclObjectSimplePool<T>(int size, Func<T>? factory = null) : VclObjectPool<T>(size, factory)
    where T : VclObjectPoolItem;
