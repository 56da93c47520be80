namespace Quorvane.Stg;

/// <summary>Turns by an amount (kSequence), to a direction (kAbsolute) or after the target (kAim).</summary>
public sealed record BLA_ACTION_DIR
{
    public BLAValue? duration;
    public BLAValue? direction; // degrees
    public BLADirType type;
    public BLAValue? aim_by; // at most so many degrees a frame
    public BLA_ACTION_DIR_FLAG flag;
}
