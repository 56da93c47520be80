/*
 * Keeps a mission list for each stage number and adds up what its missions give. The table is
 * built once, when the class is first used; GetLevelSpec looks a stage up, and both totals rely on
 * GetMissionNum to find the end of the list.
 */
namespace Quorvane.Game;

/// <summary>The missions of every stage, and what they are worth.</summary>
public static partial class CmnMissionSpec
{
    public const int kCmnMissionMax = 8;

    private const int kLevelNum = 152;

    /// <summary>Indexed by stage number.</summary>
    public static readonly CmnMissionLevelSpec[] kCmnLevelSpecs = BuildLevelSpecs();

    // No stage has missions yet.
    private static CmnMissionLevelSpec[] BuildLevelSpecs()
    {
        var specs = new CmnMissionLevelSpec[kLevelNum];
        // The slots share one object, so writing to it through one stage would show in the others.
        Array.Fill(specs, new CmnMissionLevelSpec());
        return specs;
    }

    /// <summary>
    /// As uint a negative level becomes huge, so one comparison catches both ends: -1 and 152 both
    /// give stage 0.
    /// </summary>
    public static CmnMissionLevelSpec GetLevelSpec(int level) =>
        kCmnLevelSpecs[(uint)level < (uint)kCmnLevelSpecs.Length ? level : 0];

    public static int GetMissionNum(CmnMissionLevelSpec? spec)
    {
        if (spec == null) return 0;
        int num = 0;
        while (num < spec.m_mission.Length && spec.m_mission[num].m_type >= 0) num++;
        return num;
    }

    /// <summary>The points of the missions whose bit is set.</summary>
    public static int GetTotalPoint(CmnMissionLevelSpec? spec, uint success)
    {
        int total = 0;
        // A null spec counts 0 missions, so the loop never touches it.
        for (int i = GetMissionNum(spec) - 1; i >= 0; i--)
        {
            // Bit i stands for mission i: success 5 adds the points of missions 0 and 2.
            if ((success >> i & 1) != 0) total += (int)spec!.m_mission[i].m_pt;
        }
        return total;
    }

    public static int GetTotalAP(CmnMissionLevelSpec? spec)
    {
        int total = 0;
        for (int i = GetMissionNum(spec) - 1; i >= 0; i--) total += (int)spec!.m_mission[i].m_ap;
        return total;
    }
}
