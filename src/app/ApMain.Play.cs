using Quorvane.Framework;
using Quorvane.Game;

namespace Quorvane.App;

// From the settings to a play, and from one play of a run to the next.
public partial class ApMain
{
    private const int kLastRunIndex = 4;

    private RunState m_run = RunState.Fresh;

    /// <summary>For plays that bring their own ships. What the player chose stays untouched, whatever happens meanwhile.</summary>
    public (ApPlayerType First, ApPlayerType Second)? ShipsOfNextPlay { get; set; }

    /// <summary>Makes the next play, which then waits for its start. Does nothing while a play exists.</summary>
    public void PrepareForGame()
    {
        if (GmMain.Instance != null) return;
        GmSpec spec = CreateGameSpec();
        VcgGraphics.LoadPendingTextures(); // none may be missing when it is first drawn
        GmMain.CreateInstanceWithSpec(spec);
        GC.Collect(); // else what loading left behind is cleared away in the middle of the play
    }

    /// <summary>What the next play will start from.</summary>
    public GmSpec CreateGameSpec() => ReplayMode == StgReplayMode.kPlaying ? CreateReplaySpec() : CreateSpec();

    private GmSpec CreateSpec()
    {
        bool isAll = StartStage == ApStage.kAllChallenge;
        var spec = new GmSpec
        {
            m_replay_mode = ReplayMode,
            m_is_use_auto_bomb = IsUseAutoBomb,
            m_difficulty = Difficulty,
            m_game_mode = GameMode,
            m_is_all = isAll,
            m_stage_index = isAll ? m_run.StageIndex : 0,
            m_stage = isAll ? ApStage.kFirst_Challenge + m_run.StageIndex : StartStage,
            m_start_stage = isAll ? ApStage.kFirst_Challenge : StartStage,
        };
        (isAll ? m_run : RunState.Fresh).CopyTo(spec);
        FillFromStage(spec);
        if (spec.m_is_extra) spec.m_initial_rank = InitialRank / 100f;

        (spec.m_player_type[0], spec.m_player_type[1]) = ShipsOfNextPlay ?? (GetSelectedPlayerType(0), GetSelectedPlayerType(1));
        if (spec.m_player_type[0] == ApPlayerType.kNone) spec.m_player_type[0] = ApPlayerType.kLaser;
        SetSpType(spec);
        if (GameMode == ApGameMode.kTutorial) FitToTutorial(spec);

        if (ReplayMode == StgReplayMode.kRecording)
        {
            spec.m_replay = m_replay;
            if (spec.m_stage_index == 0) m_replay.SetupRecording(spec, IsMoveFilter, m_keyConfig.m_shot_with_slow);
        }
        return spec;
    }

    /// <summary>A replay brings its own ships and settings; the player's choices stay as they are.</summary>
    private GmSpec CreateReplaySpec()
    {
        GmSpec spec = m_replay.CreateSpec(m_run.StageIndex);
        FillFromStage(spec);
        return spec;
    }

    private static void FillFromStage(GmSpec spec)
    {
        spec.m_is_extra = ApDefinition.IsExtraStage(spec.m_stage);
        spec.m_continue_count = spec.m_is_extra ? 1 : 0;
        spec.m_mission_spec = ApDefinition.HasMissions(spec.m_game_mode) ? CmnMissionSpec.GetLevelSpec((int)spec.m_stage) : null;
    }

    /// <summary>A tutorial offers only the special that it teaches, and a second ship only where that is needed.</summary>
    private static void FitToTutorial(GmSpec spec)
    {
        Array.Fill(spec.m_sp_type, GmPlySpecialType.kNone);
        GmPlySpecialType special = GetTutorialSpType(spec.m_stage);
        int slot = special switch
        {
            GmPlySpecialType.kHomingLaser => 0,
            GmPlySpecialType.kBlade => 1,
            _ => 2,
        };
        spec.m_sp_type[slot] = special;
        bool needsSecondShip = GetTutorialNumber(spec.m_stage) is 4 or 7 or 8;
        if (!needsSecondShip) spec.m_player_type[1] = ApPlayerType.kNone;
    }

    /// <summary>Appends the music of the next play.</summary>
    public void GetGameBgmFileNameList(List<string> list) => GmSound.GetBgmFnameInStage(
        StartStage == ApStage.kAllChallenge ? ApStage.kFirst_Challenge + m_run.StageIndex : StartStage, list);

    /// <summary>Carries the ship's state to the next stage of the run through all challenges.</summary>
    public void SetInterimReport(ulong score, int rest, int bomb, bool shield, int plyTypeIndex) => m_run = new RunState(
        Math.Min(m_run.StageIndex + 1, kLastRunIndex), score, rest, bomb, shield, plyTypeIndex is 0 or 1 ? plyTypeIndex : 0);

    /// <summary>Starts the run through all challenges anew.</summary>
    public void ResetAllProgress()
    {
        AllContinueUsedCount = 0;
        m_run = RunState.Fresh;
    }

    /// <summary>What a run over several stages carries from one to the next. -1 keeps the ship's own number.</summary>
    private readonly record struct RunState(int StageIndex, ulong Score, int Rest, int Bomb, bool Shield, int PlyTypeIndex)
    {
        public static readonly RunState Fresh = new(0, 0, -1, -1, false, 0);

        public void CopyTo(GmSpec spec)
        {
            spec.InitialScore = Score;
            spec.m_initial_rest = Rest;
            spec.m_initial_bomb = Bomb;
            spec.m_initial_shield = Shield;
            spec.m_initial_ply_type_index = PlyTypeIndex;
        }
    }
}
