namespace Quorvane.Stg;

/// <summary>Makes the coded programs that a level list names by number. This one has none.</summary>
public class IStgLevelContentsProgramFactory
{
    public virtual StgLevelContentsProgram? CreateContentsProgram(int type) => null;
}
