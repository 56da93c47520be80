namespace Quorvane.Game;

/// <summary>The missions of one stage in display order; a mission's index is its bit in a play's success set.</summary>
public sealed class CmnMissionLevelSpec(params CmnMissionUnitSpec[] param)
{
    public readonly CmnMissionUnitSpec[] m_mission = param;
}
