using Quorvane.Stg;

namespace Quorvane.Game;

// While a beam charges and opens, it is too dark to be seen on dark ground.
public sealed partial class GmEmyBeam
{
    private float m_full_length;

    private bool IsWarning =>
        !IsHarmless && !IsRemoving && !WaitChangeItem && m_emy_beam_behavior.State == StgObjBehaviorStateType.kAppear;

    public static void DrawWarnings(VclBuffer<GmEmyBeam> beams)
    {
        bool isPrepared = false;
        for (int i = 0; i < beams.Count; i++)
        {
            GmEmyBeam beam = beams[i];
            if (!beam.IsWarning) continue;
            if (!isPrepared) WarningLine.Preset();
            isPrepared = true;
            WarningLine.Draw(beam.m_pos.P2f, beam.m_sync_rotation, beam.m_full_length, beam.m_time, beam.m_color_type);
        }
    }
}
