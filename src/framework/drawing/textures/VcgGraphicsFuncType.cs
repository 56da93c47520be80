namespace Quorvane.Framework;

public enum VcgGraphicsFuncType
{
    kDisabled = 0,
    kLess = 2,
    kLEqual = 4,
    kNever = 1,
    kEqual = 3,
    kGreater = 5,
    kNotEqual = 6,
    kGEqual = 7,
    kAlways = 8,
}
