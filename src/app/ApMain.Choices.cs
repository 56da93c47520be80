using Quorvane.Game;

namespace Quorvane.App;

// What the player chose for the next plays, kept from run to run.
public partial class ApMain
{
    private ApKeyConfig m_keyConfig = ApKeyConfig.Default;

    /// <summary>The buttons. While a replay plays, those of the replay decide whether the shot button slows the ship.</summary>
    public ApKeyConfig KeyConfig
    {
        get
        {
            ApKeyConfig keys = m_keyConfig;
            if (IsReplayPlaying) keys.m_shot_with_slow = m_replay.Head.m_is_shot_with_slow != 0;
            return keys;
        }
        set => m_keyConfig = value;
    }

    /// <summary>Smooths the ship's movement. It changes the ship's path, so a replay brings its own.</summary>
    public bool IsMoveFilter
    {
        get => IsReplayPlaying ? m_replay.Head.m_is_move_filter != 0 : Settings.m_is_move_filter != 0;
        set => Settings.m_is_move_filter = ToByte(value);
    }

    public bool IsAutoBombInSave
    {
        get => Settings.m_is_auto_bomb != 0;
        set => Settings.m_is_auto_bomb = ToByte(value);
    }

    public ApDifficulty ChapterDifficultyInSave
    {
        get => (ApDifficulty)Settings.m_chapter_difficulty;
        set => Settings.m_chapter_difficulty = (byte)value;
    }

    public ApDifficulty ChallengeDifficultyInSave
    {
        get => (ApDifficulty)Settings.m_challenge_difficulty;
        set => Settings.m_challenge_difficulty = (byte)value;
    }

    public int InitialRankInSave
    {
        get => Settings.m_initial_rank;
        set => Settings.m_initial_rank = (byte)value;
    }

    /// <summary>The ship that the levelling screen showed last.</summary>
    public ApPlayerType LevelUpPlyType
    {
        get => (ApPlayerType)Settings.m_level_up_ply_type;
        set => Settings.m_level_up_ply_type = (byte)value;
    }

    public ApPlayerType GetSelectedPlayerType(int slot)
    {
        int type = Settings.m_player_type[slot];
        return type is >= -1 and <= (int)ApPlayerType.kSearch ? (ApPlayerType)type : 0;
    }

    /// <summary>A lone ship moves to the first slot, and the same ship twice leaves the second one empty.</summary>
    public void SetPlayerType(ApPlayerType first, ApPlayerType second)
    {
        if (first == ApPlayerType.kNone) (first, second) = (second, ApPlayerType.kNone);
        if (second == first) second = ApPlayerType.kNone;
        Settings.m_player_type[0] = (sbyte)first;
        Settings.m_player_type[1] = (sbyte)second;
    }

    public ApSpSelectableType GetSelectedSpType(int slot)
    {
        int type = Settings.m_sp_type[slot];
        return type is >= -1 and < (int)ApSpSelectableType.kNum ? (ApSpSelectableType)type : 0;
    }

    /// <summary>The same special twice leaves the second slot empty. A lone one stays in its slot.</summary>
    public void SetSpType(ApSpSelectableType first, ApSpSelectableType second)
    {
        if (second == first) second = ApSpSelectableType.kNone;
        Settings.m_sp_type[0] = (sbyte)first;
        Settings.m_sp_type[1] = (sbyte)second;
    }

    /// <summary>Fills the four slots of a play: two specials that come with levelling, and the two that were chosen.</summary>
    public void SetSpType(GmSpec spec)
    {
        spec.m_sp_type[0] = WhenUnlocked(GmPlySpecialType.kHomingLaser);
        spec.m_sp_type[1] = WhenUnlocked(GmPlySpecialType.kBlade);
        spec.m_sp_type[2] = ApDefinition.GetSpType(GetSelectedSpType(0));
        spec.m_sp_type[3] = ApDefinition.GetSpType(GetSelectedSpType(1));
    }

    private static GmPlySpecialType WhenUnlocked(GmPlySpecialType type) =>
        CmnLvUp.Instance.IsUnlockedSp(type) ? type : GmPlySpecialType.kNone;
}
