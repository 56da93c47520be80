/*
 * Checks which music files a stage asks for and at which bar the next section of a piece begins.
 */
using Quorvane.App;
using Quorvane.Game;

namespace Quorvane.Tests.Game;

public class GmSoundTests
{
    [Theory]
    [InlineData(21, "bgm_01")]
    [InlineData(30, "bgm_01,bgm_boss")]
    [InlineData(120, "bgm_00_true,bgm_00_black")]
    [InlineData(124, "bgm_04_pre")]
    [InlineData(131, "bgm_boss")]
    [InlineData(145, "bgm_00_black,bgm_00_black")]
    [InlineData(151, "bgm_01_black,bgm_boss_black")] // the run begins with the first challenge
    [InlineData(5, "")]
    public void AStageKnowsItsMusic(int stage, string music)
    {
        List<string> list = [];
        GmSound.GetBgmFnameInStage((ApStage)stage, list);
        Assert.Equal(music, string.Join(',', list));
    }

    /// <summary>
    /// FindNext gives the bar to jump to and the same bar counted on without the loop. In bgm_boss
    /// these differ by 112 past the loop: bar 1 is 113, bar 5 is 117.
    /// </summary>
    [Theory]
    [InlineData("bgm_boss", 10, 13, 13)]
    [InlineData("bgm_boss", 111, 1, 113)] // the end of the loop is its start
    [InlineData("bgm_boss", 113, 5, 117)]
    [InlineData("bgm_01", 12, 17, 17)]
    [InlineData("bgm_04", 176, 33, 191)]
    public void TheMusicRisesWhereASectionBegins(string music, int bar, int next, int unrolled) =>
        Assert.Equal((next, unrolled), GmSoundSections.Get(music).FindNext(bar));
}
