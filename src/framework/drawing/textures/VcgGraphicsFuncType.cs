/*
 * Names comparison functions; an unset field reads as kDisabled, being zero.
 */
namespace Quorvane.Framework;

public enum VcgGraphicsFuncType
{
    kDisabled = 0,
    kNever = 1,
    kLess = 2,
    kEqual = 3,
    kLEqual = 4,
    kGreater = 5,
    kNotEqual = 6,
    kGEqual = 7,
    kAlways = 8,
}
