namespace Quorvane.App;

/// <summary>What the player should know about the save files; the graver, the higher.</summary>
public enum SysSaveNotice
{
    kNone = 0,

    /// <summary>A file was missing or damaged, and a copy took its place.</summary>
    kRecovered,

    /// <summary>A file can't be written now.</summary>
    kNotWritten,

    /// <summary>A file is there but can't be read; it stays untouched, and nothing of this run is kept in it.</summary>
    kUnreadable,

    /// <summary>A file was missing or damaged, and no good copy exists.</summary>
    kLost,
}
