using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>
/// Something that happens in a level script: its frame, its record, the difficulties that have it, a bit each, and where
/// it was written.
/// </summary>
internal sealed record StageEvent(int Frame, SLVObjectType Type, object? Record, string Step)
{
    public int Difficulties { get; set; }

    public bool IsSameAs(StageEvent other) => Frame == other.Frame && Type == other.Type && Equals(Record, other.Record);
}
