/*
 * Sets up and takes down what lives exactly as long as one play. OnStartGame creates the
 * singletons and hands shared draw entities to the enemies and their shots, OnDidInstantiateWorld
 * connects the player's bullet emitters to the finished world, and OnExitGame releases everything
 * again. The calls must come in this order, once per play. Each shared entity passes through
 * Share, which records it in s_shared_entities so that ReleaseDrawEntities can tear it down.
 */
using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

// The moments of a play.
public static partial class GmCallBacks
{
    /// <summary>What all enemies and their shots share.</summary>
    private static readonly List<StgDrawEntity> s_shared_entities = new(10);

    /// <summary>Before the world is made.</summary>
    public static void OnStartGame(GmSpec spec, float rank)
    {
        StgEngine.OnStartGame();
        GmItem.OnStartGame();
        GmVfx.OnStartGame();
        GmDemo.CreateInstance();
        if (spec.m_is_extra)
        {
            // Only extra modes get this instance, and only they use the rank.
            GmEndlessMode.CreateInstance();
            GmEndlessMode.Instance.setInitialRank(rank);
        }
        GmStats.CreateInstance();
        GmStats.Instance.Setup(spec.InitialScore, GetHighScore(spec), ApMain.Instance.AllContinueUsedCount);
        // In modes without missions no instance is created, so GmMission.Instance may be used only
        // after the same check.
        if (ApDefinition.HasMissions(spec.GameMode))
        {
            GmMission.CreateInstance();
            GmMission.Instance.SetMission(spec.m_mission_spec);
        }
        GmBombCarrier.CreateInstance();
        GmBulletEmitterDelegate.CreateInstance();
        GmEnemy.SetEnemySpecLifeIndex(GmEnemy.GetLifeIndex(spec));
        ShareDrawEntities();
        GmPlyBulletEmitterDelegate.CreateInstance();
        GmPlyBlt.OnStartGame();
        GmPlyLaser.OnStartGame();
    }

    /// <summary>The world stands, and the kit reaches it.</summary>
    public static void OnDidInstantiateWorld()
    {
        // Cannot happen in OnStartGame, which runs before there is a world or a player to refer
        // to.
        GmPlyBulletEmitterDelegate.World = GmWorld.Instance;
        // Bound to the player of this world, so it has to be set again for each play.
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
        // Called in every mode, although this instance and the one for missions are created only
        // in some.
        GmEndlessMode.ReleaseInstance();
        GmMission.ReleaseInstance();
        GmStats.ReleaseInstance();
        GmBombCarrier.ReleaseInstance();
        GmBulletEmitterDelegate.ReleaseInstance();
        // Comes last, after the enemies that were given these entities have been shut down.
        ReleaseDrawEntities();
    }

    /// <summary>The run through all challenges has a record of its own.</summary>
    private static ulong GetHighScore(GmSpec spec)
    {
        bool isRun = spec.m_is_all && spec.GameMode == ApGameMode.kChallenge;
        ApStage stage = isRun ? ApStage.kAllChallenge : spec.m_stage;
        // Stages without a record for each difficulty keep a single one, looked up under kNum.
        ApDifficulty difficulty = ApDefinition.HasPlayDataOnEachDifficulty(stage) ? spec.m_difficulty : ApDifficulty.kNum;
        return ApMain.Instance.GetHighScore(stage, difficulty).m_score;
    }

    private static void ShareDrawEntities()
    {
        GmEnemy.OnStartGame(
            GmEnemySpecData.Data, GmEnemyAppSpecData.Data, Share(CmnGameCmnResourceType.kEmyBack1),
            Share(CmnGameCmnResourceType.kEmyBack2), Share(CmnGameCmnResourceType.kEmyBack1L),
            Share(CmnGameCmnResourceType.kEmyBack2L));
        // Fetched once and given to both plain and curved shots, so it is recorded once and torn
        // down once.
        StgDrawEntity waitingShot = Share(CmnGameCmnResourceType.kEmyBltBack);
        GmEmyBlt.OnStartGame(waitingShot);
        GmEmyLaser.OnStartGame(Share(CmnGameCmnResourceType.kEmyLaserBack));
        GmEmyLaserCurve.OnStartGame(waitingShot);
        GmEmyBeam.OnStartGame(
            Share(CmnEmyBltResourceType.kBeamBase), Share(CmnEmyBltResourceType.kBeamRoot),
            Share(CmnEmyBltResourceType.kBeamHead), Share(CmnEmyBltResourceType.kBeamOver));
    }

    private static StgDrawEntity Share(CmnGameCmnResourceType type) =>
        Share(CmnResource.Instance.GetGameCmnDrawEntity(type, isFromPool: true));

    private static StgDrawEntity Share(CmnEmyBltResourceType type) => Share(CmnDrawEntityBuf.GetDrawEntity(type));

    private static StgDrawEntity Share(StgDrawEntity entity)
    {
        // An entity handed out without this entry would not be torn down when the play ends.
        s_shared_entities.Add(entity);
        return entity;
    }

    private static void ReleaseDrawEntities()
    {
        foreach (StgDrawEntity entity in s_shared_entities) entity.TearDown();
        // Without this, the next play's exit would tear down the old entities a second time.
        s_shared_entities.Clear();
    }
}
