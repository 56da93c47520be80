/*
 * Builds a play from its spec: pools, graphics and tasks first, then stats, bullets, sound, world
 * and HUD. SetupWithSpec drives the order and leaves the play in kWaitStart. Rank, difficulty and
 * the count of extra lives are derived from the spec before anything is created, as OnStartGame
 * and the bullet engine receive them. The world is equipped with what the spec carries over, and
 * the HUD comes after it because it reads the player.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Game;

// From the spec to a play that waits for its start. The order matters: each part asks those before it.
public sealed partial class GmMain
{
    /// <summary>
    /// The lowest difficulty at which the true boss can come.
    /// </summary>
    private const ApDifficulty kTrueBossDifficulty = ApDifficulty.kNormal;

    /// <summary>Rank by difficulty.</summary>
    private static readonly float[] kRankTable = [0.25f, 0.25f, 0.5f, 0.5f, 1f];

    // What hangs in the sky: the sphere over the stairs, and the sun of each true chapter
    private static readonly Color4f s_sphere = new(1f, 0.64f, 0.36f, 1f);
    /// <summary>
    /// Indexed by chapter from 0, so a further true chapter needs a further colour here.
    /// </summary>
    private static readonly Color4f[] s_suns =
        [new(1f, 0.58f, 0.2f, 1f), new(0.88f, 0.94f, 0.3f, 1f), new(0.7f, 0.6f, 1f, 1f), new(0.72f, 0.9f, 1f, 1f), new(1f, 0.32f, 0.16f, 1f)];

    private StgDrawEntity? m_draw_entity_poly_sprite;

    /// <summary>
    /// m_spec must be set first, since ExtendScoreEvery and GetDifficultyMask read the difficulty
    /// from it.
    /// </summary>
    private void SetupWithSpec(GmSpec spec)
    {
        m_spec = spec;
        m_stage = spec.m_stage;
        m_sys_flag = SysFlag.kWaitStart;
        m_continue_rest = spec.m_continue_count;
        // Lives already earned in earlier stages are not given again. If a life came every 1000
        // points, a start at 2500 would give a count of 2 and the next life at 3000.
        m_score_extend_count = (int)(spec.InitialScore / ExtendScoreEvery);
        m_rank = DecideRank(spec);
        // Takes a run through all stages, enough difficulty and the last challenge stage;
        // DecideGameEndType then counts stage objects as enemies too.
        IsTrueBoss = spec.m_is_all && spec.m_difficulty >= kTrueBossDifficulty &&
            spec.m_stage == ApDefinition.GetLastStage(ApGameMode.kChallenge);

        CmnPool.SetupGame();
        CreateGraphics();
        AddTasks();
        GmCallBacks.OnStartGame(spec, m_rank);
        m_stats = GmStats.Instance;
        BulletEngine.PrepareSystem(GetDifficultyMask());
        CreateSound();
        CreateWorld();
        CreateHud();
        GmWorld.Instance.Player.Input.SetReplay(IsPlayingReplay);
    }

    private static float DecideRank(GmSpec spec)
    {
        if (!spec.m_is_extra) return kRankTable[(int)spec.m_difficulty];
        // The clamped rank is also written back to the spec, so later readers see a value from 0
        // to 1.
        return spec.m_initial_rank = VclMath.Clamp(spec.m_initial_rank, 0f, 1f);
    }

    /// <summary>
    /// One bit for each difficulty: the value 3 gives 8.
    /// </summary>
    private uint GetDifficultyMask() => 1u << (int)m_spec.m_difficulty;

    private void CreateGraphics()
    {
        VcgGraphics.SetDefaultTextureFilter(VcgTextureFilter.kLinear);
        VcgGraphics.SetDefaultTextureWrap(VcgTextureWrap.kClamp);
        CreateRenderTargets();

        CmnResource resource = CmnResource.Instance;
        resource.LoadPolySpriteData();
        // Has to follow LoadPolySpriteData and precede SetupSystem, which receives this entity.
        m_draw_entity_poly_sprite = resource.GetGameCmnDrawEntity(CmnGameCmnResourceType.kPolySprite, isFromPool: true);
        GePolySprite.SetupSystem(VcgBlendMode.kAdd, VcgBlendMode.kAdd, VcgBlendMode.kNormal, m_draw_entity_poly_sprite);
        SysGraphicsController.SetupSystem();
        SysGraphicsController.ApplyGraphicsQuality(ApMain.Instance.GraphicsQuality);
        SetupTempColors();
    }

    private void CreateSound()
    {
        m_sound = new GmSound();
        CmnSound.ResetTranspose();
    }

    private void CreateWorld()
    {
        GmWorld.CreateInstance();
        GmWorld world = GmWorld.Instance;
        // StgKit gets this world before the level is set up, so calls made from there on reach the
        // new world.
        StgKit.Imp = new GmWorldKit(world);
        GmCallBacks.OnDidInstantiateWorld();
        world.SetupLevel();
        EquipPlayer(world.Player);
        ColorIcosphere(world.Stage.Stage3D);
    }

    /// <summary>What the ship brings along from earlier stages of the run.</summary>
    private void EquipPlayer(GmPlayer player)
    {
        // A negative number of lives or bombs leaves the ship's own value. Bombs become gauge, so
        // 2 are stored as 200, and GetBombStock reads them back as 2.
        if (m_spec.m_initial_rest >= 0) player.ResetRest(m_spec.m_initial_rest);
        if (m_spec.m_initial_bomb >= 0) player.SetBombGauge(m_spec.m_initial_bomb * kBombGaugePerBomb);
        bool isShieldShip = Array.IndexOf(m_spec.m_player_type, ApPlayerType.kShield) >= 0;
        // The shield ship's bonus counts only in the stage where the run began; later a shield
        // must be carried over.
        bool isFreshShield = m_stage == m_spec.m_start_stage && player.PlyParam.m_bomb_shield_plus && isShieldShip;
        // Raises the count to at least 1 and keeps a higher one.
        if (m_spec.m_initial_shield || isFreshShield) player.m_shield_count = Math.Max(player.m_shield_count, 1);
    }

    private void ColorIcosphere(GmStage3D stage3D) => stage3D.SetCubeArtIcosphereColor(
        m_spec.GameMode == ApGameMode.kTrueChapter ? s_suns[ApDefinition.GetChapterFromStage(m_stage)] : s_sphere);

    /// <summary>The last stage of the chapters, true or not.</summary>
    private bool IsEndOfChapters =>
        m_stage == ApDefinition.GetLastStage(ApGameMode.kChapter) ||
        m_stage == ApDefinition.GetLastStage(ApGameMode.kTrueChapter);
}
