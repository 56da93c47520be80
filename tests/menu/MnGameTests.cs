/*
 * Ends plays in different ways and checks which screen follows and what enters the records.
 * MenuRoad.Play starts a stage, End brings about its end, and RunToNextScene runs frames until the
 * scene object changes. The replay tests first set the mode in ApMain, because the play is started
 * according to it, and expect it to be kNone afterwards.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Tests.Drawing;
using Quorvane.Tests.Game;

namespace Quorvane.Tests.Menu;

[Collection(PlayRoom.kName)]
public sealed class MnGameTests(PlayRoom room)
{
    private const ApStage kStage = ApStage.kFirst_Chapter01 + 1;

    [DisplayTheory]
    [InlineData(GmGameEndType.kRestart, MenuRoad.kGame, 0)]
    [InlineData(GmGameEndType.kQuit, MenuRoad.kStageSelect, 0)]
    [InlineData(GmGameEndType.kGameOver, MenuRoad.kChapterResult, 1)] // only this one enters the records
    public void EveryEndOfAPlayLeadsItsWay(GmGameEndType end, int nextScene, int playsCounted) => room.RunRoad(() =>
    {
        int before = ApMain.Instance.GetPlayCount(kStage);
        End(MenuRoad.Play(kStage), end);
        // A restart leads from kGame to kGame, so the id alone wouldn't show a change;
        // RunToNextScene compares the scene objects.
        Assert.Equal(nextScene, MenuRoad.RunToNextScene());
        Assert.Null(GmMain.Instance);
        Assert.Equal(before + playsCounted, ApMain.Instance.GetPlayCount(kStage));
    });

    [DisplayTheory]
    [InlineData(false)]
    [InlineData(true)] // the play isn't begun anew
    public void WatchingAReplayLeadsToTheTitleAndEarnsNothing(bool isRestart) => room.RunRoad(() =>
    {
        ApMain app = ApMain.Instance;
        app.ReplayMode = StgReplayMode.kRecording;
        GmMain play = MenuRoad.Play(kStage);
        // Fetched while the play exists, since its instance is gone after the change of screen.
        StgReplay replay = play.GetSpec().m_replay!;
        End(play, GmGameEndType.kGameOver);
        Assert.Equal(MenuRoad.kChapterResult, MenuRoad.RunToNextScene());
        // Makes the recording claim that it ended in a restart at frame 5; watching it must lead
        // to the title all the same.
        if (isRestart) replay.SetGameEnd((byte)GmGameEndType.kRestart, endFrame: 5);
        File.WriteAllBytes(Path.Combine(VclFile.GetDocumentPath(), "Replay", "seen.rpl"), replay.ToBytes(null));

        (uint plays, int ap) = (app.GetTotalPlayCount(), CmnLvUp.Instance.GetAp());
        // The name goes without folder and extension. The counts were taken after the recorded
        // play, so its own earnings don't disturb the comparison.
        app.SetReplayPlayingFileName("seen");
        app.ReplayMode = StgReplayMode.kPlaying;
        MenuRoad.Play(kStage);
        Assert.Equal(MenuRoad.kTitle, MenuRoad.RunToNextScene());
        Assert.Equal((plays, ap, StgReplayMode.kNone), (app.GetTotalPlayCount(), CmnLvUp.Instance.GetAp(), app.ReplayMode));
    });

    [DisplayFact]
    public void AReplayThatIsMissingLeadsBackToTheTitle() => room.RunRoad(() =>
    {
        ApMain.Instance.SetReplayPlayingFileName("gone");
        ApMain.Instance.ReplayMode = StgReplayMode.kPlaying;
        VcgSceneMng.JumpTo(MenuRoad.kGame);
        MenuRoad.RunUntil(() => VcgSceneMng.GetSceneId() == MenuRoad.kTitle);
        Assert.Equal(StgReplayMode.kNone, ApMain.Instance.ReplayMode);
    });

    /// <summary>
    /// Only brings the end about; the frames that the caller runs next carry it out. Any type but
    /// restart and quit costs the player all remaining ships.
    /// </summary>
    private static void End(GmMain play, GmGameEndType end)
    {
        if (end == GmGameEndType.kRestart) play.NotifyRestartGame();
        else if (end == GmGameEndType.kQuit) play.NotifyQuitGame();
        else while (GmWorld.Instance.Player.Rest > 0) GmWorld.Instance.Player.OnDead();
    }
}
