namespace Quorvane.Core;

/// <summary>
/// Lets frames pass. A wait is over only when more frames than its duration have passed, so a step after a wait of n
/// that starts in frame 0 runs in frame n.
/// </summary>
public sealed class VclActionWait : VclActionPooled<VclActionWait>
{
    public override bool IsEnd() => m_isEnded || m_duration < m_time;
}
