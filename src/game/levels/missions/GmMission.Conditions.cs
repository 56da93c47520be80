/*
 * Judges single missions by the statistics in GmStats. UpdateOnEnd, UpdateOnClear and
 * UpdateOnEndTutorial each ask their own predicate here, which answers false for types that are
 * decided at another moment. Decide only sets bits, so such a false never takes back an earlier
 * success, but a wrong true stays until SetMission. FindCount maps a type to its counter and also
 * feeds GetCurCount, so the progress shown and the decision use the same number. GmStats must
 * still exist when any of this runs.
 */
using Quorvane.App;
using Quorvane.Ui;
using static Quorvane.Game.CmnMissionType;

namespace Quorvane.Game;

// When each type of mission is achieved.
public sealed partial class GmMission
{
    private const float kFramesPerSecond = 60f;
    /// <summary>
    /// Statistics give the destruction rate as a fraction with 1 for everything, while goals are
    /// whole percents.
    /// </summary>
    private const float kPercent = 100f;

    /// <summary>
    /// Needs no clear. Types listed here have a condition of their own; the rest fall through to
    /// the comparison of a counter with its goal.
    /// </summary>
    private static bool IsAchievedOnEnd(CmnMissionUnitSpec unit)
    {
        GmStats stats = GmStats.Instance;
        uint goal = unit.m_param_u32[0];
        // The last arm compares an int? with the goal, and a comparison with null is false, so
        // types that count nothing, such as kClear_NoMiss, fail here without being listed. A
        // counter with a goal left at 0 succeeds at once, as 0 >= 0. kClear_DestructionNumLEqual
        // has a counter and must be excluded by hand: with a limit of 30, destroying 40 would
        // otherwise pass. kBoss_AllParts also asks for a destroyed boss, because without one 0
        // parts of 0 would match.
        return unit.m_type switch
        {
            kGeneral_Score => stats.GetScore() >= goal,
            kGeneral_ScoreMulti => stats.GetScoreMulti() >= goal,
            kGeneral_GetHiddenBombItem => stats.GetBombItemCount() >= 1,
            kDestruction_LargeEnemy => stats.GetDestroyLargeEnemyCount() >= 1,
            kBoss_Suicide => stats.GetBossSuicideCount() >= 1,
            kBoss_Destruction_Bomb => stats.GetDestroyBossCountByBomb() >= 1,
            kBoss_AllParts => HasDestroyedBoss(stats) &&
                stats.GetCreateBossBreakablePartsCount() == stats.GetDestroyBossPartsCount(),
            kBoss_Destruction_SparkBomb => stats.GetDestroyBossCountBySparkAndBomb() >= 1,
            kBoss_Boss02Re_NoRespawnIn1 => stats.IsDestroyBoss02Re02NoRespawn(),
            kBoss_Boss02Re_DefeatTriangleAttackOne => stats.GetDefeatBoss02ReTriangleAttack() >= 1,
            kBoss_Boss02Re_DefeatTriangleAttackN => stats.GetDefeatBoss02ReTriangleAttack() >= goal,
            kBoss_Boss02Re_DefeatMiniAtTheSameTime => stats.IsDestroyBoss02ReMiniAtTheSameTime(),
            kUnique_NoMissNoBombStayAgainstM03 => stats.GetRepeatTimeNoMissNoBombSec() >= goal,
            kUnique_DefeatBoss => HasDestroyedBoss(stats),
            kClear_DestructionNumLEqual => false, // counted, but as a limit
            _ => FindCount(stats, unit.m_type) >= GetGoalCount(unit),
        };
    }

    /// <summary>
    /// Assumes that the stage was cleared and does not check it; kClear is simply true. The caller
    /// must run it only then.
    /// </summary>
    private static bool IsAchievedOnClear(CmnMissionUnitSpec unit)
    {
        GmStats stats = GmStats.Instance;
        uint goal = unit.m_param_u32[0];
        bool noMiss = stats.GetPlayerDeadCount() == 0;
        // Automatic bombs count as bombs too, so one of them spoils each mission without bombs.
        bool noBomb = stats.GetUseBombCount() + stats.GetUseAutoBombCount() == 0;
        bool noSp = stats.GetUseSpCount() == 0;
        // Goals are inclusive. kClear_Destruction compares the exact rate, so 79.9 percent misses
        // a goal of 80, whereas the upper limits for rate and time go by the displayed digits.
        // kClear_BombStock wants exactly the goal, not at least that many. kClear_DestroyAllGround
        // also holds when no ground object was created, as 0 equals 0.
        return unit.m_type switch
        {
            kClear or kTutorial_End => true,
            kClear_NoMiss => noMiss,
            kClear_NoBomb => noBomb,
            kClear_NoMissNoBomb => noMiss && noBomb,
            kClear_NoSp => noSp,
            kClear_NoMissNoSp => noMiss && noSp,
            kClear_NoBombNoSp => noBomb && noSp,
            kClear_NoMissNoBombNoSp => noMiss && noBomb && noSp,
            kClear_NoMiss_NoKill => noMiss && stats.GetDestroyObjCountAll() == 0,
            kClear_Destruction => stats.GetDestructionRate() * kPercent >= goal,
            kClear_DestructionLEqual => IsShownRateWithin(stats, goal),
            kClear_Destruction100 or kClear_Destruction100Parts => stats.GetDestructionRate() == 1f,
            kClear_DestructionNumLEqual => stats.GetDestructionCount() <= goal,
            kClear_Time => IsShownTimeWithin(stats, goal),
            kClear_NoMiss_Time => noMiss && IsShownTimeWithin(stats, goal),
            kClear_NoBomb_Time => noBomb && IsShownTimeWithin(stats, goal),
            kClear_DestroyAllGround => stats.GetDestroyGroundObjCountAll() == stats.GetCreateGroundObjCountAll(),
            kClear_BombStock => stats.GetBombStockAtEnd() == goal,
            kClear_NoMissNoBomb_Laser => noMiss && noBomb && IsAlone(stats, ApPlayerType.kLaser),
            kClear_NoMissNoBomb_Wide => noMiss && noBomb && IsAlone(stats, ApPlayerType.kWide),
            kUnique_DefeatBoss_NoMiss => noMiss && HasDestroyedBoss(stats),
            _ => false,
        };
    }

    /// <summary>
    /// Not static like the other two, because the automatic collection is no statistic but a flag
    /// that NotifyAutoCollectItems sets on this instance.
    /// </summary>
    private bool IsAchievedInTutorial(CmnMissionType type)
    {
        GmStats stats = GmStats.Instance;
        // One use is enough, and the mission's goal parameter is not looked at. kTutorial_End is
        // missing here because IsAchievedOnClear grants it.
        return type switch
        {
            kTutorial_SwitchPlyType => stats.GetSwitchPlyTypeCount() >= 1,
            kTutorial_AutoCollect => m_achieved_auto_collect_items,
            kTutorial_Use_Spark => stats.GetUseSpCount(GmPlySpecialType.kHyper) >= 1,
            kTutorial_Use_Barrier => stats.GetUseSpCount(GmPlySpecialType.kBarrier) >= 1,
            kTutorial_Use_HomingLaser => stats.GetUseSpCount(GmPlySpecialType.kHomingLaser) >= 1,
            kTutorial_Use_Blade => stats.GetUseSpCount(GmPlySpecialType.kBlade) >= 1,
            kTutorial_Use_Time => stats.GetUseSpCount(GmPlySpecialType.kTime) >= 1,
            kTutorial_Use_Decoy => stats.GetUseSpCount(GmPlySpecialType.kDecoy) >= 1,
            _ => false,
        };
    }

    /// <summary>None for a type that counts nothing.</summary>
    private static int? FindCount(GmStats stats, CmnMissionType type) => type switch
    {
        kGeneral_Item => stats.GetItemCountAll(),
        kGeneral_BombOne or kGeneral_BombN => stats.GetUseBombCount(),
        kGeneral_Cancel => stats.GetBulletCancelCountAll(),
        kGeneral_CancelByBomb => stats.GetBulletCancelCountByBomb(),
        kGeneral_NoControl => ToSeconds(stats.GetNoControlFrame()),
        kGeneral_NoMove => ToSeconds(stats.GetNoMoveFrame()),
        kClear_DestructionNumLEqual or kDestruction => stats.GetDestructionCount(),
        kDestruction_BombOne or kDestruction_BombN => stats.GetDestroyCountByBomb(),
        kDestruction_AutoBomb => stats.GetDestroyCountByAutoBomb(),
        kDestruction_Obstacle => stats.GetDestroyObstacleCount(),
        kDestruction_OG04 => stats.GetDestroyEnemyOG04Count(),
        kDestruction_OG05 => stats.GetDestroyEnemyOG05Count(),
        kDestruction_BattleshipOne or kDestruction_BattleshipN => stats.GetDestroyBattleshipEnemyCount(),
        kDestruction_BattleshipPartsAll => stats.GetDestroyBattleshipPartsCount(),
        kBoss_Boss04Re_NoControl => ToSeconds(stats.GetNoControlFrameInBoss04Re()),
        kSp_Use => stats.GetUseSpCount(),
        kSp_Spark_Use => stats.GetUseSpCount(GmPlySpecialType.kHyper),
        kSp_Spark_DestructionOne or kSp_Spark_DestructionN => stats.GetDestroyCountBySpark(),
        kSp_Spark_BombDestruction => stats.GetDestroyCountBySparkAndBomb(),
        kSp_Barrier_Cancel => stats.GetBulletCancelCountByBarrier(),
        kSp_Blade_Cancel => stats.GetBulletCancelCountByBlade(),
        kSp_Blade_Destruction => stats.GetDestroyCountByBlade(),
        kSp_HLaser_Destruction => stats.GetDestroyCountByHomingLaser(),
        kSp_Time_Destruction => stats.GetDestroyCountByTime(),
        kSp_Spark_HLaser_Destruction => stats.GetDestroyCountBySparkAndHomingLaser(),
        kSp_Spark_Blade_Destruction => stats.GetDestroyCountBySparkAndBlade(),
        kSp_Spark_Extra_Destruction => stats.GetDestroyCountBySparkAndExtra(),
        kSp_Spark_Time_Destruction => stats.GetDestroyCountBySparkAndTime(),
        kUnique_DestructionAll_OJ01 => stats.GetDestroyEnemyOJ01Count(),
        _ => null,
    };

    /// <summary>
    /// Drops the fraction, so a goal of 10 seconds needs the full 600 frames; 599 frames still
    /// count as 9.
    /// </summary>
    private static int ToSeconds(float frames) => (int)(frames / kFramesPerSecond);

    private static bool HasDestroyedBoss(GmStats stats) => stats.GetDestroyLastGradeBossCount() >= 1;

    /// <summary>
    /// The first player has the given type and the second place is empty, so a play for two never
    /// qualifies.
    /// </summary>
    private static bool IsAlone(GmStats stats, ApPlayerType type) =>
        stats.GetPlayerType(0) == type && stats.GetPlayerType(1) == ApPlayerType.kNone;

    // The player can trust the digits on the screen: 40"00 keeps a limit of 40 seconds, whatever hides behind the zeros.

    private static bool IsShownRateWithin(GmStats stats, uint limit)
    {
        CmnAppearance.GetDestructionRateDecimal(stats.GetDestructionRate() * kPercent, out int percent, out int tenths);
        // Any displayed tenth counts as a whole percent more, which rounds up: with a limit of 50,
        // a shown 50.0 passes as 50 and 50.1 fails as 51. Digits too small to be displayed do no
        // harm.
        return percent + (tenths != 0 ? 1 : 0) <= limit;
    }

    private static bool IsShownTimeWithin(GmStats stats, uint limit)
    {
        CmnAppearance.GetElapsedGameTimeDecimal(stats.GetElapsedGameTime(), out int seconds, out int hundredths);
        // The same rounding for time: with a limit of 40, 40"00 passes and 40"01 counts as 41 and
        // fails.
        return seconds + (hundredths != 0 ? 1 : 0) <= limit;
    }
}
