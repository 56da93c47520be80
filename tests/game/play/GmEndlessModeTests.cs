/*
 * Drives the endless mode by hand inside a play that the room sets up, and checks how the rank,
 * the game speed and the permission for a boss react to time, score multiplier, items and bombs.
 * Play chooses the endless stage and the starting rank, then hands the running mode to the test.
 * Update feeds it single frames. The mode keeps the rank it asks for apart from the rank in force,
 * and only applyDifficultyAndRank carries one over to the other.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class GmEndlessModeTests(PlayRoom room)
{
    [DisplayFact]
    public void TheRankRisesWithTimeAndSuccessAndCountsFromTheNextLevel() => Play(0.6f, mode =>
    {
        Assert.Equal(ApDifficulty.kHard, mode.getDifficulty());
        Update(mode, 213);
        Assert.Equal(0.6f, mode.getRankReq());
        // 5 - 4 * 0.36 = 3.56 seconds, which is 213.6 frames at 60 a second: 213 updates change
        // nothing, the 214th adds 0.005.
        Update(mode, 1); // lerp(5, 1, 0.36) seconds
        Assert.Equal(0.605f, mode.getRankReq(), 0.0001f);

        GmStats.Instance.NotifyAddScoreMulti(10000f);
        mode.update(1f);
        Assert.Equal((1f, 0.6f), (mode.getRankReq(), mode.getRank()));
        mode.applyDifficultyAndRank();
        Assert.Equal((ApDifficulty.kVeryHard, 1f), (mode.getDifficulty(), mode.getRank()));
    });

    [DisplayFact]
    public void ABombEasesThePlay() => Play(0.5f, mode =>
    {
        mode.notifyUseBomb();
        Assert.Equal(0.45f, mode.getRankReq(), 0.0001f);
        Assert.Equal(1f, mode.getGameSpeedReq());
    });

    [DisplayFact]
    public void ItemsSpeedUpButIdlingNeverGoesBelowNormal() => Play(0f, mode =>
    {
        Update(mode, 600);
        Assert.Equal(1f, mode.getGameSpeedReq());
        // Ten idle seconds left the speed at 1, and a single update after the items lifts it to
        // about 1.5.
        for (int i = 0; i < 1000; i++) GmStats.Instance.NotifyGetItem(GmItemType.kScore_01);
        mode.update(1f);
        Assert.InRange(mode.getGameSpeedReq(), 1.4f, 1.6f);
    });

    [DisplayFact]
    public void ABossIsFollowedByABonusAndAPause() => Play(0.5f, mode =>
    {
        Update(mode, 7200);
        Assert.False(mode.canCreateBoss());
        // The bound makes a boss that never becomes due fail the assertion below instead of
        // hanging the test.
        for (int i = 0; i < 3000 && !mode.canCreateBoss(); i++) mode.update(1f);
        Assert.True(mode.canCreateBoss());
        mode.resetOnBossBegin();
        Assert.True(mode.isBoss() && mode.canCreateBonusLevel() && !mode.canCreateBoss());
        float before = mode.getRankReq();
        mode.resetOnBossEnd();
        Assert.True(mode.getRankReq() < before);
        // The wait starts afresh after a boss, so nearly two minutes are still too short.
        Update(mode, 7100);
        Assert.False(mode.canCreateBoss());
    });

    private static void Update(GmEndlessMode mode, int frames)
    {
        for (int i = 0; i < frames; i++) mode.update(1f);
    }

    private void Play(float rank, Action<GmEndlessMode> test) => room.Play(
        _ => test(GmEndlessMode.Instance),
        spec =>
        {
            spec.m_stage = spec.m_start_stage = ApStage.kFirst_Endless;
            spec.m_game_mode = ApGameMode.kEndless;
            spec.m_is_extra = true;
            spec.m_initial_rank = rank;
        });
}
