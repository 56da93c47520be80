namespace Quorvane.Stg;

/// <summary>Waits until somebody has set all these bits for the engine.</summary>
public sealed record BLA_ACTION_WAIT_FLAG
{
    public uint flag;
}
