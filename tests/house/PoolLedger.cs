namespace Quorvane.Tests.House;

/// <summary>
/// Proves that a run gave back everything it took from any pool of the program: actions, objects, behaviours, effects.
/// Wrap the whole run, from its set-up to its tear-down.
/// </summary>
public static class PoolLedger
{
    public static void AssertFullAfter(Action run)
    {
        GC.Collect(); // earlier tests left pools behind, which must not vanish from the count meanwhile
        Dictionary<Type, int> before = VclPoolCensus.CountOut();
        run();
        string[] forgotten = VclPoolCensus.CountOut()
            .Where(entry => entry.Value > before.GetValueOrDefault(entry.Key))
            .Select(entry => $"{entry.Key.Name}: {entry.Value - before.GetValueOrDefault(entry.Key)}")
            .ToArray();
        Assert.True(forgotten.Length == 0, "Not given back: " + string.Join(", ", forgotten));
    }
}
