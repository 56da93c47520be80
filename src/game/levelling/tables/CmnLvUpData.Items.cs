/*
 * Fills the table behind kLvUpItemSpec, which the rest of the levelling code reads by item number.
 * AddItems runs one method for each ship, then those for the special weapons and the other items;
 * each line hands over the item, its text key, its lock by chapter, its table of values and its
 * prices. GetRequiredAp reads the prices by the current level, so the first one pays for the step
 * from 0 to 1. A number without an item has a maximum level of 0, which is how IsDummyItem knows
 * it.
 */
using static Quorvane.Game.CmnLvUpType;
using static Quorvane.Game.CmnLvUp_Common;
using static Quorvane.Game.CmnLvUp_Homing;
using static Quorvane.Game.CmnLvUp_Laser;
using static Quorvane.Game.CmnLvUp_LockOn;
using static Quorvane.Game.CmnLvUp_Others;
using static Quorvane.Game.CmnLvUp_Search;
using static Quorvane.Game.CmnLvUp_Shield;
using static Quorvane.Game.CmnLvUp_Sp;
using static Quorvane.Game.CmnLvUp_Wide;

namespace Quorvane.Game;

// Every item on its line: its name, what holds it back, what its levels change, and the AP of each level.
public static partial class CmnLvUpData
{
    /// <summary>
    /// Whoever adds an item to one of these methods also has to look at the counts in
    /// CmnLvUpTypeFunc, because lists by category get their length there and their order from the
    /// enum, not from the lines below.
    /// </summary>
    private static void AddItems()
    {
        AddLaser();
        AddWide();
        AddShield();
        AddLockOn();
        AddHoming();
        AddSearch();
        AddSpecials();
        AddOthers();
    }

    /// <summary>
    /// Three groups, for the ship, its options and its bomb, with 5, 3 and 5 items. These are the
    /// first entries of kPlayerCount, kOptionCount and kBombCount.
    /// </summary>
    private static void AddLaser()
    {
        // Ten prices serve the levels 0 to 9: the step from 0 to 1 costs 5, the one from 9 to 10
        // costs 300, and all together 1150. At the maximum level GetRequiredAp answers -1 and
        // doesn't read the list.
        Add(kLaser_Player_ShotAttack, "Cmn_ShotAttack", s_open, kWork_Laser_ShotAttack,
            5, 15, 30, 40, 60, 100, 150, 200, 250, 300);
        Add(kLaser_Player_ShotRapid, "Cmn_ShotRapid", s_open, kWork_Laser_ShotRapid,
            1, 10, 15, 20, 40, 100, 150, 200, 250, 300);
        Add(kLaser_Player_ShotNum, "Cmn_ShotNum", s_secretUntil2, kWork_Laser_ShotNum,
            50, 100, 150, 200, 250, 300, 350, 400, 450, 500);
        // A level lock names the first level that is out of reach. With a lock level of 6,
        // GetMaxLvInChapter returns 6 - 1 = 5, and IsLocked holds back an item at level 5 because
        // 5 + 1 >= 6.
        Add(kLaser_Player_ItemCollectRange, "Cmn_ItemCollectRange", s_max5Until2, kWork_Laser_ItemCollectRange,
            5, 10, 15, 20, 30, 50, 100, 150, 200, 300);
        // The text from GetInfoLabel is optional: it is null for an item whose spec has no
        // InfoLabel, so callers have to expect that.
        AddExplained(kLaser_Player_ItemAutoCollect, "Cmn_ItemAutoCollect", s_secretUntil2, kWork_Laser_ItemAutoCollect,
            50, 50, 50, 100, 100, 200, 250, 300, 350, 400);

        // All six ships share kWork_OptionNum, so a change to that table reaches each of them, and
        // each ship lists five prices for it. The prices are the ship's own: 8500 in all here,
        // 4503 for the shield ship.
        Add(kLaser_Option_OptionNum, "Cmn_OptionNum", s_secretUntil3, kWork_OptionNum, 500, 1000, 1500, 2500, 3000);
        // An item that is secret or not displayed in a chapter counts as level 0 there, as
        // GetMaxLvInChapter returns before it looks at the level lock.
        Add(kLaser_Option_LaserAttack, "Laser_OptionShotAttack", s_hiddenUntil3, kWork_Laser_OptionShotAttack,
            150, 200, 250, 300, 350, 400, 450, 500, 550, 600);
        Add(kLaser_Option_LaserWidth, "Laser_LaserWidth", s_hiddenUntil3, kWork_Laser_LaserWidth,
            100, 150, 200, 250, 300, 350, 400, 450, 500, 550);

        Add(kLaser_Bomb_Attack, "Cmn_BombAttack", s_max5Until2, kWork_Laser_BombAttack,
            10, 20, 30, 50, 80, 120, 180, 250, 300, 400);
        // Uses the same text key as the laser width of the options but another table of values.
        // Changing the text changes both entries, changing the values only one.
        Add(kLaser_Bomb_LaserWidth, "Laser_LaserWidth", s_max5Until2, kWork_Laser_BombWidth,
            10, 20, 30, 50, 80, 120, 160, 200, 250, 300);
        Add(kLaser_Bomb_MoveMax, "Laser_BombMoveMax", s_max5Until2, kWork_Laser_BombMoveMax,
            5, 10, 20, 30, 50, 80, 100, 120, 150, 200);
        Add(kLaser_Bomb_Duration, "Cmn_BombDuration", s_max5Until2, kWork_Laser_BombDuration,
            20, 40, 60, 80, 100, 150, 200, 250, 300, 400);
        // One price means a single step from 0 to 1. The table of values is common to all six
        // ships; the price is 1500 for each of them but the shield ship, which pays 800.
        AddExplained(kLaser_Bomb_ItemAutoCollect, "Cmn_ItemAutoCollectInBomb", s_secretUntil4,
            kWork_ItemAutoCollectInBomb, 1500);
    }

    /// <summary>
    /// The prices for the ship and the number of options repeat those of the laser ship, but the
    /// values come from tables of its own. Keep both lists in step if the two ships are meant to
    /// cost the same.
    /// </summary>
    private static void AddWide()
    {
        Add(kWide_Player_ShotAttack, "Cmn_ShotAttack", s_open, kWork_Wide_ShotAttack,
            5, 15, 30, 40, 60, 100, 150, 200, 250, 300);
        Add(kWide_Player_ShotRapid, "Cmn_ShotRapid", s_open, kWork_Wide_ShotRapid,
            1, 10, 15, 20, 40, 100, 150, 200, 250, 300);
        Add(kWide_Player_ShotNum, "Cmn_ShotNum", s_secretUntil2, kWork_Wide_ShotNum,
            50, 100, 150, 200, 250, 300, 350, 400, 450, 500);
        Add(kWide_Player_ItemCollectRange, "Cmn_ItemCollectRange", s_max5Until2, kWork_Wide_ItemCollectRange,
            5, 10, 15, 20, 30, 50, 100, 150, 200, 300);
        AddExplained(kWide_Player_ItemAutoCollect, "Cmn_ItemAutoCollect", s_secretUntil2, kWork_Wide_ItemAutoCollect,
            50, 50, 50, 100, 100, 200, 250, 300, 350, 400);

        // The number of options and the three lines after it make four items, the second entry of
        // kOptionCount.
        Add(kWide_Option_OptionNum, "Cmn_OptionNum", s_secretUntil3, kWork_OptionNum, 500, 1000, 1500, 2500, 3000);
        Add(kWide_Option_ShotAttack, "Cmn_ShotAttack", s_hiddenUntil3, kWork_Wide_OptionShotAttack,
            150, 200, 250, 300, 350, 400, 450, 500, 550, 600);
        Add(kWide_Option_ShotRapid, "Cmn_ShotRapid", s_hiddenUntil3, kWork_Wide_OptionShotRapid,
            100, 150, 200, 250, 300, 350, 400, 450, 500, 550);
        Add(kWide_Option_ShotNum, "Cmn_ShotNum", s_hiddenUntil3, kWork_Wide_OptionShotNum,
            150, 200, 250, 300, 350, 400, 450, 500, 550, 600);

        Add(kWide_Bomb_Attack, "Cmn_BombAttack", s_max5Until2, kWork_Wide_BombAttack,
            10, 20, 30, 50, 80, 120, 180, 250, 300, 400);
        Add(kWide_Bomb_Size, "Cmn_BombAttackRange", s_max5Until2, kWork_Wide_BombSize,
            10, 20, 30, 50, 80, 120, 160, 200, 250, 300);
        Add(kWide_Bomb_Duration, "Cmn_BombDuration", s_max5Until2, kWork_Wide_BombDuration,
            20, 40, 60, 80, 100, 150, 200, 250, 300, 400);
        AddExplained(kWide_Bomb_ItemAutoCollect, "Cmn_ItemAutoCollectInBomb", s_secretUntil4,
            kWork_ItemAutoCollectInBomb, 1500);
    }

    /// <summary>
    /// Several items are cheaper here than for the laser ship, for example the number of shots, 545
    /// in all against 2750, so prices can't be copied from one ship to another unseen.
    /// </summary>
    private static void AddShield()
    {
        Add(kShield_Player_ShotAttack, "Cmn_ShotAttack", s_open, kWork_Shield_ShotAttack,
            5, 15, 30, 40, 60, 100, 150, 200, 250, 300);
        Add(kShield_Player_ShotRapid, "Cmn_ShotRapid", s_open, kWork_Shield_ShotRapid,
            1, 10, 15, 20, 40, 100, 150, 200, 250, 300);
        Add(kShield_Player_ShotNum, "Cmn_ShotNum", s_open, kWork_Shield_ShotNum,
            5, 10, 20, 30, 40, 50, 60, 80, 100, 150);
        // The steps come in blocks: five at 10, four at 50 and a last one at 100, together 350.
        Add(kShield_Player_ItemCollectRange, "Cmn_ItemCollectRange", s_max5Until2, kWork_Shield_ItemCollectRange,
            10, 10, 10, 10, 10, 50, 50, 50, 50, 100);
        AddExplained(kShield_Player_ItemAutoCollect, "Cmn_ItemAutoCollect", s_secretUntil2,
            kWork_Shield_ItemAutoCollect, 30, 30, 30, 50, 50, 100, 150, 200, 250, 300);

        // The first three steps cost 1 each and the fourth jumps to 2000. A price of 0 wouldn't do
        // for a free step, because CmnLvUp.Advance returns without raising the item when the price
        // is below 1.
        Add(kShield_Option_OptionNum, "Cmn_OptionNum", s_max3Until3, kWork_OptionNum, 1, 1, 1, 2000, 2500);
        // This lock changes over the chapters, which the spec allows because LockFlag holds one
        // flag for each chapter. GetMaxLvInChapter reads just the entry of the chapter it is asked
        // for.
        Add(kShield_Option_ShotAttack, "Cmn_ShotAttack", s_max4Until2Max7Until3, kWork_Shield_OptShotAttack,
            10, 20, 40, 60, 100, 150, 200, 300, 400, 500);
        Add(kShield_Option_ShotRapid, "Cmn_ShotRapid", s_max4Until2Max7Until3, kWork_Shield_OptionShotRapid,
            10, 20, 30, 50, 80, 120, 180, 250, 350, 450);
        Add(kShield_Option_ShotNum, "Cmn_ShotNum", s_max4Until2Max7Until3, kWork_Shield_OptionShotNum,
            20, 40, 60, 80, 120, 160, 200, 300, 400, 500);

        Add(kShield_Bomb_CancelRange, "Cmn_BombCancelRange", s_max5Until2, kWork_Shield_BombCancelRange,
            10, 20, 30, 50, 80, 120, 160, 200, 250, 300);
        Add(kShield_Bomb_InvincibleDuration, "Shield_BombInvincibleDuration", s_max5Until2,
            kWork_Shield_BombInvincibleDuration, 10, 20, 30, 50, 80, 120, 160, 200, 250, 300);
        Add(kShield_Bomb_CancelRangeAtBroken, "Shield_BombCancelRangeAtBroken", s_max5Until2,
            kWork_Shield_BombCancelRangeAtBroken, 10, 20, 30, 50, 80, 120, 160, 200, 250, 300);
        AddExplained(kShield_Bomb_ShieldPlus, "Shield_BombShieldPlus", s_open, kWork_Shield_BombShieldPlus, 500);
        AddExplained(kShield_Bomb_ItemAutoCollect, "Cmn_ItemAutoCollectInBomb", s_secretUntil4,
            kWork_ItemAutoCollectInBomb, 800);
    }

    /// <summary>
    /// Has 7, 5 and 5 items. The two lines for the extra shot are what makes the first group longer
    /// than that of the wide ship.
    /// </summary>
    private static void AddLockOn()
    {
        Add(kLockOn_Player_ShotAttack, "Cmn_ShotAttack", s_open, kWork_LockOn_ShotAttack,
            5, 15, 30, 40, 60, 100, 150, 200, 250, 300);
        Add(kLockOn_Player_ShotRapid, "Cmn_ShotRapid", s_open, kWork_LockOn_ShotRapid,
            1, 10, 15, 20, 40, 100, 150, 200, 250, 300);
        // The steps to the levels 5 to 9 all cost 40, and the last one 100, so the whole item
        // costs 365.
        Add(kLockOn_Player_ShotNum, "Cmn_ShotNum", s_open, kWork_LockOn_ShotNum,
            5, 10, 20, 30, 40, 40, 40, 40, 40, 100);
        Add(kLockOn_Player_ExShotAttack, "LockOn_ExShotAttack", s_secretUntil2, kWork_LockOn_ExShotAttack,
            50, 80, 120, 160, 200, 250, 300, 350, 400, 450);
        Add(kLockOn_Player_ExShotRapid, "LockOn_ExShotRapid", s_secretUntil2, kWork_LockOn_ExShotRapid,
            50, 80, 100, 120, 150, 200, 250, 300, 350, 400);
        Add(kLockOn_Player_ItemCollectRange, "Cmn_ItemCollectRange", s_max5Until2, kWork_LockOn_ItemCollectRange,
            5, 10, 15, 20, 30, 50, 100, 150, 200, 300);
        AddExplained(kLockOn_Player_ItemAutoCollect, "Cmn_ItemAutoCollect", s_secretUntil2,
            kWork_LockOn_ItemAutoCollect, 50, 50, 50, 100, 100, 200, 250, 300, 350, 400);

        Add(kLockOn_Option_OptionNum, "Cmn_OptionNum", s_max3Until3, kWork_OptionNum, 1, 1, 1, 3000, 4000);
        Add(kLockOn_Option_ShotAttack, "Cmn_ShotAttack", s_max4Until2Max7Until3, kWork_LockOn_OptShotAttack,
            10, 20, 40, 60, 100, 150, 200, 300, 400, 500);
        Add(kLockOn_Option_ShotRapid, "Cmn_ShotRapid", s_max4Until2Max7Until3, kWork_LockOn_OptionShotRapid,
            10, 20, 30, 50, 80, 120, 180, 250, 350, 450);
        Add(kLockOn_Option_MoveSpeed, "LockOn_OptionMoveSpeed", s_max4Until2Max7Until3, kWork_LockOn_OptionMoveSpeed,
            10, 20, 30, 40, 60, 100, 150, 200, 250, 300);
        Add(kLockOn_Option_SearchRange, "LockOn_OptionSearchRange", s_max4Until2Max7Until3,
            kWork_LockOn_OptionSearchRange, 10, 20, 30, 40, 60, 100, 150, 200, 250, 300);

        Add(kLockOn_Bomb_Attack, "Cmn_BombAttack", s_max5Until2, kWork_LockOn_BombAttack,
            10, 20, 30, 50, 80, 120, 180, 250, 300, 400);
        // The item and its text speak of a range, while its values come from
        // kWork_LockOn_BombShotNum. Look at that table, not at one named after the item, when
        // tuning it.
        Add(kLockOn_Bomb_AttackRange, "Cmn_BombAttackRange", s_max5Until2, kWork_LockOn_BombShotNum,
            10, 20, 30, 50, 80, 120, 160, 200, 250, 300);
        Add(kLockOn_Bomb_CancelRange, "Cmn_BombCancelRange", s_max5Until2, kWork_LockOn_BombCancelRange,
            10, 20, 30, 50, 80, 120, 160, 200, 250, 300);
        Add(kLockOn_Bomb_Duration, "Cmn_BombDuration", s_max5Until2, kWork_LockOn_BombDuration,
            20, 40, 60, 80, 100, 150, 200, 250, 300, 400);
        AddExplained(kLockOn_Bomb_ItemAutoCollect, "Cmn_ItemAutoCollectInBomb", s_secretUntil4,
            kWork_ItemAutoCollectInBomb, 1500);
    }

    /// <summary>
    /// Has 7, 6 and 6 items, the longest set of a ship. They still have to fit into the kShipSize
    /// numbers that CmnLvUpTypeFunc reckons for each ship.
    /// </summary>
    private static void AddHoming()
    {
        Add(kHoming_Player_MissileAttack, "Homing_MissileAttack", s_open, kWork_Homing_PlyMissileAttack,
            5, 15, 30, 40, 60, 100, 150, 200, 250, 300);
        Add(kHoming_Player_MissileRapid, "Homing_MissileRapid", s_open, kWork_Homing_PlyMissileRapid,
            1, 10, 15, 20, 40, 100, 150, 200, 250, 300);
        Add(kHoming_Player_MissileDistance, "Homing_MissileDistance", s_open, kWork_Homing_PlyMissileDistance,
            5, 10, 15, 20, 30, 50, 80, 100, 150, 200);
        Add(kHoming_Player_ExplosionDuration, "Homing_ExplosionDuration", s_open, kWork_Homing_PlyExplosionDuration,
            5, 10, 20, 30, 50, 80, 120, 160, 200, 250);
        Add(kHoming_Player_ExplosionSize, "Homing_ExplosionSize", s_open, kWork_Homing_PlyExplosionSize,
            5, 15, 25, 40, 60, 100, 150, 200, 250, 300);
        Add(kHoming_Player_ItemCollectRange, "Cmn_ItemCollectRange", s_max5Until2, kWork_Homing_ItemCollectRange,
            5, 10, 15, 20, 30, 50, 100, 150, 200, 300);
        AddExplained(kHoming_Player_ItemAutoCollect, "Cmn_ItemAutoCollect", s_secretUntil2,
            kWork_Homing_ItemAutoCollect, 50, 50, 50, 100, 100, 200, 250, 300, 350, 400);

        Add(kHoming_Option_OptionNum, "Cmn_OptionNum", s_max3Until3, kWork_OptionNum, 1, 1, 1, 3000, 4000);
        // Shares its text key with the missile of the ship itself, but has its own values and
        // prices: 1780 in all against 1150.
        Add(kHoming_Option_MissileAttack, "Homing_MissileAttack", s_max4Until2Max7Until3, kWork_Homing_OptMissileAttack,
            10, 20, 40, 60, 100, 150, 200, 300, 400, 500);
        Add(kHoming_Option_MissileRapid, "Homing_MissileRapid", s_max4Until2Max7Until3, kWork_Homing_OptMissileRapid,
            10, 20, 30, 50, 80, 120, 180, 250, 350, 450);
        Add(kHoming_Option_ExplosionDuration, "Homing_ExplosionDuration", s_max4Until2Max7Until3,
            kWork_Homing_OptExplosionDuration, 10, 20, 30, 40, 60, 100, 150, 200, 250, 300);
        Add(kHoming_Option_ExplosionSize, "Homing_ExplosionSize", s_max4Until2Max7Until3, kWork_Homing_OptExplosionSize,
            10, 20, 30, 50, 80, 120, 180, 250, 350, 450);
        Add(kHoming_Option_MissileAim, "Homing_MissileAim", s_max4Until2Max7Until3, kWork_Homing_OptMissileAim,
            10, 20, 30, 40, 60, 100, 150, 200, 250, 300);

        Add(kHoming_Bomb_Attack, "Cmn_BombAttack", s_max5Until2, kWork_Homing_BombAttack,
            10, 20, 30, 50, 80, 120, 180, 250, 300, 400);
        Add(kHoming_Bomb_CancelRange, "Cmn_BombCancelRange", s_max5Until2, kWork_Homing_BombCancelRange,
            10, 20, 30, 50, 80, 120, 160, 200, 250, 300);
        // The explosions of the bomb have text keys and tables of their own, apart from those of
        // the ship's and the options' missiles above.
        Add(kHoming_Bomb_ExplosionDuration, "Homing_BombExplosionDuration", s_max5Until2,
            kWork_Homing_BombExplosionDuration, 10, 20, 30, 40, 60, 100, 120, 150, 200, 250);
        Add(kHoming_Bomb_ExplosionSize, "Homing_BombExplosionSize", s_max5Until2, kWork_Homing_BombExplosionSize,
            10, 20, 30, 50, 80, 120, 160, 200, 250, 300);
        Add(kHoming_Bomb_Duration, "Cmn_BombDuration", s_max5Until2, kWork_Homing_BombDuration,
            20, 40, 60, 80, 100, 150, 200, 250, 300, 400);
        AddExplained(kHoming_Bomb_ItemAutoCollect, "Cmn_ItemAutoCollectInBomb", s_secretUntil4,
            kWork_ItemAutoCollectInBomb, 1500);
    }

    /// <summary>
    /// Has 5, 5 and 4 items, the last entries of the three count tables.
    /// </summary>
    private static void AddSearch()
    {
        Add(kSearch_Player_ShotAttack, "Cmn_ShotAttack", s_open, kWork_Search_ShotAttack,
            5, 15, 30, 40, 60, 100, 150, 200, 250, 300);
        Add(kSearch_Player_ShotRapid, "Cmn_ShotRapid", s_open, kWork_Search_ShotRapid,
            1, 10, 15, 20, 40, 100, 150, 200, 250, 300);
        Add(kSearch_Player_ShotNum, "Cmn_ShotNum", s_secretUntil2, kWork_Search_ShotNum,
            50, 100, 150, 200, 250, 300, 350, 400, 450, 500);
        Add(kSearch_Player_ItemCollectRange, "Cmn_ItemCollectRange", s_max5Until2, kWork_Search_ItemCollectRange,
            5, 10, 15, 20, 30, 50, 100, 150, 200, 300);
        AddExplained(kSearch_Player_ItemAutoCollect, "Cmn_ItemAutoCollect", s_secretUntil2,
            kWork_Search_ItemAutoCollect, 50, 50, 50, 100, 100, 200, 250, 300, 350, 400);

        Add(kSearch_Option_OptionNum, "Cmn_OptionNum", s_max3Until3, kWork_OptionNum, 1, 1, 1, 3000, 4000);
        Add(kSearch_Option_ShotAttack, "Cmn_ShotAttack", s_max4Until2Max7Until3, kWork_Search_OptionShotAttack,
            10, 20, 40, 60, 100, 150, 200, 300, 400, 500);
        Add(kSearch_Option_ShotRapid, "Cmn_ShotRapid", s_max4Until2Max7Until3, kWork_Search_OptionShotRapid,
            10, 20, 30, 50, 80, 120, 180, 250, 350, 450);
        Add(kSearch_Option_ShotSpeed, "Search_ShotSpeed", s_max4Until2Max7Until3, kWork_Search_OptionShotSpeed,
            10, 20, 30, 40, 60, 100, 150, 200, 250, 300);
        // Ten prices from 10 to 300, 1160 in all, the same list as for the shot speed above.
        Add(kSearch_Option_Search, "Search_Search", s_max4Until2Max7Until3, kWork_Search_Search,
            10, 20, 30, 40, 60, 100, 150, 200, 250, 300);

        Add(kSearch_Bomb_Attack, "Cmn_BombAttack", s_max5Until2, kWork_Search_BombAttack,
            10, 20, 30, 50, 80, 120, 180, 250, 300, 400);
        Add(kSearch_Bomb_CancelRange, "Cmn_BombCancelRange", s_max5Until2, kWork_Search_BombCancelRange,
            10, 20, 30, 50, 80, 120, 160, 200, 250, 300);
        Add(kSearch_Bomb_Duration, "Cmn_BombDuration", s_max5Until2, kWork_Search_BombDuration,
            20, 40, 60, 80, 100, 150, 200, 250, 300, 400);
        AddExplained(kSearch_Bomb_ItemAutoCollect, "Cmn_ItemAutoCollectInBomb", s_secretUntil4,
            kWork_ItemAutoCollectInBomb, 1500);
    }

    /// <summary>
    /// Each weapon starts with the item that makes it available, for 100 AP, followed by what
    /// improves it. The order of the weapons differs from that of GmPlySpecialType; kSpHead in
    /// CmnLvUpTypeFunc translates between the two.
    /// </summary>
    private static void AddSpecials()
    {
        // Waits for a mission, not for a chapter. Once the mission's bit is set in ExUnlock,
        // GetFlagInChapter strips the flag down to its level lock.
        Add(kSp_Spark_Available, "Sp_Spark", SecretUntil(mission: 1), kWork_Sp_Available, 100);
        // Has no lock of its own. HasWhatItImproves keeps it off the list until the weapon has a
        // level, unless the item stands at its maximum anyway.
        Add(kSp_Spark_Attack, "Sp_Cmn_Attack", s_open, kWork_Sp_Spark_Attack,
            20, 40, 60, 80, 120, 160, 200, 250, 300, 400);
        Add(kSp_Spark_CancelRange, "Sp_Cmn_CancelRange", s_open, kWork_Sp_Spark_CancelRange,
            10, 30, 50, 70, 100, 130, 160, 200, 250, 300);
        AddExplained(kSp_Spark_ItemAutoCollect, "Sp_Spark_ItemAutoCollect", s_open, kWork_Sp_Spark_ItemAutoCollect,
            500);
        Add(kSp_Spark_Duration, "Sp_Cmn_Duration", s_open, kWork_Sp_Spark_Duration,
            20, 40, 60, 80, 120, 160, 200, 250, 300, 400);
        // The steps to the levels 5 and 6 both cost 100. The other weapons have the same list for
        // their gauge, 1460 in all.
        Add(kSp_Spark_RecoveryGauge, "Sp_Cmn_RecoveryGauge", s_open, kWork_Sp_Spark_RecoveryGauge,
            10, 30, 50, 70, 100, 100, 200, 250, 300, 350);

        Add(kSp_Barrier_Available, "Sp_Barrier", SecretUntil(mission: 2), kWork_Sp_Available, 100);
        Add(kSp_Barrier_CancelRange, "Sp_Cmn_CancelRange", s_open, kWork_Sp_Barrier_CancelRange,
            10, 30, 50, 70, 100, 130, 160, 200, 250, 300);
        Add(kSp_Barrier_Duration, "Sp_Cmn_Duration", s_open, kWork_Sp_Barrier_Duration,
            20, 40, 60, 80, 120, 160, 200, 250, 300, 400);
        Add(kSp_Barrier_RecoveryGauge, "Sp_Cmn_RecoveryGauge", s_open, kWork_Sp_Barrier_RecoveryGauge,
            10, 30, 50, 70, 100, 100, 200, 250, 300, 350);

        AddExplained(kSp_HomingLaser_Available, "Sp_HomingLaser", SecretUntil(mission: 3), kWork_Sp_Available, 100);
        Add(kSp_HomingLaser_Attack, "Sp_Cmn_Attack", s_open, kWork_Sp_HomingLaser_Attack,
            20, 40, 60, 80, 120, 160, 200, 250, 300, 400);
        Add(kSp_HomingLaser_LaserNum, "Sp_HomingLaser_LaserNum", s_open, kWork_Sp_HomingLaser_LaserNum,
            30, 60, 90, 120, 150, 200, 250, 300, 400, 500);
        Add(kSp_HomingLaser_RecoveryGauge, "Sp_Cmn_RecoveryGauge", s_open, kWork_Sp_HomingLaser_RecoveryGauge,
            10, 30, 50, 70, 100, 100, 200, 250, 300, 350);

        AddExplained(kSp_Blade_Available, "Sp_Blade", SecretUntil(mission: 4), kWork_Sp_Available, 100);
        Add(kSp_Blade_Attack, "Sp_Cmn_Attack", s_open, kWork_Sp_Blade_Attack,
            20, 40, 60, 80, 120, 160, 200, 250, 300, 400);
        Add(kSp_Blade_AttackRange, "Sp_Blade_AttackRange", s_open, kWork_Sp_Blade_AttackRange,
            10, 30, 50, 70, 100, 130, 160, 200, 250, 300);
        Add(kSp_Blade_RecoveryGauge, "Sp_Cmn_RecoveryGauge", s_open, kWork_Sp_Blade_RecoveryGauge,
            10, 30, 50, 70, 100, 100, 200, 250, 300, 350);

        Add(kSp_Time_Available, "Sp_Time", SecretUntil(mission: 5), kWork_Sp_Available, 100);
        Add(kSp_Time_CancelRange, "Sp_Cmn_CancelRange", s_open, kWork_Sp_Time_CancelRange,
            10, 30, 50, 70, 100, 130, 160, 200, 250, 300);
        Add(kSp_Time_Duration, "Sp_Cmn_Duration", s_open, kWork_Sp_Time_Duration,
            20, 40, 60, 80, 120, 160, 200, 250, 300, 400);
        Add(kSp_Time_RecoveryGauge, "Sp_Cmn_RecoveryGauge", s_open, kWork_Sp_Time_RecoveryGauge,
            10, 30, 50, 70, 100, 100, 200, 250, 300, 350);

        // With three items the smallest set of a weapon, matching the first entry of kSpCount. Its
        // numbers are looked up in a range of kSpSize all the same.
        Add(kSp_Decoy_Available, "Sp_Decoy", SecretUntil(mission: 6), kWork_Sp_Available, 100);
        Add(kSp_Decoy_Duration, "Sp_Cmn_Duration", s_open, kWork_Sp_Decoy_Duration,
            20, 40, 60, 80, 120, 160, 200, 250, 300, 400);
        Add(kSp_Decoy_RecoveryGauge, "Sp_Cmn_RecoveryGauge", s_open, kWork_Sp_Decoy_RecoveryGauge,
            10, 30, 50, 70, 100, 100, 200, 250, 300, 350);
    }

    /// <summary>
    /// These items belong to no ship, so GetType ignores the ship and counts from kOthers_Head.
    /// </summary>
    private static void AddOthers()
    {
        // Two prices make two steps, 1700 AP in all. The stock of bombs below has four steps for
        // 3700.
        Add(kOthers_Rest, "Others_Rest", s_open, kWork_Rest, 200, 1500);
        Add(kOthers_BombStock, "Others_BombStock", s_open, kWork_BombStock, 200, 500, 1000, 2000);
        // IsUnlockedPlayerTypeSwitch asks for the maximum level, not just for any level. With one
        // price the two are the same; a second step would delay the switch until that is paid too.
        AddExplained(kOthers_SwitchPlayerType, "Others_SwitchPlayerType", s_secretUntil3, kWork_SwitchPlayerType, 100);
        // The first step already unlocks the automatic bomb, as IsUnlockedAutoBomb asks for a
        // level above 0. The other four only raise it.
        AddExplained(kOthers_AutoBomb, "Others_AutoBomb", s_secretUntil4, kWork_AutoBomb, 500, 1000, 1500, 2000, 2500);
        // HasWhatItImproves names this item and the next two one by one and lists them only once
        // the automatic bomb has a level. A further item of this kind has to be added there as
        // well.
        Add(kOthers_AutoBomb_HomingLaser, "Others_AutoBomb_HLaser", s_hiddenUntil4, kWork_AutoBomb_HomingLaser, 1000);
        Add(kOthers_AutoBomb_Blade, "Others_AutoBomb_Blade", s_hiddenUntil4, kWork_AutoBomb_Blade, 1500);
        Add(kOthers_AutoBomb_Spark, "Others_AutoBomb_Spark", s_hiddenUntil4, kWork_AutoBomb_Spark, 2000);
        // The one item whose bought level counts, since SetupWithAp sets IsMax for all others.
        // CanAdvance needs 300 AP for it, and after that step it is at its maximum. The licences
        // have no table of values, and GetParamF32 reads that table without a check, so don't ask
        // them for a parameter.
        AddExplained(kOthers_PlayerWide, "Others_Unlock_Wide", s_open, null, 300);
        // A price has to stay within kCmnLvUpApMax, 99999, or it could never be paid. 30000 leaves
        // room for three such licences from a full purse.
        AddExplained(kOthers_PlayerShield, "Others_Unlock_Shield", s_open, null, 30000);
        AddExplained(kOthers_PlayerLockOn, "Others_Unlock_LockOn", s_open, null, 30000);
        AddExplained(kOthers_PlayerHoming, "Others_Unlock_Homing", s_open, null, 30000);
        AddExplained(kOthers_PlayerSearch, "Others_Unlock_Search", s_open, null, 30000);
    }
}
