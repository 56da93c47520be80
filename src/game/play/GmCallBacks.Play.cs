using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

// The moments of a play.
public static partial class GmCallBacks
{
    // What all enemies and their shots share: the glows behind them, and the parts of a beam.
    private static StgDrawEntity? s_draw_entity_emy_back1;
    private static StgDrawEntity? s_draw_entity_emy_back2;
    private static StgDrawEntity? s_draw_entity_emy_back1L;
    private static StgDrawEntity? s_draw_entity_emy_back2L;
    private static StgDrawEntity? s_draw_entity_emy_blt_back;
    private static StgDrawEntity? s_draw_entity_emy_laser_back;
    private static StgDrawEntity? s_draw_entity_emy_beam_line_base;
    private static StgDrawEntity? s_draw_entity_emy_beam_root;
    private static StgDrawEntity? s_draw_entity_emy_beam_head;
    private static StgDrawEntity? s_draw_entity_emy_beam_over;

    /// <summary>Before the world is made.</summary>
    public static void OnStartGame(GmSpec spec, float rank)
    {
        TakeDrawEntities();
        StgEngine.OnStartGame();
        GmItem.OnStartGame();
        GmVfx.OnStartGame();
        GmDemo.CreateInstance();
        if (spec.m_is_extra)
        {
            GmEndlessMode.CreateInstance();
            GmEndlessMode.Instance.setInitialRank(rank);
        }
        GmStats.CreateInstance();
        GmStats.Instance.Setup(spec.InitialScore, GetHighScore(spec), ApMain.Instance.AllContinueUsedCount);
        if (HasMissions(spec.GameMode))
        {
            GmMission.CreateInstance();
            GmMission.Instance.SetMission(spec.m_mission_spec);
        }
        GmBombCarrier.CreateInstance();
        GmBulletEmitterDelegate.CreateInstance();
        GmEnemy.SetEnemySpecLifeIndex(GmEnemy.GetLifeIndex(spec));
        GmEnemy.OnStartGame(
            GmEnemySpecData.Data, GmEnemyAppSpecData.Data, s_draw_entity_emy_back1!, s_draw_entity_emy_back2!,
            s_draw_entity_emy_back1L!, s_draw_entity_emy_back2L!);
        GmEmyBlt.OnStartGame(s_draw_entity_emy_blt_back!);
        GmEmyLaser.OnStartGame(s_draw_entity_emy_laser_back!, s_draw_entity_emy_blt_back!);
        GmEmyLaserCurve.OnStartGame(s_draw_entity_emy_blt_back!);
        GmEmyBeam.OnStartGame(
            s_draw_entity_emy_beam_line_base!, s_draw_entity_emy_beam_root!, s_draw_entity_emy_beam_head!,
            s_draw_entity_emy_beam_over!);
        GmPlyBulletEmitterDelegate.CreateInstance();
        GmPlyBlt.OnStartGame();
        GmPlyLaser.OnStartGame();
    }

    /// <summary>The world stands, and the kit reaches it.</summary>
    public static void OnDidInstantiateWorld(GmSpec spec, float rank)
    {
        GmPlyBulletEmitterDelegate.World = GmWorld.Instance;
        GmPlyBulletEmitterDelegate.AimCondition = GmWorld.Instance.Player.FindNearestEnemyConditionForAim;
    }

    /// <summary>After the world is gone.</summary>
    public static void OnExitGame()
    {
        GmEnemy.OnExitGame();
        GmItem.OnExitGame();
        GmPlyBulletEmitterDelegate.ReleaseInstance();
        GmPlyLaser.OnExitGame();
        GmDemo.ReleaseInstance();
        GmEndlessMode.ReleaseInstance();
        GmMission.ReleaseInstance();
        GmStats.ReleaseInstance();
        GmBombCarrier.ReleaseInstance();
        GmBulletEmitterDelegate.ReleaseInstance();
        ReleaseDrawEntities();
    }

    private static bool HasMissions(ApGameMode mode) =>
        mode == ApGameMode.kTutorial || ApDefinition.IsChapterModeSeries(mode);

    /// <summary>The run through all challenges has a record of its own.</summary>
    private static ulong GetHighScore(GmSpec spec)
    {
        bool isRun = spec.m_is_all && spec.GameMode == ApGameMode.kChallenge;
        ApStage stage = isRun ? ApStage.kAllChallenge : spec.m_stage;
        ApDifficulty difficulty = ApDefinition.HasPlayDataOnEachDifficulty(stage) ? spec.m_difficulty : ApDifficulty.kNum;
        return ApMain.Instance.GetHighScore(stage, difficulty).m_score;
    }

    private static void TakeDrawEntities()
    {
        s_draw_entity_emy_back1 = Take(CmnGameCmnResourceType.kEmyBack1);
        s_draw_entity_emy_back2 = Take(CmnGameCmnResourceType.kEmyBack2);
        s_draw_entity_emy_back1L = Take(CmnGameCmnResourceType.kEmyBack1L);
        s_draw_entity_emy_back2L = Take(CmnGameCmnResourceType.kEmyBack2L);
        s_draw_entity_emy_blt_back = Take(CmnGameCmnResourceType.kEmyBltBack);
        s_draw_entity_emy_laser_back = Take(CmnGameCmnResourceType.kEmyLaserBack);
        s_draw_entity_emy_beam_line_base = CmnDrawEntityBuf.GetDrawEntity(CmnEmyBltResourceType.kBeamBase);
        s_draw_entity_emy_beam_root = CmnDrawEntityBuf.GetDrawEntity(CmnEmyBltResourceType.kBeamRoot);
        s_draw_entity_emy_beam_head = CmnDrawEntityBuf.GetDrawEntity(CmnEmyBltResourceType.kBeamHead);
        s_draw_entity_emy_beam_over = CmnDrawEntityBuf.GetDrawEntity(CmnEmyBltResourceType.kBeamOver);
    }

    private static StgDrawEntity Take(CmnGameCmnResourceType type) =>
        CmnResource.Instance.GetGameCmnDrawEntity(type, isFromPool: true);

    private static void ReleaseDrawEntities()
    {
        StgDrawEntity.SafeTearDown(ref s_draw_entity_emy_back1);
        StgDrawEntity.SafeTearDown(ref s_draw_entity_emy_back2);
        StgDrawEntity.SafeTearDown(ref s_draw_entity_emy_back1L);
        StgDrawEntity.SafeTearDown(ref s_draw_entity_emy_back2L);
        StgDrawEntity.SafeTearDown(ref s_draw_entity_emy_blt_back);
        StgDrawEntity.SafeTearDown(ref s_draw_entity_emy_laser_back);
        StgDrawEntity.SafeTearDown(ref s_draw_entity_emy_beam_line_base);
        StgDrawEntity.SafeTearDown(ref s_draw_entity_emy_beam_root);
        StgDrawEntity.SafeTearDown(ref s_draw_entity_emy_beam_head);
        StgDrawEntity.SafeTearDown(ref s_draw_entity_emy_beam_over);
    }
}
