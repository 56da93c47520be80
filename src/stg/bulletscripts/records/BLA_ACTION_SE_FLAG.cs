/*
 * Packs single bits below a transpose field in bits 4 to 7.
 */
namespace Quorvane.Stg;

[Flags]
public enum BLA_ACTION_SE_FLAG : uint
{
    kPLAY = 1,
    kSTOP = 2,
    kDUMMY_02 = 4,
    kDUMMY_03 = 8,
    kTRANSPOSE_MASK = 0xf0,
    kTRANSPOSE_SHIFT = 4,
    kTRANSPOSE_AUTO = 0xf0,
}
