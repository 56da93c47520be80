/*
 * Feeds the statistics of a play with events and checks which missions GmMission counts as done.
 * Play hands the missions over in the spec before the world begins, and their order there gives
 * each its bit in the results, the first being bit 0. UpdateOnEnd judges a play that is over,
 * UpdateOnClear one that was won.
 */
using Quorvane.Game;
using static Quorvane.Game.CmnMissionType;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class GmMissionTests(PlayRoom room)
{
    [Fact]
    public void AGameOverStillGrantsWhatWasDoneButNotTheClear() => Play(stats =>
    {
        stats.NotifyCreateEnemy(isGround: false);
        stats.NotifyDestroyEnemy(isGround: false, cause: 0);
        // Only the second mission, one enemy destroyed, is done; the clear is still missing.
        Assert.Equal(0b0010u, GmMission.Instance.UpdateOnEnd());
        Assert.Equal(1, GmMission.GetCountAtEnd(1));
        Assert.Equal(0, GmMission.GetCountAtEnd(0));
        // Now the clear and the full destruction count as well. Bit 2 stays empty, because it asks
        // for two enemies and there was one.
        Assert.Equal(0b1011u, GmMission.Instance.UpdateOnClear());
    }, New(kClear), New(kDestruction, 1), New(kDestruction, 2), New(kClear_Destruction100));

    [Fact]
    public void AnAutomaticBombIsABombButNotOneThatWasFired() => Play(stats =>
    {
        stats.NotifyUseAutoBomb();
        GmMission.Instance.UpdateOnEnd();
        Assert.Equal(0b010u, GmMission.Instance.UpdateOnClear());
    }, New(kClear_NoBomb), New(kClear_NoMiss), New(kGeneral_BombOne));

    [Theory]
    [InlineData(40.004f, true)]
    [InlineData(40.5f, false)]
    public void TimeCountsAsItIsShown(float seconds, bool isWithin) => Play(stats =>
    {
        stats.NotifyElapsedGameTime(seconds);
        // 40.004 seconds are more than the goal of 40 but are shown as 40, so they count; 40.5
        // don't.
        Assert.Equal(isWithin ? 1u : 0u, GmMission.Instance.UpdateOnClear());
    }, New(kClear_Time, 40));

    [Fact]
    public void TheGreatestGoalOfATypeIsShown() => Play(_ =>
    {
        Assert.Equal(200_000, GmMission.Instance.GetGoalCount(kGeneral_Score));
        // A type that no mission asks for has the goal 0.
        Assert.Equal(0, GmMission.Instance.GetGoalCount(kGeneral_Item));
    }, New(kGeneral_Score, 50_000), New(kGeneral_Score, 200_000), New(kGeneral_Score, 100_000));

    private static CmnMissionUnitSpec New(CmnMissionType type, uint goal = 0) => new(type, 0, 0, goal);

    private void Play(Action<GmStats> test, params CmnMissionUnitSpec[] missions) => room.Play(
        _ => test(GmStats.Instance), spec => spec.m_mission_spec = new CmnMissionLevelSpec(missions));
}
