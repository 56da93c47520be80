namespace Quorvane.Stg;

/// <summary>A step of a bullet script: the record of some kind that it runs, and for which difficulties.</summary>
public readonly record struct BLA_ACTION(ushort difficulty_flag, BLAActionType type, byte id)
{
    public const ushort kEveryDifficulty = 31; // a bit each; without any the step never runs
}
