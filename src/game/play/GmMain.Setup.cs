using Quorvane.App;

namespace Quorvane.Game;

public sealed partial class GmMain
{
    private void SetupWithSpec(GmSpec spec)
    {
        m_spec = spec;
        m_stage = spec.m_stage;
        m_sys_flag = SysFlag.kWaitStart;
        m_continue_rest = spec.m_continue_count;
        m_score_extend_count = (int)(spec.InitialScore / ExtendScoreEvery);
        m_is_stage_clear = false;
        m_game_over_wait = 0;
    }

    private static void KillTasks()
    {
    }
}
