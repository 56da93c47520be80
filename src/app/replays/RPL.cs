namespace Quorvane.App;

/// <summary>A replay without its frames.</summary>
public sealed class RPL(RPL_HEAD head, RPL_STAGE[] stages)
{
    public readonly RPL_HEAD m_head = head;
    public readonly RPL_STAGE[] m_stage = stages;

    /// <summary>How long the stage ran; 0 for a stage that the replay doesn't have.</summary>
    public int GetTotalFrame(int stageIndex) =>
        (uint)stageIndex < m_stage.Length ? (int)m_stage[stageIndex].m_total_frame : 0;
}
