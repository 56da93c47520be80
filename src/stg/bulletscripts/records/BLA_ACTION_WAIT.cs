/*
 * Holds a wait's length as an expression, worked out when the wait starts.
 */
namespace Quorvane.Stg;

public sealed record BLA_ACTION_WAIT
{
    public BLAValue? duration; // frames
}
