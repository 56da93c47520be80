namespace Quorvane.Stg;

/// <summary>The parts of a stage in the order in which they are played.</summary>
public sealed class STG_LEVEL_SPEC(params STG_LEVEL_CONTENT[] contents)
{
    public readonly STG_LEVEL_CONTENT[] m_levels = contents;
}
