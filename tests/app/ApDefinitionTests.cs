/*
 * Pins the numbering that ApDefinition translates: from a stage to its mode, chapter, place and
 * name, from a chapter back to its first and last stage, and from menu choices to what the ship
 * carries. Most stages are given as bare numbers and cast, so the tests hold the numeric values of
 * the enum and not only its names. They call static lookups, need no setup and share nothing, so
 * their order doesn't matter.
 */
using Quorvane.App;
using Quorvane.Game;

namespace Quorvane.Tests.App;

public class ApDefinitionTests
{
    [Theory]
    [InlineData(0, ApGameMode.kTestFlight, 0, 0, "")]
    [InlineData(1, ApGameMode.kTutorial, 0, 0, "1")]
    [InlineData(10, ApGameMode.kTutorial, 0, 9, "10")]
    [InlineData(21, ApGameMode.kChapter, 0, 0, "1-1")]
    [InlineData(30, ApGameMode.kChapter, 0, 9, "1-10")]
    [InlineData(31, ApGameMode.kChapter, 1, 0, "2-1")]
    [InlineData(70, ApGameMode.kChapter, 4, 9, "5-10")]
    [InlineData(71, ApGameMode.kTrueChapter, 0, 0, "1'-1")]
    [InlineData(120, ApGameMode.kTrueChapter, 4, 9, "5'-10")]
    [InlineData(123, ApGameMode.kPreChapter, 0, 2, "'1-3")]
    [InlineData(124, ApGameMode.kPreChapter, 1, 0, "'2-1")]
    [InlineData(129, ApGameMode.kPreChapter, 2, 2, "'3-3")]
    [InlineData(132, ApGameMode.kEndless, 0, 1, "2")]
    [InlineData(134, ApGameMode.kAccel, 0, 1, "2")]
    [InlineData(145, ApGameMode.kChallenge, 0, 4, "5")]
    [InlineData(151, ApGameMode.kChallenge, 0, 10, "ALL")]
    public void EveryStageKnowsItsModeChapterAndName(int stage, ApGameMode mode, int chapter, int index, string name)
    {
        // Chapters and places count from zero, names from one. Chapter stages begin at 21 with ten
        // to a chapter, so 31 is chapter 1, place 0, named "2-1". Pre-chapters begin at 121 with
        // only three: 124 is chapter 1, place 0.
        var s = (ApStage)stage;
        Assert.Equal(mode, ApDefinition.GetGameModeFromStage(s));
        Assert.Equal(chapter, ApDefinition.GetChapterFromStage(s));
        Assert.Equal(index, ApDefinition.GetStageIndexInChapterFromStage(s));
        Assert.Equal(name, ApDefinition.GetStageName(s));
    }

    [Theory]
    [InlineData(ApGameMode.kChapter, 4, 61, 70)]
    [InlineData(ApGameMode.kTrueChapter, 1, 81, 90)]
    [InlineData(ApGameMode.kPreChapter, 2, 127, 129)]
    [InlineData(ApGameMode.kTutorial, 0, 1, 10)]
    [InlineData(ApGameMode.kChallenge, 0, 141, 145)]
    [InlineData(ApGameMode.kTestFlight, 0, 0, 0)]
    public void ChaptersSpanTheirStages(ApGameMode mode, int chapter, int first, int last)
    {
        // Both ends are inclusive: true chapter 1 runs from 71 + 10 to 81 + 9.
        Assert.Equal(first, (int)ApDefinition.GetFirstStageInChapter(chapter, mode));
        Assert.Equal(last, (int)ApDefinition.GetLastStageInChapter(chapter, mode));
    }

    [Fact]
    public void OnlyTheLastStagesOfChaptersEndWithABoss()
    {
        // Scans 0 to 151, the run through all challenges included. Tutorials and pre-chapters must
        // stay out, though they too have last stages.
        int[] boss_stages = [.. Enumerable.Range(0, 152).Where(s => ApDefinition.IsIncludeBossBattleInChapterStage((ApStage)s))];
        Assert.Equal([30, 40, 50, 60, 70, 80, 90, 100, 110, 120], boss_stages);
    }

    [Theory] // the menus and the ship number the specials differently
    [InlineData(ApSpSelectableType.kHyper, GmPlySpecialType.kHyper)]
    [InlineData(ApSpSelectableType.kTime, GmPlySpecialType.kTime)]
    [InlineData(ApSpSelectableType.kDecoy, GmPlySpecialType.kDecoy)]
    [InlineData(ApSpSelectableType.kBarrier, GmPlySpecialType.kBarrier)]
    [InlineData(ApSpSelectableType.kNone, GmPlySpecialType.kNone)]
    public void ChosenSpecialsMapToTheShipsSpecials(ApSpSelectableType chosen, GmPlySpecialType special) =>
        Assert.Equal(special, ApDefinition.GetSpType(chosen));

    [Fact]
    public void WhatIsntChosenHasNoName()
    {
        Assert.Equal("", ApDefinition.GetSpSelectableTypeName(ApSpSelectableType.kNone));
        Assert.Equal("", ApDefinition.GetLocalizedPlayerTypeName(ApPlayerType.kNone));
    }

    [Fact]
    public void ChallengesAndTheRunThroughAllOfThemMapBothWays()
    {
        // Here -1 is the run through all challenges and 0 to 4 are the single ones.
        for (int i = -1; i < 5; i++) Assert.Equal(i, ApDefinition.GetChallengeFromStage(ApDefinition.GetChallengeStage(i)));
    }
}
