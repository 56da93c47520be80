/*
 * Keeps the object pools in static properties, in two groups with different lives. SetupSystem and
 * TearDownSystem enclose the run of the application and handle four pools; SetupGame and
 * TearDownGame enclose each play and handle the others. SetupGame also refills three of the
 * lasting pools, so SetupSystem has to come first. Outside its span a property is null although
 * its type denies it, so code may use a pool only between the matching calls.
 */
using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.App;

/// <summary>
/// The pools that the objects of a play come from. All are filled before the play begins, so that it makes no objects
/// itself; one that runs out grows. Set up and torn down on the main thread.
/// </summary>
public static class CmnPool
{
    // For as long as the application runs. The menu backdrop uses them too.
    public static VclObjectNormalPool<GmEmyBltNormal> EmyBltPool { get; private set; } = null!;
    public static VclObjectNormalPool<GmEmyBltSimple> EmyBltSimplePool { get; private set; } = null!;
    /// <summary>
    /// The one lasting pool that SetupGame leaves as it is.
    /// </summary>
    public static VclObjectNormalPool<GmStageParticleUnit> StageParticleUnitPool { get; private set; } = null!;
    public static VclObjectNormalPool<BulletEmitterBLA> EmitterBlaPool { get; private set; } = null!;

    // For one play; none outside it.
    public static VclObjectNormalPool<GmEnemy> EnemyPool { get; private set; } = null!;
    public static VclObjectNormalPool<GmEmyLaser> EmyLaserPool { get; private set; } = null!;
    public static VclObjectNormalPool<GmEmyLaserCurve> EmyLaserCurvePool { get; private set; } = null!;
    public static VclObjectNormalPool<GmEmyBeam> EmyBeamPool { get; private set; } = null!;
    public static VclObjectNormalPool<GmPlyBlt> PlyBltPool { get; private set; } = null!;
    public static VclObjectNormalPool<GmPlyBltTrail> PlyBltTrailPool { get; private set; } = null!;
    public static VclObjectNormalPool<GmPlyBltBehavior> PlyBltBehaviorPool { get; private set; } = null!;
    public static VclObjectNormalPool<GmPlyBltExplosionBehavior> PlyBltExpBehaviorPool { get; private set; } = null!;
    public static VclObjectNormalPool<GmPlyBltHomingExplosiveBehavior> PlyBltHomingExpBehaviorPool { get; private set; } = null!;
    public static VclObjectNormalPool<GmPlyLaserHoming> PlyHomingLaserPool { get; private set; } = null!;
    public static VclObjectNormalPool<GmItem> ItemPool { get; private set; } = null!;
    public static VclObjectNormalPool<GmParticle> ParticlePool { get; private set; } = null!;
    public static VclObjectNormalPool<GmVfx> VfxPool { get; private set; } = null!;
    public static VclObjectNormalPool<GmVfx._VFX_FONT_WORK> VfxFontWorkPool { get; private set; } = null!;
    public static VclObjectNormalPool<GmVfx._VFX_RIPPLE_WORK> VfxRippleWorkPool { get; private set; } = null!;
    /// <summary>
    /// A new pool for one play needs a line in SetupGame and one in TearDownGame. Without the
    /// second, its objects would stay reachable until the next play replaces the pool.
    /// </summary>
    public static VclObjectNormalPool<GmStageMapChip> StageMapChipPool { get; private set; } = null!;

    /// <summary>
    /// Once before the first SetupGame. A second call without TearDownSystem in between would
    /// replace the pools without clearing them.
    /// </summary>
    public static void SetupSystem()
    {
        EmyBltPool = new(2048);
        EmyBltSimplePool = new(3072);
        StageParticleUnitPool = new(128);
        EmitterBlaPool = new(2048);
    }

    /// <summary>
    /// Also works when the set-up never ran or stopped half-way, and when called twice, since
    /// Destroy accepts null.
    /// </summary>
    public static void TearDownSystem()
    {
        EmyBltPool = Destroy(EmyBltPool);
        EmyBltSimplePool = Destroy(EmyBltSimplePool);
        StageParticleUnitPool = Destroy(StageParticleUnitPool);
        EmitterBlaPool = Destroy(EmitterBlaPool);
    }

    /// <summary>Before the world of a play is built.</summary>
    public static void SetupGame()
    {
        EmyBltPool.Refill(); // they may have grown in the play before
        EmyBltSimplePool.Refill();
        EmitterBlaPool.Refill();

        // These are made anew, so neither growth nor objects of the last play carry over.
        // TearDownGame must have run in between, or the old pools are dropped without being
        // cleared.
        EnemyPool = new(256);
        EmyLaserPool = new(1024);
        EmyLaserCurvePool = new(256);
        EmyBeamPool = new(256);
        PlyBltPool = new(256);
        PlyBltTrailPool = new(64);
        PlyBltBehaviorPool = new(256);
        PlyBltExpBehaviorPool = new(32);
        PlyBltHomingExpBehaviorPool = new(32);
        PlyHomingLaserPool = new(128);
        ItemPool = new(4096);
        ParticlePool = new(4096);
        VfxPool = new(2048);
        VfxFontWorkPool = new(512);
        VfxRippleWorkPool = new(128);
        StageMapChipPool = new(128);
    }

    /// <summary>After the world of a play is gone.</summary>
    public static void TearDownGame()
    {
        // From here on the properties are null, so anything that still reaches for a pool through
        // them, even to give an object back, would fail.
        EnemyPool = Destroy(EnemyPool);
        EmyLaserPool = Destroy(EmyLaserPool);
        EmyLaserCurvePool = Destroy(EmyLaserCurvePool);
        EmyBeamPool = Destroy(EmyBeamPool);
        PlyBltPool = Destroy(PlyBltPool);
        PlyBltTrailPool = Destroy(PlyBltTrailPool);
        PlyBltBehaviorPool = Destroy(PlyBltBehaviorPool);
        PlyBltExpBehaviorPool = Destroy(PlyBltExpBehaviorPool);
        PlyBltHomingExpBehaviorPool = Destroy(PlyBltHomingExpBehaviorPool);
        PlyHomingLaserPool = Destroy(PlyHomingLaserPool);
        ItemPool = Destroy(ItemPool);
        ParticlePool = Destroy(ParticlePool);
        VfxPool = Destroy(VfxPool);
        VfxFontWorkPool = Destroy(VfxFontWorkPool);
        VfxRippleWorkPool = Destroy(VfxRippleWorkPool);
        StageMapChipPool = Destroy(StageMapChipPool);
    }

    /// <summary>
    /// Returns null for the caller to assign, because a property can't be passed by reference. Each
    /// line thus names its pool twice; as no two pools hold the same type, a mix-up doesn't
    /// compile.
    /// </summary>
    private static VclObjectNormalPool<T> Destroy<T>(VclObjectNormalPool<T>? pool) where T : VclObjectPoolItem
    {
        pool?.Clear();
        return null!;
    }
}
