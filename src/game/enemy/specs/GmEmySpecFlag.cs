/*
 * Combines traits of an enemy's spec as bits; the kMask_ and kGroup_ values are unions of the
 * single ones.
 */
namespace Quorvane.Game;

[Flags]
public enum GmEmySpecFlag : uint
{
    kCameraShakeSAtDead = 1,
    kPlaceItemOnGround = 2,
    kPenetratedLaser = 4,
    kNotTargetedHomingLaser = 8,
    kDispScoreRankLonger = 0x10,
    kNotCountDestructionRate = 0x20,
    kNotDisappearEnemyAll = 0x40,
    kDummy07 = 0x80,
    kDispBackGlow1 = 0x100,
    kDispBackGlow2 = 0x200,
    kDispBackGlow1L = 0x400,
    kDispBackGlow2L = 0x800,
    kMask_DispBackGlow = 0xf00,
    kNotDamageByShot = 0x1000,
    kNotDamageByLaser = 0x2000,
    kNotDamageByBomb = 0x4000,
    /// <summary>
    /// Shot, laser and bomb together: 0x1000 + 0x2000 + 0x4000. Compare the whole value to test for
    /// a group, as one shared bit already gives a result other than zero.
    /// </summary>
    kGroup_OnlyDamageBladeOrHLaser = 0x7000,
    kNotDamageByHomingLaser = 0x8000,
    kGroup_OnlyDamageBlade = 0xf000,
    kNotDamageByBlade = 0x10000,
    kGroup_OnlyDamageHomingLaser = 0x17000,
    /// <summary>
    /// Leaves out 0x4000, the bomb's own bit, and sets the other four.
    /// </summary>
    kGroup_OnlyDamageBomb = 0x1b000,
    kDummy17 = 0x20000,
    kDummy18 = 0x40000,
    kDummy19 = 0x80000,
}
