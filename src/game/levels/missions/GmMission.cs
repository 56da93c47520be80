namespace Quorvane.Game;

/// <summary>
/// The missions of the stage that is played; there is none in modes without missions. The play's statistics do the
/// counting. What has been achieved is decided when the play is over: most missions however it ended, some only after a
/// clear.
/// </summary>
public sealed partial class GmMission : VclSimpleSingleton<GmMission>
{
    /// <summary>Outlives the play, because the results show it.</summary>
    private static readonly int[] s_cur_count_at_end = new int[CmnMissionSpec.kCmnMissionMax];

    private CmnMissionLevelSpec? m_spec;
    private uint m_success_flag;
    private int m_mission_num;
    private bool m_achieved_auto_collect_items;

    public void SetMission(CmnMissionLevelSpec? spec)
    {
        m_spec = spec;
        m_mission_num = CmnMissionSpec.GetMissionNum(spec);
        m_success_flag = 0;
        m_achieved_auto_collect_items = false;
    }

    /// <summary>A bit for each mission by its place in the stage's list.</summary>
    public uint GetSuccessFlag() => m_success_flag;

    /// <summary>The tutorial saw the player start an automatic collection.</summary>
    public void NotifyAutoCollectItems() => m_achieved_auto_collect_items = true;

    /// <summary>However the play ended.</summary>
    public uint UpdateOnEnd()
    {
        for (int i = 0; i < m_mission_num; i++) Decide(i, IsAchievedOnEnd(m_spec!.m_mission[i]));
        Array.Clear(s_cur_count_at_end);
        for (int i = 0; i < m_mission_num; i++)
        {
            CmnMissionType type = m_spec!.m_mission[i].m_type;
            if (CmnMission.GetMissionSpec(type).m_is_show_num_in_result) s_cur_count_at_end[i] = GetCurCount(type);
        }
        return m_success_flag;
    }

    public uint UpdateOnClear()
    {
        for (int i = 0; i < m_mission_num; i++) Decide(i, IsAchievedOnClear(m_spec!.m_mission[i]));
        return m_success_flag;
    }

    public uint UpdateOnEndTutorial()
    {
        for (int i = 0; i < m_mission_num; i++) Decide(i, IsAchievedInTutorial(m_spec!.m_mission[i].m_type));
        return m_success_flag;
    }

    /// <summary>What the play has counted so far; 0 for a type that counts nothing.</summary>
    public static int GetCurCount(CmnMissionType type) => FindCount(GmStats.Instance, type) ?? 0;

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
        for (int i = 0; i < m_mission_num; i++)
            if (m_spec!.m_mission[i].m_type == type) goal = Math.Max(goal, GetGoalCount(m_spec.m_mission[i]));
        return goal;
    }

    /// <summary>The count of a mission when the last play ended.</summary>
    public static int GetCountAtEnd(int index) => s_cur_count_at_end[index];

    private void Decide(int index, bool isAchieved)
    {
        if (isAchieved) m_success_flag |= 1u << index;
    }
}
