/*
 * Selects the stage operation that a notify record carries in its stage_op_type.
 */
namespace Quorvane.Stg;

public enum SLVStageOpType
{
    kColor = 0,
    kAlpha = 1,
    kStore = 2,
    kRestore = 3,
    kNum = 4,
}
