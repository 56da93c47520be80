using Quorvane.App;

namespace Quorvane.Game;

public sealed partial class GmMain
{
    private void SetupWithSpec(GmSpec spec)
    {
        m_spec = spec;
        m_stage = spec.m_stage;
        m_sys_flag = SysFlag.kWaitStart;
    }

    private static void KillTasks()
    {
    }
}
