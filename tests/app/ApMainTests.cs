/*
 * Drives an ApMain with real save data in a folder of its own and checks how choices, results,
 * bonuses and replays change the player's progress. xUnit builds a new object for each test, so
 * the fields and the constructor prepare the folder, the application and the singletons it needs,
 * and Dispose undoes that. Beside the folder, the tests touch static state: SysSave, the level-up
 * singleton and the mission table. Most of them feed a result for stage 21, the first of the first
 * chapter, and then ask ApMain what it made of it.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Menu;
using Quorvane.Tests.House;

namespace Quorvane.Tests.App;

/// <summary>
/// Statics outlive a single test, so this class joins the collection of those that share them;
/// xUnit never runs tests of one collection at the same time.
/// </summary>
[Collection(SharedState.kName)]
public sealed class ApMainTests : IDisposable
{
    /// <summary>
    /// A copy of the static mission table, taken before a test can change it. Copying the elements
    /// is enough, because SetMissionPoints replaces whole elements.
    /// </summary>
    private readonly CmnMissionLevelSpec[] m_missions = [.. CmnMissionSpec.kCmnLevelSpecs];

    /// <summary>
    /// Field initializers run from top to bottom, so the folder is there before ApMain is built.
    /// </summary>
    private readonly SaveFolder m_folder = new();
    private readonly ApMain m_app = new();

    /// <summary>
    /// Runs after the field initializers. The level-up setup reads SysSave and begins with no AP,
    /// on which the sum in the bonus test relies.
    /// </summary>
    public ApMainTests()
    {
        ApScreen.CreateInstance();
        MnBackground.CreateInstance();
        CmnLvUp.CreateInstance();
        CmnLvUp.Instance.SetupWithAp(0, SysSave.LvUpData.Raw.Levels, 0, 0);
    }

    /// <summary>
    /// Puts the mission table back for the tests that follow, then releases the singletons in
    /// reverse order of their creation, and the folder last.
    /// </summary>
    public void Dispose()
    {
        m_missions.CopyTo(CmnMissionSpec.kCmnLevelSpecs, 0);
        CmnLvUp.ReleaseInstance();
        MnBackground.ReleaseInstance();
        ApScreen.ReleaseInstance();
        m_folder.Dispose();
    }

    [Theory]
    [InlineData(-1, 3, 3, -1)] // a lone ship takes the first place
    [InlineData(2, 2, 2, -1)]
    [InlineData(0, 5, 0, 5)]
    public void ShipsAreChosenInOrder(int first, int second, int expectedFirst, int expectedSecond)
    {
        // -1 is an empty place. Choosing ship 2 twice also counts as one ship and leaves the
        // second place empty.
        m_app.SetPlayerType((ApPlayerType)first, (ApPlayerType)second);
        Assert.Equal((ApPlayerType)expectedFirst, m_app.GetSelectedPlayerType(0));
        Assert.Equal((ApPlayerType)expectedSecond, m_app.GetSelectedPlayerType(1));
    }

    [Fact]
    public void ThePointsOfTheStagesOpenTheBossAndThoseOfTheBossTheNextChapter()
    {
        // The points are set here so that the test doesn't hang on the balance of the game. 999 +
        // 1 reaches exactly 1000: the first clear alone must leave the boss closed, the second
        // must open it.
        SetMissionPoints(21, 999);
        SetMissionPoints(22, 1);
        SetMissionPoints(30, 1000);
        var boss = (ApStage)30;

        m_app.SetMissionSuccess((ApStage)21, 1);
        Assert.False(m_app.IsUnlockedChapterStage(boss));
        m_app.SetMissionSuccess((ApStage)22, 1);
        Assert.True(m_app.IsUnlockedChapterStage(boss));
        // Chapters count from zero, so 1 is the second one. The 1000 points of the ordinary stages
        // don't open it; those of the boss do.
        Assert.False(m_app.IsUnlockedChapter(1, ApGameMode.kChapter));
        m_app.SetMissionSuccess(boss, 1);
        Assert.Equal(1, m_app.GetLatestPlayableChapter(ApGameMode.kChapter));
        Assert.Equal(0, m_app.GetLatestPlayableChallenge());
    }

    [Fact]
    public void AClearCountsOnceAndKeepsTheBestRun()
    {
        ApResultData first = CreateResult(score: 5000);
        first.m_mission_success = 1;
        m_app.SetResult(first);
        Assert.True(first.m_is_high_score);
        ApResultData worse = CreateResult(score: 4000);
        worse.m_death_count = 0;
        m_app.SetResult(worse);
        Assert.False(worse.m_is_high_score);

        var stage = (ApStage)21;
        // The results were for kNormal but are read with kNum, which covers the difficulties
        // together. Both runs count as clears, while the score stays at 5000.
        Assert.Equal(2, m_app.GetClearCount(stage, ApDifficulty.kNum));
        Assert.Equal(5000ul, m_app.GetHighScore(stage, ApDifficulty.kNum).m_score);
        Assert.Equal(SYS_SAVE_DATA_HIGH_SCORE.kCleared, m_app.GetHighScore(stage, ApDifficulty.kNum).m_stage);
        Assert.True(m_app.GetHighScore(stage, ApDifficulty.kNum).IsValid()); // also with the first ship alone
        Assert.Equal(ApStagePlayFlag.kMask_All, m_app.GetStagePlayFlag(stage, ApDifficulty.kNum));
        // Only the first result carried a mission, so the second adds none.
        Assert.Equal(1, m_app.GetMissionSuccessCount(stage, 0));
    }

    [Fact]
    public void WatchingAReplayEarnsNothing()
    {
        ApResultData result = CreateResult(score: 5000);
        result.m_replay_mode = StgReplayMode.kPlaying;
        result.m_mission_success = 3;
        m_app.SetResult(result);
        // SetResult changes the object it is given: the three missions are wiped from the result
        // itself, not merely left out of the save.
        Assert.Equal(0u, result.m_mission_success);
        Assert.Equal(0u, m_app.GetTotalPlayCount());
        Assert.Equal(0, m_app.GetPlayCount((ApStage)21));
    }

    [Fact]
    public void ARunThroughAllChallengesCountsAsOnePlayAndCarriesTheShip()
    {
        m_app.StartStage = ApStage.kAllChallenge;
        m_app.GameMode = ApGameMode.kChallenge;
        m_app.Difficulty = ApDifficulty.kHard;
        // Each turn is one stage of the run: the spec is made, the result is stored, and the
        // interim report hands the ship's state to the next spec. The report must come last, since
        // the next CreateGameSpec starts from it.
        for (int stage = 141; stage <= 145; stage++)
        {
            GmSpec spec = m_app.CreateGameSpec();
            Assert.Equal((ApStage)stage, spec.m_stage);
            Assert.Equal((ApStage)141, spec.m_start_stage);
            // The report gives the score so far, not an addition, so it stays 1000 from the second
            // stage on.
            Assert.Equal(stage == 141 ? 0ul : 1000ul, spec.InitialScore);

            ApResultData result = CreateResult(1000);
            result.m_is_all = true;
            result.m_stage = (ApStage)stage;
            result.m_difficulty = ApDifficulty.kHard;
            m_app.SetResult(result);
            m_app.SetInterimReport(1000, 2, 50, true, 7);
        }
        // Five results went in, but they were marked as parts of one run.
        Assert.Equal(1, m_app.GetPlayCount(ApStage.kAllChallenge));
        Assert.Equal(1, m_app.GetClearCount(ApStage.kAllChallenge, ApDifficulty.kHard));
    }

    [Theory]
    [InlineData(5, 2, GmPlySpecialType.kHyper, false)]
    [InlineData(7, 0, GmPlySpecialType.kHomingLaser, true)]
    [InlineData(9, 2, GmPlySpecialType.kTime, false)]
    public void ATutorialOffersOnlyWhatItTeaches(int stage, int slot, GmPlySpecialType special, bool hasSecondShip)
    {
        // The chosen specials differ from every special expected here, so what turns up in the
        // spec must come from the tutorial.
        m_app.SetPlayerType(ApPlayerType.kWide, ApPlayerType.kSearch);
        m_app.SetSpType(ApSpSelectableType.kBarrier, ApSpSelectableType.kDecoy);
        m_app.GameMode = ApGameMode.kTutorial;
        m_app.StartStage = (ApStage)stage;
        GmSpec spec = m_app.CreateGameSpec();
        // Looks at all four slots, so that a chosen special left in another one would be noticed.
        for (int i = 0; i < 4; i++) Assert.Equal(i == slot ? special : GmPlySpecialType.kNone, spec.m_sp_type[i]);
        Assert.Equal(hasSecondShip, spec.m_player_type[1] != ApPlayerType.kNone);
    }

    [Fact]
    public void BonusesComeWithTimeAndOnce()
    {
        // One short of the next bonus. Taking what is due by now brings the amount to 0, so the
        // 1500 after one more unit of time belongs to the new bonus alone.
        m_app.PlayTime = 431999;
        m_app.ObtainPlayTimeBonus(m_app.GetPlayTimeBonusAp());
        Assert.Equal(0, m_app.GetPlayTimeBonusAp());
        m_app.PlayTime++;
        Assert.Equal(1500, m_app.GetPlayTimeBonusAp());

        m_app.ObtainAdsBonusApOnTitle(20);
        Assert.Equal(54000ul, m_app.GetAdsBonusApTimeOnTitle());
        // The 1500 was only asked for, not taken: 1000 from the first bonus and 20 from the title
        // make 1020.
        Assert.Equal(1020, CmnLvUp.Instance.GetAp());
        // Reading the save again shows that the bonus was written without a separate call to save.
        SysSave.Load();
        Assert.Equal(1020u, SysSave.LvUpData.Raw.m_ap);
    }

    [Fact]
    public void TipsOfPlayedStagesFollowEachOtherInARing()
    {
        // Nothing has been played yet, so there is no tip to go to.
        Assert.Equal(-1, m_app.GetNextShowedTipsIndex(-1));
        foreach (int stage in (int[])[21, 23]) SysSave.PlayData.Raw.GetStage((ApStage)stage, ApDifficulty.kNum).m_play_count = 1;
        // Tips count from stage 21, so stages 21 and 23 own 0 and 2. From -1 comes the first, from
        // 0 the unplayed 1 is skipped, and after 2 the ring closes at 0.
        Assert.Equal([0, 2, 0], ((int[])[-1, 0, 2]).Select(m_app.GetNextShowedTipsIndex));
        Assert.Equal(2, m_app.GetPrevShowedTipsIndex(0));
    }

    [Theory]
    [InlineData("/home/me/my run.rpl", "my run")]
    [InlineData("..\\..\\sysdata.rpl", "sysdata")]
    [InlineData("latest.rpl", "imported")] // the application's own
    [InlineData("Latest.rpl", "imported")]
    [InlineData("%00<>|.rpl", "00")]
    [InlineData("日本.rpl", "imported")]
    [InlineData("", "imported")]
    public void AnImportedReplayStaysInItsFolder(string fileName, string expected)
    {
        byte[] replay = StgReplayTests.Record(r => r.AddFrame(1, 1, 1, 1)).ToBytes(null);
        Assert.True(m_app.ImportReplay(replay, fileName));
        Assert.True(m_app.ImportReplay(replay, fileName)); // the second one never replaces the first
        // Searches the whole save folder, so a file that landed outside Replay would show up with
        // another relative path. In ordinal order the dot comes before the underscore, hence the
        // plain name first.
        Assert.Equal([expected + ".rpl", expected + "_.rpl"],
            Directory.GetFiles(m_folder.Folder, "*.rpl", SearchOption.AllDirectories)
                .Select(file => Path.GetRelativePath(m_folder.PathOf("Replay"), file)).Order(StringComparer.Ordinal));

        m_app.SetReplayPlayingFileName(expected);
        Assert.True(m_app.LoadReplayPlayingFile());
        // A replay cut off after 100 bytes is refused with false, not with an exception.
        Assert.False(m_app.ImportReplay(replay[..100], "other.rpl"));
    }

    /// <summary>
    /// Gives the stage a single mission, to clear it, worth these points. It writes to the static
    /// table, which Dispose restores.
    /// </summary>
    private static void SetMissionPoints(int stage, uint points) => CmnMissionSpec.kCmnLevelSpecs[stage] =
        new CmnMissionLevelSpec(new CmnMissionUnitSpec(CmnMissionType.kClear, points, ap: 0, is_secret: false));

    /// <summary>
    /// A clear of stage 21 by the first ship alone. Tests adjust it before they pass it to
    /// SetResult.
    /// </summary>
    private static ApResultData CreateResult(ulong score)
    {
        var result = new ApResultData
        {
            m_stage = (ApStage)21, m_game_mode = ApGameMode.kChapter, m_difficulty = ApDifficulty.kNormal, m_is_clear = true,
            m_score = score, m_ss_index = -1,
        };
        result.m_player_type[1] = ApPlayerType.kNone;
        return result;
    }
}
