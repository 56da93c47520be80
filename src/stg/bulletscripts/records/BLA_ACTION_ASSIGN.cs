/*
 * Pairs an expression with the index of the variable that receives its result.
 */
namespace Quorvane.Stg;

public sealed record BLA_ACTION_ASSIGN
{
    public uint var_id;
    public BLA_ACTION_ASSIGN_FLAG flag;
    public BLAValue? var_value;
}
