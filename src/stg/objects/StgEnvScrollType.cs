/*
 * Names the ways a stage environment scrolls, with kNum as their count.
 */
namespace Quorvane.Stg;

public enum StgEnvScrollType
{
    kVertical = 0,
    kHorizontal = 1,
    kUnknown = 2,
    kNum = 3,
}
