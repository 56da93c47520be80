namespace Quorvane.Tests.House;

/// <summary>The collection of tests that change what the whole program shares; they run alone.</summary>
[CollectionDefinition(kName, DisableParallelization = true)]
public class SharedState
{
    public const string kName = "Shared state";
}
