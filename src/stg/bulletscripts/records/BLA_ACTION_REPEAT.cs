namespace Quorvane.Stg;

public sealed record BLA_ACTION_REPEAT
{
    public BLAValue? count; // below 0: for ever
    public BLA_ACTION[] actions = [];
}
