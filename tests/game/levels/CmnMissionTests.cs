/*
 * Checks how many AP missions, score, multiplier, destruction and items pay, how a mission's text
 * is filled in, and what the mission tables add up to. The functions are static and get all they
 * need as arguments, so there is no world and no setup. The payments share a pattern: a base
 * amount is changed by difficulty and mode, loses its fraction, and is held within limits. The
 * expected numbers sit at the edges of the steps, where a change in rounding shows first.
 */
using Quorvane.App;
using Quorvane.Game;

namespace Quorvane.Tests.Game;

public class CmnMissionTests
{
    /// <summary>
    /// The count is that of the success being paid, beginning with 1 for the full amount. Novice
    /// lowers 30 to 25, but not in kPreChapter. The result is never less than 1, even for a mission
    /// worth 0.
    /// </summary>
    [Theory]
    [InlineData(30, 1, ApDifficulty.kNormal, ApGameMode.kChapter, 30)]
    [InlineData(30, 2, ApDifficulty.kNormal, ApGameMode.kChapter, 27)] // 26 in double precision
    [InlineData(30, 6, ApDifficulty.kNormal, ApGameMode.kChapter, 22)]
    [InlineData(30, 1, ApDifficulty.kNovice, ApGameMode.kChapter, 25)]
    [InlineData(30, 1, ApDifficulty.kNovice, ApGameMode.kPreChapter, 30)]
    [InlineData(0, 1, ApDifficulty.kNormal, ApGameMode.kChapter, 1)]
    [InlineData(1, 5, ApDifficulty.kNovice, ApGameMode.kChapter, 1)]
    public void MissionsPayLessEachTimeButNeverNothing(int ap, int count, ApDifficulty difficulty, ApGameMode mode, int expected) =>
        Assert.Equal(expected, CmnMission.GetSuccessAp(ap, count, difficulty, mode));

    /// <summary>
    /// The steps begin exactly at their score: 999 pays nothing and 1000 pays 3. One point below
    /// five million still pays 20.
    /// </summary>
    [Theory]
    [InlineData(999, ApDifficulty.kNormal, ApGameMode.kChapter, 0)]
    [InlineData(1_000, ApDifficulty.kNormal, ApGameMode.kChapter, 3)]
    [InlineData(4_999_999, ApDifficulty.kNormal, ApGameMode.kChapter, 20)]
    [InlineData(5_000_000, ApDifficulty.kNovice, ApGameMode.kChapter, 25)]
    [InlineData(5_000_000, ApDifficulty.kNovice, ApGameMode.kTrueChapter, 37)] // 25 * 1.5: the fraction is lost twice
    public void ScorePays(ulong score, ApDifficulty difficulty, ApGameMode mode, int expected) =>
        Assert.Equal(expected, CmnMission.CalcApByScore(score, difficulty, mode));

    /// <summary>
    /// A value on the edge belongs to the higher step, so 500 pays 20 while 499.9 pays 10. The most
    /// that can be had is 99.
    /// </summary>
    [Theory]
    [InlineData(49.9f, 0)]
    [InlineData(499.9f, 10)]
    [InlineData(500f, 20)]
    [InlineData(1000f, 30)]
    [InlineData(9000f, 99)]
    public void MultiplierPays(float multi, int expected) =>
        Assert.Equal(expected, CmnMission.CalcApByScoreMulti(multi, ApDifficulty.kNormal, ApGameMode.kChapter));

    [Fact]
    public void DestructionAndItemsPayWholeApInSinglePrecision()
    {
        Assert.Equal(10, CmnMission.CalcApByDestRate(100f, ApDifficulty.kNormal, ApGameMode.kChapter));
        Assert.Equal(8, CmnMission.CalcApByDestRate(100f, ApDifficulty.kNovice, ApGameMode.kChapter));
        Assert.Equal(9, CmnMission.CalcApByItems(900, ApDifficulty.kNormal, ApGameMode.kChapter));
        // 9 * 1.5 = 13.5, and the half is dropped.
        Assert.Equal(13, CmnMission.CalcApByItems(900, ApDifficulty.kNormal, ApGameMode.kTrueChapter));
        // Held at 99, the same limit as for the multiplier.
        Assert.Equal(99, CmnMission.CalcApByItems(10_000, ApDifficulty.kNormal, ApGameMode.kTrueChapter));
    }

    /// <summary>
    /// From 20 to 40 million the pay rises only from 400 to 500, where the limit holds it. With
    /// isAll the same 40 million pay 800.
    /// </summary>
    [Theory]
    [InlineData(5_000_000, false, 150)]
    [InlineData(20_000_000, false, 400)]
    [InlineData(40_000_000, false, 500)]
    [InlineData(40_000_000, true, 800)]
    public void ChallengesPayUpToALimit(ulong score, bool isAll, int expected) => Assert.Equal(
        expected, CmnMission.CalcApByScoreOnChallengeMode(score, ApDifficulty.kNormal, isAll, all_index: 3, is_cleared: false));

    [Fact]
    public void AMissionsNumberStandsInItsTextWhateverElseIsWrittenThere()
    {
        var score = new CmnMissionUnitSpec(CmnMissionType.kGeneral_Score, 0, 0, goal: 4_000_000);
        var items = new CmnMissionUnitSpec(CmnMissionType.kGeneral_Item, 0, 0, goal: 1500);
        // A score is written in groups of three digits; the number of items below is not.
        Assert.Equal("Score 4 000 000", CmnMissionSpec.Fill("Score [0%u]", score, is_result: true));
        // Only the brackets and the mark in them are replaced. Braces and the percent sign outside
        // must come through untouched, so the text can't be handed to a formatter as it is.
        Assert.Equal("{x} 1500 items 5%", CmnMissionSpec.Fill("{x} [0%u items] 5%", items, is_result: true));
        // Outside the results the number is wrapped in a color tag, and the rest of the text stays
        // outside the tag.
        Assert.Equal("<color=0xffffff3f>1500</color>!", CmnMissionSpec.Fill("[0%u]!", items, is_result: false));
    }

    [Fact]
    public void EveryStageHasItsMissions()
    {
        // Sums over all the tables: whoever adds or removes a mission must change these numbers
        // too.
        Assert.Equal(702, CmnMissionSpec.kCmnLevelSpecs.Sum(CmnMissionSpec.GetMissionNum));
        Assert.Equal(60, CmnMissionSpec.kCmnLevelSpecs.Sum(static set => set.m_mission.Count(static m => m.m_is_secret)));
        Assert.Equal(5, CmnMissionSpec.GetMissionNum(CmnMissionSpec.GetLevelSpec(21)));
        Assert.Equal(90, CmnMissionSpec.GetTotalAP(CmnMissionSpec.GetLevelSpec(21)));
        Assert.Equal(500, CmnMissionSpec.GetTotalAP(CmnMissionSpec.GetLevelSpec(120)));
        // A stage without missions has an empty set, so asking for its number gives 0.
        Assert.Equal(0, CmnMissionSpec.GetMissionNum(CmnMissionSpec.GetLevelSpec(152)));
        // The second argument is a set of bits, one per mission. Bit 0 alone brings all 1000
        // points, and all the other bits together bring none.
        Assert.Equal(1000, CmnMissionSpec.GetTotalPoint(CmnMissionSpec.GetLevelSpec(30), 1));
        Assert.Equal(0, CmnMissionSpec.GetTotalPoint(CmnMissionSpec.GetLevelSpec(30), ~1u));
    }
}
