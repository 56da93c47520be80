using Quorvane.App;

namespace Quorvane.Game;

/// <summary>Builds the parameters of the ship for a play from the levels of its items.</summary>
public static partial class GmPlySpec
{
    private const int kNoAutoBomb = -1;
    private const int kLastChapter = 4;

    public static GmPlyParam GetPlyParam()
    {
        GmSpec spec = GmMain.Instance.GetSpec();
        var param = new GmPlyParam();
        spec.m_player_type.CopyTo(param.m_switch_order, 0);
        spec.m_sp_type.CopyTo(param.m_sp_type, 0);
        switch (spec.GameMode)
        {
            case ApGameMode.kTutorial: createForTutorial(param, spec.m_stage); break;
            case ApGameMode.kTestFlight: createForTestFlight(param); break;
            default: createCurLv(param, spec); break;
        }
        return param;
    }

    private static void createCurLv(GmPlyParam param, GmSpec spec)
    {
        for (int ship = 0; ship < GmPlyParam.kShipNum; ship++) createCurLv((ApPlayerType)ship, param);
        createCurSpLv(param);
        createCurCommonLv(param);
        if (spec.m_is_extra) param.m_rest = 1;
        if (!spec.m_is_use_auto_bomb) DisableAutoBomb(param);
    }

    private static void createCurLv(ApPlayerType ship, GmPlyParam param)
    {
        if (ship != ApPlayerType.kNone) CreateShip(param, ship, type => CmnLvUp.Instance.ItemFor(type).GetLv());
    }

    /// <summary>
    /// A flight to try a ship type shows it as good as it can become. The type that is carried beside it is as it is.
    /// </summary>
    private static void createForTestFlight(GmPlyParam param)
    {
        const int rest = 3;
        const int bombStock = 5;
        CreateShip(
            param, param.m_switch_order[0], type => CmnLvUp.Instance.ItemFor(type).GetMaxLvInChapter(kLastChapter));
        createCurSpLv(param);
        createCurCommonLv(param);
        param.m_rest = rest;
        param.m_bomb_stock = bombStock;
        if (param.m_can_switch_player_type) createCurLv(param.m_switch_order[1], param);
        else param.m_switch_order[1] = ApPlayerType.kNone;
    }

    private static void createCurSpLv(GmPlyParam param)
    {
        param.m_sp_spark_attack = getParamF32(CmnLvUpType.kSp_Spark_Attack);
        param.m_sp_spark_cancel_range = getParamF32(CmnLvUpType.kSp_Spark_CancelRange);
        param.m_sp_spark_duration = getParamF32(CmnLvUpType.kSp_Spark_Duration);
        param.m_sp_spark_gauge_speed = getParamF32(CmnLvUpType.kSp_Spark_RecoveryGauge);
        param.m_sp_spark_item_auto_collect = getParamS32(CmnLvUpType.kSp_Spark_ItemAutoCollect) != 0;
        param.m_sp_barrier_cancel_range_min = getParamF32(CmnLvUpType.kSp_Barrier_CancelRange);
        param.m_sp_barrier_cancel_range_max = getParamF32(CmnLvUpType.kSp_Barrier_CancelRange, 1);
        param.m_sp_barrier_duration = getParamF32(CmnLvUpType.kSp_Barrier_Duration);
        param.m_sp_barrier_gauge_speed = getParamF32(CmnLvUpType.kSp_Barrier_RecoveryGauge);
        param.m_sp_homing_laser_attack = getParamF32(CmnLvUpType.kSp_HomingLaser_Attack);
        param.m_sp_homing_laser_num = getParamS32(CmnLvUpType.kSp_HomingLaser_LaserNum);
        param.m_sp_homing_laser_gauge_speed = getParamF32(CmnLvUpType.kSp_HomingLaser_RecoveryGauge);
        param.m_sp_blade_impact_attack = getParamF32(CmnLvUpType.kSp_Blade_Attack);
        param.m_sp_blade_attack = getParamF32(CmnLvUpType.kSp_Blade_Attack, 1);
        param.m_sp_blade_range = getParamS32(CmnLvUpType.kSp_Blade_AttackRange); // whole steps only
        param.m_sp_blade_gauge_speed = getParamF32(CmnLvUpType.kSp_Blade_RecoveryGauge);
        param.m_sp_time_cancel_range = getParamF32(CmnLvUpType.kSp_Time_CancelRange);
        param.m_sp_time_duration = getParamF32(CmnLvUpType.kSp_Time_Duration);
        param.m_sp_time_gauge_speed = getParamF32(CmnLvUpType.kSp_Time_RecoveryGauge);
        param.m_sp_decoy_duration = getParamF32(CmnLvUpType.kSp_Decoy_Duration);
        param.m_sp_decoy_gauge_speed = getParamF32(CmnLvUpType.kSp_Decoy_RecoveryGauge);
    }

    private static void createCurCommonLv(GmPlyParam param)
    {
        param.m_rest = getParamS32(CmnLvUpType.kOthers_Rest);
        param.m_bomb_stock = getParamS32(CmnLvUpType.kOthers_BombStock);
        param.m_can_switch_player_type = getParamS32(CmnLvUpType.kOthers_SwitchPlayerType) != 0;
        param.m_bomb_count_in_auto_bomb = getParamS32(CmnLvUpType.kOthers_AutoBomb);
        param.m_homing_laser_at_auto_bomb = getParamS32(CmnLvUpType.kOthers_AutoBomb_HomingLaser) != 0;
        param.m_blade_at_auto_bomb = getParamS32(CmnLvUpType.kOthers_AutoBomb_Blade) != 0;
        param.m_spark_at_auto_bomb = getParamS32(CmnLvUpType.kOthers_AutoBomb_Spark) != 0;
    }

    private static void DisableAutoBomb(GmPlyParam param)
    {
        param.m_bomb_count_in_auto_bomb = kNoAutoBomb;
        param.m_homing_laser_at_auto_bomb = false;
        param.m_blade_at_auto_bomb = false;
        param.m_spark_at_auto_bomb = false;
    }

    private static float getParamF32(CmnLvUpType type, int index = 0) => CmnLvUp.Instance.ItemFor(type).GetParamF32(index);

    private static int getParamS32(CmnLvUpType type) => CmnLvUp.Instance.ItemFor(type).GetParamS32(0);
}
