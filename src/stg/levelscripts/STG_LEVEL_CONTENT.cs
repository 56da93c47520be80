namespace Quorvane.Stg;

/// <summary>A part of a stage: a level script, a coded program or both.</summary>
public readonly struct STG_LEVEL_CONTENT(string? fname, int program_index = STG_LEVEL_CONTENT.kNoProgram, uint difficulty = 0)
{
    public const int kNoProgram = -1;

    /// <summary>Name of the script.</summary>
    public readonly string? m_fname = fname;
    public readonly int m_program_index = program_index;

    /// <summary>A bit for each difficulty that has this part; 0 for all.</summary>
    public readonly uint m_difficulty = difficulty;
}
