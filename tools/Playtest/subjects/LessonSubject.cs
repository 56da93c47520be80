/*
 * Starts one tutorial lesson directly and reports how it goes. Start sets language, privacy state,
 * mode and stage before it opens the scene, and the properties then read the running game. The
 * lesson has ended once another scene is current.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Menu;

namespace Quorvane.Playtest;

/// <summary>A lesson of the tutorial, from 1, until its result is shown.</summary>
public sealed class LessonSubject(int number, PlaytestOptions options) : PlaytestSubject
{
    private const int kScene = 10;
    private const int kLongestMinutes = 5;

    private int m_kills;

    public override int DefaultFrames => kLongestMinutes * 60 * 60;

    public override bool IsReady => GmMain.Instance is { } play && play.IsStart();

    public override string? End => VcgSceneMng.GetSceneId() == kScene ? null : $"scene {VcgSceneMng.GetSceneId()}";

    public override int Deaths => GmStats.Instance?.GetPlayerDeadCount() ?? 0;

    public override int Shots => Stg.StgKit.IsAvailable ? Stg.StgKit.GetEnemyBulletTotalNum() : 0;

    /// <summary>
    /// Remembers the last count, so the kills can still be read when the statistics are gone.
    /// </summary>
    public override int Kills => m_kills = GmStats.Instance?.GetDestructionCount() ?? m_kills;

    public override void Start()
    {
        ApMain.Instance.SetLanguageAndSystemLanguage(options.Language);
        CmnLocalization.SetupSystem();
        MnPrivacyPolicy.SetShowed();
        Choose(number);
        new SceneSubject(kScene).Start();
    }

    public static void Choose(int number)
    {
        ApMain.Instance.GameMode = ApGameMode.kTutorial;
        // Lessons count from 1, so number 1 gives kTutorial_1 itself and 3 the stage two after it.
        ApMain.Instance.StartStage = ApStage.kTutorial_1 + number - 1;
    }
}
