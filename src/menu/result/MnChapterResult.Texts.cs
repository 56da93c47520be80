/*
 * Prepares the fonts and the texts that stay the same while the screen is shown, so that drawing
 * only reads them. The field initialisers make the fonts and term labels; PrepareTexts adds the
 * stage name and missions, and needs the stage, the result and the mission count to be set before
 * it runs.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Ui;

namespace Quorvane.Menu;

// Texts that don't change are prepared once.
public sealed partial class MnChapterResult
{
    private const int kTermNum = ApPlayGain.kTermNum;
    /// <summary>
    /// Positions in kTermKeys. The labels, rates, AP and work strings of the terms share this
    /// order, so they have to be changed together.
    /// </summary>
    private const int kTimeTerm = 3;
    private const int kItemTerm = 4;

    private static readonly string[] kTermKeys = ["Cmn_Score", "Cmn_ScoreMulti", "Cmn_Destruction", "Cmn_Time", "Cmn_Item_Left"];

    private readonly GeFont m_font = MakeFont(capacity: 128, isNarrow: false);
    private readonly GeFont m_font_narrow = MakeFont(capacity: 64, isNarrow: true);
    private readonly GeFontUnicode m_unicode_font = CmnResource.Instance.CreateSysFontUnicode(64);
    private readonly VclString m_ver_str = MnCommon.GetDisplayVersion(new VclString(16));
    private readonly string[] m_term_label = [.. kTermKeys.Select(CmnLocalization.GetStringMenu)];
    private readonly GeFontUnicode.RawString[][] m_mission_label = new GeFontUnicode.RawString[CmnMissionSpec.kCmnMissionMax][];
    private readonly string?[] m_mission_count_str = new string?[CmnMissionSpec.kCmnMissionMax];
    private string m_stage_label = "";

    private static GeFont MakeFont(int capacity, bool isNarrow)
    {
        GeFont font = CmnResource.Instance.CreateSysFont1(capacity, isNarrow);
        font.IsProportional = true;
        return font;
    }

    private void PrepareTexts()
    {
        m_unicode_font.EnableColorTag = false;
        m_stage_label = ApDefinition.GetStageName(m_stage);
        // The mission spec may be missing only when the mission count is 0, as the loop then never
        // reads it.
        for (int i = 0; i < m_mission_num; i++) PrepareMission(i, m_result.m_mission_spec!.m_mission[i]);
    }

    private void PrepareMission(int index, CmnMissionUnitSpec mission)
    {
        // True after a success in any counted play, unlike IsAchievedNow, which looks at this one.
        bool isAchieved = ApMain.Instance.GetMissionSuccessCount(m_stage, index) > 0;
        string text = CmnMissionSpec.GetDisplayText(mission, isAchieved, is_result: true);
        // One entry per line of text, converted by the same font that draws it later.
        m_mission_label[index] = [.. text.SplitByNewLine().Select(m_unicode_font.GetRawStringData)];
        // Gives a text such as "3 / 5". For other types the entry stays null, and DrawMission
        // leaves the count out.
        if (CmnMission.GetMissionSpec(mission.m_type).m_is_show_num_in_result)
            m_mission_count_str[index] = $"{GmMission.GetCountAtEnd(index)} / {GmMission.GetGoalCount(mission)}";
    }
}
