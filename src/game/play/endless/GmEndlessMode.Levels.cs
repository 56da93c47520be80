/*
 * Decides when a boss, a bonus level or a settings level may come next. Each has a flag that
 * allows it: a timer and a chance raise the boss's, the start of a boss raises the bonus's, and a
 * count of levels raises the one for settings. The matching begin method lowers the flag again,
 * and for boss and bonus a second flag stays up until the end method is called.
 */
using Quorvane.Audio;

namespace Quorvane.Game;

// What may come next. The draws are not part of a replay, which the extra modes don't have.
public sealed partial class GmEndlessMode
{
    private const float kBossWaitMin = 7200f;
    private const float kBossWaitMax = 9000f;
    private const float kBossChance = 0.1f;
    private const int kSettingsWaitMin = 3;
    private const int kSettingsWaitMax = 7;
    private const int kMusicFadeFrames = 180;

    private float m_boss_wait = DrawBossWait();
    private bool m_can_create_boss;
    private bool m_is_boss;
    private bool m_can_create_bonus;
    private bool m_is_bonus;
    private bool m_can_create_settings;
    private int m_wait_level_for_settings = DrawSettingsWait();
    private uint m_level_count;

    /// <summary>Levels passed.</summary>
    public uint getLevels() => m_level_count;

    public bool canCreateBoss() => m_can_create_boss;

    public bool isBoss() => m_is_boss;

    public bool canCreateBonusLevel() => m_can_create_bonus;

    public bool isBonusLevel() => m_is_bonus;

    public bool canCreateSettingsLevel() => m_can_create_settings;

    public void resetOnBossBegin()
    {
        m_can_create_boss = false;
        m_is_boss = true;
        m_can_create_bonus = true;
    }

    /// <summary>A breath for the player: everything eases off, and the music comes back.</summary>
    public void resetOnBossEnd()
    {
        const double rankRateMin = 0.6;
        const double rankRateMax = 0.95;
        m_is_boss = false;
        m_boss_wait = DrawBossWait();
        // The higher the best rank so far, the less is lost: the request keeps 60% at a top rank
        // of 0 and 95% at 1.
        m_rank_req *= Lerp(rankRateMin, rankRateMax, m_top_rank);
        // Only speed above 1 is cut: 2 falls to 1.5, 1.5 to 1.3125, and 1 stays.
        m_game_speed *= Lerp(1, kSpeedRateByBoss, m_game_speed - 1);
        GmWorld.Instance.Player.EndInvincibleInDemo(-1f);
        GmWorld.Instance.SetEnableCameraNoShake(true);
        VcgSoundMng.FadeBgm(kMusicFadeFrames, destVol: 1f);
    }

    public void resetOnBonusLevelBegin()
    {
        m_can_create_bonus = false;
        m_is_bonus = true;
    }

    public void resetOnBonusLevelEnd() => m_is_bonus = false;

    public void resetOnSettingsLevelBegin()
    {
        m_can_create_settings = false;
        m_wait_level_for_settings = DrawSettingsWait();
    }

    public void notifyDidChangeLevel()
    {
        m_level_count++;
        // With a wait of 3 the third level change raises the flag. The count then runs on below
        // zero until a settings level begins and draws a new wait.
        if (--m_wait_level_for_settings <= 0) m_can_create_settings = true;
    }

    private void UpdateBossWait(float elapsed)
    {
        if (m_can_create_boss || m_is_boss) return;
        if (m_boss_wait > 0f) m_boss_wait -= elapsed;
        // Once the wait is over, each update rolls again until one roll is below 0.1. A new wait
        // is drawn only when the boss ends.
        if (m_boss_wait <= 0f) m_can_create_boss = VclRandom.Randf() < kBossChance;
    }

    private static float DrawBossWait() => VclRandom.RandfBound(kBossWaitMin, kBossWaitMax);

    private static int DrawSettingsWait() => VclRandom.RandiBound(kSettingsWaitMin, kSettingsWaitMax);
}
