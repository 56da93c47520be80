using Quorvane.Game;

namespace Quorvane.App;

/// <summary>
/// What a play brought besides its records. All of it belongs to the player already; the result screen counts it up and tells
/// what it opened.
/// </summary>
public sealed class ApPlayGain
{
    public const int kTermNum = 5;

    // By mission
    public readonly int[] m_mission_ap = new int[CmnMissionSpec.kCmnMissionMax];
    public readonly int[] m_mission_point = new int[CmnMissionSpec.kCmnMissionMax];

    /// <summary>Score, multiplier, destruction, time (which pays nothing) and items.</summary>
    public readonly int[] m_term_ap = new int[kTermNum];

    /// <summary>Once more what missions and values pay.</summary>
    public int m_bonus_ap;

    // For what the play completed
    public int m_missions_completed_ap;
    public int m_chapter_cleared_ap;

    /// <summary>What the player had before.</summary>
    public int m_ap_from;
    public int m_point_from;

    /// <summary>The play can bring points towards the last stage, or towards the first tutorial.</summary>
    public bool m_has_points;

    public ApStageProgress m_before;
    public ApStageProgress m_after;
    public bool m_has_new_lvup_items;

    /// <summary>The player had never seen a lesson through to its result.</summary>
    public bool m_is_first_lesson;

    /// <summary>For missions and values, without the bonus.</summary>
    public int PlayAp => m_mission_ap.Sum() + m_term_ap.Sum();

    public int Points => m_mission_point.Sum();

    /// <summary>The last mission that was missing was achieved.</summary>
    public bool IsMissionCompleted => !m_before.IsMissionCompleted && m_after.IsMissionCompleted;

    /// <summary>The points opened the last stage.</summary>
    public bool IsPointPassed => m_has_points && !m_before.IsMissionPointPassed && m_after.IsMissionPointPassed;

    public bool IsChapterCleared => !m_before.IsChapterCleared && m_after.IsChapterCleared;
}
