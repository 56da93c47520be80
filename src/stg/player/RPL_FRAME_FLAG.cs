/*
 * Packs touches, keys and control choices into one 32-bit word, in bits 0 to 3, 4 to 11 and 12 to
 * 14; a choice of value 0 shows only as its other bits being clear.
 */
namespace Quorvane.Stg;

[Flags]
public enum RPL_FRAME_FLAG : uint
{
    kTouch_1st = 1,
    kTouch_2nd = 2,
    kDUMMY_02 = 4,
    kDUMMY_03 = 8,
    kTouch_MASK = 0xf,
    kKey_Shot = 0x10,
    kKey_Bomb = 0x20,
    kKey_Slow = 0x40,
    kKey_Ex0 = 0x80,
    kKey_Ex1 = 0x100,
    kKey_Ex2 = 0x200,
    kKey_Ex3 = 0x400,
    kDUMMY_11 = 0x800,
    kKey_SHIFT = 4,
    kKey_MASK = 0xff0,
    kBombControlType_SecondTap = 0,
    kBombControlType_Button = 0x1000,
    kSPControlType_SecondHold = 0,
    kSPControlType_Button = 0x2000,
    kSPControlType_BombButton = 0x4000,
    kDUMMY_15 = 0x8000,
}
