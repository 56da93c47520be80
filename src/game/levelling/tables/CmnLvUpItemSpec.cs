namespace Quorvane.Game;

/// <summary>What never changes about a levelling item.</summary>
public sealed record CmnLvUpItemSpec
{
    /// <summary>The AP from each level to the next; so many levels there are.</summary>
    public int[] Ap { get; init; } = [];

    /// <summary>What holds the item back in each chapter.</summary>
    public required CmnLvUpFlag[] LockFlag { get; init; }

    public string Label { get; init; } = "";
    public string? InfoLabel { get; init; }

    /// <summary>None for items that only unlock something.</summary>
    public CmnLvUpItemSpecWork? Work { get; init; }

    public int MaxLv => Ap.Length;
}
