/*
 * Fills the level manager with scripts and drives it, in one of two ways chosen by m_is_extra. A
 * normal play adds the one level of its stage and lets the manager run it; an endless play adds
 * twelve levels up front and names the next one by index. SetupLevel has to come before
 * StartLevel, and UpdateLevel then follows in frames where world time moves.
 */
namespace Quorvane.Game;

// The scripts that fill the world.
public sealed partial class GmWorld
{
    /// <summary>
    /// The values are handed to the manager as level indexes, so they must match the order in which
    /// AddEndlessLevels adds.
    /// </summary>
    private enum _EndlessModeLevel
    {
        kNovice = 0,
        kEasy = 1,
        kNormal = 2,
        kHard = 3,
        kVeryHard = 4,
        kSettingsNovice = 5,
        kSettingsEasy = 6,
        kSettingsNormal = 7,
        kSettingsHard = 8,
        kSettingsVeryHard = 9,
        kBoss = 10,
        kBonus = 11,
        kNum = 12,
    }

    /// <summary>Once, when the world can be reached as the play's kit.</summary>
    public void SetupLevel()
    {
        if (m_spec.m_is_extra) AddEndlessLevels();
        else m_level_manager.AddLevel(GmLevelSpecData.GetLevelSpec(m_spec.m_stage), GmLevelSpecData.GetFactory(m_spec.m_stage));
        m_level_manager.PreExecuteOnStageChange();
    }

    public void StartLevel()
    {
        if (m_spec.m_is_extra) m_level_manager.StartEndless((int)m_spec.m_difficulty, GmLevelSpecData.GetEndlessFactory());
        else m_level_manager.Start();
    }

    /// <summary>Nothing is left of what was before, and the music is loaded.</summary>
    public bool IsReadyToChangeStage() => m_enemy_array.Count == 0 && m_level_manager.IsReadyToStageChange();

    /// <summary>In the order of <see cref="_EndlessModeLevel"/>.</summary>
    private void AddEndlessLevels()
    {
        // kSettingsNovice is 5, which is also the number of difficulties: the loops fill 0 to 4
        // and 5 to 9, then the boss lands on 10 and the bonus on 11.
        int difficulties = (int)_EndlessModeLevel.kSettingsNovice;
        for (int i = 0; i < difficulties; i++) m_level_manager.AddLevel(GmLevelSpecData.GetEndlessLevelSpec(i), null);
        for (int i = 0; i < difficulties; i++)
            m_level_manager.AddLevel(GmLevelSpecData.GetEndlessSettingsLevelSpec(i), null);
        m_level_manager.AddLevel(GmLevelSpecData.GetEndlessBossLevelSpec(), null);
        m_level_manager.AddLevel(GmLevelSpecData.GetEndlessBonusLevelSpec(), null);
    }

    private void UpdateLevel(float elapsed)
    {
        if (m_spec.m_is_extra) UpdateEndlessLevel(GmEndlessMode.Instance, elapsed);
        else m_level_manager.Update(elapsed);
    }

    /// <summary>How the player does decides what comes next.</summary>
    private void UpdateEndlessLevel(GmEndlessMode mode, float elapsed)
    {
        mode.update(elapsed);
        int difficulty = (int)m_spec.m_difficulty;
        // Boss goes before bonus, bonus before settings, and a plain level is what remains. For
        // difficulty 2 a settings level is 5 + 2 = 7, kSettingsNormal.
        _EndlessModeLevel next = mode.canCreateBoss() ? _EndlessModeLevel.kBoss
            : mode.canCreateBonusLevel() ? _EndlessModeLevel.kBonus
            : mode.canCreateSettingsLevel() ? _EndlessModeLevel.kSettingsNovice + difficulty
            : (_EndlessModeLevel)difficulty;
        bool isBoss = next == _EndlessModeLevel.kBoss;
        // The choice is made anew each frame, but the mode is told of it only when this returns
        // true.
        if (!m_level_manager.UpdateEndless(elapsed, difficulty, GmMain.Instance.Rank, (int)next, isBoss)) return;
        // The level that ended is closed before the next begins, while isBoss and isBonusLevel can
        // still tell which it was.
        if (mode.isBoss()) mode.resetOnBossEnd();
        else if (mode.isBonusLevel()) mode.resetOnBonusLevelEnd();
        if (isBoss) mode.resetOnBossBegin();
        else if (next == _EndlessModeLevel.kBonus) mode.resetOnBonusLevelBegin();
        else if (next >= _EndlessModeLevel.kSettingsNovice) mode.resetOnSettingsLevelBegin();
        if (next is < _EndlessModeLevel.kSettingsNovice or _EndlessModeLevel.kBoss or _EndlessModeLevel.kBonus)
            mode.notifyDidChangeLevel();
        mode.applyDifficultyAndRank();
    }
}
