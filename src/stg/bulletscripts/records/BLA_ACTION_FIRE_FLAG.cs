/*
 * Marks, apart from kNOT_FIRE, which numbers of a fire record apply, so that a shot can change
 * some and inherit the others.
 */
namespace Quorvane.Stg;

[Flags]
public enum BLA_ACTION_FIRE_FLAG : uint
{
    kNOT_FIRE = 1,
    kON_SPEED = 2,
    kON_ATTR = 4,
    kON_OFFSET_X = 8,
    kON_OFFSET_Y = 0x10,
    kON_INIT_SIZE_W = 0x20,
    kON_INIT_SIZE_H = 0x40,
    kON_SIZE_W = 0x80,
    kON_SIZE_H = 0x100,
    kON_SIZE_VEL_X = 0x200,
    kON_SIZE_VEL_Y = 0x400,
    kON_READY = 0x800,
    kON_DELAY = 0x1000,
    kON_LIFE_SPAN = 0x2000,
    kON_NODE_COUNT = 0x4000,
}
