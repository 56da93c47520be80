using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Menu;
using Quorvane.Stg;
using Quorvane.Tests.Game;
using Quorvane.Ui;

namespace Quorvane.Tests.Menu;

/// <summary>The screens of the game one after another, frame by frame, mostly with stages in which nothing happens.</summary>
internal static class MenuRoad
{
    public const int kTitle = 1;
    public const int kGame = 2;
    public const int kStageSelect = 4;
    public const int kChapterResult = 6;

    private const int kPatience = 1200;

    public static void RunRoad(this PlayRoom room, Action test, bool hasScripts = false) => room.Run(() =>
    {
        Func<string, SLV_HEAD?> scripts = StgLevelContents.LoadScript;
        if (!hasScripts) StgLevelContents.LoadScript = _ => new SLV_HEAD { root = [new SLV_OBJECT { time = ushort.MaxValue }] };
        VcgSceneMng.SetupSystem(SysSceneDef.kTable, SysSceneDef.kFirstScene);
        try
        {
            test();
        }
        finally
        {
            VcgSceneMng.TearDownSystem();
            GmMain.ReleaseInstance();
            MnBackground.Instance.Stop();
            ApMain.Instance.ResetReplay();
            StgLevelContents.LoadScript = scripts;
        }
    });

    /// <summary>Begins a play of a stage and waits for its first step.</summary>
    public static GmMain Play(ApStage stage)
    {
        ApMain.Instance.StartStage = stage;
        ApMain.Instance.GameMode = ApDefinition.GetGameModeFromStage(stage);
        VcgSceneMng.JumpTo(kGame);
        RunUntil(() => GmMain.Instance is { } play && play.IsStart());
        return GmMain.Instance;
    }

    /// <summary>Runs until the screen has changed and returns the next one, which isn't set up yet.</summary>
    public static int RunToNextScene()
    {
        IVcgScene? current = VcgSceneMng.Scene;
        RunUntil(() => VcgSceneMng.Scene != current);
        return VcgSceneMng.GetSceneId();
    }

    public static void RunUntil(Func<bool> isReached)
    {
        for (int i = 0; !isReached(); i++)
        {
            Assert.True(i < kPatience, "It never happens.");
            RunFrame();
        }
    }

    public static void RunFrame(bool isShown = true)
    {
        GeCoroutine.RunPreMainLoop();
        VcgSceneMng.Update();
        SysTransition.Instance.Update(1);
        VcgMain.RunTasks();
        VcgDraw.Flip();
        VcgDraw.Replay(isShown);
    }
}
