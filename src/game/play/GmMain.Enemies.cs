/*
 * Turns the reports of enemies and bosses into counters in m_stats, into points and into the state
 * of the boss fight. Enemies outside the destruction rate go to counters of their own when they
 * are created, taken back or destroyed. A fight opens with NotifyBossAppear, gets one
 * NotifyBossDestroy for each grade, and closes in EndBossFight after the last one.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.Game;

// What enemies and bosses report.
public sealed partial class GmMain
{
    private const int kBossMusicFadeFrames = 10;

    /// <summary>
    /// Stays true between the grades of a boss; only the last grade clears it.
    /// </summary>
    private bool m_is_boss;
    private bool m_is_boss_destroyed;

    /// <summary>A boss is present.</summary>
    public bool IsBoss() => m_is_boss;

    /// <summary>The last grade of the boss was destroyed.</summary>
    public bool IsBossDestroyed() => m_is_boss_destroyed;

    public void NotifyCreateEnemy(GmEnemy obj)
    {
        // The same test stands in the reports for leaving and destruction, so an enemy is taken
        // off or counted on the side where it was added.
        if (obj.IsNotCountDestructionRate)
        {
            m_stats.NotifyCreateNotCountDestRateObj();
            return;
        }

        if (obj.IsStageObj) m_stats.NotifyCreateStageObj(obj.IsGround);
        else m_stats.NotifyCreateEnemy(obj.IsGround);
    }

    /// <summary>An enemy left without being there to destroy.</summary>
    public void NotifyTakeBackEnemy(GmEnemy obj)
    {
        if (obj.IsNotCountDestructionRate) m_stats.NotifyTakeBackNotCountDestRateObj();
        else m_stats.NotifyTakeBackEnemy(obj.IsGround);
    }

    public void NotifyEnemyDestroyed(GmEnemy obj, GmStatsDestroyFlag flag)
    {
        // Stands before the early return, so an obstacle outside the destruction rate still counts
        // as an obstacle.
        if (obj.IsObstacle) m_stats.NotifyDestroyObstacle();
        if (obj.IsNotCountDestructionRate)
        {
            m_stats.NotifyDestroyNotCountDestRateObj();
            return;
        }

        if (obj.IsStageObj) m_stats.NotifyDestroyStageObj(obj.IsGround, flag);
        else m_stats.NotifyDestroyEnemy(obj.IsGround, flag);
        // Kind and appearance are counted on top of the general counter, so one enemy can raise
        // several.
        CountDestroyedKind(obj.GetEnemyType());
        switch (obj.GetEnemySpec().m_appearance_type)
        {
            case GmEmyAppearanceType.kGD: m_stats.NotifyDestroyBattleshipEnemy(); break;
            case GmEmyAppearanceType.kF: m_stats.NotifyDestroyLargeEnemy(); break;
        }
    }

    private void CountDestroyedKind(GmEnemyType type)
    {
        switch (type)
        {
            case GmEnemyType.kOG04: m_stats.NotifyDestroyEnemyOG04(); break;
            case GmEnemyType.kOG05: m_stats.NotifyDestroyEnemyOG05(); break;
            case GmEnemyType.kOJ01: m_stats.NotifyDestroyEnemyOJ01(); break;
            // These six types share one counter.
            case GmEnemyType.kGG00 or GmEnemyType.kGG01 or GmEnemyType.kGG04:
            case GmEnemyType.kGH00 or GmEnemyType.kGH01 or GmEnemyType.kGH02:
                m_stats.NotifyDestroyBattleshipParts();
                break;
        }
    }

    public void NotifyBossAppear(StgObject obj)
    {
        m_is_boss = true;
        // A second boss in the same stage must not look destroyed already.
        m_is_boss_destroyed = false;
    }

    /// <summary>Sent for each grade of a boss.</summary>
    public void NotifyBossDestroy(GmEnemy enemy, bool isBgmFade, bool isLastGrade, bool isByBomb)
    {
        // The causes are flags and add up: a bomb during the hyper gives kBomb and kSpark
        // together, any other end gives 0 or one of them.
        GmStatsDestroyFlag cause = isByBomb ? GmStatsDestroyFlag.kBomb : 0;
        if (GmWorld.Instance.Player.IsSpHyper()) cause |= GmStatsDestroyFlag.kSpark;
        m_stats.NotifyDestroyBoss(isLastGrade, cause);
        if (isLastGrade) GmDemo.Instance.BossDestroyed(enemy.GetGlobalPos2f());
        if (isBgmFade && !ApDefinition.Is506_509(m_stage)) FadeBossMusic();
        if (isLastGrade) EndBossFight();
    }

    /// <summary>The music of the extra modes goes on after the boss.</summary>
    private void FadeBossMusic()
    {
        // Here the volume goes to 0 over 10 frames without a stop; the other branch ends the track
        // after the same fade.
        if (m_spec.m_is_extra) VcgSoundMng.FadeBgm(kBossMusicFadeFrames, destVol: 0f);
        else VcgSoundMng.StopBgmWithFadeOut(kBossMusicFadeFrames, isRelease: false);
    }

    private void EndBossFight()
    {
        m_is_boss = false;
        m_is_boss_destroyed = true;
        GmWorld.Instance.Player.IsPlaySpReadySE(false);
        // The clock of the stats stops with the boss, except in the extra modes, where it runs
        // until ReportEnd stops it.
        if (!m_spec.m_is_extra) GmWorld.Instance.Speed.SetUpdatingStatsGameTime(false);
    }

    /// <summary>So that a replay raises the music at the same frame.</summary>
    public void NotifyBossChangePitchFrame(int compressedFrame) => m_replay_misc.change_pitch_frame = compressedFrame;

    /// <summary>The HUD shows the life of the enemy that was hit.</summary>
    public void NotifyAttacked(StgObject obj) => m_hud.SetTargetObject(obj);

    /// <summary>
    /// Contact points are not multiplied: with a multiplier of 50 a shot still brings 3, not 4.
    /// </summary>
    public void NotifyBltContactedEnemy(GmEnemy enemy, BulletObjectBase bullet) => AddScore(kShotContactScore, isMulti: false);

    public void NotifyLaserContactedEnemy(GmEnemy enemy, GmPlyLaser laser) => AddScore(kLaserContactScore, isMulti: false);
}
