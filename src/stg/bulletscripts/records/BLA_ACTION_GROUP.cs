namespace Quorvane.Stg;

/// <summary>Steps that run side by side.</summary>
public sealed record BLA_ACTION_GROUP
{
    public BLA_ACTION[] actions = [];
}
