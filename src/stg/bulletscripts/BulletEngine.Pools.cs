/*
 * Keeps engines and wait flag holders for reuse, so that firing need not allocate during play.
 * SetupPoolSystem makes both pools at the sizes of a PoolSpec and passes the other sizes on to the
 * action classes, which have their own pools. TearDownPoolSystem gives up only the two pools held
 * here. Both pools are static and so shared by all engines.
 */
namespace Quorvane.Stg;

public sealed partial class BulletEngine
{
    private const int kDefaultPoolSize = 64;
    private const int kHolderPoolSize = 16;

    private static VclObjectNormalPool<BulletEngine>? s_pool_engine;
    private static VclObjectSimplePool<WaitFlagHolder>? s_pool_wait_flag_holder;

    /// <summary>Makes the pools large enough for a play. Without it they grow as they are used.</summary>
    public static void SetupPoolSystem(PoolSpec? spec = null)
    {
        // No spec means the defaults: 64 of each, but 16 wait flag holders.
        spec ??= new PoolSpec();
        // An existing pool is kept, so a second call with a larger spec does not resize it.
        s_pool_engine ??= new(spec.m_size_engine);
        // Has to run before the first GetWaitFlagHolderObj to count, since that call makes a pool
        // of 16 by itself and the size given here is then ignored.
        s_pool_wait_flag_holder ??= new(spec.m_wait_flag_holder);
        BulletEngineActionFire.SetupPool(spec.m_size_fire_action);
        BulletEngineActionDirectionTo.SetupPool(spec.m_size_action_dir_to);
        BulletEngineActionDirectionBy.SetupPool(spec.m_size_action_dir_by);
        BulletEngineActionDirectionAim.SetupPool(spec.m_size_action_dir_aim);
        BulletEngineActionSpeedTo.SetupPool(spec.m_size_action_speed_to);
        BulletEngineActionWait.SetupPool(spec.m_size_action_wait);
        BulletEngineActionWaitFlag.SetupPool(spec.m_size_action_wait_flag);
        BulletEngineActionRepeat.SetupPool(spec.m_size_action_repeat);
        BulletEngineActionAssign.SetupPool(spec.m_size_action_assign);
        BulletEngineActionNotify.SetupPool(spec.m_size_action_notify);
        BulletEngineActionSound.SetupPool(spec.m_size_action_sound);
    }

    /// <summary>The steps go with all other actions.</summary>
    public static void TearDownPoolSystem()
    {
        VclObjectPool<BulletEngine>.SafeDestroy(ref s_pool_engine);
        VclObjectPool<WaitFlagHolder>.SafeDestroy(ref s_pool_wait_flag_holder);
    }

    /// <summary>A word with nothing set and one reference, for the caller.</summary>
    public static WaitFlagHolder GetWaitFlagHolderObj() =>
        (s_pool_wait_flag_holder ??= new(kHolderPoolSize)).GetObj().Setup();

    /// <summary>How many of each are made in advance.</summary>
    public sealed class PoolSpec
    {
        /// <summary>
        /// Each field starts at its default, so a caller sets only the sizes that differ.
        /// </summary>
        public int m_size_engine = kDefaultPoolSize;
        public int m_size_fire_action = kDefaultPoolSize;
        public int m_wait_flag_holder = kHolderPoolSize;
        public int m_size_action_dir_to = kDefaultPoolSize;
        public int m_size_action_dir_by = kDefaultPoolSize;
        public int m_size_action_dir_aim = kDefaultPoolSize;
        public int m_size_action_speed_to = kDefaultPoolSize;
        public int m_size_action_wait = kDefaultPoolSize;
        public int m_size_action_wait_flag = kDefaultPoolSize;
        public int m_size_action_repeat = kDefaultPoolSize;
        public int m_size_action_assign = kDefaultPoolSize;
        public int m_size_action_notify = kDefaultPoolSize;
        public int m_size_action_sound = kDefaultPoolSize;
    }
}
