namespace Quorvane.Content;

/// <summary>What a level script says about itself as a whole.</summary>
internal sealed record StageHeader
{
    public bool IsSettings { get; init; }
    public bool HasNoExtraEnemies { get; init; }
    public int RepeatFrames { get; init; }
    public string? Map { get; init; }
}
