namespace Quorvane.Stg;

/// <summary>An entry of a level script's timeline: when, for whom, and which record.</summary>
public record struct SLV_OBJECT
{
    /// <summary>Frames after the entry before.</summary>
    public ushort time;

    /// <summary>
    /// A bit for each difficulty that has the entry; 0 for all. The time of an entry that is left out still counts,
    /// unless <see cref="StgLevelContents.kSkipTimeDiffFlag"/> is set too.
    /// </summary>
    public ushort difficulty_flag;
    public SLVObjectType type;

    /// <summary>Index into the script's records of that type.</summary>
    public ushort id;
}
