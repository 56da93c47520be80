/*
 * Follows one mission at a time from its start to the change of level after it. StartMission,
 * called when a step is explained, notes the type and the count to start from; UpdateMission then
 * compares CountDeeds with Goal at each call. When the goal is reached, AchievedMission starts a
 * countdown, during which IsWaiting holds and "GOOD!" is shown, and at its end UpdateMission moves
 * the level on.
 */
using Quorvane.Audio;
using Quorvane.Game;
using Quorvane.Stg;
using static Quorvane.Menu.MnTutorial._MissionType;

namespace Quorvane.Menu;

// What the player is asked to do, and whether it is done.
public sealed partial class MnTutorial
{
    private const float kMissionResultDispTime = 180;
    private const int kDone = 1;

    /// <summary>
    /// Keeps its value after the mission is done or sent back, so it means an open mission only
    /// together with kTrying.
    /// </summary>
    private _MissionType m_mission_type;
    private _MissionState m_mission_state;
    private bool m_mission_start_se; // still to be played
    /// <summary>
    /// What CountDeeds gave at the start, or 0 where the whole play counts.
    /// </summary>
    private int m_count_start;
    private float m_move_distance;
    private float m_mission_result_disp_count;

    internal enum _MissionType
    {
        kNone,
        kMoveShip,
        kDestroyEnemy,
        kUseBomb,
        kCancelByBomb,
        kDestroyByBomb,
        kAutoCollect,
        kSwitchPlyType,
        kUseSpark,
        kUseSparkN,
        kSparkDestruction,
        kUseBarrier,
        kBarrierCancel,
        kUseHLaser,
        kHLaserDestruction,
        kUseBlade,
        kBladeCancel,
        kUseTime,
        kTimeDestruction,
        kUseDecoy,
    }

    /// <summary>
    /// StartMission leads to kTrying, or to kNone for a step without a mission; AchievedMission
    /// leads on to kAchieved, which stays after the countdown until another step or a repeat.
    /// </summary>
    private enum _MissionState
    {
        kNone,
        kTrying,
        kAchieved,
    }

    /// <summary>None unless the player is still to do it.</summary>
    internal _MissionType Mission => m_mission_state == _MissionState.kTrying ? m_mission_type : kNone;

    /// <summary>What the player needs for a mission.</summary>
    internal static MnControl GetControl(_MissionType mission) => mission switch
    {
        kNone or kAutoCollect => MnControl.kNone,
        kMoveShip => MnControl.kMove,
        kDestroyEnemy => MnControl.kShot,
        kUseBomb or kCancelByBomb or kDestroyByBomb => MnControl.kBomb,
        kSwitchPlyType or kUseHLaser or kHLaserDestruction or kUseBlade or kBladeCancel => MnControl.kSwitch,
        _ => MnControl.kSpecial,
    };

    /// <summary>Of these the whole play counts, so that nobody repeats what was done already.</summary>
    private bool IsTotal => m_mission_type is
        kUseBomb or kCancelByBomb or kAutoCollect or kSwitchPlyType or kBarrierCancel or kBladeCancel;

    /// <summary>
    /// In the unit that CountDeeds gives for the same type: distance for kMoveShip, otherwise a
    /// number of deeds or a plain yes.
    /// </summary>
    private int Goal => m_mission_type switch
    {
        kMoveShip => 500,
        kDestroyEnemy => 8,
        kCancelByBomb => 51,
        kDestroyByBomb or kSwitchPlyType or kHLaserDestruction or kTimeDestruction => 3,
        kUseSparkN => 2,
        kSparkDestruction => 5,
        kBarrierCancel or kBladeCancel => 10,
        _ => kDone,
    };

    private static GmPlayer Player => GmWorld.Instance.Player;

    private void StartMission(_MissionType type)
    {
        m_mission_type = type;
        m_mission_state = type == kNone ? _MissionState.kNone : _MissionState.kTrying;
        m_mission_start_se = true;
        m_move_distance = 0;
        // Has to come last, since IsTotal and CountDeeds read the type and the distance set above.
        // With 20 enemies already destroyed, kDestroyEnemy is done at 28; kSwitchPlyType starts
        // from 0, so two earlier switches leave one to do. kUseBomb must start from 0 too: it
        // counts a state of 0 or 1, and starting from 1 it could never gain the 1 it needs.
        m_count_start = IsTotal ? 0 : CountDeeds();
    }

    private void UpdateMission()
    {
        // Counts 180 calls after the one that achieved the mission. At 0 IsWaiting turns false, so
        // the level is moved on only once.
        if (IsWaiting() && --m_mission_result_disp_count <= 0) ChangeLevel(1); // who is quick needn't use up the time
        if (m_mission_state != _MissionState.kTrying) return;
        // Played at the first update of an open mission, not when StartMission runs.
        if (m_mission_start_se) CmnSound.PlayTransposeSe(CmnSeType.kBombCarrierAppear, transpose: -1, timerMax: 0);
        m_mission_start_se = false;
        m_move_distance += Player.GetMove().Length();
        if (CountDeeds() - m_count_start >= Goal) AchievedMission();
    }

    private void AchievedMission()
    {
        m_mission_state = _MissionState.kAchieved;
        m_mission_result_disp_count = kMissionResultDispTime;
        Player.EndInvincibleInDemo(kMissionResultDispTime); // nothing spoils the moment
        // Done here because this mission is judged by the player's state, not by a count in the
        // statistics.
        if (m_mission_type == kAutoCollect) GmMission.Instance?.NotifyAutoCollectItems();
        CmnSound.PlayTransposeSe(CmnSeType.kBombAppear, transpose: -1, timerMax: 0);
        ShowGood();
    }

    /// <summary>
    /// Gives the present total for the mission's type, not the gain since its start; UpdateMission
    /// takes off the starting count. A type without a line here gives 0 and so never reaches its
    /// goal, which is at least 1.
    /// </summary>
    private int CountDeeds()
    {
        GmStats stats = GmStats.Instance;
        return m_mission_type switch
        {
            kMoveShip => (int)m_move_distance,
            kDestroyEnemy => stats.GetDestructionCount(),
            kUseBomb => Player.IsBombing() ? kDone : 0,
            kCancelByBomb => stats.GetBulletCancelCountByBomb(),
            kDestroyByBomb => stats.GetDestroyCountByBomb(),
            kAutoCollect => Player.IsCharge && StgKit.GetItemNum() > 0 ? kDone : 0,
            kSwitchPlyType => stats.GetSwitchPlyTypeCount(),
            kUseSpark or kUseSparkN => stats.GetUseSpCount(GmPlySpecialType.kHyper),
            kSparkDestruction => stats.GetDestroyCountBySpark(),
            kUseBarrier => stats.GetUseSpCount(GmPlySpecialType.kBarrier),
            kBarrierCancel => stats.GetBulletCancelCountByBarrier(),
            kUseHLaser => stats.GetUseSpCount(GmPlySpecialType.kHomingLaser),
            kHLaserDestruction => stats.GetDestroyCountByHomingLaser(),
            kUseBlade => stats.GetUseSpCount(GmPlySpecialType.kBlade),
            kBladeCancel => stats.GetBulletCancelCountByBlade(),
            kUseTime => stats.GetUseSpCount(GmPlySpecialType.kTime),
            kTimeDestruction => stats.GetDestroyCountByTime(),
            kUseDecoy => stats.GetUseSpCount(GmPlySpecialType.kDecoy),
            _ => 0,
        };
    }
}
