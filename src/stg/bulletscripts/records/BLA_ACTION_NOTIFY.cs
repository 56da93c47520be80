/*
 * Holds the bits that a notify step hands on to the delegate.
 */
namespace Quorvane.Stg;

public sealed record BLA_ACTION_NOTIFY
{
    public BLA_ACTION_NOTIFY_FLAG flag;
}
