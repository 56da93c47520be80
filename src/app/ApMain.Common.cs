/*
 * Sets up the pools, resources, font and sound effects that outlive the single screens.
 * ReleaseCommon goes through the pools and resources in the reverse order of LoadCommon, so
 * nothing is taken down before what was set up on top of it.
 */
using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.App;

// What all screens use and that is loaded once.
public partial class ApMain
{
    private static readonly BulletEngine.PoolSpec kBulletPools = new()
    {
        m_size_engine = 2048,
        m_size_fire_action = 2048,
        m_wait_flag_holder = 64,
        m_size_action_dir_to = 1024,
        m_size_action_dir_by = 2048,
        m_size_action_dir_aim = 1024,
        m_size_action_speed_to = 4096,
        m_size_action_wait = 4096,
        m_size_action_wait_flag = 512,
        m_size_action_repeat = 1024,
        m_size_action_assign = 128,
        m_size_action_notify = 2048,
        m_size_action_sound = 256,
    };

    private void LoadCommon()
    {
        BulletEngine.SetupPoolSystem(kBulletPools);
        CmnPool.SetupSystem();
        CmnResource.CreateInstance();
        m_font = CmnResource.Instance.CreateSysFontUnicode(kFontCapacity);
        CmnSound.LoadSe();
    }

    private void ReleaseCommon()
    {
        // The font came from CmnResource, so the reference goes first; PostDrawTask draws no
        // alerts while it is null.
        m_font = null;
        CmnResource.ReleaseInstance();
        CmnPool.TearDownSystem();
        BulletEngine.TearDownPoolSystem();
    }
}
