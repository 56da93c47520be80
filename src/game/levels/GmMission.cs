namespace Quorvane.Game;

/// <summary>The missions of the stage that is played. There is none in modes without missions.</summary>
public sealed class GmMission : VclSimpleSingleton<GmMission>
{
    private CmnMissionLevelSpec? m_spec;

    public void SetMission(CmnMissionLevelSpec? spec) => m_spec = spec;

    /// <summary>What the play has counted so far.</summary>
    public static int GetCurCount(CmnMissionType type) => 0;

    public static int GetGoalCount(CmnMissionUnitSpec unit) => unit.m_type switch
    {
        CmnMissionType.kGeneral_BombOne or CmnMissionType.kDestruction_BombOne or
            CmnMissionType.kDestruction_BattleshipOne or CmnMissionType.kSp_Spark_DestructionOne => 1,
        _ => (int)unit.m_param_u32[0],
    };

    /// <summary>The greatest goal among the missions of the type; 0 when there is none.</summary>
    public int GetGoalCount(CmnMissionType type)
    {
        int goal = 0;
        for (int i = 0; i < CmnMissionSpec.GetMissionNum(m_spec); i++)
            if (m_spec!.m_mission[i].m_type == type) goal = Math.Max(goal, GetGoalCount(m_spec.m_mission[i]));
        return goal;
    }
}
