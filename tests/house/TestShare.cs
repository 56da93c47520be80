using Xunit.Abstractions;
using Xunit.Sdk;

[assembly: TestCaseOrderer("Quorvane.Tests.House.TestShare", "Quorvane.Tests")]

namespace Quorvane.Tests.House;

/// <summary>
/// Lets several processes share the tests, because a game lives in singletons and one process can play only one at a time.
/// The variable QUORVANE_TEST_SHARE says which share this process runs, such as 3/8; without it, it runs everything.
/// </summary>
public sealed class TestShare(IMessageSink log) : ITestCaseOrderer
{
    private static readonly int[]? s_share = Environment.GetEnvironmentVariable("QUORVANE_TEST_SHARE")?
        .Split('/').Select(int.Parse).ToArray();

    private readonly DefaultTestCaseOrderer m_usual = new(log);

    /// <summary>The cases of a class, dealt out like cards; each class begins with another process.</summary>
    public IEnumerable<TTestCase> OrderTestCases<TTestCase>(IEnumerable<TTestCase> testCases) where TTestCase : ITestCase
    {
        TTestCase[] cases = [.. testCases];
        if (s_share is not [var share, var shares]) return m_usual.OrderTestCases(cases);
        int first = cases[0].TestMethod.TestClass.Class.Name.Sum(static letter => letter);
        return cases.OrderBy(static test => test.UniqueID, StringComparer.Ordinal).Where((_, i) => (first + i) % shares == share % shares);
    }
}
