/*
 * Builds the ship for the tutorial stages out of fixed levels and constants, whatever the player
 * has levelled so far. CreateForTutorial first puts a bare Laser ship on board and then adds what
 * the stage is about. AddTutorialShip takes options and automatic item collection away again after
 * CreateShip, and LetItemsCome gives the collection back in the stages that teach a special.
 * Whoever adds a ship must therefore do so before calling LetItemsCome for it.
 */
using Quorvane.App;

namespace Quorvane.Game;

// Each stage of the tutorial brings one thing that is new, on a ship that has nothing else to offer.
public static partial class GmPlySpec
{
    /// <summary>
    /// An upper bound for the items of a ship, and the default level for TutorialParam.
    /// </summary>
    private const int kTutorialLv = 10;
    /// <summary>
    /// Goes into the frames before items come by themselves, where a value below 0 means never.
    /// </summary>
    private const float kNeverCharges = -1f;

    private static void CreateForTutorial(GmPlyParam param, ApStage stage)
    {
        const int rest = 3;
        const int bombStock = 3;
        AddTutorialShip(param, ApPlayerType.kLaser);
        param.m_rest = rest;
        param.m_bomb_stock = bombStock;
        DisableAutoBomb(param);
        // Turns the stage into a number that begins at 1: kTutorial_1 gives 1 and the stage two
        // after it gives 3. Stages 1 and 2 have no case and are flown with the bare ship.
        switch (stage - ApStage.kTutorial_1 + 1)
        {
            case 3: AllowCharge(param, ApPlayerType.kLaser); break;
            case 4: AddTutorialWide(param); break;
            case 5: AddTutorialHyper(param); break;
            case 6: AddTutorialBarrier(param); break;
            case 7: AddTutorialHomingLaser(param); break;
            case 8: AddTutorialBlade(param); break;
            case 9: AddTutorialTime(param); break;
            case 10: AddTutorialDecoy(param); break;
        }
    }

    private static void AddTutorialShip(GmPlyParam param, ApPlayerType ship)
    {
        // Items whose highest level is below 10 are read at that level: one that ends at 5 is read
        // at 5, one that ends at 20 at 10.
        CreateShip(param, ship, type => Math.Min(kTutorialLv, CmnLvUp.GetMaxLv(type)));
        // CreateShip has filled these slots from the items, so they can be cleared only after it.
        param.m_option_num[(int)ship] = 0;
        param.m_item_auto_collect_begin_frame[(int)ship] = kNeverCharges;
        param.m_can_item_auto_collect_in_bomb[(int)ship] = false;
    }

    private static void AddTutorialWide(GmPlyParam param)
    {
        // The Laser ship is there already; this fills the slots of a second ship beside it.
        AddTutorialShip(param, ApPlayerType.kWide);
        param.m_can_switch_player_type = true;
    }

    private static void AddTutorialHyper(GmPlyParam param)
    {
        param.m_sp_spark_attack = TutorialParam(CmnLvUpType.kSp_Spark_Attack);
        param.m_sp_spark_cancel_range = TutorialParam(CmnLvUpType.kSp_Spark_CancelRange, lv: 5);
        param.m_sp_spark_duration = TutorialParam(CmnLvUpType.kSp_Spark_Duration);
        // The gauge speeds of the tutorial are constants and do not come from the RecoveryGauge
        // items that a normal play reads.
        param.m_sp_spark_gauge_speed = 2.5f;
        param.m_sp_spark_item_auto_collect = true;
        LetItemsCome(param, ApPlayerType.kLaser);
    }

    private static void AddTutorialBarrier(GmPlyParam param)
    {
        param.m_sp_barrier_cancel_range_min = TutorialParam(CmnLvUpType.kSp_Barrier_CancelRange, lv: 7);
        // Both ends of the range stand in one item, the smaller at index 0 and the larger at index
        // 1.
        param.m_sp_barrier_cancel_range_max = TutorialParam(CmnLvUpType.kSp_Barrier_CancelRange, lv: 7, index: 1);
        param.m_sp_barrier_duration = TutorialParam(CmnLvUpType.kSp_Barrier_Duration);
        param.m_sp_barrier_gauge_speed = 5f;
        LetItemsCome(param, ApPlayerType.kLaser);
    }

    private static void AddTutorialHomingLaser(GmPlyParam param)
    {
        // Comes before LetItemsCome, because building the Wide ship switches its item collection
        // off.
        AddTutorialWide(param);
        param.m_sp_homing_laser_attack = TutorialParam(CmnLvUpType.kSp_HomingLaser_Attack);
        param.m_sp_homing_laser_num = (int)TutorialParam(CmnLvUpType.kSp_HomingLaser_LaserNum, lv: 8);
        param.m_sp_homing_laser_gauge_speed = 2f;
        LetItemsCome(param, ApPlayerType.kLaser);
        LetItemsCome(param, ApPlayerType.kWide);
    }

    private static void AddTutorialBlade(GmPlyParam param)
    {
        AddTutorialWide(param);
        param.m_sp_blade_impact_attack = TutorialParam(CmnLvUpType.kSp_Blade_Attack);
        param.m_sp_blade_attack = TutorialParam(CmnLvUpType.kSp_Blade_Attack, index: 1);
        // The cast drops any fraction, so that the range is a whole number as in a normal play,
        // where it is read with GetParamS32.
        param.m_sp_blade_range = (int)TutorialParam(CmnLvUpType.kSp_Blade_AttackRange, lv: 5);
        param.m_sp_blade_gauge_speed = 3f;
        LetItemsCome(param, ApPlayerType.kLaser);
        LetItemsCome(param, ApPlayerType.kWide);
    }

    private static void AddTutorialTime(GmPlyParam param)
    {
        param.m_sp_time_cancel_range = TutorialParam(CmnLvUpType.kSp_Time_CancelRange, lv: 5);
        param.m_sp_time_duration = TutorialParam(CmnLvUpType.kSp_Time_Duration);
        param.m_sp_time_gauge_speed = 4f;
        LetItemsCome(param, ApPlayerType.kLaser);
    }

    private static void AddTutorialDecoy(GmPlyParam param)
    {
        param.m_sp_decoy_duration = TutorialParam(CmnLvUpType.kSp_Decoy_Duration);
        param.m_sp_decoy_gauge_speed = 2f;
        LetItemsCome(param, ApPlayerType.kLaser);
    }

    /// <summary>
    /// The frames are taken from the Laser item for whichever ship is passed, so both ships of a
    /// stage wait equally long.
    /// </summary>
    private static void AllowCharge(GmPlyParam param, ApPlayerType ship) =>
        param.m_item_auto_collect_begin_frame[(int)ship] = TutorialParam(CmnLvUpType.kLaser_Player_ItemAutoCollect);

    private static void LetItemsCome(GmPlyParam param, ApPlayerType ship)
    {
        AllowCharge(param, ship);
        param.m_can_item_auto_collect_in_bomb[(int)ship] = true;
    }

    /// <summary>
    /// Passes the level on as it is, without the bound that AddTutorialShip applies. A caller that
    /// wants a level other than 10 has to name it.
    /// </summary>
    private static float TutorialParam(CmnLvUpType type, int lv = kTutorialLv, int index = 0) =>
        CmnLvUp.GetParamF32(type, lv, index);
}
