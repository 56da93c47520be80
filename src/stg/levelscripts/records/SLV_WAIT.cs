namespace Quorvane.Stg;

/// <summary>Holds the script's clock while its condition lasts.</summary>
public record struct SLV_WAIT
{
    public SLVWaitType cond_type;

    /// <summary>Frames, a number of enemies or their id, as the condition has it.</summary>
    public int work_i32_0;
}
