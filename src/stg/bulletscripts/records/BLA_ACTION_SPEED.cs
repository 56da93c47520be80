namespace Quorvane.Stg;

public sealed record BLA_ACTION_SPEED
{
    public BLAValue? duration;
    public BLAValue? speed; // to reach, in units per frame
}
