using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Menu;
using Quorvane.Ui;
using Quorvane.Stg;

namespace Quorvane.App;

/// <summary>
/// The application: what the next play starts from, and the front for everything that is saved. Menus change the
/// settings through its properties and then call <see cref="WriteSaveData()"/>.
/// </summary>
public sealed partial class ApMain : VclSimpleSingleton<ApMain>
{
    private const int kFramesPerSecond = 60;

    private static readonly string kStoreUrl = ""; // the game is in no store

    private static readonly string[] kDocumentFolders = [kReplayFolder, "img", "shared_files"];

    // The next play. Held in memory only.
    public ApGameMode GameMode { get; set; } = ApGameMode.kChapter;
    public ApStage StartStage { get; set; } = ApStage.kFirst_Chapter01;
    public ApDifficulty Difficulty { get; set; } = ApDifficulty.kNormal;

    /// <summary>0 to 50; only the extra modes look at it.</summary>
    public int InitialRank { get; set; }
    public bool IsUseAutoBomb { get; set; } = true;
    public StgReplayMode ReplayMode { get; set; }

    /// <summary>The chapter chosen in the chapter select.</summary>
    public int Chapter;

    /// <summary>Continues used so far in the run through all challenges.</summary>
    public int AllContinueUsedCount;

    private bool m_isReady;

    /// <summary>The core library and the frame loop. The window must be open.</summary>
    public static void SetupVcg()
    {
        string version = typeof(ApMain).Assembly.GetName().Version!.ToString(fieldCount: 3);
        VclAppSpec.Setup(version, shareUrl: "", privacyPolicyUrl: "", kStoreUrl);
        VclAction.SetupSystem();
        VcgMain.SetupSystem(kFramesPerSecond, lines: 10240, prims: 14336, textured: 4096, rects: 9216, commands: 4096);
        VcgSoundMng.SetupSystem();
        Vector2 screen = VcgMain.GetScreenSize();
        VclDevice.SetScreenSize(screen.X, screen.Y);
    }

    public static void TearDownVcg()
    {
        VcgMain.TearDownSystem();
        VcgSoundMng.TearDownSystem();
        VclAction.TearDownSystem();
    }

    /// <summary>Boots everything that outlives a scene. Each step needs those before it.</summary>
    public void Setup()
    {
        ApScreen.CreateInstance();
        GeGraphicsUtilDirect.SetupSystem();
        StgEngine.OnBoot(new GmEnvironment());
        VcgSceneMng.SetupSystem(SysSceneDef.kTable, SysSceneDef.kFirstScene);
        GmCallBacks.OnBoot();
        CmnSound.CreateInstance();

        SysSave.Load();
        ApplyLoadedSystemData();
        foreach (string folder in kDocumentFolders) VclFile.CreateDirectory(Path.Combine(VclFile.GetDocumentPath(), folder));

        LoadCommon();
        GmCallBacks.OnPostLoadCommon();
        ApplyLoadedLvUpData();
        SysUISetup.Setup();
        MnBackground.CreateInstance();
        MnSound.CreateInstance();
        SysTransition.CreateInstance();
        m_isReady = true;
    }

    /// <summary>Keeps what changed since the last screen wrote it, then takes the parts down in reverse.</summary>
    protected override void TearDownSingleton()
    {
        // After a start that failed the records don't hold the progress yet.
        if (m_isReady) WriteSaveData();
        m_replay.Reset();
        SysTransition.ReleaseInstance();
        MnSound.ReleaseInstance();
        MnBackground.ReleaseInstance();
        GmCallBacks.OnTerminate();
        ReleaseCommon();
        CmnSound.ReleaseInstance();
        StgEngine.OnTerminate();
        ApScreen.ReleaseInstance();
    }
}
