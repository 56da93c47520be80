/*
 * Fills the save data, then opens the screen with the given id. Start sets the language and flags,
 * has PlayOnce store a result, missions and a screenshot stage by stage, and only then hands over
 * to SceneSubject, so that the screen finds all of it in place. One packaged picture serves for
 * all the screenshots.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Menu;

namespace Quorvane.Playtest;

/// <summary>A screen as a player sees it who has come far: records, pictures and half of all missions.</summary>
public sealed class MenuSubject(int id, PlaytestOptions options) : PlaytestSubject
{
    /// <summary>
    /// Bits 0, 2, 4 and 6 are set, so four of eight missions count as done.
    /// </summary>
    private const uint kEverySecond = 0b01010101;
    /// <summary>
    /// Lets the score grow with the stage number: 12 gives 4,684,944.
    /// </summary>
    private const ulong kScorePerStage = 390_412;

    public override int[] DefaultShots => [100];

    public override int DefaultFrames => 101;

    public override void Start()
    {
        ApMain app = ApMain.Instance;
        app.SetLanguageAndSystemLanguage(options.Language);
        CmnLocalization.SetupSystem();
        MnPrivacyPolicy.SetShowed();
        app.SetOthersSaveFlag(ApOthersSaveFlag.kTutorialEnd, isOn: true);
        if (options.Mode is { } mode) app.GameMode = mode;
        for (ApStage stage = ApStage.kFirst_Chapter01; stage < ApStage.kFirst_Chapter01 + 70; stage++) PlayOnce(app, stage);
        app.SetOthersSaveFlag(ApOthersSaveFlag.kDispShareBonusOnTitle, isOn: true);
        // Without the packaged picture nothing is written here, and the screen still opens.
        if (ReadPicture() is { } picture) VclFile.WriteFile(MnCommon.GetShareScreenShotFilePath(), picture);
        new SceneSubject(id).Start();
    }

    private static void PlayOnce(ApMain app, ApStage stage)
    {
        // Of 70 stage numbers in a row seven end in 9, so 63 get a result.
        if ((int)stage % 10 == 9) return; // one in each chapter is news
        var result = new ApResultData
        {
            m_stage = stage, m_game_mode = ApDefinition.GetGameModeFromStage(stage), m_difficulty = ApDifficulty.kNormal,
            m_is_clear = true, m_ss_index = -1, m_score = (ulong)stage * kScorePerStage, m_score_multi = 152.4f,
            m_destruction_rate = 96.1f, m_time = 168.07f, m_items = 1284,
        };
        result.m_player_type[1] = ApPlayerType.kHoming;
        result.m_sp_type[2] = GmPlySpecialType.kTime;
        result.m_sp_type[3] = GmPlySpecialType.kHyper;
        app.SetResult(result);
        app.SetMissionSuccess(stage, kEverySecond);
        if (ReadPicture() is { } picture) VclFile.WriteFile(MnCommon.GetScreenShotFilePath(stage), picture);
    }

    private static byte[]? ReadPicture() => VclFile.ReadPackagedFile("Image/Menu/mn_dummy_game_screen.png");
}
