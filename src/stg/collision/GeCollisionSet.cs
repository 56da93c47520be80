namespace Quorvane.Stg;

/// <summary>Several shapes that are tested together.</summary>
public sealed class GeCollisionSet(params GeCollisionData[] cols)
{
    /// <summary>A set to fill for a single test.</summary>
    public static readonly GeCollisionSet Work = new();

    public GeCollisionData[] cols = cols;
}
