namespace Quorvane.Stg;

/// <summary>A bullet script.</summary>
public sealed partial class BLA_HEAD
{
    public BLA_ACTION[] actions = [];
}
