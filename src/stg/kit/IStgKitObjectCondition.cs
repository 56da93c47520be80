namespace Quorvane.Stg;

/// <summary>Decides which enemies a search may find.</summary>
public interface IStgKitObjectCondition
{
    bool Condition(StgObject obj, float distSquare);
}
