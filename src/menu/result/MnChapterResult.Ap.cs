using Quorvane.App;
using Quorvane.Game;

namespace Quorvane.Menu;

// What a play pays: AP for its missions and values, once more of the same as a bonus, and later AP for what it completed.
public sealed partial class MnChapterResult
{
    private const double kBonusRate = 100 * 0.01;
    private const int kTermNum = 5;
    private const float kLongestApCount = 60;

    /// <summary>By chapter.</summary>
    private static readonly int[] kChapterClearedBonusAp = [1000, 3000, 5000, 10000, 30000];

    // By mission, granted for this play.
    private readonly int[] m_ap = new int[CmnMissionSpec.kCmnMissionMax];
    private readonly int[] m_pt = new int[CmnMissionSpec.kCmnMissionMax];

    /// <summary>Score, multiplier, destruction, time (which pays nothing) and items.</summary>
    private readonly int[] m_term_ap = new int[kTermNum];

    private int m_unlock_bonus_ap;
    private int m_ap_from;
    private int m_ap_add;
    private int m_ap_add_old;
    private int m_mission_point_from;
    private int m_mission_point_add;
    private bool m_is_disp_mission_pt;

    private int GetMissionPoint() => m_is_tutorial
        ? ApMain.Instance.GetMissionPoint(m_stage)
        : ApMain.Instance.GetMissionPointInChapter(ApDefinition.GetChapterFromStage(m_stage), m_game_mode);

    private void GrantPlayAp()
    {
        for (int i = 0; i < m_mission_num; i++)
        {
            if ((m_result.m_mission_success >> i & 1) != 0) GrantMission(i, m_result.m_mission_spec!.m_mission[i]);
        }
        if (!m_is_tutorial) GrantTerms();
        m_unlock_bonus_ap = CalcBonus(m_ap_add);
        m_ap_add += m_unlock_bonus_ap;

        m_ap_from = CmnLvUp.Instance.GetAp();
        CmnLvUp.Instance.AddAp(m_ap_add);
    }

    /// <summary>The first success pays in full, and only it brings mission points.</summary>
    private void GrantMission(int index, CmnMissionUnitSpec mission)
    {
        int count = ApMain.Instance.GetMissionSuccessCount(m_stage, index);
        int ap = (int)mission.m_ap;
        if (!m_is_tutorial) ap = CmnMission.GetSuccessAp(ap, count, m_result.m_difficulty, m_game_mode);
        else if (count != 1) ap = 0;
        m_ap[index] = ap;
        m_ap_add += ap;
        if (count != 1 || !m_is_disp_mission_pt) return;
        m_pt[index] = (int)mission.m_pt;
        m_mission_point_add += m_pt[index];
    }

    private void GrantTerms()
    {
        ApDifficulty difficulty = m_result.m_difficulty;
        m_term_ap[0] = CmnMission.CalcApByScore(m_result.m_score, difficulty, m_game_mode);
        m_term_ap[1] = CmnMission.CalcApByScoreMulti(m_result.m_score_multi, difficulty, m_game_mode);
        m_term_ap[2] = CmnMission.CalcApByDestRate(m_result.m_destruction_rate, difficulty, m_game_mode);
        m_term_ap[4] = CmnMission.CalcApByItems((uint)m_result.m_items, difficulty, m_game_mode);
        foreach (int ap in m_term_ap) m_ap_add += ap;
    }

    private static int CalcBonus(int ap) => (int)(kBonusRate * ap);

    private int CalcMissionCompletedAp()
    {
        const int kLeastInTrueChapter = 1000;
        int total = CmnMissionSpec.GetTotalAP(m_result.m_mission_spec);
        int ap = m_game_mode == ApGameMode.kTrueChapter ? Math.Max(3 * total, kLeastInTrueChapter) : 2 * total;
        return ap + CalcBonus(ap);
    }

    private int GetChapterClearedBonusAp(int chapter) => m_game_mode switch
    {
        ApGameMode.kChapter => kChapterClearedBonusAp[chapter],
        ApGameMode.kPreChapter => 50,
        _ => 1,
    };

    /// <summary>Pays at once and then shows it; what is given as <paramref name="first"/> happens before.</summary>
    private void AddAdditionalAp(int ap, VclAction? first, Action updateMethod)
    {
        m_ap_from = CmnLvUp.Instance.GetAp();
        m_ap_add_old += m_ap_add;
        m_ap_add = ap;
        CmnLvUp.Instance.AddAp(ap);
        m_is_draw_mask = true;
        m_ap_add_rate.F = 0;
        VclAction.SafeAssign(ref m_action, VclAction.Sequence(
            VclAction.Wait(1),
            VclAction.ActionBlock(Save),
            GetAdditionalPointAction(MathF.Min(ap, kLongestApCount), first)));
        m_update_task.SetMethod(updateMethod);
    }

    private VclAction GetAdditionalPointAction(float duration, VclAction? first)
    {
        const float kMaskFrames = 15;
        return VclAction.Sequence(
            first,
            VclAction.Wait(3),
            VclAction.ActionToFloat(m_mask_rate, 1, kMaskFrames),
            VclAction.Wait(30),
            VclAction.ActionToFloat(m_ap_add_rate, 1, duration),
            VclAction.Wait(20),
            VclAction.ActionToFloat(m_mask_rate, 0, kMaskFrames));
    }

    /// <summary>Bonuses are paid with their notices. Who ends the program before reading them gets them all the same.</summary>
    private void PayWhatIsOwed()
    {
        int owed = m_notice?.Ap ?? 0;
        foreach (MnNotice notice in m_notices) owed += notice.Ap;
        CmnLvUp.Instance.AddAp(owed);
    }
}
