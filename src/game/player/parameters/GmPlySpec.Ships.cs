/*
 * Fills a GmPlyParam with the values of one ship type, read from the level-up items at levels the
 * caller decides. CreateShip wraps the caller's level function in a Reader and passes it to the
 * builder of that ship type. The builder writes slot s of the arrays and the single fields that
 * concern its ship alone, so the ships can be built in any order. SetShot, SetItems,
 * SetOptionShot, SetOptionShotNum and SetExplosionSize hold the reads that several builders share.
 * What a builder leaves out keeps its value, which is 0 or false in a new GmPlyParam.
 */
using Quorvane.App;

namespace Quorvane.Game;

// One builder a ship type. All read the same things from items of their own.
public static partial class GmPlySpec
{
    /// <summary>Reads the items of a ship at the levels of the build.</summary>
    private readonly struct Reader(Func<CmnLvUpType, int> getLevel)
    {
        /// <summary>
        /// The level is asked for anew at each read and for each item, so one ship can mix items of
        /// different levels.
        /// </summary>
        public float F32(CmnLvUpType type, int index = 0) => CmnLvUp.GetParamF32(type, getLevel(type), index);

        /// <summary>
        /// Reaches parameter 0 alone; whatever an item holds at a higher index has to be read
        /// through F32 or Vec2.
        /// </summary>
        public int S32(CmnLvUpType type) => CmnLvUp.GetParamS32(type, getLevel(type), 0);

        /// <summary>
        /// Any number but 0 in the item's first parameter counts as true.
        /// </summary>
        public bool Flag(CmnLvUpType type) => S32(type) != 0;

        /// <summary>Two neighbouring parameters.</summary>
        public Vector2 Vec2(CmnLvUpType type, int index) => new(F32(type, index), F32(type, index + 1));
    }

    /// <summary>
    /// The caller's function is the only source of levels here: the same builders serve a normal
    /// play, a test flight and the tutorial, which differ just in the function they pass.
    /// </summary>
    private static void CreateShip(GmPlyParam param, ApPlayerType ship, Func<CmnLvUpType, int> getLevel)
    {
        var lv = new Reader(getLevel);
        // A type without a case, such as kNone, leaves param untouched and raises no error.
        switch (ship)
        {
            case ApPlayerType.kLaser: CreateLaser(param, lv); break;
            case ApPlayerType.kWide: CreateWide(param, lv); break;
            case ApPlayerType.kShield: CreateShield(param, lv); break;
            case ApPlayerType.kLockOn: CreateLockOn(param, lv); break;
            case ApPlayerType.kHoming: CreateHoming(param, lv); break;
            case ApPlayerType.kSearch: CreateSearch(param, lv); break;
        }
    }

    private static void CreateLaser(GmPlyParam param, Reader lv)
    {
        // The enum value doubles as the array index, so the ship types must stay numbered from 0
        // and below kShipNum.
        const int s = (int)ApPlayerType.kLaser;
        SetShot(param, s, lv);
        // SetShot leaves the scale of this ship out, because here it stands in the ShotNum item,
        // as parameters 2 and 3, and not in the attack item.
        param.m_shot_scale[s] = lv.Vec2(CmnLvUpType.kLaser_Player_ShotNum, 2);
        param.m_shot_scale2[s] = Vec2f.One;
        SetItems(param, s, lv, CmnLvUpType.kLaser_Player_ItemCollectRange, CmnLvUpType.kLaser_Player_ItemAutoCollect);

        param.m_option_num[s] = lv.S32(CmnLvUpType.kLaser_Option_OptionNum);
        param.m_option_shot_attack_src[s] = lv.F32(CmnLvUpType.kLaser_Option_LaserAttack);
        // The options of this ship fire a laser, so SetOptionShot is not used and their slots are
        // filled by hand; the end value of the attack and the rapidity are not written.
        param.m_option_shot_attack_rate[s] = 1f;
        param.m_option_shot_scale[s] = Vec2f.One;
        // One item carries both values: parameter 0 is the attack and parameter 1 a switch, where
        // anything but 0 lets the laser penetrate.
        param.m_option_laser_penetrate = lv.F32(CmnLvUpType.kLaser_Option_LaserAttack, 1) != 0f;
        param.m_option_laser_width = lv.F32(CmnLvUpType.kLaser_Option_LaserWidth);

        param.m_bomb_attack[s] = lv.F32(CmnLvUpType.kLaser_Bomb_Attack);
        // The width of the bomb's laser is also the range in which it cancels shots, so levelling
        // the one moves the other.
        param.m_bomb_cancel_range[s] = lv.F32(CmnLvUpType.kLaser_Bomb_LaserWidth);
        param.m_bomb_duration[s] = lv.F32(CmnLvUpType.kLaser_Bomb_Duration);
        param.m_bomb_laser_move_max = lv.F32(CmnLvUpType.kLaser_Bomb_MoveMax);
        param.m_can_item_auto_collect_in_bomb[s] = lv.Flag(CmnLvUpType.kLaser_Bomb_ItemAutoCollect);
    }

    private static void CreateWide(GmPlyParam param, Reader lv)
    {
        const int s = (int)ApPlayerType.kWide;
        SetShot(param, s, lv);
        param.m_shot_scale2[s] = Vec2f.One;
        SetItems(param, s, lv, CmnLvUpType.kWide_Player_ItemCollectRange, CmnLvUpType.kWide_Player_ItemAutoCollect);

        SetOptionShot(param, s, lv);
        // Has to follow SetOptionShot, which sets the attack rate to 1; this call replaces it with
        // the rate that goes with the number of shots. In the other order the rate would always
        // end as 1.
        SetOptionShotNum(param, s, lv, CmnLvUpType.kWide_Option_ShotNum);

        param.m_bomb_attack[s] = lv.F32(CmnLvUpType.kWide_Bomb_Attack);
        // The size of the bomb serves directly as its cancel range.
        param.m_bomb_cancel_range[s] = lv.F32(CmnLvUpType.kWide_Bomb_Size);
        param.m_bomb_duration[s] = lv.F32(CmnLvUpType.kWide_Bomb_Duration);
        param.m_can_item_auto_collect_in_bomb[s] = lv.Flag(CmnLvUpType.kWide_Bomb_ItemAutoCollect);
    }

    private static void CreateShield(GmPlyParam param, Reader lv)
    {
        const int s = (int)ApPlayerType.kShield;
        const float bombDuration = 15f; // the bomb only puts the shield up
        SetShot(param, s, lv);
        param.m_shot_attack_rate2[s] = 1f;
        param.m_shot_scale2[s] = Vec2f.One;
        SetItems(param, s, lv, CmnLvUpType.kShield_Player_ItemCollectRange, CmnLvUpType.kShield_Player_ItemAutoCollect);

        SetOptionShot(param, s, lv);
        // Replaces the attack rate of 1 that SetOptionShot has just written, so the two calls must
        // keep this order.
        SetOptionShotNum(param, s, lv, CmnLvUpType.kShield_Option_ShotNum);

        // No bomb attack is written for this ship, so its slot stays 0 in a new GmPlyParam.
        param.m_bomb_cancel_range[s] = lv.F32(CmnLvUpType.kShield_Bomb_CancelRange);
        param.m_bomb_duration[s] = bombDuration;
        // These two values belong to the moment the shield breaks, not to the bomb itself, whose
        // duration and cancel range are set above.
        param.m_bomb_shield_broken_invincible_frame = lv.F32(CmnLvUpType.kShield_Bomb_InvincibleDuration);
        param.m_bomb_shield_broken_cancel_radius = lv.F32(CmnLvUpType.kShield_Bomb_CancelRangeAtBroken);
        param.m_bomb_shield_plus = lv.Flag(CmnLvUpType.kShield_Bomb_ShieldPlus);
        param.m_can_item_auto_collect_in_bomb[s] = lv.Flag(CmnLvUpType.kShield_Bomb_ItemAutoCollect);
    }

    private static void CreateLockOn(GmPlyParam param, Reader lv)
    {
        const int s = (int)ApPlayerType.kLockOn;
        SetShot(param, s, lv);
        // The item of the extra shot packs four values: the first and second attack at 0 and 1,
        // and the two parts of the scale at 2 and 3.
        param.m_shot_attack_src2[s] = lv.F32(CmnLvUpType.kLockOn_Player_ExShotAttack);
        param.m_shot_attack_dest2[s] = lv.F32(CmnLvUpType.kLockOn_Player_ExShotAttack, 1);
        param.m_shot_attack_rate2[s] = 1f;
        param.m_shot_scale2[s] = lv.Vec2(CmnLvUpType.kLockOn_Player_ExShotAttack, 2);
        param.m_shot_rapid2[s] = lv.F32(CmnLvUpType.kLockOn_Player_ExShotRapid);
        SetItems(param, s, lv, CmnLvUpType.kLockOn_Player_ItemCollectRange, CmnLvUpType.kLockOn_Player_ItemAutoCollect);

        // SetOptionShotNum is not called for this ship, so the option's attack rate stays at 1 and
        // its shot number is not written.
        SetOptionShot(param, s, lv);
        param.m_option_lock_on_move_rate = lv.F32(CmnLvUpType.kLockOn_Option_MoveSpeed);
        param.m_option_lock_on_search_range = lv.F32(CmnLvUpType.kLockOn_Option_SearchRange);

        // Four parameters of one item describe the bomb's shots: attack at 0, rapidity at 1 and
        // scale at 2 and 3. A change to the layout of that item has to be made in these three
        // reads together.
        param.m_bomb_attack[s] = lv.F32(CmnLvUpType.kLockOn_Bomb_Attack);
        param.m_bomb_lock_on_shot_rapid = lv.F32(CmnLvUpType.kLockOn_Bomb_Attack, 1);
        param.m_bomb_lock_on_shot_scale = lv.Vec2(CmnLvUpType.kLockOn_Bomb_Attack, 2);
        // The item of the attack range gives the number of the bomb's shots, as a whole number.
        param.m_bomb_shot_num[s] = lv.S32(CmnLvUpType.kLockOn_Bomb_AttackRange);
        param.m_bomb_cancel_range[s] = lv.F32(CmnLvUpType.kLockOn_Bomb_CancelRange);
        param.m_bomb_duration[s] = lv.F32(CmnLvUpType.kLockOn_Bomb_Duration);
        param.m_can_item_auto_collect_in_bomb[s] = lv.Flag(CmnLvUpType.kLockOn_Bomb_ItemAutoCollect);
    }

    private static void CreateHoming(GmPlyParam param, Reader lv)
    {
        const int s = (int)ApPlayerType.kHoming;
        // SetShot does not fit this ship, whose items begin with the missile. The missile goes
        // into the second set of shot fields and the main shot into the first, both out of the
        // same item: 0 is the missile's attack, 1 and 2 its scale, 3 and 4 the main shot's two
        // attacks, 5 and 6 its scale.
        param.m_shot_attack_src2[s] = lv.F32(CmnLvUpType.kHoming_Player_MissileAttack);
        param.m_shot_attack_rate2[s] = 1f;
        param.m_shot_scale2[s] = lv.Vec2(CmnLvUpType.kHoming_Player_MissileAttack, 1);
        param.m_shot_rapid2[s] = lv.F32(CmnLvUpType.kHoming_Player_MissileRapid);
        param.m_shot_attack_src[s] = lv.F32(CmnLvUpType.kHoming_Player_MissileAttack, 3);
        param.m_shot_attack_dest[s] = lv.F32(CmnLvUpType.kHoming_Player_MissileAttack, 4);
        param.m_shot_attack_rate[s] = 1f;
        param.m_shot_scale[s] = lv.Vec2(CmnLvUpType.kHoming_Player_MissileAttack, 5);
        // The rapidity item is shared in the same way: parameter 0 belongs to the missile,
        // parameter 1 to the main shot.
        param.m_shot_rapid[s] = lv.F32(CmnLvUpType.kHoming_Player_MissileRapid, 1);
        // The distance item is used as a time: it sets how long the missile flies before it
        // explodes, not how far.
        param.m_homing_shot_explode_time = lv.F32(CmnLvUpType.kHoming_Player_MissileDistance);
        param.m_homing_shot_explosion_duration = lv.F32(CmnLvUpType.kHoming_Player_ExplosionDuration);
        // The explosion comes out 2 higher than wide.
        SetExplosionSize(
            lv, CmnLvUpType.kHoming_Player_ExplosionSize, taller: 2f,
            out param.m_homing_shot_explosion_rect, out param.m_homing_shot_explosion_size);
        SetItems(param, s, lv, CmnLvUpType.kHoming_Player_ItemCollectRange, CmnLvUpType.kHoming_Player_ItemAutoCollect);

        param.m_option_num[s] = lv.S32(CmnLvUpType.kHoming_Option_OptionNum);
        param.m_option_shot_attack_src[s] = lv.F32(CmnLvUpType.kHoming_Option_MissileAttack);
        // Both ends of the attack are equal, so an option's missile hits equally hard however long
        // it has flown.
        param.m_option_shot_attack_dest[s] = param.m_option_shot_attack_src[s];
        param.m_option_shot_attack_rate[s] = 1f;
        param.m_option_shot_scale[s] = lv.Vec2(CmnLvUpType.kHoming_Option_MissileAttack, 1);
        param.m_option_shot_rapid[s] = lv.F32(CmnLvUpType.kHoming_Option_MissileRapid);
        param.m_option_homing_shot_aim_by = lv.F32(CmnLvUpType.kHoming_Option_MissileAim);
        param.m_option_homing_shot_explosion_duration = lv.F32(CmnLvUpType.kHoming_Option_ExplosionDuration);
        // Here the height exceeds the width by 4.
        SetExplosionSize(
            lv, CmnLvUpType.kHoming_Option_ExplosionSize, taller: 4f,
            out param.m_option_homing_shot_explosion_rect, out param.m_option_homing_shot_explosion_size);

        param.m_bomb_attack[s] = lv.F32(CmnLvUpType.kHoming_Bomb_Attack);
        param.m_bomb_cancel_range[s] = lv.F32(CmnLvUpType.kHoming_Bomb_CancelRange);
        param.m_bomb_duration[s] = lv.F32(CmnLvUpType.kHoming_Bomb_Duration);
        // The time until the explosion travels in the attack item of the bomb, as its second
        // parameter.
        param.m_bomb_homing_explode_time = lv.F32(CmnLvUpType.kHoming_Bomb_Attack, 1);
        param.m_bomb_homing_explosion_duration = lv.F32(CmnLvUpType.kHoming_Bomb_ExplosionDuration);
        // With nothing added the explosion is as high as it is wide.
        SetExplosionSize(
            lv, CmnLvUpType.kHoming_Bomb_ExplosionSize, taller: 0f,
            out param.m_bomb_homing_explosion_rect, out param.m_bomb_homing_explosion_size);
        param.m_can_item_auto_collect_in_bomb[s] = lv.Flag(CmnLvUpType.kHoming_Bomb_ItemAutoCollect);
    }

    private static void CreateSearch(GmPlyParam param, Reader lv)
    {
        const int s = (int)ApPlayerType.kSearch;
        SetShot(param, s, lv);
        param.m_shot_attack_rate2[s] = 1f;
        param.m_shot_scale2[s] = Vec2f.One;
        SetItems(param, s, lv, CmnLvUpType.kSearch_Player_ItemCollectRange, CmnLvUpType.kSearch_Player_ItemAutoCollect);

        // As with the LockOn ship, no shot number follows, so the option's attack rate remains 1.
        SetOptionShot(param, s, lv);
        param.m_option_search_rate = lv.F32(CmnLvUpType.kSearch_Option_Search);
        param.m_option_search_shot_speed = lv.F32(CmnLvUpType.kSearch_Option_ShotSpeed);

        param.m_bomb_attack[s] = lv.F32(CmnLvUpType.kSearch_Bomb_Attack);
        param.m_bomb_cancel_range[s] = lv.F32(CmnLvUpType.kSearch_Bomb_CancelRange);
        param.m_bomb_duration[s] = lv.F32(CmnLvUpType.kSearch_Bomb_Duration);
        param.m_can_item_auto_collect_in_bomb[s] = lv.Flag(CmnLvUpType.kSearch_Bomb_ItemAutoCollect);
    }

    /// <summary>All ships but the Homing one begin with the items of attack, rapidity and number.</summary>
    private static void SetShot(GmPlyParam param, int s, Reader lv)
    {
        // Only the first item is looked up; the next two are found by counting on from it.
        // CmnLvUpType must therefore keep attack, rapidity and number side by side in this order
        // for each ship that comes here. An item put between them would still compile, but the
        // wrong values would be read.
        CmnLvUpType attack = CmnLvUpTypeFunc.GetPlayerHead((ApPlayerType)s);
        CmnLvUpType rapid = attack + 1;
        CmnLvUpType num = attack + 2;
        param.m_shot_attack_src[s] = lv.F32(attack);
        param.m_shot_attack_dest[s] = lv.F32(attack, 1);
        // The rate at which the attack moves from its first to its second value comes from the
        // number item, so it can change along with the bullet script.
        param.m_shot_attack_rate[s] = lv.F32(num, 1);
        param.m_shot_rapid[s] = lv.F32(rapid);
        param.m_shot_num[s] = lv.S32(num);
        // For the other ships the attack item holds four values: the two attacks at 0 and 1, the
        // scale at 2 and 3. CreateLaser fills in its own scale.
        if (s != (int)ApPlayerType.kLaser) param.m_shot_scale[s] = lv.Vec2(attack, 2);
    }

    private static void SetItems(GmPlyParam param, int s, Reader lv, CmnLvUpType collectRange, CmnLvUpType autoCollect)
    {
        param.m_item_collect_range[s] = lv.F32(collectRange);
        // May be negative, which means that the items never come by themselves.
        param.m_item_auto_collect_begin_frame[s] = lv.F32(autoCollect);
    }

    /// <summary>Options that shoot begin with the items of their number, attack and rapidity.</summary>
    private static void SetOptionShot(GmPlyParam param, int s, Reader lv)
    {
        // Works like SetShot: attack and rapidity are taken as the two items right after the
        // number, so their order in CmnLvUpType matters here too.
        CmnLvUpType number = CmnLvUpTypeFunc.GetOptionHead((ApPlayerType)s);
        CmnLvUpType attack = number + 1;
        CmnLvUpType rapid = number + 2;
        param.m_option_num[s] = lv.S32(number);
        param.m_option_shot_attack_src[s] = lv.F32(attack);
        param.m_option_shot_attack_dest[s] = lv.F32(attack, 1);
        // A default for ships whose options have no item for the number of shots; SetOptionShotNum
        // overwrites it for the others.
        param.m_option_shot_attack_rate[s] = 1f;
        param.m_option_shot_scale[s] = lv.Vec2(attack, 2);
        param.m_option_shot_rapid[s] = lv.F32(rapid);
    }

    private static void SetOptionShotNum(GmPlyParam param, int s, Reader lv, CmnLvUpType num)
    {
        param.m_option_shot_num[s] = lv.S32(num);
        // Overwrites what SetOptionShot wrote, and so must be called after it.
        param.m_option_shot_attack_rate[s] = lv.F32(num, 1);
    }

    private static void SetExplosionSize(Reader lv, CmnLvUpType type, float taller, out Vector2 rect, out Vector2 size)
    {
        // The rect comes from parameter 0 alone and the size from parameter 1, so the two can be
        // levelled independently.
        rect = Vec2f.New(lv.F32(type));
        float width = lv.F32(type, 1);
        // Only the width is stored. With a width of 10 and taller at 2 the size becomes 10 by 12.
        size = new Vector2(width, width + taller);
    }
}
