/*
 * Holds the mission list of each stage and derives texts and totals from it. BuildLevelSpecs lays
 * the lists of all modes into one array by stage number when the class is initialised, and
 * GetLevelSpec reads from it. The totals rely on GetMissionNum for the usable length of a list,
 * which also covers a null list. For display, GetDisplayText picks the text, a hint or a row of
 * question marks, and Fill puts the mission's parameters into it.
 */
using Quorvane.App;
using Quorvane.Content;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Game;

/// <summary>The missions of every stage, how they read, and what they are worth.</summary>
public static class CmnMissionSpec
{
    /// <summary>
    /// GmMission sizes its array of final counts with this and indexes it by mission, so a mission
    /// that shows its number in the results must have an index below 8.
    /// </summary>
    public const int kCmnMissionMax = 8;

    private const int kLevelNum = 152;
    /// <summary>
    /// Shown for a hidden mission that was not achieved and has no hint.
    /// </summary>
    private const string kUnknown = "? ? ? ? ? ? ? ?";

    /// <summary>Indexed by stage number. Stages without missions share an empty set.</summary>
    public static readonly CmnMissionLevelSpec[] kCmnLevelSpecs = BuildLevelSpecs();

    private static CmnMissionLevelSpec[] BuildLevelSpecs()
    {
        var specs = new CmnMissionLevelSpec[kLevelNum];
        // Every slot gets the same instance, so no slot is null and stages without missions simply
        // have a list of length 0.
        Array.Fill(specs, new CmnMissionLevelSpec());
        Add(ApGameMode.kTutorial, CmnMissionData_Tutorial.kMissionLevelSpecs);
        Add(
            ApGameMode.kChapter, CmnMissionData_Chapter01.kMissionLevelSpecs, CmnMissionData_Chapter02.kMissionLevelSpecs,
            CmnMissionData_Chapter03.kMissionLevelSpecs, CmnMissionData_Chapter04.kMissionLevelSpecs,
            CmnMissionData_Chapter05.kMissionLevelSpecs);
        Add(
            ApGameMode.kTrueChapter, CmnMissionData_TrueChapter01.kMissionLevelSpecs,
            CmnMissionData_TrueChapter02.kMissionLevelSpecs, CmnMissionData_TrueChapter03.kMissionLevelSpecs,
            CmnMissionData_TrueChapter04.kMissionLevelSpecs, CmnMissionData_TrueChapter05.kMissionLevelSpecs);
        Add(
            ApGameMode.kPreChapter, CmnMissionData_PreChapter01.kMissionLevelSpecs,
            CmnMissionData_PreChapter02.kMissionLevelSpecs, CmnMissionData_PreChapter03.kMissionLevelSpecs);
        return specs;

        // Chapters lie back to back from the mode's first stage, so the length of each array
        // decides where the next one starts. With a first stage of 20 and chapters of 6 and 5
        // stages, they fill 20 to 25 and 26 to 30. One entry too few would shift all later
        // chapters of the mode.
        void Add(ApGameMode mode, params CmnMissionLevelSpec[][] chapters)
        {
            int stage = (int)ApDefinition.GetFirstStage(mode);
            foreach (CmnMissionLevelSpec[] chapter in chapters)
            {
                // Throws when the chapter would run past the end of the array.
                chapter.CopyTo(specs, stage);
                stage += chapter.Length;
            }
        }
    }

    /// <summary>
    /// The cast turns a negative level into a huge number, so one comparison catches both ends; -1
    /// and 152 both get the list of stage 0.
    /// </summary>
    public static CmnMissionLevelSpec GetLevelSpec(int level) =>
        kCmnLevelSpecs[(uint)level < (uint)kCmnLevelSpecs.Length ? level : 0];

    /// <summary>
    /// The list ends at the first negative type or at the end of the array, and entries behind a
    /// negative type are ignored. Null counts as 0, which keeps the loops of the callers from
    /// touching a null list.
    /// </summary>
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
        for (int i = GetMissionNum(spec) - 1; i >= 0; i--)
        {
            // Bit i belongs to mission i: a success of 5 (binary 101) with points 10, 20 and 30
            // gives 40.
            if ((success >> i & 1) != 0) total += (int)spec!.m_mission[i].m_pt;
        }
        return total;
    }

    /// <summary>
    /// Sums all missions, achieved or not, at their nominal AP, before the reductions of
    /// CmnMission.GetSuccessAp.
    /// </summary>
    public static int GetTotalAP(CmnMissionLevelSpec? spec)
    {
        int total = 0;
        for (int i = GetMissionNum(spec) - 1; i >= 0; i--) total += (int)spec!.m_mission[i].m_ap;
        return total;
    }

    /// <param name="spec">The missions of a stage.</param>
    /// <param name="index">The mission's place among them.</param>
    /// <param name="success">Whether it was ever achieved. A hidden mission gives itself away only then.</param>
    /// <param name="is_result">Without colours, as results show it.</param>
    public static string GetDisplayText(CmnMissionLevelSpec spec, int index, bool success, bool is_result) =>
        GetDisplayText(spec.m_mission[index], success, is_result);

    /// <inheritdoc cref="GetDisplayText(CmnMissionLevelSpec, int, bool, bool)"/>
    public static string GetDisplayText(CmnMissionUnitSpec unit, bool success, bool is_result)
    {
        CmnMissionInfo info = CmnMission.GetMissionSpec(unit.m_type);
        if (!unit.m_is_secret || success) return Fill(CmnMission.GetDisplayText(info, is_result), unit, is_result);
        return info.m_secret_text == null
            ? kUnknown
            : Fill(CmnLocalization.GetStringMission(info.m_secret_text), unit, is_result);
    }

    /// <summary>A text names a parameter as in "Collect [0%u] items"; what stands in the brackets is highlighted.</summary>
    internal static string Fill(string text, CmnMissionUnitSpec unit, bool is_result)
    {
        for (int i = 0; i < unit.m_param_u32.Length; i++)
        {
            // For parameter 0 this is "[0%u". The closing bracket is left out because more words
            // may follow before it.
            string marker = $"[{i}%u";
            int start = text.IndexOf(marker, StringComparison.Ordinal);
            int end = start < 0 ? -1 : text.IndexOf(']', start);
            // A parameter that the text does not name, or whose bracket is not closed, leaves the
            // text as it is.
            if (end < 0) continue;
            // Words inside the brackets stay with the number: with a goal of 30, "[0%u items]"
            // becomes "30 items", highlighted as a whole. Only the first marker of each parameter
            // is replaced.
            string value = FormatParameter(unit, i) + text[(start + marker.Length)..end];
            if (!is_result) value = $"<color=0x{CmnAppearance.kFontGlowColor.ToU32ARGB():x}>{value}</color>";
            text = text[..start] + value + text[(end + 1)..];
        }
        return text;
    }

    private static string FormatParameter(CmnMissionUnitSpec unit, int index)
    {
        const int digits = 12;
        uint value = unit.m_param_u32[index];
        // Only scores are grouped. The invariant culture keeps the other numbers the same whatever
        // the system's language.
        return unit.m_type == CmnMissionType.kGeneral_Score
            ? GeNumericUtil.GetGroupingNumber(value, fillZero: false, digits)
            : value.ToString(System.Globalization.CultureInfo.InvariantCulture);
    }
}
