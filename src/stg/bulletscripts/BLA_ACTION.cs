namespace Quorvane.Stg;

/// <summary>A step of a bullet script: the record of some kind that it runs, and for which difficulties.</summary>
public struct BLA_ACTION
{
    public ushort difficulty_flag; // a bit each; without any it never runs
    public BLAActionType type;
    public byte id;
}
