/*
 * Turns the settings of a play and the levels of the items into one GmPlyParam. GetPlyParam copies
 * the chosen ships and specials, then lets the game mode decide how the rest is filled: fixed
 * values for the tutorial, the highest levels for the ship on a test flight, and the current
 * levels otherwise. The steps overwrite one another on purpose: the values from the items come
 * first, and what the mode or the settings demand is written over them.
 */
using Quorvane.App;

namespace Quorvane.Game;

/// <summary>Builds the parameters of the ship for a play from the levels of its items.</summary>
public static partial class GmPlySpec
{
    /// <summary>
    /// Any number below 1 would do, since automatic bombs need at least one bomb left.
    /// </summary>
    private const int kNoAutoBomb = -1;
    private const int kLastChapter = 4;

    public static GmPlyParam GetPlyParam()
    {
        GmSpec spec = GmMain.Instance.GetSpec();
        // Each call builds a new object, so the caller holds parameters that no other play shares.
        var param = new GmPlyParam();
        // Copied before the mode is looked at, because the test flight reads the order to learn
        // which ship to build. CopyTo throws if the settings name more than two ships or four
        // specials. As param has its own arrays, the test flight can change the order without
        // touching the settings.
        spec.m_player_type.CopyTo(param.m_switch_order, 0);
        spec.m_sp_type.CopyTo(param.m_sp_type, 0);
        switch (spec.GameMode)
        {
            case ApGameMode.kTutorial: CreateForTutorial(param, spec.m_stage); break;
            case ApGameMode.kTestFlight: CreateForTestFlight(param); break;
            default: CreateCurLv(param, spec); break;
        }
        return param;
    }

    private static void CreateCurLv(GmPlyParam param, GmSpec spec)
    {
        // All six ships are built, not just the two on board.
        for (int ship = 0; ship < GmPlyParam.kShipNum; ship++) CreateCurLv((ApPlayerType)ship, param);
        CreateCurSpLv(param);
        CreateCurCommonLv(param);
        // An extra play is flown with a rest of 1. This and the line below must come after
        // CreateCurCommonLv, which writes the same fields from the items.
        if (spec.m_is_extra) param.m_rest = 1;
        if (!spec.m_is_use_auto_bomb) DisableAutoBomb(param);
    }

    private static void CreateCurLv(ApPlayerType ship, GmPlyParam param)
    {
        // kNone is a valid entry for the second ship and has no slot, so it is passed over.
        if (ship != ApPlayerType.kNone) CreateShip(param, ship, type => CmnLvUp.Instance.ItemFor(type).GetLv());
    }

    /// <summary>
    /// A flight to try a ship type shows it as good as it can become. The type that is carried beside it is as it is.
    /// </summary>
    private static void CreateForTestFlight(GmPlyParam param)
    {
        const int rest = 3;
        const int bombStock = 5;
        // Every item of the ship on trial is read at the highest level it can have by the last
        // chapter, whatever its current level.
        CreateShip(
            param, param.m_switch_order[0], type => CmnLvUp.Instance.ItemFor(type).GetMaxLvInChapter(kLastChapter));
        CreateCurSpLv(param);
        CreateCurCommonLv(param);
        // Replaces the values that CreateCurCommonLv has just read.
        param.m_rest = rest;
        param.m_bomb_stock = bombStock;
        // The flag was set by CreateCurCommonLv. Without the ability to switch, the second place
        // is emptied, so that nothing takes a ship for present whose slots were never filled.
        if (param.m_can_switch_player_type) CreateCurLv(param.m_switch_order[1], param);
        else param.m_switch_order[1] = ApPlayerType.kNone;
    }

    /// <summary>
    /// Reads all the specials, including those that are not among the chosen ones in m_sp_type.
    /// </summary>
    private static void CreateCurSpLv(GmPlyParam param)
    {
        param.m_sp_spark_attack = GetParamF32(CmnLvUpType.kSp_Spark_Attack);
        param.m_sp_spark_cancel_range = GetParamF32(CmnLvUpType.kSp_Spark_CancelRange);
        param.m_sp_spark_duration = GetParamF32(CmnLvUpType.kSp_Spark_Duration);
        param.m_sp_spark_gauge_speed = GetParamF32(CmnLvUpType.kSp_Spark_RecoveryGauge);
        param.m_sp_spark_item_auto_collect = GetParamS32(CmnLvUpType.kSp_Spark_ItemAutoCollect) != 0;
        param.m_sp_barrier_cancel_range_min = GetParamF32(CmnLvUpType.kSp_Barrier_CancelRange);
        param.m_sp_barrier_cancel_range_max = GetParamF32(CmnLvUpType.kSp_Barrier_CancelRange, 1);
        param.m_sp_barrier_duration = GetParamF32(CmnLvUpType.kSp_Barrier_Duration);
        param.m_sp_barrier_gauge_speed = GetParamF32(CmnLvUpType.kSp_Barrier_RecoveryGauge);
        param.m_sp_homing_laser_attack = GetParamF32(CmnLvUpType.kSp_HomingLaser_Attack);
        param.m_sp_homing_laser_num = GetParamS32(CmnLvUpType.kSp_HomingLaser_LaserNum);
        param.m_sp_homing_laser_gauge_speed = GetParamF32(CmnLvUpType.kSp_HomingLaser_RecoveryGauge);
        param.m_sp_blade_impact_attack = GetParamF32(CmnLvUpType.kSp_Blade_Attack);
        param.m_sp_blade_attack = GetParamF32(CmnLvUpType.kSp_Blade_Attack, 1);
        param.m_sp_blade_range = GetParamS32(CmnLvUpType.kSp_Blade_AttackRange); // whole steps only
        param.m_sp_blade_gauge_speed = GetParamF32(CmnLvUpType.kSp_Blade_RecoveryGauge);
        param.m_sp_time_cancel_range = GetParamF32(CmnLvUpType.kSp_Time_CancelRange);
        param.m_sp_time_duration = GetParamF32(CmnLvUpType.kSp_Time_Duration);
        param.m_sp_time_gauge_speed = GetParamF32(CmnLvUpType.kSp_Time_RecoveryGauge);
        param.m_sp_decoy_duration = GetParamF32(CmnLvUpType.kSp_Decoy_Duration);
        param.m_sp_decoy_gauge_speed = GetParamF32(CmnLvUpType.kSp_Decoy_RecoveryGauge);
    }

    /// <summary>
    /// Writes every field that DisableAutoBomb resets, and the rest and bomb stock as well, so
    /// overrides of these belong after it.
    /// </summary>
    private static void CreateCurCommonLv(GmPlyParam param)
    {
        param.m_rest = GetParamS32(CmnLvUpType.kOthers_Rest);
        param.m_bomb_stock = GetParamS32(CmnLvUpType.kOthers_BombStock);
        param.m_can_switch_player_type = GetParamS32(CmnLvUpType.kOthers_SwitchPlayerType) != 0;
        param.m_bomb_count_in_auto_bomb = GetParamS32(CmnLvUpType.kOthers_AutoBomb);
        param.m_homing_laser_at_auto_bomb = GetParamS32(CmnLvUpType.kOthers_AutoBomb_HomingLaser) != 0;
        param.m_blade_at_auto_bomb = GetParamS32(CmnLvUpType.kOthers_AutoBomb_Blade) != 0;
        param.m_spark_at_auto_bomb = GetParamS32(CmnLvUpType.kOthers_AutoBomb_Spark) != 0;
    }

    /// <summary>
    /// Clears the three specials along with the count, so that no trace of the levelled automatic
    /// bomb is left. The tutorial uses it too.
    /// </summary>
    private static void DisableAutoBomb(GmPlyParam param)
    {
        param.m_bomb_count_in_auto_bomb = kNoAutoBomb;
        param.m_homing_laser_at_auto_bomb = false;
        param.m_blade_at_auto_bomb = false;
        param.m_spark_at_auto_bomb = false;
    }

    /// <summary>
    /// The item is asked directly and no level is passed, unlike in Reader, where the caller
    /// chooses the level.
    /// </summary>
    private static float GetParamF32(CmnLvUpType type, int index = 0) => CmnLvUp.Instance.ItemFor(type).GetParamF32(index);

    private static int GetParamS32(CmnLvUpType type) => CmnLvUp.Instance.ItemFor(type).GetParamS32(0);
}
