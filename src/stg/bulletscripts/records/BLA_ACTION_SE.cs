/*
 * Holds what a sound step hands on to the delegate, unchanged.
 */
namespace Quorvane.Stg;

public sealed record BLA_ACTION_SE
{
    public ushort se_id;
    public BLA_ACTION_SE_FLAG flag;
}
