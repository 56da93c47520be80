/*
 * Shows the result screen for made-up results and measures how much AP it pays, and checks that
 * mission texts fit their rows. ShowAndCountAp hands a result to ApMain, enters the screen, leaves
 * it at once and returns the growth of AP. Achievements stay counted between two such calls, so
 * their order matters: the first pays in full, the second less.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Menu;
using Quorvane.Tests.Drawing;
using Quorvane.Tests.Game;
using Quorvane.Ui;

namespace Quorvane.Tests.Menu;

[Collection(PlayRoom.kName)]
public sealed class MnChapterResultTests(PlayRoom room)
{
    /// <summary>
    /// Follows from the values in MakeResult and has to change with them.
    /// </summary>
    private const int kValuesAp = 10 + 3 + 9 + 2; // score, multiplier, destruction, items
    private const int kMissionAp = 20;
    private const int kMissionAgainAp = 18;

    [DisplayFact]
    public void AMissionPaysLessWhenItIsAchievedAgain() => room.RunRoad(() =>
    {
        ApResultData result = MakeResult(stage: 23, success: 0b1);
        // First 2 * (24 + 20) = 88, then 2 * (24 + 18) = 84 for the same result.
        Assert.Equal(2 * (kValuesAp + kMissionAp), ShowAndCountAp(result));
        Assert.Equal(2 * (kValuesAp + kMissionAgainAp), ShowAndCountAp(result));
        // This is an absolute count, so stage 23 must begin without achievements; the bonus test
        // therefore needs a stage of its own.
        Assert.Equal(2, ApMain.Instance.GetMissionSuccessCount(result.m_stage, 0));
    });

    /// <summary>Who leaves before the notice of a bonus was read still gets it, and only once.</summary>
    [DisplayFact]
    public void AllMissionsTogetherPayABonus() => room.RunRoad(() =>
    {
        const ApStage stage = (ApStage)24;
        CmnMissionLevelSpec spec = CmnMissionSpec.GetLevelSpec((int)stage);
        // One bit for each mission: three missions would give (1 << 3) - 1 = 0b111.
        ApResultData result = MakeResult(stage: (int)stage, success: (1u << CmnMissionSpec.GetMissionNum(spec)) - 1);
        result.m_mission_spec = spec;

        int total = CmnMissionSpec.GetTotalAP(spec);
        // The bonus of four times the total comes on top of the doubled sum. The second time, the
        // amount must stay below even that sum, so neither the bonus nor the full mission AP is
        // paid again.
        Assert.Equal(2 * (kValuesAp + total) + 4 * total, ShowAndCountAp(result));
        Assert.InRange(ShowAndCountAp(result), 1, 2 * (kValuesAp + total) - 1);
    });

    [DisplayTheory]
    [InlineData(ApLanguageType.kEnglish)]
    [InlineData(ApLanguageType.kJapanese)]
    public void EveryMissionFitsItsRow(ApLanguageType language) => room.Run(() =>
    {
        const float rowWidth = 200; // beside counts and AP
        const int lines = 2;
        GeFontUnicode font = CmnResource.Instance.CreateSysFontUnicode(1);
        VclDevice.SetLanguage((int)language);
        CmnLocalization.SetupSystem();
        try
        {
            // The query is lazy and runs inside the assertions, so these have to stay before the
            // language is set back.
            var texts = CmnMissionSpec.kCmnLevelSpecs
                .SelectMany(spec => spec.m_mission.Take(CmnMissionSpec.GetMissionNum(spec)))
                .Select(mission => CmnMissionSpec.GetDisplayText(mission, success: true, is_result: true)).Distinct();
            Assert.All(texts, text => Assert.InRange(text.GetLineCount(), 1, lines));
            Assert.All(texts.SelectMany(text => text.SplitByNewLine()), line =>
                Assert.InRange(font.GetRawStringData(line).Width * MnChapterResult.kMissionHeight / font.OriginalHeight, 1, rowWidth));
        }
        finally
        {
            VclDevice.SetLanguage((int)ApLanguageType.kEnglish);
            CmnLocalization.SetupSystem();
        }
    });

    private static ApResultData MakeResult(int stage, uint success) => new()
    {
        m_stage = (ApStage)stage,
        m_game_mode = ApGameMode.kChapter,
        m_difficulty = ApDifficulty.kNormal,
        m_is_clear = true,
        m_score = 123456,
        m_score_multi = 60,
        m_destruction_rate = 90,
        m_items = 250,
        m_ss_index = -1,
        m_mission_spec = new CmnMissionLevelSpec(new CmnMissionUnitSpec(CmnMissionType.kClear, pt: 30, ap: kMissionAp)),
        m_mission_success = success,
    };

    private static int ShowAndCountAp(ApResultData result)
    {
        int before = CmnLvUp.Instance.GetAp();
        ApMain.Instance.SetResult(result);
        VcgSceneMng.JumpTo(MenuRoad.kChapterResult);
        MenuRoad.RunUntil(() => VcgSceneMng.Scene is MnChapterResult);
        // Leaves without reading anything. The scene is null once the result screen is gone and
        // the next isn't set up, so whatever is paid on leaving is counted, too.
        VcgSceneMng.JumpTo(MenuRoad.kStageSelect);
        MenuRoad.RunUntil(() => VcgSceneMng.Scene == null);
        return CmnLvUp.Instance.GetAp() - before;
    }
}
