/*
 * Checks what the player picks before a game: a pair of slots, the cropping of a picture, and the
 * chapter and stage screens. The first two are plain calculations, while the others need the game
 * that PlayRoom runs. A screen is either driven by hand through Visit, inside a count of the
 * pools, or reached with VcgSceneMng and worked with MenuKeys. Mode, chapter and start stage sit
 * in the shared ApMain.Instance, so a test sets the ones it relies on before the screen is set up.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Menu;
using Quorvane.Tests.Drawing;
using Quorvane.Tests.Game;
using Quorvane.Tests.House;

namespace Quorvane.Tests.Menu;

[Collection(PlayRoom.kName)]
public class SelectionTests(PlayRoom room)
{
    /// <summary>
    /// The pair begins as (0, empty), so pushing 1 gives (0, 1). Pushing 4 then takes the slot of
    /// 0, the older choice, and leaves 1 where it is: the slots do not shift.
    /// </summary>
    [Theory]
    [InlineData(new[] { 1 }, 0, 1)]
    [InlineData(new[] { 1, 4 }, 4, 1)] // a third one replaces the older
    [InlineData(new[] { 1, 4, 5 }, 4, 5)]
    [InlineData(new[] { 1, 4, 5, 4 }, MnSlotPair.kEmpty, 5)] // a second push puts it down
    [InlineData(new[] { 0 }, MnSlotPair.kEmpty, MnSlotPair.kEmpty)]
    public void TwoThingsComeAlong(int[] pushes, int first, int second)
    {
        var pair = new MnSlotPair(0, MnSlotPair.kEmpty);
        foreach (int type in pushes) pair.Choose(type);
        Assert.Equal((first, second), (pair[0], pair[1]));
    }

    /// <summary>
    /// The result is the share cut from each of two opposite sides. In a square window a 200 by 100
    /// picture shows half its width, so (1 - 0.5) / 2 = 0.25 goes on either side; 100 by 400 gives
    /// (1 - 0.25) / 2 = 0.375.
    /// </summary>
    [Theory]
    [InlineData(200, 100, 0.25f, 0f)] // twice as wide as needed
    [InlineData(100, 400, 0f, 0.375f)]
    public void APictureCoversItsWindowUnbent(float width, float height, float cutX, float cutY) =>
        Assert.Equal(new Vector2(cutX, cutY), MnStageSelect.GetCut(new Vector2(50f), new Vector2(width, height)));

    [Theory]
    [InlineData(ApGameMode.kTutorial)]
    [InlineData(ApGameMode.kChapter)]
    [InlineData(ApGameMode.kTrueChapter)]
    [InlineData(ApGameMode.kPreChapter)]
    [InlineData(ApGameMode.kChallenge)]
    [InlineData(ApGameMode.kEndless)]
    public void AScreenGivesEverythingBack(ApGameMode mode) => room.Run(() =>
    {
        ApMain.Instance.GraphicsQuality = ApGraphicsQuality.kLowest; // without the backdrop's particles
        // Must start before the ledger begins to count, or what the backdrop holds would look like
        // a loss.
        MnBackground.Instance.Start(is_front: true); // it stays when screens go
        ApMain.Instance.GameMode = mode;
        ApMain.Instance.Chapter = 0;
        PoolLedger.AssertFullAfter(() =>
        {
            if (ApDefinition.IsChapterModeSeries(mode)) Visit(new MnChapterSelect());
            Visit(new MnStageSelect());
        });
        MnBackground.Instance.Stop();
    });

    /// <summary>Moving the cursor has chosen the stage already.</summary>
    [DisplayFact]
    public void DecidingOnAStageLeadsOnToIt() => room.RunRoad(() =>
    {
        ApMain.Instance.GameMode = ApGameMode.kPreChapter;
        ApMain.Instance.Chapter = 0;
        // Begins with another stage, so that a leftover value cannot satisfy the assertion.
        ApMain.Instance.StartStage = ApStage.kTutorial_1;
        var keys = new MenuKeys();
        VcgSceneMng.JumpTo(MenuRoad.kStageSelect);
        keys.Settle();
        keys.Press("DA");
        Assert.Equal(ApDefinition.GetStageInChapter(0, 1, ApGameMode.kPreChapter), ApMain.Instance.StartStage);
    });

    /// <summary>Its turn comes with later stages. The cursor reaches it, but nothing starts.</summary>
    [DisplayFact]
    public void AClosedLessonTellsWhatOpensIt() => room.RunRoad(() =>
    {
        const int kTutorial = 10;
        // Has to be made before the play data are wiped below, since the finally block restores
        // them from it.
        MnBackupArchive before = MnBackupArchive.Make();
        string reason = CmnLocalization.GetStringMenu("TutorialSelect_Locked").Split('\n')[0];
        bool isTold = false;
        try
        {
            SysSave.PlayData.Raw = default;
            ApMain.Instance.GameMode = ApGameMode.kTutorial;
            MnStageSelect.ResetSelected();
            var keys = new MenuKeys();
            VcgSceneMng.JumpTo(MenuRoad.kStageSelect);
            keys.Settle();
            // The flag is only ever raised, so the message counts even if other texts are drawn
            // after it.
            GeTextWatch.Seen = (text, _) => isTold |= text.StartsWith(reason, StringComparison.Ordinal);
            keys.Press("DA");
            Assert.True(isTold);
            Assert.Equal(MenuRoad.kStageSelect, VcgSceneMng.GetSceneId());
            keys.Press("DA");
            MenuRoad.RunUntil(() => VcgSceneMng.GetSceneId() == kTutorial);

            MnStageSelect.ResetSelected();
            VcgSceneMng.JumpTo(MenuRoad.kStageSelect);
            keys.Settle();
            keys.Press("DRA"); // beside it there is no START, only the way back
            MenuRoad.RunUntil(() => VcgSceneMng.GetSceneId() == MenuRoad.kTitle);
        }
        finally
        {
            GeTextWatch.Seen = null;
            Assert.True(before.Apply());
        }
    });

    /// <summary>
    /// Twenty full frames, tasks and drawing included, let the screen take what it needs before
    /// TearDown has to return it.
    /// </summary>
    private static void Visit(IVcgScene scene)
    {
        scene.Setup();
        for (int i = 0; i < 20; i++)
        {
            scene.Update();
            VcgMain.RunTasks();
            VcgDraw.Flip();
            VcgDraw.Replay();
        }
        scene.TearDown();
    }
}
