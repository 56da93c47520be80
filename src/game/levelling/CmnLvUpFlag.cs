/*
 * Packs an item's level lock, mission lock and display state into one number.
 */
namespace Quorvane.Game;

[Flags]
public enum CmnLvUpFlag : uint
{
    kMask_LvLock = 0xf,
    kShift_LvLock = 0,
    kMask_ExLock = 0xff00,
    kShift_ExLock = 8,
    kDisp_Normal = 0,
    kDisp_NotDisp = 0x10000000,
    kDisp_Secret = 0x20000000,
}
